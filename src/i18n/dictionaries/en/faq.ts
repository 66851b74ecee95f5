/**
 * Holds the English help texts in two shapes. The older-looking flat keys pair a question with the
 * same key plus `Answer`, while the nested entries keep both as `q` and `a`; code that reads one
 * shape can't read the other. The titles in `sections` carry their numbers inside the text, so
 * moving or inserting a section means renumbering them by hand. Several answers quote labels such
 * as "Support", "Change Language" and "Business Management", and others state terms such as cash
 * on delivery or a free month, so they have to follow when those labels or terms change.
 */
export const faq = {
  howToFindCenter: 'How do I find the right center?',
  howToFindCenterAnswer: 'Search by name or pick a category, then narrow the list by city, discount or safe payment. Reviews from other customers help you choose.',
  howToPay: 'How do I pay?',
  howToPayAnswer: 'You pay for orders in cash on delivery. For a service, you pay the center directly.',
  canCancelReservation: 'Can I cancel a reservation?',
  canCancelReservationAnswer: 'Yes. Please let the center know as early as you can, so that someone else can take your place.',
  howToContactSupport: 'How do I reach support?',
  howToContactSupportAnswer: 'Open your profile and tap "Support" to write to us on WhatsApp.',
  subtitle: 'Find quick answers about discovering and booking services on Ziruzi',
  help: 'Help • Support',
  helpText: "Can't find your answer? Visit the Help section or contact human support.",
  support: 'Support',
  profileData: {
    q: 'What does my profile store?',
    a: 'Your name, your phone number, your language and the addresses you save. Your orders and Zez Points are there too.',
  },
  profileLanguage: {
    q: 'Can I change the language of my profile?',
    a: 'Yes. Open your profile, tap "Change Language" and choose English, Arabic or Kurdish. The app keeps your choice.',
  },
  noFreeSlot: {
    q: 'What if my preferred doctor has no free slots?',
    a: 'Ask the clinic when the next one opens, or look at other doctors in the same category.',
  },
  unfinishedBooking: {
    q: "How do I continue a booking I didn't finish?",
    a: 'You agree on the time with the business itself, so simply contact it again. Save it with the heart button and you will find it quickly.',
  },
  knownNumber: {
    q: 'Can somebody open my account if they know my phone number?',
    a: 'No. They would also need your password, or the code that we send to your phone.',
  },
  spam: {
    q: 'Are there limits against spam?',
    a: 'Yes. You have to wait before you can ask for another code, and every review is checked before others see it.',
  },
  offers: {
    q: 'What can my business offer on Ziruzi?',
    a: 'Whatever customers come to you for: food and drinks, the products of your shop, or services such as a haircut, a car wash or a dental check-up.',
  },
  registrationFee: {
    q: 'Is there a fee for registering?',
    a: 'No, registering itself is free. Only the plan costs something, and it begins after the free month.',
  },
  customerOrders: {
    q: "How do I manage my customers' orders?",
    a: 'Open "Business Management" in your profile. You see each new order there, confirm or reject it, and follow it until it is delivered.',
  },
  customerChat: {
    q: 'Can I chat with my customers directly?',
    a: 'Yes, on WhatsApp. Add your number to your business, and customers can write to you from its page.',
  },
  sections: {
    general: '1) General Questions',
    signUp: '2) Sign-Up and Profile',
    booking: '3) Booking Services & Doctors',
    security: '4) Security & Privacy',
    business: '5) Business Owners',
  },
};
