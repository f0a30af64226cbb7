import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { phoneText } from '@/features/address/book/addressText';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';
import { FoundCard } from '../components/FoundCard';
import { JoinPopUp } from '../components/JoinPopUp';
import { ProgrammeTerms } from '../components/ProgrammeTerms';
import { useJoinPopUp } from '../hooks/useJoinPopUp';

/** Offers to link the membership that was found for the shopper's number. */
export function OvantiPopupAccountFoundScreen() {
  const { t } = useTranslation();
  const popUp = useJoinPopUp('loyalty_link_popup');
  const { membership, isBusy } = popUp;
  const canStop = isHybris && popUp.isReminder;
  const number = phoneText({ phoneNumber: membership?.mobileNumber ?? '' });
  return (
    <JoinPopUp onSkip={popUp.skip}>
      <Text role="heading" type="large" textType="bold" testID="txtSalutationName">
        {`${`${t('myAccount:helloGuest')} ${membership?.firstName || membership?.displayName || ''}`.trim()}!`}
      </Text>
      <Text testID="txtAccountFound">{t('myAccount:weFoundOvantiAccount')}</Text>
      {number !== '' && <Text textType="bold">{number}</Text>}
      <FoundCard holder={membership?.displayName} cardNumber={membership?.cardNumber} />
      <Text isQuiet testID="lbllinkOvantiPopupDetail">
        {t('myAccount:linkOvantiPopupDetail')}
      </Text>
      <Button
        title={t('myAccount:linkAccountNow')}
        isBusy={isBusy}
        onPress={() => popUp.join('link')}
        testIdButton="btnLinkYourOvantiAccount"
        testIdTitle="txtLinkYourOvantiAccount"
      />
      <Button
        type="ghost"
        title={t(canStop ? 'myAccount:dontEnroll' : 'myAccount:notMyAccount')}
        disabled={isBusy}
        onPress={canStop ? popUp.stop : popUp.notMine}
        testIdButton="btnNotMyAccount"
        testIdTitle="txtNotMyAccount"
      />
      <ProgrammeTerms label="myAccount:linkOvantiTnC" onOpen={popUp.onTerms} />
    </JoinPopUp>
  );
}
