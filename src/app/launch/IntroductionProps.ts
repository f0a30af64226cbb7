export interface IntroductionProps {
  /** Called when the introduction is a film, which fills the screen. */
  onFilm: () => void;
  /** Called when the introduction no longer delays the launch. */
  onEnd: () => void;
}
