/*
 * Shows a voucher's offer and validity as a coupon, followed by numbered steps for using it and
 * the terms from the configuration. The parent prepares both coupon texts and controls whether the
 * sheet is visible. The only state here is whether the terms are listed in full.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { TitledSheet } from '@/components/modal/TitledSheet';
import { NumberedSteps } from '@/components/text/NumberedSteps';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

/**
 * The order of these keys is the order of the numbered steps. The literal types let t() check each
 * key.
 */
const STEPS = [
  'myAccount:voucherStepCollect',
  'myAccount:voucherStepCome',
  'myAccount:voucherStepShow',
] as const;

interface Props {
  isVisible: boolean;
  onClose: () => void;
  offer: string;
  until: string;
}

/** Instructions and terms of the voucher for collecting an order. */
export function CncVoucherDetailsSheet({ isVisible, onClose, offer, until }: Props) {
  const { t } = useTranslation();
  // Only ever goes from false to true: no link folds the terms again, and closing the sheet leaves
  // them unfolded while this component stays mounted.
  const [areAllShown, setAllShown] = useState(false);
  const { numberOfLines, termsAndCondition } = ConfigHelper.getCncVoucherConfig();
  // The defaults apply to undefined fields. Without terms the whole block is left out, its title
  // included.
  const { title = '', terms = [] } = termsAndCondition;
  // numberOfLines counts terms, not lines of text, and zero or less turns the cut off. With a
  // value of 3 and five terms, the first three appear above the link; with exactly three terms
  // there is nothing to unfold, so no link appears.
  const isCut = numberOfLines > 0 && terms.length > numberOfLines && !areAllShown;
  return (
    <TitledSheet
      isVisible={isVisible}
      title={t('myAccount:voucherTitle')}
      onClose={onClose}
      testID="voucherSheet"
    >
      <View style={styles.coupon}>
        <Picture source={Images.offersImage} resizeMode="contain" style={styles.sign} />
        <Text type="large" textType="bold" style={styles.middle}>
          {offer}
        </Text>
        <Text type="small" style={styles.middle}>
          {until}
        </Text>
      </View>
      <Text role="heading" type="medium" textType="bold">
        {t('myAccount:voucherSteps')}
      </Text>
      <NumberedSteps steps={STEPS.map((step) => t(step))} />
      {terms.length > 0 && (
        <View style={styles.terms}>
          <Text textType="bold">{title}</Text>
          {(isCut ? terms.slice(0, numberOfLines) : terms).map((term) => (
            <Text key={term} type="small" isQuiet>
              {term}
            </Text>
          ))}
          {isCut && (
            <Button
              type="link"
              title={t('common:viewAll')}
              onPress={() => setAllShown(true)}
              containerStyle={styles.more}
            />
          )}
        </View>
      )}
    </TitledSheet>
  );
}

const styles = createStyles(({ colors }) => ({
  coupon: {
    alignItems: 'center',
    gap: 6,
    padding: 20,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 12,
    borderColor: colors.gray,
    backgroundColor: colors.lightCream,
  },
  sign: { width: 40, height: 40 },
  middle: { textAlign: 'center' },
  terms: { gap: 4 },
  more: { alignSelf: 'flex-start' },
}));
