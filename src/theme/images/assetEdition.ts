// Written by scripts/assets.

export const assetEdition = 'c0b874d6';
