import { View } from 'react-native';
import { Image } from '@/components/image/Image';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';

interface Props {
  pictures: readonly string[];
  /** Highest number of pictures. The last one says how many more there are. */
  limit?: number;
  isFaded?: boolean;
}

/** Contents of a parcel in small pictures. */
export function Thumbnails({ pictures, limit = 5, isFaded = false }: Props) {
  const hiddenCount = pictures.length - limit;
  return (
    <View style={[styles.row, isFaded && styles.faded]}>
      {pictures.slice(0, limit).map((uri, at) => (
        <View key={`${at}${uri}`} style={styles.picture}>
          <Image uri={uri} width={52} height={65} resizeMode="cover" />
          {hiddenCount > 0 && at === limit - 1 && (
            <View style={styles.more}>
              <Text textType="bold" style={styles.count}>{`+${hiddenCount}`}</Text>
            </View>
          )}
        </View>
      ))}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', gap: 8 },
  faded: { opacity: 0.4 },
  picture: { borderRadius: 6, overflow: 'hidden', backgroundColor: colors.snow },
  more: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.overlayGray,
  },
  count: { color: colors.white },
}));
