import { lazyScreen } from '@/core/navigation/lazy';

// Several screens open these forms, which are larger than the screens. Both are one piece of code.
export const AddressForm = lazyScreen(async () => ({
  default: (await import('./loadedForms')).AddressForm,
}));
export const CheckoutAddressForm = lazyScreen(async () => ({
  default: (await import('./loadedForms')).CheckoutAddressForm,
}));
