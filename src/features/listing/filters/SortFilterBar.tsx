import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

interface Props {
  sortTitle: string;
  filterTitle: string;
  onSortPress: () => void;
  onFilterPress: () => void;
}

/** The order and the filters of a listing as two equal halves. */
export function SortFilterBar({ sortTitle, filterTitle, onSortPress, onFilterPress }: Props) {
  const halves = [
    { title: sortTitle, image: Images.revampSort, onPress: onSortPress, testID: 'btnSort' },
    { title: filterTitle, image: Images.revampFilter, onPress: onFilterPress, testID: 'btnFilter' },
  ];
  return (
    <View style={styles.bar} testID="sortFilterBar">
      {halves.map(({ title, image, onPress, testID }, at) => (
        <Touchable
          key={testID}
          onPress={onPress}
          testID={testID}
          style={[styles.half, at > 0 && styles.divided]}
        >
          <Picture source={image} resizeMode="contain" style={styles.sign} />
          <Text textType="bold" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  bar: {
    minHeight: 44,
    flexDirection: 'row',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.lightestGray,
  },
  half: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  divided: { borderStartWidth: 1, borderColor: colors.lightestGray },
  sign: { width: 20, height: 20 },
  title: { flexShrink: 1 },
}));
