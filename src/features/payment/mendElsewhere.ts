import { AlertHelper } from '@/components/notice/AlertHelper';
import type { Cart } from '@/features/cart/models/Cart';
import { CartActions } from '@/features/cart/state/CartActions';
import { handlePlaceOrderErrorNavigations } from '@/features/orders/payment/paymentFailures';
import { I18nService } from '@/i18n/I18nService';
import { routeInStack } from '@/navigation/mover';
import { RouteNames } from '@/navigation/RouteNames';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { StoreProviderService } from '@/store/StoreProviderService';
import type { PaymentParams } from './PaymentParams';

interface Place {
  navigation: AppNavigation;
  params: Partial<PaymentParams>;
  cart?: Cart;
}

/** Goes where a refusal can be mended; false when that is the payment step itself. */
export function mendElsewhere(code: string, { navigation, params, cart }: Place): boolean {
  const { isFromBasket = true, fromGiftCard = false } = params;
  const isSoldOut = code === 'FAILED_INVENTORY_CHECK';
  const known = isSoldOut ? 'product.outofstock.error.msg' : code;
  const name = handlePlaceOrderErrorNavigations(known, !isFromBasket, fromGiftCard);
  if (!name) return false;
  const [entry] = cart?.entries ?? [];
  const isProduct = name === RouteNames.productDetails;
  if (!isHybris && isSoldOut) AlertHelper.error({ message: I18nService.t('checkOut:outofStockError') });
  StoreProviderService.getStore().dispatch(CartActions.markCartDirty(true));
  navigation.navigate(routeInStack(name, navigation), {
    errorMessageCode: known,
    isFromBasket,
    ...(isProduct && { code: entry?.product?.code, name: entry?.productName }),
  });
  return true;
}
