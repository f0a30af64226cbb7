import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useDispatch } from 'react-redux';
import { Connectivity } from '@/platform/Connectivity';
import type { ConnectivityRecord } from '@/platform/ConnectivityTypes';
import { Logger } from '@/utils/Logger';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import { NetworkActions } from './networkState';

/** Keeps the store's network flag in step with the phone. Drawn once, below the store. */
export function NetworkStatusListener(): null {
  const dispatch = useDispatch();

  useEffect(() => {
    const ignoreEarlier = lateResponseGuard();
    const setNetworkStatus = (report: ConnectivityRecord) => dispatch(NetworkActions.networkChange(report));

    const endReports = Connectivity.subscribe((report) => {
      ignoreEarlier();
      setNetworkStatus(report);
    });
    const appState = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      // A report that comes while the phone is still answering is newer than the answer.
      const isCurrent = ignoreEarlier();
      Connectivity.fetch()
        .then((report) => isCurrent() && setNetworkStatus(report))
        .catch((error) => Logger.info('Connectivity could not be read', error));
    });
    return () => {
      endReports();
      appState.remove();
    };
  }, [dispatch]);

  return null;
}
