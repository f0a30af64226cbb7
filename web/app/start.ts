import { AppRegistry } from 'react-native';
import { appName } from '@/app/appName';
import { I18nService } from '@/i18n/I18nService';
import { loadFonts } from '@/theme/fonts/loadFonts';
import '@/app/entry';
import { ignoreTapsThrough } from './ignoreTapsThrough';
import { inside } from './inside';
import { keepFocusInView } from './keepFocusInView';

/** Screen readers choose their voice by the document's language. */
I18nService.instance.on('languageChanged', (language) => {
  Object.assign(document.documentElement, { lang: language, dir: I18nService.isRTL ? 'rtl' : 'ltr' });
});

window.inside = inside;
ignoreTapsThrough();
keepFocusInView();
loadFonts();
AppRegistry.runApplication(appName, { rootTag: document.getElementById('app') });
