import { useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { FormRadioGroup } from '@/components/form/FormRadioGroup';
import { FormUtils } from '@/components/form/FormUtils';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { AddressChoices } from './AddressChoices';
import { AddressLine } from './AddressLine';
import type { AddressValues } from './AddressValues';
import { addressFields, addressSchema } from './addressFields';
import { ContactFields } from './ContactFields';
import { MapBox } from './MapBox';
import { PlaceFields } from './PlaceFields';
import { ShortNationalAddressForm } from './ShortNationalAddressForm';
import { StepHeading } from './StepHeading';
import type { AddressFormState } from './useAddressForm';
import { useFieldOrder } from './useFieldOrder';

const CONTACT = ['fullName', 'email', 'cellphone'];

/** The place first, by its short code or in full, then the person. */
export function KSAAddressForm({ state }: { state: AddressFormState }) {
  const { t } = useTranslation();
  const { form, kind, isNew } = state;
  const values = useWatch({ control: form.control }) as AddressValues;
  const isByCode = values.addressWay === 'nationalAddress';
  const { afterRegion } = addressFields(kind);
  const lines = afterRegion.map(({ name }) => name as string);
  const orderProps = useFieldOrder([
    'shortNationalAddress',
    ...(isByCode ? ['addressLine1'] : lines),
    ...CONTACT,
  ]);

  const placeFieldNames = isByCode
    ? ['shortNationalAddress', 'addressLine1']
    : ['addressWay', 'latitude', 'region', 'regionArea', ...lines];
  const faults = FormUtils.validate(() => addressSchema(kind))(values);
  const isPlaceDone = !placeFieldNames.some((name) => name in faults);
  const isContactDone = isPlaceDone && !CONTACT.some((name) => name in faults);

  const option = (value: AddressValues['addressWay'], label: string) =>
    isNew && (
      <FormRadioGroup
        formProps={form}
        name="addressWay"
        options={[{ value, label, testID: `btn_${value}` }]}
        hideError={value === 'nationalAddress'}
        containerStyle={styles.option}
      />
    );
  return (
    <>
      <StepHeading step={1} title={t('myAccount:shippingAddress')} isDone={isPlaceDone} />
      {option('nationalAddress', t('myAccount:useShortNationalAddress'))}
      {isByCode && <ShortNationalAddressForm state={state} orderProps={orderProps} />}
      {isNew && !isByCode && (
        <Text type="small" isQuiet style={styles.explanation}>
          {t('myAccount:shortNationalAddressDetails')}
        </Text>
      )}
      {option(
        'shippingAddress',
        t(kind.hasMap ? 'myAccount:pinShippingAddressOnTheMap' : 'myAccount:typeFullShippingAddress'),
      )}
      {values.addressWay === 'shippingAddress' && (
        <>
          {kind.hasMap && <MapBox state={state} />}
          <PlaceFields state={state} />
          {afterRegion.map((field) => (
            <AddressLine key={field.name} field={field} form={form} orderProps={orderProps} />
          ))}
        </>
      )}
      <View style={styles.second}>
        <StepHeading
          step={2}
          title={t('myAccount:personalInformation')}
          isDone={isContactDone}
          isAhead={!isPlaceDone}
        />
        {(isPlaceDone || !isNew) && (
          <>
            <ContactFields state={state} orderProps={orderProps} />
            <AddressChoices state={state} />
          </>
        )}
      </View>
    </>
  );
}

const styles = createStyles(() => ({
  option: { marginBottom: 16 },
  // Below the option's title.
  explanation: { marginTop: -12, marginBottom: 16, marginStart: 30 },
  second: { marginTop: 12 },
}));
