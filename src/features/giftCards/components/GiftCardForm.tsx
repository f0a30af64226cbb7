/*
 * Lets the shopper put together one gift card and save it to the cart. The design decides which
 * amounts are loaded; the form keeps the amount as a plain number and looks up its product code
 * only on sending. Saving first offers sign-in, then dispatches an add or an update and waits for
 * the result, which leads either to the card list or to an error in the form.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { z } from 'zod';
import { FormButton } from '@/components/form/FormButton';
import { FormUtils } from '@/components/form/FormUtils';
import {
  type GiftCardRecipient,
  GiftCardRecipientForm,
  giftCardRecipientRules,
} from '@/components/form/shopper/GiftCardRecipientForm';
import { useFormProps } from '@/components/form/useFormProps';
import { ErrorRetryView } from '@/components/state/ErrorRetryView';
import { Card } from '@/components/wrappers/Card';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { AboveKeyboard, FieldsPage } from '@/platform/AboveKeyboard';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { usePageData } from '@/store/usePageData';
import { createStyles } from '@/theme/createStyles';
import type { GiftCardEntry } from '../models/GiftCardCart';
import type { GiftCardProductDetail } from '../models/GiftCardProductDetail';
import { offerSignIn } from '../offerSignIn';
import { openGiftCardList } from '../openGiftCardList';
import { loadAmounts } from '../services/loadAmounts';
import { GiftCardActions, type NewGiftCard } from '../state/GiftCardActions';
import { AmountField } from './AmountField';
import { DesignPicker } from './DesignPicker';
import { GiftCardCashbackPromotionBanner } from './GiftCardCashback';
import { GiftCardStages } from './GiftCardStages';
import { GiftCardSummaryView } from './GiftCardSummaryView';

interface Values extends GiftCardRecipient {
  /** It stays when the shopper changes the design, which has codes of its own for the same amounts. */
  amount?: number;
}

interface Props {
  product: GiftCardProductDetail;
  /** The card that is changed; without it another one is added. */
  entry?: GiftCardEntry;
  /** The amount to begin with. */
  worth?: number;
}

/** Design, amount, recipient and message of one gift card. */
export function GiftCardForm({ product, entry, worth }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  // An empty skinCode also falls back to the product's own code, because of the || operator. The
  // design lives outside the form values since the loading of the amounts depends on it.
  const [design, setDesign] = useState(entry?.skinCode || product.egiftCardSkinCode);
  const { data: amounts, error, reload } = usePageData(() => loadAmounts(product, design), design);
  // Gives undefined while there are no amounts, and also when the current design has none of this
  // worth.
  const findAmount = (chosenWorth: unknown) => amounts?.find((amount) => amount.worth === chosenWorth);

  // Lets onSubmit find out after its waits whether the form is still there. Leaving does not
  // cancel the save; it only skips the navigation or the error message that would follow.
  const isMounted = useRef(true);
  useEffect(() => {
    // Set again here and not only in useRef, because React's strict mode runs the cleanup and then
    // the effect once more in development, which would otherwise leave it false.
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  const saveCard = (data: NewGiftCard) => {
    // The product is put in the store before the card itself is added or updated, in both cases.
    dispatch(GiftCardActions.productChosen(product));
    return dispatchAndWait((callback) =>
      entry
        ? GiftCardActions.updateGiftCard({ cartEntryNumber: entry.cartEntryNumber, data, callback })
        : GiftCardActions.addGiftCard({ data, callback }),
    );
  };

  // A card being changed starts with its own price, even if a worth is given. Validation lets any
  // amount pass until the amounts are loaded, as there is nothing to compare with. After that the
  // worth must be among them: if 75 was chosen and the new design offers only 50 and 100, the
  // shopper is asked for an amount.
  const form = useFormProps<Values>({
    initialValues: {
      amount: entry?.basePrice.value ?? worth,
      fullName: entry?.recipientName ?? '',
      email: entry?.recipientEmail ?? '',
      note: entry?.message ?? '',
    },
    validate: FormUtils.validate(() =>
      z.object({
        amount: z.custom<number>((amount) => !amounts || findAmount(amount), t('giftCard:amountMissing')),
        ...giftCardRecipientRules(),
      }),
    ),
    // The lookup of the product code relies on validation having found the amount in the list, and
    // on the save button being disabled until the amounts are there.
    async onSubmit({ amount, fullName, email, note }, formProps) {
      // Awaited, so that saving starts only when the sign-in offer has ended.
      await offerSignIn(navigation);
      const { status, message } = await saveCard({
        productCode: findAmount(amount)!.productCode,
        skinCode: design,
        recipientName: fullName.trim(),
        recipientEmail: email,
        message: note.trim(),
      });
      // The shopper may have left the form.
      if (!isMounted.current) return;
      // After a failure the form stays open and shows the message of the result, or a general one
      // if that is empty.
      if (status) openGiftCardList(navigation);
      else formProps.setFieldError('root', message || t('common:genericError'));
    },
  });

  // An error in loading replaces only the amount field, so the shopper can still pick another
  // design or fill in the recipient.
  return (
    <AboveKeyboard>
      <FieldsPage contentContainerStyle={styles.cards}>
        <GiftCardStages at="card" />
        <Card>
          <DesignPicker designs={product.designs} selected={design} onSelect={setDesign} />
          {error ? (
            <ErrorRetryView text={error} onPress={reload} />
          ) : (
            <View style={styles.amounts}>
              <AmountField formProps={form} name="amount" amounts={amounts ?? []} />
            </View>
          )}
        </Card>
        <Card>
          <GiftCardRecipientForm formProps={form} />
        </Card>
        <Card>
          <GiftCardCashbackPromotionBanner
            promotions={product.potentialPromotions.map(({ description, title }) => description || title)}
          />
          <GiftCardSummaryView product={product} />
        </Card>
      </FieldsPage>
      <View style={styles.foot}>
        <FormButton
          formProps={form}
          title={t(entry ? 'giftCard:saveGiftCard' : 'giftCard:addGiftCard')}
          disabled={!amounts}
          testIdButton="btnSaveGiftCard"
        />
      </View>
    </AboveKeyboard>
  );
}

const styles = createStyles(({ foot }) => ({
  cards: { gap: 8, paddingBottom: 16 },
  // Keeps the height while the amounts load.
  amounts: { minHeight: 74 },
  foot,
}));
