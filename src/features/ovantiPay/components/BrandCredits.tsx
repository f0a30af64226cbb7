import { ScrollView, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { LocaleService } from '@/i18n/LocaleService';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { imageNamed } from '@/theme/images/Images';
import { ImageUtils } from '@/theme/images/ImageUtils';
import { priceText } from '@/utils/priceText';
import type { BrandCredit } from '../models/OvantiPayBalance';

/** Credit that only one of the brands takes. */
export function BrandCredits({ credits }: { credits: readonly BrandCredit[] }) {
  const { t } = useTranslation();
  if (credits.length === 0) return null;
  return (
    <View style={styles.place} testID="brandCredits">
      <Text role="heading" type="medium" textType="bold" style={styles.title}>
        {t('ovantiPayWallet:brandCredits')}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
        {credits.map(({ conceptName, totalAmount, references }) => (
          <View key={conceptName} style={styles.tile}>
            <Picture
              source={imageNamed(
                ImageUtils.getOvantiPayBrandIcon(conceptName.toLowerCase(), LocaleService.current()),
              )}
              resizeMode="contain"
              style={styles.logo}
            />
            <Text textType="bold">{priceText(totalAmount)}</Text>
            <Text type="small" style={styles.quiet}>
              {t('ovantiPayWallet:brandCredit', { count: references.length })}
            </Text>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  place: { gap: 10, paddingTop: 20 },
  title: { paddingHorizontal: layout.screenPadding },
  tiles: { gap: 10, paddingHorizontal: layout.screenPadding },
  tile: { gap: 4, minWidth: 128, padding: 14, borderRadius: 12, backgroundColor: colors.white },
  logo: { width: 72, height: 28 },
  quiet: { color: colors.gray },
}));
