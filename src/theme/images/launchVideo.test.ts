import { beforeEach, expect, test, vi } from 'vitest';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { downloadLaunchVideo, getLaunchVideoPath } from './launchVideo';

/** Replaces the browser's cache, which does not exist in tests. */
function provideCache() {
  const files = new Map<string, Response>();
  const cache = {
    match: async (address: string) => files.get(address)?.clone(),
    put: async (address: string, file: Response) => void files.set(address, file),
    delete: async (address: string) => files.delete(address),
  };
  vi.stubGlobal('caches', { open: async () => cache });
  return files;
}

const answer = (status: number) => {
  globalThis.fetch = async () => new Response('video', { status });
};

let files: Map<string, Response>;

beforeEach(() => {
  files = provideCache();
});

test('the next launch finds the downloaded video, unless the file was deleted', async () => {
  answer(200);
  expect(await downloadLaunchVideo('https://media/intro.MOV?v=2')).toBeTruthy();
  expect([...files.keys()]).toEqual([expect.stringMatching(/\/splashvideo\.MOV$/)]);
  expect(await LocalStorage.get(LocalStorageKeys.splashVideoRemoteSrc)).toBe('https://media/intro.MOV?v=2');
  expect(await getLaunchVideoPath()).toBeTruthy();
  files.clear();
  expect(await getLaunchVideoPath()).toBeUndefined();
});

test('a failed download leaves no video for the next launch', async () => {
  answer(200);
  await downloadLaunchVideo('https://media/intro');
  answer(404);
  expect(await downloadLaunchVideo('https://media/intro')).toBeUndefined();
  expect(await getLaunchVideoPath()).toBeUndefined();
  expect(await LocalStorage.get(LocalStorageKeys.splashVideoRemoteSrc)).toBe('');
});
