export interface ViewedImages {
  images: readonly string[];
  startIndex: number;
  language: string;
  /** Of the pictures. */
  width: number;
  height: number;
}
