import legacy, { createAsyncStorage } from '@react-native-async-storage/async-storage';
import type { AsyncTextStore } from './StoreTypes';

/** Each name is a store of its own. */
export const asyncStore = (name: string): AsyncTextStore => createAsyncStorage(name);

/** The one store that the library had in earlier releases of the app. */
export const legacyStore: AsyncTextStore = legacy;
