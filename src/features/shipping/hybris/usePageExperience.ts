/*
 * Runs two effects beside the delivery step. One requests the instalment score once its conditions
 * hold; the other fetches the experiment's decision for a newly chosen area. Neither blocks the
 * page: a failed score is only logged, and the text returned follows the experiment's result in
 * the store.
 */
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useLatest } from '@/components/base/useLatest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import { buildCartCall } from '@/features/cart/currentCart';
import { DeliveryRepository } from '@/features/cart/hybris/DeliveryRepository';
import type { Cart } from '@/features/cart/models/Cart.hybris';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { UserSelector } from '@/features/session/state/UserSelector';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import type { DeliveryStep } from '../step/useDeliveryStep';
import { areaOfAddress } from './areaOfAddress';

/** Effects of the page's experiments besides its look. Returns the text for areas with faster delivery. */
export function usePageExperience({ code: cartId, totalPrice }: Cart, { ids, choice }: DeliveryStep): string {
  const dispatch = useDispatch();
  const earlyText = ConfigHelper.getEarlyDeliveryTagMsg();

  const isScored = useSelector(ExperimentSelector.isTabbyPreScored) && ConfigHelper.isTabbyPreScoreEnabled();
  const mobileNo = useSelector(UserSelector.getUserMobileNumber);
  const totalAmount = totalPrice.value;
  // Without a phone number or with a total of 0 there is nothing to score yet. The request goes
  // out as soon as both are there.
  const isDue = isScored && mobileNo !== '' && totalAmount > 0;
  // Read through a ref so that new values don't start the effect again: a total rising from 200 to
  // 250 leaves isDue true and sends no second request.
  const latest = useLatest({ mobileNo, totalAmount, cartId });
  // Asks the provider of instalments early, so that its decision is there when payment opens. Nothing waits for it.
  useEffect(() => {
    if (!isDue) return;
    buildCartCall(ids, {}, latest.current)
      .then(DeliveryRepository.getTabbyPreScoring)
      .catch((error) => Logger.info('The instalments were not prepared', messageOf(error)));
  }, [isDue, ids, latest]);

  // An address without an id counts as no area, so nothing is asked for it.
  const areaName = choice.address?.id ? areaOfAddress(choice.address).name : '';
  // Asked for the delivery area, because a saved address may be elsewhere.
  const deliveryArea = useSelector(AreaSelectionSelector.getAreaName);
  // Starts with the delivery area, which has been asked for already. Only a different name passes
  // the check below, and it then becomes the one to compare with.
  const lastArea = useRef(deliveryArea);
  useEffect(() => {
    if (!earlyText || !areaName || areaName === lastArea.current) return;
    lastArea.current = areaName;
    const customVariables = [{ variable: 'Area Name', value: areaName }];
    dispatch(ExperimentActions.getExperienceForShippingPage({ customVariables }));
  }, [earlyText, areaName, dispatch]);
  return useSelector(ExperimentSelector.isDeliveryEarly) ? earlyText : '';
}
