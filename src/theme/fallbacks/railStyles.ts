import type { TextStyle, ViewStyle } from 'react-native';
import { palette } from '../palette';
import type { Character } from './characters';

/** Rows of products that scroll sideways. */
export function railStyles({ primary, soft, railImage }: Character) {
  const content: ViewStyle = { paddingHorizontal: 16, paddingBottom: 16 };
  const separator: ViewStyle = { width: 12 };
  const title: TextStyle = { color: palette.jaguar, fontSize: 18, lineHeight: 26 };
  return {
    railsContentContaineriOS: content,
    railsContentContainerAndroid: content,
    contentContainerFlashRailiOS: { ...content, paddingTop: 12 } as ViewStyle,
    contentContainerFlashRailAndroid: { ...content, paddingTop: 12 } as ViewStyle,
    railsSeparatoriOS: separator,
    railsSeparatorAndroid: separator,
    railsSeparatoriOSRevamp: { width: 8 } as ViewStyle,
    railsSeparatorAndroidRevamp: { width: 8 } as ViewStyle,
    railsSeparatoriOSForVueRail: { width: 10 } as ViewStyle,
    railsOnSearchSeparatoriOS: { width: 8 } as ViewStyle,
    railsOnSearchSeparatorAndroid: { width: 8 } as ViewStyle,
    carouselImageSize: railImage,
    vueRailLinearGradientColors: { colorOne: soft, colorTwo: palette.white, colorThree: palette.white },
    productTitleiOS: title,
    productTitleAndroid: title,
    separator: { height: 1, backgroundColor: palette.lightGray } as ViewStyle,
    infoIcon: { tintColor: primary, width: 16, height: 16 },
  };
}
