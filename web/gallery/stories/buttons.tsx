import { Button } from '@/components/button/Button';
import type { ButtonSize, ButtonType } from '@/components/button/buttonDesign';
import { ConfigHelper } from '@/config/ConfigHelper';
import { Row, StoryList } from '../Story';

const title = ConfigHelper.getLanguage() === 'ar' ? 'أضف إلى السلة' : 'Add to basket';
const types: ButtonType[] = ['filled', 'ghost', 'secondary', 'link'];
const sizes: ButtonSize[] = ['smaller', 'small', 'regular', 'large'];
const press = () => {};

export default () => (
  <StoryList
    stories={{
      ...Object.fromEntries(
        types.map((type) => [
          type,
          <Row key={type}>
            {sizes.map((size) => (
              <Button key={size} type={type} size={size} title={title} onPress={press} />
            ))}
          </Row>,
        ]),
      ),
      'full width, disabled, busy': (
        <>
          <Button title={title} onPress={press} />
          <Button title={title} onPress={press} disabled />
          <Button title={title} onPress={press} isBusy />
          <Button type="ghost" title={title} onPress={press} disabled />
        </>
      ),
      'with icons': (
        <Row>
          <Button title={title} icon="plus" onPress={press} />
          <Button type="ghost" title={title} icon="share" onPress={press} />
          <Button type="link" title={title} icon="chevron-down" iconSize={16} isIconAtEnd onPress={press} />
          <Button type="ghost" icon="mic" aria-label="Speak" onPress={press} />
        </Row>
      ),
    }}
  />
);
