/*
 * Stacks the messages above the products and decides which of them may appear together. The sale
 * and fast delivery come from props, while the offer and the shop's message are read from the
 * store. The shopper's offer gives way to the fast delivery banner and to a running sale; the
 * shop's message is independent of the others.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import type { CountdownTimer } from '@/components/media/useCountdown';
import { isLive } from '@/components/media/useCountdown';
import { ConfigHelper } from '@/config/ConfigHelper';
import { offerOf } from '@/features/content/offers/Offer';
import { OfferStrip } from '@/features/content/offers/OfferStrip';
import { PageMessage, pageMessageOf } from '@/features/content/offers/PageMessage';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { I18nService } from '@/i18n/I18nService';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { FlashSaleStrip } from '../components/FlashSaleStrip';

interface Props {
  flashSaleTitle?: string;
  timer?: CountdownTimer;
  /** Set when some of the products can be delivered today. */
  hasFastDelivery: boolean;
  /**
   * Gets the links of both the offer and the shop's message.
   */
  onLinkPress: (url: string) => void;
}

/** Messages above a listing: a sale, fast delivery, an offer for this shopper, the shop's message. */
export function ListingStrips({ flashSaleTitle = '', timer, hasFastDelivery, onLinkPress }: Props) {
  const offer = offerOf(useSelector(ExperimentSelector.listingOffer) ?? {});
  // Selects a boolean rather than the message, so this component renders again only when a message
  // appears or goes away.
  const isMessage = useSelector((state: RootState) => pageMessageOf(state, 'plp') !== undefined);
  const isExpress = ConfigHelper.isExpressBannerEnabled() && hasFastDelivery;
  // A timer that has run out no longer holds back the offer.
  const isSale = timer !== undefined && isLive(timer);
  // Returning nothing also avoids the bottom padding, which would otherwise leave a gap above the
  // products.
  if (!flashSaleTitle && !isExpress && !offer && !isMessage) return null;
  return (
    <View style={styles.strips}>
      <FlashSaleStrip title={flashSaleTitle} timer={timer} />
      {isExpress && (
        <Picture
          source={I18nService.select({
            ltr: Images.plpStripBannerExpressEn,
            rtl: Images.plpStripBannerExpressAr,
          })}
          style={styles.express}
          testID="expressBanner"
        />
      )}
      {offer && !isExpress && !isSale && <OfferStrip offers={[offer]} onPress={onLinkPress} />}
      <PageMessage page="plp" onLinkPress={onLinkPress} />
    </View>
  );
}

/**
 * The ratio sets the banner's height from its width: 40 on a screen 375 wide, 80 on one 750 wide.
 */
const styles = createStyles(() => ({
  strips: { paddingBottom: 12 },
  express: { width: '100%', aspectRatio: 375 / 40 },
}));
