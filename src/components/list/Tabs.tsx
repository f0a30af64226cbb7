import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { Touchable } from '../button/Touchable';
import { Text } from '../text/Text';

interface Props<Name extends string> {
  tabs: readonly { name: Name; title: string }[];
  selected: Name;
  onChange: (name: Name) => void;
}

/** The parts of a page, one of which is shown. */
export const Tabs = <Name extends string>({ tabs, selected, onChange }: Props<Name>) => (
  <View role="tablist" style={styles.tabs}>
    {tabs.map(({ name, title }) => (
      <Touchable
        key={name}
        role="tab"
        aria-selected={name === selected}
        onPress={() => onChange(name)}
        style={[styles.tab, name === selected && styles.selected]}
        testID={`${name}Tab`}
      >
        <Text
          textType={name === selected ? 'bold' : 'medium'}
          isQuiet={name !== selected}
          style={styles.title}
        >
          {title}
        </Text>
      </Touchable>
    ))}
  </View>
);

const styles = createStyles(({ colors }) => ({
  tabs: { flexDirection: 'row', backgroundColor: colors.white },
  tab: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 12,
    borderBottomWidth: 2,
    borderColor: colors.veryLightGray,
  },
  selected: { borderColor: colors.jaguar },
  title: { textAlign: 'center' },
}));
