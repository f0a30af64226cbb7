import { useEffect, useMemo } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AddableTile } from '@/components/product/AddableTile';
import { ProductRail } from '@/components/product/ProductRail';
import { ProductTile } from '@/components/product/ProductTile';
import { shapeOf } from '@/components/product/tileSize';
import { ConfigHelper } from '@/config/ConfigHelper';
import { kindOf, type ProductRecommendations } from '@/features/experiments/models/ProductRecommendations';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import { HeartCorner } from '@/features/favourites/components/HeartCorner';
import type { SearchProduct } from '@/models/SearchProduct';
import { createStyles } from '@/theme/createStyles';
import { tileOf } from './railTile';
import { reportPress } from './reportPress';
import { useRailTitle } from './useRailTitle';

const { sendABTestEvent, sendEndcapClickEvent, sendEndcapImpressionEvent } = RecommendationActions;

const WIDTH = 144;
const keyOf = ({ id }: SearchProduct, index: number) => `${id}_${index}`;

export interface RailEvents {
  /** Page events by which the engine learns what became of the rail. */
  seen?: string;
  pressed?: string;
  /** What analytics calls rails of this page. Without it the page reports its presses itself. */
  listType?: string;
}

interface Props {
  /** Without one, or without products in it, nothing takes up room. */
  rail: ProductRecommendations | null;
  events: RailEvents;
  /** The shopper has come to where the rail is. */
  isReached?: boolean;
  /** Names the page on which products can be kept from the rail, for reports. */
  heartsOn?: string;
  onProductPress: (product: SearchProduct, index: number) => void;
  /** Its products go into the basket from where they stand. */
  onAddPress?: (product: SearchProduct) => void;
}

/** Products that the engine recommends, side by side. */
export function RecommendationRail({
  rail,
  events,
  isReached = true,
  heartsOn,
  onProductPress,
  onAddPress,
}: Props) {
  const dispatch = useDispatch();
  const tiles = useMemo(() => rail?.products.map(tileOf) ?? [], [rail]);
  const hasTabs = useSelector(RecommendationSelector.getTabsForRailExperience);
  const kinds = useMemo(() => {
    const names = hasTabs && rail ? rail.getProductCategoryNames() : [];
    // "All" and one kind are no choice.
    return names.length > 2 ? names.map(({ categoryName }) => categoryName) : [];
  }, [hasTabs, rail]);
  const { seen, pressed, listType } = events;

  const title = useRailTitle(listType ?? '', rail?.template ?? '', rail?.title ?? '');

  /** Only rails with numbers of their own are counted product by product. */
  const endcapOf = (from: number, to?: number) =>
    rail && rail.actionId >= 0
      ? {
          productRecommendations: { actionId: rail.actionId, experienceId: rail.experienceId },
          products: rail.products
            .slice(from, to)
            .map(({ code, colorVariantCode }) => ({ code, colorVariantCode })),
          startRange: from,
        }
      : undefined;

  const isSeen = isReached && tiles.length > 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer of the engine is seen once.
  useEffect(() => {
    if (!isSeen) return;
    const endcap = endcapOf(0);
    if (endcap) dispatch(sendEndcapImpressionEvent(endcap));
    if (seen) dispatch(sendABTestEvent({ eventName: seen }));
  }, [isSeen, rail]);

  function press(product: SearchProduct): void {
    // Its place among all, whichever kind is shown.
    const index = tiles.indexOf(product);
    const endcap = endcapOf(index, index + 1);
    if (endcap) dispatch(sendEndcapClickEvent(endcap));
    if (pressed) dispatch(sendABTestEvent({ eventName: pressed }));
    onProductPress(product, index);
    if (rail && listType) reportPress(product, index, { title, listType });
  }

  if (!rail || tiles.length === 0) return null;
  const shape = shapeOf(ConfigHelper.getSquareImage() ? 'SQUARE' : 'PORTRAIT');
  return (
    <View style={styles.rail} testID={`rail_${rail.template}`}>
      <ProductRail
        title={title}
        products={tiles}
        keyOf={keyOf}
        tileWidth={WIDTH}
        kinds={kinds}
        isOfKind={(product, kind) => kindOf(rail.products[tiles.indexOf(product)]) === kind}
        renderTile={(product, index) => (
          <AddableTile product={product} onAddPress={onAddPress}>
            <ProductTile
              product={product}
              index={index}
              width={WIDTH}
              shape={shape}
              onPress={press}
              corner={heartsOn && <HeartCorner product={product} page={heartsOn} />}
            />
          </AddableTile>
        )}
      />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  rail: { paddingTop: 16, backgroundColor: colors.white },
}));
