import { Button } from '@/components/button/Button';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { AccountEnquiryStatus } from '@/models/Loyalty';
import type { LinkFlow } from '../hooks/useLinkFlow';
import { useNotMine } from '../hooks/useNotMine';
import { joinProgramme } from '../services/joinProgramme';
import { LINKED_MEMBER } from '../services/LoyaltyServiceTypes';
import { FoundCard } from './FoundCard';
import { LoyaltyBenefits } from './LoyaltyBenefits';
import { LoyaltyLinkAccountForm } from './LoyaltyLinkAccountForm';
import { TitledCard } from './TitledCard';

/** Offers a signed-in shopper to link the membership that was found, link another one, or create one. */
export function LoyaltyLandingView({ flow }: { flow: LinkFlow }) {
  const { t } = useTranslation();
  const { record, isBusy, runStep, runAction } = flow;
  const [isNotMine, refuse] = useNotMine();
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
        <TitledCard title={t('myAccount:weFoundOvantiAccount')}>
          <FoundCard holder={record.displayName} cardNumber={record.cardNumber} />
          <Button
            title={t('myAccount:linkAccountNow')}
            isBusy={isBusy}
            onPress={claimMembership}
            testIdButton="btnClaimFound"
          />
          <Button
            type="ghost"
            title={t('myAccount:notMyAccount')}
            disabled={isBusy}
            onPress={refuse}
            testIdButton="btnRefuseFound"
          />
        </TitledCard>
      )}
      {!isOwn && <LoyaltyBenefits />}
      {enquiryStatus !== AccountEnquiryStatus.UnLinkedAccount && (
        <TitledCard title={t('myAccount:newMembershipTitle')} text={t('myAccount:newMembershipText')}>
          <Button
            title={t('myAccount:createOvantiAccount')}
            isBusy={isBusy}
            onPress={() => runAction('createAccount')}
            testIdButton="btnCreateMembership"
          />
        </TitledCard>
      )}
      <LoyaltyLinkAccountForm flow={flow} />
      {isOwn && <LoyaltyBenefits />}
    </>
  );
}
