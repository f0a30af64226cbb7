/** The family store, baby and children, mother and baby. */
import type { Goods } from './Row';

export const pellan: Goods = {
  'women-clothing': [
    ['tshirt', 'Everyday V-Cut T-Shirt', 'تيشيرت يومي', 25, 'cotton', 'coral white navy'],
    ['maxidress', 'Jersey Maxi Dress', 'فستان جيرسيه طويل', 89, 'jersey', 'teal maroon'],
    ['jeans', 'Mid Rise Jeans', 'جينز بخصر متوسط', 79, 'denim', 'denim black'],
    ['abaya', 'Simple Black Abaya', 'عباية سوداء بسيطة', 129, 'crepe', 'black'],
    ['blouse', 'Easy Care Blouse', 'بلوزة سهلة العناية', 59, 'crepe', 'blush sky'],
  ],
  'men-clothing': [
    ['tshirt', 'Crew Neck T-Shirt, Pack of 2', 'تيشيرت بياقة دائرية، قطعتان', 39, 'cotton', 'white grey'],
    ['polo', 'Cotton Polo', 'قميص بولو قطني', 45, 'cotton', 'maroon navy'],
    ['joggers', 'Lounge Joggers', 'بنطلون منزلي مريح', 49, 'fleece', 'charcoal'],
    ['shirt', 'Smart Check Shirt', 'قميص كاروهات أنيق', 69, 'cotton', 'blue:check'],
    ['kandura', 'Easy Care Kandura', 'كندورة سهلة العناية', 119, 'jersey', 'white'],
  ],
  'kids-clothing': [
    ['tshirt', 'Kids Printed T-Shirt', 'تيشيرت مطبوع للأطفال', 19, 'cotton', 'yellow:dots green:stripes'],
    ['dress', 'Girls Cotton Dress', 'فستان قطني للبنات', 45, 'cotton', 'coral:floral sky:floral'],
    ['shorts', 'Boys Cotton Shorts', 'شورت قطني للأولاد', 25, 'cotton', 'navy khaki'],
    ['hoodie', 'Kids School Hoodie', 'هودي مدرسي للأطفال', 55, 'fleece', 'navy grey'],
    ['backpack', 'School Backpack', 'حقيبة ظهر مدرسية', 79, 'canvas', 'blue pink'],
  ],
  'baby-clothing': [
    ['bodysuit', 'Bodysuits, Pack of 3', 'بدلات داخلية، 3 قطع', 35, 'cotton', 'white peach'],
    ['sleepsuit', 'Cotton Sleepsuit', 'بدلة نوم قطنية', 29, 'cotton', 'mint:dots cream'],
    ['bib', 'Bibs, Pack of 5', 'مرايل، 5 قطع', 19, 'terry', 'cream sky'],
  ],
  'shoes-family': [
    ['runner', 'Family Trainers', 'حذاء رياضي للعائلة', 89, 'mesh', 'grey blue'],
    ['sandal', 'Easy Sandals', 'صندل مريح', 49, 'vegan', 'brown black'],
    ['slider', 'Beach Slides', 'شبشب للشاطئ', 25, 'plastic', 'turquoise'],
  ],
  'toys-play': [
    ['teddy', 'Classic Teddy Bear', 'دبدوب كلاسيكي', 39, 'plush', 'camel cream'],
    ['toycar', 'Pull Back Car', 'سيارة تنطلق بالسحب', 25, 'plastic', 'red blue'],
    ['ball', 'Beach Ball', 'كرة شاطئ', 12, 'plastic', 'red'],
  ],
  'home-basics': [
    ['towels', 'Family Towel Bundle', 'مجموعة مناشف للعائلة', 59, 'terry', 'sky'],
    ['plates', 'Family Dinner Set', 'طقم مائدة للعائلة', 89, 'ceramic', 'white'],
    ['suitcase', 'Cabin Suitcase', 'حقيبة سفر للمقصورة', 149, 'shell', 'teal coral'],
  ],
};

