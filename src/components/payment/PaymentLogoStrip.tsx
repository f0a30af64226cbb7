import { ConfigHelper } from '@/config/ConfigHelper';
import type { CountryCode } from '@/config/countries';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { type ImageName, Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';

function stripOfEmirates(): 'paymentUAE' | 'paymentDefault' | 'paymentDefaultIos' {
  if (!isHybris) return 'paymentUAE';
  if (PlatformUtils.isIOS()) return 'paymentDefaultIos';
  return I18nService.isRTL ? 'paymentUAE' : 'paymentDefault';
}

/** Pictures with a country's ways to pay in one row. */
const stripNames = () =>
  ({
    ae: stripOfEmirates(),
    bh: 'paymentDefault',
    eg: 'paymentDefault',
    in: 'paymentIN',
    kw: 'paymentKw',
    om: 'paymentDefault',
    qa: I18nService.isRTL ? 'paymentQAAR' : 'paymentQAEN',
    sa: PlatformUtils.isIOS() ? 'paymentKSAIos' : 'paymentKSA',
  }) as const satisfies Record<CountryCode, string>;

/** The logos of the accepted ways to pay. Only India's picture has no variant without cash. */
function paymentStrip(isWithoutCash: boolean) {
  const name = stripNames()[ConfigHelper.getCountryCode()];
  const picture: ImageName = isWithoutCash && name !== 'paymentIN' ? `${name}Dropship` : name;
  return Images[picture];
}

const HEIGHT = 28;
/** Width of a remote picture, whose size is unknown. */
const USUAL_WIDTH = 300;

interface Props {
  /** Leaves out cash, for goods that their vendors send. */
  isWithoutCash?: boolean;
}

/** Logos of the accepted ways to pay. */
export function PaymentLogoStrip({ isWithoutCash = false }: Props) {
  const { t } = useTranslation();
  const remote = ConfigHelper.getPaymentLogo(isWithoutCash ? 'stripWithoutCash' : 'strip');
  const strip = paymentStrip(isWithoutCash);
  const width = remote ? USUAL_WIDTH : (strip.width / strip.height) * HEIGHT;
  return (
    <Picture
      source={remote ? { uri: remote } : strip}
      resizeMode="contain"
      aria-label={t('checkOut:waysYouPay')}
      style={{ width: Math.min(theme.viewport.width - 32, width), height: HEIGHT }}
      testID="imgPaymentLogo"
    />
  );
}
