import { providedLater } from '@/utils/providedLater';

/** State of the connection. The store provides it. */
export const connection = providedLater<() => boolean>();

/** Calls that are made before there is a store count as online. */
export const isOffline = (): boolean => connection.current()?.() === false;
