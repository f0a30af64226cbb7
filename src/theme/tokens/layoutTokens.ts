/*
 * Names steps of the core scales by their purpose. The exports up to the new Tillo one are the
 * same object, so an edit to it reaches those concepts together. The Tillo set copies the top
 * level and the radii before replacing some of them; its spacing and stroke are still the shared
 * objects.
 */
import { core } from './core';

const { spacing, radius, border } = core;

/**
 * The casts type each radius as a plain number, so another LayoutToken may pick a different step,
 * as tlnewLayoutToken does with radius.rounded for cta.
 */
const layoutToken = {
  spacing: {
    none: spacing['0x'],
    '3xs': spacing['0_5x'],
    '2xs': spacing['1x'],
    xs: spacing['1_5x'],
    sm: spacing['2x'],
    md: spacing['3x'],
    lg: spacing['4x'],
    xl: spacing['5x'],
    '2xl': spacing['6x'],
    '3xl': spacing['8x'],
    '4xl': spacing['10x'],
    '5xl': spacing['12x'],
    '6xl': spacing['16x'],
    '7xl': spacing['20x'],
  },
  radius: {
    none: radius['0x'] as number,
    default: radius['1x'] as number,
    cta: radius['1x'] as number,
    container: radius['2x'] as number,
    input: radius['2x'] as number,
    badge: radius['2x'] as number,
    skeleton: radius['2x'] as number,
    toast: radius['2x'] as number,
    chip: radius['2x'] as number,
    search: radius['2x'] as number,
  },
  stroke: { none: border[0], default: border[100], thick: border[200] },
};

export type LayoutToken = typeof layoutToken;

export const zqLayoutToken = layoutToken;
export const pwLayoutToken = layoutToken;
export const dvLayoutToken = layoutToken;
export const kvLayoutToken = layoutToken;
export const rzLayoutToken = layoutToken;

/** The new Tillo design is the round one. */
export const tlnewLayoutToken: LayoutToken = {
  ...layoutToken,
  radius: {
    ...layoutToken.radius,
    cta: radius.rounded,
    container: radius['3x'],
    input: radius['3x'],
    toast: radius['3x'],
    chip: radius.rounded,
    search: radius['3x'],
  },
};
