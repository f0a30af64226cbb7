import { ConfigHelper } from '@/config/ConfigHelper';
import { tellKit } from '@/platform/OutsideKit';
import { isHybris } from '@/root';

/** Recordings are about the way to an order. What a shopper does after it is not watched. */
export function stopSessionRecording(): void {
  if (!isHybris && ConfigHelper.isPostHogModuleEnabled()) tellKit('ProductAnalytics', 'stopSessionRecording');
}
