import { useContext } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { HtmlText } from '@/components/html/HtmlText';
import { Folding } from '@/components/motion/Folding';
import { ConfigHelper } from '@/config/ConfigHelper';
import { CardGreeting } from '@/features/loyalty/onboarding/CardGreeting';
import { TierGreeting } from '@/features/loyalty/onboarding/TierGreeting';
import { UserSelector } from '@/features/session/state/UserSelector';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { OFFER_HEIGHT, OfferStrip } from '../offers/OfferStrip';
import { usePage } from '../renderer/PageContext';
import type { WidgetProps } from '../renderer/Widget';
import { EngineRail } from './EngineRail';
import { NationalAddressBanner } from './NationalAddressBanner';
import { PersonalContext } from './PersonalPage';
import { railNameOf, targetOf } from './targetedRail';

export { LiveChatButton } from '@/features/session/components/LiveChatButton';
export { BuyAgain } from './BuyAgain';
export { PageFoot } from './PageFoot';

/** News of the loyalty programme: the bank's card, or in Hybris the member's new tier where no card is offered. */
export const LoyaltyGreeting = () =>
  ConfigHelper.isNordanCobrandCardEnabled() ? <CardGreeting /> : isHybris && <TierGreeting />;

export function Offers() {
  const { openLink } = usePage();
  const { offers = [] } = useContext(PersonalContext) ?? {};
  return <OfferStrip offers={offers} onPress={openLink} />;
}

/** The offers above pages whose content has no place for them. */
export function HeadOffers() {
  const { offers = [] } = useContext(PersonalContext) ?? {};
  return (
    <Folding isOpen={offers.length > 0} height={OFFER_HEIGHT}>
      <Offers />
    </Folding>
  );
}

export function AddressBanner() {
  const { openLink } = usePage();
  return <NationalAddressBanner banner={useContext(PersonalContext)?.addressBanner} openLink={openLink} />;
}

/** A campaign that is written as markup. */
export function Campaign() {
  const { openLink } = usePage();
  const { html = '' } = useContext(PersonalContext) ?? {};
  if (html === '') return null;
  return (
    <View style={styles.campaign}>
      <HtmlText value={html} onLinkPress={openLink} textStyle={styles.words} testID="htmlStrip" />
    </View>
  );
}

/** The editors' place for recommendations. */
export function TargetedRail({ component, slotId }: WidgetProps) {
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const target = targetOf(component, isSignedIn);
  return target ? <EngineRail name={railNameOf(target.strategy)} slotId={slotId} /> : null;
}

const styles = createStyles(({ colors, layout }) => ({
  campaign: {
    marginTop: 16,
    marginHorizontal: layout.screenPadding,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 8,
    backgroundColor: colors.whiteSmoke,
  },
  words: { textAlign: 'center' },
}));
