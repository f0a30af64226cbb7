import { View } from 'react-native';
import { LinkText } from '@/components/text/LinkText';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import type { PotentialPromotion } from '@/models/PotentialPromotion';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

interface Props {
  offers: readonly PotentialPromotion[];
  /** Opens the other products of an offer. */
  onPress: (address: string) => void;
}

/** Offers that an article could get, one below the other. */
export function OfferRows({ offers, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.offers}>
      {offers.map(({ code, title, browseUrl }) => (
        <View key={code} style={styles.offer}>
          <Picture source={Images.promotionFlag} resizeMode="contain" style={styles.icon} />
          <Text textType="bold" style={styles.words}>
            {title}
          </Text>
          {browseUrl !== '' && (
            <LinkText
              type="small"
              onPress={() => onPress(browseUrl)}
              style={styles.link}
              testID={`btnPromotion_${code}`}
            >
              {t('discovery:seeOffer')}
            </LinkText>
          )}
        </View>
      ))}
    </View>
  );
}

const styles = createStyles(() => ({
  offers: { gap: 8 },
  offer: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, height: 20 },
  words: { flex: 1 },
  link: { textDecorationLine: 'underline', marginVertical: -7 },
}));
