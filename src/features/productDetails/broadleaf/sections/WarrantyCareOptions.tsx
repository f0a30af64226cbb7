import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { RadioButton } from '@/components/form/RadioButton';
import { TilePrice } from '@/components/product/TilePrice';
import { Text } from '@/components/text/Text';
import type { Cover, CoverKind } from '@/features/product/broadleaf/covers';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceGroup } from '@/platform/ChoiceGroup';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import type { ImageName } from '@/theme/images/Images';
import { Images } from '@/theme/images/Images';
import { savingOf } from '../../facts/saving';
import type { PageFacts } from '../pageFacts';

type Section = CoverKind | 'none';

interface Row {
  section: Section;
  id: string;
  title: TextKey;
  subtitle: TextKey;
  icon: ImageName;
}

const ROWS: Row[] = [
  {
    section: 'extended',
    id: 'extWarranty',
    title: 'checkOut:extendedWarranty',
    subtitle: 'checkOut:extendedWarrantySubtitle',
    icon: 'extendedWarrantyIcon',
  },
  {
    section: 'care',
    id: 'voltariCare',
    title: 'checkOut:voltariCare',
    subtitle: 'checkOut:voltariCareSubtitle',
    icon: 'voltariCareIcon',
  },
  {
    section: 'none',
    id: 'noWarranty',
    title: 'checkOut:noWarrantyOption',
    subtitle: 'checkOut:noWarrantySubtitle',
    icon: 'noWarrantyIcon',
  },
];

function CoverBox({
  cover,
  at,
  isChosen,
  onPress,
}: {
  cover: Cover;
  at: number;
  isChosen: boolean;
  onPress: () => void;
}) {
  const { name, price, basePrice } = cover;
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.box, isChosen && styles.chosen]}
      testID={`btnWarrantyItem${at}`}
    >
      <Text textType="bold" style={styles.name} testID="warrantyName">
        {name}
      </Text>
      <TilePrice
        price={price}
        wasPrice={basePrice}
        percentageDiscount={savingOf(price, basePrice).percent}
        percentTestID="warrantyPercent"
      />
    </Touchable>
  );
}

/** Lets the shopper choose one cover. It goes into the basket with the product. */
export function WarrantyCareOptions({ page: { covers } }: PageFacts) {
  const { t } = useTranslation();
  const { offeredCovers, chosenCover, choose } = covers;
  const sectionOf = (cover: Cover | undefined): Section => {
    if (!cover) return 'none';
    return offeredCovers.extended.some(({ id }) => id === cover.id) ? 'extended' : 'care';
  };
  const selected = sectionOf(chosenCover);
  const rows = ROWS.filter(({ section }) => section === 'none' || offeredCovers[section].length > 0).map(
    (row) => ({
      ...row,
      title: (row.section !== 'none' && offeredCovers[row.section][0].kindName) || t(row.title),
    }),
  );
  return (
    <View style={styles.block} testID="covers">
      <Text role="heading" textType="bold">
        {t('checkOut:protectYourProduct')}
      </Text>
      <ChoiceGroup role="radiogroup" aria-label={t('checkOut:protectYourProduct')} style={styles.rows}>
        {rows.map(({ section, id, title, subtitle, icon }, place) => (
          <View key={section} style={place > 0 && styles.further}>
            <Touchable
              role="radio"
              aria-checked={section === selected}
              onPress={() =>
                section !== selected && choose(section === 'none' ? undefined : offeredCovers[section][0])
              }
              style={styles.row}
              testID={`btn_${id}`}
            >
              <Picture source={Images[icon]} resizeMode="contain" style={styles.icon} />
              <View style={styles.words}>
                <Text textType="bold" testID={`${id}Title`}>
                  {title}
                </Text>
                <Text type="small" isQuiet testID={`${id}SubTitle`}>
                  {t(subtitle)}
                </Text>
              </View>
              <RadioButton selected={section === selected} />
            </Touchable>
            {section !== 'none' && section === selected && (
              <View style={styles.boxes}>
                {offeredCovers[section].map((cover, at) => (
                  <CoverBox
                    key={cover.id}
                    cover={cover}
                    at={at}
                    isChosen={cover.id === chosenCover?.id}
                    onPress={() => choose(cover)}
                  />
                ))}
              </View>
            )}
          </View>
        ))}
      </ChoiceGroup>
    </View>
  );
}

const styles = createStyles(({ colors, form }) => ({
  block: { gap: 8 },
  rows: { borderWidth: 1, borderRadius: 8, borderColor: colors.lightGray, overflow: 'hidden' },
  further: { borderTopWidth: 1, borderColor: colors.lightGray },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, minHeight: 64 },
  icon: { width: 24, height: 24 },
  words: { flex: 1, gap: 2 },
  boxes: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 12, paddingBottom: 12 },
  box: {
    ...form.choice,
    flexGrow: 1,
    flexBasis: 130,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 12,
  },
  chosen: form.chosen,
  name: { textAlign: 'center' },
}));
