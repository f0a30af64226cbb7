import { useContext, useMemo, useRef } from 'react';
import { View } from 'react-native';
import { ProductRail as Rail } from '@/components/product/ProductRail';
import { ProductTile } from '@/components/product/ProductTile';
import { RAIL_TILE_WIDTH, railPictureHeight, railShape } from '@/components/product/tileSize';
import { Skeleton } from '@/components/state/Skeleton';
import { HeartCorner } from '@/features/favourites/components/HeartCorner';
import { listOfRail } from '@/features/recommendations/components/listOfRail';
import { reportPress } from '@/features/recommendations/components/reportPress';
import { useSaleProgress } from '@/features/recommendations/components/saleProgress';
import { TileSaleBar } from '@/features/recommendations/components/TileSaleBar';
import { toLocalText } from '@/features/search/services/hits/readers';
import { useEmployeePrices } from '@/features/session/state/useEmployeePrices';
import type { SearchProduct } from '@/models/SearchProduct';
import { tileFacts } from '@/models/tileFacts';
import { openProduct, paramsOfSeen } from '@/navigation/openProduct';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { ProductsContext, usePage } from '../renderer/PageContext';
import type { WidgetProps } from '../renderer/Widget';
import { reportSalePress, saleCategory, useRailView } from '../report/railReport';
import { codesOf } from '../services/railProducts';
import { GAP } from './bannerLayout';
import { linkOf } from './linkOf';
import { useSaleEnds } from './saleTimer';

const TEXTS = 100;
const COLUMNS = 2;

/** Grey shapes in place of three products that are still loading. */
function Outline() {
  const height = railPictureHeight();
  const blocks = [0, 1, 2].flatMap((at) => {
    const x = at * (RAIL_TILE_WIDTH + GAP);
    return [
      { x, y: 0, width: RAIL_TILE_WIDTH, height, radius: 6 },
      { x, y: height + 10, width: RAIL_TILE_WIDTH * 0.5, height: 14, radius: 3 },
      { x, y: height + 34, width: RAIL_TILE_WIDTH * 0.9, height: 12, radius: 3 },
    ];
  });
  return (
    <View style={styles.outline}>
      <Skeleton blocks={blocks} height={height + TEXTS} />
    </View>
  );
}

const NONE: SearchProduct[] = [];

/**
 * The products that editors picked, in their order, without those no longer sold. A sale's rail disappears when the
 * sale ends.
 */
export function ProductRail({ component }: WidgetProps) {
  const page = usePage();
  const productsByCode = useContext(ProductsContext);
  const products = useMemo(
    () => productsByCode && codesOf(component).flatMap((code) => productsByCode.get(code) ?? []),
    [productsByCode, component],
  );
  const tiles = useEmployeePrices(products ?? NONE);
  const { title, subtitle, showTimer, timerStartTime, timerEndTime } = component;
  const link = linkOf(component);
  const isSale = showTimer && timerEndTime > 0;
  const isSaleOver = useSaleEnds(isSale ? [timerEndTime] : []);
  const timer = isSale ? { showTimer, timerStartTime, timerEndTime } : undefined;
  const saleProgressOf = useSaleProgress(timer);
  const view = useRef<View>(null);
  useRailView(view, component, products);
  if (products?.length === 0 || (isSale && isSaleOver(timerEndTime))) return null;

  const shape = railShape();
  // The listing shows the same sale.
  const openAll = () => {
    if (isSale) reportSalePress('view', title, page);
    page.openLink(link.url, timer && { timer, flashSaleTitle: title, saleCategory: saleCategory(page) });
  };
  // Editors may ask for several rows: "3X2".
  const rows = Number(component.layoutName.charAt(0));
  const width =
    rows > 1
      ? Math.floor(((page.width ?? theme.viewport.width) - 2 * theme.layout.screenPadding - GAP) / COLUMNS)
      : RAIL_TILE_WIDTH;
  const press = (index: number) => {
    const url = toLocalText(tiles[index].url);
    const list = listOfRail('pdp', title, page.pageInfoGa4);
    const pageName = (isHybris && list?.listType) || page.pageType || '';
    reportPress(tiles[index], index, { title, page: pageName, list });
    if (isSale) reportSalePress('rail', title, page);
    if (saleProgressOf(tiles[index])) reportSalePress('progress_bar', title, page);
    const openedProduct = tileFacts(tiles[index]);
    const opening = { from: 'Home', list };
    if (url) page.openLink(url, paramsOfSeen(openedProduct, opening));
    else openProduct(openedProduct, opening);
  };
  const renderTile = (product: SearchProduct, index: number) => (
    <ProductTile
      key={`${product.id}-${index}`}
      product={product}
      index={index}
      width={width}
      shape={shape}
      onPress={() => press(index)}
      corner={<HeartCorner product={product} page={page.pageType ?? ''} hasLists={!isHybris} />}
      testID={`product-${product.id}`}
    >
      <TileSaleBar progress={saleProgressOf(product)} />
    </ProductTile>
  );
  return (
    <View ref={view} style={styles.section}>
      <Rail
        title={title}
        subtitle={subtitle}
        products={tiles}
        renderTile={renderTile}
        action={link.linkName ? { title: link.linkName, onPress: openAll } : undefined}
        timer={timer}
        timerPillColor={component.timerPillColor}
        groundColor={component.railBGColor}
      >
        {!products ? (
          <Outline />
        ) : rows > 1 ? (
          <View style={styles.grid}>{tiles.slice(0, rows * COLUMNS).map(renderTile)}</View>
        ) : undefined}
      </Rail>
    </View>
  );
}

const styles = createStyles(({ layout }) => ({
  // The tiles have their own distance to the next section.
  section: { paddingTop: 28, marginBottom: -16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, paddingHorizontal: layout.screenPadding },
  outline: { paddingStart: layout.screenPadding, overflow: 'hidden' },
}));
