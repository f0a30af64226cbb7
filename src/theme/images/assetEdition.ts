// Written by scripts/assets.

export const assetEdition = 'a136af1e';
