// Long, and read by few: they load with their screen, and not with the dictionaries.

export interface FaqTexts {
  /**
   * Stands under the title at the top of the screen.
   */
  subtitle: string;
  /**
   * The title of the box that closes the page; `helpText` is its body.
   */
  help: string;
  helpText: string;
  /**
   * The label of the button that opens the support chat.
   */
  support: string;
  /** The titles of the five sections. */
  sections: [string, string, string, string, string];
  /**
   * From here on the keys are the names that `SECTIONS` uses: `readQuestion` asks for
   * `faq.profileData.q` and `faq.profileData.a`. A key renamed here has to be renamed there. The
   * order on the screen comes from `SECTIONS` too, not from this interface.
   */
  profileData: Answered;
  profileLanguage: Answered;
  /**
   * Shown between the numbered questions 10 and 11.
   */
  noFreeSlot: Answered;
  unfinishedBooking: Answered;
  knownNumber: Answered;
  spam: Answered;
  /**
   * This one and the three below follow question 15.
   */
  offers: Answered;
  registrationFee: Answered;
  customerOrders: Answered;
  customerChat: Answered;
}

/**
 * The icon is left out because it is the same in all languages; `SECTIONS` holds it.
 */
interface Answered {
  q: string;
  a: string;
}

/**
 * The type makes a forgotten or misspelt key a compile error. Several answers describe how the app
 * behaves, such as its three languages or the free month, so they need to change together with it.
 */
export const en: FaqTexts = {
  subtitle: 'Find quick answers about discovering and booking services on Ziruzi',
  help: 'Help • Support',
  helpText: "Can't find your answer? Visit the Help section or contact human support.",
  support: 'Support',
  sections: [
    '1) General Questions',
    '2) Sign-Up and Profile',
    '3) Booking Services & Doctors',
    '4) Security & Privacy',
    '5) Business Owners',
  ],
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
};
