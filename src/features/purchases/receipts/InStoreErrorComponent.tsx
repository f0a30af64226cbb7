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

/** Why there is nothing to show of the stores. */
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
