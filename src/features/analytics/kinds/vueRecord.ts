import { code, factsOf, numberFact, scrubbedText } from '../facts/factTable';

/** Facts for the Vue recommendation service, under its own names. */
export const VUE_RECORD = {
  event_name: code,
  page_type: code,
  page_name: code,
  source_prodid: code,
  dest_prodid: code,
  module_id: code,
  module_name: code,
  slot_id: code,
  strategy_id: code,
  strategy_name: code,
  position_of_reco: numberFact,
  recos_served: numberFact,
  product_price: code,
  currency: code,
  category: code,
  sort_by: code,
  filter_applied: scrubbedText,
  source: code,
  correlationId: code,
};
export const vueRecord = factsOf(VUE_RECORD);