export const tillo: Goods = {
  'baby-clothing-bodysuits': [
    ['bodysuit', 'Star Print Bodysuit', 'بدلة داخلية بنجمة', 39, 'organic', 'white sky blush'],
    ['bodysuit', 'Striped Bodysuit', 'بدلة داخلية مخططة', 35, 'organic', 'mint:stripes'],
  ],
  'baby-clothing-sleepwear': [
    ['sleepsuit', 'Dotty Sleepsuit', 'بدلة نوم منقّطة', 69, 'organic', 'cream:dots sky:dots'],
    ['sleepsuit', 'Footed Sleepsuit', 'بدلة نوم بقدمين', 65, 'organic', 'pink grey'],
    ['bib', 'Bear Bib', 'مريلة الدب', 25, 'terry', 'cream mint'],
  ],
  'baby-gear-travel': [
    ['stroller', 'City Light Stroller', 'عربة أطفال خفيفة للمدينة', 899, 'canvas', 'navy sage'],
    ['stroller', 'All Terrain Stroller', 'عربة أطفال لكل الطرق', 1699, 'canvas', 'charcoal'],
    ['carseat', 'Safe Ride Car Seat', 'مقعد سيارة آمن', 799, 'canvas', 'grey navy'],
  ],
  'baby-nursery-furniture': [
    ['cot', 'Convertible Cot', 'سرير أطفال قابل للتحويل', 1199, 'wood', 'white oak'],
    ['highchair', 'Grow With Me High Chair', 'كرسي طعام يكبر مع طفلك', 449, 'wood', 'sage grey'],
    ['blocks', 'Nursery Letter Blocks', 'مكعبات لغرفة الأطفال', 59, 'wood', 'blue'],
  ],
  'baby-feeding': [
    ['babybottle', 'Slow Flow Bottle', 'زجاجة رضاعة بتدفق بطيء', 35, 'plastic', 'sky pink'],
    ['pacifier', 'Soft Soother', 'لهّاية ناعمة', 19, 'plastic', 'pink mint'],
    ['flask', 'Kids Straw Bottle', 'مطارة أطفال بمصاصة', 49, 'steel', 'coral turquoise'],
  ],
  'girls-clothing': [
    ['dress', 'Twirl Dress', 'فستان الدوران', 119, 'cotton', 'lilac:floral coral:dots'],
    ['sundress', 'Ruffle Sundress', 'فستان صيفي بكشكش', 99, 'cotton', 'yellow pink'],
    ['leggings', 'Heart Leggings', 'ليغنغز بنات', 45, 'stretch', 'fuchsia navy'],
    ['cardigan', 'School Cardigan', 'كارديغان مدرسي', 89, 'knit', 'navy'],
  ],
  'boys-clothing': [
    ['tshirt', 'Explorer T-Shirt', 'تيشيرت المستكشف', 49, 'cotton', 'olive sky:stripes'],
    ['shorts', 'Adventure Shorts', 'شورت المغامرات', 59, 'cotton', 'khaki blue'],
    ['kandura', 'Boys Eid Kandura', 'كندورة العيد للأولاد', 119, 'cotton', 'white'],
    ['jeans', 'Soft Denim Jeans', 'جينز ناعم', 89, 'denim', 'denim'],
  ],
  'toys-play': [
    ['teddy', 'Cuddle Bear', 'دب العناق', 79, 'plush', 'sand pink'],
    ['doll', 'Rag Doll Yara', 'الدمية يارا', 89, 'plush', 'pink lilac'],
    ['stacker', 'Rainbow Stacker', 'حلقات قوس قزح', 59, 'wood', 'pink red'],
    ['toycar', 'Wooden Taxi', 'سيارة أجرة خشبية', 45, 'wood', 'yellow red'],
    ['puzzle', 'First Shapes Puzzle', 'لعبة الأشكال الأولى', 55, 'wood', 'red'],
    ['scooter', 'Three Wheel Scooter', 'سكوتر بثلاث عجلات', 229, 'steel', 'turquoise pink'],
    ['blocks', 'Building Blocks, 50 Pieces', 'مكعبات بناء، 50 قطعة', 129, 'wood', 'blue'],
  ],
  'baby-bath': [
    ['towels', 'Hooded Towel, Pack of 2', 'مناشف بقبعة، قطعتان', 89, 'terry', 'white mint'],
    ['pump', 'Gentle Baby Shampoo', 'شامبو لطيف للأطفال', 35, 'cream', 'yellow'],
    ['tube', 'Calming Baby Cream', 'كريم مهدئ للأطفال', 39, 'cream', 'sky'],
  ],
  'school-bags': [
    ['backpack', 'First Day Backpack', 'حقيبة اليوم الأول', 149, 'canvas', 'turquoise lilac'],
    ['lunchbox', 'Star Lunch Box', 'علبة طعام النجمة', 59, 'plastic', 'sky yellow'],
  ],
};

