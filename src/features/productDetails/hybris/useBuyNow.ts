import { apiErrorMessage } from '@/api/apiErrorMessage';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { I18nService } from '@/i18n/I18nService';
import type { ProductDetail } from '@/models/ProductDetail';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { pause } from '@/platform/pause';
import { saveWarehouse } from '../delivery/useCity';
import type { ChoicePrompt } from '../hooks/useChoicePrompt';
import { getArticleCode, isInStock, isSizeMissing } from './basketRules';
import type { Purchase } from './useAddToBasket';

/** Milliseconds in which the sheet closes before the next screen opens. */
const SHEET_CLOSES = 200;

interface Settings extends Purchase {
  navigation: AppNavigation;
  quantity: number;
  choicePrompt: ChoicePrompt;
}

/** Buys the chosen article at once, in a separate checkout without the basket. */
export function useBuyNow(settings: Settings) {
  const latest = useLatest(settings);

  /** Blocks the page until the shopper is back. */
  function checkOut(variant: ProductDetail): Promise<void> {
    const { navigation, quantity, city } = latest.current;
    saveWarehouse(city);
    return new Promise((resolve) => {
      const removeListener = navigation.addListener('focus', () => {
        removeListener();
        resolve();
      });
      navigation.navigate('shipping', {
        code: getArticleCode(variant),
        quantity,
      });
    });
  }

  const onBuyNowPress = () =>
    latest.current.singleAction.run(async () => {
      const { product, variant, city, events, choicePrompt } = latest.current;
      events.buyNowPressed(product, variant);
      if (!variant) {
        AlertHelper.error({ message: apiErrorMessage() });
        return;
      }
      if (city.isMissing || isSizeMissing(variant)) {
        const about = city.isMissing ? 'city' : 'size';
        choicePrompt.ask({ about, action: 'common:buyNow', repeatPress: onBuyNowPress });
        return;
      }
      if (choicePrompt.isOpen) {
        choicePrompt.setOpen(false);
        await pause(SHEET_CLOSES);
      }
      if (isInStock(variant, city.warehouse)) await checkOut(variant);
      else AlertHelper.error({ message: I18nService.t('discovery:outOfStock') });
    });

  return onBuyNowPress;
}
