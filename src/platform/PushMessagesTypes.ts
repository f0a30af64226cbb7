/** A message that the shopper has pressed. Its link comes to the app like any other one. */
export interface OpenedPush {
  url: string;
  /** Names the campaign that sent it, as an address. */
  campaign: string;
}
