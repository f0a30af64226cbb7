export interface SpeechHearer {
  /** Called when the phone listens, after the shopper has allowed it. */
  onStart: () => void;
  /** Called with the words heard so far. */
  onPartial: (text: string) => void;
  /** Called with the whole text, on phones possibly after the end. */
  onResult: (text: string) => void;
  /** Called when the shopper stops speaking, or says nothing. */
  onEnd: () => void;
  /** Called when the phone cannot listen. */
  onFail: () => void;
}
