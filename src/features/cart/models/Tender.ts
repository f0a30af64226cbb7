/** What lowers the amount that is left to pay: money that the shopper has here, in one form or another. */
export interface Tender {
  kind: 'giftCard' | 'wallet' | 'credit' | 'points' | 'voucher' | 'creditVoucher';
  amount: number;
  /** By which it is taken back: a gift card's number or id, a voucher's code, an account. */
  id?: string;
  /** As the shopper knows it. */
  name?: string;
}
