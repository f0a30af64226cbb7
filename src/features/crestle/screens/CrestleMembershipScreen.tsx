import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { isCrestleMember } from '@/features/account/isCrestleMember';
import { AuthService } from '@/features/session/services/AuthService';
import { isSignedIn } from '@/features/session/state/isSignedIn';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useParams } from '@/navigation/useAppNavigation';
import { ScrollView } from '@/platform/ScrollView';
import { usePageData } from '@/store/usePageData';
import { createStyles } from '@/theme/createStyles';
import { CrestleBenefits } from '../CrestleBenefits';
import { CrestleMembershipCard } from '../CrestleMembershipCard';
import { fetchCrestleBenefits } from '../fetchCrestleBenefits';

/** Advantages of the membership, which can be bought like a product. */
function Benefits() {
  const { data, progress } = usePageData(fetchCrestleBenefits);
  return <StateAwareComponent {...progress} renderComponent={<CrestleBenefits benefits={data ?? []} />} />;
}

/** The paid membership: a member's card, or its advantages and the button to buy it. */
export function CrestleMembershipScreen() {
  const { t } = useTranslation();
  const params = useParams<'crestleLanding'>();
  const profile = useSelector(UserSelector.getUserProfile);
  const endDate = params.crestleEndDate ?? profile?.crestleEndDate;
  // It may have been bought on another phone, or by an order that was confirmed late.
  useEffect(() => {
    if (isSignedIn()) AuthService.reloadProfile();
  }, []);
  return (
    <ToolbarPage title={t('screenTitle:crestleMembership')} isGrey>
      <ScrollView contentContainerStyle={styles.content}>
        {endDate && isCrestleMember(endDate) ? <CrestleMembershipCard endDate={endDate} /> : <Benefits />}
      </ScrollView>
    </ToolbarPage>
  );
}

const styles = createStyles(() => ({
  content: { paddingVertical: 24 },
}));
