import { hostModule } from './hostModule';

const host = () => hostModule('AppIconManager');

export const AppIcon = {
  /** Undefined under a host that cannot change its icon. */
  getName: async (): Promise<string | undefined> => host()?.getIconName(),
  change: async (name: string, appIdentifier: string): Promise<void> =>
    host()?.changeIcon(name, appIdentifier),
};
