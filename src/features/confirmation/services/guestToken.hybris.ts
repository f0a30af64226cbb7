/** Guests are known by their session here. */
export const guestTokenNow = (): string | undefined => undefined;
