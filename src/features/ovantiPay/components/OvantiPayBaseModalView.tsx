import type { ReactNode } from 'react';
import { Button } from '@/components/button/Button';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { SheetPage } from '@/components/modal/SheetPage';
import { useTranslation } from '@/i18n/useTranslation';

interface Props {
  title: string;
  shouldShow: boolean;
  onClosePress: () => void;
  contentView: ReactNode;
}

/** A sheet that explains something about the wallet. */
export function OvantiPayBaseModalView({ title, shouldShow, onClosePress, contentView }: Props) {
  const { t } = useTranslation();
  return (
    <BottomSheetModal
      isModalVisible={shouldShow}
      onCloseModal={onClosePress}
      aria-label={title}
      testID="ovantiPayContactUsModal"
      content={
        <SheetPage title={title} onClose={onClosePress}>
          {contentView}
          <Button title={t('ovantiPayWallet:ok')} onPress={onClosePress} testIdButton="btnSheetOk" />
        </SheetPage>
      }
    />
  );
}
