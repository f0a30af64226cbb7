import { Listing } from '../components/Listing';

export const ProductSearchScreen = () => <Listing />;

/** The same over the shop's other search engine. */
export const BLRProductSearchScreen = () => <Listing engine="bloomreach" />;
