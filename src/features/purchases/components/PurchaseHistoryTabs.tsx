import { useRef } from 'react';
import { View } from 'react-native';
import { Tabs } from '@/components/list/Tabs';
import { Popover } from '@/components/modal/Popover';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

interface Props {
  isOnline: boolean;
  /** Says that there are purchases in stores too. */
  isHinted: boolean;
  onChange: (isOnline: boolean) => void;
}

/** Purchases with the app, and those in stores. */
export function PurchaseHistoryTabs({ isOnline, isHinted, onChange }: Props) {
  const { t } = useTranslation();
  const storeTab = useRef<View>(null);
  return (
    <>
      <View>
        <Tabs
          tabs={[
            { name: 'online', title: t('myAccount:online') },
            { name: 'inStore', title: t('myAccount:instore') },
          ]}
          selected={isOnline ? 'online' : 'inStore'}
          onChange={(name) => onChange(name === 'online')}
        />
        <View ref={storeTab} collapsable={false} style={styles.storeTab} />
      </View>
      <Popover
        isVisible={isHinted}
        mode="tooltip"
        from={storeTab}
        popoverStyle={styles.hint}
        testID="inStoreTooltip"
      >
        <Text type="small">{t('myAccount:toolTipText')}</Text>
      </Popover>
    </>
  );
}

const styles = createStyles(() => ({
  storeTab: { position: 'absolute', bottom: 0, end: 0, width: '50%', height: 1, pointerEvents: 'none' },
  hint: { maxWidth: 240, pointerEvents: 'none' },
}));
