import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { Touchable } from '@/components/button/Touchable';
import { RadioButton } from '@/components/form/RadioButton';
import { SheetPage } from '@/components/modal/SheetPage';
import { phoneText } from '@/features/address/book/addressText';
import { ProgrammeTerms } from '@/features/loyalty/components/ProgrammeTerms';
import { joinMemory } from '@/features/loyalty/services/joinMemory';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceGroup } from '@/platform/ChoiceGroup';
import { createStyles } from '@/theme/createStyles';
import type { SheetProps } from './useActivation';

const useOwnNumber = () => phoneText({ phoneNumber: useSelector(UserSelector.getUserMobileNumber) });

/** Offers a membership with the account's number, which has none yet. */
export function OPWActivateWithEcomNumber({ isBusy, createMembership, showStep, onClose }: SheetProps) {
  const { t } = useTranslation();
  const number = useOwnNumber();
  return (
    <SheetPage
      title={t('ovantiPayWallet:activateOvantiPay')}
      text={t('ovantiPayWallet:ownNumberText', { number })}
      onClose={onClose}
    >
      <Button
        title={t('ovantiPayWallet:useOwnNumber')}
        isBusy={isBusy}
        onPress={createMembership}
        testIdButton="btnUseOwnNumber"
      />
      <Button
        type="ghost"
        title={t('ovantiPayWallet:useOtherNumber')}
        disabled={isBusy}
        onPress={() => showStep('number')}
        testIdButton="btnUseOtherNumber"
      />
      <ProgrammeTerms onOpen={onClose} />
    </SheetPage>
  );
}

/** Chooses the number of a new membership, for shoppers who don't want the found one. */
export function CreateOvantiAccountModal({ isBusy, createMembership, showStep, onClose }: SheetProps) {
  const { t } = useTranslation();
  const number = useOwnNumber();
  const [isOwn, setOwn] = useState<boolean>();
  const options = [
    { value: true, title: number, id: 'btnOwnNumber' },
    { value: false, title: t('ovantiPayWallet:useOtherNumber'), id: 'btnOtherNumber' },
  ];
  return (
    <SheetPage
      title={t('ovantiPayWallet:newAccountTitle')}
      text={t('ovantiPayWallet:newAccountText')}
      onBack={() => showStep('found')}
      onClose={onClose}
    >
      <ChoiceGroup style={styles.options}>
        {options.map(({ value, title, id }) => (
          <Touchable
            key={id}
            role="radio"
            aria-checked={isOwn === value}
            onPress={() => setOwn(value)}
            style={[styles.option, isOwn === value && styles.chosen]}
            testID={id}
          >
            <RadioButton title={title} selected={isOwn === value} />
          </Touchable>
        ))}
      </ChoiceGroup>
      <Button
        title={t('myAccount:createOvantiAccount')}
        isBusy={isBusy}
        disabled={isOwn === undefined}
        onPress={() => (isOwn ? joinMemory.setNotMine().then(createMembership) : showStep('number'))}
        testIdButton="btnCreateNewAccount"
      />
    </SheetPage>
  );
}

const styles = createStyles(({ form }) => ({
  options: { gap: 12 },
  option: {
    ...form.choice,
    minHeight: 56,
    paddingVertical: 8,
    justifyContent: 'center',
    paddingHorizontal: 16,
  },
  chosen: form.chosen,
}));
