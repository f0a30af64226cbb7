import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { useBusyPress } from '@/components/button/useBusyPress';
import { Text } from '@/components/text/Text';
import { TickedList } from '@/components/text/TickedList';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isCrestleMember } from '@/features/account/isCrestleMember';
import { AuthService } from '@/features/session/services/AuthService';
import { isSignedIn } from '@/features/session/state/isSignedIn';
import { useTranslation } from '@/i18n/useTranslation';
import { openProduct } from '@/navigation/openProduct';
import { signInFirst } from '@/navigation/signInFirst';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

/** Advantages of the membership, which can be bought like a product. */
export function CrestleBenefits({ benefits }: { benefits: readonly string[] }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const join = useBusyPress(async () => {
    // A membership belongs to an account, which may have one already. Then this page shows it.
    if (!isSignedIn() && (await signInFirst('OTHER')) !== 'signed in') return;
    const profile = await AuthService.reloadProfile();
    if (isCrestleMember(profile?.crestleEndDate) || !navigation.isFocused()) return;
    openProduct(
      { code: ConfigHelper.getCrestleProductId(), name: t('screenTitle:crestleMembership') },
      { from: 'CrestleLanding' },
    );
  });
  return (
    <View style={styles.card} testID="crestleBenefits">
      <Picture source={Images.crestleLogo} resizeMode="contain" style={styles.logo} />
      <Text role="heading" type="medium" textType="bold">
        {t('myAccount:crestleBenefitsTitle')}
      </Text>
      <TickedList texts={benefits} />
      <Button title={t('myAccount:crestleJoin')} {...join} testIdButton="btnJoinCrestle" />
    </View>
  );
}

const styles = createStyles(({ card, layout }) => ({
  card: { ...card, gap: 12, marginHorizontal: layout.screenPadding },
  logo: { width: 84, height: 24 },
}));
