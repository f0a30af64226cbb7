import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Touchable } from '@/components/button/Touchable';
import { RadioButton } from '@/components/form/RadioButton';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { Text } from '@/components/text/Text';
import { undeliverableLines } from '@/features/cart/broadleaf/itemDelivery';
import type { CartLine } from '@/features/cart/models/CartLine';
import { flattenEntries } from '@/features/cart/models/entrySections';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import type { DeliveryWay } from './DeliveryWay';

interface Props {
  lines: readonly CartLine[];
  isOpen: boolean;
  onClose: () => void;
  onChosen: (way: DeliveryWay) => void;
}

const WAYS = [
  { way: 'home', title: 'checkOut:homeDelivery' },
  { way: 'store', title: 'checkOut:clickAndCollect' },
] as const;

/** Asks whether the order is collected or delivered when its lines don't allow both. Names the lines that come each way. */
export function DeliveryWaySheet({ lines, isOpen, onClose, onChosen }: Props) {
  const { t } = useTranslation();
  const [chosenWay, setChosenWay] = useState<DeliveryWay>();
  const articles = flattenEntries(lines);
  function confirmWay(): void {
    onClose();
    if (chosenWay) onChosen(chosenWay);
  }
  return (
    <BottomSheetModal
      isModalVisible={isOpen}
      onCloseModal={onClose}
      testID="divisionSheet"
      content={
        <View style={styles.sheet}>
          <View style={styles.words}>
            <Text role="heading" textType="bold" type="medium">
              {t('checkOut:onlyOneWay')}
            </Text>
            <Text isQuiet>{t('checkOut:onlyOneWayText')}</Text>
          </View>
          <View role="radiogroup" style={styles.ways}>
            {WAYS.map(({ way, title }) => {
              const undeliverableArticles = undeliverableLines(articles, way);
              const deliveredArticles = articles.filter((line) => !undeliverableArticles.includes(line));
              const isChosen = way === chosenWay;
              return (
                <Touchable
                  key={way}
                  role="radio"
                  aria-checked={isChosen}
                  disabled={deliveredArticles.length === 0}
                  onPress={() => setChosenWay(way)}
                  style={[
                    styles.way,
                    isChosen && styles.chosenWay,
                    deliveredArticles.length === 0 && styles.impossible,
                  ]}
                  testID={`way_${way}`}
                >
                  <RadioButton selected={isChosen} />
                  <View style={styles.facts}>
                    <Text textType="bold">{t(title)}</Text>
                    {deliveredArticles.map(({ cartItemID, productName }) => (
                      <Text key={cartItemID} type="small" numberOfLines={1}>
                        {productName}
                      </Text>
                    ))}
                  </View>
                </Touchable>
              );
            })}
          </View>
          <Button
            title={t('checkOut:proceedToCheckout')}
            disabled={!chosenWay}
            onPress={confirmWay}
            testIdButton="btnGoOnByWay"
          />
        </View>
      }
    />
  );
}

const styles = createStyles(({ layout, form }) => ({
  sheet: { gap: 16, paddingHorizontal: layout.screenPadding, paddingVertical: 12 },
  words: { gap: 4 },
  ways: { gap: 8 },
  way: {
    ...form.choice,
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    padding: 12,
  },
  chosenWay: form.chosen,
  impossible: { opacity: 0.5 },
  facts: { flex: 1, gap: 4 },
}));
