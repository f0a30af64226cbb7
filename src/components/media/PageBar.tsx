import { Animated, View } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { Drawing } from '@/platform/Drawing';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTokenDesign } from '../base/useTokenDesign';

interface Props {
  count: number;
  width: number;
  scrolled: Animated.Value;
}

/** A bar below the pages, whose thumb follows the scroll position. */
export function PageBar({ count, width, scrolled }: Props) {
  const isTokenDesign = useTokenDesign();
  const thumb = width / count;
  const furthest = width * (count - 1);
  const travel = thumb * (count - 1) * (I18nService.isRTL ? -1 : 1);
  const ends = [
    { x: Drawing.animatedScroll(0, furthest), place: 0 },
    { x: Drawing.animatedScroll(furthest, furthest), place: travel },
  ].sort((one, other) => one.x - other.x);
  const translateX = scrolled.interpolate({
    inputRange: ends.map(({ x }) => x),
    outputRange: ends.map(({ place }) => place),
    extrapolate: 'clamp',
  });
  return (
    <View aria-hidden style={[styles.track, { width }, isTokenDesign && styles.tokenTrack]}>
      <Animated.View
        style={[
          styles.thumb,
          isTokenDesign && styles.tokenThumb,
          { width: thumb, transform: [{ translateX }] },
        ]}
      />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  track: { height: 4, maxWidth: '100%', overflow: 'hidden', backgroundColor: colors.greyShade10 },
  thumb: { height: 4, backgroundColor: colors.blackShade70 },
  tokenTrack: { backgroundColor: designTokenUtils.getBackgroundColor('sunken') },
  tokenThumb: { backgroundColor: designTokenUtils.getBackgroundColor('selected') },
}));
