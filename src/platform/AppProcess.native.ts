import { BackHandler } from 'react-native';
import RNRestart from 'react-native-restart';

export const AppProcess = {
  restart: (): void => RNRestart.restart('asked'),
  /** Restarts before `IncomingLinks` has asked for the reason of this start, which therefore stays the same. */
  restartAtLaunch: async (): Promise<void> => RNRestart.restart((await RNRestart.getReason()) ?? undefined),
  exit: (): void => BackHandler.exitApp(),
};
