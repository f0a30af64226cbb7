import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { nameOfList } from '@/features/favourites/components/nameOfList';
import type { SavedList } from '@/features/favourites/models/SavedList';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { DateFormats } from '@/utils/DateFormats';
import { DateUtil } from '@/utils/DateUtil';

interface Props {
  list: SavedList;
  onPress: (list: SavedList) => void;
}

const SMALL = [1, 2, 3, 4];

/** A list's name, last change and newest products. */
export function ListCard({ list, onPress }: Props) {
  const { t } = useTranslation();
  const { displayName, count, lastModifiedTime, pictures } = list;
  const name = nameOfList(displayName);
  const date = DateUtil.convertDate(lastModifiedTime, DateFormats.DDMMYYYY);
  const facts = [t('discovery:productsFound', { count }), date && t('common:updatedOn', { date })];
  return (
    <Touchable onPress={() => onPress(list)} style={styles.card} testID={`list_${displayName}`}>
      <View style={styles.words}>
        <Text type="medium" textType="bold">
          {name}
        </Text>
        <Text type="small" isQuiet>
          {facts.filter(Boolean).join(' | ')}
        </Text>
      </View>
      <View aria-hidden style={styles.pictures}>
        <Picture source={pictures[0] ?? ''} resizeMode="contain" style={styles.large} />
        <View style={styles.grid}>
          {SMALL.map((at) => (
            <Picture key={at} source={pictures[at] ?? ''} resizeMode="contain" style={styles.small} />
          ))}
        </View>
      </View>
    </Touchable>
  );
}

const styles = createStyles(({ colors, layout }) => {
  const frame = { borderRadius: 8, overflow: 'hidden', backgroundColor: colors.whiteSmoke } as const;
  return {
    card: { paddingHorizontal: layout.screenPadding, paddingVertical: 16, gap: 12 },
    words: { gap: 2 },
    pictures: { flexDirection: 'row', gap: 5 },
    large: { ...frame, width: 165, height: 165 },
    grid: { width: 165, flexDirection: 'row', flexWrap: 'wrap', gap: 5 },
    small: { ...frame, width: 80, height: 80 },
  };
});
