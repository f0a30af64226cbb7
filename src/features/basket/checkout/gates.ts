/** Facts that decide where the checkout leads. */
export interface CheckoutFacts {
  hasSoldOut: boolean;
  /** True while some lines can only be collected, others only delivered, and the shopper has not chosen yet. */
  isDivided: boolean;
  /** Asks the back end for the stock, so it is called only when the earlier gates are passed. */
  isShort: () => Promise<boolean>;
  isUpsellDue: boolean;
  isSignedIn: boolean;
  /** The sign-in was offered. The shopper may have gone on as a guest. */
  wasSignInOffered: boolean;
  /** All lines come by e-mail. */
  isVirtual: boolean;
}

export type Gate = 'soldOut' | 'division' | 'shortage' | 'upsell' | 'signIn' | 'payment' | 'delivery';

/** Gates that keep the shopper in the basket. */
export const STOPS: Gate[] = ['soldOut', 'division', 'shortage'];

/** The checkout leads to the first gate that is due. */
const GATES: [gate: Gate, isDue: (facts: CheckoutFacts) => boolean | Promise<boolean>][] = [
  ['soldOut', ({ hasSoldOut }) => hasSoldOut],
  ['division', ({ isDivided }) => isDivided],
  ['shortage', ({ isShort }) => isShort()],
  ['upsell', ({ isUpsellDue, wasSignInOffered }) => isUpsellDue && !wasSignInOffered],
  ['signIn', ({ isSignedIn, wasSignInOffered }) => !isSignedIn && !wasSignInOffered],
  // Guests name the receiver in the delivery step.
  ['payment', ({ isVirtual, isSignedIn }) => isVirtual && isSignedIn],
];

export async function nextGate(facts: CheckoutFacts): Promise<Gate> {
  for (const [gate, isDue] of GATES) if (await isDue(facts)) return gate;
  return 'delivery';
}
