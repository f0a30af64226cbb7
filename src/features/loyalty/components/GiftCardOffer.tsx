import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { NavigationNode } from '@/navigation/NavigationNode';
import { openMenuNode } from '@/navigation/openMenuNode';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

/** Link to the gift cards, also for guests. */
export function GiftCardOffer() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  if (!ConfigHelper.isGiftCardEnabled()) return null;
  return (
    <View style={styles.card} testID="giftCardOffer">
      <Picture source={Images.giftCardLogo} resizeMode="contain" style={styles.sign} />
      <View style={styles.words}>
        <Text textType="bold">{t('giftCard:buyGiftCard')}</Text>
        <Text type="small" style={styles.quiet}>
          {t('giftCard:buyGiftCardInfo')}
        </Text>
      </View>
      <Button
        type="link"
        title={t('giftCard:chooseCard')}
        onPress={() =>
          openMenuNode(
            new NavigationNode(false, 'STATIC', ConfigHelper.getGiftCardNavigationData()),
            navigation,
          )
        }
        testIdButton="btnBuyGiftCard"
      />
    </View>
  );
}

const styles = createStyles(({ card, colors }) => ({
  card: { ...card, flexDirection: 'row', alignItems: 'center', gap: 12 },
  sign: { width: 32, height: 32 },
  words: { flex: 1, gap: 2 },
  quiet: { color: colors.gray },
}));
