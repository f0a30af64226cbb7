import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { ErrorText } from '@/components/text/ErrorText';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { CityChoice } from '../delivery/CityChoice';
import type { City } from '../delivery/useCity';
import type { ChoicePrompt } from '../hooks/useChoicePrompt';

interface Props {
  state: ChoicePrompt;
  sizes: ReactNode;
  /** The chosen one. */
  size?: string;
  city: City;
  isBusy: boolean;
}

/** Asks for the size or city without which the pressed button can't work. */
export function ChoicePromptSheet({ state, sizes, size, city, isBusy }: Props) {
  const { t } = useTranslation();
  const { missingChoice, isOpen, setOpen } = state;
  const isMissing = state.isInsisting && !size;
  const isAboutCity = missingChoice?.about === 'city';
  const title = t(isAboutCity ? 'myAccount:requiredCityMessage' : 'discovery:selectASize');
  return (
    <BottomSheetModal
      isModalVisible={isOpen}
      onCloseModal={() => setOpen(false)}
      testID={isAboutCity ? 'citySheet' : 'sizeSheet'}
      content={
        missingChoice && (
          <View style={styles.content}>
            {isMissing ? (
              <ErrorText textType="bold" type="medium" style={styles.missing}>
                {title}
              </ErrorText>
            ) : (
              <Text role="heading" textType="bold" type="medium">
                {title}
              </Text>
            )}
            {isAboutCity ? <CityChoice city={city} /> : sizes}
            <Button
              title={t(missingChoice.action)}
              disabled={isAboutCity && city.isMissing}
              isBusy={isBusy}
              onPress={missingChoice.repeatPress}
              testIdButton="btnQuestionAction"
            />
          </View>
        )
      }
    />
  );
}

const styles = createStyles(({ colors, layout }) => ({
  missing: { color: colors.errorRed },
  content: { paddingHorizontal: layout.screenPadding, paddingVertical: 12, gap: 20 },
}));
