export interface SpeechHearer {
  /** Called with the words heard so far. */
  onPartial: (text: string) => void;
  onResult: (text: string) => void;
  /** Called when the shopper stops speaking, or says nothing. */
  onEnd: () => void;
  /** Called when the phone cannot listen. */
  onFail: () => void;
}
