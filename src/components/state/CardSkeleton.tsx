import { theme } from '@/theme/theme';
import { roomFor } from '../text/textLook';
import { Skeleton } from './Skeleton';

/** Keeps the place of a card that is on its way, so that nothing below it moves under the finger. */
export function CardSkeleton({ height }: { height: number }) {
  const { layout, viewport } = theme;
  const x = layout.screenPadding;
  const room = roomFor(height);
  const card = { x, y: 0, width: viewport.width - 2 * x, height: room, radius: 12 };
  return <Skeleton blocks={[card]} height={room} testID="cardSkeleton" />;
}
