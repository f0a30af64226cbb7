import type { Account } from '../people/accounts';
import { type World, worldState } from '../world';
import { claimFound, createMembership } from './memberships';

export type Application = 'open' | 'UNDER_REVIEW' | 'APPROVED';
/** "sent": the programme hears of it only later. */
type State = Application | 'sent';

/** Applications for the card that a bank issues with the loyalty programme, by account. */
const applicationsIn = worldState('card applications', () => new Map<string, State>());

export const applicationOf = (world: World, { id, loyalty }: Account): State | undefined =>
  loyalty.coBrandCard ? 'APPROVED' : applicationsIn(world).get(id);

/** Opens the shopper's application for the card, once, and creates the membership that it needs. */
export function openApplication(world: World, account: Account): Application {
  const application = applicationOf(world, account);
  if (application === 'sent') applicationsIn(world).set(account.id, 'UNDER_REVIEW');
  if (application) return application === 'sent' ? 'open' : application;
  if (!claimFound(world, account)) createMembership(world, account);
  applicationsIn(world).set(account.id, 'open');
  return 'open';
}

export const sendApplication = (world: World, id: string): void => {
  if (applicationsIn(world).get(id) === 'open') applicationsIn(world).set(id, 'sent');
};

export function approveApplication(world: World, account: Account): void {
  applicationsIn(world).set(account.id, 'APPROVED');
  account.loyalty.coBrandCard = true;
}
