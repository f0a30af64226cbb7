import { useState } from 'react';
import { InstalmentStrip } from '@/components/payment/InstalmentStrip';
import { TabbyInfoModal } from '@/components/payment/TabbyInfoModal';
import { Card } from '@/components/wrappers/Card';
import type { Cart } from '@/features/cart/models/Cart';
import { paymentModes } from '@/features/orders/payment/paymentModes';
import { providerPage } from '@/features/orders/payment/providerPages';

interface Offer {
  eligible?: boolean;
  priceData?: { value: number };
  installmentsCount?: number;
}

const PROVIDERS = [
  ['tamara', 'tamaraEmiData', paymentModes.TAMARA_INSTALLMENTS],
  ['tabby', 'tabbyEmiData', paymentModes.TABBY_INSTALLMENT],
] as const;

/** Who splits this basket into payments; nothing where nobody does. */
export function InstalmentOffers({ cart }: { cart: Cart }) {
  const [open, setOpen] = useState<string>();
  const offers = cart as Partial<Record<(typeof PROVIDERS)[number][1], Offer>>;
  const known = PROVIDERS.filter(([, key]) => offers[key]?.eligible);
  if (known.length === 0) return null;
  const page = open && providerPage(open, cart.totalPrice.value);
  return (
    <Card testID="instalmentOffers">
      {known.map(([provider, key, code]) => (
        <InstalmentStrip
          key={provider}
          provider={provider}
          splitUpAmount={offers[key]?.priceData?.value}
          tenure={offers[key]?.installmentsCount ?? 0}
          onInfoPress={() => setOpen(code)}
        />
      ))}
      {page && <TabbyInfoModal pages={[page]} isVisible isClosed={() => setOpen(undefined)} />}
    </Card>
  );
}
