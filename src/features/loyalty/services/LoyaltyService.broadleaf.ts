import { serviceClient } from '@/api/broadleaf/clients';
import { AccountEnquiryStatus, LoyaltyMemberLinkingStatus as Status } from '@/models/Loyalty';
import { flagOf } from '@/utils/flagOf';
import { pollUntil } from '@/utils/pollUntil';
import {
  type CardApplication,
  LINKED_MEMBER,
  type LookUp,
  type Member,
  NO_MEMBER,
  type LoyaltyService as Service,
} from './LoyaltyServiceTypes';
import { stepOf } from './linkFlow';
import { requireAccepted } from './loyaltyErrors';
import { memberChanges } from './memberChanges';

const BLLoyaltyClient = serviceClient('loyalty');

const SERVICE = 'api/loyalty';
const MEMBER = `${SERVICE}/member`;

const send = <Answer = Member>(tail: string, data: object = {}, params?: object): Promise<Answer> =>
  BLLoyaltyClient.post(MEMBER + tail, data, params, { expects: 'record' });

/** The answer may only say that the code is right. Then the member's record has the next step, perhaps later. */
async function checkCode(verifyThrough: string, otpValue: string): Promise<Member> {
  const answer = await requireAccepted('verifyOtp', send('/otp/check', {}, { verifyThrough, otpValue }));
  if (answer.memberLinkingStatus) return answer;
  const isOver = (member: Member) => stepOf(member) !== 'code';
  const member = await pollUntil(LoyaltyService.loadMember, isOver);
  return member && isOver(member) ? member : { memberLinkingStatus: Status.VerificationCompleted };
}

interface FoundMember extends Omit<LookUp, 'accountEnquiryResult'> {
  /** True when the membership belongs to an account of the shop already. */
  ecomLinked?: boolean;
}

export const LoyaltyService: Service = {
  codeLength: 5,
  loadMember: () =>
    memberChanges.load(() => BLLoyaltyClient.get<Member>(MEMBER, undefined, { mayBeNone: true })),
  link: (kind, number) => requireAccepted('linkAccount', send('/link', { kind, number })),
  unlink: () => memberChanges.noteAfter(BLLoyaltyClient.delete(`${MEMBER}/link`), NO_MEMBER),
  requestCode: (verifyThrough) => requireAccepted('requestOtp', send('/otp', {}, { verifyThrough })),
  checkCode,
  claim() {
    const claim = send<{ loyaltyMemberData?: Member }>('/claim');
    const member = claim.then(({ loyaltyMemberData, ...answer }) => ({ ...answer, ...loyaltyMemberData }));
    return requireAccepted('linkAccount', member, LINKED_MEMBER);
  },
  create: () => requireAccepted('createAccount', send('', { mobileNumber: '' })),
  async lookUp(mobileNumber) {
    const { LinkedAccount, UnLinkedAccount, NoAccount } = AccountEnquiryStatus;
    const path = `${SERVICE}/members`;
    const options = { mayBeNone: 'missing', expects: ['cardNumber'] } as const;
    const found = await BLLoyaltyClient.get<FoundMember>(path, { mobileNumber }, options);
    if (Object.keys(found).length === 0) return { accountEnquiryResult: NoAccount };
    return { ...found, accountEnquiryResult: flagOf(found.ecomLinked) ? LinkedAccount : UnLinkedAccount };
  },
  claimFound: () => requireAccepted('linkAccount', send('/claim-found'), LINKED_MEMBER),
  requestCreation: () => LoyaltyService.create(),
  // Broadleaf has no Apple Wallet passes.
  loadPassUrl: async () => '',
  reportTierOnboarding: () => BLLoyaltyClient.post(`${MEMBER}/tier-onboarding`),
  applyForCard: () =>
    BLLoyaltyClient.post<CardApplication>(`${SERVICE}/ovanticbcc/statusCheckAndAccountCreation`),
};
