import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

/** Name of the sheet's facet, with a button that clears its choice. */
export function SheetHead({ title, onClear }: { title: string; onClear?: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.toolbar}>
      <Text type="large" textType="bold" role="heading" testID="txtSortBy">
        {title}
      </Text>
      {onClear && <Button type="link" title={t('common:clear')} onPress={onClear} testIdButton="btnClear" />}
    </View>
  );
}

const styles = createStyles(({ layout }) => ({
  toolbar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: layout.screenPadding,
  },
}));
