import { useBusyPress } from '@/components/button/useBusyPress';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { rememberShopperNow } from '@/store/shopperNow';
import { confirmNumber, internationalNumber, isNumberConfirmed } from '../services/confirmNumber';
import { type JoinWay, joinProgramme } from '../services/joinProgramme';
import { LoyaltyError } from '../services/loyaltyErrors';
import { reloadMemberAndProfile } from '../services/reloadMemberAndProfile';

interface Outcome {
  isMember: boolean;
  /** Reason of a failure, for reports. The shopper has read a text about it. */
  reason?: string;
}

const NOT_YET: Outcome = { isMember: false };

/** Joins the programme with the account's number, which is confirmed first if necessary. */
export function useJoin() {
  const navigation = useAppNavigation();
  const { isBusy, onPress: join } = useBusyPress(async (way: JoinWay): Promise<Outcome> => {
    const hasShopperChanged = rememberShopperNow();
    try {
      const offeredNumber = internationalNumber();
      if (!isNumberConfirmed() && !(await confirmNumber(navigation))) return NOT_YET;
      if (hasShopperChanged()) return NOT_YET;
      // Another number may have another membership, so the shopper sees that first.
      const isMember = internationalNumber() === offeredNumber && (await joinProgramme(way));
      if (hasShopperChanged()) return NOT_YET;
      reloadMemberAndProfile();
      return { isMember };
    } catch (error) {
      if (hasShopperChanged()) return NOT_YET;
      AlertHelper.showAlert(error as Error);
      return { isMember: false, reason: error instanceof LoyaltyError ? error.reason : '' };
    }
  });
  return { isBusy, join };
}
