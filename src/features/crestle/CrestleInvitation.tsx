import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isCrestleMember } from '@/features/account/isCrestleMember';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { useOptionalData } from '@/store/useOptionalData';
import { CrestleBenefits } from './CrestleBenefits';
import { fetchCrestleBenefits } from './fetchCrestleBenefits';

/** Invites to the paid membership, where the shop has one and the shopper doesn't. */
export function CrestleInvitation() {
  const navigation = useAppNavigation();
  const endDate = useSelector(UserSelector.getUserProfile)?.crestleEndDate;
  const isOffered = !isHybris && ConfigHelper.isCrestleEnabled() && !isCrestleMember(endDate);
  const benefits = useOptionalData(fetchCrestleBenefits, isOffered ? 'benefits' : '');
  if (!benefits?.length) return null;
  return <CrestleBenefits benefits={benefits} join={{ onPress: () => navigation.push('crestleLanding') }} />;
}
