import { StatusBar } from 'react-native';
import DeviceInfo from 'react-native-device-info';
import { hostConstants, hostModule } from './hostModule';
import type { SystemBarProps } from './SystemBarProps';

interface BarManager {
  getHeight(answer: (bar: { height: number }) => void): void;
}

const MANAGER = 'StatusBarManager';

/** The phone's status bar in the colours of a screen. */
export const SystemBar = ({ color, ...others }: SystemBarProps) => (
  <StatusBar {...others} backgroundColor={color} />
);

export const SystemBarFacts = {
  /** The app draws behind the bar and has to leave room for it. */
  coversApp: true,
  hasNotch: (): boolean => DeviceInfo.hasNotch(),
  /** Android knows its bar's height at once. */
  height: (): number => hostConstants<{ HEIGHT: number }>(MANAGER).HEIGHT ?? 0,
  /** iOS has to be asked. */
  measure: (): Promise<number> =>
    new Promise((resolve) => {
      hostModule<BarManager>(MANAGER)?.getHeight(({ height }) => resolve(height));
    }),
  setTranslucent: (isTranslucent: boolean): void => StatusBar.setTranslucent(isTranslucent),
};
