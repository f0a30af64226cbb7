import { ProgressBar } from '@/components/progress/ProgressBar';
import { StageProgressIndicator } from '@/components/progress/StageProgressIndicator';
import { EmptySlot } from '@/components/state/EmptySlot';
import { AnimatedTextWithAttributedLabel } from '@/components/text/AnimatedTextWithAttributedLabel';
import { Badge } from '@/components/text/Badge';
import { Text } from '@/components/text/Text';
import { WithBoxShadow } from '@/components/wrappers/WithBoxShadow';
import { Images } from '@/theme/images/Images';
import { Row, StoryList } from '../Story';
import { isArabic, press, say } from '../samples';

export default () => (
  <StoryList
    stories={{
      Badge: (
        <Row>
          <Badge title={say('NEW', 'جديد')} badgeColor="#0E7A43" textColor="#FFFFFF" textType="bold" />
          <Badge title="-30%" badgeColor="#C8102E" textColor="#FFFFFF" />
          <Badge title={say('Token', 'رمز')} isTokenizedUIRevampEnabled />
          <Badge title={say('Tillo', 'تيلو')} isTilloRevampEnabled />
        </Row>
      ),
      ProgressBar: (
        <>
          <ProgressBar steps={4} step={3} isAr={isArabic} showPercentage />
          <ProgressBar steps={0} step={0} isAr={isArabic} showPercentage />
        </>
      ),
      StageProgressIndicator: (
        <Row style={{ gap: 0 }}>
          <StageProgressIndicator
            color="#0E7A43"
            isEnd
            image={Images.tick}
            imageStyle={{ width: 16, height: 16 }}
          />
          <StageProgressIndicator color="#0E7A43" isEnd />
          <StageProgressIndicator color="#C0C5CD" />
        </Row>
      ),
      WithBoxShadow: (
        <WithBoxShadow innerViewStyle={{ backgroundColor: '#FFFFFF', padding: 16 }}>
          <Text>{say('A card', 'بطاقة')}</Text>
        </WithBoxShadow>
      ),
      AnimatedTextWithAttributedLabel: (
        <AnimatedTextWithAttributedLabel
          headingTextString={say('Cotton shirt', 'قميص قطني')}
          attributedString={say('Removed from basket  Undo', 'أزيل من السلة  تراجع')}
          activeString={say('Undo', 'تراجع')}
          onActiveString={press}
        />
      ),
      EmptySlot: (
        <EmptySlot
          stripContent={say('Free delivery over 200', 'توصيل مجاني فوق 200')}
          linkInfo={say('Learn more', 'اعرف المزيد')}
          fontColor="#1D2027"
          backgroundColorString="#FFF4E5"
          onLinkPress={press}
        />
      ),
    }}
  />
);
