/*
 * Supplies the Romanian interface texts as one nested object of plain strings, grouped by screen
 * and then by part of that screen. A text is found by its path through the groups:
 * drive.header.title.selected leads to "{{count}} selectate", which reads "3 selectate" once
 * i18next fills in a count of 3. Nothing is computed here; names in double braces are filled in
 * when a text is looked up, from values the caller passes. The Catalogue type ties the object's
 * shape to that of the English module, and being a type-only import it adds no runtime dependency
 * on that module.
 */
import type { Catalogue } from "./en"

/**
 * Keys and brace names are part of the code, so only the wording around them may be translated.
 * Placeholders may move within a sentence but must keep their spelling, since i18next matches them
 * by name: with missing 2 and total 5, errors.filesNotDownloaded gives "2 din 5 fișiere nu au
 * putut fi descărcate:". Texts that recur, such as "Anulează", are separate entries, so changing
 * one leaves the others as they are. Keys like "2fa" need quotes because an identifier cannot
 * begin with a digit, and codeRedeemed uses single quotes because its text contains double ones.
 */
const ro = {
  copiedToClipboard: "Copiat în clipboard",
  loading: "Se încarcă",
  localAuthentication: {
    cancelLabel: "Anulează",
    promptMessage: "Autentificați-vă pentru a continua"
  },
  errors: {
    title: "Eroare",
    cannotOpenURL: "URL-ul nu poate fi deschis.",
    passwordProtected: "Acest document este protejat cu o parolă.",
    screenFailed: "Acest ecran nu a putut fi afișat.",
    tryAgain: "Reîncercați",
    youAreOffline: "Momentan ești offline. Te rog să verifici conexiunea la internet.",
    notEnoughDiskSpace: "Spațiu de stocare insuficient pe dispozitiv.",
    filesNotDownloaded: "{{missing}} din {{total}} fișiere nu au putut fi descărcate:",
    sharingNotAvailable: "Partajarea nu este disponibilă pe acest dispozitiv.",
    nameTaken: "Există deja un element cu acest nume.",
    invalidName: "Acest nume nu este permis.",
    tooLarge: "Conținutul este prea mare.",
    wrongCredentials: "Adresă de e-mail sau parolă incorectă.",
    wrongPassword: "Parolă incorectă.",
    wrongCode: "Cod incorect.",
    emailNotConfirmed: "Vă rugăm să vă confirmați mai întâi adresa de e-mail.",
    emailTaken: "Această adresă de e-mail este deja înregistrată.",
    userNotFound: "Nu există niciun utilizator cu această adresă de e-mail.",
    openInAnotherTab: "Orvex este deschis în altă filă. Închideți acea filă pentru a continua aici.",
    cannotStart: "Orvex nu poate porni în acest browser.",
    fileChanged: "Acest fișier a fost modificat sau șters între timp. Deschide-l din nou din directorul său.",
    itemNoLongerExists: "Acest element nu mai există.",
    publicLinkNoLongerExists: "Acest link public nu mai există.",
    playlistNoLongerExists: "Această listă de redare nu mai există.",
    trackCannotBePlayed: "Această piesă nu poate fi redată."
  },
  alertPrompt: {
    defaults: {
      title: "Titlu",
      okText: "OK",
      cancelText: "Anulează"
    },
    leaveWithoutSaving: "Vrei să ieși fără să salvezi modificările?",
    exportMasterKeys: {
      title: "Exportă cheile master",
      message:
        "Nu ați exportat încă cheile principale. Vă recomandăm insistent să le exportați acum și să le păstrați într-un loc sigur.",
      okText: "Exportați",
      cancelText: "Mai târziu"
    },
    storageUsageOverLimit: {
      title: "Limita de stocare a fost depășită",
      message:
        "Ați depășit limita de stocare. Vă rugăm să eliberați spațiu sau să treceți la un abonament superior pentru a preveni ștergerea nedorită a datelor.",
      okText: "Actualizare",
      cancelText: "Mai târziu"
    },
    exportMasterKeys2: {
      title: "Exportă cheile master",
      message:
        "Vă recomandăm insistent să exportați cheile dvs. master și să le păstrați într-un loc sigur. Fără ele, nu veți mai putea accesa datele dacă uitați parola.",
      okText: "Exportă",
      cancelText: "Anulează"
    }
  },
  inputPrompt: {
    defaults: {
      title: "Titlu",
      okText: "OK",
      cancelText: "Anulează"
    }
  },
  drive: {
    itemSharedWith: "{{name}} partajat cu {{email}}",
    itemShared: "{{name}} partajat",
    header: {
      title: {
        drive: "Unitate",
        selected: "{{count}} selectate",
        recents: "Recent",
        favorites: "Favorite",
        sharedIn: "Partajate cu dvs.",
        sharedOut: "Partajate cu alții",
        offline: "Disponibil offline",
        links: "Linkuri publice",
        trash: "Coș de gunoi"
      },
      rightView: {
        selectAll: "Selectați tot",
        deselectAll: "Deselectați tot",
        actionSheet: {
          cancel: "Anulează",
          noMediaPermissions: "Trebuie să permiți accesul la media pentru a încărca fotografii și videoclipuri.",
          itemsUploaded: "{{count}} elemente încărcate",
          directoryNamePlaceholder: "Numele directorului",
          textFileNamePlaceholder: "Numele fișierului text",
          upload: {
            files: "Încărcați fișiere",
            directory: "Încărcați un director",
            media: "Încărcați media",
            uploaded: "{{name}} încărcat",
            emptyDirectory: "Directorul selectat este gol."
          },
          create: {
            textFile: "Creează fișier text",
            directory: "Creează director",
            photo: "Fă o poză",
            alreadyExists: "{{name}} există deja",
            created: "{{name}} creat"
          }
        },
        dropdown: {
          transfers: "Transferuri",
          listMode: "Vizualizare ca listă",
          gridMode: "Vizualizare ca Grid",
          bulkActions: "Acțiuni multiple",
          sortBy: {
            sortBy: "Sortare după",
            ascending: "Crescător",
            descending: "Descrescător",
            name: {
              title: "Nume",
              ascendingTitle: "De la A la Z",
              descendingTitle: "De la Z la A"
            },
            uploadDate: {
              title: "Data încărcării",
              ascendingTitle: "Cele mai vechi mai întâi",
              descendingTitle: "Cele mai noi mai întâi"
            },
            lastModified: {
              title: "Ultima modificare",
              ascendingTitle: "Cele mai vechi mai întâi",
              descendingTitle: "Cele mai noi mai întâi"
            },
            type: {
              title: "Tip",
              ascendingTitle: "Crescător",
              descendingTitle: "Descrescător"
            },
            size: {
              title: "Mărime",
              ascendingTitle: "Cele mai mici mai întâi",
              descendingTitle: "Cele mai mari mai întâi"
            }
          }
        }
      }
    },
    list: {
      footer: "{{count}} articole",
      empty: "Nu au fost găsite elemente",
      emptySearch: "Nu au fost găsite elemente pentru această căutare",
      error: "A fost o eroare la încărcarea unității dvs., vă rugăm să încercați din nou mai târziu",
      item: {
        menu: {
          select: "Selectați",
          deselect: "Deselectați",
          download: "Descarcă",
          publicLink: "Link public",
          share: "Partajează",
          export: "Exportați",
          favorite: "Favorit",
          unfavorite: "Elimină din favorite",
          favorited: "Favorit",
          selectAll: "Selectați tot",
          deselectAll: "Deselectați tot",
          info: "Info",
          rename: "Redenumește",
          move: "Mutare",
          copyId: "Copiați ID-ul",
          delete: "Șterge",
          trash: "Coș de gunoi",
          restore: "Restaurează",
          preview: "Previzualizare",
          deletePermanently: "Șterge definitiv",
          open: "Deschideți",
          color: "Culoare",
          copyPath: "Copiați calea",
          makeAvailableOffline: "Fă disponibil offline",
          removeOffline: "Elimină fișierul offline",
          downloadFolder: "Descărcați dosarul",
          saveToGallery: "Salvează în galerie",
          copy: "Copiază",
          id: "ID",
          path: "Cale",
          location: "Locație",
          versionHistory: "Istoricul versiunilor",
          properties: "Proprietăți",
          clipboard: "Clipboard",
          withUser: "Cu un utilizator",
          removeSharedIn: "Elimină",
          removeSharedOut: "Opriți partajarea",
          disablePublicLink: "Dezactivează linkul",
          availableOffline: "Disponibil offline",
          share_one: "Partajează articolul",
          share_other: "Partajează {{count}} elemente",
          favorite_one: "Element favorit",
          favorite_other: "Adaugă la favorite {{count}} elemente",
          move_one: "Mutare element",
          move_other: "Mută {{count}} elemente",
          trash_one: "Aruncă elementul",
          trash_other: "Aruncă {{count}} elemente"
        }
      }
    },
    search: {
      list: {
        footer: "{{count}} articole",
        empty: "Nu au fost găsite elemente",
        emptySearch: "Nu au fost găsite elemente pentru această căutare",
        error: "A fost o eroare la încărcarea rezultatelor căutării, vă rugăm să încercați din nou mai târziu"
      }
    },
    prompts: {
      renameItem: {
        title: "Redenumește",
        placeholder: "Nume nou"
      },
      trashItem: {
        title: "Mută în coșul de gunoi",
        message: "Sunteți sigur că doriți să mutați acest element în coșul de gunoi? Îl puteți restaura mai târziu."
      },
      removeSharedInItem: {
        title: "Elimină",
        message:
          "Ești sigur că vrei să elimini acest element din articolele partajate cu tine? Nu vei mai putea să îl vezi sau să îl accesezi."
      },
      removeSharedOutItem: {
        title: "Opriți partajarea",
        message: "Sunteți sigur că doriți să opriți partajarea acestui element? Utilizatorul nu îl va mai putea accesa."
      },
      deletePermanently: {
        title: "Șterge definitiv",
        message: "Sunteți sigur că doriți să ștergeți definitiv acest element? Această acțiune nu poate fi anulată!"
      },
      trashItems: {
        title: "Mută în coșul de gunoi",
        message:
          "Sunteți sigur că doriți să mutați {{count}} elemente în coșul de gunoi? Le puteți restaura mai târziu."
      },
      deleteItemsPermanently: {
        title: "Șterge definitiv",
        message:
          "Sunteți sigur că doriți să ștergeți permanent {{count}} elemente? Această acțiune nu poate fi anulată!"
      },
      removeSharedInItems: {
        title: "Elimină",
        message:
          "Ești sigur că vrei să elimini {{count}} elemente din articolele partajate cu tine? Nu vei mai putea să le vezi sau să le accesezi."
      },
      removeSharedOutItems: {
        title: "Opriți partajarea",
        message:
          "Sunteți sigur că doriți să opriți partajarea a {{count}} elemente? Utilizatorii nu le vor mai putea accesa."
      },
      disablePublicLink: {
        title: "Dezactivează linkul public",
        message: "Sunteți sigur că doriți să dezactivați acest link public? Adresa lui nu va mai funcționa niciodată."
      },
      disablePublicLinks: {
        title: "Dezactivează linkurile publice",
        message:
          "Sunteți sigur că doriți să dezactivați linkurile publice pentru {{count}} elemente? Linkurile nu vor mai fi accesibile."
      },
      removeOfflineFiles: {
        title: "Eliminați fișierele offline",
        message:
          "Sunteți sigur că doriți să ștergeți {{count}} fișiere offline? Acestea nu vor mai fi disponibile offline."
      }
    }
  },
  gallery: {
    noPreviewAvailable: "Nicio previzualizare disponibilă"
  },
  nwui: {
    search: {
      placeholder: "Căutare...",
      cancel: "Anulează"
    }
  },
  sheets: {
    itemInfo: {
      name: "Nume",
      size: "Mărime",
      type: "Tip",
      location: "Locație",
      modified: "Modificat",
      uploaded: "Încărcat",
      directories: "Directoare",
      files: "Fișiere",
      notAvailable: "N/A",
      creation: "Creat",
      directory: "Director"
    },
    colorPicker: {
      select: "Selectați",
      cancel: "Anulează"
    }
  },
  fileVersionHistory: {
    header: {
      title: "Istoricul versiunilor"
    },
    list: {
      empty: "Încă nu există versiuni",
      emptySearch: "Nicio versiune găsită pentru această căutare",
      error: "A fost o eroare la încărcarea versiunilor fișierului, vă rugăm să încercați din nou mai târziu",
      item: {
        current: "Curentă",
        delete: "Șterge",
        restore: "Restaurează"
      }
    },
    alerts: {
      delete: {
        title: "Șterge versiunea",
        message: "Sunteți sigur că doriți să ștergeți această versiune? Această acțiune nu poate fi anulată!",
        confirm: "Șterge",
        cancel: "Anulează"
      },
      restore: {
        title: "Restaurează versiunea",
        message: "Sunteți sigur că doriți să restaurați această versiune? Fișierul curent va fi suprascris.",
        confirm: "Restaurează",
        cancel: "Anulează"
      }
    }
  },
  home: {
    title: "Acasă",
    container: {
      recents: {
        title: "Recent"
      },
      favorites: {
        title: "Favorite"
      },
      sharedIn: {
        title: "Partajate cu dvs."
      },
      sharedOut: {
        title: "Partajate cu alții"
      },
      offline: {
        title: "Disponibil offline"
      },
      links: {
        title: "Linkuri publice"
      },
      trash: {
        title: "Coș de gunoi"
      }
    },
    listEmpty: {
      recents: "Încă nu există elemente recente",
      favorites: "Încă nu există favorite",
      sharedIn: "Încă nu există elemente partajate",
      sharedOut: "Încă nu există elemente partajate",
      offline: "Încă nu există elemente offline",
      links: "Încă nu există link-uri publice",
      trash: "Încă nu există elemente șterse"
    }
  },
  chats: {
    chat: "Chat",
    chats: "Chat-uri",
    typing: "{{users}} scrie...",
    messages: {
      goToNewest: "Mergi la cel mai nou mesaj",
      notSent: "Netrimis",
      new: "Nou",
      everyone: "Toată lumea",
      unknown: "Necunoscut",
      edited: "(editat)",
      encryptedTitle: "Chat criptat de la un capăt la altul",
      encryptedText:
        "Orvex protejează implicit fiecare chat prin criptare de la un capăt la altul, cu cunoștințe zero.",
      undecryptable: "Mesajul nu poate fi decriptat.",
      menu: {
        copyText: "Copiați textul",
        copyId: "Copiați ID-ul",
        reply: "Răspunde",
        edit: "Editează",
        delete: "Șterge",
        disableEmbeds: "Dezactivează embed-urile",
        cancel: "Anulează"
      },
      time: {
        now: "Acum",
        todayAt: "Astăzi la {{date}}",
        yesterdayAt: "Ieri la {{date}}",
        secondAgo: "Acum {{seconds}} secundă",
        secondsAgo: "Acum {{seconds}} secunde",
        minuteAgo: "Acum {{minutes}} minut",
        minutesAgo: "Acum {{minutes}} minute",
        hourAgo: "Acum o oră",
        hoursAgo: "Acum {{hours}} ore"
      }
    },
    menu: {
      leave: "Părăsiți",
      delete: "Șterge",
      rename: "Redenumește",
      mute: "Dezactivare sunet",
      unmute: "Activare sunet",
      archive: "Arhivă",
      unarchive: "Dezarhivare",
      pin: "Fixare",
      unpin: "Detașează",
      favorite: "Favorit",
      unfavorite: "Elimină din favorite",
      markAsRead: "Marchează ca citit",
      participants: "Participanți",
      muted: "Sunet dezactivat"
    },
    prompts: {
      deleteMessage: {
        title: "Șterge mesajul",
        message: "Sunteți sigur că doriți să ștergeți acest mesaj? Această acțiune nu poate fi anulată!"
      },
      disableEmbeds: {
        title: "Dezactivează embed-urile",
        message:
          "Sunteți sigur că doriți să dezactivați încorporările pentru acest mesaj? Orice conținut încorporat va fi eliminat."
      },
      leaveChat: {
        title: "Părăsiți chatul",
        message:
          "Sunteți sigur că doriți să părăsiți acest chat? Nu veți mai putea vedea sau trimite mesaje în acest chat."
      },
      deleteChat: {
        title: "Șterge chatul",
        message:
          "Sunteți sigur că doriți să ștergeți acest chat? Chatul va fi eliminat din lista dvs. și nu veți mai putea vedea sau trimite mesaje în el."
      },
      leaveChats: {
        title: "Părăsiți chaturile",
        message:
          "Sunteți sigur că doriți să părăsiți {{count}} chat-uri? Nu veți mai putea vedea sau trimite mesaje în aceste chat-uri."
      },
      deleteChats: {
        title: "Șterge chat-urile",
        message:
          "Sunteți sigur că doriți să ștergeți {{count}} chat-uri? Chat-urile vor fi eliminate din lista dvs. și nu veți mai putea vedea sau trimite mesaje în ele."
      },
      noLongerMember: "Nu mai sunteți membru al acestui chat. Acest text nu a fost trimis:",
      renameChat: {
        title: "Redenumește chatul",
        placeholder: "Nume nou"
      }
    },
    participants: {
      participants: "Participanți",
      participant: "Participant",
      menu: {
        remove: "Elimină"
      },
      prompts: {
        remove: {
          title: "Elimină participantul",
          message:
            "Sunteți sigur că doriți să eliminați acest participant? Nu va mai putea vedea sau trimite mesaje în acest chat.",
          success: "{{name}} eliminat"
        }
      }
    },
    list: {
      empty: "Nu au fost găsite conversații",
      emptySearch: "Niciun chat găsit pentru această căutare",
      error: "A fost o eroare la încărcarea chat-urilor dvs., vă rugăm să încercați din nou mai târziu"
    },
    input: {
      placeholder: "Scrie un mesaj",
      send: "Trimite",
      suggestions: {
        emojis: {
          matching: "Emoji-uri care se potrivesc cu {{query}}"
        },
        mention: {
          matching: "Utilizatori care se potrivesc cu {{query}}"
        },
        replyTo: {
          replyingTo: "Răspuns către {{name}}"
        }
      },
      attachment: {
        continues: "Durează mai mult. Fișierele vor fi adăugate la mesaj când vor fi gata.",
        options: {
          addMedia: "Adaugă media",
          addPhotos: "Adaugă de la cameră",
          addFiles: "Adaugă fișiere",
          addDriveItems: "Adaugă elemente din unitate",
          cancel: "Anulează"
        }
      }
    },
    header: {
      newMessages: "{{count}} mesaje noi",
      search: "Căutați în chat...",
      title: "Chat-uri"
    },
    item: {
      draft: "Ciornă",
      you: "Tu",
      noMessages: "Încă nu există mesaje"
    }
  },
  notes: {
    title: "Note",
    list: {
      footer: "{{count}} articole",
      unsaved: "Încă nesalvat",
      keptAsNew: "{{name}} nu mai este disponibilă. Textul tău a fost salvat ca notă nouă.",
      empty: "Încă nu există note",
      emptySearch: "Nicio notă găsită pentru această căutare",
      error: "A fost o eroare la încărcarea notițelor dvs., vă rugăm să încercați din nou mai târziu"
    },
    menu: {
      history: "Istorie",
      participants: "Participanți",
      type: "Tip",
      pin: "Fixare",
      unpin: "Detașează",
      favorite: "Favorit",
      unfavorite: "Elimină din favorite",
      tags: "Etichete",
      duplicate: "Duplică",
      export: "Exportați",
      clipboard: "Clipboard",
      copyId: "Copiați ID-ul",
      archive: "Arhivă",
      trash: "Coș de gunoi",
      restore: "Restaurează",
      delete: "Șterge",
      pinned: "Fixată",
      favorited: "Favorită",
      leave: "Părăsiți",
      preview: "Previzualizare",
      rename: "Redenumește",
      select: "Selectați",
      deselect: "Deselectați",
      types: {
        text: "Text",
        checklist: "Listă de verificare",
        rich: "Text formatat",
        md: "Markdown",
        code: "Cod"
      }
    },
    participants: {
      title: "Participanți",
      menu: {
        remove: "Elimină",
        permissionsWrite: "Permisiuni de scriere"
      },
      list: {
        footer: "{{count}} participanți",
        empty: "Încă nu există participanți",
        emptySearch: "Niciun participant găsit pentru această căutare",
        error: "A fost o eroare la încărcarea participanților, vă rugăm să încercați din nou mai târziu"
      }
    },
    tags: {
      names: {
        all: "Toate",
        favorited: "Favorite",
        archived: "Arhivate",
        pinned: "Fixate",
        shared: "Partajate",
        trash: "Coș de gunoi"
      },
      menu: {
        rename: "Redenumește",
        delete: "Șterge",
        favorited: "Favorită"
      }
    },
    history: {
      title: "Istorie",
      noPreview: "Nicio previzualizare disponibilă",
      restore: "Restaurează",
      list: {
        footer: "{{count}} articole",
        empty: "Nicio istorie disponibilă momentan",
        emptySearch: "Nicio înregistrare găsită pentru această căutare",
        error: "A fost o eroare la încărcarea istoricului, vă rugăm să încercați din nou mai târziu"
      },
      prompts: {
        restore: {
          title: "Restaurează nota",
          message: "Sunteți sigur că doriți să restaurați această versiune a notiței? Notița curentă va fi suprascrisă."
        }
      }
    },
    prompts: {
      createNote: {
        title: "Creează notă",
        placeholder: "Titlul notei"
      },
      trashNote: {
        title: "Mută în coșul de gunoi",
        message: "Sunteți sigur că doriți să mutați această notă în coșul de gunoi? O puteți restaura mai târziu."
      },
      trashNotes: {
        title: "Mută în coșul de gunoi",
        message: "Sunteți sigur că doriți să mutați {{count}} note în coșul de gunoi? Le puteți restaura mai târziu."
      },
      renameNote: {
        title: "Redenumește nota",
        placeholder: "Nume nou"
      },
      deleteNote: {
        title: "Șterge nota",
        message: "Sunteți sigur că doriți să ștergeți definitiv această notă? Această acțiune nu poate fi anulată!"
      },
      deleteNotes: {
        title: "Șterge notele",
        message: "Sunteți sigur că doriți să ștergeți definitiv {{count}} note? Această acțiune nu poate fi anulată!"
      },
      leaveNote: {
        title: "Părăsiți nota",
        message: "Ești sigur că vrei să părăsești această notă? Nu vei mai putea să o vezi sau să o editezi."
      },
      leaveNotes: {
        title: "Părăsiți notele",
        message: "Ești sigur că vrei să părăsești {{count}} note? Nu vei mai putea să le vezi sau să le editezi."
      },
      removeParticipant: {
        title: "Elimină participantul",
        message: "Ești sigur că vrei să elimini acest participant? Nu va mai putea vedea sau edita această notă."
      },
      removeParticipants: {
        title: "Elimină participanții",
        message: "Ești sigur că vrei să elimini {{count}} participanți? Nu vor mai putea vedea sau edita aceste note."
      },
      createTag: {
        title: "Creează etichetă",
        placeholder: "Numele etichetei"
      },
      deleteTag: {
        title: "Șterge eticheta",
        message: "Sunteți sigur că doriți să ștergeți această etichetă? Această acțiune nu poate fi anulată!"
      },
      deleteTags: {
        title: "Șterge etichetele",
        message: "Sunteți sigur că doriți să ștergeți {{count}} etichete? Această acțiune nu poate fi anulată!"
      },
      renameTag: {
        title: "Redenumește eticheta",
        placeholder: "Noul nume al etichetei"
      }
    },
    header: {
      title: "Note",
      selected: "{{count}} selectate",
      menu: {
        settings: "Setări"
      },
      dropdown: {
        types: {
          markdown: "Markdown",
          checklist: "Listă de verificare",
          text: "Text",
          rich: "Text formatat",
          code: "Cod"
        },
        items: {
          selectAll: "Selectați tot",
          deselectAll: "Deselectați tot"
        }
      }
    },
    content: {
      tools: {
        bold: "Aldin",
        italic: "Cursiv",
        underline: "Subliniat",
        strike: "Tăiat",
        heading: "Titlu",
        bulletList: "Listă cu marcatori",
        orderedList: "Listă numerotată",
        quote: "Citat",
        code: "Cod",
        link: "Link",
        undo: "Anulează",
        redo: "Refă"
      },
      placeholders: {
        text: "Scrie textul aici...",
        code: "Scrie codul aici..."
      }
    }
  },
  listEmpty: {
    error: "A apărut o eroare, vă rugăm să încercați din nou mai târziu",
    empty: "Nimic găsit",
    emptySearch: "Nimic găsit pentru această căutare"
  },
  settings: {
    advanced: {
      title: "Avansat",
      prompts: {
        clearCache: {
          title: "Golește cache-ul",
          message:
            "Curățarea cache-ului va elimina fișierele temporare. Acest lucru poate întrerupe încărcările sau descărcările în curs. Sunteți sigur că doriți să continuați?"
        },
        clearThumbnails: {
          title: "Șterge miniaturile",
          message:
            "După ștergerea miniaturilor, aplicația va descărca din nou fiecare miniatură vizibilă. Sunteți sigur că doriți să continuați?"
        },
        clearTrackPlayer: {
          title: "Șterge cache-ul playerului",
          message:
            "Ștergerea cache-ului playerului elimină piesele și imaginile stocate în cache. Acest lucru poate duce la timpi de încărcare mai mari. Sunteți sigur că doriți să continuați?"
        },
        clearOfflineFiles: {
          title: "Șterge fișierele offline",
          message:
            "Copiile locale ale tuturor fișierelor disponibile offline vor fi eliminate de pe acest dispozitiv. Ești sigur că vrei să continui?"
        }
      },
      items: {
        clearCache: "Golește cache-ul",
        clearThumbnails: "Șterge miniaturile",
        clearTrackPlayer: "Șterge cache-ul playerului",
        clearOfflineFiles: "Șterge fișierele offline",
        fileProviderCache: "Cache FileProvider",
        documentsProviderCache: "Cache DocumentsProvider",
        documentsProviderCacheInfo:
          "Cache-ul Documents Provider accelerează accesul la fișiere când folosiți Orvex în alte aplicații.",
        fileProviderCacheInfo:
          "Cache-ul FileProvider accelerează accesul la fișiere când folosiți Orvex în alte aplicații."
      }
    },
    contacts: {
      title: "Contacte",
      tabs: {
        all: "Toate",
        online: "Online",
        offline: "Offline",
        blocked: "Blocate",
        requests: "Cereri",
        pending: "Trimise"
      },
      listEmpty: {
        all: {
          error: "A fost o eroare la încărcarea contactelor dvs., vă rugăm să încercați din nou mai târziu",
          empty: "Nu au fost găsite contacte",
          emptySearch: "Niciun contact găsit pentru această căutare"
        },
        online: {
          error: "A fost o eroare la încărcarea contactelor dvs., vă rugăm să încercați din nou mai târziu",
          empty: "Nu au fost găsite contacte online",
          emptySearch: "Niciun contact online găsit pentru această căutare"
        },
        offline: {
          error: "A fost o eroare la încărcarea contactelor dvs., vă rugăm să încercați din nou mai târziu",
          empty: "Nu au fost găsite contacte offline",
          emptySearch: "Niciun contact offline găsit pentru această căutare"
        },
        blocked: {
          error: "A fost o eroare la încărcarea contactelor dvs., vă rugăm să încercați din nou mai târziu",
          empty: "Nu au fost găsite contacte blocate",
          emptySearch: "Niciun contact blocat găsit pentru această căutare"
        },
        requests: {
          error: "A fost o eroare la încărcarea cererilor dvs. de contact, vă rugăm să încercați din nou mai târziu",
          empty: "Nu au fost găsite cereri de contact",
          emptySearch: "Nicio cerere de contact găsită pentru această căutare"
        },
        pending: {
          error: "A fost o eroare la încărcarea cererilor dvs. de contact, vă rugăm să încercați din nou mai târziu",
          empty: "Nu au fost găsite cereri de contact",
          emptySearch: "Nicio cerere de contact găsită pentru această căutare"
        }
      },
      prompts: {
        removeContact: {
          title: "Elimină contactul",
          message: "Sunteți sigur că doriți să eliminați acest contact?",
          success: "{{email}} eliminat"
        },
        removeContacts: {
          title: "Elimină contactele",
          message: "Sunteți sigur că doriți să ștergeți {{count}} contacte?",
          success: "{{count}} contacte eliminate"
        },
        blockContact: {
          title: "Blochează contactul",
          message: "Sunteți sigur că doriți să blocați acest contact?",
          success: "{{email}} blocat"
        },
        blockContacts: {
          title: "Blochează contactele",
          message: "Sunteți sigur că doriți să blocați {{count}} contacte?",
          success: "{{count}} contacte blocate"
        },
        unblockContact: {
          title: "Deblochează contactul",
          message: "Sunteți sigur că doriți să deblocați acest contact?",
          success: "{{email}} deblocat"
        },
        unblockContacts: {
          title: "Deblochează contactele",
          message: "Sunteți sigur că doriți să deblocați {{count}} contacte?",
          success: "{{count}} contacte deblocate"
        },
        sendRequest: {
          title: "Trimite o cerere de contact",
          placeholder: "Adresă de email Orvex",
          success: "Cerere de contact trimisă către {{email}}"
        }
      }
    },
    events: {
      title: "Evenimente",
      event: "Eveniment",
      events: "Evenimente",
      listEmpty: {
        error: "A fost o eroare la încărcarea evenimentelor dvs., vă rugăm să încercați din nou mai târziu",
        empty: "Nu au fost găsite evenimente",
        emptySearch: "Niciun eveniment găsit pentru această căutare"
      },
      eventInfo: {
        "2faDisabled": "2FA dezactivat",
        "2faEnabled": "2FA activat",
        deleteFilePermanently: "{{name}} șters definitiv",
        deleteAll: "Toate directoarele și fișierele au fost șterse permanent",
        codeRedeemed: 'Codul "{{code}}" a fost folosit',
        baseFolderCreated: "Folder de bază creat",
        deleteFolderPermanently: "{{name}} șters definitiv",
        deleteUnfinished: "Încărcările neterminate au fost șterse",
        login: "Conectat",
        deleteVersioned: "Toate versiunile anterioare ale fișierelor au fost șterse",
        emailChangeAttempt: "Încercare de schimbare a adresei de e-mail",
        emailChanged: "Adresă de email schimbată",
        passwordChanged: "Parolă schimbată",
        failedLogin: "Încercare de autentificare eșuată",
        fileLinkEdited: "Linkul public pentru {{name}} a fost editat",
        fileMetadataChanged: "Metadata pentru {{name}} a fost modificată",
        fileMoved: "{{name}} mutat",
        fileRenamed: "{{oldName}} redenumit în {{newName}}",
        fileShared: "{{name}} partajat cu {{email}}",
        fileUploaded: "{{name}} încărcat",
        fileRestored: "{{name}} restaurat",
        fileRm: "{{name}} șters",
        fileTrash: "{{name}} mutat în coșul de gunoi",
        fileVersioned: "{{name}} salvat ca versiune nouă",
        folderColorChanged: "Culoarea directorului {{name}} a fost modificată",
        folderLinkEdited: "Linkul public al repertoriului a fost editat",
        folderMetadataChanged: "Metadata directorului {{name}} a fost modificată",
        folderMoved: "Directorul {{name}} a fost mutat",
        folderRenamed: "Directorul {{oldName}} a fost redenumit în {{newName}}",
        folderShared: "Directorul {{name}} a fost partajat cu {{email}}",
        folderRestored: "Directorul {{name}} a fost restaurat",
        folderTrash: "Directorul {{name}} a fost mutat în coșul de gunoi",
        itemFavorited: "{{name}} adăugat la favorite",
        itemUnfavorited: "{{name}} eliminat din favorite",
        removedSharedInItems: "Articolele partajate de {{email}} au fost eliminate",
        removedSharedOutItems: "Partajarea articolelor cu {{email}} a fost oprită",
        requestAccountDeletion: "Ștergerea contului a fost solicitată",
        subFolderCreated: "Directorul {{name}} a fost creat",
        trashEmptied: "Coșul de gunoi a fost golit",
        versionedFileRestored: "Versiunea fișierului {{name}} a fost restaurată"
      }
    },
    biometric: {
      title: "Securitate",
      lockAppAfter: {
        never: "Niciodată",
        immediately: "Imediat",
        oneMinute: "1 minut",
        fiveMinutes: "5 minute",
        tenMinutes: "10 minute",
        fifteenMinutes: "15 minute",
        thirtyMinutes: "30 de minute",
        oneHour: "1 oră",
        minutes: "{{minutes}} minute"
      },
      items: {
        biometricAuth: "Autentificare biometrică",
        lockAppAfter: "Blochează aplicația după",
        pinOnly: "Doar PIN"
      },
      prompts: {
        enable: {
          title: "Configurare PIN de rezervă",
          placeholder: "PIN de rezervă"
        },
        enableConfirm: {
          title: "Confirmați PIN-ul de rezervă",
          placeholder: "Confirmați PIN-ul"
        },
        disable: {
          title: "Dezactivează autentificarea biometrică",
          message: "Sunteți sigur că doriți să dezactivați autentificarea biometrică?"
        },
        fileProvider: {
          title: "Furnizor de fișiere activat",
          message:
            "Activarea autentificării biometrice va dezactiva furnizorul de fișiere. Astfel, nu vei mai putea accesa fișierele tale în alte aplicații prin furnizorul de fișiere Orvex. Vrei să continui?"
        },
        documentsProvider: {
          title: "Furnizor de documente activat",
          message:
            "Activarea autentificării biometrice va dezactiva furnizorul de documente. Astfel, nu vei mai putea accesa fișierele tale în alte aplicații prin furnizorul de documente Orvex. Vrei să continui?"
        }
      },
      errors: {
        pinTooShort: "PIN-ul de rezervă trebuie să aibă cel puțin 4 cifre.",
        pinTooLong: "PIN-ul de rezervă nu trebuie să depășească 128 de cifre.",
        pinNotMatching: "PIN-urile de rezervă nu coincid.",
        biometricAuthNotAvailable:
          "Autentificarea biometrică nu este disponibilă pe acest dispozitiv. Vă rugăm să activați autentificarea doar cu PIN sau să folosiți un dispozitiv care acceptă autentificarea biometrică."
      }
    },
    security: {
      title: "Securitate",
      items: {
        changePassword: "Schimbare parolă",
        "2fa": "Autentificare în doi pași",
        biometricAuth: "Autentificare biometrică",
        exportMasterKeys: "Exportă cheile master"
      },
      prompts: {
        changePassword1: {
          title: "Schimbare parolă",
          message: "După schimbarea parolei veți fi deconectat și va trebui să vă conectați din nou cu noua parolă."
        },
        currentPassword: {
          title: "Parola dvs. actuală",
          placeholder: "Parola actuală"
        },
        newPassword: {
          title: "Noua dvs. parolă",
          placeholder: "Parola nouă"
        },
        confirmNewPassword: {
          title: "Confirmați noua parolă",
          placeholder: "Confirmați parola"
        }
      },
      errors: {
        passwordsDoNotMatch: "Noile parole nu coincid.",
        unknownOutcome:
          "Conexiunea s-a întrerupt și este posibil ca parola ta să se fi schimbat. Dacă ți se cere să te autentifici din nou, folosește-o pe cea nouă.",
        weak: "Noua dvs. parolă este prea slabă. Vă rugăm să alegeți o parolă mai puternică. Aceasta trebuie să aibă cel puțin 10 caractere și să conțină litere mari și mici, cifre și caractere speciale."
      }
    },
    twoFactorAuth: {
      title: "Securitate",
      copyKey: "Copiați cheia",
      copied: "Cheie copiată în clipboard",
      recoveryKeysMissing:
        "Cheile de recuperare nu au ajuns. Dezactivează și reactivează autentificarea în doi pași pentru a primi altele noi.",
      items: {
        "2fa": "Autentificare în doi pași"
      },
      prompts: {
        enable: {
          title: "Introdu codul",
          placeholder: "Cod"
        }
      }
    },
    account: {
      title: "Cont",
      items: {
        changeAvatar: "Schimbă avatarul",
        emailAddress: "Adresă de e-mail",
        personalInformation: "Informații personale",
        nickname: "Pseudonim",
        gdpr: "Informații GDPR",
        more: "Mai multe setări ale contului",
        fileVersioning: "Versionarea fișierelor",
        fileVersioningInfo: "Activează versionarea fișierelor pentru a urmări modificările aduse fișierelor tale.",
        loginAlerts: "Alerte de autentificare",
        loginAlertsInfo: "Primiți alerte când contul dvs. este accesat.",
        deleteVersionedFiles: "Șterge versiunile anterioare",
        deleteAllFilesAndDirectories: "Șterge toate fișierele și directoarele",
        logout: "Deconectare",
        requestAccountDeletion: "Solicitați ștergerea contului",
        requestAccountDeletionInfo:
          "Solicită ștergerea contului. Îți vom trimite un email cu instrucțiuni suplimentare."
      },
      prompts: {
        logout: {
          title: "Deconectare",
          revoked:
            "Acest dispozitiv nu mai are acces la contul dvs., de exemplu pentru că parola a fost schimbată în altă parte. Deconectați-vă aici, apoi conectați-vă din nou.",
          unsaved: "Următoarele nu au putut fi salvate sau trimise și se vor pierde: {{names}}",
          message:
            "Sunteți sigur că doriți să vă deconectați? Va trebui să vă conectați din nou pentru a vă accesa contul."
        },
        deleteAccount: {
          title: "Solicitați ștergerea contului",
          message:
            "Sunteți sigur că doriți să solicitați ștergerea contului? Veți primi un email cu instrucțiuni suplimentare."
        },
        "2fa": {
          title: "Autentificare în doi pași",
          placeholder: "Cod"
        },
        deleteAllFilesAndDirectories1: {
          title: "Șterge toate fișierele și directoarele",
          message:
            "Sunteți sigur că doriți să ștergeți toate fișierele și directoarele? Această acțiune nu poate fi anulată!"
        },
        deleteAllFilesAndDirectories2: {
          title: "Șterge toate fișierele și directoarele",
          message: "Ești chiar sigur? Această acțiune nu poate fi anulată!"
        },
        deleteVersionedFiles1: {
          title: "Șterge versiunile anterioare",
          message:
            "Sunteți sigur că doriți să ștergeți toate versiunile anterioare ale fișierelor? Această acțiune nu poate fi anulată!"
        },
        deleteVersionedFiles2: {
          title: "Șterge versiunile anterioare",
          message: "Ești chiar sigur? Această acțiune nu poate fi anulată!"
        },
        changeEmail: {
          newEmail: {
            title: "Adresă de email nouă",
            placeholder: "Adresă de email nouă"
          },
          confirmEmail: {
            title: "Confirmați noua adresă de email",
            placeholder: "Confirmați noua adresă de email"
          },
          password: {
            title: "Parola dvs.",
            placeholder: "Parolă"
          }
        },
        updateNickname: {
          title: "Actualizează porecla",
          placeholder: "Poreclă nouă"
        },
        more: {
          title: "Deschide aplicația web",
          message: "Mai multe setări sunt disponibile în aplicația web. Doriți să o deschideți acum?"
        }
      },
      errors: {
        notAPicture: "Acest fișier nu este o imagine.",
        emailsNotMatching: "Noile adrese de e-mail nu coincid.",
        avatarLimit: "Dimensiunea imaginii avatarului depășește limita de 3 MiB."
      }
    },
    index: {
      title: "Setări",
      back: "Înapoi",
      items: {
        used: "{{used}} folosit din {{max}} ({{percentage}}%)",
        security: "Securitate",
        events: "Evenimente",
        cameraUpload: "Încărcare cameră",
        fileProvider: "Furnizor de fișiere",
        fileProviderInfo: "Activați integrarea cu iOS Files pentru a accesa fișierele în afara aplicației.",
        documentsProvider: "Furnizor de documente",
        documentsProviderInfo: "Activați integrarea cu Android Files pentru a accesa fișierele în afara aplicației.",
        contacts: "Contacte",
        advanced: "Avansat",
        account: "Cont",
        appearance: "Aspect"
      },
      prompts: {
        fileProvider: {
          title: "Autentificare biometrică activată",
          message:
            "Activarea furnizorului de fișiere va dezactiva autentificarea biometrică. Astfel, nu veți mai putea folosi autentificarea biometrică pentru a debloca aplicația. Doriți să continuați?"
        },
        documentsProvider: {
          title: "Autentificare biometrică activată",
          message:
            "Activarea furnizorului de documente va dezactiva autentificarea biometrică. Astfel, nu veți mai putea folosi autentificarea biometrică pentru a debloca aplicația. Doriți să continuați?"
        }
      }
    },
    appearance: {
      title: "Aspect",
      items: {
        startOn: "Ecran de start",
        startOn_home: "Acasă",
        startOn_drive: "Drive",
        startOn_photos: "Fotografii",
        startOn_chats: "Mesaje",
        startOn_notes: "Note"
      }
    },
    personal: {
      title: "Informații personale",
      items: {
        firstName: "Prenume",
        lastName: "Nume de familie",
        city: "Oraș",
        country: "Țară",
        companyName: "Numele companiei",
        vatId: "Cod TVA",
        street: "Stradă",
        postalCode: "Cod poștal",
        streetNumber: "Număr"
      },
      prompts: {
        edit: {
          title: "Editează"
        }
      }
    }
  },
  photos: {
    title: "Fotografii",
    list: {
      empty: "Încă nu există fotografii",
      emptySearch: "Nicio fotografie găsită pentru această căutare",
      error: "A fost o eroare la încărcarea fotografiilor dvs., vă rugăm să încercați din nou mai târziu"
    },
    state: {
      paused: "În pauză",
      synced: "Sincronizat",
      syncing: "Se sincronizează",
      syncingProgress: "{{done}} din {{total}} articole sincronizate"
    },
    menu: {
      settings: "Setări"
    },
    header: {
      selected: "{{count}} selectate"
    },
    settings: {
      albums: {
        title: "Albume",
        item: {
          missing: "Lipsește sau a fost redenumit",
          subTitle: "{{count}} articole"
        },
        list: {
          empty: "Nu au fost găsite albume",
          emptySearch: "Niciun album găsit pentru această căutare",
          error: "A fost o eroare la încărcarea albumelor dvs., vă rugăm să încercați din nou mai târziu"
        }
      },
      index: {
        title: "Setări",
        items: {
          enabled: "Activat",
          albums: "Albume",
          albumsInfo: "Selectați albumele care vor fi incluse în încărcarea camerei.",
          cloudDirectory: "Director cloud",
          cloudDirectoryNotSet: "Neselectat",
          videos: "Video",
          videosInfo: "Include videoclipurile în încărcarea camerei.",
          cellular: "Date mobile",
          cellularInfo:
            "Permite încărcarea camerei prin date mobile. Acest lucru poate duce la un consum ridicat de date.",
          background: "În fundal",
          backgroundInfo:
            "Permite încărcarea camerei în fundal. Acest lucru poate duce la un consum ridicat de baterie. În fundal se încarcă doar imagini. Funcționează numai dacă aplicația nu este închisă forțat.",
          lowBattery: "Baterie slabă",
          lowBatteryInfo: "Dezactivează încărcarea camerei când bateria este slabă.",
          compress: "Comprimă",
          compressInfo:
            "Comprimă fotografiile pentru a economisi spațiu de stocare. Acest lucru poate reduce calitatea fotografiilor. Compresie JPG la o calitate de 80%.",
          permissionsError: "Eroare de permisiuni",
          permissionsErrorInfo:
            "Te rugăm să permiți aplicației accesul la fotografiile și videoclipurile tale în setările sistemului.",
          onlyDeltasAfterActivation: "După activare",
          onlyDeltasAfterActivationInfo:
            "Când opțiunea este activată, se încarcă doar fotografiile și videoclipurile făcute după activarea încărcării camerei."
        },
        errors: {
          noPermissions: "Trebuie să permiți accesul la media pentru a-ți vedea fotografiile.",
          noAlbumsSelected: "Vă rugăm să selectați cel puțin un album din care să fie încărcate fotografii.",
          invalidCloudDirectory: "Directorul cloud selectat nu este valid. Vă rugăm să selectați un director valid."
        }
      }
    }
  },
  tabBar: {
    home: "Acasă",
    drive: "Unitate",
    photos: "Fotografii",
    notes: "Note",
    chats: "Chat-uri",
    settings: "Setări"
  },
  auth: {
    registrationSuccessful: "Înregistrare reușită! Vă rugăm să vă verificați emailul pentru a confirma contul.",
    prompts: {
      "2fa": {
        title: "Autentificare în doi pași",
        placeholder: "Cod"
      },
      resendConfirmation: {
        title: "Retrimitere confirmare",
        placeholder: "Adresă de e-mail",
        success: "E-mail de confirmare trimis la {{email}}, dacă adresa este înregistrată."
      },
      forgotPassword: {
        title: "Parolă uitată",
        placeholder: "Adresă de e-mail",
        success: "Dacă adresa de email este înregistrată, veți primi un email cu instrucțiuni pentru resetarea parolei."
      }
    },
    index: {
      signUp: "Înscriere gratuită",
      login: "Autentificare",
      hero: {
        first: "Criptat de la un capăt la altul",
        second: "Platforma Cloud"
      }
    },
    login: {
      title: "Autentificare",
      welcome: "Bine ați revenit!",
      loginUsingCreds: "Autentifică-te folosind credențialele tale",
      forgotPassword: "Ați uitat parola?",
      login: "Autentificare",
      signUp: "Înscriere gratuită",
      next: "Înainte",
      submit: "Autentificare",
      header: {
        cancel: "Anulează"
      },
      errors: {
        emptyFields: "Vă rugăm să completați toate câmpurile."
      },
      form: {
        email: {
          label: "Adresă de e-mail",
          placeholder: "Introduceți adresa de email"
        },
        password: {
          label: "Parolă",
          placeholder: "Introduceți parola"
        }
      }
    },
    register: {
      title: "Înscrie-te",
      createAccount: "Creează cont",
      resendConfirmationEmail: "Retrimite e-mailul de confirmare",
      next: "Înainte",
      header: {
        cancel: "Anulează",
        title: "Înscrie-te"
      },
      hero: {
        create: "Creează-ți contul gratuit",
        description: "Configurați acreditivele pentru a începe să folosiți contul Orvex."
      },
      form: {
        email: {
          label: "Adresă de e-mail",
          placeholder: "Introduceți adresa de email"
        },
        confirmEmail: {
          label: "Confirmați adresa de email",
          placeholder: "Confirmați adresa dvs. de email"
        },
        password: {
          label: "Parolă",
          placeholder: "Introduceți parola"
        },
        confirmPassword: {
          label: "Confirmați parola",
          placeholder: "Confirmați parola dvs."
        }
      },
      passwordStrength: {
        length: "Lungime",
        uppercase: "Litere mari",
        lowercase: "Litere mici",
        numbers: "Cifre",
        specialCharacters: "Caractere speciale",
        weak: "Slabă",
        medium: "Medie",
        strong: "Puternică",
        best: "Excelentă"
      },
      errors: {
        emptyFields: "Vă rugăm să completați toate câmpurile.",
        passwordsDoNotMatch: "Parolele nu coincid.",
        emailAddressesDoNotMatch: "Adresele de e-mail nu coincid.",
        weakPassword:
          "Parola dvs. este prea slabă. Vă rugăm să alegeți o parolă mai puternică. Aceasta trebuie să aibă cel puțin 10 caractere și să conțină litere mari și mici, cifre și caractere speciale."
      }
    }
  },
  editPublicLink: {
    title: "Editează linkul public",
    cancel: "Anulează",
    shareDialogTile: "Link public Orvex",
    unsavedChanges: "Modificări nesalvate",
    prompts: {
      keepPassword: "Serverul nu poate citi parola linkului. Introdu-o din nou pentru a o păstra.",
      editPassword: {
        title: "Editează parola",
        placeholder: "Lasă gol pentru a elimina parola"
      }
    },
    items: {
      enabled: "Activat",
      password: "Parolă",
      edit: "Editează",
      expiration: "Expirare",
      expirationNever: "Niciodată",
      expiration1h: "1 oră",
      expiration6h: "6 ore",
      expiration12h: "12 ore",
      expiration1d: "1 zi",
      expiration3d: "3 zile",
      expiration7d: "7 zile",
      expiration14d: "14 zile",
      expiration30d: "30 zile",
      downloadButton: "Buton de descărcare",
      shareLink: "Distribuie link"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "Contacte",
      cancel: "Anulează",
      done: "Gata",
      selectContact: "Contacte"
    },
    toolbar: {
      selected: "{{countOrName}} selectat"
    },
    list: {
      footer: "{{count}} contacte",
      empty: "Încă nu există contacte",
      emptySearch: "Niciun contact găsit pentru această căutare",
      error: "A fost o eroare la încărcarea contactelor dvs., vă rugăm să încercați din nou mai târziu"
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "Alege elemente",
      cancel: "Anulează",
      done: "Gata",
      selectItem: "Alege un element",
      selectFile: "Alege un fișier",
      selectDirectory: "Alege un director",
      selectFiles: "Alege fișiere",
      selectDirectories: "Alege directoare",
      drive: "Unitate",
      selectRoot: "Alege unitatea cloud",
      selectParent: "Alege {{parent}}"
    },
    toolbar: {
      selected: "{{countOrName}} selectat"
    },
    list: {
      footer: "{{count}} articole",
      empty: "Încă nu a fost încărcat nimic",
      emptySearch: "Nu au fost găsite elemente pentru această căutare",
      error: "A fost o eroare la încărcarea fișierelor dvs., vă rugăm să încercați din nou mai târziu"
    },
    prompts: {
      createDirectory: {
        title: "Creează director",
        placeholder: "Numele directorului",
        success: "{{name}} creat"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "{{countOrName}} selectat",
    header: {
      selectPlaylists: "Alege liste de redare",
      cancel: "Anulează",
      done: "Gata",
      selectPlaylist: "Alege o listă de redare"
    },
    toolbar: {
      selected: "{{countOrName}} selectat"
    },
    list: {
      footer: "{{count}} liste de redare",
      empty: "Încă nu există liste de redare",
      emptySearch: "Nicio listă de redare găsită pentru această căutare",
      error: "A fost o eroare la încărcarea listelor de redare, vă rugăm să încercați din nou mai târziu"
    },
    item: {
      subTitle: "{{count}} piese, actualizată {{date}}"
    },
    prompts: {
      createPlaylist: {
        title: "Creează listă de redare",
        placeholder: "Numele listei de redare"
      }
    }
  },
  shareIntent: {
    header: {
      title: "Salvează în Orvex",
      cancel: "Anulează",
      upload: "Încărcare"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "{{count}} piese, actualizată {{date}}",
      menu: {
        play: "Redați",
        delete: "Șterge",
        addToQueue: "Adaugă la coadă",
        cancel: "Anulează"
      }
    },
    list: {
      footer: "{{count}} liste de redare",
      empty: "Încă nu există liste de redare",
      emptySearch: "Nicio listă de redare găsită pentru această căutare",
      error: "A fost o eroare la încărcarea listelor de redare, vă rugăm să încercați din nou mai târziu"
    },
    playlist: {
      item: {
        menu: {
          play: "Redați",
          addToPlaylist: "Adaugă la playlist",
          addToQueue: "Adaugă la coadă",
          removeFromPlaylist: "Elimină din playlist",
          cancel: "Anulează"
        }
      },
      list: {
        footer: "{{count}} melodii",
        empty: "Încă nu există piste",
        emptySearch: "Nicio piesă găsită pentru această căutare",
        error: "A fost o eroare la încărcarea pieselor dvs., vă rugăm să încercați din nou mai târziu"
      }
    },
    bottom: {
      clearQueue: "Golește coada",
      position: "Poziție",
      shuffle: "Redare aleatorie",
      previous: "Piesa anterioară",
      next: "Piesa următoare",
      repeatOff: "Repetare: oprită",
      repeatTrack: "Repetare: piesa",
      repeatQueue: "Repetare: coada",
      unknownTitle: "Titlu necunoscut",
      unknownArtist: "Artist necunoscut",
      noTrackQueued: "Nicio melodie în coadă"
    },
    prompts: {
      createPlaylist: {
        title: "Creează listă de redare",
        placeholder: "Numele listei de redare"
      },
      deletePlaylist: {
        title: "Șterge lista de redare",
        message: "Sunteți sigur că doriți să ștergeți această listă de redare? Această acțiune nu poate fi anulată!"
      }
    },
    header: {
      title: "Liste de redare"
    }
  },
  transfers: {
    info: "Se transferă {{ongoingTransfers}} elemente cu {{speed}}, încă {{remaining}}",
    infoNoTime: "Se transferă {{ongoingTransfers}} articole cu {{speed}}",
    noOngoingTransfers: "Niciun transfer în curs",
    notUploaded: "{{missing}} din {{total}} fișiere nu au putut fi încărcate. {{reason}}",
    interrupted: "Aplicația a fost închisă în timpul încărcării.",
    header: {
      title: "Transferuri",
      back: "Înapoi"
    },
    list: {
      empty: "Încă nu există transferuri",
      emptySearch: "Niciun transfer găsit pentru această căutare",
      error: "A fost o eroare la încărcarea transferurilor dvs., vă rugăm să încercați din nou mai târziu"
    },
    transfer: {
      resume: "Reia",
      pause: "Pauză",
      cancel: "Anulează",
      cancelAll: "Anulează tot",
      stop: "Opriți",
      stopAll: "Opriți tot"
    }
  },
  textEditor: {
    unsavedChanges: "Modificări nesalvate",
    savedBeside: "Acest fișier a fost modificat sau șters între timp. Textul tău a fost salvat ca {{name}}.",
    readOnly: "Doar citire",
    savedSuccess: "Salvat cu succes",
    saved: "Salvat",
    header: {
      back: "Înapoi"
    }
  },
  contacts: {
    menu: {
      remove: "Elimină",
      block: "Blochează",
      unblock: "Deblocare",
      cancel: "Anulează",
      accept: "Acceptă",
      decline: "Refuză"
    }
  },
  biometric: {
    appLockedFor: "Aplicație blocată pentru {{seconds}} secunde",
    authenticateUsingPin: "Autentificați-vă cu PIN-ul",
    authenticateUsingBiometrics: "Autentificați-vă cu date biometrice",
    prompts: {
      pin: {
        title: "Introdu PIN-ul",
        placeholder: "PIN"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "Prea multe încercări incorecte. Vă rugăm să încercați din nou mai târziu.",
      incorrectPin: "PIN incorect. Vă rugăm să încercați din nou."
    }
  },
  offlineListHeader: {
    title: "Mod offline"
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
 * The satisfies check above runs at compile time only and does not widen the object, so what
 * leaves here has the type inferred from the literal rather than Catalogue itself. A key the type
 * does not know, or a required one left out, therefore shows up in type checking and not when the
 * app runs. Importers share this single object, so treat it as read-only: a text changed at run
 * time would change for all of them.
 */
export default ro
