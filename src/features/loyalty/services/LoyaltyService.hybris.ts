import type { Expected } from '@/api/ApiClient';
import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { UserRepository } from '@/features/session/services/UserRepository';
import { tokenFields } from '@/features/session/state/userFields';
import { AccountEnquiryStatus, LoyaltyMemberLinkingStatus as Status } from '@/models/Loyalty';
import { flagOf } from '@/utils/flagOf';
import {
  type CardApplication,
  LINKED_MEMBER,
  type LookUp,
  type Member,
  NO_MEMBER,
  NumberKind,
  type LoyaltyService as Service,
} from './LoyaltyServiceTypes';
import { LoyaltyError, requireAccepted } from './loyaltyErrors';
import { memberChanges } from './memberChanges';

const { loyalty } = callNames;

const pathOf = (tail: string, version: 'v2' | 'v3' = 'v3') => CommonService.shopperPath(tail, version);

const read = async <Answer>(tail: string, apiName: string): Promise<Answer> =>
  CommerceClient.get(await pathOf(tail, 'v2'), { fields: 'FULL' }, { apiName, mayBeNone: true });

/** Sends the fields in the query. */
const send = async <Answer>(
  tail: string,
  apiName: string,
  fields?: object,
  expects: Expected = 'record',
): Promise<Answer> =>
  CommerceClient.post(await pathOf(tail), undefined, { fields: 'FULL', ...fields }, { apiName, expects });

/** The answer has only this flag. */
async function sendJoin(tail: string, apiName: string, successFlag: string): Promise<void> {
  const answer = await send<Partial<Record<string, boolean>>>(tail, apiName);
  if (!flagOf(answer[successFlag])) throw new LoyaltyError('ovanti_create_error_generic');
}

export const LoyaltyService: Service = {
  codeLength: 4,
  loadMember: () => memberChanges.load(() => read<Member>('loyalty', loyalty.getLoyalty)),
  link: (linkType, cardOrMobileNumber) =>
    requireAccepted(
      'linkAccount',
      send<Member>(
        linkType === NumberKind.card ? 'loyalty/linkCard' : 'loyalty/linkLoyaltyAccount',
        loyalty.linkLoyaltyCard,
        { linkType, cardOrMobileNumber },
      ),
    ),
  unlink: () =>
    memberChanges.noteAfter(
      send('loyalty/resetLoyaltyCard', loyalty.resetLoyaltyCard, {}, 'nothing'),
      NO_MEMBER,
    ),
  requestCode: (verifyThrough) =>
    requireAccepted('requestOtp', send('loyalty/requestOTP', loyalty.requestOtp, { verifyThrough })),
  async checkCode(verifyThrough, otpValue) {
    const path = await pathOf('loyalty/verifyOTP');
    const body = { appId: ConfigHelper.getAppId(), fields: 'FULL', verifyThrough, otpValue };
    const options = { apiName: loyalty.verifyOtp, expects: 'record' } as const;
    return requireAccepted('verifyOtp', CommerceClient.post<Member>(path, body, undefined, options));
  },
  claim: () =>
    requireAccepted('linkAccount', send('loyalty/claimLoyaltyAccount', loyalty.claimAccount), LINKED_MEMBER),
  create: () =>
    requireAccepted(
      'createAccount',
      send('loyalty/createLoyaltyAccount', loyalty.createAccount, { mobileNumber: '' }),
    ),
  async lookUp() {
    const path = await pathOf('loyalty/lookup');
    const options = {
      apiName: loyalty.lookUpLoyaltyAccount,
      mayBeNone: 'missing',
      expects: ['accountEnquiryResult'],
    } as const;
    const found = await CommerceClient.get<Partial<LookUp>>(path, { fields: 'FULL' }, options);
    return { accountEnquiryResult: AccountEnquiryStatus.NoAccount, ...found };
  },
  claimFound: () =>
    memberChanges.noteAfter(
      sendJoin('loyalty/claim', loyalty.popupClaimLoyaltyAccount, 'linkingSuccessful'),
      LINKED_MEMBER,
    ),
  requestCreation: () =>
    memberChanges.noteAfter(
      sendJoin(
        'loyalty/createLoyaltyAccountAsync',
        loyalty.popupCreateLoyaltyAccount,
        'accountCreationInitiated',
      ),
      { memberLinkingStatus: Status.AccountCreationInProgress },
    ),
  async loadPassUrl() {
    const path = 'loyalty/loyaltyPassUrl';
    const pass = await read<{ loyaltyApplePassUrl?: string }>(path, loyalty.getLoyaltyPass);
    return pass.loyaltyApplePassUrl ?? '';
  },
  reportTierOnboarding: async () =>
    UserRepository.updateTierOnboarding({
      params: await tokenFields(),
    }),
  applyForCard: () => send<CardApplication>('cbcc/accountCreation', loyalty.fetchNordanAccountCreationData),
};
