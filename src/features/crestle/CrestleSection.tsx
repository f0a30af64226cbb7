import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isCrestleMember } from '@/features/account/isCrestleMember';
import { UserSelector } from '@/features/session/state/UserSelector';
import { isHybris } from '@/root';
import { useOptionalData } from '@/store/useOptionalData';
import { CrestleBenefits } from './CrestleBenefits';
import { CrestleMembershipCard } from './CrestleMembershipCard';
import { fetchCrestleBenefits } from './fetchCrestleBenefits';

/** The paid membership on the account page, where the shop has one: a member's card, or an invitation. */
export function CrestleSection() {
  const endDate = useSelector(UserSelector.getUserProfile)?.crestleEndDate;
  const isOffered = !isHybris && ConfigHelper.isCrestleEnabled();
  const isMember = isCrestleMember(endDate);
  const benefits = useOptionalData(fetchCrestleBenefits, isOffered && !isMember ? 'benefits' : '');
  if (isOffered && endDate && isMember) return <CrestleMembershipCard endDate={endDate} />;
  if (!benefits?.length) return null;
  return <CrestleBenefits benefits={benefits} />;
}
