import { useRef, useState } from 'react';
import { type DimensionValue, View } from 'react-native';
import { useIsVisible } from '@/components/base/useIsVisible';
import { Touchable } from '@/components/button/Touchable';
import { PulsatingHotspot } from '@/components/image/PulsatingHotspot';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { useEmployeePrices } from '@/features/session/state/useEmployeePrices';
import type { SearchProduct } from '@/models/SearchProduct';
import { tileFacts } from '@/models/tileFacts';
import { openProduct } from '@/navigation/openProduct';
import { Drawing } from '@/platform/Drawing';
import { isHybris } from '@/root';
import { useOptionalData } from '@/store/useOptionalData';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';
import type { Banner } from '../models/Banner';
import { type PageFacts, usePage } from '../renderer/PageContext';
import { getBannerName, getLinkIndex, hotspotsOf } from '../report/bannerFacts';
import { loadProducts } from '../services/railProducts';

/** A product on a picture. */
interface Hotspot {
  /** The product's id in the search index. */
  target: string | number;
  /** Points from the upper left corner, as fractions of the picture's size. */
  points: { x: number; y: number };
}

interface Props {
  width: number;
  banner: Banner;
}

const CARD = 200;
const MARK = 32;
const EDGE = 8;

const percent = (part: number): DimensionValue => `${part * 100}%`;
const clamp = (value: number, furthest: number): number => Math.max(EDGE, Math.min(value, furthest - EDGE));

/** Marks on a picture. A pressed one shows its product, which then opens. Goods without a price have no mark. */
export function ImageHotspots({ width, banner }: Props) {
  const hotspots = hotspotsOf<Hotspot>(banner).filter(({ points }) => points);
  const { pageInfoGa4, pageType = '' } = usePage();
  const targets = hotspots.map(({ target }) => target).join();
  const products = useEmployeePrices(useOptionalData((ids) => loadProducts(ids.split(',')), targets) ?? []);
  const marks = hotspots.flatMap(({ target, points }) => {
    const product = products.find(({ id, price }) => id === String(target) && price > 0);
    return product ? { target, points, product } : [];
  });
  const [selected, setSelected] = useState<Hotspot['target']>();
  const layer = useRef<View>(null);
  const isVisible = useIsVisible(layer);
  const selectedMark = marks.find(({ target }) => target === selected);

  function open(product: SearchProduct): void {
    const listType = pageInfoGa4?.listType ?? '';
    openProduct({ ...tileFacts(product), sku: product.sku }, { from: pageType, list: pageInfoGa4 });
    AnalyticsServiceHelper.trackGa4CustomEvent('hotspot_clicks', {
      page_source: listType === 'dept_reco' ? 'department_page' : listType,
      [isHybris ? 'item_id' : 'Item_id']: product.id,
      promotion_name: getBannerName(banner, getLinkIndex(banner.urlLink, banner)),
    });
  }

  return (
    <View ref={layer} style={styles.layer}>
      {marks.map((mark) => (
        <View
          key={mark.target}
          style={[
            styles.mark,
            Drawing.left(mark.points.x * width - MARK / 2),
            { top: percent(mark.points.y) },
          ]}
        >
          <PulsatingHotspot
            aria-label={mark.product.name}
            isSelected={mark === selectedMark}
            shouldPulsate={isVisible && !selectedMark}
            onPress={() => setSelected(mark === selectedMark ? undefined : mark.target)}
          />
        </View>
      ))}
      {selectedMark && (
        <Touchable
          onPress={() => open(selectedMark.product)}
          testID="hotspotProduct"
          style={[
            styles.card,
            Drawing.left(clamp(selectedMark.points.x * width - CARD / 2, width - CARD)),
            selectedMark.points.y > 0.5
              ? { bottom: percent(1 - selectedMark.points.y) }
              : { top: percent(selectedMark.points.y) },
          ]}
        >
          <View style={styles.texts}>
            <Text type="small" numberOfLines={2} style={styles.name}>
              {selectedMark.product.name}
            </Text>
            <Text type="small" textType="bold">
              {priceText(selectedMark.product.price)}
            </Text>
          </View>
          <FontIcon name="chevron-onward" size={16} />
        </Touchable>
      )}
    </View>
  );
}

/** On category pages a picture only opens its link. */
export const hasMarks = (banner: Banner, { isCategoryPage }: PageFacts): boolean =>
  ConfigHelper.isBannerHotspotEnabled() && !isCategoryPage && hotspotsOf(banner).length > 0;

const styles = createStyles(({ colors }) => ({
  layer: { position: 'absolute', top: 0, bottom: 0, start: 0, end: 0, pointerEvents: 'box-none' },
  mark: { position: 'absolute', marginTop: -MARK / 2 },
  card: {
    position: 'absolute',
    width: CARD,
    marginVertical: MARK / 2 + 4,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.white,
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.2,
    shadowRadius: 8,
    elevation: 4,
  },
  texts: { flex: 1, gap: 2 },
  name: { lineHeight: 18 },
}));
