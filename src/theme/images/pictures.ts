import { conceptColours } from '../conceptColours';
import { legible } from '../legible';
import { openPicture } from './openPicture';
import type { Picture } from './Picture';
import { pictureSizes } from './pictureSizes';

type Folders = typeof pictureSizes;
type Folder = keyof Folders;
/** "img/tick", "concepts/tillo-images/logo_en": a file of `src/assets`, with its extension unless it is a PNG. */
export type PicturePath = { [F in Folder]: `${F}/${keyof Folders[F] & string}` }[Folder];

const opened = new Map<string, Picture>();

/** Returns the same record every time, so that unchanged pictures aren't redrawn; nothing for an unknown path. */
export function pictureAt(path: string): Picture | undefined {
  const openedPicture = opened.get(path);
  if (openedPicture) return openedPicture;
  const end = path.lastIndexOf('/');
  const folder = pictureSizes[path.slice(0, end) as Folder] as
    | Record<string, readonly [number, number, true?]>
    | undefined;
  const name = path.slice(end + 1);
  if (!folder || !Object.hasOwn(folder, name)) return undefined;
  const [width, height, isInShopColour] = folder[name];
  const picture = openPicture(name.includes('.') ? path : `${path}.png`, width, height);
  if (isInShopColour) picture.tintColor = legible(conceptColours().brandColor);
  opened.set(path, picture);
  return picture;
}

/** A record of pictures that are only opened when they are read. */
export const picturesAt = <Key extends string>(paths: Partial<Record<Key, PicturePath>>) =>
  Object.defineProperties(
    {},
    Object.fromEntries(
      Object.entries(paths).map(([key, path]) => [
        key,
        { get: () => pictureAt(path as PicturePath), enumerable: true },
      ]),
    ),
  ) as Partial<Record<Key, Picture>>;
