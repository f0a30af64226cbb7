import { Button } from '@/components/button/Button';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { Text } from '@/components/text/Text';
import { ReferralDescription } from '@/features/account/components/ReferralDescription';
import { useReferral } from '@/features/session/referral/useReferral';
import { useTranslation } from '@/i18n/useTranslation';

/** Tells a guest of the offer for friends. Inviting them needs an account. */
export function GuestReferral() {
  const { t } = useTranslation();
  const { isOffered, discount } = useReferral();
  if (!isOffered) return null;
  return (
    <ReferralDescription topText={t('myAccount:referralTitle', { discount })}>
      <Text type="small" style={{ textAlign: 'center' }}>
        {t('checkOut:referralGuestMessage')}
      </Text>
      <Button
        type="link"
        title={t('checkOut:moreAboutReferrals')}
        onPress={() => AlertHelper.showAlert(t('checkOut:moreAboutReferrals'), t('myAccount:referralText'))}
        testIdButton="btnAboutReferrals"
      />
    </ReferralDescription>
  );
}
