import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { SavedAddressTile } from '@/features/address/book/SavedAddressTile';
import { useTranslation } from '@/i18n/useTranslation';
import type { Address } from '@/models/Address';
import { createStyles } from '@/theme/createStyles';

/** The cart's address first, then the default, then all others in their order. */
const sortAddresses = (addresses: readonly Address[], chosenId = ''): Address[] => {
  const rank = ({ id, isDefaultAddress }: Address) => (id === chosenId ? 0 : isDefaultAddress ? 1 : 2);
  return [...addresses].sort((one, other) => rank(one) - rank(other));
};

interface Props {
  addresses: readonly Address[];
  chosenId?: string;
  onChoose: (address: Address) => void;
  onAddPress: () => void;
  onEditPress: (address: Address) => void;
  /** Missing where the shop has no map. */
  onPinPress?: (address: Address) => void;
}

/** Possible addresses for the order. Only the chosen one shows until the shopper wants another. */
export function DeliveryAddresses({
  addresses,
  chosenId,
  onChoose,
  onAddPress,
  onEditPress,
  onPinPress,
}: Props) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  // Keeps the order from when the list was opened, so that a pressed address doesn't jump away.
  const [firstId, setFirstId] = useState(chosenId);
  const isChosenShown = isOpen || firstId === chosenId;
  const sortedAddresses = sortAddresses(addresses, isChosenShown ? firstId : chosenId);
  const visibleAddresses = isOpen ? sortedAddresses : sortedAddresses.slice(0, 1);
  const hiddenCount = addresses.length - 1;
  return (
    <View style={styles.list} role="radiogroup" aria-label={t('checkOut:deliveryAddress')}>
      {visibleAddresses.map((address) => (
        <SavedAddressTile
          key={address.id}
          address={address}
          isSelected={address.id === chosenId}
          onPress={() => onChoose(address)}
          actions={
            <>
              <Button
                type="link"
                size="small"
                title={t('common:edit')}
                onPress={() => onEditPress(address)}
                containerStyle={styles.link}
                testIdButton={`btnEdit_${address.id}`}
              />
              {onPinPress && address.id === chosenId && (
                <Button
                  type="link"
                  size="small"
                  title={t('checkOut:pinLocationOnMap')}
                  onPress={() => onPinPress(address)}
                  containerStyle={styles.link}
                  testIdButton="btnPinAddress"
                />
              )}
            </>
          }
        />
      ))}
      <View style={styles.ways}>
        {hiddenCount > 0 && (
          <Button
            type="link"
            title={t(isOpen ? 'checkOut:fewerAddresses' : 'checkOut:allAddresses', {
              count: hiddenCount + 1,
            })}
            onPress={() => {
              setFirstId(chosenId);
              setIsOpen(!isOpen);
            }}
            containerStyle={styles.link}
            testIdButton="btnShowAllAddresses"
          />
        )}
        <Button
          type="link"
          icon="plus"
          title={t('checkOut:addNewAddress')}
          onPress={onAddPress}
          containerStyle={styles.link}
          testIdButton="btnAddNewAddress"
        />
      </View>
    </View>
  );
}

const styles = createStyles(() => ({
  list: { gap: 10 },
  ways: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24, rowGap: 4 },
  link: { paddingHorizontal: 0 },
}));
