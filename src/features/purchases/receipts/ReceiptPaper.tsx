import { View } from 'react-native';
import { Barcode } from '@/components/image/Barcode';
import { Text } from '@/components/text/Text';
import { roomFor } from '@/components/text/textDesign';
import { LocaleService } from '@/i18n/LocaleService';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { imageNamed } from '@/theme/images/Images';
import type { Receipt } from './Receipt';
import { receiptView } from './receiptView';

interface Line {
  name: string;
  /** Missing where the store lists the articles only. */
  amount?: string;
}

interface Props {
  receipt: Receipt;
  /** Articles with more details than the receipt has. */
  lines?: readonly Line[];
}

interface RowProps {
  name: string;
  value: string;
  isTotal?: boolean;
  testID?: string;
}

/** A name and its amount. */
export const ReceiptRow = ({ name, value, isTotal = false, testID }: RowProps) => (
  <View style={styles.row} testID={testID}>
    <Text type={isTotal ? 'large' : undefined} textType={isTotal ? 'bold' : undefined} style={styles.name}>
      {name}
    </Text>
    <Text type={isTotal ? 'large' : undefined} textType={isTotal ? 'bold' : undefined}>
      {value}
    </Text>
  </View>
);

const Rule = () => <View style={styles.rule} />;

/** A receipt as printed by the till, with a barcode for the next visit. */
export function ReceiptPaper({ receipt, lines }: Props) {
  const { t } = useTranslation();
  const { concept, orderNumber, orderDateTime, storeName, location, items } = receipt;
  const { total, payments, loyalty, footer, summary } = receiptView(receipt);
  const language = LocaleService.current().language === 'ar' ? 'AR' : 'EN';
  const articles: readonly Line[] = lines ?? items.map(({ itemName }) => ({ name: itemName }));
  return (
    <View style={styles.paper} testID="receiptPaper">
      <Picture source={imageNamed(`${concept}${language}`)} resizeMode="contain" style={styles.logo} />
      <View style={styles.centre}>
        <Text textType="bold" style={styles.centred}>
          {storeName}
        </Text>
        <Text type="small" style={styles.centred}>
          {location}
        </Text>
        <Text type="small" style={styles.centred}>
          {orderDateTime}
        </Text>
      </View>
      <Rule />
      {articles.map(({ name, amount = '' }, at) => (
        <ReceiptRow key={`${at}${name}`} name={name} value={amount} />
      ))}
      {articles.length > 0 && <Rule />}
      {summary
        .filter(({ isTotal }) => !isTotal)
        .map(({ name, value }) => (
          <ReceiptRow key={name} name={t(name)} value={value} />
        ))}
      {total && <ReceiptRow name={total.key} value={total.value} isTotal testID="invoiceDetails" />}
      <Rule />
      {payments.map(({ key, amount }, at) => (
        <ReceiptRow key={`${at}${key}`} name={key} value={amount} testID="tenderDetails" />
      ))}
      {loyalty.map(({ key, value }) => (
        <ReceiptRow key={key} name={key} value={value} testID="ovantiDetails" />
      ))}
      <Barcode code={orderNumber} suffix="" style={styles.bars} testID="receiptBarcode" />
      {footer.map(({ text, testID }) => (
        <Text key={text} type="small" style={styles.footer} testID={testID}>
          {text}
        </Text>
      ))}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  paper: { gap: 12, margin: 16, padding: 20, borderRadius: 12, backgroundColor: colors.white },
  logo: { width: 150, height: 50, alignSelf: 'center' },
  centre: { gap: 2 },
  centred: { textAlign: 'center' },
  rule: { height: 1, backgroundColor: colors.veryLightGray },
  // An amount that leaves no room for the name wraps below it.
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  name: { flex: 1, minWidth: roomFor(70) },
  bars: { marginTop: 8 },
  footer: { color: colors.gray, textAlign: 'center' },
}));
