import { View } from 'react-native';
import { LinearGradient } from '@/components/image/LinearGradient';
import { Text } from '@/components/text/Text';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { LoyaltyBenefits } from '../components/LoyaltyBenefits';
import { LoyaltyPage } from '../components/LoyaltyPage';
import { ProgrammeTerms } from '../components/ProgrammeTerms';
import { OvantiUserTiers, OvantiUserTierUtils } from '../tierDesign';

const { CLASSIC, SILVER, GOLD, PLATINUM } = OvantiUserTiers;
const TIERS: [tier: string, text: TextKey][] = [
  [CLASSIC, 'myAccount:aboutTierClassic'],
  [SILVER, 'myAccount:aboutTierSilver'],
  [GOLD, 'myAccount:aboutTierGold'],
  [PLATINUM, 'myAccount:aboutTierPlatinum'],
];

/** Explains the loyalty programme. */
export function AboutLoyaltyScreen() {
  const { t } = useTranslation();
  return (
    <LoyaltyPage title={t('myAccount:aboutOvanti')}>
      <LoyaltyBenefits />
      {TIERS.map(([tier, text]) => {
        const colour = { color: OvantiUserTierUtils.getTierInk(tier) };
        return (
          <LinearGradient
            key={tier}
            colors={OvantiUserTierUtils.getTierGradient(tier)}
            towards="end"
            style={styles.tier}
          >
            <Text role="heading" textType="bold" style={colour}>
              {t(OvantiUserTierUtils.getUserTierDisplayTextKey(tier))}
            </Text>
            <Text type="small" style={colour}>
              {t(text)}
            </Text>
          </LinearGradient>
        );
      })}
      <View>
        <ProgrammeTerms label="myAccount:readTheRules" />
      </View>
    </LoyaltyPage>
  );
}

const styles = createStyles(() => ({ tier: { gap: 4, padding: 16, borderRadius: 12 } }));
