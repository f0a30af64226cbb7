import { hostModule } from './hostModule';
import type { ViewedImages } from './ImageViewerTypes';

/** The host app's own viewer. False where it has none. */
export const ImageViewer = {
  launch({ images, startIndex, language, width, height }: ViewedImages): boolean {
    const host = hostModule('ImageViewer');
    host?.launchImageViewer(images, startIndex, language, width, height, () => {});
    return host !== undefined;
  },
};
