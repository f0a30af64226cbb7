/*
 * Draws a picture in a square whose corners are rounded by half its side: size 40 gives a radius
 * of 20.
 */
import type { ImageStyle, StyleProp } from 'react-native';
import { Picture } from '@/platform/Picture';
import type { PictureProps } from '@/platform/PictureProps';

interface Props extends Omit<PictureProps, 'style'> {
  size: number;
  /**
   * Applied after the circle's own style, so it can override size and radius.
   */
  style?: StyleProp<ImageStyle>;
}

/** A picture as a circle. */
export const ImageRound = ({ size, style, ...picture }: Props) => (
  <Picture {...picture} style={[{ width: size, height: size, borderRadius: size / 2 }, style]} />
);
