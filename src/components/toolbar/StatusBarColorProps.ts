import type { SystemBarProps } from '@/platform/SystemBarProps';

export interface StatusBarColorProps extends Omit<SystemBarProps, 'color'> {
  barColor?: string;
  /** Android: the content runs on under the status bar. */
  translucent?: boolean;
}
