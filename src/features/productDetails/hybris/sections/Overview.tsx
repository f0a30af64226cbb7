import { useState } from 'react';
import { View } from 'react-native';
import { HtmlText } from '@/components/html/HtmlText';
import { LinkText } from '@/components/text/LinkText';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import type { PageFacts } from '../pageFacts';

interface BenefitGroup {
  title: string;
  values?: readonly string[];
}

/** The number of benefits before "show more" is pressed. */
const FEW = 4;

const Points = ({ values }: { values: readonly string[] }) =>
  values.map((value) => (
    <View key={value} style={styles.row}>
      <Text aria-hidden>•</Text>
      <Text style={styles.text}>{value}</Text>
    </View>
  ));

/** The shop's description, with the benefits in groups where there are any. */
export function Overview({ product, openLink }: PageFacts) {
  const { t } = useTranslation();
  const [isWhole, setWhole] = useState(false);
  const { keyBenefits, groupedKeyBenefits, extraProductDetails } = product;
  const summary = product.summary || product.description;
  const { dimensions } = extraProductDetails;
  const groups = [
    ...(groupedKeyBenefits as unknown as BenefitGroup[]),
    ...(dimensions ? [{ title: t('discovery:dimensions'), values: [dimensions] }] : []),
  ];
  const benefits = groups.length > 0 ? [] : keyBenefits;
  if (!summary && benefits.length === 0 && groups.length === 0) return null;
  return (
    <View style={styles.block}>
      <Text role="heading" textType="bold" type="medium">
        {t('discovery:productDescription')}
      </Text>
      {summary !== '' && <HtmlText value={summary} onLinkPress={openLink} />}
      <Points values={isWhole ? benefits : benefits.slice(0, FEW)} />
      {benefits.length > FEW && (
        <LinkText style={styles.more} aria-expanded={isWhole} onPress={() => setWhole(!isWhole)}>
          {t(isWhole ? 'common:showLess' : 'common:showMore')}
        </LinkText>
      )}
      {groups.map(({ title, values = [] }) => (
        <View key={title} style={styles.group}>
          <Text textType="bold">{title}</Text>
          {values.length > 1 ? <Points values={values} /> : <Text isQuiet>{values[0]}</Text>}
        </View>
      ))}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  block: { gap: 8 },
  group: { gap: 4, paddingTop: 8 },
  row: { flexDirection: 'row', gap: 8 },
  text: { flex: 1, color: colors.gray },
  more: { textDecorationLine: 'underline' },
}));
