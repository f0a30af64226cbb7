import type { ReactNode } from 'react';
import { Animated, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { testProps } from '../AutomationUtils';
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
  customSubHeading?: ReactNode;
  /** May hold animated values of the caller. */
  animatedContainerStyle?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  shadowContainerStyle?: StyleProp<ViewStyle>;
  undoContainerStyle?: StyleProp<ViewStyle>;
  attributedLabelContainerStyle?: StyleProp<ViewStyle>;
}

/** Confirms a change, with a word to undo it. */
export const AnimatedTextWithAttributedLabel = ({
  headingTextString,
  attributedString,
  activeString,
  onActiveString,
  activeStyle,
  testId = '',
  customSubHeading,
  animatedContainerStyle,
  shadowContainerStyle,
  undoContainerStyle,
  attributedLabelContainerStyle,
}: Props) => (
  <Animated.View style={animatedContainerStyle}>
    <WithBoxShadow
      innerShadowTestId="viwInnerShadow"
      outerShadowTestId="viwOuterShadow"
      containerStyle={shadowContainerStyle}
    >
      <View style={[styles.box, undoContainerStyle]}>
        <Text {...testProps(`txt${testId}`)}>{headingTextString}</Text>
        <View style={[styles.row, attributedLabelContainerStyle]}>
          {customSubHeading}
          <AttributedLabel
            type="small"
            attributedString={attributedString}
            activeString={activeString}
            onPressActiveString={onActiveString}
            activeStyle={activeStyle}
            style={styles.label}
          />
        </View>
      </View>
    </WithBoxShadow>
  </Animated.View>
);

const styles = createStyles(({ colors }) => ({
  box: { backgroundColor: colors.white, padding: 16, gap: 4 },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  label: { color: colors.coolGray },
}));
