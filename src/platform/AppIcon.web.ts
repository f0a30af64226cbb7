import { browserStore } from './browser/browserStore';

/** A page has no icon on a home screen, so the chosen name is only stored. */
export const AppIcon = {
  getName: async (): Promise<string | undefined> => browserStore('host').get('appIcon') ?? 'Default',
  change: async (name: string, _appIdentifier: string): Promise<void> =>
    browserStore('host').set('appIcon', name),
};
