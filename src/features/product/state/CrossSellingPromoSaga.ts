import { takeEvery } from 'redux-saga/effects';
import { CSPProductSelector } from './CSPProductSelector';
import { productFlow } from './productFlow';
import { sheetSlot } from './sheetSlot';

const { loadProduct, loadVariant, loadStock } = productFlow({
  actions: sheetSlot,
  getAsked: CSPProductSelector.getCSPAsked,
  getProduct: CSPProductSelector.getCSPProductDataReselect,
  getSelectedVariant: CSPProductSelector.getCSPSelectedVariantReselect,
});

export function* watchCSP(): Generator {
  yield takeEvery(sheetSlot.load, loadProduct);
  yield takeEvery(sheetSlot.loadVariant, loadVariant);
  yield takeEvery(sheetSlot.loadStock, loadStock);
}
