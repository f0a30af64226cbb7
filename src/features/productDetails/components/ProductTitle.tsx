import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';

interface Props {
  brand: string;
  name: string;
  /** The short rating. */
  rating?: ReactNode;
}

/** Brand, name and rating. */
export const ProductTitle = ({ brand, name, rating }: Props) => (
  <View style={styles.block}>
    <View style={styles.row}>
      <Text textType="bold" numberOfLines={2} style={styles.brand} testID="txtProductBrand">
        {brand}
      </Text>
      {rating}
    </View>
    <Text role="heading" aria-level={1} type="large" style={styles.name} testID="txtProductName">
      {name}
    </Text>
  </View>
);

const styles = createStyles(({ colors }) => ({
  block: { gap: 2 },
  name: { color: colors.jaguar },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  brand: { flexGrow: 1, flexShrink: 1 },
}));
