import { StatusBar } from 'react-native';

/** The phone's status bar over the colour of a screen. */
export const SystemBar = ({ color, isDark }: { color?: string; isDark: boolean }) => (
  <StatusBar backgroundColor={color} barStyle={isDark ? 'light-content' : 'dark-content'} />
);
