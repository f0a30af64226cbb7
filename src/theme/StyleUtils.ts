import { theme } from './theme';

export const StyleUtils = {
  get sliderWidth(): number {
    return theme.viewport.width;
  },
  get itemWidth(): number {
    return theme.viewport.width - theme.layout.screenPadding;
  },
  conditionalStyle: <Style extends object>(
    condition: boolean,
    style: Style,
  ): Style | Record<string, never> => (condition ? style : {}),
  /** That part of the window's width, in whole points. */
  widthPercentage: (percentage: number): number => Math.round((percentage * theme.viewport.width) / 100),
};
