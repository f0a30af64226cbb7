import { View } from 'react-native';
import { AddPassButton } from '@/components/button/AddPassButton';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import type { Loyalty } from '@/models/Loyalty';
import { WalletPass } from '@/platform/WalletPass';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { reportAccountPress } from '../reportAccountPress';
import { LoyaltyService } from '../services/LoyaltyService';
import { LoyaltyBenefits } from './LoyaltyBenefits';
import { MemberCard } from './MemberCard';

/** The member's card, with a button to add it to the phone's wallet. */
export function LoyaltyLinkedView({ loyalty }: { loyalty: Loyalty }) {
  const { t } = useTranslation();
  const [isCreated, isLinked] = loyalty.isNewAccount;

  async function addPass(): Promise<void> {
    reportAccountPress('add_to_apple_wallet', 'add_to_apple_wallet');
    const url = await LoyaltyService.loadPassUrl();
    if (!url) AlertHelper.error({ title: t('myAccount:ovantiPassRetrievalIssue') });
    else if (!(await WalletPass.add(url)))
      AlertHelper.error({ title: t('myAccount:ovantiPassAlreadyInWallet') });
  }
  return (
    <>
      {(isCreated || isLinked) && (
        <View role="status" style={styles.done} testID="membershipDone">
          <Text textType="bold" style={styles.doneText}>
            {t(isCreated ? 'myAccount:membershipCreated' : 'myAccount:membershipLinked')}
          </Text>
        </View>
      )}
      <MemberCard loyalty={loyalty} />
      {isHybris && WalletPass.isOffered() && <AddPassButton addPass={addPass} testID="btnAddMemberPass" />}
      <LoyaltyBenefits />
    </>
  );
}

const styles = createStyles(({ colors }) => ({
  done: { padding: 14, borderRadius: 12, backgroundColor: colors.white },
  doneText: { color: colors.emerald },
}));
