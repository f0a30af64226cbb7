import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';

interface Props {
  isVisible: boolean;
  onClose: () => void;
  /** The sizes. */
  children: ReactNode;
  /** What is done once a size is chosen. */
  actionTitle: string;
  isBusy: boolean;
  onActionPress: () => void;
}

/** Asks for the size that a press on the page was missing. */
export function SizeSheet({ isVisible, onClose, children, actionTitle, isBusy, onActionPress }: Props) {
  const { t } = useTranslation();
  return (
    <BottomSheetModal
      isModalVisible={isVisible}
      onCloseModal={onClose}
      testID="sizeSheet"
      content={
        <View style={styles.content}>
          <Text role="heading" textType="bold" type="medium">
            {t('discovery:selectASize')}
          </Text>
          {children}
          <Button
            title={actionTitle}
            viewClassName="checkout:ctaButton"
            isBusy={isBusy}
            onPress={onActionPress}
            testIdButton="btnSizeSheetAction"
          />
        </View>
      }
    />
  );
}

const styles = createStyles(({ layout }) => ({
  content: { paddingHorizontal: layout.screenPadding, paddingVertical: 12, gap: 20 },
}));
