import { useContext } from 'react';
import { type EdgeInsets, SafeAreaInsetsContext } from 'react-native-safe-area-context';

const none: EdgeInsets = { top: 0, bottom: 0, left: 0, right: 0 };

/** Edges of the screen that the phone's bars and round corners cover. */
export const useInsets = (): EdgeInsets => useContext(SafeAreaInsetsContext) ?? none;
