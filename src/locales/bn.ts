/*
 * Holds the Bengali texts of the app as one nested object, grouped by feature and then by screen,
 * list, menu or prompt. Code reaches a text by its path of keys joined with dots, so
 * `settings.security.title` is the heading of the security screen. Names in double braces are gaps
 * that the caller fills with values. The English catalogue is imported only as a type: it sets the
 * shape that this object is checked against, and the import leaves nothing behind at run time.
 */
import type { Catalogue } from "./en"

/**
 * Keys and the names inside double braces are part of the code and stay untranslated; only the
 * words around them and their order may change. `storageUsage` passes `used`, `max` and
 * `percentage`, and the text here puts `max` first: 1.5 GiB of 10 GiB reads "10 GiB-এর মধ্যে 1.5
 * GiB ব্যবহৃত (15.00%)". A case ending after a gap is joined with a hyphen, as in "{{email}}-এর".
 * Keys such as "2fa" need their quotes because an identifier cannot start with a digit. In the
 * pairs ending in `_one` and `_other`, only the second text has a `{{count}}`.
 */
const bn = {
  copiedToClipboard: "ক্লিপবোর্ডে কপি করা হয়েছে",
  loading: "লোড হচ্ছে",
  localAuthentication: {
    cancelLabel: "বাতিল করুন",
    promptMessage: "চালিয়ে যেতে পরিচয় যাচাই করুন"
  },
  errors: {
    title: "ত্রুটি",
    cannotOpenURL: "URL খোলা যাচ্ছে না।",
    passwordProtected: "এই ডকুমেন্টটি পাসওয়ার্ড দিয়ে সুরক্ষিত।",
    screenFailed: "এই স্ক্রিনটি দেখানো যায়নি।",
    tryAgain: "আবার চেষ্টা করুন",
    youAreOffline: "আপনি এখন অফলাইনে আছেন। অনুগ্রহ করে আপনার ইন্টারনেট সংযোগ দেখুন।",
    notEnoughDiskSpace: "এই ডিভাইসে যথেষ্ট খালি জায়গা নেই।",
    filesNotDownloaded: "{{total}}টি ফাইলের মধ্যে {{missing}}টি ডাউনলোড করা যায়নি:",
    sharingNotAvailable: "এই ডিভাইসে শেয়ার করার সুবিধা নেই।",
    nameTaken: "এই নামের একটি আইটেম আগে থেকেই আছে।",
    invalidName: "এই নামটি ব্যবহার করা যাবে না।",
    tooLarge: "কনটেন্টটি খুব বড়।",
    wrongCredentials: "ভুল ইমেইল ঠিকানা বা পাসওয়ার্ড।",
    wrongPassword: "ভুল পাসওয়ার্ড।",
    wrongCode: "ভুল কোড।",
    emailNotConfirmed: "অনুগ্রহ করে আগে আপনার ইমেইল ঠিকানা নিশ্চিত করুন।",
    emailTaken: "এই ইমেইল ঠিকানা আগে থেকেই নিবন্ধিত।",
    userNotFound: "এই ইমেইল ঠিকানার কোনো ব্যবহারকারী নেই।",
    openInAnotherTab: "Orvex অন্য একটি ট্যাবে খোলা আছে। এখানে চালিয়ে যেতে সেই ট্যাবটি বন্ধ করুন।",
    cannotStart: "এই ব্রাউজারে Orvex চালু করা যাচ্ছে না।",
    fileChanged: "এই ফাইলটি এর মধ্যে বদলানো বা সরানো হয়েছে। এর ফোল্ডার থেকে এটি আবার খুলুন।",
    itemNoLongerExists: "এই আইটেমটি আর নেই।",
    publicLinkNoLongerExists: "এই পাবলিক লিংকটি আর নেই।",
    playlistNoLongerExists: "এই প্লেলিস্টটি আর নেই।",
    trackCannotBePlayed: "এই ট্র্যাকটি চালানো যাচ্ছে না।"
  },
  alertPrompt: {
    defaults: {
      title: "শিরোনাম",
      okText: "ঠিক আছে",
      cancelText: "বাতিল করুন"
    },
    leaveWithoutSaving: "আপনি কি পরিবর্তনগুলি সেভ না করেই বেরিয়ে যেতে চান?",
    exportMasterKeys: {
      title: "মাস্টার কী এক্সপোর্ট করুন",
      message:
        "আপনি এখনও আপনার মাস্টার কী এক্সপোর্ট করেননি। এখনই সেগুলি এক্সপোর্ট করে নিরাপদ জায়গায় রাখার জোর পরামর্শ দেওয়া হচ্ছে।",
      okText: "এক্সপোর্ট করুন",
      cancelText: "পরে"
    },
    storageUsageOverLimit: {
      title: "স্টোরেজের সীমা পেরিয়ে গেছে",
      message:
        "আপনি স্টোরেজের সীমা পেরিয়ে গেছেন। আপনার ডেটা যাতে মুছে না যায়, সেজন্য কিছু জায়গা খালি করুন বা প্ল্যান আপগ্রেড করুন।",
      okText: "আপগ্রেড করুন",
      cancelText: "পরে"
    },
    exportMasterKeys2: {
      title: "মাস্টার কী এক্সপোর্ট করুন",
      message:
        "মাস্টার কী এক্সপোর্ট করে নিরাপদ জায়গায় রাখার জোর পরামর্শ দেওয়া হচ্ছে। পাসওয়ার্ড ভুলে গেলে মাস্টার কী ছাড়া আপনি আর আপনার ডেটা খুলতে পারবেন না।",
      okText: "এক্সপোর্ট করুন",
      cancelText: "বাতিল করুন"
    }
  },
  inputPrompt: {
    defaults: {
      title: "শিরোনাম",
      okText: "ঠিক আছে",
      cancelText: "বাতিল করুন"
    }
  },
  drive: {
    itemSharedWith: "{{email}}-এর সাথে {{name}} শেয়ার করা হয়েছে",
    itemShared: "{{name}} শেয়ার করা হয়েছে",
    header: {
      title: {
        drive: "ড্রাইভ",
        selected: "{{count}}টি নির্বাচিত",
        recents: "সাম্প্রতিক",
        favorites: "ফেভারিট",
        sharedIn: "আপনার সাথে শেয়ার করা",
        sharedOut: "অন্যদের সাথে শেয়ার করা",
        offline: "অফলাইনে উপলভ্য",
        links: "পাবলিক লিংক",
        trash: "ট্র্যাশ"
      },
      rightView: {
        selectAll: "সব নির্বাচন করুন",
        deselectAll: "সব নির্বাচন বাতিল করুন",
        actionSheet: {
          cancel: "বাতিল করুন",
          noMediaPermissions: "ছবি ও ভিডিও আপলোড করতে আপনাকে মিডিয়ার অনুমতি দিতে হবে।",
          itemsUploaded: "{{count}}টি আইটেম আপলোড করা হয়েছে",
          directoryNamePlaceholder: "ফোল্ডারের নাম",
          textFileNamePlaceholder: "টেক্সট ফাইলের নাম",
          upload: {
            files: "ফাইল আপলোড করুন",
            directory: "ফোল্ডার আপলোড করুন",
            media: "মিডিয়া আপলোড করুন",
            uploaded: "{{name}} আপলোড করা হয়েছে",
            emptyDirectory: "নির্বাচিত ফোল্ডারটি খালি।"
          },
          create: {
            textFile: "টেক্সট ফাইল তৈরি করুন",
            directory: "ফোল্ডার তৈরি করুন",
            photo: "ছবি তুলুন",
            alreadyExists: "{{name}} ইতিমধ্যেই আছে",
            created: "{{name}} তৈরি করা হয়েছে"
          }
        },
        dropdown: {
          transfers: "ট্রান্সফার",
          listMode: "তালিকা হিসেবে দেখুন",
          gridMode: "গ্রিড হিসেবে দেখুন",
          bulkActions: "একসাথে একাধিক কাজ",
          sortBy: {
            sortBy: "সাজানোর ভিত্তি",
            ascending: "ঊর্ধ্বক্রম",
            descending: "অধঃক্রম",
            name: {
              title: "নাম",
              ascendingTitle: "A থেকে Z",
              descendingTitle: "Z থেকে A"
            },
            uploadDate: {
              title: "আপলোডের তারিখ",
              ascendingTitle: "পুরোনো আগে",
              descendingTitle: "নতুন আগে"
            },
            lastModified: {
              title: "সর্বশেষ পরিবর্তন",
              ascendingTitle: "পুরোনো আগে",
              descendingTitle: "নতুন আগে"
            },
            type: {
              title: "ধরন",
              ascendingTitle: "ঊর্ধ্বক্রম",
              descendingTitle: "অধঃক্রম"
            },
            size: {
              title: "আকার",
              ascendingTitle: "ছোট আগে",
              descendingTitle: "বড় আগে"
            }
          }
        }
      }
    },
    list: {
      footer: "{{count}}টি আইটেম",
      empty: "কোনো আইটেম পাওয়া যায়নি",
      emptySearch: "এই অনুসন্ধানে কোনো আইটেম পাওয়া যায়নি",
      error: "আপনার ড্রাইভ লোড করা যায়নি, অনুগ্রহ করে পরে আবার চেষ্টা করুন",
      item: {
        menu: {
          select: "নির্বাচন করুন",
          deselect: "নির্বাচন বাতিল করুন",
          download: "ডাউনলোড করুন",
          publicLink: "পাবলিক লিংক",
          share: "শেয়ার করুন",
          export: "এক্সপোর্ট করুন",
          favorite: "ফেভারিটে যোগ করুন",
          unfavorite: "ফেভারিট থেকে সরান",
          favorited: "ফেভারিট",
          selectAll: "সব নির্বাচন করুন",
          deselectAll: "সব নির্বাচন বাতিল করুন",
          info: "তথ্য",
          rename: "নাম বদলান",
          move: "স্থানান্তর করুন",
          copyId: "আইডি কপি করুন",
          delete: "মুছুন",
          trash: "ট্র্যাশে পাঠান",
          restore: "পুনরুদ্ধার করুন",
          preview: "প্রিভিউ দেখুন",
          deletePermanently: "স্থায়ীভাবে মুছুন",
          open: "খুলুন",
          color: "রং",
          copyPath: "পাথ কপি করুন",
          makeAvailableOffline: "অফলাইনে উপলভ্য করুন",
          removeOffline: "অফলাইন ফাইল সরান",
          downloadFolder: "ফোল্ডার ডাউনলোড করুন",
          saveToGallery: "গ্যালারিতে সেভ করুন",
          copy: "কপি করুন",
          id: "আইডি",
          path: "পাথ",
          location: "অবস্থান",
          versionHistory: "সংস্করণের ইতিহাস",
          properties: "বৈশিষ্ট্য",
          clipboard: "ক্লিপবোর্ড",
          withUser: "ব্যবহারকারীর সাথে",
          removeSharedIn: "সরান",
          removeSharedOut: "শেয়ার করা বন্ধ করুন",
          disablePublicLink: "লিংক বন্ধ করুন",
          availableOffline: "অফলাইনে উপলভ্য",
          share_one: "আইটেম শেয়ার করুন",
          share_other: "{{count}}টি আইটেম শেয়ার করুন",
          favorite_one: "আইটেম ফেভারিটে যোগ করুন",
          favorite_other: "{{count}}টি আইটেম ফেভারিটে যোগ করুন",
          move_one: "আইটেম স্থানান্তর করুন",
          move_other: "{{count}}টি আইটেম স্থানান্তর করুন",
          trash_one: "আইটেম ট্র্যাশে পাঠান",
          trash_other: "{{count}}টি আইটেম ট্র্যাশে পাঠান"
        }
      }
    },
    search: {
      list: {
        footer: "{{count}}টি আইটেম",
        empty: "কোনো আইটেম পাওয়া যায়নি",
        emptySearch: "এই অনুসন্ধানে কোনো আইটেম পাওয়া যায়নি",
        error: "অনুসন্ধানের ফলাফল লোড করা যায়নি, অনুগ্রহ করে পরে আবার চেষ্টা করুন"
      }
    },
    prompts: {
      renameItem: {
        title: "নাম বদলান",
        placeholder: "নতুন নাম"
      },
      trashItem: {
        title: "ট্র্যাশে পাঠান",
        message: "আপনি কি সত্যিই এই আইটেমটি ট্র্যাশে পাঠাতে চান? পরে এটি পুনরুদ্ধার করতে পারবেন।"
      },
      removeSharedInItem: {
        title: "সরান",
        message:
          "আপনি কি সত্যিই আপনার সাথে শেয়ার করা আইটেমের তালিকা থেকে এই আইটেমটি সরাতে চান? এরপর আপনি আর এটি দেখতে বা খুলতে পারবেন না।"
      },
      removeSharedOutItem: {
        title: "শেয়ার করা বন্ধ করুন",
        message: "আপনি কি সত্যিই এই আইটেমটি শেয়ার করা বন্ধ করতে চান? ব্যবহারকারী আর এটি খুলতে পারবেন না।"
      },
      deletePermanently: {
        title: "স্থায়ীভাবে মুছুন",
        message: "আপনি কি সত্যিই এই আইটেমটি স্থায়ীভাবে মুছতে চান? এই কাজটি আর পূর্বাবস্থায় ফেরানো যাবে না!"
      },
      trashItems: {
        title: "ট্র্যাশে পাঠান",
        message: "আপনি কি সত্যিই {{count}}টি আইটেম ট্র্যাশে পাঠাতে চান? পরে সেগুলি পুনরুদ্ধার করতে পারবেন।"
      },
      deleteItemsPermanently: {
        title: "স্থায়ীভাবে মুছুন",
        message: "আপনি কি সত্যিই {{count}}টি আইটেম স্থায়ীভাবে মুছতে চান? এই কাজটি আর পূর্বাবস্থায় ফেরানো যাবে না!"
      },
      removeSharedInItems: {
        title: "সরান",
        message:
          "আপনি কি সত্যিই আপনার সাথে শেয়ার করা আইটেমের তালিকা থেকে {{count}}টি আইটেম সরাতে চান? এরপর আপনি আর সেগুলি দেখতে বা খুলতে পারবেন না।"
      },
      removeSharedOutItems: {
        title: "শেয়ার করা বন্ধ করুন",
        message: "আপনি কি সত্যিই {{count}}টি আইটেম শেয়ার করা বন্ধ করতে চান? ব্যবহারকারীরা আর সেগুলি খুলতে পারবেন না।"
      },
      disablePublicLink: {
        title: "পাবলিক লিংক বন্ধ করুন",
        message: "আপনি কি সত্যিই এই পাবলিক লিংকটি বন্ধ করতে চান? এর ঠিকানা আর কখনও কাজ করবে না।"
      },
      disablePublicLinks: {
        title: "পাবলিক লিংক বন্ধ করুন",
        message: "আপনি কি সত্যিই {{count}}টি আইটেমের পাবলিক লিংক বন্ধ করতে চান? লিংকগুলি আর খোলা যাবে না।"
      },
      removeOfflineFiles: {
        title: "অফলাইন ফাইল সরান",
        message: "আপনি কি সত্যিই এই ডিভাইস থেকে {{count}}টি অফলাইন ফাইল সরাতে চান? সেগুলি আর অফলাইনে পাওয়া যাবে না।"
      }
    }
  },
  gallery: {
    noPreviewAvailable: "কোনো প্রিভিউ নেই"
  },
  nwui: {
    search: {
      placeholder: "খুঁজুন...",
      cancel: "বাতিল করুন"
    }
  },
  sheets: {
    itemInfo: {
      name: "নাম",
      size: "আকার",
      type: "ধরন",
      location: "অবস্থান",
      modified: "পরিবর্তনের সময়",
      uploaded: "আপলোডের সময়",
      directories: "ফোল্ডার",
      files: "ফাইল",
      notAvailable: "উপলভ্য নয়",
      creation: "তৈরির সময়",
      directory: "ফোল্ডার"
    },
    colorPicker: {
      select: "নির্বাচন করুন",
      cancel: "বাতিল করুন"
    }
  },
  fileVersionHistory: {
    header: {
      title: "সংস্করণের ইতিহাস"
    },
    list: {
      empty: "এখনও কোনো সংস্করণ নেই",
      emptySearch: "এই অনুসন্ধানে কোনো সংস্করণ পাওয়া যায়নি",
      error: "ফাইলের সংস্করণ লোড করা যায়নি, অনুগ্রহ করে পরে আবার চেষ্টা করুন",
      item: {
        current: "বর্তমান",
        delete: "মুছুন",
        restore: "পুনরুদ্ধার করুন"
      }
    },
    alerts: {
      delete: {
        title: "সংস্করণ মুছুন",
        message: "আপনি কি সত্যিই এই সংস্করণটি মুছতে চান? এই কাজটি আর পূর্বাবস্থায় ফেরানো যাবে না!",
        confirm: "মুছুন",
        cancel: "বাতিল করুন"
      },
      restore: {
        title: "সংস্করণ পুনরুদ্ধার করুন",
        message: "আপনি কি সত্যিই এই সংস্করণটি পুনরুদ্ধার করতে চান? এটি বর্তমান ফাইলটির জায়গা নেবে।",
        confirm: "পুনরুদ্ধার করুন",
        cancel: "বাতিল করুন"
      }
    }
  },
  home: {
    title: "হোম",
    container: {
      recents: {
        title: "সাম্প্রতিক"
      },
      favorites: {
        title: "ফেভারিট"
      },
      sharedIn: {
        title: "আপনার সাথে শেয়ার করা"
      },
      sharedOut: {
        title: "অন্যদের সাথে শেয়ার করা"
      },
      offline: {
        title: "অফলাইনে উপলভ্য"
      },
      links: {
        title: "পাবলিক লিংক"
      },
      trash: {
        title: "ট্র্যাশ"
      }
    },
    listEmpty: {
      recents: "এখনও কোনো সাম্প্রতিক আইটেম নেই",
      favorites: "এখনও কোনো ফেভারিট নেই",
      sharedIn: "এখনও কোনো শেয়ার করা আইটেম নেই",
      sharedOut: "এখনও কোনো শেয়ার করা আইটেম নেই",
      offline: "এখনও কোনো অফলাইন আইটেম নেই",
      links: "এখনও কোনো পাবলিক লিংক নেই",
      trash: "ট্র্যাশে এখনও কোনো আইটেম নেই"
    }
  },
  chats: {
    chat: "চ্যাট",
    chats: "চ্যাট",
    typing: "{{users}} লিখছেন...",
    messages: {
      goToNewest: "সর্বশেষ বার্তায় যান",
      notSent: "পাঠানো হয়নি",
      new: "নতুন",
      everyone: "সবাই",
      unknown: "অজানা",
      edited: "(সম্পাদিত)",
      encryptedTitle: "এন্ড-টু-এন্ড এনক্রিপ্টেড চ্যাট",
      encryptedText: "Orvex ডিফল্টভাবে প্রতিটি চ্যাট জিরো-নলেজ এন্ড-টু-এন্ড এনক্রিপশন দিয়ে সুরক্ষিত রাখে।",
      undecryptable: "বার্তাটি ডিক্রিপ্ট করা যাচ্ছে না।",
      menu: {
        copyText: "টেক্সট কপি করুন",
        copyId: "আইডি কপি করুন",
        reply: "উত্তর দিন",
        edit: "সম্পাদনা করুন",
        delete: "মুছুন",
        disableEmbeds: "লিংক প্রিভিউ বন্ধ করুন",
        cancel: "বাতিল করুন"
      },
      time: {
        now: "এখন",
        todayAt: "আজ {{date}}",
        yesterdayAt: "গতকাল {{date}}",
        secondAgo: "{{seconds}} সেকেন্ড আগে",
        secondsAgo: "{{seconds}} সেকেন্ড আগে",
        minuteAgo: "{{minutes}} মিনিট আগে",
        minutesAgo: "{{minutes}} মিনিট আগে",
        hourAgo: "{{hours}} ঘণ্টা আগে",
        hoursAgo: "{{hours}} ঘণ্টা আগে"
      }
    },
    menu: {
      leave: "ছেড়ে যান",
      delete: "মুছুন",
      rename: "নাম বদলান",
      mute: "মিউট করুন",
      unmute: "আনমিউট করুন",
      archive: "আর্কাইভ করুন",
      unarchive: "আর্কাইভ থেকে সরান",
      pin: "পিন করুন",
      unpin: "আনপিন করুন",
      favorite: "ফেভারিটে যোগ করুন",
      unfavorite: "ফেভারিট থেকে সরান",
      markAsRead: "পঠিত হিসেবে চিহ্নিত করুন",
      participants: "অংশগ্রহণকারী",
      muted: "মিউট করা"
    },
    prompts: {
      deleteMessage: {
        title: "বার্তা মুছুন",
        message: "আপনি কি সত্যিই এই বার্তাটি মুছতে চান? এই কাজটি আর পূর্বাবস্থায় ফেরানো যাবে না!"
      },
      disableEmbeds: {
        title: "লিংক প্রিভিউ বন্ধ করুন",
        message: "আপনি কি সত্যিই এই বার্তার লিংক প্রিভিউ বন্ধ করতে চান? এম্বেড করা সব কনটেন্ট সরিয়ে দেওয়া হবে।"
      },
      leaveChat: {
        title: "চ্যাট ছেড়ে যান",
        message: "আপনি কি সত্যিই এই চ্যাট ছেড়ে যেতে চান? এরপর আপনি আর এই চ্যাটে বার্তা দেখতে বা পাঠাতে পারবেন না।"
      },
      deleteChat: {
        title: "চ্যাট মুছুন",
        message:
          "আপনি কি সত্যিই এই চ্যাটটি মুছতে চান? এটি আপনার তালিকা থেকে সরে যাবে এবং আপনি আর এই চ্যাটে বার্তা দেখতে বা পাঠাতে পারবেন না।"
      },
      leaveChats: {
        title: "একাধিক চ্যাট ছেড়ে যান",
        message:
          "আপনি কি সত্যিই {{count}}টি চ্যাট ছেড়ে যেতে চান? এরপর আপনি আর এই চ্যাটগুলিতে বার্তা দেখতে বা পাঠাতে পারবেন না।"
      },
      deleteChats: {
        title: "একাধিক চ্যাট মুছুন",
        message:
          "আপনি কি সত্যিই {{count}}টি চ্যাট মুছতে চান? সেগুলি আপনার তালিকা থেকে সরে যাবে এবং আপনি আর সেখানে বার্তা দেখতে বা পাঠাতে পারবেন না।"
      },
      noLongerMember: "আপনি আর এই চ্যাটের সদস্য নন। এই লেখাটি পাঠানো হয়নি:",
      renameChat: {
        title: "চ্যাটের নাম বদলান",
        placeholder: "নতুন নাম"
      }
    },
    participants: {
      participants: "অংশগ্রহণকারী",
      participant: "অংশগ্রহণকারী",
      menu: {
        remove: "সরান"
      },
      prompts: {
        remove: {
          title: "অংশগ্রহণকারীকে সরান",
          message: "আপনি কি সত্যিই এই অংশগ্রহণকারীকে সরাতে চান? তিনি আর এই চ্যাটে বার্তা দেখতে বা পাঠাতে পারবেন না।",
          success: "{{name}}-কে সরানো হয়েছে"
        }
      }
    },
    list: {
      empty: "কোনো চ্যাট পাওয়া যায়নি",
      emptySearch: "এই অনুসন্ধানে কোনো চ্যাট পাওয়া যায়নি",
      error: "আপনার চ্যাট লোড করা যায়নি, অনুগ্রহ করে পরে আবার চেষ্টা করুন"
    },
    input: {
      placeholder: "বার্তা লিখুন",
      send: "পাঠান",
      suggestions: {
        emojis: {
          matching: "{{query}}-এর সাথে মেলে এমন ইমোজি"
        },
        mention: {
          matching: "{{query}}-এর সাথে মেলে এমন ব্যবহারকারী"
        },
        replyTo: {
          replyingTo: "{{name}}-কে উত্তর দিচ্ছেন"
        }
      },
      attachment: {
        continues: "এতে একটু বেশি সময় লাগছে। ফাইলগুলো প্রস্তুত হলে বার্তায় যোগ করা হবে।",
        options: {
          addMedia: "মিডিয়া যোগ করুন",
          addPhotos: "ছবি তুলুন",
          addFiles: "ফাইল যোগ করুন",
          addDriveItems: "ড্রাইভ থেকে আইটেম যোগ করুন",
          cancel: "বাতিল করুন"
        }
      }
    },
    header: {
      newMessages: "{{count}}টি নতুন বার্তা",
      search: "চ্যাট খুঁজুন...",
      title: "চ্যাট"
    },
    item: {
      draft: "খসড়া",
      you: "আপনি",
      noMessages: "এখনও কোনো বার্তা নেই"
    }
  },
  notes: {
    title: "নোট",
    list: {
      footer: "{{count}}টি আইটেম",
      unsaved: "এখনও সেভ হয়নি",
      keptAsNew: "{{name}} আর উপলব্ধ নেই। আপনার লেখা একটি নতুন নোট হিসেবে সেভ করা হয়েছে।",
      empty: "এখনও কোনো নোট নেই",
      emptySearch: "এই অনুসন্ধানে কোনো নোট পাওয়া যায়নি",
      error: "আপনার নোট লোড করা যায়নি, অনুগ্রহ করে পরে আবার চেষ্টা করুন"
    },
    menu: {
      history: "ইতিহাস",
      participants: "অংশগ্রহণকারী",
      type: "ধরন",
      pin: "পিন করুন",
      unpin: "আনপিন করুন",
      favorite: "ফেভারিটে যোগ করুন",
      unfavorite: "ফেভারিট থেকে সরান",
      tags: "ট্যাগ",
      duplicate: "ডুপ্লিকেট করুন",
      export: "এক্সপোর্ট করুন",
      clipboard: "ক্লিপবোর্ড",
      copyId: "আইডি কপি করুন",
      archive: "আর্কাইভ করুন",
      trash: "ট্র্যাশে পাঠান",
      restore: "পুনরুদ্ধার করুন",
      delete: "মুছুন",
      pinned: "পিন করা",
      favorited: "ফেভারিট",
      leave: "ছেড়ে যান",
      preview: "প্রিভিউ দেখুন",
      rename: "নাম বদলান",
      select: "নির্বাচন করুন",
      deselect: "নির্বাচন বাতিল করুন",
      types: {
        text: "টেক্সট",
        checklist: "চেকলিস্ট",
        rich: "রিচ টেক্সট",
        md: "মার্কডাউন",
        code: "কোড"
      }
    },
    participants: {
      title: "অংশগ্রহণকারী",
      menu: {
        remove: "সরান",
        permissionsWrite: "লেখার অনুমতি"
      },
      list: {
        footer: "{{count}} জন অংশগ্রহণকারী",
        empty: "এখনও কোনো অংশগ্রহণকারী নেই",
        emptySearch: "এই অনুসন্ধানে কোনো অংশগ্রহণকারী পাওয়া যায়নি",
        error: "অংশগ্রহণকারীদের লোড করা যায়নি, অনুগ্রহ করে পরে আবার চেষ্টা করুন"
      }
    },
    tags: {
      names: {
        all: "সব",
        favorited: "ফেভারিট",
        archived: "আর্কাইভ করা",
        pinned: "পিন করা",
        shared: "শেয়ার করা",
        trash: "ট্র্যাশ"
      },
      menu: {
        rename: "নাম বদলান",
        delete: "মুছুন",
        favorited: "ফেভারিট"
      }
    },
    history: {
      title: "ইতিহাস",
      noPreview: "কোনো প্রিভিউ নেই",
      restore: "পুনরুদ্ধার করুন",
      list: {
        footer: "{{count}}টি আইটেম",
        empty: "কোনো ইতিহাস নেই",
        emptySearch: "এই অনুসন্ধানে কিছু পাওয়া যায়নি",
        error: "ইতিহাস লোড করা যায়নি, অনুগ্রহ করে পরে আবার চেষ্টা করুন"
      },
      prompts: {
        restore: {
          title: "নোট পুনরুদ্ধার করুন",
          message: "আপনি কি সত্যিই নোটটির এই সংস্করণ পুনরুদ্ধার করতে চান? এটি বর্তমান নোটটির জায়গা নেবে।"
        }
      }
    },
    prompts: {
      createNote: {
        title: "নোট তৈরি করুন",
        placeholder: "নোটের শিরোনাম"
      },
      trashNote: {
        title: "ট্র্যাশে পাঠান",
        message: "আপনি কি সত্যিই এই নোটটি ট্র্যাশে পাঠাতে চান? পরে এটি পুনরুদ্ধার করতে পারবেন।"
      },
      trashNotes: {
        title: "ট্র্যাশে পাঠান",
        message: "আপনি কি সত্যিই {{count}}টি নোট ট্র্যাশে পাঠাতে চান? পরে সেগুলি পুনরুদ্ধার করতে পারবেন।"
      },
      renameNote: {
        title: "নোটের নাম বদলান",
        placeholder: "নতুন নাম"
      },
      deleteNote: {
        title: "নোট মুছুন",
        message: "আপনি কি সত্যিই এই নোটটি স্থায়ীভাবে মুছতে চান? এই কাজটি আর পূর্বাবস্থায় ফেরানো যাবে না!"
      },
      deleteNotes: {
        title: "একাধিক নোট মুছুন",
        message: "আপনি কি সত্যিই {{count}}টি নোট স্থায়ীভাবে মুছতে চান? এই কাজটি আর পূর্বাবস্থায় ফেরানো যাবে না!"
      },
      leaveNote: {
        title: "নোট ছেড়ে যান",
        message: "আপনি কি সত্যিই এই নোটটি ছেড়ে যেতে চান? এরপর আপনি আর এটি দেখতে বা সম্পাদনা করতে পারবেন না।"
      },
      leaveNotes: {
        title: "একাধিক নোট ছেড়ে যান",
        message: "আপনি কি সত্যিই {{count}}টি নোট ছেড়ে যেতে চান? এরপর আপনি আর সেগুলি দেখতে বা সম্পাদনা করতে পারবেন না।"
      },
      removeParticipant: {
        title: "অংশগ্রহণকারীকে সরান",
        message: "আপনি কি সত্যিই এই অংশগ্রহণকারীকে সরাতে চান? তিনি আর এই নোটটি দেখতে বা সম্পাদনা করতে পারবেন না।"
      },
      removeParticipants: {
        title: "অংশগ্রহণকারীদের সরান",
        message:
          "আপনি কি সত্যিই {{count}} জন অংশগ্রহণকারীকে সরাতে চান? তাঁরা আর এই নোটগুলি দেখতে বা সম্পাদনা করতে পারবেন না।"
      },
      createTag: {
        title: "ট্যাগ তৈরি করুন",
        placeholder: "ট্যাগের নাম"
      },
      deleteTag: {
        title: "ট্যাগ মুছুন",
        message: "আপনি কি সত্যিই এই ট্যাগটি মুছতে চান? এই কাজটি আর পূর্বাবস্থায় ফেরানো যাবে না!"
      },
      deleteTags: {
        title: "একাধিক ট্যাগ মুছুন",
        message: "আপনি কি সত্যিই {{count}}টি ট্যাগ মুছতে চান? এই কাজটি আর পূর্বাবস্থায় ফেরানো যাবে না!"
      },
      renameTag: {
        title: "ট্যাগের নাম বদলান",
        placeholder: "ট্যাগের নতুন নাম"
      }
    },
    header: {
      title: "নোট",
      selected: "{{count}}টি নির্বাচিত",
      menu: {
        settings: "সেটিংস"
      },
      dropdown: {
        types: {
          markdown: "মার্কডাউন",
          checklist: "চেকলিস্ট",
          text: "টেক্সট",
          rich: "রিচ টেক্সট",
          code: "কোড"
        },
        items: {
          selectAll: "সব নির্বাচন করুন",
          deselectAll: "সব নির্বাচন বাতিল করুন"
        }
      }
    },
    content: {
      tools: {
        bold: "বোল্ড",
        italic: "ইটালিক",
        underline: "আন্ডারলাইন",
        strike: "স্ট্রাইকথ্রু",
        heading: "শিরোনাম",
        bulletList: "বুলেট তালিকা",
        orderedList: "সংখ্যাযুক্ত তালিকা",
        quote: "উদ্ধৃতি",
        code: "কোড",
        link: "লিঙ্ক",
        undo: "পূর্বাবস্থায় ফেরান",
        redo: "আবার করুন"
      },
      placeholders: {
        text: "এখানে লিখুন...",
        code: "এখানে আপনার কোড লিখুন..."
      }
    }
  },
  listEmpty: {
    error: "একটি সমস্যা হয়েছে, অনুগ্রহ করে পরে আবার চেষ্টা করুন",
    empty: "কিছু পাওয়া যায়নি",
    emptySearch: "এই অনুসন্ধানে কিছু পাওয়া যায়নি"
  },
  settings: {
    advanced: {
      title: "উন্নত",
      prompts: {
        clearCache: {
          title: "ক্যাশে মুছুন",
          message:
            "ক্যাশে মুছলে অস্থায়ী ফাইল মুছে যাবে। এতে চলমান আপলোড বা ডাউনলোড বাধা পেতে পারে। আপনি কি সত্যিই চালিয়ে যেতে চান?"
        },
        clearThumbnails: {
          title: "থাম্বনেইল মুছুন",
          message: "থাম্বনেইল মুছলে অ্যাপটি দৃশ্যমান প্রতিটি থাম্বনেইল আবার ডাউনলোড করবে। আপনি কি সত্যিই চালিয়ে যেতে চান?"
        },
        clearTrackPlayer: {
          title: "ট্র্যাক প্লেয়ারের ক্যাশে মুছুন",
          message:
            "ট্র্যাক প্লেয়ারের ক্যাশে মুছলে সেখানে রাখা ট্র্যাক ও ছবি সরে যাবে। এতে লোড হতে বেশি সময় লাগতে পারে। আপনি কি সত্যিই চালিয়ে যেতে চান?"
        },
        clearOfflineFiles: {
          title: "অফলাইন ফাইল সরান",
          message:
            "অফলাইন ফাইল সরালে অফলাইনে উপলভ্য সব ফাইলের কপি এই ডিভাইস থেকে মুছে যাবে। আপনি কি সত্যিই চালিয়ে যেতে চান?"
        }
      },
      items: {
        clearCache: "ক্যাশে মুছুন",
        clearThumbnails: "থাম্বনেইল মুছুন",
        clearTrackPlayer: "ট্র্যাক প্লেয়ারের ক্যাশে মুছুন",
        clearOfflineFiles: "অফলাইন ফাইল সরান",
        fileProviderCache: "ফাইল প্রোভাইডারের ক্যাশে",
        documentsProviderCache: "ডকুমেন্ট প্রোভাইডারের ক্যাশে",
        documentsProviderCacheInfo:
          "অন্য অ্যাপে Orvex ব্যবহার করার সময় ডকুমেন্ট প্রোভাইডারের ক্যাশে ফাইল দ্রুত খুলতে সাহায্য করে।",
        fileProviderCacheInfo: "অন্য অ্যাপে Orvex ব্যবহার করার সময় ফাইল প্রোভাইডারের ক্যাশে ফাইল দ্রুত খুলতে সাহায্য করে।"
      }
    },
    contacts: {
      title: "পরিচিতি",
      tabs: {
        all: "সব",
        online: "অনলাইন",
        offline: "অফলাইন",
        blocked: "ব্লক করা",
        requests: "অনুরোধ",
        pending: "পাঠানো"
      },
      listEmpty: {
        all: {
          error: "আপনার পরিচিতি লোড করা যায়নি, অনুগ্রহ করে পরে আবার চেষ্টা করুন",
          empty: "কোনো পরিচিতি পাওয়া যায়নি",
          emptySearch: "এই অনুসন্ধানে কোনো পরিচিতি পাওয়া যায়নি"
        },
        online: {
          error: "আপনার পরিচিতি লোড করা যায়নি, অনুগ্রহ করে পরে আবার চেষ্টা করুন",
          empty: "কোনো অনলাইন পরিচিতি পাওয়া যায়নি",
          emptySearch: "এই অনুসন্ধানে কোনো অনলাইন পরিচিতি পাওয়া যায়নি"
        },
        offline: {
          error: "আপনার পরিচিতি লোড করা যায়নি, অনুগ্রহ করে পরে আবার চেষ্টা করুন",
          empty: "কোনো অফলাইন পরিচিতি পাওয়া যায়নি",
          emptySearch: "এই অনুসন্ধানে কোনো অফলাইন পরিচিতি পাওয়া যায়নি"
        },
        blocked: {
          error: "আপনার পরিচিতি লোড করা যায়নি, অনুগ্রহ করে পরে আবার চেষ্টা করুন",
          empty: "কোনো ব্লক করা পরিচিতি পাওয়া যায়নি",
          emptySearch: "এই অনুসন্ধানে কোনো ব্লক করা পরিচিতি পাওয়া যায়নি"
        },
        requests: {
          error: "আপনার যোগাযোগের অনুরোধ লোড করা যায়নি, অনুগ্রহ করে পরে আবার চেষ্টা করুন",
          empty: "কোনো যোগাযোগের অনুরোধ পাওয়া যায়নি",
          emptySearch: "এই অনুসন্ধানে কোনো যোগাযোগের অনুরোধ পাওয়া যায়নি"
        },
        pending: {
          error: "আপনার যোগাযোগের অনুরোধ লোড করা যায়নি, অনুগ্রহ করে পরে আবার চেষ্টা করুন",
          empty: "কোনো যোগাযোগের অনুরোধ পাওয়া যায়নি",
          emptySearch: "এই অনুসন্ধানে কোনো যোগাযোগের অনুরোধ পাওয়া যায়নি"
        }
      },
      prompts: {
        removeContact: {
          title: "পরিচিতি সরান",
          message: "আপনি কি সত্যিই এই পরিচিতি সরাতে চান?",
          success: "{{email}}-কে সরানো হয়েছে"
        },
        removeContacts: {
          title: "একাধিক পরিচিতি সরান",
          message: "আপনি কি সত্যিই {{count}}টি পরিচিতি সরাতে চান?",
          success: "{{count}}টি পরিচিতি সরানো হয়েছে"
        },
        blockContact: {
          title: "পরিচিতি ব্লক করুন",
          message: "আপনি কি সত্যিই এই পরিচিতি ব্লক করতে চান?",
          success: "{{email}}-কে ব্লক করা হয়েছে"
        },
        blockContacts: {
          title: "একাধিক পরিচিতি ব্লক করুন",
          message: "আপনি কি সত্যিই {{count}}টি পরিচিতি ব্লক করতে চান?",
          success: "{{count}}টি পরিচিতি ব্লক করা হয়েছে"
        },
        unblockContact: {
          title: "পরিচিতি আনব্লক করুন",
          message: "আপনি কি সত্যিই এই পরিচিতি আনব্লক করতে চান?",
          success: "{{email}}-কে আনব্লক করা হয়েছে"
        },
        unblockContacts: {
          title: "একাধিক পরিচিতি আনব্লক করুন",
          message: "আপনি কি সত্যিই {{count}}টি পরিচিতি আনব্লক করতে চান?",
          success: "{{count}}টি পরিচিতি আনব্লক করা হয়েছে"
        },
        sendRequest: {
          title: "যোগাযোগের অনুরোধ পাঠান",
          placeholder: "Orvex ইমেইল ঠিকানা",
          success: "{{email}}-কে যোগাযোগের অনুরোধ পাঠানো হয়েছে"
        }
      }
    },
    events: {
      title: "কার্যকলাপ",
      event: "কার্যকলাপ",
      events: "কার্যকলাপ",
      listEmpty: {
        error: "আপনার কার্যকলাপ লোড করা যায়নি, অনুগ্রহ করে পরে আবার চেষ্টা করুন",
        empty: "কোনো কার্যকলাপ পাওয়া যায়নি",
        emptySearch: "এই অনুসন্ধানে কোনো কার্যকলাপ পাওয়া যায়নি"
      },
      eventInfo: {
        "2faDisabled": "দুই ধাপের যাচাইকরণ বন্ধ করা হয়েছে",
        "2faEnabled": "দুই ধাপের যাচাইকরণ চালু করা হয়েছে",
        deleteFilePermanently: "{{name}} স্থায়ীভাবে মুছে ফেলা হয়েছে",
        deleteAll: "সব ফোল্ডার ও ফাইল স্থায়ীভাবে মুছে ফেলা হয়েছে",
        codeRedeemed: '"{{code}}" কোডটি ব্যবহার করা হয়েছে',
        baseFolderCreated: "মূল ফোল্ডার তৈরি করা হয়েছে",
        deleteFolderPermanently: "{{name}} স্থায়ীভাবে মুছে ফেলা হয়েছে",
        deleteUnfinished: "অসম্পূর্ণ আপলোড মুছে ফেলা হয়েছে",
        login: "লগ ইন করা হয়েছে",
        deleteVersioned: "ফাইলের সব পুরোনো সংস্করণ মুছে ফেলা হয়েছে",
        emailChangeAttempt: "ইমেইল বদলানোর চেষ্টা করা হয়েছে",
        emailChanged: "ইমেইল বদলানো হয়েছে",
        passwordChanged: "পাসওয়ার্ড বদলানো হয়েছে",
        failedLogin: "লগ ইনের ব্যর্থ চেষ্টা",
        fileLinkEdited: "{{name}}-এর পাবলিক লিংক সম্পাদনা করা হয়েছে",
        fileMetadataChanged: "{{name}}-এর মেটাডেটা বদলানো হয়েছে",
        fileMoved: "{{name}} স্থানান্তর করা হয়েছে",
        fileRenamed: "{{oldName}}-এর নাম বদলে {{newName}} করা হয়েছে",
        fileShared: "{{email}}-এর সাথে {{name}} শেয়ার করা হয়েছে",
        fileUploaded: "{{name}} আপলোড করা হয়েছে",
        fileRestored: "{{name}} পুনরুদ্ধার করা হয়েছে",
        fileRm: "{{name}} মুছে ফেলা হয়েছে",
        fileTrash: "{{name}} ট্র্যাশে পাঠানো হয়েছে",
        fileVersioned: "{{name}}-এর সংস্করণ সেভ করা হয়েছে",
        folderColorChanged: "{{name}} ফোল্ডারের রং বদলানো হয়েছে",
        folderLinkEdited: "ফোল্ডারের পাবলিক লিংক সম্পাদনা করা হয়েছে",
        folderMetadataChanged: "{{name}} ফোল্ডারের মেটাডেটা বদলানো হয়েছে",
        folderMoved: "{{name}} ফোল্ডার স্থানান্তর করা হয়েছে",
        folderRenamed: "{{oldName}} ফোল্ডারের নাম বদলে {{newName}} করা হয়েছে",
        folderShared: "{{email}}-এর সাথে {{name}} ফোল্ডার শেয়ার করা হয়েছে",
        folderRestored: "{{name}} ফোল্ডার পুনরুদ্ধার করা হয়েছে",
        folderTrash: "{{name}} ফোল্ডার ট্র্যাশে পাঠানো হয়েছে",
        itemFavorited: "{{name}} ফেভারিটে যোগ করা হয়েছে",
        itemUnfavorited: "{{name}} ফেভারিট থেকে সরানো হয়েছে",
        removedSharedInItems: "{{email}}-এর শেয়ার করা আইটেম সরানো হয়েছে",
        removedSharedOutItems: "{{email}}-এর সাথে আইটেম শেয়ার করা বন্ধ করা হয়েছে",
        requestAccountDeletion: "অ্যাকাউন্ট মোছার অনুরোধ করা হয়েছে",
        subFolderCreated: "{{name}} ফোল্ডার তৈরি করা হয়েছে",
        trashEmptied: "ট্র্যাশ খালি করা হয়েছে",
        versionedFileRestored: "{{name}}-এর পুরোনো সংস্করণ পুনরুদ্ধার করা হয়েছে"
      }
    },
    biometric: {
      title: "নিরাপত্তা",
      lockAppAfter: {
        never: "কখনও না",
        immediately: "সঙ্গে সঙ্গে",
        oneMinute: "1 মিনিট পর",
        fiveMinutes: "5 মিনিট পর",
        tenMinutes: "10 মিনিট পর",
        fifteenMinutes: "15 মিনিট পর",
        thirtyMinutes: "30 মিনিট পর",
        oneHour: "1 ঘণ্টা পর",
        minutes: "{{minutes}} মিনিট পর"
      },
      items: {
        biometricAuth: "বায়োমেট্রিক যাচাইকরণ",
        lockAppAfter: "অ্যাপ লক হবে",
        pinOnly: "শুধু PIN"
      },
      prompts: {
        enable: {
          title: "ব্যাকআপ PIN সেট করুন",
          placeholder: "ব্যাকআপ PIN"
        },
        enableConfirm: {
          title: "ব্যাকআপ PIN নিশ্চিত করুন",
          placeholder: "PIN নিশ্চিত করুন"
        },
        disable: {
          title: "বায়োমেট্রিক যাচাইকরণ বন্ধ করুন",
          message: "আপনি কি সত্যিই বায়োমেট্রিক যাচাইকরণ বন্ধ করতে চান?"
        },
        fileProvider: {
          title: "ফাইল প্রোভাইডার চালু আছে",
          message:
            "বায়োমেট্রিক যাচাইকরণ চালু করলে ফাইল প্রোভাইডার বন্ধ হয়ে যাবে। অর্থাৎ, অন্য অ্যাপে Orvex ফাইল প্রোভাইডার দিয়ে আপনি আপনার ফাইল খুলতে পারবেন না। আপনি কি চালিয়ে যেতে চান?"
        },
        documentsProvider: {
          title: "ডকুমেন্ট প্রোভাইডার চালু আছে",
          message:
            "বায়োমেট্রিক যাচাইকরণ চালু করলে ডকুমেন্ট প্রোভাইডার বন্ধ হয়ে যাবে। অর্থাৎ, অন্য অ্যাপে Orvex ডকুমেন্ট প্রোভাইডার দিয়ে আপনি আপনার ফাইল খুলতে পারবেন না। আপনি কি চালিয়ে যেতে চান?"
        }
      },
      errors: {
        pinTooShort: "ব্যাকআপ PIN কমপক্ষে 4 সংখ্যার হতে হবে।",
        pinTooLong: "ব্যাকআপ PIN 128 সংখ্যার বেশি হতে পারবে না।",
        pinNotMatching: "ব্যাকআপ PIN দুটি মেলেনি।",
        biometricAuthNotAvailable:
          "এই ডিভাইসে বায়োমেট্রিক যাচাইকরণ নেই। অনুগ্রহ করে শুধু PIN দিয়ে যাচাইকরণ চালু করুন অথবা বায়োমেট্রিক যাচাইকরণ সমর্থন করে এমন ডিভাইস ব্যবহার করুন।"
      }
    },
    security: {
      title: "নিরাপত্তা",
      items: {
        changePassword: "পাসওয়ার্ড বদলান",
        "2fa": "দুই ধাপের যাচাইকরণ",
        biometricAuth: "বায়োমেট্রিক যাচাইকরণ",
        exportMasterKeys: "মাস্টার কী এক্সপোর্ট করুন"
      },
      prompts: {
        changePassword1: {
          title: "পাসওয়ার্ড বদলান",
          message: "পাসওয়ার্ড বদলানোর পর আপনি লগ আউট হয়ে যাবেন এবং আপনাকে নতুন পাসওয়ার্ড দিয়ে আবার লগ ইন করতে হবে।"
        },
        currentPassword: {
          title: "আপনার বর্তমান পাসওয়ার্ড",
          placeholder: "বর্তমান পাসওয়ার্ড"
        },
        newPassword: {
          title: "আপনার নতুন পাসওয়ার্ড",
          placeholder: "নতুন পাসওয়ার্ড"
        },
        confirmNewPassword: {
          title: "নতুন পাসওয়ার্ড নিশ্চিত করুন",
          placeholder: "পাসওয়ার্ড নিশ্চিত করুন"
        }
      },
      errors: {
        passwordsDoNotMatch: "নতুন পাসওয়ার্ড দুটি মেলেনি।",
        unknownOutcome:
          "সংযোগ বিচ্ছিন্ন হয়েছে এবং আপনার পাসওয়ার্ড হয়তো বদলে গেছে। আবার লগইন করতে বলা হলে নতুন পাসওয়ার্ডটি ব্যবহার করুন।",
        weak: "আপনার নতুন পাসওয়ার্ড খুব দুর্বল। অনুগ্রহ করে আরও শক্তিশালী পাসওয়ার্ড বেছে নিন। এতে কমপক্ষে 10টি অক্ষর এবং বড় হাতের ও ছোট হাতের অক্ষর, সংখ্যা ও বিশেষ চিহ্ন থাকতে হবে।"
      }
    },
    twoFactorAuth: {
      title: "নিরাপত্তা",
      copyKey: "কী কপি করুন",
      copied: "কী ক্লিপবোর্ডে কপি করা হয়েছে",
      recoveryKeysMissing: "রিকভারি কী পৌঁছায়নি। নতুন কী পেতে দুই ধাপের যাচাইকরণ বন্ধ করে আবার চালু করুন।",
      items: {
        "2fa": "দুই ধাপের যাচাইকরণ"
      },
      prompts: {
        enable: {
          title: "কোড লিখুন",
          placeholder: "কোড"
        }
      }
    },
    account: {
      title: "অ্যাকাউন্ট",
      items: {
        changeAvatar: "প্রোফাইল ছবি বদলান",
        emailAddress: "ইমেইল ঠিকানা",
        personalInformation: "ব্যক্তিগত তথ্য",
        nickname: "ডাকনাম",
        gdpr: "GDPR তথ্য",
        more: "আরও অ্যাকাউন্ট সেটিংস",
        fileVersioning: "ফাইলের সংস্করণ রাখা",
        fileVersioningInfo: "আপনার ফাইলে করা পরিবর্তনের হিসাব রাখতে এটি চালু করুন।",
        loginAlerts: "লগ ইন সতর্কতা",
        loginAlertsInfo: "আপনার অ্যাকাউন্টে কেউ ঢুকলে সতর্কতা পান।",
        deleteVersionedFiles: "ফাইলের পুরোনো সংস্করণ মুছুন",
        deleteAllFilesAndDirectories: "সব ফাইল ও ফোল্ডার মুছুন",
        logout: "লগ আউট করুন",
        requestAccountDeletion: "অ্যাকাউন্ট মোছার অনুরোধ করুন",
        requestAccountDeletionInfo: "অ্যাকাউন্ট মোছার অনুরোধ করুন। পরবর্তী নির্দেশনাসহ আমরা আপনাকে একটি ইমেইল পাঠাব।"
      },
      prompts: {
        logout: {
          title: "লগ আউট করুন",
          revoked:
            "এই ডিভাইসটি আর আপনার অ্যাকাউন্টে ঢুকতে পারছে না, যেমন অন্য কোথাও আপনার পাসওয়ার্ড বদলানো হয়ে থাকলে। এখানে লগ আউট করে আবার লগ ইন করুন।",
          unsaved: "নিচেরগুলো সেভ করা বা পাঠানো যায়নি এবং হারিয়ে যাবে: {{names}}",
          message: "আপনি কি সত্যিই লগ আউট করতে চান? আপনার অ্যাকাউন্টে ঢুকতে আবার লগ ইন করতে হবে।"
        },
        deleteAccount: {
          title: "অ্যাকাউন্ট মোছার অনুরোধ করুন",
          message: "আপনি কি সত্যিই অ্যাকাউন্ট মোছার অনুরোধ করতে চান? পরবর্তী নির্দেশনাসহ আপনি একটি ইমেইল পাবেন।"
        },
        "2fa": {
          title: "দুই ধাপের যাচাইকরণ",
          placeholder: "কোড"
        },
        deleteAllFilesAndDirectories1: {
          title: "সব ফাইল ও ফোল্ডার মুছুন",
          message: "আপনি কি সত্যিই সব ফাইল ও ফোল্ডার মুছতে চান? এই কাজটি আর পূর্বাবস্থায় ফেরানো যাবে না!"
        },
        deleteAllFilesAndDirectories2: {
          title: "সব ফাইল ও ফোল্ডার মুছুন",
          message: "আপনি কি সম্পূর্ণ নিশ্চিত? এই কাজটি আর পূর্বাবস্থায় ফেরানো যাবে না!"
        },
        deleteVersionedFiles1: {
          title: "ফাইলের পুরোনো সংস্করণ মুছুন",
          message: "আপনি কি সত্যিই ফাইলের সব পুরোনো সংস্করণ মুছতে চান? এই কাজটি আর পূর্বাবস্থায় ফেরানো যাবে না!"
        },
        deleteVersionedFiles2: {
          title: "ফাইলের পুরোনো সংস্করণ মুছুন",
          message: "আপনি কি সম্পূর্ণ নিশ্চিত? এই কাজটি আর পূর্বাবস্থায় ফেরানো যাবে না!"
        },
        changeEmail: {
          newEmail: {
            title: "নতুন ইমেইল ঠিকানা",
            placeholder: "নতুন ইমেইল ঠিকানা"
          },
          confirmEmail: {
            title: "নতুন ইমেইল ঠিকানা নিশ্চিত করুন",
            placeholder: "নতুন ইমেইল ঠিকানা নিশ্চিত করুন"
          },
          password: {
            title: "আপনার পাসওয়ার্ড",
            placeholder: "পাসওয়ার্ড"
          }
        },
        updateNickname: {
          title: "ডাকনাম আপডেট করুন",
          placeholder: "নতুন ডাকনাম"
        },
        more: {
          title: "ওয়েব অ্যাপ খুলুন",
          message: "ওয়েব অ্যাপে আরও সেটিংস আছে। আপনি কি এখন সেটি খুলতে চান?"
        }
      },
      errors: {
        notAPicture: "এই ফাইলটি কোনো ছবি নয়।",
        emailsNotMatching: "নতুন ইমেইল ঠিকানা দুটি মেলেনি।",
        avatarLimit: "প্রোফাইল ছবির আকার 3 MiB সীমার চেয়ে বেশি।"
      }
    },
    index: {
      title: "সেটিংস",
      back: "ফিরে যান",
      items: {
        used: "{{max}}-এর মধ্যে {{used}} ব্যবহৃত ({{percentage}}%)",
        security: "নিরাপত্তা",
        events: "কার্যকলাপ",
        cameraUpload: "ক্যামেরা আপলোড",
        fileProvider: "ফাইল প্রোভাইডার",
        fileProviderInfo: "অ্যাপের বাইরে থেকেও আপনার ফাইল খুলতে iOS-এর Files ইন্টিগ্রেশন চালু করুন।",
        documentsProvider: "ডকুমেন্ট প্রোভাইডার",
        documentsProviderInfo: "অ্যাপের বাইরে থেকেও আপনার ফাইল খুলতে Android-এর Files ইন্টিগ্রেশন চালু করুন।",
        contacts: "পরিচিতি",
        advanced: "উন্নত",
        account: "অ্যাকাউন্ট",
        appearance: "প্রদর্শন"
      },
      prompts: {
        fileProvider: {
          title: "বায়োমেট্রিক যাচাইকরণ চালু আছে",
          message:
            "ফাইল প্রোভাইডার চালু করলে বায়োমেট্রিক যাচাইকরণ বন্ধ হয়ে যাবে। অর্থাৎ, অ্যাপ আনলক করতে আপনি বায়োমেট্রিক যাচাইকরণ ব্যবহার করতে পারবেন না। আপনি কি চালিয়ে যেতে চান?"
        },
        documentsProvider: {
          title: "বায়োমেট্রিক যাচাইকরণ চালু আছে",
          message:
            "ডকুমেন্ট প্রোভাইডার চালু করলে বায়োমেট্রিক যাচাইকরণ বন্ধ হয়ে যাবে। অর্থাৎ, অ্যাপ আনলক করতে আপনি বায়োমেট্রিক যাচাইকরণ ব্যবহার করতে পারবেন না। আপনি কি চালিয়ে যেতে চান?"
        }
      }
    },
    appearance: {
      title: "প্রদর্শন",
      items: {
        startOn: "শুরুর স্ক্রিন",
        startOn_home: "হোম",
        startOn_drive: "ড্রাইভ",
        startOn_photos: "ছবি",
        startOn_chats: "চ্যাট",
        startOn_notes: "নোট"
      }
    },
    personal: {
      title: "ব্যক্তিগত তথ্য",
      items: {
        firstName: "নামের প্রথম অংশ",
        lastName: "নামের শেষ অংশ",
        city: "শহর",
        country: "দেশ",
        companyName: "কোম্পানির নাম",
        vatId: "VAT নম্বর",
        street: "রাস্তা",
        postalCode: "পোস্টাল কোড",
        streetNumber: "বাড়ির নম্বর"
      },
      prompts: {
        edit: {
          title: "সম্পাদনা করুন"
        }
      }
    }
  },
  photos: {
    title: "ছবি",
    list: {
      empty: "এখনও কোনো ছবি নেই",
      emptySearch: "এই অনুসন্ধানে কোনো ছবি পাওয়া যায়নি",
      error: "আপনার ছবি লোড করা যায়নি, অনুগ্রহ করে পরে আবার চেষ্টা করুন"
    },
    state: {
      paused: "বিরতি দেওয়া হয়েছে",
      synced: "সিঙ্ক হয়েছে",
      syncing: "সিঙ্ক হচ্ছে",
      syncingProgress: "{{total}}টির মধ্যে {{done}}টি আইটেম সিঙ্ক হয়েছে"
    },
    menu: {
      settings: "সেটিংস"
    },
    header: {
      selected: "{{count}}টি নির্বাচিত"
    },
    settings: {
      albums: {
        title: "অ্যালবাম",
        item: {
          missing: "পাওয়া যাচ্ছে না বা নাম বদলানো হয়েছে",
          subTitle: "{{count}}টি আইটেম"
        },
        list: {
          empty: "কোনো অ্যালবাম পাওয়া যায়নি",
          emptySearch: "এই অনুসন্ধানে কোনো অ্যালবাম পাওয়া যায়নি",
          error: "আপনার অ্যালবাম লোড করা যায়নি, অনুগ্রহ করে পরে আবার চেষ্টা করুন"
        }
      },
      index: {
        title: "সেটিংস",
        items: {
          enabled: "চালু",
          albums: "অ্যালবাম",
          albumsInfo: "ক্যামেরা আপলোডে কোন অ্যালবামগুলি থাকবে তা বেছে নিন।",
          cloudDirectory: "ক্লাউড ফোল্ডার",
          cloudDirectoryNotSet: "সেট করা নেই",
          videos: "ভিডিও",
          videosInfo: "ক্যামেরা আপলোডে ভিডিও অন্তর্ভুক্ত করুন।",
          cellular: "মোবাইল ডেটা",
          cellularInfo: "মোবাইল ডেটা দিয়ে ক্যামেরা আপলোডের অনুমতি দিন। এতে অনেক ডেটা খরচ হতে পারে।",
          background: "ব্যাকগ্রাউন্ডে",
          backgroundInfo:
            "ব্যাকগ্রাউন্ডে ক্যামেরা আপলোডের অনুমতি দিন। এতে ব্যাটারি বেশি খরচ হতে পারে। ব্যাকগ্রাউন্ডে শুধু ছবি আপলোড হয়। অ্যাপটি জোর করে বন্ধ করা হলে এটি কাজ করে না।",
          lowBattery: "কম ব্যাটারি",
          lowBatteryInfo: "ব্যাটারি কম থাকলে ক্যামেরা আপলোড বন্ধ রাখুন।",
          compress: "কমপ্রেস করুন",
          compressInfo: "স্টোরেজের জায়গা বাঁচাতে ছবি কমপ্রেস করুন। এতে ছবির মান কমে যেতে পারে। JPG কমপ্রেশন, মান 80%।",
          permissionsError: "অনুমতির সমস্যা",
          permissionsErrorInfo: "অনুগ্রহ করে সিস্টেম সেটিংসে গিয়ে অ্যাপটিকে আপনার ছবি ও ভিডিও ব্যবহারের অনুমতি দিন।",
          onlyDeltasAfterActivation: "চালু করার পর থেকে",
          onlyDeltasAfterActivationInfo: "এটি চালু থাকলে শুধু ক্যামেরা আপলোড চালু করার পরে তোলা ছবি ও ভিডিও আপলোড হবে।"
        },
        errors: {
          noPermissions: "আপনার ছবি দেখতে মিডিয়ার অনুমতি দিতে হবে।",
          noAlbumsSelected: "অনুগ্রহ করে অন্তত একটি অ্যালবাম বেছে নিন, যেখান থেকে ছবি আপলোড হবে।",
          invalidCloudDirectory: "নির্বাচিত ক্লাউড ফোল্ডারটি সঠিক নয়। অনুগ্রহ করে একটি সঠিক ফোল্ডার বেছে নিন।"
        }
      }
    }
  },
  tabBar: {
    home: "হোম",
    drive: "ড্রাইভ",
    photos: "ছবি",
    notes: "নোট",
    chats: "চ্যাট",
    settings: "সেটিংস"
  },
  auth: {
    registrationSuccessful: "নিবন্ধন সফল হয়েছে! অনুগ্রহ করে আপনার ইমেইল দেখে অ্যাকাউন্টটি নিশ্চিত করুন।",
    prompts: {
      "2fa": {
        title: "দুই ধাপের যাচাইকরণ",
        placeholder: "কোড"
      },
      resendConfirmation: {
        title: "নিশ্চিতকরণ আবার পাঠান",
        placeholder: "ইমেইল ঠিকানা",
        success: "{{email}} নিবন্ধিত থাকলে সেখানে নিশ্চিতকরণ ইমেইল পাঠানো হয়েছে।"
      },
      forgotPassword: {
        title: "পাসওয়ার্ড ভুলে গেছেন",
        placeholder: "ইমেইল ঠিকানা",
        success: "ইমেইল ঠিকানাটি নিবন্ধিত থাকলে আপনি পাসওয়ার্ড রিসেট করার নির্দেশনাসহ একটি ইমেইল পাবেন।"
      }
    },
    index: {
      signUp: "বিনামূল্যে সাইন আপ করুন",
      login: "লগ ইন করুন",
      hero: {
        first: "এন্ড-টু-এন্ড এনক্রিপ্টেড",
        second: "ক্লাউড প্ল্যাটফর্ম"
      }
    },
    login: {
      title: "লগ ইন করুন",
      welcome: "আবার স্বাগতম!",
      loginUsingCreds: "আপনার ইমেইল ও পাসওয়ার্ড দিয়ে লগ ইন করুন",
      forgotPassword: "পাসওয়ার্ড ভুলে গেছেন?",
      login: "লগ ইন করুন",
      signUp: "বিনামূল্যে সাইন আপ করুন",
      next: "পরবর্তী",
      submit: "লগ ইন করুন",
      header: {
        cancel: "বাতিল করুন"
      },
      errors: {
        emptyFields: "অনুগ্রহ করে সব ঘর পূরণ করুন।"
      },
      form: {
        email: {
          label: "ইমেইল ঠিকানা",
          placeholder: "আপনার ইমেইল ঠিকানা লিখুন"
        },
        password: {
          label: "পাসওয়ার্ড",
          placeholder: "আপনার পাসওয়ার্ড লিখুন"
        }
      }
    },
    register: {
      title: "সাইন আপ করুন",
      createAccount: "অ্যাকাউন্ট তৈরি করুন",
      resendConfirmationEmail: "নিশ্চিতকরণ ইমেইল আবার পাঠান",
      next: "পরবর্তী",
      header: {
        cancel: "বাতিল করুন",
        title: "সাইন আপ করুন"
      },
      hero: {
        create: "আপনার বিনামূল্যের অ্যাকাউন্ট তৈরি করুন",
        description: "আপনার Orvex অ্যাকাউন্ট শুরু করতে ইমেইল ও পাসওয়ার্ড ঠিক করুন।"
      },
      form: {
        email: {
          label: "ইমেইল ঠিকানা",
          placeholder: "আপনার ইমেইল ঠিকানা লিখুন"
        },
        confirmEmail: {
          label: "ইমেইল ঠিকানা নিশ্চিত করুন",
          placeholder: "আপনার ইমেইল ঠিকানা নিশ্চিত করুন"
        },
        password: {
          label: "পাসওয়ার্ড",
          placeholder: "আপনার পাসওয়ার্ড লিখুন"
        },
        confirmPassword: {
          label: "পাসওয়ার্ড নিশ্চিত করুন",
          placeholder: "আপনার পাসওয়ার্ড নিশ্চিত করুন"
        }
      },
      passwordStrength: {
        length: "দৈর্ঘ্য",
        uppercase: "বড় হাতের অক্ষর",
        lowercase: "ছোট হাতের অক্ষর",
        numbers: "সংখ্যা",
        specialCharacters: "বিশেষ চিহ্ন",
        weak: "দুর্বল",
        medium: "মাঝারি",
        strong: "শক্তিশালী",
        best: "সেরা"
      },
      errors: {
        emptyFields: "অনুগ্রহ করে সব ঘর পূরণ করুন।",
        passwordsDoNotMatch: "পাসওয়ার্ড দুটি মেলেনি।",
        emailAddressesDoNotMatch: "ইমেইল ঠিকানা দুটি মেলেনি।",
        weakPassword:
          "আপনার পাসওয়ার্ড খুব দুর্বল। অনুগ্রহ করে আরও শক্তিশালী পাসওয়ার্ড বেছে নিন। এতে কমপক্ষে 10টি অক্ষর এবং বড় হাতের ও ছোট হাতের অক্ষর, সংখ্যা ও বিশেষ চিহ্ন থাকতে হবে।"
      }
    }
  },
  editPublicLink: {
    title: "পাবলিক লিংক সম্পাদনা",
    cancel: "বাতিল করুন",
    shareDialogTile: "Orvex পাবলিক লিংক",
    unsavedChanges: "পরিবর্তন সেভ করা হয়নি",
    prompts: {
      keepPassword: "সার্ভার লিংকের পাসওয়ার্ড পড়তে পারে না। পাসওয়ার্ডটি রাখতে এটি আবার লিখুন।",
      editPassword: {
        title: "পাসওয়ার্ড সম্পাদনা করুন",
        placeholder: "পাসওয়ার্ড সরাতে খালি রাখুন"
      }
    },
    items: {
      enabled: "চালু",
      password: "পাসওয়ার্ড",
      edit: "সম্পাদনা করুন",
      expiration: "মেয়াদ",
      expirationNever: "সীমাহীন",
      expiration1h: "1 ঘণ্টা",
      expiration6h: "6 ঘণ্টা",
      expiration12h: "12 ঘণ্টা",
      expiration1d: "1 দিন",
      expiration3d: "3 দিন",
      expiration7d: "7 দিন",
      expiration14d: "14 দিন",
      expiration30d: "30 দিন",
      downloadButton: "ডাউনলোড বোতাম",
      shareLink: "লিংক শেয়ার করুন"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "পরিচিতি বাছুন",
      cancel: "বাতিল করুন",
      done: "সম্পন্ন",
      selectContact: "পরিচিতি বাছুন"
    },
    toolbar: {
      selected: "নির্বাচিত: {{countOrName}}"
    },
    list: {
      footer: "{{count}}টি পরিচিতি",
      empty: "এখনও কোনো পরিচিতি নেই",
      emptySearch: "এই অনুসন্ধানে কোনো পরিচিতি পাওয়া যায়নি",
      error: "আপনার পরিচিতি লোড করা যায়নি, অনুগ্রহ করে পরে আবার চেষ্টা করুন"
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "আইটেম বাছুন",
      cancel: "বাতিল করুন",
      done: "সম্পন্ন",
      selectItem: "আইটেম বাছুন",
      selectFile: "ফাইল বাছুন",
      selectDirectory: "ফোল্ডার বাছুন",
      selectFiles: "ফাইল বাছুন",
      selectDirectories: "ফোল্ডার বাছুন",
      drive: "ড্রাইভ",
      selectRoot: "ক্লাউড ড্রাইভ বাছুন",
      selectParent: "{{parent}} বাছুন"
    },
    toolbar: {
      selected: "নির্বাচিত: {{countOrName}}"
    },
    list: {
      footer: "{{count}}টি আইটেম",
      empty: "এখনও কিছু আপলোড করা হয়নি",
      emptySearch: "এই অনুসন্ধানে কোনো আইটেম পাওয়া যায়নি",
      error: "আপনার ফাইল লোড করা যায়নি, অনুগ্রহ করে পরে আবার চেষ্টা করুন"
    },
    prompts: {
      createDirectory: {
        title: "ফোল্ডার তৈরি করুন",
        placeholder: "ফোল্ডারের নাম",
        success: "{{name}} তৈরি করা হয়েছে"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "নির্বাচিত: {{countOrName}}",
    header: {
      selectPlaylists: "প্লেলিস্ট বাছুন",
      cancel: "বাতিল করুন",
      done: "সম্পন্ন",
      selectPlaylist: "প্লেলিস্ট বাছুন"
    },
    toolbar: {
      selected: "নির্বাচিত: {{countOrName}}"
    },
    list: {
      footer: "{{count}}টি প্লেলিস্ট",
      empty: "এখনও কোনো প্লেলিস্ট নেই",
      emptySearch: "এই অনুসন্ধানে কোনো প্লেলিস্ট পাওয়া যায়নি",
      error: "আপনার প্লেলিস্ট লোড করা যায়নি, অনুগ্রহ করে পরে আবার চেষ্টা করুন"
    },
    item: {
      subTitle: "{{count}}টি ট্র্যাক, আপডেট: {{date}}"
    },
    prompts: {
      createPlaylist: {
        title: "প্লেলিস্ট তৈরি করুন",
        placeholder: "প্লেলিস্টের নাম"
      }
    }
  },
  shareIntent: {
    header: {
      title: "Orvex-এ সেভ করুন",
      cancel: "বাতিল করুন",
      upload: "আপলোড করুন"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "{{count}}টি ট্র্যাক, আপডেট: {{date}}",
      menu: {
        play: "চালান",
        delete: "মুছুন",
        addToQueue: "সারিতে যোগ করুন",
        cancel: "বাতিল করুন"
      }
    },
    list: {
      footer: "{{count}}টি প্লেলিস্ট",
      empty: "এখনও কোনো প্লেলিস্ট নেই",
      emptySearch: "এই অনুসন্ধানে কোনো প্লেলিস্ট পাওয়া যায়নি",
      error: "আপনার প্লেলিস্ট লোড করা যায়নি, অনুগ্রহ করে পরে আবার চেষ্টা করুন"
    },
    playlist: {
      item: {
        menu: {
          play: "চালান",
          addToPlaylist: "প্লেলিস্টে যোগ করুন",
          addToQueue: "সারিতে যোগ করুন",
          removeFromPlaylist: "প্লেলিস্ট থেকে সরান",
          cancel: "বাতিল করুন"
        }
      },
      list: {
        footer: "{{count}}টি ট্র্যাক",
        empty: "এখনও কোনো ট্র্যাক নেই",
        emptySearch: "এই অনুসন্ধানে কোনো ট্র্যাক পাওয়া যায়নি",
        error: "আপনার ট্র্যাক লোড করা যায়নি, অনুগ্রহ করে পরে আবার চেষ্টা করুন"
      }
    },
    bottom: {
      clearQueue: "সারি খালি করুন",
      position: "অবস্থান",
      shuffle: "এলোমেলো ক্রম",
      previous: "আগের ট্র্যাক",
      next: "পরের ট্র্যাক",
      repeatOff: "পুনরাবৃত্তি: বন্ধ",
      repeatTrack: "পুনরাবৃত্তি: ট্র্যাক",
      repeatQueue: "পুনরাবৃত্তি: সারি",
      unknownTitle: "অজানা শিরোনাম",
      unknownArtist: "অজানা শিল্পী",
      noTrackQueued: "সারিতে কোনো ট্র্যাক নেই"
    },
    prompts: {
      createPlaylist: {
        title: "প্লেলিস্ট তৈরি করুন",
        placeholder: "প্লেলিস্টের নাম"
      },
      deletePlaylist: {
        title: "প্লেলিস্ট মুছুন",
        message: "আপনি কি সত্যিই এই প্লেলিস্টটি মুছতে চান? এই কাজটি আর পূর্বাবস্থায় ফেরানো যাবে না!"
      }
    },
    header: {
      title: "প্লেলিস্ট"
    }
  },
  transfers: {
    info: "{{ongoingTransfers}}টি আইটেম ট্রান্সফার হচ্ছে, গতি {{speed}}, বাকি {{remaining}}",
    infoNoTime: "{{ongoingTransfers}}টি আইটেম ট্রান্সফার হচ্ছে, গতি {{speed}}",
    noOngoingTransfers: "কোনো ট্রান্সফার চলছে না",
    notUploaded: "{{total}}টি ফাইলের মধ্যে {{missing}}টি আপলোড করা যায়নি। {{reason}}",
    interrupted: "আপলোডের সময় অ্যাপটি বন্ধ হয়ে গিয়েছিল।",
    header: {
      title: "ট্রান্সফার",
      back: "ফিরে যান"
    },
    list: {
      empty: "এখনও কোনো ট্রান্সফার নেই",
      emptySearch: "এই অনুসন্ধানে কোনো ট্রান্সফার পাওয়া যায়নি",
      error: "আপনার ট্রান্সফার লোড করা যায়নি, অনুগ্রহ করে পরে আবার চেষ্টা করুন"
    },
    transfer: {
      resume: "আবার শুরু করুন",
      pause: "বিরতি দিন",
      cancel: "বাতিল করুন",
      cancelAll: "সব বাতিল করুন",
      stop: "থামান",
      stopAll: "সব থামান"
    }
  },
  textEditor: {
    unsavedChanges: "পরিবর্তন সেভ করা হয়নি",
    savedBeside: "এই ফাইলটি এর মধ্যে বদলানো বা সরানো হয়েছে। আপনার লেখা {{name}} নামে সেভ করা হয়েছে।",
    readOnly: "শুধু পড়া যাবে",
    savedSuccess: "সফলভাবে সেভ হয়েছে",
    saved: "সেভ হয়েছে",
    header: {
      back: "ফিরে যান"
    }
  },
  contacts: {
    menu: {
      remove: "সরান",
      block: "ব্লক করুন",
      unblock: "আনব্লক করুন",
      cancel: "বাতিল করুন",
      accept: "গ্রহণ করুন",
      decline: "প্রত্যাখ্যান করুন"
    }
  },
  biometric: {
    appLockedFor: "অ্যাপটি {{seconds}} সেকেন্ডের জন্য লক করা আছে",
    authenticateUsingPin: "আপনার PIN দিয়ে পরিচয় যাচাই করুন",
    authenticateUsingBiometrics: "বায়োমেট্রিক দিয়ে পরিচয় যাচাই করুন",
    prompts: {
      pin: {
        title: "আপনার PIN লিখুন",
        placeholder: "PIN"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "অনেকবার ভুল চেষ্টা হয়েছে। অনুগ্রহ করে পরে আবার চেষ্টা করুন।",
      incorrectPin: "ভুল PIN। অনুগ্রহ করে আবার চেষ্টা করুন।"
    }
  },
  offlineListHeader: {
    title: "অফলাইন মোড"
  },
  formatBytes: {
    b: "বাইট",
    kib: "KiB",
    mib: "MiB",
    gib: "GiB",
    tib: "TiB",
    pib: "PiB",
    eib: "EiB",
    zib: "ZiB",
    yib: "YiB"
  },
  bpsToReadable: {
    b: "B/s",
    kib: "KiB/s",
    mib: "MiB/s",
    gib: "GiB/s",
    tib: "TiB/s",
    pib: "PiB/s",
    eib: "EiB/s",
    zib: "ZiB/s",
    yib: "YiB/s"
  }
} satisfies Catalogue

/**
 * `satisfies` compares the object with `Catalogue` at compile time without changing its type, so
 * an importer sees the type inferred from the texts above and not `Catalogue` itself. Nothing is
 * checked at run time. When a key is renamed, the code that looks it up by its path has to change
 * with it, as do the other catalogues that share this shape.
 */
export default bn
