import { useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { PopUp } from '@/components/modal/PopUp';
import { BottomInset } from '@/components/toolbar/BottomInset';
import { I18nService } from '@/i18n/I18nService';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import type { Option } from '../Option';
import { WheelPicker } from './WheelPicker';

interface Props {
  isVisible: boolean;
  /** The dropdown's name. */
  name?: string;
  data: Option[];
  /** Index of the middle option. */
  at: number;
  onValueSelect: (value: Option['value']) => void;
  onDone: () => void;
  onCancel: () => void;
}

const HEAD = 44;

/** The chooser of iOS: it comes up from below and waits for "done" or "cancel". */
export function WheelPanel({ isVisible, name, data, at, onValueSelect, onDone, onCancel }: Props) {
  const height = useWindowDimensions().height / 3;
  return (
    <PopUp
      visible={isVisible}
      animationType="slide"
      onClose={onCancel}
      testID="modDropDownModal"
      aria-label={name}
    >
      <View style={styles.whole}>
        <View style={styles.panel}>
          <View style={styles.head}>
            <Button
              type="link"
              size="small"
              title={I18nService.t('cancel')}
              onPress={onCancel}
              testIdTitle="txtCancelButton"
              testIdButton="btnCancelButton"
            />
            <Button
              type="link"
              size="small"
              textType="bold"
              title={I18nService.t('done')}
              onPress={onDone}
              testIdTitle="txtDoneButton"
              testIdButton="btnDoneButton"
            />
          </View>
          <WheelPicker
            data={data}
            at={at}
            height={height - HEAD - 10}
            ground={theme.colors.lightBlue}
            onTurn={(place) => onValueSelect(data[place].value)}
            onChoose={onDone}
          />
          <BottomInset />
        </View>
      </View>
    </PopUp>
  );
}

const styles = createStyles(({ colors }) => ({
  whole: { flex: 1, justifyContent: 'flex-end' },
  panel: { padding: 5, backgroundColor: colors.lightBlue },
  head: {
    height: HEAD,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 11,
  },
}));
