import { PlatformUtils } from '@/platform/PlatformUtils';

/** Android's buttons speak in capitals, where the script has them. */
export const inCapitals = (text: string): string => (PlatformUtils.isAndroid() ? text.toUpperCase() : text);
