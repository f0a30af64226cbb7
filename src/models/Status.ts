import { model, text } from './model';

/** Without a status both texts are one blank. */
export class Status extends model('Status', { code: text(' '), status: text(' ') }) {}
