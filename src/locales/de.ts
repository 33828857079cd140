/*
 * Supplies the German interface texts as one nested object of plain strings, grouped by screen or
 * feature, with no logic of its own. The type imported from the English module is the contract:
 * the object is checked against it at compile time, and the default export hands the finished
 * object to whoever loads the language. Text in double braces, such as {{name}} or {{count}},
 * marks a slot for a runtime value, so a string is complete only after its slots have been
 * replaced. The import is type-only and is erased on compilation, so loading German does not pull
 * in the English texts through it.
 */
import type { Catalogue } from "./en"

/**
 * Key paths and slot names are identifiers, so translate only the values: in "{{missing}} von
 * {{total}} Dateien", 2 and 5 give "2 von 5 Dateien", while a renamed slot would no longer match
 * the value passed in. Counts often follow a colon, as "Elemente: {{count}}" reads correctly for 1
 * and for 7; keys ending in _one and _other hold separate singular and plural wordings instead.
 * Keys like "2fa" need quotes because an identifier cannot start with a digit. Limits such as 4 to
 * 128 PIN digits or 3 MiB are fixed text here and change only by hand. Users are addressed
 * formally with "Sie" throughout.
 */
const de = {
  copiedToClipboard: "In die Zwischenablage kopiert",
  loading: "Wird geladen",
  localAuthentication: {
    cancelLabel: "Abbrechen",
    promptMessage: "Bestätigen Sie Ihre Identität, um fortzufahren"
  },
  errors: {
    title: "Fehler",
    cannotOpenURL: "Die URL kann nicht geöffnet werden.",
    passwordProtected: "Dieses Dokument ist mit einem Passwort geschützt.",
    screenFailed: "Diese Ansicht konnte nicht angezeigt werden.",
    tryAgain: "Erneut versuchen",
    youAreOffline: "Sie sind derzeit offline. Bitte prüfen Sie Ihre Internetverbindung.",
    notEnoughDiskSpace: "Auf diesem Gerät ist nicht genügend Speicherplatz frei.",
    filesNotDownloaded: "{{missing}} von {{total}} Dateien konnten nicht heruntergeladen werden:",
    sharingNotAvailable: "Teilen ist auf diesem Gerät nicht möglich.",
    nameTaken: "Ein Element mit diesem Namen existiert bereits.",
    invalidName: "Dieser Name ist nicht zulässig.",
    tooLarge: "Der Inhalt ist zu groß.",
    wrongCredentials: "Falsche E-Mail-Adresse oder falsches Passwort.",
    wrongPassword: "Falsches Passwort.",
    wrongCode: "Falscher Code.",
    emailNotConfirmed: "Bitte bestätigen Sie zuerst Ihre E-Mail-Adresse.",
    emailTaken: "Diese E-Mail-Adresse ist bereits registriert.",
    userNotFound: "Es gibt keinen Benutzer mit dieser E-Mail-Adresse.",
    openInAnotherTab: "Orvex ist in einem anderen Tab geöffnet. Schließen Sie diesen Tab, um hier fortzufahren.",
    cannotStart: "Orvex kann in diesem Browser nicht gestartet werden.",
    fileChanged: "Diese Datei wurde inzwischen geändert oder entfernt. Öffnen Sie sie erneut aus ihrem Ordner.",
    itemNoLongerExists: "Dieses Element existiert nicht mehr.",
    publicLinkNoLongerExists: "Dieser öffentliche Link existiert nicht mehr.",
    playlistNoLongerExists: "Diese Playlist existiert nicht mehr.",
    trackCannotBePlayed: "Dieser Titel kann nicht abgespielt werden."
  },
  alertPrompt: {
    defaults: {
      title: "Titel",
      okText: "OK",
      cancelText: "Abbrechen"
    },
    leaveWithoutSaving: "Möchten Sie die Seite verlassen, ohne Ihre Änderungen zu speichern?",
    exportMasterKeys: {
      title: "Hauptschlüssel exportieren",
      message:
        "Sie haben Ihre Hauptschlüssel noch nicht exportiert. Wir empfehlen dringend, sie jetzt zu exportieren und an einem sicheren Ort aufzubewahren.",
      okText: "Exportieren",
      cancelText: "Später"
    },
    storageUsageOverLimit: {
      title: "Speicherlimit überschritten",
      message:
        "Sie haben Ihr Speicherlimit überschritten. Bitte geben Sie Speicherplatz frei oder wechseln Sie in einen größeren Tarif, damit keine Daten ungewollt gelöscht werden.",
      okText: "Tarif wechseln",
      cancelText: "Später"
    },
    exportMasterKeys2: {
      title: "Hauptschlüssel exportieren",
      message:
        "Wir empfehlen dringend, Ihre Hauptschlüssel zu exportieren und an einem sicheren Ort aufzubewahren. Wenn Sie Ihr Passwort vergessen, können Sie ohne die Hauptschlüssel nicht mehr auf Ihre Daten zugreifen.",
      okText: "Exportieren",
      cancelText: "Abbrechen"
    }
  },
  inputPrompt: {
    defaults: {
      title: "Titel",
      okText: "OK",
      cancelText: "Abbrechen"
    }
  },
  drive: {
    itemSharedWith: "{{name}} mit {{email}} geteilt",
    itemShared: "{{name}} geteilt",
    header: {
      title: {
        drive: "Drive",
        selected: "{{count}} ausgewählt",
        recents: "Neueste Dateien",
        favorites: "Favoriten",
        sharedIn: "Mit Ihnen geteilt",
        sharedOut: "Mit anderen geteilt",
        offline: "Offline verfügbar",
        links: "Öffentliche Links",
        trash: "Papierkorb"
      },
      rightView: {
        selectAll: "Alle auswählen",
        deselectAll: "Alle abwählen",
        actionSheet: {
          cancel: "Abbrechen",
          noMediaPermissions:
            "Sie müssen der App den Zugriff auf Ihre Medien erlauben, um Fotos und Videos hochzuladen.",
          itemsUploaded: "Hochgeladene Elemente: {{count}}",
          directoryNamePlaceholder: "Ordnername",
          textFileNamePlaceholder: "Name der Textdatei",
          upload: {
            files: "Dateien hochladen",
            directory: "Ordner hochladen",
            media: "Medien hochladen",
            uploaded: "{{name}} hochgeladen",
            emptyDirectory: "Der ausgewählte Ordner ist leer."
          },
          create: {
            textFile: "Textdatei erstellen",
            directory: "Ordner erstellen",
            photo: "Foto aufnehmen",
            alreadyExists: "{{name}} existiert bereits",
            created: "{{name}} erstellt"
          }
        },
        dropdown: {
          transfers: "Übertragungen",
          listMode: "Als Liste anzeigen",
          gridMode: "Als Raster anzeigen",
          bulkActions: "Aktionen für Auswahl",
          sortBy: {
            sortBy: "Sortieren nach",
            ascending: "Aufsteigend",
            descending: "Absteigend",
            name: {
              title: "Name",
              ascendingTitle: "A bis Z",
              descendingTitle: "Z bis A"
            },
            uploadDate: {
              title: "Upload-Datum",
              ascendingTitle: "Älteste zuerst",
              descendingTitle: "Neueste zuerst"
            },
            lastModified: {
              title: "Änderungsdatum",
              ascendingTitle: "Älteste zuerst",
              descendingTitle: "Neueste zuerst"
            },
            type: {
              title: "Typ",
              ascendingTitle: "Aufsteigend",
              descendingTitle: "Absteigend"
            },
            size: {
              title: "Größe",
              ascendingTitle: "Kleinste zuerst",
              descendingTitle: "Größte zuerst"
            }
          }
        }
      }
    },
    list: {
      footer: "Elemente: {{count}}",
      empty: "Keine Elemente gefunden",
      emptySearch: "Keine passenden Elemente gefunden",
      error: "Ihr Drive konnte nicht geladen werden, bitte versuchen Sie es später erneut",
      item: {
        menu: {
          select: "Auswählen",
          deselect: "Abwählen",
          download: "Herunterladen",
          publicLink: "Öffentlicher Link",
          share: "Teilen",
          export: "Exportieren",
          favorite: "Favorit",
          unfavorite: "Aus Favoriten entfernen",
          favorited: "Favorit",
          selectAll: "Alle auswählen",
          deselectAll: "Alle abwählen",
          info: "Info",
          rename: "Umbenennen",
          move: "Verschieben",
          copyId: "ID kopieren",
          delete: "Löschen",
          trash: "In den Papierkorb",
          restore: "Wiederherstellen",
          preview: "Vorschau",
          deletePermanently: "Endgültig löschen",
          open: "Öffnen",
          color: "Farbe",
          copyPath: "Pfad kopieren",
          makeAvailableOffline: "Offline verfügbar machen",
          removeOffline: "Offline-Datei entfernen",
          downloadFolder: "Ordner herunterladen",
          saveToGallery: "In Galerie speichern",
          copy: "Kopieren",
          id: "ID",
          path: "Pfad",
          location: "Speicherort",
          versionHistory: "Versionsverlauf",
          properties: "Eigenschaften",
          clipboard: "Zwischenablage",
          withUser: "Mit Kontakt",
          removeSharedIn: "Entfernen",
          removeSharedOut: "Nicht mehr teilen",
          disablePublicLink: "Link deaktivieren",
          availableOffline: "Offline verfügbar",
          share_one: "Element teilen",
          share_other: "{{count}} Elemente teilen",
          favorite_one: "Element favorisieren",
          favorite_other: "{{count}} Elemente favorisieren",
          move_one: "Element verschieben",
          move_other: "{{count}} Elemente verschieben",
          trash_one: "Element in den Papierkorb",
          trash_other: "{{count}} Elemente in den Papierkorb"
        }
      }
    },
    search: {
      list: {
        footer: "Elemente: {{count}}",
        empty: "Keine Elemente gefunden",
        emptySearch: "Keine passenden Elemente gefunden",
        error: "Die Suchergebnisse konnten nicht geladen werden, bitte versuchen Sie es später erneut"
      }
    },
    prompts: {
      renameItem: {
        title: "Umbenennen",
        placeholder: "Neuer Name"
      },
      trashItem: {
        title: "In den Papierkorb verschieben",
        message:
          "Möchten Sie dieses Element wirklich in den Papierkorb verschieben? Sie können es später wiederherstellen."
      },
      removeSharedInItem: {
        title: "Entfernen",
        message:
          "Möchten Sie dieses mit Ihnen geteilte Element wirklich entfernen? Sie können es dann nicht mehr sehen oder öffnen."
      },
      removeSharedOutItem: {
        title: "Nicht mehr teilen",
        message:
          "Möchten Sie dieses Element wirklich nicht mehr teilen? Die andere Person kann dann nicht mehr darauf zugreifen."
      },
      deletePermanently: {
        title: "Endgültig löschen",
        message: "Möchten Sie dieses Element wirklich endgültig löschen? Dies kann nicht rückgängig gemacht werden!"
      },
      trashItems: {
        title: "In den Papierkorb verschieben",
        message:
          "Möchten Sie die ausgewählten Elemente ({{count}}) wirklich in den Papierkorb verschieben? Sie können sie später wiederherstellen."
      },
      deleteItemsPermanently: {
        title: "Endgültig löschen",
        message:
          "Möchten Sie die ausgewählten Elemente ({{count}}) wirklich endgültig löschen? Dies kann nicht rückgängig gemacht werden!"
      },
      removeSharedInItems: {
        title: "Entfernen",
        message:
          "Möchten Sie die ausgewählten, mit Ihnen geteilten Elemente ({{count}}) wirklich entfernen? Sie können sie dann nicht mehr sehen oder öffnen."
      },
      removeSharedOutItems: {
        title: "Nicht mehr teilen",
        message:
          "Möchten Sie die ausgewählten Elemente ({{count}}) wirklich nicht mehr teilen? Die anderen Personen können dann nicht mehr darauf zugreifen."
      },
      disablePublicLink: {
        title: "Öffentlichen Link deaktivieren",
        message:
          "Möchten Sie diesen öffentlichen Link wirklich deaktivieren? Seine Adresse funktioniert dann nie wieder."
      },
      disablePublicLinks: {
        title: "Öffentliche Links deaktivieren",
        message:
          "Möchten Sie die öffentlichen Links der ausgewählten Elemente ({{count}}) wirklich deaktivieren? Die Links funktionieren dann nicht mehr."
      },
      removeOfflineFiles: {
        title: "Offline-Dateien entfernen",
        message:
          "Möchten Sie die ausgewählten Offline-Dateien ({{count}}) wirklich entfernen? Diese Dateien sind dann nicht mehr offline verfügbar."
      }
    }
  },
  gallery: {
    noPreviewAvailable: "Keine Vorschau verfügbar"
  },
  nwui: {
    search: {
      placeholder: "Suchen...",
      cancel: "Abbrechen"
    }
  },
  sheets: {
    itemInfo: {
      name: "Name",
      size: "Größe",
      type: "Typ",
      location: "Speicherort",
      modified: "Geändert",
      uploaded: "Hochgeladen",
      directories: "Ordner",
      files: "Dateien",
      notAvailable: "Nicht verfügbar",
      creation: "Erstellt",
      directory: "Ordner"
    },
    colorPicker: {
      select: "Auswählen",
      cancel: "Abbrechen"
    }
  },
  fileVersionHistory: {
    header: {
      title: "Versionsverlauf"
    },
    list: {
      empty: "Noch keine Versionen",
      emptySearch: "Keine passenden Versionen gefunden",
      error: "Die Dateiversionen konnten nicht geladen werden, bitte versuchen Sie es später erneut",
      item: {
        current: "Aktuell",
        delete: "Löschen",
        restore: "Wiederherstellen"
      }
    },
    alerts: {
      delete: {
        title: "Version löschen",
        message: "Möchten Sie diese Version wirklich löschen? Dies kann nicht rückgängig gemacht werden!",
        confirm: "Löschen",
        cancel: "Abbrechen"
      },
      restore: {
        title: "Version wiederherstellen",
        message: "Möchten Sie diese Version wirklich wiederherstellen? Die aktuelle Datei wird dabei überschrieben.",
        confirm: "Wiederherstellen",
        cancel: "Abbrechen"
      }
    }
  },
  home: {
    title: "Start",
    container: {
      recents: {
        title: "Neueste Dateien"
      },
      favorites: {
        title: "Favoriten"
      },
      sharedIn: {
        title: "Mit Ihnen geteilt"
      },
      sharedOut: {
        title: "Mit anderen geteilt"
      },
      offline: {
        title: "Offline verfügbar"
      },
      links: {
        title: "Öffentliche Links"
      },
      trash: {
        title: "Papierkorb"
      }
    },
    listEmpty: {
      recents: "Noch keine Dateien",
      favorites: "Noch keine Favoriten",
      sharedIn: "Noch keine geteilten Elemente",
      sharedOut: "Noch keine geteilten Elemente",
      offline: "Noch keine Offline-Elemente",
      links: "Noch keine öffentlichen Links",
      trash: "Der Papierkorb ist leer"
    }
  },
  chats: {
    chat: "Chat",
    chats: "Chats",
    typing: "{{users}} beim Schreiben...",
    messages: {
      goToNewest: "Zur neuesten Nachricht",
      notSent: "Nicht gesendet",
      new: "Neu",
      everyone: "Alle",
      unknown: "Unbekannt",
      edited: "(bearbeitet)",
      encryptedTitle: "Ende-zu-Ende-verschlüsselter Chat",
      encryptedText: "Orvex schützt jeden Chat standardmäßig mit Zero-Knowledge-Ende-zu-Ende-Verschlüsselung.",
      undecryptable: "Die Nachricht kann nicht entschlüsselt werden.",
      menu: {
        copyText: "Text kopieren",
        copyId: "ID kopieren",
        reply: "Antworten",
        edit: "Bearbeiten",
        delete: "Löschen",
        disableEmbeds: "Linkvorschau deaktivieren",
        cancel: "Abbrechen"
      },
      time: {
        now: "Jetzt",
        todayAt: "Heute um {{date}}",
        yesterdayAt: "Gestern um {{date}}",
        secondAgo: "Vor {{seconds}} s",
        secondsAgo: "Vor {{seconds}} s",
        minuteAgo: "Vor {{minutes}} Minute",
        minutesAgo: "Vor {{minutes}} Minuten",
        hourAgo: "Vor {{hours}} Stunde",
        hoursAgo: "Vor {{hours}} Stunden"
      }
    },
    menu: {
      leave: "Verlassen",
      delete: "Löschen",
      rename: "Umbenennen",
      mute: "Stummschalten",
      unmute: "Stummschaltung aufheben",
      archive: "Archivieren",
      unarchive: "Aus dem Archiv holen",
      pin: "Anheften",
      unpin: "Nicht mehr anheften",
      favorite: "Favorisieren",
      unfavorite: "Aus Favoriten entfernen",
      markAsRead: "Als gelesen markieren",
      participants: "Teilnehmer",
      muted: "Stummgeschaltet"
    },
    prompts: {
      deleteMessage: {
        title: "Nachricht löschen",
        message: "Möchten Sie diese Nachricht wirklich löschen? Dies kann nicht rückgängig gemacht werden!"
      },
      disableEmbeds: {
        title: "Linkvorschau deaktivieren",
        message:
          "Möchten Sie die Linkvorschau in dieser Nachricht wirklich deaktivieren? Alle eingebetteten Inhalte werden dann entfernt."
      },
      leaveChat: {
        title: "Chat verlassen",
        message:
          "Möchten Sie diesen Chat wirklich verlassen? Sie können darin dann keine Nachrichten mehr sehen oder senden."
      },
      deleteChat: {
        title: "Chat löschen",
        message:
          "Möchten Sie diesen Chat wirklich löschen? Er wird aus Ihrer Liste entfernt, und Sie können darin keine Nachrichten mehr sehen oder senden."
      },
      leaveChats: {
        title: "Chats verlassen",
        message:
          "Möchten Sie die ausgewählten Chats ({{count}}) wirklich verlassen? Sie können darin dann keine Nachrichten mehr sehen oder senden."
      },
      deleteChats: {
        title: "Chats löschen",
        message:
          "Möchten Sie die ausgewählten Chats ({{count}}) wirklich löschen? Die Chats werden aus Ihrer Liste entfernt, und Sie können darin keine Nachrichten mehr sehen oder senden."
      },
      noLongerMember: "Sie sind kein Mitglied dieses Chats mehr. Dieser Text wurde nicht gesendet:",
      renameChat: {
        title: "Chat umbenennen",
        placeholder: "Neuer Name"
      }
    },
    participants: {
      participants: "Teilnehmer",
      participant: "Teilnehmer",
      menu: {
        remove: "Entfernen"
      },
      prompts: {
        remove: {
          title: "Teilnehmer entfernen",
          message:
            "Möchten Sie diese Person wirklich entfernen? Sie kann in diesem Chat dann keine Nachrichten mehr sehen oder senden.",
          success: "{{name}} entfernt"
        }
      }
    },
    list: {
      empty: "Keine Chats gefunden",
      emptySearch: "Keine passenden Chats gefunden",
      error: "Ihre Chats konnten nicht geladen werden, bitte versuchen Sie es später erneut"
    },
    input: {
      placeholder: "Nachricht eingeben",
      send: "Senden",
      suggestions: {
        emojis: {
          matching: "Emojis passend zu {{query}}"
        },
        mention: {
          matching: "Personen passend zu {{query}}"
        },
        replyTo: {
          replyingTo: "Antwort an {{name}}"
        }
      },
      attachment: {
        continues: "Das dauert länger. Die Dateien werden der Nachricht hinzugefügt, sobald sie bereit sind.",
        options: {
          addMedia: "Medien hinzufügen",
          addPhotos: "Fotos hinzufügen",
          addFiles: "Dateien hinzufügen",
          addDriveItems: "Aus Drive hinzufügen",
          cancel: "Abbrechen"
        }
      }
    },
    header: {
      newMessages: "Neue Nachrichten: {{count}}",
      search: "Chats durchsuchen...",
      title: "Chats"
    },
    item: {
      draft: "Entwurf",
      you: "Sie",
      noMessages: "Noch keine Nachrichten"
    }
  },
  notes: {
    title: "Notizen",
    list: {
      footer: "Elemente: {{count}}",
      unsaved: "Noch nicht gespeichert",
      keptAsNew: "{{name}} ist nicht mehr verfügbar. Ihr Text wurde als neue Notiz gespeichert.",
      empty: "Noch keine Notizen",
      emptySearch: "Keine passenden Notizen gefunden",
      error: "Ihre Notizen konnten nicht geladen werden, bitte versuchen Sie es später erneut"
    },
    menu: {
      history: "Verlauf",
      participants: "Teilnehmer",
      type: "Typ",
      pin: "Anheften",
      unpin: "Nicht mehr anheften",
      favorite: "Favorisieren",
      unfavorite: "Aus Favoriten entfernen",
      tags: "Labels",
      duplicate: "Duplizieren",
      export: "Exportieren",
      clipboard: "Zwischenablage",
      copyId: "ID kopieren",
      archive: "Archivieren",
      trash: "In den Papierkorb",
      restore: "Wiederherstellen",
      delete: "Löschen",
      pinned: "Angeheftet",
      favorited: "Favorit",
      leave: "Verlassen",
      preview: "Vorschau",
      rename: "Umbenennen",
      select: "Auswählen",
      deselect: "Abwählen",
      types: {
        text: "Text",
        checklist: "Checkliste",
        rich: "Formatierter Text",
        md: "Markdown",
        code: "Code"
      }
    },
    participants: {
      title: "Teilnehmer",
      menu: {
        remove: "Entfernen",
        permissionsWrite: "Schreibrechte"
      },
      list: {
        footer: "{{count}} Teilnehmer",
        empty: "Noch keine Teilnehmer",
        emptySearch: "Keine passenden Teilnehmer gefunden",
        error: "Die Teilnehmer konnten nicht geladen werden, bitte versuchen Sie es später erneut"
      }
    },
    tags: {
      names: {
        all: "Alle",
        favorited: "Favoriten",
        archived: "Archiviert",
        pinned: "Angeheftet",
        shared: "Geteilt",
        trash: "Papierkorb"
      },
      menu: {
        rename: "Umbenennen",
        delete: "Löschen",
        favorited: "Favorit"
      }
    },
    history: {
      title: "Verlauf",
      noPreview: "Keine Vorschau verfügbar",
      restore: "Wiederherstellen",
      list: {
        footer: "Elemente: {{count}}",
        empty: "Kein Verlauf vorhanden",
        emptySearch: "Keine passenden Einträge gefunden",
        error: "Der Verlauf konnte nicht geladen werden, bitte versuchen Sie es später erneut"
      },
      prompts: {
        restore: {
          title: "Notiz wiederherstellen",
          message:
            "Möchten Sie diese Version der Notiz wirklich wiederherstellen? Die aktuelle Notiz wird dabei überschrieben."
        }
      }
    },
    prompts: {
      createNote: {
        title: "Notiz erstellen",
        placeholder: "Titel der Notiz"
      },
      trashNote: {
        title: "In den Papierkorb verschieben",
        message:
          "Möchten Sie diese Notiz wirklich in den Papierkorb verschieben? Sie können sie später wiederherstellen."
      },
      trashNotes: {
        title: "In den Papierkorb verschieben",
        message:
          "Möchten Sie die ausgewählten Notizen ({{count}}) wirklich in den Papierkorb verschieben? Sie können sie später wiederherstellen."
      },
      renameNote: {
        title: "Notiz umbenennen",
        placeholder: "Neuer Name"
      },
      deleteNote: {
        title: "Notiz löschen",
        message: "Möchten Sie diese Notiz wirklich endgültig löschen? Dies kann nicht rückgängig gemacht werden!"
      },
      deleteNotes: {
        title: "Notizen löschen",
        message:
          "Möchten Sie die ausgewählten Notizen ({{count}}) wirklich endgültig löschen? Dies kann nicht rückgängig gemacht werden!"
      },
      leaveNote: {
        title: "Notiz verlassen",
        message: "Möchten Sie diese Notiz wirklich verlassen? Sie können sie dann nicht mehr sehen oder bearbeiten."
      },
      leaveNotes: {
        title: "Notizen verlassen",
        message:
          "Möchten Sie die ausgewählten Notizen ({{count}}) wirklich verlassen? Sie können sie dann nicht mehr sehen oder bearbeiten."
      },
      removeParticipant: {
        title: "Teilnehmer entfernen",
        message:
          "Möchten Sie diese Person wirklich entfernen? Sie kann diese Notiz dann nicht mehr sehen oder bearbeiten."
      },
      removeParticipants: {
        title: "Teilnehmer entfernen",
        message:
          "Möchten Sie die ausgewählten Teilnehmer ({{count}}) wirklich entfernen? Diese Personen können die Notizen dann nicht mehr sehen oder bearbeiten."
      },
      createTag: {
        title: "Label erstellen",
        placeholder: "Labelname"
      },
      deleteTag: {
        title: "Label löschen",
        message: "Möchten Sie dieses Label wirklich löschen? Dies kann nicht rückgängig gemacht werden!"
      },
      deleteTags: {
        title: "Labels löschen",
        message:
          "Möchten Sie die ausgewählten Labels ({{count}}) wirklich löschen? Dies kann nicht rückgängig gemacht werden!"
      },
      renameTag: {
        title: "Label umbenennen",
        placeholder: "Neuer Labelname"
      }
    },
    header: {
      title: "Notizen",
      selected: "{{count}} ausgewählt",
      menu: {
        settings: "Einstellungen"
      },
      dropdown: {
        types: {
          markdown: "Markdown",
          checklist: "Checkliste",
          text: "Text",
          rich: "Formatierter Text",
          code: "Code"
        },
        items: {
          selectAll: "Alle auswählen",
          deselectAll: "Alle abwählen"
        }
      }
    },
    content: {
      tools: {
        bold: "Fett",
        italic: "Kursiv",
        underline: "Unterstrichen",
        strike: "Durchgestrichen",
        heading: "Überschrift",
        bulletList: "Aufzählung",
        orderedList: "Nummerierte Liste",
        quote: "Zitat",
        code: "Code",
        link: "Link",
        undo: "Rückgängig",
        redo: "Wiederholen"
      },
      placeholders: {
        text: "Text hier eingeben...",
        code: "Code hier eingeben..."
      }
    }
  },
  listEmpty: {
    error: "Es ist ein Fehler aufgetreten, bitte versuchen Sie es später erneut",
    empty: "Nichts gefunden",
    emptySearch: "Nichts Passendes gefunden"
  },
  settings: {
    advanced: {
      title: "Erweitert",
      prompts: {
        clearCache: {
          title: "Cache leeren",
          message:
            "Beim Leeren des Caches werden temporäre Dateien gelöscht. Laufende Uploads oder Downloads können dadurch abbrechen. Möchten Sie wirklich fortfahren?"
        },
        clearThumbnails: {
          title: "Vorschaubilder löschen",
          message:
            "Wenn Sie die Vorschaubilder löschen, muss die App jedes sichtbare Vorschaubild neu herunterladen. Möchten Sie wirklich fortfahren?"
        },
        clearTrackPlayer: {
          title: "Player-Cache leeren",
          message:
            "Beim Leeren des Player-Caches werden zwischengespeicherte Titel und Bilder gelöscht. Das Laden kann danach länger dauern. Möchten Sie wirklich fortfahren?"
        },
        clearOfflineFiles: {
          title: "Offline-Dateien entfernen",
          message: "Alle offline verfügbaren Dateien werden von diesem Gerät entfernt. Möchten Sie wirklich fortfahren?"
        }
      },
      items: {
        clearCache: "Cache leeren",
        clearThumbnails: "Vorschaubilder löschen",
        clearTrackPlayer: "Player-Cache leeren",
        clearOfflineFiles: "Offline-Dateien entfernen",
        fileProviderCache: "FileProvider-Cache",
        documentsProviderCache: "DocumentsProvider-Cache",
        documentsProviderCacheInfo:
          "Der DocumentsProvider-Cache beschleunigt den Zugriff auf Dateien, wenn Sie Orvex in anderen Apps verwenden.",
        fileProviderCacheInfo:
          "Der FileProvider-Cache beschleunigt den Zugriff auf Dateien, wenn Sie Orvex in anderen Apps verwenden."
      }
    },
    contacts: {
      title: "Kontakte",
      tabs: {
        all: "Alle",
        online: "Online",
        offline: "Offline",
        blocked: "Blockiert",
        requests: "Anfragen",
        pending: "Gesendet"
      },
      listEmpty: {
        all: {
          error: "Ihre Kontakte konnten nicht geladen werden, bitte versuchen Sie es später erneut",
          empty: "Keine Kontakte gefunden",
          emptySearch: "Keine passenden Kontakte gefunden"
        },
        online: {
          error: "Ihre Kontakte konnten nicht geladen werden, bitte versuchen Sie es später erneut",
          empty: "Keine Online-Kontakte gefunden",
          emptySearch: "Keine passenden Online-Kontakte gefunden"
        },
        offline: {
          error: "Ihre Kontakte konnten nicht geladen werden, bitte versuchen Sie es später erneut",
          empty: "Keine Offline-Kontakte gefunden",
          emptySearch: "Keine passenden Offline-Kontakte gefunden"
        },
        blocked: {
          error: "Ihre Kontakte konnten nicht geladen werden, bitte versuchen Sie es später erneut",
          empty: "Keine blockierten Kontakte gefunden",
          emptySearch: "Keine passenden blockierten Kontakte gefunden"
        },
        requests: {
          error: "Ihre Kontaktanfragen konnten nicht geladen werden, bitte versuchen Sie es später erneut",
          empty: "Keine Kontaktanfragen gefunden",
          emptySearch: "Keine passenden Kontaktanfragen gefunden"
        },
        pending: {
          error: "Ihre Kontaktanfragen konnten nicht geladen werden, bitte versuchen Sie es später erneut",
          empty: "Keine Kontaktanfragen gefunden",
          emptySearch: "Keine passenden Kontaktanfragen gefunden"
        }
      },
      prompts: {
        removeContact: {
          title: "Kontakt entfernen",
          message: "Möchten Sie diesen Kontakt wirklich entfernen?",
          success: "{{email}} entfernt"
        },
        removeContacts: {
          title: "Kontakte entfernen",
          message: "Möchten Sie die ausgewählten Kontakte ({{count}}) wirklich entfernen?",
          success: "Entfernte Kontakte: {{count}}"
        },
        blockContact: {
          title: "Kontakt blockieren",
          message: "Möchten Sie diesen Kontakt wirklich blockieren?",
          success: "{{email}} blockiert"
        },
        blockContacts: {
          title: "Kontakte blockieren",
          message: "Möchten Sie die ausgewählten Kontakte ({{count}}) wirklich blockieren?",
          success: "Blockierte Kontakte: {{count}}"
        },
        unblockContact: {
          title: "Blockierung aufheben",
          message: "Möchten Sie die Blockierung dieses Kontakts wirklich aufheben?",
          success: "Blockierung von {{email}} aufgehoben"
        },
        unblockContacts: {
          title: "Blockierung aufheben",
          message: "Möchten Sie die Blockierung der ausgewählten Kontakte ({{count}}) wirklich aufheben?",
          success: "Nicht mehr blockierte Kontakte: {{count}}"
        },
        sendRequest: {
          title: "Kontaktanfrage senden",
          placeholder: "E-Mail-Adresse bei Orvex",
          success: "Kontaktanfrage an {{email}} gesendet"
        }
      }
    },
    events: {
      title: "Ereignisse",
      event: "Ereignis",
      events: "Ereignisse",
      listEmpty: {
        error: "Ihre Ereignisse konnten nicht geladen werden, bitte versuchen Sie es später erneut",
        empty: "Keine Ereignisse gefunden",
        emptySearch: "Keine passenden Ereignisse gefunden"
      },
      eventInfo: {
        "2faDisabled": "2FA deaktiviert",
        "2faEnabled": "2FA aktiviert",
        deleteFilePermanently: "{{name}} endgültig gelöscht",
        deleteAll: "Alle Ordner und Dateien endgültig gelöscht",
        codeRedeemed: 'Code "{{code}}" eingelöst',
        baseFolderCreated: "Hauptordner erstellt",
        deleteFolderPermanently: "{{name}} endgültig gelöscht",
        deleteUnfinished: "Unvollständige Uploads gelöscht",
        login: "Angemeldet",
        deleteVersioned: "Alle alten Dateiversionen gelöscht",
        emailChangeAttempt: "Änderung der E-Mail-Adresse versucht",
        emailChanged: "E-Mail-Adresse geändert",
        passwordChanged: "Passwort geändert",
        failedLogin: "Fehlgeschlagener Anmeldeversuch",
        fileLinkEdited: "Öffentlicher Link für {{name}} bearbeitet",
        fileMetadataChanged: "Metadaten von {{name}} geändert",
        fileMoved: "{{name}} verschoben",
        fileRenamed: "{{oldName}} in {{newName}} umbenannt",
        fileShared: "{{name}} mit {{email}} geteilt",
        fileUploaded: "{{name}} hochgeladen",
        fileRestored: "{{name}} wiederhergestellt",
        fileRm: "{{name}} gelöscht",
        fileTrash: "{{name}} in den Papierkorb verschoben",
        fileVersioned: "Neue Version von {{name}} gespeichert",
        folderColorChanged: "Farbe des Ordners {{name}} geändert",
        folderLinkEdited: "Öffentlicher Link eines Ordners bearbeitet",
        folderMetadataChanged: "Metadaten des Ordners {{name}} geändert",
        folderMoved: "Ordner {{name}} verschoben",
        folderRenamed: "Ordner {{oldName}} in {{newName}} umbenannt",
        folderShared: "Ordner {{name}} mit {{email}} geteilt",
        folderRestored: "Ordner {{name}} wiederhergestellt",
        folderTrash: "Ordner {{name}} in den Papierkorb verschoben",
        itemFavorited: "{{name}} zu Favoriten hinzugefügt",
        itemUnfavorited: "{{name}} aus Favoriten entfernt",
        removedSharedInItems: "Von {{email}} geteilte Elemente entfernt",
        removedSharedOutItems: "Mit {{email}} geteilte Elemente entfernt",
        requestAccountDeletion: "Kontolöschung beantragt",
        subFolderCreated: "Ordner {{name}} erstellt",
        trashEmptied: "Papierkorb geleert",
        versionedFileRestored: "Version von {{name}} wiederhergestellt"
      }
    },
    biometric: {
      title: "Sicherheit",
      lockAppAfter: {
        never: "Nie",
        immediately: "Sofort",
        oneMinute: "Nach 1 Minute",
        fiveMinutes: "Nach 5 Minuten",
        tenMinutes: "Nach 10 Minuten",
        fifteenMinutes: "Nach 15 Minuten",
        thirtyMinutes: "Nach 30 Minuten",
        oneHour: "Nach 1 Stunde",
        minutes: "Nach {{minutes}} min"
      },
      items: {
        biometricAuth: "Biometrische Authentifizierung",
        lockAppAfter: "App sperren",
        pinOnly: "Nur PIN"
      },
      prompts: {
        enable: {
          title: "Ersatz-PIN einrichten",
          placeholder: "Ersatz-PIN"
        },
        enableConfirm: {
          title: "Ersatz-PIN bestätigen",
          placeholder: "PIN bestätigen"
        },
        disable: {
          title: "Biometrische Authentifizierung deaktivieren",
          message: "Möchten Sie die biometrische Authentifizierung wirklich deaktivieren?"
        },
        fileProvider: {
          title: "Dateianbieter aktiviert",
          message:
            "Wenn Sie die biometrische Authentifizierung aktivieren, wird der Dateianbieter deaktiviert. Sie können dann in anderen Apps nicht mehr über den Orvex-Dateianbieter auf Ihre Dateien zugreifen. Möchten Sie fortfahren?"
        },
        documentsProvider: {
          title: "Dokumentenanbieter aktiviert",
          message:
            "Wenn Sie die biometrische Authentifizierung aktivieren, wird der Dokumentenanbieter deaktiviert. Sie können dann in anderen Apps nicht mehr über den Orvex-Dokumentenanbieter auf Ihre Dateien zugreifen. Möchten Sie fortfahren?"
        }
      },
      errors: {
        pinTooShort: "Die Ersatz-PIN muss mindestens 4 Ziffern lang sein.",
        pinTooLong: "Die Ersatz-PIN darf höchstens 128 Ziffern lang sein.",
        pinNotMatching: "Die Ersatz-PINs stimmen nicht überein.",
        biometricAuthNotAvailable:
          "Biometrische Authentifizierung ist auf diesem Gerät nicht verfügbar. Bitte aktivieren Sie die Authentifizierung nur mit PIN oder verwenden Sie ein Gerät, das biometrische Authentifizierung unterstützt."
      }
    },
    security: {
      title: "Sicherheit",
      items: {
        changePassword: "Passwort ändern",
        "2fa": "Zwei-Faktor-Authentifizierung",
        biometricAuth: "Biometrische Authentifizierung",
        exportMasterKeys: "Hauptschlüssel exportieren"
      },
      prompts: {
        changePassword1: {
          title: "Passwort ändern",
          message:
            "Nachdem Sie Ihr Passwort geändert haben, werden Sie abgemeldet und müssen sich mit dem neuen Passwort wieder anmelden."
        },
        currentPassword: {
          title: "Ihr aktuelles Passwort",
          placeholder: "Aktuelles Passwort"
        },
        newPassword: {
          title: "Ihr neues Passwort",
          placeholder: "Neues Passwort"
        },
        confirmNewPassword: {
          title: "Neues Passwort bestätigen",
          placeholder: "Passwort bestätigen"
        }
      },
      errors: {
        passwordsDoNotMatch: "Die neuen Passwörter stimmen nicht überein.",
        unknownOutcome:
          "Die Verbindung wurde unterbrochen, und Ihr Passwort wurde möglicherweise geändert. Wenn Sie sich erneut anmelden müssen, verwenden Sie das neue.",
        weak: "Ihr neues Passwort ist zu schwach. Bitte wählen Sie ein stärkeres Passwort mit mindestens 10 Zeichen, das Groß- und Kleinbuchstaben, Ziffern und Sonderzeichen enthält."
      }
    },
    twoFactorAuth: {
      title: "Sicherheit",
      copyKey: "Schlüssel kopieren",
      copied: "Schlüssel in die Zwischenablage kopiert",
      recoveryKeysMissing:
        "Die Wiederherstellungsschlüssel sind nicht angekommen. Schalten Sie die Zwei-Faktor-Authentifizierung aus und wieder ein, um neue zu erhalten.",
      items: {
        "2fa": "Zwei-Faktor-Authentifizierung"
      },
      prompts: {
        enable: {
          title: "Code eingeben",
          placeholder: "Code"
        }
      }
    },
    account: {
      title: "Konto",
      items: {
        changeAvatar: "Profilbild ändern",
        emailAddress: "E-Mail-Adresse",
        personalInformation: "Persönliche Daten",
        nickname: "Spitzname",
        gdpr: "DSGVO-Informationen",
        more: "Weitere Kontoeinstellungen",
        fileVersioning: "Dateiversionierung",
        fileVersioningInfo: "Aktivieren Sie die Dateiversionierung, um Änderungen an Ihren Dateien nachzuverfolgen.",
        loginAlerts: "Anmeldewarnungen",
        loginAlertsInfo: "Sie werden benachrichtigt, wenn auf Ihr Konto zugegriffen wird.",
        deleteVersionedFiles: "Alte Dateiversionen löschen",
        deleteAllFilesAndDirectories: "Alle Dateien und Ordner löschen",
        logout: "Abmelden",
        requestAccountDeletion: "Kontolöschung beantragen",
        requestAccountDeletionInfo:
          "Beantragen Sie die Löschung Ihres Kontos. Wir senden Ihnen eine E-Mail mit weiteren Anweisungen."
      },
      prompts: {
        logout: {
          title: "Abmelden",
          revoked:
            "Dieses Gerät hat keinen Zugriff mehr auf Ihr Konto, zum Beispiel weil Ihr Passwort anderswo geändert wurde. Melden Sie sich hier ab und dann erneut an.",
          unsaved: "Folgendes konnte nicht gespeichert oder gesendet werden und geht verloren: {{names}}",
          message:
            "Möchten Sie sich wirklich abmelden? Um auf Ihr Konto zuzugreifen, müssen Sie sich dann erneut anmelden."
        },
        deleteAccount: {
          title: "Kontolöschung beantragen",
          message:
            "Möchten Sie die Löschung Ihres Kontos wirklich beantragen? Sie erhalten eine E-Mail mit weiteren Anweisungen."
        },
        "2fa": {
          title: "Zwei-Faktor-Authentifizierung",
          placeholder: "Code"
        },
        deleteAllFilesAndDirectories1: {
          title: "Alle Dateien und Ordner löschen",
          message: "Möchten Sie wirklich alle Dateien und Ordner löschen? Dies kann nicht rückgängig gemacht werden!"
        },
        deleteAllFilesAndDirectories2: {
          title: "Alle Dateien und Ordner löschen",
          message: "Sind Sie ganz sicher? Dies kann nicht rückgängig gemacht werden!"
        },
        deleteVersionedFiles1: {
          title: "Alte Dateiversionen löschen",
          message: "Möchten Sie wirklich alle alten Dateiversionen löschen? Dies kann nicht rückgängig gemacht werden!"
        },
        deleteVersionedFiles2: {
          title: "Alte Dateiversionen löschen",
          message: "Sind Sie ganz sicher? Dies kann nicht rückgängig gemacht werden!"
        },
        changeEmail: {
          newEmail: {
            title: "Neue E-Mail-Adresse",
            placeholder: "Neue E-Mail-Adresse"
          },
          confirmEmail: {
            title: "Neue E-Mail-Adresse bestätigen",
            placeholder: "Neue E-Mail-Adresse bestätigen"
          },
          password: {
            title: "Ihr Passwort",
            placeholder: "Passwort"
          }
        },
        updateNickname: {
          title: "Spitznamen ändern",
          placeholder: "Neuer Spitzname"
        },
        more: {
          title: "Web-App öffnen",
          message: "Weitere Einstellungen finden Sie in der Web-App. Möchten Sie sie jetzt öffnen?"
        }
      },
      errors: {
        notAPicture: "Diese Datei ist kein Bild.",
        emailsNotMatching: "Die neuen E-Mail-Adressen stimmen nicht überein.",
        avatarLimit: "Das Profilbild darf höchstens 3 MiB groß sein."
      }
    },
    index: {
      title: "Einstellungen",
      back: "Zurück",
      items: {
        used: "{{used}} von {{max}} belegt ({{percentage}} %)",
        security: "Sicherheit",
        events: "Ereignisse",
        cameraUpload: "Kamera-Upload",
        fileProvider: "Dateianbieter",
        fileProviderInfo:
          "Aktivieren Sie die Integration in die Dateien-App von iOS, um auch außerhalb dieser App auf Ihre Dateien zuzugreifen.",
        documentsProvider: "Dokumentenanbieter",
        documentsProviderInfo:
          "Aktivieren Sie die Integration in die Dateien-App von Android, um auch außerhalb dieser App auf Ihre Dateien zuzugreifen.",
        contacts: "Kontakte",
        advanced: "Erweitert",
        account: "Konto",
        appearance: "Darstellung"
      },
      prompts: {
        fileProvider: {
          title: "Biometrische Authentifizierung aktiviert",
          message:
            "Wenn Sie den Dateianbieter aktivieren, wird die biometrische Authentifizierung deaktiviert. Sie können die App dann nicht mehr biometrisch entsperren. Möchten Sie fortfahren?"
        },
        documentsProvider: {
          title: "Biometrische Authentifizierung aktiviert",
          message:
            "Wenn Sie den Dokumentenanbieter aktivieren, wird die biometrische Authentifizierung deaktiviert. Sie können die App dann nicht mehr biometrisch entsperren. Möchten Sie fortfahren?"
        }
      }
    },
    appearance: {
      title: "Darstellung",
      items: {
        startOn: "Startbildschirm",
        startOn_home: "Start",
        startOn_drive: "Drive",
        startOn_photos: "Fotos",
        startOn_chats: "Chats",
        startOn_notes: "Notizen"
      }
    },
    personal: {
      title: "Persönliche Daten",
      items: {
        firstName: "Vorname",
        lastName: "Nachname",
        city: "Ort",
        country: "Land",
        companyName: "Firma",
        vatId: "Umsatzsteuer-ID",
        street: "Straße",
        postalCode: "Postleitzahl",
        streetNumber: "Hausnummer"
      },
      prompts: {
        edit: {
          title: "Bearbeiten"
        }
      }
    }
  },
  photos: {
    title: "Fotos",
    list: {
      empty: "Noch keine Fotos",
      emptySearch: "Keine passenden Fotos gefunden",
      error: "Ihre Fotos konnten nicht geladen werden, bitte versuchen Sie es später erneut"
    },
    state: {
      paused: "Pausiert",
      synced: "Synchronisiert",
      syncing: "Wird synchronisiert",
      syncingProgress: "{{done}} von {{total}} synchronisiert"
    },
    menu: {
      settings: "Einstellungen"
    },
    header: {
      selected: "{{count}} ausgewählt"
    },
    settings: {
      albums: {
        title: "Alben",
        item: {
          missing: "Fehlt oder wurde umbenannt",
          subTitle: "Elemente: {{count}}"
        },
        list: {
          empty: "Keine Alben gefunden",
          emptySearch: "Keine passenden Alben gefunden",
          error: "Ihre Alben konnten nicht geladen werden, bitte versuchen Sie es später erneut"
        }
      },
      index: {
        title: "Einstellungen",
        items: {
          enabled: "Aktiviert",
          albums: "Alben",
          albumsInfo: "Wählen Sie die Alben für den Kamera-Upload aus.",
          cloudDirectory: "Cloud-Ordner",
          cloudDirectoryNotSet: "Nicht festgelegt",
          videos: "Videos",
          videosInfo: "Auch Videos über den Kamera-Upload hochladen.",
          cellular: "Mobile Daten",
          cellularInfo: "Kamera-Upload über mobile Daten erlauben. Dies kann viel Datenvolumen verbrauchen.",
          background: "Im Hintergrund",
          backgroundInfo:
            "Kamera-Upload im Hintergrund erlauben. Dies kann den Akku stark belasten. Im Hintergrund werden nur Bilder hochgeladen. Funktioniert nicht, wenn Sie die App vollständig beenden.",
          lowBattery: "Niedriger Akkustand",
          lowBatteryInfo: "Kamera-Upload bei niedrigem Akkustand deaktivieren.",
          compress: "Komprimieren",
          compressInfo:
            "Fotos komprimieren, um Speicherplatz zu sparen. Dies kann die Qualität der Fotos verringern. JPG-Komprimierung mit 80 % Qualität.",
          permissionsError: "Fehlende Berechtigung",
          permissionsErrorInfo:
            "Bitte erlauben Sie der App in den Systemeinstellungen den Zugriff auf Ihre Fotos und Videos.",
          onlyDeltasAfterActivation: "Nur neue Aufnahmen",
          onlyDeltasAfterActivationInfo:
            "Wenn aktiviert, werden nur Fotos und Videos hochgeladen, die nach dem Einschalten des Kamera-Uploads aufgenommen wurden."
        },
        errors: {
          noPermissions: "Sie müssen der App den Zugriff auf Ihre Medien erlauben, damit sie Ihre Fotos laden kann.",
          noAlbumsSelected: "Bitte wählen Sie mindestens ein Album aus, dessen Fotos hochgeladen werden sollen.",
          invalidCloudDirectory:
            "Der ausgewählte Cloud-Ordner ist ungültig. Bitte wählen Sie einen gültigen Ordner aus."
        }
      }
    }
  },
  tabBar: {
    home: "Start",
    drive: "Drive",
    photos: "Fotos",
    notes: "Notizen",
    chats: "Chats",
    settings: "Einstellungen"
  },
  auth: {
    registrationSuccessful:
      "Registrierung erfolgreich! Bitte prüfen Sie Ihr E-Mail-Postfach, um Ihr Konto zu bestätigen.",
    prompts: {
      "2fa": {
        title: "Zwei-Faktor-Authentifizierung",
        placeholder: "Code"
      },
      resendConfirmation: {
        title: "Bestätigung erneut senden",
        placeholder: "E-Mail-Adresse",
        success: "Bestätigungs-E-Mail an {{email}} gesendet, falls die Adresse registriert ist."
      },
      forgotPassword: {
        title: "Passwort vergessen",
        placeholder: "E-Mail-Adresse",
        success:
          "Falls die E-Mail-Adresse registriert ist, erhalten Sie eine E-Mail mit Anweisungen zum Zurücksetzen Ihres Passworts."
      }
    },
    index: {
      signUp: "Kostenlos registrieren",
      login: "Anmelden",
      hero: {
        first: "Ende-zu-Ende-verschlüsselte",
        second: "Cloud-Plattform"
      }
    },
    login: {
      title: "Anmelden",
      welcome: "Willkommen zurück!",
      loginUsingCreds: "Melden Sie sich mit Ihren Zugangsdaten an",
      forgotPassword: "Passwort vergessen?",
      login: "Anmelden",
      signUp: "Kostenlos registrieren",
      next: "Weiter",
      submit: "Anmelden",
      header: {
        cancel: "Abbrechen"
      },
      errors: {
        emptyFields: "Bitte füllen Sie alle Felder aus."
      },
      form: {
        email: {
          label: "E-Mail-Adresse",
          placeholder: "E-Mail-Adresse eingeben"
        },
        password: {
          label: "Passwort",
          placeholder: "Passwort eingeben"
        }
      }
    },
    register: {
      title: "Registrieren",
      createAccount: "Konto erstellen",
      resendConfirmationEmail: "Bestätigung erneut senden",
      next: "Weiter",
      header: {
        cancel: "Abbrechen",
        title: "Registrieren"
      },
      hero: {
        create: "Kostenloses Konto erstellen",
        description: "Legen Sie die Zugangsdaten für Ihr Orvex-Konto fest, um loszulegen."
      },
      form: {
        email: {
          label: "E-Mail-Adresse",
          placeholder: "E-Mail-Adresse eingeben"
        },
        confirmEmail: {
          label: "E-Mail-Adresse bestätigen",
          placeholder: "E-Mail-Adresse erneut eingeben"
        },
        password: {
          label: "Passwort",
          placeholder: "Passwort eingeben"
        },
        confirmPassword: {
          label: "Passwort bestätigen",
          placeholder: "Passwort erneut eingeben"
        }
      },
      passwordStrength: {
        length: "Länge",
        uppercase: "Großbuchstaben",
        lowercase: "Kleinbuchstaben",
        numbers: "Ziffern",
        specialCharacters: "Sonderzeichen",
        weak: "Schwach",
        medium: "Mittel",
        strong: "Stark",
        best: "Sehr stark"
      },
      errors: {
        emptyFields: "Bitte füllen Sie alle Felder aus.",
        passwordsDoNotMatch: "Die Passwörter stimmen nicht überein.",
        emailAddressesDoNotMatch: "Die E-Mail-Adressen stimmen nicht überein.",
        weakPassword:
          "Ihr Passwort ist zu schwach. Bitte wählen Sie ein stärkeres Passwort mit mindestens 10 Zeichen, das Groß- und Kleinbuchstaben, Ziffern und Sonderzeichen enthält."
      }
    }
  },
  editPublicLink: {
    title: "Öffentlicher Link",
    cancel: "Abbrechen",
    shareDialogTile: "Öffentlicher Orvex-Link",
    unsavedChanges: "Nicht gespeicherte Änderungen",
    prompts: {
      keepPassword: "Der Server kann das Passwort des Links nicht lesen. Geben Sie es erneut ein, um es zu behalten.",
      editPassword: {
        title: "Passwort ändern",
        placeholder: "Leer lassen, um es zu entfernen"
      }
    },
    items: {
      enabled: "Aktiviert",
      password: "Passwort",
      edit: "Bearbeiten",
      expiration: "Gültigkeit",
      expirationNever: "Unbegrenzt",
      expiration1h: "1 Stunde",
      expiration6h: "6 Stunden",
      expiration12h: "12 Stunden",
      expiration1d: "1 Tag",
      expiration3d: "3 Tage",
      expiration7d: "7 Tage",
      expiration14d: "14 Tage",
      expiration30d: "30 Tage",
      downloadButton: "Download-Button",
      shareLink: "Link teilen"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "Kontakte",
      cancel: "Abbrechen",
      done: "Fertig",
      selectContact: "Kontakt"
    },
    toolbar: {
      selected: "{{countOrName}} ausgewählt"
    },
    list: {
      footer: "Kontakte: {{count}}",
      empty: "Noch keine Kontakte",
      emptySearch: "Keine passenden Kontakte gefunden",
      error: "Ihre Kontakte konnten nicht geladen werden, bitte versuchen Sie es später erneut"
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "Elemente auswählen",
      cancel: "Abbrechen",
      done: "Fertig",
      selectItem: "Element auswählen",
      selectFile: "Datei auswählen",
      selectDirectory: "Ordner auswählen",
      selectFiles: "Dateien auswählen",
      selectDirectories: "Ordner auswählen",
      drive: "Drive",
      selectRoot: "Drive auswählen",
      selectParent: "{{parent}} auswählen"
    },
    toolbar: {
      selected: "{{countOrName}} ausgewählt"
    },
    list: {
      footer: "Elemente: {{count}}",
      empty: "Noch nichts hochgeladen",
      emptySearch: "Keine passenden Elemente gefunden",
      error: "Ihre Dateien konnten nicht geladen werden, bitte versuchen Sie es später erneut"
    },
    prompts: {
      createDirectory: {
        title: "Ordner erstellen",
        placeholder: "Ordnername",
        success: "{{name}} erstellt"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "{{countOrName}} ausgewählt",
    header: {
      selectPlaylists: "Playlists auswählen",
      cancel: "Abbrechen",
      done: "Fertig",
      selectPlaylist: "Playlist auswählen"
    },
    toolbar: {
      selected: "{{countOrName}} ausgewählt"
    },
    list: {
      footer: "Playlists: {{count}}",
      empty: "Noch keine Playlists",
      emptySearch: "Keine passenden Playlists gefunden",
      error: "Ihre Playlists konnten nicht geladen werden, bitte versuchen Sie es später erneut"
    },
    item: {
      subTitle: "{{count}} Titel, aktualisiert: {{date}}"
    },
    prompts: {
      createPlaylist: {
        title: "Playlist erstellen",
        placeholder: "Name der Playlist"
      }
    }
  },
  shareIntent: {
    header: {
      title: "In Orvex speichern",
      cancel: "Abbrechen",
      upload: "Hochladen"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "{{count}} Titel, aktualisiert: {{date}}",
      menu: {
        play: "Abspielen",
        delete: "Löschen",
        addToQueue: "In die Warteschlange",
        cancel: "Abbrechen"
      }
    },
    list: {
      footer: "Playlists: {{count}}",
      empty: "Noch keine Playlists",
      emptySearch: "Keine passenden Playlists gefunden",
      error: "Ihre Playlists konnten nicht geladen werden, bitte versuchen Sie es später erneut"
    },
    playlist: {
      item: {
        menu: {
          play: "Abspielen",
          addToPlaylist: "Zu Playlist hinzufügen",
          addToQueue: "In die Warteschlange",
          removeFromPlaylist: "Aus Playlist entfernen",
          cancel: "Abbrechen"
        }
      },
      list: {
        footer: "{{count}} Titel",
        empty: "Noch keine Titel",
        emptySearch: "Keine passenden Titel gefunden",
        error: "Ihre Titel konnten nicht geladen werden, bitte versuchen Sie es später erneut"
      }
    },
    bottom: {
      clearQueue: "Warteschlange leeren",
      position: "Position",
      shuffle: "Zufällige Reihenfolge",
      previous: "Vorheriger Titel",
      next: "Nächster Titel",
      repeatOff: "Wiederholung: aus",
      repeatTrack: "Wiederholung: Titel",
      repeatQueue: "Wiederholung: Warteschlange",
      unknownTitle: "Unbekannter Titel",
      unknownArtist: "Unbekannter Interpret",
      noTrackQueued: "Warteschlange leer"
    },
    prompts: {
      createPlaylist: {
        title: "Playlist erstellen",
        placeholder: "Name der Playlist"
      },
      deletePlaylist: {
        title: "Playlist löschen",
        message: "Möchten Sie diese Playlist wirklich löschen? Dies kann nicht rückgängig gemacht werden!"
      }
    },
    header: {
      title: "Playlists"
    }
  },
  transfers: {
    info: "Laufende Übertragungen: {{ongoingTransfers}} ({{speed}}), noch {{remaining}}",
    infoNoTime: "Laufende Übertragungen: {{ongoingTransfers}} ({{speed}})",
    noOngoingTransfers: "Keine laufenden Übertragungen",
    notUploaded: "{{missing}} von {{total}} Dateien konnten nicht hochgeladen werden. {{reason}}",
    interrupted: "Die App wurde während des Hochladens geschlossen.",
    header: {
      title: "Übertragungen",
      back: "Zurück"
    },
    list: {
      empty: "Noch keine Übertragungen",
      emptySearch: "Keine passenden Übertragungen gefunden",
      error: "Ihre Übertragungen konnten nicht geladen werden, bitte versuchen Sie es später erneut"
    },
    transfer: {
      resume: "Fortsetzen",
      pause: "Pausieren",
      cancel: "Abbrechen",
      cancelAll: "Alle abbrechen",
      stop: "Stoppen",
      stopAll: "Alle stoppen"
    }
  },
  textEditor: {
    unsavedChanges: "Nicht gespeicherte Änderungen",
    savedBeside: "Diese Datei wurde inzwischen geändert oder entfernt. Ihr Text wurde als {{name}} gespeichert.",
    readOnly: "Schreibgeschützt",
    savedSuccess: "Erfolgreich gespeichert",
    saved: "Gespeichert",
    header: {
      back: "Zurück"
    }
  },
  contacts: {
    menu: {
      remove: "Entfernen",
      block: "Blockieren",
      unblock: "Blockierung aufheben",
      cancel: "Abbrechen",
      accept: "Annehmen",
      decline: "Ablehnen"
    }
  },
  biometric: {
    appLockedFor: "App für {{seconds}} s gesperrt",
    authenticateUsingPin: "Mit PIN entsperren",
    authenticateUsingBiometrics: "Biometrisch entsperren",
    prompts: {
      pin: {
        title: "PIN eingeben",
        placeholder: "PIN"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "Zu viele Fehlversuche. Bitte versuchen Sie es später erneut.",
      incorrectPin: "Falsche PIN. Bitte versuchen Sie es erneut."
    }
  },
  offlineListHeader: {
    title: "Offline-Modus"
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
 * The satisfies check on the object has already run by this point: a key that Catalogue requires
 * but is absent, or a literal key it does not know, stops type checking instead of surfacing as a
 * gap on screen. Unlike a type annotation, satisfies leaves the constant with its own inferred
 * type, so importers see exactly the keys written here. It has no effect at runtime, and it does
 * not judge wording, so a text left in the wrong language still compiles. When a key is added to
 * or removed from the shared type, this object has to follow in the same change.
 */
export default de
