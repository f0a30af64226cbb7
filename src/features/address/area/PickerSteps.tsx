import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { I18nService } from '@/i18n/I18nService';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

interface StepProps {
  title: string;
  isChosen: boolean;
  isCurrent: boolean;
  onPress?: () => void;
  testID: string;
}

const Step = ({ title, isChosen, isCurrent, onPress, testID }: StepProps) => (
  <Touchable
    onPress={onPress}
    disabled={!onPress}
    style={[styles.step, isCurrent && styles.current]}
    testID={testID}
  >
    {isChosen && <FontIcon name="check" size={14} color={theme.colors.aquaTwo} />}
    <Text
      type="regular"
      textType={isCurrent ? 'bold' : 'regular'}
      numberOfLines={1}
      isQuiet={!isCurrent && !isChosen}
      style={styles.title}
    >
      {title}
    </Text>
  </Touchable>
);

interface Props {
  region: string;
  regionPrompt: string;
  isSecondStep: boolean;
  onRegionPress: () => void;
}

/** Shows whether the region or the area in it is being chosen. A press on the region goes back to its choice. */
export const PickerSteps = ({ region, regionPrompt, isSecondStep, onRegionPress }: Props) => (
  <View style={styles.row}>
    <Step
      title={region || regionPrompt}
      isChosen={region !== ''}
      isCurrent={!isSecondStep}
      onPress={onRegionPress}
      testID="btnPickerRegion"
    />
    <Step
      title={I18nService.t('common:area')}
      isChosen={false}
      isCurrent={isSecondStep}
      testID="btnPickerArea"
    />
  </View>
);

const styles = createStyles(({ colors, layout }) => ({
  row: { flexDirection: 'row', paddingHorizontal: layout.screenPadding, gap: 12 },
  step: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 48,
    borderBottomWidth: 2,
    borderColor: colors.silver,
  },
  current: { borderColor: colors.aquaTwo },
  title: { flexShrink: 1 },
}));
