import { flag, model, text } from '@/models/model';

/** A picture or a film of a content page. */
export class Media extends model('Media', {
  /** The phone that a film or its first frame is made for; empty for a picture. */
  format: text(),
  imageType: text(),
  url: text(),
  description: text(),
}) {}

/** Movement of the carousel around a banner. */
export class MediaOption extends model(
  'MediaOption',
  {
    isAutoplay: flag().withSetter(),
    isLoop: flag().withSetter(),
    showNavigationDots: flag().key('navigationDots').withSetter(),
  },
  ['isAutoplay', 'isLoop', 'showNavigationDots'],
) {}
