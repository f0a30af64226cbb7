import { Button } from '@/components/button/Button';
import { BackArrow } from '@/components/toolbar/BackArrow';
import { CustomNavToolbar } from '@/components/toolbar/CustomNavToolbar';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { Row, StoryList } from '../Story';

const press = () => {};
const isArabic = ConfigHelper.getLanguage() === 'ar';
const title = isArabic ? 'السلة' : 'Basket';
const long = isArabic ? 'اختيار طريقة التوصيل وعنوانه' : 'Choose where and how we deliver';
const help = <Button type="link" size="small" title={isArabic ? 'مساعدة' : 'Help'} onPress={press} />;

export default () => (
  <StoryList
    stories={{
      'back and title': <NavToolbar title={title} displayBackArrow onBackPress={press} />,
      'with an end': <NavToolbar title={title} displayBackArrow onBackPress={press} renderRight={help} />,
      'a word that leads back': (
        <NavToolbar
          title={title}
          wordOnIOS={I18nService.t('common:close')}
          displayBackArrow
          onBackPress={press}
        />
      ),
      'long title': <NavToolbar title={long} displayBackArrow onBackPress={press} renderRight={help} />,
      logo: <NavToolbar logo displayBackArrow onBackPress={press} />,
      'listing with its count': (
        <NavToolbar title={title} displayBackArrow totalHits={1240} onBackPress={press} />
      ),
      'closing cross': <NavToolbar title={title} displayCrossForAll onBackPress={press} />,
      CustomNavToolbar: (
        <CustomNavToolbar
          title={isArabic ? 'زينتو' : 'Zento'}
          subTitle={long}
          onBackPress={press}
          renderRight={<Button type="ghost" icon="share" aria-label="Share" onPress={press} />}
        />
      ),
      BackArrow: (
        <Row>
          <BackArrow onBackPress={press} />
          <BackArrow displayCrossForAll onBackPress={press} />
        </Row>
      ),
    }}
  />
);
