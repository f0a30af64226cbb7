import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { CrestleBenefits } from './CrestleBenefits';

/** Invites to the paid membership, where the shop has one and the shopper doesn't. */
export function CrestleInAccount() {
  const navigation = useAppNavigation();
  const endDate = useSelector(UserSelector.getUserProfile)?.crestleEndDate;
  if (isHybris || !ConfigHelper.getCrestleFlag() || endDate) return null;
  return <CrestleBenefits onJoinPress={() => navigation.push('crestleLanding')} />;
}
