/** Sample people of the local backend, by their phone numbers. */
export const NEWCOMER = '+9647500000001';
export const SILVER_CUSTOMER = '+9647500000002';
export const GOLD_CUSTOMER = '+9647500000003';
export const OWNER = '+9647500000004';
export const DRIVER = '+9647500000005';
