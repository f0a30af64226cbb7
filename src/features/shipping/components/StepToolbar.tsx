import { NavToolbar, type NavToolbarProps } from '@/components/toolbar/NavToolbar';
import { useTranslation } from '@/i18n/useTranslation';
import { PlatformUtils } from '@/platform/PlatformUtils';

/** The checkout's toolbar closes with a word on iOS, with an arrow on Android. */
export function StepToolbar(props: Pick<NavToolbarProps, 'title' | 'onBackPress'>) {
  const { t } = useTranslation();
  const isIOS = PlatformUtils.isIOS();
  return (
    <NavToolbar {...props} displayBackArrow={!isIOS} leftButtonText={isIOS ? t('common:close') : undefined} />
  );
}
