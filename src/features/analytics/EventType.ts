import type { Buyer } from './facts/buyerOf';
import type { Facts, FactTable, Given } from './facts/factTable';
import { pageKinds } from './kinds/pageKinds';
import { reportKinds } from './kinds/reportKinds';
import { shopperKinds } from './kinds/shopperKinds';
import { shoppingKinds } from './kinds/shoppingKinds';
import type { Identity } from './trackers/identity';

/** Everything that trackers are told of, each with the list of facts that may leave the phone with it. */
export const eventKinds = {
  ...pageKinds,
  ...shoppingKinds,
  ...shopperKinds,
  ...reportKinds,
} satisfies Record<string, FactTable>;

type Kinds = typeof eventKinds;
export type EventKind = keyof Kinds;

/** What a feature may hand over for an event of this kind. */
export type GivenFor<Kind extends EventKind> = Given<Kinds[Kind]>;

/** Whoever asks for its `type` knows the facts of its `payload`. */
export type AnalyticsEvent<Kind extends EventKind = EventKind> = {
  [One in Kind]: {
    type: One;
    payload: Facts<Kinds[One]>;
    category?: string;
    page?: string;
    /** Who was signed in when it happened; only the engagement services read it. */
    shopper?: Identity;
    /** Who receives the order that it is about; for the same services. */
    buyer?: Buyer;
  };
}[Kind];
