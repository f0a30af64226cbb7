import { useEffectEvent, useLayoutEffect } from 'react';
import type { ImageURISource, ViewStyle } from 'react-native';
import { unstable_createElement as createElement } from 'react-native-web';
import { LayoutDirection } from './LayoutDirection';
import { colourOf, type PictureProps, type PictureSource } from './PictureProps';
import { usePictureRetry } from './usePictureRetry';

const FITS = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'none' };

function addressOf(source: PictureSource | undefined): string | undefined {
  if (typeof source === 'string') return source || undefined;
  return (source as ImageURISource | undefined)?.uri || undefined;
}

interface LoadEvent {
  currentTarget: { naturalWidth: number; naturalHeight: number };
}

/** A picture. It loads at once, as on a phone: lazy pictures would slow down every frame while scrolling. */
export function Picture({
  source,
  resizeMode = 'cover',
  style,
  tintColor = colourOf(source),
  priority = 'normal',
  cache: _cache,
  onLoadStart,
  onLoad,
  onError,
  onLoadEnd,
  'aria-label': label,
  testID,
}: PictureProps) {
  const address = addressOf(source);
  const { hasFailed, attempt, noteFailure } = usePictureRetry(address);
  const key = address && `${address} ${attempt}`;
  const begin = useEffectEvent(() => onLoadStart?.());
  // Before the browser paints: a cached picture loads right after it was rendered.
  useLayoutEffect(() => {
    if (key) begin();
  }, [key]);
  // Keeps its place, as on a phone.
  if (!address) return createElement('div', { style, testID });

  const image = {
    key,
    src: address,
    alt: label ?? '',
    testID,
    draggable: false,
    decoding: 'async',
    fetchPriority: priority === 'normal' ? 'auto' : priority,
    onLoad: ({ currentTarget: { naturalWidth, naturalHeight } }: LoadEvent) => {
      onLoad?.({ width: naturalWidth, height: naturalHeight });
      onLoadEnd?.();
    },
    onError: () => {
      noteFailure();
      onError?.();
      onLoadEnd?.();
    },
    style: [
      { objectFit: FITS[resizeMode] },
      style,
      tintColor ? shapeOf(address, tintColor) : null,
      // A browser would draw a sign for a broken picture.
      hasFailed && { visibility: 'hidden' },
    ],
  };
  return createElement('img', image, { writingDirection: LayoutDirection.isRTL ? 'rtl' : 'ltr' });
}

/**
 * Fills the picture's shape with one colour: the picture itself is moved out of its frame and only masks the
 * background.
 */
const shapeOf = (address: string, colour: string): ViewStyle =>
  ({
    objectPosition: '-9999px',
    backgroundColor: colour,
    maskImage: `url("${address}")`,
    maskSize: 'contain',
    maskPosition: 'center',
    maskRepeat: 'no-repeat',
  }) as ViewStyle;
