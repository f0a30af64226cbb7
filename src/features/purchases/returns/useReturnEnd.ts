import { useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { flattenEntries } from '@/features/cart/models/entrySections';
import type { Order } from '@/features/orders/models/Order';
import type { ReturnResult } from '@/features/orders/returns/orderRequests';
import type { ChosenLine } from '@/features/orders/returns/returnSelection';
import { useTranslation } from '@/i18n/useTranslation';
import { wordList } from '@/i18n/wordList';
import { navigateToUrl } from '@/navigation/openLink';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { rememberShopperNow } from '@/store/shopperNow';

const namesOf = (lines: readonly ChosenLine[]): string =>
  wordList(flattenEntries(lines.map(({ entry }) => entry)).map(({ productName }) => productName));

/** Answers whose alert was shown. Repeated presses of one request share its answer. */
const reportedResults = new WeakSet<ReturnResult>();

/** Reports the result of a request, and returns to the order, or does `onFinish`, unless the shopper has more to do. */
export function useReturnEnd(order: Order | null, isReturn: boolean, onFinish?: () => void) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [hasShopperChanged] = useState(rememberShopperNow);
  return (answer: ReturnResult | undefined) => {
    // The shopper was signed out by the request and knows it. The next shopper must hear nothing.
    if (hasShopperChanged()) return undefined;
    // Not sent, because another request is running.
    if (!answer) return AlertHelper.error({ message: t('myAccount:requestUnderWay') });
    const { done = [], refused = [], unknown = [] } = answer.outcome ?? {};
    const isUncertain = unknown.length > 0 || !answer.outcome;
    const leavePage = () => {
      if (onFinish) return onFinish();
      // A shopper who has left the page stays where they are.
      if (navigation.isFocused())
        navigation.navigate('orderDetails', { orderId: order?.code, source: order?.source });
    };
    if (answer.status) {
      AlertHelper.success(
        isReturn
          ? {
              title: t('checkOut:returnSuccessTitle'),
              message: t('checkOut:returnSuccessDesc'),
              testIdTitle: 'txtReceivedRequest',
              testIdMessage: 'txtSendEmail',
              action: {
                title: t('myAccount:returnPolicy'),
                onPress: () => navigateToUrl(ConfigHelper.getHelpReturnLink()),
              },
            }
          : { message: t('myAccount:weHaveReceivedYourCancelRequest') },
      );
      return leavePage();
    }
    const texts = [
      refused.length > 0 &&
        t(isReturn ? 'myAccount:itemsNotReturned' : 'myAccount:itemsStay', { items: namesOf(refused) }),
      isUncertain && t('myAccount:noAnswerYet'),
    ];
    if (!reportedResults.has(answer)) AlertHelper.showAlert('', texts.filter(Boolean).join('\n\n'));
    reportedResults.add(answer);
    if (isUncertain || done.length > 0) leavePage();
  };
}
