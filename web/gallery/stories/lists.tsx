import { Accordion } from '@/components/list/Accordion';
import { AccordionItem } from '@/components/list/AccordionItem';
import { CMSDivider } from '@/components/list/CMSDivider';
import { ListItem } from '@/components/list/ListItem';
import { NavigationRow } from '@/components/list/NavigationRow';
import { Text } from '@/components/text/Text';
import { I18nService } from '@/i18n/I18nService';
import { StoryList } from '../Story';
import { picture, press, say } from '../samples';

export default () => (
  <StoryList
    stories={{
      ListItem: (
        <>
          <ListItem
            title={{ text: say('Size', 'المقاس'), subTitle: 'S, M, L' }}
            rightContainer={{
              type: 'icon',
              iconName: I18nService.select({ ltr: 'chevron-right', rtl: 'chevron-left' }),
              iconSize: 16,
            }}
            onPress={press}
            testPropString="size"
          />
          <CMSDivider index={1} />
          <ListItem
            title={{ text: say('Delivery', 'التوصيل'), textType: 'bold' }}
            leftContainer={{ type: 'image', source: picture(1, '#7665A0'), style: { borderRadius: 12 } }}
            rightContainer={{ type: 'text', text: say('Free', 'مجاني') }}
            isNewFlag
            testPropString="delivery"
          />
        </>
      ),
      NavigationRow: (
        <>
          <NavigationRow
            title={say('Purchases', 'المشتريات')}
            iconLeftName="purchases-menu"
            isShowDivider
            onPress={press}
          />
          <NavigationRow title={say('My addresses', 'عناويني')} iconLeftName="address-menu" onPress={press} />
        </>
      ),
      Accordion: (
        <Accordion>
          <AccordionItem title={say('Hosts', 'الخوادم')}>
            <Text>example.com</Text>
          </AccordionItem>
          <AccordionItem title={say('Switches', 'المفاتيح')}>
            <Text>on</Text>
          </AccordionItem>
        </Accordion>
      ),
    }}
  />
);
