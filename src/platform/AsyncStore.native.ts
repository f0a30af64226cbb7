import { createAsyncStorage } from '@react-native-async-storage/async-storage';
import type { AsyncTextStore } from './StoreTypes';

/** Each name is a store of its own. */
export const asyncStore = (name: string): AsyncTextStore => createAsyncStorage(name);
