import type { Network } from './network';

/** What the native modules of one start of the app share. */
export interface Handset {
  os: 'android' | 'ios';
  network: Network;
  /** A store of the phone, by name. It outlives the app. */
  store(name: string): Map<string, unknown>;
  /** Tells the scripts that something has happened. */
  emit(event: string, ...facts: unknown[]): void;
  after(run: () => void, wait: number): number;
  cancel(timer: number): void;
  /** Ends the app and starts it anew. */
  restart(): void;
}

export const SCREEN = { width: 390, height: 844, scale: 2, fontScale: 1 };

const areaWithin = (top: number, bottom: number) => {
  const insets = { top, right: 0, bottom, left: 0 };
  return {
    insets,
    frame: { x: 0, y: 0, width: SCREEN.width, height: SCREEN.height },
    verticalCornerAdaptedInsets: insets,
    horizontalCornerAdaptedInsets: insets,
  };
};

/** What the phone covers of the app: an Android 16 with three buttons, an iPhone with a home indicator. */
export const SAFE_AREAS = { android: areaWithin(24, 48), ios: areaWithin(59, 34) };
