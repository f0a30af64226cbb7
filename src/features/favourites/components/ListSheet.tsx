import type { ReactNode } from 'react';
import { View } from 'react-native';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

interface Props {
  isVisible: boolean;
  onClose: () => void;
  title: string;
  text?: string;
  /** Back to the sheet's first step; without it the icon closes. */
  onBack?: () => void;
  testID: string;
  children: ReactNode;
}

/** A sheet for choosing, making or changing a list. */
export function ListSheet({ isVisible, onClose, title, text, onBack, testID, children }: Props) {
  const { t } = useTranslation();
  return (
    <BottomSheetModal
      isModalVisible={isVisible}
      onCloseModal={onClose}
      testID={testID}
      content={
        <View style={styles.content}>
          <View style={styles.heading}>
            <View style={styles.line}>
              <Text role="heading" textType="bold" type="medium" style={styles.title}>
                {title}
              </Text>
              <FontIcon
                name="clear"
                color={theme.colors.jaguar}
                aria-label={t('common:close')}
                onPress={onBack ?? onClose}
                testID="btnCloseLists"
              />
            </View>
            {text && <Text isQuiet>{text}</Text>}
          </View>
          {children}
        </View>
      }
    />
  );
}

const styles = createStyles(({ layout }) => ({
  content: { paddingHorizontal: layout.screenPadding, paddingVertical: 12, gap: 16 },
  heading: { gap: 4 },
  line: { flexDirection: 'row', gap: 12 },
  title: { flex: 1 },
}));
