/** Presses on the way to a membership, for reports. */
export type LinkPress =
  | 'linkAccountWithCard'
  | 'linkAccountWithMobile'
  | 'requestOTP'
  | 'resendOTP'
  | 'verifyOTP'
  | 'claimAccount'
  | 'createAccount'
  | 'tryAnotherNumber'
  | 'tryAnotherCard'
  | 'contactUs'
  | 'help'
  | 'goBack';
