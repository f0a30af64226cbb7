import { I18nService } from '@/i18n/I18nService';
import { Images } from '@/theme/images/Images';
import { ViewLookButton } from '../components/ViewLookButton';

interface Props {
  /** "View look - عرض الإطلالة": the English words first. */
  title: string;
  onPress: () => void;
}

const iconOf = (title: string) =>
  /look/i.test(title) && !/collection/i.test(title) ? Images.viewLook : Images.viewCollection;

/** The button that scrolls to the look. Shown only when the title has both languages. */
export function LookButton({ title, onPress }: Props) {
  const [english, arabic] = title.split('-');
  if (!arabic) return null;
  const label = (I18nService.isRTL ? arabic : english).trim();
  return <ViewLookButton label={label} icon={iconOf(title)} onPress={onPress} />;
}
