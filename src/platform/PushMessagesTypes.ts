/** A message that the shopper has pressed, with null for what it lacks. Its link comes to the app like any other one. */
export interface OpenedPush {
  url?: string | null;
  /** Names the campaign that sent it, as an address. */
  campaign?: string | null;
}
