import { useContext, useMemo, useRef } from 'react';
import { View } from 'react-native';
import { ProductRail as Rail } from '@/components/product/ProductRail';
import { ProductTile } from '@/components/product/ProductTile';
import { shapeOf } from '@/components/product/tileSize';
import { Skeleton } from '@/components/state/Skeleton';
import { ConfigHelper } from '@/config/ConfigHelper';
import { HeartCorner } from '@/features/favourites/components/HeartCorner';
import { tileOf } from '@/features/recommendations/components/railTile';
import type { SearchProduct } from '@/models/SearchProduct';
import { paramsOfSeen } from '@/navigation/openProduct';
import { createStyles } from '@/theme/createStyles';
import { ListNamesForScreens } from '@/utils/AppConstants';
import { ProductsContext, usePage } from '../renderer/PageContext';
import type { WidgetProps } from '../renderer/Widget';
import { railPressed, saleRailPressed, useRailView } from '../report/railReport';
import { codesOf } from '../services/railProducts';
import { GAP } from './bannerLayout';
import { useSaleEnds } from './saleTimer';

const WIDTH = 144;
const TEXTS = 100;

/** Furniture and appliances are shown in squares, fashion upright. */
const shapeOfShop = () => shapeOf(ConfigHelper.getSquareImage() ? 'SQUARE' : 'PORTRAIT');
const pictureHeight = (): number => Math.round(WIDTH * shapeOfShop().ratio);

/** Three products that are on their way. */
function Outline() {
  const height = pictureHeight();
  const blocks = [0, 1, 2].flatMap((at) => {
    const x = at * (WIDTH + GAP);
    return [
      { x, y: 0, width: WIDTH, height, radius: 6 },
      { x, y: height + 10, width: WIDTH * 0.9, height: 12, radius: 3 },
      { x, y: height + 32, width: WIDTH * 0.5, height: 14, radius: 3 },
    ];
  });
  return (
    <View style={styles.outline}>
      <Skeleton blocks={blocks} height={height + TEXTS} />
    </View>
  );
}

const keyOf = ({ id }: SearchProduct, index: number) => `${id}-${index}`;

/** The products that editors picked, in their order and without those that are gone. A sale's go with its end. */
export function ProductRail({ component }: WidgetProps) {
  const page = usePage();
  const known = useContext(ProductsContext);
  const products = useMemo(
    () => known && codesOf(component).flatMap((code) => known.get(code) ?? []),
    [known, component],
  );
  const tiles = useMemo(() => products?.map(tileOf) ?? [], [products]);
  const { title, subtitle, link, showTimer, timerStartTime, timerEndTime } = component;
  const isSale = showTimer === 'true' && timerEndTime > 0;
  const isOver = useSaleEnds(isSale ? [timerEndTime] : []);
  const view = useRef<View>(null);
  useRailView(view, component, products);
  if (products?.length === 0 || (isSale && isOver(timerEndTime))) return null;

  const shape = shapeOfShop();
  const timer = isSale ? { showTimer, timerStartTime, timerEndTime } : undefined;
  // The listing goes on with the sale.
  const openAll = () => page.openLink(link.url, timer && { timer, flashSaleTitle: title });
  const press = (index: number) => {
    const product = products![index];
    const { name, manufacturer: brand, imagePortrait: picture, price, wasPrice } = tiles[index];
    page.openLink(
      product.url,
      paramsOfSeen(
        { name, brand, picture, isSquare: shape.ratio === 1, price, wasPrice },
        { from: ListNamesForScreens.home },
      ),
    );
    railPressed(product, index, title, page);
    if (isSale) saleRailPressed(title, page);
  };
  return (
    <View ref={view} style={styles.section}>
      <Rail
        title={title}
        subtitle={subtitle}
        products={tiles}
        keyOf={keyOf}
        tileWidth={WIDTH}
        renderTile={(product, index) => (
          <ProductTile
            product={product}
            index={index}
            width={WIDTH}
            shape={shape}
            onPress={() => press(index)}
            corner={<HeartCorner product={product} page={page.pageType ?? ''} />}
            testID={`product-${product.id}`}
          />
        )}
        action={link.linkName ? { title: link.linkName, onPress: openAll } : undefined}
        tileHeight={pictureHeight()}
        timer={timer}
        timerPillColor={component.timerPillColor}
        groundColor={component.railBGColor}
      >
        {products ? undefined : <Outline />}
      </Rail>
    </View>
  );
}

const styles = createStyles(({ layout }) => ({
  // The tiles bring their own distance to what follows.
  section: { paddingTop: 28, marginBottom: -16 },
  outline: { paddingStart: layout.screenPadding, overflow: 'hidden' },
}));
