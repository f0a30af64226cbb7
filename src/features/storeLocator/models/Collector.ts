/** Who collects an order, as the contact form hands it over. */
export interface Collector {
  customerName: string;
  /** Without the dialling code. */
  mobileNumber: string;
  email: string;
}
