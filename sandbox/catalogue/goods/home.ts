/** Home furnishings and value home. */
import type { Goods } from './Row';

export const dovrin: Goods = {
  'furniture-living-sofas': [
    ['sofa', 'Aster 3-Seater Sofa', 'كنبة أستر بثلاثة مقاعد', 2499, 'boucle', 'sage beige grey'],
    ['cornersofa', 'Marlow Corner Sofa', 'كنبة زاوية مارلو', 4299, 'boucle', 'grey beige'],
    ['sofa', 'Noor Velvet Sofa', 'كنبة نور المخملية', 2999, 'velvet', 'teal rose'],
    ['armchair', 'Wing Accent Chair', 'كرسي مفرد بذراعين', 1199, 'velvet', 'mustard emerald'],
    ['ottoman', 'Round Velvet Ottoman', 'بوف مخملي دائري', 449, 'velvet', 'teal blush'],
  ],
  'furniture-living-tables': [
    ['coffeetable', 'Oval Coffee Table', 'طاولة قهوة بيضاوية', 899, 'oak', 'oak walnut'],
    ['sidetable', 'Brass Leg Side Table', 'طاولة جانبية بأرجل نحاسية', 349, 'board', 'white walnut'],
    ['tvunit', 'Slatted TV Unit', 'وحدة تلفاز بأبواب مخططة', 1499, 'oak', 'oak walnut'],
    ['bookcase', 'Five Shelf Bookcase', 'مكتبة بخمسة رفوف', 799, 'board', 'white oak'],
  ],
  'furniture-dining': [
    [
      'diningtable',
      'Hadley 6-Seater Dining Table',
      'طاولة طعام هادلي لستة أشخاص',
      1999,
      'walnut',
      'walnut oak',
    ],
    ['chair', 'Padded Dining Chair', 'كرسي طعام مبطّن', 399, 'velvet', 'blush olive charcoal'],
    ['stool', 'Velvet Bar Stool', 'كرسي بار مخملي', 449, 'velvet', 'emerald black'],
  ],
  'furniture-bedroom': [
    ['bed', 'Layla Upholstered King Bed', 'سرير ليلى المنجّد مقاس كينغ', 2799, 'velvet', 'beige mauve'],
    ['wardrobe', 'Two Door Wardrobe', 'خزانة ملابس ببابين', 1899, 'oak', 'oak white'],
    ['drawers', 'Six Drawer Chest', 'وحدة بستة أدراج', 1299, 'board', 'white walnut'],
    ['nightstand', 'Walnut Nightstand', 'كومودينو من خشب الجوز', 499, 'walnut', 'walnut'],
    ['desk', 'Home Office Desk', 'مكتب منزلي', 899, 'oak', 'oak white'],
  ],
  'decor-lighting': [
    ['floorlamp', 'Linen Shade Floor Lamp', 'مصباح أرضي بغطاء كتان', 399, 'steel', 'white cream'],
    ['tablelamp', 'Ceramic Table Lamp', 'مصباح طاولة من السيراميك', 229, 'ceramic', 'sage teal white'],
    ['pendant', 'Dome Pendant Light', 'مصباح معلّق بشكل قبة', 349, 'steel', 'black cream'],
    ['lantern', 'Mosaic Lantern', 'فانوس موزاييك', 149, 'brass', 'teal maroon'],
  ],
  'decor-textiles': [
    ['rug', 'Heritage Medallion Rug', 'سجادة تراثية بميدالية', 699, 'pile', 'maroon navy'],
    ['rug', 'Geometric Wool Rug', 'سجادة صوف هندسية', 899, 'wool', 'cream:geo rust:geo'],
    ['cushion', 'Velvet Cushion', 'وسادة مخملية', 69, 'softVelvet', 'mustard teal rust'],
    ['cushion', 'Botanical Print Cushion', 'وسادة بطبعة نباتية', 59, 'cotton', 'cream:floral sage:palm'],
    ['throw', 'Bouclé Throw', 'غطاء بوكليه', 149, 'wool', 'cream rust'],
    ['curtain', 'Blackout Curtains, Pair', 'ستائر معتمة، قطعتان', 249, 'jersey', 'beige grey'],
  ],
  'decor-outdoor': [
    ['basket', 'Woven Planter Basket', 'سلة منسوجة للنباتات', 119, 'rattan', 'sand'],
    ['plant', 'Olive Tree', 'شجرة زيتون', 349, 'plastic', 'cream'],
    ['ottoman', 'Outdoor Pouf', 'بوف للجلسات الخارجية', 249, 'canvas', 'rust grey'],
  ],
  'decor-accents': [
    ['vase', 'Hand Thrown Vase', 'مزهرية مشغولة يدويًا', 129, 'ceramic', 'white rust'],
    ['flowers', 'Pampas Arrangement', 'تنسيق من عشب البامباس', 189, 'ceramic', 'white rust'],
    ['mirror', 'Arched Wall Mirror', 'مرآة جدارية مقوّسة', 449, 'steel', 'gold black'],
    ['frame', 'Abstract Dunes Print', 'لوحة كثبان تجريدية', 159, 'paper', 'rose sand'],
    ['plant', 'Potted Rubber Plant', 'نبتة مطاط في أصيص', 199, 'plastic', 'white charcoal'],
    ['clock', 'Oak Wall Clock', 'ساعة حائط من البلوط', 119, 'oak', 'oak'],
    ['candle', 'Three Wick Oud Candle', 'شمعة العود بثلاث فتائل', 99, 'wax', 'charcoal cream'],
    ['diffuser', 'White Tea Diffuser', 'معطر الشاي الأبيض', 89, 'scent', 'sage rose'],
    ['burner', 'Porcelain Mabkhara', 'مبخرة بورسلان', 129, 'porcelain', 'white navy'],
  ],
  'bedbath-linen': [
    ['linen', 'Percale Bed Linen Set', 'طقم مفارش بيركال', 299, 'percale', 'white sky'],
    ['duvet', 'Washed Cotton Duvet Set', 'طقم لحاف قطني مغسول', 349, 'percale', 'sage blush grey'],
    ['towels', 'Hotel Towel Set', 'طقم مناشف فندقية', 149, 'terry', 'white grey'],
    ['robe', 'Waffle Bathrobe', 'روب حمام بنسيج وافل', 179, 'cotton', 'white'],
  ],
  'kitchen-cooking': [
    ['pot', 'Cast Iron Casserole', 'قدر من الحديد المصبوب', 349, 'iron', 'emerald maroon'],
    ['pan', 'Copper Core Pan', 'مقلاة بقلب نحاسي', 199, 'steel', 'rust charcoal'],
    ['kettle', 'Enamel Kettle', 'إبريق مطلي', 149, 'steel', 'sage cream'],
    ['canister', 'Oak Lid Canisters', 'علب بأغطية بلوط', 129, 'ceramic', 'white'],
  ],
  'kitchen-dining': [
    ['plates', '18-Piece Dinner Set', 'طقم مائدة 18 قطعة', 399, 'porcelain', 'white sage'],
    ['dallah', 'Brass Dallah', 'دلّة نحاسية', 199, 'brass', 'gold silver'],
    ['tray', 'Hammered Serving Tray', 'صينية تقديم مطروقة', 149, 'brass', 'gold'],
    ['cutlery', '24-Piece Cutlery Set', 'طقم أدوات مائدة 24 قطعة', 249, 'steel', 'silver gold'],
    ['glasses', 'Ribbed Tumblers, Set of 4', 'كؤوس مضلّعة، 4 قطع', 79, 'glass', 'clear'],
  ],
};

