/*
 * Supplies the Danish interface texts of the app as one nested object of plain strings, grouped by
 * screen or feature and then by role, such as header, list, menu, prompts and errors. Nothing is
 * computed here: a text is found by its key path, so drive.list.empty gives "Ingen elementer", and
 * names in double braces mark where a value is to be filled in. The Catalogue type from the
 * English module sets the shape the object is checked against at compile time. Being a type-only
 * import, it is erased from the emitted JavaScript, so loading the Danish texts doesn't load the
 * English ones.
 */
import type { Catalogue } from "./en"

/**
 * The satisfies check at the closing brace makes a missing required key or an undeclared extra key
 * a compile error, so keys change together with Catalogue. Translate values only, and keep
 * placeholder names exactly: "{{missing}} af {{total}} filer" with 2 and 5 reads "2 af 5 filer",
 * in whatever order Danish needs. Keys ending in _one and _other pair singular with plural
 * wording: share_one has no number, while share_other with a count of 3 reads "Del 3 elementer".
 * Texts without such a pair often put the count after a colon or in parentheses, as in "Elementer:
 * {{count}}", which reads correctly for 1 and for many.
 */
const da = {
  copiedToClipboard: "Kopieret til udklipsholder",
  loading: "Indlæser",
  localAuthentication: {
    cancelLabel: "Annullér",
    promptMessage: "Bekræft din identitet for at fortsætte"
  },
  errors: {
    title: "Fejl",
    cannotOpenURL: "Linket kan ikke åbnes.",
    passwordProtected: "Dette dokument er beskyttet med en adgangskode.",
    screenFailed: "Denne skærm kunne ikke vises.",
    tryAgain: "Prøv igen",
    youAreOffline: "Du er offline. Kontrollér din internetforbindelse.",
    notEnoughDiskSpace: "Der er ikke nok ledig plads på enheden.",
    filesNotDownloaded: "{{missing}} af {{total}} filer kunne ikke downloades:",
    sharingNotAvailable: "Deling er ikke tilgængelig på denne enhed.",
    nameTaken: "Der findes allerede et element med dette navn.",
    invalidName: "Dette navn er ikke tilladt.",
    tooLarge: "Indholdet er for stort.",
    wrongCredentials: "Forkert e-mailadresse eller adgangskode.",
    wrongPassword: "Forkert adgangskode.",
    wrongCode: "Forkert kode.",
    emailNotConfirmed: "Bekræft først din e-mailadresse.",
    emailTaken: "Denne e-mailadresse er allerede registreret.",
    userNotFound: "Der findes ingen bruger med denne e-mailadresse.",
    openInAnotherTab: "Orvex er åben i en anden fane. Luk den fane for at fortsætte her.",
    cannotStart: "Orvex kan ikke starte i denne browser.",
    fileChanged: "Filen er blevet ændret eller fjernet i mellemtiden. Åbn den igen fra dens mappe.",
    itemNoLongerExists: "Dette element findes ikke længere.",
    publicLinkNoLongerExists: "Dette offentlige link findes ikke længere.",
    playlistNoLongerExists: "Denne playliste findes ikke længere.",
    trackCannotBePlayed: "Dette nummer kan ikke afspilles."
  },
  alertPrompt: {
    defaults: {
      title: "Titel",
      okText: "OK",
      cancelText: "Annullér"
    },
    leaveWithoutSaving: "Vil du forlade siden uden at gemme dine ændringer?",
    exportMasterKeys: {
      title: "Eksportér hovednøgler",
      message:
        "Du har ikke eksporteret dine hovednøgler endnu. Vi anbefaler på det kraftigste, at du eksporterer dem nu og opbevarer dem et sikkert sted.",
      okText: "Eksportér",
      cancelText: "Senere"
    },
    storageUsageOverLimit: {
      title: "Lagergrænse overskredet",
      message:
        "Du har overskredet din lagergrænse. Frigør plads, eller opgradér dit abonnement, så du undgår, at dine data bliver slettet.",
      okText: "Opgradér",
      cancelText: "Senere"
    },
    exportMasterKeys2: {
      title: "Eksportér hovednøgler",
      message:
        "Vi anbefaler på det kraftigste, at du eksporterer dine hovednøgler og opbevarer dem et sikkert sted. Hvis du glemmer din adgangskode, kan du ikke få adgang til dine data uden hovednøglerne.",
      okText: "Eksportér",
      cancelText: "Annullér"
    }
  },
  inputPrompt: {
    defaults: {
      title: "Titel",
      okText: "OK",
      cancelText: "Annullér"
    }
  },
  drive: {
    itemSharedWith: "{{name}} er delt med {{email}}",
    itemShared: "{{name}} er delt",
    header: {
      title: {
        drive: "Drev",
        selected: "{{count}} valgt",
        recents: "Seneste",
        favorites: "Favoritter",
        sharedIn: "Delt med dig",
        sharedOut: "Delt med andre",
        offline: "Tilgængelig offline",
        links: "Offentlige links",
        trash: "Papirkurv"
      },
      rightView: {
        selectAll: "Vælg alle",
        deselectAll: "Fravælg alle",
        actionSheet: {
          cancel: "Annullér",
          noMediaPermissions: "Du skal give adgang til billeder og videoer for at kunne uploade dem.",
          itemsUploaded: "Uploadede elementer: {{count}}",
          directoryNamePlaceholder: "Mappens navn",
          textFileNamePlaceholder: "Tekstfilens navn",
          upload: {
            files: "Upload filer",
            directory: "Upload mappe",
            media: "Upload billeder og videoer",
            uploaded: "{{name}} er uploadet",
            emptyDirectory: "Den valgte mappe er tom."
          },
          create: {
            textFile: "Opret tekstfil",
            directory: "Opret mappe",
            photo: "Tag billede",
            alreadyExists: "{{name}} findes allerede",
            created: "{{name}} er oprettet"
          }
        },
        dropdown: {
          transfers: "Overførsler",
          listMode: "Vis som liste",
          gridMode: "Vis som gitter",
          bulkActions: "Handlinger for valgte",
          sortBy: {
            sortBy: "Sortér efter",
            ascending: "Stigende",
            descending: "Faldende",
            name: {
              title: "Navn",
              ascendingTitle: "A til Å",
              descendingTitle: "Å til A"
            },
            uploadDate: {
              title: "Uploaddato",
              ascendingTitle: "Ældste først",
              descendingTitle: "Nyeste først"
            },
            lastModified: {
              title: "Senest ændret",
              ascendingTitle: "Ældste først",
              descendingTitle: "Nyeste først"
            },
            type: {
              title: "Type",
              ascendingTitle: "Stigende",
              descendingTitle: "Faldende"
            },
            size: {
              title: "Størrelse",
              ascendingTitle: "Mindste først",
              descendingTitle: "Største først"
            }
          }
        }
      }
    },
    list: {
      footer: "Elementer: {{count}}",
      empty: "Ingen elementer",
      emptySearch: "Ingen elementer matcher din søgning",
      error: "Dit drev kunne ikke indlæses, prøv igen senere",
      item: {
        menu: {
          select: "Vælg",
          deselect: "Fravælg",
          download: "Download",
          publicLink: "Offentligt link",
          share: "Del",
          export: "Eksportér",
          favorite: "Føj til favoritter",
          unfavorite: "Fjern fra favoritter",
          favorited: "Favorit",
          selectAll: "Vælg alle",
          deselectAll: "Fravælg alle",
          info: "Info",
          rename: "Omdøb",
          move: "Flyt",
          copyId: "Kopiér ID",
          delete: "Slet",
          trash: "Flyt til papirkurv",
          restore: "Gendan",
          preview: "Forhåndsvis",
          deletePermanently: "Slet permanent",
          open: "Åbn",
          color: "Farve",
          copyPath: "Kopiér sti",
          makeAvailableOffline: "Gør tilgængelig offline",
          removeOffline: "Fjern offlinefil",
          downloadFolder: "Download mappe",
          saveToGallery: "Gem i galleri",
          copy: "Kopiér",
          id: "ID",
          path: "Sti",
          location: "Placering",
          versionHistory: "Versionshistorik",
          properties: "Egenskaber",
          clipboard: "Udklipsholder",
          withUser: "Med en bruger",
          removeSharedIn: "Fjern",
          removeSharedOut: "Stop deling",
          disablePublicLink: "Deaktivér link",
          availableOffline: "Tilgængelig offline",
          share_one: "Del element",
          share_other: "Del {{count}} elementer",
          favorite_one: "Føj element til favoritter",
          favorite_other: "Føj {{count}} elementer til favoritter",
          move_one: "Flyt element",
          move_other: "Flyt {{count}} elementer",
          trash_one: "Flyt element til papirkurv",
          trash_other: "Flyt {{count}} elementer til papirkurv"
        }
      }
    },
    search: {
      list: {
        footer: "Elementer: {{count}}",
        empty: "Ingen elementer",
        emptySearch: "Ingen elementer matcher din søgning",
        error: "Søgeresultaterne kunne ikke indlæses, prøv igen senere"
      }
    },
    prompts: {
      renameItem: {
        title: "Omdøb",
        placeholder: "Nyt navn"
      },
      trashItem: {
        title: "Flyt til papirkurv",
        message: "Er du sikker på, at du vil flytte dette element til papirkurven? Du kan gendanne det senere."
      },
      removeSharedInItem: {
        title: "Fjern",
        message:
          "Er du sikker på, at du vil fjerne dette element, som er delt med dig? Du kan derefter ikke længere se eller åbne det."
      },
      removeSharedOutItem: {
        title: "Stop deling",
        message:
          "Er du sikker på, at du vil stoppe med at dele dette element? Brugeren har derefter ikke længere adgang til det."
      },
      deletePermanently: {
        title: "Slet permanent",
        message: "Er du sikker på, at du vil slette dette element permanent? Handlingen kan ikke fortrydes!"
      },
      trashItems: {
        title: "Flyt til papirkurv",
        message:
          "Er du sikker på, at du vil flytte de valgte elementer ({{count}}) til papirkurven? Du kan gendanne dem senere."
      },
      deleteItemsPermanently: {
        title: "Slet permanent",
        message:
          "Er du sikker på, at du vil slette de valgte elementer ({{count}}) permanent? Handlingen kan ikke fortrydes!"
      },
      removeSharedInItems: {
        title: "Fjern",
        message:
          "Er du sikker på, at du vil fjerne de valgte elementer ({{count}}), som er delt med dig? Du kan derefter ikke længere se eller åbne dem."
      },
      removeSharedOutItems: {
        title: "Stop deling",
        message:
          "Er du sikker på, at du vil stoppe med at dele de valgte elementer ({{count}})? Brugerne har derefter ikke længere adgang til dem."
      },
      disablePublicLink: {
        title: "Deaktivér offentligt link",
        message:
          "Er du sikker på, at du vil deaktivere dette offentlige link? Dets adresse kommer aldrig til at virke igen."
      },
      disablePublicLinks: {
        title: "Deaktivér offentlige links",
        message:
          "Er du sikker på, at du vil deaktivere offentlige links til de valgte elementer ({{count}})? Linkene virker derefter ikke længere."
      },
      removeOfflineFiles: {
        title: "Fjern offlinefiler",
        message:
          "Er du sikker på, at du vil fjerne de valgte offlinefiler ({{count}}) fra denne enhed? De er derefter ikke længere tilgængelige offline."
      }
    }
  },
  gallery: {
    noPreviewAvailable: "Ingen forhåndsvisning"
  },
  nwui: {
    search: {
      placeholder: "Søg...",
      cancel: "Annullér"
    }
  },
  sheets: {
    itemInfo: {
      name: "Navn",
      size: "Størrelse",
      type: "Type",
      location: "Placering",
      modified: "Ændret",
      uploaded: "Uploadet",
      directories: "Mapper",
      files: "Filer",
      notAvailable: "Ikke tilgængelig",
      creation: "Oprettet",
      directory: "Mappe"
    },
    colorPicker: {
      select: "Vælg",
      cancel: "Annullér"
    }
  },
  fileVersionHistory: {
    header: {
      title: "Versionshistorik"
    },
    list: {
      empty: "Ingen versioner endnu",
      emptySearch: "Ingen versioner matcher din søgning",
      error: "Filens versioner kunne ikke indlæses, prøv igen senere",
      item: {
        current: "Nuværende",
        delete: "Slet",
        restore: "Gendan"
      }
    },
    alerts: {
      delete: {
        title: "Slet version",
        message: "Er du sikker på, at du vil slette denne version? Handlingen kan ikke fortrydes!",
        confirm: "Slet",
        cancel: "Annullér"
      },
      restore: {
        title: "Gendan version",
        message: "Er du sikker på, at du vil gendanne denne version? Den nuværende fil bliver overskrevet.",
        confirm: "Gendan",
        cancel: "Annullér"
      }
    }
  },
  home: {
    title: "Hjem",
    container: {
      recents: {
        title: "Seneste"
      },
      favorites: {
        title: "Favoritter"
      },
      sharedIn: {
        title: "Delt med dig"
      },
      sharedOut: {
        title: "Delt med andre"
      },
      offline: {
        title: "Tilgængelig offline"
      },
      links: {
        title: "Offentlige links"
      },
      trash: {
        title: "Papirkurv"
      }
    },
    listEmpty: {
      recents: "Ingen nylige elementer endnu",
      favorites: "Ingen favoritter endnu",
      sharedIn: "Ingen har delt noget med dig endnu",
      sharedOut: "Du har ikke delt noget endnu",
      offline: "Intet tilgængeligt offline endnu",
      links: "Ingen offentlige links endnu",
      trash: "Papirkurven er tom"
    }
  },
  chats: {
    chat: "Chat",
    chats: "Chats",
    typing: "{{users}} skriver...",
    messages: {
      goToNewest: "Gå til den nyeste besked",
      notSent: "Ikke sendt",
      new: "Nye",
      everyone: "Alle",
      unknown: "Ukendt",
      edited: "(redigeret)",
      encryptedTitle: "End-to-end-krypteret chat",
      encryptedText: "Orvex beskytter som standard hver chat med zero-knowledge end-to-end-kryptering.",
      undecryptable: "Beskeden kan ikke dekrypteres.",
      menu: {
        copyText: "Kopiér tekst",
        copyId: "Kopiér ID",
        reply: "Svar",
        edit: "Redigér",
        delete: "Slet",
        disableEmbeds: "Slå linkforhåndsvisning fra",
        cancel: "Annullér"
      },
      time: {
        now: "Nu",
        todayAt: "I dag kl. {{date}}",
        yesterdayAt: "I går kl. {{date}}",
        secondAgo: "{{seconds}} sekund siden",
        secondsAgo: "{{seconds}} sekunder siden",
        minuteAgo: "{{minutes}} minut siden",
        minutesAgo: "{{minutes}} minutter siden",
        hourAgo: "{{hours}} time siden",
        hoursAgo: "{{hours}} timer siden"
      }
    },
    menu: {
      leave: "Forlad",
      delete: "Slet",
      rename: "Omdøb",
      mute: "Slå lyden fra",
      unmute: "Slå lyden til",
      archive: "Arkivér",
      unarchive: "Fjern fra arkiv",
      pin: "Fastgør",
      unpin: "Frigør",
      favorite: "Føj til favoritter",
      unfavorite: "Fjern fra favoritter",
      markAsRead: "Markér som læst",
      participants: "Deltagere",
      muted: "Lyden er slået fra"
    },
    prompts: {
      deleteMessage: {
        title: "Slet besked",
        message: "Er du sikker på, at du vil slette denne besked? Handlingen kan ikke fortrydes!"
      },
      disableEmbeds: {
        title: "Slå linkforhåndsvisning fra",
        message:
          "Er du sikker på, at du vil slå linkforhåndsvisning fra i denne besked? Alt indlejret indhold bliver fjernet fra beskeden."
      },
      leaveChat: {
        title: "Forlad chat",
        message:
          "Er du sikker på, at du vil forlade denne chat? Du kan derefter ikke længere se eller sende beskeder i chatten."
      },
      deleteChat: {
        title: "Slet chat",
        message:
          "Er du sikker på, at du vil slette denne chat? Chatten fjernes fra din liste, og du kan derefter ikke længere se eller sende beskeder i den."
      },
      leaveChats: {
        title: "Forlad chats",
        message:
          "Er du sikker på, at du vil forlade de valgte chats ({{count}})? Du kan derefter ikke længere se eller sende beskeder i dem."
      },
      deleteChats: {
        title: "Slet chats",
        message:
          "Er du sikker på, at du vil slette de valgte chats ({{count}})? De fjernes fra din liste, og du kan derefter ikke længere se eller sende beskeder i dem."
      },
      noLongerMember: "Du er ikke længere medlem af denne chat. Denne tekst blev ikke sendt:",
      renameChat: {
        title: "Omdøb chat",
        placeholder: "Nyt navn"
      }
    },
    participants: {
      participants: "Deltagere",
      participant: "Deltager",
      menu: {
        remove: "Fjern"
      },
      prompts: {
        remove: {
          title: "Fjern deltager",
          message:
            "Er du sikker på, at du vil fjerne denne deltager? Personen kan derefter ikke længere se eller sende beskeder i chatten.",
          success: "{{name}} er fjernet"
        }
      }
    },
    list: {
      empty: "Ingen chats",
      emptySearch: "Ingen chats matcher din søgning",
      error: "Dine chats kunne ikke indlæses, prøv igen senere"
    },
    input: {
      placeholder: "Skriv en besked",
      send: "Send",
      suggestions: {
        emojis: {
          matching: "Emojier, der matcher {{query}}"
        },
        mention: {
          matching: "Brugere, der matcher {{query}}"
        },
        replyTo: {
          replyingTo: "Svar til {{name}}"
        }
      },
      attachment: {
        continues: "Det tager længere tid. Filerne føjes til beskeden, når de er klar.",
        options: {
          addMedia: "Tilføj medier",
          addPhotos: "Tag billede",
          addFiles: "Tilføj filer",
          addDriveItems: "Tilføj fra drevet",
          cancel: "Annullér"
        }
      }
    },
    header: {
      newMessages: "Nye beskeder: {{count}}",
      search: "Søg i chats...",
      title: "Chats"
    },
    item: {
      draft: "Kladde",
      you: "Dig",
      noMessages: "Ingen beskeder endnu"
    }
  },
  notes: {
    title: "Noter",
    list: {
      footer: "Elementer: {{count}}",
      unsaved: "Ikke gemt endnu",
      keptAsNew: "{{name}} er ikke længere tilgængelig. Din tekst er gemt som en ny note.",
      empty: "Ingen noter endnu",
      emptySearch: "Ingen noter matcher din søgning",
      error: "Dine noter kunne ikke indlæses, prøv igen senere"
    },
    menu: {
      history: "Historik",
      participants: "Deltagere",
      type: "Type",
      pin: "Fastgør",
      unpin: "Frigør",
      favorite: "Føj til favoritter",
      unfavorite: "Fjern fra favoritter",
      tags: "Etiketter",
      duplicate: "Duplikér",
      export: "Eksportér",
      clipboard: "Udklipsholder",
      copyId: "Kopiér ID",
      archive: "Arkivér",
      trash: "Flyt til papirkurv",
      restore: "Gendan",
      delete: "Slet",
      pinned: "Fastgjort",
      favorited: "Favorit",
      leave: "Forlad",
      preview: "Forhåndsvis",
      rename: "Omdøb",
      select: "Vælg",
      deselect: "Fravælg",
      types: {
        text: "Tekst",
        checklist: "Tjekliste",
        rich: "Formateret tekst",
        md: "Markdown",
        code: "Kode"
      }
    },
    participants: {
      title: "Deltagere",
      menu: {
        remove: "Fjern",
        permissionsWrite: "Skriveadgang"
      },
      list: {
        footer: "Deltagere: {{count}}",
        empty: "Ingen deltagere endnu",
        emptySearch: "Ingen deltagere matcher din søgning",
        error: "Deltagerne kunne ikke indlæses, prøv igen senere"
      }
    },
    tags: {
      names: {
        all: "Alle",
        favorited: "Favoritter",
        archived: "Arkiverede",
        pinned: "Fastgjorte",
        shared: "Delte",
        trash: "Papirkurv"
      },
      menu: {
        rename: "Omdøb",
        delete: "Slet",
        favorited: "Favorit"
      }
    },
    history: {
      title: "Historik",
      noPreview: "Ingen forhåndsvisning",
      restore: "Gendan",
      list: {
        footer: "Elementer: {{count}}",
        empty: "Ingen historik",
        emptySearch: "Ingen poster matcher din søgning",
        error: "Historikken kunne ikke indlæses, prøv igen senere"
      },
      prompts: {
        restore: {
          title: "Gendan note",
          message: "Er du sikker på, at du vil gendanne denne version af noten? Den nuværende note bliver overskrevet."
        }
      }
    },
    prompts: {
      createNote: {
        title: "Opret note",
        placeholder: "Notens titel"
      },
      trashNote: {
        title: "Flyt til papirkurv",
        message: "Er du sikker på, at du vil flytte denne note til papirkurven? Du kan gendanne den senere."
      },
      trashNotes: {
        title: "Flyt til papirkurv",
        message:
          "Er du sikker på, at du vil flytte de valgte noter ({{count}}) til papirkurven? Du kan gendanne dem senere."
      },
      renameNote: {
        title: "Omdøb note",
        placeholder: "Nyt navn"
      },
      deleteNote: {
        title: "Slet note",
        message: "Er du sikker på, at du vil slette denne note permanent? Handlingen kan ikke fortrydes!"
      },
      deleteNotes: {
        title: "Slet noter",
        message:
          "Er du sikker på, at du vil slette de valgte noter ({{count}}) permanent? Handlingen kan ikke fortrydes!"
      },
      leaveNote: {
        title: "Forlad note",
        message: "Er du sikker på, at du vil forlade denne note? Du kan derefter ikke længere se eller redigere den."
      },
      leaveNotes: {
        title: "Forlad noter",
        message:
          "Er du sikker på, at du vil forlade de valgte noter ({{count}})? Du kan derefter ikke længere se eller redigere dem."
      },
      removeParticipant: {
        title: "Fjern deltager",
        message:
          "Er du sikker på, at du vil fjerne denne deltager? Personen kan derefter ikke længere se eller redigere noten."
      },
      removeParticipants: {
        title: "Fjern deltagere",
        message:
          "Er du sikker på, at du vil fjerne de valgte deltagere ({{count}})? De kan derefter ikke længere se eller redigere disse noter."
      },
      createTag: {
        title: "Opret etiket",
        placeholder: "Etikettens navn"
      },
      deleteTag: {
        title: "Slet etiket",
        message: "Er du sikker på, at du vil slette denne etiket? Handlingen kan ikke fortrydes!"
      },
      deleteTags: {
        title: "Slet etiketter",
        message: "Er du sikker på, at du vil slette de valgte etiketter ({{count}})? Handlingen kan ikke fortrydes!"
      },
      renameTag: {
        title: "Omdøb etiket",
        placeholder: "Etikettens nye navn"
      }
    },
    header: {
      title: "Noter",
      selected: "{{count}} valgt",
      menu: {
        settings: "Indstillinger"
      },
      dropdown: {
        types: {
          markdown: "Markdown",
          checklist: "Tjekliste",
          text: "Tekst",
          rich: "Formateret tekst",
          code: "Kode"
        },
        items: {
          selectAll: "Vælg alle",
          deselectAll: "Fravælg alle"
        }
      }
    },
    content: {
      tools: {
        bold: "Fed",
        italic: "Kursiv",
        underline: "Understreget",
        strike: "Gennemstreget",
        heading: "Overskrift",
        bulletList: "Punktliste",
        orderedList: "Nummereret liste",
        quote: "Citat",
        code: "Kode",
        link: "Link",
        undo: "Fortryd",
        redo: "Gentag"
      },
      placeholders: {
        text: "Skriv din tekst her...",
        code: "Skriv din kode her..."
      }
    }
  },
  listEmpty: {
    error: "Der opstod en fejl, prøv igen senere",
    empty: "Intet fundet",
    emptySearch: "Intet matcher din søgning"
  },
  settings: {
    advanced: {
      title: "Avanceret",
      prompts: {
        clearCache: {
          title: "Ryd cache",
          message:
            "Når du rydder cachen, slettes midlertidige filer. Igangværende uploads og downloads kan blive afbrudt. Er du sikker på, at du vil fortsætte?"
        },
        clearThumbnails: {
          title: "Slet miniaturer",
          message:
            "Når du sletter miniaturerne, skal appen downloade alle synlige miniaturer igen. Er du sikker på, at du vil fortsætte?"
        },
        clearTrackPlayer: {
          title: "Ryd musikcache",
          message:
            "Når du rydder musikafspillerens cache, fjernes gemte numre og billeder. Det kan give længere indlæsningstid. Er du sikker på, at du vil fortsætte?"
        },
        clearOfflineFiles: {
          title: "Fjern offlinefiler",
          message:
            "De lokale kopier af alle filer, der er tilgængelige offline, fjernes fra denne enhed. Er du sikker på, at du vil fortsætte?"
        }
      },
      items: {
        clearCache: "Ryd cache",
        clearThumbnails: "Slet miniaturer",
        clearTrackPlayer: "Ryd musikcache",
        clearOfflineFiles: "Fjern offlinefiler",
        fileProviderCache: "FileProvider-cache",
        documentsProviderCache: "DocumentsProvider-cache",
        documentsProviderCacheInfo:
          "DocumentsProvider-cachen giver hurtigere adgang til dine filer, når du bruger Orvex i andre apps.",
        fileProviderCacheInfo:
          "FileProvider-cachen giver hurtigere adgang til dine filer, når du bruger Orvex i andre apps."
      }
    },
    contacts: {
      title: "Kontakter",
      tabs: {
        all: "Alle",
        online: "Online",
        offline: "Offline",
        blocked: "Blokerede",
        requests: "Anmodninger",
        pending: "Sendte"
      },
      listEmpty: {
        all: {
          error: "Dine kontakter kunne ikke indlæses, prøv igen senere",
          empty: "Ingen kontakter",
          emptySearch: "Ingen kontakter matcher din søgning"
        },
        online: {
          error: "Dine kontakter kunne ikke indlæses, prøv igen senere",
          empty: "Ingen kontakter er online",
          emptySearch: "Ingen kontakter online matcher din søgning"
        },
        offline: {
          error: "Dine kontakter kunne ikke indlæses, prøv igen senere",
          empty: "Ingen kontakter er offline",
          emptySearch: "Ingen kontakter offline matcher din søgning"
        },
        blocked: {
          error: "Dine kontakter kunne ikke indlæses, prøv igen senere",
          empty: "Ingen blokerede kontakter",
          emptySearch: "Ingen blokerede kontakter matcher din søgning"
        },
        requests: {
          error: "Dine kontaktanmodninger kunne ikke indlæses, prøv igen senere",
          empty: "Ingen kontaktanmodninger",
          emptySearch: "Ingen kontaktanmodninger matcher din søgning"
        },
        pending: {
          error: "Dine kontaktanmodninger kunne ikke indlæses, prøv igen senere",
          empty: "Ingen sendte kontaktanmodninger",
          emptySearch: "Ingen sendte kontaktanmodninger matcher din søgning"
        }
      },
      prompts: {
        removeContact: {
          title: "Fjern kontakt",
          message: "Er du sikker på, at du vil fjerne denne kontakt?",
          success: "{{email}} er fjernet"
        },
        removeContacts: {
          title: "Fjern kontakter",
          message: "Er du sikker på, at du vil fjerne de valgte kontakter ({{count}})?",
          success: "Fjernede kontakter: {{count}}"
        },
        blockContact: {
          title: "Blokér kontakt",
          message: "Er du sikker på, at du vil blokere denne kontakt?",
          success: "{{email}} er blokeret"
        },
        blockContacts: {
          title: "Blokér kontakter",
          message: "Er du sikker på, at du vil blokere de valgte kontakter ({{count}})?",
          success: "Blokerede kontakter: {{count}}"
        },
        unblockContact: {
          title: "Fjern blokering af kontakt",
          message: "Er du sikker på, at du vil fjerne blokeringen af denne kontakt?",
          success: "{{email}} er ikke længere blokeret"
        },
        unblockContacts: {
          title: "Fjern blokering af kontakter",
          message: "Er du sikker på, at du vil fjerne blokeringen af de valgte kontakter ({{count}})?",
          success: "Ikke længere blokerede kontakter: {{count}}"
        },
        sendRequest: {
          title: "Send kontaktanmodning",
          placeholder: "Orvex-brugerens e-mailadresse",
          success: "Kontaktanmodning er sendt til {{email}}"
        }
      }
    },
    events: {
      title: "Hændelser",
      event: "Hændelse",
      events: "Hændelser",
      listEmpty: {
        error: "Dine hændelser kunne ikke indlæses, prøv igen senere",
        empty: "Ingen hændelser",
        emptySearch: "Ingen hændelser matcher din søgning"
      },
      eventInfo: {
        "2faDisabled": "Tofaktorgodkendelse er deaktiveret",
        "2faEnabled": "Tofaktorgodkendelse er aktiveret",
        deleteFilePermanently: "{{name}} er slettet permanent",
        deleteAll: "Alle mapper og filer er slettet permanent",
        codeRedeemed: 'Koden "{{code}}" er indløst',
        baseFolderCreated: "Rodmappen er oprettet",
        deleteFolderPermanently: "{{name}} er slettet permanent",
        deleteUnfinished: "Ufuldførte uploads er slettet",
        login: "Logget ind",
        deleteVersioned: "Alle ældre filversioner er slettet",
        emailChangeAttempt: "Forsøg på at ændre e-mailadressen",
        emailChanged: "E-mailadressen er ændret",
        passwordChanged: "Adgangskoden er ændret",
        failedLogin: "Mislykket loginforsøg",
        fileLinkEdited: "Det offentlige link til {{name}} er redigeret",
        fileMetadataChanged: "Metadata for {{name}} er ændret",
        fileMoved: "{{name}} er flyttet",
        fileRenamed: "{{oldName}} er omdøbt til {{newName}}",
        fileShared: "{{name}} er delt med {{email}}",
        fileUploaded: "{{name}} er uploadet",
        fileRestored: "{{name}} er gendannet",
        fileRm: "{{name}} er slettet",
        fileTrash: "{{name}} er flyttet til papirkurven",
        fileVersioned: "Ny version af {{name}} er gemt",
        folderColorChanged: "Farven på mappen {{name}} er ændret",
        folderLinkEdited: "Det offentlige link til en mappe er redigeret",
        folderMetadataChanged: "Metadata for mappen {{name}} er ændret",
        folderMoved: "Mappen {{name}} er flyttet",
        folderRenamed: "Mappen {{oldName}} er omdøbt til {{newName}}",
        folderShared: "Mappen {{name}} er delt med {{email}}",
        folderRestored: "Mappen {{name}} er gendannet",
        folderTrash: "Mappen {{name}} er flyttet til papirkurven",
        itemFavorited: "{{name}} er føjet til favoritter",
        itemUnfavorited: "{{name}} er fjernet fra favoritter",
        removedSharedInItems: "Elementer delt af {{email}} er fjernet",
        removedSharedOutItems: "Elementer deles ikke længere med {{email}}",
        requestAccountDeletion: "Der er anmodet om sletning af kontoen",
        subFolderCreated: "Mappen {{name}} er oprettet",
        trashEmptied: "Papirkurven er tømt",
        versionedFileRestored: "En version af {{name}} er gendannet"
      }
    },
    biometric: {
      title: "Sikkerhed",
      lockAppAfter: {
        never: "Aldrig",
        immediately: "Med det samme",
        oneMinute: "1 minut",
        fiveMinutes: "5 minutter",
        tenMinutes: "10 minutter",
        fifteenMinutes: "15 minutter",
        thirtyMinutes: "30 minutter",
        oneHour: "1 time",
        minutes: "{{minutes}} minutter"
      },
      items: {
        biometricAuth: "Biometrisk godkendelse",
        lockAppAfter: "Automatisk lås",
        pinOnly: "Kun pinkode"
      },
      prompts: {
        enable: {
          title: "Opret reservepinkode",
          placeholder: "Reservepinkode"
        },
        enableConfirm: {
          title: "Bekræft reservepinkode",
          placeholder: "Bekræft pinkode"
        },
        disable: {
          title: "Deaktivér biometrisk godkendelse",
          message: "Er du sikker på, at du vil deaktivere biometrisk godkendelse?"
        },
        fileProvider: {
          title: "Filudbyder er aktiveret",
          message:
            "Hvis du aktiverer biometrisk godkendelse, bliver filudbyderen deaktiveret. Du kan så ikke få adgang til dine filer i andre apps via Orvex-filudbyderen. Vil du fortsætte?"
        },
        documentsProvider: {
          title: "Dokumentudbyder er aktiveret",
          message:
            "Hvis du aktiverer biometrisk godkendelse, bliver dokumentudbyderen deaktiveret. Du kan så ikke få adgang til dine filer i andre apps via Orvex-dokumentudbyderen. Vil du fortsætte?"
        }
      },
      errors: {
        pinTooShort: "Reservepinkoden skal være på mindst 4 cifre.",
        pinTooLong: "Reservepinkoden må højst være på 128 cifre.",
        pinNotMatching: "Reservepinkoderne er ikke ens.",
        biometricAuthNotAvailable:
          "Biometrisk godkendelse er ikke tilgængelig på denne enhed. Vælg godkendelse med pinkode alene, eller brug en enhed, der understøtter biometrisk godkendelse."
      }
    },
    security: {
      title: "Sikkerhed",
      items: {
        changePassword: "Skift adgangskode",
        "2fa": "Tofaktorgodkendelse",
        biometricAuth: "Biometrisk godkendelse",
        exportMasterKeys: "Eksportér hovednøgler"
      },
      prompts: {
        changePassword1: {
          title: "Skift adgangskode",
          message: "Når du har skiftet adgangskode, bliver du logget ud og skal logge ind igen med din nye adgangskode."
        },
        currentPassword: {
          title: "Din nuværende adgangskode",
          placeholder: "Nuværende adgangskode"
        },
        newPassword: {
          title: "Din nye adgangskode",
          placeholder: "Ny adgangskode"
        },
        confirmNewPassword: {
          title: "Bekræft ny adgangskode",
          placeholder: "Bekræft adgangskode"
        }
      },
      errors: {
        passwordsDoNotMatch: "De nye adgangskoder er ikke ens.",
        unknownOutcome:
          "Forbindelsen blev afbrudt, og din adgangskode er muligvis blevet ændret. Brug den nye, hvis du bliver bedt om at logge ind igen.",
        weak: "Din nye adgangskode er for svag. Vælg en stærkere adgangskode på mindst 10 tegn med både store og små bogstaver, tal og specialtegn."
      }
    },
    twoFactorAuth: {
      title: "Sikkerhed",
      copyKey: "Kopiér nøgle",
      copied: "Nøglen er kopieret til udklipsholderen",
      recoveryKeysMissing:
        "Gendannelsesnøglerne nåede ikke frem. Slå tofaktorgodkendelse fra og til igen for at få nye.",
      items: {
        "2fa": "Tofaktorgodkendelse"
      },
      prompts: {
        enable: {
          title: "Indtast kode",
          placeholder: "Kode"
        }
      }
    },
    account: {
      title: "Konto",
      items: {
        changeAvatar: "Skift profilbillede",
        emailAddress: "E-mailadresse",
        personalInformation: "Personlige oplysninger",
        nickname: "Kaldenavn",
        gdpr: "GDPR-oplysninger",
        more: "Flere kontoindstillinger",
        fileVersioning: "Filversionering",
        fileVersioningInfo: "Slå filversionering til for at bevare tidligere versioner af dine filer.",
        loginAlerts: "Besked ved login",
        loginAlertsInfo: "Få besked, når nogen logger ind på din konto.",
        deleteVersionedFiles: "Slet ældre filversioner",
        deleteAllFilesAndDirectories: "Slet alle filer og mapper",
        logout: "Log ud",
        requestAccountDeletion: "Anmod om sletning af konto",
        requestAccountDeletionInfo:
          "Anmod om at få din konto slettet. Vi sender dig en e-mail med yderligere instruktioner."
      },
      prompts: {
        logout: {
          title: "Log ud",
          revoked:
            "Denne enhed har ikke længere adgang til din konto, for eksempel fordi din adgangskode er blevet ændret et andet sted. Log ud her, og log derefter ind igen.",
          unsaved: "Følgende kunne ikke gemmes eller sendes og går tabt: {{names}}",
          message: "Er du sikker på, at du vil logge ud? Du skal logge ind igen for at få adgang til din konto."
        },
        deleteAccount: {
          title: "Anmod om sletning af konto",
          message:
            "Er du sikker på, at du vil anmode om sletning af din konto? Du modtager en e-mail med yderligere instruktioner."
        },
        "2fa": {
          title: "Tofaktorgodkendelse",
          placeholder: "Kode"
        },
        deleteAllFilesAndDirectories1: {
          title: "Slet alle filer og mapper",
          message: "Er du sikker på, at du vil slette alle filer og mapper? Handlingen kan ikke fortrydes!"
        },
        deleteAllFilesAndDirectories2: {
          title: "Slet alle filer og mapper",
          message: "Er du helt sikker? Handlingen kan ikke fortrydes!"
        },
        deleteVersionedFiles1: {
          title: "Slet ældre filversioner",
          message:
            "Er du sikker på, at du vil slette alle ældre versioner af dine filer? Handlingen kan ikke fortrydes!"
        },
        deleteVersionedFiles2: {
          title: "Slet ældre filversioner",
          message: "Er du helt sikker? Handlingen kan ikke fortrydes!"
        },
        changeEmail: {
          newEmail: {
            title: "Ny e-mailadresse",
            placeholder: "Ny e-mailadresse"
          },
          confirmEmail: {
            title: "Bekræft ny e-mailadresse",
            placeholder: "Bekræft ny e-mailadresse"
          },
          password: {
            title: "Din adgangskode",
            placeholder: "Adgangskode"
          }
        },
        updateNickname: {
          title: "Skift kaldenavn",
          placeholder: "Nyt kaldenavn"
        },
        more: {
          title: "Åbn webappen",
          message: "Du finder flere indstillinger i webappen. Vil du åbne den nu?"
        }
      },
      errors: {
        notAPicture: "Denne fil er ikke et billede.",
        emailsNotMatching: "De nye e-mailadresser er ikke ens.",
        avatarLimit: "Profilbilledet overskrider grænsen på 3 MiB."
      }
    },
    index: {
      title: "Indstillinger",
      back: "Tilbage",
      items: {
        used: "{{used}} af {{max}} brugt ({{percentage}}%)",
        security: "Sikkerhed",
        events: "Hændelser",
        cameraUpload: "Kameraupload",
        fileProvider: "Filudbyder",
        fileProviderInfo: "Aktivér integrationen med Filer i iOS for at få adgang til dine filer uden for appen.",
        documentsProvider: "Dokumentudbyder",
        documentsProviderInfo:
          "Aktivér integrationen med Filer i Android for at få adgang til dine filer uden for appen.",
        contacts: "Kontakter",
        advanced: "Avanceret",
        account: "Konto",
        appearance: "Udseende"
      },
      prompts: {
        fileProvider: {
          title: "Biometrisk godkendelse er aktiveret",
          message:
            "Hvis du aktiverer filudbyderen, bliver biometrisk godkendelse deaktiveret. Du kan så ikke låse appen op med biometrisk godkendelse. Vil du fortsætte?"
        },
        documentsProvider: {
          title: "Biometrisk godkendelse er aktiveret",
          message:
            "Hvis du aktiverer dokumentudbyderen, bliver biometrisk godkendelse deaktiveret. Du kan så ikke låse appen op med biometrisk godkendelse. Vil du fortsætte?"
        }
      }
    },
    appearance: {
      title: "Udseende",
      items: {
        startOn: "Startskærm",
        startOn_home: "Hjem",
        startOn_drive: "Drev",
        startOn_photos: "Billeder",
        startOn_chats: "Chats",
        startOn_notes: "Noter"
      }
    },
    personal: {
      title: "Personlige oplysninger",
      items: {
        firstName: "Fornavn",
        lastName: "Efternavn",
        city: "By",
        country: "Land",
        companyName: "Virksomhedens navn",
        vatId: "Momsnummer",
        street: "Vej",
        postalCode: "Postnummer",
        streetNumber: "Husnummer"
      },
      prompts: {
        edit: {
          title: "Redigér"
        }
      }
    }
  },
  photos: {
    title: "Billeder",
    list: {
      empty: "Ingen billeder endnu",
      emptySearch: "Ingen billeder matcher din søgning",
      error: "Dine billeder kunne ikke indlæses, prøv igen senere"
    },
    state: {
      paused: "Sat på pause",
      synced: "Synkroniseret",
      syncing: "Synkroniserer",
      syncingProgress: "{{done}} af {{total}} elementer synkroniseret"
    },
    menu: {
      settings: "Indstillinger"
    },
    header: {
      selected: "{{count}} valgt"
    },
    settings: {
      albums: {
        title: "Albummer",
        item: {
          missing: "Mangler eller er omdøbt",
          subTitle: "Elementer: {{count}}"
        },
        list: {
          empty: "Ingen albummer",
          emptySearch: "Ingen albummer matcher din søgning",
          error: "Dine albummer kunne ikke indlæses, prøv igen senere"
        }
      },
      index: {
        title: "Indstillinger",
        items: {
          enabled: "Aktiveret",
          albums: "Albummer",
          albumsInfo: "Vælg, hvilke albummer der skal med i kameraupload.",
          cloudDirectory: "Cloudmappe",
          cloudDirectoryNotSet: "Ikke valgt",
          videos: "Videoer",
          videosInfo: "Tag videoer med i kameraupload.",
          cellular: "Mobildata",
          cellularInfo: "Tillad kameraupload via mobildata. Det kan medføre et stort dataforbrug.",
          background: "I baggrunden",
          backgroundInfo:
            "Tillad kameraupload i baggrunden. Det kan medføre et stort batteriforbrug. I baggrunden uploades kun billeder, ikke videoer. Det virker ikke, hvis appen er tvangslukket.",
          lowBattery: "Lavt batteriniveau",
          lowBatteryInfo: "Deaktivér kameraupload, når batteriniveauet er lavt.",
          compress: "Komprimér",
          compressInfo:
            "Komprimér billeder for at spare lagerplads. Det kan forringe billedernes kvalitet. JPG-komprimering med 80% kvalitet.",
          permissionsError: "Manglende tilladelse",
          permissionsErrorInfo: "Giv appen adgang til dine billeder og videoer i systemindstillingerne.",
          onlyDeltasAfterActivation: "Kun nye optagelser",
          onlyDeltasAfterActivationInfo:
            "Når dette er slået til, uploades kun billeder og videoer, der er taget efter aktiveringen af kameraupload."
        },
        errors: {
          noPermissions: "Du skal give appen adgang til billeder og videoer for at kunne se dine billeder.",
          noAlbumsSelected: "Vælg mindst ét album, der skal uploades billeder fra.",
          invalidCloudDirectory: "Den valgte cloudmappe er ugyldig. Vælg en gyldig mappe."
        }
      }
    }
  },
  tabBar: {
    home: "Hjem",
    drive: "Drev",
    photos: "Billeder",
    notes: "Noter",
    chats: "Chats",
    settings: "Indstillinger"
  },
  auth: {
    registrationSuccessful: "Din konto er oprettet! Tjek din e-mail for at bekræfte kontoen.",
    prompts: {
      "2fa": {
        title: "Tofaktorgodkendelse",
        placeholder: "Kode"
      },
      resendConfirmation: {
        title: "Send bekræftelse igen",
        placeholder: "E-mailadresse",
        success: "Der er sendt en bekræftelse til {{email}}, hvis adressen er registreret."
      },
      forgotPassword: {
        title: "Glemt adgangskode",
        placeholder: "E-mailadresse",
        success:
          "Hvis e-mailadressen er registreret, modtager du en e-mail med en vejledning i at nulstille din adgangskode."
      }
    },
    index: {
      signUp: "Opret gratis konto",
      login: "Log ind",
      hero: {
        first: "End-to-end-krypteret",
        second: "cloudplatform"
      }
    },
    login: {
      title: "Log ind",
      welcome: "Velkommen tilbage!",
      loginUsingCreds: "Log ind med din e-mailadresse og adgangskode",
      forgotPassword: "Glemt adgangskoden?",
      login: "Log ind",
      signUp: "Opret gratis konto",
      next: "Næste",
      submit: "Log ind",
      header: {
        cancel: "Annullér"
      },
      errors: {
        emptyFields: "Udfyld alle felter."
      },
      form: {
        email: {
          label: "E-mailadresse",
          placeholder: "Indtast din e-mailadresse"
        },
        password: {
          label: "Adgangskode",
          placeholder: "Indtast din adgangskode"
        }
      }
    },
    register: {
      title: "Opret konto",
      createAccount: "Opret konto",
      resendConfirmationEmail: "Send bekræftelse igen",
      next: "Næste",
      header: {
        cancel: "Annullér",
        title: "Opret konto"
      },
      hero: {
        create: "Opret din gratis konto",
        description: "Vælg de loginoplysninger, du vil bruge til din Orvex-konto."
      },
      form: {
        email: {
          label: "E-mailadresse",
          placeholder: "Indtast din e-mailadresse"
        },
        confirmEmail: {
          label: "Bekræft e-mailadresse",
          placeholder: "Bekræft din e-mailadresse"
        },
        password: {
          label: "Adgangskode",
          placeholder: "Indtast din adgangskode"
        },
        confirmPassword: {
          label: "Bekræft adgangskode",
          placeholder: "Bekræft din adgangskode"
        }
      },
      passwordStrength: {
        length: "Længde",
        uppercase: "Store bogstaver",
        lowercase: "Små bogstaver",
        numbers: "Tal",
        specialCharacters: "Specialtegn",
        weak: "Svag",
        medium: "Middel",
        strong: "Stærk",
        best: "Meget stærk"
      },
      errors: {
        emptyFields: "Udfyld alle felter.",
        passwordsDoNotMatch: "Adgangskoderne er ikke ens.",
        emailAddressesDoNotMatch: "E-mailadresserne er ikke ens.",
        weakPassword:
          "Din adgangskode er for svag. Vælg en stærkere adgangskode på mindst 10 tegn med både store og små bogstaver, tal og specialtegn."
      }
    }
  },
  editPublicLink: {
    title: "Redigér offentligt link",
    cancel: "Annullér",
    shareDialogTile: "Offentligt Orvex-link",
    unsavedChanges: "Ændringer er ikke gemt",
    prompts: {
      keepPassword: "Serveren kan ikke læse linkets adgangskode. Indtast den igen for at beholde den.",
      editPassword: {
        title: "Redigér adgangskode",
        placeholder: "Lad stå tomt for at fjerne den"
      }
    },
    items: {
      enabled: "Aktiveret",
      password: "Adgangskode",
      edit: "Redigér",
      expiration: "Udløb",
      expirationNever: "Aldrig",
      expiration1h: "1 time",
      expiration6h: "6 timer",
      expiration12h: "12 timer",
      expiration1d: "1 dag",
      expiration3d: "3 dage",
      expiration7d: "7 dage",
      expiration14d: "14 dage",
      expiration30d: "30 dage",
      downloadButton: "Downloadknap",
      shareLink: "Del link"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "Vælg kontakter",
      cancel: "Annullér",
      done: "Færdig",
      selectContact: "Vælg kontakt"
    },
    toolbar: {
      selected: "{{countOrName}} valgt"
    },
    list: {
      footer: "Kontakter: {{count}}",
      empty: "Ingen kontakter endnu",
      emptySearch: "Ingen kontakter matcher din søgning",
      error: "Dine kontakter kunne ikke indlæses, prøv igen senere"
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "Vælg elementer",
      cancel: "Annullér",
      done: "Færdig",
      selectItem: "Vælg element",
      selectFile: "Vælg fil",
      selectDirectory: "Vælg mappe",
      selectFiles: "Vælg filer",
      selectDirectories: "Vælg mapper",
      drive: "Drev",
      selectRoot: "Vælg clouddrev",
      selectParent: "Vælg {{parent}}"
    },
    toolbar: {
      selected: "{{countOrName}} valgt"
    },
    list: {
      footer: "Elementer: {{count}}",
      empty: "Intet uploadet endnu",
      emptySearch: "Ingen elementer matcher din søgning",
      error: "Dine filer kunne ikke indlæses, prøv igen senere"
    },
    prompts: {
      createDirectory: {
        title: "Opret mappe",
        placeholder: "Mappens navn",
        success: "{{name}} er oprettet"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "{{countOrName}} valgt",
    header: {
      selectPlaylists: "Vælg playlister",
      cancel: "Annullér",
      done: "Færdig",
      selectPlaylist: "Vælg playliste"
    },
    toolbar: {
      selected: "{{countOrName}} valgt"
    },
    list: {
      footer: "Playlister: {{count}}",
      empty: "Ingen playlister endnu",
      emptySearch: "Ingen playlister matcher din søgning",
      error: "Dine playlister kunne ikke indlæses, prøv igen senere"
    },
    item: {
      subTitle: "Numre: {{count}}, opdateret: {{date}}"
    },
    prompts: {
      createPlaylist: {
        title: "Opret playliste",
        placeholder: "Playlistens navn"
      }
    }
  },
  shareIntent: {
    header: {
      title: "Gem i Orvex",
      cancel: "Annullér",
      upload: "Upload"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "Numre: {{count}}, opdateret: {{date}}",
      menu: {
        play: "Afspil",
        delete: "Slet",
        addToQueue: "Føj til kø",
        cancel: "Annullér"
      }
    },
    list: {
      footer: "Playlister: {{count}}",
      empty: "Ingen playlister endnu",
      emptySearch: "Ingen playlister matcher din søgning",
      error: "Dine playlister kunne ikke indlæses, prøv igen senere"
    },
    playlist: {
      item: {
        menu: {
          play: "Afspil",
          addToPlaylist: "Føj til playliste",
          addToQueue: "Føj til kø",
          removeFromPlaylist: "Fjern fra playliste",
          cancel: "Annullér"
        }
      },
      list: {
        footer: "Numre: {{count}}",
        empty: "Ingen numre endnu",
        emptySearch: "Ingen numre matcher din søgning",
        error: "Dine numre kunne ikke indlæses, prøv igen senere"
      }
    },
    bottom: {
      clearQueue: "Ryd køen",
      position: "Position",
      shuffle: "Bland",
      previous: "Forrige nummer",
      next: "Næste nummer",
      repeatOff: "Gentag: fra",
      repeatTrack: "Gentag: nummer",
      repeatQueue: "Gentag: kø",
      unknownTitle: "Ukendt titel",
      unknownArtist: "Ukendt kunstner",
      noTrackQueued: "Ingen numre i køen"
    },
    prompts: {
      createPlaylist: {
        title: "Opret playliste",
        placeholder: "Playlistens navn"
      },
      deletePlaylist: {
        title: "Slet playliste",
        message: "Er du sikker på, at du vil slette denne playliste? Handlingen kan ikke fortrydes!"
      }
    },
    header: {
      title: "Playlister"
    }
  },
  transfers: {
    info: "Overførsler i gang: {{ongoingTransfers}}, {{speed}}, {{remaining}} tilbage",
    infoNoTime: "Overførsler i gang: {{ongoingTransfers}}, {{speed}}",
    noOngoingTransfers: "Ingen overførsler i gang",
    notUploaded: "{{missing}} af {{total}} filer kunne ikke uploades. {{reason}}",
    interrupted: "Appen blev lukket under uploadet.",
    header: {
      title: "Overførsler",
      back: "Tilbage"
    },
    list: {
      empty: "Ingen overførsler endnu",
      emptySearch: "Ingen overførsler matcher din søgning",
      error: "Dine overførsler kunne ikke indlæses, prøv igen senere"
    },
    transfer: {
      resume: "Genoptag",
      pause: "Sæt på pause",
      cancel: "Annullér",
      cancelAll: "Annullér alle",
      stop: "Stop",
      stopAll: "Stop alle"
    }
  },
  textEditor: {
    unsavedChanges: "Ændringer er ikke gemt",
    savedBeside: "Filen er blevet ændret eller fjernet i mellemtiden. Din tekst er gemt som {{name}}.",
    readOnly: "Skrivebeskyttet",
    savedSuccess: "Ændringerne er gemt",
    saved: "Gemt",
    header: {
      back: "Tilbage"
    }
  },
  contacts: {
    menu: {
      remove: "Fjern",
      block: "Blokér",
      unblock: "Fjern blokering",
      cancel: "Annullér",
      accept: "Acceptér",
      decline: "Afvis"
    }
  },
  biometric: {
    appLockedFor: "Appen er låst. Sekunder tilbage: {{seconds}}",
    authenticateUsingPin: "Lås op med pinkode",
    authenticateUsingBiometrics: "Lås op med biometri",
    prompts: {
      pin: {
        title: "Indtast din pinkode",
        placeholder: "Pinkode"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "For mange forkerte forsøg. Prøv igen senere.",
      incorrectPin: "Forkert pinkode. Prøv igen."
    }
  },
  offlineListHeader: {
    title: "Offlinetilstand"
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
 * The exported type is the one inferred from the literal, not Catalogue itself, because satisfies
 * checks a value without changing its declared type. As a default export it has no fixed name, so
 * an importing module picks its own. Importers of this module share the same object, and it isn't
 * frozen, so treat it as read-only: a text changed at run time would change for each of them.
 */
export default da
