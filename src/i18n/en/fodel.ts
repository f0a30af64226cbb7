export const fodel = {} as const;
