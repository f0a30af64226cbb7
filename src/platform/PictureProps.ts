import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';

/** An address, or a picture that comes with the app. */
export type PictureSource = ImageSourcePropType | string;

/** The tint colour that belongs to a built-in picture. */
export const colourOf = (source: PictureSource | undefined): string | undefined =>
  (source as { tintColor?: string } | undefined)?.tintColor;

export interface PictureProps {
  source: PictureSource | undefined;
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'center';
  style?: StyleProp<ImageStyle>;
  /** Draws its shape in one colour. */
  tintColor?: string;
  /** Pictures in view come before those that are merely on the page. */
  priority?: 'low' | 'normal' | 'high';
  /** "immutable" never asks whether the picture has changed; "web" follows the server's cache headers. */
  cache?: 'immutable' | 'web' | 'cacheOnly';
  onLoadStart?: () => void;
  /** Gets the picture's own size. */
  onLoad?: (size: { width: number; height: number }) => void;
  onError?: () => void;
  /** Called after a picture has loaded or failed. */
  onLoadEnd?: () => void;
  testID?: string;
  /** Description for screen readers. Pictures without it are decoration. */
  'aria-label'?: string;
}
