import { BuildConfig } from '@/platform/BuildConfig';
import { Device } from '@/platform/Device';
import { LayoutDirection } from '@/platform/LayoutDirection';

interface Setting {
  concept?: string;
  isRTL?: boolean;
  os?: 'android' | 'ios';
}

/** Sets what normally can't change while the app runs. The defaults are an English Zento app on Android. */
export function runAs({ concept = 'zento', isRTL = false, os = 'android' }: Setting = {}): void {
  BuildConfig.CONCEPT = concept;
  LayoutDirection.isRTL = isRTL;
  Device.os = os;
}
