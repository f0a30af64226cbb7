import { View } from 'react-native';
import { useOnReconnect } from '@/api/useOnReconnect';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { Button } from '../button/Button';
import { ErrorText } from '../text/ErrorText';

interface Props {
  text: string;
  onRetryPress: () => void;
}

/** Shown above content that may be out of date because it could not be read again. */
export function RetryNotice({ text, onRetryPress }: Props) {
  const { t } = useTranslation();
  useOnReconnect(onRetryPress);
  return (
    <View style={styles.notice}>
      <ErrorText type="small" style={styles.text}>
        {text}
      </ErrorText>
      <Button
        type="link"
        size="small"
        title={t('common:retry')}
        onPress={onRetryPress}
        testIdButton="btnRetry"
        testIdTitle="txtRetry"
      />
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: layout.screenPadding,
    backgroundColor: colors.roseWhite,
  },
  text: { flex: 1 },
}));
