type Fields = Record<string, unknown>;

/** Copies these fields in this order. Those without a value aren't sent. */
const pickFields =
  (names: string) =>
  (record: Fields): Fields =>
    Object.fromEntries(names.split(' ').map((name) => [name, record[name]]));

/** Request bodies for placing an order, by way to pay. */
export const orderBodies = {
  withoutCard: pickFields('paymentMode language merchant_extra2 merchant_extra3 merchant_extra4'),
  savedCard: pickFields(
    'card_number card_holder_name expiry_date status language merchant_extra1 merchant_extra2 merchant_extra3 card_type scheme merchant_extra4',
  ),
  newCard: pickFields(
    'card_number card_holder_name expiry_date status language merchant_extra1 merchant_extra2 merchant_extra3 response_code signature merchant_identifier access_code service_command response_message merchant_reference token_name return_url card_bin merchant_extra4',
  ),
};
