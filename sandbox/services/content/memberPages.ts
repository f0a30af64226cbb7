/** The editors' pages about the bank's card and the paid membership. */
import { BANK_CARD, bannerName } from '../../pictures/pictureName';
import type { Stage } from '../../pictures/scenes/stages';
import { type Edition, image } from './Edition';

const t = ({ language }: Edition, en: string, ar: string): string => ({ en, ar })[language];

const pictureAt = (edition: Edition, picture: string, width: number, height: number): string => {
  const { defaultHost, endpoint, name } = image(edition, picture, width, height);
  return `//${defaultHost}/i/${endpoint}/${name}`;
};
const sceneAt = (edition: Edition, stage: Stage, width = 750, height = 420): string =>
  pictureAt(edition, bannerName(stage), width, height);

export const memberPages: Record<string, (edition: Edition) => object> = {
  cbcclanding: (edition) => ({
    cbccHeaderdata: {
      title: t(edition, 'More points, every day', 'نقاط أكثر كل يوم'),
      description: t(
        edition,
        'The card that pays you back at all our brands, and everywhere else.',
        'بطاقة تكافئك لدى جميع علاماتنا وفي كل مكان آخر.',
      ),
      bannerUrl: { web: pictureAt(edition, BANK_CARD, 600, 380) },
    },
    cbccKeybenifitsdata: {
      title: t(edition, 'What you get', 'ما تحصل عليه'),
      description: t(edition, 'From the first payment on', 'منذ أول عملية دفع'),
      benefits: [
        {
          title: t(edition, 'Platinum at once', 'المستوى البلاتيني فورًا'),
          description: t(edition, 'You keep the tier with the card', 'تحتفظ بالمستوى مع البطاقة'),
        },
        {
          title: t(edition, 'Twice the points', 'ضعف النقاط'),
          description: t(edition, 'At all our brands', 'لدى جميع علاماتنا'),
        },
        {
          title: t(edition, 'No yearly fee', 'بدون رسوم سنوية'),
          description: t(edition, 'For as long as you have it', 'طوال فترة امتلاكها'),
        },
        {
          title: t(edition, 'Free delivery', 'توصيل مجاني'),
          description: t(edition, 'Twelve times a year', 'اثنتا عشرة مرة في السنة'),
        },
      ],
    },
    howItWorksData: {
      title: t(edition, 'How it works', 'كيف تعمل'),
      description: t(edition, 'Shop, pay, and the points are there', 'تسوّق وادفع لتصلك النقاط'),
      tilesInfo: (
        [
          [
            'women',
            ['At our shops', 'في متاجرنا'],
            ['120 points earned', 'حصلت على 120 نقطة'],
            ['Zento, AED 240', 'زينتو، 240 د.إ'],
          ],
          [
            'dining',
            ['Eating out', 'في المطاعم'],
            ['36 points earned', 'حصلت على 36 نقطة'],
            ['Saffron Table, AED 180', 'سافرون تيبل، 180 د.إ'],
          ],
          [
            'travel',
            ['On the road', 'أثناء السفر'],
            ['410 points earned', 'حصلت على 410 نقاط'],
            ['Your flight, AED 2,050', 'رحلتك، 2,050 د.إ'],
          ],
        ] as [Stage, ...[string, string][]][]
      ).map(([stage, title, sms, details]) => ({
        tileBackgroundImage: { apps: sceneAt(edition, stage, 600, 800) },
        smsTitle: t(edition, ...sms),
        smsDescription: t(edition, ...details),
        tileTitle: t(edition, ...title),
        tileDescription: t(edition, 'Points with every payment', 'نقاط مع كل عملية دفع'),
      })),
    },
    favoriteBrandsData: {
      title: t(edition, 'All your favourites', 'كل ما تفضّله'),
      description: t(edition, 'One card for ten brands', 'بطاقة واحدة لعشر علامات'),
      brandGifUrl: {
        brandLogoLeft: `//${edition.pictures}/brands/left`,
        brandLogoRight: `//${edition.pictures}/brands/right`,
      },
      bannerUrl: { apps: sceneAt(edition, 'living', 750, 700) },
      bannerText: t(edition, 'The more you love it, the more it gives', 'كلما أحببته أكثر أعطاك أكثر'),
    },
    faqData: {
      title: t(edition, 'Good to know', 'معلومات مفيدة'),
      description: t(edition, 'What others ask', 'أسئلة الآخرين'),
      faqs: [
        {
          title: t(edition, 'Who can have the card?', 'من يمكنه الحصول على البطاقة؟'),
          description: t(
            edition,
            'Everybody from 21 on  with a regular income.',
            'كل من بلغ 21 عامًا  وله دخل منتظم.',
          ),
        },
        {
          title: t(edition, 'How long does it take?', 'كم يستغرق الأمر؟'),
          description: t(edition, 'The bank answers within two days.', 'يرد البنك خلال يومين.'),
        },
      ],
      bannerUrl: { apps: sceneAt(edition, 'gifts') },
    },
    closingData: {
      title: t(edition, 'Ready?', 'مستعد؟'),
      description: t(edition, 'It takes five minutes', 'يستغرق الأمر خمس دقائق'),
    },
  }),

  crestlebenefits: (edition) => ({
    slots: [
      {
        contentTypes: [
          {
            messages: [
              {
                title: t(
                  edition,
                  'Member prices on thousands of products',
                  'أسعار خاصة للأعضاء على آلاف المنتجات',
                ),
              },
              { title: '' },
              { title: t(edition, 'Free delivery, always', 'توصيل مجاني دائمًا') },
              { title: t(edition, 'Sales a day before all others', 'التخفيضات قبل الجميع بيوم') },
            ],
          },
        ],
      },
    ],
  }),
};
