import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { AccountEnquiryStatus } from '@/models/Loyalty';
import { createStyles } from '@/theme/createStyles';
import type { LinkFlow } from '../hooks/useLinkFlow';
import { useNotMine } from '../hooks/useNotMine';
import { joinProgramme } from '../services/joinProgramme';
import { LINKED_MEMBER } from '../services/LoyaltyServiceTypes';
import { FoundCard } from './FoundCard';
import { LoyaltyBenefits } from './LoyaltyBenefits';
import { LoyaltyLinkAccountForm } from './LoyaltyLinkAccountForm';

/** Offers a signed-in shopper to link the membership that was found, link another one, or create one. */
export function LoyaltyLandingView({ flow }: { flow: LinkFlow }) {
  const { t } = useTranslation();
  const { record, isBusy, runStep, runAction } = flow;
  const [isNotMine] = useNotMine();
  const enquiryStatus = isNotMine ? undefined : record?.accountEnquiryStatus;
  const isOwn = enquiryStatus === AccountEnquiryStatus.UnLinkedAccount && record?.verifiedUser;

  /** The account's number is confirmed, so the membership found for it needs no code. */
  const claimMembership = () =>
    runStep('claimAccount', () => joinProgramme('link').then(() => LINKED_MEMBER)).catch(
      AlertHelper.showAlert,
    );
  return (
    <>
      {isOwn && (
        <View style={styles.card}>
          <Text role="heading" type="medium" textType="bold">
            {t('myAccount:weFoundOvantiAccount')}
          </Text>
          <FoundCard holder={record.displayName} cardNumber={record.cardNumber} />
          <Button
            title={t('myAccount:linkAccountNow')}
            isBusy={isBusy}
            onPress={claimMembership}
            testIdButton="btnClaimFound"
          />
        </View>
      )}
      {!isOwn && <LoyaltyBenefits />}
      {enquiryStatus !== AccountEnquiryStatus.UnLinkedAccount && (
        <View style={styles.card}>
          <Text role="heading" type="medium" textType="bold">
            {t('myAccount:newMembershipTitle')}
          </Text>
          <Text isQuiet>{t('myAccount:newMembershipText')}</Text>
          <Button
            title={t('myAccount:createOvantiAccount')}
            isBusy={isBusy}
            onPress={() => runAction('createAccount')}
            testIdButton="btnCreateMembership"
          />
        </View>
      )}
      <LoyaltyLinkAccountForm flow={flow} />
      {isOwn && <LoyaltyBenefits />}
    </>
  );
}

const styles = createStyles(({ card }) => ({
  card: { ...card, gap: 12 },
}));
