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

/** The earlier price. It has its own text for screen readers, which ignore that it is struck through. */
export function WasPrice({ price, children, type = 'small', testID }: Props) {
  const { t } = useTranslation();
  const amount = displayAmount(price);
  return (
    <Text
      type={type}
      role="img"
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
