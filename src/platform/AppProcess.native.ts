import { BackHandler } from 'react-native';
import RNRestart from 'react-native-restart';

export const AppProcess = {
  restart: (): void => RNRestart.restart('asked'),
  /** Restarts before the link that opened the app was read. Without a reason, `IncomingLinks` reads it after that. */
  restartAtLaunch: (): void => RNRestart.restart(),
  exit: (): void => BackHandler.exitApp(),
};
