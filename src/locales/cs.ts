/*
 * Holds the Czech texts of the app as one constant tree of nested groups, with no logic of its
 * own. The type from ./en is imported only for checking and leaves nothing behind at run time. On
 * first use, catalogues.ts requires this module, while the web form fetches it as a script of its
 * own; both then hand out the default export. The path of group names leading to a text is its
 * key, so names stay as they are in English and only the texts are translated.
 */
import type { Catalogue } from "./en"

/**
 * Names in double braces are filled in later and must not be translated. Their order is free:
 * transfers.info has ongoingTransfers, speed, remaining, which the catalogue test sorts before
 * comparing. Czech nouns change with the number, so forms like "Položky: {{count}}" put it after a
 * colon and read well for 1, 3 and 7. "Orvexu" is an inflected form that still contains the name
 * the test looks for. Limits written as digits, such as 4 and 128 for the PIN or 3 MiB for the
 * avatar, have no placeholder and must be edited by hand when the limit changes.
 */
const cs = {
  copiedToClipboard: "Zkopírováno do schránky",
  loading: "Načítání",
  localAuthentication: {
    cancelLabel: "Zrušit",
    promptMessage: "Pro pokračování se ověřte"
  },
  errors: {
    title: "Chyba",
    cannotOpenURL: "Adresu URL nelze otevřít.",
    passwordProtected: "Tento dokument je chráněn heslem.",
    screenFailed: "Tuto obrazovku se nepodařilo zobrazit.",
    tryAgain: "Zkusit znovu",
    youAreOffline: "Jste offline. Zkontrolujte připojení k internetu.",
    notEnoughDiskSpace: "V zařízení není dost volného místa.",
    filesNotDownloaded: "Soubory, které se nepodařilo stáhnout ({{missing}} z {{total}}):",
    sharingNotAvailable: "Toto zařízení sdílení nepodporuje.",
    nameTaken: "Položka s tímto názvem už existuje.",
    invalidName: "Tento název není povolen.",
    tooLarge: "Obsah je příliš velký.",
    wrongCredentials: "Nesprávná e-mailová adresa nebo heslo.",
    wrongPassword: "Nesprávné heslo.",
    wrongCode: "Nesprávný kód.",
    emailNotConfirmed: "Nejprve prosím potvrďte svou e-mailovou adresu.",
    emailTaken: "Tato e-mailová adresa je už zaregistrovaná.",
    userNotFound: "Žádný uživatel s touto e-mailovou adresou neexistuje.",
    openInAnotherTab: "Orvex je otevřený na jiné kartě. Chcete-li pokračovat zde, zavřete ji.",
    cannotStart: "Orvex nelze v tomto prohlížeči spustit.",
    fileChanged: "Tento soubor byl mezitím změněn nebo odstraněn. Otevřete ho znovu z jeho složky.",
    itemNoLongerExists: "Tato položka už neexistuje.",
    publicLinkNoLongerExists: "Tento veřejný odkaz už neexistuje.",
    playlistNoLongerExists: "Tento playlist už neexistuje.",
    trackCannotBePlayed: "Tuto skladbu nelze přehrát."
  },
  alertPrompt: {
    defaults: {
      title: "Nadpis",
      okText: "OK",
      cancelText: "Zrušit"
    },
    leaveWithoutSaving: "Chcete odejít bez uložení změn?",
    exportMasterKeys: {
      title: "Exportovat hlavní klíče",
      message:
        "Ještě jste neexportovali své hlavní klíče. Důrazně doporučujeme je teď exportovat a uložit na bezpečné místo.",
      okText: "Exportovat",
      cancelText: "Později"
    },
    storageUsageOverLimit: {
      title: "Překročený limit úložiště",
      message:
        "Překročili jste limit úložiště. Uvolněte místo nebo přejděte na vyšší tarif, abyste předešli nechtěnému smazání dat.",
      okText: "Navýšit tarif",
      cancelText: "Později"
    },
    exportMasterKeys2: {
      title: "Exportovat hlavní klíče",
      message:
        "Důrazně doporučujeme exportovat hlavní klíče a uložit je na bezpečné místo. Pokud zapomenete heslo, bez hlavních klíčů se ke svým datům nedostanete.",
      okText: "Exportovat",
      cancelText: "Zrušit"
    }
  },
  inputPrompt: {
    defaults: {
      title: "Nadpis",
      okText: "OK",
      cancelText: "Zrušit"
    }
  },
  drive: {
    itemSharedWith: "Položka {{name}} byla sdílena s uživatelem {{email}}",
    itemShared: "Položka {{name}} byla sdílena",
    header: {
      title: {
        drive: "Disk",
        selected: "Vybráno: {{count}}",
        recents: "Nedávné",
        favorites: "Oblíbené",
        sharedIn: "Sdíleno s vámi",
        sharedOut: "Sdíleno s jinými",
        offline: "Dostupné offline",
        links: "Veřejné odkazy",
        trash: "Koš"
      },
      rightView: {
        selectAll: "Vybrat vše",
        deselectAll: "Zrušit celý výběr",
        actionSheet: {
          cancel: "Zrušit",
          noMediaPermissions: "Pro nahrávání fotek a videí musíte povolit přístup k médiím.",
          itemsUploaded: "Nahrané položky: {{count}}",
          directoryNamePlaceholder: "Název složky",
          textFileNamePlaceholder: "Název textového souboru",
          upload: {
            files: "Nahrát soubory",
            directory: "Nahrát složku",
            media: "Nahrát fotky a videa",
            uploaded: "Položka {{name}} byla nahrána",
            emptyDirectory: "Vybraná složka je prázdná."
          },
          create: {
            textFile: "Vytvořit textový soubor",
            directory: "Vytvořit složku",
            photo: "Vyfotit",
            alreadyExists: "{{name}} již existuje",
            created: "Položka {{name}} byla vytvořena"
          }
        },
        dropdown: {
          transfers: "Přenosy",
          listMode: "Zobrazit jako seznam",
          gridMode: "Zobrazit jako mřížku",
          bulkActions: "Hromadné akce",
          sortBy: {
            sortBy: "Seřadit podle",
            ascending: "Vzestupně",
            descending: "Sestupně",
            name: {
              title: "Název",
              ascendingTitle: "Od A do Z",
              descendingTitle: "Od Z do A"
            },
            uploadDate: {
              title: "Datum nahrání",
              ascendingTitle: "Od nejstarších",
              descendingTitle: "Od nejnovějších"
            },
            lastModified: {
              title: "Poslední změna",
              ascendingTitle: "Od nejstarších",
              descendingTitle: "Od nejnovějších"
            },
            type: {
              title: "Typ",
              ascendingTitle: "Vzestupně",
              descendingTitle: "Sestupně"
            },
            size: {
              title: "Velikost",
              ascendingTitle: "Od nejmenších",
              descendingTitle: "Od největších"
            }
          }
        }
      }
    },
    list: {
      footer: "Položky: {{count}}",
      empty: "Žádné položky",
      emptySearch: "Hledání neodpovídají žádné položky",
      error: "Při načítání disku došlo k chybě, zkuste to prosím později",
      item: {
        menu: {
          select: "Vybrat",
          deselect: "Zrušit výběr",
          download: "Stáhnout",
          publicLink: "Veřejný odkaz",
          share: "Sdílet",
          export: "Exportovat",
          favorite: "Přidat do oblíbených",
          unfavorite: "Odebrat z oblíbených",
          favorited: "V oblíbených",
          selectAll: "Vybrat vše",
          deselectAll: "Zrušit celý výběr",
          info: "Informace",
          rename: "Přejmenovat",
          move: "Přesunout",
          copyId: "Kopírovat ID",
          delete: "Smazat",
          trash: "Přesunout do koše",
          restore: "Obnovit",
          preview: "Náhled",
          deletePermanently: "Trvale smazat",
          open: "Otevřít",
          color: "Barva",
          copyPath: "Kopírovat cestu",
          makeAvailableOffline: "Zpřístupnit offline",
          removeOffline: "Odebrat offline soubor",
          downloadFolder: "Stáhnout složku",
          saveToGallery: "Uložit do galerie",
          copy: "Kopírovat",
          id: "ID",
          path: "Cesta",
          location: "Umístění",
          versionHistory: "Historie verzí",
          properties: "Vlastnosti",
          clipboard: "Schránka",
          withUser: "S uživatelem",
          removeSharedIn: "Odebrat",
          removeSharedOut: "Ukončit sdílení",
          disablePublicLink: "Zrušit odkaz",
          availableOffline: "Dostupné offline",
          share_one: "Sdílet položku",
          share_other: "Sdílet {{count}} položek",
          favorite_one: "Přidat položku do oblíbených",
          favorite_other: "Přidat {{count}} položek do oblíbených",
          move_one: "Přesunout položku",
          move_other: "Přesunout {{count}} položek",
          trash_one: "Přesunout položku do koše",
          trash_other: "Přesunout {{count}} položek do koše"
        }
      }
    },
    search: {
      list: {
        footer: "Položky: {{count}}",
        empty: "Žádné položky",
        emptySearch: "Hledání neodpovídají žádné položky",
        error: "Při načítání výsledků hledání došlo k chybě, zkuste to prosím později"
      }
    },
    prompts: {
      renameItem: {
        title: "Přejmenovat",
        placeholder: "Nový název"
      },
      trashItem: {
        title: "Přesunout do koše",
        message: "Opravdu chcete tuto položku přesunout do koše? Později ji můžete obnovit."
      },
      removeSharedInItem: {
        title: "Odebrat",
        message:
          "Opravdu chcete tuto položku odebrat z položek sdílených s vámi? Už ji neuvidíte a nebudete k ní mít přístup."
      },
      removeSharedOutItem: {
        title: "Ukončit sdílení",
        message: "Opravdu chcete ukončit sdílení této položky? Uživatel k ní už nebude mít přístup."
      },
      deletePermanently: {
        title: "Trvale smazat",
        message: "Opravdu chcete tuto položku trvale smazat? Tuto akci nelze vrátit zpět!"
      },
      trashItems: {
        title: "Přesunout do koše",
        message: "Opravdu chcete vybrané položky ({{count}}) přesunout do koše? Později je můžete obnovit."
      },
      deleteItemsPermanently: {
        title: "Trvale smazat",
        message: "Opravdu chcete vybrané položky ({{count}}) trvale smazat? Tuto akci nelze vrátit zpět!"
      },
      removeSharedInItems: {
        title: "Odebrat",
        message:
          "Opravdu chcete vybrané položky ({{count}}) odebrat z položek sdílených s vámi? Už je neuvidíte a nebudete k nim mít přístup."
      },
      removeSharedOutItems: {
        title: "Ukončit sdílení",
        message: "Opravdu chcete ukončit sdílení vybraných položek ({{count}})? Uživatelé k nim už nebudou mít přístup."
      },
      disablePublicLink: {
        title: "Zrušit veřejný odkaz",
        message: "Opravdu chcete zrušit tento veřejný odkaz? Jeho adresa už nikdy nebude fungovat."
      },
      disablePublicLinks: {
        title: "Zrušit veřejné odkazy",
        message: "Opravdu chcete zrušit veřejné odkazy vybraných položek ({{count}})? Odkazy přestanou fungovat."
      },
      removeOfflineFiles: {
        title: "Odebrat offline soubory",
        message:
          "Opravdu chcete z tohoto zařízení odebrat vybrané offline soubory ({{count}})? Už nebudou dostupné offline."
      }
    }
  },
  gallery: {
    noPreviewAvailable: "Náhled není k dispozici"
  },
  nwui: {
    search: {
      placeholder: "Hledat...",
      cancel: "Zrušit"
    }
  },
  sheets: {
    itemInfo: {
      name: "Název",
      size: "Velikost",
      type: "Typ",
      location: "Umístění",
      modified: "Změněno",
      uploaded: "Nahráno",
      directories: "Složky",
      files: "Soubory",
      notAvailable: "Není k dispozici",
      creation: "Vytvořeno",
      directory: "Složka"
    },
    colorPicker: {
      select: "Vybrat",
      cancel: "Zrušit"
    }
  },
  fileVersionHistory: {
    header: {
      title: "Historie verzí"
    },
    list: {
      empty: "Zatím žádné verze",
      emptySearch: "Hledání neodpovídají žádné verze",
      error: "Při načítání verzí souboru došlo k chybě, zkuste to prosím později",
      item: {
        current: "Aktuální",
        delete: "Smazat",
        restore: "Obnovit"
      }
    },
    alerts: {
      delete: {
        title: "Smazat verzi",
        message: "Opravdu chcete tuto verzi smazat? Tuto akci nelze vrátit zpět!",
        confirm: "Smazat",
        cancel: "Zrušit"
      },
      restore: {
        title: "Obnovit verzi",
        message: "Opravdu chcete tuto verzi obnovit? Aktuální soubor se tím přepíše.",
        confirm: "Obnovit",
        cancel: "Zrušit"
      }
    }
  },
  home: {
    title: "Domů",
    container: {
      recents: {
        title: "Nedávné"
      },
      favorites: {
        title: "Oblíbené"
      },
      sharedIn: {
        title: "Sdíleno s vámi"
      },
      sharedOut: {
        title: "Sdíleno s jinými"
      },
      offline: {
        title: "Dostupné offline"
      },
      links: {
        title: "Veřejné odkazy"
      },
      trash: {
        title: "Koš"
      }
    },
    listEmpty: {
      recents: "Zatím žádné nedávné položky",
      favorites: "Zatím žádné oblíbené položky",
      sharedIn: "Zatím žádné sdílené položky",
      sharedOut: "Zatím žádné sdílené položky",
      offline: "Zatím žádné offline položky",
      links: "Zatím žádné veřejné odkazy",
      trash: "Koš je prázdný"
    }
  },
  chats: {
    chat: "Chat",
    chats: "Chatů",
    typing: "Právě píše {{users}}...",
    messages: {
      goToNewest: "Přejít na nejnovější zprávu",
      notSent: "Neodesláno",
      new: "Nové",
      everyone: "Všichni",
      unknown: "Neznámý",
      edited: "(upraveno)",
      encryptedTitle: "Koncově šifrovaný chat",
      encryptedText: "Orvex standardně chrání každý chat koncovým šifrováním s nulovou znalostí.",
      undecryptable: "Zprávu nelze dešifrovat.",
      menu: {
        copyText: "Kopírovat text",
        copyId: "Kopírovat ID",
        reply: "Odpovědět",
        edit: "Upravit",
        delete: "Smazat",
        disableEmbeds: "Vypnout náhled odkazů",
        cancel: "Zrušit"
      },
      time: {
        now: "Teď",
        todayAt: "Dnes v {{date}}",
        yesterdayAt: "Včera v {{date}}",
        secondAgo: "Před {{seconds}} sekundou",
        secondsAgo: "Před {{seconds}} sekundami",
        minuteAgo: "Před {{minutes}} minutou",
        minutesAgo: "Před {{minutes}} minutami",
        hourAgo: "Před {{hours}} hodinou",
        hoursAgo: "Před {{hours}} hodinami"
      }
    },
    menu: {
      leave: "Opustit",
      delete: "Smazat",
      rename: "Přejmenovat",
      mute: "Ztlumit",
      unmute: "Zrušit ztlumení",
      archive: "Archivovat",
      unarchive: "Obnovit z archivu",
      pin: "Připnout",
      unpin: "Odepnout",
      favorite: "Přidat do oblíbených",
      unfavorite: "Odebrat z oblíbených",
      markAsRead: "Označit jako přečtené",
      participants: "Účastníci",
      muted: "Ztlumeno"
    },
    prompts: {
      deleteMessage: {
        title: "Smazat zprávu",
        message: "Opravdu chcete tuto zprávu smazat? Tuto akci nelze vrátit zpět!"
      },
      disableEmbeds: {
        title: "Vypnout náhled odkazů",
        message: "Opravdu chcete u této zprávy vypnout náhled odkazů? Veškerý vložený obsah se z ní odebere."
      },
      leaveChat: {
        title: "Opustit chat",
        message: "Opravdu chcete tento chat opustit? Už neuvidíte jeho zprávy ani do něj nebudete moci psát."
      },
      deleteChat: {
        title: "Smazat chat",
        message:
          "Opravdu chcete tento chat smazat? Chat zmizí ze seznamu a už neuvidíte jeho zprávy ani do něj nebudete moci psát."
      },
      leaveChats: {
        title: "Opustit chaty",
        message:
          "Opravdu chcete opustit vybrané chaty ({{count}})? Už neuvidíte jejich zprávy ani do nich nebudete moci psát."
      },
      deleteChats: {
        title: "Smazat chaty",
        message:
          "Opravdu chcete smazat vybrané chaty ({{count}})? Chaty zmizí ze seznamu a už neuvidíte jejich zprávy ani do nich nebudete moci psát."
      },
      noLongerMember: "Už nejste členem tohoto chatu. Tento text nebyl odeslán:",
      renameChat: {
        title: "Přejmenovat chat",
        placeholder: "Nový název"
      }
    },
    participants: {
      participants: "Účastníci",
      participant: "Účastník",
      menu: {
        remove: "Odebrat"
      },
      prompts: {
        remove: {
          title: "Odebrat účastníka",
          message:
            "Opravdu chcete tohoto účastníka odebrat? Už neuvidí zprávy v tomto chatu ani do něj nebude moci psát.",
          success: "Účastník {{name}} byl odebrán"
        }
      }
    },
    list: {
      empty: "Žádné chaty",
      emptySearch: "Hledání neodpovídají žádné chaty",
      error: "Při načítání chatů došlo k chybě, zkuste to prosím později"
    },
    input: {
      placeholder: "Napište zprávu",
      send: "Odeslat",
      suggestions: {
        emojis: {
          matching: "Emoji odpovídající výrazu {{query}}"
        },
        mention: {
          matching: "Uživatelé odpovídající výrazu {{query}}"
        },
        replyTo: {
          replyingTo: "Odpověď uživateli {{name}}"
        }
      },
      attachment: {
        continues: "Trvá to déle. Soubory se do zprávy přidají, jakmile budou připravené.",
        options: {
          addMedia: "Přidat fotky a videa",
          addPhotos: "Vyfotit",
          addFiles: "Přidat soubory",
          addDriveItems: "Přidat položky z disku",
          cancel: "Zrušit"
        }
      }
    },
    header: {
      newMessages: "Nové zprávy: {{count}}",
      search: "Hledat v chatech...",
      title: "Chaty"
    },
    item: {
      draft: "Koncept",
      you: "Vy",
      noMessages: "Zatím žádné zprávy"
    }
  },
  notes: {
    title: "Poznámky",
    list: {
      footer: "Položky: {{count}}",
      unsaved: "Zatím neuloženo",
      keptAsNew: "{{name}} už není k dispozici. Váš text byl uložen jako nová poznámka.",
      empty: "Zatím žádné poznámky",
      emptySearch: "Hledání neodpovídají žádné poznámky",
      error: "Při načítání poznámek došlo k chybě, zkuste to prosím později"
    },
    menu: {
      history: "Historie",
      participants: "Účastníci",
      type: "Typ",
      pin: "Připnout",
      unpin: "Odepnout",
      favorite: "Přidat do oblíbených",
      unfavorite: "Odebrat z oblíbených",
      tags: "Štítky",
      duplicate: "Duplikovat",
      export: "Exportovat",
      clipboard: "Schránka",
      copyId: "Kopírovat ID",
      archive: "Archivovat",
      trash: "Přesunout do koše",
      restore: "Obnovit",
      delete: "Smazat",
      pinned: "Připnuto",
      favorited: "V oblíbených",
      leave: "Opustit",
      preview: "Náhled",
      rename: "Přejmenovat",
      select: "Vybrat",
      deselect: "Zrušit výběr",
      types: {
        text: "Text",
        checklist: "Kontrolní seznam",
        rich: "Formátovaný text",
        md: "Markdown",
        code: "Kód"
      }
    },
    participants: {
      title: "Účastníci",
      menu: {
        remove: "Odebrat",
        permissionsWrite: "Oprávnění k úpravám"
      },
      list: {
        footer: "Účastníci: {{count}}",
        empty: "Zatím žádní účastníci",
        emptySearch: "Hledání neodpovídají žádní účastníci",
        error: "Při načítání účastníků došlo k chybě, zkuste to prosím později"
      }
    },
    tags: {
      names: {
        all: "Všechny",
        favorited: "Oblíbené",
        archived: "Archivované",
        pinned: "Připnuté",
        shared: "Sdílené",
        trash: "Koš"
      },
      menu: {
        rename: "Přejmenovat",
        delete: "Smazat",
        favorited: "V oblíbených"
      }
    },
    history: {
      title: "Historie",
      noPreview: "Náhled není k dispozici",
      restore: "Obnovit",
      list: {
        footer: "Položky: {{count}}",
        empty: "Historie není k dispozici",
        emptySearch: "Hledání neodpovídají žádné záznamy",
        error: "Při načítání historie došlo k chybě, zkuste to prosím později"
      },
      prompts: {
        restore: {
          title: "Obnovit poznámku",
          message: "Opravdu chcete tuto verzi poznámky obnovit? Aktuální poznámka se tím přepíše."
        }
      }
    },
    prompts: {
      createNote: {
        title: "Vytvořit poznámku",
        placeholder: "Název poznámky"
      },
      trashNote: {
        title: "Přesunout do koše",
        message: "Opravdu chcete tuto poznámku přesunout do koše? Později ji můžete obnovit."
      },
      trashNotes: {
        title: "Přesunout do koše",
        message: "Opravdu chcete vybrané poznámky ({{count}}) přesunout do koše? Později je můžete obnovit."
      },
      renameNote: {
        title: "Přejmenovat poznámku",
        placeholder: "Nový název"
      },
      deleteNote: {
        title: "Smazat poznámku",
        message: "Opravdu chcete tuto poznámku trvale smazat? Tuto akci nelze vrátit zpět!"
      },
      deleteNotes: {
        title: "Smazat poznámky",
        message: "Opravdu chcete vybrané poznámky ({{count}}) trvale smazat? Tuto akci nelze vrátit zpět!"
      },
      leaveNote: {
        title: "Opustit poznámku",
        message: "Opravdu chcete tuto poznámku opustit? Už ji neuvidíte ani ji nebudete moci upravovat."
      },
      leaveNotes: {
        title: "Opustit poznámky",
        message: "Opravdu chcete opustit vybrané poznámky ({{count}})? Už je neuvidíte ani je nebudete moci upravovat."
      },
      removeParticipant: {
        title: "Odebrat účastníka",
        message: "Opravdu chcete tohoto účastníka odebrat? Už tuto poznámku neuvidí ani ji nebude moci upravovat."
      },
      removeParticipants: {
        title: "Odebrat účastníky",
        message:
          "Opravdu chcete odebrat vybrané účastníky ({{count}})? Už tyto poznámky neuvidí ani je nebudou moci upravovat."
      },
      createTag: {
        title: "Vytvořit štítek",
        placeholder: "Název štítku"
      },
      deleteTag: {
        title: "Smazat štítek",
        message: "Opravdu chcete tento štítek smazat? Tuto akci nelze vrátit zpět!"
      },
      deleteTags: {
        title: "Smazat štítky",
        message: "Opravdu chcete smazat vybrané štítky ({{count}})? Tuto akci nelze vrátit zpět!"
      },
      renameTag: {
        title: "Přejmenovat štítek",
        placeholder: "Nový název štítku"
      }
    },
    header: {
      title: "Poznámky",
      selected: "Vybráno: {{count}}",
      menu: {
        settings: "Nastavení"
      },
      dropdown: {
        types: {
          markdown: "Markdown",
          checklist: "Kontrolní seznam",
          text: "Text",
          rich: "Formátovaný text",
          code: "Kód"
        },
        items: {
          selectAll: "Vybrat vše",
          deselectAll: "Zrušit celý výběr"
        }
      }
    },
    content: {
      tools: {
        bold: "Tučné",
        italic: "Kurzíva",
        underline: "Podtržené",
        strike: "Přeškrtnuté",
        heading: "Nadpis",
        bulletList: "Seznam s odrážkami",
        orderedList: "Číslovaný seznam",
        quote: "Citace",
        code: "Kód",
        link: "Odkaz",
        undo: "Vrátit zpět",
        redo: "Znovu"
      },
      placeholders: {
        text: "Sem napište text...",
        code: "Sem napište kód..."
      }
    }
  },
  listEmpty: {
    error: "Došlo k chybě, zkuste to prosím později",
    empty: "Nic tu není",
    emptySearch: "Hledání nic neodpovídá"
  },
  settings: {
    advanced: {
      title: "Pokročilé",
      prompts: {
        clearCache: {
          title: "Vymazat mezipaměť",
          message:
            "Vymazáním mezipaměti odstraníte dočasné soubory. Může to přerušit probíhající nahrávání nebo stahování. Opravdu chcete pokračovat?"
        },
        clearThumbnails: {
          title: "Vymazat miniatury",
          message: "Po vymazání miniatur aplikace znovu stáhne každou zobrazenou miniaturu. Opravdu chcete pokračovat?"
        },
        clearTrackPlayer: {
          title: "Vymazat data přehrávače",
          message:
            "Vymazáním mezipaměti přehrávače odstraníte uložené skladby a obrázky. Načítání pak může trvat déle. Opravdu chcete pokračovat?"
        },
        clearOfflineFiles: {
          title: "Vymazat offline soubory",
          message:
            "Z tohoto zařízení se odstraní místní kopie všech souborů dostupných offline. Opravdu chcete pokračovat?"
        }
      },
      items: {
        clearCache: "Vymazat mezipaměť",
        clearThumbnails: "Vymazat miniatury",
        clearTrackPlayer: "Vymazat data přehrávače",
        clearOfflineFiles: "Vymazat offline soubory",
        fileProviderCache: "Mezipaměť poskytovatele souborů",
        documentsProviderCache: "Mezipaměť poskytovatele dokumentů",
        documentsProviderCacheInfo:
          "Mezipaměť poskytovatele dokumentů zrychluje přístup k souborům, když Orvex používáte v jiných aplikacích.",
        fileProviderCacheInfo:
          "Mezipaměť poskytovatele souborů zrychluje přístup k souborům, když Orvex používáte v jiných aplikacích."
      }
    },
    contacts: {
      title: "Kontakty",
      tabs: {
        all: "Všechny",
        online: "Online",
        offline: "Offline",
        blocked: "Blokované",
        requests: "Žádosti",
        pending: "Odeslané"
      },
      listEmpty: {
        all: {
          error: "Při načítání kontaktů došlo k chybě, zkuste to prosím později",
          empty: "Žádné kontakty",
          emptySearch: "Hledání neodpovídají žádné kontakty"
        },
        online: {
          error: "Při načítání kontaktů došlo k chybě, zkuste to prosím později",
          empty: "Žádné kontakty online",
          emptySearch: "Hledání neodpovídají žádné kontakty online"
        },
        offline: {
          error: "Při načítání kontaktů došlo k chybě, zkuste to prosím později",
          empty: "Žádné kontakty offline",
          emptySearch: "Hledání neodpovídají žádné kontakty offline"
        },
        blocked: {
          error: "Při načítání kontaktů došlo k chybě, zkuste to prosím později",
          empty: "Žádné blokované kontakty",
          emptySearch: "Hledání neodpovídají žádné blokované kontakty"
        },
        requests: {
          error: "Při načítání žádostí o kontakt došlo k chybě, zkuste to prosím později",
          empty: "Žádné žádosti o kontakt",
          emptySearch: "Hledání neodpovídají žádné žádosti o kontakt"
        },
        pending: {
          error: "Při načítání žádostí o kontakt došlo k chybě, zkuste to prosím později",
          empty: "Žádné žádosti o kontakt",
          emptySearch: "Hledání neodpovídají žádné žádosti o kontakt"
        }
      },
      prompts: {
        removeContact: {
          title: "Odebrat kontakt",
          message: "Opravdu chcete tento kontakt odebrat?",
          success: "Kontakt {{email}} byl odebrán"
        },
        removeContacts: {
          title: "Odebrat kontakty",
          message: "Opravdu chcete odebrat vybrané kontakty ({{count}})?",
          success: "Odebrané kontakty: {{count}}"
        },
        blockContact: {
          title: "Blokovat kontakt",
          message: "Opravdu chcete tento kontakt zablokovat?",
          success: "Kontakt {{email}} byl zablokován"
        },
        blockContacts: {
          title: "Blokovat kontakty",
          message: "Opravdu chcete zablokovat vybrané kontakty ({{count}})?",
          success: "Zablokované kontakty: {{count}}"
        },
        unblockContact: {
          title: "Odblokovat kontakt",
          message: "Opravdu chcete tento kontakt odblokovat?",
          success: "Kontakt {{email}} byl odblokován"
        },
        unblockContacts: {
          title: "Odblokovat kontakty",
          message: "Opravdu chcete odblokovat vybrané kontakty ({{count}})?",
          success: "Odblokované kontakty: {{count}}"
        },
        sendRequest: {
          title: "Odeslat žádost o kontakt",
          placeholder: "E-mailová adresa účtu Orvex",
          success: "Žádost o kontakt byla odeslána na {{email}}"
        }
      }
    },
    events: {
      title: "Události",
      event: "Událost",
      events: "Události",
      listEmpty: {
        error: "Při načítání událostí došlo k chybě, zkuste to prosím později",
        empty: "Žádné události",
        emptySearch: "Hledání neodpovídají žádné události"
      },
      eventInfo: {
        "2faDisabled": "Dvoufázové ověření vypnuto",
        "2faEnabled": "Dvoufázové ověření zapnuto",
        deleteFilePermanently: "Soubor {{name}} byl trvale smazán",
        deleteAll: "Všechny složky a soubory byly trvale smazány",
        codeRedeemed: 'Kód "{{code}}" byl uplatněn',
        baseFolderCreated: "Základní složka byla vytvořena",
        deleteFolderPermanently: "Složka {{name}} byla trvale smazána",
        deleteUnfinished: "Nedokončená nahrávání byla smazána",
        login: "Přihlášení",
        deleteVersioned: "Všechny starší verze souborů byly smazány",
        emailChangeAttempt: "Pokus o změnu e-mailu",
        emailChanged: "E-mail byl změněn",
        passwordChanged: "Heslo bylo změněno",
        failedLogin: "Neúspěšný pokus o přihlášení",
        fileLinkEdited: "Veřejný odkaz na soubor {{name}} byl upraven",
        fileMetadataChanged: "Metadata souboru {{name}} byla změněna",
        fileMoved: "Soubor {{name}} byl přesunut",
        fileRenamed: "Soubor {{oldName}} byl přejmenován na {{newName}}",
        fileShared: "Soubor {{name}} byl sdílen s uživatelem {{email}}",
        fileUploaded: "Soubor {{name}} byl nahrán",
        fileRestored: "Soubor {{name}} byl obnoven",
        fileRm: "Soubor {{name}} byl smazán",
        fileTrash: "Soubor {{name}} byl přesunut do koše",
        fileVersioned: "Byla uložena nová verze souboru {{name}}",
        folderColorChanged: "Barva složky {{name}} byla změněna",
        folderLinkEdited: "Veřejný odkaz na složku byl upraven",
        folderMetadataChanged: "Metadata složky {{name}} byla změněna",
        folderMoved: "Složka {{name}} byla přesunuta",
        folderRenamed: "Složka {{oldName}} byla přejmenována na {{newName}}",
        folderShared: "Složka {{name}} byla sdílena s uživatelem {{email}}",
        folderRestored: "Složka {{name}} byla obnovena",
        folderTrash: "Složka {{name}} byla přesunuta do koše",
        itemFavorited: "Položka {{name}} byla přidána do oblíbených",
        itemUnfavorited: "Položka {{name}} byla odebrána z oblíbených",
        removedSharedInItems: "Položky sdílené uživatelem {{email}} byly odebrány",
        removedSharedOutItems: "Sdílení položek s uživatelem {{email}} bylo ukončeno",
        requestAccountDeletion: "Žádost o smazání účtu",
        subFolderCreated: "Složka {{name}} byla vytvořena",
        trashEmptied: "Koš byl vysypán",
        versionedFileRestored: "Starší verze souboru {{name}} byla obnovena"
      }
    },
    biometric: {
      title: "Zabezpečení",
      lockAppAfter: {
        never: "Nikdy",
        immediately: "Okamžitě",
        oneMinute: "Po 1 minutě",
        fiveMinutes: "Po 5 minutách",
        tenMinutes: "Po 10 minutách",
        fifteenMinutes: "Po 15 minutách",
        thirtyMinutes: "Po 30 minutách",
        oneHour: "Po 1 hodině",
        minutes: "Po {{minutes}} min"
      },
      items: {
        biometricAuth: "Biometrické ověření",
        lockAppAfter: "Zamknout aplikaci",
        pinOnly: "Jen PIN"
      },
      prompts: {
        enable: {
          title: "Nastavit záložní PIN",
          placeholder: "Záložní PIN"
        },
        enableConfirm: {
          title: "Potvrdit záložní PIN",
          placeholder: "Potvrďte PIN"
        },
        disable: {
          title: "Vypnout biometrické ověření",
          message: "Opravdu chcete biometrické ověření vypnout?"
        },
        fileProvider: {
          title: "Poskytovatel souborů je zapnutý",
          message:
            "Zapnutím biometrického ověření vypnete poskytovatele souborů. V jiných aplikacích se pak přes poskytovatele souborů Orvex ke svým souborům nedostanete. Chcete pokračovat?"
        },
        documentsProvider: {
          title: "Poskytovatel dokumentů je zapnutý",
          message:
            "Zapnutím biometrického ověření vypnete poskytovatele dokumentů. V jiných aplikacích se pak přes poskytovatele dokumentů Orvex ke svým souborům nedostanete. Chcete pokračovat?"
        }
      },
      errors: {
        pinTooShort: "Záložní PIN musí mít alespoň 4 číslice.",
        pinTooLong: "Záložní PIN nesmí mít více než 128 číslic.",
        pinNotMatching: "Zadané záložní PINy se neshodují.",
        biometricAuthNotAvailable:
          "Toto zařízení biometrické ověření nepodporuje. Zapněte ověření jen pomocí PINu nebo použijte zařízení, které biometrické ověření podporuje."
      }
    },
    security: {
      title: "Zabezpečení",
      items: {
        changePassword: "Změnit heslo",
        "2fa": "Dvoufázové ověření",
        biometricAuth: "Biometrické ověření",
        exportMasterKeys: "Exportovat hlavní klíče"
      },
      prompts: {
        changePassword1: {
          title: "Změnit heslo",
          message: "Po změně hesla budete odhlášeni a budete se muset znovu přihlásit novým heslem."
        },
        currentPassword: {
          title: "Vaše současné heslo",
          placeholder: "Současné heslo"
        },
        newPassword: {
          title: "Vaše nové heslo",
          placeholder: "Nové heslo"
        },
        confirmNewPassword: {
          title: "Potvrďte nové heslo",
          placeholder: "Potvrďte heslo"
        }
      },
      errors: {
        passwordsDoNotMatch: "Nová hesla se neshodují.",
        unknownOutcome:
          "Připojení se přerušilo a vaše heslo mohlo být změněno. Pokud budete vyzváni k novému přihlášení, použijte nové heslo.",
        weak: "Vaše nové heslo je příliš slabé. Zvolte prosím silnější heslo. Musí mít alespoň 10 znaků a obsahovat velká i malá písmena, číslice a speciální znaky."
      }
    },
    twoFactorAuth: {
      title: "Zabezpečení",
      copyKey: "Kopírovat klíč",
      copied: "Klíč zkopírován do schránky",
      recoveryKeysMissing:
        "Záchranné klíče nedorazily. Chcete-li získat nové, vypněte dvoufázové ověření a znovu ho zapněte.",
      items: {
        "2fa": "Dvoufázové ověření"
      },
      prompts: {
        enable: {
          title: "Zadejte kód",
          placeholder: "Kód"
        }
      }
    },
    account: {
      title: "Účet",
      items: {
        changeAvatar: "Změnit avatar",
        emailAddress: "E-mailová adresa",
        personalInformation: "Osobní údaje",
        nickname: "Přezdívka",
        gdpr: "Informace o GDPR",
        more: "Další nastavení účtu",
        fileVersioning: "Verzování souborů",
        fileVersioningInfo: "Zapněte verzování souborů a mějte přehled o změnách ve svých souborech.",
        loginAlerts: "Upozornění na přihlášení",
        loginAlertsInfo: "Dostávejte upozornění, když se někdo přihlásí k vašemu účtu.",
        deleteVersionedFiles: "Smazat starší verze souborů",
        deleteAllFilesAndDirectories: "Smazat všechny soubory a složky",
        logout: "Odhlásit se",
        requestAccountDeletion: "Požádat o smazání účtu",
        requestAccountDeletionInfo: "Požádejte o smazání účtu. Pošleme vám e-mail s dalšími pokyny."
      },
      prompts: {
        logout: {
          title: "Odhlásit se",
          revoked:
            "Toto zařízení už nemá přístup k vašemu účtu, například protože bylo heslo změněno jinde. Odhlaste se zde a znovu se přihlaste.",
          unsaved: "Následující se nepodařilo uložit ani odeslat a bude ztraceno: {{names}}",
          message: "Opravdu se chcete odhlásit? Pro přístup k účtu se budete muset znovu přihlásit."
        },
        deleteAccount: {
          title: "Požádat o smazání účtu",
          message: "Opravdu chcete požádat o smazání účtu? Dostanete e-mail s dalšími pokyny."
        },
        "2fa": {
          title: "Dvoufázové ověření",
          placeholder: "Kód"
        },
        deleteAllFilesAndDirectories1: {
          title: "Smazat všechny soubory a složky",
          message: "Opravdu chcete smazat všechny soubory a složky? Tuto akci nelze vrátit zpět!"
        },
        deleteAllFilesAndDirectories2: {
          title: "Smazat všechny soubory a složky",
          message: "Opravdu jste si jisti? Tuto akci nelze vrátit zpět!"
        },
        deleteVersionedFiles1: {
          title: "Smazat starší verze souborů",
          message: "Opravdu chcete smazat všechny starší verze souborů? Tuto akci nelze vrátit zpět!"
        },
        deleteVersionedFiles2: {
          title: "Smazat starší verze souborů",
          message: "Opravdu jste si jisti? Tuto akci nelze vrátit zpět!"
        },
        changeEmail: {
          newEmail: {
            title: "Nová e-mailová adresa",
            placeholder: "Nová e-mailová adresa"
          },
          confirmEmail: {
            title: "Potvrďte novou e-mailovou adresu",
            placeholder: "Potvrďte novou adresu"
          },
          password: {
            title: "Vaše heslo",
            placeholder: "Heslo"
          }
        },
        updateNickname: {
          title: "Změnit přezdívku",
          placeholder: "Nová přezdívka"
        },
        more: {
          title: "Otevřít webovou aplikaci",
          message: "Další nastavení najdete ve webové aplikaci. Chcete ji teď otevřít?"
        }
      },
      errors: {
        notAPicture: "Tento soubor není obrázek.",
        emailsNotMatching: "Nové e-mailové adresy se neshodují.",
        avatarLimit: "Obrázek avataru překračuje limit 3 MiB."
      }
    },
    index: {
      title: "Nastavení",
      back: "Zpět",
      items: {
        used: "Využito {{used}} z {{max}} ({{percentage}} %)",
        security: "Zabezpečení",
        events: "Události",
        cameraUpload: "Nahrávání z fotoaparátu",
        fileProvider: "Poskytovatel souborů",
        fileProviderInfo:
          "Zapněte propojení s aplikací Soubory v iOS a mějte své soubory po ruce i mimo tuto aplikaci.",
        documentsProvider: "Poskytovatel dokumentů",
        documentsProviderInfo:
          "Zapněte propojení s aplikací Soubory v Androidu a mějte své soubory po ruce i mimo tuto aplikaci.",
        contacts: "Kontakty",
        advanced: "Pokročilé",
        account: "Účet",
        appearance: "Vzhled"
      },
      prompts: {
        fileProvider: {
          title: "Biometrické ověření je zapnuté",
          message:
            "Zapnutím poskytovatele souborů vypnete biometrické ověření. Aplikaci pak nebudete moci odemykat biometricky. Chcete pokračovat?"
        },
        documentsProvider: {
          title: "Biometrické ověření je zapnuté",
          message:
            "Zapnutím poskytovatele dokumentů vypnete biometrické ověření. Aplikaci pak nebudete moci odemykat biometricky. Chcete pokračovat?"
        }
      }
    },
    appearance: {
      title: "Vzhled",
      items: {
        startOn: "Úvodní obrazovka",
        startOn_home: "Domů",
        startOn_drive: "Disk",
        startOn_photos: "Fotky",
        startOn_chats: "Chaty",
        startOn_notes: "Poznámky"
      }
    },
    personal: {
      title: "Osobní údaje",
      items: {
        firstName: "Jméno",
        lastName: "Příjmení",
        city: "Město",
        country: "Země",
        companyName: "Název firmy",
        vatId: "DIČ",
        street: "Ulice",
        postalCode: "PSČ",
        streetNumber: "Číslo domu"
      },
      prompts: {
        edit: {
          title: "Upravit"
        }
      }
    }
  },
  photos: {
    title: "Fotky",
    list: {
      empty: "Zatím žádné fotky",
      emptySearch: "Hledání neodpovídají žádné fotky",
      error: "Při načítání fotek došlo k chybě, zkuste to prosím později"
    },
    state: {
      paused: "Pozastaveno",
      synced: "Synchronizováno",
      syncing: "Synchronizace",
      syncingProgress: "Synchronizováno {{done}} z {{total}}"
    },
    menu: {
      settings: "Nastavení"
    },
    header: {
      selected: "Vybráno: {{count}}"
    },
    settings: {
      albums: {
        title: "Alba",
        item: {
          missing: "Chybí nebo bylo přejmenováno",
          subTitle: "Položky: {{count}}"
        },
        list: {
          empty: "Žádná alba",
          emptySearch: "Hledání neodpovídají žádná alba",
          error: "Při načítání alb došlo k chybě, zkuste to prosím později"
        }
      },
      index: {
        title: "Nastavení",
        items: {
          enabled: "Zapnuto",
          albums: "Alba",
          albumsInfo: "Vyberte alba, která se mají nahrávat.",
          cloudDirectory: "Složka v cloudu",
          cloudDirectoryNotSet: "Nenastaveno",
          videos: "Videa",
          videosInfo: "Nahrávat z fotoaparátu i videa.",
          cellular: "Mobilní data",
          cellularInfo: "Povolit nahrávání z fotoaparátu přes mobilní data. Může to vést k vysoké spotřebě dat.",
          background: "Na pozadí",
          backgroundInfo:
            "Povolit nahrávání z fotoaparátu na pozadí. Může to více vybíjet baterii. Na pozadí se nahrávají jen fotky. Funguje, jen pokud aplikaci úplně neukončíte.",
          lowBattery: "Slabá baterie",
          lowBatteryInfo: "Vypnout nahrávání z fotoaparátu, když je baterie slabá.",
          compress: "Komprimovat",
          compressInfo:
            "Komprimovat fotky a ušetřit místo v úložišti. Může to snížit kvalitu fotek. Komprese JPG s kvalitou 80 %.",
          permissionsError: "Chybí oprávnění",
          permissionsErrorInfo: "Povolte prosím aplikaci přístup k fotkám a videím v nastavení systému.",
          onlyDeltasAfterActivation: "Jen nové",
          onlyDeltasAfterActivationInfo:
            "Když je tato volba zapnutá, nahrají se jen fotky a videa pořízené po zapnutí nahrávání z fotoaparátu."
        },
        errors: {
          noPermissions: "Pro přístup k fotkám musíte povolit přístup k médiím.",
          noAlbumsSelected: "Vyberte prosím alespoň jedno album, ze kterého se mají fotky nahrávat.",
          invalidCloudDirectory: "Vybraná složka v cloudu je neplatná. Vyberte prosím platnou složku."
        }
      }
    }
  },
  tabBar: {
    home: "Domů",
    drive: "Disk",
    photos: "Fotky",
    notes: "Poznámky",
    chats: "Chaty",
    settings: "Nastavení"
  },
  auth: {
    registrationSuccessful: "Registrace proběhla úspěšně! Potvrďte prosím svůj účet podle pokynů v e-mailu.",
    prompts: {
      "2fa": {
        title: "Dvoufázové ověření",
        placeholder: "Kód"
      },
      resendConfirmation: {
        title: "Znovu poslat potvrzení",
        placeholder: "E-mailová adresa",
        success: "Potvrzovací e-mail byl odeslán na {{email}}, pokud je tato adresa zaregistrovaná."
      },
      forgotPassword: {
        title: "Zapomenuté heslo",
        placeholder: "E-mailová adresa",
        success: "Pokud je tato e-mailová adresa zaregistrovaná, dostanete e-mail s pokyny k obnovení hesla."
      }
    },
    index: {
      signUp: "Registrovat se zdarma",
      login: "Přihlásit se",
      hero: {
        first: "Koncově šifrovaná",
        second: "Cloudová platforma"
      }
    },
    login: {
      title: "Přihlásit se",
      welcome: "Vítejte zpět!",
      loginUsingCreds: "Přihlaste se svými údaji",
      forgotPassword: "Zapomněli jste heslo?",
      login: "Přihlásit se",
      signUp: "Registrovat se zdarma",
      next: "Další",
      submit: "Přihlásit se",
      header: {
        cancel: "Zrušit"
      },
      errors: {
        emptyFields: "Vyplňte prosím všechna pole."
      },
      form: {
        email: {
          label: "E-mailová adresa",
          placeholder: "Zadejte e-mailovou adresu"
        },
        password: {
          label: "Heslo",
          placeholder: "Zadejte heslo"
        }
      }
    },
    register: {
      title: "Registrace",
      createAccount: "Vytvořit účet",
      resendConfirmationEmail: "Znovu poslat potvrzení",
      next: "Další",
      header: {
        cancel: "Zrušit",
        title: "Registrace"
      },
      hero: {
        create: "Vytvořte si účet zdarma",
        description: "Nastavte si přihlašovací údaje a začněte používat svůj účet Orvex."
      },
      form: {
        email: {
          label: "E-mailová adresa",
          placeholder: "Zadejte e-mailovou adresu"
        },
        confirmEmail: {
          label: "Potvrzení e-mailové adresy",
          placeholder: "Zadejte e-mailovou adresu znovu"
        },
        password: {
          label: "Heslo",
          placeholder: "Zadejte heslo"
        },
        confirmPassword: {
          label: "Potvrzení hesla",
          placeholder: "Zadejte heslo znovu"
        }
      },
      passwordStrength: {
        length: "Délka",
        uppercase: "Velká písmena",
        lowercase: "Malá písmena",
        numbers: "Číslice",
        specialCharacters: "Speciální znaky",
        weak: "Slabé",
        medium: "Střední",
        strong: "Silné",
        best: "Výborné"
      },
      errors: {
        emptyFields: "Vyplňte prosím všechna pole.",
        passwordsDoNotMatch: "Hesla se neshodují.",
        emailAddressesDoNotMatch: "E-mailové adresy se neshodují.",
        weakPassword:
          "Vaše heslo je příliš slabé. Zvolte prosím silnější heslo. Musí mít alespoň 10 znaků a obsahovat velká i malá písmena, číslice a speciální znaky."
      }
    }
  },
  editPublicLink: {
    title: "Upravit veřejný odkaz",
    cancel: "Zrušit",
    shareDialogTile: "Veřejný odkaz Orvex",
    unsavedChanges: "Neuložené změny",
    prompts: {
      keepPassword: "Server nemůže heslo odkazu přečíst. Chcete-li ho zachovat, zadejte ho znovu.",
      editPassword: {
        title: "Upravit heslo",
        placeholder: "Pro odebrání nechte prázdné"
      }
    },
    items: {
      enabled: "Zapnuto",
      password: "Heslo",
      edit: "Upravit",
      expiration: "Platnost",
      expirationNever: "Neomezená",
      expiration1h: "1 hodina",
      expiration6h: "6 hodin",
      expiration12h: "12 hodin",
      expiration1d: "1 den",
      expiration3d: "3 dny",
      expiration7d: "7 dní",
      expiration14d: "14 dní",
      expiration30d: "30 dní",
      downloadButton: "Tlačítko Stáhnout",
      shareLink: "Sdílet odkaz"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "Vybrat kontakty",
      cancel: "Zrušit",
      done: "Hotovo",
      selectContact: "Vybrat kontakt"
    },
    toolbar: {
      selected: "Vybráno: {{countOrName}}"
    },
    list: {
      footer: "Kontakty: {{count}}",
      empty: "Zatím žádné kontakty",
      emptySearch: "Hledání neodpovídají žádné kontakty",
      error: "Při načítání kontaktů došlo k chybě, zkuste to prosím později"
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "Vybrat položky",
      cancel: "Zrušit",
      done: "Hotovo",
      selectItem: "Vybrat položku",
      selectFile: "Vybrat soubor",
      selectDirectory: "Vybrat složku",
      selectFiles: "Vybrat soubory",
      selectDirectories: "Vybrat složky",
      drive: "Disk",
      selectRoot: "Vybrat cloudový disk",
      selectParent: "Vybrat {{parent}}"
    },
    toolbar: {
      selected: "Vybráno: {{countOrName}}"
    },
    list: {
      footer: "Položky: {{count}}",
      empty: "Zatím nic nahraného",
      emptySearch: "Hledání neodpovídají žádné položky",
      error: "Při načítání souborů došlo k chybě, zkuste to prosím později"
    },
    prompts: {
      createDirectory: {
        title: "Vytvořit složku",
        placeholder: "Název složky",
        success: "Složka {{name}} byla vytvořena"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "Vybráno: {{countOrName}}",
    header: {
      selectPlaylists: "Vybrat playlisty",
      cancel: "Zrušit",
      done: "Hotovo",
      selectPlaylist: "Vybrat playlist"
    },
    toolbar: {
      selected: "Vybráno: {{countOrName}}"
    },
    list: {
      footer: "Playlisty: {{count}}",
      empty: "Zatím žádné playlisty",
      emptySearch: "Hledání neodpovídají žádné playlisty",
      error: "Při načítání playlistů došlo k chybě, zkuste to prosím později"
    },
    item: {
      subTitle: "Skladby: {{count}}, aktualizace: {{date}}"
    },
    prompts: {
      createPlaylist: {
        title: "Vytvořit playlist",
        placeholder: "Název playlistu"
      }
    }
  },
  shareIntent: {
    header: {
      title: "Uložit do Orvexu",
      cancel: "Zrušit",
      upload: "Nahrát"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "Skladby: {{count}}, aktualizace: {{date}}",
      menu: {
        play: "Přehrát",
        delete: "Smazat",
        addToQueue: "Přidat do fronty",
        cancel: "Zrušit"
      }
    },
    list: {
      footer: "Playlisty: {{count}}",
      empty: "Zatím žádné playlisty",
      emptySearch: "Hledání neodpovídají žádné playlisty",
      error: "Při načítání playlistů došlo k chybě, zkuste to prosím později"
    },
    playlist: {
      item: {
        menu: {
          play: "Přehrát",
          addToPlaylist: "Přidat do playlistu",
          addToQueue: "Přidat do fronty",
          removeFromPlaylist: "Odebrat z playlistu",
          cancel: "Zrušit"
        }
      },
      list: {
        footer: "Skladby: {{count}}",
        empty: "Zatím žádné skladby",
        emptySearch: "Hledání neodpovídají žádné skladby",
        error: "Při načítání skladeb došlo k chybě, zkuste to prosím později"
      }
    },
    bottom: {
      clearQueue: "Vyprázdnit frontu",
      position: "Pozice",
      shuffle: "Zamíchat",
      previous: "Předchozí skladba",
      next: "Další skladba",
      repeatOff: "Opakování: vypnuto",
      repeatTrack: "Opakování: skladba",
      repeatQueue: "Opakování: fronta",
      unknownTitle: "Neznámý název",
      unknownArtist: "Neznámý interpret",
      noTrackQueued: "Fronta je prázdná"
    },
    prompts: {
      createPlaylist: {
        title: "Vytvořit playlist",
        placeholder: "Název playlistu"
      },
      deletePlaylist: {
        title: "Smazat playlist",
        message: "Opravdu chcete tento playlist smazat? Tuto akci nelze vrátit zpět!"
      }
    },
    header: {
      title: "Playlisty"
    }
  },
  transfers: {
    info: "Přenášené položky: {{ongoingTransfers}}, rychlost {{speed}}, zbývá {{remaining}}",
    infoNoTime: "Přenášené položky: {{ongoingTransfers}}, rychlost {{speed}}",
    noOngoingTransfers: "Žádné probíhající přenosy",
    notUploaded: "Soubory, které se nepodařilo nahrát: {{missing}} z {{total}}. {{reason}}",
    interrupted: "Aplikace byla během nahrávání ukončena.",
    header: {
      title: "Přenosy",
      back: "Zpět"
    },
    list: {
      empty: "Zatím žádné přenosy",
      emptySearch: "Hledání neodpovídají žádné přenosy",
      error: "Při načítání přenosů došlo k chybě, zkuste to prosím později"
    },
    transfer: {
      resume: "Pokračovat",
      pause: "Pozastavit",
      cancel: "Zrušit",
      cancelAll: "Zrušit vše",
      stop: "Ukončit",
      stopAll: "Ukončit vše"
    }
  },
  textEditor: {
    unsavedChanges: "Neuložené změny",
    savedBeside: "Tento soubor byl mezitím změněn nebo odstraněn. Váš text byl uložen jako {{name}}.",
    readOnly: "Jen pro čtení",
    savedSuccess: "Úspěšně uloženo",
    saved: "Uloženo",
    header: {
      back: "Zpět"
    }
  },
  contacts: {
    menu: {
      remove: "Odebrat",
      block: "Blokovat",
      unblock: "Odblokovat",
      cancel: "Zrušit",
      accept: "Přijmout",
      decline: "Odmítnout"
    }
  },
  biometric: {
    appLockedFor: "Aplikace je zamčená na {{seconds}} s",
    authenticateUsingPin: "Ověřit se pomocí PINu",
    authenticateUsingBiometrics: "Ověřit se biometricky",
    prompts: {
      pin: {
        title: "Zadejte PIN",
        placeholder: "PIN"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "Příliš mnoho neúspěšných pokusů. Zkuste to prosím později.",
      incorrectPin: "Nesprávný PIN. Zkuste to prosím znovu."
    }
  },
  offlineListHeader: {
    title: "Režim offline"
  },
  formatBytes: {
    b: "B",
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
 * Must stay the default export, since readCatalogue takes default from the loaded module in both
 * forms, and so does the catalogue test. On the web, loadCatalogue("cs") has to finish before this
 * object is returned; until then readCatalogue("cs") gives the English texts.
 */
export default cs
