export const faq = {
  howToFindCenter: 'How do I find the right center?',
  howToFindCenterAnswer: 'Search by name or pick a category, then narrow the list by city, discount or safe payment. Reviews from other customers help you choose.',
  howToPay: 'How do I pay?',
  howToPayAnswer: 'You pay for orders in cash on delivery. For a service, you pay the center directly.',
  canCancelReservation: 'Can I cancel a reservation?',
  canCancelReservationAnswer: 'Yes. Please let the center know as early as you can, so that someone else can take your place.',
  howToContactSupport: 'How do I reach support?',
  howToContactSupportAnswer: 'Open your profile and tap "Support" to write to us on WhatsApp.',
};
