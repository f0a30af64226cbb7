// Written by scripts/assets.

export const assetEdition = '9234534e';
