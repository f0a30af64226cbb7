/** "…_750x420?fmt=auto": editors' tools write a picture's size behind its name. */
const SIZE = /_(\d{2,4})x(\d{2,4})(?:\.\w+)?(?:[?$]|$)/;

/** Height divided by width, if the address tells it, so that the frame is ready before the picture. */
export function pictureRatio(address: string): number | undefined {
  const [, width, height] = SIZE.exec(address) ?? [];
  return width ? Number(height) / Number(width) : undefined;
}
