import { hostModule } from './hostModule';
import type { ViewedImages } from './ImageViewerTypes';

interface Host {
  launchImageViewer(
    images: readonly string[],
    startIndex: number,
    language: string,
    width: number,
    height: number,
    onClose: () => void,
  ): void;
}

/** The host app's own viewer. False where it has none. */
export const ImageViewer = {
  launch({ images, startIndex, language, width, height }: ViewedImages): boolean {
    const host = hostModule<Host>('ImageViewer');
    host?.launchImageViewer(images, startIndex, language, width, height, () => {});
    return host !== undefined;
  },
};
