/** Reported presses while a membership is linked or created. */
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
