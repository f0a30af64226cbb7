import { useSelector } from 'react-redux';
import { z } from 'zod';
import { FormButton } from '@/components/form/FormButton';
import { FormUtils } from '@/components/form/FormUtils';
import { fieldRules } from '@/components/form/shopper/fieldRules';
import { MobileNumberField } from '@/components/form/shopper/MobileNumberField';
import { useFormProps } from '@/components/form/useFormProps';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { LoyaltyPage } from '../components/LoyaltyPage';
import { ProgrammeTerms } from '../components/ProgrammeTerms';
import { TitledCard } from '../components/TitledCard';
import { useLinkFlow } from '../hooks/useLinkFlow';
import { confirmNumber } from '../services/confirmNumber';

const schema = () => z.object({ mobileNumber: fieldRules.mobileNumber() });

/** Asks for the mobile number of a new membership, and confirms it by a code. */
export function LoyaltyCreateScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { isBusy, createMembership } = useLinkFlow();
  const accountNumber = useSelector(UserSelector.getUserMobileNumber);

  const form = useFormProps({
    initialValues: { mobileNumber: PhoneNumberUtils.numberHere(accountNumber) },
    validate: FormUtils.validate(schema),
    async onSubmit({ mobileNumber }) {
      if (await confirmNumber(navigation, mobileNumber)) await createMembership();
    },
  });
  return (
    <LoyaltyPage isBusy={isBusy}>
      <TitledCard title={t('myAccount:newMembershipTitle')} text={t('myAccount:confirmNumberLead')}>
        <MobileNumberField formProps={form} name="mobileNumber" testID="txtNewMemberNumber" />
        <FormButton formProps={form} title={t('myAccount:createOvantiAccount')} />
        <ProgrammeTerms />
      </TitledCard>
    </LoyaltyPage>
  );
}
