import { useParams } from '@/navigation/useAppNavigation';
import { AreaPicker } from '../area/AreaPicker';

/** The picker of a region and an area, for forms and pages that keep the choice themselves. */
export const AddressListScreen = () => <AreaPicker {...useParams<'addressList'>()} />;
