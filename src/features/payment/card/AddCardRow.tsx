import { Touchable } from '@/components/button/Touchable';
import { OnwardSign } from '@/components/list/OnwardSign';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

/** Leads to the page for a new card. */
export function AddCardRow({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const title = t('common:addANewCard');
  return (
    <Touchable aria-label={title} onPress={onPress} style={styles.row} testID="btnAddCard">
      <Text textType="medium" style={styles.title}>
        {title}
      </Text>
      <OnwardSign />
    </Touchable>
  );
}

const styles = createStyles(({ form }) => ({
  row: {
    ...form.choice,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingHorizontal: 14,
  },
  title: { flex: 1 },
}));
