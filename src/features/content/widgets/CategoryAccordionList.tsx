import { useRef, useState } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Image } from '@/components/image/Image';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ObjectMapper } from '@/models/ObjectMapper';
import { createStyles } from '@/theme/createStyles';
import { toTitleCase } from '@/utils/capitals';
import { flagOf } from '@/utils/flagOf';
import { Banner } from '../models/Banner';
import type { ContentItem } from '../models/CMSComponent';
import { usePage } from '../renderer/PageContext';
import type { WidgetProps } from '../renderer/Widget';
import { useBroughtUp } from '../scroll/pageScroll';
import { getMediaUrl } from '../transform/contentImage';
import type { DeliveredImage } from '../transform/DeliveredContent';
import { BannerTile } from './BannerTile';
import { BottomBannersList } from './BottomBannersList';
import { GAP, getMatrixFrom, layoutOf } from './bannerLayout';
import { Section } from './Section';

const LAYOUT = { layoutName: '2X3' };

const bannersOf = (list: unknown): Banner[] =>
  Array.isArray(list) ? ObjectMapper.deserializeArray(Banner, list) : [];

/** Words in capitals are easier to read in title case. */
function headingOf({ title = '', translatedTitle = '' }: ContentItem): string {
  const words = String(translatedTitle) || title;
  const isCased = !translatedTitle || ConfigHelper.isCaseInsensitive();
  return (isCased && toTitleCase(words)) || words;
}

const addressOf = (image: unknown): string =>
  typeof image === 'string' ? image : getMediaUrl(image as DeliveredImage | undefined);

function entryOf(item: ContentItem) {
  const subCategories = bannersOf(item.subCategories);
  return {
    title: headingOf(item),
    description: item.description ?? '',
    image: addressOf(item.image) || item.categoryBannerImage || '',
    categories: subCategories.length > 0 ? subCategories : bannersOf(item.trendingBanners),
    bottomBanners: bannersOf(item.bannersImages),
    isAutoScrolled: flagOf(item.isBottomBannerAutoScrollEnabled) === true,
  };
}

type Entry = ReturnType<typeof entryOf>;

/** Keeps the banner objects between renders, because each carries the mark that it was reported. */
const cachedEntries = new WeakMap<readonly ContentItem[], Entry[]>();

function entriesOf(items: readonly ContentItem[]): Entry[] {
  const entries =
    cachedEntries.get(items) ?? items.map(entryOf).filter(({ categories }) => categories.length > 0);
  cachedEntries.set(items, entries);
  return entries;
}

function Categories({ entry, slot }: { entry: Entry; slot: number }) {
  const { columns, width } = layoutOf(LAYOUT, usePage().width);
  return (
    <View style={styles.categories}>
      {getMatrixFrom(entry.categories, columns).map((group, row) => (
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
      <BottomBannersList banners={entry.bottomBanners} slot={slot} isAutoScrolled={entry.isAutoScrolled} />
    </View>
  );
}

interface RowProps {
  entry: Entry;
  slot: number;
  isOpen: boolean;
  onPress: () => void;
}

function EntryRow({ entry, slot, isOpen, onPress }: RowProps) {
  const { image, title, description } = entry;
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
          <Text textType="bold">{title}</Text>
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
  const entries = entriesOf(component.items);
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
