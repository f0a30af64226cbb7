import { Tabs } from '@/components/list/Tabs';
import { useTranslation } from '@/i18n/useTranslation';

interface Props {
  isOnline: boolean;
  onChange: (isOnline: boolean) => void;
}

/** Purchases with the app, and those in stores. */
export function PurchaseHistoryTabs({ isOnline, onChange }: Props) {
  const { t } = useTranslation();
  return (
    <Tabs
      tabs={[
        { name: 'online', title: t('myAccount:online') },
        { name: 'inStore', title: t('myAccount:instore') },
      ]}
      selected={isOnline ? 'online' : 'inStore'}
      onChange={(name) => onChange(name === 'online')}
    />
  );
}
