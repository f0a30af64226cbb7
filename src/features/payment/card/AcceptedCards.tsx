import { View } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { paymentPicture } from '@/features/orders/waysToPay';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import type { CardNetwork } from '@/utils/cardNumber';

/** Card networks that only one country has. */
const LOCAL_NETWORKS: Partial<Record<string, CardNetwork>> = { sa: 'mada', in: 'rupay' };

function getAcceptedNetworks(): CardNetwork[] {
  const local = LOCAL_NETWORKS[ConfigHelper.getCountryCode()];
  return [
    ...(local ? [local] : []),
    'visa',
    'mastercard',
    ...(ConfigHelper.isAmexEnabled() ? (['amex'] as const) : []),
  ];
}

/** The accepted card networks, without cash and instalments. */
export function AcceptedCards() {
  const logoUrl = ConfigHelper.weAcceptCardsLogo();
  return logoUrl ? (
    <Picture
      source={{ uri: logoUrl }}
      resizeMode="contain"
      style={styles.strip}
      testID="imgWeAcceptCardsLogo"
    />
  ) : (
    <View style={styles.marks} testID="imgWeAcceptCardsLogo">
      {getAcceptedNetworks().map((network) => (
        <Picture
          key={network}
          source={paymentPicture(network)}
          resizeMode="contain"
          aria-label={network}
          style={styles.mark}
        />
      ))}
    </View>
  );
}

const styles = createStyles(() => ({
  strip: { height: 28, marginTop: 10 },
  marks: { flexDirection: 'row', gap: 6, marginTop: 10 },
  mark: { width: 44, height: 28 },
}));
