import { SharedStorage } from '@/storage/SharedStorage';
import { SharedStorageKeys as Keys } from '@/storage/SharedStorageKeys';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { internationalNumber } from './confirmNumber';

const { digitsWithIsdCode } = PhoneNumberUtils;

/** Stored state of the invitations to the programme. The host app reads it too. */
export const LoyaltyPopUpDisplayState = {
  Display: 'Display',
  /** The invitation was shown before and now has a button that ends it for good. */
  RemindingDisplay: 'RemindingDisplay',
  DontEnrollRequest: 'DontEnrollRequest',
} as const;
export type JoinState = (typeof LoyaltyPopUpDisplayState)[keyof typeof LoyaltyPopUpDisplayState];

const KEYS = [Keys.LOYALTY_POPUP_STATUS, Keys.LOYALTY_POPUP_LAST_VIEWED, Keys.NOT_LOYALTY_ACCOUNT];

/** The shopper's answers to invitations on this phone. */
export const joinMemory = {
  getState: async (): Promise<JoinState | undefined> =>
    ((await SharedStorage.get(Keys.LOYALTY_POPUP_STATUS)) as JoinState) || undefined,
  setState: (state: JoinState): Promise<void> => SharedStorage.set(Keys.LOYALTY_POPUP_STATUS, state),
  getShownAt: async (): Promise<number> =>
    Date.parse(String(await SharedStorage.get(Keys.LOYALTY_POPUP_LAST_VIEWED))) || 0,
  setShown: (): Promise<void> => SharedStorage.set(Keys.LOYALTY_POPUP_LAST_VIEWED, new Date().toISOString()),
  /** The membership found for the shopper's number belongs to somebody else. Another number has another one. */
  isNotMine: async (): Promise<boolean> =>
    String(await SharedStorage.get(Keys.NOT_LOYALTY_ACCOUNT)) === digitsWithIsdCode(internationalNumber()),
  setNotMine: (number = internationalNumber()): Promise<void> =>
    SharedStorage.set(Keys.NOT_LOYALTY_ACCOUNT, digitsWithIsdCode(number)),
  async forget(): Promise<void> {
    await Promise.all(KEYS.map((key) => SharedStorage.remove(key)));
  },
};
