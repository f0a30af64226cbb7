import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import { useTranslation } from '@/i18n/useTranslation';
import { signInFirst } from '@/navigation/signInFirst';
import type { Confirmation } from '../Confirmation';
import { guestValuesOf } from '../services/guestValuesOf';

/** Creates an account from a guest's order, on a separate page that is filled in already. */
export function GuestAccount(confirmation: Confirmation) {
  const { t } = useTranslation();
  const openSignUp = () => signInFirst('ORDER_CONFIRMATION', guestValuesOf(confirmation));
  if (confirmation.isSignedIn) return null;
  return (
    <Card title={t('checkOut:keepOrder')} testID="guestAccount">
      <Text>{t('myAccount:createAccountMsg')}</Text>
      <Button title={t('myAccount:createNewAccount')} onPress={openSignUp} testIdButton="btnCreateAccount" />
    </Card>
  );
}
