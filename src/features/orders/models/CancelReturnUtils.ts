/** What can still be done with a line of an order, or has been. */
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
  /** What may still be done is no status to show, and a code that nobody knows says nothing. */
  shouldShowStatus: (code = ''): boolean => SHOWN.includes(code),
  isCancellationReturnAllowedFor: (code: string | undefined, mode: 'cancel' | 'return'): boolean =>
    code === (mode === 'cancel' ? CancelEligible : ReturnEligible),
};
