import { model, text } from './model';

/** The picture of a Broadleaf cart entry. */
export class ImageAsset extends model('ImageAsset', { contentUrl: text() }) {}
