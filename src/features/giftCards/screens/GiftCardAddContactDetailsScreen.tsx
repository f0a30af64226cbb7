/*
 * Collects the sender of the gift cards and opens payment for their cart. The form starts from the
 * sender kept in the store, with the profile filling the gaps. The button in the foot submits the
 * form through a ref, the form hands back the details, and these go with the cart's id to the
 * service before the payment screen is pushed. Both outcomes of that request are dropped if the
 * buyer has left the screen meanwhile.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { Button } from '@/components/button/Button';
import { useBusyPress } from '@/components/button/useBusyPress';
import type { FormProps } from '@/components/form/FormProps';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ErrorRetryView } from '@/components/state/ErrorRetryView';
import { OrderSummary } from '@/features/cart/components/OrderSummary';
import { UserSelector } from '@/features/session/state/UserSelector';
import { closeCheckout } from '@/features/shipping/closeCheckout';
import { useTranslation } from '@/i18n/useTranslation';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { AboveKeyboard, FieldsPage } from '@/platform/AboveKeyboard';
import { messageOf } from '@/store/request';
import { createStyles } from '@/theme/createStyles';
import { GiftCardSenderDetailsForm } from '../components/GiftCardSenderDetailsForm';
import { GiftCardStages } from '../components/GiftCardStages';
import { GiftCardService } from '../services/GiftCardService';
import type { Sender } from '../services/GiftCardServiceTypes';
import { GiftCardActions } from '../state/GiftCardActions';
import { GiftCardSelector } from '../state/GiftCardSelector';

/** The buyer's details, followed by payment. */
export function GiftCardAddContactDetailsScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const profile = useSelector(UserSelector.getUserProfile);
  const cart = useSelector(GiftCardSelector.giftCardCart);
  const total = useSelector(GiftCardSelector.giftCardTotal);
  const error = useSelector(GiftCardSelector.giftCardListError);
  // The button lies outside the form, so it reaches handleSubmit through this ref; the details
  // then arrive in onSubmitPress.
  const form = useRef<FormProps<Sender>>(undefined);
  // The empty defaults keep the word "undefined" out of the joined name: with only the first name
  // Ann, the template gives "Ann " and trim leaves "Ann".
  const { firstName = '', lastName = '', email = '', mobileNumber = '' } = profile ?? {};
  const { dispatch, getState } = useStore<RootState>();
  // Read once on mount without subscribing, so a sender stored later doesn't change what the form
  // was given to start with.
  const [storedSender] = useState(() => GiftCardSelector.sender(getState()));

  // The cards have been ordered meanwhile.
  const isEmpty = useSelector(GiftCardSelector.isEmpty);
  useEffect(() => {
    if (isEmpty) closeCheckout(navigation);
  }, [isEmpty, navigation]);

  const { isBusy, onPress: openPayment } = useBusyPress(async (cartId: string, sender: Sender) => {
    // A function, not a value: the focus is looked up anew at each check, during the request as
    // well as after it.
    const hasLeft = () => !navigation.isFocused();
    try {
      // The service gets the same check, as it can stop between its own requests. It then resolves
      // normally, which is why the focus is tested again before the push.
      await GiftCardService.beginPayment(cartId, sender, hasLeft);
      if (hasLeft()) return;
      // Pushed, because an open payment of the basket would come forward otherwise.
      navigation.push('payment', { fromGiftCard: true });
    } catch (error) {
      // After leaving, a failure stays silent: no alert covers another screen, and no cart is
      // loaded or created for a purchase that was left.
      if (hasLeft()) return;
      AlertHelper.error({ message: messageOf(error) });
      // Puts the cards into a new cart if the shop has lost theirs.
      dispatch(GiftCardActions.loadOrCreateCart({}));
    }
  });

  return (
    <ToolbarPage title={t('giftCard:giftCardTitle')} isGrey>
      <AboveKeyboard>
        <FieldsPage contentContainerStyle={styles.cards}>
          <GiftCardStages at="details" />
          <GiftCardSenderDetailsForm
            form={form}
            sender={{
              customerName: storedSender?.customerName || `${firstName} ${lastName}`.trim(),
              email: storedSender?.email || email,
              mobileNumber: storedSender?.mobileNumber || mobileNumber,
            }}
            onSubmitPress={(sender) => cart && openPayment(cart.cartId, sender)}
          />
          {!cart && error ? (
            <ErrorRetryView text={error} onPress={() => dispatch(GiftCardActions.loadOrCreateCart({}))} />
          ) : (
            <OrderSummary rows={[]} total={total} isChanging={!cart} />
          )}
        </FieldsPage>
        <View style={styles.foot}>
          <Button
            title={t('giftCard:proceedToPayment')}
            isBusy={isBusy}
            disabled={!cart}
            onPress={() => form.current?.handleSubmit()}
            testIdButton="btnProceedToPayment"
            testIdTitle="txtProceedToPayment"
          />
        </View>
      </AboveKeyboard>
    </ToolbarPage>
  );
}

const styles = createStyles(({ foot }) => ({
  cards: { gap: 8, paddingBottom: 16 },
  foot,
}));
