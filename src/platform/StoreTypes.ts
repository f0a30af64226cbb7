import type { AsyncStorage } from '@react-native-async-storage/async-storage';

export interface TextStore {
  get(key: string): string | undefined;
  set(key: string, value: string): void;
  remove(key: string): void;
  keys(): string[];
  clear(): void;
}

export type AsyncTextStore = Omit<AsyncStorage, 'getMany' | 'setMany'>;
