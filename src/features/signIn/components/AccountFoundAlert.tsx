import { AlertModal } from '@/components/modal/AlertModal';
import { AlertSheetModal } from '@/components/modal/AlertSheetModal';
import type { Membership } from '@/features/loyalty/services/memberships';
import { useTranslation } from '@/i18n/useTranslation';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { toButtonCase } from './toButtonCase';

interface Props {
  isVisible: boolean;
  membership?: Membership;
  onAnswer: (linksFoundAccount: boolean) => void;
}

const Alert = isHybris ? AlertSheetModal : AlertModal;

/** Asks whether the membership that was found for the confirmed number is the shopper's. */
export function AccountFoundAlert({ isVisible, membership, onAnswer }: Props) {
  const { t } = useTranslation();
  if (!membership) return null;
  const { displayName = '' } = membership;
  return (
    <Alert
      visible={isVisible}
      title={t('myAccount:ovantiAccountFoundTitle')}
      description={t('myAccount:ovantiAccountFoundMessage', { name: displayName })}
      confirmText={toButtonCase(t('myAccount:linkOvantiAlertTitle'))}
      onConfirmPress={() => onAnswer(true)}
      cancelText={toButtonCase(t('myAccount:notMyOvantiAlertTitle'))}
      onCancelPress={() => onAnswer(false)}
      requireLineDivider={!isHybris || PlatformUtils.isIOS()}
      testId="accountFoundAlert"
    />
  );
}
