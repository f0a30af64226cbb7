export interface SpeechHearer {
  /** Called with the words heard so far. */
  onPartial: (text: string) => void;
  onResult: (text: string) => void;
  /** Called when the shopper stops speaking, or nothing can be heard. */
  onEnd: () => void;
}
