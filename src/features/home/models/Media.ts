import { flag, model, text } from '@/models/model';

/** A picture or a film of a content page. */
export class Media extends model('Media', {
  /** Which phone's film or first frame it is; empty for a picture. */
  format: text(),
  imageType: text(),
  url: text(),
  description: text(),
}) {}

/** How the carousel around a banner moves. */
export class MediaOption extends model(
  'MediaOption',
  {
    isAutoplay: flag().withSetter(),
    isLoop: flag().withSetter(),
    showNavigationDots: flag().key('navigationDots').withSetter(),
  },
  ['isAutoplay', 'isLoop', 'showNavigationDots'],
) {}
