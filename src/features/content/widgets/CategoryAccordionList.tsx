import { useRef, useState } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Image } from '@/components/image/Image';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { createStyles } from '@/theme/createStyles';
import { toTitleCase } from '@/utils/capitals';
import type { ContentItem } from '../models/CMSComponent';
import { usePage } from '../renderer/PageContext';
import type { WidgetProps } from '../renderer/Widget';
import { useBroughtUp } from '../scroll/pageScroll';
import { BannerTile } from './BannerTile';
import { BottomBannersList } from './BottomBannersList';
import { GAP, getMatrixFrom, layoutOf } from './bannerLayout';
import { Section } from './Section';

const LAYOUT = { layoutName: '2X3' };

/** Words in capitals are easier to read in title case. */
function headingOf({ title, translatedTitle }: ContentItem): string {
  const words = translatedTitle || title;
  const isCased = !translatedTitle || ConfigHelper.isCaseInsensitive();
  return (isCased && toTitleCase(words)) || words;
}

function Categories({ entry, slot }: { entry: ContentItem; slot: number }) {
  const { columns, width } = layoutOf(LAYOUT, usePage().width);
  return (
    <View style={styles.categories}>
      {getMatrixFrom(entry.subCategories, columns).map((group, row) => (
        <View key={row} style={styles.row}>
          {group.map((banner, column) => (
            <BannerTile
              key={`${banner.name}-${column}`}
              banner={banner}
              place={{ kind: 'list', slot, index: row * columns + column, row }}
              width={width}
            />
          ))}
        </View>
      ))}
      <BottomBannersList
        banners={entry.bannersImages}
        slot={slot}
        isAutoScrolled={entry.isBottomBannerAutoScrollEnabled}
      />
    </View>
  );
}

interface RowProps {
  entry: ContentItem;
  slot: number;
  isOpen: boolean;
  onPress: () => void;
}

function EntryRow({ entry, slot, isOpen, onPress }: RowProps) {
  const { image, description } = entry;
  const frame = useRef<View>(null);
  // Otherwise it may move off the screen when the open entry above it closes.
  useBroughtUp(frame, isOpen);
  return (
    <View ref={frame} style={styles.entry}>
      <Touchable onPress={onPress} aria-expanded={isOpen} style={styles.heading}>
        {image !== '' && (
          <Image uri={image} width={48} height={48} resizeMode="cover" style={styles.picture} />
        )}
        <View style={styles.texts}>
          <Text textType="bold">{headingOf(entry)}</Text>
          {description !== '' && <Text type="small">{description}</Text>}
        </View>
        <FontIcon name={isOpen ? 'chevron-up' : 'chevron-down'} size={14} />
      </Touchable>
      {isOpen && <Categories entry={entry} slot={slot} />}
    </View>
  );
}

/** Categories below headings, of which one is open at a time. An entry with nothing below it takes no room. */
export function CategoryAccordionList({ component, verticalSlotIndex }: WidgetProps) {
  const entries = component.items.filter(({ subCategories }) => subCategories.length > 0);
  const [open, setOpen] = useState<number>();
  if (entries.length === 0) return null;
  return (
    <Section component={component}>
      {entries.map((entry, at) => (
        <EntryRow
          key={at}
          entry={entry}
          slot={verticalSlotIndex}
          isOpen={at === open}
          onPress={() => setOpen(at === open ? undefined : at)}
        />
      ))}
    </Section>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  entry: {
    marginHorizontal: layout.screenPadding,
    borderBottomWidth: 1,
    borderBottomColor: colors.whiteSmokeDarker,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64, paddingVertical: 8 },
  picture: { borderRadius: 24 },
  texts: { flex: 1 },
  categories: { gap: 16, paddingBottom: 16 },
  row: { flexDirection: 'row', gap: GAP },
}));
