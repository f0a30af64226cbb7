// Written by scripts/assets.

export const assetEdition = '9823e975';
