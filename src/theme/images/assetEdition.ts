// Written by scripts/assets.

export const assetEdition = 'f9d547aa';
