/*
 * Supplies the Norwegian interface text of the app as one nested object of strings, grouped by
 * screen or feature and then by the part of the screen that shows it, such as header, menu, list,
 * prompts or errors. Nothing is computed here: the strings are fixed, and the parts that vary are
 * left as {{name}} placeholders for the code that displays them to fill in. The object's shape is
 * tied at compile time to the Catalogue type of the English locale. That import is type-only, so
 * it is erased on build and loading this module does not load the English strings.
 */
import type { Catalogue } from "./en"

/**
 * Keys and {{...}} names are the contract with calling code; only the Norwegian around them can
 * change freely. A renamed placeholder still compiles when the value is typed as plain string, but
 * is no longer filled. With missing 2 and total 5, errors.filesNotDownloaded reads "2 av 5 filer
 * kunne ikke lastes ned:". Some text supplies its own unit: settings.index.items.used already has
 * the % sign, so percentage must be a bare number. Singular and plural are separate keys, such as
 * secondAgo and secondsAgo, or share_one and share_other, where only the latter shows {{count}}.
 * Keys like "2fa" need quotes because identifiers cannot start with a digit.
 */
const no = {
  copiedToClipboard: "Kopiert til utklippstavlen",
  loading: "Laster",
  localAuthentication: {
    cancelLabel: "Avbryt",
    promptMessage: "Bekreft identiteten din for å fortsette"
  },
  errors: {
    title: "Feil",
    cannotOpenURL: "Kan ikke åpne lenken.",
    passwordProtected: "Dette dokumentet er beskyttet med passord.",
    screenFailed: "Denne skjermen kunne ikke vises.",
    tryAgain: "Prøv igjen",
    youAreOffline: "Du er frakoblet. Vennligst sjekk internettforbindelsen din.",
    notEnoughDiskSpace: "Det er ikke nok ledig plass på enheten.",
    filesNotDownloaded: "{{missing}} av {{total}} filer kunne ikke lastes ned:",
    sharingNotAvailable: "Deling er ikke tilgjengelig på denne enheten.",
    nameTaken: "Det finnes allerede et element med dette navnet.",
    invalidName: "Dette navnet er ikke tillatt.",
    tooLarge: "Innholdet er for stort.",
    wrongCredentials: "Feil e-postadresse eller passord.",
    wrongPassword: "Feil passord.",
    wrongCode: "Feil kode.",
    emailNotConfirmed: "Bekreft e-postadressen din først.",
    emailTaken: "Denne e-postadressen er allerede registrert.",
    userNotFound: "Det finnes ingen bruker med denne e-postadressen.",
    openInAnotherTab: "Orvex er åpen i en annen fane. Lukk den fanen for å fortsette her.",
    cannotStart: "Orvex kan ikke starte i denne nettleseren.",
    fileChanged: "Filen er endret eller fjernet i mellomtiden. Åpne den på nytt fra mappen.",
    itemNoLongerExists: "Dette elementet finnes ikke lenger.",
    publicLinkNoLongerExists: "Denne offentlige lenken finnes ikke lenger.",
    playlistNoLongerExists: "Denne spillelisten finnes ikke lenger.",
    trackCannotBePlayed: "Denne låten kan ikke spilles av."
  },
  alertPrompt: {
    defaults: {
      title: "Tittel",
      okText: "OK",
      cancelText: "Avbryt"
    },
    leaveWithoutSaving: "Vil du gå ut uten å lagre endringene?",
    exportMasterKeys: {
      title: "Eksporter hovednøkler",
      message:
        "Du har ikke eksportert dine hovednøkler ennå. Vi anbefaler på det sterkeste at du eksporterer dem nå og oppbevarer dem på et trygt sted.",
      okText: "Eksporter",
      cancelText: "Senere"
    },
    storageUsageOverLimit: {
      title: "Lagringsgrensen er overskredet",
      message:
        "Du har overskredet lagringsgrensen din. Vennligst frigjør plass eller oppgrader abonnementet ditt, slik at du unngår at dataene dine blir slettet.",
      okText: "Oppgrader",
      cancelText: "Senere"
    },
    exportMasterKeys2: {
      title: "Eksporter master nøkler",
      message:
        "Vi anbefaler på det sterkeste at du eksporterer dine master nøkler og oppbevarer dem på et trygt sted. Hvis du glemmer passordet ditt, får du ikke tilgang til dataene dine uten disse nøklene.",
      okText: "Eksporter",
      cancelText: "Avbryt"
    }
  },
  inputPrompt: {
    defaults: {
      title: "Tittel",
      okText: "OK",
      cancelText: "Avbryt"
    }
  },
  drive: {
    itemSharedWith: "{{name}} er delt med {{email}}",
    itemShared: "{{name}} er delt",
    header: {
      title: {
        drive: "Drive",
        selected: "{{count}} valgt",
        recents: "Nylig",
        favorites: "Favoritter",
        sharedIn: "Delt med deg",
        sharedOut: "Delt med andre",
        offline: "Tilgjengelig offline",
        links: "Offentlige lenker",
        trash: "Papirkurv"
      },
      rightView: {
        selectAll: "Velg alle",
        deselectAll: "Opphev alle valg",
        actionSheet: {
          cancel: "Avbryt",
          noMediaPermissions: "Du må gi tilgang til bilder og videoer for å kunne laste dem opp.",
          itemsUploaded: "{{count}} elementer er lastet opp",
          directoryNamePlaceholder: "Navn på mappen",
          textFileNamePlaceholder: "Navn på tekstfilen",
          upload: {
            files: "Last opp filer",
            directory: "Last opp mappe",
            media: "Last opp bilder og videoer",
            uploaded: "{{name}} er lastet opp",
            emptyDirectory: "Den valgte mappen er tom."
          },
          create: {
            textFile: "Opprett tekstfil",
            directory: "Opprett mappe",
            photo: "Ta bilde",
            alreadyExists: "{{name}} finnes allerede",
            created: "{{name}} er opprettet"
          }
        },
        dropdown: {
          transfers: "Overføringer",
          listMode: "Vis som Liste",
          gridMode: "Vis som rutenett",
          bulkActions: "Massehandlinger",
          sortBy: {
            sortBy: "Sorter etter",
            ascending: "Stigende",
            descending: "Synkende",
            name: {
              title: "Navn",
              ascendingTitle: "A til Å",
              descendingTitle: "Å til A"
            },
            uploadDate: {
              title: "Opplastingsdato",
              ascendingTitle: "Eldste først",
              descendingTitle: "Nyeste først"
            },
            lastModified: {
              title: "Sist endret",
              ascendingTitle: "Eldste først",
              descendingTitle: "Nyeste først"
            },
            type: {
              title: "Type",
              ascendingTitle: "Stigende",
              descendingTitle: "Synkende"
            },
            size: {
              title: "Størrelse",
              ascendingTitle: "Minste først",
              descendingTitle: "Største først"
            }
          }
        }
      }
    },
    list: {
      footer: "{{count}} elementer",
      empty: "Ingen elementer",
      emptySearch: "Ingen elementer samsvarer med søket",
      error: "Kunne ikke laste inn skydisken din, vennligst prøv igjen senere",
      item: {
        menu: {
          select: "Velg",
          deselect: "Opphev valg",
          download: "Last ned",
          publicLink: "Offentlig lenke",
          share: "Del",
          export: "Eksporter",
          favorite: "Favoritt",
          unfavorite: "Fjernet fra favoritter",
          favorited: "Favorittmerket",
          selectAll: "Velg alle",
          deselectAll: "Opphev alle valg",
          info: "Info",
          rename: "Gi nytt navn",
          move: "Flytt",
          copyId: "Kopier ID",
          delete: "Slett",
          trash: "Papirkurv",
          restore: "Gjenopprett",
          preview: "Forhåndsvis",
          deletePermanently: "Slett permanent",
          open: "Åpne",
          color: "Farge",
          copyPath: "Kopier bane",
          makeAvailableOffline: "Gjøre tilgjengelig offline",
          removeOffline: "Fjern offlinefil",
          downloadFolder: "Last ned mappe",
          saveToGallery: "Lagre i galleriet",
          copy: "Kopier",
          id: "ID",
          path: "Bane",
          location: "Plassering",
          versionHistory: "Versjonshistorikk",
          properties: "Egenskaper",
          clipboard: "Utklippstavle",
          withUser: "Med en bruker",
          removeSharedIn: "Fjern",
          removeSharedOut: "Slutt å dele",
          disablePublicLink: "Deaktiver lenke",
          availableOffline: "Tilgjengelig offline",
          share_one: "Del element",
          share_other: "Del {{count}} elementer",
          favorite_one: "Favorittelement",
          favorite_other: "Favoritt {{count}} elementer",
          move_one: "Flytt element",
          move_other: "Flytt {{count}} elementer",
          trash_one: "Slett element",
          trash_other: "Papirkurv {{count}} elementer"
        }
      }
    },
    search: {
      list: {
        footer: "{{count}} elementer",
        empty: "Ingen elementer",
        emptySearch: "Ingen elementer samsvarer med søket",
        error: "Kunne ikke laste inn søkeresultatene, vennligst prøv igjen senere"
      }
    },
    prompts: {
      renameItem: {
        title: "Gi nytt navn",
        placeholder: "Nytt navn"
      },
      trashItem: {
        title: "Flytt til papirkurven",
        message: "Er du sikker på at du vil flytte dette elementet til papirkurven? Du kan gjenopprette det senere."
      },
      removeSharedInItem: {
        title: "Fjern",
        message:
          "Er du sikker på at du vil fjerne dette elementet, som er delt med deg? Du vil ikke lenger kunne se eller åpne det."
      },
      removeSharedOutItem: {
        title: "Slutt å dele",
        message: "Er du sikker på at du vil slutte å dele dette elementet? Brukeren vil ikke lenger ha tilgang til det."
      },
      deletePermanently: {
        title: "Slett permanent",
        message: "Er du sikker på at du vil slette dette elementet permanent? Denne handlingen kan ikke angres!"
      },
      trashItems: {
        title: "Flytt til papirkurven",
        message: "Er du sikker på at du vil flytte {{count}} elementer til papirkurven? Du kan gjenopprette dem senere."
      },
      deleteItemsPermanently: {
        title: "Slett permanent",
        message: "Er du sikker på at du vil slette {{count}} elementer permanent? Denne handlingen kan ikke angres!"
      },
      removeSharedInItems: {
        title: "Fjern",
        message:
          "Er du sikker på at du vil fjerne {{count}} elementer som er delt med deg? Du vil ikke lenger kunne se eller åpne dem."
      },
      removeSharedOutItems: {
        title: "Slutt å dele",
        message:
          "Er du sikker på at du vil slutte å dele {{count}} elementer? Brukerne vil ikke lenger ha tilgang til dem."
      },
      disablePublicLink: {
        title: "Deaktiver offentlig lenke",
        message: "Er du sikker på at du vil deaktivere denne offentlige lenken? Adressen vil aldri virke igjen."
      },
      disablePublicLinks: {
        title: "Deaktiver offentlige lenker",
        message:
          "Er du sikker på at du vil deaktivere de offentlige lenkene til {{count}} elementer? Lenkene vil ikke lenger virke."
      },
      removeOfflineFiles: {
        title: "Fjern offlinefiler",
        message:
          "Er du sikker på at du vil fjerne {{count}} offlinefiler fra denne enheten? De vil ikke lenger være tilgjengelige offline."
      }
    }
  },
  gallery: {
    noPreviewAvailable: "Ingen forhåndsvisning"
  },
  nwui: {
    search: {
      placeholder: "Søk...",
      cancel: "Avbryt"
    }
  },
  sheets: {
    itemInfo: {
      name: "Navn",
      size: "Størrelse",
      type: "Type",
      location: "Plassering",
      modified: "Endret",
      uploaded: "Lastet opp",
      directories: "Mapper",
      files: "Filer",
      notAvailable: "I/A",
      creation: "Opprettet",
      directory: "Mappe"
    },
    colorPicker: {
      select: "Velg",
      cancel: "Avbryt"
    }
  },
  fileVersionHistory: {
    header: {
      title: "Versjonshistorikk"
    },
    list: {
      empty: "Ingen versjoner ennå",
      emptySearch: "Ingen versjoner samsvarer med søket",
      error: "Kunne ikke laste inn filens versjoner, vennligst prøv igjen senere",
      item: {
        current: "Gjeldende",
        delete: "Slett",
        restore: "Gjenopprett"
      }
    },
    alerts: {
      delete: {
        title: "Slett versjon",
        message: "Er du sikker på at du vil slette denne versjonen? Denne handlingen kan ikke angres!",
        confirm: "Slett",
        cancel: "Avbryt"
      },
      restore: {
        title: "Gjenopprett versjon",
        message: "Er du sikker på at du vil gjenopprette denne versjonen? Den gjeldende filen blir overskrevet.",
        confirm: "Gjenopprett",
        cancel: "Avbryt"
      }
    }
  },
  home: {
    title: "Hjem",
    container: {
      recents: {
        title: "Nylig"
      },
      favorites: {
        title: "Favoritter"
      },
      sharedIn: {
        title: "Delt med deg"
      },
      sharedOut: {
        title: "Delt med andre"
      },
      offline: {
        title: "Tilgjengelig offline"
      },
      links: {
        title: "Offentlige lenker"
      },
      trash: {
        title: "Papirkurv"
      }
    },
    listEmpty: {
      recents: "Ingen nylige elementer ennå",
      favorites: "Ingen favoritter ennå",
      sharedIn: "Ingen har delt noe med deg ennå",
      sharedOut: "Du har ikke delt noe ennå",
      offline: "Ingenting er tilgjengelig offline ennå",
      links: "Ingen offentlige lenker ennå",
      trash: "Papirkurven er tom"
    }
  },
  chats: {
    chat: "Chat",
    chats: "Chatter",
    typing: "{{users}} skriver...",
    messages: {
      goToNewest: "Gå til den nyeste meldingen",
      notSent: "Ikke sendt",
      new: "Nye",
      everyone: "Alle",
      unknown: "Ukjent",
      edited: "(redigert)",
      encryptedTitle: "Ende-til-ende-kryptert chat",
      encryptedText: "Orvex sikrer som standard hver chat med zero-knowledge ende-til-ende-kryptering.",
      undecryptable: "Kan ikke dekryptere meldingen.",
      menu: {
        copyText: "Kopier tekst",
        copyId: "Kopier ID",
        reply: "Svar",
        edit: "Rediger",
        delete: "Slett",
        disableEmbeds: "Slå av lenkeforhåndsvisning",
        cancel: "Avbryt"
      },
      time: {
        now: "Nå",
        todayAt: "I dag kl {{date}}",
        yesterdayAt: "I går kl {{date}}",
        secondAgo: "{{seconds}} sekund siden",
        secondsAgo: "{{seconds}} sekunder siden",
        minuteAgo: "{{minutes}} minutt siden",
        minutesAgo: "{{minutes}} minutter siden",
        hourAgo: "{{hours}} time siden",
        hoursAgo: "{{hours}} timer siden"
      }
    },
    menu: {
      leave: "Forlat",
      delete: "Slett",
      rename: "Gi nytt navn",
      mute: "Demp",
      unmute: "Opphev demping",
      archive: "Arkiv",
      unarchive: "Hente fra arkivet",
      pin: "Fest",
      unpin: "Løsne",
      favorite: "Legg til i favoritter",
      unfavorite: "Fjernet fra favoritter",
      markAsRead: "Marker som lest",
      participants: "Deltakere",
      muted: "Dempet"
    },
    prompts: {
      deleteMessage: {
        title: "Slett melding",
        message: "Er du sikker på at du vil slette denne meldingen? Denne handlingen kan ikke angres!"
      },
      disableEmbeds: {
        title: "Slå av lenkeforhåndsvisning",
        message:
          "Er du sikker på at du vil slå av lenkeforhåndsvisning i denne meldingen? Alt innebygd innhold blir fjernet fra meldingen."
      },
      leaveChat: {
        title: "Forlat chat",
        message:
          "Er du sikker på at du vil forlate denne chatten? Du vil ikke lenger kunne se eller sende meldinger i den."
      },
      deleteChat: {
        title: "Slett chat",
        message:
          "Er du sikker på at du vil slette denne chatten? Den fjernes fra listen din, og du vil ikke lenger kunne se eller sende meldinger i den."
      },
      leaveChats: {
        title: "Forlat chatter",
        message:
          "Er du sikker på at du vil forlate {{count}} chatter? Du vil ikke lenger kunne se eller sende meldinger i dem."
      },
      deleteChats: {
        title: "Slett chatter",
        message:
          "Er du sikker på at du vil slette {{count}} chatter? De fjernes fra listen din, og du vil ikke lenger kunne se eller sende meldinger i dem."
      },
      noLongerMember: "Du er ikke lenger medlem av denne chatten. Denne teksten ble ikke sendt:",
      renameChat: {
        title: "Gi chatten nytt navn",
        placeholder: "Nytt navn"
      }
    },
    participants: {
      participants: "Deltakere",
      participant: "Deltaker",
      menu: {
        remove: "Fjern"
      },
      prompts: {
        remove: {
          title: "Fjern deltaker",
          message:
            "Er du sikker på at du vil fjerne denne deltakeren? Personen vil ikke lenger kunne se eller sende meldinger i denne chatten.",
          success: "{{name}} er fjernet"
        }
      }
    },
    list: {
      empty: "Ingen chatter",
      emptySearch: "Ingen chatter samsvarer med søket",
      error: "Kunne ikke laste inn chattene dine, vennligst prøv igjen senere"
    },
    input: {
      placeholder: "Skriv en melding",
      send: "Send",
      suggestions: {
        emojis: {
          matching: "Emojier som samsvarer med {{query}}"
        },
        mention: {
          matching: "Brukere som samsvarer med {{query}}"
        },
        replyTo: {
          replyingTo: "Svarer {{name}}"
        }
      },
      attachment: {
        continues: "Dette tar lengre tid. Filene legges til i meldingen når de er klare.",
        options: {
          addMedia: "Legg til medier",
          addPhotos: "Ta bilde",
          addFiles: "Legg til filer",
          addDriveItems: "Legg til fra skydisken",
          cancel: "Avbryt"
        }
      }
    },
    header: {
      newMessages: "{{count}} nye meldinger",
      search: "Søk i chatter...",
      title: "Chatter"
    },
    item: {
      draft: "Utkast",
      you: "Du",
      noMessages: "Ingen meldinger ennå"
    }
  },
  notes: {
    title: "Notater",
    list: {
      footer: "{{count}} elementer",
      unsaved: "Ikke lagret ennå",
      keptAsNew: "{{name}} er ikke lenger tilgjengelig. Teksten din er lagret som et nytt notat.",
      empty: "Ingen notater ennå",
      emptySearch: "Ingen notater samsvarer med søket",
      error: "Kunne ikke laste inn notatene dine, vennligst prøv igjen senere"
    },
    menu: {
      history: "Historikk",
      participants: "Deltakere",
      type: "Type",
      pin: "Fest",
      unpin: "Løsne",
      favorite: "Legg til i favoritter",
      unfavorite: "Fjernet fra favoritter",
      tags: "Etiketter",
      duplicate: "Dupliser",
      export: "Eksporter",
      clipboard: "Utklippstavle",
      copyId: "Kopier ID",
      archive: "Arkiver",
      trash: "Flytt til papirkurven",
      restore: "Gjenopprett",
      delete: "Slett",
      pinned: "Festet",
      favorited: "Favorittmerket",
      leave: "Forlat",
      preview: "Forhåndsvis",
      rename: "Gi nytt navn",
      select: "Velg",
      deselect: "Opphev valg",
      types: {
        text: "Tekst",
        checklist: "Sjekkliste",
        rich: "Rik tekst",
        md: "Markdown",
        code: "Kode"
      }
    },
    participants: {
      title: "Deltakere",
      menu: {
        remove: "Fjern",
        permissionsWrite: "Skrivetilgang"
      },
      list: {
        footer: "{{count}} deltakere",
        empty: "Ingen deltakere ennå",
        emptySearch: "Ingen deltakere samsvarer med søket",
        error: "Kunne ikke laste inn deltakerne, vennligst prøv igjen senere"
      }
    },
    tags: {
      names: {
        all: "Alle",
        favorited: "Favoritter",
        archived: "Arkiverte",
        pinned: "Festede",
        shared: "Delte",
        trash: "Papirkurv"
      },
      menu: {
        rename: "Gi nytt navn",
        delete: "Slett",
        favorited: "Favorittmerket"
      }
    },
    history: {
      title: "Historikk",
      noPreview: "Ingen forhåndsvisning",
      restore: "Gjenopprett",
      list: {
        footer: "{{count}} elementer",
        empty: "Ingen historikk",
        emptySearch: "Ingen oppføringer samsvarer med søket",
        error: "Kunne ikke laste inn historikken, vennligst prøv igjen senere"
      },
      prompts: {
        restore: {
          title: "Gjenopprett notat",
          message:
            "Er du sikker på at du vil gjenopprette denne versjonen av notatet? Det gjeldende notatet blir overskrevet."
        }
      }
    },
    prompts: {
      createNote: {
        title: "Opprett notat",
        placeholder: "Tittel på notatet"
      },
      trashNote: {
        title: "Flytt til papirkurven",
        message: "Er du sikker på at du vil flytte dette notatet til papirkurven? Du kan gjenopprette det senere."
      },
      trashNotes: {
        title: "Flytt til papirkurven",
        message: "Er du sikker på at du vil flytte {{count}} notater til papirkurven? Du kan gjenopprette dem senere."
      },
      renameNote: {
        title: "Gi notatet nytt navn",
        placeholder: "Nytt navn"
      },
      deleteNote: {
        title: "Slett notat",
        message: "Er du sikker på at du vil slette dette notatet permanent? Denne handlingen kan ikke angres!"
      },
      deleteNotes: {
        title: "Slett notater",
        message: "Er du sikker på at du vil slette {{count}} notater permanent? Denne handlingen kan ikke angres!"
      },
      leaveNote: {
        title: "Forlat notat",
        message: "Er du sikker på at du vil forlate dette notatet? Du vil ikke lenger kunne se eller redigere det."
      },
      leaveNotes: {
        title: "Forlat notater",
        message: "Er du sikker på at du vil forlate {{count}} notater? Du vil ikke lenger kunne se eller redigere dem."
      },
      removeParticipant: {
        title: "Fjern deltaker",
        message:
          "Er du sikker på at du vil fjerne denne deltakeren? Personen vil ikke lenger kunne se eller redigere dette notatet."
      },
      removeParticipants: {
        title: "Fjern deltakere",
        message:
          "Er du sikker på at du vil fjerne {{count}} deltakere? De vil ikke lenger kunne se eller redigere disse notatene."
      },
      createTag: {
        title: "Opprett etikett",
        placeholder: "Navn på etiketten"
      },
      deleteTag: {
        title: "Slett etikett",
        message: "Er du sikker på at du vil slette denne etiketten? Denne handlingen kan ikke angres!"
      },
      deleteTags: {
        title: "Slett etiketter",
        message: "Er du sikker på at du vil slette {{count}} etiketter? Denne handlingen kan ikke angres!"
      },
      renameTag: {
        title: "Gi etiketten nytt navn",
        placeholder: "Nytt navn på etiketten"
      }
    },
    header: {
      title: "Notater",
      selected: "{{count}} valgt",
      menu: {
        settings: "Innstillinger"
      },
      dropdown: {
        types: {
          markdown: "Markdown",
          checklist: "Sjekkliste",
          text: "Tekst",
          rich: "Rik tekst",
          code: "Kode"
        },
        items: {
          selectAll: "Velg alle",
          deselectAll: "Opphev alle valg"
        }
      }
    },
    content: {
      tools: {
        bold: "Fet",
        italic: "Kursiv",
        underline: "Understreking",
        strike: "Gjennomstreking",
        heading: "Overskrift",
        bulletList: "Punktliste",
        orderedList: "Nummerert liste",
        quote: "Sitat",
        code: "Kode",
        link: "Lenke",
        undo: "Angre",
        redo: "Gjør om"
      },
      placeholders: {
        text: "Skriv teksten din her...",
        code: "Skriv koden din her..."
      }
    }
  },
  listEmpty: {
    error: "Det oppstod en feil, vennligst prøv igjen senere",
    empty: "Fant ingenting",
    emptySearch: "Ingenting samsvarer med søket"
  },
  settings: {
    advanced: {
      title: "Avansert",
      prompts: {
        clearCache: {
          title: "Tøm hurtigbufferen",
          message:
            "Når du tømmer hurtigbufferen, slettes midlertidige filer. Pågående opplastinger og nedlastinger kan bli avbrutt. Er du sikker på at du vil fortsette?"
        },
        clearThumbnails: {
          title: "Slett miniatyrbilder",
          message:
            "Når du sletter miniatyrbildene, må appen laste ned alle synlige miniatyrbilder på nytt. Er du sikker på at du vil fortsette?"
        },
        clearTrackPlayer: {
          title: "Tøm musikkspilleren",
          message:
            "Når du tømmer hurtigbufferen til musikkspilleren, fjernes midlertidig lagrede låter og bilder. Det kan gi lengre lastetid. Er du sikker på at du vil fortsette?"
        },
        clearOfflineFiles: {
          title: "Fjern offlinefiler",
          message:
            "De lokale kopiene av alle filer som er tilgjengelige offline, fjernes fra denne enheten. Er du sikker på at du vil fortsette?"
        }
      },
      items: {
        clearCache: "Tøm hurtigbufferen",
        clearThumbnails: "Slett miniatyrbilder",
        clearTrackPlayer: "Tøm musikkspilleren",
        clearOfflineFiles: "Fjern offlinefiler",
        fileProviderCache: "FileProvider cache",
        documentsProviderCache: "DocumentsProvider cache",
        documentsProviderCacheInfo:
          "Hurtigbufferen til DocumentsProvider gir raskere tilgang til filene dine når du bruker Orvex i andre apper.",
        fileProviderCacheInfo:
          "Hurtigbufferen til FileProvider gir raskere tilgang til filene dine når du bruker Orvex i andre apper."
      }
    },
    contacts: {
      title: "Kontakter",
      tabs: {
        all: "Alle",
        online: "Online",
        offline: "Frakoblet",
        blocked: "Blokkerte",
        requests: "Forespørsler",
        pending: "Sendte"
      },
      listEmpty: {
        all: {
          error: "Kunne ikke laste inn kontaktene dine, vennligst prøv igjen senere",
          empty: "Ingen kontakter",
          emptySearch: "Ingen kontakter samsvarer med søket"
        },
        online: {
          error: "Kunne ikke laste inn kontaktene dine, vennligst prøv igjen senere",
          empty: "Ingen kontakter er online",
          emptySearch: "Ingen kontakter som er online, samsvarer med søket"
        },
        offline: {
          error: "Kunne ikke laste inn kontaktene dine, vennligst prøv igjen senere",
          empty: "Ingen frakoblede kontakter",
          emptySearch: "Ingen frakoblede kontakter samsvarer med søket"
        },
        blocked: {
          error: "Kunne ikke laste inn kontaktene dine, vennligst prøv igjen senere",
          empty: "Ingen blokkerte kontakter",
          emptySearch: "Ingen blokkerte kontakter samsvarer med søket"
        },
        requests: {
          error: "Kunne ikke laste inn kontaktforespørslene dine, vennligst prøv igjen senere",
          empty: "Ingen kontaktforespørsler",
          emptySearch: "Ingen kontaktforespørsler samsvarer med søket"
        },
        pending: {
          error: "Kunne ikke laste inn kontaktforespørslene dine, vennligst prøv igjen senere",
          empty: "Ingen sendte kontaktforespørsler",
          emptySearch: "Ingen sendte kontaktforespørsler samsvarer med søket"
        }
      },
      prompts: {
        removeContact: {
          title: "Fjern kontakt",
          message: "Er du sikker på at du vil fjerne denne kontakten?",
          success: "{{email}} er fjernet"
        },
        removeContacts: {
          title: "Fjern kontakter",
          message: "Er du sikker på at du vil fjerne {{count}} kontakter?",
          success: "{{count}} kontakter er fjernet"
        },
        blockContact: {
          title: "Blokker kontakt",
          message: "Er du sikker på at du vil blokkere denne kontakten?",
          success: "{{email}} er blokkert"
        },
        blockContacts: {
          title: "Blokker kontakter",
          message: "Er du sikker på at du vil blokkere {{count}} kontakter?",
          success: "{{count}} kontakter er blokkert"
        },
        unblockContact: {
          title: "Opphev blokkering av kontakt",
          message: "Er du sikker på at du vil oppheve blokkeringen av denne kontakten?",
          success: "{{email}} er ikke lenger blokkert"
        },
        unblockContacts: {
          title: "Opphev blokkering av kontakter",
          message: "Er du sikker på at du vil oppheve blokkeringen av {{count}} kontakter?",
          success: "{{count}} kontakter er ikke lenger blokkert"
        },
        sendRequest: {
          title: "Send kontaktforespørsel",
          placeholder: "Orvex-brukerens e-postadresse",
          success: "Kontaktforespørsel er sendt til {{email}}"
        }
      }
    },
    events: {
      title: "Hendelser",
      event: "Hendelse",
      events: "Hendelser",
      listEmpty: {
        error: "Kunne ikke laste inn hendelsene dine, vennligst prøv igjen senere",
        empty: "Ingen hendelser",
        emptySearch: "Ingen hendelser samsvarer med søket"
      },
      eventInfo: {
        "2faDisabled": "Tofaktorautentisering er deaktivert",
        "2faEnabled": "Tofaktorautentisering er aktivert",
        deleteFilePermanently: "{{name}} er slettet permanent",
        deleteAll: "Alle mapper og filer er slettet permanent",
        codeRedeemed: 'Koden "{{code}}" er løst inn',
        baseFolderCreated: "Rotmappen er opprettet",
        deleteFolderPermanently: "{{name}} er slettet permanent",
        deleteUnfinished: "Ufullførte opplastinger er slettet",
        login: "Logget inn",
        deleteVersioned: "Alle eldre filversjoner er slettet",
        emailChangeAttempt: "Forsøk på å endre e-postadressen",
        emailChanged: "E-postadressen er endret",
        passwordChanged: "Passordet er endret",
        failedLogin: "Mislykket innloggingsforsøk",
        fileLinkEdited: "Den offentlige lenken til {{name}} er redigert",
        fileMetadataChanged: "Metadataene for {{name}} er endret",
        fileMoved: "{{name}} er flyttet",
        fileRenamed: "{{oldName}} heter nå {{newName}}",
        fileShared: "{{name}} er delt med {{email}}",
        fileUploaded: "{{name}} er lastet opp",
        fileRestored: "{{name}} er gjenopprettet",
        fileRm: "{{name}} er slettet",
        fileTrash: "{{name}} er flyttet til papirkurven",
        fileVersioned: "{{name}} er lagret i en ny versjon",
        folderColorChanged: "Fargen på mappen {{name}} er endret",
        folderLinkEdited: "Den offentlige lenken til en mappe er redigert",
        folderMetadataChanged: "Metadataene for mappen {{name}} er endret",
        folderMoved: "Mappen {{name}} er flyttet",
        folderRenamed: "Mappen {{oldName}} heter nå {{newName}}",
        folderShared: "Mappen {{name}} er delt med {{email}}",
        folderRestored: "Mappen {{name}} er gjenopprettet",
        folderTrash: "Mappen {{name}} er flyttet til papirkurven",
        itemFavorited: "{{name}} er lagt til i favoritter",
        itemUnfavorited: "{{name}} er fjernet fra favoritter",
        removedSharedInItems: "Du har fjernet elementer delt av {{email}}",
        removedSharedOutItems: "Du deler ikke lenger elementer med {{email}}",
        requestAccountDeletion: "Du har bedt om sletting av kontoen",
        subFolderCreated: "Mappen {{name}} er opprettet",
        trashEmptied: "Søppelbøtten er tømt",
        versionedFileRestored: "En versjon av {{name}} er gjenopprettet"
      }
    },
    biometric: {
      title: "Sikkerhet",
      lockAppAfter: {
        never: "Aldri",
        immediately: "Umiddelbart",
        oneMinute: "1 minutt",
        fiveMinutes: "5 minutter",
        tenMinutes: "10 minutter",
        fifteenMinutes: "15 minutter",
        thirtyMinutes: "30 minutter",
        oneHour: "1 time",
        minutes: "{{minutes}} minutter"
      },
      items: {
        biometricAuth: "Biometrisk autentisering",
        lockAppAfter: "Automatisk lås",
        pinOnly: "Kun PIN-kode"
      },
      prompts: {
        enable: {
          title: "Opprett reserve-PIN",
          placeholder: "Reserve-PIN"
        },
        enableConfirm: {
          title: "Bekreft reserve-PIN",
          placeholder: "Bekreft PIN-koden"
        },
        disable: {
          title: "Deaktiver biometrisk autentisering",
          message: "Er du sikker på at du vil deaktivere biometrisk autentisering?"
        },
        fileProvider: {
          title: "Filleverandøren er aktivert",
          message:
            "Hvis du aktiverer biometrisk autentisering, blir filleverandøren deaktivert. Da får du ikke tilgang til filene dine i andre apper via filleverandøren til Orvex. Vil du fortsette?"
        },
        documentsProvider: {
          title: "Dokumentleverandøren er aktivert",
          message:
            "Hvis du aktiverer biometrisk autentisering, blir dokumentleverandøren deaktivert. Da får du ikke tilgang til filene dine i andre apper via dokumentleverandøren til Orvex. Vil du fortsette?"
        }
      },
      errors: {
        pinTooShort: "Reserve-PIN-koden må ha minst 4 sifre.",
        pinTooLong: "Reserve-PIN-koden kan ikke ha mer enn 128 sifre.",
        pinNotMatching: "Reserve-PIN-kodene er ikke like.",
        biometricAuthNotAvailable:
          "Biometrisk autentisering er ikke tilgjengelig på denne enheten. Vennligst aktiver autentisering med kun PIN-kode, eller bruk en enhet som støtter biometrisk autentisering."
      }
    },
    security: {
      title: "Sikkerhet",
      items: {
        changePassword: "Endre passord",
        "2fa": "Tofaktorautentisering",
        biometricAuth: "Biometrisk autentisering",
        exportMasterKeys: "Eksporter master nøkler"
      },
      prompts: {
        changePassword1: {
          title: "Endre passord",
          message: "Når du har endret passordet, blir du logget ut og må logge inn igjen med det nye passordet ditt."
        },
        currentPassword: {
          title: "Ditt nåværende passord",
          placeholder: "Nåværende passord"
        },
        newPassword: {
          title: "Ditt nye passord",
          placeholder: "Nytt passord"
        },
        confirmNewPassword: {
          title: "Bekreft nytt passord",
          placeholder: "Bekreft passordet"
        }
      },
      errors: {
        passwordsDoNotMatch: "De nye passordene er ikke like.",
        unknownOutcome:
          "Forbindelsen ble brutt, og passordet ditt kan ha blitt endret. Bruk det nye hvis du blir bedt om å logge inn igjen.",
        weak: "Det nye passordet ditt er for svakt. Vennligst velg et sterkere passord med minst 10 tegn, både store og små bokstaver, tall og spesialtegn."
      }
    },
    twoFactorAuth: {
      title: "Sikkerhet",
      copyKey: "Kopier nøkkel",
      copied: "Nøkkelen er kopiert til utklippstavlen",
      recoveryKeysMissing:
        "Gjenopprettingsnøklene kom ikke frem. Slå tofaktorautentisering av og på igjen for å få nye.",
      items: {
        "2fa": "Tofaktorautentisering"
      },
      prompts: {
        enable: {
          title: "Skriv inn koden",
          placeholder: "Kode"
        }
      }
    },
    account: {
      title: "Konto",
      items: {
        changeAvatar: "Endre profilbilde",
        emailAddress: "E-postadresse",
        personalInformation: "Personlig informasjon",
        nickname: "Kallenavn",
        gdpr: "GDPR-informasjon",
        more: "Flere kontoinnstillinger",
        fileVersioning: "Filversjonering",
        fileVersioningInfo: "Slå på filversjonering for å ta vare på tidligere versjoner av filene dine.",
        loginAlerts: "Varsel ved innlogging",
        loginAlertsInfo: "Få et varsel når noen logger inn på kontoen din.",
        deleteVersionedFiles: "Slett eldre filversjoner",
        deleteAllFilesAndDirectories: "Slett alle filer og mapper",
        logout: "Logg ut",
        requestAccountDeletion: "Be om sletting av konto",
        requestAccountDeletionInfo:
          "Be om at kontoen din blir slettet. Vi sender deg en e-post med videre instruksjoner."
      },
      prompts: {
        logout: {
          title: "Logg ut",
          revoked:
            "Denne enheten har ikke lenger tilgang til kontoen din, for eksempel fordi passordet ditt ble endret et annet sted. Logg ut her, og logg deretter inn igjen.",
          unsaved: "Følgende kunne ikke lagres eller sendes og vil gå tapt: {{names}}",
          message: "Er du sikker på at du vil logge ut? Du må logge inn igjen for å få tilgang til kontoen din."
        },
        deleteAccount: {
          title: "Be om sletting av konto",
          message: "Er du sikker på at du vil be om sletting av kontoen din? Du får en e-post med videre instruksjoner."
        },
        "2fa": {
          title: "Tofaktorautentisering",
          placeholder: "Kode"
        },
        deleteAllFilesAndDirectories1: {
          title: "Slett alle filer og mapper",
          message: "Er du sikker på at du vil slette alle filer og mapper? Denne handlingen kan ikke angres!"
        },
        deleteAllFilesAndDirectories2: {
          title: "Slett alle filer og mapper",
          message: "Er du helt sikker? Denne handlingen kan ikke angres!"
        },
        deleteVersionedFiles1: {
          title: "Slett eldre filversjoner",
          message:
            "Er du sikker på at du vil slette alle eldre versjoner av filene dine? Denne handlingen kan ikke angres!"
        },
        deleteVersionedFiles2: {
          title: "Slett eldre filversjoner",
          message: "Er du helt sikker? Denne handlingen kan ikke angres!"
        },
        changeEmail: {
          newEmail: {
            title: "Ny e-postadresse",
            placeholder: "Ny e-postadresse"
          },
          confirmEmail: {
            title: "Bekreft ny e-postadresse",
            placeholder: "Bekreft ny e-postadresse"
          },
          password: {
            title: "Passordet ditt",
            placeholder: "Passord"
          }
        },
        updateNickname: {
          title: "Endre kallenavn",
          placeholder: "Nytt kallenavn"
        },
        more: {
          title: "Åpne Web App",
          message: "Du finner flere innstillinger i webappen. Vil du åpne den nå?"
        }
      },
      errors: {
        notAPicture: "Denne filen er ikke et bilde.",
        emailsNotMatching: "De nye e-postadressene er ikke like.",
        avatarLimit: "Profilbildet er større enn grensen på 3 MiB."
      }
    },
    index: {
      title: "Innstillinger",
      back: "Tilbake",
      items: {
        used: "{{used}} av {{max}} brukt ({{percentage}}%)",
        security: "Sikkerhet",
        events: "Hendelser",
        cameraUpload: "Kameralasting",
        fileProvider: "Filleverandør",
        fileProviderInfo: "Aktiver integrasjonen med Filer i iOS for å få tilgang til filene dine utenfor appen.",
        documentsProvider: "Dokumentleverandør",
        documentsProviderInfo:
          "Aktiver integrasjonen med Filer i Android for å få tilgang til filene dine utenfor appen.",
        contacts: "Kontakter",
        advanced: "Avansert",
        account: "Konto",
        appearance: "Utseende"
      },
      prompts: {
        fileProvider: {
          title: "Biometrisk autentisering er aktivert",
          message:
            "Hvis du aktiverer filleverandøren, blir biometrisk autentisering deaktivert. Da kan du ikke låse opp appen med biometrisk autentisering. Vil du fortsette?"
        },
        documentsProvider: {
          title: "Biometrisk autentisering er aktivert",
          message:
            "Hvis du aktiverer dokumentleverandøren, blir biometrisk autentisering deaktivert. Da kan du ikke låse opp appen med biometrisk autentisering. Vil du fortsette?"
        }
      }
    },
    appearance: {
      title: "Utseende",
      items: {
        startOn: "Startskjerm",
        startOn_home: "Hjem",
        startOn_drive: "Skydisk",
        startOn_photos: "Bilder",
        startOn_chats: "Chatter",
        startOn_notes: "Notater"
      }
    },
    personal: {
      title: "Personlig informasjon",
      items: {
        firstName: "Fornavn",
        lastName: "Etternavn",
        city: "Poststed",
        country: "Land",
        companyName: "Firmanavn",
        vatId: "MVA-nummer",
        street: "Gate",
        postalCode: "Postnummer",
        streetNumber: "Husnummer"
      },
      prompts: {
        edit: {
          title: "Rediger"
        }
      }
    }
  },
  photos: {
    title: "Bilder",
    list: {
      empty: "Ingen bilder ennå",
      emptySearch: "Ingen bilder samsvarer med søket",
      error: "Kunne ikke laste inn bildene dine, vennligst prøv igjen senere"
    },
    state: {
      paused: "Satt på pause",
      synced: "Synkronisert",
      syncing: "Synkroniserer",
      syncingProgress: "{{done}} av {{total}} elementer er synkronisert"
    },
    menu: {
      settings: "Innstillinger"
    },
    header: {
      selected: "{{count}} valgt"
    },
    settings: {
      albums: {
        title: "Album",
        item: {
          missing: "Mangler eller har fått nytt navn",
          subTitle: "{{count}} elementer"
        },
        list: {
          empty: "Ingen album",
          emptySearch: "Ingen album samsvarer med søket",
          error: "Kunne ikke laste inn albumene dine, vennligst prøv igjen senere"
        }
      },
      index: {
        title: "Innstillinger",
        items: {
          enabled: "Aktivert",
          albums: "Album",
          albumsInfo: "Velg hvilke album som skal være med i kameraopplastingen.",
          cloudDirectory: "Skymappe",
          cloudDirectoryNotSet: "Ikke valgt",
          videos: "Videoer",
          videosInfo: "Ta med videoer i kameraopplastingen.",
          cellular: "Mobildata",
          cellularInfo: "Tillat kameraopplasting over mobildata. Dette kan gi høyt dataforbruk.",
          background: "I bakgrunnen",
          backgroundInfo:
            "Tillat kameraopplasting i bakgrunnen. Dette kan gi høyt batteriforbruk. I bakgrunnen lastes bare bilder opp, ikke videoer. Virker ikke hvis du har tvangsavsluttet appen.",
          lowBattery: "Lavt batterinivå",
          lowBatteryInfo: "Deaktiver kameraopplasting når batterinivået er lavt.",
          compress: "Komprimer",
          compressInfo:
            "Komprimer bilder for å spare lagringsplass. Dette kan redusere kvaliteten på bildene. JPG-komprimering med 80% kvalitet.",
          permissionsError: "Manglende tillatelse",
          permissionsErrorInfo: "Vennligst gi appen tilgang til bildene og videoene dine i systeminnstillingene.",
          onlyDeltasAfterActivation: "Kun nye opptak",
          onlyDeltasAfterActivationInfo:
            "Når dette er slått på, lastes det bare opp bilder og videoer som er tatt etter at kameraopplasting ble aktivert."
        },
        errors: {
          noPermissions: "Du må gi appen tilgang til bilder og videoer for å kunne se bildene dine.",
          noAlbumsSelected: "Vennligst velg minst ett album å laste opp bilder fra.",
          invalidCloudDirectory: "Den valgte skymappen er ugyldig. Vennligst velg en gyldig mappe."
        }
      }
    }
  },
  tabBar: {
    home: "Hjem",
    drive: "Drive",
    photos: "Bilder",
    notes: "Notater",
    chats: "Chatter",
    settings: "Innstillinger"
  },
  auth: {
    registrationSuccessful: "Registreringen er fullført! Sjekk e-posten din for å bekrefte kontoen.",
    prompts: {
      "2fa": {
        title: "Tofaktorautentisering",
        placeholder: "Kode"
      },
      resendConfirmation: {
        title: "Send bekreftelsen på nytt",
        placeholder: "E-postadresse",
        success: "En bekreftelse er sendt til {{email}} hvis adressen er registrert."
      },
      forgotPassword: {
        title: "Glemt passord",
        placeholder: "E-postadresse",
        success:
          "Hvis e-postadressen er registrert, får du en e-post med instruksjoner for å tilbakestille passordet ditt."
      }
    },
    index: {
      signUp: "Registrer deg gratis",
      login: "Logg inn",
      hero: {
        first: "Ende-til-ende kryptert",
        second: "Cloud Platform"
      }
    },
    login: {
      title: "Logg inn",
      welcome: "Velkommen tilbake!",
      loginUsingCreds: "Logg inn med e-postadressen og passordet ditt",
      forgotPassword: "Glemt passordet?",
      login: "Logg inn",
      signUp: "Registrer deg gratis",
      next: "Neste",
      submit: "Logg inn",
      header: {
        cancel: "Avbryt"
      },
      errors: {
        emptyFields: "Vennligst fyll ut alle feltene."
      },
      form: {
        email: {
          label: "E-postadresse",
          placeholder: "Skriv inn e-postadressen din"
        },
        password: {
          label: "Passord",
          placeholder: "Skriv inn passordet ditt"
        }
      }
    },
    register: {
      title: "Registrer deg",
      createAccount: "Opprett konto",
      resendConfirmationEmail: "Send bekreftelsen på nytt",
      next: "Neste",
      header: {
        cancel: "Avbryt",
        title: "Registrer deg"
      },
      hero: {
        create: "Opprett din gratis konto",
        description: "Velg e-postadresse og passord for å komme i gang med Orvex-kontoen din."
      },
      form: {
        email: {
          label: "E-postadresse",
          placeholder: "Skriv inn e-postadressen din"
        },
        confirmEmail: {
          label: "Bekreft e-postadressen",
          placeholder: "Bekreft e-postadressen din"
        },
        password: {
          label: "Passord",
          placeholder: "Skriv inn passordet ditt"
        },
        confirmPassword: {
          label: "Bekreft passordet",
          placeholder: "Bekreft passordet ditt"
        }
      },
      passwordStrength: {
        length: "Lengde",
        uppercase: "Store bokstaver",
        lowercase: "Små bokstaver",
        numbers: "Tall",
        specialCharacters: "Spesialtegn",
        weak: "Svakt",
        medium: "Medium",
        strong: "Sterkt",
        best: "Svært sterkt"
      },
      errors: {
        emptyFields: "Vennligst fyll ut alle feltene.",
        passwordsDoNotMatch: "Passordene er ikke like.",
        emailAddressesDoNotMatch: "E-postadressene er ikke like.",
        weakPassword:
          "Passordet ditt er for svakt. Vennligst velg et sterkere passord med minst 10 tegn, både store og små bokstaver, tall og spesialtegn."
      }
    }
  },
  editPublicLink: {
    title: "Rediger offentlig lenke",
    cancel: "Avbryt",
    shareDialogTile: "Offentlig Orvex-lenke",
    unsavedChanges: "Ulagrede endringer",
    prompts: {
      keepPassword: "Serveren kan ikke lese lenkens passord. Skriv det inn på nytt for å beholde det.",
      editPassword: {
        title: "Endre passord",
        placeholder: "La stå tomt for å fjerne det"
      }
    },
    items: {
      enabled: "Aktivert",
      password: "Passord",
      edit: "Rediger",
      expiration: "Utløpstid",
      expirationNever: "Aldri",
      expiration1h: "1 time",
      expiration6h: "6 timer",
      expiration12h: "12 timer",
      expiration1d: "1 dag",
      expiration3d: "3 dager",
      expiration7d: "7 dager",
      expiration14d: "14 dager",
      expiration30d: "30 dager",
      downloadButton: "Last ned-knapp",
      shareLink: "Del lenken"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "Velg kontakter",
      cancel: "Avbryt",
      done: "Ferdig",
      selectContact: "Velg kontakt"
    },
    toolbar: {
      selected: "{{countOrName}} valgt"
    },
    list: {
      footer: "{{count}} kontakter",
      empty: "Ingen kontakter ennå",
      emptySearch: "Ingen kontakter samsvarer med søket",
      error: "Kunne ikke laste inn kontaktene dine, vennligst prøv igjen senere"
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "Velg elementer",
      cancel: "Avbryt",
      done: "Ferdig",
      selectItem: "Velg element",
      selectFile: "Velg fil",
      selectDirectory: "Velg mappe",
      selectFiles: "Velg filer",
      selectDirectories: "Velg mapper",
      drive: "Drive",
      selectRoot: "Velg skydisken",
      selectParent: "Velg {{parent}}"
    },
    toolbar: {
      selected: "{{countOrName}} valgt"
    },
    list: {
      footer: "{{count}} elementer",
      empty: "Ingenting er lastet opp ennå",
      emptySearch: "Ingen elementer samsvarer med søket",
      error: "Kunne ikke laste inn filene dine, vennligst prøv igjen senere"
    },
    prompts: {
      createDirectory: {
        title: "Opprett mappe",
        placeholder: "Navn på mappen",
        success: "{{name}} er opprettet"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "{{countOrName}} valgt",
    header: {
      selectPlaylists: "Velg spillelister",
      cancel: "Avbryt",
      done: "Ferdig",
      selectPlaylist: "Velg spilleliste"
    },
    toolbar: {
      selected: "{{countOrName}} valgt"
    },
    list: {
      footer: "{{count}} spillelister",
      empty: "Ingen spillelister ennå",
      emptySearch: "Ingen spillelister samsvarer med søket",
      error: "Kunne ikke laste inn spillelistene dine, vennligst prøv igjen senere"
    },
    item: {
      subTitle: "{{count}} låter, oppdatert {{date}}"
    },
    prompts: {
      createPlaylist: {
        title: "Opprett spilleliste",
        placeholder: "Navn på spillelisten"
      }
    }
  },
  shareIntent: {
    header: {
      title: "Lagre i Orvex",
      cancel: "Avbryt",
      upload: "Last opp"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "{{count}} låter, oppdatert {{date}}",
      menu: {
        play: "Spill av",
        delete: "Slett",
        addToQueue: "Legg til i køen",
        cancel: "Avbryt"
      }
    },
    list: {
      footer: "{{count}} spillelister",
      empty: "Ingen spillelister ennå",
      emptySearch: "Ingen spillelister samsvarer med søket",
      error: "Kunne ikke laste inn spillelistene dine, vennligst prøv igjen senere"
    },
    playlist: {
      item: {
        menu: {
          play: "Spill av",
          addToPlaylist: "Legg til i spilleliste",
          addToQueue: "Legg til i køen",
          removeFromPlaylist: "Fjern fra spillelisten",
          cancel: "Avbryt"
        }
      },
      list: {
        footer: "{{count}} låter",
        empty: "Ingen låter ennå",
        emptySearch: "Ingen låter samsvarer med søket",
        error: "Kunne ikke laste inn låtene dine, vennligst prøv igjen senere"
      }
    },
    bottom: {
      clearQueue: "Tøm køen",
      position: "Posisjon",
      shuffle: "Tilfeldig rekkefølge",
      previous: "Forrige låt",
      next: "Neste låt",
      repeatOff: "Gjenta: av",
      repeatTrack: "Gjenta: låt",
      repeatQueue: "Gjenta: kø",
      unknownTitle: "Ukjent tittel",
      unknownArtist: "Ukjent artist",
      noTrackQueued: "Ingen låt i køen"
    },
    prompts: {
      createPlaylist: {
        title: "Opprett spilleliste",
        placeholder: "Navn på spillelisten"
      },
      deletePlaylist: {
        title: "Slett spilleliste",
        message: "Er du sikker på at du vil slette denne spillelisten? Denne handlingen kan ikke angres!"
      }
    },
    header: {
      title: "Spillelister"
    }
  },
  transfers: {
    info: "Overfører {{ongoingTransfers}} elementer med {{speed}}, {{remaining}} gjenstår",
    infoNoTime: "Overfører {{ongoingTransfers}} elementer med {{speed}}",
    noOngoingTransfers: "Ingen pågående overføringer",
    notUploaded: "{{missing}} av {{total}} filer kunne ikke lastes opp. {{reason}}",
    interrupted: "Appen ble lukket under opplastingen.",
    header: {
      title: "Overføringer",
      back: "Tilbake"
    },
    list: {
      empty: "Ingen overføringer ennå",
      emptySearch: "Ingen overføringer samsvarer med søket",
      error: "Kunne ikke laste inn overføringene dine, vennligst prøv igjen senere"
    },
    transfer: {
      resume: "Gjenoppta",
      pause: "Pause",
      cancel: "Avbryt",
      cancelAll: "Avbryt alle",
      stop: "Stopp",
      stopAll: "Stopp alle"
    }
  },
  textEditor: {
    unsavedChanges: "Ulagrede endringer",
    savedBeside: "Filen er endret eller fjernet i mellomtiden. Teksten din er lagret som {{name}}.",
    readOnly: "Skrivebeskyttet",
    savedSuccess: "Endringene er lagret",
    saved: "Lagret",
    header: {
      back: "Tilbake"
    }
  },
  contacts: {
    menu: {
      remove: "Fjern",
      block: "Blokker",
      unblock: "Opphev blokkering",
      cancel: "Avbryt",
      accept: "Godta",
      decline: "Avslå"
    }
  },
  biometric: {
    appLockedFor: "Appen er låst i {{seconds}} sekunder",
    authenticateUsingPin: "Lås opp med PIN-koden din",
    authenticateUsingBiometrics: "Lås opp med Biometri",
    prompts: {
      pin: {
        title: "Skriv inn PIN-koden din",
        placeholder: "PIN"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "For mange mislykkede forsøk. Vennligst prøv igjen senere.",
      incorrectPin: "Feil PIN-kode. Prøv igjen."
    }
  },
  offlineListHeader: {
    title: "Frakoblet modus"
  },
  formatBytes: {
    b: "Byte",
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
 * Because the literal is checked with satisfies rather than annotated, a key that Catalogue does
 * not declare, or a required one left out, is reported inside the object above, while importers
 * see the type inferred from the literal itself. The check exists only at compile time, and the
 * object is not frozen, so every importer shares this one instance and a write to it would show up
 * everywhere.
 */
export default no
