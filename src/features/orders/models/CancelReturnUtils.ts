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
const SHOWN: readonly string[] = [Cancelled, CancelInProgress, Returned, ReturnInProgress];

export const CancelReturnUtils = {
  EntryCancelReturnStatus,
  /** Only finished steps are a status to show. Unknown codes show nothing. */
  shouldShowStatus: (code = ''): boolean => SHOWN.includes(code),
  isCancellationReturnAllowedFor: (code: string | undefined, mode: 'cancel' | 'return'): boolean =>
    code === (mode === 'cancel' ? CancelEligible : ReturnEligible),
};
