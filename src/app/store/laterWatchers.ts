import { onDemand } from '@/store/onDemand';

/** Watchers of rarely used features: the prefix of their actions, and their code. */
export const watchStoreLocator = onDemand('StoreLocator/', () =>
  import('@/features/storeLocator/state/StoreLocatorSaga').then(({ watchStoreLocator }) => watchStoreLocator),
);

export const watchOrder = onDemand('Order/', () =>
  import('@/features/orders/state/OrderSaga').then(({ watchOrder }) => watchOrder),
);

export const watchLoyalty = onDemand('Loyalty/', () =>
  import('@/features/loyalty/state/LoyaltySaga').then(({ watchLoyalty }) => watchLoyalty),
);

export const watchOvantiPay = onDemand('OvantiPay/', () =>
  import('@/features/ovantiPay/state/OvantiPaySaga').then(({ watchOvantiPay }) => watchOvantiPay),
);

export const watchNotifications = onDemand('NOTIFICATIONS/', () =>
  import('@/features/inbox/state/NotificationSaga').then(({ watchNotifications }) => watchNotifications),
);

export const watchGiftCard = onDemand('GiftCard/', () =>
  import('@/features/giftCards/state/GiftCardSaga').then(({ watchGiftCard }) => watchGiftCard),
);
