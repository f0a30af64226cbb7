import type { Network } from './network';

/** The way in which the app was started, with events that wait for a listener. */
export interface Opening {
  link?: string;
  /** The reason why the app restarted itself. */
  reason?: string | null;
  events?: [name: string, facts: object][];
}

/** Data that the native modules of one start share. */
export interface Handset {
  os: 'android' | 'ios';
  network: Network;
  /** A store of the phone, by name. It remains when the app ends. */
  store(name: string): Map<string, unknown>;
  /** Tells the scripts that something has happened. */
  emit(event: string, ...facts: unknown[]): void;
  after(run: () => void, wait: number): number;
  cancel(timer: number): void;
  opening: Opening;
  /** Restarts the scripts. On iOS they stay in the same process. */
  restart(reason?: string | null): void;
}

export const FOLDED = { width: 390, height: 844 };
export const UNFOLDED = { width: 690, height: 844 };

/** The current screen size. */
export const SCREEN = { ...UNFOLDED, scale: 2 };

/** The text size chosen in the phone's settings, relative to the default. */
export const FONT_SCALES = { android: 1, ios: 1.5 };

/** Covered edges of the screen: an Android 16 phone with three buttons, an iPhone with a home indicator. */
export const EDGES = { android: { top: 24, bottom: 48 }, ios: { top: 59, bottom: 34 } };

export function safeAreaOf(os: Handset['os']) {
  const insets = { ...EDGES[os], right: 0, left: 0 };
  return {
    insets,
    frame: { x: 0, y: 0, width: SCREEN.width, height: SCREEN.height },
    verticalCornerAdaptedInsets: insets,
    horizontalCornerAdaptedInsets: insets,
  };
}

/** The window's size in the form that React Native expects. */
export function dimensionsOf(os: Handset['os']) {
  const screen = { ...SCREEN, fontScale: FONT_SCALES[os] };
  const pixels = { ...screen, width: SCREEN.width * SCREEN.scale, height: SCREEN.height * SCREEN.scale };
  return os === 'ios'
    ? { window: screen, screen }
    : { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels };
}
