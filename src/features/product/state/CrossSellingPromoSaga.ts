import { takeEvery } from 'redux-saga/effects';
import { CSPProductActionTypes, sheetSlot } from './CSPProductActions';
import { CSPProductSelector } from './CSPProductSelector';
import { productFlow } from './productFlow';

const {
  loadProduct: getCSPProductDetails,
  loadVariant: getCSPVariantDetails,
  loadStock: getCSPStockData,
} = productFlow({
  actions: sheetSlot,
  getAsked: CSPProductSelector.getCSPAsked,
  getProduct: CSPProductSelector.getCSPProductDataReselect,
  getSelectedVariant: CSPProductSelector.getCSPSelectedVariantReselect,
});

const { CSPPRODUCT } = CSPProductActionTypes;

export function* watchCSP(): Generator {
  yield takeEvery(CSPPRODUCT.FETCH, getCSPProductDetails);
  yield takeEvery(CSPPRODUCT.FETCH_VARIANT_DETAILS, getCSPVariantDetails);
  yield takeEvery(sheetSlot.loadStock, getCSPStockData);
}
