/** States of a verification. */
export const MobileNumberViewMode = {
  /** Enter or confirm the number. */
  CONFIRM_MOBILE: 'CONFIRM_MOBILE',
  /** Type the code that was sent to it. */
  VERIFY_MOBILE: 'VERIFY_MOBILE',
  /** The number belongs to another account. */
  MOBILE_IN_USE: 'MOBILE_IN_USE',
  /** Type the code that confirms this phone. */
  VERIFY_DEVICE: 'VERIFY_DEVICE',
} as const;
export type NumberViewMode = (typeof MobileNumberViewMode)[keyof typeof MobileNumberViewMode];
