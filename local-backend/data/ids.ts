/** The sample people whom other sample records mention. */
export const SILVER_CUSTOMER = 2;
export const GOLD_CUSTOMER = 3;
export const OWNER = 4;
export const DRIVER = 5;
