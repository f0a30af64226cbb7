import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { LinkText } from '@/components/text/LinkText';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { offerOf } from '@/features/content/offers/Offer';
import { HomeSelector } from '@/features/content/state/HomeSelector';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { useMembership } from '@/features/loyalty/hooks/useMembership';
import { beginChoice } from '@/features/product/broadleaf/variants/variantChoice';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { priceText } from '@/utils/priceText';
import { OfferLine } from '../../components/OfferLine';
import { VoucherStrip } from '../../components/VoucherStrip';
import { catalogueFacts, picturesOf, pricesOf } from '../catalogueFacts';
import type { HeadingFacts, PageFacts } from '../pageFacts';
import { segmentVoucherDetails } from '../segmentVoucher';
import { LinkRow } from './LinkRow';

/** A line that the personalisation engine has for this shopper. */
export function EngineOffer({ page: { openLink } }: PageFacts) {
  const offer = offerOf(useSelector(ExperimentSelector.offerOnProduct) ?? {});
  return offer ? <OfferLine offer={offer} onPress={openLink} /> : null;
}

/** The editors' voucher for the shopper's tier. */
export function TierVoucher() {
  const { loyalty } = useMembership();
  const segments = useSelector(UserSelector.getLoginResponse)?.customer_segment_ids as string[] | undefined;
  const vouchers = useSelector(HomeSelector.getSegmentVouchers);
  const voucher = segmentVoucherDetails(vouchers?.items ?? [], loyalty?.tierStatus, segments);
  return voucher ? <VoucherStrip voucher={voucher} /> : null;
}

export const hasOffer = ({ side: { offer } }: PageFacts): boolean =>
  Boolean(offer?.displayTitle || offer?.displayDescription);

/** A gift voucher for buying now, with the places where it holds. */
export function Promotion({ side: { offer }, page: { browse } }: PageFacts) {
  const { t } = useTranslation();
  if (!offer) return null;
  const { displayTitle, displayDescription, link } = offer;
  return (
    <View style={styles.offer} testID="promotion">
      <Text textType="bold" style={styles.title}>
        {displayTitle}
      </Text>
      <Text>{displayDescription}</Text>
      {link !== '' && (
        <LinkText style={styles.link} onPress={() => browse(link, displayDescription)}>
          {t('discovery:viewCollection')}
        </LinkText>
      )}
    </View>
  );
}

/** Banks whose cards offer monthly payments. */
export function BankPlans({ page: { pageOpener } }: PageFacts) {
  const { t } = useTranslation();
  const title = t('discovery:cardInstalments');
  const open = pageOpener(ConfigHelper.getBankEmiDetails(), title);
  return open ? (
    <LinkRow picture={Images.installment} title={title} onPress={open} testID="btnBankPlans" />
  ) : null;
}

export const hasCashback = ({ side: { cashback } }: HeadingFacts): boolean => Boolean(cashback);

export const Cashback = ({ side: { cashback } }: HeadingFacts) => (
  <View style={styles.cashback} testID="cashback">
    <Picture source={Images.ovantiCoin} resizeMode="contain" style={styles.coin} />
    <Text type="small" textType="bold">
      {cashback}
    </Text>
  </View>
);

export const hasGift = ({ side: { gifts } }: PageFacts): boolean => gifts.length > 0;

/** The free gift with the chosen article. */
export function Gift({ side: { gifts } }: PageFacts) {
  const { t } = useTranslation();
  return (
    <View style={styles.gifts} testID="freeGift">
      <Text role="heading" textType="bold">
        {t('discovery:freeGift')}
      </Text>
      {gifts.map((gift) => {
        const choice = beginChoice(gift);
        const [picture] = picturesOf(choice, false);
        return (
          <View key={gift.id} style={styles.gift}>
            <Picture source={picture?.url} resizeMode="cover" style={styles.picture} />
            <View style={styles.words}>
              <Text numberOfLines={2}>{catalogueFacts(gift).name}</Text>
              <View style={styles.prices}>
                <Text type="small" textType="bold" style={styles.free}>
                  {t('discovery:freeOfCharge')}
                </Text>
                <Text type="small" style={styles.was}>
                  {priceText(pricesOf(choice).price)}
                </Text>
              </View>
            </View>
          </View>
        );
      })}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  offer: { gap: 2, padding: 12, borderRadius: 8, backgroundColor: colors.roseWhite },
  title: { color: colors.saleRed },
  link: { textDecorationLine: 'underline' },
  cashback: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  coin: { width: 18, height: 18 },
  gifts: { gap: 8 },
  gift: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 8,
    borderRadius: 8,
    backgroundColor: colors.snow,
  },
  picture: { width: 56, height: 56, borderRadius: 6, backgroundColor: colors.whiteSmoke },
  words: { flex: 1, gap: 2 },
  prices: { flexDirection: 'row', gap: 8 },
  free: { color: colors.green },
  was: { color: colors.gray, textDecorationLine: 'line-through' },
}));
