/** The share of a ticket's price that goes to the state. */
export const VAT_PERCENT = 12;
