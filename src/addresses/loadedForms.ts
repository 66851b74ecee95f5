export { AddressForm } from './AddressForm';
export { CheckoutAddressForm } from './CheckoutAddressForm';
