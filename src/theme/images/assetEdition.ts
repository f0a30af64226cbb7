// Written by scripts/assets.

export const assetEdition = '9774cc76';
