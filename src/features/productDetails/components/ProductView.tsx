import { type ReactNode, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { DeliverTo } from '@/features/address/components/DeliverTo';
import type { AskedProduct } from '@/features/experiments/AskedProduct';
import { subjectOf } from '@/features/experiments/state/subjectOf';
import { KeepButtons } from '@/features/favourites/components/KeepButtons';
import type { Listable } from '@/features/favourites/models/Listed';
import { useTranslation } from '@/i18n/useTranslation';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { ListNamesForScreens } from '@/utils/AppConstants';
import { frameHeight, type GalleryPage } from '../galleryPages';
import type { City } from '../hooks/useCity';
import type { ProductMoves } from '../hooks/useProductMoves';
import type { QuestionState } from '../hooks/useQuestion';
import { useWaysOn } from '../hooks/useWaysOn';
import { type AddedProduct, AddedSheet } from './AddedSheet';
import { AlsoViewed } from './AlsoViewed';
import { type BarAction, BasketBar } from './BasketBar';
import { CityChoice } from './CityChoice';
import { type Fact, FactRows } from './FactRows';
import { type LookItem, LookList, type LookListProps } from './LookList';
import { NotifySheet } from './NotifySheet';
import { PageOutline } from './PageOutline';
import { PriceBlock } from './PriceBlock';
import { ProductGallery } from './ProductGallery';
import { ProductMissing } from './ProductMissing';
import { BAR, ProductPage } from './ProductPage';
import { ProductProofLine } from './ProductProofLine';
import { ProductTitle } from './ProductTitle';
import { ProductWords } from './ProductWords';
import { QuestionSheet } from './QuestionSheet';

interface Props<Item extends LookItem> {
  navigation: AppNavigation;
  moves: ProductMoves;
  /** There is no such product, or it did not come. */
  isMissing: boolean;
  /** Names and pictures came, but not what it costs and whether it is there. */
  isHalf?: boolean;
  onRetryPress: () => void;

  // What is known first
  name: string;
  brand: string;
  price: number;
  wasPrice?: number;
  priceRange?: string;
  rating?: number;
  reviewCount?: number;
  pictures: readonly GalleryPage[];
  arePicturesNumbered?: boolean;
  isSquare?: boolean;
  firstPicture?: string;
  overPictures?: (showLook: () => void) => ReactNode;

  /** The product is there, and the rest can be drawn. */
  isReady: boolean;
  colours: ReactNode;
  sizes: ReactNode;
  /** Between the sizes and what is said of the delivery. */
  furtherChoices: ReactNode;
  city: City;
  facts: readonly Fact[];
  otherWays?: ReactNode;
  description: string;
  highlights?: readonly string[];
  look: LookListProps<Item>;
  /** As the recommendation engine knows the product. */
  asked?: AskedProduct;

  /** As favourites and lists know it. */
  kept?: Listable;

  // The way into the basket
  canBeBought?: boolean;
  isSoldOut: boolean;
  /** What would be added: the shop tells when it is back. */
  article: string;
  /** The chosen size, in words. */
  size?: string;
  isBusy: boolean;
  onAddPress: () => void;
  questions: QuestionState;
  added: { isVisible: boolean; products: readonly AddedProduct[]; close: () => void; offer?: ReactNode };
}

/** A product's page, whichever back end sells it. */
export function ProductView<Item extends LookItem>(props: Props<Item>) {
  const { navigation, moves, name, brand, price, isReady, sizes, city, isBusy, added, asked, kept } = props;
  const { t } = useTranslation();
  const page = useRef<ScrollView>(null);
  const lookFrom = useRef(0);
  const [isNotifying, setNotifying] = useState(false);
  const { viewBasket, explore, openLink } = useWaysOn(navigation, moves.goBack);
  if (props.isMissing) {
    return (
      <ProductMissing onBackPress={moves.goBack} onRetryPress={props.onRetryPress} onExplore={explore} />
    );
  }

  const add = { title: t('discovery:addToBasket'), onPress: props.onAddPress };
  const action = (): BarAction => {
    if (props.isHalf) {
      return { title: t('common:retry'), onPress: props.onRetryPress, reason: t('discovery:priceMissing') };
    }
    if (!isReady || isBusy) return { ...add, isBusy: true };
    if (!props.isSoldOut) return add;
    const onPress = () => setNotifying(true);
    return { title: t('discovery:notifyMe'), onPress, reason: t('discovery:outOfStock') };
  };
  const pictureHeight = frameHeight(theme.viewport.width, props.isSquare);
  return (
    <ProductPage
      ref={page}
      navigation={navigation}
      brand={brand}
      name={name}
      onBackPress={moves.goBack}
      renderRight={() => kept && <KeepButtons product={kept} page={ListNamesForScreens.productDetails} />}
      pictureHeight={pictureHeight}
      gallery={
        <ProductGallery
          pages={props.pictures}
          isNumbered={props.arePicturesNumbered}
          height={pictureHeight}
          firstPicture={props.firstPicture}
          name={name}
        >
          {props.overPictures?.(() => page.current?.scrollTo({ y: pictureHeight + lookFrom.current }))}
        </ProductGallery>
      }
      renderBottom={(isReached) =>
        isReady &&
        asked && <AlsoViewed key={subjectOf(asked)} product={asked} isReached={isReached} moves={moves} />
      }
      footer={
        (props.canBeBought ?? true) && (
          <BasketBar
            price={price}
            action={action()}
            size={props.size}
            onSizePress={() =>
              props.questions.ask({ about: 'size', action: 'discovery:addToBasket', again: props.onAddPress })
            }
          />
        )
      }
    >
      <View style={styles.top}>
        {name !== '' && (
          <View style={styles.heading}>
            <ProductTitle brand={brand} name={name} rating={props.rating} reviewCount={props.reviewCount} />
            <PriceBlock price={price} wasPrice={props.wasPrice} range={props.priceRange} />
            {asked && <ProductProofLine product={asked} />}
          </View>
        )}
        {isReady && (
          <>
            {props.colours}
            {sizes}
            {props.furtherChoices}
          </>
        )}
      </View>
      {isReady ? (
        <>
          {city.isNeeded && <CityChoice city={city} />}
          {!props.isSoldOut && <DeliverTo page="product" style={styles.deliverTo} />}
          {!props.isSoldOut && <FactRows title={t('discovery:deliveryAndReturns')} facts={props.facts} />}
          {props.otherWays}
          <ProductWords
            description={props.description}
            highlights={props.highlights}
            onLinkPress={openLink}
          />
          <View
            onLayout={({ nativeEvent: { layout } }) => {
              lookFrom.current = layout.y - BAR;
            }}
          >
            <LookList {...props.look} />
          </View>
          <QuestionSheet state={props.questions} sizes={sizes} city={city} isBusy={isBusy} />
          <NotifySheet
            productId={props.article}
            isVisible={isNotifying}
            onClose={() => setNotifying(false)}
          />
        </>
      ) : (
        <PageOutline hasTitle={name !== ''} />
      )}
      <AddedSheet
        isVisible={added.isVisible}
        products={added.products}
        onClose={added.close}
        onViewBasketPress={() => {
          added.close();
          viewBasket();
        }}
      >
        {added.offer}
      </AddedSheet>
    </ProductPage>
  );
}

const styles = createStyles(() => ({
  top: { gap: 16 },
  heading: { gap: 8 },
  deliverTo: { paddingHorizontal: 0 },
}));
