import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Drawing } from '@/platform/Drawing';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /** Links of the parts, from left to right. */
  links: readonly string[];
  width: number;
  label: string;
  onPress: (link: string) => void;
}

/** Invisible buttons over the parts of a picture that have a link. */
export function BannerParts({ links, width, label, onPress }: Props) {
  const part = width / links.length;
  return (
    <View style={styles.whole}>
      {links.map(
        (link, at) =>
          link !== '' && (
            <Touchable
              key={at}
              activeOpacity={1}
              onPress={() => onPress(link)}
              aria-label={links.length > 1 ? `${label} ${at + 1}/${links.length}` : label}
              testID={`bannerPart${at}`}
              style={[styles.part, Drawing.left(at * part), { width: part }]}
            />
          ),
      )}
    </View>
  );
}

const styles = createStyles(() => ({
  whole: { position: 'absolute', top: 0, bottom: 0, start: 0, end: 0 },
  part: { position: 'absolute', top: 0, bottom: 0 },
}));
