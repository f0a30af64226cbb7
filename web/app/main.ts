import { AppRegistry } from 'react-native';
import { appName } from '@/app/appName';
import { loadFonts } from '@/theme/fonts/loadFonts';
import '@/app/entry';
import { keepCoveredScreens } from './coveredScreens';

keepCoveredScreens();
loadFonts();
AppRegistry.runApplication(appName, { rootTag: document.getElementById('app') });
