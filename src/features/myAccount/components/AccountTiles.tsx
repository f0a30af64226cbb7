import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';
import type { MenuNode } from '../accountMenus';

interface Props {
  tiles: readonly MenuNode[];
  onPress: (node: MenuNode) => void;
}

/** The most frequent destinations, side by side. */
export const AccountTiles = ({ tiles, onPress }: Props) => (
  <View style={styles.row}>
    {tiles.map((tile) => (
      <Touchable
        key={tile.navigationData}
        activeOpacity={0.8}
        onPress={() => onPress(tile)}
        style={styles.tile}
        testID={`tile_${tile.navigationData}`}
      >
        {tile.iconLeft && <FontIcon name={tile.iconLeft} size={24} color={tile.iconLeftColor} />}
        <Text type="small" style={styles.title}>
          {tile.title}
        </Text>
      </Touchable>
    ))}
  </View>
);

const styles = createStyles(({ colors, layout }) => ({
  row: { flexDirection: 'row', gap: 8, marginHorizontal: layout.screenPadding },
  tile: {
    flex: 1,
    minHeight: 88,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 8,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  title: { textAlign: 'center' },
}));
