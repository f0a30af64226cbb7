import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import type { ImageName } from '@/theme/images/Images';

/** The sign beside "added". Each Broadleaf shop has its own. */
export function addedTick(isRevampedLook: boolean): ImageName | undefined {
  if (isHybris) return undefined;
  if (ConfigHelper.isConceptZento()) return isRevampedLook ? 'checkmarkCircle' : 'zento_prebasket_tick';
  if (ConfigHelper.isConceptPellan()) return 'pw_prebasket_tick';
  if (ConfigHelper.isConceptDovrin()) return 'dv_prebasket_tick';
  return isRevampedLook ? 'tickImg' : 'legacy_prebasket_tick';
}
