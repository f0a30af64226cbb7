import { model, text } from '@/models/model';

/** A name in one language. */
export class AreaName extends model('AreaName', { key: text(), value: text() }) {}
