import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { messageForShopper } from '@/api/messageForShopper';
import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState } from './EmptyState';
import { EmptyStateView } from './EmptyStateView';
import { ErrorRetryView } from './ErrorRetryView';
import { LoadingSpinner } from './LoadingSpinner';

interface Props {
  /** Any value counts as a failure and hides everything else, so clear it when trying again. */
  error?: string | readonly string[] | null;
  loading?: boolean;
  empty?: boolean;
  renderComponent?: ReactNode;
  renderError?: ReactNode;
  renderLoading?: ReactNode;
  renderEmpty?: ReactNode;
  emptyText?: string;
  onErrorPress?: () => void;
}

/** The content of a screen, or why there is none. */
export function StateAwareComponent({
  error,
  loading = false,
  empty = false,
  renderComponent,
  renderError,
  renderLoading,
  renderEmpty,
  emptyText,
  onErrorPress,
}: Props): ReactNode {
  const { t } = useTranslation();
  if (error?.length) {
    // What doesn't exist any more offers no second try.
    if (error === 'WishListNoExists')
      return renderError ?? <EmptyState icon="search" title={t('discovery:listGone')} />;
    const words = [error]
      .flat()
      .map((text) => messageForShopper(text))
      .join('\n');
    return renderError ?? <ErrorRetryView text={words} onPress={onErrorPress} />;
  }
  if (loading) {
    return (
      renderLoading ?? (
        <View style={styles.wait}>
          <LoadingSpinner visible text={t('common:pleaseWait')} />
        </View>
      )
    );
  }
  if (empty) return renderEmpty ?? <EmptyStateView text={emptyText} />;
  return renderComponent;
}

const styles = StyleSheet.create({
  // The spinner covers the content only, so that the toolbar's back button still works.
  wait: { flex: 1, minHeight: 80 },
});
