import type { RefObject } from 'react';
import type { View } from 'react-native';
import type { WheelTurned } from './WheelTypes';

/** A phone has none. */
export function useWheel(_view: RefObject<View | null>, _onTurn: WheelTurned): void {}
