import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { ReferralDescription } from '@/features/account/components/ReferralDescription';
import { useReferral } from '@/features/session/referral/useReferral';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { AccountPage } from '../components/AccountPage';
import { ReferralHistory } from '../components/ReferralHistory';

/** The discount for invited friends, and the results of the invitations. */
export function ReferralScreen() {
  const { t } = useTranslation();
  const { isOffered, discount, share, referrals, total, progress, showMore } = useReferral();
  return (
    <AccountPage title={t('myAccount:my_referrals')}>
      <StateAwareComponent
        {...progress}
        renderComponent={
          <>
            <ReferralDescription
              topText={isOffered ? t('myAccount:referralTitle', { discount }) : t('myAccount:referralClosed')}
              onShareClicked={share}
              containerStyle={styles.card}
            >
              {isOffered && t('myAccount:referralText')}
            </ReferralDescription>
            <ReferralHistory referrals={referrals} total={total} onShowMore={showMore} />
          </>
        }
      />
    </AccountPage>
  );
}

const styles = createStyles(({ layout }) => ({
  card: { marginHorizontal: layout.screenPadding, borderRadius: 12 },
}));
