// Written by scripts/assets.

export const assetEdition = '8507719c';
