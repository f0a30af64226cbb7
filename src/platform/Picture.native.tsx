import { Image, type ImageSourcePropType, type ImageURISource } from 'react-native';
import { colourOf, type PictureProps, type PictureSource } from './PictureProps';
import { usePictureRetry } from './usePictureRetry';

const CACHES = { immutable: 'force-cache', web: 'default', cacheOnly: 'only-if-cached' } as const;

/** An address that is still empty is no picture to a phone. */
function sourceOf(
  source: PictureSource | undefined,
  cache: keyof typeof CACHES,
): ImageSourcePropType | undefined {
  const pictureSource = typeof source === 'string' ? { uri: source } : source;
  const { uri } = (pictureSource ?? {}) as ImageURISource;
  if (uri === '') return undefined;
  return uri ? { ...(pictureSource as ImageURISource), cache: CACHES[cache] } : pictureSource;
}

/** A picture, kept on the phone once it has been seen. */
export function Picture({
  source,
  tintColor = colourOf(source),
  cache = 'web',
  priority: _priority,
  onLoad,
  onError,
  'aria-label': label,
  ...others
}: PictureProps) {
  const imageSource = sourceOf(source, cache);
  const { attempt, noteFailure } = usePictureRetry((imageSource as ImageURISource | undefined)?.uri);
  return (
    <Image
      {...others}
      key={attempt}
      source={imageSource}
      tintColor={tintColor}
      onLoad={({ nativeEvent }) => onLoad?.(nativeEvent.source)}
      onError={() => {
        noteFailure();
        onError?.();
      }}
      accessible={Boolean(label)}
      aria-label={label}
    />
  );
}
