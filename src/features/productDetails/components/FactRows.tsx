import { View } from 'react-native';
import { FontIcon, type GlyphName } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

export interface Fact {
  icon: GlyphName;
  text: string;
  /** Such as what it costs. */
  value?: string;
}

interface Props {
  title: string;
  facts: readonly Fact[];
}

/** Short facts below one another, each with its sign. */
export const FactRows = ({ title, facts }: Props) =>
  facts.length > 0 && (
    <View style={styles.card}>
      <Text role="heading" textType="bold">
        {title}
      </Text>
      {facts.map(({ icon, text, value }) => (
        <View key={icon + text} style={styles.row}>
          <FontIcon name={icon} size={18} color={theme.colors.jaguar} />
          <Text style={styles.text}>{text}</Text>
          {Boolean(value) && <Text textType="bold">{value}</Text>}
        </View>
      ))}
    </View>
  );

const styles = createStyles(({ colors }) => ({
  card: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: colors.snow },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
}));
