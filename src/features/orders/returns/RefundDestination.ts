import { amount, flag, list, model, readModel, text } from '@/models/model';

/** A destination for the refund, with the amounts that are kept. */
export class RefundOption extends model('RefundOption', {
  mode: text(),
  totalRefund: amount(),
  nonRefundablePromoVoucherAmount: amount(),
  /** Missing where the order had no such fee. */
  refundDeliveryCost: amount().orNothing(),
  refundPaymentCost: amount().orNothing(),
  deliveryCost: amount(),
  loyaltyRefundAmount: amount(),
}) {}

/** Destinations that a shopper can choose for a refund. */
export class OrderRefundDestinationDetails extends model('OrderRefundDestinationDetails', {
  /** True for shoppers with a wallet. */
  ovantiUser: flag(),
  /** False where the shop chooses the destination. */
  refundOptionsEnabled: flag(true),
  refundOptions: list(() => RefundOption),
  loyaltyStatus: text(),
}) {}

export const REFUND_TO_WALLET = 'QRT_OVANTI_PAY';
/** Lets the shop choose the destination. */
export const REFUND_ANYWHERE = 'MY_CREDIT';

export const walletOption = ({ refundOptions }: OrderRefundDestinationDetails): RefundOption | undefined =>
  refundOptions.find(({ mode }) => mode === REFUND_TO_WALLET);

/** The first option has the amounts that all have in common. Where the shop lists none, they are unknown. */
export const commonOption = ({ refundOptions: [first] }: OrderRefundDestinationDetails): RefundOption =>
  first ?? readModel(RefundOption, {});

/** Some destinations are possible even when the shop doesn't list them. */
export function optionForMode(mode: string, details: OrderRefundDestinationDetails): RefundOption {
  const { deliveryCost, loyaltyRefundAmount } = commonOption(details);
  return (
    details.refundOptions.find((option) => option.mode === mode) ??
    readModel(RefundOption, { mode, deliveryCost, loyaltyRefundAmount })
  );
}

/** Refund to the original payment method. */
export const sourceOption = ({ refundOptions }: OrderRefundDestinationDetails): RefundOption | undefined =>
  refundOptions.find(({ mode }) => mode !== REFUND_TO_WALLET && mode !== REFUND_ANYWHERE);
