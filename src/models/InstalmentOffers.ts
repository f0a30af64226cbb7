import { flag, model, number, one } from './model';
import { Price } from './Price';

class InstalmentOffer extends model('InstalmentOffer', {
  eligible: flag(),
  /** Amount of one payment. */
  priceData: one(() => Price),
}) {
  /** An offer without an amount is none. */
  get eligible(): boolean {
    return super.eligible && this.priceData.value > 0;
  }
}

const SMALLEST_PRICE = 1000;

export class EmiData extends InstalmentOffer.with('EmiData', { emiThreshold: number(-1) }) {
  /** The price from which a bank offers instalments. */
  get emiThreshold(): number {
    return super.emiThreshold > 0 ? super.emiThreshold : SMALLEST_PRICE;
  }
}

export class TabbyEmiDetails extends InstalmentOffer.with('tabbyEmiData', { installmentsCount: number() }) {}

export class TamaraEmiDetails extends InstalmentOffer.with('tamaraEMIData', {
  installmentsCount: number(),
}) {}
