export interface DeletionStatus {
  mayDelete: boolean;
  isUnderWay: boolean;
}
