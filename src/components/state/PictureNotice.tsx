import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { type ImageName, Images } from '@/theme/images/Images';
import { Button } from '../button/Button';
import { Text } from '../text/Text';

interface Props {
  picture: ImageName;
  text: string;
  onRetryPress?: () => void;
  testID?: string;
}

/** Why there is nothing to see, with a picture of its own. */
export function PictureNotice({ picture, text, onRetryPress, testID }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.middle} testID={testID}>
      <Picture source={Images[picture]} resizeMode="contain" style={styles.picture} />
      <Text style={styles.text}>{text}</Text>
      {onRetryPress && (
        <Button type="link" title={t('common:retry')} onPress={onRetryPress} testIdButton="btnRetry" />
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  middle: { alignItems: 'center', gap: 12, padding: 32 },
  picture: { width: 160, height: 160 },
  text: { textAlign: 'center', color: colors.gray },
}));
