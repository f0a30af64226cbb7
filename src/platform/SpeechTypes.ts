export interface SpeechHearer {
  /** What it sounds like so far. */
  onPartial: (text: string) => void;
  onResult: (text: string) => void;
  /** Nobody speaks any more, or nobody can be heard. */
  onEnd: () => void;
}
