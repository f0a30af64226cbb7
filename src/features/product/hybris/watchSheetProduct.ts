import { takeEvery } from 'redux-saga/effects';
import { createProductSagas } from './createProductSagas';
import { SheetProductActions } from './SheetProductActions';
import { SheetProductSelector } from './SheetProductSelector';

const { loadProduct, loadVariant, loadStock } = createProductSagas({
  actions: SheetProductActions,
  ...SheetProductSelector,
});

export function* watchSheetProduct(): Generator {
  yield takeEvery(SheetProductActions.load, loadProduct);
  yield takeEvery(SheetProductActions.loadVariant, loadVariant);
  yield takeEvery(SheetProductActions.loadStock, loadStock);
}
