import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { LinkText } from '@/components/text/LinkText';
import { Text } from '@/components/text/Text';
import { offerOf } from '@/features/content/offers/Offer';
import { HomeSelector } from '@/features/content/state/HomeSelector';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { useMembership } from '@/features/loyalty/hooks/useMembership';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { OfferLine } from '../../components/OfferLine';
import { VoucherStrip } from '../../components/VoucherStrip';
import type { PageFacts } from '../pageFacts';
import { segmentVoucherDetails } from '../segmentVoucher';

/** The personalisation engine's offer for this shopper. */
export function EngineOffer({ page: { openLink } }: PageFacts) {
  const offer = offerOf(useSelector(ExperimentSelector.offerOnProduct) ?? {});
  return offer ? <OfferLine offer={offer} onPress={openLink} /> : null;
}

/** The editors' voucher for the shopper's tier. */
export function TierVoucher() {
  const { loyalty } = useMembership();
  const segments = useSelector(UserSelector.getLoginResponse)?.customer_segment_ids;
  const vouchers = useSelector(HomeSelector.getSegmentVouchers);
  const voucher = segmentVoucherDetails(vouchers?.items ?? [], loyalty?.tierStatus, segments);
  return voucher ? <VoucherStrip voucher={voucher} /> : null;
}

/** The offer on this product, with a link to all products that have it. */
export function Promotion({ side: { offer }, page: { browse } }: PageFacts) {
  const { t } = useTranslation();
  const { displayTitle, displayDescription = '', link = '' } = offer ?? {};
  if (!displayTitle && !displayDescription) return null;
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

const styles = createStyles(({ colors }) => ({
  offer: { gap: 2, padding: 12, borderRadius: 8, backgroundColor: colors.roseWhite },
  title: { color: colors.saleRed },
  link: { textDecorationLine: 'underline' },
}));
