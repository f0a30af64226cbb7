import { useEffect } from 'react';
import { isMissing } from '@/api/isMissing';
import { retryLater } from '@/api/retryLater';
import { useRequest } from './useRequest';

/**
 * Data that a page can do without, loaded for each key except an empty one, and again for each new `version` of its
 * subject. After a failure there is none, or `fallback`, until the connection or the service is back.
 */
export function useOptionalData<Data>(
  load: (key: string) => Promise<Data>,
  key = 'all',
  fallback?: Data,
  version?: unknown,
): Data | undefined {
  const { data, error, failures, reload } = useRequest(load, key);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new version is loaded under the same key
  useEffect(() => {
    if (key) reload();
  }, [key, reload, version]);
  const canRetry = Boolean(error) && !isMissing(error);
  useEffect(() => (canRetry ? retryLater(failures, reload) : undefined), [canRetry, failures, reload]);
  return data ?? (failures > 0 ? fallback : undefined);
}
