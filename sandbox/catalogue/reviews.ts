/** Texts of reviews: short, in the writer's language, matching the stars. */
import type { Group } from './kinds';
import type { Dice } from './random';
import type { Language, Rating, Review } from './types';

type Line = [title: string, text: string];

const good: Record<Language, Line[]> = {
  en: [
    [
      'Even better than the photos',
      'The colour is exactly as shown and the finish is lovely. Very happy with it.',
    ],
    ['Worth the price', 'Good quality for the price. Delivery came a day early.'],
    ['My new favourite', 'I bought one and came back for a second.'],
    ['Great gift', 'Ordered it for my sister and she loves it. The packaging was beautiful.'],
    ['Simple and well made', 'Nothing fancy, just well made. Exactly what I was looking for.'],
    ['Highly recommended', 'Arrived quickly and looks more expensive than it is.'],
  ],
  ar: [
    ['أجمل من الصور', 'اللون مطابق تمامًا والتفاصيل رائعة. سعيدة جدًا به.'],
    ['يستحق السعر', 'جودة ممتازة مقابل السعر، ووصل قبل الموعد بيوم.'],
    ['طلبته مرة ثانية', 'اشتريت واحدًا ثم عدت لأشتري الثاني.'],
    ['هدية موفقة', 'طلبته هدية لأختي وأحبته كثيرًا، والتغليف كان جميلًا.'],
    ['أنصح به', 'وصل بسرعة ومظهره أغلى من سعره.'],
  ],
};

const fair: Record<Language, Line[]> = {
  en: [
    ['Good, with one small thing', 'I like it, but the colour is a little darker than I expected.'],
    ['Does what it should', 'Decent for everyday use. I would buy it again in a sale.'],
  ],
  ar: [
    ['جيد مع ملاحظة صغيرة', 'أعجبني، لكن اللون أغمق قليلًا مما توقعت.'],
    ['مناسب للاستعمال اليومي', 'جيد بشكل عام، وسأشتريه مرة أخرى في التخفيضات.'],
  ],
};

const poor: Record<Language, Line[]> = {
  en: [['Not for me', 'It looked different at home, so I returned it. The refund was quick.']],
  ar: [['لم يناسبني', 'بدا مختلفًا في البيت فأعدته، واسترجعت المبلغ بسرعة.']],
};

const fitting: Record<Language, Line[]> = {
  en: [
    ['True to size', 'I am usually a medium and it fits perfectly. Soft on the skin too.'],
    ['Comfortable all day', 'Wore it from morning to evening and forgot I had it on.'],
  ],
  ar: [
    ['المقاس مضبوط', 'ألبس مقاس وسط عادة وجاء مناسبًا تمامًا، وملمسه ناعم.'],
    ['مريح طوال اليوم', 'لبسته من الصباح حتى المساء ولم أشعر به.'],
  ],
};

const authors: Record<Language, string[]> = {
  en: ['Maya R.', 'Daniel K.', 'Priya S.', 'Hannah L.', 'Omar F.', 'Layla M.', 'Joseph T.', 'Anita D.'],
  ar: ['نورة ع.', 'سارة م.', 'خالد ح.', 'فاطمة س.', 'عبدالله ر.', 'ريم ك.', 'يوسف ن.', 'هند ب.'],
};

export function ratingOf(dice: Dice, count: number, level: number): Rating {
  const stars: Rating['stars'] = [0, 0, 0, 0, 0];
  for (let i = 0; i < count; i++) {
    const drawn = Math.round(level + (dice.next() + dice.next() - 1) * 1.6);
    stars[Math.min(5, Math.max(1, drawn)) - 1]++;
  }
  return { count, stars, average: averageOf(stars) };
}

export function averageOf(stars: number[]): number {
  const count = stars.reduce((sum, many) => sum + many, 0);
  const points = stars.reduce((sum, many, i) => sum + many * (i + 1), 0);
  return count ? Math.round((points / count) * 10) / 10 : 0;
}

/** The newest reviews with their texts. For no number of stars are there more than the rating counts. */
export function reviewsOf(dice: Dice, id: string, group: Group, { stars }: Rating, most = 6): Review[] {
  const starsLeft = [...stars];
  const total = Math.min(
    most,
    starsLeft.reduce((sum, many) => sum + many, 0),
  );
  const worn = group === 'clothing' || group === 'shoes';
  let daysAgo = dice.whole(1, 6);
  return Array.from({ length: total }, (_, i) => {
    let at = 4 - (i % 3);
    while (!starsLeft[at]) at = (at + 4) % 5;
    starsLeft[at]--;
    const language: Language = dice.chance(0.55) ? 'en' : 'ar';
    const lines = at >= 3 ? (worn && dice.chance(0.4) ? fitting : good) : at === 2 ? fair : poor;
    const [title, text] = lines[language][(i + dice.whole(0, 1)) % lines[language].length];
    daysAgo += dice.whole(2, 19);
    return {
      id: `${id}-${i + 1}`,
      author: authors[language][(i * 3 + dice.whole(0, 2)) % authors[language].length],
      stars: at + 1,
      title,
      text,
      daysAgo,
      helpful: dice.whole(0, 14),
      notHelpful: dice.whole(0, 2),
    };
  });
}
