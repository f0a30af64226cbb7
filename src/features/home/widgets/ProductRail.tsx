import { useContext } from 'react';
import { View } from 'react-native';
import { ProductRail as Rail } from '@/components/product/ProductRail';
import { Skeleton } from '@/components/state/Skeleton';
import type { CMSProductRail } from '@/models/CMSProductRail';
import { createStyles } from '@/theme/createStyles';
import { ProductsContext, usePage } from '../renderer/PageContext';
import type { WidgetProps } from '../renderer/Widget';
import { railPressed, saleRailPressed } from '../report/railReport';
import { codesOf } from '../services/railProducts';
import { GAP } from './bannerLayout';
import { RailTile, tileSize } from './RailTile';
import { useSaleEnds } from './saleTimer';

/** Three products that are on their way. */
function Outline() {
  const { picture, height } = tileSize();
  const blocks = [0, 1, 2].flatMap((at) => {
    const x = at * (picture.width + GAP);
    return [
      { x, y: 0, ...picture, radius: 8 },
      { x, y: picture.height + 10, width: picture.width * 0.9, height: 12, radius: 3 },
      { x, y: picture.height + 32, width: picture.width * 0.5, height: 14, radius: 3 },
    ];
  });
  return (
    <View style={styles.outline}>
      <Skeleton blocks={blocks} height={height} />
    </View>
  );
}

const keyOf = ({ objectID }: CMSProductRail, index: number) => `${objectID}-${index}`;

/** The products that editors picked, in their order and without those that are gone. A sale's go with its end. */
export function ProductRail({ component }: WidgetProps) {
  const page = usePage();
  const known = useContext(ProductsContext);
  const products = known && codesOf(component).flatMap((code) => known.get(code) ?? []);
  const { title, subtitle, link, showTimer, timerStartTime, timerEndTime } = component;
  const isSale = showTimer === 'true' && timerEndTime > 0;
  const isOver = useSaleEnds(isSale ? [timerEndTime] : []);
  if (products?.length === 0 || (isSale && isOver(timerEndTime))) return null;

  const press = (product: CMSProductRail, index: number) => {
    page.openLink(product.url);
    railPressed(product, index, title, page);
    if (isSale) saleRailPressed(title, page);
  };
  return (
    <View style={styles.section}>
      <Rail
        title={title}
        subtitle={subtitle}
        products={products ?? []}
        keyOf={keyOf}
        renderTile={(product, index) => <RailTile product={product} index={index} onPress={press} />}
        action={link.linkName ? { title: link.linkName, onPress: () => page.openLink(link.url) } : undefined}
        tileHeight={tileSize().picture.height}
        timer={isSale ? { showTimer, timerStartTime, timerEndTime } : undefined}
        timerPillColor={component.timerPillColor}
        groundColor={component.railBGColor}
      >
        {products ? undefined : <Outline />}
      </Rail>
    </View>
  );
}

const styles = createStyles(({ layout }) => ({
  section: { paddingTop: 28 },
  outline: { paddingStart: layout.screenPadding, overflow: 'hidden' },
}));