export const nuvella: Goods = {
  gifts: [
    ['giftbox', 'Welcome Baby Gift Set', 'طقم هدية المولود', 199, 'organic', 'sky blush'],
    ['giftbox', 'New Mother Gift Set', 'طقم هدية الأم الجديدة', 249, 'cotton', 'lilac'],
  ],
  'mother-clothing': [
    ['maxidress', 'Nursing Maxi Dress', 'فستان ماكسي للرضاعة', 245, 'jersey', 'mauve navy'],
    ['leggings', 'Maternity Leggings', 'ليغنغز للحوامل', 99, 'stretch', 'black'],
    ['robe', 'Hospital Robe', 'روب للمستشفى', 149, 'cotton', 'blush grey'],
    ['cardigan', 'Soft Wrap Cardigan', 'كارديغان ناعم', 139, 'knit', 'cream'],
  ],
  'baby-clothing': [
    ['bodysuit', 'Newborn Bodysuit', 'بدلة داخلية لحديثي الولادة', 35, 'organic', 'white blush'],
    ['sleepsuit', 'Newborn Sleepsuit', 'بدلة نوم لحديثي الولادة', 59, 'organic', 'cream sky'],
    ['bib', 'Muslin Bib', 'مريلة من الموسلين', 19, 'organic', 'sage'],
  ],
  'baby-gear': [
    ['stroller', 'Reversible Stroller', 'عربة أطفال باتجاهين', 1299, 'canvas', 'sage grey'],
    ['carseat', 'Newborn Car Seat', 'مقعد سيارة لحديثي الولادة', 899, 'canvas', 'charcoal'],
    ['cot', 'Bedside Cot', 'سرير بجانب السرير', 749, 'wood', 'white'],
    ['tote', 'Changing Bag', 'حقيبة مستلزمات الطفل', 199, 'canvas', 'olive black'],
  ],
  'baby-feeding': [
    ['babybottle', 'Anti-Colic Bottle', 'زجاجة رضاعة مضادة للمغص', 45, 'plastic', 'mint'],
    ['pacifier', 'Newborn Soother', 'لهّاية لحديثي الولادة', 25, 'plastic', 'sky'],
    ['highchair', 'Folding High Chair', 'كرسي طعام قابل للطي', 349, 'plastic', 'grey'],
  ],
  'baby-care': [
    ['pump', 'Baby Wash', 'غسول الطفل', 39, 'cream', 'mint'],
    ['tube', 'Nappy Cream', 'كريم الحفاض', 29, 'cream', 'white'],
    ['towels', 'Hooded Towels', 'مناشف بقبعة', 69, 'terry', 'cream'],
    ['teddy', 'Sleepy Bear', 'الدب النعسان', 59, 'plush', 'cream'],
  ],
};
