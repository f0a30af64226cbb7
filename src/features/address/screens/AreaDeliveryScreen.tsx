import { useMemo } from 'react';
import { useParams } from '@/navigation/useAppNavigation';
import { AreaPicker } from '../area/AreaPicker';
import type { AreaPickerParams } from '../area/areaPickerParams';
import { deliverToArea } from '../area/deliverTo';

/** The picker that keeps the choice as the delivery area. */
export function AreaDeliveryScreen() {
  const given = useParams<AreaPickerParams>();
  const params = useMemo<AreaPickerParams>(
    () => ({
      isFfsAreaSelection: true,
      ...given,
      async onCallback(region, area, extra) {
        if (await deliverToArea(region, area)) given.onCallback?.(region, area, extra);
      },
    }),
    [given],
  );
  return <AreaPicker params={params} />;
}
