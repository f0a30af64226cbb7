import type { Handset } from './Handset';

/** The language chosen in the phone's settings. */
const phoneLanguage = (): string => Intl.DateTimeFormat().resolvedOptions().locale;

/** Whether React Native mirrors the layout. On Android it doesn't know the phone's language. */
export function isMirrored({ os, store }: Pick<Handset, 'os' | 'store'>): boolean {
  const settings = store('system');
  const isAllowed = settings.get('allowRTL') ?? true;
  return (
    settings.get('forceRTL') === true ||
    (isAllowed === true && os === 'ios' && phoneLanguage().startsWith('ar'))
  );
}
