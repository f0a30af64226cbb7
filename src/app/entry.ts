import { AppRegistry, LogBox } from 'react-native';
import { brandPictures } from '@/config/brandPictures';
import { Images } from '@/theme/images/Images';
import { appName } from './appName';
import { CrashBoundary } from './CrashBoundary';
import { Root } from './Root';

LogBox.ignoreAllLogs();
brandPictures.provide(Images);
AppRegistry.registerComponent(appName, () => CrashBoundary.around(Root));
