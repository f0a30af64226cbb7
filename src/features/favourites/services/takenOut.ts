import { MyListErrorCodes } from '@/api/ApiConstants';
import { messageOf } from '@/store/request';

/** A product that has left the list counts as removed: by another phone, or by a call whose answer was lost. */
export async function takenOut(removal: Promise<unknown>): Promise<void> {
  try {
    await removal;
  } catch (error) {
    if (messageOf(error) !== MyListErrorCodes.WishListProductNotFound) throw error;
  }
}
