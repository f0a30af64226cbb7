export type AppRoot = 'hybris' | 'broadleaf';

export const appRoot = 'broadleaf' as AppRoot;
export const isHybris = false as boolean;
