import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { Entries } from '@/features/cart/models/Entries';
import { createStyles } from '@/theme/createStyles';
import { LineOffer } from './LineOffer';

interface Props {
  /** The first line speaks for all. */
  leader: Entries;
  children: ReactNode;
}

/** The frame around lines that one offer joins. The offer is told once, above them. */
export const JoinedLines = ({ leader, children }: Props) => (
  <View style={styles.frame} testID="offerGroup">
    <View style={styles.head}>
      <LineOffer entry={leader} />
    </View>
    {children}
  </View>
);

const styles = createStyles(({ colors }) => ({
  frame: {
    marginVertical: 12,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.veryLightGray,
  },
  head: { paddingTop: 12 },
}));
