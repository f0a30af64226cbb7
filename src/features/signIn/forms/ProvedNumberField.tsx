import { type Ref, useImperativeHandle, useRef } from 'react';
import { Button } from '@/components/button/Button';
import type { FormProps } from '@/components/form/FormProps';
import type { FormTextInputHandle } from '@/components/form/FormTextInput';
import { MobileNumberField } from '@/components/form/shopper/MobileNumberField';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import type { useNumberProof } from './useNumberProof';
import type { SignUpValues } from './useSignUpForm';

interface Props {
  formProps: FormProps<SignUpValues>;
  isProofNeeded: boolean;
  number: ReturnType<typeof useNumberProof>;
  ref?: Ref<FormTextInputHandle>;
}

/** The number of a new account, with a button to confirm it. */
export function ProvedNumberField({ formProps, isProofNeeded, number, ref }: Props) {
  const { t } = useTranslation();
  const field = useRef<FormTextInputHandle>(null);
  useImperativeHandle(ref, () => field.current!);
  const { proof, membership } = number;

  const verify = () => {
    const { mobileNumber: fault } = formProps.errors;
    // An unconfirmed number is no error here: only its format counts.
    if (!fault || fault === t('myAccount:verifyYourNumberError')) {
      number.verify(formProps.values.mobileNumber);
      return;
    }
    formProps.setFieldTouched('mobileNumber');
    field.current?.focus();
  };

  return (
    <>
      <MobileNumberField
        ref={field}
        formProps={formProps}
        name="mobileNumber"
        isVerified={isProofNeeded ? proof.isVerified : undefined}
        onVerifyPress={isProofNeeded ? (proof.isVerified ? number.edit : verify) : undefined}
      />
      {membership && (
        <Button
          type="link"
          size="small"
          title={t(proof.linksFoundAccount ? 'myAccount:ovantiIsLinked' : 'myAccount:ovantiIsNew')}
          onPress={() => number.askWhoseAccount(membership)}
          containerStyle={styles.choice}
          testIdButton="btnChangeLink"
        />
      )}
    </>
  );
}

const styles = createStyles(() => ({
  choice: { alignSelf: 'flex-start', paddingHorizontal: 0, marginTop: -8, marginBottom: 16 },
}));
