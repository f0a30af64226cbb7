import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Picture } from '@/platform/Picture';
import type { PictureSource } from '@/platform/PictureProps';
import { createStyles } from '@/theme/createStyles';
import { Text } from '../text/Text';
import { HELD_BACK } from '../text/textLook';
import { BackArrow, type BackArrowProps } from './BackArrow';

interface Props extends Pick<BackArrowProps, 'onBackPress' | 'isEnhancedSimplifiedPdp' | 'customBackIcon'> {
  title?: string | Exclude<PictureSource, string>;
  subTitle?: string;
  /** False draws a transparent bar over the content. */
  showTitle?: boolean;
  displayBackArrow?: boolean;
  renderRight?: ReactNode | (() => ReactNode);
  containerStyle?: StyleProp<ViewStyle>;
}

const inBar = { numberOfLines: 1, maxFontSizeMultiplier: HELD_BACK };

/** A bar over a picture. Its title appears once the picture has been scrolled away. */
export function CustomNavToolbar({
  title,
  subTitle,
  showTitle = true,
  displayBackArrow = true,
  renderRight,
  containerStyle,
  ...back
}: Props) {
  return (
    <View style={[styles.bar, showTitle && styles.solid, containerStyle]}>
      {displayBackArrow && <BackArrow {...back} />}
      <View style={styles.titles}>
        {showTitle && typeof title === 'string' && Boolean(title) && (
          <Text {...inBar} role="heading" aria-level={1} textType="bold" testID="txtToolbarTitle">
            {title}
          </Text>
        )}
        {showTitle && typeof title !== 'string' && title && (
          <Picture source={title} resizeMode="contain" style={styles.logo} />
        )}
        {showTitle && Boolean(subTitle) && (
          <Text {...inBar} type="small" style={styles.subTitle}>
            {subTitle}
          </Text>
        )}
      </View>
      {typeof renderRight === 'function' ? renderRight() : renderRight}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    gap: 12,
    paddingHorizontal: layout.navToolbarPadding,
  },
  solid: { backgroundColor: colors.white, borderBottomWidth: 1, borderColor: colors.lightGray },
  titles: { flex: 1 },
  logo: { width: 100, height: 24 },
  subTitle: { color: colors.gray },
}));
