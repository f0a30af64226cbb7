import { Animated, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { WithBoxShadow } from '../wrappers/WithBoxShadow';
import { AttributedLabel } from './AttributedLabel';
import { Text } from './Text';

interface Props {
  headingTextString: string;
  /** "Removed from basket  Undo" */
  attributedString: string;
  /** "Undo" */
  activeString: string;
  onActiveString?: () => void;
  activeStyle?: StyleProp<TextStyle>;
  testId?: string;
  /** May hold animated values of the caller. */
  animatedContainerStyle?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  shadowContainerStyle?: StyleProp<ViewStyle>;
  undoContainerStyle?: StyleProp<ViewStyle>;
}

/** Confirms a change, with a word to undo it. */
export const AnimatedTextWithAttributedLabel = ({
  headingTextString,
  attributedString,
  activeString,
  onActiveString,
  activeStyle,
  testId = '',
  animatedContainerStyle,
  shadowContainerStyle,
  undoContainerStyle,
}: Props) => (
  <Animated.View style={animatedContainerStyle}>
    <WithBoxShadow
      innerShadowTestId="viwInnerShadow"
      outerShadowTestId="viwOuterShadow"
      containerStyle={shadowContainerStyle}
    >
      <View style={[styles.box, undoContainerStyle]}>
        <Text testID={`txt${testId}`}>{headingTextString}</Text>
        <AttributedLabel
          type="small"
          attributedString={attributedString}
          activeString={activeString}
          onPressActiveString={onActiveString}
          activeStyle={activeStyle}
          style={styles.label}
        />
      </View>
    </WithBoxShadow>
  </Animated.View>
);

const styles = createStyles(({ colors }) => ({
  box: { backgroundColor: colors.white, padding: 16, gap: 4 },
  label: { color: colors.coolGray },
}));
