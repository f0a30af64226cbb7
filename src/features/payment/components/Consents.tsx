import { View } from 'react-native';
import { Checkbox } from '@/components/form/Checkbox';
import { WithFieldError } from '@/components/form/WithFieldError';
import { Card } from '@/components/wrappers/Card';
import { useTranslation } from '@/i18n/useTranslation';
import type { useDataConsent } from './useDataConsent';

interface Props {
  consent: ReturnType<typeof useDataConsent>;
  /** True after an attempt to pay without the consent. */
  isMissing: boolean;
  /** A guest's choice of the newsletter; undefined where not asked. */
  wantsNews?: boolean;
  onNewsPress: () => void;
}

/** Consents that belong to the order. */
export function Consents({ consent, isMissing, wantsNews, onNewsPress }: Props) {
  const { t } = useTranslation();
  const isWrong = isMissing && !consent.isTicked;
  if (!consent.isRequired && wantsNews === undefined) return null;
  return (
    <Card>
      {consent.isRequired && (
        <View>
          <WithFieldError error={isWrong ? t('common:consentError') : undefined} testId="errConsent">
            <Checkbox
              selected={consent.isTicked}
              label={t('myAccount:paymentDataProcessingConsent')}
              error={isWrong}
              onPress={consent.toggle}
              testID="chkConsent"
            />
          </WithFieldError>
        </View>
      )}
      {wantsNews !== undefined && (
        <Checkbox
          selected={wantsNews}
          label={t('checkOut:subscribeNewsLetter')}
          onPress={onNewsPress}
          testID="chkNews"
        />
      )}
    </Card>
  );
}
