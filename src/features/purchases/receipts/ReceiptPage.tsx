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
  receiptState: ReturnType<typeof useReceipt>;
  children: ReactNode;
}

/** A page about one receipt, with its loading and error states. */
export function ReceiptPage({ title, receiptState, children }: Props) {
  const { t } = useTranslation();
  return (
    <ToolbarPage title={title} isGrey>
      <StateAwareComponent
        error={receiptState.error}
        renderError={<ErrorRetryView text={t('myAccount:receiptGone')} onPress={receiptState.reload} />}
        loading={receiptState.isLoading}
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
