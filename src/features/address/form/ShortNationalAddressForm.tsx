import { useRef } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { AddressLine } from './AddressLine';
import { addressFields, shortNationalAddress } from './addressFields';
import type { AddressFormState } from './useAddressForm';
import type { FieldOrder } from './useFieldOrder';
import { useShortAddress } from './useShortAddress';

interface Props {
  state: AddressFormState;
  orderProps: FieldOrder;
}

/** The short code with its address, and the number of the door, which the code lacks. */
export function ShortNationalAddressForm({ state, orderProps }: Props) {
  const { t } = useTranslation();
  const { form, kind, isNew, shortAddress } = state;
  const focusBuilding = useRef<(() => void) | undefined>(undefined);
  const { isLookingUp, isAddressFound } = useShortAddress(state, () =>
    setTimeout(() => focusBuilding.current?.(), 50),
  );
  focusBuilding.current = orderProps('shortNationalAddress').onSubmitEditing;
  const building = addressFields(kind).afterRegion.find(({ name }) => name === 'addressLine1');
  const lineProps = { form, orderProps };

  return (
    <View>
      <AddressLine
        {...lineProps}
        field={{
          ...shortNationalAddress(),
          isOptional: false,
          helpText: isAddressFound ? undefined : t('myAccount:fasterAndEasierWayToFillAddress'),
        }}
        isDisabled={!isNew}
      />
      {isLookingUp && <ActivityIndicator color={theme.colors.primaryColor} style={styles.busy} />}
      {isAddressFound && building && (
        <>
          <View style={styles.found} testID="nationalAddressDetails">
            <Text type="small" isQuiet>
              {t('myAccount:ksaCityAreaTitleText')}
            </Text>
            <Text>{shortAddress.street || ConfigHelper.getPlaceHolderForAddressLine2()}</Text>
            <Text type="small" isQuiet>
              {t('myAccount:ksaNonEdiatbleStateDetails')}
            </Text>
          </View>
          <AddressLine {...lineProps} field={building} />
        </>
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  busy: { marginBottom: 16 },
  found: { gap: 4, padding: 12, marginBottom: 16, borderRadius: 8, backgroundColor: colors.snow },
}));
