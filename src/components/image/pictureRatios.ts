import { keyValueStore } from '@/platform/KeyValueStore';
import { Logger } from '@/utils/Logger';

/** Enough for a year's pictures. */
const MAX_COUNT = 1000;

/** Kept on the phone, so that nothing moves while known pictures load again. */
const store = () => keyValueStore('pictureRatios');
const ratios = new Map<string, number>();

/** A picture's height as part of its width. 0 if it has never loaded. */
export const ratioOf = (uri: string): number => ratios.get(uri) ?? (Number(store().get(uri)) || 0);

export function keepRatio(uri: string, ratio: number): void {
  if (ratioOf(uri) === ratio) return;
  ratios.set(uri, ratio);
  try {
    if (store().keys().length >= MAX_COUNT) store().clear();
    store().set(uri, String(ratio));
  } catch (error) {
    Logger.info('A full phone forgets the proportions of pictures', error);
  }
}
