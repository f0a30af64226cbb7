import { View } from 'react-native';
import { WasPrice } from '@/components/product/WasPrice';
import { Text } from '@/components/text/Text';
import { beginChoice } from '@/features/product/broadleaf/variants/variantChoice';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';
import { picturesOf, pricesOf } from '../choiceFacts';
import type { PageFacts } from '../pageFacts';

export const hasGift = ({ side: { gifts } }: PageFacts): boolean => gifts.length > 0;

/** The free gift with the chosen article. */
export function Gift({ side: { gifts } }: PageFacts) {
  const { t } = useTranslation();
  return (
    <View style={styles.gifts} testID="freeGift">
      <Text role="heading" textType="bold">
        {t('discovery:freeGift')}
      </Text>
      {gifts.map((gift) => {
        const choice = beginChoice(gift);
        const [picture] = picturesOf(choice, false);
        const { price } = pricesOf(choice);
        return (
          <View key={gift.id} style={styles.gift}>
            <Picture source={picture?.url} style={styles.picture} />
            <View style={styles.words}>
              <Text numberOfLines={2}>{gift.name}</Text>
              <View style={styles.prices}>
                <Text type="small" textType="bold" style={styles.free}>
                  {t('discovery:freeOfCharge')}
                </Text>
                {price > 0 && <WasPrice price={price}>{priceText(price)}</WasPrice>}
              </View>
            </View>
          </View>
        );
      })}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  gifts: { gap: 8 },
  gift: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 8,
    borderRadius: 8,
    backgroundColor: colors.snow,
  },
  picture: { width: 56, height: 56, borderRadius: 6, backgroundColor: colors.whiteSmoke },
  words: { flex: 1, gap: 2 },
  prices: { flexDirection: 'row', gap: 8 },
  free: { color: colors.green },
}));
