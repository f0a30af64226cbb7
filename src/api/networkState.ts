import { createReducer } from '@reduxjs/toolkit';
import type { ConnectivityRecord } from '@/platform/Connectivity';

const NetworkActionActionTypes = { INTERNET_CHANGE: { CHANGE: 'network/CHANGE' } } as const;

export const NetworkActions = {
  networkChange: (report: ConnectivityRecord) => ({
    type: NetworkActionActionTypes.INTERNET_CHANGE.CHANGE,
    payload: report,
  }),
};

export interface NetworkState {
  isConnected: boolean;
  network?: ConnectivityRecord;
}

const initialNetworkState: NetworkState = { isConnected: true };

export const networkReducer = createReducer(initialNetworkState, (builder) => {
  builder.addCase(
    NetworkActionActionTypes.INTERNET_CHANGE.CHANGE,
    (_, action: ReturnType<typeof NetworkActions.networkChange>) => ({
      // Platforms report null while the state is unknown. Calls must not wait for that.
      isConnected: action.payload.isConnected !== false,
      network: action.payload,
    }),
  );
});
