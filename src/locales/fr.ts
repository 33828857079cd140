/*
 * Supplies the French user-interface texts as one nested object of plain strings, grouped by
 * screen or feature and then by role, such as headers, menus, prompts and errors. It runs no logic
 * of its own: a consumer walks a key path such as drive.list.footer, gets a string, and has to
 * fill in the double-brace placeholders itself. The key structure is checked at compile time
 * against the Catalogue type from the en module. That import is type-only, so it is erased from
 * the emitted JavaScript and loading the French texts does not load the en module through it.
 */
import type { Catalogue } from "./en"

/**
 * Keys and placeholder names are identifiers, so translate the values and leave both unchanged.
 * With missing 2 and total 5, errors.filesNotDownloaded should read "2 fichiers sur 5 n'ont pas pu
 * être téléchargés :"; a placeholder may move within its sentence, but renaming it breaks the
 * match with the value supplied for it. Pairs such as share_one and share_other hold singular and
 * plural wording, and there only the plural text carries {{count}}. Keys like "2fa" need their
 * quotes because an identifier cannot start with a digit. The closing satisfies check rejects keys
 * Catalogue does not allow and reports required ones left out, while fr keeps its own inferred
 * type.
 */
const fr = {
  copiedToClipboard: "Copié dans le presse-papiers",
  loading: "Chargement",
  localAuthentication: {
    cancelLabel: "Annuler",
    promptMessage: "Authentifiez-vous pour continuer"
  },
  errors: {
    title: "Erreur",
    cannotOpenURL: "Impossible d'ouvrir l'URL.",
    passwordProtected: "Ce document est protégé par un mot de passe.",
    screenFailed: "Cet écran n'a pas pu être affiché.",
    tryAgain: "Réessayer",
    youAreOffline: "Vous êtes actuellement hors ligne. Veuillez vérifier votre connexion Internet.",
    notEnoughDiskSpace: "L'espace de stockage disponible sur l'appareil est insuffisant.",
    filesNotDownloaded: "{{missing}} fichiers sur {{total}} n'ont pas pu être téléchargés :",
    sharingNotAvailable: "Le partage n'est pas disponible sur cet appareil.",
    nameTaken: "Un élément portant ce nom existe déjà.",
    invalidName: "Ce nom n'est pas autorisé.",
    tooLarge: "Le contenu est trop volumineux.",
    wrongCredentials: "Adresse e-mail ou mot de passe incorrect.",
    wrongPassword: "Mot de passe incorrect.",
    wrongCode: "Code incorrect.",
    emailNotConfirmed: "Veuillez d'abord confirmer votre adresse e-mail.",
    emailTaken: "Cette adresse e-mail est déjà enregistrée.",
    userNotFound: "Aucun utilisateur ne possède cette adresse e-mail.",
    openInAnotherTab: "Orvex est ouvert dans un autre onglet. Fermez cet autre onglet pour continuer ici.",
    cannotStart: "Orvex ne peut pas démarrer dans ce navigateur.",
    fileChanged: "Ce fichier a été modifié ou supprimé entre-temps. Rouvrez-le depuis son dossier.",
    itemNoLongerExists: "Cet élément n'existe plus.",
    publicLinkNoLongerExists: "Ce lien public n'existe plus.",
    playlistNoLongerExists: "Cette playlist n'existe plus.",
    trackCannotBePlayed: "Impossible de lire ce morceau."
  },
  alertPrompt: {
    defaults: {
      title: "Titre",
      okText: "OK",
      cancelText: "Annuler"
    },
    leaveWithoutSaving: "Voulez-vous quitter sans enregistrer vos modifications ?",
    exportMasterKeys: {
      title: "Exporter les clés maîtresses",
      message:
        "Vous n'avez pas encore exporté vos clés maîtresses. Il est fortement recommandé de les exporter maintenant et de les conserver en lieu sûr.",
      okText: "Exporter",
      cancelText: "Plus tard"
    },
    storageUsageOverLimit: {
      title: "Limite de stockage dépassée",
      message:
        "Vous avez dépassé votre limite de stockage. Veuillez libérer de l'espace ou passer à un forfait supérieur pour éviter toute suppression de données non souhaitée.",
      okText: "Changer de forfait",
      cancelText: "Plus tard"
    },
    exportMasterKeys2: {
      title: "Exporter les clés maîtresses",
      message:
        "Il est fortement recommandé d'exporter vos clés maîtresses et de les conserver en lieu sûr. Sans vos clés maîtresses, vous ne pourrez plus accéder à vos données si vous oubliez votre mot de passe.",
      okText: "Exporter",
      cancelText: "Annuler"
    }
  },
  inputPrompt: {
    defaults: {
      title: "Titre",
      okText: "OK",
      cancelText: "Annuler"
    }
  },
  drive: {
    itemSharedWith: "{{name}} partagé avec {{email}}",
    itemShared: "{{name}} partagé",
    header: {
      title: {
        drive: "Disque",
        selected: "{{count}} sélectionné(s)",
        recents: "Récents",
        favorites: "Favoris",
        sharedIn: "Partagé avec vous",
        sharedOut: "Partagé par vous",
        offline: "Fichiers hors ligne",
        links: "Liens publics",
        trash: "Corbeille"
      },
      rightView: {
        selectAll: "Tout sélectionner",
        deselectAll: "Tout désélectionner",
        actionSheet: {
          cancel: "Annuler",
          noMediaPermissions: "Vous devez autoriser l'accès aux médias pour téléverser des photos et des vidéos.",
          itemsUploaded: "{{count}} éléments téléversés",
          directoryNamePlaceholder: "Nom du dossier",
          textFileNamePlaceholder: "Nom du fichier texte",
          upload: {
            files: "Uploader des fichiers",
            directory: "Téléverser un dossier",
            media: "Téléverser des médias",
            uploaded: "{{name}} téléversé",
            emptyDirectory: "Le dossier sélectionné est vide."
          },
          create: {
            textFile: "Créer un fichier texte",
            directory: "Créer un dossier",
            photo: "Prendre une photo",
            alreadyExists: "{{name}} existe déjà",
            created: "{{name}} créé"
          }
        },
        dropdown: {
          transfers: "Transferts",
          listMode: "Afficher en Liste",
          gridMode: "Afficher en grille",
          bulkActions: "Actions groupées",
          sortBy: {
            sortBy: "Trier par",
            ascending: "Croissant",
            descending: "Décroissant",
            name: {
              title: "Nom",
              ascendingTitle: "De A à Z",
              descendingTitle: "De Z à A"
            },
            uploadDate: {
              title: "Date de téléversement",
              ascendingTitle: "Plus ancien d'abord",
              descendingTitle: "Plus récent d'abord"
            },
            lastModified: {
              title: "Dernière modification",
              ascendingTitle: "Plus ancien d'abord",
              descendingTitle: "Plus récent d'abord"
            },
            type: {
              title: "Type",
              ascendingTitle: "Croissant",
              descendingTitle: "Décroissant"
            },
            size: {
              title: "Taille",
              ascendingTitle: "Plus petit d'abord",
              descendingTitle: "Plus grand d'abord"
            }
          }
        }
      }
    },
    list: {
      footer: "{{count}} éléments",
      empty: "Aucun élément trouvé",
      emptySearch: "Aucun élément trouvé pour cette recherche",
      error: "Une erreur s'est produite lors du chargement de votre disque, veuillez réessayer plus tard",
      item: {
        menu: {
          select: "Sélectionner",
          deselect: "Désélectionner",
          download: "Télécharger",
          publicLink: "Lien public",
          share: "Partager",
          export: "Exporter",
          favorite: "Favori",
          unfavorite: "Retirer des favoris",
          favorited: "Favori",
          selectAll: "Tout sélectionner",
          deselectAll: "Tout désélectionner",
          info: "Info",
          rename: "Renommer",
          move: "Déplacer",
          copyId: "Copier l'ID",
          delete: "Supprimer",
          trash: "Corbeille",
          restore: "Restaurer",
          preview: "Aperçu",
          deletePermanently: "Supprimer définitivement",
          open: "Ouvrir",
          color: "Couleur",
          copyPath: "Copier le chemin",
          makeAvailableOffline: "Rendre disponible hors ligne",
          removeOffline: "Retirer le fichier hors ligne",
          downloadFolder: "Télécharger le dossier",
          saveToGallery: "Enregistrer dans la galerie",
          copy: "Copier",
          id: "ID",
          path: "Chemin",
          location: "Emplacement",
          versionHistory: "Historique des versions",
          properties: "Propriétés",
          clipboard: "Presse-papiers",
          withUser: "Avec un utilisateur",
          removeSharedIn: "Retirer",
          removeSharedOut: "Arrêter le partage",
          disablePublicLink: "Désactiver le lien",
          availableOffline: "Disponible hors ligne",
          share_one: "Partager l'élément",
          share_other: "Partager {{count}} éléments",
          favorite_one: "Élément favori",
          favorite_other: "Préféré {{count}} éléments",
          move_one: "Déplacer l'élément",
          move_other: "Déplacer {{count}} éléments",
          trash_one: "Corbeille Élement",
          trash_other: "Corbeille {{count}} éléments"
        }
      }
    },
    search: {
      list: {
        footer: "{{count}} éléments",
        empty: "Aucun élément trouvé",
        emptySearch: "Aucun élément trouvé pour cette recherche",
        error: "Une erreur s'est produite lors du chargement des résultats de recherche, veuillez réessayer plus tard"
      }
    },
    prompts: {
      renameItem: {
        title: "Renommer",
        placeholder: "Nouveau nom"
      },
      trashItem: {
        title: "Mettre à la corbeille",
        message: "Êtes-vous sûr de vouloir mettre cet élément à la corbeille ? Vous pourrez le restaurer plus tard."
      },
      removeSharedInItem: {
        title: "Retirer",
        message:
          "Êtes-vous sûr de vouloir retirer cet élément partagé avec vous ? Vous ne pourrez plus le voir ni y accéder."
      },
      removeSharedOutItem: {
        title: "Arrêter le partage",
        message: "Êtes-vous sûr de vouloir arrêter de partager cet élément ? L'utilisateur ne pourra plus y accéder."
      },
      deletePermanently: {
        title: "Supprimer définitivement",
        message: "Êtes-vous sûr de vouloir supprimer définitivement cet élément ? Cette action est irréversible !"
      },
      trashItems: {
        title: "Mettre à la corbeille",
        message:
          "Êtes-vous sûr de vouloir mettre {{count}} éléments à la corbeille ? Vous pourrez les restaurer plus tard."
      },
      deleteItemsPermanently: {
        title: "Supprimer définitivement",
        message:
          "Êtes-vous sûr de vouloir supprimer définitivement {{count}} éléments ? Cette action est irréversible !"
      },
      removeSharedInItems: {
        title: "Retirer",
        message:
          "Êtes-vous sûr de vouloir retirer {{count}} éléments partagés avec vous ? Vous ne pourrez plus les voir ni y accéder."
      },
      removeSharedOutItems: {
        title: "Arrêter le partage",
        message:
          "Êtes-vous sûr de vouloir arrêter de partager {{count}} éléments ? Les utilisateurs ne pourront plus y accéder."
      },
      disablePublicLink: {
        title: "Désactiver le lien public",
        message: "Êtes-vous sûr de vouloir désactiver ce lien public ? Son adresse ne fonctionnera plus jamais."
      },
      disablePublicLinks: {
        title: "Désactiver les liens publics",
        message:
          "Êtes-vous sûr de vouloir désactiver les liens publics de {{count}} éléments ? Les liens ne seront plus accessibles."
      },
      removeOfflineFiles: {
        title: "Retirer les fichiers hors ligne",
        message:
          "Êtes-vous sûr de vouloir retirer {{count}} fichiers hors ligne ? Ils ne seront plus disponibles hors ligne."
      }
    }
  },
  gallery: {
    noPreviewAvailable: "Aucun aperçu disponible"
  },
  nwui: {
    search: {
      placeholder: "Rechercher...",
      cancel: "Annuler"
    }
  },
  sheets: {
    itemInfo: {
      name: "Nom",
      size: "Taille",
      type: "Type",
      location: "Emplacement",
      modified: "Modifié",
      uploaded: "Téléversé",
      directories: "Dossiers",
      files: "Fichiers",
      notAvailable: "N/A",
      creation: "Créé",
      directory: "Dossier"
    },
    colorPicker: {
      select: "Sélectionner",
      cancel: "Annuler"
    }
  },
  fileVersionHistory: {
    header: {
      title: "Historique des versions"
    },
    list: {
      empty: "Aucune version pour le moment",
      emptySearch: "Aucune version trouvée pour cette recherche",
      error: "Une erreur s'est produite lors du chargement des versions du fichier, veuillez réessayer plus tard",
      item: {
        current: "Actuelle",
        delete: "Supprimer",
        restore: "Restaurer"
      }
    },
    alerts: {
      delete: {
        title: "Supprimer la version",
        message: "Êtes-vous sûr de vouloir supprimer cette version ? Cette action est irréversible !",
        confirm: "Supprimer",
        cancel: "Annuler"
      },
      restore: {
        title: "Restaurer la version",
        message: "Êtes-vous sûr de vouloir restaurer cette version ? Elle remplacera le fichier actuel.",
        confirm: "Restaurer",
        cancel: "Annuler"
      }
    }
  },
  home: {
    title: "Accueil",
    container: {
      recents: {
        title: "Récents"
      },
      favorites: {
        title: "Favoris"
      },
      sharedIn: {
        title: "Partagé avec vous"
      },
      sharedOut: {
        title: "Partagé avec d'autres"
      },
      offline: {
        title: "Disponible hors ligne"
      },
      links: {
        title: "Liens publics"
      },
      trash: {
        title: "Corbeille"
      }
    },
    listEmpty: {
      recents: "Aucun élément récent",
      favorites: "Aucun favori pour le moment",
      sharedIn: "Aucun élément partagé pour le moment",
      sharedOut: "Aucun élément partagé pour le moment",
      offline: "Aucun élément hors ligne pour le moment",
      links: "Aucun lien public pour le moment",
      trash: "La corbeille est vide"
    }
  },
  chats: {
    chat: "Discussion",
    chats: "Discussions",
    typing: "{{users}} en train d'écrire...",
    messages: {
      goToNewest: "Aller au message le plus récent",
      notSent: "Non envoyé",
      new: "Nouveau",
      everyone: "Tout le monde",
      unknown: "Inconnu",
      edited: "(modifié)",
      encryptedTitle: "Discussion chiffrée de bout en bout",
      encryptedText:
        "Orvex protège par défaut chaque discussion par un chiffrement de bout en bout à connaissance nulle.",
      undecryptable: "Impossible de déchiffrer le message.",
      menu: {
        copyText: "Copier le texte",
        copyId: "Copier l'ID",
        reply: "Répondre",
        edit: "Modifier",
        delete: "Supprimer",
        disableEmbeds: "Désactiver le contenu intégré",
        cancel: "Annuler"
      },
      time: {
        now: "À l'instant",
        todayAt: "Aujourd'hui à {{date}}",
        yesterdayAt: "Hier à {{date}}",
        secondAgo: "Il y a {{seconds}} seconde",
        secondsAgo: "Il y a {{seconds}} secondes",
        minuteAgo: "Il y a {{minutes}} minute",
        minutesAgo: "Il y a {{minutes}} minutes",
        hourAgo: "Il y a {{hours}} heure",
        hoursAgo: "Il y a {{hours}} heures"
      }
    },
    menu: {
      leave: "Quitter",
      delete: "Supprimer",
      rename: "Renommer",
      mute: "Silencieux",
      unmute: "Réactiver le son",
      archive: "Archiver",
      unarchive: "Désarchiver",
      pin: "Épingler",
      unpin: "Désépingler",
      favorite: "Favori",
      unfavorite: "Retirer des favoris",
      markAsRead: "Marquer comme lu",
      participants: "Participants",
      muted: "Silencieux"
    },
    prompts: {
      deleteMessage: {
        title: "Supprimer le message",
        message: "Êtes-vous sûr de vouloir supprimer ce message ? Cette action est irréversible !"
      },
      disableEmbeds: {
        title: "Désactiver le contenu intégré",
        message: "Êtes-vous sûr de vouloir désactiver le contenu intégré de ce message ? Il n'y apparaîtra plus."
      },
      leaveChat: {
        title: "Quitter la discussion",
        message:
          "Êtes-vous sûr de vouloir quitter cette discussion ? Vous ne pourrez plus y voir ni y envoyer de messages."
      },
      deleteChat: {
        title: "Supprimer le chat",
        message:
          "Êtes-vous sûr de vouloir supprimer cette discussion ? Elle sera retirée de votre liste et vous ne pourrez plus y voir ni y envoyer de messages."
      },
      leaveChats: {
        title: "Quitter les discussions",
        message:
          "Êtes-vous sûr de vouloir quitter {{count}} discussions ? Vous ne pourrez plus y voir ni y envoyer de messages."
      },
      deleteChats: {
        title: "Supprimer les chats",
        message:
          "Êtes-vous sûr de vouloir supprimer {{count}} discussions ? Elles seront retirées de votre liste et vous ne pourrez plus y voir ni y envoyer de messages."
      },
      noLongerMember: "Vous n'êtes plus membre de cette discussion. Ce texte n'a pas été envoyé :",
      renameChat: {
        title: "Renommer la discussion",
        placeholder: "Nouveau nom"
      }
    },
    participants: {
      participants: "Participants",
      participant: "Participant",
      menu: {
        remove: "Retirer"
      },
      prompts: {
        remove: {
          title: "Retirer le participant",
          message:
            "Êtes-vous sûr de vouloir retirer ce participant ? Il ne pourra plus voir ni envoyer de messages dans cette discussion.",
          success: "{{name}} retiré"
        }
      }
    },
    list: {
      empty: "Aucune discussion trouvée",
      emptySearch: "Aucun chat trouvé pour cette recherche",
      error: "Une erreur s'est produite lors du chargement de vos discussions, veuillez réessayer plus tard"
    },
    input: {
      placeholder: "Écrivez un message",
      send: "Envoyer",
      suggestions: {
        emojis: {
          matching: "Emojis correspondant à {{query}}"
        },
        mention: {
          matching: "Utilisateurs correspondant à {{query}}"
        },
        replyTo: {
          replyingTo: "Réponse à {{name}}"
        }
      },
      attachment: {
        continues: "Cela prend plus de temps. Les fichiers seront ajoutés au message dès qu'ils seront prêts.",
        options: {
          addMedia: "Ajouter des médias",
          addPhotos: "Ajouter des photos",
          addFiles: "Ajouter des fichiers",
          addDriveItems: "Ajouter des éléments du cloud",
          cancel: "Annuler"
        }
      }
    },
    header: {
      newMessages: "{{count}} nouveaux messages",
      search: "Rechercher des discussions...",
      title: "Discussions"
    },
    item: {
      draft: "Brouillon",
      you: "Vous",
      noMessages: "Aucun message pour le moment"
    }
  },
  notes: {
    title: "Notes",
    list: {
      footer: "{{count}} éléments",
      unsaved: "Pas encore enregistré",
      keptAsNew: "{{name}} n'est plus disponible. Votre texte a été enregistré dans une nouvelle note.",
      empty: "Aucune note pour le moment",
      emptySearch: "Aucune note trouvée pour cette recherche",
      error: "Une erreur s'est produite lors du chargement de vos notes, veuillez réessayer plus tard"
    },
    menu: {
      history: "Historique",
      participants: "Participants",
      type: "Type",
      pin: "Épingler",
      unpin: "Désépingler",
      favorite: "Favori",
      unfavorite: "Retirer des favoris",
      tags: "Tags",
      duplicate: "Dupliquer",
      export: "Exporter",
      clipboard: "Presse-papiers",
      copyId: "Copier l'ID",
      archive: "Archiver",
      trash: "Corbeille",
      restore: "Restaurer",
      delete: "Supprimer",
      pinned: "Épinglée",
      favorited: "Favori",
      leave: "Quitter",
      preview: "Aperçu",
      rename: "Renommer",
      select: "Sélectionner",
      deselect: "Désélectionner",
      types: {
        text: "Texte",
        checklist: "Liste de tâches",
        rich: "Texte enrichi",
        md: "Markdown",
        code: "Code"
      }
    },
    participants: {
      title: "Participants",
      menu: {
        remove: "Retirer",
        permissionsWrite: "Droits d'écriture"
      },
      list: {
        footer: "{{count}} participants",
        empty: "Aucun participant pour le moment",
        emptySearch: "Aucun participant trouvé pour cette recherche",
        error: "Une erreur s'est produite lors du chargement des participants, veuillez réessayer plus tard"
      }
    },
    tags: {
      names: {
        all: "Toutes",
        favorited: "Favoris",
        archived: "Archivées",
        pinned: "Épinglées",
        shared: "Partagées",
        trash: "Corbeille"
      },
      menu: {
        rename: "Renommer",
        delete: "Supprimer",
        favorited: "Favori"
      }
    },
    history: {
      title: "Historique",
      noPreview: "Aucun aperçu disponible",
      restore: "Restaurer",
      list: {
        footer: "{{count}} éléments",
        empty: "Aucun historique disponible",
        emptySearch: "Aucune entrée trouvée pour cette recherche",
        error: "Une erreur s'est produite lors du chargement de l'historique, veuillez réessayer plus tard"
      },
      prompts: {
        restore: {
          title: "Restaurer la note",
          message: "Êtes-vous sûr de vouloir restaurer cette version de la note ? Elle remplacera la note actuelle."
        }
      }
    },
    prompts: {
      createNote: {
        title: "Créer une note",
        placeholder: "Titre de la note"
      },
      trashNote: {
        title: "Mettre à la corbeille",
        message: "Êtes-vous sûr de vouloir mettre cette note à la corbeille ? Vous pourrez la restaurer plus tard."
      },
      trashNotes: {
        title: "Mettre à la corbeille",
        message:
          "Êtes-vous sûr de vouloir mettre {{count}} notes à la corbeille ? Vous pourrez les restaurer plus tard."
      },
      renameNote: {
        title: "Renommer la note",
        placeholder: "Nouveau nom"
      },
      deleteNote: {
        title: "Supprimer la note",
        message: "Êtes-vous sûr de vouloir supprimer définitivement cette note ? Cette action est irréversible !"
      },
      deleteNotes: {
        title: "Supprimer les notes",
        message: "Êtes-vous sûr de vouloir supprimer définitivement {{count}} notes ? Cette action est irréversible !"
      },
      leaveNote: {
        title: "Quitter la note",
        message: "Êtes-vous sûr de vouloir quitter cette note ? Vous ne pourrez plus la voir ni la modifier."
      },
      leaveNotes: {
        title: "Quitter les notes",
        message: "Êtes-vous sûr de vouloir quitter {{count}} notes ? Vous ne pourrez plus les voir ni les modifier."
      },
      removeParticipant: {
        title: "Retirer le participant",
        message: "Êtes-vous sûr de vouloir retirer ce participant ? Il ne pourra plus voir ni modifier cette note."
      },
      removeParticipants: {
        title: "Retirer les participants",
        message:
          "Êtes-vous sûr de vouloir retirer {{count}} participants ? Ils ne pourront plus voir ni modifier ces notes."
      },
      createTag: {
        title: "Créer un tag",
        placeholder: "Nom du tag"
      },
      deleteTag: {
        title: "Supprimer le tag",
        message: "Êtes-vous sûr de vouloir supprimer ce tag ? Cette action est irréversible !"
      },
      deleteTags: {
        title: "Supprimer les tags",
        message: "Êtes-vous sûr de vouloir supprimer {{count}} tags ? Cette action est irréversible !"
      },
      renameTag: {
        title: "Renommer le tag",
        placeholder: "Nouveau nom du tag"
      }
    },
    header: {
      title: "Notes",
      selected: "{{count}} sélectionné(s)",
      menu: {
        settings: "Paramètres"
      },
      dropdown: {
        types: {
          markdown: "Markdown",
          checklist: "Liste de tâches",
          text: "Texte",
          rich: "Texte enrichi",
          code: "Code"
        },
        items: {
          selectAll: "Tout sélectionner",
          deselectAll: "Tout désélectionner"
        }
      }
    },
    content: {
      tools: {
        bold: "Gras",
        italic: "Italique",
        underline: "Souligné",
        strike: "Barré",
        heading: "Titre",
        bulletList: "Liste à puces",
        orderedList: "Liste numérotée",
        quote: "Citation",
        code: "Code",
        link: "Lien",
        undo: "Annuler",
        redo: "Rétablir"
      },
      placeholders: {
        text: "Écrivez votre texte ici...",
        code: "Écrivez votre code ici..."
      }
    }
  },
  listEmpty: {
    error: "Une erreur s'est produite, veuillez réessayer plus tard",
    empty: "Aucun résultat",
    emptySearch: "Aucun résultat pour cette recherche"
  },
  settings: {
    advanced: {
      title: "Avancé",
      prompts: {
        clearCache: {
          title: "Vider le cache",
          message:
            "Vider le cache supprime les fichiers temporaires. Cela peut interrompre les téléversements ou les téléchargements en cours. Êtes-vous sûr de vouloir continuer?"
        },
        clearThumbnails: {
          title: "Effacer les miniatures",
          message:
            "Si vous effacez les miniatures, l'application devra télécharger à nouveau chaque miniature visible. Êtes-vous sûr de vouloir continuer ?"
        },
        clearTrackPlayer: {
          title: "Vider le cache audio",
          message:
            "Vider le cache du lecteur audio supprime les morceaux et les images en cache. Cela peut allonger les temps de chargement. Êtes-vous sûr de vouloir continuer ?"
        },
        clearOfflineFiles: {
          title: "Retirer les fichiers hors ligne",
          message:
            "Tous les fichiers disponibles hors ligne seront retirés de cet appareil. Êtes-vous sûr de vouloir continuer ?"
        }
      },
      items: {
        clearCache: "Vider le cache",
        clearThumbnails: "Effacer les miniatures",
        clearTrackPlayer: "Vider le cache audio",
        clearOfflineFiles: "Retirer les fichiers hors ligne",
        fileProviderCache: "Cache FileProvider",
        documentsProviderCache: "Cache DocumentsProvider",
        documentsProviderCacheInfo:
          "Le cache Documents Provider accélère l'accès aux fichiers lorsque vous utilisez Orvex dans d'autres applications.",
        fileProviderCacheInfo:
          "Le cache FileProvider accélère l'accès aux fichiers lorsque vous utilisez Orvex dans d'autres applications."
      }
    },
    contacts: {
      title: "Contacts",
      tabs: {
        all: "Tous",
        online: "En ligne",
        offline: "Hors ligne",
        blocked: "Bloqués",
        requests: "Demandes",
        pending: "Envoyées"
      },
      listEmpty: {
        all: {
          error: "Une erreur s'est produite lors du chargement de vos contacts, veuillez réessayer plus tard",
          empty: "Aucun contact trouvé",
          emptySearch: "Aucun contact trouvé pour cette recherche"
        },
        online: {
          error: "Une erreur s'est produite lors du chargement de vos contacts, veuillez réessayer plus tard",
          empty: "Aucun contact en ligne trouvé",
          emptySearch: "Aucun contact en ligne trouvé pour cette recherche"
        },
        offline: {
          error: "Une erreur s'est produite lors du chargement de vos contacts, veuillez réessayer plus tard",
          empty: "Aucun contact hors ligne trouvé",
          emptySearch: "Aucun contact hors ligne trouvé pour cette recherche"
        },
        blocked: {
          error: "Une erreur s'est produite lors du chargement de vos contacts, veuillez réessayer plus tard",
          empty: "Aucun contact bloqué trouvé",
          emptySearch: "Aucun contact bloqué trouvé pour cette recherche"
        },
        requests: {
          error:
            "Une erreur s'est produite lors du chargement de vos demandes de contact, veuillez réessayer plus tard",
          empty: "Aucune demande de contact trouvée",
          emptySearch: "Aucune demande de contact trouvée pour cette recherche"
        },
        pending: {
          error:
            "Une erreur s'est produite lors du chargement de vos demandes de contact, veuillez réessayer plus tard",
          empty: "Aucune demande de contact trouvée",
          emptySearch: "Aucune demande de contact trouvée pour cette recherche"
        }
      },
      prompts: {
        removeContact: {
          title: "Supprimer le contact",
          message: "Êtes-vous sûr de vouloir supprimer ce contact?",
          success: "{{email}} supprimé"
        },
        removeContacts: {
          title: "Supprimer les contacts",
          message: "Êtes-vous sûr de vouloir supprimer {{count}} contacts?",
          success: "{{count}} contacts supprimés"
        },
        blockContact: {
          title: "Bloquer le contact",
          message: "Êtes-vous sûr de vouloir bloquer ce contact?",
          success: "{{email}} bloqué"
        },
        blockContacts: {
          title: "Bloquer les contacts",
          message: "Êtes-vous sûr de vouloir bloquer {{count}} contacts?",
          success: "{{count}} contacts bloqués"
        },
        unblockContact: {
          title: "Débloquer le contact",
          message: "Êtes-vous sûr de vouloir débloquer ce contact?",
          success: "{{email}} débloqué"
        },
        unblockContacts: {
          title: "Débloquer les contacts",
          message: "Êtes-vous sûr de vouloir débloquer {{count}} contacts?",
          success: "{{count}} contacts débloqués"
        },
        sendRequest: {
          title: "Envoyer une demande de contact",
          placeholder: "Adresse e-mail Orvex",
          success: "Demande de contact envoyée à {{email}}"
        }
      }
    },
    events: {
      title: "Événements",
      event: "Événement",
      events: "Événements",
      listEmpty: {
        error: "Une erreur s'est produite lors du chargement de vos événements, veuillez réessayer plus tard",
        empty: "Aucun événement trouvé",
        emptySearch: "Aucun événement trouvé pour cette recherche"
      },
      eventInfo: {
        "2faDisabled": "2FA désactivée",
        "2faEnabled": "2FA activée",
        deleteFilePermanently: "{{name}} supprimé définitivement",
        deleteAll: "Tous les dossiers et fichiers supprimés définitivement",
        codeRedeemed: 'Code "{{code}}" utilisé',
        baseFolderCreated: "Dossier de base créé",
        deleteFolderPermanently: "{{name}} supprimé définitivement",
        deleteUnfinished: "Téléversements inachevés supprimés",
        login: "Connexion réussie",
        deleteVersioned: "Toutes les anciennes versions des fichiers supprimées",
        emailChangeAttempt: "Tentative de changement d'email",
        emailChanged: "Adresse e-mail modifiée",
        passwordChanged: "Mot de passe modifié",
        failedLogin: "Tentative de connexion échouée",
        fileLinkEdited: "Lien public du fichier {{name}} modifié",
        fileMetadataChanged: "Métadonnées du fichier {{name}} modifiées",
        fileMoved: "{{name}} déplacé",
        fileRenamed: "{{oldName}} renommé en {{newName}}",
        fileShared: "{{name}} partagé avec {{email}}",
        fileUploaded: "{{name}} téléversé",
        fileRestored: "{{name}} restauré",
        fileRm: "{{name}} supprimé",
        fileTrash: "{{name}} mis à la corbeille",
        fileVersioned: "Nouvelle version du fichier {{name}} créée",
        folderColorChanged: "Couleur du dossier {{name}} modifiée",
        folderLinkEdited: "Lien public du dossier modifié",
        folderMetadataChanged: "Métadonnées du dossier {{name}} modifiées",
        folderMoved: "Dossier {{name}} déplacé",
        folderRenamed: "Dossier {{oldName}} renommé en {{newName}}",
        folderShared: "Dossier {{name}} partagé avec {{email}}",
        folderRestored: "Dossier {{name}} restauré",
        folderTrash: "Dossier {{name}} mis à la corbeille",
        itemFavorited: "{{name}} ajouté aux favoris",
        itemUnfavorited: "{{name}} retiré des favoris",
        removedSharedInItems: "Éléments partagés par {{email}} retirés",
        removedSharedOutItems: "Éléments partagés avec {{email}} retirés",
        requestAccountDeletion: "Suppression du compte demandée",
        subFolderCreated: "Dossier {{name}} créé",
        trashEmptied: "Corbeille vidée",
        versionedFileRestored: "Version du fichier {{name}} restaurée"
      }
    },
    biometric: {
      title: "Sécurité",
      lockAppAfter: {
        never: "Jamais",
        immediately: "Immédiatement",
        oneMinute: "1 minute",
        fiveMinutes: "5 minutes",
        tenMinutes: "10 minutes",
        fifteenMinutes: "15 minutes",
        thirtyMinutes: "30 minutes",
        oneHour: "1 heure",
        minutes: "{{minutes}} minutes"
      },
      items: {
        biometricAuth: "Authentification biométrique",
        lockAppAfter: "Verrouiller après",
        pinOnly: "Code PIN uniquement"
      },
      prompts: {
        enable: {
          title: "Définir un code PIN de secours",
          placeholder: "Code PIN de secours"
        },
        enableConfirm: {
          title: "Confirmer le code PIN de secours",
          placeholder: "Confirmez le code PIN"
        },
        disable: {
          title: "Désactiver l'authentification biométrique",
          message: "Êtes-vous sûr de vouloir désactiver l'authentification biométrique ?"
        },
        fileProvider: {
          title: "Fournisseur de fichiers activé",
          message:
            "L'activation de l'authentification biométrique désactivera le fournisseur de fichiers. Vous ne pourrez donc plus accéder à vos fichiers dans d'autres applications via le fournisseur de fichiers Orvex. Voulez-vous continuer ?"
        },
        documentsProvider: {
          title: "Fournisseur de documents activé",
          message:
            "L'activation de l'authentification biométrique désactivera le fournisseur de documents. Vous ne pourrez donc plus accéder à vos fichiers dans d'autres applications via le fournisseur de documents Orvex. Voulez-vous continuer ?"
        }
      },
      errors: {
        pinTooShort: "Le code PIN de secours doit comporter au moins 4 chiffres.",
        pinTooLong: "Le code PIN de secours ne doit pas dépasser 128 chiffres.",
        pinNotMatching: "Les codes PIN de secours ne correspondent pas.",
        biometricAuthNotAvailable:
          "L'authentification biométrique n'est pas disponible sur cet appareil. Veuillez activer l'authentification par code PIN uniquement ou utiliser un appareil compatible avec l'authentification biométrique."
      }
    },
    security: {
      title: "Sécurité",
      items: {
        changePassword: "Changer le mot de passe",
        "2fa": "Authentification à deux facteurs",
        biometricAuth: "Authentification biométrique",
        exportMasterKeys: "Exporter les clés maîtresses"
      },
      prompts: {
        changePassword1: {
          title: "Changer le mot de passe",
          message:
            "Après avoir changé votre mot de passe, vous serez déconnecté et devrez vous reconnecter avec le nouveau mot de passe."
        },
        currentPassword: {
          title: "Votre mot de passe actuel",
          placeholder: "Mot de passe actuel"
        },
        newPassword: {
          title: "Votre nouveau mot de passe",
          placeholder: "Nouveau mot de passe"
        },
        confirmNewPassword: {
          title: "Confirmer le nouveau mot de passe",
          placeholder: "Confirmez le mot de passe"
        }
      },
      errors: {
        passwordsDoNotMatch: "Les nouveaux mots de passe ne correspondent pas.",
        unknownOutcome:
          "La connexion a été interrompue et votre mot de passe a peut-être été modifié. Si vous devez vous reconnecter, utilisez le nouveau.",
        weak: "Votre nouveau mot de passe est trop faible. Veuillez en choisir un plus fort. Il doit comporter au moins 10 caractères et mélanger des majuscules, des minuscules, des chiffres et des caractères spéciaux."
      }
    },
    twoFactorAuth: {
      title: "Sécurité",
      copyKey: "Copier la clé",
      copied: "Clé copiée dans le presse-papiers",
      recoveryKeysMissing:
        "Les clés de récupération ne sont pas arrivées. Désactivez puis réactivez l'authentification à deux facteurs pour en obtenir de nouvelles.",
      items: {
        "2fa": "Authentification à deux facteurs"
      },
      prompts: {
        enable: {
          title: "Entrez le code",
          placeholder: "Code"
        }
      }
    },
    account: {
      title: "Compte",
      items: {
        changeAvatar: "Changer l'avatar",
        emailAddress: "Adresse e-mail",
        personalInformation: "Données personnelles",
        nickname: "Pseudo",
        gdpr: "Informations RGPD",
        more: "Autres paramètres du compte",
        fileVersioning: "Gestion des versions",
        fileVersioningInfo: "Activez la gestion des versions pour suivre les modifications apportées à vos fichiers.",
        loginAlerts: "Alertes de connexion",
        loginAlertsInfo: "Recevoir une alerte à chaque accès à votre compte.",
        deleteVersionedFiles: "Supprimer les anciennes versions",
        deleteAllFilesAndDirectories: "Supprimer tous les fichiers et dossiers",
        logout: "Se déconnecter",
        requestAccountDeletion: "Demander la suppression du compte",
        requestAccountDeletionInfo:
          "Demander la suppression du compte. Nous vous enverrons un e-mail avec la marche à suivre."
      },
      prompts: {
        logout: {
          title: "Se déconnecter",
          revoked:
            "Cet appareil n'a plus accès à votre compte, par exemple parce que votre mot de passe a été changé ailleurs. Déconnectez-vous ici, puis reconnectez-vous.",
          unsaved: "Les éléments suivants n'ont pas pu être enregistrés ou envoyés et seront perdus : {{names}}",
          message:
            "Êtes-vous sûr de vouloir vous déconnecter ? Vous devrez vous reconnecter pour accéder à votre compte."
        },
        deleteAccount: {
          title: "Demander la suppression du compte",
          message:
            "Êtes-vous sûr de vouloir demander la suppression du compte ? Vous recevrez un e-mail avec la marche à suivre."
        },
        "2fa": {
          title: "Authentification à deux facteurs",
          placeholder: "Code"
        },
        deleteAllFilesAndDirectories1: {
          title: "Supprimer tous les fichiers et dossiers",
          message: "Êtes-vous sûr de vouloir supprimer tous les fichiers et dossiers ? Cette action est irréversible !"
        },
        deleteAllFilesAndDirectories2: {
          title: "Supprimer tous les fichiers et dossiers",
          message: "Êtes-vous vraiment sûr ? Cette action est irréversible !"
        },
        deleteVersionedFiles1: {
          title: "Supprimer les anciennes versions",
          message:
            "Êtes-vous sûr de vouloir supprimer toutes les anciennes versions de vos fichiers ? Cette action est irréversible !"
        },
        deleteVersionedFiles2: {
          title: "Supprimer les anciennes versions",
          message: "Êtes-vous vraiment sûr ? Cette action est irréversible !"
        },
        changeEmail: {
          newEmail: {
            title: "Nouvelle adresse e-mail",
            placeholder: "Nouvelle adresse e-mail"
          },
          confirmEmail: {
            title: "Confirmer la nouvelle adresse e-mail",
            placeholder: "Confirmez l'adresse e-mail"
          },
          password: {
            title: "Votre mot de passe",
            placeholder: "Mot de passe"
          }
        },
        updateNickname: {
          title: "Modifier le pseudo",
          placeholder: "Nouveau pseudo"
        },
        more: {
          title: "Ouvrir l'application Web",
          message: "D'autres paramètres sont disponibles dans l'application web. Voulez-vous l'ouvrir maintenant ?"
        }
      },
      errors: {
        notAPicture: "Ce fichier n'est pas une image.",
        emailsNotMatching: "Les nouvelles adresses e-mail ne correspondent pas.",
        avatarLimit: "La taille de l'avatar dépasse la limite de 3 MiB."
      }
    },
    index: {
      title: "Paramètres",
      back: "Retour",
      items: {
        used: "{{used}} utilisés sur {{max}} ({{percentage}}%)",
        security: "Sécurité",
        events: "Événements",
        cameraUpload: "Téléchargement de la caméra",
        fileProvider: "Fournisseur de fichiers",
        fileProviderInfo:
          "Activez l'intégration avec Fichiers d'iOS pour accéder à vos fichiers en dehors de l'application.",
        documentsProvider: "Fournisseur de documents",
        documentsProviderInfo:
          "Activez l'intégration avec Fichiers d'Android pour accéder à vos fichiers en dehors de l'application.",
        contacts: "Contacts",
        advanced: "Avancé",
        account: "Compte",
        appearance: "Apparence"
      },
      prompts: {
        fileProvider: {
          title: "Authentification biométrique activée",
          message:
            "L'activation du fournisseur de fichiers désactivera l'authentification biométrique. Vous ne pourrez donc plus l'utiliser pour déverrouiller l'application. Voulez-vous continuer ?"
        },
        documentsProvider: {
          title: "Authentification biométrique activée",
          message:
            "L'activation du fournisseur de documents désactivera l'authentification biométrique. Vous ne pourrez donc plus l'utiliser pour déverrouiller l'application. Voulez-vous continuer ?"
        }
      }
    },
    appearance: {
      title: "Apparence",
      items: {
        startOn: "Écran de démarrage",
        startOn_home: "Accueil",
        startOn_drive: "Drive",
        startOn_photos: "Photos",
        startOn_chats: "Discussions",
        startOn_notes: "Notes"
      }
    },
    personal: {
      title: "Données personnelles",
      items: {
        firstName: "Prénom",
        lastName: "Nom",
        city: "Ville",
        country: "Pays",
        companyName: "Nom de l'entreprise",
        vatId: "Numéro de TVA",
        street: "Rue",
        postalCode: "Code postal",
        streetNumber: "Numéro de rue"
      },
      prompts: {
        edit: {
          title: "Modifier"
        }
      }
    }
  },
  photos: {
    title: "Photos",
    list: {
      empty: "Aucune photo pour le moment",
      emptySearch: "Aucune photo trouvée pour cette recherche",
      error: "Une erreur s'est produite lors du chargement de vos photos, veuillez réessayer plus tard"
    },
    state: {
      paused: "En pause",
      synced: "Synchronisé",
      syncing: "Synchronisation",
      syncingProgress: "{{done}} éléments sur {{total}} synchronisés"
    },
    menu: {
      settings: "Paramètres"
    },
    header: {
      selected: "{{count}} sélectionné(s)"
    },
    settings: {
      albums: {
        title: "Albums",
        item: {
          missing: "Introuvable ou renommé",
          subTitle: "{{count}} éléments"
        },
        list: {
          empty: "Aucun album trouvé",
          emptySearch: "Aucun album trouvé pour cette recherche",
          error: "Une erreur s'est produite lors du chargement de vos albums, veuillez réessayer plus tard"
        }
      },
      index: {
        title: "Paramètres",
        items: {
          enabled: "Activé",
          albums: "Albums",
          albumsInfo: "Sélectionnez les albums à inclure dans le téléchargement de la caméra.",
          cloudDirectory: "Dossier Cloud",
          cloudDirectoryNotSet: "Non défini",
          videos: "Vidéos",
          videosInfo: "Inclure les vidéos dans le téléchargement de l'appareil photo.",
          cellular: "Données mobiles",
          cellularInfo:
            "Autoriser le téléchargement de la caméra via les données mobiles. Cela peut entraîner une forte consommation de données.",
          background: "En arrière-plan",
          backgroundInfo:
            "Autoriser le téléchargement de la caméra en arrière-plan. Cela peut entraîner une forte consommation de la batterie. En arrière-plan, seules les images sont téléversées. Ne fonctionne que si vous n'avez pas forcé la fermeture de l'application.",
          lowBattery: "Batterie faible",
          lowBatteryInfo: "Désactiver le téléversement de la caméra lorsque la batterie est faible.",
          compress: "Compresser",
          compressInfo:
            "Compresser les photos pour économiser de l'espace de stockage. Cela peut réduire la qualité des photos. Compression JPG avec une qualité de 80%.",
          permissionsError: "Erreur d'autorisation",
          permissionsErrorInfo:
            "Veuillez autoriser l'application à accéder à vos photos et vidéos dans les paramètres du système.",
          onlyDeltasAfterActivation: "Après l'activation",
          onlyDeltasAfterActivationInfo:
            "Si cette option est activée, seules les photos et vidéos prises après l'activation du téléchargement de la caméra seront téléversées."
        },
        errors: {
          noPermissions: "Vous devez autoriser l'accès aux médias pour accéder à vos photos.",
          noAlbumsSelected: "Veuillez sélectionner au moins un album dont les photos seront téléversées.",
          invalidCloudDirectory:
            "Le dossier cloud sélectionné n'est pas valide. Veuillez sélectionner un dossier valide."
        }
      }
    }
  },
  tabBar: {
    home: "Accueil",
    drive: "Disque",
    photos: "Photos",
    notes: "Notes",
    chats: "Discussions",
    settings: "Paramètres"
  },
  auth: {
    registrationSuccessful: "Inscription réussie ! Veuillez consulter vos e-mails pour confirmer votre compte.",
    prompts: {
      "2fa": {
        title: "Authentification à deux facteurs",
        placeholder: "Code"
      },
      resendConfirmation: {
        title: "Renvoyer la confirmation",
        placeholder: "Adresse e-mail",
        success: "E-mail de confirmation envoyé à {{email}} si cette adresse est enregistrée."
      },
      forgotPassword: {
        title: "Mot de passe oublié",
        placeholder: "Adresse e-mail",
        success:
          "Si l'adresse e-mail est enregistrée, vous recevrez un e-mail avec des instructions pour réinitialiser votre mot de passe."
      }
    },
    index: {
      signUp: "Inscrivez-vous gratuitement",
      login: "Se connecter",
      hero: {
        first: "Chiffré de bout en bout",
        second: "Plateforme Cloud"
      }
    },
    login: {
      title: "Se connecter",
      welcome: "Bon retour parmi nous !",
      loginUsingCreds: "Connectez-vous avec vos identifiants",
      forgotPassword: "Mot de passe oublié ?",
      login: "Se connecter",
      signUp: "Inscrivez-vous gratuitement",
      next: "Suivant",
      submit: "Se connecter",
      header: {
        cancel: "Annuler"
      },
      errors: {
        emptyFields: "Veuillez remplir tous les champs."
      },
      form: {
        email: {
          label: "Adresse e-mail",
          placeholder: "Entrez votre adresse e-mail"
        },
        password: {
          label: "Mot de passe",
          placeholder: "Entrez votre mot de passe"
        }
      }
    },
    register: {
      title: "S'inscrire",
      createAccount: "Créer un compte",
      resendConfirmationEmail: "Renvoyer l'email de confirmation",
      next: "Suivant",
      header: {
        cancel: "Annuler",
        title: "S'inscrire"
      },
      hero: {
        create: "Créez votre compte gratuit",
        description: "Définissez vos identifiants pour commencer à utiliser votre compte Orvex."
      },
      form: {
        email: {
          label: "Adresse e-mail",
          placeholder: "Entrez votre adresse e-mail"
        },
        confirmEmail: {
          label: "Confirmer l'adresse e-mail",
          placeholder: "Confirmez votre adresse e-mail"
        },
        password: {
          label: "Mot de passe",
          placeholder: "Entrez votre mot de passe"
        },
        confirmPassword: {
          label: "Confirmer le mot de passe",
          placeholder: "Confirmez votre mot de passe"
        }
      },
      passwordStrength: {
        length: "Longueur",
        uppercase: "Lettres majuscules",
        lowercase: "Lettres minuscules",
        numbers: "Chiffres",
        specialCharacters: "Caractères spéciaux",
        weak: "Faible",
        medium: "Moyen",
        strong: "Fort",
        best: "Excellent"
      },
      errors: {
        emptyFields: "Veuillez remplir tous les champs.",
        passwordsDoNotMatch: "Les mots de passe ne correspondent pas.",
        emailAddressesDoNotMatch: "Les adresses e-mail ne correspondent pas.",
        weakPassword:
          "Votre mot de passe est trop faible. Veuillez en choisir un plus fort. Il doit comporter au moins 10 caractères et mélanger des majuscules, des minuscules, des chiffres et des caractères spéciaux."
      }
    }
  },
  editPublicLink: {
    title: "Modifier le lien public",
    cancel: "Annuler",
    shareDialogTile: "Lien public Orvex",
    unsavedChanges: "Modifications non enregistrées",
    prompts: {
      keepPassword: "Le serveur ne peut pas lire le mot de passe du lien. Saisissez-le à nouveau pour le conserver.",
      editPassword: {
        title: "Modifier le mot de passe",
        placeholder: "Laissez vide pour le supprimer"
      }
    },
    items: {
      enabled: "Activé",
      password: "Mot de passe",
      edit: "Modifier",
      expiration: "Expiration",
      expirationNever: "Jamais",
      expiration1h: "1 heure",
      expiration6h: "6 heures",
      expiration12h: "12 heures",
      expiration1d: "1 jour",
      expiration3d: "3 jours",
      expiration7d: "7 jours",
      expiration14d: "14 jours",
      expiration30d: "30 jours",
      downloadButton: "Bouton de téléchargement",
      shareLink: "Partager le lien"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "Contacts",
      cancel: "Annuler",
      done: "Terminé",
      selectContact: "Contact"
    },
    toolbar: {
      selected: "{{countOrName}} sélectionné(s)"
    },
    list: {
      footer: "{{count}} contacts",
      empty: "Aucun contact pour le moment",
      emptySearch: "Aucun contact trouvé pour cette recherche",
      error: "Une erreur s'est produite lors du chargement de vos contacts, veuillez réessayer plus tard"
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "Choisir des éléments",
      cancel: "Annuler",
      done: "Terminé",
      selectItem: "Choisir un élément",
      selectFile: "Choisir un fichier",
      selectDirectory: "Choisir un dossier",
      selectFiles: "Choisir des fichiers",
      selectDirectories: "Choisir des dossiers",
      drive: "Disque",
      selectRoot: "Choisir le disque Cloud",
      selectParent: "Choisir {{parent}}"
    },
    toolbar: {
      selected: "{{countOrName}} sélectionné(s)"
    },
    list: {
      footer: "{{count}} éléments",
      empty: "Aucun élément téléversé pour le moment",
      emptySearch: "Aucun élément trouvé pour cette recherche",
      error: "Une erreur s'est produite lors du chargement de vos fichiers, veuillez réessayer plus tard"
    },
    prompts: {
      createDirectory: {
        title: "Créer un dossier",
        placeholder: "Nom du dossier",
        success: "{{name}} créé"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "{{countOrName}} sélectionné(s)",
    header: {
      selectPlaylists: "Choisir des playlists",
      cancel: "Annuler",
      done: "Terminé",
      selectPlaylist: "Choisir une playlist"
    },
    toolbar: {
      selected: "{{countOrName}} sélectionné(s)"
    },
    list: {
      footer: "{{count}} playlists",
      empty: "Aucune playlist pour le moment",
      emptySearch: "Aucune playlist trouvée pour cette recherche",
      error: "Une erreur s'est produite lors du chargement de vos playlists, veuillez réessayer plus tard"
    },
    item: {
      subTitle: "{{count}} morceaux, mise à jour {{date}}"
    },
    prompts: {
      createPlaylist: {
        title: "Créer une playlist",
        placeholder: "Nom de la playlist"
      }
    }
  },
  shareIntent: {
    header: {
      title: "Enregistrer dans Orvex",
      cancel: "Annuler",
      upload: "Téléverser"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "{{count}} morceaux, mise à jour {{date}}",
      menu: {
        play: "Lire",
        delete: "Supprimer",
        addToQueue: "Ajouter à la file d'attente",
        cancel: "Annuler"
      }
    },
    list: {
      footer: "{{count}} playlists",
      empty: "Aucune playlist pour le moment",
      emptySearch: "Aucune playlist trouvée pour cette recherche",
      error: "Une erreur s'est produite lors du chargement de vos playlists, veuillez réessayer plus tard"
    },
    playlist: {
      item: {
        menu: {
          play: "Lire",
          addToPlaylist: "Ajouter à une playlist",
          addToQueue: "Ajouter à la file d'attente",
          removeFromPlaylist: "Retirer de la playlist",
          cancel: "Annuler"
        }
      },
      list: {
        footer: "{{count}} morceaux",
        empty: "Aucun morceau pour le moment",
        emptySearch: "Aucun morceau trouvé pour cette recherche",
        error: "Une erreur s'est produite lors du chargement de vos morceaux, veuillez réessayer plus tard"
      }
    },
    bottom: {
      clearQueue: "Vider la file d'attente",
      position: "Position",
      shuffle: "Lecture aléatoire",
      previous: "Morceau précédent",
      next: "Morceau suivant",
      repeatOff: "Répétition : désactivée",
      repeatTrack: "Répétition : morceau",
      repeatQueue: "Répétition : file d'attente",
      unknownTitle: "Titre inconnu",
      unknownArtist: "Artiste inconnu",
      noTrackQueued: "Aucun morceau en attente"
    },
    prompts: {
      createPlaylist: {
        title: "Créer une playlist",
        placeholder: "Nom de la playlist"
      },
      deletePlaylist: {
        title: "Supprimer la playlist",
        message: "Êtes-vous sûr de vouloir supprimer cette playlist ? Cette action est irréversible !"
      }
    },
    header: {
      title: "Playlists"
    }
  },
  transfers: {
    info: "Transfert de {{ongoingTransfers}} éléments à {{speed}}, encore {{remaining}}",
    infoNoTime: "Transfert de {{ongoingTransfers}} éléments à {{speed}}",
    noOngoingTransfers: "Aucun transfert en cours",
    notUploaded: "{{missing}} fichiers sur {{total}} n'ont pas pu être téléversés. {{reason}}",
    interrupted: "L'application a été fermée pendant le téléversement.",
    header: {
      title: "Transferts",
      back: "Retour"
    },
    list: {
      empty: "Aucun transfert pour le moment",
      emptySearch: "Aucun transfert trouvé pour cette recherche",
      error: "Une erreur s'est produite lors du chargement de vos transferts, veuillez réessayer plus tard"
    },
    transfer: {
      resume: "Reprendre",
      pause: "Pause",
      cancel: "Annuler",
      cancelAll: "Tout annuler",
      stop: "Arrêter",
      stopAll: "Tout arrêter"
    }
  },
  textEditor: {
    unsavedChanges: "Modifications non enregistrées",
    savedBeside: "Ce fichier a été modifié ou supprimé entre-temps. Votre texte a été enregistré sous {{name}}.",
    readOnly: "Lecture seule",
    savedSuccess: "Enregistré avec succès",
    saved: "Enregistré",
    header: {
      back: "Retour"
    }
  },
  contacts: {
    menu: {
      remove: "Supprimer",
      block: "Bloquer",
      unblock: "Débloquer",
      cancel: "Annuler",
      accept: "Accepter",
      decline: "Refuser"
    }
  },
  biometric: {
    appLockedFor: "Application verrouillée pendant {{seconds}} secondes",
    authenticateUsingPin: "Authentifiez-vous avec votre code PIN",
    authenticateUsingBiometrics: "Authentifiez-vous avec la biométrie",
    prompts: {
      pin: {
        title: "Entrez votre code PIN",
        placeholder: "PIN"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "Trop de tentatives incorrectes. Veuillez réessayer plus tard.",
      incorrectPin: "Code PIN incorrect. Veuillez réessayer."
    }
  },
  offlineListHeader: {
    title: "Mode hors ligne"
  },
  formatBytes: {
    b: "Octets",
    kib: "KiB",
    mib: "MiB",
    gib: "GiB",
    tib: "TiO",
    pib: "PiB",
    eib: "EiB",
    zib: "ZiB",
    yib: "YiB"
  },
  bpsToReadable: {
    b: "B/s",
    kib: "KiO/s",
    mib: "MiO/s",
    gib: "GiO/s",
    tib: "TiO/s",
    pib: "PiO/s",
    eib: "EiO/s",
    zib: "ZiO/s",
    yib: "YiO/s"
  }
} satisfies Catalogue

/**
 * As a default export the object has no fixed name for importers, who choose their own. Module
 * evaluation happens once, so importers within one module graph share this same object; it is not
 * frozen, and a change made to it at run time would be seen by all of them.
 */
export default fr
