import { ReferralDescription } from '@/features/account/components/ReferralDescription';
import { useTranslation } from '@/i18n/useTranslation';
import { useReferral } from './useReferral';

/** After a good experience: the offer for friends, as long as there is one. */
export function ReferralInvitation() {
  const { t } = useTranslation();
  const { discount, share } = useReferral();
  if (!share) return null;
  return (
    <ReferralDescription
      topText={t('myAccount:referralTitle', { discount })}
      bottomText={t('myAccount:referralText')}
      onShareClicked={share}
    />
  );
}
