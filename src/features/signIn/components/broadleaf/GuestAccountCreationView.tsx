import { useMemo, useRef } from 'react';
import { View } from 'react-native';
import { FormButton } from '@/components/form/FormButton';
import type { FormTextInputHandle } from '@/components/form/FormTextInput';
import { DateOfBirthFields } from '@/components/form/shopper/DateOfBirthFields';
import { NewPasswordField } from '@/components/form/shopper/NewPasswordField';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { ConfigHelper } from '@/config/ConfigHelper';
import { OtpOriginSource } from '@/features/session/AuthConstants';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { TokenRecord } from '@/storage/tokenStorage';
import { failures } from '../../forms/failures';
import { ProvedNumberField } from '../../forms/ProvedNumberField';
import { useNumberProof } from '../../forms/useNumberProof';
import { useSignUpForm } from '../../forms/useSignUpForm';
import { GuestAccountHeader } from './GuestAccountHeader';

interface Props {
  /** The order that was placed as a guest. */
  data: { name: string; emailAddress: string; totalLoyaltyPoints: number };
  fromGiftCard?: boolean;
  /** The guest isn't a member of the loyalty programme yet. */
  canJoinOvanti: boolean;
  /** Gets the new shopper's token; nothing when an e-mail must be confirmed first. */
  onSuccess: (token: TokenRecord | undefined) => unknown;
}

/** Creates an account from a guest's order: only a password and a number are missing. */
export function GuestAccountCreationView({ data, fromGiftCard = false, canJoinOvanti, onSuccess }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const number = useNumberProof(OtpOriginSource.ORDER_CONFIRMATION);
  const { name, emailAddress } = data;
  const knownValues = useMemo(() => ({ fullName: name, login: emailAddress }), [name, emailAddress]);
  const numberField = useRef<FormTextInputHandle>(null);

  const { form, isProofNeeded, hasNumber } = useSignUpForm({
    knownValues,
    isFromBasket: false,
    hasConsents: false,
    number,
    onSubmitSuccess: onSuccess,
    onSubmitFailure: (error) =>
      AlertHelper.showAlert(
        '',
        failures.signInText(error),
        {
          text: t('myAccount:forgotPassword'),
          onPress: () => navigation.navigate('authStack', { screen: 'forgotPassword' }),
        },
        { text: t('common:cancel') },
      ),
  });

  return (
    <View>
      <GuestAccountHeader points={fromGiftCard ? 0 : data.totalLoyaltyPoints} canJoinOvanti={canJoinOvanti} />
      <NewPasswordField
        formProps={form}
        name="password"
        onSubmitEditing={hasNumber ? () => numberField.current?.focus() : undefined}
      />
      {hasNumber && (
        <ProvedNumberField ref={numberField} formProps={form} isProofNeeded={isProofNeeded} number={number} />
      )}
      {hasNumber && ConfigHelper.isConceptZento() && <DateOfBirthFields formProps={form} />}
      <FormButton formProps={form} title={t('myAccount:createNewAccount')} />
      <LoadingSpinner visible={number.isLoading} />
    </View>
  );
}
