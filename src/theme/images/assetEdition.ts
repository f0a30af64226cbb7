// Written by scripts/assets.

export const assetEdition = '7c057e24';
