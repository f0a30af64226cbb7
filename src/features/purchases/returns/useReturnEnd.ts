import { useCallback, useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { articlesOf } from '@/features/cart/models/entrySections';
import type { OrderSource } from '@/features/orders/models/OrderSource';
import type { SentReturn } from '@/features/orders/returns/returnActions';
import type { ChosenLine } from '@/features/orders/returns/returnSelection';
import { useTranslation } from '@/i18n/useTranslation';
import { wordList } from '@/i18n/wordList';
import { navigateToUrl } from '@/navigation/openLink';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { rememberShopperNow } from '@/store/shopperNow';

const namesOf = (lines: readonly ChosenLine[]): string =>
  wordList(articlesOf(lines.map(({ entry }) => entry)).map(({ productName }) => productName));

/** Answers whose alert was shown. Repeated presses of one request share its answer. */
const told = new WeakSet<SentReturn>();

/** Reports the result of a request, and returns to the order unless the shopper has more to do. */
export function useReturnEnd(
  orderId: string,
  isReturn: boolean,
  source?: OrderSource,
  /** Replaces going back to the order. */
  onOver?: () => void,
) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [hasShopperChanged] = useState(rememberShopperNow);
  return useCallback(
    (answer: SentReturn | undefined) => {
      // The shopper was signed out by the request and knows it. The next shopper must hear nothing.
      if (hasShopperChanged()) return undefined;
      // Not sent, because another request is running.
      if (!answer) return AlertHelper.error({ message: t('myAccount:requestUnderWay') });
      const { done = [], refused = [], unknown = [] } = answer.outcome ?? {};
      const isOpen = unknown.length > 0 || !answer.outcome;
      const back = () => {
        if (onOver) return onOver();
        // A shopper who has left the page stays where they are.
        if (navigation.isFocused()) navigation.navigate('orderDetails', { orderId, source });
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
        return back();
      }
      const texts = [
        refused.length > 0 &&
          t(isReturn ? 'myAccount:itemsNotReturned' : 'myAccount:itemsStay', { items: namesOf(refused) }),
        isOpen && t('myAccount:noAnswerYet'),
      ];
      if (!told.has(answer)) AlertHelper.showAlert('', texts.filter(Boolean).join('\n\n'));
      told.add(answer);
      if (isOpen || done.length > 0) back();
    },
    [orderId, isReturn, source, onOver, t, navigation, hasShopperChanged],
  );
}
