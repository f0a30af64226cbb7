import { voucherFollower } from '../cart/followOrder';
import { deliveryFollower } from '../delivery/followOrder';
import { loyaltyFollower } from '../loyalty/followOrder';
import { messageFollower } from '../messages/followOrder';
import { paymentFollower } from '../payment/followOrder';
import { Refusal } from '../Refusal';
import { stockFollower } from '../stock/followOrder';
import type { World } from '../world';
import type { Follower } from './Follower';
import type { Order, Parcel, ParcelStep, Return, ReturnStep } from './Order';
import { ENDS, WAYS } from './ways';
import { lastStep } from './worth';

/** Followers in the order in which they are called. */
export const followers: Follower[] = [
  stockFollower,
  deliveryFollower,
  paymentFollower,
  voucherFollower,
  loyaltyFollower,
  messageFollower,
];

/** Possible next steps of a parcel. */
export function possibleSteps(parcel: Parcel): ParcelStep[] {
  const currentStep = lastStep(parcel);
  const way = WAYS[parcel.by];
  const ends = (Object.keys(ENDS) as ParcelStep[]).filter((name) => ENDS[name]?.includes(currentStep));
  return [...(way.includes(currentStep) ? way.slice(way.indexOf(currentStep) + 1) : []), ...ends];
}

/** Steps from a parcel's present state to the wanted one: delivered goods have been packed and sent. */
function stepsTo(parcel: Parcel, name: ParcelStep): ParcelStep[] {
  const possible = possibleSteps(parcel);
  if (!possible.includes(name)) throw new Refusal(name === 'cancelled' ? 'too late' : 'wrong step');
  return ENDS[name] ? [name] : possible.slice(0, possible.indexOf(name) + 1);
}

const RETURNS: Record<ReturnStep, ReturnStep[]> = {
  'return asked': [],
  'return collected': ['return asked'],
  refunded: ['return collected'],
  'return stopped': ['return asked'],
  'return not fetched': ['return asked'],
};

export const possibleReturnSteps = ({ steps }: Return): ReturnStep[] =>
  (Object.keys(RETURNS) as ReturnStep[]).filter((name) =>
    RETURNS[name].includes(steps[steps.length - 1].name),
  );

function moveReturn(world: World, order: Order, back: Return, name: ReturnStep): void {
  const currentStep = back.steps.at(-1)?.name;
  if (currentStep ? !RETURNS[name].includes(currentStep) : name !== 'return asked')
    throw new Refusal('wrong step');
  back.steps.push({ name, at: Date.now() });
  for (const { returned } of followers) returned?.(world, order, back, name);
}

/** Moves a parcel or return to its next step, the only way to do so. Finished steps aren't repeated. */
export function step(world: World, order: Order, parcel: Parcel, name: ParcelStep): void;
export function step(world: World, order: Order, back: Return, name: ReturnStep): void;
export function step(world: World, order: Order, subject: Parcel | Return, name: ParcelStep | ReturnStep) {
  if (subject.steps.some((pastStep) => pastStep.name === name)) return;
  if ('rma' in subject) return moveReturn(world, order, subject, name as ReturnStep);
  const steps = stepsTo(subject, name as ParcelStep);
  for (const each of steps) for (const { check } of followers) check?.[each]?.(world, order);
  for (const each of steps) {
    subject.steps.push({ name: each, at: Date.now() });
    for (const { moved } of followers) moved?.(world, order, subject, each);
  }
}
