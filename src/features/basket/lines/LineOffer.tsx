import { View } from 'react-native';
import { LinkText } from '@/components/text/LinkText';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { CartLine } from '@/features/cart/models/CartLine';
import { useTranslation } from '@/i18n/useTranslation';
import { openPageLink } from '@/navigation/openLink';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { offerOf } from './lineFacts';
import { useMarketingMessage } from './rootLines';

/** An offer that the line has, or has nearly: then with a link to products that complete it. */
export function LineOffer({ entry }: { entry: CartLine }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const offer = offerOf(entry, useMarketingMessage(entry));
  if (!offer) return null;
  const { isApplied, text, link } = offer;
  return (
    <View style={[styles.offer, isApplied ? styles.applied : styles.missed]} testID="lineOffer">
      <View style={styles.words}>
        <Text type="small" textType="bold" style={isApplied ? styles.green : styles.orange}>
          {isApplied ? ConfigHelper.getAppliedOffer() : ConfigHelper.getMissedOffer()}
        </Text>
        <Text type="small" testID="lblOffer">
          {text}
        </Text>
      </View>
      {link !== '' && ConfigHelper.isBrowsePromoEnabled() && (
        <LinkText
          type="small"
          textType="bold"
          aria-label={`${t('checkOut:browsePromotion')}, ${text}`}
          onPress={() => openPageLink(link, navigation)}
          style={styles.link}
          testID="btnPromotionButton"
        >
          {t('checkOut:browsePromotion')}
        </LinkText>
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  offer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingStart: 8,
    borderStartWidth: 2,
  },
  applied: { borderColor: colors.green },
  missed: { borderColor: colors.orange },
  words: { flex: 1 },
  green: { color: colors.green },
  orange: { color: colors.orange },
  link: { marginVertical: 0, textDecorationLine: 'underline' },
}));
