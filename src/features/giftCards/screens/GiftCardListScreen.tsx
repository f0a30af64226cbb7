/*
 * Shows the cards in the gift card cart and lets the buyer change, remove or add some before going
 * on to the sender's details. Gaining focus dispatches a load, the store takes in the result, and
 * the selectors bring it back to the view. Adding and editing happen on another screen, which
 * reports back through the isChanged parameter. Removal is asked for first, then sent, and
 * followed by a fresh load. While the cart is loading or a card is being removed, the actions are
 * locked.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { useBusyPress } from '@/components/button/useBusyPress';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ListSkeleton } from '@/components/state/ListSkeleton';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { Card } from '@/components/wrappers/Card';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { OrderSummary } from '@/features/cart/components/OrderSummary';
import { useTranslation } from '@/i18n/useTranslation';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { ScrollView } from '@/platform/ScrollView';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { createStyles } from '@/theme/createStyles';
import { GiftCardCashbackAmountBanner } from '../components/GiftCardCashback';
import { GiftCardRowView } from '../components/GiftCardRowView';
import { GiftCardShop } from '../components/GiftCardShop';
import { GiftCardStages } from '../components/GiftCardStages';
import type { GiftCardEntry } from '../models/GiftCardCart';
import { GiftCardActions } from '../state/GiftCardActions';
import { GiftCardSelector } from '../state/GiftCardSelector';

export interface GiftCardListParams {
  /** A card has just been added or changed. */
  isChanged: boolean;
}

/** The gift cards that are about to be bought; where there are none yet, those on sale. */
export function GiftCardListScreen() {
  const { t } = useTranslation();
  const isEmpty = useSelector(GiftCardSelector.isEmpty);
  // Tracked here and not in the two alternatives below, so a switch between the shop and the
  // chosen cards doesn't count as another visit.
  useEffect(() => {
    AnalyticsServiceHelper.trackScreenName({ ga: 'Gift Cards', screen_class: 'GiftCardListScreen' });
  }, []);
  return (
    <ToolbarPage title={t('giftCard:giftCardTitle')} isGrey>
      {isEmpty ? <GiftCardShop /> : <ChosenCards />}
    </ToolbarPage>
  );
}

/**
 * Mounted only while there is something to show, so the load on focus, which may create a cart,
 * isn't started from here while the shop is displayed.
 */
function ChosenCards() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { isChanged = false } = useParams<'giftCardListScreen'>();
  const product = useSelector(GiftCardSelector.giftCardProduct);
  const list = useSelector(GiftCardSelector.giftCardList);
  const error = useSelector(GiftCardSelector.giftCardListError);
  const isLoading = useSelector(GiftCardSelector.giftCardListLoading);
  const limit = useSelector(GiftCardSelector.giftCardMaxLimit);
  const cardCount = useSelector(GiftCardSelector.chosenCards)?.length ?? 0;
  const subTotal = useSelector(GiftCardSelector.giftCardSubTotal);
  const total = useSelector(GiftCardSelector.giftCardTotal);
  // An undefined list means that nothing has been loaded yet and shows the skeleton; an empty one
  // is a loaded result. The fallback serves only the counting and mapping below, so test `list`
  // itself to tell the two apart.
  const entries = list ?? [];
  // A limit of 0 counts as not known and never blocks. With a limit of 10, the ninth card leaves
  // room for one more, and the tenth disables the add button.
  const isFull = limit > 0 && cardCount >= limit;

  const load = useCallback(() => dispatch(GiftCardActions.loadOrCreateCart({})), [dispatch]);
  // Focus rather than mount triggers the load, because this screen stays mounted under the pushed
  // form and has to catch up when the buyer comes back. The inner callback must stay stable, or
  // the load would run again after each render.
  useFocusEffect(
    useCallback(() => {
      load();
    }, [load]),
  );
  useEffect(() => {
    // Without a known limit the flag is left standing. The effect runs again when the limit
    // arrives and can then tell whether the cart is full.
    if (!isChanged || limit === 0) return;
    // Cleared at once, so that the message about the limit follows a change only once and not each
    // later update of the list.
    navigation.setParams<'giftCardListScreen'>({ isChanged: false });
    if (isFull) AlertHelper.success({ message: t('giftCard:limitReached', { count: limit }) });
  }, [isChanged, isFull, limit, navigation, t]);

  // Takes the whole entry but sends only its number, the id by which the cart knows the card.
  const { isBusy: isDeleting, onPress: removeCard } = useBusyPress(
    async ({ cartEntryNumber }: GiftCardEntry) => {
      // Turns the action's callback into a promise, so that the busy state lasts until the removal
      // has been answered.
      const { status, message } = await dispatchAndWait((callback) =>
        GiftCardActions.deleteGiftCard({ cartEntryNumber, callback }),
      );
      if (!status) AlertHelper.error({ message });
      // Loaded after a failure too, since the cart may no longer match the cards on show.
      load();
    },
  );
  // Joins the removal with the store's loading state, so the buttons also stay locked during the
  // load that follows.
  const isBusy = isLoading || isDeleting;

  const askToRemove = (entry: GiftCardEntry) =>
    AlertHelper.showAlert(
      t('giftCard:discardGiftCard'),
      t('giftCard:discardGiftCardInfo', { name: entry.recipientName }),
      { text: t('common:remove'), onPress: () => removeCard(entry) },
      { text: t('common:cancel') },
    );

  return (
    <>
      <StateAwareComponent
        // Not the old list: another phone may have renumbered the cards.
        error={error}
        onErrorPress={load}
        loading={!list}
        renderLoading={<ListSkeleton />}
        renderComponent={
          <ScrollView contentContainerStyle={styles.cards}>
            <GiftCardStages at="card" />
            {entries.length > 0 && (
              <Card title={t('giftCard:yourGiftCardTitle', { count: entries.length })}>
                <View style={styles.list}>
                  {entries.map((entry) => (
                    <GiftCardRowView
                      key={entry.cartEntryNumber}
                      entry={entry}
                      picture={product?.designs.find(({ code }) => code === entry.skinCode)?.picture}
                      isDisabled={isBusy}
                      onEditPress={({ cartEntryNumber }) =>
                        navigation.push('giftCardAdd', { cartEntryNumber })
                      }
                      onDeletePress={askToRemove}
                    />
                  ))}
                </View>
              </Card>
            )}
            <Card>
              <Button
                type="ghost"
                title={t('giftCard:addAnotherGiftCard')}
                disabled={isFull || isBusy}
                onPress={() => navigation.push('giftCardAdd')}
                testIdButton="btnAddAnotherGiftCard"
              />
            </Card>
            <GiftCardCashbackAmountBanner />
            <OrderSummary
              rows={subTotal > 0 ? [{ title: t('checkOut:subTotal'), amount: subTotal }] : []}
              total={total}
              isChanging={isBusy}
            />
          </ScrollView>
        }
      />
      {list && !error && (
        <View style={styles.foot}>
          <Button
            title={t('giftCard:proceedToPayment')}
            disabled={entries.length === 0 || isBusy}
            onPress={() => navigation.push('giftCardAddContactDetailsScreen')}
            testIdButton="btnProceedToPayment"
            testIdTitle="txtProceedToPayment"
          />
        </View>
      )}
      <LoadingSpinner visible={isDeleting} />
    </>
  );
}

const styles = createStyles(({ foot }) => ({
  cards: { gap: 8, paddingBottom: 16 },
  list: { gap: 20 },
  foot,
}));
