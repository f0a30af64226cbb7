export interface Collector {
  customerName: string;
  /** The number without its dialling code. */
  mobileNumber: string;
  email: string;
}
