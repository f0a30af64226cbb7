import { useState } from 'react';
import { View } from 'react-native';
import { HtmlText } from '@/components/html/HtmlText';
import { LinkText } from '@/components/text/LinkText';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /** The editors' HTML. */
  description: string;
  highlights?: readonly string[];
  onLinkPress: (address: string) => void;
}

/** More than this is shown when it is asked for. */
const FEW = 4;

/** What the shop says about a product. */
export function ProductWords({ description, highlights = [], onLinkPress }: Props) {
  const { t } = useTranslation();
  const [isWhole, setWhole] = useState(false);
  if (!description && highlights.length === 0) return null;
  const shown = isWhole ? highlights : highlights.slice(0, FEW);
  return (
    <View style={styles.block}>
      <Text role="heading" textType="bold" type="medium">
        {t('discovery:productDescription')}
      </Text>
      {description !== '' && <HtmlText value={description} onLinkPress={onLinkPress} />}
      {shown.map((highlight) => (
        <View key={highlight} style={styles.row}>
          <Text aria-hidden>•</Text>
          <Text style={styles.text}>{highlight}</Text>
        </View>
      ))}
      {highlights.length > FEW && (
        <LinkText style={styles.more} aria-expanded={isWhole} onPress={() => setWhole(!isWhole)}>
          {t(isWhole ? 'common:showLess' : 'common:showMore')}
        </LinkText>
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  block: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  text: { flex: 1, color: colors.gray },
  more: { textDecorationLine: 'underline' },
}));
