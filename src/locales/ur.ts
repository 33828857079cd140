/*
 * Supplies the Urdu text of the app's interface as one nested object of strings, grouped by screen
 * or feature and then by role, such as headers, lists, menus, prompts and errors. There is no
 * logic here: a text is found by its key path, for example errors.wrongCode, and parts in double
 * braces are slots for values filled in elsewhere. The Catalogue type from the en module is the
 * contract for the object's shape, and the satisfies check at the end of the literal compares the
 * two at compile time. Because the import is type-only, it is erased from the emitted JavaScript
 * and does not load the en module at run time.
 */
import type { Catalogue } from "./en"

/**
 * Translate values only; keys and the names inside double braces are identifiers and must stay as
 * they are. Slots may move to suit Urdu word order: in errors.filesNotDownloaded the total comes
 * first, so total 10 and missing 3 read "10 میں سے 3 فائلیں". In pairs such as move_one and
 * move_other, only the second shows the count. Keys like "2fa" need quotes because an identifier
 * cannot start with a digit. Settings.index.items.used already contains the percent sign, so its
 * percentage must arrive as a bare number. Limits quoted in texts, such as 3 MiB or 10 characters,
 * are wording and enforce nothing.
 */
const ur = {
  copiedToClipboard: "کلپ بورڈ پر کاپی کیا گیا",
  loading: "لوڈ ہو رہا ہے",
  localAuthentication: {
    cancelLabel: "منسوخ کریں",
    promptMessage: "جاری رکھنے کے لیے تصدیق کریں"
  },
  errors: {
    title: "خرابی",
    cannotOpenURL: "یہ URL نہیں کھولا جا سکتا۔",
    passwordProtected: "یہ دستاویز پاس ورڈ سے محفوظ ہے۔",
    screenFailed: "یہ اسکرین دکھائی نہیں جا سکی۔",
    tryAgain: "دوبارہ کوشش کریں",
    youAreOffline: "آپ اس وقت آف لائن ہیں۔ براہ کرم اپنا انٹرنیٹ کنکشن چیک کریں۔",
    notEnoughDiskSpace: "ڈیوائس پر کافی اسٹوریج دستیاب نہیں ہے۔",
    filesNotDownloaded: "{{total}} میں سے {{missing}} فائلیں ڈاؤن لوڈ نہیں ہو سکیں:",
    sharingNotAvailable: "اس ڈیوائس پر شیئرنگ دستیاب نہیں ہے۔",
    nameTaken: "اس نام کا آئٹم پہلے سے موجود ہے۔",
    invalidName: "اس نام کی اجازت نہیں ہے۔",
    tooLarge: "مواد بہت بڑا ہے۔",
    wrongCredentials: "غلط ای میل ایڈریس یا پاس ورڈ۔",
    wrongPassword: "غلط پاس ورڈ۔",
    wrongCode: "غلط کوڈ۔",
    emailNotConfirmed: "براہ کرم پہلے اپنے ای میل ایڈریس کی تصدیق کریں۔",
    emailTaken: "یہ ای میل ایڈریس پہلے سے رجسٹرڈ ہے۔",
    userNotFound: "اس ای میل ایڈریس کا کوئی صارف نہیں ہے۔",
    openInAnotherTab: "Orvex ایک اور ٹیب میں کھلا ہے۔ یہاں جاری رکھنے کے لیے وہ ٹیب بند کریں۔",
    cannotStart: "اس براؤزر میں Orvex شروع نہیں ہو سکتا۔",
    fileChanged: "اس دوران یہ فائل تبدیل یا ڈیلیٹ ہو چکی ہے۔ اسے اس کی ڈائریکٹری سے دوبارہ کھولیں۔",
    itemNoLongerExists: "یہ آئٹم اب موجود نہیں ہے۔",
    publicLinkNoLongerExists: "یہ عوامی لنک اب موجود نہیں ہے۔",
    playlistNoLongerExists: "یہ پلے لسٹ اب موجود نہیں ہے۔",
    trackCannotBePlayed: "یہ ٹریک نہیں چلایا جا سکتا۔"
  },
  alertPrompt: {
    defaults: {
      title: "عنوان",
      okText: "ٹھیک ہے",
      cancelText: "منسوخ کریں"
    },
    leaveWithoutSaving: "کیا آپ تبدیلیاں محفوظ کیے بغیر باہر جانا چاہتے ہیں؟",
    exportMasterKeys: {
      title: "ماسٹر کیز برآمد کریں",
      message:
        "آپ نے ابھی تک اپنی ماسٹر کیز برآمد نہیں کیں۔ پرزور سفارش کی جاتی ہے کہ انہیں ابھی برآمد کر کے کسی محفوظ جگہ پر رکھیں۔",
      okText: "ایکسپورٹ",
      cancelText: "بعد"
    },
    storageUsageOverLimit: {
      title: "اسٹوریج کی حد سے تجاوز",
      message:
        "آپ اپنی اسٹوریج کی حد سے تجاوز کر چکے ہیں۔ ڈیٹا کو غیر ارادی طور پر حذف ہونے سے بچانے کیلئے براہ کرم کچھ جگہ خالی کریں یا اپنا پلان اپ گریڈ کریں۔",
      okText: "اپ گریڈ",
      cancelText: "بعد"
    },
    exportMasterKeys2: {
      title: "ماسٹر کیز برآمد کریں",
      message:
        "پرزور سفارش کی جاتی ہے کہ اپنی ماسٹر کیز برآمد کر کے کسی محفوظ جگہ پر رکھیں۔ اگر آپ اپنا پاسورڈ بھول گئے تو ماسٹر کیز کے بغیر اپنے ڈیٹا تک رسائی حاصل نہیں کر سکیں گے۔",
      okText: "برآمد کریں",
      cancelText: "منسوخ کریں"
    }
  },
  inputPrompt: {
    defaults: {
      title: "عنوان",
      okText: "ٹھیک ہے",
      cancelText: "منسوخ کریں"
    }
  },
  drive: {
    itemSharedWith: "آئٹم {{name}} کو {{email}} کے ساتھ شیئر کیا گیا",
    itemShared: "{{name}} شیئر کیا گیا",
    header: {
      title: {
        drive: "ڈرائیو",
        selected: "{{count}} منتخب کردہ",
        recents: "حالیہ",
        favorites: "پسندیدہ",
        sharedIn: "آپ کے ساتھ شیئر کردہ",
        sharedOut: "دوسروں کے ساتھ شیئر کردہ",
        offline: "آف لائن دستیاب",
        links: "عوامی لنکس",
        trash: "کچرا"
      },
      rightView: {
        selectAll: "سب منتخب کریں",
        deselectAll: "سب غیر منتخب کریں",
        actionSheet: {
          cancel: "منسوخ کریں",
          noMediaPermissions: "تصاویر اور ویڈیوز اپلوڈ کرنے کے لیے آپ کو میڈیا کی اجازت دینی ہوگی۔",
          itemsUploaded: "{{count}} آئٹمز اپلوڈ کیے گئے",
          directoryNamePlaceholder: "ڈائریکٹری کا نام",
          textFileNamePlaceholder: "ٹیکسٹ فائل کا نام",
          upload: {
            files: "فائلز اپ لوڈ کریں",
            directory: "ڈائریکٹری اپ لوڈ کریں",
            media: "میڈیا اپ لوڈ کریں",
            uploaded: "{{name}} اپلوڈ کیا گیا",
            emptyDirectory: "منتخب کردہ ڈائریکٹری خالی ہے۔"
          },
          create: {
            textFile: "ٹیکسٹ فائل تخلیق کریں",
            directory: "ڈائریکٹری بنائیں",
            photo: "تصویر کھینچیں",
            alreadyExists: "{{name}} پہلے سے موجود ہے",
            created: "{{name}} بنایا گیا"
          }
        },
        dropdown: {
          transfers: "ٹرانسفرز",
          listMode: "فہرست کی شکل میں دیکھیں",
          gridMode: "گرڈ کی شکل میں دیکھیں",
          bulkActions: "اجتماعی کارروائیاں",
          sortBy: {
            sortBy: "ترتیب بلحاظ",
            ascending: "چڑھتا ہوا",
            descending: "اُترتا ہوا",
            name: {
              title: "نام",
              ascendingTitle: "اے سے زیڈ",
              descendingTitle: "Z سے A"
            },
            uploadDate: {
              title: "اپ لوڈ کی تاریخ",
              ascendingTitle: "سب سے پرانا پہلے",
              descendingTitle: "سب سے نیا پہلے"
            },
            lastModified: {
              title: "آخری ترمیم",
              ascendingTitle: "سب سے پرانا پہلے",
              descendingTitle: "سب سے نیا پہلے"
            },
            type: {
              title: "قسم",
              ascendingTitle: "چڑھتا ہوا",
              descendingTitle: "اُترتا ہوا"
            },
            size: {
              title: "سائز",
              ascendingTitle: "سب سے چھوٹا پہلے",
              descendingTitle: "سب سے بڑا پہلے"
            }
          }
        }
      }
    },
    list: {
      footer: "{{count}} آئٹمز",
      empty: "کوئی آئٹم نہیں ملا",
      emptySearch: "اس تلاش کے لیے کوئی آئٹم نہیں ملا",
      error: "آپ کی ڈرائیو لوڈ کرنے میں ایک غلطی ہوئی، براہ کرم بعد میں کوشش کریں",
      item: {
        menu: {
          select: "منتخب کریں",
          deselect: "غیر منتخب کریں",
          download: "ڈاؤن لوڈ",
          publicLink: "عوامی لنک",
          share: "شیئر کریں",
          export: "ایکسپورٹ",
          favorite: "پسندیدہ",
          unfavorite: "غیر پسندیدہ بنائیں",
          favorited: "پسندیدہ بنایا گیا",
          selectAll: "سب منتخب کریں",
          deselectAll: "سب غیر منتخب کریں",
          info: "معلومات",
          rename: "نام تبدیل کریں",
          move: "منتقل کریں",
          copyId: "آئی ڈی کاپی کریں",
          delete: "حذف کریں",
          trash: "کچرا",
          restore: "بحال کریں",
          preview: "پریویو",
          deletePermanently: "ہمیشہ کیلئے حذف کریں",
          open: "کھولیں",
          color: "رنگ",
          copyPath: "پاتھ کاپی کریں",
          makeAvailableOffline: "آف لائن دستیاب بنائیں",
          removeOffline: "آف لائن فائل ہٹائیں",
          downloadFolder: "فولڈر ڈاؤن لوڈ کریں",
          saveToGallery: "گیلری میں محفوظ کریں",
          copy: "کاپی کریں",
          id: "آئی ڈی",
          path: "راستہ",
          location: "مقام",
          versionHistory: "ورژن کی تاریخ",
          properties: "خصوصیات",
          clipboard: "کلیپ بورڈ",
          withUser: "صارف کے ساتھ",
          removeSharedIn: "ہٹائیں",
          removeSharedOut: "اشتراک بند کریں",
          disablePublicLink: "لنک غیر فعال کریں",
          availableOffline: "آف لائن دستیاب",
          share_one: "آئٹم شیئر کریں",
          share_other: "{{count}} آئٹمز شیئر کریں",
          favorite_one: "پسندیدہ آئٹم",
          favorite_other: "{{count}} آئٹمز پسندیدہ بنائیں",
          move_one: "آئٹم کو منتقل کریں",
          move_other: "{{count}} آئٹمز منتقل کریں",
          trash_one: "کچرا آئٹم",
          trash_other: "{{count}} آئٹمز ردی میں ڈالیں"
        }
      }
    },
    search: {
      list: {
        footer: "{{count}} آئٹمز",
        empty: "کوئی آئٹم نہیں ملا",
        emptySearch: "اس تلاش کے لیے کوئی آئٹم نہیں ملا",
        error: "تلاش کے نتائج لوڈ کرنے میں ایک غلطی ہوئی، براہ کرم بعد میں کوشش کریں"
      }
    },
    prompts: {
      renameItem: {
        title: "نام تبدیل کریں",
        placeholder: "نیا نام"
      },
      trashItem: {
        title: "کچرے میں منتقل کریں",
        message: "کیا آپ واقعی اس آئٹم کو ٹریش میں منتقل کرنا چاہتے ہیں؟ آپ اسے بعد میں بحال کر سکتے ہیں۔"
      },
      removeSharedInItem: {
        title: "ہٹائیں",
        message:
          "کیا آپ واقعی اس آئٹم کو اپنے ساتھ شیئر کردہ آئیٹمز سے ہٹانا چاہتے ہیں؟ اس کے بعد آپ نہ اسے دیکھ سکیں گے اور نہ اس تک رسائی حاصل کر سکیں گے۔"
      },
      removeSharedOutItem: {
        title: "اشتراک بند کریں",
        message: "کیا آپ واقعی اس آئٹم کا اشتراک بند کرنا چاہتے ہیں؟ صارف اس تک مزید رسائی حاصل نہیں کر سکے گا۔"
      },
      deletePermanently: {
        title: "ہمیشہ کیلئے حذف کریں",
        message: "کیا آپ واقعی اس آئٹم کو ہمیشہ کے لیے حذف کرنا چاہتے ہیں؟ اس عمل کو واپس نہیں لیا جا سکتا!"
      },
      trashItems: {
        title: "کچرے میں منتقل کریں",
        message: "کیا آپ واقعی {{count}} آئٹمز کو ٹریش میں منتقل کرنا چاہتے ہیں؟ آپ انہیں بعد میں بحال کر سکتے ہیں۔"
      },
      deleteItemsPermanently: {
        title: "ہمیشہ کیلئے حذف کریں",
        message: "کیا آپ واقعی {{count}} آئٹمز کو ہمیشہ کے لیے حذف کرنا چاہتے ہیں؟ اس عمل کو واپس نہیں لیا جا سکتا!"
      },
      removeSharedInItems: {
        title: "ہٹائیں",
        message:
          "کیا آپ واقعی {{count}} آئٹمز کو اپنے ساتھ شیئر کردہ آئیٹمز سے ہٹانا چاہتے ہیں؟ اس کے بعد آپ نہ انہیں دیکھ سکیں گے اور نہ ان تک رسائی حاصل کر سکیں گے۔"
      },
      removeSharedOutItems: {
        title: "اشتراک بند کریں",
        message:
          "کیا آپ واقعی {{count}} آئٹمز کا اشتراک بند کرنا چاہتے ہیں؟ صارفین ان تک مزید رسائی حاصل نہیں کر سکیں گے۔"
      },
      disablePublicLink: {
        title: "پبلک لنک غیر فعال کریں",
        message: "کیا آپ واقعی اس پبلک لنک کو غیر فعال کرنا چاہتے ہیں؟ اس کا پتہ پھر کبھی کام نہیں کرے گا۔"
      },
      disablePublicLinks: {
        title: "پبلک لنکس غیر فعال کریں",
        message:
          "کیا آپ واقعی {{count}} آئٹمز کے پبلک لنکس غیر فعال کرنا چاہتے ہیں؟ ان لنکس تک مزید رسائی نہیں ہو سکے گی۔"
      },
      removeOfflineFiles: {
        title: "آف لائن فائلیں ہٹائیں",
        message:
          "کیا آپ واقعی اس ڈیوائس سے {{count}} آف لائن فائلیں ہٹانا چاہتے ہیں؟ یہ مزید آف لائن دستیاب نہیں رہیں گی۔"
      }
    }
  },
  gallery: {
    noPreviewAvailable: "کوئی پیش منظر دستیاب نہیں"
  },
  nwui: {
    search: {
      placeholder: "تلاش...",
      cancel: "منسوخ کریں"
    }
  },
  sheets: {
    itemInfo: {
      name: "نام",
      size: "سائز",
      type: "قسم",
      location: "مقام",
      modified: "ترمیم شدہ",
      uploaded: "اپ لوڈ شدہ",
      directories: "ڈائریکٹریز",
      files: "فائلیں",
      notAvailable: "دستیاب نہیں",
      creation: "تخلیق شدہ",
      directory: "ڈائریکٹری"
    },
    colorPicker: {
      select: "منتخب کریں",
      cancel: "منسوخ کریں"
    }
  },
  fileVersionHistory: {
    header: {
      title: "ورژن کی تاریخ"
    },
    list: {
      empty: "ابھی تک کوئی ورژن نہیں",
      emptySearch: "اس تلاش کے لیے کوئی ورژن نہیں ملا",
      error: "فائل کے ورژنز لوڈ کرنے میں ایک غلطی ہوئی، براہ کرم بعد میں کوشش کریں",
      item: {
        current: "موجودہ",
        delete: "حذف کریں",
        restore: "بحال کریں"
      }
    },
    alerts: {
      delete: {
        title: "ورژن حذف کریں",
        message: "کیا آپ واقعی اس ورژن کو حذف کرنا چاہتے ہیں؟ اس عمل کو واپس نہیں لیا جا سکتا!",
        confirm: "حذف کریں",
        cancel: "منسوخ کریں"
      },
      restore: {
        title: "ورژن بحال کریں",
        message: "کیا آپ واقعی اس ورژن کو بحال کرنا چاہتے ہیں؟ یہ موجودہ فائل کی جگہ لے لے گا۔",
        confirm: "بحال کریں",
        cancel: "منسوخ کریں"
      }
    }
  },
  home: {
    title: "ہوم",
    container: {
      recents: {
        title: "حالیہ"
      },
      favorites: {
        title: "پسندیدہ"
      },
      sharedIn: {
        title: "آپ کے ساتھ شیئر کردہ"
      },
      sharedOut: {
        title: "دوسروں کے ساتھ شیئر کردہ"
      },
      offline: {
        title: "آف لائن دستیاب"
      },
      links: {
        title: "عوامی لنکس"
      },
      trash: {
        title: "کچرا"
      }
    },
    listEmpty: {
      recents: "ابھی تک کوئی حالیہ آئٹم نہیں",
      favorites: "ابھی تک کوئی پسندیدہ آئٹم نہیں",
      sharedIn: "ابھی تک کوئی شیئر کردہ آئٹم نہیں",
      sharedOut: "ابھی تک کوئی شیئر کردہ آئٹم نہیں",
      offline: "ابھی تک کوئی آف لائن آئٹم نہیں",
      links: "ابھی تک کوئی پبلک لنک نہیں",
      trash: "ابھی تک کوئی ٹریشڈ آئٹم نہیں"
    }
  },
  chats: {
    chat: "چیٹ",
    chats: "چیٹس",
    typing: "{{users}} لکھ رہے ہیں...",
    messages: {
      goToNewest: "تازہ ترین پیغام پر جائیں",
      notSent: "نہیں بھیجا گیا",
      new: "نیا",
      everyone: "سب لوگ",
      unknown: "نامعلوم",
      edited: "(ترمیم شدہ)",
      encryptedTitle: "اینڈ ٹو اینڈ انکرپٹڈ چیٹ",
      encryptedText: "Orvex ہر چیٹ کو خودکار طور پر زیرو نالج اینڈ ٹو اینڈ انکرپشن سے محفوظ کرتا ہے۔",
      undecryptable: "پیغام ڈیکرپٹ نہیں کیا جا سکتا۔",
      menu: {
        copyText: "ٹیکسٹ نقل کریں",
        copyId: "آئی ڈی کاپی کریں",
        reply: "جواب دیں",
        edit: "ترمیم کریں",
        delete: "حذف کریں",
        disableEmbeds: "ایمبڈز غیر فعال کریں",
        cancel: "منسوخ کریں"
      },
      time: {
        now: "ابھی",
        todayAt: "آج {{date}} پر",
        yesterdayAt: "کل {{date}} کو",
        secondAgo: "{{seconds}} سیکنڈ پہلے",
        secondsAgo: "{{seconds}} سیکنڈز پہلے",
        minuteAgo: "{{minutes}} منٹ پہلے",
        minutesAgo: "{{minutes}} منٹ پہلے",
        hourAgo: "{{hours}} گھنٹہ پہلے",
        hoursAgo: "{{hours}} گھنٹے پہلے"
      }
    },
    menu: {
      leave: "چھوڑیں",
      delete: "حذف کریں",
      rename: "نام تبدیل کریں",
      mute: "خاموش",
      unmute: "آواز بحال کریں",
      archive: "آرکائیو",
      unarchive: "ان آرکائیو کریں",
      pin: "پن",
      unpin: "ان پن کریں",
      favorite: "پسندیدہ",
      unfavorite: "غیر پسندیدہ بنائیں",
      markAsRead: "پڑھا ہوا نشان زد کریں",
      participants: "شرکاء",
      muted: "خاموش کیا گیا"
    },
    prompts: {
      deleteMessage: {
        title: "پیغام حذف کریں",
        message: "کیا آپ واقعی اس پیغام کو حذف کرنا چاہتے ہیں؟ اس عمل کو واپس نہیں لیا جا سکتا!"
      },
      disableEmbeds: {
        title: "ایمبڈز غیر فعال کریں",
        message:
          "کیا آپ واقعی اس پیغام کے انبیڈز غیر فعال کرنا چاہتے ہیں؟ اس سے لنکس کے پریویو اور تمام انبیڈڈ مواد ہٹا دیا جائے گا۔"
      },
      leaveChat: {
        title: "چیٹ چھوڑیں",
        message: "کیا آپ واقعی اس چیٹ کو چھوڑنا چاہتے ہیں؟ آپ اس چیٹ میں مزید پیغامات دیکھ یا بھیج نہیں سکیں گے۔"
      },
      deleteChat: {
        title: "چیٹ حذف کریں",
        message:
          "کیا آپ واقعی اس چیٹ کو حذف کرنا چاہتے ہیں؟ یہ آپ کی فہرست سے حذف ہو جائے گی اور آپ اس میں مزید پیغامات دیکھ یا بھیج نہیں سکیں گے۔"
      },
      leaveChats: {
        title: "چیٹس چھوڑیں",
        message:
          "کیا آپ واقعی {{count}} چیٹس کو چھوڑنا چاہتے ہیں؟ آپ ان چیٹس میں مزید پیغامات دیکھ یا بھیج نہیں سکیں گے۔"
      },
      deleteChats: {
        title: "چیٹس حذف کریں",
        message:
          "کیا آپ واقعی {{count}} چیٹس کو حذف کرنا چاہتے ہیں؟ یہ آپ کی فہرست سے حذف ہو جائیں گی اور آپ ان میں مزید پیغامات دیکھ یا بھیج نہیں سکیں گے۔"
      },
      noLongerMember: "آپ اب اس چیٹ کے رکن نہیں ہیں۔ یہ متن نہیں بھیجا گیا:",
      renameChat: {
        title: "چیٹ کا نام تبدیل کریں",
        placeholder: "نیا نام"
      }
    },
    participants: {
      participants: "شرکاء",
      participant: "شرکت کار",
      menu: {
        remove: "ہٹائیں"
      },
      prompts: {
        remove: {
          title: "شرکت کرنے والے کو ہٹائیں",
          message: "کیا آپ واقعی اس شرکت کار کو ہٹانا چاہتے ہیں؟ وہ اس چیٹ میں مزید پیغامات دیکھ یا بھیج نہیں سکیں گے۔",
          success: "{{name}} ہٹا دیا گیا"
        }
      }
    },
    list: {
      empty: "کوئی چیٹ نہیں ملی",
      emptySearch: "اس تلاش کے لیے کوئی چیٹ نہیں ملی",
      error: "آپ کی چیٹس لوڈ کرنے میں ایک غلطی ہوئی، براہ کرم بعد میں کوشش کریں"
    },
    input: {
      placeholder: "پیغام لکھیں",
      send: "بھیجیں",
      suggestions: {
        emojis: {
          matching: "{{query}} سے ملتے جلتے ایموجیز"
        },
        mention: {
          matching: "{{query}} سے ملتے جلتے یوزرز"
        },
        replyTo: {
          replyingTo: "{{name}} کو جواب دے رہے ہیں"
        }
      },
      attachment: {
        continues: "اس میں زیادہ وقت لگ رہا ہے۔ تیار ہونے پر فائلیں پیغام میں شامل کر دی جائیں گی۔",
        options: {
          addMedia: "میڈیا شامل کریں",
          addPhotos: "تصویر کھینچیں",
          addFiles: "فائلیں شامل کریں",
          addDriveItems: "ڈرائیو کے آئٹمز شامل کریں",
          cancel: "منسوخ کریں"
        }
      }
    },
    header: {
      newMessages: "{{count}} نئے پیغامات",
      search: "چیٹس تلاش کریں...",
      title: "چیٹس"
    },
    item: {
      draft: "مسودہ",
      you: "آپ",
      noMessages: "ابھی تک کوئی پیغام نہیں"
    }
  },
  notes: {
    title: "نوٹس",
    list: {
      footer: "{{count}} آئٹمز",
      unsaved: "ابھی محفوظ نہیں ہوا",
      keptAsNew: "{{name}} اب دستیاب نہیں ہے۔ آپ کا متن ایک نئے نوٹ کے طور پر محفوظ ہو گیا ہے۔",
      empty: "ابھی تک کوئی نوٹ نہیں",
      emptySearch: "اس تلاش کے لیے کوئی نوٹ نہیں ملا",
      error: "آپ کے نوٹس لوڈ کرنے میں ایک غلطی ہوئی، براہ کرم بعد میں کوشش کریں"
    },
    menu: {
      history: "تاریخچہ",
      participants: "شرکاء",
      type: "قسم",
      pin: "پن",
      unpin: "ان پن کریں",
      favorite: "پسندیدہ",
      unfavorite: "غیر پسندیدہ بنائیں",
      tags: "ٹیگز",
      duplicate: "نقل",
      export: "ایکسپورٹ",
      clipboard: "کلیپ بورڈ",
      copyId: "آئی ڈی کاپی کریں",
      archive: "آرکائیو",
      trash: "کچرا",
      restore: "بحال کریں",
      delete: "حذف کریں",
      pinned: "پن کیا گیا",
      favorited: "پسندیدہ بنایا گیا",
      leave: "چھوڑیں",
      preview: "پریویو",
      rename: "نام تبدیل کریں",
      select: "منتخب کریں",
      deselect: "غیر منتخب کریں",
      types: {
        text: "ٹیکسٹ",
        checklist: "چیک لسٹ",
        rich: "رچ ٹیکسٹ",
        md: "مارک ڈاؤن",
        code: "کوڈ"
      }
    },
    participants: {
      title: "شرکاء",
      menu: {
        remove: "ہٹائیں",
        permissionsWrite: "لکھنے کی اجازت"
      },
      list: {
        footer: "{{count}} شرکاء",
        empty: "ابھی تک کوئی شریک نہیں",
        emptySearch: "اس تلاش کے لیے کوئی شریک نہیں ملا",
        error: "شرکاء لوڈ کرنے میں ایک غلطی ہوئی، براہ کرم بعد میں کوشش کریں"
      }
    },
    tags: {
      names: {
        all: "سب",
        favorited: "پسندیدہ بنایا گیا",
        archived: "آرکائیو شدہ",
        pinned: "پن کیا گیا",
        shared: "شیئر کردہ",
        trash: "کچرا"
      },
      menu: {
        rename: "نام تبدیل کریں",
        delete: "حذف کریں",
        favorited: "پسندیدہ بنایا گیا"
      }
    },
    history: {
      title: "تاریخچہ",
      noPreview: "کوئی پیش منظر دستیاب نہیں",
      restore: "بحال کریں",
      list: {
        footer: "{{count}} آئٹمز",
        empty: "نوٹ میں تبدیلیوں کی کوئی تاریخ دستیاب نہیں",
        emptySearch: "اس تلاش کے لیے کوئی اندراج نہیں ملا",
        error: "نوٹ کی تاریخ لوڈ کرنے میں ایک غلطی ہوئی، براہ کرم بعد میں کوشش کریں"
      },
      prompts: {
        restore: {
          title: "نوٹ بحال کریں",
          message: "کیا آپ واقعی نوٹ کے اس ورژن کو بحال کرنا چاہتے ہیں؟ یہ موجودہ نوٹ کی جگہ لے لے گا۔"
        }
      }
    },
    prompts: {
      createNote: {
        title: "نوٹ بنائیں",
        placeholder: "نوٹ کا عنوان"
      },
      trashNote: {
        title: "کچرے میں منتقل کریں",
        message: "کیا آپ واقعی اس نوٹ کو ٹریش میں منتقل کرنا چاہتے ہیں؟ آپ اسے بعد میں بحال کر سکتے ہیں۔"
      },
      trashNotes: {
        title: "کچرے میں منتقل کریں",
        message: "کیا آپ واقعی {{count}} نوٹس کو ٹریش میں منتقل کرنا چاہتے ہیں؟ آپ انہیں بعد میں بحال کر سکتے ہیں۔"
      },
      renameNote: {
        title: "نوٹ کا نام تبدیل کریں",
        placeholder: "نیا نام"
      },
      deleteNote: {
        title: "نوٹ حذف کریں",
        message: "کیا آپ واقعی اس نوٹ کو ہمیشہ کے لیے حذف کرنا چاہتے ہیں؟ اس عمل کو واپس نہیں لیا جا سکتا!"
      },
      deleteNotes: {
        title: "نوٹس حذف کریں",
        message: "کیا آپ واقعی {{count}} نوٹس کو ہمیشہ کے لیے حذف کرنا چاہتے ہیں؟ اس عمل کو واپس نہیں لیا جا سکتا!"
      },
      leaveNote: {
        title: "نوٹ چھوڑیں",
        message:
          "کیا آپ واقعی اس نوٹ کو چھوڑنا چاہتے ہیں؟ اس کے بعد آپ نہ اسے دیکھ سکیں گے اور نہ اس میں ترمیم کر سکیں گے۔"
      },
      leaveNotes: {
        title: "نوٹس چھوڑیں",
        message:
          "کیا آپ واقعی {{count}} نوٹس کو چھوڑنا چاہتے ہیں؟ اس کے بعد آپ نہ انہیں دیکھ سکیں گے اور نہ ان میں ترمیم کر سکیں گے۔"
      },
      removeParticipant: {
        title: "شرکت کرنے والے کو ہٹائیں",
        message:
          "کیا آپ واقعی اس شریک کار کو ہٹانا چاہتے ہیں؟ اس کے بعد وہ نہ اس نوٹ کو دیکھ سکیں گے اور نہ اس میں ترمیم کر سکیں گے۔"
      },
      removeParticipants: {
        title: "شرکت کنندگان کو ہٹائیں",
        message:
          "کیا آپ واقعی {{count}} شرکاء کو ہٹانا چاہتے ہیں؟ اس کے بعد وہ نہ ان نوٹس کو دیکھ سکیں گے اور نہ ان میں ترمیم کر سکیں گے۔"
      },
      createTag: {
        title: "ٹیگ بنائیں",
        placeholder: "ٹیگ کا نام"
      },
      deleteTag: {
        title: "ٹیگ حذف کریں",
        message: "کیا آپ واقعی اس ٹیگ کو حذف کرنا چاہتے ہیں؟ اس عمل کو واپس نہیں لیا جا سکتا!"
      },
      deleteTags: {
        title: "ٹیگز حذف کریں",
        message: "کیا آپ واقعی {{count}} ٹیگز کو حذف کرنا چاہتے ہیں؟ اس عمل کو واپس نہیں لیا جا سکتا!"
      },
      renameTag: {
        title: "ٹیگ کا نام تبدیل کریں",
        placeholder: "ٹیگ کا نیا نام"
      }
    },
    header: {
      title: "نوٹس",
      selected: "{{count}} منتخب کردہ",
      menu: {
        settings: "ترتیبات"
      },
      dropdown: {
        types: {
          markdown: "مارک ڈاؤن",
          checklist: "چیک لسٹ",
          text: "ٹیکسٹ",
          rich: "رچ ٹیکسٹ",
          code: "کوڈ"
        },
        items: {
          selectAll: "سب منتخب کریں",
          deselectAll: "سب غیر منتخب کریں"
        }
      }
    },
    content: {
      tools: {
        bold: "جلی",
        italic: "ترچھا",
        underline: "خط کشیدہ",
        strike: "قلم زد",
        heading: "سرخی",
        bulletList: "بلٹ والی فہرست",
        orderedList: "نمبر والی فہرست",
        quote: "اقتباس",
        code: "کوڈ",
        link: "لنک",
        undo: "کالعدم کریں",
        redo: "دوبارہ کریں"
      },
      placeholders: {
        text: "اپنا ٹیکسٹ یہاں لکھیں...",
        code: "اپنا کوڈ یہاں لکھیں..."
      }
    }
  },
  listEmpty: {
    error: "ایک خرابی پیش آئی، براہ کرم بعد میں دوبارہ کوشش کریں",
    empty: "کچھ نہیں ملا",
    emptySearch: "اس تلاش کے لیے کچھ نہیں ملا"
  },
  settings: {
    advanced: {
      title: "ایڈوانسڈ",
      prompts: {
        clearCache: {
          title: "کیش صاف کریں",
          message:
            "کیش صاف کرنے سے عارضی فائلیں حذف ہو جائیں گی۔ اس سے جاری اپلوڈز یا ڈاؤن لوڈز میں خلل پڑ سکتا ہے۔ کیا آپ واقعی جاری رکھنا چاہتے ہیں؟"
        },
        clearThumbnails: {
          title: "تھمب نیلز صاف کریں",
          message:
            "تھمب نیلز صاف کرنے کے بعد ایپ نظر آنے والے ہر تھمب نیل کو دوبارہ ڈاؤن لوڈ کرے گی۔ کیا آپ واقعی جاری رکھنا چاہتے ہیں؟"
        },
        clearTrackPlayer: {
          title: "ٹریک پلیئر صاف کریں",
          message:
            "ٹریک پلیئر کے کیشے کو صاف کرنے سے کیش شدہ ٹریکس اور تصاویر ہٹا دی جائیں گی۔ اس سے لوڈ ہونے میں زیادہ وقت لگ سکتا ہے۔ کیا آپ واقعی جاری رکھنا چاہتے ہیں؟"
        },
        clearOfflineFiles: {
          title: "آف لائن فائلیں صاف کریں",
          message:
            "آف لائن فائلیں صاف کرنے پر آف لائن دستیاب تمام فائلوں کی کاپیاں اس ڈیوائس سے ہٹا دی جائیں گی۔ کیا آپ واقعی جاری رکھنا چاہتے ہیں؟"
        }
      },
      items: {
        clearCache: "کیش صاف کریں",
        clearThumbnails: "تھمب نیلز صاف کریں",
        clearTrackPlayer: "ٹریک پلیئر صاف کریں",
        clearOfflineFiles: "آف لائن فائلیں صاف کریں",
        fileProviderCache: "فائل پرووائیڈر کیش",
        documentsProviderCache: "دستاویزات فراہم کنندہ کیش",
        documentsProviderCacheInfo:
          "دستاویزات فراہم کنندہ کیش دوسری ایپس میں Orvex استعمال کرتے وقت فائلوں تک رسائی تیز کرنے کے لیے استعمال ہوتا ہے۔",
        fileProviderCacheInfo:
          "فائل پرووائیڈر کیش دوسری ایپس میں Orvex استعمال کرتے وقت فائلوں تک رسائی تیز کرنے کے لیے استعمال ہوتا ہے۔"
      }
    },
    contacts: {
      title: "رابطے",
      tabs: {
        all: "سب",
        online: "آن لائن",
        offline: "آف لائن",
        blocked: "روک دیا گیا",
        requests: "ریکوئسٹس",
        pending: "زیر التواء"
      },
      listEmpty: {
        all: {
          error: "آپ کے روابط لوڈ کرنے میں ایک غلطی ہوئی، براہ کرم بعد میں کوشش کریں",
          empty: "کوئی رابطہ نہیں ملا",
          emptySearch: "اس تلاش کے لیے کوئی رابطہ نہیں ملا"
        },
        online: {
          error: "آپ کے روابط لوڈ کرنے میں ایک غلطی ہوئی، براہ کرم بعد میں کوشش کریں",
          empty: "کوئی آن لائن رابطہ نہیں ملا",
          emptySearch: "اس تلاش کے لیے کوئی آن لائن رابطہ نہیں ملا"
        },
        offline: {
          error: "آپ کے روابط لوڈ کرنے میں ایک غلطی ہوئی، براہ کرم بعد میں کوشش کریں",
          empty: "کوئی آف لائن رابطہ نہیں ملا",
          emptySearch: "اس تلاش کے لیے کوئی آف لائن رابطہ نہیں ملا"
        },
        blocked: {
          error: "آپ کے روابط لوڈ کرنے میں ایک غلطی ہوئی، براہ کرم بعد میں کوشش کریں",
          empty: "کوئی بلاک شدہ رابطہ نہیں ملا",
          emptySearch: "اس تلاش کے لیے کوئی بلاکڈ رابطہ نہیں ملا"
        },
        requests: {
          error: "آپ کی رابطے کی درخواستیں لوڈ کرنے میں ایک غلطی ہوئی، براہ کرم بعد میں کوشش کریں",
          empty: "رابطے کی کوئی درخواست نہیں ملی",
          emptySearch: "اس تلاش کے لیے رابطے کی کوئی درخواست نہیں ملی"
        },
        pending: {
          error: "آپ کی رابطے کی درخواستیں لوڈ کرنے میں ایک غلطی ہوئی، براہ کرم بعد میں کوشش کریں",
          empty: "رابطے کی کوئی درخواست نہیں ملی",
          emptySearch: "اس تلاش کے لیے رابطے کی کوئی درخواست نہیں ملی"
        }
      },
      prompts: {
        removeContact: {
          title: "رابطہ ہٹائیں",
          message: "کیا آپ واقعی اس رابطے کو ہٹانا چاہتے ہیں؟",
          success: "{{email}} ہٹا دیا گیا"
        },
        removeContacts: {
          title: "رابطے ہٹائیں",
          message: "کیا آپ واقعی {{count}} رابطوں کو ہٹانا چاہتے ہیں؟",
          success: "{{count}} رابطے ہٹا دیے گئے"
        },
        blockContact: {
          title: "رابطہ بلاک کریں",
          message: "کیا آپ واقعی اس رابطے کو بلاک کرنا چاہتے ہیں؟",
          success: "{{email}} بلاک کیا گیا"
        },
        blockContacts: {
          title: "رابطے بلاک کریں",
          message: "کیا آپ واقعی {{count}} رابطوں کو بلاک کرنا چاہتے ہیں؟",
          success: "{{count}} رابطے بلاک کیے گئے"
        },
        unblockContact: {
          title: "رابطہ ان بلاک کریں",
          message: "کیا آپ واقعی اس رابطے کو ان بلاک کرنا چاہتے ہیں؟",
          success: "{{email}} ان بلاک کیا گیا"
        },
        unblockContacts: {
          title: "رابطے ان بلاک کریں",
          message: "کیا آپ واقعی {{count}} رابطوں کو ان بلاک کرنا چاہتے ہیں؟",
          success: "{{count}} رابطے انبلاک کیے گئے"
        },
        sendRequest: {
          title: "رابطے کی درخواست بھیجیں",
          placeholder: "اورویکس ای میل پتہ",
          success: "{{email}} کو رابطے کی درخواست بھیجی گئی"
        }
      }
    },
    events: {
      title: "واقعات",
      event: "واقعہ",
      events: "واقعات",
      listEmpty: {
        error: "آپ کے واقعات لوڈ کرنے میں ایک غلطی ہوئی، براہ کرم بعد میں کوشش کریں",
        empty: "کوئی واقعہ نہیں ملا",
        emptySearch: "اس تلاش کے لیے کوئی واقعہ نہیں ملا"
      },
      eventInfo: {
        "2faDisabled": "2FA غیر فعال کیا گیا",
        "2faEnabled": "2FA فعال کیا گیا",
        deleteFilePermanently: "{{name}} ہمیشہ کے لیے حذف کیا گیا",
        deleteAll: "تمام ڈائریکٹریز اور فائلیں ہمیشہ کے لیے حذف کی گئیں",
        codeRedeemed: 'کوڈ "{{code}}" استعمال کیا گیا',
        baseFolderCreated: "بنیادی فولڈر بنایا گیا",
        deleteFolderPermanently: "{{name}} ہمیشہ کے لیے حذف کیا گیا",
        deleteUnfinished: "نامکمل اپلوڈز حذف کیے گئے",
        login: "لاگ ان کیا گیا",
        deleteVersioned: "فائلوں کے تمام پرانے ورژنز حذف کیے گئے",
        emailChangeAttempt: "ای میل تبدیل کرنے کی کوشش کی گئی",
        emailChanged: "ای میل تبدیل کی گئی",
        passwordChanged: "پاس ورڈ تبدیل کیا گیا",
        failedLogin: "لاگ ان کی ناکام کوشش",
        fileLinkEdited: "{{name}} کے عوامی لنک میں ترمیم کی گئی",
        fileMetadataChanged: "{{name}} کا میٹا ڈیٹا تبدیل کیا گیا",
        fileMoved: "{{name}} منتقل کیا گیا",
        fileRenamed: "{{oldName}} کا نام تبدیل کر کے {{newName}} کر دیا گیا",
        fileShared: "آئٹم {{name}} کو {{email}} کے ساتھ شیئر کیا گیا",
        fileUploaded: "{{name}} اپلوڈ کیا گیا",
        fileRestored: "{{name}} بحال کیا گیا",
        fileRm: "{{name}} حذف کیا گیا",
        fileTrash: "{{name}} کوڑے دان میں منتقل کیا گیا",
        fileVersioned: "{{name}} کا ورژن محفوظ کیا گیا",
        folderColorChanged: "ڈائریکٹری {{name}} کا رنگ تبدیل کیا گیا",
        folderLinkEdited: "ڈائریکٹری کے عوامی لنک میں ترمیم کی گئی",
        folderMetadataChanged: "ڈائریکٹری {{name}} کا میٹا ڈیٹا تبدیل کیا گیا",
        folderMoved: "ڈائریکٹری {{name}} منتقل کی گئی",
        folderRenamed: "ڈائریکٹری {{oldName}} کا نام تبدیل کر کے {{newName}} کر دیا گیا",
        folderShared: "ڈائریکٹری {{name}} کو {{email}} کے ساتھ شیئر کیا گیا",
        folderRestored: "ڈائریکٹری {{name}} بحال کی گئی",
        folderTrash: "ڈائریکٹری {{name}} ٹریش میں منتقل کی گئی",
        itemFavorited: "{{name}} پسندیدہ بنایا گیا",
        itemUnfavorited: "{{name}} پسندیدہ سے ہٹا دیا گیا",
        removedSharedInItems: "{{email}} سے متعلق شیئر کردہ اشیاء ہٹا دی گئیں۔",
        removedSharedOutItems: "{{email}} سے متعلق شیئر کردہ اشیاء ہٹا دی گئیں۔",
        requestAccountDeletion: "اکاؤنٹ حذف کرنے کی درخواست کی گئی",
        subFolderCreated: "ڈائریکٹری {{name}} بنائی گئی",
        trashEmptied: "کچرا خالی کیا گیا",
        versionedFileRestored: "{{name}} کا ورژن بحال کیا گیا"
      }
    },
    biometric: {
      title: "سیکیورٹی",
      lockAppAfter: {
        never: "کبھی نہیں",
        immediately: "فوری",
        oneMinute: "1 منٹ",
        fiveMinutes: "5 منٹ",
        tenMinutes: "10 منٹ",
        fifteenMinutes: "15 منٹ",
        thirtyMinutes: "30 منٹ",
        oneHour: "1 گھنٹہ",
        minutes: "{{minutes}} منٹ"
      },
      items: {
        biometricAuth: "بایومیٹرک تصدیق",
        lockAppAfter: "خودکار ایپ لاک",
        pinOnly: "صرف PIN"
      },
      prompts: {
        enable: {
          title: "متبادل PIN سیٹ کریں",
          placeholder: "متبادل پن"
        },
        enableConfirm: {
          title: "متبادل PIN کی تصدیق کریں",
          placeholder: "پن کی تصدیق کریں"
        },
        disable: {
          title: "بایومیٹرک تصدیق غیر فعال کریں",
          message: "کیا آپ واقعی بائیومیٹرک توثیق غیر فعال کرنا چاہتے ہیں؟"
        },
        fileProvider: {
          title: "فائل فراہم کنندہ فعال ہے",
          message:
            "بایومیٹرک تصدیق فعال کرنے سے فائل فراہم کنندہ غیر فعال ہو جائے گا۔ اس کا مطلب ہے کہ آپ دوسری ایپس میں Orvex فائل فراہم کنندہ کے ذریعے اپنی فائلوں تک رسائی حاصل نہیں کر سکیں گے۔ کیا آپ جاری رکھنا چاہتے ہیں؟"
        },
        documentsProvider: {
          title: "دستاویز فراہم کنندہ فعال ہے",
          message:
            "بایومیٹرک تصدیق فعال کرنے سے دستاویزات فراہم کنندہ غیر فعال ہو جائے گا۔ اس کا مطلب ہے کہ آپ دوسری ایپس میں Orvex دستاویزات فراہم کنندہ کے ذریعے اپنی فائلوں تک رسائی حاصل نہیں کر سکیں گے۔ کیا آپ جاری رکھنا چاہتے ہیں؟"
        }
      },
      errors: {
        pinTooShort: "فال بیک PIN کم از کم 4 ہندسوں کا ہونا چاہیے۔",
        pinTooLong: "فال بیک PIN 128 ہندسوں سے لمبا نہیں ہونا چاہیے۔",
        pinNotMatching: "فال بیک پنز آپس میں نہیں ملتے۔",
        biometricAuthNotAvailable:
          "اس ڈیوائس پر بایومیٹرک تصدیق دستیاب نہیں ہے۔ براہ کرم صرف PIN والی تصدیق فعال کریں یا ایسا آلہ استعمال کریں جو بایومیٹرک تصدیق کی سہولت رکھتا ہو۔"
      }
    },
    security: {
      title: "سیکیورٹی",
      items: {
        changePassword: "پاس ورڈ تبدیل کریں",
        "2fa": "دو فیکٹر توثیق",
        biometricAuth: "بایومیٹرک تصدیق",
        exportMasterKeys: "ماسٹر کیز برآمد کریں"
      },
      prompts: {
        changePassword1: {
          title: "پاس ورڈ تبدیل کریں",
          message:
            "پاس ورڈ تبدیل کرنے کے بعد آپ لاگ آؤٹ ہو جائیں گے اور آپ کو نئے پاس ورڈ کے ساتھ دوبارہ لاگ ان کرنا ہوگا۔"
        },
        currentPassword: {
          title: "آپ کا موجودہ پاس ورڈ",
          placeholder: "موجودہ پاس ورڈ"
        },
        newPassword: {
          title: "آپ کا نیا پاس ورڈ",
          placeholder: "نیا پاس ورڈ"
        },
        confirmNewPassword: {
          title: "نئے پاس ورڈ کی تصدیق کریں",
          placeholder: "پاس ورڈ کی تصدیق کریں"
        }
      },
      errors: {
        passwordsDoNotMatch: "نئے پاس ورڈ آپس میں نہیں ملتے۔",
        unknownOutcome:
          "کنکشن منقطع ہو گیا اور ہو سکتا ہے آپ کا پاس ورڈ تبدیل ہو چکا ہو۔ اگر دوبارہ لاگ ان کرنے کو کہا جائے تو نیا پاس ورڈ استعمال کریں۔",
        weak: "آپ کا نیا پاس ورڈ بہت کمزور ہے۔ براہ کرم زیادہ مضبوط پاس ورڈ منتخب کریں۔ اس میں کم از کم 10 حروف ہوں اور بڑے اور چھوٹے حروف، اعداد اور خاص علامات شامل ہوں۔"
      }
    },
    twoFactorAuth: {
      title: "سیکیورٹی",
      copyKey: "سیکرٹ کی کاپی کریں",
      copied: "کلید کلپ بورڈ پر کاپی کی گئی",
      recoveryKeysMissing:
        "ریکوری کیز موصول نہیں ہوئیں۔ نئی کیز حاصل کرنے کے لیے دو فیکٹر توثیق بند کر کے دوبارہ آن کریں۔",
      items: {
        "2fa": "دو فیکٹر توثیق"
      },
      prompts: {
        enable: {
          title: "کوڈ درج کریں",
          placeholder: "کوڈ"
        }
      }
    },
    account: {
      title: "اکاؤنٹ",
      items: {
        changeAvatar: "اوتار تبدیل کریں",
        emailAddress: "ای میل ایڈریس",
        personalInformation: "ذاتی معلومات",
        nickname: "عرفیت",
        gdpr: "GDPR معلومات",
        more: "اکاؤنٹ کی مزید سیٹنگز",
        fileVersioning: "فائل ورژننگ",
        fileVersioningInfo: "اپنی فائلوں میں ہونے والی تبدیلیوں کا ریکارڈ رکھنے کے لیے فائل ورژننگ فعال کریں۔",
        loginAlerts: "لاگ ان الرٹس",
        loginAlertsInfo: "اپنے اکاؤنٹ تک رسائی ہونے پر الرٹس حاصل کریں۔",
        deleteVersionedFiles: "فائلوں کے پرانے ورژنز حذف کریں",
        deleteAllFilesAndDirectories: "تمام فائلیں اور ڈائریکٹریز حذف کریں",
        logout: "لاگ آؤٹ",
        requestAccountDeletion: "اکاؤنٹ حذف کرنے کی درخواست کریں",
        requestAccountDeletionInfo:
          "اکاؤنٹ حذف کرنے کی درخواست کریں۔ ہم آپ کو مزید ہدایات کے ساتھ ایک ای میل بھیجیں گے۔"
      },
      prompts: {
        logout: {
          title: "لاگ آؤٹ",
          revoked:
            "اس ڈیوائس کو اب آپ کے اکاؤنٹ تک رسائی نہیں ہے، مثلاً اس لیے کہ آپ کا پاس ورڈ کہیں اور تبدیل کیا گیا۔ یہاں لاگ آؤٹ کریں، پھر دوبارہ لاگ ان کریں۔",
          unsaved: "درج ذیل کو محفوظ یا بھیجا نہیں جا سکا، اور یہ ضائع ہو جائیں گے: {{names}}",
          message: "کیا آپ واقعی لاگ آؤٹ کرنا چاہتے ہیں؟ اپنے اکاؤنٹ تک رسائی کے لیے آپ کو دوبارہ لاگ ان کرنا ہوگا۔"
        },
        deleteAccount: {
          title: "اکاؤنٹ حذف کرنے کی درخواست کریں",
          message:
            "کیا آپ واقعی اکاؤنٹ حذف کرنے کی درخواست کرنا چاہتے ہیں؟ آپ کو مزید ہدایات کے ساتھ ایک ای میل موصول ہوگی۔"
        },
        "2fa": {
          title: "دو فیکٹر توثیق",
          placeholder: "کوڈ"
        },
        deleteAllFilesAndDirectories1: {
          title: "تمام فائلیں اور ڈائریکٹریز حذف کریں",
          message: "کیا آپ واقعی تمام فائلیں اور ڈائریکٹریز حذف کرنا چاہتے ہیں؟ اس عمل کو واپس نہیں لیا جا سکتا!"
        },
        deleteAllFilesAndDirectories2: {
          title: "تمام فائلیں اور ڈائریکٹریز حذف کریں",
          message: "کیا آپ واقعی مطمئن ہیں؟ یہ عمل واپسی نہیں ہوگا!"
        },
        deleteVersionedFiles1: {
          title: "فائلوں کے پرانے ورژنز حذف کریں",
          message: "کیا آپ واقعی فائلوں کے تمام پرانے ورژنز حذف کرنا چاہتے ہیں؟ اس عمل کو واپس نہیں لیا جا سکتا!"
        },
        deleteVersionedFiles2: {
          title: "فائلوں کے پرانے ورژنز حذف کریں",
          message: "کیا آپ واقعی مطمئن ہیں؟ یہ عمل واپسی نہیں ہوگا!"
        },
        changeEmail: {
          newEmail: {
            title: "نیا ای میل پتہ",
            placeholder: "نیا ای میل پتہ"
          },
          confirmEmail: {
            title: "نئے ای میل ایڈریس کی تصدیق کریں",
            placeholder: "نئے ای میل ایڈریس کی تصدیق کریں"
          },
          password: {
            title: "آپ کا پاس ورڈ",
            placeholder: "پاس ورڈ"
          }
        },
        updateNickname: {
          title: "عرفیت اپ ڈیٹ کریں",
          placeholder: "نیا عرف"
        },
        more: {
          title: "ویب ایپ کھولیں",
          message: "مزید ترتیبات ویب ایپ میں دستیاب ہیں۔ کیا آپ اسے ابھی کھولنا چاہتے ہیں؟"
        }
      },
      errors: {
        notAPicture: "یہ فائل تصویر نہیں ہے۔",
        emailsNotMatching: "نئے ای میل ایڈریس آپس میں نہیں ملتے۔",
        avatarLimit: "آواتار کی تصویر کا سائز 3 MiB کی حد سے زیادہ ہے۔"
      }
    },
    index: {
      title: "ترتیبات",
      back: "پیچھے",
      items: {
        used: "کل {{max}} میں سے {{used}} استعمال شدہ ({{percentage}}%)",
        security: "سیکیورٹی",
        events: "واقعات",
        cameraUpload: "کیمرہ اپ لوڈ",
        fileProvider: "فائل پرووائڈر",
        fileProviderInfo: "اپلیکیشن کے باہر بھی اپنی فائلوں تک رسائی کے لیے iOS فائلز کا انضمام فعال کریں۔",
        documentsProvider: "دستاویزات فراہم کنندہ",
        documentsProviderInfo: "اپلیکیشن کے باہر بھی اپنی فائلوں تک رسائی کے لیے Android فائلز کا انضمام فعال کریں۔",
        contacts: "رابطے",
        advanced: "ایڈوانسڈ",
        account: "کھاتہ",
        appearance: "ظاہری شکل"
      },
      prompts: {
        fileProvider: {
          title: "بایومیٹرک تصدیق فعال ہے",
          message:
            "فائل پرووائیڈر فعال کرنے سے بایومیٹرک توثیق غیر فعال ہو جائے گی۔ اس کا مطلب ہے کہ آپ ایپ کو ان لاک کرنے کے لیے بایومیٹرک توثیق استعمال نہیں کر سکیں گے۔ کیا آپ جاری رکھنا چاہتے ہیں؟"
        },
        documentsProvider: {
          title: "بایومیٹرک تصدیق فعال ہے",
          message:
            "دستاویز پرووائیڈر فعال کرنے سے بایومیٹرک توثیق غیر فعال ہو جائے گی۔ اس کا مطلب ہے کہ آپ ایپ کو ان لاک کرنے کے لیے بایومیٹرک توثیق استعمال نہیں کر سکیں گے۔ کیا آپ جاری رکھنا چاہتے ہیں؟"
        }
      }
    },
    appearance: {
      title: "ظاہری شکل",
      items: {
        startOn: "آغاز کا منظر",
        startOn_home: "ہوم",
        startOn_drive: "ڈرائیو",
        startOn_photos: "تصاویر",
        startOn_chats: "چیٹس",
        startOn_notes: "نوٹس"
      }
    },
    personal: {
      title: "ذاتی معلومات",
      items: {
        firstName: "پہلا نام",
        lastName: "آخری نام",
        city: "شہر",
        country: "ملک",
        companyName: "کمپنی کا نام",
        vatId: "VAT ID",
        street: "گلی",
        postalCode: "پوسٹل کوڈ",
        streetNumber: "مکان نمبر"
      },
      prompts: {
        edit: {
          title: "ترمیم کریں"
        }
      }
    }
  },
  photos: {
    title: "تصاویر",
    list: {
      empty: "ابھی تک کوئی تصویر نہیں",
      emptySearch: "اس تلاش کے لیے کوئی تصویر نہیں ملی",
      error: "آپ کی تصاویر لوڈ کرنے میں ایک غلطی ہوئی، براہ کرم بعد میں کوشش کریں"
    },
    state: {
      paused: "رکا ہوا",
      synced: "ہم آہنگ",
      syncing: "ہم آہنگ ہو رہا ہے",
      syncingProgress: "{{total}} میں سے {{done}} آئٹمز ہم آہنگ ہو گئے"
    },
    menu: {
      settings: "ترتیبات"
    },
    header: {
      selected: "{{count}} منتخب کردہ"
    },
    settings: {
      albums: {
        title: "البمز",
        item: {
          missing: "موجود نہیں یا نام بدل دیا گیا ہے",
          subTitle: "{{count}} آئٹمز"
        },
        list: {
          empty: "کوئی البم نہیں ملا",
          emptySearch: "اس تلاش کے لیے کوئی البم نہیں ملا",
          error: "آپ کے البمز لوڈ کرنے میں ایک غلطی ہوئی، براہ کرم بعد میں کوشش کریں"
        }
      },
      index: {
        title: "ترتیبات",
        items: {
          enabled: "فعال",
          albums: "البمز",
          albumsInfo: "منتخب کریں کہ کیمرہ اپ لوڈ میں کون سے البمز شامل ہوں۔",
          cloudDirectory: "کلاؤڈ ڈائریکٹری",
          cloudDirectoryNotSet: "سیٹ نہیں",
          videos: "ویڈیوز",
          videosInfo: "کیمرہ اپلوڈ میں ویڈیوز شامل کریں۔",
          cellular: "موبائل ڈیٹا",
          cellularInfo: "موبائل ڈیٹا پر کیمرہ اپ لوڈ کی اجازت دیں۔ اس سے ڈیٹا کا استعمال بہت بڑھ سکتا ہے۔",
          background: "پس منظر میں",
          backgroundInfo:
            "پس منظر میں کیمرہ اپ لوڈ کی اجازت دیں۔ اس سے بیٹری کا استعمال بہت بڑھ سکتا ہے۔ پس منظر میں صرف تصاویر اپ لوڈ ہوتی ہیں۔ یہ صرف تب کام کرتا ہے جب ایپ کو زبردستی بند نہ کیا گیا ہو۔",
          lowBattery: "کم بیٹری",
          lowBatteryInfo: "بیٹری کم ہونے پر کیمرہ اپلوڈ غیر فعال کریں۔",
          compress: "کمپریس کریں",
          compressInfo:
            "اسٹوریج کی جگہ بچانے کے لیے تصاویر کمپریس کریں۔ اس سے تصاویر کی کوالٹی کم ہو سکتی ہے۔ 80% کوالٹی پر JPG کمپریشن۔",
          permissionsError: "اجازت کی خرابی",
          permissionsErrorInfo: "براہ کرم سسٹم سیٹنگز میں ایپلیکیشن کو اپنی تصاویر اور ویڈیوز تک رسائی کی اجازت دیں۔",
          onlyDeltasAfterActivation: "فعال کرنے کے بعد",
          onlyDeltasAfterActivationInfo:
            "فعال ہونے پر صرف وہی تصویریں اور ویڈیوز اپ لوڈ ہوں گی جو کیمرہ اپ لوڈ فعال کرنے کے بعد لی گئی ہوں۔"
        },
        errors: {
          noPermissions: "اپنی تصاویر تک رسائی کے لیے آپ کو میڈیا کی اجازت دینی ہوگی۔",
          noAlbumsSelected: "براہ کرم کم از کم ایک البم منتخب کریں جس سے تصاویر اپ لوڈ کی جائیں۔",
          invalidCloudDirectory: "منتخب کردہ کلاؤڈ ڈائریکٹری درست نہیں ہے۔ براہ کرم ایک درست ڈائریکٹری منتخب کریں۔"
        }
      }
    }
  },
  tabBar: {
    home: "ہوم",
    drive: "ڈرائیو",
    photos: "تصاویر",
    notes: "نوٹس",
    chats: "چیٹس",
    settings: "ترتیبات"
  },
  auth: {
    registrationSuccessful: "رجسٹریشن کامیاب ہو گئی! براہ کرم اپنے اکاؤنٹ کی تصدیق کے لیے اپنی ای میل چیک کریں۔",
    prompts: {
      "2fa": {
        title: "دو فیکٹر توثیق",
        placeholder: "کوڈ"
      },
      resendConfirmation: {
        title: "تصدیق دوبارہ بھیجیں",
        placeholder: "ای میل ایڈریس",
        success: "اگر {{email}} رجسٹرڈ ہے تو اس پر تصدیقی ای میل بھیج دی گئی ہے۔"
      },
      forgotPassword: {
        title: "پاس ورڈ بھول گئے",
        placeholder: "ای میل ایڈریس",
        success: "اگر ای میل ایڈریس رجسٹرڈ ہے تو آپ کو پاس ورڈ ری سیٹ کرنے کی ہدایات کے ساتھ ایک ای میل موصول ہوگی۔"
      }
    },
    index: {
      signUp: "مفت سائن اپ کریں",
      login: "لاگ ان کریں",
      hero: {
        first: "اینڈ ٹو اینڈ انکرپٹڈ",
        second: "کلاؤڈ پلیٹ فارم"
      }
    },
    login: {
      title: "لاگ ان کریں",
      welcome: "خوش آمدید!",
      loginUsingCreds: "اپنے ای میل اور پاس ورڈ سے لاگ ان کریں",
      forgotPassword: "پاس ورڈ بھول گئے؟",
      login: "لاگ ان کریں",
      signUp: "مفت سائن اپ کریں",
      next: "اگلا",
      submit: "لاگ ان کریں",
      header: {
        cancel: "منسوخ کریں"
      },
      errors: {
        emptyFields: "براہ کرم تمام خانے بھریں۔"
      },
      form: {
        email: {
          label: "ای میل ایڈریس",
          placeholder: "اپنا ای میل ایڈریس درج کریں"
        },
        password: {
          label: "پاس ورڈ",
          placeholder: "اپنا پاس ورڈ درج کریں"
        }
      }
    },
    register: {
      title: "سائن اپ کریں",
      createAccount: "اکاؤنٹ بنائیں",
      resendConfirmationEmail: "تصدیقی ای میل دوبارہ بھیجیں",
      next: "اگلا",
      header: {
        cancel: "منسوخ کریں",
        title: "سائن اپ کریں"
      },
      hero: {
        create: "اپنا مفت اکاؤنٹ بنائیں",
        description: "اپنے Orvex اکاؤنٹ کا آغاز کرنے کے لیے اپنا ای میل اور پاس ورڈ سیٹ کریں۔"
      },
      form: {
        email: {
          label: "ای میل ایڈریس",
          placeholder: "اپنا ای میل ایڈریس درج کریں"
        },
        confirmEmail: {
          label: "ای میل ایڈریس کی تصدیق کریں",
          placeholder: "اپنے ای میل ایڈریس کی تصدیق کریں"
        },
        password: {
          label: "پاس ورڈ",
          placeholder: "اپنا پاس ورڈ درج کریں"
        },
        confirmPassword: {
          label: "پاس ورڈ کی تصدیق کریں",
          placeholder: "اپنے پاس ورڈ کی تصدیق کریں"
        }
      },
      passwordStrength: {
        length: "لمبائی",
        uppercase: "بڑے حروف",
        lowercase: "چھوٹے حروف",
        numbers: "اعداد",
        specialCharacters: "خاص علامات",
        weak: "کمزور",
        medium: "درمیانہ",
        strong: "مضبوط",
        best: "بہترین"
      },
      errors: {
        emptyFields: "براہ کرم تمام خانے بھریں۔",
        passwordsDoNotMatch: "پاس ورڈ آپس میں نہیں ملتے۔",
        emailAddressesDoNotMatch: "ای میل ایڈریس آپس میں نہیں ملتے۔",
        weakPassword:
          "آپ کا پاس ورڈ بہت کمزور ہے۔ براہ کرم زیادہ مضبوط پاس ورڈ منتخب کریں۔ اس میں کم از کم 10 حروف ہوں اور بڑے اور چھوٹے حروف، اعداد اور خاص علامات شامل ہوں۔"
      }
    }
  },
  editPublicLink: {
    title: "عوامی لنک میں ترمیم",
    cancel: "منسوخ کریں",
    shareDialogTile: "Orvex عوامی لنک",
    unsavedChanges: "غیر محفوظ شدہ تبدیلیاں",
    prompts: {
      keepPassword: "سرور لنک کا پاس ورڈ نہیں پڑھ سکتا۔ اسے برقرار رکھنے کے لیے دوبارہ درج کریں۔",
      editPassword: {
        title: "پاس ورڈ میں ترمیم کریں",
        placeholder: "پاس ورڈ ہٹانے کے لیے خالی چھوڑیں"
      }
    },
    items: {
      enabled: "فعال",
      password: "پاس ورڈ",
      edit: "ترمیم کریں",
      expiration: "میعاد",
      expirationNever: "کبھی نہیں",
      expiration1h: "1 گھنٹہ",
      expiration6h: "6 گھنٹے",
      expiration12h: "12 گھنٹے",
      expiration1d: "1 دن",
      expiration3d: "3 دن",
      expiration7d: "7 دن",
      expiration14d: "14 دن",
      expiration30d: "30 دن",
      downloadButton: "ڈاؤن لوڈ بٹن",
      shareLink: "لنک شئیر کریں"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "رابطے چنیں",
      cancel: "منسوخ کریں",
      done: "ہو گیا",
      selectContact: "رابطہ چنیں"
    },
    toolbar: {
      selected: "{{countOrName}} منتخب کردہ"
    },
    list: {
      footer: "{{count}} روابط",
      empty: "ابھی تک کوئی رابطہ نہیں",
      emptySearch: "اس تلاش کے لیے کوئی رابطہ نہیں ملا",
      error: "آپ کے روابط لوڈ کرنے میں ایک غلطی ہوئی، براہ کرم بعد میں کوشش کریں"
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "آئٹمز منتخب کریں",
      cancel: "منسوخ کریں",
      done: "ہو گیا",
      selectItem: "آئٹم منتخب کریں",
      selectFile: "فائل منتخب کریں",
      selectDirectory: "ڈائریکٹری منتخب کریں",
      selectFiles: "فائلز منتخب کریں",
      selectDirectories: "ڈائریکٹریز منتخب کریں",
      drive: "ڈرائیو",
      selectRoot: "کلاؤڈ ڈرائیو منتخب کریں",
      selectParent: "{{parent}} منتخب کریں"
    },
    toolbar: {
      selected: "{{countOrName}} منتخب کردہ"
    },
    list: {
      footer: "{{count}} آئٹمز",
      empty: "ابھی تک کچھ اپ لوڈ نہیں ہوا",
      emptySearch: "اس تلاش کے لیے کوئی آئٹم نہیں ملا",
      error: "آپ کی فائلیں لوڈ کرنے میں ایک غلطی ہوئی، براہ کرم بعد میں کوشش کریں"
    },
    prompts: {
      createDirectory: {
        title: "ڈائریکٹری بنائیں",
        placeholder: "ڈائریکٹری کا نام",
        success: "{{name}} بنایا گیا"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "{{countOrName}} منتخب کردہ",
    header: {
      selectPlaylists: "پلے لسٹس منتخب کریں",
      cancel: "منسوخ کریں",
      done: "ہو گیا",
      selectPlaylist: "پلے لسٹ منتخب کریں"
    },
    toolbar: {
      selected: "{{countOrName}} منتخب کردہ"
    },
    list: {
      footer: "{{count}} پلے لسٹس",
      empty: "ابھی تک کوئی پلے لسٹ نہیں",
      emptySearch: "اس تلاش کے لیے کوئی پلے لسٹ نہیں ملی",
      error: "آپ کی پلے لسٹس لوڈ کرنے میں ایک غلطی ہوئی، براہ کرم بعد میں کوشش کریں"
    },
    item: {
      subTitle: "{{count}} ٹریکس، اپ ڈیٹ کی تاریخ {{date}}"
    },
    prompts: {
      createPlaylist: {
        title: "پلے لسٹ بنائیں",
        placeholder: "پلے لسٹ کا نام"
      }
    }
  },
  shareIntent: {
    header: {
      title: "اورویکس پر محفوظ کریں",
      cancel: "منسوخ کریں",
      upload: "اپ لوڈ کریں"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "{{count}} ٹریکس، اپ ڈیٹ کی تاریخ {{date}}",
      menu: {
        play: "چلائیں",
        delete: "حذف کریں",
        addToQueue: "قطار میں شامل کریں",
        cancel: "منسوخ کریں"
      }
    },
    list: {
      footer: "{{count}} پلے لسٹس",
      empty: "ابھی تک کوئی پلے لسٹ نہیں",
      emptySearch: "اس تلاش کے لیے کوئی پلے لسٹ نہیں ملی",
      error: "آپ کی پلے لسٹس لوڈ کرنے میں ایک غلطی ہوئی، براہ کرم بعد میں کوشش کریں"
    },
    playlist: {
      item: {
        menu: {
          play: "چلائیں",
          addToPlaylist: "پلے لسٹ میں شامل کریں",
          addToQueue: "قطار میں شامل کریں",
          removeFromPlaylist: "پلے لسٹ سے ہٹائیں",
          cancel: "منسوخ کریں"
        }
      },
      list: {
        footer: "{{count}} ٹریکس",
        empty: "ابھی تک کوئی ٹریک نہیں",
        emptySearch: "اس تلاش کے لیے کوئی ٹریک نہیں ملا",
        error: "آپ کے ٹریکس لوڈ کرنے میں ایک غلطی ہوئی، براہ کرم بعد میں کوشش کریں"
      }
    },
    bottom: {
      clearQueue: "قطار خالی کریں",
      position: "مقام",
      shuffle: "بے ترتیب چلائیں",
      previous: "پچھلا ٹریک",
      next: "اگلا ٹریک",
      repeatOff: "دہرائیں: بند",
      repeatTrack: "دہرائیں: ٹریک",
      repeatQueue: "دہرائیں: قطار",
      unknownTitle: "نامعلوم عنوان",
      unknownArtist: "نامعلوم فنکار",
      noTrackQueued: "قطار میں کوئی ٹریک نہیں"
    },
    prompts: {
      createPlaylist: {
        title: "پلے لسٹ بنائیں",
        placeholder: "پلے لسٹ کا نام"
      },
      deletePlaylist: {
        title: "پلے لسٹ ڈیلیٹ کریں",
        message: "کیا آپ واقعی اس پلے لسٹ کو حذف کرنا چاہتے ہیں؟ اس عمل کو واپس نہیں لیا جا سکتا!"
      }
    },
    header: {
      title: "پلے لسٹس"
    }
  },
  transfers: {
    info: "{{speed}} کی رفتار سے {{ongoingTransfers}} چیزیں منتقل ہو رہی ہیں، {{remaining}} باقی",
    infoNoTime: "{{ongoingTransfers}} اشیاء {{speed}} کی رفتار سے منتقل ہو رہی ہیں",
    noOngoingTransfers: "کوئی جاری منتقلی نہیں",
    notUploaded: "{{total}} میں سے {{missing}} فائلیں اپ لوڈ نہیں ہو سکیں۔ {{reason}}",
    interrupted: "اپ لوڈ کے دوران ایپ بند ہو گئی تھی۔",
    header: {
      title: "ٹرانسفرز",
      back: "واپس"
    },
    list: {
      empty: "ابھی تک کوئی ٹرانسفر نہیں",
      emptySearch: "اس تلاش کے لیے کوئی ٹرانسفر نہیں ملا",
      error: "آپ کے ٹرانسفرز لوڈ کرنے میں ایک غلطی ہوئی، براہ کرم بعد میں کوشش کریں"
    },
    transfer: {
      resume: "دوبارہ شروع کریں",
      pause: "رکیں",
      cancel: "منسوخ کریں",
      cancelAll: "سب منسوخ کریں",
      stop: "رکیں",
      stopAll: "سب روکیں"
    }
  },
  textEditor: {
    unsavedChanges: "غیر محفوظ شدہ تبدیلیاں",
    savedBeside: "اس دوران یہ فائل تبدیل یا ڈیلیٹ ہو چکی ہے۔ آپ کا متن {{name}} کے نام سے محفوظ ہو گیا ہے۔",
    readOnly: "صرف پڑھنے کے لیے",
    savedSuccess: "کامیابی سے محفوظ ہو گیا",
    saved: "محفوظ ہو گیا",
    header: {
      back: "واپس"
    }
  },
  contacts: {
    menu: {
      remove: "ہٹائیں",
      block: "روکیں",
      unblock: "ان بلاک کریں",
      cancel: "منسوخ کریں",
      accept: "قبول کریں",
      decline: "مسترد کریں"
    }
  },
  biometric: {
    appLockedFor: "ایپ {{seconds}} سیکنڈز کے لیے لاک ہے",
    authenticateUsingPin: "اپنے پن سے تصدیق کریں",
    authenticateUsingBiometrics: "بایومیٹرکس سے توثیق کریں",
    prompts: {
      pin: {
        title: "اپنا PIN درج کریں",
        placeholder: "پن"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "بہت زیادہ غلط کوششیں ہوئیں۔ براہ کرم بعد میں دوبارہ کوشش کریں۔",
      incorrectPin: "غلط پن۔ براہ کرم دوبارہ کوشش کریں۔"
    }
  },
  offlineListHeader: {
    title: "آف لائن موڈ"
  },
  formatBytes: {
    b: "بائٹس",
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
 * Importers choose their own local name for this default export, and they all receive the same
 * object, since a module is evaluated once. Nothing freezes it, so a write through one import
 * would be seen through the others; treat it as read-only. Because satisfies checks without
 * converting, the exported type is the one inferred from the literal, with its exact key paths,
 * rather than Catalogue itself.
 */
export default ur
