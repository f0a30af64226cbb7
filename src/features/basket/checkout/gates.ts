/** What a shopper who wants to check out comes with. */
export interface Departure {
  hasSoldOut: boolean;
  /** Some things can only be collected, others only be sent, and the shopper has yet to choose. */
  isDivided: boolean;
  /** Asks how much is left; only who has come so far waits for the answer. */
  isShort: () => Promise<boolean>;
  isUpsellDue: boolean;
  isSignedIn: boolean;
  /** Has been asked to sign in, and may have gone on as a guest. */
  isAsked: boolean;
  /** There is nothing to deliver. */
  isVirtual: boolean;
}

export type Gate = 'soldOut' | 'division' | 'shortage' | 'upsell' | 'signIn' | 'payment' | 'delivery';

/** The basket has to change before anybody can go on with it. */
export const STOPS: Gate[] = ['soldOut', 'division', 'shortage'];

/** In this order. The first that is due is where the way leads. */
const GATES: [gate: Gate, isDue: (departure: Departure) => boolean | Promise<boolean>][] = [
  ['soldOut', ({ hasSoldOut }) => hasSoldOut],
  ['division', ({ isDivided }) => isDivided],
  ['shortage', ({ isShort }) => isShort()],
  ['upsell', ({ isUpsellDue, isAsked }) => isUpsellDue && !isAsked],
  ['signIn', ({ isSignedIn, isAsked }) => !isSignedIn && !isAsked],
  // A guest says in the delivery step to whom it goes.
  ['payment', ({ isVirtual, isSignedIn }) => isVirtual && isSignedIn],
];

export async function nextGate(departure: Departure): Promise<Gate> {
  for (const [gate, isDue] of GATES) if (await isDue(departure)) return gate;
  return 'delivery';
}
