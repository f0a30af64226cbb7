import { theme } from '@/theme/theme';
import { FontIcon } from '../text/FontIcon';

interface Props {
  size?: number;
  color?: string;
}

/** The arrow at the end of rows that open another page. */
export const OnwardSign = ({ size = 18, color = theme.colors.silverDark }: Props) => (
  <FontIcon name="chevron-onward" size={size} color={color} />
);
