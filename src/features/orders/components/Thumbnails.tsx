import { View } from 'react-native';
import { Image } from '@/components/image/Image';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';

interface Props {
  pictures: readonly string[];
  /** Highest number of pictures. The last one says how many more there are. */
  most?: number;
  isFaded?: boolean;
}

/** Contents of a parcel in small pictures. */
export function Thumbnails({ pictures, most = 5, isFaded = false }: Props) {
  const others = pictures.length - most;
  return (
    <View style={[styles.row, isFaded && styles.faded]}>
      {pictures.slice(0, most).map((uri, at) => (
        <View key={`${at}${uri}`} style={styles.picture}>
          <Image uri={uri} width={52} height={65} resizeMode="cover" />
          {others > 0 && at === most - 1 && (
            <View style={styles.more}>
              <Text textType="bold" style={styles.count}>{`+${others}`}</Text>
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
