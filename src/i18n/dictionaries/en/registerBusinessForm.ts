/**
 * Supplies the English texts of the business registration steps, from the business details to the
 * review notice. The steps group names each step, and a later group holds that step's own texts,
 * though some keys differ: categories pairs with selectCategories, samples with workSamples and
 * documents with docs. The enableBooking description cites steps 3 and 4 by number, which matches
 * pricing and employees in the order of steps, so reordering them means editing that sentence.
 * {name} must stay as written in the edit titles. The 48 hour wait appears in both docs and
 * completion, and again in userPanel, so change them together.
 */
export const registerBusinessForm = {
  steps: {
    placeInfo: 'Business information',
    categories: 'Your services',
    pricing: 'Service pricing',
    employees: 'Team members',
    address: 'Business address',
    samples: 'Work samples',
    gallery: 'Business gallery',
    documents: 'Upload documents',
    completion: 'All done',
  },
  rejectionNotice: {
    title: 'Registration rejected',
    description: 'Your business registration was rejected. Please review and resubmit.',
    reasonLabel: 'Rejection reason',
    cta: 'Edit and resubmit',
  },
  stepper: {
    current: 'In progress',
    completed: 'Completed',
    pending: 'Pending',
  },
  common: {
    optional: '(optional)',
    loading: 'Loading...',
    remaining: 'remaining',
    minimumReached: 'Minimum reached',
  },
  buttons: {
    previous: 'Previous step',
    next: 'Next step',
    sendAgain: 'Send again',
    add: 'Add',
    save: 'Save',
    cancel: 'Cancel',
    yes: 'Yes',
    no: 'No',
    confirm: 'Confirm',
    delete: 'Delete',
    done: 'Done',
  },
  placeInfo: {
    title: 'Enter your business details',
    toastError: 'There was an error saving your business information.',
    toastUpdated: 'Business information updated successfully',
    toastUpdateError: 'Failed to update business information',
    loginRequired: 'Please log into your account first',
    fields: {
      name: {
        label: 'Business name',
        placeholder: 'Enter your business name',
        errors: {
          required: 'Business name is required',
        },
      },
      mobile: {
        label: 'Phone number',
        placeholder: 'Example: +9647501234567',
        errors: {
          required: 'Phone number is required',
          invalid: 'Enter a valid phone number',
        },
      },
      phoneSecondary: {
        label: 'Secondary phone number',
        placeholder: 'Example: +9647501234567',
      },
      website: {
        label: 'Website',
        placeholder: 'Enter your website URL',
      },
      telegram: {
        label: 'Telegram username',
        placeholder: 'Enter Telegram username without @',
      },
      instagram: {
        label: 'Instagram username',
        placeholder: 'Enter Instagram username without @',
      },
      whatsapp: {
        label: 'WhatsApp number',
        placeholder: 'Example: +9647501234567',
        errors: {
          invalid: 'Enter a valid phone number',
        },
      },
      description: {
        label: 'Business description',
        placeholder: 'Describe your business',
        errors: {
          required: 'Description is required',
        },
      },
      enableBooking: {
        label: 'Enable booking',
        description: 'If booking is disabled, steps 3 (Service pricing) and 4 (Team members) will be skipped',
        options: {
          booking: 'Booking enabled (customers can book appointments)',
          catalog: 'Catalog only (no booking, just showcase)',
        },
      },
      menuLink: {
        label: 'Menu link',
        description: 'Add a link to your online menu (optional)',
        placeholder: 'Enter menu URL',
      },
      banner: {
        label: 'Banner',
        uploadBtn: 'Upload banner',
        changeBtn: 'Change banner',
      },
    },
  },
  selectCategories: {
    title: 'Which service categories do you offer?',
    toastLoadError: 'Error loading categories.',
    toastSaveError: 'Error saving selected services.',
    toastSaved: 'Categories saved successfully',
    toastUpdateError: 'Failed to save categories',
    toastNoneChosen: 'Please select at least one category',
    viewChildren: 'View subcategories',
    backToRoot: 'Back to main categories',
    back: 'Back',
  },
  pricing: {
    title: 'Enter accurate pricing for your services',
    toastLoadError: 'Error loading services.',
    toastSaveError: 'Error saving pricing.',
    toastValidationError: 'Please add at least one service price.',
    listTitle: 'Your service prices',
    emptyState: 'No services have been added yet.',
    skipHint: "If you don't need online booking now, you can skip this step and enable the booking system later.",
    safePaymentBadge: 'Secure payment',
    confirmDelete: {
      message: 'Are you sure you want to delete this service price?',
    },
    currency: 'IQD',
    editModal: {
      title: 'Edit price for {name}',
      save: 'Save changes',
    },
    fields: {
      category: {
        label: 'Category',
        placeholder: 'Select a category',
        errors: {
          required: 'Category is required',
        },
      },
      service: {
        label: 'Service',
        placeholder: 'Select a service',
        errors: {
          required: 'Service is required',
        },
      },
      name: {
        label: 'Service name',
        placeholder: 'Enter the service name',
        errors: {
          required: 'Service name is required',
        },
      },
      price: {
        label: 'Price',
        placeholder: 'Enter the price',
        errors: {
          required: 'Price is required',
          invalid: 'Enter a valid price',
        },
      },
      discount: {
        label: 'Discounted price',
        placeholder: 'Enter the discounted price',
        errors: {
          invalid: 'The discounted price has to be below the price',
        },
      },
      duration: {
        label: 'Duration (minutes)',
        placeholder: 'Enter the duration in minutes',
        errors: {
          required: 'Duration is required',
        },
      },
      safePayment: {
        label: 'Enable secure payment',
        description: 'Secure payment lets customers pay after the service finishes, builds trust, reduces cancellations, and protects your earnings.',
      },
    },
    duration: {
      minutes30: '30 minutes',
      minutes60: '1 hour',
      minutes90: '1 hour 30 minutes',
      minutes120: '2 hours',
    },
  },
  address: {
    title: 'Enter your business address carefully',
    toastLoadError: 'Error loading locations.',
    toastSaveError: 'Error saving address.',
    toastSaved: 'Address saved successfully',
    toastUpdateError: 'Failed to save address',
    mapInstruction: 'Select your business location on the map.',
    mapNotAvailable: 'Map is not available on web. Location coordinates will be saved.',
    useCurrentLocation: 'Use current location',
    detectingLocation: 'Detecting location...',
    fields: {
      province: {
        label: 'Province',
        placeholder: 'Select your province',
        errors: {
          required: 'Province selection is required',
        },
      },
      city: {
        label: 'City',
        placeholder: 'Select your city',
        errors: {
          required: 'City selection is required',
        },
      },
      address: {
        label: 'Address',
        placeholder: 'Enter full address',
        errors: {
          required: 'Address is required',
        },
      },
      detectedAddress: {
        label: 'Exact map address',
        placeholder: 'Move the marker or use current location',
        description: 'This address is filled automatically from the selected map point.',
      },
    },
  },
  employees: {
    title: 'Add your team members',
    listTitle: 'Your team members',
    emptyState: 'No team members have been added yet.',
    toastLoadError: 'Error loading services.',
    toastSaveError: 'Error saving team members.',
    toastValidationError: 'Please add at least one team member.',
    fields: {
      name: {
        label: 'Full name',
        placeholder: 'Enter the full name',
        errors: {
          required: 'Full name is required',
        },
      },
      services: {
        label: 'Services',
        placeholder: 'Select services for this team member',
        errors: {
          required: 'Selecting services is required',
        },
      },
    },
    confirmDelete: {
      message: 'Are you sure you want to delete this team member?',
    },
    editModal: {
      editTitle: 'Edit Employee',
      title: 'Edit team member {name}',
      save: 'Save changes',
    },
    toastDeleteError: 'Failed to delete employee',
    toastEditError: 'Failed to update employee',
  },
  workSamples: {
    title: 'Upload your work samples',
    toastSaveError: 'Error saving work samples.',
    toastAdded: 'Work sample added successfully',
    toastAddError: 'Error saving work sample',
    toastEdited: 'Work sample updated successfully',
    toastDeleted: 'Work sample deleted successfully',
    toastDone: 'Work samples completed',
    toastValidationError: 'Please upload at least one work sample.',
    listTitle: 'Uploaded work samples',
    emptyState: 'No work samples uploaded yet.',
    fields: {
      title: {
        label: 'Title',
        placeholder: 'Enter the sample title',
        errors: {
          required: 'Title is required',
        },
      },
      description: {
        label: 'Description',
        placeholder: 'Enter a short description',
        errors: {
          required: 'Description is required',
        },
      },
      image: {
        label: 'Work sample image',
        placeholder: 'Select an image',
        selectedLabel: 'Image',
        cta: 'Click to upload image',
        hint: '(Image should be vertical)',
        editHint: 'Click to replace the image',
        errors: {
          required: 'Image is required',
        },
      },
    },
    item: {
      editTitle: 'Edit Work Sample',
      modalTitle: 'Edit {name}',
      saveButton: 'Save changes',
      deleteConfirmation: 'Are you sure you want to delete this work sample?',
    },
    toastDeleteError: 'Failed to delete work sample',
    toastEditError: 'Failed to update work sample',
  },
  gallery: {
    title: 'Upload your gallery images',
    toastSaveError: 'Error saving gallery images.',
    toastAdded: 'Image added successfully',
    toastAddError: 'Error saving image',
    toastEdited: 'Gallery item updated successfully',
    toastDeleted: 'Gallery item deleted successfully',
    toastDone: 'Gallery completed',
    toastValidationError: 'Please upload at least one image.',
    listTitle: 'Uploaded images',
    emptyState: 'No images uploaded yet.',
    fields: {
      title: {
        label: 'Title',
        placeholder: 'Enter the image title',
        errors: {
          required: 'Title is required',
        },
      },
      image: {
        label: 'Gallery image',
        placeholder: 'Select an image',
        selectedLabel: 'Image',
        cta: 'Click to upload image',
        hint: '(Image should be vertical)',
        editHint: 'Click to replace the image',
        errors: {
          required: 'Image is required',
        },
      },
    },
    item: {
      editTitle: 'Edit Gallery Item',
      modalTitle: 'Edit {name}',
      saveButton: 'Save changes',
      deleteConfirmation: 'Are you sure you want to delete this image?',
    },
    toastDeleteError: 'Failed to delete image',
    toastEditError: 'Failed to update image',
  },
  docs: {
    title: 'Upload your documents',
    untouched: 'Send it again unchanged?',
    untouchedHint: "You haven't changed anything since you opened the app. Another review can take 48 hours.",
    toastSaveError: 'Error saving documents.',
    toastAdded: 'Document added successfully',
    toastSaved: 'Documents saved successfully',
    toastValidationError: 'Please upload at least one document.',
    listTitle: 'Uploaded documents',
    emptyState: 'No documents uploaded yet.',
    fields: {
      title: {
        label: 'Document title',
        placeholder: 'Enter the document title',
        errors: {
          required: 'Document title is required',
        },
      },
      file: {
        label: 'Document image',
        placeholder: 'Select a document image',
        cta: 'Click to upload image',
        hint: '(Image should be vertical)',
        editHint: 'Click to replace the image',
        errors: {
          required: 'Document image is required',
        },
      },
    },
    item: {
      editTitle: 'Edit Document',
      modalTitle: 'Edit {name}',
      saveButton: 'Save changes',
      deleteConfirmation: 'Are you sure you want to delete this document?',
    },
  },
  completion: {
    title: 'Your submission is under review',
    subtitle: 'Thank you! Our team is now reviewing your business details and documents.',
    description: "We'll notify you as soon as an administrator verifies your business. This process usually takes up to 48 hours. In the meantime, you can explore your dashboard or return to the homepage.",
    ctaDashboard: 'Go to dashboard',
  },
  editForm: {
    common: {
      toastError: 'An error occurred',
    },
  },
};
