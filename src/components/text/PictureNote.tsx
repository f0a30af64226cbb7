import { View, type ViewProps } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import type { PictureSource } from '@/platform/PictureProps';
import { createStyles } from '@/theme/createStyles';
import { LinkText } from './LinkText';
import { Text } from './Text';

export interface PictureNoteProps extends Pick<ViewProps, 'style' | 'testID'> {
  picture: PictureSource;
  /** Width and height of the picture. */
  size?: number;
  title?: string;
  message: string;
  /** Opens the details. */
  onMorePress?: () => void;
}

/** A picture beside a few words, such as an advantage of a product. */
export function PictureNote({
  picture,
  size = 24,
  title,
  message,
  onMorePress,
  style,
  testID,
}: PictureNoteProps) {
  const { t } = useTranslation();
  return (
    <View style={[styles.note, style]} testID={testID}>
      <Picture source={picture} resizeMode="contain" style={{ width: size, height: size }} />
      <View style={styles.words}>
        {Boolean(title) && <Text textType="bold">{title}</Text>}
        <Text type="small" isQuiet>
          {message}
        </Text>
        {onMorePress && (
          <LinkText type="small" onPress={onMorePress} style={styles.more} testID="txtLearnMore">
            {t('common:moreInformation')}
          </LinkText>
        )}
      </View>
    </View>
  );
}

const styles = createStyles(() => ({
  note: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
  more: { textDecorationLine: 'underline' },
}));
