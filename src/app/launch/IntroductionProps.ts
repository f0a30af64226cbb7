export interface IntroductionProps {
  /** It is a film, which fills the screen. */
  onFilm: () => void;
  /** Nothing holds the launch up any more. */
  onEnd: () => void;
}
