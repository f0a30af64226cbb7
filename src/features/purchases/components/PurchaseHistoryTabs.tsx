import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { Tabs } from '@/components/list/Tabs';
import { Popover } from '@/components/modal/Popover';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { createStyles } from '@/theme/createStyles';

const HINT = 5000;

interface Props {
  isOnline: boolean;
  onChange: (isOnline: boolean) => void;
}

/** Says once that there are purchases in stores too. */
function useHint(): boolean {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOpen = true;
    LocalStorage.get(LocalStorageKeys.IN_STORE_TOOLTIP_SHOWN).then((was) => {
      if (was || !isOpen) return;
      setShown(true);
      LocalStorage.set(LocalStorageKeys.IN_STORE_TOOLTIP_SHOWN, 'true');
      timer = setTimeout(() => setShown(false), HINT);
    });
    return () => {
      isOpen = false;
      clearTimeout(timer);
    };
  }, []);
  return isShown;
}

/** Purchases with the app, and those in stores. */
export function PurchaseHistoryTabs({ isOnline, onChange }: Props) {
  const { t } = useTranslation();
  const storeTab = useRef<View>(null);
  const isHinted = useHint();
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
        isVisible={isHinted && isOnline}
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
