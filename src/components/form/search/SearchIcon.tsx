import { StyleSheet } from 'react-native';
import { useTilloLook } from '@/components/base/useTokenLook';
import { FontIcon } from '@/components/text/FontIcon';
import { Picture } from '@/platform/Picture';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { Touchable } from '../../button/Touchable';
import type { SearchBarProps } from './SearchBarProps';
import { isCompactConcept, isCustomSearchBar } from './searchBarStyles';

interface Props
  extends Pick<
    SearchBarProps,
    'iconImage' | 'isShippingScreen' | 'searchIconColor' | 'searchIconSize' | 'isSearchHeaderEnabled'
  > {
  /** True when nothing is typed and the microphone is at the other end. */
  isIdle: boolean;
  isTokenLook: boolean;
  onPress: () => void;
}

function Glyph({ isShippingScreen, searchIconColor, isSearchHeaderEnabled, searchIconSize, isIdle }: Props) {
  const { black2, gray, jaguar } = theme.colors;
  if (!isHybris) {
    return <FontIcon name="search" size={18} color={isIdle || searchIconSize ? gray : black2} />;
  }
  const isCompact = isCompactConcept();
  const isPlain = isCustomSearchBar() || PlatformUtils.isIOS() || isCompact || isShippingScreen;
  return (
    <FontIcon
      name={isPlain ? 'search' : 'android-search'}
      size={isCompact ? 18 : isPlain ? 16 : 24}
      color={searchIconColor ?? (isSearchHeaderEnabled ? jaguar : gray)}
      testID="imgSearchIcon"
    />
  );
}

/** The magnifier at the start of the bar; a press leads into the text. */
export function SearchIcon(props: Props) {
  const { iconImage, isTokenLook, isIdle, searchIconSize, isSearchHeaderEnabled, onPress } = props;
  const isTillo = useTilloLook();
  if (isHybris && iconImage) {
    return (
      <Picture source={iconImage} tintColor={theme.colors.gray} style={[styles.picture, styles.start]} />
    );
  }

  const light = isIdle || searchIconSize ? Images.primarySearchLight : Images.primarySearchDark;
  const hasWideStart = isCustomSearchBar() || !isSearchHeaderEnabled;
  return (
    <Touchable
      accessible={false}
      onPress={onPress}
      hitSlop={8}
      style={isTokenLook ? styles.start : hasWideStart ? styles.wideStart : styles.narrowStart}
    >
      {isTokenLook ? (
        <Picture source={isTillo ? Images.homeScreenSearchIcon : light} style={styles.picture} />
      ) : (
        <Glyph {...props} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  picture: { width: 20, height: 20 },
  start: { marginStart: 12, marginEnd: 8 },
  wideStart: { marginStart: 16, marginEnd: 8 },
  narrowStart: { marginStart: 8, marginEnd: 8 },
});
