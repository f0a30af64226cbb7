import { HybrisUtils } from '@/api/HybrisUtils';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { I18nService } from '@/i18n/I18nService';
import type { ProductDetail } from '@/models/ProductDetail';
import { routeInStack } from '@/navigation/mover';
import { RouteNames } from '@/navigation/RouteNames';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import type { City } from '../hooks/useCity';
import type { Interaction } from '../hooks/useInteraction';
import type { QuestionState } from '../hooks/useQuestion';
import { articleOf, isInStock, isSizeMissing } from './basketRules';
import type { BasketEvents } from './useBasketEvents';

/** A sheet leaves before the next screen comes. */
const SHEET_LEAVES = 200;

interface Settings {
  navigation: AppNavigation;
  product?: ProductDetail;
  variant?: ProductDetail;
  quantity: number;
  city: City;
  events: BasketEvents;
  interaction: Interaction;
  questions: QuestionState;
}

/** The short way from the product to a checkout of its own, past the basket. */
export function useBuyNow(settings: Settings) {
  const latest = useLatest(settings);

  /** The screen ends what was begun when it is seen again. */
  function proceedToShipping(): void {
    const { navigation, variant, quantity, city, interaction } = latest.current;
    if (variant && isInStock(variant, city.warehouse)) {
      navigation.navigate(routeInStack(RouteNames.shipping, navigation), {
        code: articleOf(variant),
        quantity,
      });
      return;
    }
    interaction.end();
    AlertHelper.error({ message: I18nService.t('discovery:outOfStock') });
  }

  return function onBuyNowPress(): void {
    const { product, variant, city, events, interaction, questions } = latest.current;
    if (!interaction.begin()) return;
    events.buyNowPressed(product, variant);
    if (variant && !city.isMissing && !isSizeMissing(variant)) {
      questions.setOpen(false);
      setTimeout(proceedToShipping, questions.isOpen ? SHEET_LEAVES : 0);
      return;
    }
    interaction.end();
    if (variant) {
      const about = city.isMissing ? 'city' : 'size';
      questions.ask({ about, action: 'common:buyNow', again: onBuyNowPress });
    } else AlertHelper.error({ message: HybrisUtils.apiErrorMessage() });
  };
}
