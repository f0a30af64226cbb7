import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import { useTranslation } from '@/i18n/useTranslation';
import { signInFirst } from '@/navigation/signInFirst';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import type { Confirmation } from '../Confirmation';

/** Creates an account from a guest's order, on a separate page that is filled in already. */
export function GuestAccount({ order, isSignedIn }: Confirmation) {
  const { t } = useTranslation();
  const { code, emailId, deliveryAddress } = order;
  const openSignUp = () =>
    signInFirst('ORDER_CONFIRMATION', {
      mobileNumber: PhoneNumberUtils.numberHere(deliveryAddress.phoneNumber),
      fullName: deliveryAddress.firstName.replace(/\s{2,}/g, ' '),
      emailId,
      orderCode: code,
    });
  if (isSignedIn) return null;
  return (
    <Card title={t('checkOut:keepOrder')} testID="guestAccount">
      <Text>{t('myAccount:createAccountMsg')}</Text>
      <Button title={t('myAccount:createNewAccount')} onPress={openSignUp} testIdButton="btnCreateAccount" />
    </Card>
  );
}
