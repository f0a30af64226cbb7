import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { Text } from '../text/Text';
import { roomFor } from '../text/textDesign';

interface Props {
  price: string;
  children: ReactNode;
}

/** An article's texts with the price beside them, or below them when there is no room. */
export const TextsWithPrice = ({ price, children }: Props) => (
  <View style={styles.row}>
    <View style={styles.words}>{children}</View>
    <Text textType="bold">{price}</Text>
  </View>
);

const styles = createStyles(() => ({
  row: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 3 },
  words: { flex: 1, minWidth: roomFor(90), gap: 3 },
}));
