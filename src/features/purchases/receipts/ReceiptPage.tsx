import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { ErrorRetryView } from '@/components/state/ErrorRetryView';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import type { useReceipt } from './useReceipt';

interface Props {
  title: string;
  held: ReturnType<typeof useReceipt>;
  children: ReactNode;
}

/** A page about one receipt, on its way, missing or there. */
export function ReceiptPage({ title, held, children }: Props) {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <NavToolbar title={title} displayBackArrow onBackPress={goBack} />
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
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.screenBackgroundColor },
  content: { gap: 8, paddingBottom: 24 },
}));
