import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isCrestleMember } from '@/features/account/isCrestleMember';
import { useMembership } from '@/features/loyalty/hooks/useMembership';
import { sheetOf } from '@/features/product/broadleaf/ProductSheet';
import { UserSelector } from '@/features/session/state/UserSelector';
import { createStyles } from '@/theme/createStyles';
import { EarningsStrip } from '../../components/earnings/EarningsStrip';
import { PriceBlock } from '../../components/PriceBlock';
import { ProductProofLine } from '../../components/ProductProofLine';
import { ProductTitle } from '../../components/ProductTitle';
import { CrestlePriceStrip } from '../../components/price/CrestlePriceStrip';
import { WalletPrice } from '../../components/price/WalletPrice';
import { ProductRating } from '../../components/reviews/ProductRating';
import { pricesOf } from '../catalogueFacts';
import type { HeadingFacts } from '../pageFacts';
import { CrestleInfoModal } from './CrestleInfoModal';
import { PDPBadgesList } from './PDPBadgesList';

export const Title = ({ brand, name, rating, ratingCount, goTo }: HeadingFacts) => (
  <ProductTitle
    brand={brand}
    name={name}
    rating={
      <ProductRating rating={rating} count={ratingCount} onProductRatingPress={() => goTo('reviews')} />
    }
  />
);

export const Price = ({ price, wasPrice, priceRange }: HeadingFacts) => (
  <>
    <PriceBlock price={price} wasPrice={wasPrice} range={priceRange} />
    <WalletPrice price={price} />
  </>
);

/** Demand for the product. */
export function Proof({ page: { choice } }: HeadingFacts) {
  if (!choice) return null;
  const { id: code, sku } = choice.productData;
  return <ProductProofLine product={{ code, sku }} />;
}

/** Price for paying members. */
export function MemberPrice({ page: { choice }, navigation }: HeadingFacts) {
  const profile = useSelector(UserSelector.getUserProfile);
  const [isOpen, setOpen] = useState(false);
  if (!choice) return null;
  return (
    <>
      <CrestlePriceStrip
        amount={pricesOf(choice).memberPrice}
        isCrestleUser={isCrestleMember(profile?.crestleEndDate)}
        onCrestleLearnMoreClick={() => setOpen(true)}
      />
      {isOpen && (
        <CrestleInfoModal
          onCloseButtonClick={() => setOpen(false)}
          onJoinCrestleClicked={() => {
            setOpen(false);
            navigation.navigate('crestleLanding');
          }}
        />
      )}
    </>
  );
}

/** Points for the chosen article. Members see them where their tier counts, everybody else always. */
export function Earnings({ page: { choice } }: HeadingFacts) {
  const { loyalty } = useMembership();
  const isTold = !loyalty?.isLinkedToUser || loyalty.isTierBenefitEnabled;
  if (!choice || !isTold || !ConfigHelper.shouldShowPdpNudge()) return null;
  return <EarningsStrip article={choice.productVariant?.sku ?? choice.productData.sku ?? ''} />;
}

/** "20% off", but not "100% Cotton". */
const SAVING = /^\W*(save|خصم|وفر)?\W*\d+\s*[%٪]\W*(off|خصم)?\W*$/i;

/** Leaves out badges that repeat the price, and empty ones. */
const badgesOf = ({ page: { choice } }: HeadingFacts) =>
  (choice ? (sheetOf(choice.productData).advancedTags ?? []) : []).filter(
    ({ name }) => name && !SAVING.test(name),
  );

/** Some shops draw the badges over the pictures. */
const areOverPictures = (): boolean => ConfigHelper.fetchPDPBehaviour().productBadges === 'Overlay';

export const hasBadges = (facts: HeadingFacts): boolean => !areOverPictures() && badgesOf(facts).length > 0;
export const BadgesOverPictures = (facts: HeadingFacts) =>
  areOverPictures() && (
    <View style={styles.overPictures}>
      <Badges {...facts} />
    </View>
  );

export const Badges = (facts: HeadingFacts) => (
  <PDPBadgesList
    isOverPicture={areOverPictures()}
    badgesData={badgesOf(facts).map(({ name: title }) => ({
      title,
      productCode: facts.page.choice?.productData.id ?? '',
    }))}
  />
);

const styles = createStyles(({ layout }) => ({
  // Above the buttons, which come later.
  overPictures: { position: 'absolute', bottom: 52, start: layout.screenPadding, end: 0 },
}));
