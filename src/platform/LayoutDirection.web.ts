import { browserStore } from './browser/browserStore';
import { visit } from './browser/visit';
import { Device } from './Device';

const store = browserStore('direction');
if (visit.firstChoices) store.set('rtl', String(visit.firstChoices.language === 'ar'));

/** The phone's language decides the direction until one is chosen. */
const isArabicDevice = () => Device.languages()[0].startsWith('ar');

export const LayoutDirection = {
  isRTL: (store.get('rtl') ?? String(isArabicDevice())) === 'true',
  /** Takes effect at the next start, as on a phone. */
  force(isRTL: boolean): void {
    store.set('rtl', String(isRTL));
  },
};
