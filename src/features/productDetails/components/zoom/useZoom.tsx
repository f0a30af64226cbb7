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
    pages: GalleryPage[];
    startIndex: number;
    time: number;
  }>();

  function open(startIndex: number): void {
    const largePages = pages.map((page) => ({ ...page, url: zoomAddress(page, isSquare) }));
    if (!isOwnZoom()) {
      const { width, height } = pictureFrame(isSquare);
      const pressed = largePages[startIndex];
      if (pressed?.isVideo) return;
      const pictures = largePages.filter(({ isVideo }) => !isVideo);
      const opening = { images: pictures.map(({ url }) => url), startIndex: pictures.indexOf(pressed) };
      if (ImageViewer.launch({ ...opening, language: ConfigHelper.getLanguage(), width, height })) return;
    }
    setOpenedPictures({ pages: largePages, startIndex, time: Date.now() });
    setVisible(true);
  }

  return {
    open,
    view: openedPictures && (
      <Zoom
        // Each opening begins with the pressed page.
        key={openedPictures.time}
        isVisible={isVisible}
        pages={openedPictures.pages}
        firstIndex={openedPictures.startIndex}
        name={name}
        onCloseModal={() => setVisible(false)}
      />
    ),
  };
}
