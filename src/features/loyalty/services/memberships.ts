import { AccountEnquiryStatus } from '@/models/Loyalty';
import { dispatch } from '@/store/dispatch';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { LoyaltyActions } from '../state/LoyaltyActions';
import { LoyaltyService } from './LoyaltyService';

/** A member whose number has just been confirmed. */
export interface Membership {
  displayName?: string;
  /** True when it belongs to an account of the shop already. */
  ecomLinked?: boolean;
}

interface LoyaltyStatus {
  tierStatus?: string;
  cardNumber?: string;
}

/** Looks up the membership of a number, which must have its dialling code. */
export async function findMembership(mobileNumber: string): Promise<Membership | undefined> {
  const member = await LoyaltyService.lookUp(mobileNumber);
  if (member.accountEnquiryResult === AccountEnquiryStatus.NoAccount) return undefined;
  return { ...member, ecomLinked: member.accountEnquiryResult === AccountEnquiryStatus.LinkedAccount };
}

/** Loads the member record into the store and gives its tier and card. */
export async function loadTierAndCard(): Promise<LoyaltyStatus | undefined> {
  const { data } = await dispatchAndWait<Record<string, unknown>>((callback) =>
    LoyaltyActions.getLoyalty({ callback }),
  );
  return data as LoyaltyStatus | undefined;
}

/** Drops the member record and loads it again, after a change of the mobile number. */
export function reloadLoyalty(): void {
  dispatch(LoyaltyActions.resetLoyalty());
  dispatch(LoyaltyActions.getLoyalty());
}
