/** The session of a guest who needs no token yet. */
export const GUEST = { access_token: '', user_type: 'guest' } as const;

/** Purposes of a one-time code. */
export const OtpOriginSource = {
  SIGN_IN: 'SIGN_IN',
  SIGN_UP: 'SIGN_UP',
  SIGN_UP_GUEST: 'SIGN_UP_GUEST',
  PROFILE: 'PROFILE',
  ORDER_CONFIRMATION: 'ORDER_CONFIRMATION',
  OTHER: 'OTHER',
} as const;
export type OtpOrigin = (typeof OtpOriginSource)[keyof typeof OtpOriginSource];

/** Places from which the sign-in or sign-up screen opens. */
export type LoginOrigin =
  | 'BASKET'
  | 'FAVOURITES'
  | 'GIFT_CARD'
  | 'HOME'
  | 'MY_ACCOUNT'
  | 'MY_ACCOUNT_MENU'
  | 'ORDER_CONFIRMATION'
  | 'OVANTI_TOUCHPOINT'
  | 'OTHER';
