/** Names as they are shown: the concepts, and looks of a department, a season or a sale. */
export const ConceptVariant = {
  ZENTO: 'Zento',
  RAZZEL: 'Razzel',
  PELLAN: 'Pellan',
  KORVI: 'Korvi',
  DOVRIN: 'Dovrin',
  TILLO: 'Tillo',
  VOLTARI: 'Voltari',
  NUVELLA: 'Nuvella',
  FENNICK: 'Fennick',
  OMBRIN: 'Ombrin',
  FASHION: 'Fashion',
  HOME: 'Home',
  BABY: 'Baby',
  RAMADAN: 'Ramadan',
  GLINTDAY: 'Glintday',
} as const;