export const korvi: Goods = {
  'kitchen-cooking': [
    ['pan', 'Non-Stick Frying Pan', 'مقلاة غير لاصقة', 39, 'iron', 'charcoal red'],
    ['pot', 'Enamel Casserole', 'قدر مطلي', 79, 'iron', 'maroon emerald'],
    ['kettle', 'Whistling Kettle', 'إبريق بصافرة', 49, 'steel', 'sage red'],
    ['board', 'Acacia Chopping Board', 'لوح تقطيع من الأكاسيا', 35, 'oak', 'oak'],
    ['canister', 'Storage Jars, Set of 3', 'علب حفظ، 3 قطع', 45, 'ceramic', 'white sky'],
  ],
  'kitchen-table': [
    ['plates', 'Everyday Plate Set', 'طقم أطباق يومي', 59, 'ceramic', 'white sky'],
    ['bowls', 'Nesting Bowls', 'أوعية متداخلة', 39, 'ceramic', 'teal coral'],
    ['mug', 'Speckled Mug', 'كوب منقّط', 12, 'ceramic', 'cream green'],
    ['glasses', 'Water Glasses, Set of 6', 'كؤوس ماء، 6 قطع', 29, 'glass', 'clear'],
    ['flask', 'Steel Water Bottle', 'مطارة ستانلس ستيل', 35, 'steel', 'coral navy'],
  ],
  'home-decor': [
    ['cushion', 'Cotton Cushion', 'وسادة قطنية', 25, 'cotton', 'mustard grey'],
    ['basket', 'Seagrass Basket', 'سلة من الأعشاب البحرية', 45, 'rattan', 'sand'],
    ['frame', 'Framed Print', 'لوحة بإطار', 39, 'paper', 'sage coral'],
    ['candle', 'Vanilla Candle', 'شمعة الفانيليا', 15, 'wax', 'cream'],
    ['vase', 'Bud Vase', 'مزهرية صغيرة', 25, 'ceramic', 'blush teal'],
    ['clock', 'Kitchen Clock', 'ساعة مطبخ', 35, 'plastic', 'white'],
  ],
  'home-textiles': [
    ['duvet', 'Easy Care Duvet Set', 'طقم لحاف سهل العناية', 99, 'jersey', 'sky grey'],
    ['towels', 'Quick Dry Towels', 'مناشف سريعة الجفاف', 45, 'terry', 'coral grey'],
    ['rug', 'Washable Rug', 'سجادة قابلة للغسل', 129, 'pile', 'grey:geo navy'],
    ['curtain', 'Light Filtering Curtains', 'ستائر تخفف الضوء', 79, 'jersey', 'cream'],
  ],
  'home-furniture': [
    ['sidetable', 'Metal Side Table', 'طاولة جانبية معدنية', 99, 'steel', 'black white'],
    ['bookcase', 'Flat Pack Bookcase', 'مكتبة سهلة التركيب', 249, 'board', 'white oak'],
    ['chair', 'Café Chair', 'كرسي مقهى', 149, 'boucle', 'grey mustard'],
  ],
};
