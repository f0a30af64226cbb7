export interface ViewedImages {
  images: readonly string[];
  startIndex: number;
  language: string;
  /** Width of the pictures. */
  width: number;
  height: number;
}
