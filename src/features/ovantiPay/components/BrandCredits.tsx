import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { ScrollView } from '@/platform/ScrollView';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { logoFor } from '@/theme/images/logoFor';
import { priceText } from '@/utils/priceText';
import type { BrandCredit } from '../models/OvantiPayBalance';
import { brandNames } from './creditDetails';

interface Props {
  credits: readonly BrandCredit[];
  onExplain: () => void;
  onCreditPress: (credit: BrandCredit) => void;
}

/** Credit that only certain brands take. */
export function BrandCredits({ credits, onExplain, onCreditPress }: Props) {
  const { t } = useTranslation();
  const count = credits.reduce((sum, credit) => sum + credit.count, 0);
  if (count === 0) {
    // Hybris hides the section when there are no such credits.
    if (isHybris) return null;
    return (
      <View style={styles.none} testID="noBrandCredits">
        <Text textType="bold">{`${t('ovantiPayWallet:brandCredits')} (0)`}</Text>
        <View style={styles.line}>
          <Text type="small" isQuiet style={styles.message}>
            {t('ovantiPayWallet:noBrandCreditYet')}
          </Text>
          <Touchable
            aria-label={t('ovantiPayWallet:brandCredits')}
            hitSlop={12}
            onPress={onExplain}
            testID="btnBrandCreditInfo"
          >
            <Picture source={Images.ovantiPayBrandCreditAlert} resizeMode="contain" style={styles.alert} />
          </Touchable>
        </View>
      </View>
    );
  }
  return (
    <View style={styles.place} testID="brandCredits">
      <View style={styles.heading}>
        <Text role="heading" type="medium" textType="bold" style={styles.message}>
          {`${t('ovantiPayWallet:brandCredits')} (${count})`}
        </Text>
        <Button
          type="link"
          size="small"
          title={t('ovantiPayWallet:aboutBrandCredits')}
          onPress={onExplain}
          testIdButton="btnBrandCreditDetails"
        />
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
        {credits.map((credit, at) => {
          const { brands, amount } = credit;
          // The group has brands that the app doesn't know.
          const logo = brands.length === 1 && logoFor(brands[0], 'ovantiPay_');
          return (
            <Touchable
              key={at}
              aria-label={`${brandNames(credit)}, ${priceText(amount)}`}
              onPress={() => onCreditPress(credit)}
              style={styles.tile}
              testID="btnBrandCredit"
            >
              {logo && <Picture source={logo} resizeMode="contain" style={styles.logo} />}
              <Text type="small" textType="bold" numberOfLines={1}>
                {brandNames(credit)}
              </Text>
              <Text textType="bold">{priceText(amount)}</Text>
              <Text type="small" isQuiet>
                {t('ovantiPayWallet:brandCredit', { count: credit.count })}
              </Text>
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  place: { gap: 10, paddingTop: 20 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: layout.screenPadding,
  },
  tiles: { gap: 10, paddingHorizontal: layout.screenPadding },
  tile: {
    gap: 4,
    minWidth: 128,
    maxWidth: 220,
    padding: 14,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  logo: { width: 28, height: 28 },
  none: { gap: 4, paddingTop: 16, paddingHorizontal: layout.screenPadding },
  message: { flexShrink: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  alert: { width: 20, height: 20 },
}));
