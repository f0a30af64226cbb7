import { Stages } from '@/components/progress/Stages';
import { useTranslation } from '@/i18n/useTranslation';

/** Two steps lead to a membership that exists: prove it, confirm it. */
export function LinkStages({ isLast = false }) {
  const { t } = useTranslation();
  return <Stages labels={[t('myAccount:Verification'), t('myAccount:Confirmation')]} at={Number(isLast)} />;
}
