import { View } from 'react-native';
import type { ChoiceGroupProps } from './ChoiceGroupProps';

/** Choices of which one is in force. */
export const ChoiceGroup = ({ isChosenByArrows: _, ...view }: ChoiceGroupProps) => <View {...view} />;
