/*
 * Shows the invitation text with its share button, and on Android also the link itself as
 * selectable text. Everything comes from `useReferral`, which loads the offer and then the
 * shopper's own link.
 */
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { ReferralDescription } from '@/features/account/components/ReferralDescription';
import { useTranslation } from '@/i18n/useTranslation';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { createStyles } from '@/theme/createStyles';
import { leftToRight } from '@/utils/leftToRight';
import { useReferral } from './useReferral';

/** Invites friends after a good experience, as long as there is a discount for them. */
export function ReferralInvitation() {
  const { t } = useTranslation();
  const { discount, url, share } = useReferral();
  // There is no link while the data loads, for guests, or when the offer is switched off, and then
  // nothing is drawn. The hooks stand above this return because React needs them in the same order
  // at each render.
  if (!url) return null;
  return (
    <View style={styles.block}>
      <ReferralDescription topText={t('myAccount:referralTitle', { discount })} onShareClicked={share}>
        {t('myAccount:referralText')}
      </ReferralDescription>
      {PlatformUtils.isAndroid() && (
        <Text type="small" isQuiet selectable style={styles.link} testID="txtReferralLink">
          {leftToRight(url)}
        </Text>
      )}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  block: { backgroundColor: colors.white },
  link: { paddingHorizontal: layout.screenPadding, paddingBottom: 24, textAlign: 'center' },
}));
