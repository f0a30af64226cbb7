import { NothingYet } from '@/components/state/NothingYet';
import type { Picture } from '@/theme/images/Picture';

interface Props {
  titleText?: string;
  image?: Picture;
  subTextLine1: string;
  subTextLine2: string;
  action?: { title: string; onPress: () => void };
  testID?: string;
}

/** Explains why no purchases in stores are shown. */
export const InStoreErrorComponent = ({
  titleText,
  image,
  subTextLine1,
  subTextLine2,
  action,
  testID,
}: Props) => (
  <NothingYet
    picture={image}
    title={titleText ?? subTextLine1}
    text={titleText ? `${subTextLine1}\n${subTextLine2}` : subTextLine2}
    action={action && { ...action, testID: 'btnInStoreAction' }}
    testID={testID}
  />
);
