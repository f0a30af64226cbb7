import { Image, type ImageURISource } from 'react-native';
import type { PictureProps } from './PictureProps';

const CACHES = { immutable: 'force-cache', web: 'default', cacheOnly: 'only-if-cached' } as const;

/** A picture, kept on the phone once it has been seen. */
export function Picture({
  source,
  cache = 'web',
  priority: _priority,
  onLoad,
  'aria-label': label,
  ...others
}: PictureProps) {
  const found = typeof source === 'string' ? { uri: source } : source;
  const uri = (found as ImageURISource | undefined)?.uri;
  return (
    <Image
      {...others}
      source={uri ? { ...(found as ImageURISource), cache: CACHES[cache] } : found}
      onLoad={({ nativeEvent }) => onLoad?.(nativeEvent.source)}
      accessible={Boolean(label)}
      aria-label={label}
    />
  );
}
