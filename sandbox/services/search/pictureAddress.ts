import type { PictureAddress } from './hits';

/** Pictures are served beside the search service. Callers may put the size behind a bare address themselves. */
export const picturesOf =
  (url: string): PictureAddress =>
  (name, width, height) => {
    if (!name) return '';
    const address = `${new URL(url).origin}/svc/images/${name}`;
    return width ? `${address}?fmt=auto&w=${width}&h=${height}` : address;
  };
