/*
 * Shows amounts as chips and binds the choice to one form field. The chips work with string codes
 * while the field holds a number, so the worth is converted in both directions.
 */
import type { FieldValues } from 'react-hook-form';
import { View } from 'react-native';
import { type FieldBinding, useFormField } from '@/components/form/useFormField';
import { SizeChips } from '@/components/product/SizeChips';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';
import type { Denominations } from '../models/Denominations';

interface Props<Values extends FieldValues> extends FieldBinding<Values> {
  amounts: readonly Denominations[];
}

/** A form field for choosing an amount. */
export function AmountField<Values extends FieldValues>({ formProps, name, amounts }: Props<Values>) {
  const { t } = useTranslation();
  // As long as nothing is chosen the value may be undefined; it then becomes the text "undefined",
  // which matches no chip.
  const { value, error, place, setValue } = useFormField({ formProps, name });
  return (
    <View ref={place} testID="drpAmount">
      <SizeChips
        title={
          isHybris
            ? t('giftCard:amountIn', { currency: ConfigHelper.getLocalisedCurrencyCode() })
            : t('discovery:cardValue')
        }
        sizes={amounts.map(({ worth, label }) => ({ code: String(worth), label, isSoldOut: false }))}
        selected={String(value)}
        error={error}
        onSelect={(worth) => {
          // A worth of 50 has the chip code "50" and goes back into the form as the number 50, so
          // that a comparison with worth by === still matches.
          setValue(Number(worth));
          formProps.setFieldTouched(name);
        }}
      />
    </View>
  );
}
