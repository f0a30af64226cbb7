/*
 * Renders the card for cancelling, returning and following returns within an order, or nothing
 * when none of these applies. Open lines of the order decide which buttons appear, and pressing
 * one leads to a separate screen, to an inline form for gift cards, or first to a popup that
 * suggests a store. Local state holds which of the sheet, the popup and the inline form is
 * showing. Experiments and settings decide whether past returns are linked and whether stores are
 * suggested.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import { ConfigHelper } from '@/config/ConfigHelper';
import { flattenEntries, isDropShip, isLargeItem } from '@/features/cart/models/entrySections';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { lineStatus } from '@/features/orders/models/lineStatus';
import type { Order } from '@/features/orders/models/Order';
import type { OrderShipment } from '@/features/orders/models/shipmentsOfOrder';
import { findOpenLines, type ReturnMode } from '@/features/orders/returns/openLines';
import { isCashWay } from '@/features/orders/waysToPay';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { useReturnsTitle } from '../useReturnsTitle';
import { ExplainedNote } from './ExplainedNote';
import { InlineReturnOrCancel } from './InlineReturnOrCancel';
import { ReturnsSheet } from './ReturnsSheet';
import { RTSPopupMessage } from './RTSPopupMessage';

/**
 * The order here is the order on the card. What remains after mode and title are taken out is
 * spread onto the Button, so the two ID keys must keep the names of its props.
 */
const BUTTONS: { mode: ReturnMode; title: TextKey; testIdButton: string; testIdTitle: string }[] = [
  {
    mode: 'cancel',
    title: 'myAccount:cancelAnItem',
    testIdButton: 'btnCancelItems',
    testIdTitle: 'txtCancelItems',
  },
  {
    mode: 'return',
    title: 'myAccount:returnAnItem',
    testIdButton: 'btnReturnItems',
    testIdTitle: 'txtReturnItems',
  },
];

/** Stores don't accept returns of gift cards, of large items, or of articles that partners sent. */
const canReturnToStore = (order: Order): boolean =>
  !order.isOfGiftCards &&
  flattenEntries(findOpenLines(order, 'return').map(({ entry }) => entry)).some(
    (entry) => !isLargeItem(entry) && !isDropShip(entry),
  );

/** Partners collect the goods that they sold themselves. */
const haveSeparatePickUps = (shipments: readonly OrderShipment[]): boolean =>
  shipments.some(({ entries }) =>
    entries.some((entry) => entry.status === lineStatus.ReturnInProgress && isDropShip(entry)),
  );

/**
 * Tells whether shoppers can follow their returns. In Hybris the engine decides over the setting, in Broadleaf both must
 * allow it.
 */
function useCanTrackReturns(): boolean {
  const isDecided = useSelector(ExperimentSelector.areHybrisReturnsFollowed);
  const isAllowed = useSelector(ExperimentSelector.areBroadleafReturnsFollowed);
  const isUsual = ConfigHelper.isNewReturnFlowEnabled();
  // In Hybris a decision of false beats a setting of true, and the setting counts only while the
  // decision is null or undefined. In Broadleaf a setting of true with a selector of false gives
  // false.
  return isHybris ? (isDecided ?? isUsual) : isUsual && isAllowed;
}

/**
 * The shipments serve only to detect separate pick-ups; what can be cancelled or returned is read
 * from the order.
 */
interface Props {
  order: Order;
  shipments: readonly OrderShipment[];
}

