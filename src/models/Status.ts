import { model, text } from './model';

/** Both texts are a blank when there is no status. */
export class Status extends model('Status', { code: text(' '), status: text(' ') }) {}
