import { ConfigHelper } from '@/config/ConfigHelper';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys as Keys } from '@/storage/LocalStorageKeys';
import { downloadLaunchVideo, getLaunchVideoPath } from '@/theme/images/launchVideo';

interface FilmSettings {
  url?: string;
  skipIntroEnabled?: boolean;
}

const settings = (): FilmSettings =>
  ConfigHelper.isSplashVideoEnabled()
    ? ((ConfigHelper.getConfigValueForKey('splashVideo') || {}) as FilmSettings)
    : {};

/** Fetches the film that the next launch begins with, unless it is there already. */
export async function loadSplashVideoData(): Promise<void> {
  const { url = '', skipIntroEnabled = false } = settings();
  await LocalStorage.set(Keys.splashVideoTimeout, ConfigHelper.splashVideoTimeout());
  await LocalStorage.set(Keys.skipIntroEnabled, skipIntroEnabled);
  if (!url) await LocalStorage.set(Keys.splashVideoLocalPath, '');
  else if (url !== (await LocalStorage.get(Keys.splashVideoRemoteSrc)) || !(await getLaunchVideoPath())) {
    await downloadLaunchVideo(url);
  }
}

export interface LaunchFilm {
  path: string;
  /** Milliseconds for which it may delay the launch. */
  timeout: number;
  canSkip: boolean;
}

/** The film that the last run saved for this one. */
export async function readLaunchFilm(): Promise<LaunchFilm | undefined> {
  const path = await getLaunchVideoPath();
  if (!path) return undefined;
  const timeout = (await LocalStorage.get<number>(Keys.splashVideoTimeout)) ?? 0;
  return { path, timeout, canSkip: Boolean(await LocalStorage.get(Keys.skipIntroEnabled)) };
}
