import { PlatformUtils } from '@/platform/PlatformUtils';

/** Android's buttons are written in capitals. */
export const toButtonCase = (text: string): string => (PlatformUtils.isAndroid() ? text.toUpperCase() : text);
