/** "…_750x420?fmt=auto": editors' tools write a picture's size behind its name. */
const SIZE = /_(\d{2,4})x(\d{2,4})(?:\.\w+)?(?:[?$]|$)/;

/** Height by width, as far as the address tells: the frame then stands before the picture is there. */
export function pictureRatio(address: string): number | undefined {
  const [, width, height] = SIZE.exec(address) ?? [];
  return width ? Number(height) / Number(width) : undefined;
}
