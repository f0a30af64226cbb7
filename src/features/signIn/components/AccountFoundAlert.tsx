/*
 * Asks the shopper about a found membership and passes the answer to chooseMembership: true for
 * confirming, false for declining. Nothing is rendered until there is a membership; from then on
 * isAsking decides whether the alert is visible.
 */
import { AlertModal } from '@/components/modal/AlertModal';
import { AlertSheetModal } from '@/components/modal/AlertSheetModal';
import { useTranslation } from '@/i18n/useTranslation';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import type { useNumberProof } from '../forms/useNumberProof';
import { toButtonCase } from './toButtonCase';

interface Props {
  number: ReturnType<typeof useNumberProof>;
}

/**
 * Picked once when the module loads, so the component type stays the same across renders.
 */
const Alert = isHybris ? AlertSheetModal : AlertModal;

/** Asks whether the membership that was found for the confirmed number is the shopper's. */
export function AccountFoundAlert({ number: { isAsking, membership, chooseMembership } }: Props) {
  const { t } = useTranslation();
  // Has to come before the destructuring below, which would throw on a missing membership.
  if (!membership) return null;
  const { displayName = '' } = membership;
  return (
    <Alert
      visible={isAsking}
      title={t('myAccount:ovantiAccountFoundTitle')}
      description={t('myAccount:ovantiAccountFoundMessage', { name: displayName })}
      confirmText={toButtonCase(t('myAccount:linkOvantiAlertTitle'))}
      onConfirmPress={() => chooseMembership(true)}
      cancelText={toButtonCase(t('myAccount:notMyOvantiAlertTitle'))}
      onCancelPress={() => chooseMembership(false)}
      requireLineDivider={!isHybris || PlatformUtils.isIOS()}
      testId="accountFoundAlert"
    />
  );
}
