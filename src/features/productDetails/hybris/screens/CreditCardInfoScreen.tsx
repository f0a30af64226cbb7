import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { InfoPage } from '../../components/InfoPage';
import { BankPlans } from './BankPlans';

/** Credit cards with monthly payments. */
export function CreditCardInfoScreen() {
  const { t } = useTranslation();
  return (
    <InfoPage title={t('discovery:cardInstalments')} testID="creditCardInfo">
      <Text>{t('discovery:creditCardsThatSplit')}</Text>
      <BankPlans />
    </InfoPage>
  );
}
