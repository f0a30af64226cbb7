import type { LinkingState } from '../catalogue/shoppers';
import { type Account, accountsOf, wholeMobileOf } from '../people/accounts';
import { readMobile } from '../people/mobileNumbers';
import { codesOf } from '../people/oneTimeCodes';
import { choice, off } from '../service';
import { type World, worldState } from '../world';
import { balanceOf, post } from './ledger';

export const loyaltySwitches = [
  off('programmeDown', 'Loyalty programme out of reach'),
  choice('newMembership', 'A new membership is there', 'at once', 'after 10 s', 'after 60 s'),
];

/** A refusal in the programme's own words, which both back ends pass on. */
export class ProgrammeRefusal extends Error {}

type Finding = Account['loyalty']['lookup'];

interface Link {
  mode: 'CARD' | 'MOBILE';
  /** The number with its dialling code. */
  number: string;
  /** Owner of the number or card; undefined if the programme doesn't know it. */
  holder?: Account;
  /** What the code has led to. The shopper's own number may have another membership. */
  finding?: Finding;
}

interface Attempts {
  link?: Link;
  unknownCards: number;
  /** Time at which a requested membership will exist. */
  madeAt?: number;
  /** The outcome of the last link or creation. */
  message?: string;
}

const SECOND = 1000;
const MOST_CARDS = 5;
/** Points on a membership that isn't linked yet. */
const UNLINKED_POINTS = 320;

const attemptsIn = worldState('memberships', () => new Map<string, Attempts>());

const settingOf = (world: World, key: string): string | undefined =>
  world.settingsOf('commerce').switches[key];

function needsProgramme(world: World): void {
  if (settingOf(world, 'programmeDown') === 'on') throw new ProgrammeRefusal('loyalty.partner.unreachable');
}

export function attemptsOf(world: World, { id }: Account): Attempts {
  const all = attemptsIn(world);
  const attempts = all.get(id) ?? { unknownCards: 0 };
  all.set(id, attempts);
  return attempts;
}

export const isMember = ({ loyalty }: Account): boolean => ['LINKED', 'JUST_LINKED'].includes(loyalty.state);

const waitFor = (world: World): number => {
  const wait = settingOf(world, 'newMembership');
  return wait?.startsWith('after') ? Number(/\d+/.exec(wait)) * SECOND : 0;
};

/** The shopper's present state in the programme. A requested membership may exist by now. */
export function membershipStateOf(world: World, account: Account): Account['loyalty'] {
  needsProgramme(world);
  const attempts = attemptsOf(world, account);
  if (account.loyalty.state === 'ACCOUNT_CREATION_IN_PROGRESS') {
    attempts.madeAt ??= Date.now() + 20 * SECOND;
    if (attempts.madeAt <= Date.now()) {
      Object.assign(account.loyalty, { state: 'LINKED', lookup: 'LINKED_ACCOUNT' });
      attempts.message = 'loyalty.sso.create.success';
      openWallet(account);
    }
  }
  return account.loyalty;
}

/** Opens the wallet that every member has. */
const openWallet = ({ wallet }: Account): void => {
  wallet.state = 'active';
};

const move = (account: Account, state: LinkingState): void => {
  account.loyalty.state = state;
};

function findByCard(world: World, account: Account, card: string): Account {
  const attempts = attemptsOf(world, account);
  const holder = accountsOf(world).find(({ loyalty }) => loyalty.cardNumber === card);
  if (!holder || holder.loyalty.lookup === 'NO_ACCOUNT') {
    attempts.unknownCards += 1;
    if (attempts.unknownCards < MOST_CARDS) throw new ProgrammeRefusal('loyalty.card.invalid');
    move(account, 'LOCKED_CARD_ENTRY');
    throw new ProgrammeRefusal('loyalty.card.enquiry.limit.exceeded');
  }
  if (!holder.mobile.number) throw new ProgrammeRefusal('loyalty.missing.mobile.number');
  if (['INACTIVE', 'BLOCKED'].includes(holder.loyalty.state))
    throw new ProgrammeRefusal('loyalty.card.inactive');
  if (holder.country !== account.country)
    throw new ProgrammeRefusal('loyalty.account.link.mobile.number.unmatched');
  if (isMember(holder) || holder.loyalty.lookup === 'LINKED_ACCOUNT')
    throw new ProgrammeRefusal('loyalty.card.already.linked');
  return holder;
}

/** The owner of a membership that can be linked. An unknown number isn't refused yet, only after its code. */
function findByNumber(world: World, number: string): Account | undefined {
  const holder = accountsOf(world).find((account) => wholeMobileOf(account) === number);
  if (holder && (isMember(holder) || holder.loyalty.lookup === 'LINKED_ACCOUNT'))
    throw new ProgrammeRefusal('loyalty.link.mobile.number.already.used');
  return holder?.loyalty.lookup === 'UNLINKED_ACCOUNT' ? holder : undefined;
}

const notNow = () => new ProgrammeRefusal('loyalty.exception.unknown');

/** First step of linking: finds the membership's owner and the destination of its code. */
export function linkMembership(world: World, account: Account, mode: Link['mode'], typed: string): void {
  needsProgramme(world);
  if (isMember(account)) throw notNow();
  const number = mode === 'MOBILE' ? readMobile(typed)?.whole : typed.replace(/\D/g, '');
  if (!number) throw new ProgrammeRefusal('loyalty.account.link.mobile.number.unmatched');
  const holder = mode === 'CARD' ? findByCard(world, account, number) : findByNumber(world, number);
  attemptsOf(world, account).link = { mode, number: holder ? wholeMobileOf(holder) : number, holder };
  move(account, 'AUTHORIZATION_PENDING');
}

