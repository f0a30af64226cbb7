/** Layouts by their rows and columns, as content pages name them. */
const GRIDS = new Set(
  (
    '1X1 1X1.25 1X1.5 1X2 1X2.5 1X3 1X3.5 1X4 1X4.5 2X1 2X2 2X3 2X4 3X1 3X2 3X3 3X4 4X1 4X2 4X3 4X4 ' +
    '5X2 5X3 6X2 6X3 7X2 8X2'
  ).split(' '),
);

/** Rows and columns of a layout; undefined for an unknown one. */
export const gridOf = (layout: string): string[] | undefined =>
  GRIDS.has(layout) ? layout.split('X') : undefined;

/** Size in which the picture service delivers the pictures of a layout; undefined for an unknown one. */
export function pictureTemplate(layout: string): string | undefined {
  if (layout === 'QRTRotatingBanner-LeftMargin') return 'banimg-m-rb';
  const [, columns] = gridOf(layout) ?? [];
  return columns && `banimg-m-tc-${columns.replace('.', '_')}`;
}
