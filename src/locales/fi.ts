/*
 * Supplies the Finnish wording for the app's interface as one nested object of plain strings,
 * grouped by screen or feature, then by role such as header, list, menu, prompts or errors. There
 * is no logic here: a caller reaches a text by its key path, and the double-brace slots in it are
 * to be replaced with values at display time. The key structure is governed by the Catalogue type
 * from the en module, against which the object is checked at compile time. That import is
 * type-only, so it vanishes from the emitted JavaScript and loading the Finnish texts does not
 * load the English ones.
 */
import type { Catalogue } from "./en"

/**
 * Translate values only; keys and the names inside double braces are fixed. With oldName a.txt and
 * newName b.txt, fileRenamed reads "a.txt on nimetty uudelleen: b.txt"; a slot renamed here would
 * no longer match the value passed. Inserted values cannot take Finnish case endings, so a
 * neighbouring noun carries them, as in "käyttäjälle {{email}}". Most counts follow a colon,
 * "Kohteita: 1" or "Kohteita: 5", which needs no plural form. Pairs ending in _one and _other hold
 * separate wordings: "Jaa kohde" for one, "Jaa 3 kohdetta" for three. The startOn_ keys are
 * separate labels, not plural forms. Keys such as "2fa" need quotes because an identifier cannot
 * start with a digit.
 */
