import { ProgressBar } from '@/components/progress/ProgressBar';
import { Stages } from '@/components/progress/Stages';
import { Badge } from '@/components/text/Badge';
import { Text } from '@/components/text/Text';
import { WithBoxShadow } from '@/components/wrappers/WithBoxShadow';
import { StoryList } from '../Story';
import { say } from '../samples';

export default () => (
  <StoryList
    stories={{
      Badge: <Badge title={say('Default', 'الافتراضي')} />,
      ProgressBar: (
        <>
          <ProgressBar steps={4} step={3} />
          <ProgressBar steps={0} step={0} />
        </>
      ),
      Stages: <Stages labels={[say('Sent', 'أُرسل'), say('There', 'وصل')]} at={0} />,
      WithBoxShadow: (
        <WithBoxShadow innerViewStyle={{ backgroundColor: '#FFFFFF', padding: 16 }}>
          <Text>{say('A card', 'بطاقة')}</Text>
        </WithBoxShadow>
      ),
    }}
  />
);
