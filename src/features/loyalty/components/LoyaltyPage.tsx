import type { ReactNode } from 'react';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { useTranslation } from '@/i18n/useTranslation';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { FieldsPage } from '@/platform/AboveKeyboard';
import { createStyles } from '@/theme/createStyles';

interface Props {
  title?: string;
  /** Covers the page with a spinner. */
  isBusy?: boolean;
  onHelpPress?: () => void;
  children: ReactNode;
}

/** Frame of every page of the loyalty programme. */
export function LoyaltyPage({ title, isBusy = false, onHelpPress, children }: Props) {
  const { t } = useTranslation();
  return (
    <ToolbarPage
      title={title ?? t('screenTitle:ovanti')}
      link={onHelpPress && { title: t('common:help'), onPress: onHelpPress, testIdButton: 'btnHelp' }}
      isGrey
    >
      <FieldsPage contentContainerStyle={styles.content}>{children}</FieldsPage>
      {isBusy && <LoadingSpinner visible />}
    </ToolbarPage>
  );
}

const styles = createStyles(({ layout }) => ({
  content: { gap: 16, padding: layout.screenPadding, paddingBottom: 32 },
}));
