import { NativeModules, StatusBar } from 'react-native';
import DeviceInfo from 'react-native-device-info';
import type { SystemBarProps } from './SystemBarProps';

interface BarManager {
  HEIGHT?: number;
  getHeight?: (answer: (bar: { height: number }) => void) => void;
}

const manager = (): BarManager => NativeModules.StatusBarManager ?? {};

/** The phone's status bar in the colours of a screen. */
export const SystemBar = ({ color, ...others }: SystemBarProps) => (
  <StatusBar {...others} backgroundColor={color} />
);

export const SystemBarFacts = {
  /** The app draws behind the bar and has to leave room for it. */
  coversApp: true,
  hasNotch: (): boolean => DeviceInfo.hasNotch(),
  /** Android knows its bar's height at once. */
  height: (): number => manager().HEIGHT ?? StatusBar.currentHeight ?? 0,
  /** iOS has to be asked. */
  measure: (): Promise<number> =>
    new Promise((resolve) => {
      manager().getHeight?.(({ height }) => resolve(height));
    }),
  setTranslucent: (isTranslucent: boolean): void => StatusBar.setTranslucent(isTranslucent),
};
