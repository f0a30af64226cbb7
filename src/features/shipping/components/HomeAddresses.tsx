import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { SavedAddressTile } from '@/features/address/components/SavedAddressTile';
import { useTranslation } from '@/i18n/useTranslation';
import type { Address } from '@/models/Address';
import { createStyles } from '@/theme/createStyles';

interface Props {
  addresses: readonly Address[];
  chosen?: Address;
  onPress: (address: Address) => void;
}

const FEW = 2;

/** The chosen one stands first; the others come on demand. */
export function HomeAddresses({ addresses, chosen, onPress }: Props) {
  const { t } = useTranslation();
  const [first] = useState(chosen?.id);
  const [showsAll, setShowsAll] = useState(false);
  const sorted = [
    ...addresses.filter(({ id }) => id === first),
    ...addresses.filter(({ id }) => id !== first),
  ];
  const shown = showsAll ? sorted : sorted.slice(0, FEW);
  return (
    <View role="radiogroup" aria-label={t('checkOut:shippingAddress')} style={styles.list}>
      {shown.map((address) => (
        <SavedAddressTile
          key={address.id}
          address={address}
          isSelected={address.id === chosen?.id}
          onPress={() => onPress(address)}
        />
      ))}
      {shown.length < sorted.length && (
        <Button
          type="link"
          title={t('checkOut:showAllAddresses', { count: sorted.length })}
          textClassName="checkout:ctaText"
          onPress={() => setShowsAll(true)}
          testIdButton="btnAllAddresses"
        />
      )}
    </View>
  );
}

const styles = createStyles(() => ({ list: { gap: 10 } }));
