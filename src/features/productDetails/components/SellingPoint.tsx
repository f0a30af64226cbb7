import { View } from 'react-native';
import { LinkText } from '@/components/text/LinkText';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import type { PictureSource } from '@/platform/PictureProps';
import { createStyles } from '@/theme/createStyles';

export interface Point {
  picture: PictureSource;
  title?: string;
  message: string;
  /** Opens the details. */
  onMorePress?: () => void;
}

/** An advantage of a product beside its price. */
export function SellingPoint({ picture, title, message, onMorePress }: Point) {
  const { t } = useTranslation();
  return (
    <View style={styles.point}>
      <Picture source={picture} resizeMode="contain" style={styles.picture} />
      <View style={styles.words}>
        {Boolean(title) && <Text textType="bold">{title}</Text>}
        <Text type="small" style={styles.message}>
          {message}
        </Text>
        {onMorePress && (
          <LinkText type="small" onPress={onMorePress} style={styles.more}>
            {t('common:moreInformation')}
          </LinkText>
        )}
      </View>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  point: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 24, height: 24 },
  words: { flex: 1, gap: 2 },
  message: { color: colors.gray },
  more: { textDecorationLine: 'underline' },
}));
