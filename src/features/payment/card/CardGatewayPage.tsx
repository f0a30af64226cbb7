import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { WebPage } from '@/components/media/WebPage';
import { ModalView } from '@/components/modal/ModalView';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { returnPage } from '../ways/returnPage';

interface Props {
  /** The page that takes the card there; it sends itself. */
  html: string;
  /** Called with the gateway's answer, and with nothing when none came. */
  onAnswer: (answer: unknown) => void;
  onCancel: () => void;
}

const TIMEOUT_MS = 3 * 60_000;

/** The card's way to the gateway and back, which a shopper only waits for. */
export function CardGatewayPage({ html, onAnswer, onCancel }: Props) {
  const { t } = useTranslation();
  const giveUp = useEffectEvent(() => onAnswer(undefined));
  useEffect(() => {
    const timer = setTimeout(() => giveUp(), TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <ModalView visible staysOpen onClose={onCancel} aria-label={t('checkOut:checkingCard')}>
      <View style={styles.box} testID="cardGateway">
        <Text textType="medium">{t('checkOut:checkingCard')}</Text>
        <View style={styles.frame}>
          <WebPage
            source={{ html }}
            title={t('checkOut:gatewayTitle')}
            hosts={returnPage.hosts()}
            onMove={(url) => (returnPage.isAt(url) ? 'read' : 'follow')}
            onMessage={(page) => onAnswer(returnPage.read(page))}
            isPrivate
          />
        </View>
        <Button type="link" title={t('common:cancel')} onPress={onCancel} testIdButton="btnCancelCard" />
      </View>
    </ModalView>
  );
}

const styles = createStyles(({ colors }) => ({
  box: {
    width: 300,
    gap: 12,
    padding: 20,
    borderRadius: 14,
    alignItems: 'center',
    backgroundColor: colors.white,
  },
  frame: { width: 260, height: 120, overflow: 'hidden' },
}));
