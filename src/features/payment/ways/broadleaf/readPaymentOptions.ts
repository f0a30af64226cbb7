import { ConfigHelper } from '@/config/ConfigHelper';
import { isProviderOff, wayOf } from '@/features/orders/waysToPay';
import { flagOf } from '@/utils/flagOf';
import type { OfferedWay } from '../../checkout/Checkout';

export interface PaymentMethod {
  paymentMethodType: string;
  active: boolean;
}

interface Provider {
  lower_threshold?: number;
  upper_threshold?: number;
  installments_count?: number;
  eligible?: boolean;
}

/** The cart's data about providers of instalments. */
export interface InstalmentInfo {
  tabby?: Provider;
  tamara?: Provider;
}

/** False when the provider is off or refuses the cart, too. */
export const offersInstalments = (
  { eligible, lower_threshold = 0, upper_threshold = 0 }: Provider,
  total: number,
): boolean =>
  flagOf(eligible) !== false &&
  total >= lower_threshold &&
  (upper_threshold === 0 || total <= upper_threshold);

/** All ways to pay that the app knows but the shopper's own money, also those that can't be used. */
export function readPaymentOptions(
  methods: readonly PaymentMethod[],
  total: number,
  info: InstalmentInfo = {},
): OfferedWay[] {
  return methods.flatMap(({ paymentMethodType: code, active }) => {
    const { kind = 'own', provider: providerName } = wayOf(code) ?? {};
    if (kind === 'own' || isProviderOff(providerName)) return [];
    const provider = providerName && (info[providerName] ?? {});
    return {
      code,
      enabled: provider
        ? offersInstalments({ eligible: active, ...provider }, total)
        : flagOf(active) !== false || ConfigHelper.isConceptVoltari(),
      lowerThreshold: provider?.lower_threshold ?? 0,
      threshold: provider?.upper_threshold ?? 0,
      payments: provider?.installments_count,
    };
  });
}
