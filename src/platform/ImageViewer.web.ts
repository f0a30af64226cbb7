import type { ViewedImages } from './ImageViewerTypes';

/** A browser has none beside its pages. */
export const ImageViewer = { launch: (_viewed: ViewedImages): boolean => false };
