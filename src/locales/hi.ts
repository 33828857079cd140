/*
 * Supplies the Hindi text for the app's interface as one nested object of plain strings, grouped
 * by screen or feature, with no logic of its own. Text is reached by its path of keys, so the keys
 * are the contract and stay in English, while the values can be reworded freely. The shape comes
 * from the catalogue type in "./en", and the compiler compares this object with it. That import is
 * type-only and is erased from the emitted JavaScript, so loading Hindi does not load the English
 * module through this line. Parts in double braces are slots that get filled in when a text is
 * shown.
 */
import type { Catalogue } from "./en"

/**
 * Slot names must stay exactly as written and untranslated, but their order may follow Hindi
 * grammar: errors.filesNotDownloaded with total 10 and missing 3 begins "10 में से 3", total
 * first. In settings.index.items.used the percent sign is in the text, so percentage must be a
 * bare number: 50, not "50%". Keys ending in _one and _other are singular and plural forms of one
 * label; under the standard Hindi plural rules 0 also counts as "one", and these _one texts show
 * no number. Keys such as "2fa" need quotes because an identifier cannot start with a digit.
 */
const hi = {
  copiedToClipboard: "क्लिपबोर्ड पर कॉपी किया गया",
  loading: "लोड हो रहा है",
  localAuthentication: {
    cancelLabel: "रद्द करें",
    promptMessage: "जारी रखने के लिए प्रमाणित करें"
  },
  errors: {
    title: "त्रुटि",
    cannotOpenURL: "URL नहीं खोला जा सकता।",
    passwordProtected: "यह दस्तावेज़ पासवर्ड से सुरक्षित है।",
    screenFailed: "यह स्क्रीन दिखाई नहीं जा सकी।",
    tryAgain: "पुनः प्रयास करें",
    youAreOffline: "आप अभी ऑफ़लाइन हैं। कृपया अपना इंटरनेट कनेक्शन जांचें।",
    notEnoughDiskSpace: "डिवाइस पर पर्याप्त स्टोरेज उपलब्ध नहीं है।",
    filesNotDownloaded: "{{total}} में से {{missing}} फ़ाइलें डाउनलोड नहीं हो सकीं:",
    sharingNotAvailable: "इस डिवाइस पर साझा करने की सुविधा उपलब्ध नहीं है।",
    nameTaken: "इस नाम का आइटम पहले से मौजूद है।",
    invalidName: "इस नाम की अनुमति नहीं है।",
    tooLarge: "सामग्री बहुत बड़ी है।",
    wrongCredentials: "गलत ईमेल पता या पासवर्ड।",
    wrongPassword: "गलत पासवर्ड।",
    wrongCode: "गलत कोड।",
    emailNotConfirmed: "कृपया पहले अपने ईमेल पते की पुष्टि करें।",
    emailTaken: "यह ईमेल पता पहले से पंजीकृत है।",
    userNotFound: "इस ईमेल पते वाला कोई उपयोगकर्ता नहीं है।",
    openInAnotherTab: "Orvex दूसरे टैब में खुला है। यहाँ जारी रखने के लिए वह टैब बंद करें।",
    cannotStart: "Orvex इस ब्राउज़र में शुरू नहीं हो सकता।",
    fileChanged: "इस बीच यह फ़ाइल बदल दी गई है या हटा दी गई है। इसे इसके फ़ोल्डर से दोबारा खोलें।",
    itemNoLongerExists: "यह आइटम अब मौजूद नहीं है।",
    publicLinkNoLongerExists: "यह सार्वजनिक लिंक अब मौजूद नहीं है।",
    playlistNoLongerExists: "यह प्लेलिस्ट अब मौजूद नहीं है।",
    trackCannotBePlayed: "यह ट्रैक चलाया नहीं जा सकता।"
  },
  alertPrompt: {
    defaults: {
      title: "शीर्षक",
      okText: "ठीक है",
      cancelText: "रद्द करें"
    },
    leaveWithoutSaving: "क्या आप बदलाव सहेजे बिना बाहर जाना चाहते हैं?",
    exportMasterKeys: {
      title: "मास्टर कुंजी निर्यात करें",
      message:
        "आपने अभी तक अपनी मास्टर कुंजी निर्यात नहीं की है। इसे अभी निर्यात करके किसी सुरक्षित जगह पर रखने की पुरज़ोर सलाह दी जाती है।",
      okText: "निर्यात",
      cancelText: "बाद में"
    },
    storageUsageOverLimit: {
      title: "स्टोरेज सीमा पार हो गई",
      message:
        "आपने अपनी स्टोरेज सीमा पार कर ली है। डेटा को अनचाहे ढंग से हटने से बचाने के लिए कृपया कुछ जगह खाली करें या अपना प्लान अपग्रेड करें।",
      okText: "अपग्रेड करें",
      cancelText: "बाद में"
    },
    exportMasterKeys2: {
      title: "मास्टर कुंजी निर्यात करें",
      message:
        "अपनी मास्टर कुंजी निर्यात करके किसी सुरक्षित जगह पर रखने की पुरज़ोर सलाह दी जाती है। अगर आप पासवर्ड भूल गए, तो मास्टर कुंजी के बिना अपना डेटा नहीं खोल पाएंगे।",
      okText: "निर्यात करें",
      cancelText: "रद्द करें"
    }
  },
  inputPrompt: {
    defaults: {
      title: "शीर्षक",
      okText: "ठीक है",
      cancelText: "रद्द करें"
    }
  },
  drive: {
    itemSharedWith: "{{name}} को {{email}} के साथ साझा किया गया",
    itemShared: "{{name}} साझा किया गया",
    header: {
      title: {
        drive: "ड्राइव",
        selected: "{{count}} चयनित",
        recents: "हाल के",
        favorites: "पसंदीदा",
        sharedIn: "आपके साथ साझा किया गया",
        sharedOut: "अन्य लोगों के साथ साझा किया गया",
        offline: "ऑफ़लाइन उपलब्ध",
        links: "सार्वजनिक लिंक",
        trash: "कचरा"
      },
      rightView: {
        selectAll: "सभी चुनें",
        deselectAll: "सभी का चयन हटाएं",
        actionSheet: {
          cancel: "रद्द करें",
          noMediaPermissions: "फोटो और वीडियो अपलोड करने के लिए आपको मीडिया की अनुमति देनी होगी।",
          itemsUploaded: "{{count}} आइटम अपलोड किए गए",
          directoryNamePlaceholder: "फ़ोल्डर का नाम",
          textFileNamePlaceholder: "टेक्स्ट फ़ाइल का नाम",
          upload: {
            files: "फ़ाइलें अपलोड करें",
            directory: "फ़ोल्डर अपलोड करें",
            media: "मीडिया अपलोड करें",
            uploaded: "{{name}} अपलोड किया गया",
            emptyDirectory: "चुना गया फ़ोल्डर खाली है।"
          },
          create: {
            textFile: "टेक्स्ट फ़ाइल बनाएं",
            directory: "फ़ोल्डर बनाएं",
            photo: "फोटो लें",
            alreadyExists: "{{name}} पहले से मौजूद है",
            created: "{{name}} बनाया गया"
          }
        },
        dropdown: {
          transfers: "स्थानांतरण",
          listMode: "सूची के रूप में देखें",
          gridMode: "ग्रिड के रूप में देखें",
          bulkActions: "एक साथ कई कार्रवाइयां",
          sortBy: {
            sortBy: "क्रमबद्ध करें",
            ascending: "आरोही",
            descending: "अवरोही",
            name: {
              title: "नाम",
              ascendingTitle: "A से Z",
              descendingTitle: "Z से A"
            },
            uploadDate: {
              title: "अपलोड की तारीख",
              ascendingTitle: "सबसे पुराना पहले",
              descendingTitle: "सबसे नया पहले"
            },
            lastModified: {
              title: "अंतिम संशोधन",
              ascendingTitle: "सबसे पुराना पहले",
              descendingTitle: "सबसे नया पहले"
            },
            type: {
              title: "प्रकार",
              ascendingTitle: "आरोही",
              descendingTitle: "अवरोही"
            },
            size: {
              title: "आकार",
              ascendingTitle: "सबसे छोटा पहले",
              descendingTitle: "सबसे बड़ा पहले"
            }
          }
        }
      }
    },
    list: {
      footer: "{{count}} आइटम",
      empty: "कोई आइटम नहीं मिला",
      emptySearch: "इस खोज के लिए कोई आइटम नहीं मिला",
      error: "आपकी ड्राइव लोड करने में त्रुटि हुई, कृपया बाद में पुनः प्रयास करें।",
      item: {
        menu: {
          select: "चुनें",
          deselect: "चयन हटाएं",
          download: "डाउनलोड",
          publicLink: "सार्वजनिक लिंक",
          share: "साझा करें",
          export: "निर्यात",
          favorite: "पसंदीदा",
          unfavorite: "पसंदीदा से हटाएं",
          favorited: "पसंदीदा",
          selectAll: "सभी चुनें",
          deselectAll: "सभी का चयन हटाएं",
          info: "जानकारी",
          rename: "नाम बदलें",
          move: "स्थानांतरित करें",
          copyId: "आईडी कॉपी करें",
          delete: "हटाएं",
          trash: "कचरा",
          restore: "पुनःस्थापित करें",
          preview: "पूर्वावलोकन करें",
          deletePermanently: "स्थायी रूप से हटाएं",
          open: "खोलें",
          color: "रंग",
          copyPath: "पाथ कॉपी करें",
          makeAvailableOffline: "ऑफ़लाइन उपलब्ध कराएं",
          removeOffline: "ऑफ़लाइन फ़ाइल हटाएं",
          downloadFolder: "फ़ोल्डर डाउनलोड करें",
          saveToGallery: "गैलरी में सहेजें",
          copy: "कॉपी करें",
          id: "आईडी",
          path: "पाथ",
          location: "स्थान",
          versionHistory: "संस्करण इतिहास",
          properties: "विवरण",
          clipboard: "क्लिपबोर्ड",
          withUser: "उपयोगकर्ता के साथ",
          removeSharedIn: "निकालें",
          removeSharedOut: "साझा करना बंद करें",
          disablePublicLink: "लिंक बंद करें",
          availableOffline: "ऑफ़लाइन उपलब्ध",
          share_one: "आइटम साझा करें",
          share_other: "{{count}} आइटम साझा करें",
          favorite_one: "पसंदीदा आइटम",
          favorite_other: "{{count}} आइटम पसंदीदा",
          move_one: "आइटम स्थानांतरित करें",
          move_other: "{{count}} आइटम स्थानांतरित करें",
          trash_one: "कचरा आइटम",
          trash_other: "{{count}} आइटम कचरा"
        }
      }
    },
    search: {
      list: {
        footer: "{{count}} आइटम",
        empty: "कोई आइटम नहीं मिला",
        emptySearch: "इस खोज के लिए कोई आइटम नहीं मिला",
        error: "खोज परिणाम लोड करने में त्रुटि हुई, कृपया बाद में पुनः प्रयास करें।"
      }
    },
    prompts: {
      renameItem: {
        title: "नाम बदलें",
        placeholder: "नया नाम"
      },
      trashItem: {
        title: "कचरे में डालें",
        message: "क्या आप वाकई इस आइटम को कचरे में डालना चाहते हैं? आप इसे बाद में पुनःस्थापित कर सकते हैं।"
      },
      removeSharedInItem: {
        title: "निकालें",
        message: "क्या आप वाकई इस आइटम को अपने साथ साझा किए गए आइटम से निकालना चाहते हैं? इसके बाद आप इसे देख या खोल नहीं पाएंगे।"
      },
      removeSharedOutItem: {
        title: "साझा करना बंद करें",
        message: "क्या आप वाकई इस आइटम को साझा करना बंद करना चाहते हैं? उपयोगकर्ता इसे अब नहीं खोल पाएगा।"
      },
      deletePermanently: {
        title: "स्थायी रूप से हटाएं",
        message: "क्या आप वाकई इस आइटम को स्थायी रूप से हटाना चाहते हैं? इस कार्रवाई को पूर्ववत नहीं किया जा सकता!"
      },
      trashItems: {
        title: "कचरे में डालें",
        message: "क्या आप वाकई {{count}} आइटम कचरे में डालना चाहते हैं? आप इन्हें बाद में पुनःस्थापित कर सकते हैं।"
      },
      deleteItemsPermanently: {
        title: "स्थायी रूप से हटाएं",
        message: "क्या आप वाकई {{count}} आइटम स्थायी रूप से हटाना चाहते हैं? इस कार्रवाई को पूर्ववत नहीं किया जा सकता!"
      },
      removeSharedInItems: {
        title: "निकालें",
        message:
          "क्या आप वाकई अपने साथ साझा किए गए आइटम से {{count}} आइटम निकालना चाहते हैं? इसके बाद आप इन्हें देख या खोल नहीं पाएंगे।"
      },
      removeSharedOutItems: {
        title: "साझा करना बंद करें",
        message: "क्या आप सचमुच {{count}} आइटम साझा करना बंद करना चाहते हैं? उपयोगकर्ता इन्हें अब नहीं खोल पाएंगे।"
      },
      disablePublicLink: {
        title: "सार्वजनिक लिंक बंद करें",
        message: "क्या आप वाकई यह सार्वजनिक लिंक बंद करना चाहते हैं? इसका पता फिर कभी काम नहीं करेगा।"
      },
      disablePublicLinks: {
        title: "सार्वजनिक लिंक बंद करें",
        message: "क्या आप वाकई {{count}} आइटम के सार्वजनिक लिंक बंद करना चाहते हैं? ये लिंक अब नहीं खुलेंगे।"
      },
      removeOfflineFiles: {
        title: "ऑफ़लाइन फ़ाइलें हटाएं",
        message: "क्या आप वाकई इस डिवाइस से {{count}} ऑफ़लाइन फ़ाइलें हटाना चाहते हैं? ये अब ऑफ़लाइन उपलब्ध नहीं रहेंगी।"
      }
    }
  },
  gallery: {
    noPreviewAvailable: "कोई पूर्वावलोकन उपलब्ध नहीं"
  },
  nwui: {
    search: {
      placeholder: "खोजें...",
      cancel: "रद्द करें"
    }
  },
  sheets: {
    itemInfo: {
      name: "नाम",
      size: "आकार",
      type: "प्रकार",
      location: "स्थान",
      modified: "संशोधित",
      uploaded: "अपलोड किया गया",
      directories: "फ़ोल्डर",
      files: "फ़ाइलें",
      notAvailable: "N/A",
      creation: "बनाया गया",
      directory: "फ़ोल्डर"
    },
    colorPicker: {
      select: "चुनें",
      cancel: "रद्द करें"
    }
  },
  fileVersionHistory: {
    header: {
      title: "संस्करण इतिहास"
    },
    list: {
      empty: "अभी तक कोई संस्करण नहीं",
      emptySearch: "इस खोज के लिए कोई संस्करण नहीं मिला",
      error: "फ़ाइल के संस्करण लोड करने में त्रुटि हुई, कृपया बाद में पुनः प्रयास करें।",
      item: {
        current: "वर्तमान",
        delete: "हटाएं",
        restore: "पुनःस्थापित करें"
      }
    },
    alerts: {
      delete: {
        title: "संस्करण हटाएं",
        message: "क्या आप वाकई इस संस्करण को हटाना चाहते हैं? इस कार्रवाई को पूर्ववत नहीं किया जा सकता!",
        confirm: "हटाएं",
        cancel: "रद्द करें"
      },
      restore: {
        title: "संस्करण पुनःस्थापित करें",
        message: "क्या आप वाकई इस संस्करण को पुनःस्थापित करना चाहते हैं? यह वर्तमान फ़ाइल की जगह ले लेगा।",
        confirm: "पुनःस्थापित करें",
        cancel: "रद्द करें"
      }
    }
  },
  home: {
    title: "होम",
    container: {
      recents: {
        title: "हाल के"
      },
      favorites: {
        title: "पसंदीदा"
      },
      sharedIn: {
        title: "आपके साथ साझा किया गया"
      },
      sharedOut: {
        title: "अन्य लोगों के साथ साझा किया गया"
      },
      offline: {
        title: "ऑफ़लाइन उपलब्ध"
      },
      links: {
        title: "सार्वजनिक लिंक"
      },
      trash: {
        title: "कचरा"
      }
    },
    listEmpty: {
      recents: "अभी तक हाल का कोई आइटम नहीं",
      favorites: "अभी तक कोई पसंदीदा आइटम नहीं",
      sharedIn: "अभी तक कोई साझा आइटम नहीं",
      sharedOut: "अभी तक कोई साझा आइटम नहीं",
      offline: "अभी तक कोई ऑफ़लाइन आइटम नहीं",
      links: "अभी तक कोई सार्वजनिक लिंक नहीं",
      trash: "कचरे में अभी तक कोई आइटम नहीं"
    }
  },
  chats: {
    chat: "चैट",
    chats: "चैट्स",
    typing: "{{users}} टाइप कर रहे हैं...",
    messages: {
      goToNewest: "सबसे नए संदेश पर जाएं",
      notSent: "नहीं भेजा गया",
      new: "नया",
      everyone: "सभी लोग",
      unknown: "अज्ञात",
      edited: "(संपादित)",
      encryptedTitle: "एंड-टू-एंड एन्क्रिप्टेड चैट",
      encryptedText: "Orvex हर चैट को डिफ़ॉल्ट रूप से ज़ीरो-नॉलेज एंड-टू-एंड एन्क्रिप्शन से सुरक्षित करता है।",
      undecryptable: "संदेश को डिक्रिप्ट नहीं किया जा सकता।",
      menu: {
        copyText: "टेक्स्ट कॉपी करें",
        copyId: "आईडी कॉपी करें",
        reply: "जवाब दें",
        edit: "संपादित करें",
        delete: "हटाएं",
        disableEmbeds: "लिंक पूर्वावलोकन बंद करें",
        cancel: "रद्द करें"
      },
      time: {
        now: "अभी",
        todayAt: "आज {{date}}",
        yesterdayAt: "कल {{date}}",
        secondAgo: "{{seconds}} सेकंड पहले",
        secondsAgo: "{{seconds}} सेकंड पहले",
        minuteAgo: "{{minutes}} मिनट पहले",
        minutesAgo: "{{minutes}} मिनट पहले",
        hourAgo: "{{hours}} घंटे पहले",
        hoursAgo: "{{hours}} घंटे पहले"
      }
    },
    menu: {
      leave: "छोड़ें",
      delete: "हटाएं",
      rename: "नाम बदलें",
      mute: "म्यूट करें",
      unmute: "अनम्यूट",
      archive: "आर्काइव",
      unarchive: "आर्काइव से निकालें",
      pin: "पिन",
      unpin: "अनपिन",
      favorite: "पसंदीदा",
      unfavorite: "पसंदीदा से हटाएं",
      markAsRead: "पढ़ा हुआ चिह्नित करें",
      participants: "प्रतिभागी",
      muted: "म्यूट किया गया"
    },
    prompts: {
      deleteMessage: {
        title: "संदेश हटाएं",
        message: "क्या आप वाकई इस संदेश को हटाना चाहते हैं? इस कार्रवाई को पूर्ववत नहीं किया जा सकता!"
      },
      disableEmbeds: {
        title: "लिंक पूर्वावलोकन बंद करें",
        message: "क्या आप वाकई इस संदेश के लिंक पूर्वावलोकन बंद करना चाहते हैं? इससे एम्बेड की गई सारी सामग्री हट जाएगी।"
      },
      leaveChat: {
        title: "चैट छोड़ें",
        message: "क्या आप वाकई इस चैट को छोड़ना चाहते हैं? इसके बाद आप इस चैट में संदेश देख या भेज नहीं पाएंगे।"
      },
      deleteChat: {
        title: "चैट हटाएं",
        message: "क्या आप वाकई इस चैट को हटाना चाहते हैं? यह आपकी सूची से हट जाएगी और आप इस चैट में संदेश देख या भेज नहीं पाएंगे।"
      },
      leaveChats: {
        title: "चैट्स छोड़ें",
        message: "क्या आप वाकई {{count}} चैट्स छोड़ना चाहते हैं? इसके बाद आप इन चैट्स में संदेश देख या भेज नहीं पाएंगे।"
      },
      deleteChats: {
        title: "चैट्स हटाएं",
        message: "क्या आप वाकई {{count}} चैट्स हटाना चाहते हैं? ये आपकी सूची से हट जाएंगी और आप इन चैट्स में संदेश देख या भेज नहीं पाएंगे।"
      },
      noLongerMember: "अब आप इस चैट के सदस्य नहीं हैं। यह टेक्स्ट नहीं भेजा गया:",
      renameChat: {
        title: "चैट का नाम बदलें",
        placeholder: "नया नाम"
      }
    },
    participants: {
      participants: "प्रतिभागी",
      participant: "प्रतिभागी",
      menu: {
        remove: "निकालें"
      },
      prompts: {
        remove: {
          title: "प्रतिभागी को निकालें",
          message: "क्या आप वाकई इस प्रतिभागी को निकालना चाहते हैं? वे इस चैट में अब संदेश देख या भेज नहीं पाएंगे।",
          success: "{{name}} को निकाला गया"
        }
      }
    },
    list: {
      empty: "कोई चैट नहीं मिली",
      emptySearch: "इस खोज के लिए कोई चैट नहीं मिली",
      error: "आपकी चैट्स लोड करने में त्रुटि हुई, कृपया बाद में पुनः प्रयास करें।"
    },
    input: {
      placeholder: "संदेश लिखें",
      send: "भेजें",
      suggestions: {
        emojis: {
          matching: "{{query}} से मेल खाते इमोजी"
        },
        mention: {
          matching: "{{query}} से मेल खाते उपयोगकर्ता"
        },
        replyTo: {
          replyingTo: "{{name}} को जवाब दे रहे हैं"
        }
      },
      attachment: {
        continues: "इसमें ज़्यादा समय लग रहा है। तैयार होने पर फ़ाइलें संदेश में जोड़ दी जाएँगी।",
        options: {
          addMedia: "मीडिया जोड़ें",
          addPhotos: "फोटो लें",
          addFiles: "फ़ाइलें जोड़ें",
          addDriveItems: "ड्राइव के आइटम जोड़ें",
          cancel: "रद्द करें"
        }
      }
    },
    header: {
      newMessages: "{{count}} नए संदेश",
      search: "चैट्स खोजें...",
      title: "चैट्स"
    },
    item: {
      draft: "ड्राफ़्ट",
      you: "आप",
      noMessages: "अभी तक कोई संदेश नहीं"
    }
  },
  notes: {
    title: "नोट्स",
    list: {
      footer: "{{count}} आइटम",
      unsaved: "अभी सहेजा नहीं गया",
      keptAsNew: "{{name}} अब उपलब्ध नहीं है। आपका टेक्स्ट एक नए नोट के रूप में सहेजा गया है।",
      empty: "अभी तक कोई नोट नहीं",
      emptySearch: "इस खोज के लिए कोई नोट नहीं मिला",
      error: "आपके नोट्स लोड करने में त्रुटि हुई, कृपया बाद में पुनः प्रयास करें।"
    },
    menu: {
      history: "इतिहास",
      participants: "प्रतिभागी",
      type: "प्रकार",
      pin: "पिन",
      unpin: "अनपिन",
      favorite: "पसंदीदा",
      unfavorite: "पसंदीदा से हटाएं",
      tags: "टैग",
      duplicate: "डुप्लिकेट बनाएं",
      export: "निर्यात",
      clipboard: "क्लिपबोर्ड",
      copyId: "आईडी कॉपी करें",
      archive: "आर्काइव",
      trash: "कचरा",
      restore: "पुनःस्थापित करें",
      delete: "हटाएं",
      pinned: "पिन किया गया",
      favorited: "पसंदीदा",
      leave: "छोड़ें",
      preview: "पूर्वावलोकन करें",
      rename: "नाम बदलें",
      select: "चुनें",
      deselect: "चयन हटाएं",
      types: {
        text: "टेक्स्ट",
        checklist: "चेकलिस्ट",
        rich: "रिच टेक्स्ट",
        md: "मार्कडाउन",
        code: "कोड"
      }
    },
    participants: {
      title: "प्रतिभागी",
      menu: {
        remove: "निकालें",
        permissionsWrite: "लिखने की अनुमति"
      },
      list: {
        footer: "{{count}} प्रतिभागी",
        empty: "अभी तक कोई प्रतिभागी नहीं",
        emptySearch: "इस खोज के लिए कोई प्रतिभागी नहीं मिला",
        error: "प्रतिभागियों को लोड करने में त्रुटि हुई, कृपया बाद में पुनः प्रयास करें।"
      }
    },
    tags: {
      names: {
        all: "सभी",
        favorited: "पसंदीदा",
        archived: "आर्काइव किया गया",
        pinned: "पिन किया गया",
        shared: "साझा किया गया",
        trash: "कचरा"
      },
      menu: {
        rename: "नाम बदलें",
        delete: "हटाएं",
        favorited: "पसंदीदा"
      }
    },
    history: {
      title: "इतिहास",
      noPreview: "कोई पूर्वावलोकन उपलब्ध नहीं",
      restore: "पुनःस्थापित करें",
      list: {
        footer: "{{count}} आइटम",
        empty: "कोई इतिहास उपलब्ध नहीं",
        emptySearch: "इस खोज के लिए कोई प्रविष्टि नहीं मिली",
        error: "इतिहास लोड करने में त्रुटि हुई, कृपया बाद में पुनः प्रयास करें।"
      },
      prompts: {
        restore: {
          title: "नोट पुनःस्थापित करें",
          message: "क्या आप वाकई नोट के इस संस्करण को पुनःस्थापित करना चाहते हैं? यह वर्तमान नोट की जगह ले लेगा।"
        }
      }
    },
    prompts: {
      createNote: {
        title: "नोट बनाएं",
        placeholder: "नोट का शीर्षक"
      },
      trashNote: {
        title: "कचरे में डालें",
        message: "क्या आप वाकई इस नोट को कचरे में डालना चाहते हैं? आप इसे बाद में पुनःस्थापित कर सकते हैं।"
      },
      trashNotes: {
        title: "कचरे में डालें",
        message: "क्या आप वाकई {{count}} नोट्स कचरे में डालना चाहते हैं? आप इन्हें बाद में पुनःस्थापित कर सकते हैं।"
      },
      renameNote: {
        title: "नोट का नाम बदलें",
        placeholder: "नया नाम"
      },
      deleteNote: {
        title: "नोट हटाएं",
        message: "क्या आप वाकई इस नोट को स्थायी रूप से हटाना चाहते हैं? इस कार्रवाई को पूर्ववत नहीं किया जा सकता!"
      },
      deleteNotes: {
        title: "नोट्स हटाएं",
        message: "क्या आप वाकई {{count}} नोट्स स्थायी रूप से हटाना चाहते हैं? इस कार्रवाई को पूर्ववत नहीं किया जा सकता!"
      },
      leaveNote: {
        title: "नोट छोड़ें",
        message: "क्या आप वाकई इस नोट को छोड़ना चाहते हैं? इसके बाद आप इसे देख या संपादित नहीं कर पाएंगे।"
      },
      leaveNotes: {
        title: "नोट्स छोड़ें",
        message: "क्या आप वाकई {{count}} नोट्स छोड़ना चाहते हैं? इसके बाद आप इन्हें देख या संपादित नहीं कर पाएंगे।"
      },
      removeParticipant: {
        title: "प्रतिभागी को निकालें",
        message: "क्या आप वाकई इस प्रतिभागी को निकालना चाहते हैं? वे इस नोट को अब देख या संपादित नहीं कर पाएंगे।"
      },
      removeParticipants: {
        title: "प्रतिभागियों को निकालें",
        message: "क्या आप वाकई {{count}} प्रतिभागियों को निकालना चाहते हैं? वे इन नोट्स को अब देख या संपादित नहीं कर पाएंगे।"
      },
      createTag: {
        title: "टैग बनाएं",
        placeholder: "टैग का नाम"
      },
      deleteTag: {
        title: "टैग हटाएं",
        message: "क्या आप वाकई इस टैग को हटाना चाहते हैं? इस कार्रवाई को पूर्ववत नहीं किया जा सकता!"
      },
      deleteTags: {
        title: "कई टैग हटाएं",
        message: "क्या आप वाकई {{count}} टैग हटाना चाहते हैं? इस कार्रवाई को पूर्ववत नहीं किया जा सकता!"
      },
      renameTag: {
        title: "टैग का नाम बदलें",
        placeholder: "टैग का नया नाम"
      }
    },
    header: {
      title: "नोट्स",
      selected: "{{count}} चयनित",
      menu: {
        settings: "सेटिंग्स"
      },
      dropdown: {
        types: {
          markdown: "मार्कडाउन",
          checklist: "चेकलिस्ट",
          text: "टेक्स्ट",
          rich: "रिच टेक्स्ट",
          code: "कोड"
        },
        items: {
          selectAll: "सभी चुनें",
          deselectAll: "सभी का चयन हटाएं"
        }
      }
    },
    content: {
      tools: {
        bold: "बोल्ड",
        italic: "इटैलिक",
        underline: "रेखांकित",
        strike: "स्ट्राइकथ्रू",
        heading: "शीर्षक",
        bulletList: "बुलेट सूची",
        orderedList: "क्रमांकित सूची",
        quote: "उद्धरण",
        code: "कोड",
        link: "लिंक",
        undo: "पहले जैसा करें",
        redo: "फिर से करें"
      },
      placeholders: {
        text: "अपना टेक्स्ट यहां लिखें...",
        code: "अपना कोड यहां लिखें..."
      }
    }
  },
  listEmpty: {
    error: "एक त्रुटि हुई, कृपया बाद में पुनः प्रयास करें।",
    empty: "कुछ नहीं मिला",
    emptySearch: "इस खोज के लिए कुछ नहीं मिला"
  },
  settings: {
    advanced: {
      title: "उन्नत",
      prompts: {
        clearCache: {
          title: "कैश साफ़ करें",
          message:
            "कैश साफ़ करने से अस्थायी फ़ाइलें हट जाएंगी। इससे जारी अपलोड या डाउनलोड रुक सकते हैं। क्या आप वाकई जारी रखना चाहते हैं?"
        },
        clearThumbnails: {
          title: "थंबनेल साफ़ करें",
          message: "थंबनेल साफ़ करने पर ऐप दिखने वाले हर थंबनेल को फिर से डाउनलोड करेगा। क्या आप वाकई जारी रखना चाहते हैं?"
        },
        clearTrackPlayer: {
          title: "ट्रैक प्लेयर कैश साफ़ करें",
          message:
            "ट्रैक प्लेयर का कैश साफ़ करने से उसमें रखे ट्रैक और चित्र हट जाएंगे। इससे लोड होने में ज़्यादा समय लग सकता है। क्या आप सचमुच जारी रखना चाहते हैं?"
        },
        clearOfflineFiles: {
          title: "ऑफ़लाइन फ़ाइलें साफ़ करें",
          message:
            "ऑफ़लाइन फ़ाइलें साफ़ करने से ऑफ़लाइन उपलब्ध सभी फ़ाइलों की कॉपियां इस डिवाइस से हट जाएंगी। क्या आप सचमुच जारी रखना चाहते हैं?"
        }
      },
      items: {
        clearCache: "कैश साफ़ करें",
        clearThumbnails: "थंबनेल साफ़ करें",
        clearTrackPlayer: "ट्रैक प्लेयर कैश साफ़ करें",
        clearOfflineFiles: "ऑफ़लाइन फ़ाइलें साफ़ करें",
        fileProviderCache: "फ़ाइल प्रोवाइडर कैश",
        documentsProviderCache: "दस्तावेज़ प्रोवाइडर कैश",
        documentsProviderCacheInfo: "दस्तावेज़ प्रोवाइडर कैश दूसरे ऐप्स में Orvex का उपयोग करते समय फ़ाइलें जल्दी खोलने में मदद करता है।",
        fileProviderCacheInfo: "फ़ाइल प्रोवाइडर कैश दूसरे ऐप्स में Orvex का उपयोग करते समय फ़ाइलें जल्दी खोलने में मदद करता है।"
      }
    },
    contacts: {
      title: "संपर्क",
      tabs: {
        all: "सभी",
        online: "ऑनलाइन",
        offline: "ऑफ़लाइन",
        blocked: "ब्लॉक किए गए",
        requests: "अनुरोध",
        pending: "भेजे गए"
      },
      listEmpty: {
        all: {
          error: "आपके संपर्क लोड करने में त्रुटि हुई, कृपया बाद में पुनः प्रयास करें।",
          empty: "कोई संपर्क नहीं मिला",
          emptySearch: "इस खोज के लिए कोई संपर्क नहीं मिला"
        },
        online: {
          error: "आपके संपर्क लोड करने में त्रुटि हुई, कृपया बाद में पुनः प्रयास करें।",
          empty: "कोई ऑनलाइन संपर्क नहीं मिला",
          emptySearch: "इस खोज के लिए कोई ऑनलाइन संपर्क नहीं मिला"
        },
        offline: {
          error: "आपके संपर्क लोड करने में त्रुटि हुई, कृपया बाद में पुनः प्रयास करें।",
          empty: "कोई ऑफ़लाइन संपर्क नहीं मिला",
          emptySearch: "इस खोज के लिए कोई ऑफ़लाइन संपर्क नहीं मिला"
        },
        blocked: {
          error: "आपके संपर्क लोड करने में त्रुटि हुई, कृपया बाद में पुनः प्रयास करें।",
          empty: "कोई ब्लॉक किया गया संपर्क नहीं मिला",
          emptySearch: "इस खोज के लिए कोई ब्लॉक किया गया संपर्क नहीं मिला"
        },
        requests: {
          error: "आपके संपर्क अनुरोध लोड करने में त्रुटि हुई, कृपया बाद में पुनः प्रयास करें।",
          empty: "कोई संपर्क अनुरोध नहीं मिला",
          emptySearch: "इस खोज के लिए कोई संपर्क अनुरोध नहीं मिला"
        },
        pending: {
          error: "आपके संपर्क अनुरोध लोड करने में त्रुटि हुई, कृपया बाद में पुनः प्रयास करें।",
          empty: "कोई संपर्क अनुरोध नहीं मिला",
          emptySearch: "इस खोज के लिए कोई संपर्क अनुरोध नहीं मिला"
        }
      },
      prompts: {
        removeContact: {
          title: "संपर्क हटाएं",
          message: "क्या आप वाकई इस संपर्क को हटाना चाहते हैं?",
          success: "{{email}} को हटाया गया"
        },
        removeContacts: {
          title: "कई संपर्क हटाएं",
          message: "क्या आप वाकई {{count}} संपर्क हटाना चाहते हैं?",
          success: "{{count}} संपर्क हटाए गए"
        },
        blockContact: {
          title: "संपर्क ब्लॉक करें",
          message: "क्या आप वाकई इस संपर्क को ब्लॉक करना चाहते हैं?",
          success: "{{email}} को ब्लॉक किया गया"
        },
        blockContacts: {
          title: "कई संपर्क ब्लॉक करें",
          message: "क्या आप वाकई {{count}} संपर्क ब्लॉक करना चाहते हैं?",
          success: "{{count}} संपर्क ब्लॉक किए गए"
        },
        unblockContact: {
          title: "संपर्क अनब्लॉक करें",
          message: "क्या आप वाकई इस संपर्क को अनब्लॉक करना चाहते हैं?",
          success: "{{email}} को अनब्लॉक किया गया"
        },
        unblockContacts: {
          title: "कई संपर्क अनब्लॉक करें",
          message: "क्या आप वाकई {{count}} संपर्क अनब्लॉक करना चाहते हैं?",
          success: "{{count}} संपर्क अनब्लॉक किए गए"
        },
        sendRequest: {
          title: "संपर्क अनुरोध भेजें",
          placeholder: "Orvex ईमेल पता",
          success: "{{email}} को संपर्क अनुरोध भेजा गया"
        }
      }
    },
    events: {
      title: "गतिविधियां",
      event: "गतिविधि",
      events: "गतिविधियां",
      listEmpty: {
        error: "आपकी गतिविधियां लोड करने में त्रुटि हुई, कृपया बाद में पुनः प्रयास करें।",
        empty: "कोई गतिविधि नहीं मिली",
        emptySearch: "इस खोज के लिए कोई गतिविधि नहीं मिली"
      },
      eventInfo: {
        "2faDisabled": "2FA बंद किया गया",
        "2faEnabled": "2FA चालू किया गया",
        deleteFilePermanently: "{{name}} को स्थायी रूप से हटाया गया",
        deleteAll: "सभी फ़ोल्डर और फ़ाइलें स्थायी रूप से हटाई गईं",
        codeRedeemed: 'कोड "{{code}}" रिडीम किया गया',
        baseFolderCreated: "मूल फ़ोल्डर बनाया गया",
        deleteFolderPermanently: "{{name}} को स्थायी रूप से हटाया गया",
        deleteUnfinished: "अधूरे अपलोड हटाए गए",
        login: "लॉग इन किया गया",
        deleteVersioned: "फ़ाइलों के सभी पुराने संस्करण हटाए गए",
        emailChangeAttempt: "ईमेल बदलने का प्रयास किया गया",
        emailChanged: "ईमेल बदला गया",
        passwordChanged: "पासवर्ड बदला गया",
        failedLogin: "लॉग इन का असफल प्रयास",
        fileLinkEdited: "{{name}} का सार्वजनिक लिंक संपादित किया गया",
        fileMetadataChanged: "{{name}} का मेटाडेटा बदला गया",
        fileMoved: "{{name}} को स्थानांतरित किया गया",
        fileRenamed: "{{oldName}} का नाम बदलकर {{newName}} किया गया",
        fileShared: "{{name}} को {{email}} के साथ साझा किया गया",
        fileUploaded: "{{name}} अपलोड किया गया",
        fileRestored: "{{name}} को पुनःस्थापित किया गया",
        fileRm: "{{name}} को हटाया गया",
        fileTrash: "{{name}} को कचरे में डाला गया",
        fileVersioned: "{{name}} का संस्करण सहेजा गया",
        folderColorChanged: "फ़ोल्डर {{name}} का रंग बदला गया",
        folderLinkEdited: "फ़ोल्डर का सार्वजनिक लिंक संपादित किया गया",
        folderMetadataChanged: "फ़ोल्डर {{name}} का मेटाडेटा बदला गया",
        folderMoved: "फ़ोल्डर {{name}} को स्थानांतरित किया गया",
        folderRenamed: "फ़ोल्डर {{oldName}} का नाम बदलकर {{newName}} किया गया",
        folderShared: "फ़ोल्डर {{name}} को {{email}} के साथ साझा किया गया",
        folderRestored: "फ़ोल्डर {{name}} को पुनःस्थापित किया गया",
        folderTrash: "फ़ोल्डर {{name}} को कचरे में डाला गया",
        itemFavorited: "{{name}} को पसंदीदा में जोड़ा गया",
        itemUnfavorited: "{{name}} को पसंदीदा से हटाया गया",
        removedSharedInItems: "{{email}} के साझा किए गए आइटम निकाले गए",
        removedSharedOutItems: "{{email}} के साथ आइटम साझा करना बंद किया गया",
        requestAccountDeletion: "खाता हटाने का अनुरोध किया गया",
        subFolderCreated: "फ़ोल्डर {{name}} बनाया गया",
        trashEmptied: "कचरा खाली किया गया",
        versionedFileRestored: "{{name}} का संस्करण पुनःस्थापित किया गया"
      }
    },
    biometric: {
      title: "सुरक्षा",
      lockAppAfter: {
        never: "कभी नहीं",
        immediately: "तुरंत",
        oneMinute: "1 मिनट बाद",
        fiveMinutes: "5 मिनट बाद",
        tenMinutes: "10 मिनट बाद",
        fifteenMinutes: "15 मिनट बाद",
        thirtyMinutes: "30 मिनट बाद",
        oneHour: "1 घंटे बाद",
        minutes: "{{minutes}} मिनट बाद"
      },
      items: {
        biometricAuth: "बायोमेट्रिक प्रमाणीकरण",
        lockAppAfter: "ऐप लॉक होगा",
        pinOnly: "केवल PIN"
      },
      prompts: {
        enable: {
          title: "बैकअप PIN सेट करें",
          placeholder: "बैकअप PIN"
        },
        enableConfirm: {
          title: "बैकअप PIN की पुष्टि करें",
          placeholder: "PIN की पुष्टि करें"
        },
        disable: {
          title: "बायोमेट्रिक प्रमाणीकरण बंद करें",
          message: "क्या आप वाकई बायोमेट्रिक प्रमाणीकरण बंद करना चाहते हैं?"
        },
        fileProvider: {
          title: "फ़ाइल प्रोवाइडर चालू है",
          message:
            "बायोमेट्रिक प्रमाणीकरण चालू करने पर फ़ाइल प्रोवाइडर बंद हो जाएगा। इसका मतलब है कि आप दूसरे ऐप्स में Orvex फ़ाइल प्रोवाइडर से अपनी फ़ाइलें नहीं खोल पाएंगे। क्या आप जारी रखना चाहते हैं?"
        },
        documentsProvider: {
          title: "दस्तावेज़ प्रोवाइडर चालू है",
          message:
            "बायोमेट्रिक प्रमाणीकरण चालू करने पर दस्तावेज़ प्रोवाइडर बंद हो जाएगा। इसका मतलब है कि आप दूसरे ऐप्स में Orvex दस्तावेज़ प्रोवाइडर से अपनी फ़ाइलें नहीं खोल पाएंगे। क्या आप जारी रखना चाहते हैं?"
        }
      },
      errors: {
        pinTooShort: "बैकअप PIN कम से कम 4 अंकों का होना चाहिए।",
        pinTooLong: "बैकअप PIN 128 अंकों से लंबा नहीं होना चाहिए।",
        pinNotMatching: "दोनों बैकअप PIN मेल नहीं खाते।",
        biometricAuthNotAvailable:
          "इस डिवाइस पर बायोमेट्रिक प्रमाणीकरण उपलब्ध नहीं है। कृपया केवल PIN वाला प्रमाणीकरण चालू करें या ऐसे डिवाइस का उपयोग करें जिसमें बायोमेट्रिक प्रमाणीकरण की सुविधा हो।"
      }
    },
    security: {
      title: "सुरक्षा",
      items: {
        changePassword: "पासवर्ड बदलें",
        "2fa": "दो चरण प्रमाणीकरण",
        biometricAuth: "बायोमेट्रिक प्रमाणीकरण",
        exportMasterKeys: "मास्टर कुंजी निर्यात करें"
      },
      prompts: {
        changePassword1: {
          title: "पासवर्ड बदलें",
          message: "पासवर्ड बदलने के बाद, आप लॉग आउट हो जाएंगे और आपको नए पासवर्ड से फिर लॉग इन करना होगा।"
        },
        currentPassword: {
          title: "आपका वर्तमान पासवर्ड",
          placeholder: "वर्तमान पासवर्ड"
        },
        newPassword: {
          title: "आपका नया पासवर्ड",
          placeholder: "नया पासवर्ड"
        },
        confirmNewPassword: {
          title: "नए पासवर्ड की पुष्टि करें",
          placeholder: "पासवर्ड की पुष्टि करें"
        }
      },
      errors: {
        passwordsDoNotMatch: "नए पासवर्ड मेल नहीं खाते।",
        unknownOutcome:
          "कनेक्शन टूट गया और हो सकता है कि आपका पासवर्ड बदल गया हो। यदि आपसे फिर से लॉगिन करने को कहा जाए, तो नया पासवर्ड इस्तेमाल करें।",
        weak: "आपका नया पासवर्ड बहुत कमज़ोर है। कृपया ज़्यादा मज़बूत पासवर्ड चुनें। इसमें कम से कम 10 वर्ण हों और बड़े और छोटे अक्षर, अंक और विशेष वर्ण शामिल हों।"
      }
    },
    twoFactorAuth: {
      title: "सुरक्षा",
      copyKey: "कुंजी कॉपी करें",
      copied: "कुंजी क्लिपबोर्ड पर कॉपी की गई",
      recoveryKeysMissing: "रिकवरी कुंजियाँ नहीं पहुँचीं। नई कुंजियाँ पाने के लिए दो चरण प्रमाणीकरण बंद करके फिर से चालू करें।",
      items: {
        "2fa": "दो चरण प्रमाणीकरण"
      },
      prompts: {
        enable: {
          title: "कोड दर्ज करें",
          placeholder: "कोड"
        }
      }
    },
    account: {
      title: "खाता",
      items: {
        changeAvatar: "प्रोफ़ाइल फोटो बदलें",
        emailAddress: "ईमेल पता",
        personalInformation: "व्यक्तिगत जानकारी",
        nickname: "निकनेम",
        gdpr: "GDPR जानकारी",
        more: "खाते की और सेटिंग्स",
        fileVersioning: "फ़ाइल संस्करण सहेजना",
        fileVersioningInfo: "अपनी फ़ाइलों में हुए बदलावों का रिकॉर्ड रखने के लिए इसे चालू करें।",
        loginAlerts: "लॉग इन अलर्ट",
        loginAlertsInfo: "आपका खाता खोले जाने पर अलर्ट पाएं।",
        deleteVersionedFiles: "फ़ाइलों के पुराने संस्करण हटाएं",
        deleteAllFilesAndDirectories: "सभी फ़ाइलें और फ़ोल्डर हटाएं",
        logout: "लॉग आउट करें",
        requestAccountDeletion: "खाता हटाने का अनुरोध करें",
        requestAccountDeletionInfo: "खाता हटाने का अनुरोध करें। हम आपको आगे के निर्देशों के साथ एक ईमेल भेजेंगे।"
      },
      prompts: {
        logout: {
          title: "लॉग आउट करें",
          revoked:
            "इस डिवाइस से अब आपका खाता नहीं खुल सकता, जैसे कि आपका पासवर्ड कहीं और बदल दिए जाने पर। यहां लॉग आउट करें, फिर दोबारा लॉग इन करें।",
          unsaved: "इन्हें सहेजा या भेजा नहीं जा सका और ये खो जाएंगे: {{names}}",
          message: "क्या आप वाकई लॉग आउट करना चाहते हैं? अपना खाता खोलने के लिए आपको फिर से लॉग इन करना होगा।"
        },
        deleteAccount: {
          title: "खाता हटाने का अनुरोध करें",
          message: "क्या आप वाकई खाता हटाने का अनुरोध करना चाहते हैं? आपको आगे के निर्देशों के साथ एक ईमेल मिलेगा।"
        },
        "2fa": {
          title: "दो चरण प्रमाणीकरण",
          placeholder: "कोड"
        },
        deleteAllFilesAndDirectories1: {
          title: "सभी फ़ाइलें और फ़ोल्डर हटाएं",
          message: "क्या आप वाकई सभी फ़ाइलें और फ़ोल्डर हटाना चाहते हैं? इस कार्रवाई को पूर्ववत नहीं किया जा सकता!"
        },
        deleteAllFilesAndDirectories2: {
          title: "सभी फ़ाइलें और फ़ोल्डर हटाएं",
          message: "क्या आप वाकई पूरी तरह निश्चित हैं? इस कार्रवाई को पूर्ववत नहीं किया जा सकता!"
        },
        deleteVersionedFiles1: {
          title: "फ़ाइलों के पुराने संस्करण हटाएं",
          message: "क्या आप वाकई फ़ाइलों के सभी पुराने संस्करण हटाना चाहते हैं? इस कार्रवाई को पूर्ववत नहीं किया जा सकता!"
        },
        deleteVersionedFiles2: {
          title: "फ़ाइलों के पुराने संस्करण हटाएं",
          message: "क्या आप वाकई पूरी तरह निश्चित हैं? इस कार्रवाई को पूर्ववत नहीं किया जा सकता!"
        },
        changeEmail: {
          newEmail: {
            title: "नया ईमेल पता",
            placeholder: "नया ईमेल पता"
          },
          confirmEmail: {
            title: "नए ईमेल पते की पुष्टि करें",
            placeholder: "नए ईमेल पते की पुष्टि करें"
          },
          password: {
            title: "आपका पासवर्ड",
            placeholder: "पासवर्ड"
          }
        },
        updateNickname: {
          title: "निकनेम अपडेट करें",
          placeholder: "नया निकनेम"
        },
        more: {
          title: "वेब ऐप खोलें",
          message: "वेब ऐप में और सेटिंग्स उपलब्ध हैं। क्या आप इसे अभी खोलना चाहते हैं?"
        }
      },
      errors: {
        notAPicture: "यह फ़ाइल कोई तस्वीर नहीं है।",
        emailsNotMatching: "नए ईमेल पते मेल नहीं खाते।",
        avatarLimit: "प्रोफ़ाइल फोटो का आकार 3 MiB की सीमा से ज़्यादा है।"
      }
    },
    index: {
      title: "सेटिंग्स",
      back: "वापस जाएं",
      items: {
        used: "{{used}} का उपयोग हुआ ({{max}} का {{percentage}}%)",
        security: "सुरक्षा",
        events: "गतिविधियां",
        cameraUpload: "कैमरा अपलोड",
        fileProvider: "फ़ाइल प्रोवाइडर",
        fileProviderInfo: "ऐप के बाहर भी अपनी फ़ाइलें खोलने के लिए iOS फ़ाइल्स के साथ एकीकरण चालू करें।",
        documentsProvider: "दस्तावेज़ प्रोवाइडर",
        documentsProviderInfo: "ऐप के बाहर भी अपनी फ़ाइलें खोलने के लिए Android फ़ाइल्स के साथ एकीकरण चालू करें।",
        contacts: "संपर्क",
        advanced: "उन्नत",
        account: "खाता",
        appearance: "दिखावट"
      },
      prompts: {
        fileProvider: {
          title: "बायोमेट्रिक प्रमाणीकरण चालू है",
          message:
            "फ़ाइल प्रोवाइडर चालू करने पर बायोमेट्रिक प्रमाणीकरण बंद हो जाएगा। इसका मतलब है कि आप ऐप को अनलॉक करने के लिए बायोमेट्रिक प्रमाणीकरण का उपयोग नहीं कर पाएंगे। क्या आप जारी रखना चाहते हैं?"
        },
        documentsProvider: {
          title: "बायोमेट्रिक प्रमाणीकरण चालू है",
          message:
            "दस्तावेज़ प्रोवाइडर चालू करने पर बायोमेट्रिक प्रमाणीकरण बंद हो जाएगा। इसका मतलब है कि आप ऐप को अनलॉक करने के लिए बायोमेट्रिक प्रमाणीकरण का उपयोग नहीं कर पाएंगे। क्या आप जारी रखना चाहते हैं?"
        }
      }
    },
    appearance: {
      title: "दिखावट",
      items: {
        startOn: "शुरुआती स्क्रीन",
        startOn_home: "मुख पृष्ठ",
        startOn_drive: "ड्राइव",
        startOn_photos: "फोटो",
        startOn_chats: "चैट्स",
        startOn_notes: "नोट्स"
      }
    },
    personal: {
      title: "व्यक्तिगत जानकारी",
      items: {
        firstName: "पहला नाम",
        lastName: "सरनेम",
        city: "शहर",
        country: "देश",
        companyName: "कंपनी का नाम",
        vatId: "VAT ID",
        street: "सड़क",
        postalCode: "पोस्टल कोड",
        streetNumber: "मकान नंबर"
      },
      prompts: {
        edit: {
          title: "संपादित करें"
        }
      }
    }
  },
  photos: {
    title: "फोटो",
    list: {
      empty: "अभी तक कोई फोटो नहीं",
      emptySearch: "इस खोज के लिए कोई फोटो नहीं मिली",
      error: "आपकी फोटो लोड करने में त्रुटि हुई, कृपया बाद में पुनः प्रयास करें।"
    },
    state: {
      paused: "पॉज़ किया गया",
      synced: "सिंक हो गया",
      syncing: "सिंक हो रहा है",
      syncingProgress: "{{done}}/{{total}} आइटम सिंक हुए"
    },
    menu: {
      settings: "सेटिंग्स"
    },
    header: {
      selected: "{{count}} चयनित"
    },
    settings: {
      albums: {
        title: "एल्बम",
        item: {
          missing: "मौजूद नहीं है या नाम बदल दिया गया है",
          subTitle: "{{count}} आइटम"
        },
        list: {
          empty: "कोई एल्बम नहीं मिला",
          emptySearch: "इस खोज के लिए कोई एल्बम नहीं मिला",
          error: "आपके एल्बम लोड करने में त्रुटि हुई, कृपया बाद में पुनः प्रयास करें।"
        }
      },
      index: {
        title: "सेटिंग्स",
        items: {
          enabled: "चालू",
          albums: "एल्बम",
          albumsInfo: "चुनें कि कैमरा अपलोड में कौन से एल्बम शामिल करने हैं।",
          cloudDirectory: "क्लाउड फ़ोल्डर",
          cloudDirectoryNotSet: "सेट नहीं है",
          videos: "वीडियो",
          videosInfo: "कैमरा अपलोड में वीडियो शामिल करें।",
          cellular: "मोबाइल डेटा",
          cellularInfo: "मोबाइल डेटा पर कैमरा अपलोड की अनुमति दें। इससे डेटा की खपत बहुत बढ़ सकती है।",
          background: "बैकग्राउंड में",
          backgroundInfo:
            "बैकग्राउंड में कैमरा अपलोड की अनुमति दें। इससे बैटरी की खपत बहुत बढ़ सकती है। बैकग्राउंड में केवल फोटो अपलोड होती हैं। ऐप को ज़बरदस्ती बंद करने पर यह काम नहीं करता।",
          lowBattery: "कम बैटरी",
          lowBatteryInfo: "बैटरी कम होने पर कैमरा अपलोड बंद रखें।",
          compress: "कंप्रेस करें",
          compressInfo: "स्टोरेज बचाने के लिए फोटो कंप्रेस करें। इससे फोटो की गुणवत्ता कम हो सकती है। 80% गुणवत्ता पर JPG कंप्रेशन।",
          permissionsError: "अनुमति की त्रुटि",
          permissionsErrorInfo: "कृपया सिस्टम सेटिंग्स में ऐप को अपनी फोटो और वीडियो तक पहुंचने की अनुमति दें।",
          onlyDeltasAfterActivation: "चालू करने के बाद से",
          onlyDeltasAfterActivationInfo:
            "चालू होने पर, केवल वही फोटो और वीडियो अपलोड होंगे जो कैमरा अपलोड चालू करने के बाद लिए गए हैं।"
        },
        errors: {
          noPermissions: "अपनी फोटो देखने के लिए आपको मीडिया की अनुमति देनी होगी।",
          noAlbumsSelected: "कृपया कम से कम एक एल्बम चुनें जिससे फोटो अपलोड की जाएं।",
          invalidCloudDirectory: "चुना गया क्लाउड फ़ोल्डर मान्य नहीं है। कृपया कोई मान्य फ़ोल्डर चुनें।"
        }
      }
    }
  },
  tabBar: {
    home: "होम",
    drive: "ड्राइव",
    photos: "फोटो",
    notes: "नोट्स",
    chats: "चैट्स",
    settings: "सेटिंग्स"
  },
  auth: {
    registrationSuccessful: "पंजीकरण सफल रहा! कृपया अपने खाते की पुष्टि के लिए अपना ईमेल देखें।",
    prompts: {
      "2fa": {
        title: "दो चरण प्रमाणीकरण",
        placeholder: "कोड"
      },
      resendConfirmation: {
        title: "पुष्टिकरण पुनः भेजें",
        placeholder: "ईमेल पता",
        success: "अगर {{email}} पंजीकृत है तो उस पर पुष्टिकरण ईमेल भेज दिया गया है।"
      },
      forgotPassword: {
        title: "पासवर्ड भूल गए",
        placeholder: "ईमेल पता",
        success: "अगर ईमेल पता पंजीकृत है, तो आपको पासवर्ड रीसेट करने के निर्देशों के साथ एक ईमेल मिलेगा।"
      }
    },
    index: {
      signUp: "मुफ़्त में साइन अप करें",
      login: "लॉग इन",
      hero: {
        first: "एंड-टू-एंड एन्क्रिप्टेड",
        second: "क्लाउड प्लेटफ़ॉर्म"
      }
    },
    login: {
      title: "लॉग इन",
      welcome: "आपका फिर से स्वागत है!",
      loginUsingCreds: "अपने ईमेल और पासवर्ड से लॉग इन करें",
      forgotPassword: "पासवर्ड भूल गए?",
      login: "लॉग इन",
      signUp: "मुफ़्त में साइन अप करें",
      next: "आगे",
      submit: "लॉग इन",
      header: {
        cancel: "रद्द करें"
      },
      errors: {
        emptyFields: "कृपया सभी फ़ील्ड भरें।"
      },
      form: {
        email: {
          label: "ईमेल पता",
          placeholder: "अपना ईमेल पता दर्ज करें"
        },
        password: {
          label: "पासवर्ड",
          placeholder: "अपना पासवर्ड दर्ज करें"
        }
      }
    },
    register: {
      title: "साइन अप करें",
      createAccount: "खाता बनाएं",
      resendConfirmationEmail: "पुष्टिकरण ईमेल पुनः भेजें",
      next: "आगे",
      header: {
        cancel: "रद्द करें",
        title: "साइन अप करें"
      },
      hero: {
        create: "अपना मुफ़्त खाता बनाएं",
        description: "अपने Orvex खाते की शुरुआत करने के लिए अपना ईमेल और पासवर्ड सेट करें।"
      },
      form: {
        email: {
          label: "ईमेल पता",
          placeholder: "अपना ईमेल पता दर्ज करें"
        },
        confirmEmail: {
          label: "ईमेल पते की पुष्टि करें",
          placeholder: "अपने ईमेल पते की पुष्टि करें"
        },
        password: {
          label: "पासवर्ड",
          placeholder: "अपना पासवर्ड दर्ज करें"
        },
        confirmPassword: {
          label: "पासवर्ड की पुष्टि करें",
          placeholder: "अपने पासवर्ड की पुष्टि करें"
        }
      },
      passwordStrength: {
        length: "लंबाई",
        uppercase: "बड़े अक्षर",
        lowercase: "छोटे अक्षर",
        numbers: "अंक",
        specialCharacters: "विशेष वर्ण",
        weak: "कमज़ोर",
        medium: "मध्यम",
        strong: "मज़बूत",
        best: "उत्कृष्ट"
      },
      errors: {
        emptyFields: "कृपया सभी फ़ील्ड भरें।",
        passwordsDoNotMatch: "पासवर्ड मेल नहीं खाते।",
        emailAddressesDoNotMatch: "ईमेल पते मेल नहीं खाते।",
        weakPassword:
          "आपका पासवर्ड बहुत कमज़ोर है। कृपया ज़्यादा मज़बूत पासवर्ड चुनें। इसमें कम से कम 10 वर्ण हों और बड़े और छोटे अक्षर, अंक और विशेष वर्ण शामिल हों।"
      }
    }
  },
  editPublicLink: {
    title: "सार्वजनिक लिंक संपादित करें",
    cancel: "रद्द करें",
    shareDialogTile: "Orvex सार्वजनिक लिंक",
    unsavedChanges: "बदलाव सहेजे नहीं गए",
    prompts: {
      keepPassword: "सर्वर लिंक का पासवर्ड नहीं पढ़ सकता। इसे बनाए रखने के लिए दोबारा दर्ज करें।",
      editPassword: {
        title: "पासवर्ड संपादित करें",
        placeholder: "पासवर्ड हटाने के लिए खाली छोड़ें"
      }
    },
    items: {
      enabled: "चालू",
      password: "पासवर्ड",
      edit: "संपादित करें",
      expiration: "वैधता",
      expirationNever: "असीमित",
      expiration1h: "1 घंटा",
      expiration6h: "6 घंटे",
      expiration12h: "12 घंटे",
      expiration1d: "1 दिन",
      expiration3d: "3 दिन",
      expiration7d: "7 दिन",
      expiration14d: "14 दिन",
      expiration30d: "30 दिन",
      downloadButton: "डाउनलोड बटन",
      shareLink: "लिंक साझा करें"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "संपर्क चुनें",
      cancel: "रद्द करें",
      done: "हो गया",
      selectContact: "संपर्क चुनें"
    },
    toolbar: {
      selected: "{{countOrName}} चयनित"
    },
    list: {
      footer: "{{count}} संपर्क",
      empty: "अभी तक कोई संपर्क नहीं",
      emptySearch: "इस खोज के लिए कोई संपर्क नहीं मिला",
      error: "आपके संपर्क लोड करने में त्रुटि हुई, कृपया बाद में पुनः प्रयास करें।"
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "आइटम्स चुनें",
      cancel: "रद्द करें",
      done: "हो गया",
      selectItem: "आइटम चुनें",
      selectFile: "फ़ाइल चुनें",
      selectDirectory: "फ़ोल्डर चुनें",
      selectFiles: "फ़ाइलें चुनें",
      selectDirectories: "फ़ोल्डर्स चुनें",
      drive: "ड्राइव",
      selectRoot: "क्लाउड ड्राइव चुनें",
      selectParent: "{{parent}} चुनें"
    },
    toolbar: {
      selected: "{{countOrName}} चयनित"
    },
    list: {
      footer: "{{count}} आइटम",
      empty: "अभी तक कुछ अपलोड नहीं किया गया",
      emptySearch: "इस खोज के लिए कोई आइटम नहीं मिला",
      error: "आपकी फ़ाइलें लोड करने में त्रुटि हुई, कृपया बाद में पुनः प्रयास करें।"
    },
    prompts: {
      createDirectory: {
        title: "फ़ोल्डर बनाएं",
        placeholder: "फ़ोल्डर का नाम",
        success: "{{name}} बनाया गया"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "{{countOrName}} चयनित",
    header: {
      selectPlaylists: "प्लेलिस्ट चुनें",
      cancel: "रद्द करें",
      done: "हो गया",
      selectPlaylist: "प्लेलिस्ट चुनें"
    },
    toolbar: {
      selected: "{{countOrName}} चयनित"
    },
    list: {
      footer: "{{count}} प्लेलिस्ट",
      empty: "अभी तक कोई प्लेलिस्ट नहीं",
      emptySearch: "इस खोज के लिए कोई प्लेलिस्ट नहीं मिली",
      error: "आपकी प्लेलिस्ट लोड करने में त्रुटि हुई, कृपया बाद में पुनः प्रयास करें।"
    },
    item: {
      subTitle: "{{count}} ट्रैक, अपडेट {{date}}"
    },
    prompts: {
      createPlaylist: {
        title: "प्लेलिस्ट बनाएं",
        placeholder: "प्लेलिस्ट का नाम"
      }
    }
  },
  shareIntent: {
    header: {
      title: "Orvex में सहेजें",
      cancel: "रद्द करें",
      upload: "अपलोड"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "{{count}} ट्रैक, अपडेट {{date}}",
      menu: {
        play: "चलाएं",
        delete: "हटाएं",
        addToQueue: "कतार में जोड़ें",
        cancel: "रद्द करें"
      }
    },
    list: {
      footer: "{{count}} प्लेलिस्ट",
      empty: "अभी तक कोई प्लेलिस्ट नहीं",
      emptySearch: "इस खोज के लिए कोई प्लेलिस्ट नहीं मिली",
      error: "आपकी प्लेलिस्ट लोड करने में त्रुटि हुई, कृपया बाद में पुनः प्रयास करें।"
    },
    playlist: {
      item: {
        menu: {
          play: "चलाएं",
          addToPlaylist: "प्लेलिस्ट में जोड़ें",
          addToQueue: "कतार में जोड़ें",
          removeFromPlaylist: "प्लेलिस्ट से निकालें",
          cancel: "रद्द करें"
        }
      },
      list: {
        footer: "{{count}} ट्रैक",
        empty: "अभी तक कोई ट्रैक नहीं",
        emptySearch: "इस खोज के लिए कोई ट्रैक नहीं मिला",
        error: "आपके ट्रैक लोड करने में त्रुटि हुई, कृपया बाद में पुनः प्रयास करें।"
      }
    },
    bottom: {
      clearQueue: "कतार खाली करें",
      position: "स्थिति",
      shuffle: "शफ़ल करें",
      previous: "पिछला ट्रैक",
      next: "अगला ट्रैक",
      repeatOff: "दोहराएँ: बंद",
      repeatTrack: "दोहराएँ: ट्रैक",
      repeatQueue: "दोहराएँ: कतार",
      unknownTitle: "अज्ञात शीर्षक",
      unknownArtist: "अज्ञात कलाकार",
      noTrackQueued: "कतार में कोई ट्रैक नहीं"
    },
    prompts: {
      createPlaylist: {
        title: "प्लेलिस्ट बनाएं",
        placeholder: "प्लेलिस्ट का नाम"
      },
      deletePlaylist: {
        title: "प्लेलिस्ट हटाएं",
        message: "क्या आप वाकई इस प्लेलिस्ट को हटाना चाहते हैं? इस कार्रवाई को पूर्ववत नहीं किया जा सकता!"
      }
    },
    header: {
      title: "प्लेलिस्ट"
    }
  },
  transfers: {
    info: "{{ongoingTransfers}} आइटम {{speed}} की गति से स्थानांतरित हो रहे हैं, {{remaining}} शेष",
    infoNoTime: "{{speed}} की गति से {{ongoingTransfers}} आइटम स्थानांतरित हो रहे हैं",
    noOngoingTransfers: "कोई स्थानांतरण जारी नहीं है",
    notUploaded: "{{total}} में से {{missing}} फ़ाइलें अपलोड नहीं हो सकीं। {{reason}}",
    interrupted: "अपलोड के दौरान ऐप बंद हो गया था।",
    header: {
      title: "स्थानांतरण",
      back: "वापस जाएं"
    },
    list: {
      empty: "अभी तक कोई स्थानांतरण नहीं",
      emptySearch: "इस खोज के लिए कोई स्थानांतरण नहीं मिला",
      error: "आपके स्थानांतरण लोड करने में त्रुटि हुई, कृपया बाद में पुनः प्रयास करें।"
    },
    transfer: {
      resume: "फिर शुरू करें",
      pause: "पॉज़ करें",
      cancel: "रद्द करें",
      cancelAll: "सभी रद्द करें",
      stop: "रोकें",
      stopAll: "सभी रोकें"
    }
  },
  textEditor: {
    unsavedChanges: "बदलाव सहेजे नहीं गए",
    savedBeside: "इस बीच यह फ़ाइल बदल दी गई है या हटा दी गई है। आपका टेक्स्ट {{name}} नाम से सहेजा गया है।",
    readOnly: "केवल पढ़ने के लिए",
    savedSuccess: "सफलतापूर्वक सहेजा गया",
    saved: "सहेजा गया",
    header: {
      back: "वापस जाएं"
    }
  },
  contacts: {
    menu: {
      remove: "हटाएं",
      block: "ब्लॉक",
      unblock: "अनब्लॉक",
      cancel: "रद्द करें",
      accept: "स्वीकार करें",
      decline: "अस्वीकार करें"
    }
  },
  biometric: {
    appLockedFor: "ऐप {{seconds}} सेकंड के लिए लॉक है",
    authenticateUsingPin: "अपने पिन से प्रमाणित करें",
    authenticateUsingBiometrics: "बायोमेट्रिक से प्रमाणित करें",
    prompts: {
      pin: {
        title: "अपना पिन दर्ज करें",
        placeholder: "पिन"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "बहुत बार गलत प्रयास किया गया। कृपया बाद में पुनः प्रयास करें।",
      incorrectPin: "गलत पिन। कृपया पुनः प्रयास करें।"
    }
  },
  offlineListHeader: {
    title: "ऑफ़लाइन मोड"
  },
  formatBytes: {
    b: "बाइट्स",
    kib: "KiB",
    mib: "MiB",
    gib: "GiB",
    tib: "TiB",
    pib: "पीआईबी (PiB)",
    eib: "ईआईबी (EiB)",
    zib: "ZiB",
    yib: "YiB"
  },
  bpsToReadable: {
    b: "B/s",
    kib: "KiB/से",
    mib: "MiB/से",
    gib: "GiB/से",
    tib: "TiB/से",
    pib: "PiB/से",
    eib: "EiB/से",
    zib: "ZiB/से",
    yib: "YiB/से"
  }
} satisfies Catalogue

/**
 * The satisfies check on the literal does not change the type of hi: importers get the type
 * inferred from the object itself, with string leaves, rather than Catalogue. A key renamed here
 * alone therefore shows up as a compile error at the literal wherever Catalogue requires the old
 * key or does not know the new one. Importers share this single object, and nothing freezes it, so
 * a change made to it at run time would be visible to each of them.
 */
export default hi
