/*
 * Holds the Hebrew wording of the app's interface as one nested object of plain strings, grouped
 * by screen or feature, so a text is reached by its key path, such as drive.header.title.trash.
 * Nothing here runs logic: the object is built once when the module loads and handed out as the
 * default export. Its shape is tied to the Catalogue type from the en module, which makes the
 * compiler compare the key tree with that type. The import is type-only, so it is erased on
 * compilation and this module does not load en at run time.
 */
import type { Catalogue } from "./en"

/**
 * Names in double braces are slots for values and must stay exactly as spelled, though they may
 * move within a sentence: with missing 2 and total 5, errors.filesNotDownloaded reports 2 out of 5
 * files. Keys ending in _one and _other pair a singular text without a number with a plural one
 * that shows count. Keys such as "2fa" need quotes because they start with a digit. Texts holding
 * a double quote as the Hebrew abbreviation mark use single-quoted literals, so no escape is
 * needed. Limits such as 4 to 128 PIN digits or 10 password characters are fixed words here and
 * follow no constant.
 */
const he = {
  copiedToClipboard: "הועתק ללוח",
  loading: "בטעינה",
  localAuthentication: {
    cancelLabel: "ביטול",
    promptMessage: "אמת את זהותך כדי להמשיך"
  },
  errors: {
    title: "שגיאה",
    cannotOpenURL: "לא ניתן לפתוח את ה-URL.",
    passwordProtected: "מסמך זה מוגן בסיסמה.",
    screenFailed: "לא ניתן היה להציג את המסך הזה.",
    tryAgain: "נסה שוב",
    youAreOffline: "אינך מחובר כעת לאינטרנט. אנא בדוק את החיבור שלך.",
    notEnoughDiskSpace: "אין מספיק שטח אחסון פנוי במכשיר.",
    filesNotDownloaded: "לא ניתן היה להוריד {{missing}} מתוך {{total}} קבצים:",
    sharingNotAvailable: "השיתוף אינו זמין במכשיר זה.",
    nameTaken: "פריט בשם זה כבר קיים.",
    invalidName: "לא ניתן להשתמש בשם זה.",
    tooLarge: "התוכן גדול מדי.",
    wrongCredentials: 'כתובת דוא"ל או סיסמה שגויות.',
    wrongPassword: "סיסמה שגויה.",
    wrongCode: "קוד שגוי.",
    emailNotConfirmed: 'אנא אשר תחילה את כתובת הדוא"ל שלך.',
    emailTaken: 'כתובת הדוא"ל הזו כבר רשומה.',
    userNotFound: 'אין משתמש עם כתובת הדוא"ל הזו.',
    openInAnotherTab: "Orvex פתוח בכרטיסייה אחרת. סגור אותה כדי להמשיך כאן.",
    cannotStart: "לא ניתן להפעיל את Orvex בדפדפן הזה.",
    fileChanged: "הקובץ שונה או הוסר בינתיים. פתח אותו שוב מהתיקייה שלו.",
    itemNoLongerExists: "הפריט הזה כבר לא קיים.",
    publicLinkNoLongerExists: "הקישור הציבורי הזה כבר לא קיים.",
    playlistNoLongerExists: "רשימת ההשמעה הזו כבר לא קיימת.",
    trackCannotBePlayed: "לא ניתן לנגן את הרצועה הזו."
  },
  alertPrompt: {
    defaults: {
      title: "כותרת",
      okText: "אישור",
      cancelText: "ביטול"
    },
    leaveWithoutSaving: "האם ברצונך לצאת בלי לשמור את השינויים?",
    exportMasterKeys: {
      title: "יצוא מפתחות ראשיים",
      message: "עדיין לא ייצאת את המפתחות הראשיים שלך. מומלץ מאוד לייצא אותם עכשיו ולשמור אותם במקום בטוח.",
      okText: "ייצא",
      cancelText: "מאוחר יותר"
    },
    storageUsageOverLimit: {
      title: "חריגה ממגבלת האחסון",
      message: "חרגת ממגבלת האחסון שלך. אנא תפנה מקום או תשדרג את התוכנית שלך כדי למנוע מחיקה לא רצויה של נתונים.",
      okText: "שדרג",
      cancelText: "מאוחר יותר"
    },
    exportMasterKeys2: {
      title: "ייצוא מפתחות מאסטר",
      message:
        "מומלץ מאוד לייצא את מפתחות המאסטר שלך ולשמור אותם במקום בטוח. אם תשכח את הסיסמה, לא תוכל לגשת לנתונים שלך בלי מפתחות המאסטר.",
      okText: "ייצא",
      cancelText: "בטל"
    }
  },
  inputPrompt: {
    defaults: {
      title: "כותרת",
      okText: "אישור",
      cancelText: "ביטול"
    }
  },
  drive: {
    itemSharedWith: "הפריט {{name}} שותף עם {{email}}",
    itemShared: "הפריט {{name}} שותף",
    header: {
      title: {
        drive: "כונן",
        selected: "{{count}} נבחרו",
        recents: "אחרונים",
        favorites: "מועדפים",
        sharedIn: "שיתוף איתך",
        sharedOut: "שותף עם אחרים",
        offline: "פריטים לא מקוונים",
        links: "קישורים ציבוריים",
        trash: "אשפה"
      },
      rightView: {
        selectAll: "בחר הכול",
        deselectAll: "בטל בחירת הכול",
        actionSheet: {
          cancel: "ביטול",
          noMediaPermissions: "עליך להעניק הרשאות למדיה כדי להעלות תמונות וסרטונים.",
          itemsUploaded: "{{count}} פריטים הועלו",
          directoryNamePlaceholder: "שם התיקייה",
          textFileNamePlaceholder: "שם קובץ הטקסט",
          upload: {
            files: "העלה קבצים",
            directory: "העלה תיקייה",
            media: "העלה מדיה",
            uploaded: "הפריט {{name}} הועלה",
            emptyDirectory: "התיקייה שנבחרה ריקה."
          },
          create: {
            textFile: "צור קובץ טקסט",
            directory: "צור תיקייה",
            photo: "צלם תמונה",
            alreadyExists: "{{name}} כבר קיים",
            created: "הפריט {{name}} נוצר"
          }
        },
        dropdown: {
          transfers: "העברות",
          listMode: "הצג כרשימה",
          gridMode: "הצג כרשת",
          bulkActions: "פעולות קבוצתיות",
          sortBy: {
            sortBy: "מיין לפי",
            ascending: "סדר עולה",
            descending: "סדר יורד",
            name: {
              title: "שם",
              ascendingTitle: "א' עד ת'",
              descendingTitle: "מ- Z ל-A"
            },
            uploadDate: {
              title: "תאריך העלאה",
              ascendingTitle: "מהישן לחדש",
              descendingTitle: "מהחדש לישן"
            },
            lastModified: {
              title: "שינוי אחרון",
              ascendingTitle: "מהישן לחדש",
              descendingTitle: "מהחדש לישן"
            },
            type: {
              title: "סוג",
              ascendingTitle: "סדר עולה",
              descendingTitle: "סדר יורד"
            },
            size: {
              title: "גודל",
              ascendingTitle: "מהקטן לגדול",
              descendingTitle: "מהגדול לקטן"
            }
          }
        }
      }
    },
    list: {
      footer: "{{count}} פריטים",
      empty: "לא נמצאו פריטים",
      emptySearch: "לא נמצאו פריטים בחיפוש זה",
      error: "אירעה שגיאה בטעינת הכונן שלך, אנא נסה שוב מאוחר יותר",
      item: {
        menu: {
          select: "בחר",
          deselect: "בטל בחירה",
          download: "הורד",
          publicLink: "קישור ציבורי",
          share: "שתף",
          export: "ייצא",
          favorite: "מועדף",
          unfavorite: "הסר מהמועדפים",
          favorited: "במועדפים",
          selectAll: "בחר הכול",
          deselectAll: "בטל בחירת הכול",
          info: "פרטים",
          rename: "שנה שם",
          move: "העבר",
          copyId: "העתק מזהה (ID)",
          delete: "מחק",
          trash: "אשפה",
          restore: "שחזר",
          preview: "תצוגה מקדימה",
          deletePermanently: "מחק לצמיתות",
          open: "פתח",
          color: "צבע",
          copyPath: "העתק נתיב",
          makeAvailableOffline: "הפוך לזמין במצב לא מקוון",
          removeOffline: "הסר קובץ לא מקוון",
          downloadFolder: "הורד תיקייה",
          saveToGallery: "שמור בגלריה",
          copy: "העתק",
          id: "מזהה (ID)",
          path: "נתיב",
          location: "מיקום",
          versionHistory: "היסטוריית גרסאות",
          properties: "מאפיינים",
          clipboard: "לוח העתקה",
          withUser: "עם משתמש",
          removeSharedIn: "הסר",
          removeSharedOut: "הפסק שיתוף",
          disablePublicLink: "השבת קישור",
          availableOffline: "זמין במצב לא מקוון",
          share_one: "שתף פריט",
          share_other: "שתף {{count}} פריטים",
          favorite_one: "סמן כמועדף",
          favorite_other: "סמן כמועדף {{count}} פריטים",
          move_one: "העבר פריט",
          move_other: "העבר {{count}} פריטים",
          trash_one: "פריט בסל",
          trash_other: "העבר לאשפה {{count}} פריטים"
        }
      }
    },
    search: {
      list: {
        footer: "{{count}} פריטים",
        empty: "לא נמצאו פריטים",
        emptySearch: "לא נמצאו פריטים בחיפוש זה",
        error: "אירעה שגיאה בטעינת תוצאות החיפוש, אנא נסה שוב מאוחר יותר"
      }
    },
    prompts: {
      renameItem: {
        title: "שנה שם",
        placeholder: "שם חדש"
      },
      trashItem: {
        title: "העבר לאשפה",
        message: "האם אתה בטוח שברצונך להעביר פריט זה לאשפה? תוכל לשחזר אותו מאוחר יותר."
      },
      removeSharedInItem: {
        title: "הסר",
        message: "האם אתה בטוח שברצונך להסיר פריט זה מהפריטים ששותפו איתך? לא תוכל עוד לראות אותו או לגשת אליו."
      },
      removeSharedOutItem: {
        title: "הפסק שיתוף",
        message: "האם אתה בטוח שברצונך להפסיק לשתף פריט זה? המשתמש לא יוכל עוד לגשת אליו."
      },
      deletePermanently: {
        title: "מחק לצמיתות",
        message: "האם אתה בטוח שברצונך למחוק פריט זה לצמיתות? לא ניתן לבטל פעולה זו!"
      },
      trashItems: {
        title: "העבר לאשפה",
        message: "האם אתה בטוח שברצונך להעביר {{count}} פריטים לאשפה? תוכל לשחזר אותם מאוחר יותר."
      },
      deleteItemsPermanently: {
        title: "מחק לצמיתות",
        message: "האם אתה בטוח שברצונך למחוק {{count}} פריטים לצמיתות? לא ניתן לבטל פעולה זו!"
      },
      removeSharedInItems: {
        title: "הסר",
        message:
          "האם אתה בטוח שברצונך להסיר {{count}} פריטים מהפריטים ששותפו איתך? לא תוכל עוד לראות אותם או לגשת אליהם."
      },
      removeSharedOutItems: {
        title: "הפסק שיתוף",
        message: "האם אתה בטוח שברצונך להפסיק לשתף {{count}} פריטים? המשתמשים לא יוכלו עוד לגשת אליהם."
      },
      disablePublicLink: {
        title: "השבת קישור ציבורי",
        message: "האם אתה בטוח שברצונך להשבית את הקישור הציבורי הזה? הכתובת שלו לא תפעל עוד לעולם."
      },
      disablePublicLinks: {
        title: "השבת קישורים ציבוריים",
        message:
          "האם אתה בטוח שברצונך להשבית את הקישורים הציבוריים של {{count}} פריטים? לא ניתן יהיה עוד לגשת לקישורים."
      },
      removeOfflineFiles: {
        title: "הסר קבצים לא מקוונים",
        message: "האם אתה בטוח שברצונך להסיר ממכשיר זה {{count}} קבצים לא מקוונים? הם לא יהיו זמינים עוד במצב לא מקוון."
      }
    }
  },
  gallery: {
    noPreviewAvailable: "אין תצוגה מקדימה זמינה"
  },
  nwui: {
    search: {
      placeholder: "חיפוש...",
      cancel: "ביטול"
    }
  },
  sheets: {
    itemInfo: {
      name: "שם",
      size: "גודל",
      type: "סוג",
      location: "מיקום",
      modified: "מועד שינוי",
      uploaded: "מועד העלאה",
      directories: "תיקיות",
      files: "קבצים",
      notAvailable: "לא זמין",
      creation: "מועד יצירה",
      directory: "תיקייה"
    },
    colorPicker: {
      select: "בחר",
      cancel: "ביטול"
    }
  },
  fileVersionHistory: {
    header: {
      title: "היסטוריית גרסאות"
    },
    list: {
      empty: "אין עדיין גרסאות",
      emptySearch: "לא נמצאו גרסאות בחיפוש זה",
      error: "אירעה שגיאה בטעינת גרסאות הקובץ, אנא נסה שוב מאוחר יותר",
      item: {
        current: "נוכחית",
        delete: "מחק",
        restore: "שחזר"
      }
    },
    alerts: {
      delete: {
        title: "מחק גרסה",
        message: "האם אתה בטוח שברצונך למחוק גרסה זו? לא ניתן לבטל פעולה זו!",
        confirm: "מחק",
        cancel: "ביטול"
      },
      restore: {
        title: "שחזר גרסה",
        message: "האם אתה בטוח שברצונך לשחזר גרסה זו? היא תחליף את הקובץ הנוכחי.",
        confirm: "שחזר",
        cancel: "ביטול"
      }
    }
  },
  home: {
    title: "בית",
    container: {
      recents: {
        title: "אחרונים"
      },
      favorites: {
        title: "מועדפים"
      },
      sharedIn: {
        title: "שיתוף איתך"
      },
      sharedOut: {
        title: "שותף עם אחרים"
      },
      offline: {
        title: "זמין במצב לא מקוון"
      },
      links: {
        title: "קישורים ציבוריים"
      },
      trash: {
        title: "אשפה"
      }
    },
    listEmpty: {
      recents: "אין עדיין פריטים אחרונים",
      favorites: "אין עדיין מועדפים",
      sharedIn: "אין עדיין פריטים משותפים",
      sharedOut: "אין עדיין פריטים משותפים",
      offline: "אין עדיין פריטים לא מקוונים",
      links: "אין עדיין קישורים ציבוריים",
      trash: "אין עדיין פריטים בפח"
    }
  },
  chats: {
    chat: "צ'אט",
    chats: "צ'אטים",
    typing: "{{users}} באמצע הקלדה...",
    messages: {
      goToNewest: "עבור להודעה החדשה ביותר",
      notSent: "לא נשלח",
      new: "חדש",
      everyone: "כולם",
      unknown: "לא ידוע",
      edited: "(נערך)",
      encryptedTitle: "צ'אט מוצפן מקצה לקצה",
      encryptedText: "Orvex מגן על כל צ'אט כברירת מחדל בהצפנה מקצה לקצה ללא ידיעה (Zero-knowledge).",
      undecryptable: "לא ניתן לפענח את ההודעה.",
      menu: {
        copyText: "העתק טקסט",
        copyId: "העתק מזהה (ID)",
        reply: "השב",
        edit: "ערוך",
        delete: "מחק",
        disableEmbeds: "השבת תצוגה מקדימה",
        cancel: "ביטול"
      },
      time: {
        now: "עכשיו",
        todayAt: "היום ב-{{date}}",
        yesterdayAt: "אתמול ב-{{date}}",
        secondAgo: "לפני שנייה {{seconds}}",
        secondsAgo: "לפני {{seconds}} שניות",
        minuteAgo: "לפני דקה {{minutes}}",
        minutesAgo: "לפני {{minutes}} דקות",
        hourAgo: "לפני שעה {{hours}}",
        hoursAgo: "לפני {{hours}} שעות"
      }
    },
    menu: {
      leave: "עזוב",
      delete: "מחק",
      rename: "שנה שם",
      mute: "השתק",
      unmute: "בטל השתקה",
      archive: "העבר לארכיון",
      unarchive: "הוצא מהארכיון",
      pin: "הצמד",
      unpin: "בטל הצמדה",
      favorite: "הוסף למועדפים",
      unfavorite: "הסר מהמועדפים",
      markAsRead: "סמן כנקרא",
      participants: "משתתפים",
      muted: "מושתק"
    },
    prompts: {
      deleteMessage: {
        title: "מחק הודעה",
        message: "האם אתה בטוח שברצונך למחוק הודעה זו? לא ניתן לבטל פעולה זו!"
      },
      disableEmbeds: {
        title: "השבת תצוגה מקדימה",
        message: "האם אתה בטוח שברצונך להשבית את התצוגה המקדימה של קישורים בהודעה זו? כל התוכן המוטמע יוסר ממנה."
      },
      leaveChat: {
        title: "עזוב שיחה",
        message: "אתה בטוח שברצונך לעזוב שיחה זו? לא תוכל עוד לראות או לשלוח בה הודעות."
      },
      deleteChat: {
        title: "מחק שיחה",
        message: "האם אתה בטוח שברצונך למחוק שיחה זו? היא תוסר מהרשימה שלך ולא תוכל עוד לראות או לשלוח בה הודעות."
      },
      leaveChats: {
        title: "עזוב שיחות",
        message: "האם אתה בטוח שברצונך לעזוב {{count}} שיחות? לא תוכל עוד לראות או לשלוח בהן הודעות."
      },
      deleteChats: {
        title: "מחק שיחות",
        message:
          "האם אתה בטוח שברצונך למחוק {{count}} שיחות? הן יוסרו מהרשימה שלך ולא תוכל עוד לראות או לשלוח בהן הודעות."
      },
      noLongerMember: "אינך חבר עוד בשיחה זו. הטקסט הזה לא נשלח:",
      renameChat: {
        title: "שנה את שם השיחה",
        placeholder: "שם חדש"
      }
    },
    participants: {
      participants: "משתתפים",
      participant: "משתתף",
      menu: {
        remove: "הסר"
      },
      prompts: {
        remove: {
          title: "הסר משתתף",
          message: "האם אתה בטוח שברצונך להסיר משתתף זה? הוא לא יוכל עוד לראות או לשלוח הודעות בשיחה זו.",
          success: "המשתתף {{name}} הוסר"
        }
      }
    },
    list: {
      empty: "לא נמצאו צ'אטים",
      emptySearch: "לא נמצאו צ'אטים בחיפוש זה",
      error: "אירעה שגיאה בטעינת הצ'אטים שלך, אנא נסה שוב מאוחר יותר"
    },
    input: {
      placeholder: "הקלד הודעה",
      send: "שלח",
      suggestions: {
        emojis: {
          matching: "אימוג'ים התואמים ל-{{query}}"
        },
        mention: {
          matching: "משתמשים התואמים ל-{{query}}"
        },
        replyTo: {
          replyingTo: "תשובה ל-{{name}}"
        }
      },
      attachment: {
        continues: "זה לוקח יותר זמן. הקבצים יתווספו להודעה כשיהיו מוכנים.",
        options: {
          addMedia: "הוסף מדיה",
          addPhotos: "צלם תמונה",
          addFiles: "הוסף קבצים",
          addDriveItems: "הוסף פריטים מהכונן",
          cancel: "ביטול"
        }
      }
    },
    header: {
      newMessages: "{{count}} הודעות חדשות",
      search: "חיפוש בצ'אטים...",
      title: "צ'אטים"
    },
    item: {
      draft: "טיוטה",
      you: "אתה",
      noMessages: "אין עדיין הודעות"
    }
  },
  notes: {
    title: "הערות",
    list: {
      footer: "{{count}} פריטים",
      unsaved: "עדיין לא נשמר",
      keptAsNew: "{{name}} כבר לא זמין. הטקסט שלך נשמר כהערה חדשה.",
      empty: "אין עדיין הערות",
      emptySearch: "לא נמצאו הערות בחיפוש זה",
      error: "אירעה שגיאה בטעינת ההערות שלך, אנא נסה שוב מאוחר יותר"
    },
    menu: {
      history: "היסטוריה",
      participants: "משתתפים",
      type: "סוג",
      pin: "הצמד",
      unpin: "בטל הצמדה",
      favorite: "הוסף למועדפים",
      unfavorite: "הסר מהמועדפים",
      tags: "תגיות",
      duplicate: "משכפל",
      export: "ייצא",
      clipboard: "לוח העתקה",
      copyId: "העתק מזהה (ID)",
      archive: "העבר לארכיון",
      trash: "העבר לאשפה",
      restore: "שחזר",
      delete: "מחק",
      pinned: "מוצמדת",
      favorited: "במועדפים",
      leave: "עזוב",
      preview: "תצוגה מקדימה",
      rename: "שנה שם",
      select: "בחר",
      deselect: "בטל בחירה",
      types: {
        text: "טקסט",
        checklist: "רשימת משימות",
        rich: "טקסט עשיר",
        md: "Markdown",
        code: "קוד"
      }
    },
    participants: {
      title: "משתתפים",
      menu: {
        remove: "הסר",
        permissionsWrite: "הרשאות כתיבה"
      },
      list: {
        footer: "{{count}} משתתפים",
        empty: "אין עדיין משתתפים",
        emptySearch: "לא נמצאו משתתפים בחיפוש זה",
        error: "אירעה שגיאה בטעינת המשתתפים, אנא נסה שוב מאוחר יותר"
      }
    },
    tags: {
      names: {
        all: "הכול",
        favorited: "מועדפות",
        archived: "בארכיון",
        pinned: "מוצמדות",
        shared: "משותפות",
        trash: "אשפה"
      },
      menu: {
        rename: "שנה שם",
        delete: "מחק",
        favorited: "במועדפים"
      }
    },
    history: {
      title: "היסטוריה",
      noPreview: "אין תצוגה מקדימה זמינה",
      restore: "שחזר",
      list: {
        footer: "{{count}} פריטים",
        empty: "אין היסטוריה זמינה",
        emptySearch: "לא נמצאו רשומות בחיפוש זה",
        error: "אירעה שגיאה בטעינת ההיסטוריה, אנא נסה שוב מאוחר יותר"
      },
      prompts: {
        restore: {
          title: "שחזר הערה",
          message: "האם אתה בטוח שברצונך לשחזר גרסה זו של ההערה? היא תחליף את ההערה הנוכחית."
        }
      }
    },
    prompts: {
      createNote: {
        title: "צור הערה",
        placeholder: "כותרת ההערה"
      },
      trashNote: {
        title: "העבר לאשפה",
        message: "האם אתה בטוח שברצונך להעביר הערה זו לאשפה? תוכל לשחזר אותה מאוחר יותר."
      },
      trashNotes: {
        title: "העבר לאשפה",
        message: "האם אתה בטוח שברצונך להעביר {{count}} הערות לאשפה? תוכל לשחזר אותן מאוחר יותר."
      },
      renameNote: {
        title: "שנה את שם ההערה",
        placeholder: "שם חדש"
      },
      deleteNote: {
        title: "מחק הערה",
        message: "האם אתה בטוח שברצונך למחוק הערה זו לצמיתות? לא ניתן לבטל פעולה זו!"
      },
      deleteNotes: {
        title: "מחק הערות",
        message: "האם אתה בטוח שברצונך למחוק {{count}} הערות לצמיתות? לא ניתן לבטל פעולה זו!"
      },
      leaveNote: {
        title: "עזוב הערה",
        message: "האם אתה בטוח שברצונך לעזוב הערה זו? לא תוכל עוד לראות או לערוך אותה."
      },
      leaveNotes: {
        title: "עזוב הערות",
        message: "האם אתה בטוח שברצונך לעזוב {{count}} הערות? לא תוכל עוד לראות או לערוך אותן."
      },
      removeParticipant: {
        title: "הסר משתתף",
        message: "האם אתה בטוח שברצונך להסיר משתתף זה? הוא לא יוכל עוד לראות או לערוך הערה זו."
      },
      removeParticipants: {
        title: "הסר משתתפים",
        message: "האם אתה בטוח שברצונך להסיר {{count}} משתתפים? הם לא יוכלו עוד לראות או לערוך הערות אלה."
      },
      createTag: {
        title: "צור תגית",
        placeholder: "שם התגית"
      },
      deleteTag: {
        title: "מחק תגית",
        message: "האם אתה בטוח שברצונך למחוק תגית זו? לא ניתן לבטל פעולה זו!"
      },
      deleteTags: {
        title: "מחק תגיות",
        message: "האם אתה בטוח שברצונך למחוק {{count}} תגיות? לא ניתן לבטל פעולה זו!"
      },
      renameTag: {
        title: "שנה את שם התגית",
        placeholder: "שם חדש לתגית"
      }
    },
    header: {
      title: "הערות",
      selected: "{{count}} נבחרו",
      menu: {
        settings: "הגדרות"
      },
      dropdown: {
        types: {
          markdown: "Markdown",
          checklist: "רשימת משימות",
          text: "טקסט",
          rich: "טקסט עשיר",
          code: "קוד"
        },
        items: {
          selectAll: "בחר הכול",
          deselectAll: "בטל בחירת הכול"
        }
      }
    },
    content: {
      tools: {
        bold: "מודגש",
        italic: "נטוי",
        underline: "קו תחתון",
        strike: "קו חוצה",
        heading: "כותרת",
        bulletList: "רשימת תבליטים",
        orderedList: "רשימה ממוספרת",
        quote: "ציטוט",
        code: "קוד",
        link: "קישור",
        undo: "ביטול פעולה",
        redo: "ביצוע מחדש"
      },
      placeholders: {
        text: "כתוב את הטקסט שלך כאן...",
        code: "כתוב את הקוד שלך כאן..."
      }
    }
  },
  listEmpty: {
    error: "אירעה שגיאה, אנא נסה שוב מאוחר יותר",
    empty: "לא נמצא דבר",
    emptySearch: "לא נמצא דבר בחיפוש זה"
  },
  settings: {
    advanced: {
      title: "מתקדם",
      prompts: {
        clearCache: {
          title: "נקה מטמון",
          message:
            "ניקוי המטמון יסיר קבצים זמניים. הדבר עלול לקטוע העלאות או הורדות פעילות. האם אתה בטוח שברצונך להמשיך?"
        },
        clearThumbnails: {
          title: "נקה תמונות ממוזערות",
          message:
            "אחרי ניקוי התמונות הממוזערות, האפליקציה תוריד מחדש כל תמונה ממוזערת שמוצגת. האם אתה בטוח שברצונך להמשיך?"
        },
        clearTrackPlayer: {
          title: "נקה את מטמון הנגן",
          message:
            "ניקוי מטמון הנגן יסיר את הרצועות והתמונות השמורות בו. הדבר עלול להאריך את זמני הטעינה. האם אתה בטוח שברצונך להמשיך?"
        },
        clearOfflineFiles: {
          title: "נקה קבצים לא מקוונים",
          message:
            "ניקוי הקבצים הלא מקוונים יסיר ממכשיר זה את העותקים של כל הקבצים הזמינים במצב לא מקוון. האם אתה בטוח שברצונך להמשיך?"
        }
      },
      items: {
        clearCache: "נקה מטמון",
        clearThumbnails: "נקה תמונות ממוזערות",
        clearTrackPlayer: "נקה את מטמון הנגן",
        clearOfflineFiles: "נקה קבצים לא מקוונים",
        fileProviderCache: "מטמון FileProvider",
        documentsProviderCache: "מטמון DocumentsProvider",
        documentsProviderCacheInfo:
          "מטמון Documents Provider מאיץ את הגישה לקבצים בעת שימוש ב- Orvex באפליקציות אחרות.",
        fileProviderCacheInfo: "מטמון FileProvider מאיץ את הגישה לקבצים בעת שימוש ב- Orvex באפליקציות אחרות."
      }
    },
    contacts: {
      title: "אנשי קשר",
      tabs: {
        all: "הכול",
        online: "מקוונים",
        offline: "לא מקוונים",
        blocked: "חסומים",
        requests: "בקשות",
        pending: "בקשות שנשלחו"
      },
      listEmpty: {
        all: {
          error: "אירעה שגיאה בטעינת אנשי הקשר שלך, אנא נסה שוב מאוחר יותר",
          empty: "לא נמצאו אנשי קשר",
          emptySearch: "לא נמצאו אנשי קשר בחיפוש זה"
        },
        online: {
          error: "אירעה שגיאה בטעינת אנשי הקשר שלך, אנא נסה שוב מאוחר יותר",
          empty: "לא נמצאו אנשי קשר מקוונים",
          emptySearch: "לא נמצאו אנשי קשר מקוונים בחיפוש זה"
        },
        offline: {
          error: "אירעה שגיאה בטעינת אנשי הקשר שלך, אנא נסה שוב מאוחר יותר",
          empty: "לא נמצאו אנשי קשר לא מקוונים",
          emptySearch: "לא נמצאו אנשי קשר לא מקוונים בחיפוש זה"
        },
        blocked: {
          error: "אירעה שגיאה בטעינת אנשי הקשר שלך, אנא נסה שוב מאוחר יותר",
          empty: "לא נמצאו אנשי קשר חסומים",
          emptySearch: "לא נמצאו אנשי קשר חסומים בחיפוש זה"
        },
        requests: {
          error: "אירעה שגיאה בטעינת בקשות הקשר שלך, אנא נסה שוב מאוחר יותר",
          empty: "לא נמצאו בקשות קשר",
          emptySearch: "לא נמצאו בקשות קשר בחיפוש זה"
        },
        pending: {
          error: "אירעה שגיאה בטעינת בקשות הקשר שלך, אנא נסה שוב מאוחר יותר",
          empty: "לא נמצאו בקשות קשר",
          emptySearch: "לא נמצאו בקשות קשר בחיפוש זה"
        }
      },
      prompts: {
        removeContact: {
          title: "הסר איש קשר",
          message: "האם אתה בטוח שברצונך להסיר איש קשר זה?",
          success: "איש הקשר {{email}} הוסר"
        },
        removeContacts: {
          title: "הסר אנשי קשר",
          message: "האם אתה בטוח שברצונך להסיר {{count}} אנשי קשר?",
          success: "{{count}} אנשי קשר הוסרו"
        },
        blockContact: {
          title: "חסום איש קשר",
          message: "האם אתה בטוח שברצונך לחסום איש קשר זה?",
          success: "איש הקשר {{email}} נחסם"
        },
        blockContacts: {
          title: "חסום אנשי קשר",
          message: "האם אתה בטוח שברצונך לחסום {{count}} אנשי קשר?",
          success: "{{count}} אנשי קשר נחסמו"
        },
        unblockContact: {
          title: "בטל חסימת איש קשר",
          message: "האם אתה בטוח שברצונך לבטל את החסימה של איש קשר זה?",
          success: "החסימה של {{email}} בוטלה"
        },
        unblockContacts: {
          title: "בטל חסימת אנשי קשר",
          message: "האם אתה בטוח שברצונך לבטל את החסימה של {{count}} אנשי קשר?",
          success: "החסימה של {{count}} אנשי קשר בוטלה"
        },
        sendRequest: {
          title: "שלח בקשת קשר",
          placeholder: 'כתובת דוא"ל ב-Orvex',
          success: "בקשת קשר נשלחה אל {{email}}"
        }
      }
    },
    events: {
      title: "אירועים",
      event: "אירוע",
      events: "אירועים",
      listEmpty: {
        error: "אירעה שגיאה בטעינת האירועים שלך, אנא נסה שוב מאוחר יותר",
        empty: "לא נמצאו אירועים",
        emptySearch: "לא נמצאו אירועים בחיפוש זה"
      },
      eventInfo: {
        "2faDisabled": "אימות שני גורמים הושבת",
        "2faEnabled": "אימות שני גורמים הופעל",
        deleteFilePermanently: "הקובץ {{name}} נמחק לצמיתות",
        deleteAll: "כל התיקיות והקבצים נמחקו לצמיתות",
        codeRedeemed: 'הקוד "{{code}}" מומש',
        baseFolderCreated: "תיקיית הבסיס נוצרה",
        deleteFolderPermanently: "התיקייה {{name}} נמחקה לצמיתות",
        deleteUnfinished: "העלאות שלא הושלמו נמחקו",
        login: "בוצעה התחברות",
        deleteVersioned: "כל הגרסאות הישנות של הקבצים נמחקו",
        emailChangeAttempt: 'ניסיון לשינוי כתובת הדוא"ל',
        emailChanged: 'כתובת הדוא"ל שונתה',
        passwordChanged: "הסיסמה שונתה",
        failedLogin: "ניסיון התחברות כושל",
        fileLinkEdited: "הקישור הציבורי של {{name}} נערך",
        fileMetadataChanged: "נתוני המטא של {{name}} שונו",
        fileMoved: "הקובץ {{name}} הועבר",
        fileRenamed: "שם הקובץ {{oldName}} שונה ל-{{newName}}",
        fileShared: "הקובץ {{name}} שותף עם {{email}}",
        fileUploaded: "הקובץ {{name}} הועלה",
        fileRestored: "הקובץ {{name}} שוחזר",
        fileRm: "הקובץ {{name}} נמחק",
        fileTrash: "הקובץ {{name}} הועבר לאשפה",
        fileVersioned: "נשמרה גרסה של הקובץ {{name}}",
        folderColorChanged: "צבע התיקייה {{name}} שונה",
        folderLinkEdited: "הקישור הציבורי של התיקייה נערך",
        folderMetadataChanged: "נתוני המטא של התיקייה {{name}} שונו",
        folderMoved: "התיקייה {{name}} הועברה",
        folderRenamed: "שם התיקייה {{oldName}} שונה ל-{{newName}}",
        folderShared: "התיקייה {{name}} שותפה עם {{email}}",
        folderRestored: "התיקייה {{name}} שוחזרה",
        folderTrash: "התיקייה {{name}} הועברה לפח",
        itemFavorited: "הפריט {{name}} נוסף למועדפים",
        itemUnfavorited: "הפריט {{name}} הוסר מהמועדפים",
        removedSharedInItems: "הוסרו פריטים ששותפו על ידי {{email}}",
        removedSharedOutItems: "הופסק שיתוף של פריטים עם {{email}}",
        requestAccountDeletion: "התבקשה מחיקת החשבון",
        subFolderCreated: "התיקייה {{name}} נוצרה",
        trashEmptied: "הסל רוקן",
        versionedFileRestored: "גרסה של {{name}} שוחזרה"
      }
    },
    biometric: {
      title: "אבטחה",
      lockAppAfter: {
        never: "אף פעם",
        immediately: "מיד",
        oneMinute: "דקה 1",
        fiveMinutes: "5 דקות",
        tenMinutes: "10 דקות",
        fifteenMinutes: "15 דקות",
        thirtyMinutes: "30 דקות",
        oneHour: "שעה 1",
        minutes: "{{minutes}} דקות"
      },
      items: {
        biometricAuth: "אימות ביומטרי",
        lockAppAfter: "נעילה אוטומטית",
        pinOnly: "קוד PIN בלבד"
      },
      prompts: {
        enable: {
          title: "הגדר PIN כקוד גיבוי",
          placeholder: "קוד גיבוי"
        },
        enableConfirm: {
          title: "אשר את קוד הגיבוי",
          placeholder: "אשר את הקוד"
        },
        disable: {
          title: "השבת אימות ביומטרי",
          message: "האם אתה בטוח שברצונך להשבית את האימות הביומטרי?"
        },
        fileProvider: {
          title: "ספק הקבצים מופעל",
          message:
            "הפעלת האימות הביומטרי תשבית את ספק הקבצים. המשמעות היא שלא תוכל לגשת לקבצים שלך באפליקציות אחרות באמצעות ספק הקבצים של Orvex. האם אתה רוצה להמשיך?"
        },
        documentsProvider: {
          title: "ספק המסמכים מופעל",
          message:
            "הפעלת האימות הביומטרי תשבית את ספק המסמכים. המשמעות היא שלא תוכל לגשת לקבצים שלך באפליקציות אחרות באמצעות ספק המסמכים של Orvex. האם אתה רוצה להמשיך?"
        }
      },
      errors: {
        pinTooShort: "קוד הגיבוי חייב להכיל לפחות 4 ספרות.",
        pinTooLong: "קוד הגיבוי לא יכול להכיל יותר מ-128 ספרות.",
        pinNotMatching: "קודי הגיבוי אינם תואמים.",
        biometricAuthNotAvailable:
          "אימות ביומטרי אינו זמין במכשיר זה. אנא הפעל אימות בקוד PIN בלבד או השתמש במכשיר התומך באימות ביומטרי."
      }
    },
    security: {
      title: "אבטחה",
      items: {
        changePassword: "שנה סיסמה",
        "2fa": "אימות שני גורמים",
        biometricAuth: "אימות ביומטרי",
        exportMasterKeys: "ייצוא מפתחות מאסטר"
      },
      prompts: {
        changePassword1: {
          title: "שנה סיסמה",
          message: "לאחר שינוי הסיסמה תנותק מהחשבון ותצטרך להתחבר שוב עם הסיסמה החדשה."
        },
        currentPassword: {
          title: "הסיסמה הנוכחית שלך",
          placeholder: "סיסמה נוכחית"
        },
        newPassword: {
          title: "הסיסמה החדשה שלך",
          placeholder: "סיסמה חדשה"
        },
        confirmNewPassword: {
          title: "לאשר את הסיסמה החדשה",
          placeholder: "לאשר את הסיסמה"
        }
      },
      errors: {
        passwordsDoNotMatch: "הסיסמאות החדשות אינן תואמות.",
        unknownOutcome: "החיבור נותק, וייתכן שהסיסמה שלך שונתה. אם תתבקש להתחבר שוב, השתמש בסיסמה החדשה.",
        weak: "הסיסמה החדשה שלך חלשה מדי. אנא בחר סיסמה חזקה יותר. עליה להכיל לפחות 10 תווים ולשלב אותיות גדולות וקטנות, ספרות ותווים מיוחדים."
      }
    },
    twoFactorAuth: {
      title: "אבטחה",
      copyKey: "העתק מפתח",
      copied: "המפתח הועתק ללוח",
      recoveryKeysMissing: "מפתחות השחזור לא הגיעו. כבה את אימות שני הגורמים והפעל אותו שוב כדי לקבל מפתחות חדשים.",
      items: {
        "2fa": "אימות שני גורמים"
      },
      prompts: {
        enable: {
          title: "הזן קוד",
          placeholder: "קוד"
        }
      }
    },
    account: {
      title: "חשבון",
      items: {
        changeAvatar: "שנה תמונת פרופיל",
        emailAddress: 'כתובת דוא"ל',
        personalInformation: "פרטים אישיים",
        nickname: "כינוי",
        gdpr: "מידע GDPR",
        more: "הגדרות חשבון נוספות",
        fileVersioning: "שמירת גרסאות של קבצים",
        fileVersioningInfo: "הפעל שמירת גרסאות כדי לעקוב אחר השינויים בקבצים שלך.",
        loginAlerts: "התראות התחברות",
        loginAlertsInfo: "קבל התראות כשמתבצעת גישה לחשבון שלך.",
        deleteVersionedFiles: "מחק גרסאות ישנות של קבצים",
        deleteAllFilesAndDirectories: "מחק את כל הקבצים והתיקיות",
        logout: "התנתק",
        requestAccountDeletion: "בקש מחיקת חשבון",
        requestAccountDeletionInfo: 'בקש את מחיקת החשבון. נשלח לך הודעת דוא"ל עם הנחיות נוספות.'
      },
      prompts: {
        logout: {
          title: "התנתק",
          revoked: "למכשיר הזה אין עוד גישה לחשבון שלך, למשל כי הסיסמה שונתה במקום אחר. התנתק כאן ואז התחבר שוב.",
          unsaved: "לא ניתן היה לשמור או לשלוח את הפריטים הבאים, והם יאבדו: {{names}}",
          message: "האם אתה בטוח שברצונך להתנתק? תצטרך להתחבר שוב כדי לגשת לחשבון שלך."
        },
        deleteAccount: {
          title: "בקש מחיקת חשבון",
          message: 'האם אתה בטוח שברצונך לבקש את מחיקת החשבון? תקבל הודעת דוא"ל עם הנחיות נוספות.'
        },
        "2fa": {
          title: "אימות שני גורמים",
          placeholder: "קוד"
        },
        deleteAllFilesAndDirectories1: {
          title: "מחק את כל הקבצים והתיקיות",
          message: "האם אתה בטוח שברצונך למחוק את כל הקבצים והתיקיות? לא ניתן לבטל פעולה זו!"
        },
        deleteAllFilesAndDirectories2: {
          title: "מחק את כל הקבצים והתיקיות",
          message: "האם אתה בטוח לגמרי? לא ניתן לבטל פעולה זו!"
        },
        deleteVersionedFiles1: {
          title: "מחק גרסאות ישנות של קבצים",
          message: "האם אתה בטוח שברצונך למחוק את כל הגרסאות הישנות של הקבצים? לא ניתן לבטל פעולה זו!"
        },
        deleteVersionedFiles2: {
          title: "מחק גרסאות ישנות של קבצים",
          message: "האם אתה בטוח לגמרי? לא ניתן לבטל פעולה זו!"
        },
        changeEmail: {
          newEmail: {
            title: 'כתובת דוא"ל חדשה',
            placeholder: 'כתובת דוא"ל חדשה'
          },
          confirmEmail: {
            title: 'אשר את כתובת הדוא"ל החדשה',
            placeholder: 'אשר את כתובת הדוא"ל החדשה'
          },
          password: {
            title: "הסיסמה שלך",
            placeholder: "סיסמה"
          }
        },
        updateNickname: {
          title: "עדכן כינוי",
          placeholder: "כינוי חדש"
        },
        more: {
          title: "פתח את אפליקציית הרשת",
          message: "הגדרות נוספות זמינות באפליקציית הרשת. האם תרצה לפתוח אותה עכשיו?"
        }
      },
      errors: {
        notAPicture: "קובץ זה אינו תמונה.",
        emailsNotMatching: 'כתובות הדוא"ל החדשות אינן תואמות.',
        avatarLimit: "גודל תמונת הפרופיל חורג מהמגבלה של 3 מגה-בייט."
      }
    },
    index: {
      title: "הגדרות",
      back: "חזור",
      items: {
        used: "נפח של {{used}} מתוך {{max}} ({{percentage}}%) בשימוש",
        security: "אבטחה",
        events: "אירועים",
        cameraUpload: "העלאת מצלמה",
        fileProvider: "ספק קבצים",
        fileProviderInfo: "הפעל את השילוב ב-Files של iOS כדי לגשת לקבצים שלך מחוץ לאפליקציה.",
        documentsProvider: "ספק מסמכים",
        documentsProviderInfo: "הפעל את השילוב ב-Files של Android כדי לגשת לקבצים שלך מחוץ לאפליקציה.",
        contacts: "אנשי קשר",
        advanced: "מתקדם",
        account: "חשבון",
        appearance: "מראה"
      },
      prompts: {
        fileProvider: {
          title: "אימות ביומטרי מופעל",
          message:
            "הפעלת ספק הקבצים תשבית את האימות הביומטרי. המשמעות היא שלא תוכל להשתמש באימות ביומטרי כדי לפתוח את נעילת האפליקציה. האם ברצונך להמשיך?"
        },
        documentsProvider: {
          title: "אימות ביומטרי מופעל",
          message:
            "הפעלת ספק המסמכים תשבית את האימות הביומטרי. המשמעות היא שלא תוכל להשתמש באימות ביומטרי כדי לפתוח את נעילת האפליקציה. האם ברצונך להמשיך?"
        }
      }
    },
    appearance: {
      title: "מראה",
      items: {
        startOn: "מסך פתיחה",
        startOn_home: "בית",
        startOn_drive: "כונן",
        startOn_photos: "תמונות",
        startOn_chats: "שיחות",
        startOn_notes: "הערות"
      }
    },
    personal: {
      title: "פרטים אישיים",
      items: {
        firstName: "שם פרטי",
        lastName: "שם משפחה",
        city: "עיר",
        country: "מדינה",
        companyName: "שם החברה",
        vatId: 'מספר מע"מ',
        street: "רחוב",
        postalCode: "מיקוד",
        streetNumber: "מספר בית"
      },
      prompts: {
        edit: {
          title: "ערוך"
        }
      }
    }
  },
  photos: {
    title: "תמונות",
    list: {
      empty: "אין עדיין תמונות",
      emptySearch: "לא נמצאו תמונות בחיפוש זה",
      error: "אירעה שגיאה בטעינת התמונות שלך, אנא נסה שוב מאוחר יותר"
    },
    state: {
      paused: "מושהה",
      synced: "מסונכרן",
      syncing: "בסנכרון",
      syncingProgress: "{{done}} מתוך {{total}} פריטים סונכרנו"
    },
    menu: {
      settings: "הגדרות"
    },
    header: {
      selected: "{{count}} נבחרו"
    },
    settings: {
      albums: {
        title: "אלבומים",
        item: {
          missing: "חסר או ששמו שונה",
          subTitle: "{{count}} פריטים"
        },
        list: {
          empty: "לא נמצאו אלבומים",
          emptySearch: "לא נמצאו אלבומים בחיפוש זה",
          error: "אירעה שגיאה בטעינת האלבומים שלך, אנא נסה שוב מאוחר יותר"
        }
      },
      index: {
        title: "הגדרות",
        items: {
          enabled: "מופעל",
          albums: "אלבומים",
          albumsInfo: "בחר אילו אלבומים לכלול בהעלאת המצלמה.",
          cloudDirectory: "תיקיית ענן",
          cloudDirectoryNotSet: "לא הוגדרה",
          videos: "סרטונים",
          videosInfo: "כלול סרטונים בהעלאת המצלמה.",
          cellular: "רשת סלולרית",
          cellularInfo: "אפשר העלאת מצלמה דרך הרשת הסלולרית. הדבר עלול לגרום לצריכת נתונים גבוהה.",
          background: "ברקע",
          backgroundInfo:
            "אפשר העלאת מצלמה ברקע. הדבר עלול לגרום לצריכת סוללה גבוהה. ברקע מועלות תמונות בלבד, ורק אם האפליקציה לא נסגרה בכפייה.",
          lowBattery: "סוללה חלשה",
          lowBatteryInfo: "השבת את העלאת המצלמה כשהסוללה חלשה.",
          compress: "דחיסה",
          compressInfo: "דחוס תמונות כדי לחסוך בשטח אחסון. הדבר עלול לפגוע באיכות התמונות. דחיסת JPG באיכות של 80%.",
          permissionsError: "שגיאת הרשאות",
          permissionsErrorInfo: "אנא אפשר לאפליקציה לגשת לתמונות ולסרטונים שלך בהגדרות המערכת.",
          onlyDeltasAfterActivation: "לאחר ההפעלה",
          onlyDeltasAfterActivationInfo: "כשהאפשרות מופעלת, יועלו רק תמונות וסרטונים שצולמו לאחר הפעלת העלאת המצלמה."
        },
        errors: {
          noPermissions: "עליך להעניק הרשאות למדיה כדי לגשת לתמונות שלך.",
          noAlbumsSelected: "אנא בחר לפחות אלבום אחד שממנו יועלו תמונות.",
          invalidCloudDirectory: "תיקיית הענן שנבחרה אינה תקינה. אנא בחר תיקייה תקינה."
        }
      }
    }
  },
  tabBar: {
    home: "בית",
    drive: "כונן",
    photos: "תמונות",
    notes: "הערות",
    chats: "צ'אטים",
    settings: "הגדרות"
  },
  auth: {
    registrationSuccessful: 'ההרשמה הושלמה בהצלחה! אנא בדוק את הדוא"ל שלך כדי לאשר את החשבון.',
    prompts: {
      "2fa": {
        title: "אימות שני גורמים",
        placeholder: "קוד"
      },
      resendConfirmation: {
        title: "שלח שוב את האישור",
        placeholder: 'כתובת דוא"ל',
        success: "אם הכתובת {{email}} רשומה, נשלחה אליה הודעת אישור."
      },
      forgotPassword: {
        title: "שכחתי סיסמה",
        placeholder: 'כתובת דוא"ל',
        success: 'אם כתובת הדוא"ל רשומה, תקבל הודעה עם הנחיות לאיפוס הסיסמה.'
      }
    },
    index: {
      signUp: "הירשם בחינם",
      login: "התחבר",
      hero: {
        first: "מוצפן מקצה לקצה",
        second: "פלטפורמת ענן"
      }
    },
    login: {
      title: "התחבר",
      welcome: "ברוך שובך!",
      loginUsingCreds: "התחבר באמצעות פרטי ההתחברות שלך",
      forgotPassword: "שכחת את הסיסמה?",
      login: "התחבר",
      signUp: "הירשם בחינם",
      next: "הבא",
      submit: "התחבר",
      header: {
        cancel: "ביטול"
      },
      errors: {
        emptyFields: "אנא מלא את כל השדות."
      },
      form: {
        email: {
          label: 'כתובת דוא"ל',
          placeholder: 'הזן את כתובת הדוא"ל שלך'
        },
        password: {
          label: "סיסמה",
          placeholder: "הזן את הסיסמה שלך"
        }
      }
    },
    register: {
      title: "הירשם",
      createAccount: "צור חשבון",
      resendConfirmationEmail: "שלח שוב את הודעת האישור",
      next: "הבא",
      header: {
        cancel: "ביטול",
        title: "הירשם"
      },
      hero: {
        create: "צור את החשבון החינמי שלך",
        description: "הגדר את פרטי ההתחברות שלך כדי להתחיל להשתמש בחשבון Orvex שלך."
      },
      form: {
        email: {
          label: 'כתובת דוא"ל',
          placeholder: 'הזן את כתובת הדוא"ל שלך'
        },
        confirmEmail: {
          label: 'אשר את כתובת הדוא"ל',
          placeholder: 'אשר את כתובת הדוא"ל שלך'
        },
        password: {
          label: "סיסמה",
          placeholder: "הזן את הסיסמה שלך"
        },
        confirmPassword: {
          label: "לאשר את הסיסמה",
          placeholder: "אשר את הסיסמה שלך"
        }
      },
      passwordStrength: {
        length: "אורך",
        uppercase: "אותיות גדולות",
        lowercase: "אותיות קטנות",
        numbers: "ספרות",
        specialCharacters: "תווים מיוחדים",
        weak: "חלשה",
        medium: "בינונית",
        strong: "חזקה",
        best: "מצוינת"
      },
      errors: {
        emptyFields: "אנא מלא את כל השדות.",
        passwordsDoNotMatch: "הסיסמאות אינן תואמות.",
        emailAddressesDoNotMatch: 'כתובות הדוא"ל אינן תואמות.',
        weakPassword:
          "הסיסמה שלך חלשה מדי. אנא בחר סיסמה חזקה יותר. עליה להכיל לפחות 10 תווים ולשלב אותיות גדולות וקטנות, ספרות ותווים מיוחדים."
      }
    }
  },
  editPublicLink: {
    title: "ערוך קישור ציבורי",
    cancel: "ביטול",
    shareDialogTile: "קישור ציבורי של Orvex",
    unsavedChanges: "שינויים שלא נשמרו",
    prompts: {
      keepPassword: "השרת אינו יכול לקרוא את סיסמת הקישור. הזן אותה שוב כדי לשמור עליה.",
      editPassword: {
        title: "ערוך סיסמה",
        placeholder: "השאר ריק כדי להסיר את הסיסמה"
      }
    },
    items: {
      enabled: "מופעל",
      password: "סיסמה",
      edit: "ערוך",
      expiration: "תפוגה",
      expirationNever: "אף פעם",
      expiration1h: "שעה 1",
      expiration6h: "6 שעות",
      expiration12h: "12 שעות",
      expiration1d: "יום אחד",
      expiration3d: "3 ימים",
      expiration7d: "7 ימים",
      expiration14d: "14 יום",
      expiration30d: "30 יום",
      downloadButton: "כפתור הורדה",
      shareLink: "שתף קישור"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "בחר אנשי קשר",
      cancel: "ביטול",
      done: "סיום",
      selectContact: "בחר איש קשר"
    },
    toolbar: {
      selected: "בחרת {{countOrName}}"
    },
    list: {
      footer: "{{count}} אנשי קשר",
      empty: "אין עדיין אנשי קשר",
      emptySearch: "לא נמצאו אנשי קשר בחיפוש זה",
      error: "אירעה שגיאה בטעינת אנשי הקשר שלך, אנא נסה שוב מאוחר יותר"
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "בחר פריטים",
      cancel: "ביטול",
      done: "סיום",
      selectItem: "בחר פריט",
      selectFile: "בחר קובץ",
      selectDirectory: "בחר תיקייה",
      selectFiles: "בחר קבצים",
      selectDirectories: "בחר תיקיות",
      drive: "כונן",
      selectRoot: "בחר את כונן הענן",
      selectParent: "בחר את {{parent}}"
    },
    toolbar: {
      selected: "בחרת {{countOrName}}"
    },
    list: {
      footer: "{{count}} פריטים",
      empty: "עדיין לא הועלה דבר",
      emptySearch: "לא נמצאו פריטים בחיפוש זה",
      error: "אירעה שגיאה בטעינת הקבצים שלך, אנא נסה שוב מאוחר יותר"
    },
    prompts: {
      createDirectory: {
        title: "צור תיקייה",
        placeholder: "שם התיקייה",
        success: "התיקייה {{name}} נוצרה"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "בחרת {{countOrName}}",
    header: {
      selectPlaylists: "בחר רשימות",
      cancel: "ביטול",
      done: "סיום",
      selectPlaylist: "בחר רשימה"
    },
    toolbar: {
      selected: "בחרת {{countOrName}}"
    },
    list: {
      footer: "{{count}} רשימות השמעה",
      empty: "אין עדיין רשימות השמעה",
      emptySearch: "לא נמצאו רשימות השמעה בחיפוש זה",
      error: "אירעה שגיאה בטעינת רשימות ההשמעה שלך, אנא נסה שוב מאוחר יותר"
    },
    item: {
      subTitle: "{{count}} רצועות, עודכנה {{date}}"
    },
    prompts: {
      createPlaylist: {
        title: "צור רשימת השמעה",
        placeholder: "שם רשימת ההשמעה"
      }
    }
  },
  shareIntent: {
    header: {
      title: "שמור לאורווקס (Orvex)",
      cancel: "ביטול",
      upload: "העלה"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "{{count}} רצועות, עודכנה {{date}}",
      menu: {
        play: "נגן",
        delete: "מחק",
        addToQueue: "הוסף לתור",
        cancel: "ביטול"
      }
    },
    list: {
      footer: "{{count}} רשימות השמעה",
      empty: "אין עדיין רשימות השמעה",
      emptySearch: "לא נמצאו רשימות השמעה בחיפוש זה",
      error: "אירעה שגיאה בטעינת רשימות ההשמעה שלך, אנא נסה שוב מאוחר יותר"
    },
    playlist: {
      item: {
        menu: {
          play: "נגן",
          addToPlaylist: "הוסף לרשימת השמעה",
          addToQueue: "הוסף לתור",
          removeFromPlaylist: "הסר מרשימת ההשמעה",
          cancel: "ביטול"
        }
      },
      list: {
        footer: "{{count}} רצועות",
        empty: "אין עדיין רצועות",
        emptySearch: "לא נמצאו רצועות בחיפוש זה",
        error: "אירעה שגיאה בטעינת הרצועות שלך, אנא נסה שוב מאוחר יותר"
      }
    },
    bottom: {
      clearQueue: "נקה את התור",
      position: "מיקום",
      shuffle: "ערבב",
      previous: "הרצועה הקודמת",
      next: "הרצועה הבאה",
      repeatOff: "חזרה: כבויה",
      repeatTrack: "חזרה: רצועה",
      repeatQueue: "חזרה: תור",
      unknownTitle: "כותרת לא ידועה",
      unknownArtist: "אמן לא ידוע",
      noTrackQueued: "אין רצועות בתור"
    },
    prompts: {
      createPlaylist: {
        title: "צור רשימת השמעה",
        placeholder: "שם רשימת ההשמעה"
      },
      deletePlaylist: {
        title: "מחק רשימת השמעה",
        message: "האם אתה בטוח שברצונך למחוק רשימת השמעה זו? לא ניתן לבטל פעולה זו!"
      }
    },
    header: {
      title: "רשימות השמעה"
    }
  },
  transfers: {
    info: "מעביר {{ongoingTransfers}} פריטים במהירות {{speed}}, נותרו {{remaining}}",
    infoNoTime: "מעביר {{ongoingTransfers}} פריטים במהירות {{speed}}",
    noOngoingTransfers: "אין העברות פעילות",
    notUploaded: "לא ניתן היה להעלות {{missing}} מתוך {{total}} קבצים. {{reason}}",
    interrupted: "האפליקציה נסגרה במהלך ההעלאה.",
    header: {
      title: "העברות",
      back: "חזור"
    },
    list: {
      empty: "אין עדיין העברות",
      emptySearch: "לא נמצאו העברות בחיפוש זה",
      error: "אירעה שגיאה בטעינת ההעברות שלך, אנא נסה שוב מאוחר יותר"
    },
    transfer: {
      resume: "המשך",
      pause: "השהה",
      cancel: "ביטול",
      cancelAll: "בטל הכול",
      stop: "עצור",
      stopAll: "עצור הכול"
    }
  },
  textEditor: {
    unsavedChanges: "שינויים שלא נשמרו",
    savedBeside: "הקובץ שונה או הוסר בינתיים. הטקסט שלך נשמר בשם {{name}}.",
    readOnly: "לקריאה בלבד",
    savedSuccess: "נשמר בהצלחה",
    saved: "נשמר",
    header: {
      back: "חזור"
    }
  },
  contacts: {
    menu: {
      remove: "הסר",
      block: "חסום",
      unblock: "בטל חסימה",
      cancel: "ביטול",
      accept: "אשר",
      decline: "דחה"
    }
  },
  biometric: {
    appLockedFor: "האפליקציה נעולה למשך {{seconds}} שניות",
    authenticateUsingPin: "אמת את זהותך באמצעות קוד ה-PIN שלך",
    authenticateUsingBiometrics: "אמת את זהותך באמצעות ביומטריה",
    prompts: {
      pin: {
        title: "הזן את קוד ה-PIN שלך",
        placeholder: "PIN"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "יותר מדי ניסיונות שגויים. אנא נסה שוב מאוחר יותר.",
      incorrectPin: "קוד PIN שגוי. אנא נסה שוב."
    }
  },
  offlineListHeader: {
    title: "מצב לא מקוון"
  },
  formatBytes: {
    b: "Bytes",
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
    b: "ב/ש",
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
 * The satisfies clause closing the object checks it against Catalogue while he keeps its own
 * inferred type. A key that Catalogue requires but is absent here, or one it does not know, stops
 * compilation, so keys have to be added, renamed or removed in step with that type. The check ends
 * at compile time and cannot judge whether a translation is right. Being a default export, the
 * object can be imported under whatever name suits the importer, and importers share this single
 * instance, so changing a string at run time would show up for each of them.
 */
export default he
