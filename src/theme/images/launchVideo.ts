import { DocumentFiles } from '@/platform/DocumentFiles';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { Logger } from '@/utils/Logger';

const ENDING = /\.(mp4|mov|avi|mkv|webm|flv|wmv)(?=\?|$)/i;
const ARRIVING = 'splashvideo.part';

const fileNameFor = (url: string): string => `splashvideo.${ENDING.exec(url)?.[1] ?? 'mp4'}`;

/** The name and not the path: iOS moves the document folder with every update of the app. */
async function keep(name: string, url: string): Promise<void> {
  await LocalStorage.set(LocalStorageKeys.splashVideoLocalPath, name);
  await LocalStorage.set(LocalStorageKeys.splashVideoRemoteSrc, url);
}

/** Fetches the video for the next launch. Resolves to its path, or to undefined after a failure. */
export async function downloadLaunchVideo(url: string): Promise<string | undefined> {
  try {
    const status = await DocumentFiles.download(url, ARRIVING);
    if (status !== 200) throw new Error(`Video download failed with status ${status}`);
    const name = fileNameFor(url);
    await DocumentFiles.move(ARRIVING, name);
    await keep(name, url);
    return await DocumentFiles.getPath(name);
  } catch (error) {
    Logger.error('The launch video could not be kept', error);
    await keep('', '');
    return undefined;
  }
}

/** The video that an earlier run fetched, if it is still there. */
export async function getLaunchVideoPath(): Promise<string | undefined> {
  const name = await LocalStorage.get<string>(LocalStorageKeys.splashVideoLocalPath);
  return name && (await DocumentFiles.exists(name).catch(() => false))
    ? DocumentFiles.getPath(name)
    : undefined;
}
