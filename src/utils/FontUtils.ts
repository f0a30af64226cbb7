type FontStyles<Style> = Record<'regular' | 'medium' | 'bold', Style>;

export const FontUtils = {
  /** A copy, so that callers may change it without touching the theme. */
  chooseFontStyle<Style extends object>(
    { fontType }: { fontType?: string },
    styles: FontStyles<Style>,
  ): Style {
    const weight = fontType === 'medium' || fontType === 'bold' ? fontType : 'regular';
    return { ...styles[weight] };
  },
};
