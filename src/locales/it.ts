/*
 * Supplies the Italian user-interface texts as one nested object of plain strings, grouped by
 * screen or feature, and hands it out as the default export. The English catalogue is imported for
 * its type alone, so the import vanishes when compiled and loading these texts doesn't pull in the
 * English ones. That type is the contract: the object is checked against it at compile time, while
 * at run time nothing here validates, formats or looks up a text. Markers in double braces are
 * left for the consumer to fill in, so the strings aren't ready for display until that
 * substitution has happened.
 */
import type { Catalogue } from "./en"

/**
 * Translate values, never keys or the names inside double braces: with missing 2 and total 5,
 * filesNotDownloaded reads "Impossibile scaricare 2 file su 5:". Markers may move within a
 * sentence. The _one and _other endings separate singular from plural, so share_other with count 3
 * gives "Condividi 3 elementi", while share_one carries no number; startOn_home and its siblings
 * name screens instead. The used text already has its percent sign, so percentage must arrive as a
 * bare number. Limits such as 4 and 128 PIN digits or 3 MiB are fixed wording and don't follow a
 * changed rule. Keys like "2fa" need quotes because they start with a digit.
 */
const it = {
  copiedToClipboard: "Copiato negli appunti",
  loading: "Caricamento",
  localAuthentication: {
    cancelLabel: "Annulla",
    promptMessage: "Autenticati per continuare"
  },
  errors: {
    title: "Errore",
    cannotOpenURL: "Impossibile aprire l'URL.",
    passwordProtected: "Questo documento è protetto da password.",
    screenFailed: "Impossibile visualizzare questa schermata.",
    tryAgain: "Riprova",
    youAreOffline: "Al momento sei offline. Controlla la tua connessione a internet.",
    notEnoughDiskSpace: "Spazio di archiviazione insufficiente sul dispositivo.",
    filesNotDownloaded: "Impossibile scaricare {{missing}} file su {{total}}:",
    sharingNotAvailable: "La condivisione non è disponibile su questo dispositivo.",
    nameTaken: "Esiste già un elemento con questo nome.",
    invalidName: "Questo nome non è consentito.",
    tooLarge: "Il contenuto è troppo grande.",
    wrongCredentials: "Indirizzo email o password errati.",
    wrongPassword: "Password errata.",
    wrongCode: "Codice errato.",
    emailNotConfirmed: "Conferma prima il tuo indirizzo email.",
    emailTaken: "Questo indirizzo email è già registrato.",
    userNotFound: "Non esiste alcun utente con questo indirizzo email.",
    openInAnotherTab: "Orvex è aperto in un'altra scheda. Chiudi quella scheda per continuare qui.",
    cannotStart: "Impossibile avviare Orvex in questo browser.",
    fileChanged: "Nel frattempo questo file è stato modificato o rimosso. Riaprilo dalla sua directory.",
    itemNoLongerExists: "Questo elemento non esiste più.",
    publicLinkNoLongerExists: "Questo link pubblico non esiste più.",
    playlistNoLongerExists: "Questa playlist non esiste più.",
    trackCannotBePlayed: "Impossibile riprodurre questo brano."
  },
  alertPrompt: {
    defaults: {
      title: "Titolo",
      okText: "OK",
      cancelText: "Annulla"
    },
    leaveWithoutSaving: "Vuoi uscire senza salvare le modifiche?",
    exportMasterKeys: {
      title: "Esporta chiavi master",
      message:
        "Non hai ancora esportato le tue chiavi master. È vivamente consigliato esportarle ora e conservarle in un luogo sicuro.",
      okText: "Esporta",
      cancelText: "Più tardi"
    },
    storageUsageOverLimit: {
      title: "Limite di archiviazione superato",
      message:
        "Hai superato il limite di archiviazione. Si prega di liberare spazio o di passare a un piano superiore per evitare l'eliminazione indesiderata di dati.",
      okText: "Cambia piano",
      cancelText: "Più tardi"
    },
    exportMasterKeys2: {
      title: "Esporta chiavi master",
      message:
        "È vivamente consigliato esportare le tue chiavi master e conservarle in un luogo sicuro. Senza le chiavi master non potrai accedere ai tuoi dati se dimentichi la password.",
      okText: "Esporta",
      cancelText: "Annulla"
    }
  },
  inputPrompt: {
    defaults: {
      title: "Titolo",
      okText: "OK",
      cancelText: "Annulla"
    }
  },
  drive: {
    itemSharedWith: "{{name}} condiviso con {{email}}",
    itemShared: "{{name}} condiviso",
    header: {
      title: {
        drive: "Drive",
        selected: "{{count}} selezionati",
        recents: "Recenti",
        favorites: "Preferiti",
        sharedIn: "Condiviso con te",
        sharedOut: "Condiviso con altri",
        offline: "Disponibile offline",
        links: "Link pubblici",
        trash: "Cestino"
      },
      rightView: {
        selectAll: "Seleziona tutto",
        deselectAll: "Deseleziona tutto",
        actionSheet: {
          cancel: "Annulla",
          noMediaPermissions: "Devi consentire l'accesso ai media per caricare foto e video.",
          itemsUploaded: "{{count}} elementi caricati",
          directoryNamePlaceholder: "Nome della directory",
          textFileNamePlaceholder: "Nome del file di testo",
          upload: {
            files: "Carica file",
            directory: "Carica directory",
            media: "Carica media",
            uploaded: "{{name}} caricato",
            emptyDirectory: "La directory selezionata è vuota."
          },
          create: {
            textFile: "Crea file di testo",
            directory: "Crea directory",
            photo: "Scatta foto",
            alreadyExists: "{{name}} esiste già",
            created: "{{name}} creato"
          }
        },
        dropdown: {
          transfers: "Trasferimenti",
          listMode: "Visualizza come Elenco",
          gridMode: "Visualizza come Griglia",
          bulkActions: "Azioni multiple",
          sortBy: {
            sortBy: "Ordina per",
            ascending: "Crescente",
            descending: "Decrescente",
            name: {
              title: "Nome",
              ascendingTitle: "Dalla A alla Z",
              descendingTitle: "Dalla Z alla A"
            },
            uploadDate: {
              title: "Data di caricamento",
              ascendingTitle: "Prima i meno recenti",
              descendingTitle: "Prima i più recenti"
            },
            lastModified: {
              title: "Ultima modifica",
              ascendingTitle: "Prima i meno recenti",
              descendingTitle: "Prima i più recenti"
            },
            type: {
              title: "Tipo",
              ascendingTitle: "Crescente",
              descendingTitle: "Decrescente"
            },
            size: {
              title: "Dimensione",
              ascendingTitle: "Prima i più piccoli",
              descendingTitle: "Prima i più grandi"
            }
          }
        }
      }
    },
    list: {
      footer: "{{count}} elementi",
      empty: "Nessun elemento trovato",
      emptySearch: "Nessun elemento trovato per questa ricerca",
      error: "Si è verificato un errore durante il caricamento del tuo drive, per favore riprova più tardi",
      item: {
        menu: {
          select: "Seleziona",
          deselect: "Deseleziona",
          download: "Scarica",
          publicLink: "Link pubblico",
          share: "Condividi",
          export: "Esporta",
          favorite: "Preferito",
          unfavorite: "Rimuovi dai preferiti",
          favorited: "Nei preferiti",
          selectAll: "Seleziona tutto",
          deselectAll: "Deseleziona tutto",
          info: "Informazioni",
          rename: "Rinomina",
          move: "Sposta",
          copyId: "Copia ID",
          delete: "Elimina",
          trash: "Cestino",
          restore: "Ripristina",
          preview: "Anteprima",
          deletePermanently: "Elimina definitivamente",
          open: "Apri",
          color: "Colore",
          copyPath: "Copia percorso",
          makeAvailableOffline: "Rendi disponibile offline",
          removeOffline: "Rimuovi file offline",
          downloadFolder: "Scarica cartella",
          saveToGallery: "Salva nella galleria",
          copy: "Copia",
          id: "ID",
          path: "Percorso",
          location: "Posizione",
          versionHistory: "Cronologia versioni",
          properties: "Proprietà",
          clipboard: "Appunti",
          withUser: "Con un utente",
          removeSharedIn: "Rimuovi",
          removeSharedOut: "Interrompi condivisione",
          disablePublicLink: "Disattiva link",
          availableOffline: "Disponibile offline",
          share_one: "Condividi elemento",
          share_other: "Condividi {{count}} elementi",
          favorite_one: "Elemento preferito",
          favorite_other: "Aggiungi ai preferiti {{count}} elementi",
          move_one: "Sposta elemento",
          move_other: "Sposta {{count}} elementi",
          trash_one: "Sposta nel cestino",
          trash_other: "Sposta nel cestino {{count}} elementi"
        }
      }
    },
    search: {
      list: {
        footer: "{{count}} elementi",
        empty: "Nessun elemento trovato",
        emptySearch: "Nessun elemento trovato per questa ricerca",
        error:
          "Si è verificato un errore durante il caricamento dei risultati della ricerca, per favore riprova più tardi"
      }
    },
    prompts: {
      renameItem: {
        title: "Rinomina",
        placeholder: "Nuovo nome"
      },
      trashItem: {
        title: "Sposta nel cestino",
        message: "Sei sicuro di voler spostare questo elemento nel cestino? Potrai ripristinarlo in seguito."
      },
      removeSharedInItem: {
        title: "Rimuovi",
        message: "Sei sicuro di voler rimuovere questo elemento condiviso con te? Non potrai più vederlo o accedervi."
      },
      removeSharedOutItem: {
        title: "Interrompi condivisione",
        message:
          "Sei sicuro di voler interrompere la condivisione di questo elemento? L'utente non potrà più accedervi."
      },
      deletePermanently: {
        title: "Elimina definitivamente",
        message:
          "Sei sicuro di voler eliminare definitivamente questo elemento? Questa azione non può essere annullata!"
      },
      trashItems: {
        title: "Sposta nel cestino",
        message: "Sei sicuro di voler spostare {{count}} elementi nel cestino? Potrai ripristinarli in seguito."
      },
      deleteItemsPermanently: {
        title: "Elimina definitivamente",
        message:
          "Sei sicuro di voler eliminare definitivamente {{count}} elementi? Questa azione non può essere annullata!"
      },
      removeSharedInItems: {
        title: "Rimuovi",
        message:
          "Sei sicuro di voler rimuovere {{count}} elementi condivisi con te? Non potrai più vederli o accedervi."
      },
      removeSharedOutItems: {
        title: "Interrompi condivisione",
        message:
          "Sei sicuro di voler interrompere la condivisione di {{count}} elementi? Gli utenti non potranno più accedervi."
      },
      disablePublicLink: {
        title: "Disattiva link pubblico",
        message: "Sei sicuro di voler disattivare questo link pubblico? Il suo indirizzo non funzionerà mai più."
      },
      disablePublicLinks: {
        title: "Disattiva link pubblici",
        message:
          "Sei sicuro di voler disattivare i link pubblici di {{count}} elementi? I link non saranno più accessibili."
      },
      removeOfflineFiles: {
        title: "Rimuovi file offline",
        message: "Sei sicuro di voler rimuovere {{count}} file offline? Non saranno più disponibili offline."
      }
    }
  },
  gallery: {
    noPreviewAvailable: "Nessuna anteprima disponibile"
  },
  nwui: {
    search: {
      placeholder: "Cerca...",
      cancel: "Annulla"
    }
  },
  sheets: {
    itemInfo: {
      name: "Nome",
      size: "Dimensione",
      type: "Tipo",
      location: "Posizione",
      modified: "Modificato",
      uploaded: "Caricato",
      directories: "Directory",
      files: "File",
      notAvailable: "N/D",
      creation: "Creato",
      directory: "Cartella"
    },
    colorPicker: {
      select: "Seleziona",
      cancel: "Annulla"
    }
  },
  fileVersionHistory: {
    header: {
      title: "Cronologia versioni"
    },
    list: {
      empty: "Ancora nessuna versione",
      emptySearch: "Nessuna versione trovata per questa ricerca",
      error: "Si è verificato un errore durante il caricamento delle versioni del file, per favore riprova più tardi",
      item: {
        current: "Attuale",
        delete: "Elimina",
        restore: "Ripristina"
      }
    },
    alerts: {
      delete: {
        title: "Elimina versione",
        message: "Sei sicuro di voler eliminare questa versione? Questa azione non può essere annullata!",
        confirm: "Elimina",
        cancel: "Annulla"
      },
      restore: {
        title: "Ripristina versione",
        message: "Sei sicuro di voler ripristinare questa versione? Il file attuale verrà sovrascritto.",
        confirm: "Ripristina",
        cancel: "Annulla"
      }
    }
  },
  home: {
    title: "Home",
    container: {
      recents: {
        title: "Recenti"
      },
      favorites: {
        title: "Preferiti"
      },
      sharedIn: {
        title: "Condiviso con te"
      },
      sharedOut: {
        title: "Condiviso con altri"
      },
      offline: {
        title: "Disponibile offline"
      },
      links: {
        title: "Link pubblici"
      },
      trash: {
        title: "Cestino"
      }
    },
    listEmpty: {
      recents: "Ancora nessun elemento recente",
      favorites: "Ancora nessun preferito",
      sharedIn: "Ancora nessun elemento condiviso",
      sharedOut: "Ancora nessun elemento condiviso",
      offline: "Ancora nessun elemento offline",
      links: "Ancora nessun link pubblico",
      trash: "Il cestino è vuoto"
    }
  },
  chats: {
    chat: "Chat",
    chats: "Chat",
    typing: "{{users}} sta scrivendo...",
    messages: {
      goToNewest: "Vai al messaggio più recente",
      notSent: "Non inviato",
      new: "Nuovi",
      everyone: "Tutti",
      unknown: "Sconosciuto",
      edited: "(modificato)",
      encryptedTitle: "Chat con crittografia end-to-end",
      encryptedText:
        "Orvex protegge per impostazione predefinita ogni chat con la crittografia end-to-end a conoscenza zero.",
      undecryptable: "Impossibile decifrare il messaggio.",
      menu: {
        copyText: "Copia testo",
        copyId: "Copia ID",
        reply: "Rispondi",
        edit: "Modifica",
        delete: "Elimina",
        disableEmbeds: "Disattiva embed",
        cancel: "Annulla"
      },
      time: {
        now: "Adesso",
        todayAt: "Oggi alle {{date}}",
        yesterdayAt: "Ieri alle {{date}}",
        secondAgo: "{{seconds}} secondo fa",
        secondsAgo: "{{seconds}} secondi fa",
        minuteAgo: "{{minutes}} minuto fa",
        minutesAgo: "{{minutes}} minuti fa",
        hourAgo: "{{hours}} ora fa",
        hoursAgo: "{{hours}} ore fa"
      }
    },
    menu: {
      leave: "Abbandonare",
      delete: "Elimina",
      rename: "Rinomina",
      mute: "Silenzia",
      unmute: "Riattiva audio",
      archive: "Archivia",
      unarchive: "Rimuovi dall'archivio",
      pin: "Pin",
      unpin: "Rimuovi pin",
      favorite: "Preferito",
      unfavorite: "Rimuovi dai preferiti",
      markAsRead: "Segna come letta",
      participants: "Partecipanti",
      muted: "Silenziata"
    },
    prompts: {
      deleteMessage: {
        title: "Elimina messaggio",
        message: "Sei sicuro di voler eliminare questo messaggio? Questa azione non può essere annullata!"
      },
      disableEmbeds: {
        title: "Disattiva embed",
        message:
          "Sei sicuro di voler disattivare gli embed per questo messaggio? Tutti i contenuti incorporati verranno rimossi."
      },
      leaveChat: {
        title: "Abbandona chat",
        message: "Sei sicuro di voler abbandonare questa chat? Non potrai più vedere o inviare messaggi in questa chat."
      },
      deleteChat: {
        title: "Elimina chat",
        message:
          "Sei sicuro di voler eliminare questa chat? Verrà rimossa dal tuo elenco e non potrai più vedere o inviare messaggi in questa chat."
      },
      leaveChats: {
        title: "Abbandona chat",
        message:
          "Sei sicuro di voler abbandonare {{count}} chat? Non potrai più vedere o inviare messaggi in queste chat."
      },
      deleteChats: {
        title: "Elimina chat",
        message:
          "Sei sicuro di voler eliminare {{count}} chat? Verranno rimosse dal tuo elenco e non potrai più vedere o inviare messaggi in queste chat."
      },
      noLongerMember: "Non fai più parte di questa chat. Questo testo non è stato inviato:",
      renameChat: {
        title: "Rinomina chat",
        placeholder: "Nuovo nome"
      }
    },
    participants: {
      participants: "Partecipanti",
      participant: "Partecipante",
      menu: {
        remove: "Rimuovi"
      },
      prompts: {
        remove: {
          title: "Rimuovi partecipante",
          message:
            "Sei sicuro di voler rimuovere questo partecipante? Non potrà più vedere o inviare messaggi in questa chat.",
          success: "{{name}} rimosso"
        }
      }
    },
    list: {
      empty: "Nessuna chat trovata",
      emptySearch: "Nessuna chat trovata per questa ricerca",
      error: "Si è verificato un errore durante il caricamento delle tue chat, per favore riprova più tardi"
    },
    input: {
      placeholder: "Scrivi un messaggio",
      send: "Invia",
      suggestions: {
        emojis: {
          matching: "Emoji corrispondenti a {{query}}"
        },
        mention: {
          matching: "Utenti corrispondenti a {{query}}"
        },
        replyTo: {
          replyingTo: "Risposta a {{name}}"
        }
      },
      attachment: {
        continues: "L'operazione richiede più tempo. I file verranno aggiunti al messaggio quando saranno pronti.",
        options: {
          addMedia: "Aggiungi media",
          addPhotos: "Scatta foto",
          addFiles: "Aggiungi file",
          addDriveItems: "Aggiungi elementi dal drive",
          cancel: "Annulla"
        }
      }
    },
    header: {
      newMessages: "{{count}} nuovi messaggi",
      search: "Cerca nelle chat...",
      title: "Chat"
    },
    item: {
      draft: "Bozza",
      you: "Tu",
      noMessages: "Ancora nessun messaggio"
    }
  },
  notes: {
    title: "Note",
    list: {
      footer: "{{count}} elementi",
      unsaved: "Non ancora salvato",
      keptAsNew: "{{name}} non è più disponibile. Il tuo testo è stato salvato come nuova nota.",
      empty: "Ancora nessuna nota",
      emptySearch: "Nessuna nota trovata per questa ricerca",
      error: "Si è verificato un errore durante il caricamento delle tue note, per favore riprova più tardi"
    },
    menu: {
      history: "Cronologia",
      participants: "Partecipanti",
      type: "Tipo",
      pin: "Pin",
      unpin: "Rimuovi pin",
      favorite: "Preferito",
      unfavorite: "Rimuovi dai preferiti",
      tags: "Tag",
      duplicate: "Duplicato",
      export: "Esporta",
      clipboard: "Appunti",
      copyId: "Copia ID",
      archive: "Archivia",
      trash: "Cestino",
      restore: "Ripristina",
      delete: "Elimina",
      pinned: "Fissata",
      favorited: "Nei preferiti",
      leave: "Abbandonare",
      preview: "Anteprima",
      rename: "Rinomina",
      select: "Seleziona",
      deselect: "Deseleziona",
      types: {
        text: "Testo",
        checklist: "Lista di controllo",
        rich: "Rich text",
        md: "Markdown",
        code: "Codice"
      }
    },
    participants: {
      title: "Partecipanti",
      menu: {
        remove: "Rimuovi",
        permissionsWrite: "Permessi di scrittura"
      },
      list: {
        footer: "{{count}} partecipanti",
        empty: "Ancora nessun partecipante",
        emptySearch: "Nessun partecipante trovato per questa ricerca",
        error: "Si è verificato un errore durante il caricamento dei partecipanti, per favore riprova più tardi"
      }
    },
    tags: {
      names: {
        all: "Tutte",
        favorited: "Preferite",
        archived: "Archiviate",
        pinned: "Fissate",
        shared: "Condivise",
        trash: "Cestino"
      },
      menu: {
        rename: "Rinomina",
        delete: "Elimina",
        favorited: "Nei preferiti"
      }
    },
    history: {
      title: "Cronologia",
      noPreview: "Nessuna anteprima disponibile",
      restore: "Ripristina",
      list: {
        footer: "{{count}} elementi",
        empty: "Nessuna cronologia disponibile",
        emptySearch: "Nessuna voce trovata per questa ricerca",
        error: "Si è verificato un errore durante il caricamento della cronologia, per favore riprova più tardi"
      },
      prompts: {
        restore: {
          title: "Ripristina nota",
          message: "Sei sicuro di voler ripristinare questa versione della nota? La nota attuale verrà sovrascritta."
        }
      }
    },
    prompts: {
      createNote: {
        title: "Crea nota",
        placeholder: "Titolo della nota"
      },
      trashNote: {
        title: "Sposta nel cestino",
        message: "Sei sicuro di voler spostare questa nota nel cestino? Potrai ripristinarla in seguito."
      },
      trashNotes: {
        title: "Sposta nel cestino",
        message: "Sei sicuro di voler spostare {{count}} note nel cestino? Potrai ripristinarle in seguito."
      },
      renameNote: {
        title: "Rinomina nota",
        placeholder: "Nuovo nome"
      },
      deleteNote: {
        title: "Elimina nota",
        message: "Sei sicuro di voler eliminare definitivamente questa nota? Questa azione non può essere annullata!"
      },
      deleteNotes: {
        title: "Elimina note",
        message: "Sei sicuro di voler eliminare definitivamente {{count}} note? Questa azione non può essere annullata!"
      },
      leaveNote: {
        title: "Abbandona nota",
        message: "Sei sicuro di voler abbandonare questa nota? Non potrai più vederla o modificarla."
      },
      leaveNotes: {
        title: "Abbandona note",
        message: "Sei sicuro di voler abbandonare {{count}} note? Non potrai più vederle o modificarle."
      },
      removeParticipant: {
        title: "Rimuovi partecipante",
        message: "Sei sicuro di voler rimuovere questo partecipante? Non potrà più vedere o modificare questa nota."
      },
      removeParticipants: {
        title: "Rimuovi partecipanti",
        message:
          "Sei sicuro di voler rimuovere {{count}} partecipanti? Non potranno più vedere o modificare queste note."
      },
      createTag: {
        title: "Crea tag",
        placeholder: "Nome del tag"
      },
      deleteTag: {
        title: "Elimina tag",
        message: "Sei sicuro di voler eliminare questo tag? Questa azione non può essere annullata!"
      },
      deleteTags: {
        title: "Elimina tag",
        message: "Sei sicuro di voler eliminare {{count}} tag? Questa azione non può essere annullata!"
      },
      renameTag: {
        title: "Rinomina tag",
        placeholder: "Nuovo nome del tag"
      }
    },
    header: {
      title: "Note",
      selected: "{{count}} selezionati",
      menu: {
        settings: "Impostazioni"
      },
      dropdown: {
        types: {
          markdown: "Markdown",
          checklist: "Lista di controllo",
          text: "Testo",
          rich: "Rich text",
          code: "Codice"
        },
        items: {
          selectAll: "Seleziona tutto",
          deselectAll: "Deseleziona tutto"
        }
      }
    },
    content: {
      tools: {
        bold: "Grassetto",
        italic: "Corsivo",
        underline: "Sottolineato",
        strike: "Barrato",
        heading: "Titolo",
        bulletList: "Elenco puntato",
        orderedList: "Elenco numerato",
        quote: "Citazione",
        code: "Codice",
        link: "Link",
        undo: "Annulla",
        redo: "Ripeti"
      },
      placeholders: {
        text: "Scrivi qui il tuo testo...",
        code: "Scrivi qui il tuo codice..."
      }
    }
  },
  listEmpty: {
    error: "Si è verificato un errore, per favore riprova più tardi",
    empty: "Nessun risultato",
    emptySearch: "Nessun risultato per questa ricerca"
  },
  settings: {
    advanced: {
      title: "Avanzate",
      prompts: {
        clearCache: {
          title: "Cancella cache",
          message:
            "La cancellazione della cache rimuoverà i file temporanei. Questo può interrompere i caricamenti o i download in corso. Sei sicuro di voler continuare?"
        },
        clearThumbnails: {
          title: "Cancella miniature",
          message:
            "Dopo la cancellazione delle miniature, l'app dovrà scaricare di nuovo ogni miniatura visibile. Sei sicuro di voler continuare?"
        },
        clearTrackPlayer: {
          title: "Cancella cache audio",
          message:
            "La cancellazione della cache del lettore audio rimuove i brani e le immagini salvati nella cache. Questo può aumentare i tempi di caricamento. Sei sicuro di voler continuare?"
        },
        clearOfflineFiles: {
          title: "Cancella file offline",
          message:
            "Verranno rimosse da questo dispositivo le copie locali di tutti i file disponibili offline. Sei sicuro di voler continuare?"
        }
      },
      items: {
        clearCache: "Cancella cache",
        clearThumbnails: "Cancella miniature",
        clearTrackPlayer: "Cancella cache audio",
        clearOfflineFiles: "Cancella file offline",
        fileProviderCache: "Cache FileProvider",
        documentsProviderCache: "Cache DocumentsProvider",
        documentsProviderCacheInfo:
          "La cache di Documents Provider velocizza l'accesso ai file quando usi Orvex in altre app.",
        fileProviderCacheInfo: "La cache di FileProvider velocizza l'accesso ai file quando usi Orvex in altre app."
      }
    },
    contacts: {
      title: "Contatti",
      tabs: {
        all: "Tutti",
        online: "Online",
        offline: "Offline",
        blocked: "Bloccati",
        requests: "Richieste",
        pending: "Inviate"
      },
      listEmpty: {
        all: {
          error: "Si è verificato un errore durante il caricamento dei tuoi contatti, per favore riprova più tardi",
          empty: "Nessun contatto trovato",
          emptySearch: "Nessun contatto trovato per questa ricerca"
        },
        online: {
          error: "Si è verificato un errore durante il caricamento dei tuoi contatti, per favore riprova più tardi",
          empty: "Nessun contatto online trovato",
          emptySearch: "Nessun contatto online trovato per questa ricerca"
        },
        offline: {
          error: "Si è verificato un errore durante il caricamento dei tuoi contatti, per favore riprova più tardi",
          empty: "Nessun contatto offline trovato",
          emptySearch: "Nessun contatto offline trovato per questa ricerca"
        },
        blocked: {
          error: "Si è verificato un errore durante il caricamento dei tuoi contatti, per favore riprova più tardi",
          empty: "Nessun contatto bloccato trovato",
          emptySearch: "Nessun contatto bloccato trovato per questa ricerca"
        },
        requests: {
          error:
            "Si è verificato un errore durante il caricamento delle tue richieste di contatto, per favore riprova più tardi",
          empty: "Nessuna richiesta di contatto trovata",
          emptySearch: "Nessuna richiesta di contatto trovata per questa ricerca"
        },
        pending: {
          error:
            "Si è verificato un errore durante il caricamento delle tue richieste di contatto, per favore riprova più tardi",
          empty: "Nessuna richiesta di contatto trovata",
          emptySearch: "Nessuna richiesta di contatto trovata per questa ricerca"
        }
      },
      prompts: {
        removeContact: {
          title: "Rimuovi contatto",
          message: "Sei sicuro di voler rimuovere questo contatto?",
          success: "{{email}} rimosso"
        },
        removeContacts: {
          title: "Rimuovi contatti",
          message: "Sei sicuro di voler rimuovere {{count}} contatti?",
          success: "{{count}} contatti rimossi"
        },
        blockContact: {
          title: "Blocca contatto",
          message: "Sei sicuro di voler bloccare questo contatto?",
          success: "{{email}} bloccato"
        },
        blockContacts: {
          title: "Blocca contatti",
          message: "Sei sicuro di voler bloccare {{count}} contatti?",
          success: "{{count}} contatti bloccati"
        },
        unblockContact: {
          title: "Sblocca contatto",
          message: "Sei sicuro di voler sbloccare questo contatto?",
          success: "{{email}} sbloccato"
        },
        unblockContacts: {
          title: "Sblocca contatti",
          message: "Sei sicuro di voler sbloccare {{count}} contatti?",
          success: "{{count}} contatti sbloccati"
        },
        sendRequest: {
          title: "Invia richiesta di contatto",
          placeholder: "Indirizzo email Orvex",
          success: "Richiesta di contatto inviata a {{email}}"
        }
      }
    },
    events: {
      title: "Eventi",
      event: "Evento",
      events: "Eventi",
      listEmpty: {
        error: "Si è verificato un errore durante il caricamento dei tuoi eventi, per favore riprova più tardi",
        empty: "Nessun evento trovato",
        emptySearch: "Nessun evento trovato per questa ricerca"
      },
      eventInfo: {
        "2faDisabled": "2FA disattivata",
        "2faEnabled": "2FA attivata",
        deleteFilePermanently: "{{name}} eliminato definitivamente",
        deleteAll: "Tutte le directory e tutti i file eliminati definitivamente",
        codeRedeemed: 'Codice "{{code}}" riscattato',
        baseFolderCreated: "Cartella di base creata",
        deleteFolderPermanently: "{{name}} eliminato definitivamente",
        deleteUnfinished: "Caricamenti non completati eliminati",
        login: "Accesso effettuato",
        deleteVersioned: "Tutte le versioni precedenti dei file eliminate",
        emailChangeAttempt: "Tentativo di modifica dell'email",
        emailChanged: "Email modificata",
        passwordChanged: "Password modificata",
        failedLogin: "Tentativo di accesso non riuscito",
        fileLinkEdited: "Link pubblico di {{name}} modificato",
        fileMetadataChanged: "Metadati di {{name}} modificati",
        fileMoved: "{{name}} spostato",
        fileRenamed: "{{oldName}} rinominato in {{newName}}",
        fileShared: "{{name}} condiviso con {{email}}",
        fileUploaded: "{{name}} caricato",
        fileRestored: "{{name}} ripristinato",
        fileRm: "{{name}} eliminato",
        fileTrash: "{{name}} spostato nel cestino",
        fileVersioned: "{{name}} salvato in una nuova versione",
        folderColorChanged: "Colore della directory {{name}} modificato",
        folderLinkEdited: "Link pubblico della directory modificato",
        folderMetadataChanged: "Metadati della directory {{name}} modificati",
        folderMoved: "Directory {{name}} spostata",
        folderRenamed: "Directory {{oldName}} rinominata in {{newName}}",
        folderShared: "Directory {{name}} condivisa con {{email}}",
        folderRestored: "Directory {{name}} ripristinata",
        folderTrash: "Directory {{name}} spostata nel cestino",
        itemFavorited: "{{name}} aggiunto ai preferiti",
        itemUnfavorited: "{{name}} rimosso dai preferiti",
        removedSharedInItems: "Rimossi gli elementi condivisi da {{email}}",
        removedSharedOutItems: "Interrotta la condivisione con {{email}}",
        requestAccountDeletion: "Eliminazione dell'account richiesta",
        subFolderCreated: "Directory {{name}} creata",
        trashEmptied: "Cestino svuotato",
        versionedFileRestored: "Versione di {{name}} ripristinata"
      }
    },
    biometric: {
      title: "Sicurezza",
      lockAppAfter: {
        never: "Mai",
        immediately: "Immediatamente",
        oneMinute: "1 minuto",
        fiveMinutes: "5 minuti",
        tenMinutes: "10 minuti",
        fifteenMinutes: "15 minuti",
        thirtyMinutes: "30 minuti",
        oneHour: "1 ora",
        minutes: "{{minutes}} minuti"
      },
      items: {
        biometricAuth: "Autenticazione biometrica",
        lockAppAfter: "Blocca app dopo",
        pinOnly: "Solo PIN"
      },
      prompts: {
        enable: {
          title: "Imposta PIN di riserva",
          placeholder: "PIN di riserva"
        },
        enableConfirm: {
          title: "Conferma PIN di riserva",
          placeholder: "Conferma PIN"
        },
        disable: {
          title: "Disattiva autenticazione biometrica",
          message: "Sei sicuro di voler disattivare l'autenticazione biometrica?"
        },
        fileProvider: {
          title: "Provider di file attivato",
          message:
            "L'attivazione dell'autenticazione biometrica disattiverà il provider di file. Non potrai quindi accedere ai tuoi file in altre app tramite il provider di file Orvex. Vuoi continuare?"
        },
        documentsProvider: {
          title: "Fornitore di documenti attivato",
          message:
            "L'attivazione dell'autenticazione biometrica disattiverà il provider di documenti. Non potrai quindi accedere ai tuoi file in altre app tramite il provider di documenti Orvex. Vuoi continuare?"
        }
      },
      errors: {
        pinTooShort: "Il PIN di riserva deve contenere almeno 4 cifre.",
        pinTooLong: "Il PIN di riserva non deve superare le 128 cifre.",
        pinNotMatching: "I PIN di riserva non corrispondono.",
        biometricAuthNotAvailable:
          "L'autenticazione biometrica non è disponibile su questo dispositivo. Attiva l'autenticazione con solo PIN o usa un dispositivo che supporti l'autenticazione biometrica."
      }
    },
    security: {
      title: "Sicurezza",
      items: {
        changePassword: "Cambia password",
        "2fa": "Autenticazione a due fattori",
        biometricAuth: "Autenticazione biometrica",
        exportMasterKeys: "Esporta chiavi master"
      },
      prompts: {
        changePassword1: {
          title: "Cambia password",
          message: "Dopo aver cambiato la password verrai disconnesso e dovrai accedere di nuovo con la nuova password."
        },
        currentPassword: {
          title: "La tua password attuale",
          placeholder: "Password attuale"
        },
        newPassword: {
          title: "La tua nuova password",
          placeholder: "Nuova password"
        },
        confirmNewPassword: {
          title: "Conferma nuova password",
          placeholder: "Conferma password"
        }
      },
      errors: {
        passwordsDoNotMatch: "Le nuove password non corrispondono.",
        unknownOutcome:
          "La connessione si è interrotta e la tua password potrebbe essere stata modificata. Se ti viene chiesto di accedere di nuovo, usa quella nuova.",
        weak: "La tua nuova password è troppo debole. Per favore scegli una password più sicura. Deve avere almeno 10 caratteri e contenere lettere maiuscole e minuscole, numeri e caratteri speciali."
      }
    },
    twoFactorAuth: {
      title: "Sicurezza",
      copyKey: "Copia chiave",
      copied: "Chiave copiata negli appunti",
      recoveryKeysMissing:
        "Le chiavi di recupero non sono arrivate. Disattiva e riattiva l'autenticazione a due fattori per ottenerne di nuove.",
      items: {
        "2fa": "Autenticazione a due fattori"
      },
      prompts: {
        enable: {
          title: "Inserisci codice",
          placeholder: "Codice"
        }
      }
    },
    account: {
      title: "Account",
      items: {
        changeAvatar: "Cambia avatar",
        emailAddress: "Indirizzo email",
        personalInformation: "Informazioni personali",
        nickname: "Soprannome",
        gdpr: "Informazioni GDPR",
        more: "Altre impostazioni dell'account",
        fileVersioning: "Versioni dei file",
        fileVersioningInfo: "Attiva le versioni dei file per tenere traccia delle modifiche ai tuoi file.",
        loginAlerts: "Avvisi di accesso",
        loginAlertsInfo: "Ricevi un avviso quando qualcuno accede al tuo account.",
        deleteVersionedFiles: "Elimina versioni precedenti",
        deleteAllFilesAndDirectories: "Elimina tutti i file e le directory",
        logout: "Disconnetti",
        requestAccountDeletion: "Richiedi eliminazione dell'account",
        requestAccountDeletionInfo:
          "Richiedi l'eliminazione dell'account. Ti invieremo un'email con ulteriori istruzioni."
      },
      prompts: {
        logout: {
          title: "Disconnetti",
          revoked:
            "Questo dispositivo non ha più accesso al tuo account, ad esempio perché la password è stata cambiata altrove. Disconnettiti qui, poi accedi di nuovo.",
          unsaved: "Non è stato possibile salvare o inviare quanto segue, che andrà perso: {{names}}",
          message: "Sei sicuro di volerti disconnettere? Dovrai accedere di nuovo per usare il tuo account."
        },
        deleteAccount: {
          title: "Richiedi eliminazione dell'account",
          message:
            "Sei sicuro di voler richiedere l'eliminazione dell'account? Riceverai un'email con ulteriori istruzioni."
        },
        "2fa": {
          title: "Autenticazione a due fattori",
          placeholder: "Codice"
        },
        deleteAllFilesAndDirectories1: {
          title: "Elimina tutti i file e le directory",
          message: "Sei sicuro di voler eliminare tutti i file e le directory? Questa azione non può essere annullata!"
        },
        deleteAllFilesAndDirectories2: {
          title: "Elimina tutti i file e le directory",
          message: "Sei davvero sicuro? Questa azione non può essere annullata!"
        },
        deleteVersionedFiles1: {
          title: "Elimina versioni precedenti",
          message:
            "Sei sicuro di voler eliminare tutte le versioni precedenti dei file? Questa azione non può essere annullata!"
        },
        deleteVersionedFiles2: {
          title: "Elimina versioni precedenti",
          message: "Sei davvero sicuro? Questa azione non può essere annullata!"
        },
        changeEmail: {
          newEmail: {
            title: "Nuovo indirizzo email",
            placeholder: "Nuovo indirizzo email"
          },
          confirmEmail: {
            title: "Conferma nuovo indirizzo email",
            placeholder: "Conferma nuovo indirizzo email"
          },
          password: {
            title: "La tua password",
            placeholder: "Password"
          }
        },
        updateNickname: {
          title: "Aggiorna soprannome",
          placeholder: "Nuovo soprannome"
        },
        more: {
          title: "Apri l'app Web",
          message: "Altre impostazioni sono disponibili nell'app web. Vuoi aprirla ora?"
        }
      },
      errors: {
        notAPicture: "Questo file non è un'immagine.",
        emailsNotMatching: "I nuovi indirizzi email non corrispondono.",
        avatarLimit: "L'immagine dell'avatar supera il limite di 3 MiB."
      }
    },
    index: {
      title: "Impostazioni",
      back: "Indietro",
      items: {
        used: "{{used}} usati su {{max}} ({{percentage}}%)",
        security: "Sicurezza",
        events: "Eventi",
        cameraUpload: "Caricamento fotocamera",
        fileProvider: "Fornitore di file",
        fileProviderInfo: "Attiva l'integrazione con File di iOS per accedere ai tuoi file al di fuori dell'app.",
        documentsProvider: "Provider di documenti",
        documentsProviderInfo:
          "Attiva l'integrazione con File di Android per accedere ai tuoi file al di fuori dell'app.",
        contacts: "Contatti",
        advanced: "Avanzate",
        account: "Account",
        appearance: "Aspetto"
      },
      prompts: {
        fileProvider: {
          title: "Autenticazione biometrica attivata",
          message:
            "L'attivazione del fornitore di file disattiverà l'autenticazione biometrica. Non potrai quindi usare l'autenticazione biometrica per sbloccare l'app. Vuoi continuare?"
        },
        documentsProvider: {
          title: "Autenticazione biometrica attivata",
          message:
            "L'attivazione del fornitore di documenti disattiverà l'autenticazione biometrica. Non potrai quindi usare l'autenticazione biometrica per sbloccare l'app. Vuoi continuare?"
        }
      }
    },
    appearance: {
      title: "Aspetto",
      items: {
        startOn: "Schermata iniziale",
        startOn_home: "Home",
        startOn_drive: "Drive",
        startOn_photos: "Foto",
        startOn_chats: "Chat",
        startOn_notes: "Note"
      }
    },
    personal: {
      title: "Informazioni personali",
      items: {
        firstName: "Nome",
        lastName: "Cognome",
        city: "Città",
        country: "Paese",
        companyName: "Nome dell'azienda",
        vatId: "Partita IVA",
        street: "Via",
        postalCode: "Codice postale",
        streetNumber: "Numero civico"
      },
      prompts: {
        edit: {
          title: "Modifica"
        }
      }
    }
  },
  photos: {
    title: "Foto",
    list: {
      empty: "Ancora nessuna foto",
      emptySearch: "Nessuna foto trovata per questa ricerca",
      error: "Si è verificato un errore durante il caricamento delle tue foto, per favore riprova più tardi"
    },
    state: {
      paused: "In pausa",
      synced: "Sincronizzato",
      syncing: "Sincronizzazione",
      syncingProgress: "{{done}} di {{total}} elementi sincronizzati"
    },
    menu: {
      settings: "Impostazioni"
    },
    header: {
      selected: "{{count}} selezionati"
    },
    settings: {
      albums: {
        title: "Album",
        item: {
          missing: "Mancante o rinominato",
          subTitle: "{{count}} elementi"
        },
        list: {
          empty: "Nessun album trovato",
          emptySearch: "Nessun album trovato per questa ricerca",
          error: "Si è verificato un errore durante il caricamento dei tuoi album, per favore riprova più tardi"
        }
      },
      index: {
        title: "Impostazioni",
        items: {
          enabled: "Attivato",
          albums: "Album",
          albumsInfo: "Seleziona gli album da includere nel caricamento fotocamera.",
          cloudDirectory: "Directory cloud",
          cloudDirectoryNotSet: "Non impostata",
          videos: "Video",
          videosInfo: "Includi i video nel caricamento fotocamera.",
          cellular: "Dati mobili",
          cellularInfo:
            "Consenti il caricamento fotocamera tramite dati mobili. Questo può comportare un elevato consumo di dati.",
          background: "In background",
          backgroundInfo:
            "Consenti il caricamento fotocamera in background. Questo può comportare un elevato consumo della batteria. In background vengono caricate solo le immagini. Funziona solo se non forzi la chiusura dell'app.",
          lowBattery: "Batteria scarica",
          lowBatteryInfo: "Disattiva il caricamento fotocamera quando la batteria è scarica.",
          compress: "Comprimi",
          compressInfo:
            "Comprimi le foto per risparmiare spazio di archiviazione. Questo può ridurre la qualità delle foto. Compressione JPG con qualità all'80%.",
          permissionsError: "Errore di autorizzazione",
          permissionsErrorInfo:
            "Consenti all'app di accedere alle tue foto e ai tuoi video nelle impostazioni di sistema.",
          onlyDeltasAfterActivation: "Dopo l'attivazione",
          onlyDeltasAfterActivationInfo:
            "Se attivato, verranno caricati solo le foto e i video realizzati dopo l'attivazione del caricamento fotocamera."
        },
        errors: {
          noPermissions: "Devi consentire l'accesso ai media per vedere le tue foto.",
          noAlbumsSelected: "Seleziona almeno un album da cui caricare le foto.",
          invalidCloudDirectory: "La cartella cloud selezionata non è valida. Seleziona una cartella valida."
        }
      }
    }
  },
  tabBar: {
    home: "Home",
    drive: "Drive",
    photos: "Foto",
    notes: "Note",
    chats: "Chat",
    settings: "Impostazioni"
  },
  auth: {
    registrationSuccessful: "Registrazione completata! Controlla la tua email per confermare l'account.",
    prompts: {
      "2fa": {
        title: "Autenticazione a due fattori",
        placeholder: "Codice"
      },
      resendConfirmation: {
        title: "Reinvia conferma",
        placeholder: "Indirizzo email",
        success: "Email di conferma inviata a {{email}} se l'indirizzo è registrato."
      },
      forgotPassword: {
        title: "Password dimenticata",
        placeholder: "Indirizzo email",
        success: "Se l'indirizzo email è registrato, riceverai un'email con le istruzioni per reimpostare la password."
      }
    },
    index: {
      signUp: "Registrati gratis",
      login: "Effettua il login",
      hero: {
        first: "Crittografia end-to-end",
        second: "Piattaforma Cloud"
      }
    },
    login: {
      title: "Effettua il login",
      welcome: "Bentornato!",
      loginUsingCreds: "Accedi con le tue credenziali",
      forgotPassword: "Password dimenticata?",
      login: "Effettua il login",
      signUp: "Registrati gratis",
      next: "Avanti",
      submit: "Effettua il login",
      header: {
        cancel: "Annulla"
      },
      errors: {
        emptyFields: "Si prega di compilare tutti i campi."
      },
      form: {
        email: {
          label: "Indirizzo email",
          placeholder: "Inserisci il tuo indirizzo email"
        },
        password: {
          label: "Password",
          placeholder: "Inserisci la tua password"
        }
      }
    },
    register: {
      title: "Registrati",
      createAccount: "Crea account",
      resendConfirmationEmail: "Reinvia email di conferma",
      next: "Avanti",
      header: {
        cancel: "Annulla",
        title: "Registrati"
      },
      hero: {
        create: "Crea il tuo account gratuito",
        description: "Imposta le tue credenziali per iniziare a usare il tuo account Orvex."
      },
      form: {
        email: {
          label: "Indirizzo email",
          placeholder: "Inserisci il tuo indirizzo email"
        },
        confirmEmail: {
          label: "Conferma indirizzo email",
          placeholder: "Conferma il tuo indirizzo email"
        },
        password: {
          label: "Password",
          placeholder: "Inserisci la tua password"
        },
        confirmPassword: {
          label: "Conferma password",
          placeholder: "Conferma la tua password"
        }
      },
      passwordStrength: {
        length: "Lunghezza",
        uppercase: "Lettere maiuscole",
        lowercase: "Lettere minuscole",
        numbers: "Numeri",
        specialCharacters: "Caratteri speciali",
        weak: "Debole",
        medium: "Media",
        strong: "Forte",
        best: "Ottima"
      },
      errors: {
        emptyFields: "Si prega di compilare tutti i campi.",
        passwordsDoNotMatch: "Le password non corrispondono.",
        emailAddressesDoNotMatch: "Gli indirizzi email non corrispondono.",
        weakPassword:
          "La tua password è troppo debole. Per favore scegli una password più sicura. Deve avere almeno 10 caratteri e contenere lettere maiuscole e minuscole, numeri e caratteri speciali."
      }
    }
  },
  editPublicLink: {
    title: "Modifica link pubblico",
    cancel: "Annulla",
    shareDialogTile: "Link pubblico Orvex",
    unsavedChanges: "Modifiche non salvate",
    prompts: {
      keepPassword: "Il server non può leggere la password del link. Inseriscila di nuovo per mantenerla.",
      editPassword: {
        title: "Modifica password",
        placeholder: "Lascia vuoto per rimuoverla"
      }
    },
    items: {
      enabled: "Attivato",
      password: "Password",
      edit: "Modifica",
      expiration: "Scadenza",
      expirationNever: "Mai",
      expiration1h: "1 ora",
      expiration6h: "6 ore",
      expiration12h: "12 ore",
      expiration1d: "1 giorno",
      expiration3d: "3 giorni",
      expiration7d: "7 giorni",
      expiration14d: "14 giorni",
      expiration30d: "30 giorni",
      downloadButton: "Pulsante di download",
      shareLink: "Condividi link"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "Scegli contatti",
      cancel: "Annulla",
      done: "Fatto",
      selectContact: "Scegli contatto"
    },
    toolbar: {
      selected: "{{countOrName}} selezionato"
    },
    list: {
      footer: "{{count}} contatti",
      empty: "Ancora nessun contatto",
      emptySearch: "Nessun contatto trovato per questa ricerca",
      error: "Si è verificato un errore durante il caricamento dei tuoi contatti, per favore riprova più tardi"
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "Scegli elementi",
      cancel: "Annulla",
      done: "Fatto",
      selectItem: "Scegli elemento",
      selectFile: "Scegli file",
      selectDirectory: "Scegli directory",
      selectFiles: "Scegli file",
      selectDirectories: "Scegli directory",
      drive: "Drive",
      selectRoot: "Scegli drive cloud",
      selectParent: "Scegli {{parent}}"
    },
    toolbar: {
      selected: "{{countOrName}} selezionato"
    },
    list: {
      footer: "{{count}} elementi",
      empty: "Ancora nessun elemento caricato",
      emptySearch: "Nessun elemento trovato per questa ricerca",
      error: "Si è verificato un errore durante il caricamento dei tuoi file, per favore riprova più tardi"
    },
    prompts: {
      createDirectory: {
        title: "Crea directory",
        placeholder: "Nome della directory",
        success: "{{name}} creato"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "{{countOrName}} selezionato",
    header: {
      selectPlaylists: "Scegli playlist",
      cancel: "Annulla",
      done: "Fatto",
      selectPlaylist: "Scegli playlist"
    },
    toolbar: {
      selected: "{{countOrName}} selezionato"
    },
    list: {
      footer: "{{count}} playlist",
      empty: "Ancora nessuna playlist",
      emptySearch: "Nessuna playlist trovata per questa ricerca",
      error: "Si è verificato un errore durante il caricamento delle tue playlist, per favore riprova più tardi"
    },
    item: {
      subTitle: "{{count}} brani, aggiornata {{date}}"
    },
    prompts: {
      createPlaylist: {
        title: "Crea playlist",
        placeholder: "Nome della playlist"
      }
    }
  },
  shareIntent: {
    header: {
      title: "Salva in Orvex",
      cancel: "Annulla",
      upload: "Carica"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "{{count}} brani, aggiornata {{date}}",
      menu: {
        play: "Riproduci",
        delete: "Elimina",
        addToQueue: "Aggiungi alla coda",
        cancel: "Annulla"
      }
    },
    list: {
      footer: "{{count}} playlist",
      empty: "Ancora nessuna playlist",
      emptySearch: "Nessuna playlist trovata per questa ricerca",
      error: "Si è verificato un errore durante il caricamento delle tue playlist, per favore riprova più tardi"
    },
    playlist: {
      item: {
        menu: {
          play: "Riproduci",
          addToPlaylist: "Aggiungi a una playlist",
          addToQueue: "Aggiungi alla coda",
          removeFromPlaylist: "Rimuovi dalla playlist",
          cancel: "Annulla"
        }
      },
      list: {
        footer: "{{count}} brani",
        empty: "Ancora nessun brano",
        emptySearch: "Nessun brano trovato per questa ricerca",
        error: "Si è verificato un errore durante il caricamento dei tuoi brani, per favore riprova più tardi"
      }
    },
    bottom: {
      clearQueue: "Svuota la coda",
      position: "Posizione",
      shuffle: "Riproduzione casuale",
      previous: "Brano precedente",
      next: "Brano successivo",
      repeatOff: "Ripetizione: disattivata",
      repeatTrack: "Ripetizione: brano",
      repeatQueue: "Ripetizione: coda",
      unknownTitle: "Titolo sconosciuto",
      unknownArtist: "Artista sconosciuto",
      noTrackQueued: "Nessun brano in coda"
    },
    prompts: {
      createPlaylist: {
        title: "Crea playlist",
        placeholder: "Nome della playlist"
      },
      deletePlaylist: {
        title: "Elimina playlist",
        message: "Sei sicuro di voler eliminare questa playlist? Questa azione non può essere annullata!"
      }
    },
    header: {
      title: "Playlist"
    }
  },
  transfers: {
    info: "Trasferimento di {{ongoingTransfers}} elementi a {{speed}}, {{remaining}} rimanenti",
    infoNoTime: "Trasferimento di {{ongoingTransfers}} elementi a {{speed}}",
    noOngoingTransfers: "Nessun trasferimento in corso",
    notUploaded: "Impossibile caricare {{missing}} file su {{total}}. {{reason}}",
    interrupted: "L'app è stata chiusa durante il caricamento.",
    header: {
      title: "Trasferimenti",
      back: "Indietro"
    },
    list: {
      empty: "Ancora nessun trasferimento",
      emptySearch: "Nessun trasferimento trovato per questa ricerca",
      error: "Si è verificato un errore durante il caricamento dei tuoi trasferimenti, per favore riprova più tardi"
    },
    transfer: {
      resume: "Riprendi",
      pause: "Pausa",
      cancel: "Annulla",
      cancelAll: "Annulla tutto",
      stop: "Interrompi",
      stopAll: "Interrompi tutto"
    }
  },
  textEditor: {
    unsavedChanges: "Modifiche non salvate",
    savedBeside: "Nel frattempo questo file è stato modificato o rimosso. Il tuo testo è stato salvato come {{name}}.",
    readOnly: "Sola lettura",
    savedSuccess: "Salvato correttamente",
    saved: "Salvato",
    header: {
      back: "Indietro"
    }
  },
  contacts: {
    menu: {
      remove: "Rimuovi",
      block: "Blocca",
      unblock: "Sblocca",
      cancel: "Annulla",
      accept: "Accetta",
      decline: "Rifiuta"
    }
  },
  biometric: {
    appLockedFor: "App bloccata per {{seconds}} secondi",
    authenticateUsingPin: "Autenticati con il tuo PIN",
    authenticateUsingBiometrics: "Autenticati con la biometria",
    prompts: {
      pin: {
        title: "Inserisci il tuo PIN",
        placeholder: "PIN"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "Troppi tentativi errati. Per favore riprova più tardi.",
      incorrectPin: "PIN errato. Per favore riprova."
    }
  },
  offlineListHeader: {
    title: "Modalità offline"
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
 * Because satisfies checks the literal without replacing its type, importers see the keys actually
 * written above, and a key that Catalogue requires but this object lacks stops type checking here
 * and not at a lookup on some screen. A key added to the contract as required therefore has to be
 * added here in the same change. As a default export it can be imported under another name, which
 * helps since "it" says little at the place of use. Importers share this single object, which
 * isn't frozen, so a write to one of its texts would show up for all of them.
 */
export default it
