import { View } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import type { Listable } from '../models/Listed';
import { HeartButton } from './HeartButton';
import { ListButton } from './ListButton';
import { ListIntro } from './ListIntro';

interface Props {
  product: Listable;
  /** Page name for reports. */
  page: string;
  /** Explains lists with a hint, once. */
  hasHint?: boolean;
}

/** The heart and list buttons of the product page. */
export const KeepButtons = ({ hasHint = false, ...props }: Props) => (
  <View style={styles.buttons}>
    {ConfigHelper.shouldEnableMyListPDP() && (
      <ListIntro isOn={isHybris && hasHint}>
        <ListButton {...props} isLarge />
      </ListIntro>
    )}
    {(ConfigHelper.isHeartWishlistIconEnabled() || !ConfigHelper.shouldEnableMyListPDP()) && (
      <HeartButton {...props} isLarge />
    )}
  </View>
);

const styles = createStyles(() => ({ buttons: { flexDirection: 'row', alignItems: 'center', gap: 8 } }));
