import { PlatformUtils } from '@/platform/PlatformUtils';

export const ThemeUtils = {
  /** A theme value may be given per phone system; an empty one counts as missing. */
  getValueFromData: (value: unknown): unknown =>
    (value as Record<string, unknown> | null | undefined)?.[PlatformUtils.getPlatform()] || value,
};
