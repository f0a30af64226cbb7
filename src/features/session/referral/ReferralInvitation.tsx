import { ReferralDescription } from '@/features/account/components/ReferralDescription';
import { useTranslation } from '@/i18n/useTranslation';
import { useReferral } from './useReferral';

/** Invites friends after a good experience, as long as there is a discount for them. */
export function ReferralInvitation() {
  const { t } = useTranslation();
  const { discount, share } = useReferral();
  if (!share) return null;
  return (
    <ReferralDescription topText={t('myAccount:referralTitle', { discount })} onShareClicked={share}>
      {t('myAccount:referralText')}
    </ReferralDescription>
  );
}
