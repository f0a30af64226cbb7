import { useTranslation } from '@/i18n/useTranslation';
import { ConceptUtils } from '@/utils/ConceptUtils';
import { ClosedShop } from './ClosedShop';

/** The concept no longer sells in this country. */
export function DecommissionScreen() {
  const { t } = useTranslation();
  return (
    <ClosedShop text={t('onBoarding:closedText', { concept: ConceptUtils.getLocalizedConceptName() })} />
  );
}
