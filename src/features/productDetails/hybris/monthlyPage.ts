import { ConfigHelper } from '@/config/ConfigHelper';
import { LocaleService } from '@/i18n/LocaleService';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { groupThousands } from '@/utils/money';

/** Countries with monthly payments by card, and the page that explains them. */
const MONTHLY: Partial<Record<string, 'plans' | 'cards'>> = { ae: 'plans', sa: 'plans', in: 'cards' };

export const monthlyPaymentKind = () => MONTHLY[LocaleService.current().country];

/** Opens the explanation of monthly payments, which are offered from the price `threshold` on. */
export const openMonthlyPaymentPage = (navigation: AppNavigation, threshold: number): void =>
  monthlyPaymentKind() === 'cards'
    ? navigation.navigate('PDPCreditCardInfo')
    : navigation.navigate('emiDetail', {
        threshold: groupThousands(String(threshold)),
        currency: ConfigHelper.getLocalisedCurrencyCode(),
      });
