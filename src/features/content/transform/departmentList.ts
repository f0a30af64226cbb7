import { ConfigHelper } from '@/config/ConfigHelper';
import { readModel } from '@/models/model';
import { isHybris } from '@/root';
import { readEach } from '@/utils/readEach';
import { Banner } from '../models/Banner';
import type { DynamicWidget } from '../models/DynamicWidget';
import type { Audience } from './audience';
import { DEFAULT_LAYOUT } from './contentImage';
import { getBannerItem, removeEmptyContent } from './contentWalk';
import type {
  ContentAnswer,
  DeliveredBanner,
  DeliveredDepartment,
  DeliveredWidget,
} from './DeliveredContent';

type Json = Record<string, unknown>;

/** Banners outside a page, which know only their layout. */
const convertBanners = (
  banners: DeliveredBanner[] = [],
  layoutName: string | undefined,
  audience: Audience,
): Banner[] =>
  banners.map((banner) =>
    readModel(Banner, getBannerItem(undefined, banner, layoutName || DEFAULT_LAYOUT, audience)),
  );

/** The widget with its banners in the app's own form. */
function prepareWidget(widget: DeliveredWidget, audience: Audience): DynamicWidget {
  const {
    dynamicHeroTrendingBanner: heroes = [],
    monetatePromoStripBanner: strip,
    mobileLayoutname,
  } = widget;
  const convert = (banners?: DeliveredBanner[], layout?: string) => convertBanners(banners, layout, audience);
  const rotating = heroes.find(({ rotatingImagesData }) => rotatingImagesData?.length)?.rotatingImagesData;
  const category = widget.categorySectionBanner?.headerBanner;
  const { headerBanner, departmentItem } = widget.headerSectionBanner ?? {};
  return {
    ...(widget as DynamicWidget),
    trendingBanners: convert(rotating ?? heroes, mobileLayoutname),
    ...(strip && {
      monetatePromoStrip: { ...strip, banner: convert(strip.monetateBanner) },
    }),
    categorySectionBanner: category && convert([category]),
    ...(headerBanner && {
      headerSectionBanner: {
        0: convert([headerBanner])[0],
        default: departmentItem?.default,
        selected: departmentItem?.selected,
      },
    }),
  };
}

const widgetOf = ({ dynamicWidget = {} }: DeliveredDepartment, audience: Audience): DynamicWidget =>
  ConfigHelper.isDynamicHeroBannerEnabled()
    ? prepareWidget(dynamicWidget, audience)
    : (dynamicWidget as DynamicWidget);

const buttonOf = (item: DeliveredDepartment, audience: Audience): Json => ({
  deptName: item.name,
  url: item.url,
  fabButton: item.fabButton,
  ...(isHybris
    ? { departmentBadges: item.departmentBadges }
    : { searchPlaceholderTexts: item.searchPlaceholderTexts, dynamicWidget: widgetOf(item, audience) }),
});

/** The JSON of a `Department`; nothing when the answer has no list. */
export function departmentsFrom(
  answer: ContentAnswer<{ items?: DeliveredDepartment[] }>,
  audience: Audience,
): Json | undefined {
  const items = removeEmptyContent(answer)?.items;
  if (!items) return undefined;
  const buttons = readEach(items, (item) => buttonOf(item, audience));
  return { slots: [{ components: [{ buttons }] }] };
}
