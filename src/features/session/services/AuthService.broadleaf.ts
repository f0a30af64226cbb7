/*
 * Signs shoppers in at Broadleaf by handing each request, as a function, to a helper that opens
 * the session around it. Restoring, registering and the three sign-ins differ in that function;
 * the rest comes from `shopperSession`.
 */
import { chooseNewsletters } from '@/features/account/broadleaf/chooseNewsletters';
import { newsletterShops } from '@/features/account/newsletterShops';
import { StorageService } from '@/storage/StorageService';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { splitName } from '@/utils/splitName';
import { GUEST } from '../AuthConstants';
import { BLAuthFlowApi } from '../broadleaf/BLAuthFlowApi';
import { openBLSession, openSessionIfGiven, renewSession } from '../broadleaf/blSession';
import { CookieManager } from '../broadleaf/CookieManager';
import { socialIdentity } from '../socialIdentity';
import { attempt } from '../state/attempt';
import type { AuthService as Service } from './AuthServiceTypes';
import { restoreSession } from './restoreSession';
import { shopperSession } from './shopperSession';
import { signInIfAccepted } from './signInIfAccepted';

/** The shopper's identity at the Broadleaf authorisation server. */
export const AuthService: Service = {
  ...shopperSession,
  // The stored flag decides whether a renewal is tried at all; without it the session starts from
  // the `GUEST` constant.
  restore: () =>
    restoreSession(async () => ((await StorageService.isLoggedInUser()) ? renewSession() : GUEST)),
  signInWithPassword: (username, password) =>
    openBLSession(() => BLAuthFlowApi.login({ username, password })),
  // The shopper's Facebook step runs inside the function, so its failure reaches `openBLSession`
  // just as a failed request does.
  signInWithFacebook: () =>
    openBLSession(async () => BLAuthFlowApi.loginWithFacebook(await socialIdentity.facebook())),
  signInWithApple: () =>
    openBLSession(async () => BLAuthFlowApi.loginWithApple(await socialIdentity.apple())),
  async register({ fullName, mobileNumber, linksFoundAccount, ...registration }) {
    const { email: username, password } = registration;
    // A failed sign-up goes to `signInIfAccepted` together with a login for the same e-mail and
    // password, for the case that the account was created all the same. Any error that remains
    // leaves `register` here, before newsletters are ordered.
    const token = await openSessionIfGiven(() => {
      CookieManager.clearCookies();
      return BLAuthFlowApi.signup({
        ...registration,
        ...splitName(fullName),
        mobile: mobileNumber ? PhoneNumberUtils.addIsdCodeTo(mobileNumber) : '',
        ovantiAccountAction: linksFoundAccount ? 'claim' : 'create',
      }).catch((error) => signInIfAccepted(error, () => BLAuthFlowApi.login({ username, password })));
    });
    // Nothing waits for the newsletters.
    if (registration.receiveNewsletter) {
      const shops = newsletterShops().map(({ application }) => application);
      attempt('Ordering the newsletters', () => chooseNewsletters(username, shops));
    }
    // May be undefined, when the shopper has to open a link in an e-mail first. The newsletters
    // are ordered in that case too.
    return token;
  },
  forgotPassword: BLAuthFlowApi.requestPasswordReset,
};
