import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /** True when the request failed, so that there may still be some. */
  hasFailed: boolean;
  onRetryPress: () => void;
}

/** Covers an empty map with an explanation. */
export function NoPoints({ hasFailed, onRetryPress }: Props) {
  const { t } = useTranslation();
  return (
    <View role="status" style={styles.note} testID="noPoints">
      <Text textType="bold" style={styles.centred}>
        {t(hasFailed ? 'fodel:searchFailed' : 'fodel:noPointsHere')}
      </Text>
      {hasFailed ? (
        <Button
          type="ghost"
          size="small"
          title={t('common:retry')}
          onPress={onRetryPress}
          testIdButton="btnRetryPoints"
        />
      ) : (
        <Text type="small" style={styles.centred}>
          {t('fodel:noPointsHint')}
        </Text>
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  note: {
    position: 'absolute',
    bottom: 24,
    start: 16,
    end: 16,
    padding: 20,
    gap: 12,
    borderRadius: 12,
    backgroundColor: colors.white,
    boxShadow: '0 2px 12px rgba(20, 22, 27, 0.18)',
  },
  centred: { textAlign: 'center' },
}));
