import { model, text } from './model';

export class Vendor extends model('Vendor', { type: text(), code: text(), name: text() }) {
  /** Sells from the store's own warehouse. */
  get isConLoc(): boolean {
    return this.type === 'CONLOC';
  }
  /** Ships to the shopper itself. */
  get isDropShip(): boolean {
    return this.type === 'DROPSHIP';
  }
}
