import { View } from 'react-native';
import { useTokenDesign } from '@/components/base/useTokenDesign';
import { Touchable } from '@/components/button/Touchable';
import { OnwardSign } from '@/components/list/OnwardSign';
import { Text } from '@/components/text/Text';
import type { StoreStock } from '@/features/product/models/StoreStock';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { stockColor } from '../stockColor';
import { AddressLabel } from './AddressLabel';

interface Props {
  store: StoreStock;
  /** Name of the shopper's address nearby. */
  label?: string;
  onPress: () => void;
}

/** A store, how far it is and how much it has. */
export function StoreRow({ store, label, onPress }: Props) {
  const isTokenDesign = useTokenDesign();
  return (
    <Touchable onPress={onPress} style={styles.row} testID={`store-${store.code}`}>
      <Picture source={isTokenDesign ? Images.storeLocation : Images.instoreLocation} style={styles.sign} />
      <View style={styles.words}>
        <AddressLabel text={label} testID="storeAddressTypeTestId" />
        <Text textType="bold" testID="lblStoreName">
          {store.distance ? `${store.name} - ${store.distance}` : store.name}
        </Text>
        <Text
          type="small"
          textType="medium"
          style={{ color: stockColor(store.statusCode, isTokenDesign) }}
          testID="stockTestId"
        >
          {store.status}
        </Text>
      </View>
      <OnwardSign />
    </Touchable>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingVertical: 10,
    paddingHorizontal: layout.screenPadding,
    borderBottomWidth: 1,
    borderColor: colors.silver,
  },
  sign: { width: 24, height: 24 },
  words: { flex: 1, gap: 2 },
}));
