import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useLatest } from '@/components/base/useLatest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { buildCartCall } from '@/features/cart/currentCart';
import { DeliveryRepository } from '@/features/cart/hybris/DeliveryRepository';
import type { Cart } from '@/features/cart/models/Cart.hybris';
import type { CartIds } from '@/features/cart/state/CartRequests';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { UserSelector } from '@/features/session/state/UserSelector';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';

/** Asks the provider of instalments early, so that its decision is there when payment opens. Nothing waits for it. */
export function useRequestTabbyPreScore({ code: cartId, totalPrice }: Cart, ids: CartIds): void {
  const isEnabled = useSelector(ExperimentSelector.isTabbyPreScored) && ConfigHelper.isTabbyPreScoreEnabled();
  const mobileNo = useSelector(UserSelector.getUserMobileNumber);
  const totalAmount = totalPrice.value;
  const isDue = isEnabled && mobileNo !== '' && totalAmount > 0;
  const latest = useLatest({ mobileNo, totalAmount, cartId });
  useEffect(() => {
    if (!isDue) return;
    buildCartCall(ids, {}, latest.current)
      .then(DeliveryRepository.requestTabbyPreScore)
      .catch((error) => Logger.info('The instalments were not prepared', messageOf(error)));
  }, [isDue, ids, latest]);
}
