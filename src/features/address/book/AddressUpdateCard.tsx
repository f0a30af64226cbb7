import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { Text } from '@/components/text/Text';
import { addressChanges } from '@/features/session/services/addressChanges';
import { useTranslation } from '@/i18n/useTranslation';
import type { Address } from '@/models/Address';
import { ScrollView } from '@/platform/ScrollView';
import { messageOf } from '@/store/request';
import { rememberShopperNow } from '@/store/shopperNow';
import { useOptionalData } from '@/store/useOptionalData';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { answerSuggestion, loadSuggestion } from '../services/suggestions';
import { type AddressChange, applySuggestion, compareAddresses } from './suggestedAddress';

type Answer = 'ACCEPT' | 'DECLINE';

interface Props {
  /** The address. If `tempAddress` is set, the shop suggests corrections. */
  address: Address;
  onAnswered: (address: Address) => void;
}

function Change({ label, oldText, newText, isUnchanged }: AddressChange) {
  return (
    <Text>
      <Text isQuiet>{`${label}: `}</Text>
      <Text style={!isUnchanged && styles.old}>{oldText}</Text>
      {!isUnchanged && (
        <Text textType="bold" style={styles.better}>
          {` ${newText}`}
        </Text>
      )}
    </Text>
  );
}

/** Shows the shop's corrections of an address, for the shopper to accept or decline. */
export function AddressUpdateCard({ address, onAnswered }: Props) {
  const { t } = useTranslation();
  const { tempAddress, tempAddressPK: key } = address;
  const suggestedAddress = useOptionalData(loadSuggestion, (tempAddress && key) || '');
  const [busy, setBusy] = useState<Answer>();
  if (!suggestedAddress) return null;

  const sendAnswer = async (actionStatus: Answer) => {
    const hasShopperChanged = rememberShopperNow();
    setBusy(actionStatus);
    try {
      await answerSuggestion(address.id, actionStatus);
      if (hasShopperChanged()) return;
      const answeredAddress = applySuggestion(
        address,
        actionStatus === 'ACCEPT' ? suggestedAddress : undefined,
      );
      addressChanges.noteAnswered(answeredAddress);
      onAnswered(answeredAddress);
    } catch (error) {
      AlertHelper.error({ message: messageOf(error) });
    } finally {
      setBusy(undefined);
    }
  };
  return (
    <View style={styles.card} testID="addressUpdateCard">
      <View style={styles.heading}>
        <Text textType="bold" style={styles.title}>
          {t('checkOut:addressUpdateTitle')}
        </Text>
        <Text type="small" style={styles.tag}>
          {t('checkOut:recommended')}
        </Text>
      </View>
      <ScrollView
        nestedScrollEnabled
        style={{ maxHeight: theme.viewport.height * 0.19 }}
        contentContainerStyle={styles.lines}
      >
        {compareAddresses(address, suggestedAddress).map((line) => (
          <Change key={line.label} {...line} />
        ))}
      </ScrollView>
      <Text type="small" style={styles.why}>
        {t('checkOut:addressUpdateInfo')}
      </Text>
      <Button
        title={t('checkOut:acceptAddressUpdate')}
        isBusy={busy === 'ACCEPT'}
        disabled={busy !== undefined}
        onPress={() => sendAnswer('ACCEPT')}
        testIdButton="btnAcceptAddress"
      />
      <Button
        type="link"
        title={t('checkOut:declineAddressUpdate')}
        isBusy={busy === 'DECLINE'}
        disabled={busy !== undefined}
        onPress={() => sendAnswer('DECLINE')}
        testIdButton="btnDeclineAddress"
      />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  card: {
    marginTop: 12,
    padding: 12,
    gap: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.emerald,
  },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { flex: 1 },
  tag: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
    color: colors.emerald,
    backgroundColor: colors.snow,
  },
  lines: { gap: 4 },
  old: { color: colors.gray, textDecorationLine: 'line-through' },
  better: { color: colors.emerald },
  why: { padding: 8, borderRadius: 4, backgroundColor: '#FFF1DE', color: colors.jaguar },
}));
