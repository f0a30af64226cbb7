export type AppRoot = 'hybris' | 'broadleaf';

export const appRoot = 'hybris' as AppRoot;
export const isHybris = true as boolean;
