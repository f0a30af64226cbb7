/*
 * Gives the paragraphs that a page of the web shop shows under its title, in English and Arabic. A
 * caller passes a path to textsOf and picks the language from the answer. The texts by path are
 * looked up first, and a path without an entry falls back on one general text, so a new page can
 * do without words of its own. Having no entry here does not make a page unknown.
 */
import type { Language } from '../catalogue/types';

/**
 * Each string becomes one paragraph. Both languages are required, so leaving one out is a type
 * error, but nothing checks that they have the same number of paragraphs.
 */
type Texts = Record<Language, string[]>;

/** Texts of the web shop's pages, by path. */
const texts: Partial<Record<string, Texts>> = {
  'contact-us': {
    en: ['We are here every day from 9 am to 9 pm.'],
    ar: ['نحن هنا كل يوم من 9 صباحًا إلى 9 مساءً.'],
  },
  help: {
    en: ['Most answers are only one step away. Choose what you would like to know.'],
    ar: ['معظم الإجابات على بعد خطوة واحدة. اختر ما تود معرفته.'],
  },
  'help/returns': {
    en: [
      'You have 14 days after delivery to send back what does not suit you, unworn and with its labels.',
      'The money goes back to the card you paid with, or to your wallet, where it arrives first.',
    ],
    ar: [
      'لديك 14 يومًا بعد التوصيل لإرجاع ما لا يناسبك، دون استعمال ومع بطاقاته.',
      'يعود المبلغ إلى البطاقة التي دفعت بها، أو إلى محفظتك حيث يصل أسرع.',
    ],
  },
  'help/shipping': {
    en: [
      'Small items arrive within two or three days. For large ones you choose the day and the time yourself.',
      'Your basket always shows what delivery costs, and how much is missing until it is free.',
    ],
    ar: [
      'تصل القطع الصغيرة خلال يومين أو ثلاثة. أما القطع الكبيرة فتختار لها اليوم والوقت بنفسك.',
      'تعرض السلة دائمًا تكلفة التوصيل والمبلغ المتبقي ليصبح مجانيًا.',
    ],
  },
  'help/how-to-return': {
    en: [
      'Open the order under My purchases and choose Return items.',
      'Tell us why, and where the courier should come. Keep the parcel ready, with its invoice inside.',
    ],
    ar: [
      'افتح الطلب من مشترياتي واختر إرجاع منتجات.',
      'أخبرنا بالسبب وبالمكان الذي يأتي إليه المندوب، وجهّز الطرد ومعه الفاتورة.',
    ],
  },
  'click-and-collect': {
    en: ['Order here, and collect in the store you like best. We write to you as soon as all is ready.'],
    ar: ['اطلب هنا واستلم من المتجر الأنسب لك. نراسلك فور تجهيز طلبك.'],
  },
  'open-books': {
    en: ['Every school we visit gets a library of 300 books, and somebody who reads with the children.'],
    ar: ['كل مدرسة نزورها تحصل على مكتبة من 300 كتاب، ومعها من يقرأ مع الأطفال.'],
  },
  'privacy-policy': {
    en: [
      'We keep your name, your addresses and your orders, to deliver what you buy and to answer your questions.',
      'Your card number never reaches us: the bank keeps it. You can delete your account in the app at any time.',
    ],
    ar: [
      'نحتفظ باسمك وعناوينك وطلباتك لنوصل ما تشتريه ونجيب عن أسئلتك.',
      'لا يصلنا رقم بطاقتك أبدًا، فالبنك يحتفظ به. ويمكنك حذف حسابك من التطبيق في أي وقت.',
    ],
  },
  'terms-and-conditions': {
    en: [
      'An order is binding once we have confirmed it. Prices include value added tax where there is one.',
      'Should an item be sold out after all, you get back what you paid for it.',
    ],
    ar: [
      'يصبح الطلب ملزمًا بعد أن نؤكده. وتشمل الأسعار ضريبة القيمة المضافة حيثما وُجدت.',
      'وإذا نفد منتج رغم ذلك، يعود إليك ما دفعته مقابله.',
    ],
  },
  'gift-card/terms': {
    en: ['A gift card is valid for one year, in the country and with the brand that it was bought for.'],
    ar: ['بطاقة الهدية صالحة لمدة سنة، في البلد ولدى العلامة التي اشتُريت لها.'],
  },
  'program-rules': {
    en: ['You collect points with every purchase. They count once your order has arrived.'],
    ar: ['تجمع النقاط مع كل عملية شراء، وتُحتسب بعد وصول طلبك.'],
  },
};

/**
 * Shown for titles without an entry above, such as careers or blog, and for products, categories
 * and shared lists, whose paths end in a code.
 */
const defaultTexts: Texts = {
  en: ['New pieces every week, free returns in every store, and people who like to help.'],
  ar: ['قطع جديدة كل أسبوع، وإرجاع مجاني في كل متجر، وفريق يسعده أن يساعدك.'],
};

/**
 * The path has to match a key exactly, without a slash in front: help/returns finds its two
 * paragraphs, while /help/returns would get the general text. A misspelt key shows up in the same
 * way and not as an error. Only a missing entry falls back; one with empty lists would be kept and
 * leave the page without paragraphs.
 */
export const textsOf = (path: string): Texts => texts[path] ?? defaultTexts;
