import { type ReactElement, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { legible } from '@/theme/legible';
import { theme } from '@/theme/theme';
import { capitalizeFirstLetter } from '@/utils/capitals';
import { Pill } from '../button/Pill';
import { PillRow } from '../button/PillRow';
import { Touchable } from '../button/Touchable';
import { OnwardSign } from '../list/OnwardSign';
import { SideRow } from '../list/SideRow';
import { ProductCarouselTimer } from '../media/ProductCarouselTimer';
import { type CountdownTimer, isLive } from '../media/useCountdown';
import { Text } from '../text/Text';
import { RAIL_TILE_WIDTH, railPictureHeight } from './tileSize';

const GAP = 12;

/**
 * Stands for the tile behind the products. As an item of the list it is rendered on demand too, so that the keyboard
 * skips nothing.
 */
const END = { id: 'end' };

interface ProductRailProps<Product> {
  title: string;
  subtitle?: string;
  products: readonly Product[];
  renderTile: (product: Product, index: number) => ReactElement;
  /** Opens all products of this kind, from the heading and from the tile behind the last product. */
  action?: { title: string; onPress: () => void };
  /** Counts down while the sale lasts, on a coloured background. */
  timer?: CountdownTimer;
  timerPillColor?: string;
  groundColor?: string;
  /** The kind of a product, where shoppers can choose one. A product without a kind may say "null". */
  kindOf?: (product: Product) => string;
  /** Replaces the tiles. */
  children?: ReactNode;
}

/** Products side by side under a heading. */
export function ProductRail<Product extends { id: string }>({
  title,
  subtitle,
  products,
  renderTile,
  action,
  timer,
  timerPillColor,
  groundColor,
  kindOf = () => '',
  children,
}: ProductRailProps<Product>) {
  const { t } = useTranslation();
  const kinds = [t('common:all'), ...new Set(products.map(kindOf).filter((kind) => kind && kind !== 'null'))];
  const [chosenKind, setChosenKind] = useState('');
  // Kinds may load later than the products, and disappear with them.
  const kind = kinds.includes(chosenKind) ? chosenKind : kinds[0];
  const isSale = timer !== undefined && isLive(timer);
  const shownProducts = kind === kinds[0] ? products : products.filter((product) => kindOf(product) === kind);
  return (
    <View style={isSale && [styles.sale, { backgroundColor: groundColor || SALE }]}>
      {(title !== '' || subtitle || action) && (
        <View style={styles.heading}>
          <View style={styles.titles}>
            <Text type="large" textType="bold" role="heading" testID="tProductTitle">
              {title}
            </Text>
            {Boolean(subtitle) && <Text type="small">{subtitle}</Text>}
          </View>
          {action && (
            <Touchable onPress={action.onPress} hitSlop={12} testID="btnTitleButton">
              <Text type="small" textType="bold" style={styles.action} testID="txtTitleButton">
                {capitalizeFirstLetter(action.title)}
              </Text>
            </Touchable>
          )}
        </View>
      )}
      {isSale && (
        <View style={styles.timer}>
          <ProductCarouselTimer timer={timer} timerPillColor={timerPillColor} />
        </View>
      )}
      {kinds.length > 2 && (
        <View style={styles.kinds}>
          <PillRow>
            {kinds.map((name) => (
              <Pill key={name} title={name} isActive={name === kind} onPress={() => setChosenKind(name)} />
            ))}
          </PillRow>
        </View>
      )}
      {children ?? (
        <SideRow
          // The key makes each kind begin at its first product.
          key={kind}
          items={(action ? [...shownProducts, END] : shownProducts) as Product[]}
          keyOf={({ id }, index) => `${id}_${index}`}
          renderItem={(item, index) =>
            item === END && action ? <LastTile {...action} /> : renderTile(item, index)
          }
          itemWidth={RAIL_TILE_WIDTH}
          gap={GAP}
          testID="fProductCarousel"
        />
      )}
    </View>
  );
}

/** Leads from the end of the rail to all products. It is as high as their pictures. */
const LastTile = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={[styles.last, { height: railPictureHeight() }]} testID="railEnd">
    <View style={styles.arrow}>
      <OnwardSign size={16} color={theme.colors.jaguar} />
    </View>
    <Text type="small" textType="bold">
      {title}
    </Text>
  </Touchable>
);

const SALE = 'rgba(221, 244, 250,0.5)';

const styles = createStyles(({ colors, layout }) => ({
  sale: { paddingVertical: 16 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: layout.screenPadding,
    paddingBottom: 14,
  },
  titles: { flex: 1 },
  action: { color: legible(colors.brandColor) },
  timer: { paddingHorizontal: layout.screenPadding, paddingBottom: 14, alignItems: 'flex-start' },
  kinds: { paddingBottom: 14 },
  last: {
    width: 112,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderRadius: 8,
    backgroundColor: colors.whiteSmoke,
  },
  arrow: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
}));
