import { amount, flag, list, model, readModel, text } from '@/models/model';
import { isCashWay, refundLabel } from '../waysToPay';

/** A destination for the refund, with the amounts that are kept. */
export class RefundOption extends model('RefundOption', {
  mode: text(),
  totalRefund: amount().orNothing(),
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
  /** Code of the way that paid the order. The service doesn't repeat it. */
  paidBy: text(),
}) {}

/** The app's own word for the wallet. */
export const REFUND_TO_WALLET = 'QRT_OVANTI_PAY';
/** Lets the shop choose the destination. */
export const REFUND_ANYWHERE = 'MY_CREDIT';

/** Shops have words of their own for the shopper's wallet. Other companies' wallets only get back what they paid. */
export const walletOption = ({ refundOptions, paidBy }: OrderRefundDestinationDetails) =>
  refundOptions.find(({ mode }) => /ovanti/i.test(mode) || (/wallet/i.test(mode) && mode !== paidBy));

/** The first option has the amounts that all have in common. Where the shop lists none, they are unknown. */
export const commonOption = ({ refundOptions: [first] }: OrderRefundDestinationDetails): RefundOption =>
  first ?? readModel(RefundOption, {});

/** Some destinations are possible even when the shop doesn't list them. */
export function optionForMode(mode: string, details: OrderRefundDestinationDetails): RefundOption {
  const { deliveryCost, loyaltyRefundAmount } = commonOption(details);
  const option =
    mode === REFUND_TO_WALLET
      ? walletOption(details)
      : details.refundOptions.find((one) => one.mode === mode);
  return option ?? readModel(RefundOption, { mode, deliveryCost, loyaltyRefundAmount });
}

/** Refund to the way that paid the order. Cash has none. */
export function sourceOption(details: OrderRefundDestinationDetails): RefundOption | undefined {
  const { refundOptions, paidBy } = details;
  // An answer without destinations doesn't take away the usual one.
  if (refundOptions.length === 0 && paidBy !== REFUND_ANYWHERE && refundLabel(paidBy))
    return optionForMode(paidBy, details);
  const wallet = walletOption(details);
  const options = refundOptions.filter(
    (option) => option !== wallet && option.mode !== '' && option.mode !== REFUND_ANYWHERE,
  );
  return (
    options.find(({ mode }) => mode === paidBy) ??
    options.find(({ mode }) => refundLabel(mode)) ??
    (isCashWay(paidBy) ? undefined : options[0])
  );
}
