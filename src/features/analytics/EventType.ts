import type { Buyer } from './facts/buyerOf';
import type { Facts, FactTable, Given } from './facts/factTable';
import { pageKinds } from './kinds/pageKinds';
import { reportKinds } from './kinds/reportKinds';
import { shopperKinds } from './kinds/shopperKinds';
import { shoppingKinds } from './kinds/shoppingKinds';
import type { Identity } from './trackers/identity';

/** All events, each with the facts that may leave the phone. */
export const eventKinds = {
  ...pageKinds,
  ...shoppingKinds,
  ...shopperKinds,
  ...reportKinds,
} satisfies Record<string, FactTable>;

type Kinds = typeof eventKinds;
export type EventKind = keyof Kinds;

/** Facts that a feature may hand over for an event of this kind. */
export type GivenFor<Kind extends EventKind> = Given<Kinds[Kind]>;

/** Checking `type` narrows `payload`. */
export type AnalyticsEvent<Kind extends EventKind = EventKind> = {
  [One in Kind]: {
    type: One;
    payload: Facts<Kinds[One]>;
    category?: string;
    page?: string;
    /** The member at the time of the event; only the engagement services read it. */
    shopper?: Identity;
    /** The recipient of the order; only the engagement services read it. */
    buyer?: Buyer;
    /** The basket in the checkout; only the engagement platform reads it. */
    cartId?: string;
  };
}[Kind];
