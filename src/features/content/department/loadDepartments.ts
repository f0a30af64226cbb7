import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { StoreProviderService } from '@/store/StoreProviderService';
import { departmentPageId } from '@/utils/constants/catalogue';
import { PerfBreakPoints } from '@/utils/performance/breakPoints';
import { timed } from '@/utils/performance/timed';
import { Department } from '../models/Department';
import { CmsPageService } from '../services/CmsPageService';

interface Known {
  /** Site and language. */
  edition: string;
  list: Promise<Department>;
}

/** Kept until the app ends. */
const known = new WeakMap<object, Known>();

async function ask(): Promise<Department> {
  const load = () => CmsPageService.getDepartmentList(departmentPageId);
  const list = await (isHybris ? timed(PerfBreakPoints.HOME_DEPARTMENT_LISTING, load) : load());
  return list ?? new Department();
}

/** The shop's departments, loaded once for home and shop, and again when a shopper refreshes the page. */
export function loadDepartments(isAnew: boolean): Promise<Department> {
  const store = StoreProviderService.getStore();
  const edition = `${ConfigHelper.getSiteId()} ${ConfigHelper.getLanguage()}`;
  const before = known.get(store);
  if (before?.edition === edition && !isAnew) return before.list;
  const list = ask();
  known.set(store, { edition, list });
  list.catch(() => {
    if (known.get(store)?.list === list) known.delete(store);
  });
  return list;
}
