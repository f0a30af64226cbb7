/** The back end's host is part of the build here: its client stays. */
export const renewClients = (): void => {};
