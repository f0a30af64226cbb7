import { theme } from '@/theme/theme';
import { roomForLine } from '../text/textLook';
import { Skeleton } from './Skeleton';

interface Props {
  /** The texts that will stand below each other. */
  lines: readonly Parameters<typeof roomForLine>[0][];
  /** Height of the rest: edges, gaps, pictures. */
  rest: number;
}

/** Keeps the place of a card that is on its way, so that nothing below it moves under the finger. */
export function CardSkeleton({ lines, rest }: Props) {
  const { layout, viewport } = theme;
  const x = layout.screenPadding;
  const height = lines.reduce((sum, size) => sum + roomForLine(size), rest);
  const card = { x, y: 0, width: viewport.width - 2 * x, height, radius: 12 };
  return <Skeleton blocks={[card]} height={height} testID="cardSkeleton" />;
}
