import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { TitledSheet } from '@/components/modal/TitledSheet';
import { PictureNote } from '@/components/text/PictureNote';
import { Text } from '@/components/text/Text';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { type ImageName, Images } from '@/theme/images/Images';

/** A label with its value. Without a value, both are left out. */
type Detail = [label: TextKey, value: string];

export type Explained = 'balance' | 'balanceHere' | 'expiry' | 'spending' | 'brand';

const TITLES: Record<Explained, TextKey> = {
  balance: 'ovantiPayWallet:totalWalletBalanceTitle',
  balanceHere: 'ovantiPayWallet:totalWalletBalanceTitle',
  expiry: 'ovantiPayWallet:balanceExpiryTitle',
  spending: 'ovantiPayWallet:spendingTitle',
  brand: 'ovantiPayWallet:brandCredits',
};
const POINTS: Record<Exclude<Explained, 'spending'>, TextKey[]> = {
  balance: ['ovantiPayWallet:totalWalletBalanceSub'],
  balanceHere: ['ovantiPayWallet:balanceHereText'],
  expiry: ['ovantiPayWallet:expiryInfoPoint1', 'ovantiPayWallet:expiryInfoPoint2'],
  brand: ['ovantiPayWallet:cashbackBrandLockedTex'],
};
const PLACES: [icon: ImageName, title: TextKey, text: TextKey][] = [
  ['smallshopalt', 'ovantiPayWallet:onlineInstore', 'ovantiPayWallet:onlineInstoreDesc'],
  ['internet', 'ovantiPayWallet:onlineOnly', 'ovantiPayWallet:onlineOnlyDesc'],
];

function Explanation({ of }: { of: Explained }) {
  const { t } = useTranslation();
  if (of !== 'spending') {
    return POINTS[of].map((point) => (
      <Text key={point}>{`${POINTS[of].length > 1 ? '•  ' : ''}${t(point)}`}</Text>
    ));
  }
  return PLACES.map(([icon, title, text]) => (
    <PictureNote key={icon} picture={Images[icon]} size={32} title={t(title)} message={t(text)} />
  ));
}

const Details = ({ rows }: { rows: readonly Detail[] }) => {
  const { t } = useTranslation();
  return rows
    .filter(([, value]) => value)
    .map(([label, value]) => (
      <View key={label} style={styles.row}>
        <Text isQuiet style={styles.fill}>
          {t(label)}
        </Text>
        <Text textType="bold">{value}</Text>
      </View>
    ));
};

export type SheetContent = Explained | { title: string; details: readonly Detail[] };

interface Props {
  /** Content of the sheet; undefined closes it. */
  content?: SheetContent;
  onClose: () => void;
}

/** Explains the wallet's figures, or shows the details of one. */
export function WalletSheet({ content, onClose }: Props) {
  const { t } = useTranslation();
  if (!content) return null;
  const isExplained = typeof content === 'string';
  const title = isExplained ? t(TITLES[content]) : content.title;
  return (
    <TitledSheet isVisible title={title} onClose={onClose} testID="ovantiPayContactUsModal">
      {isExplained ? <Explanation of={content} /> : <Details rows={content.details} />}
      <Button title={t('ovantiPayWallet:ok')} onPress={onClose} testIdButton="btnSheetOk" />
    </TitledSheet>
  );
}

const styles = createStyles(({ colors }) => ({
  fill: { flex: 1 },
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderColor: colors.veryLightGray,
  },
}));
