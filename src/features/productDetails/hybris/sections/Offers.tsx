import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { ProductCarousalTimer } from '@/components/media/ProductCarousalTimer';
import { isLive } from '@/components/media/useCountdown';
import { LinkText } from '@/components/text/LinkText';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { SegmentVoucherAPI } from '@/features/home/models/SegmentVoucherAPI';
import { CMSUtils } from '@/features/home/transform/CMSUtils';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { matchedVoucher } from '../matchedVoucher';
import type { PageFacts } from '../pageFacts';
import { isCrossSelling } from '../promotionProducts';

/** The voucher of the shopper's group that fits the product best. */
export function Voucher({ product }: PageFacts) {
  const vouchers = useSelector(UserSelector.getSegmentVoucher) as SegmentVoucherAPI | null;
  const groups = [CMSUtils.getSegmentationOfferStrip(), 'all-users'];
  const offered = vouchers?.items.filter(({ userSegment }) =>
    userSegment.some((group) => groups.includes(group)),
  );
  const voucher = matchedVoucher(offered ?? [], product.pdpCategories);
  if (!voucher || !ConfigHelper.voucherOfferStripPDP()) return null;
  return (
    <View style={styles.voucher} testID="voucherStrip">
      <Picture source={Images.iconExclusiveOffer} resizeMode="contain" style={styles.icon} />
      <Text type="small" style={styles.words}>
        {voucher.title}
      </Text>
      {voucher.voucherCode !== '' && (
        <Text type="small" textType="bold" style={styles.code}>
          {voucher.voucherCode}
        </Text>
      )}
    </View>
  );
}

/** How long the price holds. */
export const SaleTimer = ({ variant: { promotionTimer } }: PageFacts) =>
  isLive(promotionTimer) && (
    <View style={styles.timer} testID="saleTimer">
      <ProductCarousalTimer timer={promotionTimer} />
    </View>
  );

/** Offers that the chosen article could get, each with the way to what else belongs to it. */
export function Promotions({ product, variant, openLink }: PageFacts) {
  const { t } = useTranslation();
  const offers = variant.potentialPromotions.filter(({ title }) => title !== '');
  const isShown = !offers.some(isCrossSelling) || product.isPreCheckOutViewRequired;
  if (offers.length === 0 || !isShown) return null;
  return (
    <View style={styles.offers} testID="promotions">
      {offers.map(({ code, title, browseUrl }) => (
        <View key={code} style={styles.offer}>
          <Picture source={Images.promotionFlag} resizeMode="contain" style={styles.icon} />
          <Text textType="bold" style={[styles.words, styles.title]}>
            {title}
          </Text>
          {browseUrl !== '' && (
            <LinkText
              type="small"
              onPress={() => openLink(browseUrl)}
              style={styles.link}
              testID={`btnPromotion_${code}`}
            >
              {t('discovery:seeOffer')}
            </LinkText>
          )}
        </View>
      ))}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  voucher: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: colors.silverDark,
  },
  icon: { width: 20, height: 20 },
  words: { flex: 1 },
  code: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 4, backgroundColor: colors.snow },
  timer: { alignItems: 'flex-start' },
  offers: { gap: 8 },
  offer: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { color: colors.saleRed },
  link: { textDecorationLine: 'underline', paddingVertical: 6 },
}));
