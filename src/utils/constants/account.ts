/** What the back end answers when a one-time password is asked for or checked. */
export const OtpStatus = {
  CONFIRMED: 'CONFIRMED',
  DEVICE_ID_VERIFIED: 'DEVICE_ID_VERIFIED',
  MOBILE_NUMBER_ALREADY_USED: 'MOBILE_NUMBER_ALREADY_USED',
  OTP_EXPIRED: 'OTP_EXPIRED',
  OTP_SENT: 'OTP_SENT',
  RESEND_LIMIT_EXCEEDED: 'RESEND_LIMIT_EXCEEDED',
  VERIFICATION_LIMIT_EXCEEDED: 'VERIFICATION_LIMIT_EXCEEDED',
  WRONG_OTP: 'WRONG_OTP_FOR_MOBILE_NUMBER_VERIFICATION',
  COD_ALREADY_CONFIRMED: 'COD_ALREADY_CONFIRMED',
  COD_CONFIRMED: 'COD_CONFIRMED',
  COD_DISABLE: 'COD_DISABLE',
  COD_OTP_EXPIRED: 'COD_OTP_EXPIRED',
  COD_OTP_SENT: 'COD_OTP_SENT',
  COD_RESEND_LIMIT_EXCEEDED: 'COD_RESEND_LIMIT_EXCEEDED',
  COD_VERIFICATION_LIMIT_EXCEEDED: 'COD_VERIFICATION_LIMIT_EXCEEDED',
  COD_VERIFIED: 'COD_VERIFIED',
  COD_WRONG_OTP: 'COD_WRONG_OTP',
  EWALLET_OTP_SENT: 'EWALLET_OTP_SENT',
  EWALLET_OTP_CONFIRMED_ON_VALIDATION_ORDER: 'EWALLET_OTP_CONFIRMED_ON_VALIDATION_ORDER',
  EWALLET_OTP_REQUEST_LIMIT_EXCEEDED: 'EWALLET_OTP_REQUEST_LIMIT_EXCEEDED',
  EWALLET_OTP_VERIFY_LIMIT_EXCEEDED: 'EWALLET_OTP_VERIFY_LIMIT_EXCEEDED',
} as const;

/** Presses that the loyalty views report, and the codes by which the programme knows cards and e-mail. */
export const LoyalTyConstants = {
  ClaimAccount: 'claimAccount',
  ContactUs: 'contactUs',
  CreateAccount: 'createAccount',
  GoBack: 'goBack',
  Help: 'help',
  LinkWithCard: 'linkAccountWithCard',
  LinkWithMobile: 'linkAccountWithMobile',
  RequestOTP: 'requestOTP',
  ResendOTP: 'resendOTP',
  TryAnotherNumber: 'tryAnotherNumber',
  Card: 'CARD',
  CardNumber: 'CN',
  Email: 'EMAIL',
} as const;

export const PostHogEventSubType = { account: 'account' } as const;

/** The pop-up that offers the co-branded card. */
export const CbccConstants = { close: 'close', know_More: 'know_more', partner_name: 'nordan' } as const;

/** Months of store-credit history that the shopper can choose from. */
export const CreditHistory = { month: 1, quarter: 3, halfYear: 6, year: 12 } as const;
