/** How a ticket is paid, as the operator numbers it. The names are those of the configuration, capitalised. */
export enum PaymentType {
  Vipps = 2,
  Visa = 3,
  Mastercard = 4,
  Amex = 5,
}
