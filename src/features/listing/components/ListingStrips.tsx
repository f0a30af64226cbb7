/*
 * Stacks the strips above a listing: the sale, a banner for fast delivery, an offer and an
 * editable message. Each has its own condition, made from props, shop settings and the store. The
 * offer gives way to the banner and to a running sale, while the message can stand beside any of
 * them. Links in the offer and the message both leave through `onLinkPress`.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import type { CountdownTimer } from '@/components/media/useCountdown';
import { isLive } from '@/components/media/useCountdown';
import { EmptySlot } from '@/components/state/EmptySlot';
import { ConfigHelper } from '@/config/ConfigHelper';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import { offerOf } from '@/features/home/offers/Offer';
import { OfferStrip } from '@/features/home/offers/OfferStrip';
import { HomeSelector } from '@/features/home/state/HomeSelector';
import { I18nService } from '@/i18n/I18nService';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { FlashSaleStrip } from './FlashSaleStrip';

interface Props {
  flashSaleTitle?: string;
  timer?: CountdownTimer;
  /** Some of the products come today. */
  hasFastDelivery: boolean;
  onLinkPress: (url: string) => void;
}

interface Message {
  /**
   * The one required field. Link and colours may be missing and are passed on as they are.
   */
  text: string;
  linkName?: string;
  linkUrl?: string;
  color?: string;
  linkColor?: string;
  backgroundColor?: string;
}

/**
 * Kept outside the component, so `useSelector` gets the same function on each render.
 */
const messageOf = (state: RootState) => HomeSelector.emptySlotMessages(state, 'plp') as Message | undefined;

/**
 * Scales the banner with the screen at 40 to 375. A width of 375 gives 40, and 390 gives 41.6,
 * rounded to 42. It is a function so the width is read at each render, not once at load.
 */
const expressHeight = () => Math.round((theme.viewport.width * 40) / 375);

/** What the shop has to say above a listing: a sale, how soon things come, an offer for this shopper, a message. */
export function ListingStrips({ flashSaleTitle = '', timer, hasFastDelivery, onLinkPress }: Props) {
  const settings = useSelector(RecommendationSelector.listingOffer);
  const message = useSelector(messageOf);
  // Turns an offer that may be missing into a list: none gives an empty list, so the length can be
  // checked below and the strip gets an array either way.
  const offers = useMemo(() => [offerOf(settings ?? {})].flatMap((offer) => offer ?? []), [settings]);
  // Needs both the shop's setting and products that come fast. When true, it takes the place of
  // the offers.
  const isExpress = ConfigHelper.isExpressBannerEnabled() && hasFastDelivery;
  // Checked at render, so once the sale is over the next render lets the offers in again.
  const isSale = timer !== undefined && isLive(timer);
  const isMessage = message !== undefined && ConfigHelper.shouldShowEmptySlotPLPPage();
  // Returning null, rather than an empty container, keeps the 12 of bottom padding from leaving a
  // gap above the products.
  if (!flashSaleTitle && !isExpress && offers.length === 0 && !isMessage) return null;
  return (
    <View style={styles.strips}>
      <FlashSaleStrip title={flashSaleTitle} timer={timer} />
      {isExpress && (
        <Picture
          source={I18nService.select({
            ltr: Images.plpStripBannerExpressEn,
            rtl: Images.plpStripBannerExpressAr,
          })}
          style={{ width: theme.viewport.width, height: expressHeight() }}
          testID="expressBanner"
        />
      )}
      {!isExpress && !isSale && <OfferStrip offers={offers} onPress={onLinkPress} />}
      {isMessage && (
        <EmptySlot
          stripContent={message.text}
          linkInfo={message.linkName}
          linkUrl={message.linkUrl}
          fontColor={message.color}
          linkColor={message.linkColor}
          backgroundColorString={message.backgroundColor}
          onLinkPress={onLinkPress}
        />
      )}
    </View>
  );
}

const styles = createStyles(() => ({ strips: { paddingBottom: 12 } }));
