import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { twoDigits } from '@/utils/dates';
import { Button } from '../../button/Button';
import { useCountdown } from '../../media/useCountdown';
import { Text } from '../../text/Text';

interface Props {
  /** Time from which a new code can be requested. Pass it as the `key` too, so that each wait starts again. */
  resendAt: number;
  isBusy: boolean;
  onPress: () => void;
}

/** A countdown until a new code can be requested, then the button for it. */
export function ResendLink({ resendAt, isBusy, onPress }: Props) {
  const { t } = useTranslation();
  const left = useCountdown({ showTimer: true, timerEndTime: resendAt });
  if (left) {
    const time = [left.hours * 60 + left.minutes, left.seconds].map(twoDigits).join(':');
    return <Text style={styles.quiet}>{t('myAccount:otpResend', { time })}</Text>;
  }
  return (
    <View style={styles.row}>
      <Text style={styles.quiet}>{t('myAccount:didntGetIt')}</Text>
      <Button
        type="link"
        size="small"
        title={t('myAccount:resend')}
        disabled={isBusy}
        onPress={onPress}
        testIdButton="btnResend"
      />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  quiet: { color: colors.gray, textAlign: 'center' },
}));
