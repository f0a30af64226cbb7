import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { LinkText } from '@/components/text/LinkText';
import { ConfigHelper } from '@/config/ConfigHelper';
import { LocaleService } from '@/i18n/LocaleService';
import { useTranslation } from '@/i18n/useTranslation';
import { RouteNames } from '@/navigation/RouteNames';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';
import { StringUtils } from '@/utils/StringUtils';
import type { PageFacts } from '../pageFacts';
import { WaysToPay } from '../WaysToPay';

/** Where banks let their cards pay month by month, and what explains it. */
const MONTHLY: Partial<Record<string, 'plans' | 'cards'>> = { ae: 'plans', sa: 'plans', in: 'cards' };

/** At once, month by month, and with what. */
export function WaysToBuy({ page, product, variant, navigation }: PageFacts) {
  const { t } = useTranslation();
  const { emiThreshold } = variant.emiData;
  const kind = MONTHLY[LocaleService.current().country];
  const openMonthly = () =>
    kind === 'cards'
      ? navigation.navigate(RouteNames.PDPCreditCardInfo)
      : navigation.navigate(RouteNames.emiDetail, {
          threshold: StringUtils.numberWithCommas(emiThreshold),
          currency: ConfigHelper.getLocalisedCurrencyCode(),
        });
  return (
    <View style={styles.block}>
      <Button
        type="ghost"
        title={t('common:buyNow')}
        viewClassName="checkout:ctaGhost"
        textClassName="checkout:ctaText"
        disabled={page.isBusy}
        onPress={page.onBuyNowPress}
        testIdButton="btnBuyNow"
        testIdTitle="txtBuyNow"
      />
      <View style={styles.pay}>
        <WaysToPay isDropShip={product.isDropShip} />
        {kind && (
          <LinkText type="small" onPress={openMonthly} style={styles.link} testID="btnInstalments">
            {t(kind === 'cards' ? 'discovery:creditCardInfo' : 'discovery:emiText', {
              threshold: priceText(emiThreshold),
            })}
          </LinkText>
        )}
      </View>
    </View>
  );
}

const styles = createStyles(() => ({
  block: { gap: 20 },
  pay: { gap: 8, alignItems: 'flex-start' },
  link: { textDecorationLine: 'underline', marginVertical: -5 },
}));
