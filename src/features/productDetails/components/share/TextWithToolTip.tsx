/*
 * Sets an info icon beside any content and hands `forItem` back when it is pressed. Without
 * `onPress` the content stands alone in the row.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { FontIcon } from '@/components/text/FontIcon';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

/**
 * `Item` ties the two fields together: the handler takes just the type that is given, so one
 * handler can serve many rows without a closure for each.
 */
interface Props<Item> {
  content: ReactNode;
  forItem: Item;
  onPress?: (item: Item) => void;
}

/** A line and a sign behind which it is explained. */
export const TextWithToolTip = <Item,>({ content, forItem, onPress }: Props<Item>) => {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      {content}
      {onPress && (
        <FontIcon
          name="Info-circle"
          size={16}
          color={theme.colors.gray}
          aria-label={t('common:moreInformation')}
          onPress={() => onPress(forItem)}
          testID="btnInstallmentContainer"
        />
      )}
    </View>
  );
};

const styles = createStyles(() => ({ row: { flexDirection: 'row', alignItems: 'center', gap: 6 } }));
