import type { TextStyle } from 'react-native';
import { isDovrin } from '@/config/conceptThemes';
import { I18nService } from '@/i18n/I18nService';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';

type FontStyle = Readonly<Pick<TextStyle, 'fontFamily' | 'fontWeight'>>;

const lato = {
  regular: 'Lato-Regular',
  medium: 'Lato-Medium',
  bold: 'Lato-Bold',
};

const inter: typeof lato = {
  regular: 'Inter18pt-Regular',
  medium: 'Inter18pt-Bold',
  bold: 'Inter18pt-Bold',
};

/** iOS knows the regular face by its family's name alone. */
const notoKufi = () => ({
  regular: PlatformUtils.isIOS() ? 'NotoKufiArabic' : 'NotoKufiArabic-Regular',
  bold: 'NotoKufiArabic-Bold',
});

export function buildFont() {
  const english = isHybris && isDovrin() ? inter : lato;
  const arabic = notoKufi();
  // Arabic has no medium face. An iPhone would take the bold one for it, others take the regular one.
  const fontStyle: Readonly<Record<'regular' | 'medium' | 'bold', FontStyle>> = Object.freeze(
    I18nService.isRTL
      ? {
          regular: { fontFamily: arabic.regular },
          medium: { fontFamily: arabic.regular, fontWeight: PlatformUtils.isIOS() ? '400' : '500' },
          bold: { fontFamily: arabic.bold },
        }
      : {
          regular: { fontFamily: english.regular },
          medium: { fontFamily: english.medium },
          bold: { fontFamily: english.bold },
        },
  );
  return { fontFamilies: { english, arabic }, fontStyle };
}
