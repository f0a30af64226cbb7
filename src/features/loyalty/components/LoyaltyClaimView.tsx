import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import type { LinkFlow } from '../hooks/useLinkFlow';
import { joinMemory } from '../services/joinMemory';
import { LoyaltyService } from '../services/LoyaltyService';
import { FoundCard } from './FoundCard';
import { LinkStages } from './LinkStages';

/** Last step of linking: the shopper confirms the membership after the code. */
export function LoyaltyClaimView({ flow: { record, runStep, runAction, isBusy } }: { flow: LinkFlow }) {
  const { t } = useTranslation();
  const claim = () => runStep('claimAccount', LoyaltyService.claimVerified).catch(AlertHelper.showAlert);
  /** Refuses the found membership, which would be offered again otherwise. */
  const createInstead = () =>
    joinMemory.setNotMine(record?.mobileNumber || undefined).then(() => runAction('createAccount'));
  return (
    <View style={styles.card}>
      <LinkStages isLast />
      <Text role="heading" type="medium" textType="bold" style={styles.middle}>
        {t('myAccount:claimMembershipTitle')}
      </Text>
      <FoundCard holder={record?.displayName} cardNumber={record?.cardNumber} />
      <Text isQuiet style={styles.middle}>
        {t('myAccount:claimMembershipText')}
      </Text>
      <Button title={t('myAccount:linkAccountNow')} isBusy={isBusy} onPress={claim} testIdButton="btnClaim" />
      {record?.loyaltyLinkingMode !== 'CARD' && (
        <Button
          type="ghost"
          title={t('myAccount:createOvantiAccount')}
          disabled={isBusy}
          onPress={createInstead}
          testIdButton="btnCreateInstead"
        />
      )}
    </View>
  );
}

const styles = createStyles(({ card }) => ({
  card: { ...card, gap: 16 },
  middle: { textAlign: 'center' },
}));
