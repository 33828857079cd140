/*
 * Holds the Dutch wording of the app's interface as one nested object of plain strings, grouped by
 * screen or feature, with no logic of its own. The object is checked against the `Catalogue` type
 * taken from the English locale and then handed out as the default export. Text reaches the screen
 * by key path, such as `drive.list.empty`, so the keys are the contract and the Dutch values are
 * the part free to change. The import is type-only and is erased when compiled, so loading Dutch
 * does not pull in the English strings at run time.
 */
import type { Catalogue } from "./en"

/**
 * `satisfies Catalogue` at the end checks keys and values at compile time, yet `nl` keeps its own
 * inferred type; a key that does not fit stops the build. The check cannot see inside strings, so
 * names in double braces must be kept letter for letter: with missing 2 and total 10,
 * `filesNotDownloaded` reads "2 van 10 bestanden konden niet worden gedownload:". Keys ending in
 * `_one` and `_other` split singular from plural, and only the latter carries `{{count}}`.
 * `hourAgo` and `hoursAgo` match on purpose, since Dutch keeps "uur" after a number, while minutes
 * and seconds change form.
 */
const nl = {
  copiedToClipboard: "Gekopieerd naar klembord",
  loading: "Laden",
  localAuthentication: {
    cancelLabel: "Annuleren",
    promptMessage: "Bevestig uw identiteit om door te gaan"
  },
  errors: {
    title: "Fout",
    cannotOpenURL: "De URL kan niet worden geopend.",
    passwordProtected: "Dit document is beveiligd met een wachtwoord.",
    screenFailed: "Dit scherm kon niet worden weergegeven.",
    tryAgain: "Opnieuw proberen",
    youAreOffline: "U bent momenteel offline. Controleer uw internetverbinding.",
    notEnoughDiskSpace: "Er is niet genoeg opslagruimte vrij op dit apparaat.",
    filesNotDownloaded: "{{missing}} van {{total}} bestanden konden niet worden gedownload:",
    sharingNotAvailable: "Delen is niet beschikbaar op dit apparaat.",
    nameTaken: "Er bestaat al een item met deze naam.",
    invalidName: "Deze naam is niet toegestaan.",
    tooLarge: "De inhoud is te groot.",
    wrongCredentials: "Onjuist e-mailadres of wachtwoord.",
    wrongPassword: "Onjuist wachtwoord.",
    wrongCode: "Onjuiste code.",
    emailNotConfirmed: "Bevestig eerst uw e-mailadres.",
    emailTaken: "Dit e-mailadres is al geregistreerd.",
    userNotFound: "Er is geen gebruiker met dit e-mailadres.",
    openInAnotherTab: "Orvex is geopend in een ander tabblad. Sluit dat tabblad om hier verder te gaan.",
    cannotStart: "Orvex kan niet starten in deze browser.",
    fileChanged: "Dit bestand is intussen gewijzigd of verwijderd. Open het opnieuw vanuit de map.",
    itemNoLongerExists: "Dit item bestaat niet meer.",
    publicLinkNoLongerExists: "Deze publieke link bestaat niet meer.",
    playlistNoLongerExists: "Deze afspeellijst bestaat niet meer.",
    trackCannotBePlayed: "Dit nummer kan niet worden afgespeeld."
  },
  alertPrompt: {
    defaults: {
      title: "Titel",
      okText: "OK",
      cancelText: "Annuleren"
    },
    leaveWithoutSaving: "Wilt u weggaan zonder uw wijzigingen op te slaan?",
    exportMasterKeys: {
      title: "Exporteer hoofdsleutels",
      message:
        "U hebt uw hoofdsleutels nog niet geëxporteerd. We raden u ten zeerste aan om ze nu te exporteren en op een veilige plaats te bewaren.",
      okText: "Exporteren",
      cancelText: "Later"
    },
    storageUsageOverLimit: {
      title: "Opslaglimiet overschreden",
      message:
        "U hebt uw opslaglimiet overschreden. Maak ruimte vrij of upgrade uw abonnement om te voorkomen dat er ongewenst gegevens worden verwijderd.",
      okText: "Upgraden",
      cancelText: "Later"
    },
    exportMasterKeys2: {
      title: "Hoofdsleutels exporteren",
      message:
        "We raden je ten zeerste aan om je hoofdsleutels te exporteren en op een veilige plaats te bewaren. Als je je wachtwoord vergeet, heb je zonder je hoofdsleutels geen toegang meer tot je gegevens.",
      okText: "Exporteren",
      cancelText: "Annuleren"
    }
  },
  inputPrompt: {
    defaults: {
      title: "Titel",
      okText: "OK",
      cancelText: "Annuleren"
    }
  },
  drive: {
    itemSharedWith: "{{name}} gedeeld met {{email}}",
    itemShared: "{{name}} gedeeld",
    header: {
      title: {
        drive: "Drive",
        selected: "{{count}} geselecteerd",
        recents: "Recente",
        favorites: "Favorieten",
        sharedIn: "Gedeeld met u",
        sharedOut: "Door u gedeeld",
        offline: "Offline beschikbaar",
        links: "Publieke links",
        trash: "Prullenbak"
      },
      rightView: {
        selectAll: "Alles selecteren",
        deselectAll: "Alles deselecteren",
        actionSheet: {
          cancel: "Annuleren",
          noMediaPermissions: "U moet de app toegang tot uw media geven om foto's en video's te uploaden.",
          itemsUploaded: "{{count}} items geüpload",
          directoryNamePlaceholder: "Mapnaam",
          textFileNamePlaceholder: "Naam van tekstbestand",
          upload: {
            files: "Bestanden uploaden",
            directory: "Map uploaden",
            media: "Media uploaden",
            uploaded: "{{name}} geüpload",
            emptyDirectory: "De geselecteerde map is leeg."
          },
          create: {
            textFile: "Tekstbestand aanmaken",
            directory: "Map aanmaken",
            photo: "Foto maken",
            alreadyExists: "{{name}} bestaat al",
            created: "{{name}} aangemaakt"
          }
        },
        dropdown: {
          transfers: "Overdrachten",
          listMode: "Weergeven als lijst",
          gridMode: "Weergeven als raster",
          bulkActions: "Bulkacties",
          sortBy: {
            sortBy: "Sorteren op",
            ascending: "Oplopend",
            descending: "Aflopend",
            name: {
              title: "Naam",
              ascendingTitle: "A tot Z",
              descendingTitle: "Z tot A"
            },
            uploadDate: {
              title: "Upload datum",
              ascendingTitle: "Oudste eerst",
              descendingTitle: "Nieuwste eerst"
            },
            lastModified: {
              title: "Laatst gewijzigd",
              ascendingTitle: "Oudste eerst",
              descendingTitle: "Nieuwste eerst"
            },
            type: {
              title: "Type",
              ascendingTitle: "Oplopend",
              descendingTitle: "Aflopend"
            },
            size: {
              title: "Grootte",
              ascendingTitle: "Kleinste eerst",
              descendingTitle: "Grootste eerst"
            }
          }
        }
      }
    },
    list: {
      footer: "{{count}} items",
      empty: "Geen items gevonden",
      emptySearch: "Geen items gevonden voor deze zoekopdracht",
      error: "Uw drive kon niet worden geladen, probeer het later opnieuw",
      item: {
        menu: {
          select: "Selecteren",
          deselect: "Deselecteren",
          download: "Downloaden",
          publicLink: "Publieke link",
          share: "Delen",
          export: "Exporteren",
          favorite: "Favoriet",
          unfavorite: "Uit favorieten verwijderen",
          favorited: "Favoriet",
          selectAll: "Alles selecteren",
          deselectAll: "Alles deselecteren",
          info: "Info",
          rename: "Hernoemen",
          move: "Verplaatsen",
          copyId: "ID kopiëren",
          delete: "Verwijderen",
          trash: "Prullenbak",
          restore: "Herstellen",
          preview: "Voorbeeld",
          deletePermanently: "Permanent verwijderen",
          open: "Openen",
          color: "Kleur",
          copyPath: "Pad kopiëren",
          makeAvailableOffline: "Offline beschikbaar maken",
          removeOffline: "Offlinebestand verwijderen",
          downloadFolder: "Map downloaden",
          saveToGallery: "Opslaan in galerij",
          copy: "Kopiëren",
          id: "ID",
          path: "Pad",
          location: "Locatie",
          versionHistory: "Versiegeschiedenis",
          properties: "Eigenschappen",
          clipboard: "Klembord",
          withUser: "Met gebruiker",
          removeSharedIn: "Verwijderen",
          removeSharedOut: "Stoppen met delen",
          disablePublicLink: "Link uitschakelen",
          availableOffline: "Offline beschikbaar",
          share_one: "Item delen",
          share_other: "Deel {{count}} items",
          favorite_one: "Favoriet item",
          favorite_other: "Favoriet {{count}} items",
          move_one: "Item verplaatsen",
          move_other: "Verplaats {{count}} items",
          trash_one: "Item naar prullenbak verplaatsen",
          trash_other: "Verwijder {{count}} items"
        }
      }
    },
    search: {
      list: {
        footer: "{{count}} items",
        empty: "Geen items gevonden",
        emptySearch: "Geen items gevonden voor deze zoekopdracht",
        error: "De zoekresultaten konden niet worden geladen, probeer het later opnieuw"
      }
    },
    prompts: {
      renameItem: {
        title: "Hernoemen",
        placeholder: "Nieuwe naam"
      },
      trashItem: {
        title: "Naar prullenbak verplaatsen",
        message: "Weet u zeker dat u dit item naar de prullenbak wilt verplaatsen? U kunt het later herstellen."
      },
      removeSharedInItem: {
        title: "Verwijderen",
        message:
          "Weet u zeker dat u dit item uit de met u gedeelde items wilt verwijderen? U kunt het dan niet meer zien of openen."
      },
      removeSharedOutItem: {
        title: "Stoppen met delen",
        message: "Weet u zeker dat u dit item niet meer wilt delen? De gebruiker heeft er dan geen toegang meer toe."
      },
      deletePermanently: {
        title: "Permanent verwijderen",
        message: "Weet u zeker dat u dit item permanent wilt verwijderen? Deze actie kan niet ongedaan worden gemaakt!"
      },
      trashItems: {
        title: "Naar prullenbak verplaatsen",
        message: "Weet u zeker dat u {{count}} items naar de prullenbak wilt verplaatsen? U kunt ze later herstellen."
      },
      deleteItemsPermanently: {
        title: "Permanent verwijderen",
        message:
          "Weet u zeker dat u {{count}} items permanent wilt verwijderen? Deze actie kan niet ongedaan worden gemaakt!"
      },
      removeSharedInItems: {
        title: "Verwijderen",
        message:
          "Weet u zeker dat u {{count}} items uit de met u gedeelde items wilt verwijderen? U kunt ze dan niet meer zien of openen."
      },
      removeSharedOutItems: {
        title: "Stoppen met delen",
        message:
          "Weet u zeker dat u {{count}} items niet meer wilt delen? De gebruikers hebben er dan geen toegang meer toe."
      },
      disablePublicLink: {
        title: "Publieke link uitschakelen",
        message: "Weet u zeker dat u deze publieke link wilt uitschakelen? Het adres werkt dan nooit meer."
      },
      disablePublicLinks: {
        title: "Publieke links uitschakelen",
        message:
          "Weet u zeker dat u de publieke links voor {{count}} items wilt uitschakelen? De links werken dan niet meer."
      },
      removeOfflineFiles: {
        title: "Offlinebestanden verwijderen",
        message:
          "Weet u zeker dat u {{count}} offlinebestanden wilt verwijderen? Ze zijn dan niet meer offline beschikbaar."
      }
    }
  },
  gallery: {
    noPreviewAvailable: "Geen voorbeeld beschikbaar"
  },
  nwui: {
    search: {
      placeholder: "Zoeken...",
      cancel: "Annuleren"
    }
  },
  sheets: {
    itemInfo: {
      name: "Naam",
      size: "Grootte",
      type: "Type",
      location: "Locatie",
      modified: "Gewijzigd",
      uploaded: "Geüpload",
      directories: "Mappen",
      files: "Bestanden",
      notAvailable: "N.V.T.",
      creation: "Aangemaakt",
      directory: "Map"
    },
    colorPicker: {
      select: "Selecteren",
      cancel: "Annuleren"
    }
  },
  fileVersionHistory: {
    header: {
      title: "Versiegeschiedenis"
    },
    list: {
      empty: "Nog geen versies",
      emptySearch: "Geen versies gevonden voor deze zoekopdracht",
      error: "De bestandsversies konden niet worden geladen, probeer het later opnieuw",
      item: {
        current: "Huidige",
        delete: "Verwijderen",
        restore: "Herstellen"
      }
    },
    alerts: {
      delete: {
        title: "Versie verwijderen",
        message: "Weet u zeker dat u deze versie wilt verwijderen? Deze actie kan niet ongedaan worden gemaakt!",
        confirm: "Verwijderen",
        cancel: "Annuleren"
      },
      restore: {
        title: "Versie herstellen",
        message: "Weet u zeker dat u deze versie wilt herstellen? Het huidige bestand wordt dan overschreven.",
        confirm: "Herstellen",
        cancel: "Annuleren"
      }
    }
  },
  home: {
    title: "Home",
    container: {
      recents: {
        title: "Recente"
      },
      favorites: {
        title: "Favorieten"
      },
      sharedIn: {
        title: "Gedeeld met u"
      },
      sharedOut: {
        title: "Gedeeld met anderen"
      },
      offline: {
        title: "Offline beschikbaar"
      },
      links: {
        title: "Publieke links"
      },
      trash: {
        title: "Prullenbak"
      }
    },
    listEmpty: {
      recents: "Nog geen recente bestanden",
      favorites: "Nog geen favorieten",
      sharedIn: "Nog geen gedeelde items",
      sharedOut: "Nog geen gedeelde items",
      offline: "Nog geen offline-items",
      links: "Nog geen openbare links",
      trash: "De prullenbak is leeg"
    }
  },
  chats: {
    chat: "Chat",
    chats: "Chats",
    typing: "{{users}} aan het typen...",
    messages: {
      goToNewest: "Naar het nieuwste bericht",
      notSent: "Niet verzonden",
      new: "Nieuw",
      everyone: "Iedereen",
      unknown: "Onbekend",
      edited: "(bewerkt)",
      encryptedTitle: "End-to-end versleutelde chat",
      encryptedText: "Orvex beveiligt elke chat standaard met zero-knowledge end-to-end-versleuteling.",
      undecryptable: "Het bericht kan niet worden ontsleuteld.",
      menu: {
        copyText: "Tekst kopiëren",
        copyId: "ID kopiëren",
        reply: "Beantwoorden",
        edit: "Bewerken",
        delete: "Verwijderen",
        disableEmbeds: "Linkvoorbeelden uitschakelen",
        cancel: "Annuleren"
      },
      time: {
        now: "Nu",
        todayAt: "Vandaag om {{date}}",
        yesterdayAt: "Gisteren om {{date}}",
        secondAgo: "{{seconds}} seconde geleden",
        secondsAgo: "{{seconds}} seconden geleden",
        minuteAgo: "{{minutes}} minuut geleden",
        minutesAgo: "{{minutes}} minuten geleden",
        hourAgo: "{{hours}} uur geleden",
        hoursAgo: "{{hours}} uur geleden"
      }
    },
    menu: {
      leave: "Verlaten",
      delete: "Verwijderen",
      rename: "Hernoemen",
      mute: "Dempen",
      unmute: "Dempen opheffen",
      archive: "Archief",
      unarchive: "Uit archief halen",
      pin: "Pin",
      unpin: "Losmaken",
      favorite: "Favoriet",
      unfavorite: "Uit favorieten verwijderen",
      markAsRead: "Markeren als gelezen",
      participants: "Deelnemers",
      muted: "Gedempt"
    },
    prompts: {
      deleteMessage: {
        title: "Bericht verwijderen",
        message: "Weet u zeker dat u dit bericht wilt verwijderen? Deze actie kan niet ongedaan worden gemaakt!"
      },
      disableEmbeds: {
        title: "Linkvoorbeelden uitschakelen",
        message:
          "Weet u zeker dat u de linkvoorbeelden in dit bericht wilt uitschakelen? Alle ingesloten inhoud wordt dan verwijderd."
      },
      leaveChat: {
        title: "Chat verlaten",
        message:
          "Weet u zeker dat u deze chat wilt verlaten? U kunt dan geen berichten meer zien of verzenden in deze chat."
      },
      deleteChat: {
        title: "Chat verwijderen",
        message:
          "Weet u zeker dat u deze chat wilt verwijderen? De chat verdwijnt uit uw lijst en u kunt er geen berichten meer in zien of verzenden."
      },
      leaveChats: {
        title: "Chats verlaten",
        message:
          "Weet u zeker dat u {{count}} chats wilt verlaten? U kunt dan geen berichten meer zien of verzenden in deze chats."
      },
      deleteChats: {
        title: "Chats verwijderen",
        message:
          "Weet u zeker dat u {{count}} chats wilt verwijderen? De chats verdwijnen uit uw lijst en u kunt er geen berichten meer in zien of verzenden."
      },
      noLongerMember: "U bent geen lid meer van deze chat. Deze tekst is niet verzonden:",
      renameChat: {
        title: "Chat hernoemen",
        placeholder: "Nieuwe naam"
      }
    },
    participants: {
      participants: "Deelnemers",
      participant: "Deelnemer",
      menu: {
        remove: "Verwijderen"
      },
      prompts: {
        remove: {
          title: "Deelnemer verwijderen",
          message:
            "Weet u zeker dat u deze deelnemer wilt verwijderen? Deze persoon kan dan geen berichten meer zien of verzenden in deze chat.",
          success: "{{name}} verwijderd"
        }
      }
    },
    list: {
      empty: "Geen chats gevonden",
      emptySearch: "Geen chats gevonden voor deze zoekopdracht",
      error: "Uw chats konden niet worden geladen, probeer het later opnieuw"
    },
    input: {
      placeholder: "Typ een bericht",
      send: "Verzenden",
      suggestions: {
        emojis: {
          matching: "Emoji's die overeenkomen met {{query}}"
        },
        mention: {
          matching: "Gebruikers die overeenkomen met {{query}}"
        },
        replyTo: {
          replyingTo: "Antwoord aan {{name}}"
        }
      },
      attachment: {
        continues: "Dit duurt langer. De bestanden worden aan het bericht toegevoegd zodra ze klaar zijn.",
        options: {
          addMedia: "Media toevoegen",
          addPhotos: "Foto's toevoegen",
          addFiles: "Bestanden toevoegen",
          addDriveItems: "Drive-items toevoegen",
          cancel: "Annuleren"
        }
      }
    },
    header: {
      newMessages: "{{count}} nieuwe berichten",
      search: "Zoeken in chats...",
      title: "Chats"
    },
    item: {
      draft: "Concept",
      you: "U",
      noMessages: "Nog geen berichten"
    }
  },
  notes: {
    title: "Notities",
    list: {
      footer: "{{count}} items",
      unsaved: "Nog niet opgeslagen",
      keptAsNew: "{{name}} is niet meer beschikbaar. Uw tekst is opgeslagen als nieuwe notitie.",
      empty: "Nog geen notities",
      emptySearch: "Geen notitie gevonden voor deze zoekopdracht",
      error: "Uw notities konden niet worden geladen, probeer het later opnieuw"
    },
    menu: {
      history: "Geschiedenis",
      participants: "Deelnemers",
      type: "Type",
      pin: "Pin",
      unpin: "Losmaken",
      favorite: "Favoriet",
      unfavorite: "Uit favorieten verwijderen",
      tags: "Labels",
      duplicate: "Dupliceren",
      export: "Exporteren",
      clipboard: "Klembord",
      copyId: "ID kopiëren",
      archive: "Archiveren",
      trash: "Naar prullenbak",
      restore: "Herstellen",
      delete: "Verwijderen",
      pinned: "Vastgemaakt",
      favorited: "Favoriet",
      leave: "Verlaten",
      preview: "Voorbeeld",
      rename: "Hernoemen",
      select: "Selecteren",
      deselect: "Deselecteren",
      types: {
        text: "Tekst",
        checklist: "Checklist",
        rich: "Opgemaakte tekst",
        md: "Markdown",
        code: "Code"
      }
    },
    participants: {
      title: "Deelnemers",
      menu: {
        remove: "Verwijderen",
        permissionsWrite: "Schrijfrechten"
      },
      list: {
        footer: "{{count}} deelnemers",
        empty: "Nog geen deelnemers",
        emptySearch: "Geen deelnemer gevonden voor deze zoekopdracht",
        error: "De deelnemers konden niet worden geladen, probeer het later opnieuw"
      }
    },
    tags: {
      names: {
        all: "Alle",
        favorited: "Favorieten",
        archived: "Gearchiveerd",
        pinned: "Vastgemaakt",
        shared: "Gedeeld",
        trash: "Prullenbak"
      },
      menu: {
        rename: "Hernoemen",
        delete: "Verwijderen",
        favorited: "Favoriet"
      }
    },
    history: {
      title: "Geschiedenis",
      noPreview: "Geen voorbeeld beschikbaar",
      restore: "Herstellen",
      list: {
        footer: "{{count}} items",
        empty: "Geen geschiedenis beschikbaar",
        emptySearch: "Geen versie gevonden voor deze zoekopdracht",
        error: "De geschiedenis kon niet worden geladen, probeer het later opnieuw"
      },
      prompts: {
        restore: {
          title: "Notitie herstellen",
          message:
            "Weet u zeker dat u deze versie van de notitie wilt herstellen? De huidige notitie wordt dan overschreven."
        }
      }
    },
    prompts: {
      createNote: {
        title: "Notitie aanmaken",
        placeholder: "Titel van notitie"
      },
      trashNote: {
        title: "Naar prullenbak verplaatsen",
        message: "Weet u zeker dat u deze notitie naar de prullenbak wilt verplaatsen? U kunt deze later herstellen."
      },
      trashNotes: {
        title: "Naar prullenbak verplaatsen",
        message:
          "Weet u zeker dat u {{count}} notities naar de prullenbak wilt verplaatsen? U kunt ze later herstellen."
      },
      renameNote: {
        title: "Notitie hernoemen",
        placeholder: "Nieuwe naam"
      },
      deleteNote: {
        title: "Notitie verwijderen",
        message:
          "Weet u zeker dat u deze notitie permanent wilt verwijderen? Deze actie kan niet ongedaan worden gemaakt!"
      },
      deleteNotes: {
        title: "Notities verwijderen",
        message:
          "Weet u zeker dat u {{count}} notities permanent wilt verwijderen? Deze actie kan niet ongedaan worden gemaakt!"
      },
      leaveNote: {
        title: "Notitie verlaten",
        message: "Weet u zeker dat u deze notitie wilt verlaten? U kunt deze dan niet meer zien of bewerken."
      },
      leaveNotes: {
        title: "Notities verlaten",
        message: "Weet u zeker dat u {{count}} notities wilt verlaten? U kunt ze dan niet meer zien of bewerken."
      },
      removeParticipant: {
        title: "Deelnemer verwijderen",
        message:
          "Weet u zeker dat u deze deelnemer wilt verwijderen? Deze persoon kan de notitie dan niet meer zien of bewerken."
      },
      removeParticipants: {
        title: "Deelnemers verwijderen",
        message:
          "Weet u zeker dat u {{count}} deelnemers wilt verwijderen? Zij kunnen deze notities dan niet meer zien of bewerken."
      },
      createTag: {
        title: "Label aanmaken",
        placeholder: "Labelnaam"
      },
      deleteTag: {
        title: "Label verwijderen",
        message: "Weet u zeker dat u dit label wilt verwijderen? Deze actie kan niet ongedaan worden gemaakt!"
      },
      deleteTags: {
        title: "Labels verwijderen",
        message: "Weet u zeker dat u {{count}} labels wilt verwijderen? Deze actie kan niet ongedaan worden gemaakt!"
      },
      renameTag: {
        title: "Label hernoemen",
        placeholder: "Nieuwe labelnaam"
      }
    },
    header: {
      title: "Notities",
      selected: "{{count}} geselecteerd",
      menu: {
        settings: "Instellingen"
      },
      dropdown: {
        types: {
          markdown: "Markdown",
          checklist: "Checklist",
          text: "Tekst",
          rich: "Opgemaakte tekst",
          code: "Code"
        },
        items: {
          selectAll: "Alles selecteren",
          deselectAll: "Alles deselecteren"
        }
      }
    },
    content: {
      tools: {
        bold: "Vet",
        italic: "Cursief",
        underline: "Onderstrepen",
        strike: "Doorhalen",
        heading: "Kop",
        bulletList: "Opsomming",
        orderedList: "Genummerde lijst",
        quote: "Citaat",
        code: "Code",
        link: "Link",
        undo: "Ongedaan maken",
        redo: "Opnieuw"
      },
      placeholders: {
        text: "Schrijf hier uw tekst...",
        code: "Schrijf hier uw code..."
      }
    }
  },
  listEmpty: {
    error: "Er is een fout opgetreden, probeer het later opnieuw",
    empty: "Niets gevonden",
    emptySearch: "Niets gevonden voor deze zoekopdracht"
  },
  settings: {
    advanced: {
      title: "Geavanceerd",
      prompts: {
        clearCache: {
          title: "Cache wissen",
          message:
            "Als u de cache wist, worden tijdelijke bestanden verwijderd. Lopende uploads of downloads kunnen daardoor worden onderbroken. Weet u zeker dat u wilt doorgaan?"
        },
        clearThumbnails: {
          title: "Miniaturen wissen",
          message:
            "Als u de miniaturen wist, moet de app elke zichtbare miniatuur opnieuw downloaden. Weet u zeker dat u wilt doorgaan?"
        },
        clearTrackPlayer: {
          title: "Spelercache wissen",
          message:
            "Als u de spelercache wist, worden opgeslagen nummers en afbeeldingen uit de cache verwijderd. Het laden kan daarna langer duren. Weet u zeker dat u wilt doorgaan?"
        },
        clearOfflineFiles: {
          title: "Offlinebestanden wissen",
          message:
            "Als u de offlinebestanden wist, worden alle offline beschikbare bestanden van dit apparaat verwijderd. Weet u zeker dat u wilt doorgaan?"
        }
      },
      items: {
        clearCache: "Cache wissen",
        clearThumbnails: "Miniaturen wissen",
        clearTrackPlayer: "Spelercache wissen",
        clearOfflineFiles: "Offlinebestanden wissen",
        fileProviderCache: "FileProvider-cache",
        documentsProviderCache: "DocumentsProvider-cache",
        documentsProviderCacheInfo:
          "De DocumentsProvider-cache versnelt de toegang tot bestanden wanneer u Orvex in andere apps gebruikt.",
        fileProviderCacheInfo:
          "De FileProvider-cache versnelt de toegang tot bestanden wanneer u Orvex in andere apps gebruikt."
      }
    },
    contacts: {
      title: "Contacten",
      tabs: {
        all: "Alle",
        online: "Online",
        offline: "Offline",
        blocked: "Geblokkeerd",
        requests: "Verzoeken",
        pending: "Verzonden"
      },
      listEmpty: {
        all: {
          error: "Uw contacten konden niet worden geladen, probeer het later opnieuw",
          empty: "Geen contacten gevonden",
          emptySearch: "Geen contacten gevonden voor deze zoekopdracht"
        },
        online: {
          error: "Uw contacten konden niet worden geladen, probeer het later opnieuw",
          empty: "Geen onlinecontacten gevonden",
          emptySearch: "Geen onlinecontacten gevonden voor deze zoekopdracht"
        },
        offline: {
          error: "Uw contacten konden niet worden geladen, probeer het later opnieuw",
          empty: "Geen offlinecontacten gevonden",
          emptySearch: "Geen offlinecontacten gevonden voor deze zoekopdracht"
        },
        blocked: {
          error: "Uw contacten konden niet worden geladen, probeer het later opnieuw",
          empty: "Geen geblokkeerde contacten gevonden",
          emptySearch: "Geen geblokkeerde contacten gevonden voor deze zoekopdracht"
        },
        requests: {
          error: "Uw contactverzoeken konden niet worden geladen, probeer het later opnieuw",
          empty: "Geen contactverzoeken gevonden",
          emptySearch: "Geen contactverzoeken gevonden voor deze zoekopdracht"
        },
        pending: {
          error: "Uw contactverzoeken konden niet worden geladen, probeer het later opnieuw",
          empty: "Geen contactverzoeken gevonden",
          emptySearch: "Geen contactverzoeken gevonden voor deze zoekopdracht"
        }
      },
      prompts: {
        removeContact: {
          title: "Contact verwijderen",
          message: "Weet u zeker dat u dit contact wilt verwijderen?",
          success: "{{email}} verwijderd"
        },
        removeContacts: {
          title: "Contacten verwijderen",
          message: "Weet u zeker dat u {{count}} contacten wilt verwijderen?",
          success: "{{count}} contacten verwijderd"
        },
        blockContact: {
          title: "Contact blokkeren",
          message: "Weet u zeker dat u dit contact wilt blokkeren?",
          success: "{{email}} geblokkeerd"
        },
        blockContacts: {
          title: "Contacten blokkeren",
          message: "Weet u zeker dat u {{count}} contacten wilt blokkeren?",
          success: "{{count}} contacten geblokkeerd"
        },
        unblockContact: {
          title: "Contact deblokkeren",
          message: "Weet u zeker dat u dit contact wilt deblokkeren?",
          success: "{{email}} gedeblokkeerd"
        },
        unblockContacts: {
          title: "Contacten deblokkeren",
          message: "Weet u zeker dat u {{count}} contacten wilt deblokkeren?",
          success: "{{count}} contacten gedeblokkeerd"
        },
        sendRequest: {
          title: "Contactverzoek verzenden",
          placeholder: "Orvex-e-mailadres",
          success: "Contactverzoek verzonden naar {{email}}"
        }
      }
    },
    events: {
      title: "Gebeurtenissen",
      event: "Gebeurtenis",
      events: "Gebeurtenissen",
      listEmpty: {
        error: "Uw gebeurtenissen konden niet worden geladen, probeer het later opnieuw",
        empty: "Geen gebeurtenissen gevonden",
        emptySearch: "Geen gebeurtenissen gevonden voor deze zoekopdracht"
      },
      eventInfo: {
        "2faDisabled": "2FA uitgeschakeld",
        "2faEnabled": "2FA ingeschakeld",
        deleteFilePermanently: "{{name}} permanent verwijderd",
        deleteAll: "Alle mappen en bestanden permanent verwijderd",
        codeRedeemed: 'Code "{{code}}" ingewisseld',
        baseFolderCreated: "Hoofdmap aangemaakt",
        deleteFolderPermanently: "{{name}} permanent verwijderd",
        deleteUnfinished: "Onvoltooide uploads verwijderd",
        login: "Ingelogd",
        deleteVersioned: "Alle oude bestandsversies verwijderd",
        emailChangeAttempt: "Poging tot wijzigen van e-mailadres",
        emailChanged: "E-mailadres gewijzigd",
        passwordChanged: "Wachtwoord gewijzigd",
        failedLogin: "Mislukte inlogpoging",
        fileLinkEdited: "Publieke link voor {{name}} bewerkt",
        fileMetadataChanged: "Metadata van {{name}} gewijzigd",
        fileMoved: "{{name}} verplaatst",
        fileRenamed: "{{oldName}} hernoemd naar {{newName}}",
        fileShared: "{{name}} gedeeld met {{email}}",
        fileUploaded: "{{name}} geüpload",
        fileRestored: "{{name}} hersteld",
        fileRm: "{{name}} verwijderd",
        fileTrash: "{{name}} naar prullenbak verplaatst",
        fileVersioned: "{{name}} heeft een nieuwe versie",
        folderColorChanged: "Kleur van map {{name}} gewijzigd",
        folderLinkEdited: "Publieke link van een map bewerkt",
        folderMetadataChanged: "Metadata van map {{name}} gewijzigd",
        folderMoved: "Map {{name}} verplaatst",
        folderRenamed: "Map {{oldName}} hernoemd naar {{newName}}",
        folderShared: "Map {{name}} gedeeld met {{email}}",
        folderRestored: "Map {{name}} hersteld",
        folderTrash: "Map {{name}} naar prullenbak verplaatst",
        itemFavorited: "{{name}} toegevoegd aan favorieten",
        itemUnfavorited: "{{name}} verwijderd uit favorieten",
        removedSharedInItems: "Items verwijderd die zijn gedeeld door {{email}}",
        removedSharedOutItems: "Items verwijderd die zijn gedeeld met {{email}}",
        requestAccountDeletion: "Accountverwijdering aangevraagd",
        subFolderCreated: "Map {{name}} aangemaakt",
        trashEmptied: "Prullenbak geleegd",
        versionedFileRestored: "Versie van {{name}} hersteld"
      }
    },
    biometric: {
      title: "Beveiliging",
      lockAppAfter: {
        never: "Nooit",
        immediately: "Onmiddellijk",
        oneMinute: "1 minuut",
        fiveMinutes: "5 minuten",
        tenMinutes: "10 minuten",
        fifteenMinutes: "15 minuten",
        thirtyMinutes: "30 minuten",
        oneHour: "1 uur",
        minutes: "{{minutes}} minuten"
      },
      items: {
        biometricAuth: "Biometrische authenticatie",
        lockAppAfter: "App vergrendelen na",
        pinOnly: "Alleen PIN"
      },
      prompts: {
        enable: {
          title: "Reserve-PIN instellen",
          placeholder: "Reserve-PIN"
        },
        enableConfirm: {
          title: "Reserve-PIN bevestigen",
          placeholder: "PIN bevestigen"
        },
        disable: {
          title: "Biometrische authenticatie uitschakelen",
          message: "Weet je zeker dat je biometrische authenticatie wilt uitschakelen?"
        },
        fileProvider: {
          title: "Bestandsprovider ingeschakeld",
          message:
            "Als u biometrische authenticatie inschakelt, wordt de bestandsprovider uitgeschakeld. U hebt dan in andere apps geen toegang meer tot uw bestanden via de Orvex-bestandsprovider. Wilt u doorgaan?"
        },
        documentsProvider: {
          title: "Documentenprovider ingeschakeld",
          message:
            "Als u biometrische authenticatie inschakelt, wordt de documentenprovider uitgeschakeld. U hebt dan in andere apps geen toegang meer tot uw bestanden via de Orvex-documentenprovider. Wilt u doorgaan?"
        }
      },
      errors: {
        pinTooShort: "De reserve-PIN moet minstens 4 cijfers lang zijn.",
        pinTooLong: "De reserve-PIN mag niet langer zijn dan 128 cijfers.",
        pinNotMatching: "De reserve-PIN-codes komen niet overeen.",
        biometricAuthNotAvailable:
          "Biometrische authenticatie is niet beschikbaar op dit apparaat. Schakel alstublieft authenticatie met alleen PIN in of gebruik een apparaat dat biometrische authenticatie ondersteunt."
      }
    },
    security: {
      title: "Beveiliging",
      items: {
        changePassword: "Wachtwoord wijzigen",
        "2fa": "Twee-factorenauthenticatie",
        biometricAuth: "Biometrische authenticatie",
        exportMasterKeys: "Hoofdsleutels exporteren"
      },
      prompts: {
        changePassword1: {
          title: "Wachtwoord wijzigen",
          message:
            "Nadat u uw wachtwoord hebt gewijzigd, wordt u uitgelogd en moet u opnieuw inloggen met uw nieuwe wachtwoord."
        },
        currentPassword: {
          title: "Je huidige wachtwoord",
          placeholder: "Huidig wachtwoord"
        },
        newPassword: {
          title: "Je nieuwe wachtwoord",
          placeholder: "Nieuw wachtwoord"
        },
        confirmNewPassword: {
          title: "Nieuw wachtwoord bevestigen",
          placeholder: "Wachtwoord bevestigen"
        }
      },
      errors: {
        passwordsDoNotMatch: "De nieuwe wachtwoorden komen niet overeen.",
        unknownOutcome:
          "De verbinding is verbroken en je wachtwoord is mogelijk gewijzigd. Gebruik het nieuwe als je opnieuw moet inloggen.",
        weak: "Uw nieuwe wachtwoord is te zwak. Kies een sterker wachtwoord van minstens 10 tekens, met hoofdletters, kleine letters, cijfers en speciale tekens."
      }
    },
    twoFactorAuth: {
      title: "Beveiliging",
      copyKey: "Sleutel kopiëren",
      copied: "Sleutel gekopieerd naar klembord",
      recoveryKeysMissing:
        "De herstelsleutels zijn niet aangekomen. Schakel twee-factorenauthenticatie uit en weer in om nieuwe te krijgen.",
      items: {
        "2fa": "Twee-factorenauthenticatie"
      },
      prompts: {
        enable: {
          title: "Voer de code in",
          placeholder: "Code"
        }
      }
    },
    account: {
      title: "Account",
      items: {
        changeAvatar: "Profielfoto wijzigen",
        emailAddress: "E-mailadres",
        personalInformation: "Persoonlijke gegevens",
        nickname: "Bijnaam",
        gdpr: "AVG-informatie",
        more: "Meer accountinstellingen",
        fileVersioning: "Bestandsversies",
        fileVersioningInfo: "Schakel bestandsversies in om wijzigingen in uw bestanden bij te houden.",
        loginAlerts: "Inlogmeldingen",
        loginAlertsInfo: "Ontvang een melding wanneer er op uw account wordt ingelogd.",
        deleteVersionedFiles: "Oude bestandsversies verwijderen",
        deleteAllFilesAndDirectories: "Alle bestanden en mappen verwijderen",
        logout: "Uitloggen",
        requestAccountDeletion: "Accountverwijdering aanvragen",
        requestAccountDeletionInfo:
          "Vraag de verwijdering van je account aan. We sturen je een e-mail met verdere instructies."
      },
      prompts: {
        logout: {
          title: "Uitloggen",
          revoked:
            "Dit apparaat heeft geen toegang meer tot uw account, bijvoorbeeld omdat uw wachtwoord ergens anders is gewijzigd. Log hier uit en log daarna opnieuw in.",
          unsaved: "Het volgende kon niet worden opgeslagen of verzonden en gaat verloren: {{names}}",
          message:
            "Weet u zeker dat u wilt uitloggen? U moet daarna opnieuw inloggen om toegang te krijgen tot uw account."
        },
        deleteAccount: {
          title: "Accountverwijdering aanvragen",
          message:
            "Weet u zeker dat u de verwijdering van uw account wilt aanvragen? U ontvangt een e-mail met verdere instructies."
        },
        "2fa": {
          title: "Twee-factorenauthenticatie",
          placeholder: "Code"
        },
        deleteAllFilesAndDirectories1: {
          title: "Alle bestanden en mappen verwijderen",
          message:
            "Weet u zeker dat u alle bestanden en mappen wilt verwijderen? Deze actie kan niet ongedaan worden gemaakt!"
        },
        deleteAllFilesAndDirectories2: {
          title: "Alle bestanden en mappen verwijderen",
          message: "Weet u het echt zeker? Deze actie kan niet ongedaan worden gemaakt!"
        },
        deleteVersionedFiles1: {
          title: "Oude bestandsversies verwijderen",
          message:
            "Weet u zeker dat u alle oude bestandsversies wilt verwijderen? Deze actie kan niet ongedaan worden gemaakt!"
        },
        deleteVersionedFiles2: {
          title: "Oude bestandsversies verwijderen",
          message: "Weet u het echt zeker? Deze actie kan niet ongedaan worden gemaakt!"
        },
        changeEmail: {
          newEmail: {
            title: "Nieuw e-mailadres",
            placeholder: "Nieuw e-mailadres"
          },
          confirmEmail: {
            title: "Nieuw e-mailadres bevestigen",
            placeholder: "Nieuw e-mailadres bevestigen"
          },
          password: {
            title: "Je wachtwoord",
            placeholder: "Wachtwoord"
          }
        },
        updateNickname: {
          title: "Bijnaam wijzigen",
          placeholder: "Nieuwe bijnaam"
        },
        more: {
          title: "Open Web App",
          message: "Meer instellingen vindt u in de webapp. Wilt u deze nu openen?"
        }
      },
      errors: {
        notAPicture: "Dit bestand is geen afbeelding.",
        emailsNotMatching: "De nieuwe e-mailadressen komen niet overeen.",
        avatarLimit: "De profielfoto is groter dan de limiet van 3 MiB."
      }
    },
    index: {
      title: "Instellingen",
      back: "Terug",
      items: {
        used: "{{used}} van {{max}} gebruikt ({{percentage}}%)",
        security: "Beveiliging",
        events: "Gebeurtenissen",
        cameraUpload: "Cameraupload",
        fileProvider: "Bestandsprovider",
        fileProviderInfo:
          "Schakel de integratie met de iOS-app Bestanden in om ook buiten deze app toegang te hebben tot uw bestanden.",
        documentsProvider: "Documentenprovider",
        documentsProviderInfo:
          "Schakel de integratie met de Android-app Bestanden in om ook buiten deze app toegang te hebben tot uw bestanden.",
        contacts: "Contacten",
        advanced: "Geavanceerd",
        account: "Account",
        appearance: "Weergave"
      },
      prompts: {
        fileProvider: {
          title: "Biometrische authenticatie ingeschakeld",
          message:
            "Als u de bestandsprovider inschakelt, wordt biometrische authenticatie uitgeschakeld. U kunt de app dan niet meer biometrisch ontgrendelen. Wilt u doorgaan?"
        },
        documentsProvider: {
          title: "Biometrische authenticatie ingeschakeld",
          message:
            "Als u de documentenprovider inschakelt, wordt biometrische authenticatie uitgeschakeld. U kunt de app dan niet meer biometrisch ontgrendelen. Wilt u doorgaan?"
        }
      }
    },
    appearance: {
      title: "Weergave",
      items: {
        startOn: "Startscherm",
        startOn_home: "Home",
        startOn_drive: "Drive",
        startOn_photos: "Foto's",
        startOn_chats: "Chats",
        startOn_notes: "Notities"
      }
    },
    personal: {
      title: "Persoonlijke gegevens",
      items: {
        firstName: "Voornaam",
        lastName: "Achternaam",
        city: "Plaats",
        country: "Land",
        companyName: "Bedrijfsnaam",
        vatId: "BTW-nummer",
        street: "Straat",
        postalCode: "Postcode",
        streetNumber: "Huisnummer"
      },
      prompts: {
        edit: {
          title: "Bewerken"
        }
      }
    }
  },
  photos: {
    title: "Foto's",
    list: {
      empty: "Nog geen foto's",
      emptySearch: "Geen foto's gevonden voor deze zoekopdracht",
      error: "Uw foto's konden niet worden geladen, probeer het later opnieuw"
    },
    state: {
      paused: "Gepauzeerd",
      synced: "Gesynchroniseerd",
      syncing: "Synchroniseren",
      syncingProgress: "{{done}} van {{total}} items gesynchroniseerd"
    },
    menu: {
      settings: "Instellingen"
    },
    header: {
      selected: "{{count}} geselecteerd"
    },
    settings: {
      albums: {
        title: "Albums",
        item: {
          missing: "Ontbreekt of is hernoemd",
          subTitle: "{{count}} items"
        },
        list: {
          empty: "Geen albums gevonden",
          emptySearch: "Geen albums gevonden voor deze zoekopdracht",
          error: "Uw albums konden niet worden geladen, probeer het later opnieuw"
        }
      },
      index: {
        title: "Instellingen",
        items: {
          enabled: "Ingeschakeld",
          albums: "Albums",
          albumsInfo: "Selecteer de albums voor de camera-upload.",
          cloudDirectory: "Cloudmap",
          cloudDirectoryNotSet: "Niet ingesteld",
          videos: "Video's",
          videosInfo: "Neem ook video's mee in de camera-upload.",
          cellular: "Mobiele data",
          cellularInfo: "Sta cameraupload via mobiele data toe. Dit kan veel data verbruiken.",
          background: "Op de achtergrond",
          backgroundInfo:
            "Sta camera-upload op de achtergrond toe. Dit kan veel batterij verbruiken. Op de achtergrond worden alleen afbeeldingen geüpload. Werkt alleen als de app niet geforceerd is gestopt.",
          lowBattery: "Batterij bijna leeg",
          lowBatteryInfo: "Schakel camera-upload uit wanneer de batterij bijna leeg is.",
          compress: "Comprimeren",
          compressInfo:
            "Comprimeer foto's om opslagruimte te besparen. Dit kan de kwaliteit van de foto's verminderen. JPG-compressie met 80% kwaliteit.",
          permissionsError: "Toestemming ontbreekt",
          permissionsErrorInfo: "Geef de app in de systeeminstellingen toegang tot uw foto's en video's.",
          onlyDeltasAfterActivation: "Alleen nieuwe opnamen",
          onlyDeltasAfterActivationInfo:
            "Als dit is ingeschakeld, worden alleen foto's en video's geüpload die na het inschakelen van de camera-upload zijn gemaakt."
        },
        errors: {
          noPermissions: "U moet de app toegang geven tot uw foto's en video's.",
          noAlbumsSelected: "Selecteer minstens één album waaruit foto's worden geüpload.",
          invalidCloudDirectory: "De geselecteerde cloudmap is ongeldig. Selecteer een geldige map."
        }
      }
    }
  },
  tabBar: {
    home: "Home",
    drive: "Drive",
    photos: "Foto's",
    notes: "Notities",
    chats: "Chats",
    settings: "Instellingen"
  },
  auth: {
    registrationSuccessful: "Registratie geslaagd! Controleer uw e-mail om uw account te bevestigen.",
    prompts: {
      "2fa": {
        title: "Twee-factorenauthenticatie",
        placeholder: "Code"
      },
      resendConfirmation: {
        title: "Bevestiging opnieuw sturen",
        placeholder: "E-mailadres",
        success: "Bevestigingsmail verzonden naar {{email}} als dit adres geregistreerd is."
      },
      forgotPassword: {
        title: "Wachtwoord vergeten",
        placeholder: "E-mailadres",
        success:
          "Als het e-mailadres geregistreerd is, ontvangt u een e-mail met instructies om uw wachtwoord opnieuw in te stellen."
      }
    },
    index: {
      signUp: "Registreer je gratis",
      login: "Inloggen",
      hero: {
        first: "End-to-end versleuteld",
        second: "Cloud Platform"
      }
    },
    login: {
      title: "Inloggen",
      welcome: "Welkom terug!",
      loginUsingCreds: "Log in met uw gegevens",
      forgotPassword: "Wachtwoord vergeten?",
      login: "Inloggen",
      signUp: "Registreer je gratis",
      next: "Volgende",
      submit: "Inloggen",
      header: {
        cancel: "Annuleren"
      },
      errors: {
        emptyFields: "Vul alstublieft alle velden in."
      },
      form: {
        email: {
          label: "E-mailadres",
          placeholder: "Voer uw e-mailadres in"
        },
        password: {
          label: "Wachtwoord",
          placeholder: "Voer uw wachtwoord in"
        }
      }
    },
    register: {
      title: "Registreren",
      createAccount: "Account aanmaken",
      resendConfirmationEmail: "Bevestiging opnieuw sturen",
      next: "Volgende",
      header: {
        cancel: "Annuleren",
        title: "Registreren"
      },
      hero: {
        create: "Maak uw gratis account aan",
        description: "Stel uw inloggegevens in om aan de slag te gaan met uw Orvex-account."
      },
      form: {
        email: {
          label: "E-mailadres",
          placeholder: "Voer uw e-mailadres in"
        },
        confirmEmail: {
          label: "E-mailadres bevestigen",
          placeholder: "Bevestig uw e-mailadres"
        },
        password: {
          label: "Wachtwoord",
          placeholder: "Voer uw wachtwoord in"
        },
        confirmPassword: {
          label: "Wachtwoord bevestigen",
          placeholder: "Bevestig je wachtwoord"
        }
      },
      passwordStrength: {
        length: "Lengte",
        uppercase: "Hoofdletters",
        lowercase: "Kleine letters",
        numbers: "Cijfers",
        specialCharacters: "Speciale tekens",
        weak: "Zwak",
        medium: "Medium",
        strong: "Sterk",
        best: "Zeer sterk"
      },
      errors: {
        emptyFields: "Vul alstublieft alle velden in.",
        passwordsDoNotMatch: "De wachtwoorden komen niet overeen.",
        emailAddressesDoNotMatch: "De e-mailadressen komen niet overeen.",
        weakPassword:
          "Uw wachtwoord is te zwak. Kies een sterker wachtwoord van minstens 10 tekens, met hoofdletters, kleine letters, cijfers en speciale tekens."
      }
    }
  },
  editPublicLink: {
    title: "Publieke link bewerken",
    cancel: "Annuleren",
    shareDialogTile: "Publieke Orvex-link",
    unsavedChanges: "Niet-opgeslagen wijzigingen",
    prompts: {
      keepPassword: "De server kan het wachtwoord van de link niet lezen. Voer het opnieuw in om het te behouden.",
      editPassword: {
        title: "Wachtwoord wijzigen",
        placeholder: "Laat leeg om het te verwijderen"
      }
    },
    items: {
      enabled: "Ingeschakeld",
      password: "Wachtwoord",
      edit: "Bewerken",
      expiration: "Geldigheid",
      expirationNever: "Onbeperkt",
      expiration1h: "1 uur",
      expiration6h: "6 uur",
      expiration12h: "12 uur",
      expiration1d: "1 dag",
      expiration3d: "3 dagen",
      expiration7d: "7 dagen",
      expiration14d: "14 dagen",
      expiration30d: "30 dagen",
      downloadButton: "Downloadknop",
      shareLink: "Link delen"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "Kies contacten",
      cancel: "Annuleren",
      done: "Gereed",
      selectContact: "Kies contact"
    },
    toolbar: {
      selected: "{{countOrName}} geselecteerd"
    },
    list: {
      footer: "{{count}} contacten",
      empty: "Nog geen contacten",
      emptySearch: "Geen contacten gevonden voor deze zoekopdracht",
      error: "Uw contacten konden niet worden geladen, probeer het later opnieuw"
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "Selecteer items",
      cancel: "Annuleren",
      done: "Gereed",
      selectItem: "Selecteer item",
      selectFile: "Selecteer bestand",
      selectDirectory: "Selecteer map",
      selectFiles: "Selecteer bestanden",
      selectDirectories: "Selecteer mappen",
      drive: "Drive",
      selectRoot: "Selecteer clouddrive",
      selectParent: "Selecteer {{parent}}"
    },
    toolbar: {
      selected: "{{countOrName}} geselecteerd"
    },
    list: {
      footer: "{{count}} items",
      empty: "Nog niets geüpload",
      emptySearch: "Geen items gevonden voor deze zoekopdracht",
      error: "Uw bestanden konden niet worden geladen, probeer het later opnieuw"
    },
    prompts: {
      createDirectory: {
        title: "Map aanmaken",
        placeholder: "Mapnaam",
        success: "{{name}} aangemaakt"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "{{countOrName}} geselecteerd",
    header: {
      selectPlaylists: "Selecteer afspeellijsten",
      cancel: "Annuleren",
      done: "Gereed",
      selectPlaylist: "Selecteer afspeellijst"
    },
    toolbar: {
      selected: "{{countOrName}} geselecteerd"
    },
    list: {
      footer: "{{count}} afspeellijsten",
      empty: "Nog geen afspeellijsten",
      emptySearch: "Geen afspeellijsten gevonden voor deze zoekopdracht",
      error: "Uw afspeellijsten konden niet worden geladen, probeer het later opnieuw"
    },
    item: {
      subTitle: "{{count}} nummers, bijgewerkt {{date}}"
    },
    prompts: {
      createPlaylist: {
        title: "Afspeellijst aanmaken",
        placeholder: "Naam van afspeellijst"
      }
    }
  },
  shareIntent: {
    header: {
      title: "Opslaan in Orvex",
      cancel: "Annuleren",
      upload: "Uploaden"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "{{count}} nummers, bijgewerkt {{date}}",
      menu: {
        play: "Afspelen",
        delete: "Verwijderen",
        addToQueue: "Aan wachtrij toevoegen",
        cancel: "Annuleren"
      }
    },
    list: {
      footer: "{{count}} afspeellijsten",
      empty: "Nog geen afspeellijsten",
      emptySearch: "Geen afspeellijsten gevonden voor deze zoekopdracht",
      error: "Uw afspeellijsten konden niet worden geladen, probeer het later opnieuw"
    },
    playlist: {
      item: {
        menu: {
          play: "Afspelen",
          addToPlaylist: "Aan afspeellijst toevoegen",
          addToQueue: "Aan wachtrij toevoegen",
          removeFromPlaylist: "Uit afspeellijst verwijderen",
          cancel: "Annuleren"
        }
      },
      list: {
        footer: "{{count}} nummers",
        empty: "Nog geen nummers",
        emptySearch: "Geen nummers gevonden voor deze zoekopdracht",
        error: "Uw nummers konden niet worden geladen, probeer het later opnieuw"
      }
    },
    bottom: {
      clearQueue: "Wachtrij wissen",
      position: "Positie",
      shuffle: "Willekeurige volgorde",
      previous: "Vorig nummer",
      next: "Volgend nummer",
      repeatOff: "Herhalen: uit",
      repeatTrack: "Herhalen: nummer",
      repeatQueue: "Herhalen: wachtrij",
      unknownTitle: "Onbekende titel",
      unknownArtist: "Onbekende artiest",
      noTrackQueued: "Geen nummer in wachtrij"
    },
    prompts: {
      createPlaylist: {
        title: "Afspeellijst aanmaken",
        placeholder: "Naam van afspeellijst"
      },
      deletePlaylist: {
        title: "Afspeellijst verwijderen",
        message: "Weet u zeker dat u deze afspeellijst wilt verwijderen? Deze actie kan niet ongedaan worden gemaakt!"
      }
    },
    header: {
      title: "Afspeellijsten"
    }
  },
  transfers: {
    info: "Overdracht van {{ongoingTransfers}} items met {{speed}}, {{remaining}} resterend",
    infoNoTime: "Overdracht van {{ongoingTransfers}} items met {{speed}}",
    noOngoingTransfers: "Geen lopende overdrachten",
    notUploaded: "{{missing}} van {{total}} bestanden konden niet worden geüpload. {{reason}}",
    interrupted: "De app is tijdens het uploaden gesloten.",
    header: {
      title: "Overdrachten",
      back: "Terug"
    },
    list: {
      empty: "Nog geen overdrachten",
      emptySearch: "Geen overdrachten gevonden voor deze zoekopdracht",
      error: "Uw overdrachten konden niet worden geladen, probeer het later opnieuw"
    },
    transfer: {
      resume: "Hervatten",
      pause: "Pauzeren",
      cancel: "Annuleren",
      cancelAll: "Alles annuleren",
      stop: "Stop",
      stopAll: "Alles stoppen"
    }
  },
  textEditor: {
    unsavedChanges: "Niet-opgeslagen wijzigingen",
    savedBeside: "Dit bestand is intussen gewijzigd of verwijderd. Uw tekst is opgeslagen als {{name}}.",
    readOnly: "Alleen-lezen",
    savedSuccess: "Succesvol opgeslagen",
    saved: "Opgeslagen",
    header: {
      back: "Terug"
    }
  },
  contacts: {
    menu: {
      remove: "Verwijderen",
      block: "Blokkeren",
      unblock: "Deblokkeren",
      cancel: "Annuleren",
      accept: "Accepteren",
      decline: "Weigeren"
    }
  },
  biometric: {
    appLockedFor: "App nog {{seconds}} seconden vergrendeld",
    authenticateUsingPin: "Ontgrendelen met PIN",
    authenticateUsingBiometrics: "Ontgrendelen met biometrie",
    prompts: {
      pin: {
        title: "Voer uw PIN in",
        placeholder: "PIN"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "Te veel onjuiste pogingen. Probeer het later opnieuw.",
      incorrectPin: "Onjuiste PIN. Probeer het opnieuw."
    }
  },
  offlineListHeader: {
    title: "Offlinemodus"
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
 * Importers pick their own local name for a default export, so renaming `nl` here does not affect
 * them, whereas renaming a key inside the object does. The module is evaluated once and every
 * importer gets the same object, which is not frozen, so writing to it in one place would change
 * the text everywhere.
 */
export default nl
