/** What is said of orders, in the places where the texts are looked up. */
export const orders = {
  checkOut: {
    byEmailSoon: 'On its way to your inbox',
    readyToCollect: 'Ready to collect',
  },
  common: {
    arriving: 'Arriving',
    arrivingBy: 'Arriving by',
    arrivingIn: 'Arriving in',
    deliveredOn: 'Delivered on',
    scheduledOn: 'Booked for',
    tomorrow: 'tomorrow',
  },
  myAccount: {
    pickByText: 'Ready to collect by',
    pickupCompletedOn: 'Collected on',
  },
} as const;
