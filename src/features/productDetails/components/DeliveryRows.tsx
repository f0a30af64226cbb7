import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { OnwardSign } from '@/components/list/OnwardSign';
import { FontIcon, type GlyphName } from '@/components/text/FontIcon';
import { LinkText } from '@/components/text/LinkText';
import { NewFlag } from '@/components/text/NewFlag';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

export interface Fact {
  icon: GlyphName;
  text: string;
  /** Explains it, in smaller letters. */
  detail?: string;
  /** A short fact such as the price. */
  value?: string;
  isNew?: boolean;
  /** Opens the details. */
  onPress?: () => void;
  testID?: string;
}

interface Props {
  title: string;
  facts: readonly Fact[];
  /** Opens all details. */
  onMorePress?: () => void;
}

/** A list of short facts, each with its icon. */
export function DeliveryRows({ title, facts, onMorePress }: Props) {
  const { t } = useTranslation();
  if (facts.length === 0) return null;
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <Text role="heading" textType="bold" style={styles.title}>
          {title}
        </Text>
        {onMorePress && (
          <LinkText type="small" onPress={onMorePress} style={styles.more}>
            {t('common:moreInformation')}
          </LinkText>
        )}
      </View>
      {facts.map(({ icon, text, detail, value, isNew, onPress, testID }) => (
        <Touchable key={icon + text} hitSlop={12} onPress={onPress} style={styles.row} testID={testID}>
          <FontIcon name={icon} size={18} color={theme.colors.jaguar} />
          <View style={styles.text}>
            <Text>{text}</Text>
            {Boolean(detail) && (
              <Text type="small" isQuiet>
                {detail}
              </Text>
            )}
          </View>
          {Boolean(value) && <Text textType="bold">{value}</Text>}
          {isNew && <NewFlag />}
          {onPress && <OnwardSign size={12} color={theme.colors.gray} />}
        </Touchable>
      ))}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  card: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: colors.snow },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  title: { flexGrow: 1, flexShrink: 1 },
  more: { textDecorationLine: 'underline', color: colors.gray },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 20 },
  text: { flex: 1 },
}));
