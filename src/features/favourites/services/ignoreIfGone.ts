import { MyListErrorCodes } from '@/api/ApiConstants';
import { messageOf } from '@/store/request';

const goneCodes: string[] = [MyListErrorCodes.WishListProductNotFound, MyListErrorCodes.WishListNoExists];

/** Resolves too if the item is already gone: removed by another phone, or by a call whose answer was lost. */
export async function ignoreIfGone(removal: Promise<unknown>): Promise<void> {
  try {
    await removal;
  } catch (error) {
    if (!goneCodes.includes(messageOf(error))) throw error;
  }
}
