import { type ComponentType, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { WebPagesModal } from '@/components/media/WebPagesModal';
import { InstalmentStrip } from '@/components/payment/InstalmentStrip';
import { createStyles } from '@/theme/createStyles';
import { roundAmount } from '@/utils/money';
import { advertisedInstalments, instalmentsPage, isProviderOff, type Provider } from '../waysToPay';

interface Offer {
  eligible?: boolean;
  /** Amount of one payment. Without it, the total is divided equally. */
  priceData?: { value: number };
  installmentsCount?: number;
}

interface Props {
  offers: Partial<Record<Provider, Offer>>;
  /** The amount to split. */
  amount: number;
  /** A frame for each offer. Without it, equal offers share one short line. */
  Frame?: ComponentType<{ children: ReactNode; testID?: string }>;
}

/** Puts equal offers into one line. */
function groupEqualOffers(providers: readonly Provider[], offers: Props['offers']): Provider[][] {
  const lines = new Map<string, Provider[]>();
  for (const provider of providers) {
    const key = `${offers[provider]?.installmentsCount} ${offers[provider]?.priceData?.value}`;
    lines.set(key, [...(lines.get(key) ?? []), provider]);
  }
  return [...lines.values()];
}

/** Providers that split an amount into payments; draws nothing where there are none. */
export function InstalmentOffers({ offers, amount, Frame }: Props) {
  const [openedProviders, setOpenedProviders] = useState<readonly Provider[]>([]);
  const providers = advertisedInstalments
    .map(({ provider }) => provider)
    .filter(
      (provider) =>
        !isProviderOff(provider) && offers[provider]?.eligible && offers[provider].installmentsCount,
    );
  if (providers.length === 0) return null;
  const Wrapper = Frame ?? Lines;
  const pages = advertisedInstalments.flatMap(({ code, provider }) =>
    openedProviders.includes(provider) ? (instalmentsPage(code, amount) ?? []) : [],
  );
  return (
    <Wrapper testID="instalmentOffers">
      {(Frame ? providers.map((provider) => [provider]) : groupEqualOffers(providers, offers)).map(
        (group) => {
          const { installmentsCount: tenure = 1, priceData } = offers[group[0]]!;
          return (
            <InstalmentStrip
              key={group.join()}
              providers={group}
              splitUpAmount={priceData?.value ?? roundAmount(amount / tenure)}
              tenure={tenure}
              onInfoPress={() => setOpenedProviders(group)}
              isPlain={!Frame}
            />
          );
        },
      )}
      {pages.length > 0 && <WebPagesModal pages={pages} onClose={() => setOpenedProviders([])} />}
    </Wrapper>
  );
}

const Lines = ({ children, testID }: { children: ReactNode; testID?: string }) => (
  <View style={styles.lines} testID={testID}>
    {children}
  </View>
);

const styles = createStyles(() => ({ lines: { gap: 6 } }));
