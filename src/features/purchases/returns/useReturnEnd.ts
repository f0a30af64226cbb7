import { useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { flattenEntries } from '@/features/cart/models/entrySections';
import type { Order } from '@/features/orders/models/Order';
import type { ChosenLine } from '@/features/orders/returns/returnSelection';
import type { ReturnOutcome } from '@/features/orders/returns/sendInTurn';
import { useTranslation } from '@/i18n/useTranslation';
import { wordList } from '@/i18n/wordList';
import { openPageLink } from '@/navigation/openLink';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { rememberShopperNow } from '@/store/shopperNow';

const namesOf = (lines: readonly ChosenLine[]): string =>
  wordList(flattenEntries(lines.map(({ entry }) => entry)).map(({ productName }) => productName));

/** Outcomes whose alert was shown. Repeated presses of one request share its outcome. */
const reportedOutcomes = new WeakSet<ReturnOutcome>();

/** Reports the result of a request, and returns to the order, or does `onFinish`, unless the shopper has more to do. */
export function useReturnEnd(order: Order | null, isReturn: boolean, onFinish?: () => void) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [hasShopperChanged] = useState(rememberShopperNow);
  return (outcome: ReturnOutcome | undefined) => {
    // The shopper was signed out by the request and knows it. The next shopper must hear nothing.
    if (hasShopperChanged()) return undefined;
    // Not sent, because another request is running.
    if (!outcome) return AlertHelper.error({ message: t('myAccount:requestUnderWay') });
    const { done, refused, unknown } = outcome;
    const leavePage = () => {
      if (onFinish) return onFinish();
      // A shopper who has left the page stays where they are.
      if (navigation.isFocused())
        navigation.navigate('orderDetails', { orderId: order?.code, source: order?.source });
    };
    if (refused.length + unknown.length === 0) {
      AlertHelper.success(
        isReturn
          ? {
              title: t('checkOut:returnSuccessTitle'),
              message: t('checkOut:returnSuccessDesc'),
              testIdTitle: 'txtReceivedRequest',
              testIdMessage: 'txtSendEmail',
              action: {
                title: t('myAccount:returnPolicy'),
                onPress: () => openPageLink(ConfigHelper.getHelpReturnLink()),
              },
            }
          : { message: t('myAccount:weHaveReceivedYourCancelRequest') },
      );
      return leavePage();
    }
    const texts = [
      refused.length > 0 &&
        t(isReturn ? 'myAccount:itemsNotReturned' : 'myAccount:itemsStay', { items: namesOf(refused) }),
      unknown.length > 0 && t('myAccount:noAnswerYet'),
    ];
    if (!reportedOutcomes.has(outcome)) AlertHelper.showAlert('', texts.filter(Boolean).join('\n\n'));
    reportedOutcomes.add(outcome);
    if (unknown.length + done.length > 0) leavePage();
  };
}
