import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import type { Listable } from '../models/Listed';
import { HeartButton } from './HeartButton';
import { ListButton } from './ListButton';

interface Props {
  product: Listable;
  page: string;
  /** Shows the list button too. */
  hasLists?: boolean;
  /** Also shows the list button, and is called instead of opening its sheet. */
  onListPress?: () => void;
  /** Further buttons below. */
  children?: ReactNode;
}

/** The heart of a tile, over its picture. */
export const HeartCorner = ({ hasLists = false, onListPress, children, ...props }: Props) => (
  <View style={styles.corner}>
    <HeartButton {...props} />
    {(hasLists || onListPress) && <ListButton {...props} onOpen={onListPress} />}
    {children}
  </View>
);

// The gap leaves room for a finger around each button.
const styles = createStyles(() => ({ corner: { position: 'absolute', top: 6, end: 6, gap: 12 } }));
