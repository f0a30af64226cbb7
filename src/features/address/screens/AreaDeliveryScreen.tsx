import { useParams } from '@/navigation/useAppNavigation';
import { AreaPicker } from '../area/AreaPicker';
import type { AreaPickerParams } from '../area/areaPickerParams';
import { chooseAreaOrAlert } from '../area/changeArea';

/** The picker that keeps the choice as the delivery area. */
export function AreaDeliveryScreen() {
  const params = useParams<AreaPickerParams>();
  return <AreaPicker {...params} isForDeliveryArea onCallback={chooseAreaOrAlert} />;
}
