import type { ReactNode } from 'react';
import { createStyles } from '@/theme/createStyles';
import { Text } from '../text/Text';
import { Popover } from './Popover';
import { useShownOnce } from './useShownOnce';

interface Props {
  /** Key under which the phone remembers that the hint was shown. */
  storageKey: string;
  isOn: boolean;
  title: string;
  text: string;
  testID: string;
  /** The button that is explained. */
  children: ReactNode;
}

/** Explains a button once, in a bubble beside it. */
export function OneTimeHint({ storageKey, isOn, title, text, testID, children }: Props) {
  const [isShown] = useShownOnce(storageKey, isOn);
  return (
    <Popover isVisible={isShown} mode="tooltip" from={children} popoverStyle={styles.card} testID={testID}>
      <Text textType="bold">{title}</Text>
      <Text type="small" isQuiet>
        {text}
      </Text>
    </Popover>
  );
}

const styles = createStyles(() => ({
  card: { width: 240, gap: 4, pointerEvents: 'none' },
}));