const fi = {
  copiedToClipboard: "Kopioitu leikepöydälle",
  loading: "Ladataan",
  localAuthentication: {
    cancelLabel: "Peruuta",
    promptMessage: "Jatka vahvistamalla henkilöllisyytesi"
  },
  errors: {
    title: "Virhe",
    cannotOpenURL: "Linkkiä ei voi avata.",
    passwordProtected: "Tämä asiakirja on suojattu salasanalla.",
    screenFailed: "Tätä näkymää ei voitu näyttää.",
    tryAgain: "Yritä uudelleen",
    youAreOffline: "Olet offline-tilassa. Tarkista internetyhteytesi.",
    notEnoughDiskSpace: "Laitteessa ei ole tarpeeksi vapaata tilaa.",
    filesNotDownloaded: "{{missing}}/{{total}} tiedostoa jäi lataamatta laitteeseen:",
    sharingNotAvailable: "Jakaminen ei ole käytettävissä tällä laitteella.",
    nameTaken: "Tämänniminen kohde on jo olemassa.",
    invalidName: "Tätä nimeä ei voi käyttää.",
    tooLarge: "Sisältö on liian suuri.",
    wrongCredentials: "Väärä sähköpostiosoite tai salasana.",
    wrongPassword: "Väärä salasana.",
    wrongCode: "Väärä koodi.",
    emailNotConfirmed: "Vahvista ensin sähköpostiosoitteesi.",
    emailTaken: "Tämä sähköpostiosoite on jo rekisteröity.",
    userNotFound: "Tällä sähköpostiosoitteella ei ole käyttäjää.",
    openInAnotherTab: "Orvex on auki toisessa välilehdessä. Sulje se välilehti, niin voit jatkaa tässä.",
    cannotStart: "Orvex ei käynnisty tässä selaimessa.",
    fileChanged: "Tiedostoa on sillä välin muutettu tai se on poistettu. Avaa se uudelleen kansiostaan.",
    itemNoLongerExists: "Tätä kohdetta ei enää ole.",
    publicLinkNoLongerExists: "Tätä julkista linkkiä ei enää ole.",
    playlistNoLongerExists: "Tätä soittolistaa ei enää ole.",
    trackCannotBePlayed: "Tätä kappaletta ei voi toistaa."
  },
  alertPrompt: {
    defaults: {
      title: "Otsikko",
      okText: "OK",
      cancelText: "Peruuta"
    },
    leaveWithoutSaving: "Haluatko poistua tallentamatta muutoksia?",
    exportMasterKeys: {
      title: "Vie pääavaimet",
      message:
        "Et ole vielä vienyt pääavaimiasi. Suosittelemme vahvasti, että viet ne nyt ja säilytät niitä turvallisessa paikassa.",
      okText: "Vie",
      cancelText: "Myöhemmin"
    },
    storageUsageOverLimit: {
      title: "Tallennustilan raja ylitetty",
      message:
        "Olet ylittänyt tallennustilasi rajan. Vapauta tilaa tai vaihda suurempaan tilaukseen, jotta tietojasi ei poisteta.",
      okText: "Vaihda tilausta",
      cancelText: "Myöhemmin"
    },
    exportMasterKeys2: {
      title: "Vie pääavaimet",
      message:
        "Suosittelemme vahvasti, että viet pääavaimesi ja säilytät niitä turvallisessa paikassa. Jos unohdat salasanasi, et pääse tietoihisi ilman pääavaimia.",
      okText: "Vie",
      cancelText: "Peruuta"
    }
  },
  inputPrompt: {
    defaults: {
      title: "Otsikko",
      okText: "OK",
      cancelText: "Peruuta"
    }
  },
  drive: {
    itemSharedWith: "{{name}} on jaettu käyttäjälle {{email}}",
    itemShared: "{{name}} on jaettu",
    header: {
      title: {
        drive: "Tiedostot",
        selected: "Valittu: {{count}}",
        recents: "Viimeisimmät",
        favorites: "Suosikit",
        sharedIn: "Jaettu sinulle",
        sharedOut: "Jaettu muille",
        offline: "Offline-kohteet",
        links: "Julkiset linkit",
        trash: "Roskakori"
      },
      rightView: {
        selectAll: "Valitse kaikki",
        deselectAll: "Poista valinnat",
        actionSheet: {
          cancel: "Peruuta",
          noMediaPermissions: "Salli pääsy kuviin ja videoihin, jotta voit ladata niitä pilveen.",
          itemsUploaded: "Pilveen ladattuja kohteita: {{count}}",
          directoryNamePlaceholder: "Kansion nimi",
          textFileNamePlaceholder: "Tekstitiedoston nimi",
          upload: {
            files: "Lataa tiedostoja pilveen",
            directory: "Lataa kansio pilveen",
            media: "Lataa kuvia ja videoita pilveen",
            uploaded: "{{name}} on ladattu pilveen",
            emptyDirectory: "Valittu kansio on tyhjä."
          },
          create: {
            textFile: "Luo tekstitiedosto",
            directory: "Luo kansio",
            photo: "Ota kuva",
            alreadyExists: "{{name}} on jo olemassa",
            created: "{{name}} on luotu"
          }
        },
        dropdown: {
          transfers: "Siirrot",
          listMode: "Näytä luettelona",
          gridMode: "Näytä ruudukkona",
          bulkActions: "Toiminnot valituille",
          sortBy: {
            sortBy: "Lajitteluperuste",
            ascending: "Nouseva",
            descending: "Laskeva",
            name: {
              title: "Nimi",
              ascendingTitle: "A-Ö",
              descendingTitle: "Ö-A"
            },
            uploadDate: {
              title: "Latauspäivä",
              ascendingTitle: "Vanhin ensin",
              descendingTitle: "Uusin ensin"
            },
            lastModified: {
              title: "Muokattu viimeksi",
              ascendingTitle: "Vanhin ensin",
              descendingTitle: "Uusin ensin"
            },
            type: {
              title: "Tyyppi",
              ascendingTitle: "Nouseva",
              descendingTitle: "Laskeva"
            },
            size: {
              title: "Koko",
              ascendingTitle: "Pienin ensin",
              descendingTitle: "Suurin ensin"
            }
          }
        }
      }
    },
    list: {
      footer: "Kohteita: {{count}}",
      empty: "Ei kohteita",
      emptySearch: "Haulla ei löytynyt kohteita",
      error: "Tiedostojasi ei voitu näyttää, yritä myöhemmin uudelleen",
      item: {
        menu: {
          select: "Valitse",
          deselect: "Poista valinta",
          download: "Lataa",
          publicLink: "Julkinen linkki",
          share: "Jaa",
          export: "Vie",
          favorite: "Lisää suosikkeihin",
          unfavorite: "Poista suosikeista",
          favorited: "Suosikki",
          selectAll: "Valitse kaikki",
          deselectAll: "Poista valinnat",
          info: "Tiedot",
          rename: "Nimeä uudelleen",
          move: "Siirrä",
          copyId: "Kopioi tunnus",
          delete: "Poista",
          trash: "Siirrä roskakoriin",
          restore: "Palauta",
          preview: "Esikatsele",
          deletePermanently: "Poista pysyvästi",
          open: "Avaa",
          color: "Väri",
          copyPath: "Kopioi polku",
          makeAvailableOffline: "Tallenna offline-käyttöön",
          removeOffline: "Poista offline-tiedosto",
          downloadFolder: "Lataa kansio",
          saveToGallery: "Tallenna galleriaan",
          copy: "Kopioi",
          id: "Tunnus",
          path: "Polku",
          location: "Sijainti",
          versionHistory: "Versiohistoria",
          properties: "Ominaisuudet",
          clipboard: "Leikepöytä",
          withUser: "Käyttäjälle",
          removeSharedIn: "Poista",
          removeSharedOut: "Lopeta jakaminen",
          disablePublicLink: "Poista linkki käytöstä",
          availableOffline: "Saatavilla offline-tilassa",
          share_one: "Jaa kohde",
          share_other: "Jaa {{count}} kohdetta",
          favorite_one: "Lisää kohde suosikkeihin",
          favorite_other: "Lisää {{count}} kohdetta suosikkeihin",
          move_one: "Siirrä kohde",
          move_other: "Siirrä {{count}} kohdetta",
          trash_one: "Siirrä kohde roskakoriin",
          trash_other: "Siirrä {{count}} kohdetta roskakoriin"
        }
      }
    },
    search: {
      list: {
        footer: "Kohteita: {{count}}",
        empty: "Ei kohteita",
        emptySearch: "Haulla ei löytynyt kohteita",
        error: "Hakutuloksia ei voitu näyttää, yritä myöhemmin uudelleen"
      }
    },
    prompts: {
      renameItem: {
        title: "Nimeä uudelleen",
        placeholder: "Uusi nimi"
      },
      trashItem: {
        title: "Siirrä roskakoriin",
        message: "Haluatko varmasti siirtää tämän kohteen roskakoriin? Voit palauttaa sen myöhemmin."
      },
      removeSharedInItem: {
        title: "Poista",
        message:
          "Haluatko varmasti poistaa tämän kohteen sinulle jaetuista kohteista? Et voi enää nähdä tai avata sitä."
      },
      removeSharedOutItem: {
        title: "Lopeta jakaminen",
        message: "Haluatko varmasti lopettaa tämän kohteen jakamisen? Käyttäjä ei enää pääse siihen."
      },
      deletePermanently: {
        title: "Poista pysyvästi",
        message: "Haluatko varmasti poistaa tämän kohteen pysyvästi? Tätä toimintoa ei voi perua!"
      },
      trashItems: {
        title: "Siirrä roskakoriin",
        message: "Haluatko varmasti siirtää valitut kohteet ({{count}}) roskakoriin? Voit palauttaa ne myöhemmin."
      },
      deleteItemsPermanently: {
        title: "Poista pysyvästi",
        message: "Haluatko varmasti poistaa valitut kohteet ({{count}}) pysyvästi? Tätä toimintoa ei voi perua!"
      },
      removeSharedInItems: {
        title: "Poista",
        message:
          "Haluatko varmasti poistaa valitut kohteet ({{count}}) sinulle jaetuista kohteista? Et voi enää nähdä tai avata niitä."
      },
      removeSharedOutItems: {
        title: "Lopeta jakaminen",
        message:
          "Haluatko varmasti lopettaa valittujen kohteiden ({{count}}) jakamisen? Käyttäjät eivät enää pääse niihin."
      },
      disablePublicLink: {
        title: "Poista julkinen linkki käytöstä",
        message: "Haluatko varmasti poistaa tämän julkisen linkin käytöstä? Sen osoite ei toimi enää koskaan."
      },
      disablePublicLinks: {
        title: "Poista julkiset linkit käytöstä",
        message:
          "Haluatko varmasti poistaa valittujen kohteiden ({{count}}) julkiset linkit käytöstä? Linkit eivät enää toimi."
      },
      removeOfflineFiles: {
        title: "Poista offline-tiedostot",
        message:
          "Haluatko varmasti poistaa valitut offline-tiedostot ({{count}}) tältä laitteelta? Ne eivät ole enää saatavilla offline-tilassa."
      }
    }
  },
  gallery: {
    noPreviewAvailable: "Ei esikatselua"
  },
  nwui: {
    search: {
      placeholder: "Hae...",
      cancel: "Peruuta"
    }
  },
  sheets: {
    itemInfo: {
      name: "Nimi",
      size: "Koko",
      type: "Tyyppi",
      location: "Sijainti",
      modified: "Muokattu",
      uploaded: "Ladattu pilveen",
      directories: "Kansiot",
      files: "Tiedostot",
      notAvailable: "Ei saatavilla",
      creation: "Luotu",
      directory: "Kansio"
    },
    colorPicker: {
      select: "Valitse",
      cancel: "Peruuta"
    }
  },
  fileVersionHistory: {
    header: {
      title: "Versiohistoria"
    },
    list: {
      empty: "Ei vielä versioita",
      emptySearch: "Haulla ei löytynyt versioita",
      error: "Tiedoston versioita ei voitu näyttää, yritä myöhemmin uudelleen",
      item: {
        current: "Nykyinen",
        delete: "Poista",
        restore: "Palauta"
      }
    },
    alerts: {
      delete: {
        title: "Poista versio",
        message: "Haluatko varmasti poistaa tämän version? Tätä toimintoa ei voi perua!",
        confirm: "Poista",
        cancel: "Peruuta"
      },
      restore: {
        title: "Palauta versio",
        message: "Haluatko varmasti palauttaa tämän version? Se korvaa nykyisen tiedoston.",
        confirm: "Palauta",
        cancel: "Peruuta"
      }
    }
  },
  home: {
    title: "Etusivu",
    container: {
      recents: {
        title: "Viimeisimmät"
      },
      favorites: {
        title: "Suosikit"
      },
      sharedIn: {
        title: "Jaettu sinulle"
      },
      sharedOut: {
        title: "Jaettu muille"
      },
      offline: {
        title: "Offline-kohteet"
      },
      links: {
        title: "Julkiset linkit"
      },
      trash: {
        title: "Roskakori"
      }
    },
    listEmpty: {
      recents: "Ei viimeisimpiä kohteita",
      favorites: "Ei vielä suosikkeja",
      sharedIn: "Sinulle ei ole vielä jaettu mitään",
      sharedOut: "Et ole vielä jakanut mitään",
      offline: "Ei vielä offline-kohteita",
      links: "Ei vielä julkisia linkkejä",
      trash: "Roskakori on tyhjä"
    }
  },
  chats: {
    chat: "Keskustelu",
    chats: "Keskustelut",
    typing: "Kirjoittamassa: {{users}}...",
    messages: {
      goToNewest: "Siirry uusimpaan viestiin",
      notSent: "Ei lähetetty",
      new: "Uudet",
      everyone: "Kaikki",
      unknown: "Tuntematon",
      edited: "(muokattu)",
      encryptedTitle: "Päästä päähän salattu keskustelu",
      encryptedText:
        "Orvex suojaa jokaisen keskustelun oletuksena nollatietoon perustuvalla päästä päähän -salauksella.",
      undecryptable: "Viestin salausta ei voi purkaa.",
      menu: {
        copyText: "Kopioi teksti",
        copyId: "Kopioi tunnus",
        reply: "Vastaa",
        edit: "Muokkaa",
        delete: "Poista",
        disableEmbeds: "Poista linkkien esikatselu",
        cancel: "Peruuta"
      },
      time: {
        now: "Nyt",
        todayAt: "Tänään klo {{date}}",
        yesterdayAt: "Eilen klo {{date}}",
        secondAgo: "{{seconds}} s sitten",
        secondsAgo: "{{seconds}} s sitten",
        minuteAgo: "{{minutes}} min sitten",
        minutesAgo: "{{minutes}} min sitten",
        hourAgo: "{{hours}} t sitten",
        hoursAgo: "{{hours}} t sitten"
      }
    },
    menu: {
      leave: "Poistu",
      delete: "Poista",
      rename: "Nimeä uudelleen",
      mute: "Mykistä",
      unmute: "Poista mykistys",
      archive: "Arkistoi",
      unarchive: "Palauta arkistosta",
      pin: "Kiinnitä",
      unpin: "Irrota",
      favorite: "Lisää suosikkeihin",
      unfavorite: "Poista suosikeista",
      markAsRead: "Merkitse luetuksi",
      participants: "Osallistujat",
      muted: "Mykistetty"
    },
    prompts: {
      deleteMessage: {
        title: "Poista viesti",
        message: "Haluatko varmasti poistaa tämän viestin? Tätä toimintoa ei voi perua!"
      },
      disableEmbeds: {
        title: "Poista linkkien esikatselu",
        message:
          "Haluatko varmasti poistaa linkkien esikatselun tästä viestistä? Kaikki upotettu sisältö poistetaan viestistä."
      },
      leaveChat: {
        title: "Poistu keskustelusta",
        message: "Haluatko varmasti poistua tästä keskustelusta? Et voi enää nähdä sen viestejä etkä lähettää uusia."
      },
      deleteChat: {
        title: "Poista keskustelu",
        message:
          "Haluatko varmasti poistaa tämän keskustelun? Se poistetaan luettelostasi, etkä voi enää nähdä sen viestejä tai lähettää uusia."
      },
      leaveChats: {
        title: "Poistu keskusteluista",
        message:
          "Haluatko varmasti poistua valituista keskusteluista ({{count}})? Et voi enää nähdä niiden viestejä etkä lähettää uusia."
      },
      deleteChats: {
        title: "Poista keskustelut",
        message:
          "Haluatko varmasti poistaa valitut keskustelut ({{count}})? Ne poistetaan luettelostasi, etkä voi enää nähdä niiden viestejä tai lähettää uusia."
      },
      noLongerMember: "Et ole enää tämän keskustelun jäsen. Tätä tekstiä ei lähetetty:",
      renameChat: {
        title: "Nimeä keskustelu uudelleen",
        placeholder: "Uusi nimi"
      }
    },
    participants: {
      participants: "Osallistujat",
      participant: "Osallistuja",
      menu: {
        remove: "Poista"
      },
      prompts: {
        remove: {
          title: "Poista osallistuja",
          message:
            "Haluatko varmasti poistaa tämän osallistujan? Hän ei voi enää nähdä keskustelun viestejä eikä lähettää uusia.",
          success: "{{name}} on poistettu"
        }
      }
    },
    list: {
      empty: "Ei keskusteluja",
      emptySearch: "Haulla ei löytynyt keskusteluja",
      error: "Keskustelujasi ei voitu näyttää, yritä myöhemmin uudelleen"
    },
    input: {
      placeholder: "Kirjoita viesti",
      send: "Lähetä",
      suggestions: {
        emojis: {
          matching: "Emojit haulla {{query}}"
        },
        mention: {
          matching: "Käyttäjät haulla {{query}}"
        },
        replyTo: {
          replyingTo: "Vastaus käyttäjälle {{name}}"
        }
      },
      attachment: {
        continues: "Tämä kestää tavallista kauemmin. Tiedostot lisätään viestiin, kun ne ovat valmiina.",
        options: {
          addMedia: "Lisää mediaa",
          addPhotos: "Ota kuva",
          addFiles: "Lisää tiedostoja",
          addDriveItems: "Lisää pilvitiedostoja",
          cancel: "Peruuta"
        }
      }
    },
    header: {
      newMessages: "Uusia viestejä: {{count}}",
      search: "Hae keskusteluista...",
      title: "Keskustelut"
    },
    item: {
      draft: "Luonnos",
      you: "Sinä",
      noMessages: "Ei vielä viestejä"
    }
  },
  notes: {
    title: "Muistiot",
    list: {
      footer: "Kohteita: {{count}}",
      unsaved: "Ei vielä tallennettu",
      keptAsNew: "{{name}} ei ole enää saatavilla. Tekstisi on tallennettu uutena muistiona.",
      empty: "Ei vielä muistioita",
      emptySearch: "Haulla ei löytynyt muistioita",
      error: "Muistioitasi ei voitu näyttää, yritä myöhemmin uudelleen"
    },
    menu: {
      history: "Historia",
      participants: "Osallistujat",
      type: "Tyyppi",
      pin: "Kiinnitä",
      unpin: "Irrota",
      favorite: "Lisää suosikkeihin",
      unfavorite: "Poista suosikeista",
      tags: "Tunnisteet",
      duplicate: "Monista",
      export: "Vie",
      clipboard: "Leikepöytä",
      copyId: "Kopioi tunnus",
      archive: "Arkistoi",
      trash: "Siirrä roskakoriin",
      restore: "Palauta",
      delete: "Poista",
      pinned: "Kiinnitetty",
      favorited: "Suosikki",
      leave: "Poistu",
      preview: "Esikatsele",
      rename: "Nimeä uudelleen",
      select: "Valitse",
      deselect: "Poista valinta",
      types: {
        text: "Teksti",
        checklist: "Tarkistuslista",
        rich: "Muotoiltu teksti",
        md: "Markdown",
        code: "Koodi"
      }
    },
    participants: {
      title: "Osallistujat",
      menu: {
        remove: "Poista",
        permissionsWrite: "Muokkausoikeus"
      },
      list: {
        footer: "Osallistujia: {{count}}",
        empty: "Ei vielä osallistujia",
        emptySearch: "Haulla ei löytynyt osallistujia",
        error: "Osallistujia ei voitu näyttää, yritä myöhemmin uudelleen"
      }
    },
    tags: {
      names: {
        all: "Kaikki",
        favorited: "Suosikit",
        archived: "Arkistoidut",
        pinned: "Kiinnitetyt",
        shared: "Jaetut",
        trash: "Roskakori"
      },
      menu: {
        rename: "Nimeä uudelleen",
        delete: "Poista",
        favorited: "Suosikki"
      }
    },
    history: {
      title: "Historia",
      noPreview: "Ei esikatselua",
      restore: "Palauta",
      list: {
        footer: "Kohteita: {{count}}",
        empty: "Ei historiaa",
        emptySearch: "Haulla ei löytynyt merkintöjä",
        error: "Historiaa ei voitu näyttää, yritä myöhemmin uudelleen"
      },
      prompts: {
        restore: {
          title: "Palauta muistio",
          message: "Haluatko varmasti palauttaa tämän version muistiosta? Se korvaa nykyisen muistion."
        }
      }
    },
    prompts: {
      createNote: {
        title: "Luo muistio",
        placeholder: "Muistion otsikko"
      },
      trashNote: {
        title: "Siirrä roskakoriin",
        message: "Haluatko varmasti siirtää tämän muistion roskakoriin? Voit palauttaa sen myöhemmin."
      },
      trashNotes: {
        title: "Siirrä roskakoriin",
        message: "Haluatko varmasti siirtää valitut muistiot ({{count}}) roskakoriin? Voit palauttaa ne myöhemmin."
      },
      renameNote: {
        title: "Nimeä muistio uudelleen",
        placeholder: "Uusi nimi"
      },
      deleteNote: {
        title: "Poista muistio",
        message: "Haluatko varmasti poistaa tämän muistion pysyvästi? Tätä toimintoa ei voi perua!"
      },
      deleteNotes: {
        title: "Poista muistiot",
        message: "Haluatko varmasti poistaa valitut muistiot ({{count}}) pysyvästi? Tätä toimintoa ei voi perua!"
      },
      leaveNote: {
        title: "Poistu muistiosta",
        message: "Haluatko varmasti poistua tästä muistiosta? Et voi enää nähdä tai muokata sitä."
      },
      leaveNotes: {
        title: "Poistu muistioista",
        message: "Haluatko varmasti poistua valituista muistioista ({{count}})? Et voi enää nähdä tai muokata niitä."
      },
      removeParticipant: {
        title: "Poista osallistuja",
        message: "Haluatko varmasti poistaa tämän osallistujan? Hän ei voi enää nähdä tai muokata tätä muistiota."
      },
      removeParticipants: {
        title: "Poista osallistujat",
        message:
          "Haluatko varmasti poistaa valitut osallistujat ({{count}})? He eivät voi enää nähdä tai muokata näitä muistioita."
      },
      createTag: {
        title: "Luo tunniste",
        placeholder: "Tunnisteen nimi"
      },
      deleteTag: {
        title: "Poista tunniste",
        message: "Haluatko varmasti poistaa tämän tunnisteen? Tätä toimintoa ei voi perua!"
      },
      deleteTags: {
        title: "Poista tunnisteet",
        message: "Haluatko varmasti poistaa valitut tunnisteet ({{count}})? Tätä toimintoa ei voi perua!"
      },
      renameTag: {
        title: "Nimeä tunniste uudelleen",
        placeholder: "Tunnisteen uusi nimi"
      }
    },
    header: {
      title: "Muistiot",
      selected: "Valittu: {{count}}",
      menu: {
        settings: "Asetukset"
      },
      dropdown: {
        types: {
          markdown: "Markdown",
          checklist: "Tarkistuslista",
          text: "Teksti",
          rich: "Muotoiltu teksti",
          code: "Koodi"
        },
        items: {
          selectAll: "Valitse kaikki",
          deselectAll: "Poista valinnat"
        }
      }
    },
    content: {
      tools: {
        bold: "Lihavointi",
        italic: "Kursivointi",
        underline: "Alleviivaus",
        strike: "Yliviivaus",
        heading: "Otsikko",
        bulletList: "Luettelo",
        orderedList: "Numeroitu luettelo",
        quote: "Lainaus",
        code: "Koodi",
        link: "Linkki",
        undo: "Kumoa",
        redo: "Tee uudelleen"
      },
      placeholders: {
        text: "Kirjoita tekstisi tähän...",
        code: "Kirjoita koodisi tähän..."
      }
    }
  },
  listEmpty: {
    error: "Tapahtui virhe, yritä myöhemmin uudelleen",
    empty: "Mitään ei löytynyt",
    emptySearch: "Haulla ei löytynyt mitään"
  },
  settings: {
    advanced: {
      title: "Lisäasetukset",
      prompts: {
        clearCache: {
          title: "Tyhjennä välimuisti",
          message:
            "Välimuistin tyhjentäminen poistaa väliaikaiset tiedostot. Se voi keskeyttää käynnissä olevia siirtoja. Haluatko varmasti jatkaa?"
        },
        clearThumbnails: {
          title: "Poista pikkukuvat",
          message:
            "Jos poistat pikkukuvat, sovellus lataa kaikki näkyvät pikkukuvat uudelleen. Haluatko varmasti jatkaa?"
        },
        clearTrackPlayer: {
          title: "Tyhjennä musiikkisoitin",
          message:
            "Musiikkisoittimen välimuistin tyhjentäminen poistaa siihen tallennetut kappaleet ja kuvat. Latausajat voivat pidentyä. Haluatko varmasti jatkaa?"
        },
        clearOfflineFiles: {
          title: "Poista offline-tiedostot",
          message:
            "Kaikkien offline-tilassa saatavilla olevien tiedostojen paikalliset kopiot poistetaan tältä laitteelta. Haluatko varmasti jatkaa?"
        }
      },
      items: {
        clearCache: "Tyhjennä välimuisti",
        clearThumbnails: "Poista pikkukuvat",
        clearTrackPlayer: "Tyhjennä musiikkisoitin",
        clearOfflineFiles: "Poista offline-tiedostot",
        fileProviderCache: "FileProvider-välimuisti",
        documentsProviderCache: "DocumentsProvider-välimuisti",
        documentsProviderCacheInfo:
          "DocumentsProvider-välimuisti nopeuttaa tiedostojesi käyttöä, kun käytät Orvexia muissa sovelluksissa.",
        fileProviderCacheInfo:
          "FileProvider-välimuisti nopeuttaa tiedostojesi käyttöä, kun käytät Orvexia muissa sovelluksissa."
      }
    },
    contacts: {
      title: "Kontaktit",
      tabs: {
        all: "Kaikki",
        online: "Paikalla",
        offline: "Poissa",
        blocked: "Estetyt",
        requests: "Pyynnöt",
        pending: "Lähetetyt"
      },
      listEmpty: {
        all: {
          error: "Kontaktejasi ei voitu näyttää, yritä myöhemmin uudelleen",
          empty: "Ei kontakteja",
          emptySearch: "Haulla ei löytynyt kontakteja"
        },
        online: {
          error: "Kontaktejasi ei voitu näyttää, yritä myöhemmin uudelleen",
          empty: "Kukaan kontakteistasi ei ole paikalla",
          emptySearch: "Haulla ei löytynyt paikalla olevia kontakteja"
        },
        offline: {
          error: "Kontaktejasi ei voitu näyttää, yritä myöhemmin uudelleen",
          empty: "Kukaan kontakteistasi ei ole poissa",
          emptySearch: "Haulla ei löytynyt poissa olevia kontakteja"
        },
        blocked: {
          error: "Kontaktejasi ei voitu näyttää, yritä myöhemmin uudelleen",
          empty: "Ei estettyjä kontakteja",
          emptySearch: "Haulla ei löytynyt estettyjä kontakteja"
        },
        requests: {
          error: "Kontaktipyyntöjäsi ei voitu näyttää, yritä myöhemmin uudelleen",
          empty: "Ei kontaktipyyntöjä",
          emptySearch: "Haulla ei löytynyt kontaktipyyntöjä"
        },
        pending: {
          error: "Kontaktipyyntöjäsi ei voitu näyttää, yritä myöhemmin uudelleen",
          empty: "Ei lähetettyjä kontaktipyyntöjä",
          emptySearch: "Haulla ei löytynyt lähetettyjä kontaktipyyntöjä"
        }
      },
      prompts: {
        removeContact: {
          title: "Poista kontakti",
          message: "Haluatko varmasti poistaa tämän kontaktin?",
          success: "{{email}} on poistettu"
        },
        removeContacts: {
          title: "Poista kontaktit",
          message: "Haluatko varmasti poistaa valitut kontaktit ({{count}})?",
          success: "Poistettuja kontakteja: {{count}}"
        },
        blockContact: {
          title: "Estä kontakti",
          message: "Haluatko varmasti estää tämän kontaktin?",
          success: "{{email}} on estetty"
        },
        blockContacts: {
          title: "Estä kontaktit",
          message: "Haluatko varmasti estää valitut kontaktit ({{count}})?",
          success: "Estettyjä kontakteja: {{count}}"
        },
        unblockContact: {
          title: "Poista kontaktin esto",
          message: "Haluatko varmasti poistaa tämän kontaktin eston?",
          success: "{{email}} ei ole enää estetty"
        },
        unblockContacts: {
          title: "Poista kontaktien esto",
          message: "Haluatko varmasti poistaa valittujen kontaktien ({{count}}) eston?",
          success: "Kontakteja, joiden esto on poistettu: {{count}}"
        },
        sendRequest: {
          title: "Lähetä kontaktipyyntö",
          placeholder: "Orvex-sähköpostiosoite",
          success: "Kontaktipyyntö on lähetetty: {{email}}"
        }
      }
    },
    events: {
      title: "Tapahtumat",
      event: "Tapahtuma",
      events: "Tapahtumat",
      listEmpty: {
        error: "Tapahtumiasi ei voitu näyttää, yritä myöhemmin uudelleen",
        empty: "Ei tapahtumia",
        emptySearch: "Haulla ei löytynyt tapahtumia"
      },
      eventInfo: {
        "2faDisabled": "Kaksivaiheinen todennus on poistettu käytöstä",
        "2faEnabled": "Kaksivaiheinen todennus on otettu käyttöön",
        deleteFilePermanently: "{{name}} on poistettu pysyvästi",
        deleteAll: "Kaikki kansiot ja tiedostot on poistettu pysyvästi",
        codeRedeemed: 'Koodi "{{code}}" on lunastettu',
        baseFolderCreated: "Pääkansio on luotu",
        deleteFolderPermanently: "{{name}} on poistettu pysyvästi",
        deleteUnfinished: "Keskeneräiset lataukset on poistettu",
        login: "Kirjauduttu sisään",
        deleteVersioned: "Kaikki vanhat tiedostoversiot on poistettu",
        emailChangeAttempt: "Sähköpostiosoitetta on yritetty vaihtaa",
        emailChanged: "Sähköpostiosoite on vaihdettu",
        passwordChanged: "Salasana on vaihdettu",
        failedLogin: "Epäonnistunut kirjautumisyritys",
        fileLinkEdited: "Kohteen {{name}} julkista linkkiä on muokattu",
        fileMetadataChanged: "Kohteen {{name}} metatietoja on muutettu",
        fileMoved: "{{name}} on siirretty",
        fileRenamed: "{{oldName}} on nimetty uudelleen: {{newName}}",
        fileShared: "{{name}} on jaettu käyttäjälle {{email}}",
        fileUploaded: "{{name}} on ladattu pilveen",
        fileRestored: "{{name}} on palautettu",
        fileRm: "{{name}} on poistettu",
        fileTrash: "{{name}} on siirretty roskakoriin",
        fileVersioned: "Tiedostosta {{name}} on tallennettu uusi versio",
        folderColorChanged: "Kansion {{name}} väri on vaihdettu",
        folderLinkEdited: "Kansion julkista linkkiä on muokattu",
        folderMetadataChanged: "Kansion {{name}} metatietoja on muutettu",
        folderMoved: "Kansio {{name}} on siirretty",
        folderRenamed: "Kansio {{oldName}} on nimetty uudelleen: {{newName}}",
        folderShared: "Kansio {{name}} on jaettu käyttäjälle {{email}}",
        folderRestored: "Kansio {{name}} on palautettu",
        folderTrash: "Kansio {{name}} on siirretty roskakoriin",
        itemFavorited: "{{name}} on lisätty suosikkeihin",
        itemUnfavorited: "{{name}} on poistettu suosikeista",
        removedSharedInItems: "Käyttäjän {{email}} jakamia kohteita on poistettu",
        removedSharedOutItems: "Kohteiden jakaminen käyttäjälle {{email}} on lopetettu",
        requestAccountDeletion: "Tilin poistamista on pyydetty",
        subFolderCreated: "Kansio {{name}} on luotu",
        trashEmptied: "Roskakori on tyhjennetty",
        versionedFileRestored: "Tiedoston {{name}} versio on palautettu"
      }
    },
    biometric: {
      title: "Turvallisuus",
      lockAppAfter: {
        never: "Ei koskaan",
        immediately: "Heti",
        oneMinute: "1 minuutti",
        fiveMinutes: "5 minuuttia",
        tenMinutes: "10 minuuttia",
        fifteenMinutes: "15 minuuttia",
        thirtyMinutes: "30 minuuttia",
        oneHour: "1 tunti",
        minutes: "{{minutes}} min"
      },
      items: {
        biometricAuth: "Biometrinen todennus",
        lockAppAfter: "Automaattinen lukitus",
        pinOnly: "Vain PIN-koodi"
      },
      prompts: {
        enable: {
          title: "Luo vara-PIN-koodi",
          placeholder: "Vara-PIN-koodi"
        },
        enableConfirm: {
          title: "Vahvista vara-PIN-koodi",
          placeholder: "Vahvista PIN-koodi"
        },
        disable: {
          title: "Poista biometrinen todennus käytöstä",
          message: "Haluatko varmasti poistaa biometrisen todennuksen käytöstä?"
        },
        fileProvider: {
          title: "Tiedostopalvelu on käytössä",
          message:
            "Jos otat biometrisen todennuksen käyttöön, tiedostopalvelu poistetaan käytöstä. Et silloin pääse tiedostoihisi muissa sovelluksissa Orvex-tiedostopalvelun kautta. Haluatko jatkaa?"
        },
        documentsProvider: {
          title: "Asiakirjapalvelu on käytössä",
          message:
            "Jos otat biometrisen todennuksen käyttöön, asiakirjapalvelu poistetaan käytöstä. Et silloin pääse tiedostoihisi muissa sovelluksissa Orvex-asiakirjapalvelun kautta. Haluatko jatkaa?"
        }
      },
      errors: {
        pinTooShort: "Vara-PIN-koodissa on oltava vähintään 4 numeroa.",
        pinTooLong: "Vara-PIN-koodissa saa olla enintään 128 numeroa.",
        pinNotMatching: "Vara-PIN-koodit eivät täsmää.",
        biometricAuthNotAvailable:
          "Biometrinen todennus ei ole käytettävissä tällä laitteella. Ota käyttöön pelkkä PIN-koodi tai käytä laitetta, joka tukee biometristä todennusta."
      }
    },
    security: {
      title: "Turvallisuus",
      items: {
        changePassword: "Vaihda salasana",
        "2fa": "Kaksivaiheinen todennus",
        biometricAuth: "Biometrinen todennus",
        exportMasterKeys: "Vie pääavaimet"
      },
      prompts: {
        changePassword1: {
          title: "Vaihda salasana",
          message:
            "Kun olet vaihtanut salasanasi, sinut kirjataan ulos ja sinun on kirjauduttava uudelleen uudella salasanallasi."
        },
        currentPassword: {
          title: "Nykyinen salasanasi",
          placeholder: "Nykyinen salasana"
        },
        newPassword: {
          title: "Uusi salasanasi",
          placeholder: "Uusi salasana"
        },
        confirmNewPassword: {
          title: "Vahvista uusi salasana",
          placeholder: "Vahvista salasana"
        }
      },
      errors: {
        passwordsDoNotMatch: "Uudet salasanat eivät täsmää.",
        unknownOutcome:
          "Yhteys katkesi, ja salasanasi on ehkä vaihtunut. Jos sinua pyydetään kirjautumaan uudelleen, käytä uutta salasanaa.",
        weak: "Uusi salasanasi on liian heikko. Valitse vahvempi salasana, jossa on vähintään 10 merkkiä sekä isoja ja pieniä kirjaimia, numeroita ja erikoismerkkejä."
      }
    },
    twoFactorAuth: {
      title: "Turvallisuus",
      copyKey: "Kopioi avain",
      copied: "Avain on kopioitu leikepöydälle",
      recoveryKeysMissing:
        "Palautusavaimet eivät saapuneet. Poista kaksivaiheinen todennus käytöstä ja ota se uudelleen käyttöön, niin saat uudet.",
      items: {
        "2fa": "Kaksivaiheinen todennus"
      },
      prompts: {
        enable: {
          title: "Anna koodi",
          placeholder: "Koodi"
        }
      }
    },
    account: {
      title: "Tili",
      items: {
        changeAvatar: "Vaihda profiilikuva",
        emailAddress: "Sähköpostiosoite",
        personalInformation: "Henkilötiedot",
        nickname: "Lempinimi",
        gdpr: "GDPR-tiedot",
        more: "Muut tilin asetukset",
        fileVersioning: "Tiedostojen versiointi",
        fileVersioningInfo: "Ota versiointi käyttöön, niin tiedostojesi aiemmat versiot säilyvät.",
        loginAlerts: "Kirjautumisilmoitukset",
        loginAlertsInfo: "Saat ilmoituksen, kun tilillesi kirjaudutaan.",
        deleteVersionedFiles: "Poista vanhat tiedostoversiot",
        deleteAllFilesAndDirectories: "Poista kaikki tiedostot ja kansiot",
        logout: "Kirjaudu ulos",
        requestAccountDeletion: "Pyydä tilin poistamista",
        requestAccountDeletionInfo: "Pyydä tilisi poistamista. Lähetämme sinulle lisäohjeet sähköpostitse."
      },
      prompts: {
        logout: {
          title: "Kirjaudu ulos",
          revoked:
            "Tällä laitteella ei ole enää pääsyä tilillesi, esimerkiksi koska salasanasi on vaihdettu muualla. Kirjaudu ulos ja sitten uudelleen sisään.",
          unsaved: "Seuraavia ei voitu tallentaa tai lähettää, ja ne menetetään: {{names}}",
          message: "Haluatko varmasti kirjautua ulos? Sinun on kirjauduttava uudelleen, jotta pääset tilillesi."
        },
        deleteAccount: {
          title: "Pyydä tilin poistamista",
          message: "Haluatko varmasti pyytää tilisi poistamista? Saat lisäohjeet sähköpostitse."
        },
        "2fa": {
          title: "Kaksivaiheinen todennus",
          placeholder: "Koodi"
        },
        deleteAllFilesAndDirectories1: {
          title: "Poista kaikki tiedostot ja kansiot",
          message: "Haluatko varmasti poistaa kaikki tiedostot ja kansiot? Tätä toimintoa ei voi perua!"
        },
        deleteAllFilesAndDirectories2: {
          title: "Poista kaikki tiedostot ja kansiot",
          message: "Oletko aivan varma? Tätä toimintoa ei voi perua!"
        },
        deleteVersionedFiles1: {
          title: "Poista vanhat tiedostoversiot",
          message: "Haluatko varmasti poistaa kaikki tiedostojesi vanhat versiot? Tätä toimintoa ei voi perua!"
        },
        deleteVersionedFiles2: {
          title: "Poista vanhat tiedostoversiot",
          message: "Oletko aivan varma? Tätä toimintoa ei voi perua!"
        },
        changeEmail: {
          newEmail: {
            title: "Uusi sähköpostiosoite",
            placeholder: "Uusi sähköpostiosoite"
          },
          confirmEmail: {
            title: "Vahvista uusi sähköpostiosoite",
            placeholder: "Vahvista uusi sähköpostiosoite"
          },
          password: {
            title: "Salasanasi",
            placeholder: "Salasana"
          }
        },
        updateNickname: {
          title: "Vaihda lempinimi",
          placeholder: "Uusi lempinimi"
        },
        more: {
          title: "Avaa verkkosovellus",
          message: "Verkkosovelluksessa on lisää asetuksia. Haluatko avata sen nyt?"
        }
      },
      errors: {
        notAPicture: "Tämä tiedosto ei ole kuva.",
        emailsNotMatching: "Uudet sähköpostiosoitteet eivät täsmää.",
        avatarLimit: "Profiilikuvan koko ylittää 3 MiB:n rajan."
      }
    },
    index: {
      title: "Asetukset",
      back: "Takaisin",
      items: {
        used: "{{max}}:sta käytetty {{used}} ({{percentage}}%)",
        security: "Turvallisuus",
        events: "Tapahtumat",
        cameraUpload: "Kameralataus",
        fileProvider: "Tiedostopalvelu",
        fileProviderInfo:
          "Ota käyttöön iOS:n Tiedostot-integraatio, niin pääset tiedostoihisi myös muista sovelluksista.",
        documentsProvider: "Asiakirjapalvelu",
        documentsProviderInfo:
          "Ota käyttöön Androidin Tiedostot-integraatio, niin pääset tiedostoihisi myös muista sovelluksista.",
        contacts: "Kontaktit",
        advanced: "Lisäasetukset",
        account: "Tili",
        appearance: "Ulkoasu"
      },
      prompts: {
        fileProvider: {
          title: "Biometrinen todennus on käytössä",
          message:
            "Jos otat tiedostopalvelun käyttöön, biometrinen todennus poistetaan käytöstä. Et silloin voi avata sovelluksen lukitusta biometrisesti. Haluatko jatkaa?"
        },
        documentsProvider: {
          title: "Biometrinen todennus on käytössä",
          message:
            "Jos otat asiakirjapalvelun käyttöön, biometrinen todennus poistetaan käytöstä. Et silloin voi avata sovelluksen lukitusta biometrisesti. Haluatko jatkaa?"
        }
      }
    },
    appearance: {
      title: "Ulkoasu",
      items: {
        startOn: "Aloitusnäkymä",
        startOn_home: "Etusivu",
        startOn_drive: "Tiedostot",
        startOn_photos: "Kuvat",
        startOn_chats: "Keskustelut",
        startOn_notes: "Muistiot"
      }
    },
    personal: {
      title: "Henkilötiedot",
      items: {
        firstName: "Etunimi",
        lastName: "Sukunimi",
        city: "Paikkakunta",
        country: "Maa",
        companyName: "Yrityksen nimi",
        vatId: "ALV-tunniste",
        street: "Katu",
        postalCode: "Postinumero",
        streetNumber: "Talon numero"
      },
      prompts: {
        edit: {
          title: "Muokkaa"
        }
      }
    }
  },
  photos: {
    title: "Kuvat",
    list: {
      empty: "Ei vielä kuvia",
      emptySearch: "Haulla ei löytynyt kuvia",
      error: "Kuviasi ei voitu näyttää, yritä myöhemmin uudelleen"
    },
    state: {
      paused: "Keskeytetty",
      synced: "Synkronoitu",
      syncing: "Synkronoidaan",
      syncingProgress: "{{done}}/{{total}} kohdetta synkronoitu"
    },
    menu: {
      settings: "Asetukset"
    },
    header: {
      selected: "Valittu: {{count}}"
    },
    settings: {
      albums: {
        title: "Albumit",
        item: {
          missing: "Puuttuu tai on nimetty uudelleen",
          subTitle: "Kohteita: {{count}}"
        },
        list: {
          empty: "Ei albumeita",
          emptySearch: "Haulla ei löytynyt albumeita",
          error: "Albumejasi ei voitu näyttää, yritä myöhemmin uudelleen"
        }
      },
      index: {
        title: "Asetukset",
        items: {
          enabled: "Käytössä",
          albums: "Albumit",
          albumsInfo: "Valitse kameralataukseen sisällytettävät albumit.",
          cloudDirectory: "Pilvikansio",
          cloudDirectoryNotSet: "Ei valittu",
          videos: "Videot",
          videosInfo: "Sisällytä videot kameralataukseen.",
          cellular: "Mobiilidata",
          cellularInfo: "Salli kameralataus mobiilidatan kautta. Tämä voi kuluttaa paljon dataa.",
          background: "Taustalla",
          backgroundInfo:
            "Salli kameralataus taustalla. Tämä voi kuluttaa paljon akkua. Taustalla ladataan vain kuvia, ei videoita. Ei toimi, jos sovellus on pakotettu sulkeutumaan.",
          lowBattery: "Akku vähissä",
          lowBatteryInfo: "Poista kameralataus käytöstä, kun akku on vähissä.",
          compress: "Pakkaa",
          compressInfo:
            "Pakkaa kuvat tallennustilan säästämiseksi. Tämä voi heikentää kuvien laatua. JPG-pakkaus 80% laadulla.",
          permissionsError: "Käyttöoikeus puuttuu",
          permissionsErrorInfo: "Salli sovellukselle pääsy kuviisi ja videoihisi järjestelmän asetuksissa.",
          onlyDeltasAfterActivation: "Vain uudet",
          onlyDeltasAfterActivationInfo:
            "Kun tämä on käytössä, pilveen ladataan vain kuvat ja videot, jotka on otettu kameralatauksen käyttöönoton jälkeen."
        },
        errors: {
          noPermissions: "Salli sovellukselle pääsy kuviin ja videoihin, jotta näet kuvasi.",
          noAlbumsSelected: "Valitse vähintään yksi albumi, josta kuvia ladataan.",
          invalidCloudDirectory: "Valittu pilvikansio ei kelpaa. Valitse kelvollinen kansio."
        }
      }
    }
  },
  tabBar: {
    home: "Etusivu",
    drive: "Tiedostot",
    photos: "Kuvat",
    notes: "Muistiot",
    chats: "Keskustelut",
    settings: "Asetukset"
  },
  auth: {
    registrationSuccessful: "Rekisteröityminen onnistui! Vahvista tilisi sähköpostiisi lähetetyllä viestillä.",
    prompts: {
      "2fa": {
        title: "Kaksivaiheinen todennus",
        placeholder: "Koodi"
      },
      resendConfirmation: {
        title: "Lähetä vahvistus uudelleen",
        placeholder: "Sähköpostiosoite",
        success: "Vahvistusviesti on lähetetty osoitteeseen {{email}}, jos se on rekisteröity."
      },
      forgotPassword: {
        title: "Unohtunut salasana",
        placeholder: "Sähköpostiosoite",
        success: "Jos sähköpostiosoite on rekisteröity, saat siihen ohjeet salasanasi vaihtamiseen."
      }
    },
    index: {
      signUp: "Luo ilmainen tili",
      login: "Kirjaudu sisään",
      hero: {
        first: "Päästä päähän salattu",
        second: "pilvipalvelu"
      }
    },
    login: {
      title: "Kirjaudu sisään",
      welcome: "Tervetuloa takaisin!",
      loginUsingCreds: "Kirjaudu sähköpostiosoitteellasi ja salasanallasi",
      forgotPassword: "Unohditko salasanasi?",
      login: "Kirjaudu sisään",
      signUp: "Luo ilmainen tili",
      next: "Seuraava",
      submit: "Kirjaudu sisään",
      header: {
        cancel: "Peruuta"
      },
      errors: {
        emptyFields: "Täytä kaikki kentät."
      },
      form: {
        email: {
          label: "Sähköpostiosoite",
          placeholder: "Anna sähköpostiosoitteesi"
        },
        password: {
          label: "Salasana",
          placeholder: "Anna salasanasi"
        }
      }
    },
    register: {
      title: "Luo tili",
      createAccount: "Luo tili",
      resendConfirmationEmail: "Lähetä vahvistusviesti uudelleen",
      next: "Seuraava",
      header: {
        cancel: "Peruuta",
        title: "Luo tili"
      },
      hero: {
        create: "Luo ilmainen tilisi",
        description: "Valitse kirjautumistiedot Orvex-tilillesi."
      },
      form: {
        email: {
          label: "Sähköpostiosoite",
          placeholder: "Anna sähköpostiosoitteesi"
        },
        confirmEmail: {
          label: "Vahvista sähköpostiosoite",
          placeholder: "Vahvista sähköpostiosoitteesi"
        },
        password: {
          label: "Salasana",
          placeholder: "Anna salasanasi"
        },
        confirmPassword: {
          label: "Vahvista salasana",
          placeholder: "Vahvista salasanasi"
        }
      },
      passwordStrength: {
        length: "Pituus",
        uppercase: "Isot kirjaimet",
        lowercase: "Pienet kirjaimet",
        numbers: "Numerot",
        specialCharacters: "Erikoismerkit",
        weak: "Heikko",
        medium: "Kohtalainen",
        strong: "Vahva",
        best: "Erittäin vahva"
      },
      errors: {
        emptyFields: "Täytä kaikki kentät.",
        passwordsDoNotMatch: "Salasanat eivät täsmää.",
        emailAddressesDoNotMatch: "Sähköpostiosoitteet eivät täsmää.",
        weakPassword:
          "Salasanasi on liian heikko. Valitse vahvempi salasana, jossa on vähintään 10 merkkiä sekä isoja ja pieniä kirjaimia, numeroita ja erikoismerkkejä."
      }
    }
  },
  editPublicLink: {
    title: "Julkinen linkki",
    cancel: "Peruuta",
    shareDialogTile: "Julkinen Orvex-linkki",
    unsavedChanges: "Tallentamattomia muutoksia",
    prompts: {
      keepPassword: "Palvelin ei voi lukea linkin salasanaa. Säilytä se kirjoittamalla se uudelleen.",
      editPassword: {
        title: "Muokkaa salasanaa",
        placeholder: "Poista jättämällä tyhjäksi"
      }
    },
    items: {
      enabled: "Käytössä",
      password: "Salasana",
      edit: "Muokkaa",
      expiration: "Voimassaolo",
      expirationNever: "Toistaiseksi",
      expiration1h: "1 tunti",
      expiration6h: "6 tuntia",
      expiration12h: "12 tuntia",
      expiration1d: "1 päivä",
      expiration3d: "3 päivää",
      expiration7d: "7 päivää",
      expiration14d: "14 päivää",
      expiration30d: "30 päivää",
      downloadButton: "Latauspainike",
      shareLink: "Jaa linkki"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "Valitse kontaktit",
      cancel: "Peruuta",
      done: "Valmis",
      selectContact: "Valitse kontakti"
    },
    toolbar: {
      selected: "Valittu: {{countOrName}}"
    },
    list: {
      footer: "Kontakteja: {{count}}",
      empty: "Ei vielä kontakteja",
      emptySearch: "Haulla ei löytynyt kontakteja",
      error: "Kontaktejasi ei voitu näyttää, yritä myöhemmin uudelleen"
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "Valitse kohteet",
      cancel: "Peruuta",
      done: "Valmis",
      selectItem: "Valitse kohde",
      selectFile: "Valitse tiedosto",
      selectDirectory: "Valitse kansio",
      selectFiles: "Valitse tiedostot",
      selectDirectories: "Valitse kansiot",
      drive: "Tiedostot",
      selectRoot: "Valitse pääkansio",
      selectParent: "Valitse {{parent}}"
    },
    toolbar: {
      selected: "Valittu: {{countOrName}}"
    },
    list: {
      footer: "Kohteita: {{count}}",
      empty: "Pilveen ei ole vielä ladattu mitään",
      emptySearch: "Haulla ei löytynyt kohteita",
      error: "Tiedostojasi ei voitu näyttää, yritä myöhemmin uudelleen"
    },
    prompts: {
      createDirectory: {
        title: "Luo kansio",
        placeholder: "Kansion nimi",
        success: "{{name}} on luotu"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "Valittu: {{countOrName}}",
    header: {
      selectPlaylists: "Valitse soittolistat",
      cancel: "Peruuta",
      done: "Valmis",
      selectPlaylist: "Valitse soittolista"
    },
    toolbar: {
      selected: "Valittu: {{countOrName}}"
    },
    list: {
      footer: "Soittolistoja: {{count}}",
      empty: "Ei vielä soittolistoja",
      emptySearch: "Haulla ei löytynyt soittolistoja",
      error: "Soittolistojasi ei voitu näyttää, yritä myöhemmin uudelleen"
    },
    item: {
      subTitle: "Kappaleita: {{count}}, päivitetty: {{date}}"
    },
    prompts: {
      createPlaylist: {
        title: "Luo soittolista",
        placeholder: "Soittolistan nimi"
      }
    }
  },
  shareIntent: {
    header: {
      title: "Tallenna Orvexiin",
      cancel: "Peruuta",
      upload: "Lataa pilveen"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "Kappaleita: {{count}}, päivitetty: {{date}}",
      menu: {
        play: "Toista",
        delete: "Poista",
        addToQueue: "Lisää jonoon",
        cancel: "Peruuta"
      }
    },
    list: {
      footer: "Soittolistoja: {{count}}",
      empty: "Ei vielä soittolistoja",
      emptySearch: "Haulla ei löytynyt soittolistoja",
      error: "Soittolistojasi ei voitu näyttää, yritä myöhemmin uudelleen"
    },
    playlist: {
      item: {
        menu: {
          play: "Toista",
          addToPlaylist: "Lisää soittolistaan",
          addToQueue: "Lisää jonoon",
          removeFromPlaylist: "Poista soittolistasta",
          cancel: "Peruuta"
        }
      },
      list: {
        footer: "Kappaleita: {{count}}",
        empty: "Ei vielä kappaleita",
        emptySearch: "Haulla ei löytynyt kappaleita",
        error: "Kappaleitasi ei voitu näyttää, yritä myöhemmin uudelleen"
      }
    },
    bottom: {
      clearQueue: "Tyhjennä jono",
      position: "Toistokohta",
      shuffle: "Sekoita",
      previous: "Edellinen kappale",
      next: "Seuraava kappale",
      repeatOff: "Kertaus: pois",
      repeatTrack: "Kertaus: kappale",
      repeatQueue: "Kertaus: jono",
      unknownTitle: "Tuntematon kappale",
      unknownArtist: "Tuntematon esittäjä",
      noTrackQueued: "Jonossa ei ole kappaleita"
    },
    prompts: {
      createPlaylist: {
        title: "Luo soittolista",
        placeholder: "Soittolistan nimi"
      },
      deletePlaylist: {
        title: "Poista soittolista",
        message: "Haluatko varmasti poistaa tämän soittolistan? Tätä toimintoa ei voi perua!"
      }
    },
    header: {
      title: "Soittolistat"
    }
  },
  transfers: {
    info: "Siirtoja käynnissä: {{ongoingTransfers}}, {{speed}}, {{remaining}} jäljellä",
    infoNoTime: "Siirtoja käynnissä: {{ongoingTransfers}}, {{speed}}",
    noOngoingTransfers: "Ei siirtoja käynnissä",
    notUploaded: "{{missing}}/{{total}} tiedostoa jäi lataamatta pilveen. {{reason}}",
    interrupted: "Sovellus suljettiin latauksen aikana.",
    header: {
      title: "Siirrot",
      back: "Takaisin"
    },
    list: {
      empty: "Ei vielä siirtoja",
      emptySearch: "Haulla ei löytynyt siirtoja",
      error: "Siirtojasi ei voitu näyttää, yritä myöhemmin uudelleen"
    },
    transfer: {
      resume: "Jatka",
      pause: "Keskeytä",
      cancel: "Peruuta",
      cancelAll: "Peruuta kaikki",
      stop: "Lopeta",
      stopAll: "Lopeta kaikki"
    }
  },
  textEditor: {
    unsavedChanges: "Tallentamattomia muutoksia",
    savedBeside: "Tiedostoa on sillä välin muutettu tai se on poistettu. Tekstisi on tallennettu nimellä {{name}}.",
    readOnly: "Vain luku",
    savedSuccess: "Muutokset on tallennettu",
    saved: "Tallennettu",
    header: {
      back: "Takaisin"
    }
  },
  contacts: {
    menu: {
      remove: "Poista",
      block: "Estä",
      unblock: "Poista esto",
      cancel: "Peruuta",
      accept: "Hyväksy",
      decline: "Hylkää"
    }
  },
  biometric: {
    appLockedFor: "Sovellus on lukittu vielä {{seconds}} s",
    authenticateUsingPin: "Avaa lukitus PIN-koodilla",
    authenticateUsingBiometrics: "Avaa lukitus biometrisesti",
    prompts: {
      pin: {
        title: "Anna PIN-koodisi",
        placeholder: "PIN-koodi"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "Liian monta virheellistä yritystä. Yritä myöhemmin uudelleen.",
      incorrectPin: "Väärä PIN-koodi. Yritä uudelleen."
    }
  },
  offlineListHeader: {
    title: "Offline-tila"
  },
  formatBytes: {
    b: "tavua",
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
 * The satisfies check on the object has already run by this point: leaving out a key that
 * Catalogue requires, or adding one it does not allow, is a compile error at the literal, not a
 * blank label found at run time. Unlike a type annotation, satisfies leaves the constant with its
 * own inferred type, and that is what importers receive. A key therefore has to be added, renamed
 * or removed in step with Catalogue. Being a default export, the object can be imported under
 * whatever name the importing module picks, and every importer shares the same instance, so it
 * should be treated as read-only.
 */
export default fi
