/** Possible and finished cancellations and returns of an order's line. */
const EntryCancelReturnStatus = {
  Cancelled: 'C',
  CancelInProgress: 'CI',
  CancelEligible: 'CE',
  Returned: 'R',
  ReturnInProgress: 'RI',
  ReturnEligible: 'RE',
} as const;

const { Cancelled, CancelInProgress, CancelEligible, Returned, ReturnInProgress, ReturnEligible } =
  EntryCancelReturnStatus;
const SHOWN_STATUSES: readonly string[] = [Cancelled, CancelInProgress, Returned, ReturnInProgress];

export const CancelReturnUtils = {
  EntryCancelReturnStatus,
  /** Lines show what was done or requested, not what is only possible. */
  shouldShowStatus: (code = ''): boolean => SHOWN_STATUSES.includes(code),
  isCancellationReturnAllowedFor: (code: string | undefined, mode: 'cancel' | 'return'): boolean =>
    code === (mode === 'cancel' ? CancelEligible : ReturnEligible),
};
