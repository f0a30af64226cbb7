import { type ReactNode, useState } from 'react';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import type { Vendor } from '@/models/Vendor';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { SellerSheet } from './SellerSheet';

interface Props {
  vendor: Vendor;
  conceptName: string;
  /** Replaces the text that names the seller. */
  children?: ReactNode;
}

/** Names the seller, if it isn't the store, with an explanation. */
export function LineSeller({ vendor, conceptName, children }: Props) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  if (!vendor.name) return null;
  return (
    <>
      <Touchable onPress={() => setIsOpen(true)} hitSlop={12} style={styles.line} testID="btnSeller">
        {children ?? (
          <Text type="small" numberOfLines={1} style={styles.seller}>
            {t('discovery:soldBy', { seller: vendor.name })}
          </Text>
        )}
        <FontIcon name="icon-info" size={14} color={theme.colors.gray} />
      </Touchable>
      <SellerSheet
        vendor={vendor}
        conceptName={conceptName}
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

const styles = createStyles(({ colors }) => ({
  line: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  seller: { flexShrink: 1, color: colors.gray },
}));
