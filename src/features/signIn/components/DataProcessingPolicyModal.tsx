import { AlertSheetModal } from '@/components/modal/AlertSheetModal';
import { useTranslation } from '@/i18n/useTranslation';

interface Props {
  isVisible: boolean;
  onClose: () => void;
}

/** What the consent to data processing means. */
export function DataProcessingPolicyModal({ isVisible, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <AlertSheetModal
      visible={isVisible}
      title={t('myAccount:dataProcessingPolicyTitle')}
      description={t('myAccount:dataProcessingPolicy')}
      cancelText={t('common:close')}
      onCancelPress={onClose}
      testId="dataProcessingPolicy"
    />
  );
}
