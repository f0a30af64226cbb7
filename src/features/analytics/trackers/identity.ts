import { providedLater } from '@/utils/providedLater';

/** What an engagement service knows a shopper by. It leaves the phone for these services alone. */
export interface Identity {
  /** The back end's number for the account. */
  id: string;
  email: string;
  phone: string;
  firstName: string;
  lastName: string;
  name: string;
  gender: string;
  /** Day and month. */
  birthday?: { day: number; month: number };
  /** Of the loyalty programme. */
  cardNumber: string;
  hasConsent: boolean;
  wantsNews: boolean;
}

/** Whoever is signed in. The session stands above the trackers. */
export const identity = providedLater<() => Identity | undefined>();
export const shopperNow = (): Identity | undefined => identity.current()?.();

/** Whom the event is about that a tracker is being told of. Each tracker hears one after another. */
export function shopperOfEvent() {
  let shopper: Identity | undefined;
  return {
    shopperThen: () => shopper,
    hear(event: { shopper?: Identity }): void {
      shopper = event.shopper;
    },
  };
}

/** How a guest's order can be told of. */
export interface GuestBuyer {
  email: string;
  phone: string;
}

let buyer: GuestBuyer | undefined;

/** Whoever orders without an account. It goes past the events, which other services hear too. */
export const guestBuyer = {
  note(guest: GuestBuyer): void {
    buyer = guest;
  },
  /** Once: the next order may be somebody else's. */
  take(): GuestBuyer | undefined {
    const guest = buyer;
    buyer = undefined;
    return guest;
  },
};
