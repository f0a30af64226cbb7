import type { TextStyle, ViewStyle } from 'react-native';
import { palette } from '../palette';
import type { Character } from './characters';

/** Tiles, the product's own page, and adding to the basket. */
export function productStyles({ primary, success, radius }: Character) {
  const badge: ViewStyle = {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: Math.min(radius, 4),
    overflow: 'hidden',
  };
  return {
    addToBasketButton: { height: 48, borderRadius: radius } as ViewStyle,
    plpATCView: {
      width: 36,
      height: 36,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 18,
      backgroundColor: palette.white,
      borderWidth: 1,
      borderColor: palette.lightGray,
    } as ViewStyle,
    successToastMsg: { backgroundColor: success } as ViewStyle,
    atc_Success_Text: { color: palette.white } as TextStyle,
    badgePositionStyle: badge,
    badgePositionStyleForEnhancedPDP: { ...badge, marginVertical: 4 } as ViewStyle,
    badgeTitle: { fontSize: 11, lineHeight: 16, color: palette.white } as TextStyle,
    productTitle: { color: palette.jaguar, fontSize: 16 } as TextStyle,
    productTitleEN: { lineHeight: 22 } as TextStyle,
    productTitleAR: { lineHeight: 28 } as TextStyle,
    variantItemNewPLP: { width: 24, height: 24, borderRadius: 12, marginEnd: 6 } as ViewStyle,
    detailsContainer: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap' } as ViewStyle,
    offerStripHtmlView: {
      div: { color: palette.white, fontSize: 13, lineHeight: 20, textAlign: 'center' } as TextStyle,
      b: { fontWeight: '700' } as TextStyle,
    },
    // Distance between a listing and its header, without and with the bar of sub-categories.
    nosubnavHeaderPLP: { defaultOffset: 74 },
    subnavHeaderPLP: { defaultOffset: 130 },
    visualNavImageHeightOffset: 96,
    visualNavRevampImageHeightOffset: 112,
    viewHeight: { height: 56 } as ViewStyle,
    primaryColor: { color: primary } as TextStyle,
    primaryBgColor: { backgroundColor: primary } as ViewStyle,
    primaryBorderColor: { borderColor: primary } as ViewStyle,
  };
}
