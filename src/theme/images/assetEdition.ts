// Written by scripts/assets.

export const assetEdition = 'a0e5238b';
