import { useTranslation } from '@/i18n/useTranslation';
import { theme } from '@/theme/theme';
import { ReadAsOne } from '../wrappers/ReadAsOne';
import { Skeleton, type SkeletonBlock } from './Skeleton';

const ROW = 92;

function blocks(rows: number): SkeletonBlock[] {
  const { screenPadding: x } = theme.layout;
  const width = theme.viewport.width - 2 * x;
  const words = x + 72;
  return Array.from({ length: rows }, (_, at) => x + at * ROW).flatMap((y) => [
    { x, y, width: 56, height: 68, radius: 8 },
    { x: words, y: y + 8, width: width * 0.45, height: 14, radius: 4 },
    { x: words, y: y + 34, width: width * 0.3, height: 11, radius: 4 },
    { x: x + width - 64, y: y + 8, width: 64, height: 14, radius: 4 },
  ]);
}

/** Grey blocks in place of a list that is loading: a picture, two lines and an amount in each row. */
export function ListSkeleton({ rows = 5 }: { rows?: number }) {
  const { t } = useTranslation();
  return (
    <ReadAsOne role="progressbar" aria-busy aria-label={t('common:pleaseWait')} testID="listSkeleton">
      <Skeleton blocks={blocks(rows)} height={rows * ROW + theme.layout.screenPadding} />
    </ReadAsOne>
  );
}
