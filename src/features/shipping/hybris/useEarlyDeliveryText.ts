/*
 * Asks the experiment again whenever the address moves to another area, and returns the configured
 * text if the result and the current choice allow it. The last area asked for is remembered in a
 * ref, so recording it causes no render.
 */
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import type { DeliveryChoice } from '../models/deliveryChoice';
import { hasOnlyPostalCode } from './hideFormerDay';

/** The text for areas with faster delivery. An experiment decides, again for each area. */
export function useEarlyDeliveryText({ mode, address }: DeliveryChoice): string {
  const dispatch = useDispatch();
  const earlyText = ConfigHelper.getEarlyDeliveryTagMsg();
  const areaName = address?.id ? address.regionAreaName : '';
  // Asked for the delivery area, because a saved address may be elsewhere.
  const deliveryArea = useSelector(AreaSelectionSelector.getAreaName);
  // If the delivery area is A, an address in A asks nothing. Moving to B asks, and going back to A
  // asks again, because B is now the last.
  const lastArea = useRef(deliveryArea);
  useEffect(() => {
    if (!earlyText || !areaName || areaName === lastArea.current) return;
    lastArea.current = areaName;
    const customVariables = [{ variable: 'Area Name', value: areaName }];
    dispatch(ExperimentActions.getExperienceForShippingPage({ customVariables }));
  }, [earlyText, areaName, dispatch]);
  const isEarly = useSelector(ExperimentSelector.isDeliveryEarly);
  // Needs home delivery and an address with more than a postal code; otherwise the text is empty.
  return isEarly && mode === 'home' && !hasOnlyPostalCode({ mode, address }) ? earlyText : '';
}
