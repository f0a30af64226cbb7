import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { CartLine } from '@/features/cart/models/CartLine';
import { createStyles } from '@/theme/createStyles';
import { LineOffer } from './LineOffer';

interface Props {
  /** The first line, which has the offer of all. */
  leader: CartLine;
  /** A line is being removed, which may end the offer. */
  isChanging: boolean;
  children: ReactNode;
}

/** The frame around lines that one offer joins, with the offer above them. */
export const JoinedLines = ({ leader, isChanging, children }: Props) => (
  <View style={styles.frame} testID="offerGroup">
    <View style={[styles.head, isChanging && styles.changing]}>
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
  changing: { opacity: 0.4 },
}));
