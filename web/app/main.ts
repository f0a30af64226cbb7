import { AppRegistry } from 'react-native';
import { appName } from '@/app/appName';
import { loadFonts } from '@/theme/fonts/loadFonts';
import '@/app/entry';
import { behaveLikePhone } from './phoneScreens';

behaveLikePhone();
loadFonts();
AppRegistry.runApplication(appName, { rootTag: document.getElementById('app') });
