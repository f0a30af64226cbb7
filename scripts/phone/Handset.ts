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

const insets = { top: 47, right: 0, bottom: 34, left: 0 };

/** Where nothing of the phone covers the app. */
export const SAFE_AREA = {
  insets,
  frame: { x: 0, y: 0, width: SCREEN.width, height: SCREEN.height },
  verticalCornerAdaptedInsets: insets,
  horizontalCornerAdaptedInsets: insets,
};
