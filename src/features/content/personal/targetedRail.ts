import type { CMSComponent, TargetedDeptRecommendations } from '../models/CMSComponent';
import type { CMSPage } from '../models/CMSPage';
import { ComponentType } from '../models/ComponentType';

export const RAIL_PREFIX = 'dept_rec_';

/** The engine's name for a strategy's rail. */
export const railNameOf = (strategy: string): string => RAIL_PREFIX + strategy.replace(RAIL_PREFIX, '');

/** The strategy that editors chose; nothing on components that ask for no products. */
export function targetOf(
  { departmentRecommendations }: Pick<CMSComponent, 'departmentRecommendations'>,
  isSignedIn: boolean,
): TargetedDeptRecommendations | undefined {
  const { registeredDeptRecommendations, guestDeptRecommendations } = departmentRecommendations ?? {};
  const target = isSignedIn ? registeredDeptRecommendations : guestDeptRecommendations;
  return target?.strategy ? target : undefined;
}

export const targetsOf = (page: CMSPage, isSignedIn: boolean): TargetedDeptRecommendations[] =>
  page.slots
    .flatMap(({ components }) => components)
    .filter(({ type }) => type === ComponentType.QRTTargetedUsersRecommendationComponent)
    .flatMap((component) => targetOf(component, isSignedIn) ?? []);
