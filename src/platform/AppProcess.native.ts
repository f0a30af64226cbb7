import { BackHandler } from 'react-native';
import RNRestart from 'react-native-restart';

export const AppProcess = {
  restart: (): void => RNRestart.restart(),
  exit: (): void => BackHandler.exitApp(),
};
