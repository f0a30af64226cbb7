import { flag, list, model, number, readModel, text } from '@/models/model';

/** A place where the money can go, and what does not come back with it. */
export class RefundOption extends model('RefundOption', {
  mode: text(),
  totalRefund: number(),
  nonRefundablePromoVoucherAmount: number(),
  /** Nothing where the order had no such fee. */
  refundDeliveryCost: number().orNothing(),
  refundPaymentCost: number().orNothing(),
  deliveryCost: number(),
  loyaltyRefundAmount: number(),
  pgRefundAmount: number(),
}) {}

/** What a shopper can choose from before a return. */
export class OrderRefundDestinationDetails extends model('OrderRefundDestinationDetails', {
  refundOptionsEnabled: flag(),
  /** Has a wallet already. */
  ovantiUser: flag(),
  currency: text(),
  refundOptions: list(() => RefundOption),
  loyaltyStatus: text(),
}) {}

export const REFUND_TO_WALLET = 'QRT_OVANTI_PAY';
/** Wherever the shop thinks best. */
export const REFUND_ANYWHERE = 'MY_CREDIT';

export const walletOption = ({ refundOptions }: OrderRefundDestinationDetails): RefundOption | undefined =>
  refundOptions.find(({ mode }) => mode === REFUND_TO_WALLET);

/** Some places may be chosen also where the shop has not named them. */
export function optionTo(mode: string, { refundOptions }: OrderRefundDestinationDetails): RefundOption {
  const [{ deliveryCost, loyaltyRefundAmount }] = refundOptions;
  return (
    refundOptions.find((option) => option.mode === mode) ??
    readModel(RefundOption, { mode, deliveryCost, loyaltyRefundAmount })
  );
}

/** The way the money came. */
export const sourceOption = ({ refundOptions }: OrderRefundDestinationDetails): RefundOption | undefined =>
  refundOptions.find(({ mode }) => mode !== REFUND_TO_WALLET && mode !== REFUND_ANYWHERE);
