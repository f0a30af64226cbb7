import { ConfigHelper } from '@/config/ConfigHelper';
import { AppIcon } from '@/platform/AppIcon';
import { PlatformUtils } from '@/platform/PlatformUtils';

const APP_IDENTIFIER = 'com.varnelgroupreactapps';

/** The seasonal icon while the configuration asks for it. Only iOS lets an app change its icon. */
export async function changeAppIcon(): Promise<void> {
  if (!PlatformUtils.isIOS()) return;
  const wanted = ConfigHelper.isAppIconChangeEnabled() ? 'BlackFriday' : 'Default';
  const current = await AppIcon.getName();
  if (current !== undefined && current !== wanted) await AppIcon.change(wanted, APP_IDENTIFIER);
}
