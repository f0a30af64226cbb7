import { browserStore } from './browser/browserStore';
import { visit } from './browser/visit';
import { Device } from './Device';

const store = browserStore('direction');
if (visit.firstChoices) store.set('rtl', String(visit.firstChoices.language === 'ar'));

/** The phone's language decides the direction until one is chosen. */
const isArabicDevice = () => Device.languages()[0].startsWith('ar');

/** A forced direction takes effect at the next start, as on a phone. */
export const LayoutDirection = {
  isRTL: (store.get('rtl') ?? String(isArabicDevice())) === 'true',
  allowRTL(_allow: boolean): void {},
  forceRTL(force: boolean): void {
    store.set('rtl', String(force));
  },
};
