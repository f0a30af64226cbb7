import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Pill } from '@/components/button/Pill';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { Text } from '@/components/text/Text';
import type { Order } from '@/features/orders/models/Order';
import type { StatusGroup } from '@/features/orders/models/statusGroups';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { useOptionalData } from '@/store/useOptionalData';
import { createStyles } from '@/theme/createStyles';
import { Logger } from '@/utils/Logger';
import { type HelpAnswer, type HelpQuestion, orderHelp } from './orderHelp';

type HelpAction = 'CANCEL' | 'ORDER' | 'CHAT';

const ACTIONS: Record<HelpAction, TextKey> = {
  CANCEL: 'myAccount:cancelAnItem',
  ORDER: 'myAccount:helpOrder',
  CHAT: 'myAccount:chatWithUs',
};
const isAction = (action = ''): action is HelpAction => action in ACTIONS;

const REASONS: [code: string, text: TextKey][] = [
  ['UNCLEAR', 'myAccount:helpReasonUnclear'],
  ['WRONG', 'myAccount:helpReasonWrong'],
  ['UNSOLVED', 'myAccount:helpReasonUnsolved'],
  ['OTHER', 'myAccount:helpReasonOther'],
];

interface Props {
  order: Order;
  part: StatusGroup;
  question: HelpQuestion;
  /** Actions that are possible here. Others are hidden. */
  actions: Partial<Record<HelpAction, () => void>>;
}

function Feedback({ onSend }: { onSend: (isHelpful: boolean, reason?: string) => void }) {
  const { t } = useTranslation();
  const [state, setState] = useState<'open' | 'reasons' | 'sent'>('open');
  const send = (isHelpful: boolean, reason?: string) => {
    setState('sent');
    onSend(isHelpful, reason);
  };
  if (state === 'sent') return <Text testID="helpThanks">{t('myAccount:helpThanks')}</Text>;
  const choices: [string, TextKey, () => void][] =
    state === 'reasons'
      ? REASONS.map(([code, text]) => [code, text, () => send(false, code)])
      : [
          ['yes', 'myAccount:yes', () => send(true)],
          ['no', 'myAccount:no', () => setState('reasons')],
        ];
  return (
    <View style={styles.feedback}>
      <Text textType="bold">
        {t(state === 'reasons' ? 'myAccount:helpWhyNot' : 'myAccount:wasThisHelpful')}
      </Text>
      <View style={styles.chips}>
        {choices.map(([code, text, onPress]) => (
          <Pill key={code} title={t(text)} isActive={false} onPress={onPress} testID={`helpful_${code}`} />
        ))}
      </View>
    </View>
  );
}

/** The shop's answer to a question about a part of an order. */
export function HelpAnswerView({ order, part, question, actions }: Props) {
  const { t } = useTranslation();
  const parcel = part.shipment.consignment.code;
  const path = [order.code, parcel, question.id].map(encodeURIComponent).join('/');
  const load = async (): Promise<Partial<HelpAnswer>> => (await orderHelp.getHelpAnswer(path)) || {};
  const response = useOptionalData(load, path, {});
  const { answer, action } = response ?? {};
  const runAction = isAction(action) ? actions[action] : undefined;
  const sendFeedback = (isHelpful: boolean, reason?: string) =>
    BrowseRepository.saveNeedHelpFAQFeedback({
      orderId: order.code,
      fulfillmentId: parcel,
      questionId: question.id,
      isHelpful,
      reason,
    }).catch((error) => Logger.info('Rating a help answer failed', error));
  return (
    <View style={styles.answer} testID="helpAnswer">
      <Text role="heading" type="medium" textType="bold">
        {question.question}
      </Text>
      {!response && (
        <View style={styles.wait}>
          <LoadingSpinner visible />
        </View>
      )}
      {answer && <Text>{answer}</Text>}
      {isAction(action) && runAction && (
        <Button
          title={t(ACTIONS[action])}
          textType="bold"
          onPress={runAction}
          testIdButton={`btnHelp_${action}`}
        />
      )}
      {answer && <Feedback onSend={sendFeedback} />}
    </View>
  );
}

const styles = createStyles(({ layout }) => ({
  answer: { gap: 16, padding: layout.screenPadding },
  wait: { height: 80 },
  feedback: { gap: 10 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
}));
