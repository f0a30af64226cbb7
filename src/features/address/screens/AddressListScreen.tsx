import { useParams } from '@/navigation/useAppNavigation';
import { AreaPicker } from '../area/AreaPicker';
import type { AreaPickerParams } from '../area/areaPickerParams';

/** The picker of a region and an area, for forms and pages that keep the choice themselves. */
export const AddressListScreen = () => <AreaPicker {...useParams<AreaPickerParams>()} />;
