import type { Network } from './network';

/** The start of a process of the phone, with the events that nobody has handled yet. */
export interface Opening {
  link?: string;
  /** The reason why the app restarted itself. */
  reason?: string;
  events?: [name: string, facts: object][];
}

/** Data that the native modules of one start share. */
export interface Handset {
  os: 'android' | 'ios';
  network: Network;
  /** A store of the phone, by name. It outlives the app. */
  store(name: string): Map<string, unknown>;
  /** Tells the scripts that something has happened. */
  emit(event: string, ...facts: unknown[]): void;
  after(run: () => void, wait: number): number;
  cancel(timer: number): void;
  opening: Opening;
  /** Restarts the scripts, in the same process as on an iPhone. */
  restart(reason?: string): void;
}

export const SCREEN = { width: 390, height: 844, scale: 2 };

/** The owner's text size, relative to the usual one. */
export const FONT_SCALES = { android: 1, ios: 1.5 };

const areaWithin = (top: number, bottom: number) => {
  const insets = { top, right: 0, bottom, left: 0 };
  return {
    insets,
    frame: { x: 0, y: 0, width: SCREEN.width, height: SCREEN.height },
    verticalCornerAdaptedInsets: insets,
    horizontalCornerAdaptedInsets: insets,
  };
};

/** Covered edges of the screen: an Android 16 phone with three buttons, an iPhone with a home indicator. */
export const SAFE_AREAS = { android: areaWithin(24, 48), ios: areaWithin(59, 34) };
