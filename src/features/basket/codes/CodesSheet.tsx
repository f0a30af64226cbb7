/*
 * Presents the sheet where a shopper types a code, manages those in use or applies one on offer.
 * Both ways of adding a code go through the same reporting wrapper, and both turn the outcome into
 * a string through awaitChange. Offers are loaded separately and compared with the applied codes,
 * so an offer leaves the list once the parent passes down an appliedCodes that contains it.
 * Visibility belongs to the parent: the sheet only calls onClose.
 */
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { useBusyPress } from '@/components/button/useBusyPress';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { Text } from '@/components/text/Text';
import { cartCodes } from '@/features/cart/codes/cartCodes';
import { PromoCode } from '@/features/cart/codes/PromoCode';
import { withCodeReports } from '@/features/cart/codes/withCodeReports';
import type { Tender } from '@/features/cart/models/Tender';
import type { VoucherItem } from '@/features/content/models/SegmentVoucherAPI';
import { CmsPageService } from '@/features/content/services/CmsPageService';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import { useTranslation } from '@/i18n/useTranslation';
import { ScrollView } from '@/platform/ScrollView';
import { messageOf } from '@/store/request';
import { useOptionalData } from '@/store/useOptionalData';
import { createStyles } from '@/theme/createStyles';

/**
 * Nothing here is copied into local state, so the sheet follows the parent's values on each
 * render.
 */
interface Props {
  isOpen: boolean;
  /**
   * The id of each tender is compared with the voucherCode of the offers, so the two must be
   * spelled alike, case included, for an offer to be hidden.
   */
  appliedCodes: readonly Tender[];
  onClose: () => void;
}

/** The reason why a change has failed; empty after a success. */
const awaitChange = (change: Promise<void>): Promise<string> => change.then(() => '', messageOf);

/**
 * Created once for the module, so the typed field and the offers share one wrapped object that
 * does not change between renders.
 */
const codes = withCodeReports(cartCodes, 'basket');

/**
 * One row per offer, each with a busy state of its own, so applying one code does not mark the
 * others as busy.
 */
function Offer({ offer: { voucherCode, title } }: { offer: VoucherItem }) {
  const { t } = useTranslation();
  const busyPress = useBusyPress(async () => {
    // A rejected change arrives here as text instead of an exception, so the handler needs no try
    // block and an empty string means that the code was accepted.
    const failure = await awaitChange(codes.addCode(voucherCode));
    // The click is tracked after a success only; a refused code ends in the alert.
    if (failure) AlertHelper.error({ message: failure });
    else RecommendationsService.trackMonetateABTest(PageTypeEvents.VOUCHERS_MODAL_APPLY_NOW_CLICKED);
  });
  return (
    <View style={styles.offer} testID={`offeredCode_${voucherCode}`}>
      <View style={styles.fill}>
        <Text textType="bold">{voucherCode}</Text>
        {title && <Text type="small">{title}</Text>}
      </View>
      <Button
        type="link"
        title={t('common:apply')}
        {...busyPress}
        testIdButton={`btnOffered_${voucherCode}`}
      />
    </View>
  );
}

/** Discount codes: those in use, a field for another one, and those on offer. */
export function CodesSheet({ isOpen, appliedCodes, onClose }: Props) {
  const { t } = useTranslation();
  // While there is no data this is undefined, and the optional chaining below keeps unusedCodes
  // undefined too, which differs from an empty list.
  const offeredCodes = useOptionalData(CmsPageService.getCartVouchers);
  // Codes in use are listed above, with a button to remove them.
  const unusedCodes = offeredCodes?.filter(
    ({ voucherCode }) => !appliedCodes.some(({ id }) => id === voucherCode),
  );
  // The offers section has three cases. Without data it is left out. An empty list from the
  // service shows the heading with the note that there are none. If 2 offers came and both are in
  // use, unusedCodes is empty but offeredCodes is not, so the section is left out rather than
  // claiming that no vouchers exist.
  return (
    <BottomSheetModal
      isModalVisible={isOpen}
      onCloseModal={onClose}
      testID="codesSheet"
      content={
        <ScrollView contentContainerStyle={styles.sheet}>
          <Text role="heading" type="large" textType="bold">
            {t('checkOut:promosAndVouchers')}
          </Text>
          <PromoCode codes={codes} appliedCodes={appliedCodes} awaitChange={awaitChange} />
          {unusedCodes && (unusedCodes.length > 0 || offeredCodes?.length === 0) && (
            <View style={styles.offers}>
              <Text textType="medium">{t('checkOut:availablePromotions')}</Text>
              {unusedCodes.length === 0 && (
                <Text type="small" isQuiet testID="txtNoOffers">
                  {t('checkOut:noVouchersAvailable')}
                </Text>
              )}
              {unusedCodes.map((offer) => (
                <Offer key={offer.voucherCode} offer={offer} />
              ))}
            </View>
          )}
          <Button title={t('common:done')} onPress={onClose} testIdButton="btnCodesDone" />
        </ScrollView>
      }
    />
  );
}

const styles = createStyles(({ colors, layout }) => ({
  sheet: { gap: 20, padding: layout.screenPadding },
  offers: { gap: 10 },
  offer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.gray,
    borderRadius: 8,
  },
  fill: { flex: 1, gap: 2 },
}));
