import { providedLater } from '@/utils/providedLater';

/** Whether the phone has a connection, as the store knows it. */
export const connection = providedLater<() => boolean>();

/** Calls that are made before there is a store count as online. */
export const isOffline = (): boolean => connection.current()?.() === false;
