/*
 * Shows the shop's departments as a wrapping grid of tiles that can be pressed, with pictures or,
 * for a shop of brands, with names alone. Missing departments mean loading and an empty list means
 * there is nothing to show. The grey outline and the real tiles take their width from the same
 * calculation, so the columns stay in place when the pictures arrive.
 */
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Skeleton } from '@/components/state/Skeleton';
import { SectionTitle } from '@/components/text/SectionTitle';
import { Text } from '@/components/text/Text';
import { MAX_SCALE_IN_FRAME } from '@/components/text/textDesign';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { DepartmentEntry } from '@/features/search/services/departments';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

const COLUMNS = 3;
const GAP = 12;
/**
 * Room for a title below each grey box; real tiles grow with their text instead.
 */
const TITLE = 32;

/**
 * On a viewport 390 wide with a padding of 16, 390 - 32 - 24 leaves 334, and a third of it is
 * rounded down to 111. Rounding up to 112 would need 360 of the 358 available, and the third tile
 * would wrap to the next row.
 */
const sideOf = ({ viewport, layout }: typeof theme): number =>
  Math.floor((viewport.width - 2 * layout.screenPadding - (COLUMNS - 1) * GAP) / COLUMNS);

/** Grey boxes in place of departments that are still loading. */
function Outline() {
  const side = sideOf(theme);
  const height = side + TITLE + GAP;
  // Nine boxes, placed by their index. With a side of 111 and a padding of 16, a row is 155 high,
  // so box 4 lies in the middle column of the second row, at x 139 and y 155.
  const blocks = Array.from({ length: COLUMNS * COLUMNS }, (_, at) => ({
    x: theme.layout.screenPadding + (at % COLUMNS) * (side + GAP),
    y: Math.floor(at / COLUMNS) * height,
    width: side,
    height: side,
    radius: 8,
  }));
  return <Skeleton blocks={blocks} height={COLUMNS * height} />;
}

interface Props {
  /** Missing until they have loaded. */
  departments?: readonly DepartmentEntry[];
  onPress: (department: DepartmentEntry) => void;
}

/** The departments of the shop, three in a row. A shop of several brands shows their names instead. */
export function DepartmentTiles({ departments, onPress }: Props) {
  const { t } = useTranslation();
  // Missing departments pass this check, because their length is undefined. Only a loaded, empty
  // list also removes the heading.
  if (departments?.length === 0) return null;
  // Brands have no pictures, so they get no outline while loading either.
  const isByBrand = ConfigHelper.isConceptPellan();
  return (
    <>
      {!ConfigHelper.isSearchCategoryHidden() && (
        <SectionTitle
          title={t(isByBrand ? 'discovery:shopByBrand' : 'discovery:shopByCategories')}
          testID="DepartmentHeader"
        />
      )}
      {!departments && !isByBrand && <Outline />}
      <View style={styles.tiles}>
        {departments?.map((department, at) => (
          <Touchable
            key={department.id}
            onPress={() => onPress(department)}
            style={[styles.tile, isByBrand && styles.brand]}
            testID={`Department${at}`}
          >
            {!isByBrand && (
              <Picture source={department.image} style={styles.picture} testID="DepartmentThumbnail" />
            )}
            <Text
              type="small"
              textType="medium"
              numberOfLines={2}
              maxFontSizeMultiplier={MAX_SCALE_IN_FRAME}
              style={styles.title}
            >
              {department.title}
            </Text>
          </Touchable>
        ))}
      </View>
    </>
  );
}

const styles = createStyles((theme) => {
  const side = sideOf(theme);
  return {
    tiles: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: GAP,
      paddingHorizontal: theme.layout.screenPadding,
    },
    tile: { width: side, gap: 6, paddingBottom: 8 },
    brand: { padding: 12, borderRadius: 8, backgroundColor: theme.colors.whiteSmoke },
    picture: { width: side, height: side, borderRadius: 8, backgroundColor: theme.colors.whiteSmoke },
    title: { textAlign: 'center' },
  };
});
