import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

interface Props {
  title: string;
  explanation: string;
  style?: StyleProp<ViewStyle>;
  testID: string;
}

/** A note of one line, which opens its explanation. */
export function ExplainedNote({ title, explanation, style, testID }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <Touchable
      onPress={() => setOpen(!isOpen)}
      aria-expanded={isOpen}
      style={[styles.note, style]}
      testID={testID}
    >
      <FontIcon name="icon-info" size={18} color={theme.colors.gray} />
      <Text type="small" textType="bold" style={styles.title} testID="txtMessage">
        {title}
      </Text>
      <FontIcon
        name={isOpen ? 'chevron-up' : 'chevron-down'}
        size={16}
        color={theme.colors.gray}
        testID="icoCaret"
      />
      {isOpen && (
        <Text type="small" style={styles.explanation} testID="txtSection">
          {explanation}
        </Text>
      )}
    </Touchable>
  );
}

const styles = createStyles(({ colors }) => ({
  note: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
  explanation: { width: '100%', color: colors.gray },
}));
