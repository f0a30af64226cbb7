import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { errorAfterChange } from '@/api/errorAfterChange';
import { backEndReason, messageForShopper, reasonForShopper } from '@/api/messageForShopper';
import { CodeBoxes } from '@/components/form/shopper/CodeBoxes';
import { type CodeValues, codeOf, NO_CODE } from '@/components/form/shopper/codeInBoxes';
import { useFormProps } from '@/components/form/useFormProps';
import { ErrorText } from '@/components/text/ErrorText';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { rememberShopperNow } from '@/store/shopperNow';
import { createStyles } from '@/theme/createStyles';
import { singleFlight } from '@/utils/singleFlight';

const DIGITS = 4;

interface Props {
  /** Resolves whether the offer was redeemed. */
  redeem: (pin: string) => Promise<boolean>;
  onRedeemed: () => void;
}

/** The partner's staff types in its PIN: with the last digit the offer is redeemed, once. */
export function MerchantPin({ redeem, onRedeemed }: Props) {
  const { t } = useTranslation();
  const [refusal, setRefusal] = useState('');
  const [isSending, setSending] = useState(false);
  const form = useFormProps<CodeValues>({ initialValues: NO_CODE, onSubmit() {} });
  const send = useMemo(
    () =>
      singleFlight(async (pin: string) => {
        const hasShopperChanged = rememberShopperNow();
        setSending(true);
        try {
          if (await redeem(pin)) {
            if (!hasShopperChanged()) onRedeemed();
            return;
          }
          setRefusal(t('common:genericError'));
        } catch (error) {
          setRefusal(messageForShopper(backEndReason(error)) || reasonForShopper(errorAfterChange(error)));
        }
        form.resetForm(NO_CODE);
        setSending(false);
      }),
    [redeem, onRedeemed, form, t],
  );
  return (
    <View style={styles.place}>
      <Text role="heading" textType="bold">
        {t('myAccount:merchantPinTitle')}
      </Text>
      <Text type="small" isQuiet>
        {t('myAccount:merchantPinText')}
      </Text>
      <CodeBoxes
        formProps={form}
        length={DIGITS}
        isWrong={refusal !== ''}
        isDisabled={isSending}
        onEdit={() => setRefusal('')}
        onEntered={(values, last) => {
          const pin = codeOf(values);
          if (last === DIGITS - 1 && pin.length === DIGITS) send(pin);
        }}
      />
      <View style={styles.room}>
        <ErrorText style={styles.refusal} testID="errMerchantPin">
          {refusal}
        </ErrorText>
      </View>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  place: { alignItems: 'center', gap: 6 },
  room: { minHeight: 22, marginTop: 8 },
  refusal: { color: colors.errorRed },
}));
