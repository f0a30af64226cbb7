import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import type { Order } from '@/features/orders/models/Order';
import type { ReturnMode } from '@/features/orders/returns/openLines';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { useReturnFlow } from '../useReturnFlow';
import { ReturnButton, ReturnSteps } from './ReturnSteps';

interface Props {
  order: Order;
  mode: ReturnMode;
  onClose: () => void;
}

/** Lets shoppers choose articles on the order's page itself, which is enough for gift cards. */
export function InlineReturnOrCancel({ order, mode, onClose }: Props) {
  const { t } = useTranslation();
  const flow = useReturnFlow(order, mode, onClose);
  return (
    <View style={styles.block} testID="itemsInPlace">
      <ReturnSteps flow={flow} />
      <View style={styles.buttons}>
        <ReturnButton flow={flow} />
        <Button
          type="link"
          title={t('myAccount:neverMind')}
          onPress={onClose}
          testIdButton="btnNeverMind"
          testIdTitle="txtNeverMind"
        />
      </View>
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  block: { backgroundColor: colors.white },
  buttons: { gap: 4, padding: layout.screenPadding, paddingTop: 0 },
}));
