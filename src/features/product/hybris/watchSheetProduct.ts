import { takeEvery } from 'redux-saga/effects';
import { productFlow } from './productFlow';
import { SheetProductSelector } from './SheetProductSelector';
import { sheetSlot } from './sheetSlot';

const { loadProduct, loadVariant, loadStock } = productFlow({ actions: sheetSlot, ...SheetProductSelector });

export function* watchSheetProduct(): Generator {
  yield takeEvery(sheetSlot.load, loadProduct);
  yield takeEvery(sheetSlot.loadVariant, loadVariant);
  yield takeEvery(sheetSlot.loadStock, loadStock);
}
