import { AddressLine } from './AddressLine';
import { addressFields } from './addressFields';
import { MapBox } from './MapBox';
import { PlaceFields } from './PlaceFields';
import type { AddressFormState } from './useAddressForm';
import type { FieldOrder } from './useFieldOrder';

interface Props {
  state: AddressFormState;
  inTurn: FieldOrder;
}

/** Fields of the place, without the person who receives there. */
export const ShippingAddressForm = ({ state, inTurn }: Props) => (
  <>
    {state.kind.hasMap && <MapBox state={state} />}
    <PlaceFields state={state} />
    {addressFields(state.kind).after.map((field) => (
      <AddressLine key={field.name} field={field} form={state.form} inTurn={inTurn} />
    ))}
  </>
);
