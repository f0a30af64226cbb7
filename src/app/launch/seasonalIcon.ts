import { ConfigHelper } from '@/config/ConfigHelper';
import { AppIcon } from '@/platform/AppIcon';
import { PlatformUtils } from '@/platform/PlatformUtils';

const APP_IDENTIFIER = 'com.varnelgroupreactapps';

/** The seasonal icon while the configuration asks for it. Only iOS lets an app change its icon. */
export async function changeAppIcon(): Promise<void> {
  if (!PlatformUtils.isIOS()) return;
  const iconName = ConfigHelper.isAppIconChangeEnabled() ? 'BlackFriday' : 'Default';
  const currentName = await AppIcon.getName();
  if (currentName !== undefined && currentName !== iconName) await AppIcon.change(iconName, APP_IDENTIFIER);
}
