const NETWORK = '5300653';

const SIZES = {
  banner: { adSize: '320x50', validAdSizes: ['320x50', '320x100'] },
  box: { adSize: '300x250', validAdSizes: ['300x250', '336x280'] },
} as const;

type Slots = [size: keyof typeof SIZES, ...slots: string[]][];

const units = (platform: string, page: string, slots: Slots) =>
  slots.flatMap(([size, ...names]) =>
    names.map((name) => ({
      adUnitId: `/${NETWORK}/zentofashion/${platform}/${page}/${name}`,
      ...SIZES[size],
    })),
  );

const onEach = <Value>(make: (platform: string) => Value) => ({ ios: make('ios'), android: make('android') });

const PRODUCT_PAGE: Record<string, Slots> = {
  optionA: [
    ['banner', 'opt1_atf'],
    ['box', 'opt1_btf'],
  ],
  optionB: [['banner', 'opt2_atf', 'opt2_btf']],
  optionC: [['banner', 'opt3_atf', 'opt3_btf', 'opt3_btf_2']],
};
const DEPARTMENT_PAGE: Record<string, Slots> = {
  optionA: [['box', 'opt1_atf', 'opt1_btf']],
  optionB: [['banner', 'opt2_atf', 'opt2_btf']],
  optionC: [['banner', 'opt3_atf', 'opt3_btf', 'opt3_btf_2', 'opt3_btf_3']],
};

const byOption = (page: string, options: Record<string, Slots>) =>
  onEach((platform) =>
    Object.fromEntries(
      Object.entries(options).map(([option, slots]) => [
        option,
        { categoryNormalMPU: units(platform, page, slots) },
      ]),
    ),
  );

/** Places for the ads of the retail-media network. */
export const ads = {
  pdpAdDetails: byOption('pdp', PRODUCT_PAGE),
  deptAdData: byOption('department', DEPARTMENT_PAGE),
  thankyouPageAdsDetails: onEach((platform) => units(platform, 'thank-you', [['box', 'atf', 'btf']])),
  customTargetingAdsKeys: {
    language: 'zento_language',
    gender: 'zento_gender',
    category: 'zento_category',
    department: 'zento_department',
  },
};
