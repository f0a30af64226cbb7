import { ConfigHelper } from '@/config/ConfigHelper';
import { theme } from '@/theme/theme';
import type { CMSComponent } from '../models/CMSComponent';
import type { PageFacts } from '../renderer/PageContext';
import { gridOf } from '../transform/pictureTemplate';

export const GAP = 12;
/** The proportions in which editors are asked to design large pictures. */
export const SCENE_RATIO = 576 / 750;
/** On a flatter picture, words and buttons would be cut. */
export const MIN_RATIO_UNDER_WORDS = 9 / 16;
/** Rows of this many banners show categories rather than scenes. */
const MIN_SMALL_COLUMNS = 4;
/** In a narrower tile of a grid, the name would break within a word. */
const MIN_TILE_WIDTH = 68;

/**
 * By the component's layout, if it has one: its own numbers may be meant for the web shop. "2.5" columns show that the row
 * scrolls sideways. A grid doesn't, so its number is rounded down.
 */
export function layoutOf(
  component: Pick<CMSComponent, 'layoutName'> & Partial<CMSComponent>,
  pageWidth = theme.viewport.width,
) {
  const { layoutName, responsiveRow, responsiveColumn } = component;
  const [rows, wantedColumns] = (gridOf(layoutName) ?? [responsiveRow, responsiveColumn]).map(Number);
  const isGrid = rows > 1;
  const usable = pageWidth - 2 * theme.layout.screenPadding;
  const maxColumns = isGrid ? Math.floor((usable + GAP) / (MIN_TILE_WIDTH + GAP)) : Infinity;
  const columns = Math.min((isGrid ? Math.floor(wantedColumns) : wantedColumns) || 1, maxColumns);
  const gaps = Math.ceil(columns) - 1;
  return {
    /** Rows below each other, or else one row that scrolls sideways. */
    isGrid,
    columns,
    /** Width of one tile. */
    width: Math.floor((usable - gaps * GAP) / columns),
    isSmall: columns >= MIN_SMALL_COLUMNS,
  };
}

const SCENES = ['Editorial', 'RECTANGULAR'];

/** Single pictures may reach the edges of the page. */
export const isFullWidth = (
  { bannerType }: Pick<CMSComponent, 'bannerType'>,
  { isCategoryPage }: PageFacts,
): boolean => ConfigHelper.isFullWidthBanner() && !isCategoryPage && SCENES.includes(bannerType);

/** Consecutive groups; one with everything where no size is set. */
export function getMatrixFrom<Item>(list: readonly Item[], size: number): Item[][] {
  if (!(size >= 1)) return [[...list]];
  return Array.from({ length: Math.ceil(list.length / size) }, (_, at) =>
    list.slice(at * size, (at + 1) * size),
  );
}
