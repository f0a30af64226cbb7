import { theme } from './theme';

export const StyleUtils = {
  /** That part of the window's width, in whole points. */
  widthPercentage: (percentage: number): number => Math.round((percentage * theme.viewport.width) / 100),
};
