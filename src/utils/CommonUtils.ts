/*
 * Holds helpers for the app icon, product galleries and filter lists. The first two take their
 * settings from ConfigHelper at each call, so a changed configuration counts from the next call
 * on; the comparison depends on its arguments alone.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { AppIcon } from '@/platform/AppIcon';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { JSONUtils } from './JSONUtils';
import { isDeepEqual } from './ObjectCompareUtils';

const APP_IDENTIFIER = 'com.varnelgroupreactapps';

export const CommonUtils = {
  /** The seasonal icon while the configuration asks for it. */
  async changeAppIconForIOS(): Promise<void> {
    if (!PlatformUtils.isIOS()) return;
    const wanted = ConfigHelper.getIsAppIconChangeEnabled() ? 'BlackFriday' : 'Default';
    const current = await AppIcon.getName();
    // An undefined name leaves the icon alone, and so does one that already matches, so repeated
    // calls make no further request.
    if (current !== undefined && current !== wanted) await AppIcon.change(wanted, APP_IDENTIFIER);
  },

  hideInfographicImages<Image extends object>(images: Image[]): Image[] {
    const { startIndex, deleteCount } = ConfigHelper.infoGraphicImageRemove();
    // The configuration counts from 1.
    const first = startIndex - 1;
    // The merge yields new image objects, which callers may change without touching their input.
    // With startIndex 1 and deleteCount 1, first is 0 and only the first image goes.
    return JSONUtils.mergeDeep({ images }).images.filter(
      (_, index) => index < first || index >= first + deleteCount,
    );
  },

  /** Compares filters regardless of their order. */
  compareFilterArraysDeepCheck(filters: object[] = [], others: object[] = []): boolean {
    // Compares by content, so equal filters match even when they are separate objects.
    const holds = (list: object[], filter: object) => list.some((item) => isDeepEqual(item, filter));
    return (
      filters.length === others.length &&
      filters.every((filter) => holds(others, filter)) &&
      others.every((filter) => holds(filters, filter))
    );
  },
};
