import { I18nService } from '@/i18n/I18nService';
import { theme } from '@/theme/theme';
import { FontIcon } from '../text/FontIcon';

interface Props {
  size?: number;
  color?: string;
}

/** The arrow at the end of rows that open another page. */
export const OnwardSign = ({ size = 18, color = theme.colors.silverDark }: Props) => (
  <FontIcon
    name={I18nService.select({ ltr: 'chevron-right', rtl: 'chevron-left' })}
    size={size}
    color={color}
  />
);
