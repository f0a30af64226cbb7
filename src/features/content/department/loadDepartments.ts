import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { StoreProviderService } from '@/store/StoreProviderService';
import { PerfBreakPoints } from '@/utils/performance/breakPoints';
import { timed } from '@/utils/performance/timed';
import { Department } from '../models/Department';
import { CmsPageService } from '../services/CmsPageService';

interface CachedList {
  /** Site and language. */
  edition: string;
  list: Promise<Department>;
}

/** Kept until the app ends. */
const cachedLists = new WeakMap<object, CachedList>();

async function fetchDepartments(): Promise<Department> {
  const load = CmsPageService.getDepartmentList;
  const list = await (isHybris ? timed(PerfBreakPoints.HOME_DEPARTMENT_LISTING, load) : load());
  return list ?? new Department();
}

/** The shop's departments, loaded once for home and shop, and again when a shopper refreshes the page. */
export function loadDepartments(isAnew: boolean): Promise<Department> {
  const store = StoreProviderService.getStore();
  const edition = `${ConfigHelper.getSiteId()} ${ConfigHelper.getLanguage()}`;
  const cachedList = cachedLists.get(store);
  if (cachedList?.edition === edition && !isAnew) return cachedList.list;
  const list = fetchDepartments();
  cachedLists.set(store, { edition, list });
  list.catch(() => {
    if (cachedLists.get(store)?.list === list) cachedLists.delete(store);
  });
  return list;
}
