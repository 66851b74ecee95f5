export const registerBusinessForm = {
  steps: {
    placeInfo: 'زانیاریی بزنس',
    categories: 'خزمەتگوزارییەکانت',
    pricing: 'نرخی خزمەتگوزارییەکان',
    employees: 'کارمەندەکان',
    address: 'ناونیشانی بزنس',
    samples: 'نموونەکانی کار',
    gallery: 'گەلەریی بزنس',
    documents: 'بارکردنی بەڵگەنامەکان',
    completion: 'هەموو شتێک تەواوە',
  },
  rejectionNotice: {
    title: 'تۆمارکردن ڕەتکرایەوە',
    description: 'تۆمارکردنی بزنسەکەت ڕەتکرایەوە. تکایە پێیدا بچۆرەوە و دووبارە بینێرە.',
    reasonLabel: 'هۆکاری ڕەتکردنەوە',
    cta: 'دەستکاری و ناردنەوە',
  },
  stepper: {
    current: 'هەنگاوی ئێستا',
    completed: 'تەواو بووە',
    pending: 'ماوە',
  },
  common: {
    optional: '(ئارەزوومەندانە)',
    loading: 'بار دەکرێت...',
    remaining: 'ماوە',
    minimumReached: 'گەیشتیتە کەمترین ژمارە',
  },
  buttons: {
    previous: 'هەنگاوی پێشوو',
    next: 'هەنگاوی دواتر',
    sendAgain: 'دووبارە ناردن',
    add: 'زیادکردن',
    save: 'پاشەکەوتکردن',
    cancel: 'هەڵوەشاندنەوە',
    yes: 'بەڵێ',
    no: 'نەخێر',
    confirm: 'دڵنیاکردنەوە',
    delete: 'سڕینەوە',
    done: 'تەواو',
  },
  placeInfo: {
    title: 'زانیارییەکانی بزنسەکەت بنووسە',
    toastError: 'نەتوانرا زانیارییەکانی بزنسەکەت پاشەکەوت بکرێن.',
    toastUpdated: 'زانیارییەکانی بزنسەکە نوێ کرانەوە',
    toastUpdateError: 'نەتوانرا زانیارییەکانی بزنسەکە نوێ بکرێنەوە',
    loginRequired: 'تکایە سەرەتا بچۆ ژوورەوە',
    fields: {
      name: {
        label: 'ناوی بزنس',
        placeholder: 'ناوی بزنسەکەت بنووسە',
        errors: {
          required: 'ناوی بزنس پێویستە',
        },
      },
      mobile: {
        label: 'ژمارەی مۆبایل',
        placeholder: 'نموونە: \u200E+9647501234567',
        errors: {
          required: 'ژمارەی مۆبایل پێویستە',
          invalid: 'ژمارەیەکی مۆبایلی دروست بنووسە',
        },
      },
      phoneSecondary: {
        label: 'ژمارەی مۆبایلی دووەم',
        placeholder: 'نموونە: \u200E+9647501234567',
      },
      website: {
        label: 'ماڵپەڕ',
        placeholder: 'لینکی ماڵپەڕەکەت بنووسە',
      },
      telegram: {
        label: 'ناوی بەکارهێنەر لە Telegram',
        placeholder: 'ناوی بەکارهێنەری Telegram بەبێ @ بنووسە',
      },
      instagram: {
        label: 'ناوی بەکارهێنەر لە Instagram',
        placeholder: 'ناوی بەکارهێنەری Instagram بەبێ @ بنووسە',
      },
      whatsapp: {
        label: 'ژمارەی WhatsApp',
        placeholder: 'نموونە: \u200E+9647501234567',
        errors: {
          invalid: 'ژمارەیەکی مۆبایلی دروست بنووسە',
        },
      },
      description: {
        label: 'وەسفی بزنس',
        placeholder: 'باسی بزنسەکەت بکە',
        errors: {
          required: 'وەسف پێویستە',
        },
      },
      enableBooking: {
        label: 'چالاککردنی حجز',
        description: 'ئەگەر حجز ناچالاک بێت، هەنگاوی 3 (نرخی خزمەتگوزارییەکان) و هەنگاوی 4 (کارمەندەکان) تێدەپەڕێنرێن',
        options: {
          booking: 'حجز چالاکە (کڕیاران دەتوانن نۆرە بگرن)',
          catalog: 'تەنها کەتەلۆگ (بۆ پیشاندان، بەبێ حجز)',
        },
      },
      menuLink: {
        label: 'لینکی مێنیو',
        description: 'لینکی مێنیوی ئۆنلاینەکەت زیاد بکە (ئارەزوومەندانە)',
        placeholder: 'لینکی مێنیو بنووسە',
      },
      banner: {
        label: 'بانەر',
        uploadBtn: 'بارکردنی بانەر',
        changeBtn: 'گۆڕینی بانەر',
      },
    },
  },
  selectCategories: {
    title: 'لە کام هاوپۆلەکاندا خزمەتگوزاری پێشکەش دەکەیت؟',
    toastLoadError: 'نەتوانرا هاوپۆلەکان بار بکرێن.',
    toastSaveError: 'نەتوانرا خزمەتگوزارییە هەڵبژێردراوەکان پاشەکەوت بکرێن.',
    toastSaved: 'هاوپۆلەکان پاشەکەوت کران',
    toastUpdateError: 'نەتوانرا هاوپۆلەکان پاشەکەوت بکرێن',
    toastNoneChosen: 'تکایە لانیکەم یەک هاوپۆل هەڵبژێرە',
    viewChildren: 'هاوپۆلە لاوەکییەکان',
    backToRoot: 'گەڕانەوە بۆ هاوپۆلە سەرەکییەکان',
    back: 'گەڕانەوە',
  },
  pricing: {
    title: 'نرخی خزمەتگوزارییەکانت بە وردی بنووسە',
    toastLoadError: 'نەتوانرا خزمەتگوزارییەکان بار بکرێن.',
    toastSaveError: 'نەتوانرا نرخەکان پاشەکەوت بکرێن.',
    toastValidationError: 'تکایە لانیکەم نرخی یەک خزمەتگوزاری زیاد بکە.',
    listTitle: 'نرخی خزمەتگوزارییەکانت',
    emptyState: 'هێشتا هیچ خزمەتگوزارییەک زیاد نەکراوە.',
    skipHint: 'ئەگەر ئێستا پێویستت بە حجزی ئۆنلاین نییە، دەتوانیت ئەم هەنگاوە تێپەڕێنیت و دواتر سیستەمی حجز چالاک بکەیت.',
    safePaymentBadge: 'پارەدانی پارێزراو',
    confirmDelete: {
      message: 'دڵنیایت لە سڕینەوەی نرخی ئەم خزمەتگوزارییە؟',
    },
    currency: 'IQD',
    editModal: {
      title: 'دەستکاریی نرخی {name}',
      save: 'پاشەکەوتکردن',
    },
    fields: {
      category: {
        label: 'هاوپۆل',
        placeholder: 'هاوپۆلێک هەڵبژێرە',
        errors: {
          required: 'هاوپۆل پێویستە',
        },
      },
      service: {
        label: 'خزمەتگوزاری',
        placeholder: 'خزمەتگوزارییەک هەڵبژێرە',
        errors: {
          required: 'خزمەتگوزاری پێویستە',
        },
      },
      name: {
        label: 'ناوی خزمەتگوزاری',
        placeholder: 'ناوی خزمەتگوزارییەکە بنووسە',
        errors: {
          required: 'ناوی خزمەتگوزاری پێویستە',
        },
      },
      price: {
        label: 'نرخ',
        placeholder: 'نرخەکە بنووسە',
        errors: {
          required: 'نرخ پێویستە',
          invalid: 'نرخێکی دروست بنووسە',
        },
      },
      discount: {
        label: 'نرخی دوای داشکاندن',
        placeholder: 'نرخی دوای داشکاندن بنووسە',
        errors: {
          invalid: 'نرخی دوای داشکاندن دەبێت لە نرخەکە کەمتر بێت',
        },
      },
      duration: {
        label: 'ماوە (بە خولەک)',
        placeholder: 'ماوەکە بە خولەک بنووسە',
        errors: {
          required: 'ماوە پێویستە',
        },
      },
      safePayment: {
        label: 'چالاککردنی پارەدانی پارێزراو',
        description: 'بە پارەدانی پارێزراو، کڕیاران دوای تەواوبوونی خزمەتگوزارییەکە پارە دەدەن. متمانەیان زیاتر دەبێت، هەڵوەشاندنەوە کەمتر دەبێتەوە و داهاتەکەت پارێزراو دەبێت.',
      },
    },
    duration: {
      minutes30: '30 خولەک',
      minutes60: '1 کاتژمێر',
      minutes90: '1 کاتژمێر و 30 خولەک',
      minutes120: '2 کاتژمێر',
    },
  },
  address: {
    title: 'ناونیشانی بزنسەکەت بە وردی بنووسە',
    toastLoadError: 'نەتوانرا پارێزگا و شارەکان بار بکرێن.',
    toastSaveError: 'نەتوانرا ناونیشانەکە پاشەکەوت بکرێت.',
    toastSaved: 'ناونیشانەکە پاشەکەوت کرا',
    toastUpdateError: 'نەتوانرا ناونیشانەکە پاشەکەوت بکرێت',
    mapInstruction: 'شوێنی بزنسەکەت لەسەر نەخشەکە دیاری بکە.',
    mapNotAvailable: 'نەخشە لە وێبدا بەردەست نییە. پۆتانەکانی شوێنەکە پاشەکەوت دەکرێن.',
    useCurrentLocation: 'بەکارهێنانی شوێنی ئێستام',
    detectingLocation: 'شوێنەکەت دیاری دەکرێت...',
    fields: {
      province: {
        label: 'پارێزگا',
        placeholder: 'پارێزگاکەت هەڵبژێرە',
        errors: {
          required: 'هەڵبژاردنی پارێزگا پێویستە',
        },
      },
      city: {
        label: 'شار',
        placeholder: 'شارەکەت هەڵبژێرە',
        errors: {
          required: 'هەڵبژاردنی شار پێویستە',
        },
      },
      address: {
        label: 'ناونیشان',
        placeholder: 'ناونیشانی تەواو بنووسە',
        errors: {
          required: 'ناونیشان پێویستە',
        },
      },
      detectedAddress: {
        label: 'ناونیشانی وردی سەر نەخشە',
        placeholder: 'نیشانەکە بجووڵێنە یان شوێنی ئێستات بەکاربهێنە',
        description: 'ئەم ناونیشانە بەپێی ئەو خاڵەی لەسەر نەخشە دیاریت کردووە، خۆکارانە پڕ دەکرێتەوە.',
      },
    },
  },
  employees: {
    title: 'کارمەندەکانت زیاد بکە',
    listTitle: 'کارمەندەکانت',
    emptyState: 'هێشتا هیچ کارمەندێک زیاد نەکراوە.',
    toastLoadError: 'نەتوانرا خزمەتگوزارییەکان بار بکرێن.',
    toastSaveError: 'نەتوانرا کارمەندەکان پاشەکەوت بکرێن.',
    toastValidationError: 'تکایە لانیکەم یەک کارمەند زیاد بکە.',
    fields: {
      name: {
        label: 'ناوی تەواو',
        placeholder: 'ناوی تەواو بنووسە',
        errors: {
          required: 'ناوی تەواو پێویستە',
        },
      },
      services: {
        label: 'خزمەتگوزارییەکان',
        placeholder: 'خزمەتگوزارییەکانی ئەم کارمەندە هەڵبژێرە',
        errors: {
          required: 'هەڵبژاردنی خزمەتگوزاری پێویستە',
        },
      },
    },
    confirmDelete: {
      message: 'دڵنیایت لە سڕینەوەی ئەم کارمەندە؟',
    },
    editModal: {
      editTitle: 'دەستکاریی کارمەند',
      title: 'دەستکاریی زانیارییەکانی {name}',
      save: 'پاشەکەوتکردن',
    },
    toastDeleteError: 'نەتوانرا کارمەندەکە بسڕدرێتەوە',
    toastEditError: 'نەتوانرا زانیارییەکانی کارمەندەکە نوێ بکرێنەوە',
  },
  workSamples: {
    title: 'نموونەکانی کارەکەت بار بکە',
    toastSaveError: 'نەتوانرا نموونەکانی کار پاشەکەوت بکرێن.',
    toastAdded: 'نموونەکە زیاد کرا',
    toastAddError: 'نەتوانرا نموونەکە پاشەکەوت بکرێت',
    toastEdited: 'نموونەکە نوێ کرایەوە',
    toastDeleted: 'نموونەکە سڕایەوە',
    toastDone: 'نموونەکانی کار تەواو بوون',
    toastValidationError: 'تکایە لانیکەم یەک نموونەی کار بار بکە.',
    listTitle: 'نموونە بارکراوەکان',
    emptyState: 'هێشتا هیچ نموونەیەکی کار بار نەکراوە.',
    fields: {
      title: {
        label: 'سەردێڕ',
        placeholder: 'سەردێڕی نموونەکە بنووسە',
        errors: {
          required: 'سەردێڕ پێویستە',
        },
      },
      description: {
        label: 'وەسف',
        placeholder: 'وەسفێکی کورت بنووسە',
        errors: {
          required: 'وەسف پێویستە',
        },
      },
      image: {
        label: 'وێنەی نموونەی کار',
        placeholder: 'وێنەیەک هەڵبژێرە',
        selectedLabel: 'وێنە',
        cta: 'بۆ بارکردنی وێنە لێرە دابگرە',
        hint: '(وێنەکە دەبێت ستوونی بێت)',
        editHint: 'بۆ گۆڕینی وێنەکە لێرە دابگرە',
        errors: {
          required: 'وێنە پێویستە',
        },
      },
    },
    item: {
      editTitle: 'دەستکاریی نموونە',
      modalTitle: 'دەستکاریی {name}',
      saveButton: 'پاشەکەوتکردن',
      deleteConfirmation: 'دڵنیایت لە سڕینەوەی ئەم نموونەیە؟',
    },
    toastDeleteError: 'نەتوانرا نموونەکە بسڕدرێتەوە',
    toastEditError: 'نەتوانرا نموونەکە نوێ بکرێتەوە',
  },
  gallery: {
    title: 'وێنەکانی گەلەرییەکەت بار بکە',
    toastSaveError: 'نەتوانرا وێنەکانی گەلەری پاشەکەوت بکرێن.',
    toastAdded: 'وێنەکە زیاد کرا',
    toastAddError: 'نەتوانرا وێنەکە پاشەکەوت بکرێت',
    toastEdited: 'وێنەکە نوێ کرایەوە',
    toastDeleted: 'وێنەکە سڕایەوە',
    toastDone: 'گەلەرییەکە تەواو بوو',
    toastValidationError: 'تکایە لانیکەم یەک وێنە بار بکە.',
    listTitle: 'وێنە بارکراوەکان',
    emptyState: 'هێشتا هیچ وێنەیەک بار نەکراوە.',
    fields: {
      title: {
        label: 'سەردێڕ',
        placeholder: 'سەردێڕی وێنەکە بنووسە',
        errors: {
          required: 'سەردێڕ پێویستە',
        },
      },
      image: {
        label: 'وێنەی گەلەری',
        placeholder: 'وێنەیەک هەڵبژێرە',
        selectedLabel: 'وێنە',
        cta: 'بۆ بارکردنی وێنە لێرە دابگرە',
        hint: '(وێنەکە دەبێت ستوونی بێت)',
        editHint: 'بۆ گۆڕینی وێنەکە لێرە دابگرە',
        errors: {
          required: 'وێنە پێویستە',
        },
      },
    },
    item: {
      editTitle: 'دەستکاریی وێنە',
      modalTitle: 'دەستکاریی {name}',
      saveButton: 'پاشەکەوتکردن',
      deleteConfirmation: 'دڵنیایت لە سڕینەوەی ئەم وێنەیە؟',
    },
    toastDeleteError: 'نەتوانرا وێنەکە بسڕدرێتەوە',
    toastEditError: 'نەتوانرا وێنەکە نوێ بکرێتەوە',
  },
  docs: {
    title: 'بەڵگەنامەکانت بار بکە',
    untouched: 'بەبێ گۆڕانکاری دووبارە بنێردرێت؟',
    untouchedHint: 'لەوەتەی ئەپەکەت کردووەتەوە هیچت نەگۆڕیوە. پێداچوونەوەی نوێ لەوانەیە 48 کاتژمێر بخایەنێت.',
    toastSaveError: 'نەتوانرا بەڵگەنامەکان پاشەکەوت بکرێن.',
    toastAdded: 'بەڵگەنامەکە زیاد کرا',
    toastSaved: 'بەڵگەنامەکان پاشەکەوت کران',
    toastValidationError: 'تکایە لانیکەم یەک بەڵگەنامە بار بکە.',
    listTitle: 'بەڵگەنامە بارکراوەکان',
    emptyState: 'هێشتا هیچ بەڵگەنامەیەک بار نەکراوە.',
    fields: {
      title: {
        label: 'ناوی بەڵگەنامە',
        placeholder: 'ناوی بەڵگەنامەکە بنووسە',
        errors: {
          required: 'ناوی بەڵگەنامە پێویستە',
        },
      },
      file: {
        label: 'وێنەی بەڵگەنامە',
        placeholder: 'وێنەی بەڵگەنامەکە هەڵبژێرە',
        cta: 'بۆ بارکردنی وێنە لێرە دابگرە',
        hint: '(وێنەکە دەبێت ستوونی بێت)',
        editHint: 'بۆ گۆڕینی وێنەکە لێرە دابگرە',
        errors: {
          required: 'وێنەی بەڵگەنامە پێویستە',
        },
      },
    },
    item: {
      editTitle: 'دەستکاریی بەڵگەنامە',
      modalTitle: 'دەستکاریی {name}',
      saveButton: 'پاشەکەوتکردن',
      deleteConfirmation: 'دڵنیایت لە سڕینەوەی ئەم بەڵگەنامەیە؟',
    },
  },
  completion: {
    title: 'بزنسەکەت لەژێر پێداچوونەوەدایە',
    subtitle: 'سوپاس بۆ زانیارییەکان. تیمەکەمان ئێستا زانیاری و بەڵگەنامەکانی بزنسەکەت دەپشکنێت.',
    description: 'هەر کە بەڕێوەبەرێک بزنسەکەتی پشتڕاست کردەوە، ئاگادارت دەکەینەوە. ئەمە بەزۆری تا 48 کاتژمێر دەخایەنێت. لەم ماوەیەدا دەتوانیت سەیری داشبۆردەکەت بکەیت یان بگەڕێیتەوە بۆ پەڕەی سەرەکی.',
    ctaDashboard: 'چوون بۆ داشبۆرد',
  },
  editForm: {
    common: {
      toastError: 'هەڵەیەک ڕوویدا',
    },
  },
};
