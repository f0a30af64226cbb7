// Written by scripts/assets.

export const assetEdition = '5b79355d';
