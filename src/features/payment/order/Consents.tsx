import { View } from 'react-native';
import { Checkbox } from '@/components/form/Checkbox';
import { ErrorText } from '@/components/text/ErrorText';
import { Card } from '@/components/wrappers/Card';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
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
          <Checkbox
            selected={consent.isTicked}
            label={t('myAccount:paymentDataProcessingConsent')}
            error={isWrong}
            onPress={consent.toggle}
            testID="chkConsent"
          />
          <ErrorText type="small" style={styles.wrong} testID="errConsent">
            {isWrong ? t('common:consentError') : undefined}
          </ErrorText>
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

const styles = createStyles(({ colors }) => ({ wrong: { color: colors.errorRed, marginTop: 4 } }));
