import type { Goods } from './Row';

export const voltari: Goods = {
  'mobiles-phones': [
    ['phone', 'Aurvio X2 Smartphone', 'هاتف أورفيو X2 الذكي', 2499, 'device', 'blue black silver'],
    ['phone', 'Aurvio Lite Smartphone', 'هاتف أورفيو لايت الذكي', 899, 'device', 'mint charcoal'],
    ['phone', 'Kelvora Pro Smartphone', 'هاتف كيلفورا برو الذكي', 3799, 'device', 'purple black'],
    ['phone', 'Kelvora Mini Smartphone', 'هاتف كيلفورا ميني الذكي', 1699, 'device', 'coral white'],
  ],
  'mobiles-accessories': [
    [
      'powerbank',
      'Slim Power Bank 10,000 mAh',
      'شاحن متنقل رفيع 10,000 مللي أمبير',
      99,
      'device',
      'mint black',
    ],
    ['smartwatch', 'Pulse Smartwatch', 'ساعة بلس الذكية', 699, 'device', 'black rose'],
    ['earbuds', 'Aurvio Buds', 'سماعات أورفيو الصغيرة', 349, 'device', 'white black'],
  ],
  'computers-laptops': [
    ['laptop', 'Norvik Air 13 Laptop', 'حاسوب نورفيك إير 13', 3999, 'device', 'silver charcoal'],
    ['laptop', 'Norvik Studio 16 Laptop', 'حاسوب نورفيك ستوديو 16', 6499, 'device', 'charcoal'],
    ['tablet', 'Dexmar Tab 11', 'جهاز ديكسمار اللوحي 11', 1499, 'device', 'silver blush'],
    ['monitor', 'Norvik 27" 4K Monitor', 'شاشة نورفيك 27 بوصة 4K', 1299, 'device', 'black'],
  ],
  'tvaudio-televisions': [
    ['tv', 'Dexmar 55" 4K Smart TV', 'تلفزيون ديكسمار الذكي 55 بوصة 4K', 1899, 'device', 'black'],
    ['tv', 'Dexmar 65" OLED TV', 'تلفزيون ديكسمار 65 بوصة OLED', 5999, 'device', 'black'],
    ['tv', 'Kelvora 43" Smart TV', 'تلفزيون كيلفورا الذكي 43 بوصة', 1099, 'device', 'black'],
  ],
  'tvaudio-sound': [
    ['headphones', 'Hush Wireless Headphones', 'سماعات هش اللاسلكية', 899, 'device', 'cream black'],
    ['speaker', 'Splash Portable Speaker', 'مكبر صوت سبلاش المحمول', 299, 'device', 'teal coral'],
    ['speaker', 'Room Filling Speaker', 'مكبر صوت للغرفة', 649, 'device', 'charcoal'],
  ],
  'mobiles-wearables': [
    ['smartwatch', 'Kelvora Fit Band', 'سوار كيلفورا الرياضي', 249, 'device', 'black coral'],
    ['earbuds', 'Sport Earbuds', 'سماعات رياضية', 199, 'device', 'red black'],
  ],
  'home-light': [
    ['tablelamp', 'Smart Table Lamp', 'مصباح طاولة ذكي', 199, 'device', 'white'],
    ['floorlamp', 'Smart Floor Lamp', 'مصباح أرضي ذكي', 349, 'device', 'charcoal'],
  ],
  gaming: [
    ['gamepad', 'Wireless Controller', 'يد تحكم لاسلكية', 249, 'device', 'white red'],
    ['headphones', 'Gaming Headset', 'سماعة ألعاب', 399, 'device', 'purple black'],
    ['monitor', 'Curved Gaming Monitor', 'شاشة ألعاب منحنية', 1799, 'device', 'black'],
    ['camera', 'Vlogger Camera', 'كاميرا للمدونين', 2799, 'device', 'black'],
  ],
  'appliances-large': [
    ['fridge', 'French Door Refrigerator', 'ثلاجة بأبواب متعددة', 4999, 'steel', 'silver charcoal'],
    ['washer', 'Front Load Washer 9 kg', 'غسالة أمامية 9 كغ', 1799, 'steel', 'white silver'],
    ['aircon', 'Split Air Conditioner 1.5 Ton', 'مكيف سبليت 1.5 طن', 1699, 'plastic', 'white'],
  ],
  'appliances-small': [
    ['airfryer', 'Family Air Fryer 6 L', 'قلاية هوائية عائلية 6 لتر', 399, 'device', 'black white'],
    ['blender', 'Power Blender', 'خلاط قوي', 249, 'device', 'silver red'],
    ['coffeemaker', 'Espresso Machine', 'آلة إسبريسو', 899, 'device', 'red black'],
    ['microwave', 'Grill Microwave 30 L', 'ميكروويف مع شواية 30 لتر', 449, 'device', 'charcoal white'],
    ['vacuum', 'Cordless Vacuum Cleaner', 'مكنسة كهربائية لاسلكية', 1199, 'device', 'teal grey'],
    ['iron', 'Steam Iron', 'مكواة بخار', 149, 'device', 'turquoise purple'],
    ['hairdryer', 'Compact Hairdryer', 'مجفف شعر صغير', 129, 'device', 'pink'],
  ],
};
