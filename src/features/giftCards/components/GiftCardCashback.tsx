/*
 * Provides two cashback notices for the gift card purchase. One lists offer texts that its parent
 * passes in, the other shows the total cashback from the store. Both render nothing when there is
 * nothing to tell, and both add a note for shoppers who are not logged in.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { priceText } from '@/utils/priceText';
import { GiftCardSelector } from '../state/GiftCardSelector';

/** Cashback offers for gift cards. */
export function GiftCardCashbackPromotionBanner({ promotions }: { promotions: readonly string[] }) {
  const { t } = useTranslation();
  const isGuest = !useSelector(UserSelector.isUserLoggedIn);
  // A single offer stands as plain text; from two on, each line begins with a bullet. The text is
  // also the React key of its line, so the texts are expected to differ.
  const bullet = promotions.length > 1 ? '• ' : '';
  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // each render, also when the list goes from empty to filled.
  if (promotions.length === 0) return null;
  return (
    <View style={styles.banner} testID="cashbackOffers">
      <View style={styles.row}>
        <Picture source={Images.cashbackPromo} style={styles.sign} />
        <Text textType="bold">{t('ovantiPayWallet:promotionOffer')}</Text>
      </View>
      {isGuest && <Text type="small">{t('ovantiPayWallet:basketCbBannerGuestUser')}</Text>}
      {promotions.map((description) => (
        <Text key={description} type="small">
          {bullet + description}
        </Text>
      ))}
    </View>
  );
}

/** Cashback for the chosen cards. */
export function GiftCardCashbackAmountBanner() {
  const { t } = useTranslation();
  const isGuest = !useSelector(UserSelector.isUserLoggedIn);
  const cashback = useSelector(GiftCardSelector.giftCardTotalCashback);
  // Decides the closing text together with isGuest: guests and shoppers with a linked wallet get
  // cashbackWillBeCredit, and only a logged-in shopper without a wallet gets
  // cashbackUnlinkedGiftCard.
  const hasWallet = useSelector(GiftCardSelector.hasLinkedWallet);
  if (cashback === 0) return null;
  return (
    <Card testID="cashbackAmount">
      <View style={styles.row}>
        <Picture source={Images.cashbackPromo} style={styles.sign} />
        <Text style={styles.name}>{t('ovantiPayWallet:cashbackAmount')}</Text>
        <Text textType="bold">{priceText(cashback)}</Text>
      </View>
      {isGuest && <Text type="small">{t('ovantiPayWallet:basketCbBannerGuestUser')}</Text>}
      <Text type="small" isQuiet>
        {t(`ovantiPayWallet:${isGuest || hasWallet ? 'cashbackWillBeCredit' : 'cashbackUnlinkedGiftCard'}`)}
      </Text>
    </Card>
  );
}

const styles = createStyles(({ colors }) => ({
  banner: { gap: 4, padding: 12, borderRadius: 8, backgroundColor: colors.whiteSmoke },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  sign: { width: 16, height: 16 },
  name: { flex: 1 },
}));
