/** A few colours belong together: those of one button, one text, one border. */
export interface ColourStyle {
  backgroundColor?: string;
  color?: string;
  borderColor?: string;
  borderRadius?: number;
  titleColor?: string;
  lightPrimaryColor?: string;
}

/**
 * Either a bare colour or a group of them, so a reader must know which form its key has.
 */
export type ColourEntry = string | ColourStyle;

export type ColourSection =
  | 'onBoarding'
  | 'discovery'
  | 'checkout'
  | 'common'
  | 'myList'
  | 'myAccount'
  | 'payment'
  | 'titleStyle'
  | 'basketScreen';

export interface ColourSet {
  components: Partial<Record<ColourSection, Record<string, ColourEntry>>>;
}

/**
 * White text unless told otherwise: fill('#1FB9E3') gives { backgroundColor: '#1FB9E3', color:
 * '#ffffff' }.
 */
export const fill = (backgroundColor: string, color = '#ffffff'): ColourStyle => ({ backgroundColor, color });
export const text = (color: string): ColourStyle => ({ color });
export const edge = (borderColor: string): ColourStyle => ({ borderColor });
/**
 * Unlike fill, sets no text colour.
 */
export const ground = (backgroundColor: string): ColourStyle => ({ backgroundColor });

/**
 * One object shared by several themes' sets; changing it in place would change them all.
 */
export const assemblyNote: ColourStyle = { backgroundColor: '#FFF5E6', titleColor: '#212121' };
