import { ActivityIndicator, View } from 'react-native';
import { useOnReconnect } from '@/api/useOnReconnect';
import { Touchable } from '@/components/button/Touchable';
import { ErrorText } from '@/components/text/ErrorText';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

interface Props {
  isLoadingMore: boolean;
  hasFailed: boolean;
  onErrorPress: () => void;
}

/** Shows that the next page is loading, or has failed. Tries again by itself when the connection is back. */
export function ListingFooter({ isLoadingMore, hasFailed, onErrorPress }: Props) {
  const { t } = useTranslation();
  useOnReconnect(hasFailed ? onErrorPress : undefined);
  return (
    <View style={styles.footer}>
      {hasFailed && (
        <Touchable onPress={onErrorPress} testID="btnLoadMoreAgain" style={styles.error}>
          <ErrorText textType="medium" style={styles.text}>
            {t('discovery:loadMoreFailed')}
          </ErrorText>
        </Touchable>
      )}
      {!hasFailed && isLoadingMore && <ActivityIndicator size={30} color={theme.colors.primaryColor} />}
    </View>
  );
}

const styles = createStyles(({ layout }) => ({
  // Leaves room for buttons that float over the end of a list.
  footer: { alignItems: 'center', paddingBottom: 72 },
  error: { padding: layout.screenPadding },
  text: { textAlign: 'center' },
}));
