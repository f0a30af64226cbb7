import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { phoneText } from '@/features/address/book/addressText';
import { useTranslation } from '@/i18n/useTranslation';
import { useParams } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import type { LinkFlow } from '../hooks/useLinkFlow';
import { ACTION_TITLES, linkFailure } from '../services/linkFailures';

/** Explains why a membership can't be linked, with buttons for other ways. */
export function LoyaltyErrorView({ flow: { record, runAction, isBusy } }: { flow: LinkFlow }) {
  /** The reason of a step that was refused. */
  const { error } = useParams<'loyaltyError'>();
  const { t } = useTranslation();
  const { title, description, actions } = linkFailure(record, error);
  const phoneNumber = phoneText({ phoneNumber: record?.mobileNumber ?? '' });
  return (
    <View style={styles.card}>
      <Text role="heading" type="large" textType="bold" testID="txtLoyaltyErrorTitle">
        {t(title, { phoneNumber })}
      </Text>
      <Text isQuiet testID="txtLoyaltyErrorDescription">
        {t(description)}
      </Text>
      {actions.map((action, at) => (
        <View key={action} style={styles.way}>
          {at === 2 && <Text style={styles.or}>{t('common:or')}</Text>}
          <Button
            type={at === 0 ? 'filled' : 'ghost'}
            title={t(ACTION_TITLES[action])}
            disabled={isBusy}
            onPress={() => runAction(action)}
            testIdButton={`btn${at + 1}TestId`}
            testIdTitle={`btn${at + 1}TestIdTitle`}
          />
        </View>
      ))}
    </View>
  );
}

const styles = createStyles(({ card, colors }) => ({
  card: { ...card, gap: 14 },
  way: { gap: 14 },
  or: { textAlign: 'center', color: colors.gray },
}));
