import { createAction, createReducer } from '@reduxjs/toolkit';
import type { ConnectivityRecord } from '@/platform/ConnectivityTypes';

export const NetworkActions = { networkChange: createAction<ConnectivityRecord>('network/CHANGE') };

export interface NetworkState {
  isConnected: boolean;
  network?: ConnectivityRecord;
}

const initialNetworkState: NetworkState = { isConnected: true };

export const networkReducer = createReducer(initialNetworkState, (builder) => {
  builder.addCase(NetworkActions.networkChange, (_, { payload: network }) => ({
    // Platforms report null while the state is unknown. Calls must not wait for that.
    isConnected: network.isConnected !== false,
    network,
  }));
});
