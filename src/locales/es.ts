/*
 * Holds the Spanish interface texts as one nested object, grouped by screen or feature, with a
 * plain string at each leaf. The compiler checks that object against Catalogue, the type taken
 * from ./en, and the default export then hands it to importers. Nothing is computed here: parts
 * that vary at run time stand in the strings as {{...}} markers and stay literal text until the
 * code that displays them puts values in. Because the import is type-only, it is erased on
 * compilation, so the dependency on ./en exists for type checking and adds no module load at run
 * time.
 */
import type { Catalogue } from "./en"

const es = {
  copiedToClipboard: "Copiado al portapapeles",
  loading: "Cargando",
  localAuthentication: {
    cancelLabel: "Cancelar",
    promptMessage: "Confirma tu identidad para continuar"
  },
  errors: {
    title: "Error",
    cannotOpenURL: "No se puede abrir la URL.",
    passwordProtected: "Este documento está protegido con contraseña.",
    screenFailed: "No se ha podido mostrar esta pantalla.",
    tryAgain: "Reintentar",
    youAreOffline: "No tienes conexión. Comprueba tu conexión a internet.",
    notEnoughDiskSpace: "No hay suficiente espacio libre en este dispositivo.",
    filesNotDownloaded: "No se han podido descargar {{missing}} de {{total}} archivos:",
    sharingNotAvailable: "No se puede compartir en este dispositivo.",
    nameTaken: "Ya existe un elemento con este nombre.",
    invalidName: "Este nombre no está permitido.",
    tooLarge: "El contenido es demasiado grande.",
    wrongCredentials: "Correo electrónico o contraseña incorrectos.",
    wrongPassword: "Contraseña incorrecta.",
    wrongCode: "Código incorrecto.",
    emailNotConfirmed: "Confirma primero tu correo electrónico.",
    emailTaken: "Este correo electrónico ya está registrado.",
    userNotFound: "No hay ningún usuario con este correo electrónico.",
    openInAnotherTab: "Orvex está abierto en otra pestaña. Cierra esa pestaña para continuar aquí.",
    cannotStart: "No se puede iniciar Orvex en este navegador.",
    fileChanged: "Este archivo se ha modificado o eliminado mientras tanto. Vuelve a abrirlo desde su carpeta.",
    itemNoLongerExists: "Este elemento ya no existe.",
    publicLinkNoLongerExists: "Este enlace público ya no existe.",
    playlistNoLongerExists: "Esta lista de reproducción ya no existe.",
    trackCannotBePlayed: "No se puede reproducir esta pista."
  },
  alertPrompt: {
    defaults: {
      title: "Título",
      okText: "OK",
      cancelText: "Cancelar"
    },
    leaveWithoutSaving: "¿Quieres salir sin guardar los cambios?",
    exportMasterKeys: {
      title: "Exportar claves maestras",
      message:
        "Todavía no has exportado tus claves maestras. Te recomendamos encarecidamente exportarlas ahora y guardarlas en un lugar seguro.",
      okText: "Exportar",
      cancelText: "Más tarde"
    },
    storageUsageOverLimit: {
      title: "Límite de almacenamiento superado",
      message:
        "Has superado tu límite de almacenamiento. Libera espacio o mejora tu plan para evitar que se eliminen datos que quieras conservar.",
      okText: "Mejorar plan",
      cancelText: "Más tarde"
    },
    exportMasterKeys2: {
      title: "Exportar claves maestras",
      message:
        "Te recomendamos encarecidamente exportar tus claves maestras y guardarlas en un lugar seguro. Si olvidas tu contraseña, sin ellas no podrás acceder a tus datos.",
      okText: "Exportar",
      cancelText: "Cancelar"
    }
  },
  inputPrompt: {
    defaults: {
      title: "Título",
      okText: "OK",
      cancelText: "Cancelar"
    }
  },
  drive: {
    itemSharedWith: "Se ha compartido {{name}} con {{email}}",
    itemShared: "Se ha compartido {{name}}",
    header: {
      title: {
        drive: "Archivos",
        selected: "Selección: {{count}}",
        recents: "Recientes",
        favorites: "Favoritos",
        sharedIn: "Recibidos",
        sharedOut: "Compartido por ti",
        offline: "Disponible sin conexión",
        links: "Enlaces públicos",
        trash: "Papelera"
      },
      rightView: {
        selectAll: "Seleccionar todo",
        deselectAll: "Deseleccionar todo",
        actionSheet: {
          cancel: "Cancelar",
          noMediaPermissions: "Para subir fotos y vídeos, debes permitir el acceso a ellos.",
          itemsUploaded: "Elementos subidos: {{count}}",
          directoryNamePlaceholder: "Nombre de la carpeta",
          textFileNamePlaceholder: "Nombre del archivo de texto",
          upload: {
            files: "Subir archivos",
            directory: "Subir carpeta",
            media: "Subir fotos y vídeos",
            uploaded: "Se ha subido {{name}}",
            emptyDirectory: "La carpeta seleccionada está vacía."
          },
          create: {
            textFile: "Crear archivo de texto",
            directory: "Crear carpeta",
            photo: "Tomar foto",
            alreadyExists: "{{name}} ya existe",
            created: "Se ha creado {{name}}"
          }
        },
        dropdown: {
          transfers: "Transferencias",
          listMode: "Ver como lista",
          gridMode: "Ver como cuadrícula",
          bulkActions: "Acciones en grupo",
          sortBy: {
            sortBy: "Ordenar por",
            ascending: "Ascendente",
            descending: "Descendente",
            name: {
              title: "Nombre",
              ascendingTitle: "De la A a la Z",
              descendingTitle: "De la Z a la A"
            },
            uploadDate: {
              title: "Fecha de subida",
              ascendingTitle: "Más antiguos primero",
              descendingTitle: "Más recientes primero"
            },
            lastModified: {
              title: "Última modificación",
              ascendingTitle: "Más antiguos primero",
              descendingTitle: "Más recientes primero"
            },
            type: {
              title: "Tipo",
              ascendingTitle: "Ascendente",
              descendingTitle: "Descendente"
            },
            size: {
              title: "Tamaño",
              ascendingTitle: "Más pequeños primero",
              descendingTitle: "Más grandes primero"
            }
          }
        }
      }
    },
    list: {
      footer: "Elementos: {{count}}",
      empty: "No hay elementos",
      emptySearch: "Ningún elemento coincide con la búsqueda",
      error: "No se han podido cargar tus archivos, inténtalo de nuevo más tarde",
      item: {
        menu: {
          select: "Seleccionar",
          deselect: "Deseleccionar",
          download: "Descargar",
          publicLink: "Enlace público",
          share: "Compartir",
          export: "Exportar",
          favorite: "Favorito",
          unfavorite: "Quitar de favoritos",
          favorited: "Favorito",
          selectAll: "Seleccionar todo",
          deselectAll: "Deseleccionar todo",
          info: "Información",
          rename: "Cambiar nombre",
          move: "Mover",
          copyId: "Copiar ID",
          delete: "Eliminar",
          trash: "Mover a la papelera",
          restore: "Restaurar",
          preview: "Vista previa",
          deletePermanently: "Eliminar definitivamente",
          open: "Abrir",
          color: "Color",
          copyPath: "Copiar ruta",
          makeAvailableOffline: "Hacer disponible sin conexión",
          removeOffline: "Quitar copia local",
          downloadFolder: "Descargar carpeta",
          saveToGallery: "Guardar en la galería",
          copy: "Copiar",
          id: "ID",
          path: "Ruta",
          location: "Ubicación",
          versionHistory: "Historial de versiones",
          properties: "Propiedades",
          clipboard: "Portapapeles",
          withUser: "Con un usuario",
          removeSharedIn: "Quitar",
          removeSharedOut: "Dejar de compartir",
          disablePublicLink: "Desactivar enlace",
          availableOffline: "Disponible sin conexión",
          share_one: "Compartir elemento",
          share_other: "Compartir {{count}} elementos",
          favorite_one: "Añadir a favoritos",
          favorite_other: "Añadir {{count}} a favoritos",
          move_one: "Mover elemento",
          move_other: "Mover {{count}} elementos",
          trash_one: "Mover a la papelera",
          trash_other: "Mover {{count}} a la papelera"
        }
      }
    },
    search: {
      list: {
        footer: "Elementos: {{count}}",
        empty: "No hay elementos",
        emptySearch: "Ningún elemento coincide con la búsqueda",
        error: "No se han podido cargar los resultados de la búsqueda, inténtalo de nuevo más tarde"
      }
    },
    prompts: {
      renameItem: {
        title: "Cambiar nombre",
        placeholder: "Nuevo nombre"
      },
      trashItem: {
        title: "Mover a la papelera",
        message: "¿Seguro que quieres mover este elemento a la papelera? Podrás restaurarlo más tarde."
      },
      removeSharedInItem: {
        title: "Quitar",
        message:
          "¿Seguro que quieres quitar este elemento de los compartidos contigo? Ya no podrás verlo ni acceder a él."
      },
      removeSharedOutItem: {
        title: "Dejar de compartir",
        message: "¿Seguro que quieres dejar de compartir este elemento? El otro usuario ya no podrá acceder a él."
      },
      deletePermanently: {
        title: "Eliminar definitivamente",
        message: "¿Seguro que quieres eliminar definitivamente este elemento? ¡Esta acción no se puede deshacer!"
      },
      trashItems: {
        title: "Mover a la papelera",
        message:
          "¿Seguro que quieres mover a la papelera los elementos seleccionados ({{count}})? Podrás restaurarlos más tarde."
      },
      deleteItemsPermanently: {
        title: "Eliminar definitivamente",
        message:
          "¿Seguro que quieres eliminar definitivamente los elementos seleccionados ({{count}})? ¡Esta acción no se puede deshacer!"
      },
      removeSharedInItems: {
        title: "Quitar",
        message:
          "¿Seguro que quieres quitar los elementos seleccionados ({{count}}) de los compartidos contigo? Ya no podrás verlos ni acceder a ellos."
      },
      removeSharedOutItems: {
        title: "Dejar de compartir",
        message:
          "¿Seguro que quieres dejar de compartir los elementos seleccionados ({{count}})? Los demás usuarios ya no podrán acceder a ellos."
      },
      disablePublicLink: {
        title: "Desactivar enlace público",
        message: "¿Seguro que quieres desactivar este enlace público? Su dirección dejará de funcionar para siempre."
      },
      disablePublicLinks: {
        title: "Desactivar enlaces públicos",
        message:
          "¿Seguro que quieres desactivar los enlaces públicos de los elementos seleccionados ({{count}})? Los enlaces dejarán de funcionar."
      },
      removeOfflineFiles: {
        title: "Quitar copias locales",
        message:
          "¿Seguro que quieres quitar las copias locales de los archivos seleccionados ({{count}})? Ya no estarán disponibles sin conexión."
      }
    }
  },
  gallery: {
    noPreviewAvailable: "Vista previa no disponible"
  },
  nwui: {
    search: {
      placeholder: "Buscar...",
      cancel: "Cancelar"
    }
  },
  sheets: {
    itemInfo: {
      name: "Nombre",
      size: "Tamaño",
      type: "Tipo",
      location: "Ubicación",
      modified: "Modificado",
      uploaded: "Subido",
      directories: "Carpetas",
      files: "Archivos",
      notAvailable: "No disponible",
      creation: "Creado",
      directory: "Carpeta"
    },
    colorPicker: {
      select: "Seleccionar",
      cancel: "Cancelar"
    }
  },
  fileVersionHistory: {
    header: {
      title: "Historial de versiones"
    },
    list: {
      empty: "Aún no hay versiones",
      emptySearch: "Ninguna versión coincide con la búsqueda",
      error: "No se han podido cargar las versiones del archivo, inténtalo de nuevo más tarde",
      item: {
        current: "Actual",
        delete: "Eliminar",
        restore: "Restaurar"
      }
    },
    alerts: {
      delete: {
        title: "Eliminar versión",
        message: "¿Seguro que quieres eliminar esta versión? ¡Esta acción no se puede deshacer!",
        confirm: "Eliminar",
        cancel: "Cancelar"
      },
      restore: {
        title: "Restaurar versión",
        message: "¿Seguro que quieres restaurar esta versión? Se sobrescribirá el archivo actual.",
        confirm: "Restaurar",
        cancel: "Cancelar"
      }
    }
  },
  home: {
    title: "Inicio",
    container: {
      recents: {
        title: "Recientes"
      },
      favorites: {
        title: "Favoritos"
      },
      sharedIn: {
        title: "Compartido contigo"
      },
      sharedOut: {
        title: "Compartido por ti"
      },
      offline: {
        title: "Disponible sin conexión"
      },
      links: {
        title: "Enlaces públicos"
      },
      trash: {
        title: "Papelera"
      }
    },
    listEmpty: {
      recents: "Aún no hay elementos recientes",
      favorites: "Aún no hay favoritos",
      sharedIn: "Aún no hay elementos compartidos",
      sharedOut: "Aún no hay elementos compartidos",
      offline: "Aún no hay nada disponible sin conexión",
      links: "Aún no hay enlaces públicos",
      trash: "La papelera está vacía"
    }
  },
  chats: {
    chat: "Chat",
    chats: "Chats",
    typing: "{{users}}: escribiendo...",
    messages: {
      goToNewest: "Ir al mensaje más reciente",
      notSent: "No enviado",
      new: "Nuevos",
      everyone: "Todos",
      unknown: "Desconocido",
      edited: "(editado)",
      encryptedTitle: "Chat cifrado de extremo a extremo",
      encryptedText:
        "Orvex protege cada chat de forma predeterminada con cifrado de extremo a extremo de conocimiento cero.",
      undecryptable: "No se puede descifrar el mensaje.",
      menu: {
        copyText: "Copiar texto",
        copyId: "Copiar ID",
        reply: "Responder",
        edit: "Editar",
        delete: "Eliminar",
        disableEmbeds: "Quitar contenido incrustado",
        cancel: "Cancelar"
      },
      time: {
        now: "Ahora",
        todayAt: "Hoy, {{date}}",
        yesterdayAt: "Ayer, {{date}}",
        secondAgo: "Hace {{seconds}} s",
        secondsAgo: "Hace {{seconds}} s",
        minuteAgo: "Hace {{minutes}} minuto",
        minutesAgo: "Hace {{minutes}} minutos",
        hourAgo: "Hace {{hours}} hora",
        hoursAgo: "Hace {{hours}} horas"
      }
    },
    menu: {
      leave: "Salir",
      delete: "Eliminar",
      rename: "Cambiar nombre",
      mute: "Silenciar",
      unmute: "Dejar de silenciar",
      archive: "Archivar",
      unarchive: "Desarchivar",
      pin: "Fijar",
      unpin: "Dejar de fijar",
      favorite: "Añadir a favoritos",
      unfavorite: "Quitar de favoritos",
      markAsRead: "Marcar como leído",
      participants: "Participantes",
      muted: "Silenciado"
    },
    prompts: {
      deleteMessage: {
        title: "Eliminar mensaje",
        message: "¿Seguro que quieres eliminar este mensaje? ¡Esta acción no se puede deshacer!"
      },
      disableEmbeds: {
        title: "Quitar contenido incrustado",
        message: "¿Seguro que quieres quitar el contenido incrustado de este mensaje? Ya no se mostrará en el chat."
      },
      leaveChat: {
        title: "Salir del chat",
        message: "¿Seguro que quieres salir de este chat? Ya no podrás ver ni enviar mensajes en él."
      },
      deleteChat: {
        title: "Eliminar chat",
        message:
          "¿Seguro que quieres eliminar este chat? Desaparecerá de tu lista y ya no podrás ver ni enviar mensajes en él."
      },
      leaveChats: {
        title: "Salir de los chats",
        message:
          "¿Seguro que quieres salir de los chats seleccionados ({{count}})? Ya no podrás ver ni enviar mensajes en ellos."
      },
      deleteChats: {
        title: "Eliminar chats",
        message:
          "¿Seguro que quieres eliminar los chats seleccionados ({{count}})? Desaparecerán de tu lista y ya no podrás ver ni enviar mensajes en ellos."
      },
      noLongerMember: "Ya no eres miembro de este chat. Este texto no se ha enviado:",
      renameChat: {
        title: "Cambiar nombre del chat",
        placeholder: "Nuevo nombre"
      }
    },
    participants: {
      participants: "Participantes",
      participant: "Participante",
      menu: {
        remove: "Quitar"
      },
      prompts: {
        remove: {
          title: "Quitar participante",
          message: "¿Seguro que quieres quitar a este participante? Ya no podrá ver ni enviar mensajes en este chat.",
          success: "Se ha quitado a {{name}}"
        }
      }
    },
    list: {
      empty: "No hay chats",
      emptySearch: "Ningún chat coincide con la búsqueda",
      error: "No se han podido cargar tus chats, inténtalo de nuevo más tarde"
    },
    input: {
      placeholder: "Escribe un mensaje",
      send: "Enviar",
      suggestions: {
        emojis: {
          matching: "Emojis que coinciden con {{query}}"
        },
        mention: {
          matching: "Usuarios que coinciden con {{query}}"
        },
        replyTo: {
          replyingTo: "Respuesta a {{name}}"
        }
      },
      attachment: {
        continues: "Esto está tardando más. Los archivos se añadirán al mensaje cuando estén listos.",
        options: {
          addMedia: "Añadir fotos y vídeos",
          addPhotos: "Tomar fotos",
          addFiles: "Añadir archivos",
          addDriveItems: "Añadir desde la nube",
          cancel: "Cancelar"
        }
      }
    },
    header: {
      newMessages: "Mensajes nuevos: {{count}}",
      search: "Buscar chats...",
      title: "Chats"
    },
    item: {
      draft: "Borrador",
      you: "Tú",
      noMessages: "Aún no hay mensajes"
    }
  },
  notes: {
    title: "Notas",
    list: {
      footer: "Notas: {{count}}",
      unsaved: "Aún sin guardar",
      keptAsNew: "{{name}} ya no está disponible. Tu texto se ha guardado como una nota nueva.",
      empty: "Aún no hay notas",
      emptySearch: "Ninguna nota coincide con la búsqueda",
      error: "No se han podido cargar tus notas, inténtalo de nuevo más tarde"
    },
    menu: {
      history: "Historial",
      participants: "Participantes",
      type: "Tipo",
      pin: "Fijar",
      unpin: "Dejar de fijar",
      favorite: "Añadir a favoritos",
      unfavorite: "Quitar de favoritos",
      tags: "Etiquetas",
      duplicate: "Duplicar",
      export: "Exportar",
      clipboard: "Portapapeles",
      copyId: "Copiar ID",
      archive: "Archivar",
      trash: "Mover a la papelera",
      restore: "Restaurar",
      delete: "Eliminar",
      pinned: "Fijada",
      favorited: "Favorita",
      leave: "Abandonar",
      preview: "Vista previa",
      rename: "Cambiar nombre",
      select: "Seleccionar",
      deselect: "Deseleccionar",
      types: {
        text: "Texto",
        checklist: "Lista de tareas",
        rich: "Texto enriquecido",
        md: "Markdown",
        code: "Código"
      }
    },
    participants: {
      title: "Participantes",
      menu: {
        remove: "Quitar",
        permissionsWrite: "Permiso de edición"
      },
      list: {
        footer: "Participantes: {{count}}",
        empty: "Aún no hay participantes",
        emptySearch: "Ningún participante coincide con la búsqueda",
        error: "No se han podido cargar los participantes, inténtalo de nuevo más tarde"
      }
    },
    tags: {
      names: {
        all: "Todas",
        favorited: "Favoritas",
        archived: "Archivadas",
        pinned: "Fijadas",
        shared: "Compartidas",
        trash: "Papelera"
      },
      menu: {
        rename: "Cambiar nombre",
        delete: "Eliminar",
        favorited: "Favorita"
      }
    },
    history: {
      title: "Historial",
      noPreview: "Vista previa no disponible",
      restore: "Restaurar",
      list: {
        footer: "Versiones: {{count}}",
        empty: "No hay historial disponible",
        emptySearch: "Ninguna versión coincide con la búsqueda",
        error: "No se ha podido cargar el historial, inténtalo de nuevo más tarde"
      },
      prompts: {
        restore: {
          title: "Restaurar nota",
          message: "¿Seguro que quieres restaurar esta versión de la nota? Se sobrescribirá la nota actual."
        }
      }
    },
    prompts: {
      createNote: {
        title: "Crear nota",
        placeholder: "Título de la nota"
      },
      trashNote: {
        title: "Mover a la papelera",
        message: "¿Seguro que quieres mover esta nota a la papelera? Podrás restaurarla más tarde."
      },
      trashNotes: {
        title: "Mover a la papelera",
        message:
          "¿Seguro que quieres mover a la papelera las notas seleccionadas ({{count}})? Podrás restaurarlas más tarde."
      },
      renameNote: {
        title: "Cambiar nombre de la nota",
        placeholder: "Nuevo nombre"
      },
      deleteNote: {
        title: "Eliminar nota",
        message: "¿Seguro que quieres eliminar definitivamente esta nota? ¡Esta acción no se puede deshacer!"
      },
      deleteNotes: {
        title: "Eliminar notas",
        message:
          "¿Seguro que quieres eliminar definitivamente las notas seleccionadas ({{count}})? ¡Esta acción no se puede deshacer!"
      },
      leaveNote: {
        title: "Abandonar nota",
        message: "¿Seguro que quieres abandonar esta nota? Ya no podrás verla ni editarla."
      },
      leaveNotes: {
        title: "Abandonar notas",
        message: "¿Seguro que quieres abandonar las notas seleccionadas ({{count}})? Ya no podrás verlas ni editarlas."
      },
      removeParticipant: {
        title: "Quitar participante",
        message: "¿Seguro que quieres quitar a este participante? Ya no podrá ver ni editar esta nota."
      },
      removeParticipants: {
        title: "Quitar participantes",
        message:
          "¿Seguro que quieres quitar a los participantes seleccionados ({{count}})? Ya no podrán ver ni editar estas notas."
      },
      createTag: {
        title: "Crear etiqueta",
        placeholder: "Nombre de la etiqueta"
      },
      deleteTag: {
        title: "Eliminar etiqueta",
        message: "¿Seguro que quieres eliminar esta etiqueta? ¡Esta acción no se puede deshacer!"
      },
      deleteTags: {
        title: "Eliminar etiquetas",
        message:
          "¿Seguro que quieres eliminar las etiquetas seleccionadas ({{count}})? ¡Esta acción no se puede deshacer!"
      },
      renameTag: {
        title: "Cambiar nombre de la etiqueta",
        placeholder: "Nuevo nombre de la etiqueta"
      }
    },
    header: {
      title: "Notas",
      selected: "Selección: {{count}}",
      menu: {
        settings: "Ajustes"
      },
      dropdown: {
        types: {
          markdown: "Markdown",
          checklist: "Lista de tareas",
          text: "Texto",
          rich: "Texto enriquecido",
          code: "Código"
        },
        items: {
          selectAll: "Seleccionar todo",
          deselectAll: "Deseleccionar todo"
        }
      }
    },
    content: {
      tools: {
        bold: "Negrita",
        italic: "Cursiva",
        underline: "Subrayado",
        strike: "Tachado",
        heading: "Encabezado",
        bulletList: "Lista con viñetas",
        orderedList: "Lista numerada",
        quote: "Cita",
        code: "Código",
        link: "Enlace",
        undo: "Deshacer",
        redo: "Rehacer"
      },
      placeholders: {
        text: "Escribe aquí tu texto...",
        code: "Escribe aquí tu código..."
      }
    }
  },
  listEmpty: {
    error: "Se ha producido un error, inténtalo de nuevo más tarde",
    empty: "No hay nada",
    emptySearch: "Nada coincide con la búsqueda"
  },
  settings: {
    advanced: {
      title: "Avanzado",
      prompts: {
        clearCache: {
          title: "Vaciar caché",
          message:
            "Al vaciar la caché se eliminan los archivos temporales. Esto puede interrumpir las subidas o descargas en curso. ¿Seguro que quieres continuar?"
        },
        clearThumbnails: {
          title: "Borrar miniaturas",
          message:
            "Si borras las miniaturas, la app tendrá que volver a descargar todas las que se muestren. ¿Seguro que quieres continuar?"
        },
        clearTrackPlayer: {
          title: "Vaciar caché del reproductor",
          message:
            "Al vaciar la caché del reproductor se eliminan las pistas e imágenes guardadas en ella. Después, la carga puede tardar más. ¿Seguro que quieres continuar?"
        },
        clearOfflineFiles: {
          title: "Borrar copias locales",
          message:
            "Se borrarán las copias locales de todos los archivos disponibles sin conexión. ¿Seguro que quieres continuar?"
        }
      },
      items: {
        clearCache: "Vaciar caché",
        clearThumbnails: "Borrar miniaturas",
        clearTrackPlayer: "Vaciar caché del reproductor",
        clearOfflineFiles: "Borrar copias locales",
        fileProviderCache: "Caché del proveedor de archivos",
        documentsProviderCache: "Caché del proveedor de documentos",
        documentsProviderCacheInfo:
          "La caché del proveedor de documentos acelera el acceso a los archivos cuando usas Orvex en otras apps.",
        fileProviderCacheInfo:
          "La caché del proveedor de archivos acelera el acceso a los archivos cuando usas Orvex en otras apps."
      }
    },
    contacts: {
      title: "Contactos",
      tabs: {
        all: "Todos",
        online: "Conectados",
        offline: "Desconectados",
        blocked: "Bloqueados",
        requests: "Solicitudes",
        pending: "Enviadas"
      },
      listEmpty: {
        all: {
          error: "No se han podido cargar tus contactos, inténtalo de nuevo más tarde",
          empty: "No hay contactos",
          emptySearch: "Ningún contacto coincide con la búsqueda"
        },
        online: {
          error: "No se han podido cargar tus contactos, inténtalo de nuevo más tarde",
          empty: "No hay contactos conectados",
          emptySearch: "Ningún contacto conectado coincide con la búsqueda"
        },
        offline: {
          error: "No se han podido cargar tus contactos, inténtalo de nuevo más tarde",
          empty: "No hay contactos desconectados",
          emptySearch: "Ningún contacto desconectado coincide con la búsqueda"
        },
        blocked: {
          error: "No se han podido cargar tus contactos, inténtalo de nuevo más tarde",
          empty: "No hay contactos bloqueados",
          emptySearch: "Ningún contacto bloqueado coincide con la búsqueda"
        },
        requests: {
          error: "No se han podido cargar tus solicitudes de contacto, inténtalo de nuevo más tarde",
          empty: "No hay solicitudes de contacto",
          emptySearch: "Ninguna solicitud de contacto coincide con la búsqueda"
        },
        pending: {
          error: "No se han podido cargar tus solicitudes de contacto, inténtalo de nuevo más tarde",
          empty: "No hay solicitudes de contacto",
          emptySearch: "Ninguna solicitud de contacto coincide con la búsqueda"
        }
      },
      prompts: {
        removeContact: {
          title: "Eliminar contacto",
          message: "¿Seguro que quieres eliminar este contacto?",
          success: "Se ha eliminado el contacto {{email}}"
        },
        removeContacts: {
          title: "Eliminar contactos",
          message: "¿Seguro que quieres eliminar los contactos seleccionados ({{count}})?",
          success: "Contactos eliminados: {{count}}"
        },
        blockContact: {
          title: "Bloquear contacto",
          message: "¿Seguro que quieres bloquear este contacto?",
          success: "Se ha bloqueado a {{email}}"
        },
        blockContacts: {
          title: "Bloquear contactos",
          message: "¿Seguro que quieres bloquear los contactos seleccionados ({{count}})?",
          success: "Contactos bloqueados: {{count}}"
        },
        unblockContact: {
          title: "Desbloquear contacto",
          message: "¿Seguro que quieres desbloquear este contacto?",
          success: "Se ha desbloqueado a {{email}}"
        },
        unblockContacts: {
          title: "Desbloquear contactos",
          message: "¿Seguro que quieres desbloquear los contactos seleccionados ({{count}})?",
          success: "Contactos desbloqueados: {{count}}"
        },
        sendRequest: {
          title: "Enviar solicitud de contacto",
          placeholder: "Correo electrónico en Orvex",
          success: "Solicitud de contacto enviada a {{email}}"
        }
      }
    },
    events: {
      title: "Eventos",
      event: "Evento",
      events: "Eventos",
      listEmpty: {
        error: "No se han podido cargar tus eventos, inténtalo de nuevo más tarde",
        empty: "No hay eventos",
        emptySearch: "Ningún evento coincide con la búsqueda"
      },
      eventInfo: {
        "2faDisabled": "Autenticación de dos factores desactivada",
        "2faEnabled": "Autenticación de dos factores activada",
        deleteFilePermanently: "Se ha eliminado definitivamente {{name}}",
        deleteAll: "Se han eliminado definitivamente todos los archivos y carpetas",
        codeRedeemed: 'Código "{{code}}" canjeado',
        baseFolderCreated: "Carpeta base creada",
        deleteFolderPermanently: "Se ha eliminado definitivamente {{name}}",
        deleteUnfinished: "Subidas sin terminar eliminadas",
        login: "Sesión iniciada",
        deleteVersioned: "Se han eliminado todas las versiones anteriores de los archivos",
        emailChangeAttempt: "Intento de cambio de correo electrónico",
        emailChanged: "Correo electrónico cambiado",
        passwordChanged: "Contraseña cambiada",
        failedLogin: "Intento fallido de inicio de sesión",
        fileLinkEdited: "Se ha editado el enlace público de {{name}}",
        fileMetadataChanged: "Se han cambiado los metadatos de {{name}}",
        fileMoved: "Se ha movido {{name}}",
        fileRenamed: "Se ha cambiado el nombre de {{oldName}} a {{newName}}",
        fileShared: "Se ha compartido {{name}} con {{email}}",
        fileUploaded: "Se ha subido {{name}}",
        fileRestored: "Se ha restaurado {{name}}",
        fileRm: "Se ha eliminado {{name}}",
        fileTrash: "Se ha movido {{name}} a la papelera",
        fileVersioned: "Se ha guardado una nueva versión de {{name}}",
        folderColorChanged: "Se ha cambiado el color de la carpeta {{name}}",
        folderLinkEdited: "Se ha editado el enlace público de una carpeta",
        folderMetadataChanged: "Se han cambiado los metadatos de la carpeta {{name}}",
        folderMoved: "Se ha movido la carpeta {{name}}",
        folderRenamed: "Se ha cambiado el nombre de la carpeta {{oldName}} a {{newName}}",
        folderShared: "Se ha compartido la carpeta {{name}} con {{email}}",
        folderRestored: "Se ha restaurado la carpeta {{name}}",
        folderTrash: "Se ha movido la carpeta {{name}} a la papelera",
        itemFavorited: "Se ha añadido {{name}} a favoritos",
        itemUnfavorited: "Se ha quitado {{name}} de favoritos",
        removedSharedInItems: "Se han quitado elementos compartidos por {{email}}",
        removedSharedOutItems: "Se han dejado de compartir elementos con {{email}}",
        requestAccountDeletion: "Eliminación de la cuenta solicitada",
        subFolderCreated: "Se ha creado la carpeta {{name}}",
        trashEmptied: "Papelera vaciada",
        versionedFileRestored: "Se ha restaurado una versión de {{name}}"
      }
    },
    biometric: {
      title: "Seguridad",
      lockAppAfter: {
        never: "Nunca",
        immediately: "De inmediato",
        oneMinute: "Tras 1 minuto",
        fiveMinutes: "Tras 5 minutos",
        tenMinutes: "Tras 10 minutos",
        fifteenMinutes: "Tras 15 minutos",
        thirtyMinutes: "Tras 30 minutos",
        oneHour: "Tras 1 hora",
        minutes: "Tras {{minutes}} min"
      },
      items: {
        biometricAuth: "Autenticación biométrica",
        lockAppAfter: "Bloquear la app",
        pinOnly: "Solo PIN"
      },
      prompts: {
        enable: {
          title: "Configurar PIN de respaldo",
          placeholder: "PIN de respaldo"
        },
        enableConfirm: {
          title: "Confirmar PIN de respaldo",
          placeholder: "Confirma el PIN"
        },
        disable: {
          title: "Desactivar autenticación biométrica",
          message: "¿Seguro que quieres desactivar la autenticación biométrica?"
        },
        fileProvider: {
          title: "Proveedor de archivos activado",
          message:
            "Si activas la autenticación biométrica, se desactivará el proveedor de archivos y no podrás acceder a tus archivos desde otras apps mediante el proveedor de archivos de Orvex. ¿Quieres continuar?"
        },
        documentsProvider: {
          title: "Proveedor de documentos activado",
          message:
            "Si activas la autenticación biométrica, se desactivará el proveedor de documentos y no podrás acceder a tus archivos desde otras apps mediante el proveedor de documentos de Orvex. ¿Quieres continuar?"
        }
      },
      errors: {
        pinTooShort: "El PIN de respaldo debe tener al menos 4 dígitos.",
        pinTooLong: "El PIN de respaldo no puede tener más de 128 dígitos.",
        pinNotMatching: "Los PIN de respaldo no coinciden.",
        biometricAuthNotAvailable:
          "La autenticación biométrica no está disponible en este dispositivo. Activa la autenticación solo con PIN o usa un dispositivo que la admita."
      }
    },
    security: {
      title: "Seguridad",
      items: {
        changePassword: "Cambiar contraseña",
        "2fa": "Autenticación de dos factores",
        biometricAuth: "Autenticación biométrica",
        exportMasterKeys: "Exportar claves maestras"
      },
      prompts: {
        changePassword1: {
          title: "Cambiar contraseña",
          message:
            "Al cambiar la contraseña se cerrará tu sesión y tendrás que iniciarla de nuevo con la nueva contraseña."
        },
        currentPassword: {
          title: "Tu contraseña actual",
          placeholder: "Contraseña actual"
        },
        newPassword: {
          title: "Tu nueva contraseña",
          placeholder: "Nueva contraseña"
        },
        confirmNewPassword: {
          title: "Confirmar nueva contraseña",
          placeholder: "Confirma la contraseña"
        }
      },
      errors: {
        passwordsDoNotMatch: "Las nuevas contraseñas no coinciden.",
        unknownOutcome:
          "Se ha perdido la conexión y es posible que tu contraseña haya cambiado. Si tienes que volver a iniciar sesión, usa la nueva.",
        weak: "Tu nueva contraseña es demasiado débil. Elige una más segura. Debe tener al menos 10 caracteres y combinar mayúsculas, minúsculas, números y caracteres especiales."
      }
    },
    twoFactorAuth: {
      title: "Seguridad",
      copyKey: "Copiar clave",
      copied: "Clave copiada al portapapeles",
      recoveryKeysMissing:
        "Las claves de recuperación no han llegado. Desactiva la autenticación de dos factores y vuelve a activarla para obtener otras nuevas.",
      items: {
        "2fa": "Autenticación de dos factores"
      },
      prompts: {
        enable: {
          title: "Introducir código",
          placeholder: "Código"
        }
      }
    },
    account: {
      title: "Cuenta",
      items: {
        changeAvatar: "Cambiar avatar",
        emailAddress: "Correo electrónico",
        personalInformation: "Información personal",
        nickname: "Apodo",
        gdpr: "Información del RGPD",
        more: "Más ajustes de la cuenta",
        fileVersioning: "Versiones de archivos",
        fileVersioningInfo:
          "Activa las versiones de archivos para conservar un historial de los cambios que hagas en ellos.",
        loginAlerts: "Avisos de inicio de sesión",
        loginAlertsInfo: "Recibe un aviso cuando se acceda a tu cuenta.",
        deleteVersionedFiles: "Eliminar versiones anteriores",
        deleteAllFilesAndDirectories: "Eliminar todos los archivos y carpetas",
        logout: "Cerrar sesión",
        requestAccountDeletion: "Solicitar eliminación de la cuenta",
        requestAccountDeletionInfo:
          "Solicita la eliminación de tu cuenta. Te enviaremos un correo con más instrucciones."
      },
      prompts: {
        logout: {
          title: "Cerrar sesión",
          revoked:
            "Este dispositivo ya no tiene acceso a tu cuenta, por ejemplo porque la contraseña se cambió en otro lugar. Cierra la sesión aquí e iníciala de nuevo.",
          unsaved: "Lo siguiente no se ha podido guardar ni enviar y se perderá: {{names}}",
          message: "¿Seguro que quieres cerrar sesión? Tendrás que iniciarla de nuevo para acceder a tu cuenta."
        },
        deleteAccount: {
          title: "Solicitar eliminación de la cuenta",
          message:
            "¿Seguro que quieres solicitar la eliminación de tu cuenta? Recibirás un correo con más instrucciones."
        },
        "2fa": {
          title: "Autenticación de dos factores",
          placeholder: "Código"
        },
        deleteAllFilesAndDirectories1: {
          title: "Eliminar todos los archivos y carpetas",
          message: "¿Seguro que quieres eliminar todos los archivos y carpetas? ¡Esta acción no se puede deshacer!"
        },
        deleteAllFilesAndDirectories2: {
          title: "Eliminar todos los archivos y carpetas",
          message: "¿De verdad quieres hacerlo? ¡Esta acción no se puede deshacer!"
        },
        deleteVersionedFiles1: {
          title: "Eliminar versiones anteriores",
          message:
            "¿Seguro que quieres eliminar todas las versiones anteriores de tus archivos? ¡Esta acción no se puede deshacer!"
        },
        deleteVersionedFiles2: {
          title: "Eliminar versiones anteriores",
          message: "¿De verdad quieres hacerlo? ¡Esta acción no se puede deshacer!"
        },
        changeEmail: {
          newEmail: {
            title: "Nuevo correo electrónico",
            placeholder: "Nuevo correo electrónico"
          },
          confirmEmail: {
            title: "Confirmar nuevo correo electrónico",
            placeholder: "Confirma el nuevo correo"
          },
          password: {
            title: "Tu contraseña",
            placeholder: "Contraseña"
          }
        },
        updateNickname: {
          title: "Cambiar apodo",
          placeholder: "Nuevo apodo"
        },
        more: {
          title: "Abrir la app web",
          message: "Hay más ajustes en la app web. ¿Quieres abrirla ahora?"
        }
      },
      errors: {
        notAPicture: "Este archivo no es una imagen.",
        emailsNotMatching: "Las nuevas direcciones de correo no coinciden.",
        avatarLimit: "La imagen del avatar supera el límite de 3 MiB."
      }
    },
    index: {
      title: "Ajustes",
      back: "Atrás",
      items: {
        used: "{{used}} de {{max}} en uso ({{percentage}} %)",
        security: "Seguridad",
        events: "Eventos",
        cameraUpload: "Subida automática de fotos",
        fileProvider: "Proveedor de archivos",
        fileProviderInfo: "Activa la integración con Archivos de iOS para acceder a tus archivos fuera de la app.",
        documentsProvider: "Proveedor de documentos",
        documentsProviderInfo:
          "Activa la integración con Archivos de Android para acceder a tus archivos fuera de la app.",
        contacts: "Contactos",
        advanced: "Avanzado",
        account: "Cuenta",
        appearance: "Apariencia"
      },
      prompts: {
        fileProvider: {
          title: "Autenticación biométrica activada",
          message:
            "Si activas el proveedor de archivos, se desactivará la autenticación biométrica y no podrás usarla para desbloquear la app. ¿Quieres continuar?"
        },
        documentsProvider: {
          title: "Autenticación biométrica activada",
          message:
            "Si activas el proveedor de documentos, se desactivará la autenticación biométrica y no podrás usarla para desbloquear la app. ¿Quieres continuar?"
        }
      }
    },
    appearance: {
      title: "Apariencia",
      items: {
        startOn: "Pantalla inicial",
        startOn_home: "Inicio",
        startOn_drive: "Archivos",
        startOn_photos: "Fotos",
        startOn_chats: "Chats",
        startOn_notes: "Notas"
      }
    },
    personal: {
      title: "Información personal",
      items: {
        firstName: "Nombre",
        lastName: "Apellidos",
        city: "Ciudad",
        country: "País",
        companyName: "Nombre de la empresa",
        vatId: "Número de IVA",
        street: "Calle",
        postalCode: "Código postal",
        streetNumber: "Número"
      },
      prompts: {
        edit: {
          title: "Editar"
        }
      }
    }
  },
  photos: {
    title: "Fotos",
    list: {
      empty: "Aún no hay fotos",
      emptySearch: "Ninguna foto coincide con la búsqueda",
      error: "No se han podido cargar tus fotos, inténtalo de nuevo más tarde"
    },
    state: {
      paused: "En pausa",
      synced: "Sincronizado",
      syncing: "Sincronizando",
      syncingProgress: "Sincronizados: {{done}} de {{total}}"
    },
    menu: {
      settings: "Ajustes"
    },
    header: {
      selected: "Selección: {{count}}"
    },
    settings: {
      albums: {
        title: "Álbumes",
        item: {
          missing: "Falta o ha cambiado de nombre",
          subTitle: "Elementos: {{count}}"
        },
        list: {
          empty: "No hay álbumes",
          emptySearch: "Ningún álbum coincide con la búsqueda",
          error: "No se han podido cargar tus álbumes, inténtalo de nuevo más tarde"
        }
      },
      index: {
        title: "Ajustes",
        items: {
          enabled: "Activada",
          albums: "Álbumes",
          albumsInfo: "Elige qué álbumes incluir en la subida automática.",
          cloudDirectory: "Carpeta en la nube",
          cloudDirectoryNotSet: "Sin elegir",
          videos: "Vídeos",
          videosInfo: "Incluye los vídeos en la subida automática.",
          cellular: "Datos móviles",
          cellularInfo: "Permite la subida automática con datos móviles. Puede consumir muchos datos.",
          background: "En segundo plano",
          backgroundInfo:
            "Permite la subida automática en segundo plano. Puede gastar mucha batería. En segundo plano solo se suben imágenes. No funciona si fuerzas el cierre de la app.",
          lowBattery: "Batería baja",
          lowBatteryInfo: "Desactiva la subida automática cuando la batería está baja.",
          compress: "Comprimir",
          compressInfo:
            "Comprime las fotos para ahorrar espacio. Puede reducir la calidad de las fotos. Compresión JPG con una calidad del 80 %.",
          permissionsError: "Error de permisos",
          permissionsErrorInfo: "Permite que la app acceda a tus fotos y vídeos en los ajustes del sistema.",
          onlyDeltasAfterActivation: "Tras la activación",
          onlyDeltasAfterActivationInfo:
            "Si está activado, solo se subirán las fotos y los vídeos hechos después de activar la subida automática."
        },
        errors: {
          noPermissions: "Para ver tus fotos, debes permitir el acceso a ellas.",
          noAlbumsSelected: "Selecciona al menos un álbum del que subir fotos.",
          invalidCloudDirectory: "La carpeta en la nube seleccionada no es válida. Selecciona una carpeta válida."
        }
      }
    }
  },
  tabBar: {
    home: "Inicio",
    drive: "Archivos",
    photos: "Fotos",
    notes: "Notas",
    chats: "Chats",
    settings: "Ajustes"
  },
  auth: {
    registrationSuccessful: "¡Registro completado! Revisa tu correo electrónico para confirmar tu cuenta.",
    prompts: {
      "2fa": {
        title: "Autenticación de dos factores",
        placeholder: "Código"
      },
      resendConfirmation: {
        title: "Reenviar confirmación",
        placeholder: "Correo electrónico",
        success: "Correo de confirmación enviado a {{email}}, si la dirección está registrada."
      },
      forgotPassword: {
        title: "Contraseña olvidada",
        placeholder: "Correo electrónico",
        success:
          "Si la dirección está registrada, recibirás un correo con instrucciones para restablecer tu contraseña."
      }
    },
    index: {
      signUp: "Registrarse gratis",
      login: "Iniciar sesión",
      hero: {
        first: "Cifrado de extremo a extremo",
        second: "Plataforma en la nube"
      }
    },
    login: {
      title: "Iniciar sesión",
      welcome: "¡Hola de nuevo!",
      loginUsingCreds: "Inicia sesión con tus credenciales",
      forgotPassword: "¿Has olvidado la contraseña?",
      login: "Iniciar sesión",
      signUp: "Registrarse gratis",
      next: "Siguiente",
      submit: "Iniciar sesión",
      header: {
        cancel: "Cancelar"
      },
      errors: {
        emptyFields: "Rellena todos los campos."
      },
      form: {
        email: {
          label: "Correo electrónico",
          placeholder: "Escribe tu correo electrónico"
        },
        password: {
          label: "Contraseña",
          placeholder: "Escribe tu contraseña"
        }
      }
    },
    register: {
      title: "Registrarse",
      createAccount: "Crear cuenta",
      resendConfirmationEmail: "Reenviar correo de confirmación",
      next: "Siguiente",
      header: {
        cancel: "Cancelar",
        title: "Registrarse"
      },
      hero: {
        create: "Crea tu cuenta gratuita",
        description: "Elige tus credenciales para empezar a usar tu cuenta de Orvex."
      },
      form: {
        email: {
          label: "Correo electrónico",
          placeholder: "Escribe tu correo electrónico"
        },
        confirmEmail: {
          label: "Confirmar correo electrónico",
          placeholder: "Confirma tu correo electrónico"
        },
        password: {
          label: "Contraseña",
          placeholder: "Escribe tu contraseña"
        },
        confirmPassword: {
          label: "Confirmar contraseña",
          placeholder: "Confirma tu contraseña"
        }
      },
      passwordStrength: {
        length: "Longitud",
        uppercase: "Mayúsculas",
        lowercase: "Minúsculas",
        numbers: "Números",
        specialCharacters: "Caracteres especiales",
        weak: "Débil",
        medium: "Media",
        strong: "Fuerte",
        best: "Excelente"
      },
      errors: {
        emptyFields: "Rellena todos los campos.",
        passwordsDoNotMatch: "Las contraseñas no coinciden.",
        emailAddressesDoNotMatch: "Las direcciones de correo no coinciden.",
        weakPassword:
          "Tu contraseña es demasiado débil. Elige una más segura. Debe tener al menos 10 caracteres y combinar mayúsculas, minúsculas, números y caracteres especiales."
      }
    }
  },
  editPublicLink: {
    title: "Editar enlace público",
    cancel: "Cancelar",
    shareDialogTile: "Enlace público de Orvex",
    unsavedChanges: "Cambios sin guardar",
    prompts: {
      keepPassword: "El servidor no puede leer la contraseña del enlace. Escríbela de nuevo para conservarla.",
      editPassword: {
        title: "Editar contraseña",
        placeholder: "Déjalo vacío para quitarla"
      }
    },
    items: {
      enabled: "Activado",
      password: "Contraseña",
      edit: "Editar",
      expiration: "Caducidad",
      expirationNever: "Nunca",
      expiration1h: "1 hora",
      expiration6h: "6 horas",
      expiration12h: "12 horas",
      expiration1d: "1 día",
      expiration3d: "3 días",
      expiration7d: "7 días",
      expiration14d: "14 días",
      expiration30d: "30 días",
      downloadButton: "Botón de descarga",
      shareLink: "Compartir enlace"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "Contactos",
      cancel: "Cancelar",
      done: "Listo",
      selectContact: "Contactos"
    },
    toolbar: {
      selected: "Selección: {{countOrName}}"
    },
    list: {
      footer: "Contactos: {{count}}",
      empty: "Aún no hay contactos",
      emptySearch: "Ningún contacto coincide con la búsqueda",
      error: "No se han podido cargar tus contactos, inténtalo de nuevo más tarde"
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "Elegir elementos",
      cancel: "Cancelar",
      done: "Listo",
      selectItem: "Elegir elemento",
      selectFile: "Elegir archivo",
      selectDirectory: "Elegir carpeta",
      selectFiles: "Elegir archivos",
      selectDirectories: "Elegir carpetas",
      drive: "Archivos",
      selectRoot: "Elegir carpeta principal",
      selectParent: "Elegir {{parent}}"
    },
    toolbar: {
      selected: "Selección: {{countOrName}}"
    },
    list: {
      footer: "Elementos: {{count}}",
      empty: "Aún no has subido nada",
      emptySearch: "Ningún elemento coincide con la búsqueda",
      error: "No se han podido cargar tus archivos, inténtalo de nuevo más tarde"
    },
    prompts: {
      createDirectory: {
        title: "Crear carpeta",
        placeholder: "Nombre de la carpeta",
        success: "Se ha creado {{name}}"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "Selección: {{countOrName}}",
    header: {
      selectPlaylists: "Elegir listas",
      cancel: "Cancelar",
      done: "Listo",
      selectPlaylist: "Elegir lista"
    },
    toolbar: {
      selected: "Selección: {{countOrName}}"
    },
    list: {
      footer: "Listas de reproducción: {{count}}",
      empty: "Aún no hay listas de reproducción",
      emptySearch: "Ninguna lista de reproducción coincide con la búsqueda",
      error: "No se han podido cargar tus listas de reproducción, inténtalo de nuevo más tarde"
    },
    item: {
      subTitle: "Pistas: {{count}}, actualizada: {{date}}"
    },
    prompts: {
      createPlaylist: {
        title: "Crear lista de reproducción",
        placeholder: "Nombre de la lista"
      }
    }
  },
  shareIntent: {
    header: {
      title: "Guardar en Orvex",
      cancel: "Cancelar",
      upload: "Subir"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "Pistas: {{count}}, actualizada: {{date}}",
      menu: {
        play: "Reproducir",
        delete: "Eliminar",
        addToQueue: "Añadir a la cola",
        cancel: "Cancelar"
      }
    },
    list: {
      footer: "Listas de reproducción: {{count}}",
      empty: "Aún no hay listas de reproducción",
      emptySearch: "Ninguna lista de reproducción coincide con la búsqueda",
      error: "No se han podido cargar tus listas de reproducción, inténtalo de nuevo más tarde"
    },
    playlist: {
      item: {
        menu: {
          play: "Reproducir",
          addToPlaylist: "Añadir a una lista",
          addToQueue: "Añadir a la cola",
          removeFromPlaylist: "Quitar de la lista",
          cancel: "Cancelar"
        }
      },
      list: {
        footer: "Pistas: {{count}}",
        empty: "Aún no hay pistas",
        emptySearch: "Ninguna pista coincide con la búsqueda",
        error: "No se han podido cargar tus pistas, inténtalo de nuevo más tarde"
      }
    },
    bottom: {
      clearQueue: "Vaciar la cola",
      position: "Posición",
      shuffle: "Orden aleatorio",
      previous: "Pista anterior",
      next: "Pista siguiente",
      repeatOff: "Repetición: desactivada",
      repeatTrack: "Repetición: pista",
      repeatQueue: "Repetición: cola",
      unknownTitle: "Título desconocido",
      unknownArtist: "Artista desconocido",
      noTrackQueued: "No hay pistas en la cola"
    },
    prompts: {
      createPlaylist: {
        title: "Crear lista de reproducción",
        placeholder: "Nombre de la lista"
      },
      deletePlaylist: {
        title: "Eliminar lista de reproducción",
        message: "¿Seguro que quieres eliminar esta lista de reproducción? ¡Esta acción no se puede deshacer!"
      }
    },
    header: {
      title: "Listas de reproducción"
    }
  },
  transfers: {
    info: "Transferencias en curso: {{ongoingTransfers}} ({{speed}}), tiempo restante: {{remaining}}",
    infoNoTime: "Transferencias en curso: {{ongoingTransfers}} ({{speed}})",
    noOngoingTransfers: "No hay transferencias en curso",
    notUploaded: "No se han podido subir {{missing}} de {{total}} archivos. {{reason}}",
    interrupted: "La aplicación se cerró durante la subida.",
    header: {
      title: "Transferencias",
      back: "Atrás"
    },
    list: {
      empty: "Aún no hay transferencias",
      emptySearch: "Ninguna transferencia coincide con la búsqueda",
      error: "No se han podido cargar tus transferencias, inténtalo de nuevo más tarde"
    },
    transfer: {
      resume: "Reanudar",
      pause: "Pausar",
      cancel: "Cancelar",
      cancelAll: "Cancelar todo",
      stop: "Detener",
      stopAll: "Detener todo"
    }
  },
  textEditor: {
    unsavedChanges: "Cambios sin guardar",
    savedBeside: "Este archivo se ha modificado o eliminado mientras tanto. Tu texto se ha guardado como {{name}}.",
    readOnly: "Solo lectura",
    savedSuccess: "Guardado correctamente",
    saved: "Guardado",
    header: {
      back: "Atrás"
    }
  },
  contacts: {
    menu: {
      remove: "Eliminar",
      block: "Bloquear",
      unblock: "Desbloquear",
      cancel: "Cancelar",
      accept: "Aceptar",
      decline: "Rechazar"
    }
  },
  biometric: {
    appLockedFor: "App bloqueada durante {{seconds}} s",
    authenticateUsingPin: "Usar el PIN",
    authenticateUsingBiometrics: "Usar la biometría",
    prompts: {
      pin: {
        title: "Escribe tu PIN",
        placeholder: "PIN"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "Demasiados intentos incorrectos. Inténtalo de nuevo más tarde.",
      incorrectPin: "PIN incorrecto. Inténtalo de nuevo."
    }
  },
  offlineListHeader: {
    title: "Modo sin conexión"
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
 * The satisfies check on the literal tests it against Catalogue without replacing its inferred
 * type, so importers see the object's own shape and a required key left out stops compilation
 * here, not where the text is used. Being a default export, it has no fixed name on the importing
 * side. Each importer receives a reference to the same unfrozen object, so changing a string at
 * run time would change it for all of them; treat it as read-only.
 */
export default es
