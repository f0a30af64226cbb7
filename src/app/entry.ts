import { AppRegistry, LogBox } from 'react-native';
import { appName } from './appName';
import { CrashBoundary } from './CrashBoundary';
import { Root } from './Root';

LogBox.ignoreAllLogs();
AppRegistry.registerComponent(appName, () => CrashBoundary.around(Root));
