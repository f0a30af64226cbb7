import { type ComponentType, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { InstalmentStrip } from '@/components/payment/InstalmentStrip';
import { TabbyInfoModal } from '@/components/payment/TabbyInfoModal';
import { createStyles } from '@/theme/createStyles';
import { paymentModes } from '../payment/paymentModes';
import { providerPage } from '../payment/providerPages';

interface Offer {
  eligible?: boolean;
  priceData?: { value: number };
  installmentsCount?: number;
}

const PROVIDERS = [
  ['tamara', paymentModes.TAMARA_INSTALLMENTS],
  ['tabby', paymentModes.TABBY_INSTALLMENT],
] as const;

interface Props {
  offers: Partial<Record<(typeof PROVIDERS)[number][0], Offer>>;
  /** What would be split. */
  amount: number;
  /** On which they lie, when there are any. */
  Ground?: ComponentType<{ children: ReactNode; testID?: string }>;
}

const Strips = ({ children, testID }: { children: ReactNode; testID?: string }) => (
  <View style={styles.strips} testID={testID}>
    {children}
  </View>
);

/** Who splits an amount into payments; nothing where nobody does. */
export function InstalmentOffers({ offers, amount, Ground = Strips }: Props) {
  const [open, setOpen] = useState<string>();
  const known = PROVIDERS.filter(([provider]) => offers[provider]?.eligible);
  if (known.length === 0) return null;
  const page = open && providerPage(open, amount);
  return (
    <Ground testID="instalmentOffers">
      {known.map(([provider, code]) => (
        <InstalmentStrip
          key={provider}
          provider={provider}
          splitUpAmount={offers[provider]?.priceData?.value}
          tenure={offers[provider]?.installmentsCount ?? 0}
          onInfoPress={() => setOpen(code)}
          isPlain={Ground === Strips}
        />
      ))}
      {page && <TabbyInfoModal pages={[page]} isVisible isClosed={() => setOpen(undefined)} />}
    </Ground>
  );
}

const styles = createStyles(() => ({ strips: { gap: 6 } }));
