import { CommonActions } from '@react-navigation/native';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { CartActions } from '@/features/cart/state/CartActions';
import type { RefusedArticles } from '@/features/cart/state/CartRequests';
import {
  FAILED_INVENTORY_CHECK,
  OUT_OF_STOCK,
  screenToMend,
  stockErrorCodes,
} from '@/features/orders/paymentFailures';
import { I18nService } from '@/i18n/I18nService';
import { dispatch } from '@/store/dispatch';
import type { StepState } from './prepareOrder';

/** Screens that say by themselves why the shopper is back. */
const SCREENS_WITH_REASON: string[] = ['basket', 'shipping'];

/** Opens the screen where a refused order can be mended; false when that is the payment step itself. */
export function leaveToFixOrder(
  code: string,
  { navigation, params, payment }: StepState,
  refusedArticles: RefusedArticles = {},
): boolean {
  const { isFromBasket = true, fromGiftCard = false } = params;
  const errorCode = code === FAILED_INVENTORY_CHECK ? OUT_OF_STOCK : code;
  const isSoldOut = stockErrorCodes.includes(errorCode);
  const name = screenToMend(errorCode, !isFromBasket, fromGiftCard);
  if (!name) return false;
  const entry = name === 'productDetails' && payment.latestCheckout()?.cart.entries[0];
  if (!SCREENS_WITH_REASON.includes(name)) {
    const soldOutText = isSoldOut ? I18nService.t('checkOut:productOutOfStockError') : '';
    AlertHelper.error({ message: soldOutText || ConfigHelper.getApiErrorMessagesByError(errorCode) });
  }
  dispatch(CartActions.markCartDirty(true));
  if (name === 'basket') dispatch(CartActions.saveRefusedArticles(refusedArticles));
  const screenParams = {
    errorMessageCode: errorCode,
    isFromBasket,
    ...(entry && { code: entry.product?.code, name: entry.productName }),
  };
  // The page below keeps its other parameters, such as what is bought at once.
  navigation.dispatch(CommonActions.navigate(name, screenParams, { pop: true, merge: true }));
  // If that page wasn't below this one, payment would stay beneath it, with the old delivery.
  navigation.goBack();
  return true;
}
