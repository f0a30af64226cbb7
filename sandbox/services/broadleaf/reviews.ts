type Row = [rating: number, name: string, title: string, text: string];

const WRITTEN: Row[] = [
  [5, 'Mona', 'Exactly as in the pictures', 'Good material and it fits well. I ordered a second one.'],
  [4, 'Omar', 'Good for the price', 'Delivery took two days. The colour is a little darker than I thought.'],
  [5, 'سارة', 'جودة ممتازة', 'الخامة رائعة والمقاس مضبوط، أنصح به.'],
  [2, 'Priya', 'Runs small', 'Take one size up. The return was easy.'],
  [3, 'Khalid', 'It is fine', 'Does what it should, nothing special.'],
  [5, 'Layla', 'My favourite', 'I have washed it many times and it still looks new.'],
  [1, 'Yousef', 'Arrived damaged', 'The box was open. Customer care sent a new one.'],
  [4, 'نورة', 'جميل', 'أعجبني كثيرًا، لكن التغليف يحتاج إلى تحسين.'],
];

const DAY = 24 * 60 * 60 * 1000;

/** The same product always has the same reviews, and some have none. */
export function reviewsOf(productId: string) {
  const seed = [...productId].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 9973, 7);
  return Array.from({ length: seed % 9 }, (_, at) => {
    const [rating, nickName, title, reviewText] = WRITTEN[(seed + at) % WRITTEN.length];
    const createdOn = new Date(Date.UTC(2024, 5, 1) - (seed % 50) * DAY - at * 9 * DAY).toISOString();
    return { id: `${productId}-${at + 1}`, productId, rating, nickName, title, reviewText, createdOn };
  });
}
