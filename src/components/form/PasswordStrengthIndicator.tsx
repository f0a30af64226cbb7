import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { legible } from '@/theme/legible';
import { theme } from '@/theme/theme';
import { Text } from '../text/Text';
import { getColor, getLabelText, getPasswordStrength } from './passwordStrength';

interface Props {
  password: string;
  /** The form refuses it, so it isn't called good. */
  isRefused?: boolean;
}

const MEDIUM = 3;

const BARS = [1, 2, 3, 4, 5];

export const PasswordStrengthIndicator = memo(({ password, isRefused = false }: Props) => {
  // A line that is always there keeps the form below from jumping.
  if (!password) return <Text type="regular"> </Text>;

  const strength = Math.min(getPasswordStrength(password), isRefused ? MEDIUM : BARS.length);
  const color = getColor(strength);
  return (
    <View style={styles.row}>
      {BARS.map((bar) => (
        <View
          key={bar}
          style={[styles.bar, { backgroundColor: bar <= strength ? color : theme.colors.paleGray }]}
        />
      ))}
      <Text type="regular" accessibilityLiveRegion="polite" style={[styles.words, { color: legible(color) }]}>
        {I18nService.t(getLabelText(strength))}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  words: { flexShrink: 0 },
  bar: { flexShrink: 1, width: 40, height: 3, borderRadius: 1.5 },
});
