/** What a shopper does on the way to a membership. */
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
