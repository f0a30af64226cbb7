import { View } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import { ProductCarouselTimer } from '@/components/media/ProductCarouselTimer';
import { isLive } from '@/components/media/useCountdown';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { report } from '@/features/analytics/services/report';
import { offerOf } from '@/features/content/offers/Offer';
import { PageMessage } from '@/features/content/offers/PageMessage';
import { HomeSelector } from '@/features/content/state/HomeSelector';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import type { PotentialPromotion } from '@/models/PotentialPromotion';
import { createStyles } from '@/theme/createStyles';
import { OfferLine } from '../../components/OfferLine';
import { OfferRows } from '../../components/OfferRows';
import { VoucherStrip } from '../../components/VoucherStrip';
import { findMatchingVoucher } from '../findMatchingVoucher';
import type { PageFacts } from '../pageFacts';
import { isCrossSelling } from '../promotionProducts';

const createLinkOpener =
  ({ name }: PageFacts['product'], openLink: PageFacts['openLink']) =>
  (address: string): void => {
    report('pdp', 'browse_promotion_click', name);
    openLink(address);
  };

/** The best voucher for the shopper's group and this product, else the engine's offer for this shopper. */
export function Voucher({ product, openLink }: PageFacts) {
  const settings = useSelector(ExperimentSelector.listingOffer);
  const vouchers = useSelector(HomeSelector.getSegmentVouchers);
  const segments = useSelector(UserSelector.getUserSegments, shallowEqual);
  const groups = ['all-users', ...segments.map((segment) => segment.toLowerCase())];
  const offeredVouchers = vouchers?.items.filter((item) =>
    item.userSegment.some((group) => groups.includes(group.toLowerCase())),
  );
  const voucher = findMatchingVoucher(offeredVouchers ?? [], product.pdpCategories);
  if (!voucher || !ConfigHelper.voucherOfferStripPDP()) {
    const offer = ConfigHelper.getMonetateConfig().isOfferStripEnabled ? offerOf(settings ?? {}) : undefined;
    return offer ? <OfferLine offer={offer} onPress={createLinkOpener(product, openLink)} /> : null;
  }
  return <VoucherStrip voucher={voucher} />;
}

/** The shop's message on all product pages. */
export const ShopMessage = ({ product, openLink }: PageFacts) => (
  <PageMessage page="pdp" onLinkPress={createLinkOpener(product, openLink)} />
);

const isFlashSale = ({ flashSale }: PotentialPromotion): boolean => Boolean(flashSale?.flashSale);

/** Remaining time of a sale's price. The page loads the new price afterwards. */
export function SaleTimer({ page, variant: { promotionTimer, potentialPromotions } }: PageFacts) {
  const { t } = useTranslation();
  if (!isLive(promotionTimer)) return null;
  return (
    <View style={styles.timer} testID="saleTimer">
      <Text textType="bold">{potentialPromotions.find(isFlashSale)?.title || t('discovery:priceHolds')}</Text>
      <ProductCarouselTimer timer={promotionTimer} triggerHideRailCallback={page.reloadPrice} />
    </View>
  );
}

/** Offers that the chosen article could get, with links to their other products. */
export function Promotions({ page, product, variant, openLink }: PageFacts) {
  // Flash sales are left out, because their clock shows them.
  const offers = variant.potentialPromotions.filter(
    (offer) => offer.title !== '' && !(isFlashSale(offer) && isLive(variant.promotionTimer)),
  );
  const isShown = !offers.some(isCrossSelling) || product.isPreCheckOutViewRequired;
  if (offers.length === 0 || !isShown) return null;
  return (
    <View testID="promotions">
      <OfferRows
        offers={offers}
        onPress={(address) => {
          page.events.offerFollowed();
          openLink(address);
        }}
      />
    </View>
  );
}

const styles = createStyles(() => ({
  timer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
}));
