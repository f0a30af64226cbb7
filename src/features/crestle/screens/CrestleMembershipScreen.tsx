import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useBusyPress } from '@/components/button/useBusyPress';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isCrestleMember } from '@/features/account/isCrestleMember';
import { AuthService } from '@/features/session/services/AuthService';
import { isSignedIn } from '@/features/session/state/isSignedIn';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { openProduct } from '@/navigation/openProduct';
import { signInFirst } from '@/navigation/signInFirst';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { ScrollView } from '@/platform/ScrollView';
import { usePageData } from '@/store/usePageData';
import { createStyles } from '@/theme/createStyles';
import { CrestleBenefits } from '../CrestleBenefits';
import { CrestleMembershipCard } from '../CrestleMembershipCard';
import { fetchCrestleBenefits } from '../fetchCrestleBenefits';

/** Advantages of the membership, which can be bought like a product. */
function Benefits() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { data, progress } = usePageData(fetchCrestleBenefits);
  const join = useBusyPress(async () => {
    // A membership belongs to an account, which may have one already. Then this page shows it.
    if (!isSignedIn() && (await signInFirst('OTHER')) !== 'signed in') return;
    const profile = await AuthService.reloadProfile();
    if (isCrestleMember(profile?.crestleEndDate) || !navigation.isFocused()) return;
    openProduct(
      { code: ConfigHelper.getCrestleProductId(), name: t('screenTitle:crestleMembership') },
      { from: 'CrestleLanding' },
    );
  });
  return (
    <StateAwareComponent
      {...progress}
      renderComponent={<CrestleBenefits benefits={data ?? []} join={join} />}
    />
  );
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
