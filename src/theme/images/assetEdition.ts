// Written by scripts/assets.

export const assetEdition = '11953117';
