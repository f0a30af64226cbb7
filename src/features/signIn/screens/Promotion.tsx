import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { ConfigHelper } from '@/config/ConfigHelper';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { LoginOriginSource } from '@/features/session/AuthConstants';
import { AuthOvantiWidget } from '../components/AuthOvantiWidget';
import type { AuthParams } from './useAuthJourney';

interface Props {
  isFromBasket: boolean;
  params: AuthParams;
}

/**
 * The loyalty programme's offer beside the forms. Left out for gift cards, which earn nothing, and in the shop that
 * doesn't take part.
 */
export function Promotion({ isFromBasket, params }: Props) {
  const cart = useSelector((state: RootState) => CartSelector.getCart(state));
  const isOffered = params.loginOriginSource !== LoginOriginSource.GIFT_CARD;
  if (!isOffered) return null;
  if (ConfigHelper.isConceptVoltari() && !params.showCheckoutAsGuest) return null;
  return (
    <AuthOvantiWidget
      widgetOrigin={isFromBasket ? 'checkoutSignIn' : 'signIn'}
      ovantiPoints={isFromBasket ? cart?.totalLoyaltyPoints : undefined}
    />
  );
}
