import { HtmlText } from '@/components/html/HtmlText';
import { AttributedLabel } from '@/components/text/AttributedLabel';
import { FontIcon, type GlyphName } from '@/components/text/FontIcon';
import { HighlightedText } from '@/components/text/HighlightedText';
import { Text } from '@/components/text/Text';
import type { TextSize, TextWeight } from '@/components/text/textDesign';
import { glyphs } from '@/theme/glyphs';
import { Row, StoryList } from '../Story';
import { isArabic } from '../samples';

const sample = isArabic ? 'قميص قطني بأكمام طويلة' : 'Cotton shirt with long sleeves';
const sizes: TextSize[] = ['smaller', 'small', 'regular', 'medium', 'large', 'extraLarge'];
const weights: TextWeight[] = ['regular', 'medium', 'bold'];

const html = isArabic
  ? '<h3>العناية</h3><p>يُغسل على <b>30 درجة</b> مع <a href="https://example.com">ألوان مشابهة</a>.</p><ul><li>لا يُبيّض</li><li>يُكوى من الداخل</li></ul>'
  : '<h3>Care</h3><p>Wash at <b>30 degrees</b> with <a href="https://example.com">similar colours</a>.<script>alert(1)</script></p><ul><li>Do not bleach</li><li>Iron inside out &amp; damp</li></ul><ol><li>First</li><li>Second</li></ol><table><tr><th>Size</th><th>Chest</th></tr><tr><td>M</td><td>98 cm</td></tr></table>';

export default () => (
  <StoryList
    stories={{
      sizes: sizes.map((size) => (
        <Text key={size} type={size}>
          {size} · {sample}
        </Text>
      )),
      weights: weights.map((weight) => (
        <Text key={weight} textType={weight}>
          {weight} · {sample}
        </Text>
      )),
      'own size, nested': (
        <>
          <Text style={{ fontSize: 30 }}>{`${sample} ${sample}`}</Text>
          <Text style={{ color: '#C8102E' }}>
            {sample} <Text textType="bold">{sample}</Text>
          </Text>
        </>
      ),
      HighlightedText: (
        <HighlightedText
          textToHighlight={sample}
          searchWords={isArabic ? ['قطني'] : ['SLEEVES']}
          secondChunkStyle={{ color: '#5D6370' }}
        />
      ),
      AttributedLabel: (
        <AttributedLabel
          attributedString={isArabic ? 'أزيل من السلة  تراجع' : 'Removed from basket  Undo'}
          activeString={isArabic ? 'تراجع' : 'Undo'}
          onPressActiveString={() => {}}
        />
      ),
      HtmlText: <HtmlText value={html} />,
      FontIcon: (
        <Row>
          {(Object.keys(glyphs) as GlyphName[]).map((name) => (
            <FontIcon key={name} name={name} />
          ))}
          <FontIcon font="FontAwesome" name="star" color="#F5A623" />
          <FontIcon font="FontAwesome" name="angle-down" />
        </Row>
      ),
    }}
  />
);
