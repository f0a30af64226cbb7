import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { displayAmount } from '@/utils/money';
import { Text } from '../text/Text';

interface Props extends Pick<ComponentProps<typeof Text>, 'type' | 'testID'> {
  price: number;
  /** Replaces the bare amount. */
  children?: string;
}

/** What it cost before. Struck through it would be read aloud as one more price. */
export function WasPrice({ price, children, type = 'small', testID }: Props) {
  const { t } = useTranslation();
  const amount = displayAmount(price);
  return (
    <Text
      type={type}
      style={styles.was}
      aria-label={t('discovery:wasPrice', { price: amount })}
      testID={testID}
    >
      {children ?? amount}
    </Text>
  );
}

const styles = createStyles(({ colors }) => ({
  was: { color: colors.gray, textDecorationLine: 'line-through' },
}));
