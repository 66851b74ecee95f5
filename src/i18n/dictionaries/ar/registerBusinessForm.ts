export const registerBusinessForm = {
  steps: {
    placeInfo: 'معلومات النشاط التجاري',
    categories: 'خدماتك',
    pricing: 'أسعار الخدمات',
    employees: 'الموظفون',
    address: 'عنوان النشاط التجاري',
    samples: 'نماذج الأعمال',
    gallery: 'معرض الصور',
    documents: 'رفع المستندات',
    completion: 'اكتملت الخطوات',
  },
  rejectionNotice: {
    title: 'تم رفض التسجيل',
    description: 'تم رفض تسجيل نشاطك التجاري. راجع معلوماته ثم أعد إرسالها.',
    reasonLabel: 'سبب الرفض',
    cta: 'تعديل وإعادة الإرسال',
  },
  stepper: {
    current: 'الخطوة الحالية',
    completed: 'مكتملة',
    pending: 'قادمة',
  },
  common: {
    optional: '(اختياري)',
    loading: 'جارٍ التحميل...',
    remaining: 'متبقية',
    minimumReached: 'اكتمل الحد الأدنى',
  },
  buttons: {
    previous: 'الخطوة السابقة',
    next: 'الخطوة التالية',
    sendAgain: 'إرسال من جديد',
    add: 'إضافة',
    save: 'حفظ',
    cancel: 'إلغاء',
    yes: 'نعم',
    no: 'لا',
    confirm: 'تأكيد',
    delete: 'حذف',
    done: 'تم',
  },
  placeInfo: {
    title: 'أدخل معلومات نشاطك التجاري',
    toastError: 'تعذّر حفظ معلومات نشاطك التجاري.',
    toastUpdated: 'تم تحديث معلومات النشاط التجاري',
    toastUpdateError: 'تعذّر تحديث معلومات النشاط التجاري',
    loginRequired: 'سجّل الدخول إلى حسابك أولاً',
    fields: {
      name: {
        label: 'اسم النشاط التجاري',
        placeholder: 'أدخل اسم نشاطك التجاري',
        errors: {
          required: 'اسم النشاط التجاري مطلوب',
        },
      },
      mobile: {
        label: 'رقم الهاتف',
        placeholder: 'مثال: \u200E+9647501234567',
        errors: {
          required: 'رقم الهاتف مطلوب',
          invalid: 'أدخل رقم هاتف صحيحاً',
        },
      },
      phoneSecondary: {
        label: 'رقم هاتف إضافي',
        placeholder: 'مثال: \u200E+9647501234567',
      },
      website: {
        label: 'الموقع الإلكتروني',
        placeholder: 'أدخل رابط موقعك الإلكتروني',
      },
      telegram: {
        label: 'اسم المستخدم في Telegram',
        placeholder: 'أدخل اسم المستخدم في Telegram بدون @',
      },
      instagram: {
        label: 'اسم المستخدم في Instagram',
        placeholder: 'أدخل اسم المستخدم في Instagram بدون @',
      },
      whatsapp: {
        label: 'رقم WhatsApp',
        placeholder: 'مثال: \u200E+9647501234567',
        errors: {
          invalid: 'أدخل رقم هاتف صحيحاً',
        },
      },
      description: {
        label: 'وصف النشاط التجاري',
        placeholder: 'اكتب وصفاً لنشاطك التجاري',
        errors: {
          required: 'الوصف مطلوب',
        },
      },
      enableBooking: {
        label: 'تفعيل الحجز',
        description: 'إذا أوقفت الحجز، نتخطى الخطوتين 3 (أسعار الخدمات) و4 (الموظفون)',
        options: {
          booking: 'الحجز مفعّل (يمكن للزبائن حجز المواعيد)',
          catalog: 'كتالوج فقط (للعرض بدون حجز)',
        },
      },
      menuLink: {
        label: 'رابط المنيو',
        description: 'أضف رابط المنيو على الإنترنت (اختياري)',
        placeholder: 'أدخل رابط المنيو',
      },
      banner: {
        label: 'صورة الغلاف',
        uploadBtn: 'رفع صورة الغلاف',
        changeBtn: 'تغيير صورة الغلاف',
      },
    },
  },
  selectCategories: {
    title: 'ما فئات الخدمات التي تقدمها؟',
    toastLoadError: 'تعذّر تحميل الفئات.',
    toastSaveError: 'تعذّر حفظ الخدمات المختارة.',
    toastSaved: 'تم حفظ الفئات',
    toastUpdateError: 'تعذّر حفظ الفئات',
    toastNoneChosen: 'اختر فئة واحدة على الأقل',
    viewChildren: 'عرض الفئات الفرعية',
    backToRoot: 'رجوع إلى الفئات الرئيسية',
    back: 'رجوع',
  },
  pricing: {
    title: 'أدخل أسعار خدماتك بدقة',
    toastLoadError: 'تعذّر تحميل الخدمات.',
    toastSaveError: 'تعذّر حفظ الأسعار.',
    toastValidationError: 'أضف سعر خدمة واحدة على الأقل.',
    listTitle: 'أسعار خدماتك',
    emptyState: 'لم تُضف أي خدمة بعد.',
    skipHint: 'إذا لم تكن بحاجة إلى الحجز عبر الإنترنت الآن، يمكنك تخطي هذه الخطوة وتفعيل نظام الحجز لاحقاً.',
    safePaymentBadge: 'دفع آمن',
    confirmDelete: {
      message: 'هل تريد حذف سعر هذه الخدمة؟',
    },
    currency: 'IQD',
    editModal: {
      title: 'تعديل سعر {name}',
      save: 'حفظ التغييرات',
    },
    fields: {
      category: {
        label: 'الفئة',
        placeholder: 'اختر فئة',
        errors: {
          required: 'الفئة مطلوبة',
        },
      },
      service: {
        label: 'الخدمة',
        placeholder: 'اختر خدمة',
        errors: {
          required: 'الخدمة مطلوبة',
        },
      },
      name: {
        label: 'اسم الخدمة',
        placeholder: 'أدخل اسم الخدمة',
        errors: {
          required: 'اسم الخدمة مطلوب',
        },
      },
      price: {
        label: 'السعر',
        placeholder: 'أدخل السعر',
        errors: {
          required: 'السعر مطلوب',
          invalid: 'أدخل سعراً صحيحاً',
        },
      },
      discount: {
        label: 'السعر بعد التخفيض',
        placeholder: 'أدخل السعر بعد التخفيض',
        errors: {
          invalid: 'يجب أن يكون السعر بعد التخفيض أقل من السعر',
        },
      },
      duration: {
        label: 'المدة (بالدقائق)',
        placeholder: 'أدخل المدة بالدقائق',
        errors: {
          required: 'المدة مطلوبة',
        },
      },
      safePayment: {
        label: 'تفعيل الدفع الآمن',
        description: 'مع الدفع الآمن يدفع الزبائن بعد انتهاء الخدمة، فتزداد ثقتهم، وتقل الإلغاءات، ويبقى دخلك محمياً.',
      },
    },
    duration: {
      minutes30: '30 دقيقة',
      minutes60: 'ساعة واحدة',
      minutes90: 'ساعة و30 دقيقة',
      minutes120: 'ساعتان',
    },
  },
  address: {
    title: 'أدخل عنوان نشاطك التجاري بدقة',
    toastLoadError: 'تعذّر تحميل المحافظات والمدن.',
    toastSaveError: 'تعذّر حفظ العنوان.',
    toastSaved: 'تم حفظ العنوان',
    toastUpdateError: 'تعذّر حفظ العنوان',
    mapInstruction: 'حدّد موقع نشاطك التجاري على الخريطة.',
    mapNotAvailable: 'الخريطة غير متوفرة على الويب. سيتم حفظ إحداثيات الموقع.',
    useCurrentLocation: 'استخدام موقعي الحالي',
    detectingLocation: 'جارٍ تحديد الموقع...',
    fields: {
      province: {
        label: 'المحافظة',
        placeholder: 'اختر محافظتك',
        errors: {
          required: 'اختيار المحافظة مطلوب',
        },
      },
      city: {
        label: 'المدينة',
        placeholder: 'اختر مدينتك',
        errors: {
          required: 'اختيار المدينة مطلوب',
        },
      },
      address: {
        label: 'العنوان',
        placeholder: 'أدخل العنوان الكامل',
        errors: {
          required: 'العنوان مطلوب',
        },
      },
      detectedAddress: {
        label: 'العنوان الدقيق على الخريطة',
        placeholder: 'حرّك العلامة أو استخدم موقعك الحالي',
        description: 'يُملأ هذا العنوان تلقائياً حسب النقطة المحددة على الخريطة.',
      },
    },
  },
  employees: {
    title: 'أضف موظفيك',
    listTitle: 'موظفوك',
    emptyState: 'لم تُضف أي موظف بعد.',
    toastLoadError: 'تعذّر تحميل الخدمات.',
    toastSaveError: 'تعذّر حفظ الموظفين.',
    toastValidationError: 'أضف موظفاً واحداً على الأقل.',
    fields: {
      name: {
        label: 'الاسم الكامل',
        placeholder: 'أدخل الاسم الكامل',
        errors: {
          required: 'الاسم الكامل مطلوب',
        },
      },
      services: {
        label: 'الخدمات',
        placeholder: 'اختر خدمات هذا الموظف',
        errors: {
          required: 'اختيار الخدمات مطلوب',
        },
      },
    },
    confirmDelete: {
      message: 'هل تريد حذف هذا الموظف؟',
    },
    editModal: {
      editTitle: 'تعديل معلومات الموظف',
      title: 'تعديل معلومات الموظف {name}',
      save: 'حفظ التغييرات',
    },
    toastDeleteError: 'تعذّر حذف الموظف',
    toastEditError: 'تعذّر تحديث معلومات الموظف',
  },
  workSamples: {
    title: 'ارفع نماذج أعمالك',
    toastSaveError: 'تعذّر حفظ نماذج الأعمال.',
    toastAdded: 'تمت إضافة نموذج العمل',
    toastAddError: 'تعذّر حفظ نموذج العمل',
    toastEdited: 'تم تحديث نموذج العمل',
    toastDeleted: 'تم حذف نموذج العمل',
    toastDone: 'اكتملت نماذج الأعمال',
    toastValidationError: 'ارفع نموذج عمل واحداً على الأقل.',
    listTitle: 'نماذج الأعمال المرفوعة',
    emptyState: 'لم تُرفع أي نماذج أعمال بعد.',
    fields: {
      title: {
        label: 'عنوان النموذج',
        placeholder: 'أدخل عنوان النموذج',
        errors: {
          required: 'عنوان النموذج مطلوب',
        },
      },
      description: {
        label: 'الوصف',
        placeholder: 'أدخل وصفاً قصيراً',
        errors: {
          required: 'الوصف مطلوب',
        },
      },
      image: {
        label: 'صورة نموذج العمل',
        placeholder: 'اختر صورة',
        selectedLabel: 'صورة',
        cta: 'اضغط لرفع صورة',
        hint: '(يجب أن تكون الصورة عمودية)',
        editHint: 'اضغط لتغيير الصورة',
        errors: {
          required: 'الصورة مطلوبة',
        },
      },
    },
    item: {
      editTitle: 'تعديل نموذج العمل',
      modalTitle: 'تعديل {name}',
      saveButton: 'حفظ التغييرات',
      deleteConfirmation: 'هل تريد حذف نموذج العمل هذا؟',
    },
    toastDeleteError: 'تعذّر حذف نموذج العمل',
    toastEditError: 'تعذّر تحديث نموذج العمل',
  },
  gallery: {
    title: 'ارفع صور نشاطك التجاري',
    toastSaveError: 'تعذّر حفظ صور المعرض.',
    toastAdded: 'تمت إضافة الصورة',
    toastAddError: 'تعذّر حفظ الصورة',
    toastEdited: 'تم تحديث الصورة',
    toastDeleted: 'تم حذف الصورة',
    toastDone: 'اكتمل معرض الصور',
    toastValidationError: 'ارفع صورة واحدة على الأقل.',
    listTitle: 'الصور المرفوعة',
    emptyState: 'لم تُرفع أي صور بعد.',
    fields: {
      title: {
        label: 'عنوان الصورة',
        placeholder: 'أدخل عنوان الصورة',
        errors: {
          required: 'عنوان الصورة مطلوب',
        },
      },
      image: {
        label: 'صورة المعرض',
        placeholder: 'اختر صورة',
        selectedLabel: 'صورة',
        cta: 'اضغط لرفع صورة',
        hint: '(يجب أن تكون الصورة عمودية)',
        editHint: 'اضغط لتغيير الصورة',
        errors: {
          required: 'الصورة مطلوبة',
        },
      },
    },
    item: {
      editTitle: 'تعديل الصورة',
      modalTitle: 'تعديل {name}',
      saveButton: 'حفظ التغييرات',
      deleteConfirmation: 'هل تريد حذف هذه الصورة؟',
    },
    toastDeleteError: 'تعذّر حذف الصورة',
    toastEditError: 'تعذّر تحديث الصورة',
  },
  docs: {
    title: 'ارفع مستنداتك',
    untouched: 'هل ترسله من جديد دون تغيير؟',
    untouchedHint: 'لم تغيّر شيئاً منذ فتحت التطبيق. قد تستغرق المراجعة الجديدة 48 ساعة.',
    toastSaveError: 'تعذّر حفظ المستندات.',
    toastAdded: 'تمت إضافة المستند',
    toastSaved: 'تم حفظ المستندات',
    toastValidationError: 'ارفع مستنداً واحداً على الأقل.',
    listTitle: 'المستندات المرفوعة',
    emptyState: 'لم تُرفع أي مستندات بعد.',
    fields: {
      title: {
        label: 'عنوان المستند',
        placeholder: 'أدخل عنوان المستند',
        errors: {
          required: 'عنوان المستند مطلوب',
        },
      },
      file: {
        label: 'صورة المستند',
        placeholder: 'اختر صورة المستند',
        cta: 'اضغط لرفع صورة',
        hint: '(يجب أن تكون الصورة عمودية)',
        editHint: 'اضغط لتغيير الصورة',
        errors: {
          required: 'صورة المستند مطلوبة',
        },
      },
    },
    item: {
      editTitle: 'تعديل المستند',
      modalTitle: 'تعديل {name}',
      saveButton: 'حفظ التغييرات',
      deleteConfirmation: 'هل تريد حذف هذا المستند؟',
    },
  },
  completion: {
    title: 'نشاطك التجاري قيد المراجعة',
    subtitle: 'شكراً لك! يراجع فريقنا الآن معلومات نشاطك التجاري ومستنداته.',
    description: 'سنرسل لك إشعاراً حالما توافق الإدارة على نشاطك التجاري. يستغرق ذلك عادةً مدة تصل إلى 48 ساعة. في هذه الأثناء، يمكنك تصفّح لوحة التحكم أو الرجوع إلى الصفحة الرئيسية.',
    ctaDashboard: 'فتح لوحة التحكم',
  },
  editForm: {
    common: {
      toastError: 'حدث خطأ ما',
    },
  },
};
