import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { useSelectedInView } from './useSelectedInView';

interface Props {
  children: ReactNode;
  /** Index of the pill that is scrolled into view. */
  selected?: number;
  testID?: string;
}

/** A row of pills that scrolls sideways. */
export function PillRow({ children, selected, testID }: Props) {
  const view = useSelectedInView(selected ?? -1);
  return (
    <ScrollView
      {...view.row}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
      style={styles.whole}
      testID={testID}
    >
      {selected === undefined
        ? children
        : Children.map(children, (pill, place) => <View onLayout={view.measureTab(place)}>{pill}</View>)}
    </ScrollView>
  );
}

const styles = createStyles(({ layout }) => ({
  // The row is higher than its pills, because their press areas would be cut off outside it.
  whole: { flexGrow: 0, marginVertical: -5 },
  row: { gap: 8, paddingVertical: 5, paddingHorizontal: layout.screenPadding, alignItems: 'center' },
}));
