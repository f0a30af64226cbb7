import { View } from 'react-native';
import type { ChoiceGroupProps } from './ChoiceGroupProps';

/** Choices, one of which is selected. */
export const ChoiceGroup = ({ isChosenByArrows: _, ...view }: ChoiceGroupProps) => <View {...view} />;
