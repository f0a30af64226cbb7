// Written by scripts/assets.

export const assetEdition = '9fef61b1';
