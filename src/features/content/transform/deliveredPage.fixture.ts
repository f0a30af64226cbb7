import type { ContentAnswer, DeliveredBanner, DeliveredSlot } from './DeliveredContent';

const banner = (segmentation?: string): DeliveredBanner => ({
  name: `for ${segmentation ?? 'everybody'}`,
  segmentation,
});

export const linkedBanner: DeliveredBanner = { urlLinkList: ['/a', '/b'], urlLinkListAr: ['/ar', ''] };

/** A page with all variants of slots and components. */
export const deliveredPage: ContentAnswer<{ slots: DeliveredSlot[] }> = {
  content: {
    slots: [
      {
        slotId: 'HeroSlot',
        contentTypes: [
          {
            type: 'QRTRotatingImagesComponent',
            _meta: { name: 'heroes' },
            mobileLayoutname: 'QRTRotatingBanner',
            rotatingImagesData: [banner()],
          },
        ],
      },
      {
        slotId: 'StaffSlot',
        isSlotRestricted: true,
        contentTypes: [{ type: 'QRTParagraphComponent', paragraph: 'For the staff only' }],
      },
      { slotId: 'SpareSlot' },
      {
        slotId: 'GridSlot',
        contentTypes: [
          { type: 'QRTProductCarouselComponent', _meta: { name: 'rail' }, productCodes: ['1', '2'] },
          {
            type: 'QRTTrendingCarouselComponent',
            _meta: { name: 'grid' },
            trendingBanners: [banner(), banner('ALL-users'), banner('vip'), banner('Gold')],
          },
          {
            type: 'QRTProductCarouselComponent',
            showTimer: 'TRUE',
            timerEndTime: '2031-01-01T00:00:00Z',
            paragraph: 'Kept back with the staff’s',
          },
        ],
      },
    ],
  },
};
