/*
 * Shows a bordered badge with a logo and a ticker that holds the lower member price and the saving
 * against the normal price. Everything comes from the two prices of the product, and the badge is
 * null when the platform, the setting or the prices rule it out.
 */
import { Text } from '@/components/text/Text';
import { VerticalTextTicker } from '@/components/text/VerticalTextTicker';
import { ReadAsOne } from '@/components/wrappers/ReadAsOne';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import type { SearchProduct } from '@/models/SearchProduct';
import { Picture } from '@/platform/Picture';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { priceText } from '@/utils/priceText';

/** The price for members of the paid programme, where it is lower. */
export function CrestleBadge({ product }: { product: SearchProduct }) {
  const { t } = useTranslation();
  const { employeePrice, price } = product;
  // Equal prices give no badge, so the saving further down is always above zero: 50 and 40 show a
  // saving of 10, while 50 and 50 show nothing. This return has to stay below the hook, because
  // React needs the same hooks in each render.
  if (isHybris || !ConfigHelper.isCrestleEnabled() || employeePrice <= 0 || employeePrice >= price)
    return null;
  // Formatted once, so the spoken label and the visible price can't differ.
  const text = priceText(employeePrice);
  return (
    <ReadAsOne role="img" aria-label={t('discovery:memberPrice', { price: text })} style={styles.badge}>
      <Picture
        source={Images.crestlePriceLogo}
        resizeMode="contain"
        style={styles.logo}
        testID="imgCrestleLogo"
      />
      <VerticalTextTicker
        primaryContent={
          <Text type="small" textType="bold" testID="lblCrestleBadgePrice">
            {text}
          </Text>
        }
        secondaryContent={
          <Text type="small" numberOfLines={1}>
            {t('discovery:saveAmount', { amount: priceText(price - employeePrice) })}
          </Text>
        }
      />
    </ReadAsOne>
  );
}

/**
 * The badge is as wide as its content, up to the width of its parent, and the wrap lets the ticker
 * move below the logo on a narrow tile.
 */
const styles = createStyles(({ colors }) => ({
  badge: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    columnGap: 6,
    marginTop: 4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.lightestGray,
    backgroundColor: colors.white,
  },
  logo: { width: 55, height: 16 },
}));
