import type { ComponentProps } from 'react';
import { PickerDropdown } from '@/components/form/PickerDropdown';
import type { City } from './useCity';

type FieldProps = Pick<ComponentProps<typeof PickerDropdown>, 'placeholder' | 'containerStyle' | 'testID'>;

/** The cities to deliver to. If they failed to load, a press loads them again. */
export const CityDropdown = ({ city, ...fieldProps }: FieldProps & { city: City }) => (
  <PickerDropdown
    {...fieldProps}
    data={city.options}
    value={city.selectedCity}
    onEmptyPress={city.loadAgain}
    onDonePress={(value) => city.chooseCity(String(value))}
  />
);
