export interface SystemBarProps {
  color?: string;
  barStyle?: 'default' | 'light-content' | 'dark-content';
  hidden?: boolean;
  animated?: boolean;
  showHideTransition?: 'fade' | 'slide' | 'none';
}
