import { useTranslation } from '@/i18n/useTranslation';
import { NavToolbar, type NavToolbarProps } from './NavToolbar';

/** A toolbar that closes its screen: with a word on iOS, with an arrow on Android. */
export function CloseToolbar(props: Pick<NavToolbarProps, 'title' | 'onBackPress'>) {
  const { t } = useTranslation();
  return <NavToolbar {...props} displayBackArrow wordOnIOS={t('common:close')} />;
}
