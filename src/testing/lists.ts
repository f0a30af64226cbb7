import { FAVOURITES, listsOf } from '../../sandbox/lists/lists';
import { sandbox } from './sandbox';
import { accountOf } from './shoppers';

export { FAVOURITES };

/** A shopper's present lists at the back ends. */
export const listsHeldBy = (shopper: { id: string }) => listsOf(sandbox.shared, accountOf(shopper));
