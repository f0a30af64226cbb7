import { Stages } from '@/components/progress/Stages';
import { useTranslation } from '@/i18n/useTranslation';

/** Progress of linking an existing membership: verify it, then confirm it. */
export function LinkStages({ isLast = false }) {
  const { t } = useTranslation();
  return <Stages labels={[t('myAccount:Verification'), t('myAccount:Confirmation')]} at={Number(isLast)} />;
}
