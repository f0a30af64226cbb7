import { Listing } from '../components/Listing';

export const ProductSearchScreen = () => <Listing />;

/** The listing of Bloomreach. */
export const BLRProductSearchScreen = () => <Listing engine="bloomreach" />;
