// Written by scripts/assets.

export const assetEdition = 'c6642eac';
