/*
 * Supplies the Swedish user-interface strings as one nested constant object, grouped by screen or
 * feature, down to the unit labels for byte sizes and transfer rates. The values are plain strings
 * with no functions, so the module does no formatting itself: double-brace tokens such as
 * {{count}} stay in the text for whatever code displays it to fill in. The object is checked
 * against the Catalogue type from the "en" module, which ties its key structure to that type at
 * compile time. Because the import is type-only, it is erased from the emitted JavaScript and
 * loading Swedish does not pull in the other module through this line.
 */
import type { Catalogue } from "./en"

/**
 * Translate values only: key names and the names inside double braces are what calling code relies
 * on, and a misspelt token is still a valid string to the type check. With missing 2 and total 5,
 * errors.filesNotDownloaded should read "2 av 5 filer kunde inte laddas ner:". Tokens may move
 * within a sentence to suit Swedish word order. Some texts come in singular and plural pairs, such
 * as share_one and share_other or minuteAgo and minutesAgo, so change both together. Keys like
 * "2fa" are quoted because an identifier cannot start with a digit.
 */
const sv = {
  copiedToClipboard: "Kopierat till urklipp",
  loading: "Läser in",
  localAuthentication: {
    cancelLabel: "Avbryt",
    promptMessage: "Bekräfta din identitet för att fortsätta"
  },
  errors: {
    title: "Fel",
    cannotOpenURL: "Det går inte att öppna URL-adressen.",
    passwordProtected: "Det här dokumentet är skyddat med ett lösenord.",
    screenFailed: "Den här skärmen kunde inte visas.",
    tryAgain: "Försök igen",
    youAreOffline: "Du är offline just nu. Kontrollera din internetanslutning.",
    notEnoughDiskSpace: "Det finns inte tillräckligt med lokalt lagringsutrymme.",
    filesNotDownloaded: "{{missing}} av {{total}} filer kunde inte laddas ner:",
    sharingNotAvailable: "Delning är inte tillgänglig på denna enhet.",
    nameTaken: "Det finns redan ett objekt med det här namnet.",
    invalidName: "Det här namnet är inte tillåtet.",
    tooLarge: "Innehållet är för stort.",
    wrongCredentials: "Fel e-postadress eller lösenord.",
    wrongPassword: "Fel lösenord.",
    wrongCode: "Fel kod.",
    emailNotConfirmed: "Vänligen bekräfta din e-postadress först.",
    emailTaken: "Den här e-postadressen är redan registrerad.",
    userNotFound: "Det finns ingen användare med den här e-postadressen.",
    openInAnotherTab: "Orvex är öppet i en annan flik. Stäng den fliken för att fortsätta här.",
    cannotStart: "Orvex kan inte starta i den här webbläsaren.",
    fileChanged: "Filen har ändrats eller tagits bort under tiden. Öppna den igen från dess mapp.",
    itemNoLongerExists: "Det här objektet finns inte längre.",
    publicLinkNoLongerExists: "Den här offentliga länken finns inte längre.",
    playlistNoLongerExists: "Den här spellistan finns inte längre.",
    trackCannotBePlayed: "Det här spåret kan inte spelas upp."
  },
  alertPrompt: {
    defaults: {
      title: "Titel",
      okText: "OK",
      cancelText: "Avbryt"
    },
    leaveWithoutSaving: "Vill du lämna utan att spara dina ändringar?",
    exportMasterKeys: {
      title: "Exportera huvudnycklar",
      message:
        "Du har ännu inte exporterat dina huvudnycklar. Det rekommenderas starkt att du exporterar dem nu och förvarar dem på en säker plats.",
      okText: "Exportera",
      cancelText: "Senare"
    },
    storageUsageOverLimit: {
      title: "Lagringsgränsen har överskridits",
      message:
        "Du har överskridit din lagringsgräns. Frigör utrymme eller uppgradera ditt abonnemang för att undvika oönskad radering av data.",
      okText: "Uppgradera",
      cancelText: "Senare"
    },
    exportMasterKeys2: {
      title: "Exportera huvudnycklar",
      message:
        "Det rekommenderas starkt att du exporterar dina huvudnycklar och förvarar dem på en säker plats. Utan dina huvudnycklar kommer du inte åt dina data om du glömmer ditt lösenord.",
      okText: "Exportera",
      cancelText: "Avbryt"
    }
  },
  inputPrompt: {
    defaults: {
      title: "Titel",
      okText: "OK",
      cancelText: "Avbryt"
    }
  },
  drive: {
    itemSharedWith: "{{name}} delade med {{email}}",
    itemShared: "{{name}} delad",
    header: {
      title: {
        drive: "Drive",
        selected: "{{count}} valda",
        recents: "Senaste",
        favorites: "Favoriter",
        sharedIn: "Delat med dig",
        sharedOut: "Delat med andra",
        offline: "Tillgänglig offline",
        links: "Offentliga länkar",
        trash: "Papperskorg"
      },
      rightView: {
        selectAll: "Välj alla",
        deselectAll: "Avmarkera alla",
        actionSheet: {
          cancel: "Avbryt",
          noMediaPermissions: "Du måste ge appen åtkomst till dina medier för att ladda upp foton och videor.",
          itemsUploaded: "{{count}} objekt uppladdade",
          directoryNamePlaceholder: "Katalognamn",
          textFileNamePlaceholder: "Textfilens namn",
          upload: {
            files: "Ladda upp filer",
            directory: "Ladda upp katalog",
            media: "Ladda upp medier",
            uploaded: "{{name}} uppladdad",
            emptyDirectory: "Den valda katalogen är tom."
          },
          create: {
            textFile: "Skapa textfil",
            directory: "Skapa katalog",
            photo: "Ta foto",
            alreadyExists: "{{name}} finns redan",
            created: "{{name}} skapad"
          }
        },
        dropdown: {
          transfers: "Överföringar",
          listMode: "Visa som lista",
          gridMode: "Visa som Rutnät",
          bulkActions: "Massåtgärder",
          sortBy: {
            sortBy: "Sortera efter",
            ascending: "Stigande",
            descending: "Fallande",
            name: {
              title: "Namn",
              ascendingTitle: "A till Ö",
              descendingTitle: "Z till A"
            },
            uploadDate: {
              title: "Uppladdningsdatum",
              ascendingTitle: "Äldst först",
              descendingTitle: "Nyast först"
            },
            lastModified: {
              title: "Senast ändrad",
              ascendingTitle: "Äldst först",
              descendingTitle: "Nyast först"
            },
            type: {
              title: "Typ",
              ascendingTitle: "Stigande",
              descendingTitle: "Fallande"
            },
            size: {
              title: "Storlek",
              ascendingTitle: "Minst först",
              descendingTitle: "Störst först"
            }
          }
        }
      }
    },
    list: {
      footer: "{{count}} objekt",
      empty: "Inga objekt hittades",
      emptySearch: "Inga objekt hittades för denna sökning",
      error: "Det uppstod ett fel vid laddning av din enhet, försök igen senare",
      item: {
        menu: {
          select: "Välj",
          deselect: "Avmarkera",
          download: "Ladda ner",
          publicLink: "Offentlig länk",
          share: "Dela",
          export: "Exportera",
          favorite: "Favorit",
          unfavorite: "Ta bort favoritmarkering",
          favorited: "Favoriterad",
          selectAll: "Välj alla",
          deselectAll: "Avmarkera alla",
          info: "Info",
          rename: "Byt namn",
          move: "Flytta",
          copyId: "Kopiera ID",
          delete: "Radera",
          trash: "Papperskorg",
          restore: "Återställ",
          preview: "Förhandsgranska",
          deletePermanently: "Radera permanent",
          open: "Öppna",
          color: "Färg",
          copyPath: "Kopiera sökväg",
          makeAvailableOffline: "Gör tillgänglig offline",
          removeOffline: "Ta bort offlinefil",
          downloadFolder: "Ladda ner mapp",
          saveToGallery: "Spara i galleriet",
          copy: "Kopiera",
          id: "ID",
          path: "Sökväg",
          location: "Plats",
          versionHistory: "Versionshistorik",
          properties: "Egenskaper",
          clipboard: "Urklipp",
          withUser: "Med användare",
          removeSharedIn: "Ta bort",
          removeSharedOut: "Sluta dela",
          disablePublicLink: "Inaktivera länk",
          availableOffline: "Tillgänglig offline",
          share_one: "Dela objekt",
          share_other: "Dela {{count}} objekt",
          favorite_one: "Favoritobjekt",
          favorite_other: "Favoritmarkera {{count}} objekt",
          move_one: "Flytta objekt",
          move_other: "Flytta {{count}} objekt",
          trash_one: "Papperskorgen",
          trash_other: "Papperskorg {{count}} objekt"
        }
      }
    },
    search: {
      list: {
        footer: "{{count}} objekt",
        empty: "Inga objekt hittades",
        emptySearch: "Inga objekt hittades för denna sökning",
        error: "Det uppstod ett fel vid laddning av sökresultaten, försök igen senare"
      }
    },
    prompts: {
      renameItem: {
        title: "Byt namn",
        placeholder: "Nytt namn"
      },
      trashItem: {
        title: "Flytta till papperskorgen",
        message: "Är du säker på att du vill flytta detta objekt till papperskorgen? Du kan återställa det senare."
      },
      removeSharedInItem: {
        title: "Ta bort",
        message:
          "Är du säker på att du vill ta bort detta objekt från det som delats med dig? Du kommer inte längre att kunna se eller öppna det."
      },
      removeSharedOutItem: {
        title: "Sluta dela",
        message: "Är du säker på att du vill sluta dela detta objekt? Användaren kommer inte längre åt det."
      },
      deletePermanently: {
        title: "Radera permanent",
        message: "Är du säker på att du vill ta bort detta objekt permanent? Denna åtgärd kan inte ångras!"
      },
      trashItems: {
        title: "Flytta till papperskorgen",
        message: "Är du säker på att du vill flytta {{count}} objekt till papperskorgen? Du kan återställa dem senare."
      },
      deleteItemsPermanently: {
        title: "Radera permanent",
        message: "Är du säker på att du vill ta bort {{count}} objekt permanent? Denna åtgärd kan inte ångras!"
      },
      removeSharedInItems: {
        title: "Ta bort",
        message:
          "Är du säker på att du vill ta bort {{count}} objekt från det som delats med dig? Du kommer inte längre att kunna se eller öppna dem."
      },
      removeSharedOutItems: {
        title: "Sluta dela",
        message: "Är du säker på att du vill sluta dela {{count}} objekt? Användarna kommer inte längre åt dem."
      },
      disablePublicLink: {
        title: "Inaktivera offentlig länk",
        message:
          "Är du säker på att du vill inaktivera den här offentliga länken? Adressen kommer aldrig att fungera igen."
      },
      disablePublicLinks: {
        title: "Inaktivera offentliga länkar",
        message:
          "Är du säker på att du vill inaktivera offentliga länkar för {{count}} objekt? Länkarna kommer inte längre att fungera."
      },
      removeOfflineFiles: {
        title: "Ta bort offlinefiler",
        message:
          "Är du säker på att du vill ta bort {{count}} offlinefiler? De kommer inte längre att vara tillgängliga offline."
      }
    }
  },
  gallery: {
    noPreviewAvailable: "Ingen förhandsvisning tillgänglig"
  },
  nwui: {
    search: {
      placeholder: "Sök...",
      cancel: "Avbryt"
    }
  },
  sheets: {
    itemInfo: {
      name: "Namn",
      size: "Storlek",
      type: "Typ",
      location: "Plats",
      modified: "Ändrad",
      uploaded: "Uppladdad",
      directories: "Kataloger",
      files: "Filer",
      notAvailable: "Ej tillämpligt",
      creation: "Skapad",
      directory: "Katalog"
    },
    colorPicker: {
      select: "Välj",
      cancel: "Avbryt"
    }
  },
  fileVersionHistory: {
    header: {
      title: "Versionshistorik"
    },
    list: {
      empty: "Inga versioner än",
      emptySearch: "Inga versioner hittades för denna sökning",
      error: "Det uppstod ett fel vid laddning av filversioner, försök igen senare",
      item: {
        current: "Aktuell",
        delete: "Radera",
        restore: "Återställ"
      }
    },
    alerts: {
      delete: {
        title: "Radera version",
        message: "Är du säker på att du vill ta bort denna version? Denna åtgärd kan inte ångras!",
        confirm: "Radera",
        cancel: "Avbryt"
      },
      restore: {
        title: "Återställ version",
        message: "Är du säker på att du vill återställa denna version? Den aktuella filen kommer att skrivas över.",
        confirm: "Återställ",
        cancel: "Avbryt"
      }
    }
  },
  home: {
    title: "Hem",
    container: {
      recents: {
        title: "Senaste"
      },
      favorites: {
        title: "Favoriter"
      },
      sharedIn: {
        title: "Delat med dig"
      },
      sharedOut: {
        title: "Delat med andra"
      },
      offline: {
        title: "Tillgänglig offline"
      },
      links: {
        title: "Offentliga länkar"
      },
      trash: {
        title: "Papperskorg"
      }
    },
    listEmpty: {
      recents: "Inga filer än",
      favorites: "Inga favoriter än",
      sharedIn: "Inga delade objekt ännu",
      sharedOut: "Inga delade objekt ännu",
      offline: "Inga offline-objekt än",
      links: "Inga offentliga länkar än",
      trash: "Inga borttagna objekt ännu"
    }
  },
  chats: {
    chat: "Chatt",
    chats: "Chattar",
    typing: "{{users}} skriver...",
    messages: {
      goToNewest: "Gå till det senaste meddelandet",
      notSent: "Inte skickat",
      new: "Nytt",
      everyone: "Alla",
      unknown: "Okänd",
      edited: "(redigerat)",
      encryptedTitle: "Ända-till-ända-krypterad chatt",
      encryptedText: "Orvex skyddar som standard varje chatt med ända-till-ända-kryptering med nollkunskap.",
      undecryptable: "Meddelandet kan inte dekrypteras.",
      menu: {
        copyText: "Kopiera text",
        copyId: "Kopiera ID",
        reply: "Svara",
        edit: "Redigera",
        delete: "Radera",
        disableEmbeds: "Inaktivera länkförhandsvisning",
        cancel: "Avbryt"
      },
      time: {
        now: "Nu",
        todayAt: "Idag klockan {{date}}",
        yesterdayAt: "Igår klockan {{date}}",
        secondAgo: "{{seconds}} sekund sedan",
        secondsAgo: "{{seconds}} sekunder sedan",
        minuteAgo: "{{minutes}} minut sedan",
        minutesAgo: "{{minutes}} minuter sedan",
        hourAgo: "{{hours}} timme sedan",
        hoursAgo: "{{hours}} timmar sedan"
      }
    },
    menu: {
      leave: "Lämna",
      delete: "Radera",
      rename: "Byt namn",
      mute: "Tysta",
      unmute: "Sluta tysta",
      archive: "Arkiv",
      unarchive: "Avarkivera",
      pin: "Lås",
      unpin: "Ta bort från toppen",
      favorite: "Favorit",
      unfavorite: "Ta bort favoritmarkering",
      markAsRead: "Markera som läst",
      participants: "Deltagare",
      muted: "Tystad"
    },
    prompts: {
      deleteMessage: {
        title: "Radera meddelande",
        message: "Är du säker på att du vill ta bort detta meddelande? Denna åtgärd kan inte ångras!"
      },
      disableEmbeds: {
        title: "Inaktivera länkförhandsvisning",
        message:
          "Är du säker på att du vill inaktivera länkförhandsvisningen för detta meddelande? Allt inbäddat innehåll tas bort."
      },
      leaveChat: {
        title: "Lämna chatt",
        message:
          "Är du säker på att du vill lämna denna chatt? Du kommer inte längre att kunna se eller skicka meddelanden i chatten."
      },
      deleteChat: {
        title: "Ta bort chatt",
        message:
          "Är du säker på att du vill ta bort denna chatt? Chatten försvinner från din lista och du kommer inte längre att kunna se eller skicka meddelanden i den."
      },
      leaveChats: {
        title: "Lämna chattar",
        message:
          "Är du säker på att du vill lämna {{count}} chattar? Du kommer inte längre att kunna se eller skicka meddelanden i dessa chattar."
      },
      deleteChats: {
        title: "Ta bort chattar",
        message:
          "Är du säker på att du vill ta bort {{count}} chattar? Chattarna försvinner från din lista och du kommer inte längre att kunna se eller skicka meddelanden i dem."
      },
      noLongerMember: "Du är inte längre medlem i denna chatt. Denna text skickades inte:",
      renameChat: {
        title: "Byt namn på chatt",
        placeholder: "Nytt namn"
      }
    },
    participants: {
      participants: "Deltagare",
      participant: "Deltagare",
      menu: {
        remove: "Ta bort"
      },
      prompts: {
        remove: {
          title: "Ta bort deltagare",
          message:
            "Är du säker på att du vill ta bort denna deltagare? Personen kommer inte längre att kunna se eller skicka meddelanden i chatten.",
          success: "{{name}} borttagen"
        }
      }
    },
    list: {
      empty: "Inga chattar hittades",
      emptySearch: "Inga chattar hittades för denna sökning",
      error: "Det uppstod ett fel vid laddning av dina chattar, försök igen senare"
    },
    input: {
      placeholder: "Skriv ett meddelande",
      send: "Skicka",
      suggestions: {
        emojis: {
          matching: "Emojis som matchar {{query}}"
        },
        mention: {
          matching: "Användare som matchar {{query}}"
        },
        replyTo: {
          replyingTo: "Svara {{name}}"
        }
      },
      attachment: {
        continues: "Det här tar längre tid. Filerna läggs till i meddelandet när de är klara.",
        options: {
          addMedia: "Lägg till medier",
          addPhotos: "Lägg till foton",
          addFiles: "Lägg till filer",
          addDriveItems: "Lägg till enhetsobjekt",
          cancel: "Avbryt"
        }
      }
    },
    header: {
      newMessages: "{{count}} nya meddelanden",
      search: "Sök i chattar...",
      title: "Chattar"
    },
    item: {
      draft: "Utkast",
      you: "Du",
      noMessages: "Inga meddelanden än"
    }
  },
  notes: {
    title: "Anteckningar",
    list: {
      footer: "{{count}} objekt",
      unsaved: "Inte sparad ännu",
      keptAsNew: "{{name}} är inte längre tillgänglig. Din text har sparats som en ny anteckning.",
      empty: "Inga anteckningar än",
      emptySearch: "Ingen anteckning hittades för denna sökning",
      error: "Det uppstod ett fel vid laddning av dina anteckningar, försök igen senare"
    },
    menu: {
      history: "Historik",
      participants: "Deltagare",
      type: "Typ",
      pin: "Lås",
      unpin: "Ta bort från toppen",
      favorite: "Favorit",
      unfavorite: "Ta bort favoritmarkering",
      tags: "Taggar",
      duplicate: "Duplicera",
      export: "Exportera",
      clipboard: "Urklipp",
      copyId: "Kopiera ID",
      archive: "Arkiv",
      trash: "Papperskorg",
      restore: "Återställ",
      delete: "Radera",
      pinned: "Fäst vid topp",
      favorited: "Favoriterad",
      leave: "Lämna",
      preview: "Förhandsgranska",
      rename: "Byt namn",
      select: "Välj",
      deselect: "Avmarkera",
      types: {
        text: "Text",
        checklist: "Checklista",
        rich: "Rich text",
        md: "Markdown",
        code: "Kod"
      }
    },
    participants: {
      title: "Deltagare",
      menu: {
        remove: "Ta bort",
        permissionsWrite: "Skrivbehörighet"
      },
      list: {
        footer: "{{count}} deltagare",
        empty: "Inga deltagare än",
        emptySearch: "Ingen deltagare hittades för denna sökning",
        error: "Det uppstod ett fel vid laddning av deltagarna, försök igen senare"
      }
    },
    tags: {
      names: {
        all: "Alla",
        favorited: "Favoriterad",
        archived: "Arkiverad",
        pinned: "Fäst vid topp",
        shared: "Delad",
        trash: "Papperskorg"
      },
      menu: {
        rename: "Byt namn",
        delete: "Radera",
        favorited: "Favoriterad"
      }
    },
    history: {
      title: "Historik",
      noPreview: "Ingen förhandsvisning tillgänglig",
      restore: "Återställ",
      list: {
        footer: "{{count}} objekt",
        empty: "Ingen historik tillgänglig",
        emptySearch: "Ingen version hittades för denna sökning",
        error: "Det uppstod ett fel vid laddning av historiken, försök igen senare"
      },
      prompts: {
        restore: {
          title: "Återställ anteckning",
          message:
            "Är du säker på att du vill återställa denna version av anteckningen? Den aktuella anteckningen kommer att skrivas över."
        }
      }
    },
    prompts: {
      createNote: {
        title: "Skapa anteckning",
        placeholder: "Anteckningens titel"
      },
      trashNote: {
        title: "Flytta till papperskorgen",
        message: "Är du säker på att du vill flytta denna not till papperskorgen? Du kan återställa den senare."
      },
      trashNotes: {
        title: "Flytta till papperskorgen",
        message:
          "Är du säker på att du vill flytta {{count}} noteringar till papperskorgen? Du kan återställa dem senare."
      },
      renameNote: {
        title: "Byt namn på anteckning",
        placeholder: "Nytt namn"
      },
      deleteNote: {
        title: "Radera anteckning",
        message: "Är du säker på att du vill ta bort denna notering permanent? Denna åtgärd kan inte ångras!"
      },
      deleteNotes: {
        title: "Radera anteckningar",
        message: "Är du säker på att du vill ta bort {{count}} noteringar permanent? Denna åtgärd kan inte ångras!"
      },
      leaveNote: {
        title: "Lämna anteckning",
        message:
          "Är du säker på att du vill lämna denna anteckning? Du kommer inte längre att kunna se eller redigera den."
      },
      leaveNotes: {
        title: "Lämna anteckningar",
        message:
          "Är du säker på att du vill lämna {{count}} anteckningar? Du kommer inte längre att kunna se eller redigera dem."
      },
      removeParticipant: {
        title: "Ta bort deltagare",
        message:
          "Är du säker på att du vill ta bort denna deltagare? Personen kommer inte längre att kunna se eller redigera anteckningen."
      },
      removeParticipants: {
        title: "Ta bort deltagare",
        message:
          "Är du säker på att du vill ta bort {{count}} deltagare? De kommer inte längre att kunna se eller redigera dessa anteckningar."
      },
      createTag: {
        title: "Skapa etikett",
        placeholder: "Taggnamn"
      },
      deleteTag: {
        title: "Ta bort tagg",
        message: "Är du säker på att du vill ta bort denna tagg? Denna åtgärd kan inte ångras!"
      },
      deleteTags: {
        title: "Ta bort taggar",
        message: "Är du säker på att du vill ta bort {{count}} taggar? Denna åtgärd kan inte ångras!"
      },
      renameTag: {
        title: "Byt namn på tagg",
        placeholder: "Nytt taggnamn"
      }
    },
    header: {
      title: "Anteckningar",
      selected: "{{count}} valda",
      menu: {
        settings: "Inställningar"
      },
      dropdown: {
        types: {
          markdown: "Markdown",
          checklist: "Checklista",
          text: "Text",
          rich: "Rich text",
          code: "Kod"
        },
        items: {
          selectAll: "Välj alla",
          deselectAll: "Avmarkera alla"
        }
      }
    },
    content: {
      tools: {
        bold: "Fet",
        italic: "Kursiv",
        underline: "Understruken",
        strike: "Genomstruken",
        heading: "Rubrik",
        bulletList: "Punktlista",
        orderedList: "Numrerad lista",
        quote: "Citat",
        code: "Kod",
        link: "Länk",
        undo: "Ångra",
        redo: "Gör om"
      },
      placeholders: {
        text: "Skriv din text här...",
        code: "Skriv din kod här..."
      }
    }
  },
  listEmpty: {
    error: "Det uppstod ett fel, försök igen senare",
    empty: "Inget hittades",
    emptySearch: "Ingenting hittades för denna sökning"
  },
  settings: {
    advanced: {
      title: "Avancerat",
      prompts: {
        clearCache: {
          title: "Rensa cacheminnet",
          message:
            "Om du rensar cacheminnet tas tillfälliga filer bort. Det kan avbryta pågående uppladdningar eller nedladdningar. Är du säker på att du vill fortsätta?"
        },
        clearThumbnails: {
          title: "Rensa miniatyrer",
          message:
            "Om du rensar miniatyrbilderna laddar appen ner alla synliga miniatyrbilder igen. Är du säker på att du vill fortsätta?"
        },
        clearTrackPlayer: {
          title: "Rensa spelarens cache",
          message:
            "Om du rensar spelarens cacheminne tas cachade spår och bilder bort. Det kan leda till längre laddningstider. Är du säker på att du vill fortsätta?"
        },
        clearOfflineFiles: {
          title: "Rensa offlinefiler",
          message:
            "Om du rensar offlinefiler raderas de lokala kopiorna av alla filer som är tillgängliga offline. Är du säker på att du vill fortsätta?"
        }
      },
      items: {
        clearCache: "Rensa cacheminnet",
        clearThumbnails: "Rensa miniatyrer",
        clearTrackPlayer: "Rensa spelarens cache",
        clearOfflineFiles: "Rensa offlinefiler",
        fileProviderCache: "FileProvider-cache",
        documentsProviderCache: "DocumentsProvider-cache",
        documentsProviderCacheInfo:
          "Documents Provider-cachen ger snabbare åtkomst till filer när du använder Orvex i andra appar.",
        fileProviderCacheInfo:
          "FileProvider-cachen ger snabbare åtkomst till filer när du använder Orvex i andra appar."
      }
    },
    contacts: {
      title: "Kontakter",
      tabs: {
        all: "Alla",
        online: "Online",
        offline: "Offline",
        blocked: "Blockerade",
        requests: "Förfrågningar",
        pending: "Skickade"
      },
      listEmpty: {
        all: {
          error: "Det uppstod ett fel vid laddning av dina kontakter, försök igen senare",
          empty: "Inga kontakter hittades",
          emptySearch: "Inga kontakter hittades för denna sökning"
        },
        online: {
          error: "Det uppstod ett fel vid laddning av dina kontakter, försök igen senare",
          empty: "Inga onlinekontakter hittades",
          emptySearch: "Inga onlinekontakter hittades för denna sökning"
        },
        offline: {
          error: "Det uppstod ett fel vid laddning av dina kontakter, försök igen senare",
          empty: "Inga offlinekontakter hittades",
          emptySearch: "Inga offlinekontakter hittades för denna sökning"
        },
        blocked: {
          error: "Det uppstod ett fel vid laddning av dina kontakter, försök igen senare",
          empty: "Inga blockerade kontakter hittades",
          emptySearch: "Inga blockerade kontakter hittades för denna sökning"
        },
        requests: {
          error: "Det uppstod ett fel vid laddning av dina kontaktförfrågningar, försök igen senare",
          empty: "Inga kontaktförfrågningar hittades",
          emptySearch: "Inga kontaktförfrågningar hittades för denna sökning"
        },
        pending: {
          error: "Det uppstod ett fel vid laddning av dina kontaktförfrågningar, försök igen senare",
          empty: "Inga kontaktförfrågningar hittades",
          emptySearch: "Inga kontaktförfrågningar hittades för denna sökning"
        }
      },
      prompts: {
        removeContact: {
          title: "Ta bort kontakt",
          message: "Är du säker på att du vill ta bort denna kontakt?",
          success: "{{email}} borttagen"
        },
        removeContacts: {
          title: "Ta bort kontakter",
          message: "Är du säker på att du vill ta bort {{count}} kontakter?",
          success: "{{count}} kontakter borttagna"
        },
        blockContact: {
          title: "Blockera kontakt",
          message: "Är du säker på att du vill blockera denna kontakt?",
          success: "{{email}} blockerad"
        },
        blockContacts: {
          title: "Blockera kontakter",
          message: "Är du säker på att du vill blockera {{count}} kontakter?",
          success: "{{count}} kontakter blockerade"
        },
        unblockContact: {
          title: "Avblockera kontakt",
          message: "Är du säker på att du vill avblockera denna kontakt?",
          success: "{{email}} avblockerad"
        },
        unblockContacts: {
          title: "Avblockera kontakter",
          message: "Är du säker på att du vill avblockera {{count}} kontakter?",
          success: "{{count}} kontakter avblockerade"
        },
        sendRequest: {
          title: "Skicka kontaktförfrågan",
          placeholder: "Orvex e-postadress",
          success: "Kontaktförfrågan skickad till {{email}}"
        }
      }
    },
    events: {
      title: "Händelser",
      event: "Händelse",
      events: "Händelser",
      listEmpty: {
        error: "Det uppstod ett fel vid laddning av dina händelser, försök igen senare",
        empty: "Inga händelser hittades",
        emptySearch: "Inga evenemang hittades för denna sökning"
      },
      eventInfo: {
        "2faDisabled": "2FA inaktiverad",
        "2faEnabled": "2FA aktiverad",
        deleteFilePermanently: "{{name}} raderad permanent",
        deleteAll: "Alla mappar och filer raderades permanent",
        codeRedeemed: 'Koden "{{code}}" inlöst',
        baseFolderCreated: "Bas mapp skapad",
        deleteFolderPermanently: "{{name}} raderad permanent",
        deleteUnfinished: "Oavslutade uppladdningar raderade",
        login: "Inloggad",
        deleteVersioned: "Alla gamla filversioner raderade",
        emailChangeAttempt: "Försökte ändra e-postadress",
        emailChanged: "E-postadress ändrad",
        passwordChanged: "Lösenord ändrat",
        failedLogin: "Misslyckat inloggningsförsök",
        fileLinkEdited: "Offentlig länk för {{name}} redigerad",
        fileMetadataChanged: "Metadata för {{name}} ändrade",
        fileMoved: "{{name}} flyttad",
        fileRenamed: "{{oldName}} bytte namn till {{newName}}",
        fileShared: "{{name}} delade med {{email}}",
        fileUploaded: "{{name}} uppladdad",
        fileRestored: "{{name}} återställd",
        fileRm: "{{name}} raderad",
        fileTrash: "{{name}} flyttad till papperskorgen",
        fileVersioned: "Ny version av {{name}} sparad",
        folderColorChanged: "Färg för katalog {{name}} ändrad",
        folderLinkEdited: "Offentlig länk för katalog redigerad",
        folderMetadataChanged: "Metadata för katalog {{name}} ändrade",
        folderMoved: "Katalog {{name}} flyttad",
        folderRenamed: "Katalog {{oldName}} bytte namn till {{newName}}",
        folderShared: "Katalog {{name}} delad med {{email}}",
        folderRestored: "Katalog {{name}} återställd",
        folderTrash: "Katalog {{name}} flyttad till papperskorgen",
        itemFavorited: "{{name}} favoriserad",
        itemUnfavorited: "{{name}} inte längre favoriserad",
        removedSharedInItems: "Objekt som delats av {{email}} borttagna",
        removedSharedOutItems: "Objekt som delats med {{email}} borttagna",
        requestAccountDeletion: "Kontoborttagning begärd",
        subFolderCreated: "Katalog {{name}} skapad",
        trashEmptied: "Papperskorgen tömd",
        versionedFileRestored: "Version av {{name}} återställd"
      }
    },
    biometric: {
      title: "Säkerhet",
      lockAppAfter: {
        never: "Aldrig",
        immediately: "Omedelbart",
        oneMinute: "1 minut",
        fiveMinutes: "5 minuter",
        tenMinutes: "10 minuter",
        fifteenMinutes: "15 minuter",
        thirtyMinutes: "30 minuter",
        oneHour: "1 timme",
        minutes: "{{minutes}} minuter"
      },
      items: {
        biometricAuth: "Biometrisk autentisering",
        lockAppAfter: "Lås app efter",
        pinOnly: "Endast PIN-kod"
      },
      prompts: {
        enable: {
          title: "Ställ in reserv-PIN",
          placeholder: "Återställnings-PIN"
        },
        enableConfirm: {
          title: "Bekräfta reserv-PIN",
          placeholder: "Bekräfta PIN"
        },
        disable: {
          title: "Inaktivera biometrisk autentisering",
          message: "Är du säker på att du vill inaktivera biometrisk autentisering?"
        },
        fileProvider: {
          title: "Fillagringsleverantör aktiverad",
          message:
            "Om du aktiverar biometrisk autentisering inaktiveras filleverantören. Du kommer då inte åt dina filer i andra appar via Orvexs filleverantör. Vill du fortsätta?"
        },
        documentsProvider: {
          title: "Dokumentleverantör aktiverad",
          message:
            "Om du aktiverar biometrisk autentisering inaktiveras dokumentleverantören. Du kommer då inte åt dina filer i andra appar via Orvexs dokumentleverantör. Vill du fortsätta?"
        }
      },
      errors: {
        pinTooShort: "Reserv-PIN måste vara minst 4 siffror lång.",
        pinTooLong: "Reserv-PIN får inte vara längre än 128 siffror.",
        pinNotMatching: "Säkerhets-PINs matchar inte.",
        biometricAuthNotAvailable:
          "Biometrisk autentisering är inte tillgänglig på denna enhet. Vänligen aktivera enbart PIN-autentisering eller använd en enhet som stöder biometrisk autentisering."
      }
    },
    security: {
      title: "Säkerhet",
      items: {
        changePassword: "Byt lösenord",
        "2fa": "Tvåfaktorsautentisering",
        biometricAuth: "Biometrisk autentisering",
        exportMasterKeys: "Exportera huvudnycklar"
      },
      prompts: {
        changePassword1: {
          title: "Byt lösenord",
          message: "När du har bytt lösenord loggas du ut och måste logga in igen med ditt nya lösenord."
        },
        currentPassword: {
          title: "Ditt nuvarande lösenord",
          placeholder: "Nuvarande lösenord"
        },
        newPassword: {
          title: "Ditt nya lösenord",
          placeholder: "Nytt lösenord"
        },
        confirmNewPassword: {
          title: "Bekräfta nytt lösenord",
          placeholder: "Bekräfta lösenord"
        }
      },
      errors: {
        passwordsDoNotMatch: "De nya lösenorden matchar inte.",
        unknownOutcome:
          "Anslutningen bröts och ditt lösenord kan ha ändrats. Använd det nya om du ombeds logga in igen.",
        weak: "Ditt nya lösenord är för svagt. Vänligen välj ett starkare lösenord med minst 10 tecken som innehåller versaler, gemener, siffror och specialtecken."
      }
    },
    twoFactorAuth: {
      title: "Säkerhet",
      copyKey: "Kopiera nyckel",
      copied: "Nyckel kopierad till urklipp",
      recoveryKeysMissing:
        "Återställningsnycklarna kom inte fram. Stäng av tvåfaktorsautentiseringen och slå på den igen för att få nya.",
      items: {
        "2fa": "Tvåfaktorsautentisering"
      },
      prompts: {
        enable: {
          title: "Ange kod",
          placeholder: "Kod"
        }
      }
    },
    account: {
      title: "Konto",
      items: {
        changeAvatar: "Byt avatar",
        emailAddress: "E-postadress",
        personalInformation: "Personuppgifter",
        nickname: "Smeknamn",
        gdpr: "GDPR-information",
        more: "Fler kontoinställningar",
        fileVersioning: "Versionshantering",
        fileVersioningInfo: "Aktivera versionshantering för att hålla reda på ändringar i dina filer.",
        loginAlerts: "Inloggningsvarningar",
        loginAlertsInfo: "Få en varning när någon loggar in på ditt konto.",
        deleteVersionedFiles: "Ta bort gamla filversioner",
        deleteAllFilesAndDirectories: "Radera alla filer och kataloger",
        logout: "Logga ut",
        requestAccountDeletion: "Begär kontoborttagning",
        requestAccountDeletionInfo:
          "Begär kontoborttagning. Vi skickar ett e-postmeddelande till dig med ytterligare instruktioner."
      },
      prompts: {
        logout: {
          title: "Logga ut",
          revoked:
            "Den här enheten har inte längre åtkomst till ditt konto, till exempel för att ditt lösenord har bytts någon annanstans. Logga ut här och logga sedan in igen.",
          unsaved: "Följande kunde inte sparas eller skickas och går förlorat: {{names}}",
          message: "Är du säker på att du vill logga ut? Du måste logga in igen för att komma åt ditt konto."
        },
        deleteAccount: {
          title: "Begär kontoborttagning",
          message:
            "Är du säker på att du vill begära kontoradering? Du får ett e-postmeddelande med ytterligare instruktioner."
        },
        "2fa": {
          title: "Tvåfaktorsautentisering",
          placeholder: "Kod"
        },
        deleteAllFilesAndDirectories1: {
          title: "Radera alla filer och kataloger",
          message: "Är du säker på att du vill ta bort alla filer och kataloger? Denna åtgärd kan inte ångras!"
        },
        deleteAllFilesAndDirectories2: {
          title: "Radera alla filer och kataloger",
          message: "Är du verkligen säker? Denna åtgärd går inte att ångra!"
        },
        deleteVersionedFiles1: {
          title: "Ta bort gamla filversioner",
          message: "Är du säker på att du vill ta bort alla gamla filversioner? Denna åtgärd kan inte ångras!"
        },
        deleteVersionedFiles2: {
          title: "Ta bort gamla filversioner",
          message: "Är du verkligen säker? Denna åtgärd går inte att ångra!"
        },
        changeEmail: {
          newEmail: {
            title: "Ny e-postadress",
            placeholder: "Ny e-postadress"
          },
          confirmEmail: {
            title: "Bekräfta ny e-postadress",
            placeholder: "Bekräfta ny e-postadress"
          },
          password: {
            title: "Ditt lösenord",
            placeholder: "Lösenord"
          }
        },
        updateNickname: {
          title: "Byt smeknamn",
          placeholder: "Nytt smeknamn"
        },
        more: {
          title: "Öppna Webbappen",
          message: "Fler inställningar finns i webbappen. Vill du öppna den nu?"
        }
      },
      errors: {
        notAPicture: "Den här filen är inte en bild.",
        emailsNotMatching: "De nya e-postadresserna matchar inte.",
        avatarLimit: "Avatarbilden är större än gränsen på 3 MiB."
      }
    },
    index: {
      title: "Inställningar",
      back: "Tillbaka",
      items: {
        used: "{{used}} använt av {{max}} ({{percentage}}%)",
        security: "Säkerhet",
        events: "Händelser",
        cameraUpload: "Kamerauppladdning",
        fileProvider: "Fillagringsleverantör",
        fileProviderInfo: "Aktivera iOS-filerintegrationen för att komma åt dina filer utanför appen.",
        documentsProvider: "Dokumentleverantör",
        documentsProviderInfo: "Aktivera Android-filerintegrationen för att komma åt dina filer utanför appen.",
        contacts: "Kontakter",
        advanced: "Avancerat",
        account: "Konto",
        appearance: "Utseende"
      },
      prompts: {
        fileProvider: {
          title: "Biometrisk autentisering aktiverad",
          message:
            "Om du aktiverar filleverantören inaktiveras biometrisk autentisering. Du kan då inte använda biometrisk autentisering för att låsa upp appen. Vill du fortsätta?"
        },
        documentsProvider: {
          title: "Biometrisk autentisering aktiverad",
          message:
            "Om du aktiverar dokumentleverantören inaktiveras biometrisk autentisering. Du kan då inte använda biometrisk autentisering för att låsa upp appen. Vill du fortsätta?"
        }
      }
    },
    appearance: {
      title: "Utseende",
      items: {
        startOn: "Startskärm",
        startOn_home: "Hem",
        startOn_drive: "Enhet",
        startOn_photos: "Foton",
        startOn_chats: "Chattar",
        startOn_notes: "Anteckningar"
      }
    },
    personal: {
      title: "Personuppgifter",
      items: {
        firstName: "Förnamn",
        lastName: "Efternamn",
        city: "Ort",
        country: "Land",
        companyName: "Företagsnamn",
        vatId: "Moms-ID",
        street: "Gata",
        postalCode: "Postnummer",
        streetNumber: "Gatunummer"
      },
      prompts: {
        edit: {
          title: "Redigera"
        }
      }
    }
  },
  photos: {
    title: "Foton",
    list: {
      empty: "Inga foton än",
      emptySearch: "Inga foton hittades för denna sökning",
      error: "Det uppstod ett fel vid laddning av dina bilder, försök igen senare"
    },
    state: {
      paused: "Pausad",
      synced: "Synkroniserat",
      syncing: "Synkroniserar",
      syncingProgress: "{{done}} av {{total}} objekt synkroniserade"
    },
    menu: {
      settings: "Inställningar"
    },
    header: {
      selected: "{{count}} valda"
    },
    settings: {
      albums: {
        title: "Album",
        item: {
          missing: "Saknas eller har bytt namn",
          subTitle: "{{count}} objekt"
        },
        list: {
          empty: "Inga album hittades",
          emptySearch: "Inga album hittades för denna sökning",
          error: "Det uppstod ett fel vid laddning av dina album, försök igen senare"
        }
      },
      index: {
        title: "Inställningar",
        items: {
          enabled: "Aktiverad",
          albums: "Album",
          albumsInfo: "Välj vilka album som ska ingå i kamerauppladdningen.",
          cloudDirectory: "Molnkatalog",
          cloudDirectoryNotSet: "Inte angiven",
          videos: "Videor",
          videosInfo: "Ta med videor i kamerauppladdningen.",
          cellular: "Mobildata",
          cellularInfo: "Tillåt kamerauppladdning via mobildata. Det kan leda till hög dataförbrukning.",
          background: "I bakgrunden",
          backgroundInfo:
            "Tillåt kamerauppladdning i bakgrunden. Det kan leda till hög batteriförbrukning. Endast bilder laddas upp i bakgrunden. Funkar bara om appen inte har tvångsavslutats.",
          lowBattery: "Låg batterinivå",
          lowBatteryInfo: "Inaktivera kamerauppladdning när batterinivån är låg.",
          compress: "Komprimera",
          compressInfo:
            "Komprimera foton för att spara lagringsutrymme. Det kan försämra fotonas kvalitet. JPG-komprimering med 80% kvalitet.",
          permissionsError: "Behörighet saknas",
          permissionsErrorInfo: "Vänligen ge appen åtkomst till dina foton och videor i systeminställningarna.",
          onlyDeltasAfterActivation: "Endast nya foton",
          onlyDeltasAfterActivationInfo:
            "När detta är aktiverat laddas bara de foton och videor upp som har tagits efter att kameraöverföringen aktiverades."
        },
        errors: {
          noPermissions: "Du måste ge appen åtkomst till dina medier för att komma åt dina foton.",
          noAlbumsSelected: "Vänligen välj minst ett album att ladda upp foton från.",
          invalidCloudDirectory: "Den valda molnkatalogen är ogiltig. Vänligen välj en giltig katalog."
        }
      }
    }
  },
  tabBar: {
    home: "Hem",
    drive: "Drive",
    photos: "Foton",
    notes: "Anteckningar",
    chats: "Chattar",
    settings: "Inställningar"
  },
  auth: {
    registrationSuccessful: "Registreringen lyckades! Vänligen kontrollera din e-post för att bekräfta ditt konto.",
    prompts: {
      "2fa": {
        title: "Tvåfaktorsautentisering",
        placeholder: "Kod"
      },
      resendConfirmation: {
        title: "Skicka bekräftelse igen",
        placeholder: "E-postadress",
        success: "Bekräftelsemejl skickat till {{email}} om adressen är registrerad."
      },
      forgotPassword: {
        title: "Glömt lösenord",
        placeholder: "E-postadress",
        success:
          "Om e-postadressen är registrerad får du ett e-postmeddelande med instruktioner för att återställa ditt lösenord."
      }
    },
    index: {
      signUp: "Registrera dig gratis",
      login: "Logga in",
      hero: {
        first: "Ända-till-ända-krypterad",
        second: "Molnplattform"
      }
    },
    login: {
      title: "Logga in",
      welcome: "Välkommen tillbaka!",
      loginUsingCreds: "Logga in med dina uppgifter",
      forgotPassword: "Glömt lösenordet?",
      login: "Logga in",
      signUp: "Registrera dig gratis",
      next: "Nästa",
      submit: "Logga in",
      header: {
        cancel: "Avbryt"
      },
      errors: {
        emptyFields: "Vänligen fyll i alla fält."
      },
      form: {
        email: {
          label: "E-postadress",
          placeholder: "Ange din e-postadress"
        },
        password: {
          label: "Lösenord",
          placeholder: "Ange ditt lösenord"
        }
      }
    },
    register: {
      title: "Registrera dig",
      createAccount: "Skapa konto",
      resendConfirmationEmail: "Skicka bekräftelse-e-post igen",
      next: "Nästa",
      header: {
        cancel: "Avbryt",
        title: "Registrera dig"
      },
      hero: {
        create: "Skapa ditt kostnadsfria konto",
        description: "Ange dina referenser för att komma igång med ditt Orvex-konto."
      },
      form: {
        email: {
          label: "E-postadress",
          placeholder: "Ange din e-postadress"
        },
        confirmEmail: {
          label: "Bekräfta e-postadress",
          placeholder: "Bekräfta din e-postadress"
        },
        password: {
          label: "Lösenord",
          placeholder: "Ange ditt lösenord"
        },
        confirmPassword: {
          label: "Bekräfta lösenord",
          placeholder: "Bekräfta ditt lösenord"
        }
      },
      passwordStrength: {
        length: "Längd",
        uppercase: "Versaler",
        lowercase: "Gemener",
        numbers: "Siffror",
        specialCharacters: "Specialtecken",
        weak: "Svag",
        medium: "Medium",
        strong: "Starkt",
        best: "Bäst"
      },
      errors: {
        emptyFields: "Vänligen fyll i alla fält.",
        passwordsDoNotMatch: "Lösenorden matchar inte.",
        emailAddressesDoNotMatch: "E-postadresserna matchar inte.",
        weakPassword:
          "Ditt lösenord är för svagt. Vänligen välj ett starkare lösenord med minst 10 tecken som innehåller versaler, gemener, siffror och specialtecken."
      }
    }
  },
  editPublicLink: {
    title: "Redigera offentlig länk",
    cancel: "Avbryt",
    shareDialogTile: "Orvex offentlig länk",
    unsavedChanges: "Osparade ändringar",
    prompts: {
      keepPassword: "Servern kan inte läsa länkens lösenord. Ange det igen för att behålla det.",
      editPassword: {
        title: "Ändra lösenord",
        placeholder: "Lämna tomt för att ta bort det"
      }
    },
    items: {
      enabled: "Aktiverad",
      password: "Lösenord",
      edit: "Redigera",
      expiration: "Utgångstid",
      expirationNever: "Aldrig",
      expiration1h: "1 timme",
      expiration6h: "6 timmar",
      expiration12h: "12 timmar",
      expiration1d: "1 dag",
      expiration3d: "3 dagar",
      expiration7d: "7 dagar",
      expiration14d: "14 dagar",
      expiration30d: "30 dagar",
      downloadButton: "Nedladdningsknapp",
      shareLink: "Dela länk"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "Välj kontakter",
      cancel: "Avbryt",
      done: "Klar",
      selectContact: "Välj kontakt"
    },
    toolbar: {
      selected: "{{countOrName}} valda"
    },
    list: {
      footer: "{{count}} kontakter",
      empty: "Inga kontakter än",
      emptySearch: "Inga kontakter hittades för denna sökning",
      error: "Det uppstod ett fel vid laddning av dina kontakter, försök igen senare"
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "Välj objekt",
      cancel: "Avbryt",
      done: "Klar",
      selectItem: "Välj objekt",
      selectFile: "Välj fil",
      selectDirectory: "Välj katalog",
      selectFiles: "Välj filer",
      selectDirectories: "Välj kataloger",
      drive: "Drive",
      selectRoot: "Välj molnlagring",
      selectParent: "Välj {{parent}}"
    },
    toolbar: {
      selected: "{{countOrName}} valda"
    },
    list: {
      footer: "{{count}} objekt",
      empty: "Inget uppladdat än",
      emptySearch: "Inga objekt hittades för denna sökning",
      error: "Det uppstod ett fel vid laddning av dina filer, försök igen senare"
    },
    prompts: {
      createDirectory: {
        title: "Skapa katalog",
        placeholder: "Katalognamn",
        success: "{{name}} skapad"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "{{countOrName}} valda",
    header: {
      selectPlaylists: "Välj spellistor",
      cancel: "Avbryt",
      done: "Klar",
      selectPlaylist: "Välj spellista"
    },
    toolbar: {
      selected: "{{countOrName}} valda"
    },
    list: {
      footer: "{{count}} spellistor",
      empty: "Inga spellistor än",
      emptySearch: "Inga spellistor hittades för denna sökning",
      error: "Det uppstod ett fel vid laddning av dina spellistor, försök igen senare"
    },
    item: {
      subTitle: "{{count}} spår, uppdaterad {{date}}"
    },
    prompts: {
      createPlaylist: {
        title: "Skapa spellista",
        placeholder: "Spellistans namn"
      }
    }
  },
  shareIntent: {
    header: {
      title: "Spara till Orvex",
      cancel: "Avbryt",
      upload: "Ladda upp"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "{{count}} spår, uppdaterad {{date}}",
      menu: {
        play: "Spela",
        delete: "Radera",
        addToQueue: "Lägg till i kö",
        cancel: "Avbryt"
      }
    },
    list: {
      footer: "{{count}} spellistor",
      empty: "Inga spellistor än",
      emptySearch: "Inga spellistor hittades för denna sökning",
      error: "Det uppstod ett fel vid laddning av dina spellistor, försök igen senare"
    },
    playlist: {
      item: {
        menu: {
          play: "Spela",
          addToPlaylist: "Lägg till i spellista",
          addToQueue: "Lägg till i kö",
          removeFromPlaylist: "Ta bort från spellista",
          cancel: "Avbryt"
        }
      },
      list: {
        footer: "{{count}} spår",
        empty: "Inga spår än",
        emptySearch: "Inga spår hittades för denna sökning",
        error: "Det uppstod ett fel vid laddning av dina spår, försök igen senare"
      }
    },
    bottom: {
      clearQueue: "Töm kön",
      position: "Position",
      shuffle: "Blanda",
      previous: "Föregående spår",
      next: "Nästa spår",
      repeatOff: "Upprepa: av",
      repeatTrack: "Upprepa: spår",
      repeatQueue: "Upprepa: kö",
      unknownTitle: "Okänd titel",
      unknownArtist: "Okänd artist",
      noTrackQueued: "Inget spår i kön"
    },
    prompts: {
      createPlaylist: {
        title: "Skapa spellista",
        placeholder: "Spellistans namn"
      },
      deletePlaylist: {
        title: "Ta bort spellista",
        message: "Är du säker på att du vill ta bort denna spellista? Denna åtgärd kan inte ångras!"
      }
    },
    header: {
      title: "Spellistor"
    }
  },
  transfers: {
    info: "Överför {{ongoingTransfers}} objekt med {{speed}}, {{remaining}} kvarstår",
    infoNoTime: "Överför {{ongoingTransfers}} objekt med hastigheten {{speed}}",
    noOngoingTransfers: "Inga pågående överföringar",
    notUploaded: "{{missing}} av {{total}} filer kunde inte laddas upp. {{reason}}",
    interrupted: "Appen stängdes under uppladdningen.",
    header: {
      title: "Överföringar",
      back: "Tillbaka"
    },
    list: {
      empty: "Inga överföringar än",
      emptySearch: "Inga överföringar hittades för denna sökning",
      error: "Det uppstod ett fel vid laddning av dina överföringar, försök igen senare"
    },
    transfer: {
      resume: "Återuppta",
      pause: "Pausa",
      cancel: "Avbryt",
      cancelAll: "Avbryt alla",
      stop: "Stoppa",
      stopAll: "Stoppa alla"
    }
  },
  textEditor: {
    unsavedChanges: "Osparade ändringar",
    savedBeside: "Filen har ändrats eller tagits bort under tiden. Din text har sparats som {{name}}.",
    readOnly: "Skrivskyddad",
    savedSuccess: "Har sparats",
    saved: "Sparat",
    header: {
      back: "Tillbaka"
    }
  },
  contacts: {
    menu: {
      remove: "Ta bort",
      block: "Blockera",
      unblock: "Lås upp",
      cancel: "Avbryt",
      accept: "Acceptera",
      decline: "Avvisa"
    }
  },
  biometric: {
    appLockedFor: "App låst i {{seconds}} sekunder",
    authenticateUsingPin: "Lås upp med din PIN-kod",
    authenticateUsingBiometrics: "Lås upp med biometri",
    prompts: {
      pin: {
        title: "Ange din PIN-kod",
        placeholder: "PIN"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "För många felaktiga försök. Försök igen senare.",
      incorrectPin: "Fel PIN-kod. Vänligen försök igen."
    }
  },
  offlineListHeader: {
    title: "Offline-läge"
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
 * The exported value keeps the type inferred from the literal, because satisfies checks an
 * expression against Catalogue without converting it to that type. A key that breaks the contract
 * is therefore reported at the object above, not where the default export is imported.
 */
export default sv
