import { type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import { DeliverTo } from '@/features/address/components/DeliverTo';
import type { AskedProduct } from '@/features/experiments/AskedProduct';
import { subjectOf } from '@/features/experiments/state/subjectOf';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { useWaysOn } from '../hooks/useWaysOn';
import { AlsoViewed } from './AlsoViewed';
import { CityChoice } from './CityChoice';
import { type Fact, FactRows } from './FactRows';
import { type LookItem, LookList, type LookListProps } from './LookList';
import { PageOutline } from './PageOutline';
import { PriceBlock } from './PriceBlock';
import { type FrameHandle, type FrameProps, ProductFrame } from './ProductFrame';
import { ProductProofLine } from './ProductProofLine';
import { ProductTitle } from './ProductTitle';
import { ProductWords } from './ProductWords';
import { ProductRating } from './reviews/ProductRating';

interface Props<Item extends LookItem>
  extends Omit<FrameProps, 'children' | 'renderBottom' | 'overPictures' | 'ref'> {
  wasPrice?: number;
  priceRange?: string;
  rating?: number;
  reviewCount?: number;
  overPictures?: (showLook: () => void) => ReactNode;
  colours: ReactNode;
  /** Between the sizes and what is said of the delivery. */
  furtherChoices: ReactNode;
  facts: readonly Fact[];
  otherWays?: ReactNode;
  description: string;
  highlights?: readonly string[];
  look: LookListProps<Item>;
  /** As the recommendation engine knows the product. */
  asked?: AskedProduct;
}

/** A product's page, whichever back end sells it. */
export function ProductView<Item extends LookItem>({ overPictures, ...props }: Props<Item>) {
  const { navigation, moves, name, brand, price, isReady, city, asked } = props;
  const { t } = useTranslation();
  const frame = useRef<FrameHandle>(null);
  const lookFrom = useRef(0);
  const { openLink } = useWaysOn(navigation, moves.goBack);
  return (
    <ProductFrame
      {...props}
      ref={frame}
      overPictures={overPictures?.(() => frame.current?.scrollTo(lookFrom.current))}
      renderBottom={(isReached) =>
        isReady &&
        asked && <AlsoViewed key={subjectOf(asked)} product={asked} isReached={isReached} moves={moves} />
      }
    >
      <View style={styles.top}>
        {name !== '' && (
          <View style={styles.heading}>
            <ProductTitle
              brand={brand}
              name={name}
              rating={<ProductRating rating={props.rating ?? 0} count={props.reviewCount ?? 0} />}
            />
            <PriceBlock price={price} wasPrice={props.wasPrice} range={props.priceRange} />
            {asked && <ProductProofLine product={asked} />}
          </View>
        )}
        {isReady && (
          <>
            {props.colours}
            {props.sizes}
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
              lookFrom.current = layout.y;
            }}
          >
            <LookList {...props.look} />
          </View>
        </>
      ) : (
        <PageOutline hasTitle={name !== ''} />
      )}
    </ProductFrame>
  );
}

const styles = createStyles(() => ({
  top: { gap: 16 },
  heading: { gap: 8 },
  deliverTo: { paddingHorizontal: 0 },
}));
