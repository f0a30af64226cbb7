/*
 * Looks up single style values in the current token set. Except for getCoreToken, which reads the
 * fixed core scales, the getters call designTokens() at each use, so a call after a Tillo switch
 * reads the new set while a value kept from before stays old. The colour getters come from two
 * factories: one for roles that hold a colour directly, one for families with several roles.
 */
import { core } from './core';
import { designTokens } from './designToken';
import type { TokenWeight } from './fonts';
import type { SemanticToken } from './semantic';
import type { SizeStep } from './typography';

type Colours = SemanticToken['colors'];
type Kind = keyof Colours;
/**
 * Maps each role to its own name or to never, and the lookup at the end drops the nevers: for
 * text, "subtle" is plain while "brand" is a family.
 */
type Plain<K extends Kind> = {
  [Role in keyof Colours[K]]: Colours[K][Role] extends string ? Role : never;
}[keyof Colours[K]];
type Family<K extends Kind> = Exclude<keyof Colours[K], Plain<K>>;

const colour =
  <K extends Kind>(kind: K) =>
  (role: Plain<K>): string =>
    designTokens().semantic.colors[kind][role] as string;

/** A family's colour for a role, or its default one. */
const variant =
  <K extends Kind>(kind: K) =>
  <F extends Family<K>>(family: F, role: keyof Colours[K][F] | 'default' = 'default'): string => {
    // The cast lets a role be absent, in which case the family's default colour is used.
    const roles = designTokens().semantic.colors[kind][family] as Record<string, string> | undefined;
    return (roles?.[role as string] ?? roles?.default) as string;
  };

/** Reads the current tokens. */
export const designTokenUtils = {
  getCoreToken: <Group extends keyof typeof core>(group: Group, step: keyof (typeof core)[Group]) =>
    core[group][step] as number,

  getFontFamily: (weight: TokenWeight): string => designTokens().font[weight] ?? designTokens().font.regular,
  getFontSize: (size: SizeStep): number => designTokens().typography.fontSize[size],
  getLineHeight: (size: SizeStep, weight: TokenWeight = 'regular'): number =>
    designTokens().typography.lineHeight[size]?.[weight],

  getTextColor: colour('text'),
  getBackgroundColor: colour('background'),
  getBorderColor: colour('border'),
  getIconColor: colour('icon'),
  getTextVariant: variant('text'),
  getBackgroundVariant: variant('background'),
  getBorderVariant: variant('border'),
};
