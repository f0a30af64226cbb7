/** What was done with the pieces of an order's line, or what can be done. */
export const lineStatus = {
  Cancelled: 'C',
  CancelInProgress: 'CI',
  CancelEligible: 'CE',
  Returned: 'R',
  ReturnInProgress: 'RI',
  ReturnEligible: 'RE',
  /** The e-mail with gift cards could not be delivered. */
  MailLost: 'ACTIVATION_FAILED',
} as const;
