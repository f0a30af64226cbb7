import { AlertSheetModal } from '@/components/modal/AlertSheetModal';
import { useTranslation } from '@/i18n/useTranslation';

interface Props {
  isVisible: boolean;
  onClose: () => void;
}

/** Explains the consent to data processing. */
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
