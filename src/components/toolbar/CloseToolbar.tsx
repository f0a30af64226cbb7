import { useTranslation } from '@/i18n/useTranslation';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { NavToolbar, type NavToolbarProps } from './NavToolbar';

/** A toolbar that closes its screen: with a word on iOS, with an arrow on Android. */
export function CloseToolbar(props: Pick<NavToolbarProps, 'title' | 'onBackPress'>) {
  const { t } = useTranslation();
  const isIOS = PlatformUtils.isIOS();
  return (
    <NavToolbar {...props} displayBackArrow={!isIOS} leftButtonText={isIOS ? t('common:close') : undefined} />
  );
}
