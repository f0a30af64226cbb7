import { CrashReporter } from '@/platform/CrashReporter';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

let xTraceId = '';

/** The id under which the back end's own logs know this shopper's calls. */
export const TraceIDUtils = {
  getTraceId: async (): Promise<string> =>
    xTraceId || ((await LocalStorage.get<string>(LocalStorageKeys.TRACE_ID)) ?? ''),
  async saveTraceId(id?: string): Promise<void> {
    if (!id || id === xTraceId) return;
    xTraceId = id;
    await LocalStorage.set(LocalStorageKeys.TRACE_ID, id);
    CrashReporter.setAttribute(LocalStorageKeys.TRACE_ID, id);
  },
};
