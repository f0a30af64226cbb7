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
  inTurn: FieldOrder;
}

/** The short code with its address, and the number of the door, which the code lacks. */
export function ShortNationalAddressForm({ state, inTurn }: Props) {
  const { t } = useTranslation();
  const { form, kind, isNew, shortAddress } = state;
  const focusBuilding = useRef<(() => void) | undefined>(undefined);
  const { isAsking, isKnown } = useShortAddress(state, () => setTimeout(() => focusBuilding.current?.(), 50));
  focusBuilding.current = inTurn('shortNationalAddress').onSubmitEditing;
  const building = addressFields(kind).after.find(({ name }) => name === 'addressLine1');
  const line = { form, inTurn };

  return (
    <View>
      <AddressLine
        {...line}
        field={{
          ...shortNationalAddress(),
          isOptional: false,
          label: t('myAccount:shortNationalAddress'),
          helpText: isKnown ? undefined : t('myAccount:fasterAndEasierWayToFillAddress'),
        }}
        isDisabled={!isNew}
      />
      {isAsking && <ActivityIndicator color={theme.colors.primaryColor} style={styles.busy} />}
      {isKnown && building && (
        <>
          <View style={styles.found} testID="nationalAddressDetails">
            <Text type="small" style={styles.quiet}>
              {t('myAccount:ksaCityAreaTitleText')}
            </Text>
            <Text>{shortAddress.street || ConfigHelper.getPlaceHolderForAddressLine2()}</Text>
            <Text type="small" style={styles.quiet}>
              {t('myAccount:ksaNonEdiatbleStateDetails')}
            </Text>
          </View>
          <AddressLine {...line} field={building} />
        </>
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  busy: { marginBottom: 16 },
  found: { gap: 4, padding: 12, marginBottom: 16, borderRadius: 8, backgroundColor: colors.snow },
  quiet: { color: colors.gray },
}));
