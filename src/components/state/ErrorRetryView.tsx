import { View } from 'react-native';
import { isOffline } from '@/api/isOffline';
import { messageForShopper } from '@/api/messageForShopper';
import { useOnReconnect } from '@/api/useOnReconnect';
import { useTranslation } from '@/i18n/useTranslation';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { useTokenDesign } from '../base/useTokenDesign';
import { Button } from '../button/Button';
import { ErrorText } from '../text/ErrorText';
import { FontIcon } from '../text/FontIcon';
import { Text } from '../text/Text';

interface Props {
  text?: string;
  onPress?: () => void;
}

/** Explains why a page is empty. Tries again by itself when the connection is back. */
export function ErrorRetryView({ text, onPress }: Props) {
  const { t } = useTranslation();
  const isTokenDesign = useTokenDesign();
  useOnReconnect(onPress);
  return (
    <ScrollView contentContainerStyle={styles.middle}>
      <FontIcon name="warning" size={56} color={theme.colors.silverDark} />
      <View style={styles.words}>
        <ErrorText type="large" textType="bold" style={styles.text}>
          {text === undefined ? t('common:noData') : messageForShopper(text)}
        </ErrorText>
        {onPress && (
          <Text isQuiet style={styles.text}>
            {t(isOffline() ? 'common:offlineRetry' : 'common:serverFailed')}
          </Text>
        )}
      </View>
      {onPress && (
        <Button
          title={t('common:retry')}
          type="ghost"
          size="small"
          textType="bold"
          containerStyle={!isTokenDesign && styles.button}
          titleStyle={!isTokenDesign && styles.title}
          onPress={onPress}
          testIdButton="btnRetry"
          testIdTitle="txtRetry"
        />
      )}
    </ScrollView>
  );
}

const styles = createStyles(({ colors }) => ({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  words: { gap: 6, marginHorizontal: 36, marginVertical: 20 },
  text: { textAlign: 'center' },
  button: { borderRadius: 2, borderWidth: 1, borderColor: colors.aquaTwo, paddingHorizontal: 72 },
  title: { color: colors.aquaTwo },
}));
