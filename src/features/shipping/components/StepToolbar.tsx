import { NavToolbar, type NavToolbarProps } from '@/components/toolbar/NavToolbar';
import { useTranslation } from '@/i18n/useTranslation';
import { PlatformUtils } from '@/platform/PlatformUtils';

/** iOS closes the checkout by a word, Android by an arrow. */
export function StepToolbar(props: Pick<NavToolbarProps, 'title' | 'onBackPress'>) {
  const { t } = useTranslation();
  const isIOS = PlatformUtils.isIOS();
  return (
    <NavToolbar {...props} displayBackArrow={!isIOS} leftButtonText={isIOS ? t('common:close') : undefined} />
  );
}
