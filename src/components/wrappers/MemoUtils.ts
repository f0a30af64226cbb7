/** For `memo`: a component that keeps its first look whatever its properties become. */
export const areEqual = (): boolean => true;
