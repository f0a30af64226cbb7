import { model, text } from './model';

export class Category extends model('Category', { code: text(), name: text(), url: text() }) {}
