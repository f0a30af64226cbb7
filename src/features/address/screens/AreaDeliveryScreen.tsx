import { useMemo } from 'react';
import { useParams } from '@/navigation/useAppNavigation';
import type { AreaPickerParams } from '../areaPickerParams';
import { AreaPicker } from '../components/AreaPicker';
import { deliverToArea } from '../deliverTo';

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
