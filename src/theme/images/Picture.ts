/** A picture with its size in points. */
export interface Picture {
  uri: string;
  width: number;
  height: number;
  /** The shop's colour, for colourless pictures. */
  tintColor?: string;
}
