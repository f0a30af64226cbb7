import { useSelector } from 'react-redux';
import { Text } from '@/components/text/Text';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { leftToRight } from '@/utils/leftToRight';

/** Names the account that gets an order's points. The order itself may go to somebody else. */
export function PointsOwner() {
  const { t } = useTranslation();
  const { email, displayUid } = useSelector(UserSelector.getUserProfile) ?? {};
  const account = email || displayUid;
  if (!account) return null;
  return (
    <Text type="small" isQuiet testID="txtPointsOwner">
      {t('myAccount:registeredAccText', { email: leftToRight(account) })}
    </Text>
  );
}
