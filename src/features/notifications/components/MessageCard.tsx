import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { parseHtml, textOf } from '@/components/html/parseHtml';
import { Text } from '@/components/text/Text';
import type { InboxMessage } from '@/features/inbox/services/NotificationRepository';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';

interface Props {
  message: InboxMessage;
  onPress: () => void;
}

/** A message. New ones have a dot and a heavier title. */
export function MessageCard({ message, onPress }: Props) {
  const { t } = useTranslation();
  const { date, imageURL, read } = message;
  // Editors may write these with markup.
  const [heading, description] = [message.heading, message.description].map((text) =>
    textOf(parseHtml(text)),
  );
  const words = [!read && t('myAccount:newMessage'), heading, description, date].filter(Boolean).join(', ');
  return (
    <Touchable aria-label={words} onPress={onPress} style={styles.card} testID="notification">
      <View style={[styles.dot, read && styles.none]} />
      <View style={styles.words}>
        <Text textType={read ? 'medium' : 'bold'}>{heading}</Text>
        {description !== '' && (
          <Text type="small" isQuiet>
            {description}
          </Text>
        )}
        {date !== '' && (
          <Text type="smaller" isQuiet>
            {date}
          </Text>
        )}
      </View>
      {imageURL !== '' && <Picture source={{ uri: imageURL }} style={styles.picture} />}
    </Touchable>
  );
}

const styles = createStyles(({ card, colors, layout }) => ({
  card: { ...card, flexDirection: 'row', gap: 12, marginHorizontal: layout.screenPadding },
  dot: { width: 8, height: 8, borderRadius: 4, marginTop: 7, backgroundColor: colors.deepRed },
  none: { opacity: 0 },
  words: { flex: 1, gap: 4 },
  picture: { width: 64, height: 64, borderRadius: 8 },
}));
