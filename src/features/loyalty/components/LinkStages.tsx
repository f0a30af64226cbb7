import { View } from 'react-native';
import { StageProgressIndicator } from '@/components/progress/StageProgressIndicator';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

/** Two steps lead to a membership that exists: prove it, confirm it. */
export function LinkStages({ isLast = false }) {
  const { t } = useTranslation();
  const { emerald, coolGrayTwo } = theme.colors;
  return (
    <View style={styles.row}>
      {([t('myAccount:Verification'), t('myAccount:Confirmation')] as const).map((label, at) => {
        const isReached = at === 0 || isLast;
        return (
          <View
            key={label}
            style={styles.stage}
            aria-current={isReached && at === Number(isLast) ? 'step' : undefined}
          >
            <StageProgressIndicator color={isReached ? emerald : coolGrayTwo} isEnd={isReached} />
            <Text type="small" textType={isReached ? 'bold' : 'regular'}>
              {label}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  stage: { alignItems: 'center', gap: 6 },
}));
