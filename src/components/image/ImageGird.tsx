/*
 * Lays pictures out in columns, where one style from the caller sets both the cell around a
 * picture and the size handed to the picture itself.
 */
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Image } from './Image';

interface Props {
  /** Addresses, each of them once. */
  data: readonly string[];
  numColumns?: number;
  style?: StyleProp<ViewStyle>;
  /** Also gives the size of each picture. */
  renderItemStyle?: StyleProp<ViewStyle>;
}

/** Pictures side by side. */
export function ImageGird({ data, numColumns = 2, style, renderItemStyle }: Props) {
  // Flattening merges nested styles so that the size can be read; a height like '50%' is not
  // passed on.
  const { width, height } = StyleSheet.flatten(renderItemStyle) ?? {};
  // A mounted list cannot change its number of columns, so a new number mounts a new list.
  return (
    <FlatList
      key={numColumns}
      data={data}
      numColumns={numColumns}
      style={style}
      keyExtractor={(address) => address}
      renderItem={({ item }) => (
        <View style={renderItemStyle}>
          <Image
            source={{ uri: item }}
            prefix="imgg"
            width={width as number | undefined}
            height={typeof height === 'number' ? height : undefined}
          />
        </View>
      )}
    />
  );
}
