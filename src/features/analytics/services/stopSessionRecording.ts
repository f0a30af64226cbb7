import { ConfigHelper } from '@/config/ConfigHelper';
import { tellKit } from '@/platform/OutsideKit';
import { isHybris } from '@/root';

/** Recordings cover the way to an order. They stop after it. */
export function stopSessionRecording(): void {
  if (!isHybris && ConfigHelper.isPostHogModuleEnabled()) tellKit('ProductAnalytics', 'stopSessionRecording');
}
