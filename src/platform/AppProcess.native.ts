import { BackHandler } from 'react-native';
import RNRestart from 'react-native-restart';

export const AppProcess = {
  restart: (): void => RNRestart.restart('asked'),
  exit: (): void => BackHandler.exitApp(),
};
