interface Layout {
  /** Size in which the picture service delivers the component's pictures. */
  bannerTemplate?: string;
  isEnabled?: boolean;
}

const GRIDS = (
  '1X1 1X1.25 1X1.5 1X2 1X2.5 1X3 1X3.5 1X4 1X4.5 2X1 2X2 2X3 2X4 3X1 3X2 3X3 3X4 4X1 4X2 4X3 4X4 ' +
  '5X2 5X3 6X2 6X3 7X2 8X2'
).split(' ');

/** Rows and columns, as content pages name them. */
const grids = GRIDS.map((name): [string, Layout] => {
  const [, columns] = name.split('X');
  return [name, { bannerTemplate: `banimg-m-tc-${columns.replace('.', '_')}` }];
});

const layouts = new Map<string, Layout>([
  ...grids,
  ['QRTRotatingBanner-LeftMargin', { bannerTemplate: 'banimg-m-rb' }],
  ['isDefaultNavigation', { isEnabled: false }],
]);

/** How content and screens are laid out, by name; all themes are alike in it. */
export const ThemeService = {
  getComponentLayout: ({ name }: { name: string; themeName?: string }): Layout | undefined =>
    layouts.get(name),
};
