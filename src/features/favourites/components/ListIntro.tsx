import type { ReactNode } from 'react';
import { Popover } from '@/components/modal/Popover';
import { useShownOnce } from '@/components/modal/useShownOnce';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { createStyles } from '@/theme/createStyles';

/** Explains the lists once, beside their button. */
export function ListIntro({ isOn, children }: { isOn: boolean; children: ReactNode }) {
  const { t } = useTranslation();
  const [isShown] = useShownOnce(LocalStorageKeys.MY_LIST_TOOLTIP_SHOWN, isOn);
  return (
    <Popover isVisible={isShown} mode="tooltip" from={children} popoverStyle={styles.card} testID="listIntro">
      <Text textType="bold">{t('discovery:listIntroTitle')}</Text>
      <Text type="small" isQuiet>
        {t('discovery:listIntroText')}
      </Text>
    </Popover>
  );
}

const styles = createStyles(() => ({
  card: { width: 240, gap: 4, pointerEvents: 'none' },
}));
