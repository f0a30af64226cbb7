import { StyleSheet } from 'react-native';
import { useTilloDesign } from '@/components/base/useTokenDesign';
import { FontIcon } from '@/components/text/FontIcon';
import { Picture } from '@/platform/Picture';
import { isHybris } from '@/root';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { Touchable } from '../../button/Touchable';
import { isCompactConcept } from './searchBarStyles';

interface Props {
  isHead: boolean;
  /** True when nothing is typed and the microphone is at the other end. */
  isIdle: boolean;
  isTokenDesign: boolean;
  onPress?: () => void;
}

function Glyph({ isHead, isIdle }: Pick<Props, 'isHead' | 'isIdle'>) {
  const { black2, gray, jaguar } = theme.colors;
  if (!isHybris) return <FontIcon name="search" size={18} color={isIdle ? gray : black2} />;
  return (
    <FontIcon
      name="search"
      size={isCompactConcept() ? 18 : 16}
      color={isHead ? jaguar : gray}
      testID="imgSearchIcon"
    />
  );
}

/** The magnifier at the start of the bar. A press focuses the text. */
export function SearchIcon({ isTokenDesign, onPress, ...glyph }: Props) {
  const isTillo = useTilloDesign();
  const light = glyph.isIdle ? Images.primarySearchLight : Images.primarySearchDark;
  return (
    <Touchable
      accessible={false}
      onPress={onPress}
      hitSlop={8}
      style={[styles.icon, { marginStart: isTokenDesign ? 12 : 16 }]}
    >
      {isTokenDesign ? (
        <Picture source={isTillo ? Images.homeScreenSearchIcon : light} style={styles.picture} />
      ) : (
        <Glyph {...glyph} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({ icon: { marginEnd: 8 }, picture: { width: 20, height: 20 } });
