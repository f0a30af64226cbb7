import { Accordion } from '@/components/list/Accordion';
import { CMSDivider } from '@/components/list/CMSDivider';
import { NavigationRow } from '@/components/list/NavigationRow';
import { Text } from '@/components/text/Text';
import { StoryList } from '../Story';
import { picture, press, say } from '../samples';

export default () => (
  <StoryList
    stories={{
      NavigationRow: (
        <>
          <NavigationRow
            title={say('Purchases', 'المشتريات')}
            iconLeftName="purchases-menu"
            isShowDivider
            onPress={press}
          />
          <NavigationRow title={say('My addresses', 'عناويني')} iconLeftName="address-menu" onPress={press} />
          <CMSDivider index={1} />
          <NavigationRow title={say('Size', 'المقاس')} description="S, M, L" onPress={press} />
          <NavigationRow
            title={say('Delivery', 'التوصيل')}
            textType="bold"
            picture={picture(1, '#7665A0')}
            rightText={say('Free', 'مجاني')}
            isNewFlag
            isOnward={false}
          />
        </>
      ),
      Accordion: (
        <Accordion
          sections={[
            { title: say('Hosts', 'الخوادم'), content: <Text>example.com</Text> },
            { title: say('Switches', 'المفاتيح'), content: <Text>on</Text> },
          ]}
        />
      ),
    }}
  />
);
