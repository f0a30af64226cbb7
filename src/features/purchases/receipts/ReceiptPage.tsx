import type { ReactNode } from 'react';
import { ErrorRetryView } from '@/components/state/ErrorRetryView';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useParams } from '@/navigation/useAppNavigation';
import { ScrollView } from '@/platform/ScrollView';
import { usePageData } from '@/store/usePageData';
import { createStyles } from '@/theme/createStyles';
import type { Receipt } from './Receipt';
import { ReceiptService } from './ReceiptService';

export interface ReceiptParams {
  orderNumber?: string;
  /** The receipt, if the previous screen has it. */
  receipt?: Receipt;
}

interface Props {
  title: TextKey;
  Content: (props: { receipt: Receipt }) => ReactNode;
}

/** A page about the receipt that it was opened for. */
export function ReceiptPage({ title, Content }: Props) {
  const { t } = useTranslation();
  const { orderNumber = '', receipt: initialReceipt } = useParams<'purchaseDetailsScreen'>();
  const {
    data: receipt = initialReceipt,
    error,
    isLoading,
    reload,
  } = usePageData(ReceiptService.getReceipt, orderNumber);
  return (
    <ToolbarPage title={t(title)} isGrey>
      <StateAwareComponent
        error={receipt ? '' : error}
        renderError={<ErrorRetryView text={t('myAccount:receiptGone')} onPress={reload} />}
        loading={isLoading && !receipt}
        renderComponent={
          receipt && (
            <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
              <Content receipt={receipt} />
            </ScrollView>
          )
        }
      />
    </ToolbarPage>
  );
}

const styles = createStyles(() => ({
  content: { gap: 8, paddingBottom: 24 },
}));
