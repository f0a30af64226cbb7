import { type ReactNode, useState } from 'react';
import { lazyPart } from '@/components/base/lazyPart';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ImageViewer } from '@/platform/ImageViewer';
import { isHybris } from '@/root';
import { type GalleryPage, pictureFrame, zoomAddress } from '../gallery/galleryPages';

/** Loaded when it is first used: most shoppers never zoom. */
const Zoom = lazyPart(async () => (await import('./ProductZoomModal')).ProductZoomModal);

interface Settings {
  pages: readonly GalleryPage[];
  isSquare: boolean;
  /** Name of the product, read out for the pictures. */
  name: string;
}

/** False where the phone's own viewer shows the pictures instead. */
const isOwnZoom = (): boolean =>
  isHybris
    ? ConfigHelper.isShowingZoomModal() || !ConfigHelper.isConceptZento()
    : ConfigHelper.isPDPZoomModalEnabled();

/** Shows the pressed picture in full screen, with the others beside it. */
export function useZoom({ pages, isSquare, name }: Settings): {
  open: (at: number) => void;
  view: ReactNode;
} {
  const [isVisible, setVisible] = useState(false);
  const [openedPictures, setOpenedPictures] = useState<{
    images: string[];
    startIndex: number;
    time: number;
  }>();

  function open(startIndex: number): void {
    const imagesOf = (galleryPages: readonly GalleryPage[]) =>
      galleryPages.map((page) => zoomAddress(page, isSquare));
    if (!isOwnZoom()) {
      const { width, height } = pictureFrame(isSquare);
      const pressed = pages[startIndex];
      if (pressed?.isVideo) return;
      const pictures = pages.filter(({ isVideo }) => !isVideo);
      const opening = { images: imagesOf(pictures), startIndex: pictures.indexOf(pressed) };
      if (ImageViewer.launch({ ...opening, language: ConfigHelper.getLanguage(), width, height })) return;
    }
    setOpenedPictures({ images: imagesOf(pages), startIndex, time: Date.now() });
    setVisible(true);
  }

  return {
    open,
    view: openedPictures && (
      <Zoom
        // Each opening begins with the pressed page.
        key={openedPictures.time}
        isVisible={isVisible}
        addresses={openedPictures.images}
        firstIndex={openedPictures.startIndex}
        name={name}
        onCloseModal={() => setVisible(false)}
      />
    ),
  };
}
