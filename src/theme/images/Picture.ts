/** What an image control draws, with its own size in points. */
export interface Picture {
  uri: string;
  width: number;
  height: number;
  /** The shop's colour, for one that was drawn without any. */
  tintColor?: string;
}