/** Cancellations and returns of an order, possible and past ones. */
export function OrderReturns({ order, shipments }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useAppNavigation();
  const [isOpen, setOpen] = useState(false);
  const [isStoreSuggested, setStoreSuggested] = useState(false);
  // Undefined means that no inline form is open.
  const [openMode, setOpenMode] = useState<ReturnMode>();
  const isStoreOffered = useSelector(ExperimentSelector.isReturnToStoreOffered);
  const canTrackReturns = useCanTrackReturns();
  const returnsTitle = useReturnsTitle(order);
  // An empty title means that there is no return to show, so the row with the link is left out
  // even if following returns is allowed.
  const hasReturns = canTrackReturns && returnsTitle !== '';
  // Runs after the first render, and again only if dispatch changes, which react-redux keeps
  // stable for the same store.
  useEffect(() => {
    const { getExperienceForCancelReturnPage, getOrderDetailsPageExperience } = ExperimentActions;
    dispatch((isHybris ? getExperienceForCancelReturnPage : getOrderDetailsPageExperience)({}));
  }, [dispatch]);

  // A mode without open lines gets no button. The count matters below as well: canReturnToStore
  // needs an open line to return, so a length of 1 together with it means that the return button
  // is the one left and nothing can be cancelled any more.
  const buttons = BUTTONS.filter(({ mode }) => findOpenLines(order, mode).length > 0);
  // Broadleaf asks the engine whether to suggest stores; Hybris suggests them once everything has arrived.
  const suggestsStore =
    ConfigHelper.isEnabledRTSPopupMessage() &&
    (isHybris ? buttons.length === 1 : isStoreOffered) &&
    canReturnToStore(order);
  // Starts the flow for one mode, directly from a button or after the popup.
  const open = (currentMode: ReturnMode) => {
    // Gift cards stay on this page: setting the mode makes the next render replace the whole card
    // with the inline form, until its onClose clears the mode again.
    if (order.isOfGiftCards) return setOpenMode(currentMode);
    const { code: orderId, source } = order;
    navigate('cancelReturnOrderScreen', { orderId, currentMode, source });
  };
  // Builds a press handler that hides the popup before it goes on. Navigating can leave this card
  // mounted underneath, and the popup would then still be visible on the way back.
  const leavePopup = (next: () => void) => () => {
    setStoreSuggested(false);
    next();
  };
  const isCollectedApart = haveSeparatePickUps(shipments);
  // The early exits stand below the hooks, because React needs the same hooks on each render. This
  // one comes before the check of openMode, so an order that has nothing left to show renders
  // nothing even while a mode is set.
  if (!hasReturns && !isCollectedApart && buttons.length === 0) return null;
  if (openMode)
    return <InlineReturnOrCancel order={order} mode={openMode} onClose={() => setOpenMode(undefined)} />;
  return (
    <Card testID="orderReturns">
      {hasReturns && (
        <View style={styles.row}>
          <FontIcon name="delivery" size={22} color={theme.colors.gray} />
          <Text style={styles.words}>{returnsTitle}</Text>
          <Button
            type="link"
            title={t('myAccount:viewReturnRefund')}
            onPress={() => setOpen(true)}
            testIdButton="btnAddAddress"
            testIdTitle="txtAddAddress"
          />
        </View>
      )}
      {isCollectedApart && (
        <ExplainedNote
          title={t('common:multipleReturnPickupsInitiated')}
          explanation={t('common:multipleReturnPickupsMessage')}
          testID="toTooltipNationalAddress"
        />
      )}
      {buttons.length > 0 && (
        <View style={styles.row}>
          {buttons.map(({ mode, title, ...testIds }) => (
            <Button
              key={mode}
              type="ghost"
              size="small"
              title={t(title)}
              containerStyle={styles.words}
              onPress={() => (mode === 'return' && suggestsStore ? setStoreSuggested(true) : open(mode))}
              {...testIds}
            />
          ))}
        </View>
      )}
      {isOpen && <ReturnsSheet order={order} onClose={() => setOpen(false)} />}
      <RTSPopupMessage
        isVisible={isStoreSuggested}
        isCOD={isCashWay(order.paymentMode?.code)}
        onReturnOnlinePress={leavePopup(() => open('return'))}
        onReturnAtStorePress={leavePopup(() => navigate('storeLocation'))}
        onClosePress={() => setStoreSuggested(false)}
      />
    </Card>
  );
}

/**
 * The flex lets two buttons share the row equally, a single button fill it, and the returns title
 * push its link to the end.
 */
const styles = createStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
}));
