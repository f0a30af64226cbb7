import type { AppIconName } from './HostModules';
import { hostModule } from './hostModule';

const host = () => hostModule('AppIconManager');

export const AppIcon = {
  /** Undefined under a host that cannot change its icon. */
  getName: async (): Promise<AppIconName | undefined> => host()?.getIconName(),
  change: async (name: AppIconName, appIdentifier: string): Promise<void> =>
    host()?.changeIcon(name, appIdentifier),
};