/** The current link. Shoppers who start in the middle link their found membership. */
export function linkOf(world: World, account: Account): Link {
  const attempts = attemptsOf(world, account);
  const holder = account.loyalty.lookup === 'UNLINKED_ACCOUNT' ? account : undefined;
  return attempts.link ?? { mode: 'MOBILE', number: wholeMobileOf(account), holder };
}

const AWAITS_CODE: LinkingState[] = ['AUTHORIZATION_PENDING', 'VERIFICATION_PENDING'];

/** Sends the code by e-mail or SMS, as the member prefers. */
export function sendLinkCode(world: World, account: Account, length: number): void {
  needsProgramme(world);
  if (!AWAITS_CODE.includes(account.loyalty.state)) throw notNow();
  const { number, holder } = linkOf(world, account);
  const to = holder?.loyalty.verifyBy === 'EMAIL' ? holder.email : `+${number}`;
  if (!codesOf(world).send(`loyalty ${number}`, { length, to })) {
    throw new ProgrammeRefusal('loyalty.otp.request.limit.exceeded');
  }
  move(account, 'VERIFICATION_PENDING');
}

export function checkLinkCode(world: World, account: Account, code: string): void {
  needsProgramme(world);
  if (!AWAITS_CODE.includes(account.loyalty.state)) throw notNow();
  const link = linkOf(world, account);
  const { number, holder } = link;
  const outcome = codesOf(world).check(`loyalty ${number}`, code);
  if (outcome === 'too many') move(account, 'LOCKED_CARD_VERIFICATION');
  if (outcome === 'expired') throw new ProgrammeRefusal('loyalty.otp.expired');
  if (outcome !== 'right') throw new ProgrammeRefusal('loyalty.verification.otp.invalid');
  const isTaken = holder && (isMember(holder) || holder.loyalty.lookup === 'LINKED_ACCOUNT');
  const finding = holder ? (isTaken ? 'LINKED_ACCOUNT' : 'UNLINKED_ACCOUNT') : 'NO_ACCOUNT';
  attemptsOf(world, account).link = { ...link, finding };
  move(account, 'VERIFICATION_COMPLETED');
}

function become(world: World, account: Account, holder: Account): void {
  const { cardNumber, tier, purchasesMade, purchasesLeft, activity } = holder.loyalty;
  Object.assign(account.loyalty, { cardNumber, tier, purchasesMade, purchasesLeft, activity });
  if (holder !== account) holder.loyalty.lookup = 'LINKED_ACCOUNT';
  Object.assign(account.loyalty, { state: 'LINKED', lookup: 'LINKED_ACCOUNT' });
  const attempts = attemptsOf(world, account);
  attempts.message = 'loyalty.sso.link.success';
  attempts.link = undefined;
  openWallet(account);
  if (balanceOf(world, account.email, 'points') > 0) return;
  const entry = { owner: account.email, purse: 'points', kind: 'given', state: 'settled' } as const;
  post(world, { ...entry, amount: UNLINKED_POINTS });
}

/** The verified membership becomes the shopper's. */
export function claimMembership(world: World, account: Account): void {
  needsProgramme(world);
  const { state, lookup } = account.loyalty;
  const { holder, finding = lookup } = linkOf(world, account);
  if (state !== 'VERIFICATION_COMPLETED' || finding !== 'UNLINKED_ACCOUNT' || !holder) throw notNow();
  become(world, account, holder);
}

/** Links the membership of the shopper's own number, which is confirmed already. */
export function claimFound(world: World, account: Account): boolean {
  needsProgramme(world);
  if (isMember(account)) return true;
  if (account.loyalty.lookup !== 'UNLINKED_ACCOUNT' || !account.mobile.verified) return false;
  become(world, account, account);
  return true;
}

/** Begins a new membership with the shopper's own proved number, or the one just proved for the programme. */
export function createMembership(world: World, account: Account): void {
  needsProgramme(world);
  const { state, lookup } = account.loyalty;
  if (isMember(account) || state === 'ACCOUNT_CREATION_IN_PROGRESS') return;
  const isProved = account.mobile.verified || state === 'VERIFICATION_COMPLETED';
  if (!isProved) throw new ProgrammeRefusal('loyalty.missing.mobile.number');
  if (lookup === 'LINKED_ACCOUNT') throw new ProgrammeRefusal('account_already_activated');
  const cardNumber = `9200${account.id}${account.id}`;
  const tier = { tier: 'MEMBER', purchasesMade: 0, purchasesLeft: 2, activity: 'Upgrade' } as const;
  Object.assign(account.loyalty, { cardNumber, ...tier });
  Object.assign(attemptsOf(world, account), { madeAt: Date.now() + waitFor(world), link: undefined });
  move(account, 'ACCOUNT_CREATION_IN_PROGRESS');
  membershipStateOf(world, account);
}

/** Gives a new account the membership that was found for its confirmed number, or a new one. */
export function joinAtSignUp(world: World, account: Account, action?: string, holder?: Account): void {
  if (!action || !account.mobile.verified) return;
  try {
    needsProgramme(world);
    if (action === 'claim' && holder?.loyalty.lookup === 'UNLINKED_ACCOUNT') become(world, account, holder);
    else createMembership(world, account);
  } catch (error) {
    // A refused membership does not undo the registration.
    if (!(error instanceof ProgrammeRefusal)) throw error;
  }
}

/** Cancels an unfinished link. A locked account stays locked, and a member stays a member. */
export function dropLink(world: World, account: Account): void {
  needsProgramme(world);
  if ([...AWAITS_CODE, 'VERIFICATION_COMPLETED'].includes(account.loyalty.state)) move(account, 'UNLINKED');
  attemptsOf(world, account).link = undefined;
}
