/** What is said where an order's delivery is chosen. */
export const delivery = {
  checkOut: {
    preOrderDeliveryMsg: 'What is not out yet arrives once it is released.',
    addressChangeMsg: 'Deliver to another area?',
    continueWith: 'Deliver to',
    DontChangeAddress: 'Keep the present address',
    ffsProductsNotAvailableMsg:
      'A store near the present address sends these within hours. They may take longer to the new one, or not get there.',
    multileDeliveryForGDMS: 'Please be at home on this day. A further delivery attempt may be charged.',
    nationalAddressMissing: 'Your address is not complete',
    nationalAddressMissingMessage:
      'Couriers need the short national address and the postal code. Please add them before you pay.',
    notReturnable: 'Cannot be returned',
    updateAddress: 'Complete the address',
  },
  common: {
    areaNudge: 'You can choose your area at any time: press “Deliver to”.',
    cncGenericMsg: 'Collect your order in a store and get',
    cncGenericSubText: '{{discount}}% off your next order',
  },
  fodel: {
    cashOnDeliveryAvailableNow: 'You can pay in cash there',
    convenientPickUpPoints: 'More than 400 collection points',
  },
} as const;
