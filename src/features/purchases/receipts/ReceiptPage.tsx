import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { ErrorRetryView } from '@/components/state/ErrorRetryView';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { useTranslation } from '@/i18n/useTranslation';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { createStyles } from '@/theme/createStyles';
import type { useReceipt } from './useReceipt';

interface Props {
  title: string;
  held: ReturnType<typeof useReceipt>;
  children: ReactNode;
}

/** A page about one receipt, with its loading and error states. */
export function ReceiptPage({ title, held, children }: Props) {
  const { t } = useTranslation();
  return (
    <ToolbarPage title={title} isGrey>
      <StateAwareComponent
        error={held.error}
        renderError={<ErrorRetryView text={t('myAccount:receiptGone')} onPress={held.load} />}
        loading={held.isLoading}
        renderComponent={
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
            {children}
          </ScrollView>
        }
      />
    </ToolbarPage>
  );
}

const styles = createStyles(() => ({
  content: { gap: 8, paddingBottom: 24 },
}));
