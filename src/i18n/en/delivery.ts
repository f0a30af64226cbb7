/** What is said where an order's delivery is chosen. */
export const delivery = {
  checkOut: {
    preOrderDeliveryMsg: 'Pre-ordered items arrive as soon as they are released.',
    addressChangeMsg: 'Deliver to another area?',
    continueWith: 'Deliver to',
    DontChangeAddress: 'Keep the current address',
    ffsProductsNotAvailableMsg:
      'A store near your current address delivers these within hours. At the new address they may take longer, or not be available.',
    multileDeliveryForGDMS: 'Please be at home on this day. A further delivery attempt may be charged.',
    nationalAddressMissing: 'Your address isn’t complete',
    nationalAddressMissingMessage:
      'Couriers need the short national address and the postal code. Please add them before you pay.',
    notReturnable: 'Can’t be returned',
    updateAddress: 'Complete the address',
  },
  common: {
    areaNudge: 'You can choose your area at any time: press “Deliver to”.',
    cncGenericMsg: 'Collect your order in a store and get',
    cncGenericSubText: '{{discount}}% off your next order',
  },
  fodel: {
    cashOnDeliveryAvailableNow: 'You can pay in cash there',
    convenientPickUpPoints: '400 collection points',
  },
} as const;
