import { flag, list, model } from '@/models/model';
import { StoreModel } from '@/models/StoreModel';

/** Stores in which a cart can be collected. */
export class ClickCollect extends model('ClickCollect', {
  /** Large items are collected at a day and a time. */
  clickCollectSlotRequired: flag(),
  clickCollectEligible: flag(),
  posList: list(() => StoreModel),
}) {}
