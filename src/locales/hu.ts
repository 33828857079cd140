/*
 * Supplies the Hungarian interface text as one nested object of plain strings, grouped by screen
 * or feature and then by the part of the screen that shows the text. The object holds no logic: a
 * caller reaches a string by its key path, and names in double braces mark where run-time values
 * go. The shape comes from the Catalogue type of the English locale, and the object is checked
 * against it at compile time. That import is type-only, so it is erased from the emitted
 * JavaScript and loading this module does not pull in the English strings.
 */
import type { Catalogue } from "./en"

/**
 * Placeholder names must stay exactly as written, but their order may follow Hungarian grammar: in
 * filesNotDownloaded, total 5 and missing 2 give "5 fájlból 2 letöltése nem sikerült:". Keys
 * ending in _one and _other are pairs: share_one carries no number, while share_other with count 3
 * reads "3 elem megosztása". Keys such as "2fa" need quotes because an identifier cannot start
 * with a digit. Limits like the PIN's 4 and 128 digits, the password's 10 characters (worded under
 * both settings and register) and the avatar's 3 MiB are literal text, so changing a limit in code
 * means editing these strings too.
 */
const hu = {
  copiedToClipboard: "Vágólapra másolva",
  loading: "Betöltés",
  localAuthentication: {
    cancelLabel: "Mégsem",
    promptMessage: "Hitelesítse magát a folytatáshoz"
  },
  errors: {
    title: "Hiba",
    cannotOpenURL: "Az URL-t nem lehet megnyitni.",
    passwordProtected: "Ez a dokumentum jelszóval védett.",
    screenFailed: "Ezt a képernyőt nem sikerült megjeleníteni.",
    tryAgain: "Újrapróbálás",
    youAreOffline: "Nincs internetkapcsolat. Kérjük, ellenőrizze a hálózati kapcsolatot.",
    notEnoughDiskSpace: "Nincs elég szabad hely ezen az eszközön.",
    filesNotDownloaded: "{{total}} fájlból {{missing}} letöltése nem sikerült:",
    sharingNotAvailable: "A megosztás nem érhető el ezen az eszközön.",
    nameTaken: "Már létezik elem ezzel a névvel.",
    invalidName: "Ez a név nem használható.",
    tooLarge: "A tartalom túl nagy.",
    wrongCredentials: "Helytelen emailcím vagy jelszó.",
    wrongPassword: "Helytelen jelszó.",
    wrongCode: "Helytelen kód.",
    emailNotConfirmed: "Kérjük, először erősítse meg az emailcímét.",
    emailTaken: "Ez az emailcím már regisztrálva van.",
    userNotFound: "Nincs felhasználó ezzel az emailcímmel.",
    openInAnotherTab: "Az Orvex egy másik lapon már meg van nyitva. A folytatáshoz zárja be azt a lapot.",
    cannotStart: "Az Orvex nem indítható el ebben a böngészőben.",
    fileChanged: "Ezt a fájlt időközben módosították vagy eltávolították. Nyissa meg újra a mappájából.",
    itemNoLongerExists: "Ez az elem már nem létezik.",
    publicLinkNoLongerExists: "Ez a nyilvános link már nem létezik.",
    playlistNoLongerExists: "Ez a lejátszási lista már nem létezik.",
    trackCannotBePlayed: "Ez a zeneszám nem játszható le."
  },
  alertPrompt: {
    defaults: {
      title: "Cím",
      okText: "OK",
      cancelText: "Mégsem"
    },
    leaveWithoutSaving: "Kilép a módosítások mentése nélkül?",
    exportMasterKeys: {
      title: "Fő kulcsok exportálása",
      message: "Még nem exportálta a főkulcsait. Erősen ajánlott most exportálni és biztonságos helyen tárolni őket.",
      okText: "Exportálás",
      cancelText: "Később"
    },
    storageUsageOverLimit: {
      title: "Tárhelykorlát túllépve",
      message:
        "Túllépte a tárhelykorlátját. Kérjük, szabadítson fel helyet, vagy váltson nagyobb csomagra, hogy elkerülje az adatok nem kívánt törlését.",
      okText: "Bővítés",
      cancelText: "Később"
    },
    exportMasterKeys2: {
      title: "Fő kulcsok exportálása",
      message:
        "Erősen ajánlott exportálni a fő kulcsokat és biztonságos helyen tárolni őket. Ha elfelejti a jelszavát, a fő kulcsok nélkül nem fér hozzá az adataihoz.",
      okText: "Exportálás",
      cancelText: "Mégse"
    }
  },
  inputPrompt: {
    defaults: {
      title: "Cím",
      okText: "OK",
      cancelText: "Mégsem"
    }
  },
  drive: {
    itemSharedWith: "{{name}} megosztva {{email}} felhasználóval",
    itemShared: "{{name}} megosztva",
    header: {
      title: {
        drive: "Meghajtó",
        selected: "{{count}} kijelölve",
        recents: "Legutóbbiak",
        favorites: "Kedvencek",
        sharedIn: "Önnel megosztva",
        sharedOut: "Megosztva másokkal",
        offline: "Elérhető offline",
        links: "Nyilvános linkek",
        trash: "Lomtár"
      },
      rightView: {
        selectAll: "Összes kijelölése",
        deselectAll: "Kijelölések megszüntetése",
        actionSheet: {
          cancel: "Mégsem",
          noMediaPermissions: "Fotók és videók feltöltéséhez engedélyeznie kell a médiafájlok elérését.",
          itemsUploaded: "{{count}} elem feltöltve",
          directoryNamePlaceholder: "Mappa neve",
          textFileNamePlaceholder: "Szövegfájl neve",
          upload: {
            files: "Fájlok feltöltése",
            directory: "Mappa feltöltése",
            media: "Médiafájlok feltöltése",
            uploaded: "{{name}} feltöltve",
            emptyDirectory: "A kiválasztott mappa üres."
          },
          create: {
            textFile: "Szövegfájl létrehozása",
            directory: "Mappa létrehozása",
            photo: "Fénykép készítése",
            alreadyExists: "{{name}} már létezik",
            created: "{{name}} létrehozva"
          }
        },
        dropdown: {
          transfers: "Átvitelek",
          listMode: "Listanézet",
          gridMode: "Rácsnézet",
          bulkActions: "Csoportos műveletek",
          sortBy: {
            sortBy: "Rendezés",
            ascending: "Növekvő",
            descending: "Csökkenő",
            name: {
              title: "Név",
              ascendingTitle: "A-tól Z-ig",
              descendingTitle: "Z-től A-ig"
            },
            uploadDate: {
              title: "Feltöltés dátuma",
              ascendingTitle: "Legrégebbi Először",
              descendingTitle: "Legújabb Először"
            },
            lastModified: {
              title: "Utolsó módosítás",
              ascendingTitle: "Legrégebbi Először",
              descendingTitle: "Legújabb Először"
            },
            type: {
              title: "Típus",
              ascendingTitle: "Növekvő",
              descendingTitle: "Csökkenő"
            },
            size: {
              title: "Méret",
              ascendingTitle: "Legkisebb először",
              descendingTitle: "Legnagyobb először"
            }
          }
        }
      }
    },
    list: {
      footer: "{{count}} elem",
      empty: "Nem található elem",
      emptySearch: "Nincs a keresésnek megfelelő elem",
      error: "Hiba történt a meghajtó betöltésekor, kérem, próbálja meg később",
      item: {
        menu: {
          select: "Kijelölés",
          deselect: "Kijelölés megszüntetése",
          download: "Letöltés",
          publicLink: "Nyilvános link",
          share: "Megosztás",
          export: "Exportálás",
          favorite: "Kedvenc",
          unfavorite: "Eltávolítás a kedvencekből",
          favorited: "Kedvenc",
          selectAll: "Összes kijelölése",
          deselectAll: "Kijelölések megszüntetése",
          info: "Információ",
          rename: "Átnevezés",
          move: "Áthelyezés",
          copyId: "ID másolása",
          delete: "Törlés",
          trash: "Lomtár",
          restore: "Visszaállítás",
          preview: "Előnézet",
          deletePermanently: "Végleges törlés",
          open: "Megnyitás",
          color: "Szín",
          copyPath: "Útvonal másolása",
          makeAvailableOffline: "Tegye elérhetővé offline",
          removeOffline: "Offline fájl eltávolítása",
          downloadFolder: "Mappa letöltése",
          saveToGallery: "Mentés a galériába",
          copy: "Másolás",
          id: "ID",
          path: "Útvonal",
          location: "Hely",
          versionHistory: "Verzióelőzmények",
          properties: "Tulajdonságok",
          clipboard: "Vágólap",
          withUser: "Felhasználóval",
          removeSharedIn: "Eltávolítás",
          removeSharedOut: "Megosztás leállítása",
          disablePublicLink: "Link letiltása",
          availableOffline: "Elérhető offline",
          share_one: "Elem megosztása",
          share_other: "{{count}} elem megosztása",
          favorite_one: "Kedvenc elem",
          favorite_other: "{{count}} elem kedvencek közé",
          move_one: "Elem áthelyezése",
          move_other: "{{count}} elem mozgatása",
          trash_one: "Kuka elem",
          trash_other: "{{count}} elem kukába helyezése"
        }
      }
    },
    search: {
      list: {
        footer: "{{count}} elem",
        empty: "Nem található elem",
        emptySearch: "Nincs a keresésnek megfelelő elem",
        error: "Hiba történt a keresési eredmények betöltésekor, kérem, próbálja meg később"
      }
    },
    prompts: {
      renameItem: {
        title: "Átnevezés",
        placeholder: "Új név"
      },
      trashItem: {
        title: "Áthelyezés a kukába",
        message: "Biztosan a kukába szeretné helyezni ezt az elemet? Később visszaállíthatja."
      },
      removeSharedInItem: {
        title: "Eltávolítás",
        message:
          "Biztosan el szeretné távolítani ezt a mások által megosztott elemet? Többé nem láthatja és nem férhet hozzá."
      },
      removeSharedOutItem: {
        title: "Megosztás leállítása",
        message: "Biztosan le szeretné állítani ennek az elemnek a megosztását? A felhasználó többé nem férhet hozzá."
      },
      deletePermanently: {
        title: "Végleges törlés",
        message: "Biztosan véglegesen törölni szeretné ezt az elemet? Ez a művelet nem vonható vissza!"
      },
      trashItems: {
        title: "Áthelyezés a kukába",
        message: "Biztosan a kukába szeretne helyezni {{count}} elemet? Később visszaállíthatja őket."
      },
      deleteItemsPermanently: {
        title: "Végleges törlés",
        message: "Biztosan véglegesen törölni szeretne {{count}} elemet? Ez a művelet nem vonható vissza!"
      },
      removeSharedInItems: {
        title: "Eltávolítás",
        message:
          "Biztosan el szeretne távolítani {{count}} mások által megosztott elemet? Többé nem láthatja őket és nem férhet hozzájuk."
      },
      removeSharedOutItems: {
        title: "Megosztás leállítása",
        message:
          "Biztosan le szeretné állítani {{count}} elem megosztását? A felhasználók többé nem férhetnek hozzájuk."
      },
      disablePublicLink: {
        title: "Nyilvános link letiltása",
        message: "Biztosan le szeretné tiltani ezt a nyilvános linket? A címe soha többé nem fog működni."
      },
      disablePublicLinks: {
        title: "Nyilvános linkek letiltása",
        message:
          "Biztosan le szeretné tiltani a(z) {{count}} elem nyilvános linkjeit? A linkek többé nem lesznek elérhetők."
      },
      removeOfflineFiles: {
        title: "Offline fájlok eltávolítása",
        message:
          "Biztosan el szeretne távolítani {{count}} offline fájlt erről az eszközről? Többé nem lesznek elérhetők offline."
      }
    }
  },
  gallery: {
    noPreviewAvailable: "Nincs elérhető előnézet"
  },
  nwui: {
    search: {
      placeholder: "Keresés...",
      cancel: "Mégsem"
    }
  },
  sheets: {
    itemInfo: {
      name: "Név",
      size: "Méret",
      type: "Típus",
      location: "Hely",
      modified: "Módosítva",
      uploaded: "Feltöltve",
      directories: "Mappák",
      files: "Fájlok",
      notAvailable: "N/A",
      creation: "Létrehozva",
      directory: "Mappa"
    },
    colorPicker: {
      select: "Kiválasztás",
      cancel: "Mégsem"
    }
  },
  fileVersionHistory: {
    header: {
      title: "Verzióelőzmények"
    },
    list: {
      empty: "Még nincsenek verziók",
      emptySearch: "Nincs a keresésnek megfelelő verzió",
      error: "Hiba történt a fájlverziók betöltésekor, kérem, próbálja meg később",
      item: {
        current: "Jelenlegi",
        delete: "Törlés",
        restore: "Visszaállítás"
      }
    },
    alerts: {
      delete: {
        title: "Verzió törlése",
        message: "Biztosan törölni szeretné ezt a verziót? Ez a művelet nem vonható vissza!",
        confirm: "Törlés",
        cancel: "Mégsem"
      },
      restore: {
        title: "Verzió visszaállítása",
        message: "Biztosan vissza szeretné állítani ezt a verziót? Ez felülírja a jelenlegi fájlt.",
        confirm: "Visszaállítás",
        cancel: "Mégsem"
      }
    }
  },
  home: {
    title: "Kezdőlap",
    container: {
      recents: {
        title: "Legutóbbiak"
      },
      favorites: {
        title: "Kedvencek"
      },
      sharedIn: {
        title: "Önnel megosztva"
      },
      sharedOut: {
        title: "Megosztva másokkal"
      },
      offline: {
        title: "Elérhető offline"
      },
      links: {
        title: "Nyilvános linkek"
      },
      trash: {
        title: "Lomtár"
      }
    },
    listEmpty: {
      recents: "Még nincsenek legutóbbi elemek",
      favorites: "Még nincsenek kedvencek",
      sharedIn: "Még nincsenek megosztott elemek",
      sharedOut: "Még nincsenek megosztott elemek",
      offline: "Még nincsenek offline elemek",
      links: "Még nincsenek nyilvános linkek",
      trash: "A kuka üres"
    }
  },
  chats: {
    chat: "Csevegés",
    chats: "Csevegés",
    typing: "{{users}} éppen ír...",
    messages: {
      goToNewest: "Ugrás a legújabb üzenetre",
      notSent: "Nincs elküldve",
      new: "Új",
      everyone: "Mindenki",
      unknown: "Ismeretlen",
      edited: "(szerkesztve)",
      encryptedTitle: "Végponttól végpontig titkosított csevegés",
      encryptedText:
        "Az Orvex alapértelmezés szerint minden csevegést nulla tudású, végponttól végpontig terjedő titkosítással véd.",
      undecryptable: "Az üzenet nem fejthető vissza.",
      menu: {
        copyText: "Szöveg másolása",
        copyId: "ID másolása",
        reply: "Válasz",
        edit: "Szerkesztés",
        delete: "Törlés",
        disableEmbeds: "Linkelőnézet kikapcsolása",
        cancel: "Mégsem"
      },
      time: {
        now: "Most",
        todayAt: "Ma {{date}}-kor",
        yesterdayAt: "Tegnap {{date}}-kor",
        secondAgo: "{{seconds}} másodperce",
        secondsAgo: "{{seconds}} másodperccel ezelőtt",
        minuteAgo: "{{minutes}} perce",
        minutesAgo: "{{minutes}} perccel ezelőtt",
        hourAgo: "{{hours}} órával ezelőtt",
        hoursAgo: "{{hours}} órával ezelőtt"
      }
    },
    menu: {
      leave: "Kilépés",
      delete: "Törlés",
      rename: "Átnevezés",
      mute: "Némítás",
      unmute: "Némítás feloldása",
      archive: "Archiválás",
      unarchive: "Visszaállítás az archívumból",
      pin: "Rögzítés",
      unpin: "Rögzítés feloldása",
      favorite: "Kedvenc",
      unfavorite: "Eltávolítás a kedvencekből",
      markAsRead: "Megjelölés olvasottként",
      participants: "Résztvevők",
      muted: "Némítva"
    },
    prompts: {
      deleteMessage: {
        title: "Üzenet törlése",
        message: "Biztosan törölni szeretné ezt az üzenetet? Ez a művelet nem vonható vissza!"
      },
      disableEmbeds: {
        title: "Linkelőnézet kikapcsolása",
        message:
          "Biztosan ki szeretné kapcsolni a linkelőnézetet ennél az üzenetnél? Ez minden beágyazott tartalmat eltávolít."
      },
      leaveChat: {
        title: "Kilépés a csevegésből",
        message: "Biztosan ki szeretne lépni ebből a beszélgetésből? Többé nem láthat és nem küldhet benne üzeneteket."
      },
      deleteChat: {
        title: "Csevegés törlése",
        message:
          "Biztosan törölni szeretné ezt a csevegést? A csevegés eltűnik a listájáról, és többé nem láthat és nem küldhet benne üzeneteket."
      },
      leaveChats: {
        title: "Kilépés a csevegésekből",
        message:
          "Biztosan ki szeretne lépni {{count}} beszélgetésből? Többé nem láthat és nem küldhet bennük üzeneteket."
      },
      deleteChats: {
        title: "Csevegések törlése",
        message:
          "Biztosan törölni szeretne {{count}} csevegést? A csevegések eltűnnek a listájáról, és többé nem láthat és nem küldhet bennük üzeneteket."
      },
      noLongerMember: "Ön már nem tagja ennek a beszélgetésnek. Ez a szöveg nem lett elküldve:",
      renameChat: {
        title: "Csevegés átnevezése",
        placeholder: "Új név"
      }
    },
    participants: {
      participants: "Résztvevők",
      participant: "Résztvevő",
      menu: {
        remove: "Eltávolítás"
      },
      prompts: {
        remove: {
          title: "Résztvevő eltávolítása",
          message:
            "Biztosan el szeretné távolítani ezt a résztvevőt? Többé nem láthat és nem küldhet üzeneteket ebben a beszélgetésben.",
          success: "{{name}} eltávolítva"
        }
      }
    },
    list: {
      empty: "Nem található csevegés",
      emptySearch: "Nincs a keresésnek megfelelő csevegés",
      error: "Hiba történt a csevegések betöltésekor, kérem, próbálja meg később"
    },
    input: {
      placeholder: "Üzenet írása",
      send: "Küldés",
      suggestions: {
        emojis: {
          matching: "{{query}}-hez illő emojik"
        },
        mention: {
          matching: "{{query}}-hez illő felhasználók"
        },
        replyTo: {
          replyingTo: "Válasz neki: {{name}}"
        }
      },
      attachment: {
        continues: "Ez tovább tart. A fájlok bekerülnek az üzenetbe, amint elkészültek.",
        options: {
          addMedia: "Médiafájlok hozzáadása",
          addPhotos: "Fénykép készítése",
          addFiles: "Fájlok hozzáadása",
          addDriveItems: "Hozzáadás a meghajtóról",
          cancel: "Mégsem"
        }
      }
    },
    header: {
      newMessages: "{{count}} új üzenet",
      search: "Beszélgetések keresése...",
      title: "Csevegések"
    },
    item: {
      draft: "Piszkozat",
      you: "Te",
      noMessages: "Még nincsenek üzenetek"
    }
  },
  notes: {
    title: "Jegyzetek",
    list: {
      footer: "{{count}} elem",
      unsaved: "Még nincs mentve",
      keptAsNew: "{{name}} már nem érhető el. A szövegét új jegyzetként mentettük.",
      empty: "Még nincsenek jegyzetek",
      emptySearch: "Nincs a keresésnek megfelelő jegyzet",
      error: "Hiba történt a jegyzetek betöltésekor, kérem, próbálja meg később"
    },
    menu: {
      history: "Előzmények",
      participants: "Résztvevők",
      type: "Típus",
      pin: "Rögzítés",
      unpin: "Rögzítés feloldása",
      favorite: "Kedvenc",
      unfavorite: "Eltávolítás a kedvencekből",
      tags: "Címkék",
      duplicate: "Duplikálás",
      export: "Exportálás",
      clipboard: "Vágólap",
      copyId: "ID másolása",
      archive: "Archiválás",
      trash: "Lomtár",
      restore: "Visszaállítás",
      delete: "Törlés",
      pinned: "Rögzítve",
      favorited: "Kedvenc",
      leave: "Kilépés",
      preview: "Előnézet",
      rename: "Átnevezés",
      select: "Kijelölés",
      deselect: "Kijelölés megszüntetése",
      types: {
        text: "Szöveg",
        checklist: "Ellenőrzőlista",
        rich: "Formázott szöveg",
        md: "Markdown",
        code: "Kód"
      }
    },
    participants: {
      title: "Résztvevők",
      menu: {
        remove: "Eltávolítás",
        permissionsWrite: "Szerkesztési jogosultság"
      },
      list: {
        footer: "{{count}} résztvevő",
        empty: "Még nincsenek résztvevők",
        emptySearch: "Nincs a keresésnek megfelelő résztvevő",
        error: "Hiba történt a résztvevők betöltésekor, kérem, próbálja meg később"
      }
    },
    tags: {
      names: {
        all: "Összes",
        favorited: "Kedvencek",
        archived: "Archivált",
        pinned: "Rögzített",
        shared: "Megosztott",
        trash: "Lomtár"
      },
      menu: {
        rename: "Átnevezés",
        delete: "Törlés",
        favorited: "Kedvenc"
      }
    },
    history: {
      title: "Előzmények",
      noPreview: "Nincs elérhető előnézet",
      restore: "Visszaállítás",
      list: {
        footer: "{{count}} elem",
        empty: "Nincsenek előzmények",
        emptySearch: "Nincs a keresésnek megfelelő bejegyzés",
        error: "Hiba történt az előzmények betöltésekor, kérem, próbálja meg később"
      },
      prompts: {
        restore: {
          title: "Jegyzet visszaállítása",
          message: "Biztosan vissza szeretné állítani a jegyzetnek ezt a verzióját? Ez felülírja a jelenlegi jegyzetet."
        }
      }
    },
    prompts: {
      createNote: {
        title: "Jegyzet létrehozása",
        placeholder: "Jegyzet címe"
      },
      trashNote: {
        title: "Áthelyezés a kukába",
        message: "Biztosan a kukába szeretné helyezni ezt a jegyzetet? Később visszaállíthatja."
      },
      trashNotes: {
        title: "Áthelyezés a kukába",
        message: "Biztosan a kukába szeretne helyezni {{count}} jegyzetet? Később visszaállíthatja őket."
      },
      renameNote: {
        title: "Jegyzet átnevezése",
        placeholder: "Új név"
      },
      deleteNote: {
        title: "Jegyzet törlése",
        message: "Biztosan véglegesen törölni szeretné ezt a jegyzetet? Ez a művelet nem vonható vissza!"
      },
      deleteNotes: {
        title: "Jegyzetek törlése",
        message: "Biztosan véglegesen törölni szeretne {{count}} jegyzetet? Ez a művelet nem vonható vissza!"
      },
      leaveNote: {
        title: "Kilépés a jegyzetből",
        message: "Biztosan ki szeretne lépni ebből a jegyzetből? Többé nem láthatja és nem szerkesztheti."
      },
      leaveNotes: {
        title: "Kilépés a jegyzetekből",
        message: "Biztosan ki szeretne lépni {{count}} jegyzetből? Többé nem láthatja és nem szerkesztheti őket."
      },
      removeParticipant: {
        title: "Résztvevő eltávolítása",
        message:
          "Biztosan el szeretné távolítani ezt a résztvevőt? Többé nem láthatja és nem szerkesztheti ezt a jegyzetet."
      },
      removeParticipants: {
        title: "Résztvevők eltávolítása",
        message:
          "Biztosan el szeretne távolítani {{count}} résztvevőt? Többé nem láthatják és nem szerkeszthetik ezeket a jegyzeteket."
      },
      createTag: {
        title: "Címke létrehozása",
        placeholder: "Címke neve"
      },
      deleteTag: {
        title: "Címke törlése",
        message: "Biztosan törölni szeretné ezt a címkét? Ez a művelet nem vonható vissza!"
      },
      deleteTags: {
        title: "Címkék törlése",
        message: "Biztosan törölni szeretne {{count}} címkét? Ez a művelet nem vonható vissza!"
      },
      renameTag: {
        title: "Címke átnevezése",
        placeholder: "Új címkenév"
      }
    },
    header: {
      title: "Jegyzetek",
      selected: "{{count}} kijelölve",
      menu: {
        settings: "Beállítások"
      },
      dropdown: {
        types: {
          markdown: "Markdown",
          checklist: "Ellenőrzőlista",
          text: "Szöveg",
          rich: "Formázott szöveg",
          code: "Kód"
        },
        items: {
          selectAll: "Összes kijelölése",
          deselectAll: "Kijelölések megszüntetése"
        }
      }
    },
    content: {
      tools: {
        bold: "Félkövér",
        italic: "Dőlt",
        underline: "Aláhúzott",
        strike: "Áthúzott",
        heading: "Címsor",
        bulletList: "Felsorolás",
        orderedList: "Számozott lista",
        quote: "Idézet",
        code: "Kód",
        link: "Hivatkozás",
        undo: "Visszavonás",
        redo: "Újra"
      },
      placeholders: {
        text: "Írja ide a szöveget...",
        code: "Írja ide a kódot..."
      }
    }
  },
  listEmpty: {
    error: "Hiba történt, kérem, próbálja meg később",
    empty: "Nincs találat",
    emptySearch: "Nincs találat erre a keresésre"
  },
  settings: {
    advanced: {
      title: "Speciális",
      prompts: {
        clearCache: {
          title: "Gyorsítótár ürítése",
          message:
            "A gyorsítótár ürítése eltávolítja az ideiglenes fájlokat. Ez megszakíthatja a folyamatban lévő fel- vagy letöltéseket. Biztosan folytatni szeretné?"
        },
        clearThumbnails: {
          title: "Bélyegképek törlése",
          message:
            "A bélyegképek törlése után az alkalmazás minden látható bélyegképet újra letölt. Biztosan folytatni szeretné?"
        },
        clearTrackPlayer: {
          title: "Zenelejátszó ürítése",
          message:
            "A zenelejátszó gyorsítótárának ürítése eltávolítja a tárolt zeneszámokat és képeket. Ez hosszabb betöltési időt okozhat. Biztosan folytatni szeretné?"
        },
        clearOfflineFiles: {
          title: "Offline fájlok törlése",
          message:
            "Minden offline elérhető fájl helyi másolata törlődik erről az eszközről. Biztosan folytatni szeretné?"
        }
      },
      items: {
        clearCache: "Gyorsítótár ürítése",
        clearThumbnails: "Bélyegképek törlése",
        clearTrackPlayer: "Zenelejátszó ürítése",
        clearOfflineFiles: "Offline fájlok törlése",
        fileProviderCache: "FájlSzolgáltató gyorsítótár",
        documentsProviderCache: "DokumentumSzolgáltató gyorsítótár",
        documentsProviderCacheInfo:
          "A Dokumentum Szolgáltató gyorsítótár felgyorsítja a fájlok elérését, amikor az Orvex-et más alkalmazásokban használja.",
        fileProviderCacheInfo:
          "A FájlSzolgáltató gyorsítótár felgyorsítja a fájlok elérését, amikor az Orvex-et más alkalmazásokban használja."
      }
    },
    contacts: {
      title: "Kapcsolatok",
      tabs: {
        all: "Összes",
        online: "Online",
        offline: "Offline",
        blocked: "Letiltott",
        requests: "Kérések",
        pending: "Elküldött"
      },
      listEmpty: {
        all: {
          error: "Hiba történt a kapcsolatok betöltésekor, kérem, próbálja meg később",
          empty: "Nem található kapcsolat",
          emptySearch: "Nincs a keresésnek megfelelő kapcsolat"
        },
        online: {
          error: "Hiba történt a kapcsolatok betöltésekor, kérem, próbálja meg később",
          empty: "Nem található online kapcsolat",
          emptySearch: "Nincs a keresésnek megfelelő online kapcsolat"
        },
        offline: {
          error: "Hiba történt a kapcsolatok betöltésekor, kérem, próbálja meg később",
          empty: "Nem található offline kapcsolat",
          emptySearch: "Nincs a keresésnek megfelelő offline kapcsolat"
        },
        blocked: {
          error: "Hiba történt a kapcsolatok betöltésekor, kérem, próbálja meg később",
          empty: "Nem található letiltott kapcsolat",
          emptySearch: "Nincs a keresésnek megfelelő letiltott kapcsolat"
        },
        requests: {
          error: "Hiba történt a kapcsolatkérések betöltésekor, kérem, próbálja meg később",
          empty: "Nem található kapcsolatkérés",
          emptySearch: "Nincs a keresésnek megfelelő kapcsolatkérés"
        },
        pending: {
          error: "Hiba történt a kapcsolatkérések betöltésekor, kérem, próbálja meg később",
          empty: "Nem található kapcsolatkérés",
          emptySearch: "Nincs a keresésnek megfelelő kapcsolatkérés"
        }
      },
      prompts: {
        removeContact: {
          title: "Kapcsolat eltávolítása",
          message: "Biztosan el szeretné távolítani ezt a kapcsolatot?",
          success: "{{email}} eltávolítva"
        },
        removeContacts: {
          title: "Kapcsolatok eltávolítása",
          message: "Biztosan el szeretne távolítani {{count}} kapcsolatot?",
          success: "{{count}} kapcsolat eltávolítva"
        },
        blockContact: {
          title: "Kapcsolat letiltása",
          message: "Biztosan le szeretné tiltani ezt a kapcsolatot?",
          success: "{{email}} letiltva"
        },
        blockContacts: {
          title: "Kapcsolatok letiltása",
          message: "Biztosan le szeretne tiltani {{count}} kapcsolatot?",
          success: "{{count}} kapcsolat letiltva"
        },
        unblockContact: {
          title: "Letiltás feloldása",
          message: "Biztosan fel szeretné oldani ennek a kapcsolatnak a letiltását?",
          success: "{{email}} letiltása feloldva"
        },
        unblockContacts: {
          title: "Letiltás feloldása",
          message: "Biztosan fel szeretné oldani {{count}} kapcsolat letiltását?",
          success: "{{count}} kapcsolat letiltása feloldva"
        },
        sendRequest: {
          title: "Kapcsolatkérés küldése",
          placeholder: "Orvex emailcím",
          success: "Kapcsolatkérés elküldve a(z) {{email}} címre"
        }
      }
    },
    events: {
      title: "Események",
      event: "Esemény",
      events: "Események",
      listEmpty: {
        error: "Hiba történt az események betöltésekor, kérem, próbálja meg később",
        empty: "Nem található esemény",
        emptySearch: "Nincs a keresésnek megfelelő esemény"
      },
      eventInfo: {
        "2faDisabled": "2FA kikapcsolva",
        "2faEnabled": "2FA bekapcsolva",
        deleteFilePermanently: "{{name}} véglegesen törölve",
        deleteAll: "Minden mappa és fájl véglegesen törölve",
        codeRedeemed: 'Beváltott kód: "{{code}}"',
        baseFolderCreated: "Alapmappa létrehozva",
        deleteFolderPermanently: "{{name}} véglegesen törölve",
        deleteUnfinished: "Befejezetlen feltöltések törölve",
        login: "Bejelentkezve",
        deleteVersioned: "Minden régebbi fájlverzió törölve",
        emailChangeAttempt: "Kísérlet az e-mail-cím módosítására",
        emailChanged: "E-mail-cím módosítva",
        passwordChanged: "Jelszó módosítva",
        failedLogin: "Sikertelen bejelentkezési kísérlet",
        fileLinkEdited: "{{name}} nyilvános linkje szerkesztve",
        fileMetadataChanged: "{{name}} metaadatai módosítva",
        fileMoved: "{{name}} áthelyezve",
        fileRenamed: "{{oldName}} átnevezve erre: {{newName}}",
        fileShared: "{{name}} megosztva {{email}} felhasználóval",
        fileUploaded: "{{name}} feltöltve",
        fileRestored: "{{name}} visszaállítva",
        fileRm: "{{name}} törölve",
        fileTrash: "{{name}} áthelyezve a lomtárba",
        fileVersioned: "{{name}} új verziója mentve",
        folderColorChanged: "{{name}} mappa színe módosítva",
        folderLinkEdited: "Mappa nyilvános linkje szerkesztve",
        folderMetadataChanged: "{{name}} mappa metaadatai módosítva",
        folderMoved: "A(z) {{name}} mappa áthelyezve",
        folderRenamed: "{{oldName}} mappa átnevezve erre: {{newName}}",
        folderShared: "{{name}} mappa megosztva {{email}} felhasználóval",
        folderRestored: "A(z) {{name}} mappa visszaállítva",
        folderTrash: "A(z) {{name}} mappa áthelyezve a kukába",
        itemFavorited: "{{name}} hozzáadva a kedvencekhez",
        itemUnfavorited: "{{name}} eltávolítva a kedvencekből",
        removedSharedInItems: "{{email}} által megosztott elemek eltávolítva",
        removedSharedOutItems: "Megosztás leállítva {{email}} felhasználóval",
        requestAccountDeletion: "Fiók törlése kérve",
        subFolderCreated: "A(z) {{name}} mappa létrehozva",
        trashEmptied: "Kuka kiürítve",
        versionedFileRestored: "A(z) {{name}} egy verziója visszaállítva"
      }
    },
    biometric: {
      title: "Biztonság",
      lockAppAfter: {
        never: "Soha",
        immediately: "Azonnal",
        oneMinute: "1 perc után",
        fiveMinutes: "5 perc után",
        tenMinutes: "10 perc után",
        fifteenMinutes: "15 perc után",
        thirtyMinutes: "30 perc után",
        oneHour: "1 óra után",
        minutes: "{{minutes}} perc után"
      },
      items: {
        biometricAuth: "Biometrikus hitelesítés",
        lockAppAfter: "Alkalmazás zárolása",
        pinOnly: "Csak PIN"
      },
      prompts: {
        enable: {
          title: "Tartalék PIN beállítása",
          placeholder: "Tartalék PIN"
        },
        enableConfirm: {
          title: "Tartalék PIN megerősítése",
          placeholder: "PIN megerősítése"
        },
        disable: {
          title: "Biometrikus hitelesítés kikapcsolása",
          message: "Biztosan ki szeretné kapcsolni a biometrikus hitelesítést?"
        },
        fileProvider: {
          title: "A fájlszolgáltató be van kapcsolva",
          message:
            "A biometrikus hitelesítés bekapcsolásával a fájlszolgáltató kikapcsol. Ez azt jelenti, hogy más alkalmazásokban nem férhet hozzá a fájljaihoz az Orvex fájlszolgáltatóval. Szeretné folytatni?"
        },
        documentsProvider: {
          title: "A dokumentumszolgáltató be van kapcsolva",
          message:
            "A biometrikus hitelesítés bekapcsolásával a dokumentumszolgáltató kikapcsol. Ez azt jelenti, hogy más alkalmazásokban nem férhet hozzá a fájljaihoz az Orvex dokumentumszolgáltatóval. Szeretné folytatni?"
        }
      },
      errors: {
        pinTooShort: "A tartalék PIN-kódnak legalább 4 számjegyből kell állnia.",
        pinTooLong: "A tartalék PIN nem lehet hosszabb 128 számjegynél.",
        pinNotMatching: "A tartalék PIN-kódok nem egyeznek.",
        biometricAuthNotAvailable:
          "A biometrikus hitelesítés nem érhető el ezen az eszközön. Kérjük, kapcsolja be a csak PIN-kóddal történő hitelesítést, vagy használjon olyan eszközt, amely támogatja a biometrikus hitelesítést."
      }
    },
    security: {
      title: "Biztonság",
      items: {
        changePassword: "Jelszó módosítása",
        "2fa": "Kéttényezős hitelesítés",
        biometricAuth: "Biometrikus hitelesítés",
        exportMasterKeys: "Fő kulcsok exportálása"
      },
      prompts: {
        changePassword1: {
          title: "Jelszó módosítása",
          message: "A jelszó módosítása után kijelentkeztetjük, és újra be kell jelentkeznie az új jelszavával."
        },
        currentPassword: {
          title: "Jelenlegi jelszava",
          placeholder: "Jelenlegi jelszó"
        },
        newPassword: {
          title: "Új jelszava",
          placeholder: "Új jelszó"
        },
        confirmNewPassword: {
          title: "Új jelszó megerősítése",
          placeholder: "Jelszó megerősítése"
        }
      },
      errors: {
        passwordsDoNotMatch: "Az új jelszavak nem egyeznek.",
        unknownOutcome:
          "A kapcsolat megszakadt, és lehet, hogy a jelszava megváltozott. Ha újra be kell jelentkeznie, az új jelszót használja.",
        weak: "Az új jelszava túl gyenge. Kérjük, válasszon erősebb jelszót. Legyen legalább 10 karakter hosszú, és tartalmazzon kis- és nagybetűket, számokat és speciális karaktereket."
      }
    },
    twoFactorAuth: {
      title: "Biztonság",
      copyKey: "Kulcs másolása",
      copied: "Kulcs a vágólapra másolva",
      recoveryKeysMissing:
        "A helyreállítási kulcsok nem érkeztek meg. Újak beszerzéséhez kapcsolja ki, majd újra be a kéttényezős hitelesítést.",
      items: {
        "2fa": "Kéttényezős hitelesítés"
      },
      prompts: {
        enable: {
          title: "Kód megadása",
          placeholder: "Kód"
        }
      }
    },
    account: {
      title: "Fiók",
      items: {
        changeAvatar: "Profilkép módosítása",
        emailAddress: "Emailcím",
        personalInformation: "Személyes adatok",
        nickname: "Becenév",
        gdpr: "GDPR-információk",
        more: "További fiókbeállítások",
        fileVersioning: "Fájlok verziókövetése",
        fileVersioningInfo: "Kapcsolja be a verziókövetést, hogy nyomon követhesse a fájljain végzett módosításokat.",
        loginAlerts: "Bejelentkezési értesítések",
        loginAlertsInfo: "Kapjon értesítést, ha bejelentkeznek a fiókjába.",
        deleteVersionedFiles: "Régebbi fájlverziók törlése",
        deleteAllFilesAndDirectories: "Összes fájl és mappa törlése",
        logout: "Kijelentkezés",
        requestAccountDeletion: "Fiók törlésének kérése",
        requestAccountDeletionInfo: "Kérje a fiókja törlését. A további utasításokat e-mailben küldjük el."
      },
      prompts: {
        logout: {
          title: "Kijelentkezés",
          revoked:
            "Ez az eszköz már nem fér hozzá a fiókjához, például mert a jelszavát máshol módosították. Jelentkezzen ki itt, majd jelentkezzen be újra.",
          unsaved: "A következőket nem sikerült menteni vagy elküldeni, és el fognak veszni: {{names}}",
          message: "Biztosan ki szeretne jelentkezni? Fiókja eléréséhez újra be kell majd jelentkeznie."
        },
        deleteAccount: {
          title: "Fiók törlésének kérése",
          message: "Biztosan kérni szeretné a fiókja törlését? E-mailt fog kapni a további utasításokkal."
        },
        "2fa": {
          title: "Kéttényezős hitelesítés",
          placeholder: "Kód"
        },
        deleteAllFilesAndDirectories1: {
          title: "Összes fájl és mappa törlése",
          message: "Biztosan törölni szeretné az összes fájlt és mappát? Ez a művelet nem vonható vissza!"
        },
        deleteAllFilesAndDirectories2: {
          title: "Összes fájl és mappa törlése",
          message: "Biztos, hogy valóban ezt szeretné? Ez a művelet nem vonható vissza!"
        },
        deleteVersionedFiles1: {
          title: "Régebbi fájlverziók törlése",
          message: "Biztosan törölni szeretné az összes régebbi fájlverziót? Ez a művelet nem vonható vissza!"
        },
        deleteVersionedFiles2: {
          title: "Régebbi fájlverziók törlése",
          message: "Biztos, hogy valóban ezt szeretné? Ez a művelet nem vonható vissza!"
        },
        changeEmail: {
          newEmail: {
            title: "Új emailcím",
            placeholder: "Új emailcím"
          },
          confirmEmail: {
            title: "Új emailcím megerősítése",
            placeholder: "Új emailcím megerősítése"
          },
          password: {
            title: "Jelszava",
            placeholder: "Jelszó"
          }
        },
        updateNickname: {
          title: "Becenév módosítása",
          placeholder: "Új becenév"
        },
        more: {
          title: "Webalkalmazás megnyitása",
          message: "További beállítások a webalkalmazásban érhetők el. Szeretné most megnyitni?"
        }
      },
      errors: {
        notAPicture: "Ez a fájl nem kép.",
        emailsNotMatching: "Az új e-mail-címek nem egyeznek.",
        avatarLimit: "A profilkép mérete meghaladja a 3 MiB-os korlátot."
      }
    },
    index: {
      title: "Beállítások",
      back: "Vissza",
      items: {
        used: "{{used}} felhasználva {{max}}-ből ({{percentage}}%)",
        security: "Biztonság",
        events: "Események",
        cameraUpload: "Kamera feltöltés",
        fileProvider: "Fájlszolgáltató",
        fileProviderInfo: "Kapcsolja be az iOS Files integrációt, hogy az alkalmazáson kívül is elérje a fájljait.",
        documentsProvider: "Dokumentumszolgáltató",
        documentsProviderInfo:
          "Kapcsolja be az Android Files integrációt, hogy az alkalmazáson kívül is elérje a fájljait.",
        contacts: "Kapcsolatok",
        advanced: "Speciális",
        account: "Fiók",
        appearance: "Megjelenés"
      },
      prompts: {
        fileProvider: {
          title: "A biometrikus hitelesítés be van kapcsolva",
          message:
            "A fájlszolgáltató bekapcsolásával a biometrikus hitelesítés kikapcsol. Ez azt jelenti, hogy nem használhatja a biometrikus hitelesítést az alkalmazás feloldásához. Szeretné folytatni?"
        },
        documentsProvider: {
          title: "A biometrikus hitelesítés be van kapcsolva",
          message:
            "A dokumentumszolgáltató bekapcsolásával a biometrikus hitelesítés kikapcsol. Ez azt jelenti, hogy nem használhatja a biometrikus hitelesítést az alkalmazás feloldásához. Szeretné folytatni?"
        }
      }
    },
    appearance: {
      title: "Megjelenés",
      items: {
        startOn: "Kezdőképernyő",
        startOn_home: "Főoldal",
        startOn_drive: "Meghajtó",
        startOn_photos: "Fotók",
        startOn_chats: "Beszélgetések",
        startOn_notes: "Jegyzetek"
      }
    },
    personal: {
      title: "Személyes adatok",
      items: {
        firstName: "Utónév",
        lastName: "Vezetéknév",
        city: "Város",
        country: "Ország",
        companyName: "Cégnév",
        vatId: "ÁFA-azonosító",
        street: "Utca",
        postalCode: "Irányítószám",
        streetNumber: "Házszám"
      },
      prompts: {
        edit: {
          title: "Szerkesztés"
        }
      }
    }
  },
  photos: {
    title: "Fotók",
    list: {
      empty: "Még nincsenek fotók",
      emptySearch: "Nincs a keresésnek megfelelő fotó",
      error: "Hiba történt a fotók betöltésekor, kérem, próbálja meg később"
    },
    state: {
      paused: "Szüneteltetve",
      synced: "Szinkronizálva",
      syncing: "Szinkronizálás",
      syncingProgress: "{{done}} / {{total}} elem szinkronizálva"
    },
    menu: {
      settings: "Beállítások"
    },
    header: {
      selected: "{{count}} kijelölve"
    },
    settings: {
      albums: {
        title: "Albumok",
        item: {
          missing: "Hiányzik vagy átnevezték",
          subTitle: "{{count}} elem"
        },
        list: {
          empty: "Nem található album",
          emptySearch: "Nincs a keresésnek megfelelő album",
          error: "Hiba történt az albumok betöltésekor, kérem, próbálja meg később"
        }
      },
      index: {
        title: "Beállítások",
        items: {
          enabled: "Bekapcsolva",
          albums: "Albumok",
          albumsInfo: "Válassza ki, mely albumok kerüljenek be a kamerafeltöltésbe.",
          cloudDirectory: "Felhőmappa",
          cloudDirectoryNotSet: "Nincs beállítva",
          videos: "Videók",
          videosInfo: "A videók is kerüljenek be a kamerafeltöltésbe.",
          cellular: "Mobiladat",
          cellularInfo: "Kamerafeltöltés engedélyezése mobiladat-kapcsolaton. Ez nagy adatforgalommal járhat.",
          background: "Háttérben",
          backgroundInfo:
            "Kamerafeltöltés engedélyezése a háttérben. Ez jobban merítheti az akkumulátort. A háttérben csak képek töltődnek fel. Csak akkor működik, ha nem zárja be teljesen az alkalmazást.",
          lowBattery: "Alacsony töltöttség",
          lowBatteryInfo: "Disable camera upload when the battery is low.",
          compress: "Tömörítés",
          compressInfo:
            "Fotók tömörítése a tárhely kímélése érdekében. Ez ronthatja a fotók minőségét. JPG-tömörítés 80%-os minőségben.",
          permissionsError: "Hiányzó engedélyek",
          permissionsErrorInfo:
            "Kérjük, a rendszerbeállításokban engedélyezze, hogy az alkalmazás hozzáférjen a fotóihoz és videóihoz.",
          onlyDeltasAfterActivation: "Csak az új felvételek",
          onlyDeltasAfterActivationInfo:
            "Ha be van kapcsolva, csak a kamerafeltöltés bekapcsolása után készült fotók és videók töltődnek fel."
        },
        errors: {
          noPermissions: "A fotói megjelenítéséhez engedélyeznie kell a médiafájlok elérését.",
          noAlbumsSelected: "Kérjük, válasszon ki legalább egy albumot, amelyből fotókat szeretne feltölteni.",
          invalidCloudDirectory: "A kiválasztott felhőmappa érvénytelen. Kérjük, válasszon érvényes mappát."
        }
      }
    }
  },
  tabBar: {
    home: "Kezdőlap",
    drive: "Meghajtó",
    photos: "Fotók",
    notes: "Jegyzetek",
    chats: "Csevegések",
    settings: "Beállítások"
  },
  auth: {
    registrationSuccessful: "Sikeres regisztráció! Kérjük, nézze meg az e-mailjeit, és erősítse meg a fiókját.",
    prompts: {
      "2fa": {
        title: "Kéttényezős hitelesítés",
        placeholder: "Kód"
      },
      resendConfirmation: {
        title: "Megerősítés újraküldése",
        placeholder: "Emailcím",
        success: "A megerősítő e-mailt elküldtük a(z) {{email}} címre, ha az regisztrálva van."
      },
      forgotPassword: {
        title: "Elfelejtett jelszó",
        placeholder: "Emailcím",
        success: "Ha az emailcím regisztrálva van, emailben elküldjük a jelszó visszaállításának lépéseit."
      }
    },
    index: {
      signUp: "Ingyenes regisztráció",
      login: "Bejelentkezés",
      hero: {
        first: "Végponttól végpontig titkosítva",
        second: "Felhőplatform"
      }
    },
    login: {
      title: "Bejelentkezés",
      welcome: "Üdvözlünk újra!",
      loginUsingCreds: "Jelentkezzen be az adataival",
      forgotPassword: "Elfelejtette a jelszavát?",
      login: "Bejelentkezés",
      signUp: "Ingyenes regisztráció",
      next: "Tovább",
      submit: "Bejelentkezés",
      header: {
        cancel: "Mégsem"
      },
      errors: {
        emptyFields: "Kérjük, töltsön ki minden mezőt."
      },
      form: {
        email: {
          label: "Emailcím",
          placeholder: "Adja meg az emailcímét"
        },
        password: {
          label: "Jelszó",
          placeholder: "Adja meg a jelszavát"
        }
      }
    },
    register: {
      title: "Regisztráció",
      createAccount: "Fiók létrehozása",
      resendConfirmationEmail: "Megerősítő email újraküldése",
      next: "Tovább",
      header: {
        cancel: "Mégsem",
        title: "Regisztráció"
      },
      hero: {
        create: "Hozd létre ingyenes fiókodat",
        description: "Állítsa be belépési adatait, és kezdje el használni Orvex fiókját."
      },
      form: {
        email: {
          label: "Emailcím",
          placeholder: "Adja meg az emailcímét"
        },
        confirmEmail: {
          label: "Emailcím megerősítése",
          placeholder: "Erősítse meg az emailcímét"
        },
        password: {
          label: "Jelszó",
          placeholder: "Adja meg a jelszavát"
        },
        confirmPassword: {
          label: "Jelszó megerősítése",
          placeholder: "Erősítse meg a jelszavát"
        }
      },
      passwordStrength: {
        length: "Hossz",
        uppercase: "Nagybetűk",
        lowercase: "Kisbetűk",
        numbers: "Számok",
        specialCharacters: "Speciális karakterek",
        weak: "Gyenge",
        medium: "Közepes",
        strong: "Erős",
        best: "Kiváló"
      },
      errors: {
        emptyFields: "Kérjük, töltsön ki minden mezőt.",
        passwordsDoNotMatch: "A jelszavak nem egyeznek.",
        emailAddressesDoNotMatch: "Az e-mail-címek nem egyeznek.",
        weakPassword:
          "A jelszava túl gyenge. Kérjük, válasszon erősebb jelszót. Legyen legalább 10 karakter hosszú, és tartalmazzon kis- és nagybetűket, számokat és speciális karaktereket."
      }
    }
  },
  editPublicLink: {
    title: "Nyilvános link",
    cancel: "Mégsem",
    shareDialogTile: "Orvex nyilvános link",
    unsavedChanges: "Nem mentett módosítások",
    prompts: {
      keepPassword: "A kiszolgáló nem tudja elolvasni a link jelszavát. A megtartásához adja meg újra.",
      editPassword: {
        title: "Jelszó szerkesztése",
        placeholder: "Törléshez hagyja üresen"
      }
    },
    items: {
      enabled: "Bekapcsolva",
      password: "Jelszó",
      edit: "Szerkesztés",
      expiration: "Lejárat",
      expirationNever: "Soha",
      expiration1h: "1 óra",
      expiration6h: "6 óra",
      expiration12h: "12 óra",
      expiration1d: "1 nap",
      expiration3d: "3 nap",
      expiration7d: "7 nap",
      expiration14d: "14 nap",
      expiration30d: "30 nap",
      downloadButton: "Letöltési gomb",
      shareLink: "Link megosztása"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "Kapcsolatok",
      cancel: "Mégsem",
      done: "Kész",
      selectContact: "Kapcsolatok"
    },
    toolbar: {
      selected: "{{countOrName}} kijelölve"
    },
    list: {
      footer: "{{count}} kapcsolat",
      empty: "Még nincsenek kapcsolatok",
      emptySearch: "Nincs a keresésnek megfelelő kapcsolat",
      error: "Hiba történt a kapcsolatok betöltésekor, kérem, próbálja meg később"
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "Elemek kiválasztása",
      cancel: "Mégsem",
      done: "Kész",
      selectItem: "Elem kiválasztása",
      selectFile: "Fájl kiválasztása",
      selectDirectory: "Mappa kiválasztása",
      selectFiles: "Fájlok kiválasztása",
      selectDirectories: "Mappák kiválasztása",
      drive: "Meghajtó",
      selectRoot: "Válassza a felhőmeghajtót",
      selectParent: "Válassza a(z) {{parent}}-t"
    },
    toolbar: {
      selected: "{{countOrName}} kijelölve"
    },
    list: {
      footer: "{{count}} elem",
      empty: "Még nincs feltöltve semmi",
      emptySearch: "Nincs a keresésnek megfelelő elem",
      error: "Hiba történt a fájlok betöltésekor, kérem, próbálja meg később"
    },
    prompts: {
      createDirectory: {
        title: "Mappa létrehozása",
        placeholder: "Mappa neve",
        success: "{{name}} létrehozva"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "{{countOrName}} kijelölve",
    header: {
      selectPlaylists: "Listák kiválasztása",
      cancel: "Mégsem",
      done: "Kész",
      selectPlaylist: "Lista kiválasztása"
    },
    toolbar: {
      selected: "{{countOrName}} kijelölve"
    },
    list: {
      footer: "{{count}} lejátszási lista",
      empty: "Még nincsenek lejátszási listák",
      emptySearch: "Nincs a keresésnek megfelelő lejátszási lista",
      error: "Hiba történt a lejátszási listák betöltésekor, kérem, próbálja meg később"
    },
    item: {
      subTitle: "{{count}} zeneszám, frissítve: {{date}}"
    },
    prompts: {
      createPlaylist: {
        title: "Lejátszási lista létrehozása",
        placeholder: "Lejátszási lista neve"
      }
    }
  },
  shareIntent: {
    header: {
      title: "Mentés az Orvex-be",
      cancel: "Mégsem",
      upload: "Feltöltés"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "{{count}} zeneszám, frissítve: {{date}}",
      menu: {
        play: "Lejátszás",
        delete: "Törlés",
        addToQueue: "Hozzáadás a sorhoz",
        cancel: "Mégsem"
      }
    },
    list: {
      footer: "{{count}} lejátszási lista",
      empty: "Még nincsenek lejátszási listák",
      emptySearch: "Nincs a keresésnek megfelelő lejátszási lista",
      error: "Hiba történt a lejátszási listák betöltésekor, kérem, próbálja meg később"
    },
    playlist: {
      item: {
        menu: {
          play: "Lejátszás",
          addToPlaylist: "Hozzáadás lejátszási listához",
          addToQueue: "Hozzáadás a sorhoz",
          removeFromPlaylist: "Eltávolítás a lejátszási listáról",
          cancel: "Mégsem"
        }
      },
      list: {
        footer: "{{count}} zeneszám",
        empty: "Még nincsenek zeneszámok",
        emptySearch: "Nincs a keresésnek megfelelő zeneszám",
        error: "Hiba történt a zeneszámok betöltésekor, kérem, próbálja meg később"
      }
    },
    bottom: {
      clearQueue: "Sor kiürítése",
      position: "Pozíció",
      shuffle: "Keverés",
      previous: "Előző zeneszám",
      next: "Következő zeneszám",
      repeatOff: "Ismétlés: kikapcsolva",
      repeatTrack: "Ismétlés: zeneszám",
      repeatQueue: "Ismétlés: sor",
      unknownTitle: "Ismeretlen cím",
      unknownArtist: "Ismeretlen előadó",
      noTrackQueued: "Nincs zeneszám a sorban"
    },
    prompts: {
      createPlaylist: {
        title: "Lejátszási lista létrehozása",
        placeholder: "Lejátszási lista neve"
      },
      deletePlaylist: {
        title: "Lejátszási lista törlése",
        message: "Biztosan törölni szeretné ezt a lejátszási listát? Ez a művelet nem vonható vissza!"
      }
    },
    header: {
      title: "Lejátszási listák"
    }
  },
  transfers: {
    info: "{{ongoingTransfers}} elem átvitele {{speed}} sebességgel, {{remaining}} van hátra",
    infoNoTime: "{{ongoingTransfers}} elem átvitele {{speed}} sebességgel",
    noOngoingTransfers: "Nincs folyamatban lévő átvitel",
    notUploaded: "{{total}} fájlból {{missing}} feltöltése nem sikerült. {{reason}}",
    interrupted: "Az alkalmazás a feltöltés közben bezárult.",
    header: {
      title: "Átvitelek",
      back: "Vissza"
    },
    list: {
      empty: "Még nincsenek átvitelek",
      emptySearch: "Nincs a keresésnek megfelelő átvitel",
      error: "Hiba történt az átvitelek betöltésekor, kérem, próbálja meg később"
    },
    transfer: {
      resume: "Folytatás",
      pause: "Szüneteltetés",
      cancel: "Mégsem",
      cancelAll: "Összes megszakítása",
      stop: "Leállítás",
      stopAll: "Összes leállítása"
    }
  },
  textEditor: {
    unsavedChanges: "Nem mentett módosítások",
    savedBeside: "Ezt a fájlt időközben módosították vagy eltávolították. A szövegét {{name}} néven mentettük.",
    readOnly: "Csak olvasható",
    savedSuccess: "Sikeresen mentve",
    saved: "Mentve",
    header: {
      back: "Vissza"
    }
  },
  contacts: {
    menu: {
      remove: "Eltávolítás",
      block: "Letiltás",
      unblock: "Letiltás feloldása",
      cancel: "Mégsem",
      accept: "Elfogadás",
      decline: "Elutasítás"
    }
  },
  biometric: {
    appLockedFor: "Alkalmazás zárolva {{seconds}} másodpercre",
    authenticateUsingPin: "Hitelesítse magát PIN kóddal",
    authenticateUsingBiometrics: "Biometrikus hitelesítés",
    prompts: {
      pin: {
        title: "Adja meg a PIN kódját",
        placeholder: "PIN"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "Túl sok sikertelen próbálkozás. Kérjük, próbálja újra később.",
      incorrectPin: "Helytelen PIN. Kérjük, próbálja újra."
    }
  },
  offlineListHeader: {
    title: "Offline mód"
  },
  formatBytes: {
    b: "Bájtok",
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
 * The satisfies clause that closes the object checks it without changing its type to Catalogue, so
 * hu keeps the type inferred from its own literal. A key that Catalogue requires but is absent
 * here, or a misspelt key that Catalogue does not know, stops compilation instead of surfacing as
 * a blank label at run time. The check covers keys and value types, not wording: a mistyped
 * placeholder inside a string still compiles. Add or rename a key together with the English
 * locale, since the type comes from there.
 */
export default hu
