import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { NavigationRow } from '@/components/list/NavigationRow';
import { Text } from '@/components/text/Text';
import { flattenEntries } from '@/features/cart/models/entrySections';
import { Thumbnails } from '@/features/orders/components/Thumbnails';
import type { Order } from '@/features/orders/models/Order';
import type { StatusGroup } from '@/features/orders/models/statusGroups';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { OrderTitle } from '../../components/OrderHead';
import { StatusBadge } from '../../components/StatusBadge';
import type { HelpQuestion, HelpTopic } from './orderHelp';

export const OrderChoice = ({
  orders,
  onPress,
}: {
  orders: readonly Order[];
  onPress: (o: Order) => void;
}) => (
  <>
    {orders.map((order) => (
      <Touchable
        key={`${order.source}${order.code}`}
        onPress={() => onPress(order)}
        style={styles.row}
        testID={`helpOrder_${order.code}`}
      >
        <OrderTitle order={order} />
        <Thumbnails pictures={flattenEntries(order.entries).map(({ thumbnailImage }) => thumbnailImage)} />
      </Touchable>
    ))}
  </>
);

interface PartProps {
  parts: readonly StatusGroup[];
  onPress: (part: StatusGroup) => void;
}

/** Unsent goods are called the rest of the order once others are sent. */
export function PartChoice({ parts, onPress }: PartProps) {
  const { t } = useTranslation();
  const hasSent = parts.some(({ state }) => state !== 'placed');
  return (
    <>
      {parts.map((part) => (
        <Touchable
          key={part.shipment.key + part.state}
          onPress={() => onPress(part)}
          style={styles.row}
          testID={`helpPart_${part.state}`}
        >
          <View style={styles.line}>
            <Text textType="bold" style={styles.fill}>
              {part.state === 'placed' && hasSent ? t('myAccount:remainingItems') : part.shipment.title}
            </Text>
            <StatusBadge state={part.state} text={part.stateName} />
          </View>
          <Thumbnails pictures={part.entries.map(({ thumbnailImage }) => thumbnailImage)} />
        </Touchable>
      ))}
    </>
  );
}

interface QuestionProps {
  topics: readonly HelpTopic[];
  onPress: (question: HelpQuestion) => void;
}

export const QuestionList = ({ topics, onPress }: QuestionProps) => (
  <>
    {topics.map(({ id, name, questions = [] }) => (
      <View key={id}>
        <Text role="heading" type="small" textType="bold" style={styles.topic}>
          {name}
        </Text>
        {questions.map((question) => (
          <NavigationRow
            key={question.id}
            title={question.question}
            onPress={() => onPress(question)}
            prefixTestId={`question_${question.id}_`}
            isShowDivider
          />
        ))}
      </View>
    ))}
  </>
);

const styles = createStyles(({ colors, layout }) => ({
  row: {
    gap: 10,
    paddingVertical: 14,
    marginHorizontal: layout.screenPadding,
    borderBottomWidth: 1,
    borderColor: colors.veryLightGray,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fill: { flex: 1 },
  topic: { color: colors.gray, paddingHorizontal: layout.screenPadding, paddingTop: 10 },
}));
