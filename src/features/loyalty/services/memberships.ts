import { dispatch } from '@/store/dispatch';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { LoyaltyActions } from '../state/LoyaltyActions';

interface LoyaltyStatus {
  tierStatus?: string;
  cardNumber?: string;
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
