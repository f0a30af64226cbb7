import { ConfigHelper } from '@/config/ConfigHelper';
import { wayOf } from '@/features/orders/waysToPay';

/** A way to pay as it is offered for a cart. */
export interface PaymentMode {
  code: string;
  enabled: boolean;
  /** Between these an instalment provider takes the order; up to the upper one it can be paid in cash. */
  lowerThreshold: number;
  threshold: number;
  /** In how many payments an instalment provider is paid back, where it says so. */
  payments?: number;
}

export interface PaymentMethod {
  paymentMethodType: string;
  active: boolean;
  paymentMethodGatewayType?: string;
}

interface Provider {
  lower_threshold?: number;
  upper_threshold?: number;
  installments_count?: number;
  eligible?: boolean;
}

/** What the cart says of the instalment providers. */
export interface InstalmentInfo {
  tabby?: Provider;
  tamara?: Provider;
}

/** Whether a provider splits so much. */
export const takes = (
  { eligible = true, lower_threshold = 0, upper_threshold = 0 }: Provider,
  total: number,
): boolean => eligible && total >= lower_threshold && (upper_threshold === 0 || total <= upper_threshold);

/** The ways to pay of the Broadleaf checkout. */
export function getPaymentModes(
  methods: readonly PaymentMethod[],
  total: number,
  info: InstalmentInfo = {},
): PaymentMode[] {
  return methods
    .filter(({ paymentMethodType }) => wayOf(paymentMethodType)?.kind !== 'own')
    .map(({ paymentMethodType: code, active }) => {
      const providerName = wayOf(code)?.provider;
      const provider = providerName && (info[providerName] ?? {});
      return {
        code,
        enabled: provider
          ? takes({ eligible: active, ...provider }, total)
          : active || ConfigHelper.isConceptVoltari(),
        lowerThreshold: provider?.lower_threshold ?? 0,
        threshold: provider?.upper_threshold ?? 0,
        payments: provider?.installments_count,
      };
    });
}
