import { FAVOURITES, listsOf } from '../../sandbox/lists/lists';
import { sandbox } from './sandbox';
import { accountOf } from './shoppers';

export { FAVOURITES };

/** The shopper's current lists in the back ends. */
export const getBackEndLists = (shopper: { id: string }) => listsOf(sandbox.shared, accountOf(shopper));
