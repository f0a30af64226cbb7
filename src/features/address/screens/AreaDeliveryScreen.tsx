import { useParams } from '@/navigation/useAppNavigation';
import { AreaPicker } from '../area/AreaPicker';
import { chooseAreaOrAlert } from '../area/changeArea';

/** The picker that keeps the choice as the delivery area. */
export function AreaDeliveryScreen() {
  const params = useParams<'areaDelivery'>();
  return <AreaPicker {...params} isForDeliveryArea onCallback={chooseAreaOrAlert} />;
}
