import { ConfigHelper } from '@/config/ConfigHelper';
import type { CountryCode } from '@/config/countries';
import { I18nService } from '@/i18n/I18nService';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { type ImageName, Images } from '@/theme/images/Images';
import type { Picture } from '@/theme/images/Picture';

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
export function paymentStrip(isWithoutCash: boolean): Picture {
  const name = stripNames()[ConfigHelper.getCountryCode()];
  const picture: ImageName = isWithoutCash && name !== 'paymentIN' ? `${name}Dropship` : name;
  return Images[picture];
}
