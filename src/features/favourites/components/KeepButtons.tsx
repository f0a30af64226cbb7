import { View } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { createStyles } from '@/theme/createStyles';
import type { Listable } from '../models/Listed';
import { HeartButton } from './HeartButton';
import { ListButton } from './ListButton';

interface Props {
  product: Listable;
  /** For reports. */
  page: string;
}

/** The heart of a product's page, and beside it the way into the named lists. */
export const KeepButtons = (props: Props) => (
  <View style={styles.buttons}>
    {ConfigHelper.shouldEnableMyListPDP() && <ListButton {...props} isLarge />}
    {ConfigHelper.isHeartWishlistIconEnabled() && <HeartButton {...props} isLarge />}
  </View>
);

const styles = createStyles(() => ({ buttons: { flexDirection: 'row', alignItems: 'center', gap: 8 } }));
