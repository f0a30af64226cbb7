import type { ViewedImages } from './ImageViewerTypes';

/** A browser has no viewer of its own, so the app shows the pictures itself. */
export const ImageViewer = { launch: (_viewed: ViewedImages): boolean => false };
