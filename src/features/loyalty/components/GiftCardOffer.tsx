import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { PictureNote } from '@/components/text/PictureNote';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { openMenuLink } from '@/navigation/openLink';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

/** Link to the gift cards, also for guests. */
export function GiftCardOffer() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  if (!ConfigHelper.isGiftCardEnabled()) return null;
  return (
    <View style={styles.card} testID="giftCardOffer">
      <PictureNote
        picture={Images.giftCardLogo}
        size={32}
        title={t('giftCard:buyGiftCard')}
        message={t('giftCard:buyGiftCardInfo')}
        style={styles.words}
      />
      <Button
        type="link"
        title={t('giftCard:chooseCard')}
        onPress={() => openMenuLink(ConfigHelper.getGiftCardNavigationData(), navigation)}
        testIdButton="btnBuyGiftCard"
      />
    </View>
  );
}

const styles = createStyles(({ card }) => ({
  card: { ...card, flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
}));
