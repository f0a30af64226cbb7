import { BuildConfig } from '@/platform/BuildConfig';
import { Device } from '@/platform/Device';
import { LayoutDirection } from '@/platform/LayoutDirection';

interface Setting {
  concept?: string;
  isRTL?: boolean;
  os?: 'android' | 'ios';
}

/** Settings that a build and a start fix for a whole run. Each call starts from an English Zento on Android. */
export function runAs({ concept = 'zento', isRTL = false, os = 'android' }: Setting = {}): void {
  BuildConfig.CONCEPT = concept;
  LayoutDirection.isRTL = isRTL;
  Device.os = os;
}
