export const orders = {
  checkOut: {
    byEmailSoon: 'في طريقه إلى بريدك الإلكتروني',
    readyToCollect: 'جاهز للاستلام',
  },
  common: {
    arriving: 'يصل',
    arrivingBy: 'يصل قبل',
    arrivingIn: 'يصل خلال',
    deliveredOn: 'تم التوصيل يوم',
    scheduledOn: 'موعد التوصيل:',
    tomorrow: 'غدًا',
  },
  myAccount: {
    pickByText: 'جاهز للاستلام بحلول',
    pickupCompletedOn: 'تم الاستلام يوم',
  },
} as const;
