import { useParams } from '@/navigation/useAppNavigation';
import type { AreaPickerParams } from '../areaPickerParams';
import { AreaPicker } from '../components/AreaPicker';

/** The picker of a region and an area, for forms and pages that keep the choice themselves. */
export const AddressListScreen = () => <AreaPicker params={useParams<AreaPickerParams>()} />;
