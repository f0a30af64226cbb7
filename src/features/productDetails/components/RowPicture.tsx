import { View } from 'react-native';
import { ScaledImagePlaceholder } from '@/components/image/ScaledImagePlaceholder';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';

/** Picture of a product in a row. Its place stays empty where there is none. */
export const RowPicture = ({ picture, width }: { picture: string; width: number }) => (
  <View style={[styles.frame, { width, height: width * 1.35 }]}>
    {picture ? <Picture source={picture} style={styles.whole} /> : <ScaledImagePlaceholder />}
  </View>
);

const styles = createStyles(({ colors }) => ({
  frame: { borderRadius: 6, overflow: 'hidden', backgroundColor: colors.whiteSmoke },
  whole: { width: '100%', height: '100%' },
}));
