import { SystemBarFacts } from '@/platform/SystemBar';
import { isHybris } from '@/root';
import { theme } from '@/theme/theme';

const WithNotch = isHybris ? 44 : 62;
const WithoutNotch = 24;

function isNotched(): boolean {
  if (SystemBarFacts.hasNotch()) return true;
  const { iPhone13, iPhone14, iPhone16 } = theme.viewport;
  return !isHybris && (iPhone13 || iPhone14 || iPhone16);
}

/** Room that the status bar takes on a phone of this kind. */
export const getStatusBarHeight = (): number => (isNotched() ? WithNotch : WithoutNotch);
