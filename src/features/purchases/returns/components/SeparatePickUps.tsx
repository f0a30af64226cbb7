import { useState } from 'react';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { isDropShip } from '@/features/cart/models/entrySections';
import { lineStatus } from '@/features/orders/models/lineStatus';
import type { OrderShipment } from '@/features/orders/models/shipmentsOfOrder';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

/** Partners collect the goods that they sold themselves. */
export const haveSeparatePickUps = (shipments: readonly OrderShipment[]): boolean =>
  shipments.some(({ entries }) =>
    entries.some((entry) => entry.status === lineStatus.ReturnInProgress && isDropShip(entry)),
  );

/** Explains why several couriers come for one return. */
export function SeparatePickUps() {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  return (
    <Touchable
      onPress={() => setOpen(!isOpen)}
      aria-expanded={isOpen}
      style={styles.note}
      testID="toTooltipNationalAddress"
    >
      <FontIcon name="icon-info" size={18} color={theme.colors.gray} />
      <Text type="small" textType="bold" style={styles.words}>
        {t('common:multipleReturnPickupsInitiated')}
      </Text>
      <FontIcon
        name={isOpen ? 'chevron-up' : 'chevron-down'}
        size={16}
        color={theme.colors.gray}
        testID="icoCaret"
      />
      {isOpen && (
        <Text type="small" style={styles.more}>
          {t('common:multipleReturnPickupsMessage')}
        </Text>
      )}
    </Touchable>
  );
}

const styles = createStyles(({ colors }) => ({
  note: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  words: { flex: 1 },
  more: { width: '100%', color: colors.gray },
}));
