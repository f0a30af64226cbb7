import { View } from 'react-native';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /** Number of the store's marker; 0 for none. */
  number?: number;
  isSelected?: boolean;
  color: string;
}

/** The number or icon that a store's card shares with its marker on the map. */
export const StoreSign = ({ number = 0, isSelected = false, color }: Props) => (
  <View style={[styles.sign, { backgroundColor: color }]} testID={isSelected ? 'icoTick' : 'txtBadgeNumber'}>
    {isSelected || number < 1 ? (
      <FontIcon name={isSelected ? 'check' : 'click-collect'} size={16} color="#FFFFFF" />
    ) : (
      <Text
        type="small"
        textType="bold"
        maxFontSizeMultiplier={1}
        style={styles.number}
        testID="txtBadgeText"
      >
        {number}
      </Text>
    )}
  </View>
);

const styles = createStyles(() => ({
  sign: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  number: { color: '#FFFFFF' },
}));
