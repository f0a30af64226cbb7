/** What the shopper sees of a saved card. */
export interface SavedCard {
  /** "411111******1111" */
  number: string;
  holder: string;
  month: string;
  year: string;
  network: string;
}

/** What pays an order and must not be kept: it never travels in an action, which logs and reports may read. */
export interface OrderSecrets {
  /** Of the card. */
  cvv?: string;
  /** What the phone's payment sheet has signed. */
  applePay?: object;
  /** What the gateway told of a card that was just typed. */
  typedCard?: Record<string, unknown>;
  savedCard?: SavedCard;
}

let held: OrderSecrets = {};

/** Holds the secrets of the one order that is being placed, until they are sent. */
export const orderSecrets = {
  keep(secrets: OrderSecrets): void {
    held = secrets;
  },
  /** Only once. */
  take(): OrderSecrets {
    const taken = held;
    held = {};
    return taken;
  },
};
