import { Dimensions } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AppIcon } from '@/platform/AppIcon';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { JSONUtils } from './JSONUtils';
import { type Amount, displayAmount, plainAmount } from './money';
import { ObjectCompareUtils } from './ObjectCompareUtils';

const APP_IDENTIFIER = 'com.varnelgroupreactapps';
/** The screen that sizes are drawn for. */
const DESIGN = { width: 375, height: 812 };
const POPUP = { width: 200, height: 86, margin: 10, gap: 2, gapBelow: 24 };

let shouldShowPLPScrollAnim = false;

export const CommonUtils = {
  /** The seasonal icon while the configuration asks for it. */
  async changeAppIconForIOS(): Promise<void> {
    if (!PlatformUtils.isIOS()) return;
    const wanted = ConfigHelper.getIsAppIconChangeEnabled() ? 'BlackFriday' : 'Default';
    const current = await AppIcon.getName();
    if (current !== undefined && current !== wanted) await AppIcon.change(wanted, APP_IDENTIFIER);
  },

  /** Tints the favourites animation in the concept's colour. */
  getWishlistLottieBasedOnConcept(colors: Record<'purple' | 'sapphire' | 'jaguar', string>) {
    const colorOf: Record<string, string> = { dovrin: colors.purple, zento: colors.sapphire };
    return [{ keypath: '*', color: colorOf[ConfigHelper.getConceptName()] ?? colors.jaguar }];
  },

  /** Whether the next listing plays its scroll hint. */
  setShouldShowPLPScrollAnim(shouldShow: boolean): void {
    shouldShowPLPScrollAnim = shouldShow;
  },
  getShouldShowPLPScrollAnim: (): boolean => shouldShowPLPScrollAnim,

  hideInfographicImages<Image extends object>(images: Image[]): Image[] {
    const { startIndex, deleteCount } = ConfigHelper.infoGraphicImageRemove();
    // The configuration counts from 1.
    const first = startIndex - 1;
    return JSONUtils.mergeDeep({ images }).images.filter(
      (_, index) => index < first || index >= first + deleteCount,
    );
  },

  /** Centred over its point, inside the picture; under the point where there is no room above. */
  calculateHotspotPopupPosition(
    hotspot: { points: { x: number; y: number } },
    width: number,
    height: number,
    isRTL = false,
  ): { adjustedX: number; adjustedY: number } {
    const x = isRTL ? width * (1 - hotspot.points.x) : width * hotspot.points.x;
    const y = height * hotspot.points.y;
    const furthest = width - POPUP.width - POPUP.margin;
    const above = y - POPUP.height - POPUP.gap;
    return {
      adjustedX: Math.max(POPUP.margin, Math.min(x - POPUP.width / 2, furthest)),
      adjustedY: above < POPUP.margin ? y + POPUP.gapBelow : above,
    };
  },

  normalizeSize(size: number): number {
    const { width, height } = Dimensions.get('window');
    return Math.round(size * Math.min(width / DESIGN.width, height / DESIGN.height));
  },

  formatPrice: (price: Amount): string => displayAmount(price),
  getRemainingAmountForFreeShipping: (threshold: number, goodsValue: number): string =>
    plainAmount(Math.max(0, threshold - goodsValue)),

  /** The same filters, in whatever order. */
  compareFilterArraysDeepCheck(filters: object[] = [], others: object[] = []): boolean {
    const holds = (list: object[], filter: object) =>
      list.some((item) => ObjectCompareUtils.isDeepEqual(item, filter));
    return (
      filters.length === others.length &&
      filters.every((filter) => holds(others, filter)) &&
      others.every((filter) => holds(filters, filter))
    );
  },
};
