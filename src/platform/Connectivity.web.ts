import type { ConnectivityRecord } from './ConnectivityTypes';

const record = (): ConnectivityRecord => ({
  isConnected: navigator.onLine,
  type: navigator.onLine ? 'other' : 'none',
});

export const Connectivity = {
  fetch: async (): Promise<ConnectivityRecord> => record(),
  subscribe(listener: (report: ConnectivityRecord) => void): () => void {
    const report = () => listener(record());
    window.addEventListener('online', report);
    window.addEventListener('offline', report);
    report();
    return () => {
      window.removeEventListener('online', report);
      window.removeEventListener('offline', report);
    };
  },
};
