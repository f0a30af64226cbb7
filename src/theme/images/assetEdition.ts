// Written by scripts/assets.

export const assetEdition = '03a5a6ad';
