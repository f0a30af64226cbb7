import { View } from 'react-native';
import { ScaledImage } from '@/components/image/ScaledImage';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';
import type { CMSMessages } from '../models/CMSComponent';
import type { WidgetProps } from '../renderer/Widget';

const ICON = 36;

/** Short messages side by side, each with its icon. */
export function Messages({ messages }: { messages: readonly CMSMessages[] }) {
  if (messages.length === 0) return null;
  return (
    <View style={styles.row} testID="messages">
      {messages.map(({ title, description, CMSMessagesImages: [sign] }, at) => (
        <View key={at} style={styles.message}>
          {Boolean(sign?.url) && (
            <ScaledImage uri={sign.url} width={ICON} height={ICON} style={styles.sign} />
          )}
          <Text type="small" textType="bold" style={styles.text}>
            {title}
          </Text>
          <Text type="smaller" style={styles.text}>
            {description}
          </Text>
        </View>
      ))}
    </View>
  );
}

export const MessageRows = ({ component }: WidgetProps) => <Messages messages={component.messages} />;

const styles = createStyles(({ colors, layout }) => ({
  row: {
    flexDirection: 'row',
    gap: 8,
    marginTop: 24,
    marginHorizontal: layout.screenPadding,
    paddingVertical: 16,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: colors.whiteSmoke,
  },
  message: { flex: 1, alignItems: 'center', gap: 2 },
  sign: { borderRadius: ICON / 2, marginBottom: 6 },
  text: { textAlign: 'center' },
}));
