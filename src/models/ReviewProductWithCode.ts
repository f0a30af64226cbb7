import { model, text } from './model';

/** The product that a shopper is asked to review. */
export class ReviewProductWithCode extends model('ReviewProductWithCode', { code: text() }) {}
