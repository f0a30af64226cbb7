import { useRef } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { StyleUtils } from '@/theme/StyleUtils';
import { withLatestHandlers } from '../base/withLatestHandlers';
import { Button } from '../button/Button';

interface Props {
  title: string;
  onSizeSelected?: () => void;
  isSelected?: boolean;
  index?: number;
  numberOfLines?: number;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  tokentextStyle?: StyleProp<TextStyle>;
  isTokenizedRevampEnabled?: boolean;
}

function SizeButton({
  title,
  onSizeSelected,
  isSelected = false,
  index = 0,
  numberOfLines = 1,
  containerStyle,
  titleStyle,
  tokentextStyle,
  isTokenizedRevampEnabled,
}: Props) {
  // Its owner answers a press with another `isSelected`; until then further presses are the same one.
  const answered = useRef(!isSelected);
  const press = () => {
    if (answered.current === isSelected) return;
    answered.current = isSelected;
    onSizeSelected?.();
  };
  const side = StyleUtils.widthPercentage(5.3);
  return (
    <View style={{ marginStart: side, marginEnd: -12, marginBottom: 8 }}>
      <Button
        type={isSelected ? 'filled' : 'ghost'}
        size="small"
        title={title}
        textType={isSelected ? 'bold' : 'normal'}
        numberOfLines={numberOfLines}
        aria-pressed={isSelected}
        onPress={press}
        containerStyle={containerStyle}
        titleStyle={titleStyle}
        tokenTextStyle={tokentextStyle}
        isTokenizedUIRevampEnabled={isTokenizedRevampEnabled}
        testIdTitle="txtSizeValue"
        testIdButton={`${title}SizeFilterElements${index}`}
      />
    </View>
  );
}

/** One size of a filter. */
export const RefineSizeButton = withLatestHandlers(SizeButton);
