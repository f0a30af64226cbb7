import { AppRegistry } from 'react-native';
import { appName } from '@/app/appName';
import '@/app/entry';

AppRegistry.runApplication(appName, { rootTag: document.getElementById('app') });
