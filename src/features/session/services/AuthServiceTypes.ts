import type { Profile } from '@/features/account/models/Profile';
import type { TokenRecord } from '@/storage/tokenStorage';
import type { RequestResult } from '@/store/request';
import type { OtpOrigin } from '../AuthConstants';
import type { ContinueSession } from '../state/UserActions';

export interface Registration {
  fullName: string;
  email: string;
  password: string;
  /** The number without its dialling code; left out where it isn't asked for. */
  mobileNumber?: string;
  /** The code that confirmed the number. */
  otp?: string;
  dateOfBirthDay?: string;
  dateOfBirthMonth?: string;
  /** Missing where nobody was asked. */
  receiveNewsletter?: boolean;
  dataProcessingConsent?: boolean;
  /**
   * Links the membership that was found for the number, in place of a new one. Missing if nobody has looked for one: at
   * Hybris, the shopper then joins later.
   */
  linksFoundAccount?: boolean;
  /** An order that was placed as a guest. */
  orderCode?: string;
  isFromBasket?: boolean;
}

export interface CodeRequest {
  /** The number with or without its dialling code. */
  mobileNumber: string;
  purpose: OtpOrigin;
  /** The shopper wants a code although another account has the number. */
  isAffirmed?: boolean;
  /** The right code was entered, but the back end told only then that another account has the number. */
  isProven?: boolean;
  /** Confirms a phone, not a number. */
  isForDevice?: boolean;
  /** Confirms an order that is paid on delivery. The token opens a guest's. */
  order?: { orderId: string; guestToken?: string };
  /** Data for the back end's gift-card calls. */
  giftCard?: { isSignedIn: boolean };
}

/** A refused code is an answer too: its status, one of `OtpStatus`, says why. */
export interface CodeResult {
  status: string;
  resendExpiryCounterInSeconds?: number;
  errorDetail?: string;
  loyaltyUpdate?: boolean;
  loyaltyAccountInfo?: { accountEnquiryStatus: string; mobileNumber: string; displayName: string };
}

export type EntryOptions = Pick<ContinueSession, 'basketLogin' | 'initialLaunch'>;

/**
 * Signs shoppers in and out at either back end. Calls that return a token sign the shopper in; `enter` then loads the
 * shopper's data.
 */
export interface AuthService {
  /**
   * Restores the last run's session, or begins one as a guest. A session that can't be checked stays for the next
   * try; a refused one ends.
   */
  restore(): Promise<RequestResult>;
  signInWithPassword(username: string, password: string): Promise<TokenRecord>;
  signInWithFacebook(): Promise<TokenRecord>;
  signInWithApple(): Promise<TokenRecord>;
  /** Resolves with nothing when the shopper must first open a link in an e-mail. */
  register(registration: Registration): Promise<TokenRecord | undefined>;
  /** Loads profile, favourites and cart; resolves once the profile has loaded or failed. */
  enter(token: TokenRecord, options?: EntryOptions): Promise<RequestResult>;
  /** `isRefused`: the back end has ended the session already. */
  signOut(isRefused?: boolean): Promise<RequestResult>;
  sendCode(request: CodeRequest): Promise<CodeResult>;
  checkCode(request: CodeRequest, code: string): Promise<CodeResult>;
  reloadProfile(): Promise<Profile | null>;
  /** Sends an e-mail for choosing a new password. */
  forgotPassword(email: string): Promise<void>;
}
