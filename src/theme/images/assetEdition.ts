// Written by scripts/assets.

export const assetEdition = '91a2d834';
