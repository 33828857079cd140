/*
 * Supplies the Polish user interface text as one nested object of strings, grouped by screen or
 * feature and then by role, such as title, message or placeholder. Nothing is computed here: the
 * module builds the object once when it is loaded and exports it by default. Its shape is tied to
 * the Catalogue type from the en module, so keys are shared identifiers and just the values are
 * Polish. Some values carry tokens in double braces, which this module leaves unfilled for whoever
 * displays the text. The import is type-only, so it is erased on compilation and loading Polish
 * does not load the en module through it.
 */
import type { Catalogue } from "./en"

/**
 * The satisfies clause at the end checks this literal against Catalogue at compile time while
 * keeping the literal's own inferred type, so a required key that is dropped or misspelled stops
 * the type check. Translate values but never the names inside double braces: with missing 2 and
 * total 5 filled in, errors.filesNotDownloaded reads "Nie udało się pobrać 2 z 5 plików:". Word
 * order around a token may change, its spelling may not. Keys such as "2fa" need quotes because an
 * identifier cannot start with a digit, and codeRedeemed uses single quotes because its text
 * contains double ones.
 */
const pl = {
  copiedToClipboard: "Skopiowano do schowka",
  loading: "Ładowanie",
  localAuthentication: {
    cancelLabel: "Anuluj",
    promptMessage: "Uwierzytelnij się, aby kontynuować"
  },
  errors: {
    title: "Błąd",
    cannotOpenURL: "Nie można otworzyć URL.",
    passwordProtected: "Ten dokument jest chroniony hasłem.",
    screenFailed: "Nie udało się wyświetlić tego ekranu.",
    tryAgain: "Spróbuj ponownie",
    youAreOffline: "Jesteś obecnie offline. Sprawdź połączenie z internetem.",
    notEnoughDiskSpace: "Za mało wolnego miejsca na tym urządzeniu.",
    filesNotDownloaded: "Nie udało się pobrać {{missing}} z {{total}} plików:",
    sharingNotAvailable: "To urządzenie nie obsługuje udostępniania.",
    nameTaken: "Element o tej nazwie już istnieje.",
    invalidName: "Ta nazwa jest niedozwolona.",
    tooLarge: "Zawartość jest zbyt duża.",
    wrongCredentials: "Nieprawidłowy adres e-mail lub hasło.",
    wrongPassword: "Nieprawidłowe hasło.",
    wrongCode: "Nieprawidłowy kod.",
    emailNotConfirmed: "Najpierw potwierdź swój adres e-mail.",
    emailTaken: "Ten adres e-mail jest już zarejestrowany.",
    userNotFound: "Nie ma użytkownika z tym adresem e-mail.",
    openInAnotherTab: "Orvex jest otwarty w innej karcie. Zamknij tamtą kartę, aby kontynuować tutaj.",
    cannotStart: "Nie można uruchomić Orvex w tej przeglądarce.",
    fileChanged: "Ten plik został w międzyczasie zmieniony lub usunięty. Otwórz go ponownie z jego katalogu.",
    itemNoLongerExists: "Ten element już nie istnieje.",
    publicLinkNoLongerExists: "Ten publiczny link już nie istnieje.",
    playlistNoLongerExists: "Ta playlista już nie istnieje.",
    trackCannotBePlayed: "Nie można odtworzyć tego utworu."
  },
  alertPrompt: {
    defaults: {
      title: "Tytuł",
      okText: "OK",
      cancelText: "Anuluj"
    },
    leaveWithoutSaving: "Czy chcesz wyjść bez zapisywania zmian?",
    exportMasterKeys: {
      title: "Eksportuj klucze główne",
      message:
        "Nie wyeksportowałeś jeszcze swoich kluczy głównych. Zdecydowanie zaleca się wyeksportowanie ich teraz i przechowywanie w bezpiecznym miejscu.",
      okText: "Eksportuj",
      cancelText: "Później"
    },
    storageUsageOverLimit: {
      title: "Przekroczono limit miejsca",
      message:
        "Przekroczyłeś swój limit miejsca. Zwolnij trochę miejsca lub zaktualizuj swój plan, aby uniknąć niechcianego usunięcia danych.",
      okText: "Aktualizuj",
      cancelText: "Później"
    },
    exportMasterKeys2: {
      title: "Eksportuj klucze główne",
      message:
        "Zdecydowanie zaleca się wyeksportowanie kluczy głównych i przechowywanie ich w bezpiecznym miejscu. Jeśli zapomnisz hasła, bez kluczy głównych nie będziesz mógł uzyskać dostępu do swoich danych.",
      okText: "Eksportuj",
      cancelText: "Anuluj"
    }
  },
  inputPrompt: {
    defaults: {
      title: "Tytuł",
      okText: "OK",
      cancelText: "Anuluj"
    }
  },
  drive: {
    itemSharedWith: "{{name}} udostępniony dla {{email}}",
    itemShared: "{{name}} udostępnił",
    header: {
      title: {
        drive: "Dysk",
        selected: "{{count}} wybrano",
        recents: "Ostatnie",
        favorites: "Ulubione",
        sharedIn: "Udostępnione tobie",
        sharedOut: "Dla innych",
        offline: "Dostępne offline",
        links: "Publiczne linki",
        trash: "Kosz"
      },
      rightView: {
        selectAll: "Zaznacz wszystko",
        deselectAll: "Odznacz wszystko",
        actionSheet: {
          cancel: "Anuluj",
          noMediaPermissions: "Musisz przyznać uprawnienia do mediów, aby przesyłać zdjęcia i filmy.",
          itemsUploaded: "{{count}} elementów przesłanych",
          directoryNamePlaceholder: "Nazwa katalogu",
          textFileNamePlaceholder: "Nazwa pliku tekstowego",
          upload: {
            files: "Prześlij pliki",
            directory: "Prześlij katalog",
            media: "Prześlij multimedia",
            uploaded: "{{name}} przesłał",
            emptyDirectory: "Wybrany katalog jest pusty."
          },
          create: {
            textFile: "Utwórz plik tekstowy",
            directory: "Utwórz katalog",
            photo: "Zrób zdjęcie",
            alreadyExists: "{{name}} już istnieje",
            created: "{{name}} utworzył"
          }
        },
        dropdown: {
          transfers: "Transfery",
          listMode: "Wyświetl jako listę",
          gridMode: "Wyświetl jako siatkę",
          bulkActions: "Działania zbiorcze",
          sortBy: {
            sortBy: "Sortuj według",
            ascending: "Rosnąco",
            descending: "Malejąco",
            name: {
              title: "Nazwa",
              ascendingTitle: "Od A do Z",
              descendingTitle: "Z do A"
            },
            uploadDate: {
              title: "Data przesłania",
              ascendingTitle: "Najpierw najstarsze",
              descendingTitle: "Najpierw najnowsze"
            },
            lastModified: {
              title: "Ostatnia modyfikacja",
              ascendingTitle: "Najpierw najstarsze",
              descendingTitle: "Najpierw najnowsze"
            },
            type: {
              title: "Typ",
              ascendingTitle: "Rosnąco",
              descendingTitle: "Malejąco"
            },
            size: {
              title: "Rozmiar",
              ascendingTitle: "Najpierw najmniejsze",
              descendingTitle: "Najpierw największe"
            }
          }
        }
      }
    },
    list: {
      footer: "{{count}} elementów",
      empty: "Nie znaleziono elementów",
      emptySearch: "Nie znaleziono pasujących elementów",
      error: "Wystąpił błąd podczas ładowania dysku, spróbuj ponownie później",
      item: {
        menu: {
          select: "Wybierz",
          deselect: "Odznacz",
          download: "Pobierz",
          publicLink: "Publiczny link",
          share: "Udostępnij",
          export: "Eksportuj",
          favorite: "Ulubiony",
          unfavorite: "Usuń z ulubionych",
          favorited: "Dodano do ulubionych",
          selectAll: "Zaznacz wszystko",
          deselectAll: "Odznacz wszystko",
          info: "Informacje",
          rename: "Zmień nazwę",
          move: "Przenieś",
          copyId: "Skopiuj ID",
          delete: "Usuń",
          trash: "Kosz",
          restore: "Przywróć",
          preview: "Podgląd",
          deletePermanently: "Usuń na stałe",
          open: "Otwórz",
          color: "Kolor",
          copyPath: "Skopiuj ścieżkę",
          makeAvailableOffline: "Włącz dostęp offline",
          removeOffline: "Usuń plik offline",
          downloadFolder: "Pobierz folder",
          saveToGallery: "Zapisz w galerii",
          copy: "Kopiuj",
          id: "ID",
          path: "Ścieżka",
          location: "Lokalizacja",
          versionHistory: "Historia wersji",
          properties: "Właściwości",
          clipboard: "Schowek",
          withUser: "Użytkownikowi",
          removeSharedIn: "Usuń",
          removeSharedOut: "Przestań udostępniać",
          disablePublicLink: "Wyłącz link",
          availableOffline: "Dostępne offline",
          share_one: "Udostępnij element",
          share_other: "Udostępnij {{count}} elementów",
          favorite_one: "Ulubiony element",
          favorite_other: "Ulubione {{count}} elementów",
          move_one: "Przenieś element",
          move_other: "Przenieś {{count}} elementów",
          trash_one: "Kosz",
          trash_other: "Kosz {{count}} elementów"
        }
      }
    },
    search: {
      list: {
        footer: "{{count}} elementów",
        empty: "Nie znaleziono elementów",
        emptySearch: "Nie znaleziono pasujących elementów",
        error: "Wystąpił błąd podczas ładowania wyników wyszukiwania, spróbuj ponownie później"
      }
    },
    prompts: {
      renameItem: {
        title: "Zmień nazwę",
        placeholder: "Nowa nazwa"
      },
      trashItem: {
        title: "Przenieś do kosza",
        message: "Czy jesteś pewien, że chcesz przenieść ten element do kosza? Możesz go później przywrócić."
      },
      removeSharedInItem: {
        title: "Usuń",
        message:
          "Czy na pewno chcesz usunąć ten element z listy udostępnionych tobie? Nie będziesz już mógł go zobaczyć ani uzyskać do niego dostępu."
      },
      removeSharedOutItem: {
        title: "Przestań udostępniać",
        message:
          "Czy na pewno chcesz przestać udostępniać ten element? Użytkownik nie będzie mógł już uzyskać do niego dostępu."
      },
      deletePermanently: {
        title: "Usuń na stałe",
        message: "Czy na pewno chcesz trwale usunąć ten element? Tego działania nie można cofnąć!"
      },
      trashItems: {
        title: "Przenieś do kosza",
        message: "Czy jesteś pewien, że chcesz przenieść {{count}} elementy do kosza? Możesz je później przywrócić."
      },
      deleteItemsPermanently: {
        title: "Usuń na stałe",
        message: "Czy na pewno chcesz trwale usunąć {{count}} elementy? Tego działania nie można cofnąć!"
      },
      removeSharedInItems: {
        title: "Usuń",
        message:
          "Czy na pewno chcesz usunąć {{count}} elementów z listy udostępnionych tobie? Nie będziesz już mógł ich zobaczyć ani uzyskać do nich dostępu."
      },
      removeSharedOutItems: {
        title: "Przestań udostępniać",
        message:
          "Czy na pewno chcesz przestać udostępniać {{count}} elementów? Użytkownicy nie będą mogli już uzyskać do nich dostępu."
      },
      disablePublicLink: {
        title: "Wyłącz publiczny link",
        message: "Czy na pewno chcesz wyłączyć ten publiczny link? Jego adres już nigdy nie zadziała."
      },
      disablePublicLinks: {
        title: "Wyłącz publiczne linki",
        message: "Czy na pewno chcesz wyłączyć publiczne linki dla {{count}} elementów? Linki przestaną działać."
      },
      removeOfflineFiles: {
        title: "Usuń pliki offline",
        message: "Czy na pewno chcesz usunąć z tego urządzenia {{count}} plików offline? Nie będą już dostępne offline."
      }
    }
  },
  gallery: {
    noPreviewAvailable: "Podgląd niedostępny"
  },
  nwui: {
    search: {
      placeholder: "Szukaj...",
      cancel: "Anuluj"
    }
  },
  sheets: {
    itemInfo: {
      name: "Nazwa",
      size: "Rozmiar",
      type: "Typ",
      location: "Lokalizacja",
      modified: "Zmodyfikowano",
      uploaded: "Przesłano",
      directories: "Katalogi",
      files: "Pliki",
      notAvailable: "N/D",
      creation: "Utworzono",
      directory: "Katalog"
    },
    colorPicker: {
      select: "Wybierz",
      cancel: "Anuluj"
    }
  },
  fileVersionHistory: {
    header: {
      title: "Historia wersji"
    },
    list: {
      empty: "Brak jeszcze wersji",
      emptySearch: "Nie znaleziono pasujących wersji",
      error: "Wystąpił błąd podczas ładowania wersji pliku, spróbuj ponownie później",
      item: {
        current: "Bieżąca",
        delete: "Usuń",
        restore: "Przywróć"
      }
    },
    alerts: {
      delete: {
        title: "Usuń wersję",
        message: "Czy na pewno chcesz usunąć tę wersję? Tego działania nie można cofnąć!",
        confirm: "Usuń",
        cancel: "Anuluj"
      },
      restore: {
        title: "Przywróć wersję",
        message: "Czy na pewno chcesz przywrócić tę wersję? Spowoduje to nadpisanie bieżącego pliku.",
        confirm: "Przywróć",
        cancel: "Anuluj"
      }
    }
  },
  home: {
    title: "Strona główna",
    container: {
      recents: {
        title: "Ostatnie"
      },
      favorites: {
        title: "Ulubione"
      },
      sharedIn: {
        title: "Udostępnione tobie"
      },
      sharedOut: {
        title: "Udostępnione innym"
      },
      offline: {
        title: "Dostępne offline"
      },
      links: {
        title: "Publiczne linki"
      },
      trash: {
        title: "Kosz"
      }
    },
    listEmpty: {
      recents: "Brak ostatnich elementów",
      favorites: "Brak jeszcze ulubionych",
      sharedIn: "Brak jeszcze udostępnionych elementów",
      sharedOut: "Brak jeszcze udostępnionych elementów",
      offline: "Brak jeszcze elementów offline",
      links: "Brak jeszcze publicznych linków",
      trash: "Kosz jest pusty"
    }
  },
  chats: {
    chat: "Czat",
    chats: "Czatów",
    typing: "{{users}} pisze...",
    messages: {
      goToNewest: "Przejdź do najnowszej wiadomości",
      notSent: "Nie wysłano",
      new: "Nowe",
      everyone: "Wszyscy",
      unknown: "Nieznany",
      edited: "(edytowano)",
      encryptedTitle: "Czat szyfrowany od końca do końca",
      encryptedText: "Orvex domyślnie zabezpiecza każdy czat szyfrowaniem od końca do końca o wiedzy zerowej.",
      undecryptable: "Nie można odszyfrować wiadomości.",
      menu: {
        copyText: "Kopiuj tekst",
        copyId: "Skopiuj ID",
        reply: "Odpowiedz",
        edit: "Edytuj",
        delete: "Usuń",
        disableEmbeds: "Wyłącz podgląd linków",
        cancel: "Anuluj"
      },
      time: {
        now: "Teraz",
        todayAt: "Dzisiaj o {{date}}",
        yesterdayAt: "Wczoraj o {{date}}",
        secondAgo: "{{seconds}} sekundę temu",
        secondsAgo: "{{seconds}} sekund temu",
        minuteAgo: "{{minutes}} minutę temu",
        minutesAgo: "{{minutes}} minut temu",
        hourAgo: "{{hours}} godzinę temu",
        hoursAgo: "{{hours}} godzin temu"
      }
    },
    menu: {
      leave: "Opuść",
      delete: "Usuń",
      rename: "Zmień nazwę",
      mute: "Wycisz",
      unmute: "Wyłącz wyciszenie",
      archive: "Archiwum",
      unarchive: "Przywróć z archiwum",
      pin: "Przypnij",
      unpin: "Odepnij",
      favorite: "Ulubiony",
      unfavorite: "Usuń z ulubionych",
      markAsRead: "Oznacz jako przeczytane",
      participants: "Uczestnicy",
      muted: "Wyciszony"
    },
    prompts: {
      deleteMessage: {
        title: "Usuń wiadomość",
        message: "Czy na pewno chcesz usunąć tę wiadomość? Tego działania nie można cofnąć!"
      },
      disableEmbeds: {
        title: "Wyłącz podgląd linków",
        message:
          "Czy na pewno chcesz wyłączyć podgląd linków w tej wiadomości? Wszystkie osadzone treści zostaną z niej usunięte."
      },
      leaveChat: {
        title: "Opuść czat",
        message: "Czy na pewno chcesz opuścić ten czat? Nie będziesz już mógł czytać ani wysyłać w nim wiadomości."
      },
      deleteChat: {
        title: "Usuń czat",
        message:
          "Czy na pewno chcesz usunąć ten czat? Czat zniknie z listy i nie będziesz już mógł czytać ani wysyłać w nim wiadomości."
      },
      leaveChats: {
        title: "Opuść czaty",
        message:
          "Czy na pewno chcesz opuścić {{count}} czatów? Nie będziesz już mógł czytać ani wysyłać w nich wiadomości."
      },
      deleteChats: {
        title: "Usuń czaty",
        message:
          "Czy na pewno chcesz usunąć {{count}} czaty? Czaty znikną z listy i nie będziesz już mógł czytać ani wysyłać w nich wiadomości."
      },
      noLongerMember: "Nie jesteś już członkiem tego czatu. Ten tekst nie został wysłany:",
      renameChat: {
        title: "Zmień nazwę czatu",
        placeholder: "Nowa nazwa"
      }
    },
    participants: {
      participants: "Uczestnicy",
      participant: "Uczestnik",
      menu: {
        remove: "Usuń"
      },
      prompts: {
        remove: {
          title: "Usuń uczestnika",
          message:
            "Czy na pewno chcesz usunąć tego uczestnika? Nie będzie już mógł czytać ani wysyłać wiadomości w tym czacie.",
          success: "{{name}} usunął"
        }
      }
    },
    list: {
      empty: "Nie znaleziono czatów",
      emptySearch: "Nie znaleziono pasujących czatów",
      error: "Wystąpił błąd podczas ładowania czatów, spróbuj ponownie później"
    },
    input: {
      placeholder: "Napisz wiadomość",
      send: "Wyślij",
      suggestions: {
        emojis: {
          matching: "Emoji pasujące do {{query}}"
        },
        mention: {
          matching: "Użytkownicy pasujący do {{query}}"
        },
        replyTo: {
          replyingTo: "Odpowiedź dla {{name}}"
        }
      },
      attachment: {
        continues: "To trwa dłużej. Pliki zostaną dodane do wiadomości, gdy będą gotowe.",
        options: {
          addMedia: "Dodaj media",
          addPhotos: "Zrób zdjęcie",
          addFiles: "Dodaj pliki",
          addDriveItems: "Dodaj elementy z dysku",
          cancel: "Anuluj"
        }
      }
    },
    header: {
      newMessages: "{{count}} nowych wiadomości",
      search: "Szukaj czatów...",
      title: "Czaty"
    },
    item: {
      draft: "Szkic",
      you: "Ty",
      noMessages: "Brak jeszcze wiadomości"
    }
  },
  notes: {
    title: "Notatki",
    list: {
      footer: "{{count}} elementów",
      unsaved: "Jeszcze niezapisane",
      keptAsNew: "{{name}}: ta notatka nie jest już dostępna. Twój tekst zapisano jako nową notatkę.",
      empty: "Brak jeszcze notatek",
      emptySearch: "Nie znaleziono pasujących notatek",
      error: "Wystąpił błąd podczas ładowania notatek, spróbuj ponownie później"
    },
    menu: {
      history: "Historia",
      participants: "Uczestnicy",
      type: "Typ",
      pin: "Przypnij",
      unpin: "Odepnij",
      favorite: "Ulubiony",
      unfavorite: "Usuń z ulubionych",
      tags: "Tagi",
      duplicate: "Duplikat",
      export: "Eksportuj",
      clipboard: "Schowek",
      copyId: "Skopiuj ID",
      archive: "Archiwum",
      trash: "Kosz",
      restore: "Przywróć",
      delete: "Usuń",
      pinned: "Przypięta",
      favorited: "Dodano do ulubionych",
      leave: "Opuść",
      preview: "Podgląd",
      rename: "Zmień nazwę",
      select: "Wybierz",
      deselect: "Odznacz",
      types: {
        text: "Tekst",
        checklist: "Lista kontrolna",
        rich: "Tekst sformatowany",
        md: "Markdown",
        code: "Kod"
      }
    },
    participants: {
      title: "Uczestnicy",
      menu: {
        remove: "Usuń",
        permissionsWrite: "Uprawnienia do edycji"
      },
      list: {
        footer: "{{count}} uczestników",
        empty: "Brak jeszcze uczestników",
        emptySearch: "Nie znaleziono pasujących uczestników",
        error: "Wystąpił błąd podczas ładowania uczestników, spróbuj ponownie później"
      }
    },
    tags: {
      names: {
        all: "Wszystko",
        favorited: "Dodano do ulubionych",
        archived: "Zarchiwizowany",
        pinned: "Przypięte",
        shared: "Udostępniono",
        trash: "Kosz"
      },
      menu: {
        rename: "Zmień nazwę",
        delete: "Usuń",
        favorited: "Dodano do ulubionych"
      }
    },
    history: {
      title: "Historia",
      noPreview: "Podgląd niedostępny",
      restore: "Przywróć",
      list: {
        footer: "{{count}} elementów",
        empty: "Historia niedostępna",
        emptySearch: "Nie znaleziono pasujących wpisów",
        error: "Wystąpił błąd podczas ładowania historii, spróbuj ponownie później"
      },
      prompts: {
        restore: {
          title: "Przywróć notatkę",
          message: "Czy na pewno chcesz przywrócić tę wersję notatki? Spowoduje to nadpisanie bieżącej notatki."
        }
      }
    },
    prompts: {
      createNote: {
        title: "Utwórz notatkę",
        placeholder: "Tytuł notatki"
      },
      trashNote: {
        title: "Przenieś do kosza",
        message: "Czy jesteś pewien, że chcesz przenieść tę notatkę do kosza? Możesz ją później przywrócić."
      },
      trashNotes: {
        title: "Przenieś do kosza",
        message: "Czy jesteś pewien, że chcesz przenieść {{count}} notatki do kosza? Możesz je później przywrócić."
      },
      renameNote: {
        title: "Zmień nazwę notatki",
        placeholder: "Nowa nazwa"
      },
      deleteNote: {
        title: "Usuń notatkę",
        message: "Czy na pewno chcesz trwale usunąć tę notatkę? Tego działania nie można cofnąć!"
      },
      deleteNotes: {
        title: "Usuń notatki",
        message: "Czy na pewno chcesz trwale usunąć {{count}} notatki? Tego działania nie można cofnąć!"
      },
      leaveNote: {
        title: "Opuść notatkę",
        message: "Czy na pewno chcesz opuścić tę notatkę? Nie będziesz już mógł jej zobaczyć ani edytować."
      },
      leaveNotes: {
        title: "Opuść notatki",
        message: "Czy na pewno chcesz opuścić {{count}} notatek? Nie będziesz już mógł ich zobaczyć ani edytować."
      },
      removeParticipant: {
        title: "Usuń uczestnika",
        message: "Czy na pewno chcesz usunąć tego uczestnika? Nie będzie już mógł zobaczyć ani edytować tej notatki."
      },
      removeParticipants: {
        title: "Usuń uczestników",
        message:
          "Czy na pewno chcesz usunąć {{count}} uczestników? Nie będą już mogli zobaczyć ani edytować tych notatek."
      },
      createTag: {
        title: "Utwórz tag",
        placeholder: "Nazwa tagu"
      },
      deleteTag: {
        title: "Usuń tag",
        message: "Czy na pewno chcesz usunąć ten tag? Tego działania nie można cofnąć!"
      },
      deleteTags: {
        title: "Usuń tagi",
        message: "Czy na pewno chcesz usunąć {{count}} tagi? Tego działania nie można cofnąć!"
      },
      renameTag: {
        title: "Zmień nazwę tagu",
        placeholder: "Nowa nazwa tagu"
      }
    },
    header: {
      title: "Notatki",
      selected: "{{count}} wybrano",
      menu: {
        settings: "Ustawienia"
      },
      dropdown: {
        types: {
          markdown: "Markdown",
          checklist: "Lista kontrolna",
          text: "Tekst",
          rich: "Tekst sformatowany",
          code: "Kod"
        },
        items: {
          selectAll: "Zaznacz wszystko",
          deselectAll: "Odznacz wszystko"
        }
      }
    },
    content: {
      tools: {
        bold: "Pogrubienie",
        italic: "Kursywa",
        underline: "Podkreślenie",
        strike: "Przekreślenie",
        heading: "Nagłówek",
        bulletList: "Lista punktowana",
        orderedList: "Lista numerowana",
        quote: "Cytat",
        code: "Kod",
        link: "Link",
        undo: "Cofnij",
        redo: "Ponów"
      },
      placeholders: {
        text: "Napisz swój tekst tutaj...",
        code: "Napisz swój kod tutaj..."
      }
    }
  },
  listEmpty: {
    error: "Wystąpił błąd, spróbuj ponownie później",
    empty: "Nic nie znaleziono",
    emptySearch: "Brak pasujących wyników"
  },
  settings: {
    advanced: {
      title: "Zaawansowane",
      prompts: {
        clearCache: {
          title: "Wyczyść pamięć podręczną",
          message:
            "Wyczyszczenie pamięci podręcznej usunie pliki tymczasowe. Może to przerwać trwające przesyłanie lub pobieranie. Czy na pewno chcesz kontynuować?"
        },
        clearThumbnails: {
          title: "Wyczyść miniaturki",
          message:
            "Wyczyszczenie miniatur spowoduje ponowne pobranie przez aplikację każdej widocznej miniatury. Czy jesteś pewien, że chcesz kontynuować?"
        },
        clearTrackPlayer: {
          title: "Wyczyść odtwarzacz ścieżek",
          message:
            "Wyczyszczenie pamięci podręcznej odtwarzacza usunie zapisane w niej utwory i obrazy. Może to wydłużyć czas ładowania. Czy na pewno chcesz kontynuować?"
        },
        clearOfflineFiles: {
          title: "Usuń pliki offline",
          message:
            "Z tego urządzenia zostaną usunięte lokalne kopie wszystkich plików dostępnych offline. Czy na pewno chcesz kontynuować?"
        }
      },
      items: {
        clearCache: "Wyczyść pamięć podręczną",
        clearThumbnails: "Wyczyść miniaturki",
        clearTrackPlayer: "Wyczyść odtwarzacz ścieżek",
        clearOfflineFiles: "Usuń pliki offline",
        fileProviderCache: "Cache dostawcy plików",
        documentsProviderCache: "Cache dostawcy dokumentów",
        documentsProviderCacheInfo:
          "Cache dostawcy dokumentów przyspiesza dostęp do plików przy korzystaniu z Orvex w innych aplikacjach.",
        fileProviderCacheInfo:
          "Cache dostawcy plików przyspiesza dostęp do plików przy korzystaniu z Orvex w innych aplikacjach."
      }
    },
    contacts: {
      title: "Kontakty",
      tabs: {
        all: "Wszystko",
        online: "Online",
        offline: "Offline",
        blocked: "Zablokowany",
        requests: "Żądania",
        pending: "Oczekujące"
      },
      listEmpty: {
        all: {
          error: "Wystąpił błąd podczas ładowania kontaktów, spróbuj ponownie później",
          empty: "Nie znaleziono kontaktów",
          emptySearch: "Nie znaleziono pasujących kontaktów"
        },
        online: {
          error: "Wystąpił błąd podczas ładowania kontaktów, spróbuj ponownie później",
          empty: "Nie znaleziono kontaktów online",
          emptySearch: "Nie znaleziono pasujących kontaktów online"
        },
        offline: {
          error: "Wystąpił błąd podczas ładowania kontaktów, spróbuj ponownie później",
          empty: "Nie znaleziono kontaktów offline",
          emptySearch: "Nie znaleziono pasujących kontaktów offline"
        },
        blocked: {
          error: "Wystąpił błąd podczas ładowania kontaktów, spróbuj ponownie później",
          empty: "Nie znaleziono zablokowanych kontaktów",
          emptySearch: "Nie znaleziono pasujących zablokowanych kontaktów"
        },
        requests: {
          error: "Wystąpił błąd podczas ładowania próśb o kontakt, spróbuj ponownie później",
          empty: "Nie znaleziono próśb o kontakt",
          emptySearch: "Nie znaleziono pasujących żądań kontaktu"
        },
        pending: {
          error: "Wystąpił błąd podczas ładowania próśb o kontakt, spróbuj ponownie później",
          empty: "Nie znaleziono próśb o kontakt",
          emptySearch: "Nie znaleziono pasujących żądań kontaktu"
        }
      },
      prompts: {
        removeContact: {
          title: "Usuń kontakt",
          message: "Czy na pewno chcesz usunąć ten kontakt?",
          success: "{{email}} usunięty"
        },
        removeContacts: {
          title: "Usuń kontakty",
          message: "Czy na pewno chcesz usunąć {{count}} kontaktów?",
          success: "Usunięto {{count}} kontaktów"
        },
        blockContact: {
          title: "Zablokuj kontakt",
          message: "Czy na pewno chcesz zablokować ten kontakt?",
          success: "{{email}} zablokowany"
        },
        blockContacts: {
          title: "Zablokuj kontakty",
          message: "Czy na pewno chcesz zablokować {{count}} kontaktów?",
          success: "Zablokowano {{count}} kontaktów"
        },
        unblockContact: {
          title: "Odblokuj kontakt",
          message: "Czy na pewno chcesz odblokować ten kontakt?",
          success: "{{email}} odblokowany"
        },
        unblockContacts: {
          title: "Odblokuj kontakty",
          message: "Czy na pewno chcesz odblokować {{count}} kontaktów?",
          success: "Odblokowano {{count}} kontaktów"
        },
        sendRequest: {
          title: "Wyślij prośbę o kontakt",
          placeholder: "Adres e-mail Orvex",
          success: "Wysłano zapytanie kontaktowe do {{email}}"
        }
      }
    },
    events: {
      title: "Zdarzenia",
      event: "Zdarzenie",
      events: "Zdarzenia",
      listEmpty: {
        error: "Wystąpił błąd podczas ładowania zdarzeń, spróbuj ponownie później",
        empty: "Nie znaleziono zdarzeń",
        emptySearch: "Nie znaleziono pasujących zdarzeń"
      },
      eventInfo: {
        "2faDisabled": "2FA wyłączone",
        "2faEnabled": "2FA włączone",
        deleteFilePermanently: "{{name}} usunięto na stałe",
        deleteAll: "Wszystkie katalogi i pliki usunięto na stałe",
        codeRedeemed: 'Zrealizowano kod "{{code}}"',
        baseFolderCreated: "Utworzono katalog bazowy",
        deleteFolderPermanently: "{{name}} usunięto na stałe",
        deleteUnfinished: "Usunięto niedokończone przesyłania",
        login: "Zalogowano",
        deleteVersioned: "Usunięto wszystkie poprzednie wersje plików",
        emailChangeAttempt: "Próba zmiany adresu e-mail",
        emailChanged: "Zmieniono adres email",
        passwordChanged: "Zmieniono hasło",
        failedLogin: "Nieudana próba logowania",
        fileLinkEdited: "Edytowano publiczny link do pliku {{name}}",
        fileMetadataChanged: "Zmieniono metadane pliku {{name}}",
        fileMoved: "{{name}} przeniósł",
        fileRenamed: "{{oldName}} zmieniono nazwę na {{newName}}",
        fileShared: "{{name}} udostępniony dla {{email}}",
        fileUploaded: "{{name}} przesłał",
        fileRestored: "{{name}} przywrócił",
        fileRm: "{{name}} usunięty",
        fileTrash: "{{name}} przeniesiono do kosza",
        fileVersioned: "{{name}} wersjonowany",
        folderColorChanged: "Zmieniono kolor katalogu {{name}}",
        folderLinkEdited: "Edytowano publiczny link do katalogu",
        folderMetadataChanged: "Zmieniono metadane katalogu {{name}}",
        folderMoved: "Katalog {{name}} został przeniesiony",
        folderRenamed: "Katalog {{oldName}} zmieniono nazwę na {{newName}}",
        folderShared: "Katalog {{name}} udostępniony dla {{email}}",
        folderRestored: "Katalog {{name}} został przywrócony",
        folderTrash: "Katalog {{name}} przeniesiony do kosza",
        itemFavorited: "{{name}} dodano do ulubionych",
        itemUnfavorited: "{{name}} usunięto z ulubionych",
        removedSharedInItems: "Usunięto elementy udostępnione przez {{email}}",
        removedSharedOutItems: "Przestano udostępniać elementy użytkownikowi {{email}}",
        requestAccountDeletion: "Żądanie usunięcia konta",
        subFolderCreated: "Katalog {{name}} utworzony",
        trashEmptied: "Opróżniono kosz",
        versionedFileRestored: "Przywrócono wersję pliku {{name}}"
      }
    },
    biometric: {
      title: "Bezpieczeństwo",
      lockAppAfter: {
        never: "Nigdy",
        immediately: "Natychmiast",
        oneMinute: "1 minuta",
        fiveMinutes: "5 minut",
        tenMinutes: "10 minut",
        fifteenMinutes: "15 minut",
        thirtyMinutes: "30 minut",
        oneHour: "1 godzina",
        minutes: "{{minutes}} minut"
      },
      items: {
        biometricAuth: "Uwierzytelnianie biometryczne",
        lockAppAfter: "Automatyczna blokada",
        pinOnly: "Tylko PIN"
      },
      prompts: {
        enable: {
          title: "Ustaw zapasowy PIN",
          placeholder: "Alternatywny PIN"
        },
        enableConfirm: {
          title: "Potwierdź zapasowy PIN",
          placeholder: "Potwierdź PIN"
        },
        disable: {
          title: "Wyłącz uwierzytelnianie biometryczne",
          message: "Czy na pewno chcesz wyłączyć uwierzytelnianie biometryczne?"
        },
        fileProvider: {
          title: "Dostawca plików jest włączony",
          message:
            "Włączenie uwierzytelniania biometrycznego wyłączy dostawcę plików. Oznacza to, że nie będziesz mógł otwierać swoich plików w innych aplikacjach za pomocą dostawcy plików Orvex. Czy chcesz kontynuować?"
        },
        documentsProvider: {
          title: "Dostawca dokumentów jest włączony",
          message:
            "Włączenie uwierzytelniania biometrycznego wyłączy dostawcę dokumentów. Oznacza to, że nie będziesz mógł otwierać swoich plików w innych aplikacjach za pomocą dostawcy dokumentów Orvex. Czy chcesz kontynuować?"
        }
      },
      errors: {
        pinTooShort: "Zapasowy PIN musi mieć co najmniej 4 cyfry.",
        pinTooLong: "PIN awaryjny nie może być dłuższy niż 128 cyfr.",
        pinNotMatching: "Zapasowe kody PIN nie są identyczne.",
        biometricAuthNotAvailable:
          "Uwierzytelnianie biometryczne nie jest dostępne na tym urządzeniu. Proszę włączyć uwierzytelnianie tylko za pomocą PIN lub użyć urządzenia, które obsługuje uwierzytelnianie biometryczne."
      }
    },
    security: {
      title: "Bezpieczeństwo",
      items: {
        changePassword: "Zmień hasło",
        "2fa": "Dwuetapowa weryfikacja",
        biometricAuth: "Uwierzytelnianie biometryczne",
        exportMasterKeys: "Eksportuj klucze główne"
      },
      prompts: {
        changePassword1: {
          title: "Zmień hasło",
          message:
            "Po zmianie hasła zostaniesz wylogowany i będziesz musiał zalogować się ponownie, używając nowego hasła."
        },
        currentPassword: {
          title: "Twoje obecne hasło",
          placeholder: "Obecne hasło"
        },
        newPassword: {
          title: "Twoje nowe hasło",
          placeholder: "Nowe hasło"
        },
        confirmNewPassword: {
          title: "Potwierdź nowe hasło",
          placeholder: "Potwierdź hasło"
        }
      },
      errors: {
        passwordsDoNotMatch: "Nowe hasła nie są identyczne.",
        unknownOutcome:
          "Połączenie zostało przerwane, a Twoje hasło mogło zostać zmienione. Jeśli pojawi się prośba o ponowne zalogowanie, użyj nowego.",
        weak: "Twoje nowe hasło jest zbyt słabe. Wybierz silniejsze hasło. Powinno mieć co najmniej 10 znaków i zawierać połączenie dużych i małych liter, cyfr oraz znaków specjalnych."
      }
    },
    twoFactorAuth: {
      title: "Bezpieczeństwo",
      copyKey: "Kopiuj klucz",
      copied: "Klucz skopiowany do schowka",
      recoveryKeysMissing:
        "Klucze odzyskiwania nie dotarły. Wyłącz i ponownie włącz dwuetapową weryfikację, aby otrzymać nowe.",
      items: {
        "2fa": "Dwuetapowa weryfikacja"
      },
      prompts: {
        enable: {
          title: "Wprowadź kod",
          placeholder: "Kod"
        }
      }
    },
    account: {
      title: "Konto",
      items: {
        changeAvatar: "Zmień awatar",
        emailAddress: "Adres e-mail",
        personalInformation: "Dane osobowe",
        nickname: "Pseudonim",
        gdpr: "Informacje RODO",
        more: "Więcej ustawień konta",
        fileVersioning: "Wersjonowanie plików",
        fileVersioningInfo: "Włącz wersjonowanie plików, aby śledzić zmiany w Twoich plikach.",
        loginAlerts: "Alerty logowania",
        loginAlertsInfo: "Otrzymuj powiadomienia o logowaniu do twojego konta.",
        deleteVersionedFiles: "Usuń poprzednie wersje plików",
        deleteAllFilesAndDirectories: "Usuń wszystkie pliki i katalogi",
        logout: "Wyloguj się",
        requestAccountDeletion: "Poproś o usunięcie konta",
        requestAccountDeletionInfo: "Zażądaj usunięcia konta. Wyślemy Ci e-mail z dalszymi instrukcjami."
      },
      prompts: {
        logout: {
          title: "Wyloguj się",
          revoked:
            "To urządzenie nie ma już dostępu do Twojego konta, na przykład dlatego, że hasło zostało zmienione gdzie indziej. Wyloguj się tutaj, a potem zaloguj się ponownie.",
          unsaved: "Nie udało się zapisać ani wysłać następujących elementów i zostaną one utracone: {{names}}",
          message:
            "Czy na pewno chcesz się wylogować? Będziesz musiał zalogować się ponownie, aby uzyskać dostęp do swojego konta."
        },
        deleteAccount: {
          title: "Poproś o usunięcie konta",
          message: "Czy na pewno chcesz poprosić o usunięcie konta? Otrzymasz e-mail z dalszymi instrukcjami."
        },
        "2fa": {
          title: "Dwuetapowa weryfikacja",
          placeholder: "Kod"
        },
        deleteAllFilesAndDirectories1: {
          title: "Usuń wszystkie pliki i katalogi",
          message: "Czy na pewno chcesz usunąć wszystkie pliki i katalogi? Tego działania nie można cofnąć!"
        },
        deleteAllFilesAndDirectories2: {
          title: "Usuń wszystkie pliki i katalogi",
          message: "Czy naprawdę jesteś pewny? Nie można cofnąć tej akcji!"
        },
        deleteVersionedFiles1: {
          title: "Usuń poprzednie wersje plików",
          message: "Czy na pewno chcesz usunąć wszystkie poprzednie wersje plików? Tego działania nie można cofnąć!"
        },
        deleteVersionedFiles2: {
          title: "Usuń poprzednie wersje plików",
          message: "Czy naprawdę jesteś pewny? Nie można cofnąć tej akcji!"
        },
        changeEmail: {
          newEmail: {
            title: "Nowy adres e-mail",
            placeholder: "Nowy adres e-mail"
          },
          confirmEmail: {
            title: "Potwierdź nowy adres e-mail",
            placeholder: "Potwierdź nowy adres e-mail"
          },
          password: {
            title: "Twoje hasło",
            placeholder: "Hasło"
          }
        },
        updateNickname: {
          title: "Zaktualizuj pseudonim",
          placeholder: "Nowy pseudonim"
        },
        more: {
          title: "Otwórz aplikację webową",
          message: "Więcej ustawień jest dostępnych w aplikacji webowej. Czy chcesz ją teraz otworzyć?"
        }
      },
      errors: {
        notAPicture: "Ten plik nie jest obrazem.",
        emailsNotMatching: "Nowe adresy e-mail nie są identyczne.",
        avatarLimit: "Rozmiar obrazu awatara przekracza limit 3 MiB."
      }
    },
    index: {
      title: "Ustawienia",
      back: "Wróć",
      items: {
        used: "Wykorzystano {{used}} z {{max}} ({{percentage}}%)",
        security: "Bezpieczeństwo",
        events: "Zdarzenia",
        cameraUpload: "Przesyłanie z aparatu",
        fileProvider: "Dostawca plików",
        fileProviderInfo: "Włącz integrację z iOS Files, aby mieć dostęp do swoich plików poza aplikacją.",
        documentsProvider: "Dostawca dokumentów",
        documentsProviderInfo:
          "Włącz integrację z plikami systemu Android, aby mieć dostęp do swoich plików poza aplikacją.",
        contacts: "Kontakty",
        advanced: "Zaawansowane",
        account: "Konto",
        appearance: "Wygląd"
      },
      prompts: {
        fileProvider: {
          title: "Uwierzytelnianie biometryczne jest włączone",
          message:
            "Włączenie dostawcy plików wyłączy uwierzytelnianie biometryczne. Oznacza to, że nie będziesz mógł odblokować aplikacji za pomocą biometrii. Czy chcesz kontynuować?"
        },
        documentsProvider: {
          title: "Uwierzytelnianie biometryczne jest włączone",
          message:
            "Włączenie dostawcy dokumentów wyłączy uwierzytelnianie biometryczne. Oznacza to, że nie będziesz mógł odblokować aplikacji za pomocą biometrii. Czy chcesz kontynuować?"
        }
      }
    },
    appearance: {
      title: "Wygląd",
      items: {
        startOn: "Ekran startowy",
        startOn_home: "Strona główna",
        startOn_drive: "Dysk",
        startOn_photos: "Zdjęcia",
        startOn_chats: "Czaty",
        startOn_notes: "Notatki"
      }
    },
    personal: {
      title: "Dane osobowe",
      items: {
        firstName: "Imię",
        lastName: "Nazwisko",
        city: "Miasto",
        country: "Kraj",
        companyName: "Nazwa firmy",
        vatId: "NIP",
        street: "Ulica",
        postalCode: "Kod pocztowy",
        streetNumber: "Numer domu"
      },
      prompts: {
        edit: {
          title: "Edytuj"
        }
      }
    }
  },
  photos: {
    title: "Zdjęcia",
    list: {
      empty: "Brak jeszcze zdjęć",
      emptySearch: "Nie znaleziono pasujących zdjęć",
      error: "Wystąpił błąd podczas ładowania zdjęć, spróbuj ponownie później"
    },
    state: {
      paused: "Wstrzymano",
      synced: "Zsynchronizowano",
      syncing: "Synchronizuję",
      syncingProgress: "Zsynchronizowano {{done}} z {{total}} elementów"
    },
    menu: {
      settings: "Ustawienia"
    },
    header: {
      selected: "{{count}} wybrano"
    },
    settings: {
      albums: {
        title: "Albumy",
        item: {
          missing: "Brak albumu lub zmieniono jego nazwę",
          subTitle: "{{count}} elementów"
        },
        list: {
          empty: "Nie znaleziono albumów",
          emptySearch: "Nie znaleziono pasujących albumów",
          error: "Wystąpił błąd podczas ładowania albumów, spróbuj ponownie później"
        }
      },
      index: {
        title: "Ustawienia",
        items: {
          enabled: "Włączony",
          albums: "Albumy",
          albumsInfo: "Wybierz albumy, które mają być objęte przesyłaniem z aparatu.",
          cloudDirectory: "Katalog chmury",
          cloudDirectoryNotSet: "Nie ustawiono",
          videos: "Filmy",
          videosInfo: "Uwzględnij filmy w przesyłaniu z aparatu.",
          cellular: "Sieć komórkowa",
          cellularInfo: "Zezwól na przesyłanie z aparatu przez sieć komórkową. Może to spowodować duże zużycie danych.",
          background: "Działanie w tle",
          backgroundInfo:
            "Zezwól na przesyłanie z kamery w tle. Może to spowodować duże zużycie baterii. W tle przesyłane są tylko zdjęcia. Działa tylko wtedy, gdy aplikacja nie została całkowicie zamknięta.",
          lowBattery: "Niski poziom baterii",
          lowBatteryInfo: "Wyłącz przesyłanie z aparatu przy niskim poziomie baterii.",
          compress: "Kompresuj",
          compressInfo:
            "Kompresuj zdjęcia, aby oszczędzać miejsce. Może to obniżyć jakość zdjęć. Kompresja JPG z jakością 80%.",
          permissionsError: "Błąd uprawnień",
          permissionsErrorInfo: "Proszę zezwolić aplikacji na dostęp do zdjęć i filmów w ustawieniach systemowych.",
          onlyDeltasAfterActivation: "Tylko nowe",
          onlyDeltasAfterActivationInfo:
            "Gdy ta opcja jest włączona, przesyłane będą tylko zdjęcia i filmy wykonane po włączeniu przesyłania z kamery."
        },
        errors: {
          noPermissions: "Musisz przyznać uprawnienia do mediów, aby uzyskać dostęp do swoich zdjęć.",
          noAlbumsSelected: "Proszę wybrać co najmniej jeden album, z którego mają być przesyłane zdjęcia.",
          invalidCloudDirectory: "Wybrany katalog w chmurze jest nieprawidłowy. Proszę wybrać prawidłowy katalog."
        }
      }
    }
  },
  tabBar: {
    home: "Strona główna",
    drive: "Dysk",
    photos: "Zdjęcia",
    notes: "Notatki",
    chats: "Czaty",
    settings: "Ustawienia"
  },
  auth: {
    registrationSuccessful: "Rejestracja zakończona pomyślnie! Sprawdź swój email, aby potwierdzić konto.",
    prompts: {
      "2fa": {
        title: "Dwuetapowa weryfikacja",
        placeholder: "Kod"
      },
      resendConfirmation: {
        title: "Wyślij ponownie potwierdzenie",
        placeholder: "Adres e-mail",
        success: "Email z potwierdzeniem wysłano na adres {{email}}, jeśli jest on zarejestrowany."
      },
      forgotPassword: {
        title: "Zresetuj hasło",
        placeholder: "Adres e-mail",
        success: "Jeśli ten adres jest zarejestrowany, otrzymasz email z instrukcją resetowania hasła."
      }
    },
    index: {
      signUp: "Zarejestruj się za darmo",
      login: "Zaloguj się",
      hero: {
        first: "Szyfrowana od końca do końca",
        second: "Platforma chmurowa"
      }
    },
    login: {
      title: "Zaloguj się",
      welcome: "Witamy ponownie!",
      loginUsingCreds: "Zaloguj się, używając swoich danych",
      forgotPassword: "Zapomniałeś hasła?",
      login: "Zaloguj się",
      signUp: "Zarejestruj się za darmo",
      next: "Następne",
      submit: "Zaloguj się",
      header: {
        cancel: "Anuluj"
      },
      errors: {
        emptyFields: "Proszę wypełnić wszystkie pola."
      },
      form: {
        email: {
          label: "Adres e-mail",
          placeholder: "Wprowadź swój adres e-mail"
        },
        password: {
          label: "Hasło",
          placeholder: "Wprowadź swoje hasło"
        }
      }
    },
    register: {
      title: "Zarejestruj się",
      createAccount: "Utwórz konto",
      resendConfirmationEmail: "Wyślij ponownie potwierdzenie",
      next: "Następne",
      header: {
        cancel: "Anuluj",
        title: "Zarejestruj się"
      },
      hero: {
        create: "Utwórz darmowe konto",
        description: "Ustaw swoje dane logowania, aby zacząć korzystać z konta Orvex."
      },
      form: {
        email: {
          label: "Adres e-mail",
          placeholder: "Wprowadź swój adres e-mail"
        },
        confirmEmail: {
          label: "Potwierdź adres e-mail",
          placeholder: "Potwierdź swój adres e-mail"
        },
        password: {
          label: "Hasło",
          placeholder: "Wprowadź swoje hasło"
        },
        confirmPassword: {
          label: "Potwierdź hasło",
          placeholder: "Potwierdź swoje hasło"
        }
      },
      passwordStrength: {
        length: "Długość",
        uppercase: "Wielkie litery",
        lowercase: "Małe litery",
        numbers: "Numery",
        specialCharacters: "Znaki specjalne",
        weak: "Słabe",
        medium: "Średni",
        strong: "Silny",
        best: "Najlepszy"
      },
      errors: {
        emptyFields: "Proszę wypełnić wszystkie pola.",
        passwordsDoNotMatch: "Hasła nie są identyczne.",
        emailAddressesDoNotMatch: "Adresy e-mail nie są identyczne.",
        weakPassword:
          "Twoje hasło jest zbyt słabe. Wybierz silniejsze hasło. Powinno mieć co najmniej 10 znaków i zawierać połączenie dużych i małych liter, cyfr oraz znaków specjalnych."
      }
    }
  },
  editPublicLink: {
    title: "Edytuj publiczny link",
    cancel: "Anuluj",
    shareDialogTile: "Publiczny link Orvex",
    unsavedChanges: "Niezapisane zmiany",
    prompts: {
      keepPassword: "Serwer nie może odczytać hasła linku. Wpisz je ponownie, aby je zachować.",
      editPassword: {
        title: "Edytuj hasło",
        placeholder: "Zostaw puste, aby je usunąć"
      }
    },
    items: {
      enabled: "Włączony",
      password: "Hasło",
      edit: "Edytuj",
      expiration: "Okres ważności",
      expirationNever: "Bezterminowo",
      expiration1h: "1 godzina",
      expiration6h: "6 godzin",
      expiration12h: "12 godzin",
      expiration1d: "1 dzień",
      expiration3d: "3 dni",
      expiration7d: "7 dni",
      expiration14d: "14 dni",
      expiration30d: "30 dni",
      downloadButton: "Przycisk pobierania",
      shareLink: "Udostępnij link"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "Wybierz osoby",
      cancel: "Anuluj",
      done: "Gotowe",
      selectContact: "Wybierz osobę"
    },
    toolbar: {
      selected: "{{countOrName}} wybrano"
    },
    list: {
      footer: "{{count}} kontaktów",
      empty: "Brak jeszcze kontaktów",
      emptySearch: "Nie znaleziono pasujących kontaktów",
      error: "Wystąpił błąd podczas ładowania kontaktów, spróbuj ponownie później"
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "Wybierz elementy",
      cancel: "Anuluj",
      done: "Gotowe",
      selectItem: "Wybierz element",
      selectFile: "Wybierz plik",
      selectDirectory: "Wybierz katalog",
      selectFiles: "Wybierz pliki",
      selectDirectories: "Wybierz katalogi",
      drive: "Dysk",
      selectRoot: "Wybierz dysk chmurowy",
      selectParent: "Wybierz {{parent}}"
    },
    toolbar: {
      selected: "{{countOrName}} wybrano"
    },
    list: {
      footer: "{{count}} elementów",
      empty: "Nic jeszcze nie przesłano",
      emptySearch: "Nie znaleziono pasujących elementów",
      error: "Wystąpił błąd podczas ładowania plików, spróbuj ponownie później"
    },
    prompts: {
      createDirectory: {
        title: "Utwórz katalog",
        placeholder: "Nazwa katalogu",
        success: "{{name}} utworzył"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "{{countOrName}} wybrano",
    header: {
      selectPlaylists: "Wybierz playlisty",
      cancel: "Anuluj",
      done: "Gotowe",
      selectPlaylist: "Wybierz playlistę"
    },
    toolbar: {
      selected: "{{countOrName}} wybrano"
    },
    list: {
      footer: "{{count}} playlisty",
      empty: "Brak jeszcze playlist",
      emptySearch: "Nie znaleziono pasujących list odtwarzania",
      error: "Wystąpił błąd podczas ładowania playlist, spróbuj ponownie później"
    },
    item: {
      subTitle: "{{count}} utworów, zaktualizowano {{date}}"
    },
    prompts: {
      createPlaylist: {
        title: "Utwórz playlistę",
        placeholder: "Nazwa playlisty"
      }
    }
  },
  shareIntent: {
    header: {
      title: "Zapisz do Orvex",
      cancel: "Anuluj",
      upload: "Wgraj"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "{{count}} utworów, zaktualizowano {{date}}",
      menu: {
        play: "Odtwórz",
        delete: "Usuń",
        addToQueue: "Dodaj do kolejki",
        cancel: "Anuluj"
      }
    },
    list: {
      footer: "{{count}} playlisty",
      empty: "Brak jeszcze playlist",
      emptySearch: "Nie znaleziono pasujących list odtwarzania",
      error: "Wystąpił błąd podczas ładowania playlist, spróbuj ponownie później"
    },
    playlist: {
      item: {
        menu: {
          play: "Odtwórz",
          addToPlaylist: "Dodaj do playlisty",
          addToQueue: "Dodaj do kolejki",
          removeFromPlaylist: "Usuń z playlisty",
          cancel: "Anuluj"
        }
      },
      list: {
        footer: "{{count}} utworów",
        empty: "Brak jeszcze utworów",
        emptySearch: "Nie znaleziono pasujących utworów",
        error: "Wystąpił błąd podczas ładowania utworów, spróbuj ponownie później"
      }
    },
    bottom: {
      clearQueue: "Wyczyść kolejkę",
      position: "Pozycja",
      shuffle: "Losowa kolejność",
      previous: "Poprzedni utwór",
      next: "Następny utwór",
      repeatOff: "Powtarzanie: wyłączone",
      repeatTrack: "Powtarzanie: utwór",
      repeatQueue: "Powtarzanie: kolejka",
      unknownTitle: "Nieznany tytuł",
      unknownArtist: "Nieznany wykonawca",
      noTrackQueued: "Brak ścieżek w kolejce"
    },
    prompts: {
      createPlaylist: {
        title: "Utwórz playlistę",
        placeholder: "Nazwa playlisty"
      },
      deletePlaylist: {
        title: "Usuń playlistę",
        message: "Czy na pewno chcesz usunąć tę playlistę? Tego działania nie można cofnąć!"
      }
    },
    header: {
      title: "Playlisty"
    }
  },
  transfers: {
    info: "Przenoszenie {{ongoingTransfers}} elementów z prędkością {{speed}}, pozostało {{remaining}}",
    infoNoTime: "Przesyłanie {{ongoingTransfers}} elementów z prędkością {{speed}}",
    noOngoingTransfers: "Brak trwających transferów",
    notUploaded: "Nie udało się przesłać {{missing}} z {{total}} plików. {{reason}}",
    interrupted: "Aplikacja została zamknięta podczas przesyłania.",
    header: {
      title: "Transfery",
      back: "Wstecz"
    },
    list: {
      empty: "Brak jeszcze transferów",
      emptySearch: "Nie znaleziono pasujących transferów",
      error: "Wystąpił błąd podczas ładowania transferów, spróbuj ponownie później"
    },
    transfer: {
      resume: "Wznów",
      pause: "Pauza",
      cancel: "Anuluj",
      cancelAll: "Anuluj wszystko",
      stop: "Zatrzymaj",
      stopAll: "Zatrzymaj wszystko"
    }
  },
  textEditor: {
    unsavedChanges: "Niezapisane zmiany",
    savedBeside: "Ten plik został w międzyczasie zmieniony lub usunięty. Twój tekst zapisano jako {{name}}.",
    readOnly: "Tylko do odczytu",
    savedSuccess: "Zapisano pomyślnie",
    saved: "Zapisano",
    header: {
      back: "Wstecz"
    }
  },
  contacts: {
    menu: {
      remove: "Usuń",
      block: "Zablokuj",
      unblock: "Odblokuj",
      cancel: "Anuluj",
      accept: "Zaakceptuj",
      decline: "Odrzuć"
    }
  },
  biometric: {
    appLockedFor: "Aplikacja zablokowana na {{seconds}} sekund",
    authenticateUsingPin: "Uwierzytelnij się używając PIN",
    authenticateUsingBiometrics: "Uwierzytelnianie za pomocą biometrii",
    prompts: {
      pin: {
        title: "Wprowadź swój PIN",
        placeholder: "PIN"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "Zbyt wiele nieudanych prób. Spróbuj ponownie później.",
      incorrectPin: "Nieprawidłowy PIN. Spróbuj ponownie."
    }
  },
  offlineListHeader: {
    title: "Tryb offline"
  },
  formatBytes: {
    b: "Bajty",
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
 * As a default export it has no fixed name, so the importing module picks its own. Importers
 * receive a reference to the same object, not a copy, and nothing here freezes it; a write to one
 * entry at run time would therefore show up for every other holder, so treat it as read-only.
 */
export default pl
