import { takeEvery } from 'redux-saga/effects';
import { productFlow } from './productFlow';
import { SheetProductActions } from './SheetProductActions';
import { SheetProductSelector } from './SheetProductSelector';

const { loadProduct, loadVariant, loadStock } = productFlow({
  actions: SheetProductActions,
  ...SheetProductSelector,
});

export function* watchSheetProduct(): Generator {
  yield takeEvery(SheetProductActions.load, loadProduct);
  yield takeEvery(SheetProductActions.loadVariant, loadVariant);
  yield takeEvery(SheetProductActions.loadStock, loadStock);
}
