/** What can still be done with a line of an order, or has been. */
const EntryCancelReturnStatus = {
  Cancelled: 'C',
  CancelInProgress: 'CI',
  CancelEligible: 'CE',
  Returned: 'R',
  ReturnInProgress: 'RI',
  ReturnEligible: 'RE',
} as const;
type EntryStatus = (typeof EntryCancelReturnStatus)[keyof typeof EntryCancelReturnStatus];

const GiftCardEntryCancelReturnStatus = {
  ActivationFailed: 'ACTIVATION_FAILED',
  Fulfilled: 'FULFILLED',
  InProgress: 'IN_PROGRESS',
} as const;
type GiftCardStatus = (typeof GiftCardEntryCancelReturnStatus)[keyof typeof GiftCardEntryCancelReturnStatus];

const { Cancelled, CancelInProgress, CancelEligible, ReturnEligible } = EntryCancelReturnStatus;
const ENTRY_CODES: readonly string[] = Object.values(EntryCancelReturnStatus);

/** A code that nobody knows says nothing about the line. */
const entryCancelReturnStatus = (code = ''): EntryStatus | undefined =>
  ENTRY_CODES.includes(code) ? (code as EntryStatus) : undefined;

const isCancellationAllowedFor = (code?: string): boolean => code === CancelEligible;
const isReturnAllowedFor = (code?: string): boolean => code === ReturnEligible;

const { ActivationFailed, Fulfilled, InProgress } = GiftCardEntryCancelReturnStatus;
const giftCardEntryCancelReturnStatus = (code?: string): GiftCardStatus =>
  code === ActivationFailed || code === Fulfilled ? code : InProgress;

export const CancelReturnUtils = {
  EntryCancelReturnStatus,
  GiftCardEntryCancelReturnStatus,
  entryCancelReturnStatus,
  /** Gone, or about to be. */
  isCancelled: (code?: string): boolean => code === Cancelled || code === CancelInProgress,
  /** What may still be done is no status to show. */
  shouldShowStatus: (code?: string): boolean =>
    entryCancelReturnStatus(code) !== undefined &&
    !isCancellationAllowedFor(code) &&
    !isReturnAllowedFor(code),
  isCancellationAllowedFor,
  isReturnAllowedFor,
  isCancellationReturnAllowedFor: (code: string | undefined, mode: string): boolean =>
    (mode === 'cancel' && isCancellationAllowedFor(code)) || (mode === 'return' && isReturnAllowedFor(code)),
  giftCardEntryCancelReturnStatus,
  shouldShowGiftCardStatus: (code?: string): boolean => giftCardEntryCancelReturnStatus(code) !== Fulfilled,
};
