import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { isHybris } from '@/root';
import { darkDesign, type MenuDesign, widgetDesign } from '../menu/menuDesign';
import type { DepartmentButton } from '../models/Department';
import type { DynamicWidget } from '../models/DynamicWidget';

interface HomeDesign {
  /** The banners at the top of the page, if the department has some and the shopper's experiment shows them. */
  hero?: DynamicWidget;
  menu?: MenuDesign;
}

/** Razzel's new design of the home page. */
export function useDynamicHome(): boolean {
  const isRolledOut = useSelector(ExperimentSelector.isRazzelDynamicHomePageEnabled);
  return isRolledOut && ConfigHelper.isRazzelDynamicHomePageEnabled();
}

/** What the newer Broadleaf designs change around a department's page. */
export function useHomeDesign(department: DepartmentButton | undefined): HomeDesign {
  const hasHeroes = useSelector(ExperimentSelector.isDynamicHeroBannerEnabled);
  const isDynamic = useDynamicHome();
  return useMemo(() => {
    if (isHybris) return {};
    const widget = department?.dynamicWidget;
    const isHero =
      hasHeroes && ConfigHelper.isDynamicHeroBannerEnabled() && Boolean(widget?.trendingBanners?.length);
    const hero = isHero ? widget : undefined;
    if (isDynamic) return { hero, menu: darkDesign() };
    return { hero, menu: hero && widgetDesign(hero) };
  }, [department, hasHeroes, isDynamic]);
}
