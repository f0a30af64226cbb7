import type { ComponentProps } from 'react';
import { BottomSheetModal } from './BottomSheetModal';
import { SheetPage } from './SheetPage';

interface Props extends ComponentProps<typeof SheetPage> {
  isVisible: boolean;
  testID: string;
}

/** A sheet with its title and a link to close it. */
export const TitledSheet = ({ isVisible, testID, ...page }: Props) => (
  <BottomSheetModal
    isModalVisible={isVisible}
    onCloseModal={page.onClose}
    testID={testID}
    content={<SheetPage {...page} />}
  />
);
