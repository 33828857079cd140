/*
 * Holds the Portuguese interface texts as one nested object of plain strings, grouped by screen or
 * feature, with no logic of its own. The import brings in only a type, so it is erased on
 * compilation and the English catalogue is not loaded through this module. That type serves as the
 * contract: the object is checked against it where it is declared, then handed out as the default
 * export. Texts that need run-time values carry named slots in double braces, which whoever
 * displays the text has to fill.
 */
import type { Catalogue } from "./en"

/**
 * Keys are identifiers shared with the Catalogue type, so only the values are translated; a
 * required key left out, or a key the type does not know, fails the type check at the closing
 * satisfies. Slot names in double braces must stay exactly as spelled, though they may move within
 * the sentence: filesNotDownloaded with missing 2 and total 5 reads "Não foi possível baixar 2 de
 * 5 arquivos:". Some item menu texts come in pairs ending in _one and _other, where only the
 * latter shows the number: share_other with count 3 reads "Compartilhar 3 Itens". Keep both halves
 * when changing either.
 */
const pt = {
  copiedToClipboard: "Copiado para a área de transferência",
  loading: "Carregando",
  localAuthentication: {
    cancelLabel: "Cancelar",
    promptMessage: "Autentique-se para continuar"
  },
  errors: {
    title: "Erro",
    cannotOpenURL: "Não é possível abrir a URL.",
    passwordProtected: "Este documento está protegido por senha.",
    screenFailed: "Não foi possível exibir esta tela.",
    tryAgain: "Tentar novamente",
    youAreOffline: "Você está offline no momento. Por favor, verifique sua conexão com a internet.",
    notEnoughDiskSpace: "Não há espaço livre suficiente neste dispositivo.",
    filesNotDownloaded: "Não foi possível baixar {{missing}} de {{total}} arquivos:",
    sharingNotAvailable: "O compartilhamento não está disponível neste dispositivo.",
    nameTaken: "Já existe um item com este nome.",
    invalidName: "Este nome não é permitido.",
    tooLarge: "O conteúdo é grande demais.",
    wrongCredentials: "Endereço de email ou senha incorretos.",
    wrongPassword: "Senha incorreta.",
    wrongCode: "Código incorreto.",
    emailNotConfirmed: "Por favor, confirme primeiro seu endereço de email.",
    emailTaken: "Este endereço de email já está cadastrado.",
    userNotFound: "Não há usuário com este endereço de email.",
    openInAnotherTab: "O Orvex está aberto em outra aba. Feche a outra aba para continuar aqui.",
    cannotStart: "O Orvex não pode ser iniciado neste navegador.",
    fileChanged: "Este arquivo foi alterado ou removido nesse meio-tempo. Abra-o novamente pelo diretório.",
    itemNoLongerExists: "Este item não existe mais.",
    publicLinkNoLongerExists: "Este link público não existe mais.",
    playlistNoLongerExists: "Esta playlist não existe mais.",
    trackCannotBePlayed: "Não é possível reproduzir esta faixa."
  },
  alertPrompt: {
    defaults: {
      title: "Título",
      okText: "OK",
      cancelText: "Cancelar"
    },
    leaveWithoutSaving: "Deseja sair sem salvar as alterações?",
    exportMasterKeys: {
      title: "Exportar chaves mestres",
      message:
        "Você ainda não exportou suas chaves mestras. É altamente recomendável exportá-las agora e guardá-las em um local seguro.",
      okText: "Exportar",
      cancelText: "Mais tarde"
    },
    storageUsageOverLimit: {
      title: "Limite de armazenamento excedido",
      message:
        "Você excedeu seu limite de armazenamento. Por favor, libere espaço ou atualize seu plano para evitar a exclusão indesejada de dados.",
      okText: "Atualizar",
      cancelText: "Mais tarde"
    },
    exportMasterKeys2: {
      title: "Exportar chaves mestras",
      message:
        "É altamente recomendável exportar suas chaves mestras e guardá-las em um local seguro. Sem suas chaves mestras, você não poderá acessar seus dados se esquecer sua senha.",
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
    itemSharedWith: "{{name}} compartilhado com {{email}}",
    itemShared: "{{name}} compartilhado",
    header: {
      title: {
        drive: "Unidade",
        selected: "{{count}} selecionado(s)",
        recents: "Recentes",
        favorites: "Favoritos",
        sharedIn: "Recebidos",
        sharedOut: "Compartilhados",
        offline: "Disponível offline",
        links: "Links públicos",
        trash: "Lixeira"
      },
      rightView: {
        selectAll: "Selecionar tudo",
        deselectAll: "Desmarcar tudo",
        actionSheet: {
          cancel: "Cancelar",
          noMediaPermissions: "Você precisa permitir o acesso à mídia para enviar fotos e vídeos.",
          itemsUploaded: "{{count}} itens carregados",
          directoryNamePlaceholder: "Nome do diretório",
          textFileNamePlaceholder: "Nome do arquivo de texto",
          upload: {
            files: "Enviar arquivos",
            directory: "Diretório de upload",
            media: "Enviar mídia",
            uploaded: "{{name}} carregado",
            emptyDirectory: "O diretório selecionado está vazio."
          },
          create: {
            textFile: "Criar arquivo de texto",
            directory: "Criar diretório",
            photo: "Tirar foto",
            alreadyExists: "{{name}} já existe",
            created: "{{name}} criado"
          }
        },
        dropdown: {
          transfers: "Transferências",
          listMode: "Ver como Lista",
          gridMode: "Ver como Grade",
          bulkActions: "Ações em lote",
          sortBy: {
            sortBy: "Ordenar por",
            ascending: "Crescente",
            descending: "Decrescente",
            name: {
              title: "Nome",
              ascendingTitle: "De A a Z",
              descendingTitle: "De Z a A"
            },
            uploadDate: {
              title: "Data de upload",
              ascendingTitle: "Primeiro os mais antigos",
              descendingTitle: "Primeiro os mais recentes"
            },
            lastModified: {
              title: "Última modificação",
              ascendingTitle: "Primeiro os mais antigos",
              descendingTitle: "Primeiro os mais recentes"
            },
            type: {
              title: "Tipo",
              ascendingTitle: "Crescente",
              descendingTitle: "Decrescente"
            },
            size: {
              title: "Tamanho",
              ascendingTitle: "Primeiro os menores",
              descendingTitle: "Primeiro os maiores"
            }
          }
        }
      }
    },
    list: {
      footer: "{{count}} itens",
      empty: "Nenhum item encontrado",
      emptySearch: "Nenhum item encontrado para esta busca",
      error: "Ocorreu um erro ao carregar seu drive, tente novamente mais tarde",
      item: {
        menu: {
          select: "Selecionar",
          deselect: "Desmarcar",
          download: "Baixar",
          publicLink: "Link público",
          share: "Compartilhar",
          export: "Exportar",
          favorite: "Favorito",
          unfavorite: "Remover dos favoritos",
          favorited: "Favoritado",
          selectAll: "Selecionar tudo",
          deselectAll: "Desmarcar tudo",
          info: "Informações",
          rename: "Renomear",
          move: "Mover",
          copyId: "Copiar ID",
          delete: "Excluir",
          trash: "Lixeira",
          restore: "Restaurar",
          preview: "Pré-visualização",
          deletePermanently: "Excluir permanentemente",
          open: "Abrir",
          color: "Cor",
          copyPath: "Copiar caminho",
          makeAvailableOffline: "Disponibilizar offline",
          removeOffline: "Remover arquivo offline",
          downloadFolder: "Baixar pasta",
          saveToGallery: "Salvar na galeria",
          copy: "Copiar",
          id: "ID",
          path: "Caminho",
          location: "Localização",
          versionHistory: "Histórico de versões",
          properties: "Propriedades",
          clipboard: "Área de transferência",
          withUser: "Com um usuário",
          removeSharedIn: "Remover",
          removeSharedOut: "Parar de compartilhar",
          disablePublicLink: "Desativar link",
          availableOffline: "Disponível offline",
          share_one: "Compartilhar item",
          share_other: "Compartilhar {{count}} Itens",
          favorite_one: "Item favorito",
          favorite_other: "Favoritar {{count}} Itens",
          move_one: "Mover Item",
          move_other: "Mover {{count}} Itens",
          trash_one: "Mover para a lixeira",
          trash_other: "Lixeira {{count}} Itens"
        }
      }
    },
    search: {
      list: {
        footer: "{{count}} itens",
        empty: "Nenhum item encontrado",
        emptySearch: "Nenhum item encontrado para esta busca",
        error: "Ocorreu um erro ao carregar os resultados da busca, tente novamente mais tarde"
      }
    },
    prompts: {
      renameItem: {
        title: "Renomear",
        placeholder: "Novo nome"
      },
      trashItem: {
        title: "Mover para a lixeira",
        message: "Tem certeza de que deseja mover este item para a lixeira? Você poderá restaurá-lo mais tarde."
      },
      removeSharedInItem: {
        title: "Remover",
        message:
          "Tem certeza de que deseja remover este item compartilhado com você? Você não poderá mais vê-lo nem acessá-lo."
      },
      removeSharedOutItem: {
        title: "Parar de compartilhar",
        message: "Tem certeza de que deseja parar de compartilhar este item? O usuário não poderá mais acessá-lo."
      },
      deletePermanently: {
        title: "Excluir permanentemente",
        message: "Tem certeza de que deseja excluir este item permanentemente? Esta ação não pode ser desfeita!"
      },
      trashItems: {
        title: "Mover para a lixeira",
        message: "Tem certeza de que deseja mover {{count}} itens para a lixeira? Você poderá restaurá-los mais tarde."
      },
      deleteItemsPermanently: {
        title: "Excluir permanentemente",
        message: "Tem certeza de que deseja excluir {{count}} itens permanentemente? Esta ação não pode ser desfeita!"
      },
      removeSharedInItems: {
        title: "Remover",
        message:
          "Tem certeza de que deseja remover {{count}} itens compartilhados com você dos seus itens? Você não poderá mais vê-los nem acessá-los."
      },
      removeSharedOutItems: {
        title: "Parar de compartilhar",
        message:
          "Tem certeza de que deseja parar de compartilhar {{count}} itens? Os usuários não poderão mais acessá-los."
      },
      disablePublicLink: {
        title: "Desativar link público",
        message: "Tem certeza de que deseja desativar este link público? O endereço dele nunca mais funcionará."
      },
      disablePublicLinks: {
        title: "Desativar links públicos",
        message:
          "Tem certeza de que deseja desativar os links públicos de {{count}} itens? Os links deixarão de funcionar."
      },
      removeOfflineFiles: {
        title: "Remover arquivos offline",
        message:
          "Tem certeza de que deseja remover {{count}} arquivos offline? Eles não estarão mais disponíveis offline."
      }
    }
  },
  gallery: {
    noPreviewAvailable: "Nenhuma prévia disponível"
  },
  nwui: {
    search: {
      placeholder: "Buscar...",
      cancel: "Cancelar"
    }
  },
  sheets: {
    itemInfo: {
      name: "Nome",
      size: "Tamanho",
      type: "Tipo",
      location: "Localização",
      modified: "Modificado",
      uploaded: "Carregado",
      directories: "Pastas",
      files: "Arquivos",
      notAvailable: "N/A",
      creation: "Criado",
      directory: "Pasta"
    },
    colorPicker: {
      select: "Selecionar",
      cancel: "Cancelar"
    }
  },
  fileVersionHistory: {
    header: {
      title: "Histórico de versões"
    },
    list: {
      empty: "Nenhuma versão ainda",
      emptySearch: "Nenhuma versão encontrada para esta busca",
      error: "Ocorreu um erro ao carregar as versões do arquivo, tente novamente mais tarde",
      item: {
        current: "Atual",
        delete: "Excluir",
        restore: "Restaurar"
      }
    },
    alerts: {
      delete: {
        title: "Excluir versão",
        message: "Tem certeza de que deseja excluir esta versão? Esta ação não pode ser desfeita!",
        confirm: "Excluir",
        cancel: "Cancelar"
      },
      restore: {
        title: "Restaurar versão",
        message: "Tem certeza de que deseja restaurar esta versão? Isso substituirá o arquivo atual.",
        confirm: "Restaurar",
        cancel: "Cancelar"
      }
    }
  },
  home: {
    title: "Início",
    container: {
      recents: {
        title: "Recentes"
      },
      favorites: {
        title: "Favoritos"
      },
      sharedIn: {
        title: "Compartilhado com você"
      },
      sharedOut: {
        title: "Compartilhado com outros"
      },
      offline: {
        title: "Disponível offline"
      },
      links: {
        title: "Links públicos"
      },
      trash: {
        title: "Lixeira"
      }
    },
    listEmpty: {
      recents: "Nenhum recente ainda",
      favorites: "Ainda não há favoritos",
      sharedIn: "Ainda não há itens compartilhados",
      sharedOut: "Ainda não há itens compartilhados",
      offline: "Nenhum item offline ainda",
      links: "Nenhum link público ainda",
      trash: "Ainda não há itens na lixeira"
    }
  },
  chats: {
    chat: "Bate-papo",
    chats: "Bate-papos",
    typing: "{{users}} digitando...",
    messages: {
      goToNewest: "Ir para a mensagem mais recente",
      notSent: "Não enviada",
      new: "Novas",
      everyone: "Todos",
      unknown: "Desconhecido",
      edited: "(editada)",
      encryptedTitle: "Bate-papo com criptografia de ponta a ponta",
      encryptedText:
        "O Orvex protege cada bate-papo por padrão com criptografia de ponta a ponta de conhecimento zero.",
      undecryptable: "Não é possível descriptografar a mensagem.",
      menu: {
        copyText: "Copiar texto",
        copyId: "Copiar ID",
        reply: "Responder",
        edit: "Editar",
        delete: "Excluir",
        disableEmbeds: "Desativar embeds",
        cancel: "Cancelar"
      },
      time: {
        now: "Agora",
        todayAt: "Hoje às {{date}}",
        yesterdayAt: "Ontem às {{date}}",
        secondAgo: "{{seconds}} segundo atrás",
        secondsAgo: "{{seconds}} segundos atrás",
        minuteAgo: "{{minutes}} minuto atrás",
        minutesAgo: "{{minutes}} minutos atrás",
        hourAgo: "{{hours}} hora atrás",
        hoursAgo: "{{hours}} horas atrás"
      }
    },
    menu: {
      leave: "Sair",
      delete: "Excluir",
      rename: "Renomear",
      mute: "Silenciar",
      unmute: "Reativar som",
      archive: "Arquivar",
      unarchive: "Desarquivar",
      pin: "Alfinete",
      unpin: "Desafixar",
      favorite: "Favorito",
      unfavorite: "Remover dos favoritos",
      markAsRead: "Marcar como lido",
      participants: "Participantes",
      muted: "Silenciado"
    },
    prompts: {
      deleteMessage: {
        title: "Excluir mensagem",
        message: "Tem certeza de que deseja excluir esta mensagem? Esta ação não pode ser desfeita!"
      },
      disableEmbeds: {
        title: "Desativar embeds",
        message:
          "Tem certeza de que deseja desativar as incorporações desta mensagem? Isso removerá todo o conteúdo incorporado."
      },
      leaveChat: {
        title: "Sair do chat",
        message:
          "Tem certeza de que deseja sair deste bate-papo? Você não poderá mais ver nem enviar mensagens neste bate-papo."
      },
      deleteChat: {
        title: "Excluir chat",
        message:
          "Tem certeza de que deseja excluir este chat? Isso removerá o chat da sua lista e você não poderá mais ver nem enviar mensagens nele."
      },
      leaveChats: {
        title: "Sair dos chats",
        message:
          "Tem certeza de que deseja sair de {{count}} bate-papos? Você não poderá mais ver nem enviar mensagens nesses bate-papos."
      },
      deleteChats: {
        title: "Excluir chats",
        message:
          "Tem certeza de que deseja excluir {{count}} chats? Isso removerá os chats da sua lista e você não poderá mais ver nem enviar mensagens neles."
      },
      noLongerMember: "Você não é mais membro deste bate-papo. Este texto não foi enviado:",
      renameChat: {
        title: "Renomear chat",
        placeholder: "Novo nome"
      }
    },
    participants: {
      participants: "Participantes",
      participant: "Participante",
      menu: {
        remove: "Remover"
      },
      prompts: {
        remove: {
          title: "Remover participante",
          message:
            "Tem certeza de que deseja remover este participante? Ele não poderá mais ver nem enviar mensagens neste bate-papo.",
          success: "{{name}} removido"
        }
      }
    },
    list: {
      empty: "Nenhum chat encontrado",
      emptySearch: "Nenhum chat encontrado para esta busca",
      error: "Ocorreu um erro ao carregar seus bate-papos, tente novamente mais tarde"
    },
    input: {
      placeholder: "Digite uma mensagem",
      send: "Enviar",
      suggestions: {
        emojis: {
          matching: "Emojis correspondentes a {{query}}"
        },
        mention: {
          matching: "Usuários correspondentes a {{query}}"
        },
        replyTo: {
          replyingTo: "Respondendo a {{name}}"
        }
      },
      attachment: {
        continues: "Isso está demorando mais. Os arquivos serão adicionados à mensagem quando estiverem prontos.",
        options: {
          addMedia: "Adicionar mídia",
          addPhotos: "Adicionar fotos da câmera",
          addFiles: "Adicionar arquivos",
          addDriveItems: "Adicionar itens do drive",
          cancel: "Cancelar"
        }
      }
    },
    header: {
      newMessages: "{{count}} novas mensagens",
      search: "Pesquisar conversas...",
      title: "Bate-papos"
    },
    item: {
      draft: "Rascunho",
      you: "Você",
      noMessages: "Ainda não há mensagens"
    }
  },
  notes: {
    title: "Notas",
    list: {
      footer: "{{count}} itens",
      unsaved: "Ainda não salvo",
      keptAsNew: "{{name}} não está mais disponível. Seu texto foi salvo como uma nova nota.",
      empty: "Ainda não há notas",
      emptySearch: "Nenhuma nota encontrada para esta busca",
      error: "Ocorreu um erro ao carregar suas notas, tente novamente mais tarde"
    },
    menu: {
      history: "Histórico",
      participants: "Participantes",
      type: "Tipo",
      pin: "Alfinete",
      unpin: "Desafixar",
      favorite: "Favorito",
      unfavorite: "Remover dos favoritos",
      tags: "Tags",
      duplicate: "Duplicado",
      export: "Exportar",
      clipboard: "Área de transferência",
      copyId: "Copiar ID",
      archive: "Arquivar",
      trash: "Lixeira",
      restore: "Restaurar",
      delete: "Excluir",
      pinned: "Fixado",
      favorited: "Favoritado",
      leave: "Sair",
      preview: "Pré-visualização",
      rename: "Renomear",
      select: "Selecionar",
      deselect: "Desmarcar",
      types: {
        text: "Texto",
        checklist: "Lista de tarefas",
        rich: "Texto formatado",
        md: "Markdown",
        code: "Código"
      }
    },
    participants: {
      title: "Participantes",
      menu: {
        remove: "Remover",
        permissionsWrite: "Permissão para editar"
      },
      list: {
        footer: "{{count}} participantes",
        empty: "Ainda não há participantes",
        emptySearch: "Nenhum participante encontrado para esta busca",
        error: "Ocorreu um erro ao carregar os participantes, tente novamente mais tarde"
      }
    },
    tags: {
      names: {
        all: "Todas",
        favorited: "Favoritado",
        archived: "Arquivado",
        pinned: "Fixado",
        shared: "Compartilhado",
        trash: "Lixeira"
      },
      menu: {
        rename: "Renomear",
        delete: "Excluir",
        favorited: "Favoritado"
      }
    },
    history: {
      title: "Histórico",
      noPreview: "Nenhuma prévia disponível",
      restore: "Restaurar",
      list: {
        footer: "{{count}} itens",
        empty: "Nenhum histórico disponível",
        emptySearch: "Nenhum registro encontrado para esta busca",
        error: "Ocorreu um erro ao carregar o histórico, tente novamente mais tarde"
      },
      prompts: {
        restore: {
          title: "Restaurar nota",
          message: "Tem certeza de que deseja restaurar esta versão da nota? Isso substituirá a nota atual."
        }
      }
    },
    prompts: {
      createNote: {
        title: "Criar nota",
        placeholder: "Título da nota"
      },
      trashNote: {
        title: "Mover para a lixeira",
        message: "Tem certeza de que deseja mover esta nota para a lixeira? Você poderá restaurá-la mais tarde."
      },
      trashNotes: {
        title: "Mover para a lixeira",
        message: "Tem certeza de que deseja mover {{count}} notas para a lixeira? Você poderá restaurá-las mais tarde."
      },
      renameNote: {
        title: "Renomear nota",
        placeholder: "Novo nome"
      },
      deleteNote: {
        title: "Excluir nota",
        message: "Tem certeza de que deseja excluir esta nota permanentemente? Esta ação não pode ser desfeita!"
      },
      deleteNotes: {
        title: "Excluir notas",
        message: "Tem certeza de que deseja excluir {{count}} notas permanentemente? Esta ação não pode ser desfeita!"
      },
      leaveNote: {
        title: "Deixar nota",
        message: "Tem certeza de que deseja deixar esta nota? Você não poderá mais vê-la nem editá-la."
      },
      leaveNotes: {
        title: "Deixar notas",
        message: "Tem certeza de que deseja deixar {{count}} notas? Você não poderá mais vê-las nem editá-las."
      },
      removeParticipant: {
        title: "Remover participante",
        message: "Tem certeza de que deseja remover este participante? Ele não poderá mais ver nem editar esta nota."
      },
      removeParticipants: {
        title: "Remover participantes",
        message:
          "Tem certeza de que deseja remover {{count}} participantes? Eles não poderão mais ver nem editar estas notas."
      },
      createTag: {
        title: "Criar tag",
        placeholder: "Nome da etiqueta"
      },
      deleteTag: {
        title: "Excluir etiqueta",
        message: "Tem certeza de que deseja excluir esta etiqueta? Esta ação não pode ser desfeita!"
      },
      deleteTags: {
        title: "Excluir etiquetas",
        message: "Tem certeza de que deseja excluir {{count}} etiquetas? Esta ação não pode ser desfeita!"
      },
      renameTag: {
        title: "Renomear tag",
        placeholder: "Novo nome da tag"
      }
    },
    header: {
      title: "Notas",
      selected: "{{count}} selecionado(s)",
      menu: {
        settings: "Configurações"
      },
      dropdown: {
        types: {
          markdown: "Markdown",
          checklist: "Lista de tarefas",
          text: "Texto",
          rich: "Texto formatado",
          code: "Código"
        },
        items: {
          selectAll: "Selecionar tudo",
          deselectAll: "Desmarcar tudo"
        }
      }
    },
    content: {
      tools: {
        bold: "Negrito",
        italic: "Itálico",
        underline: "Sublinhado",
        strike: "Riscado",
        heading: "Título",
        bulletList: "Lista com marcadores",
        orderedList: "Lista numerada",
        quote: "Citação",
        code: "Código",
        link: "Link",
        undo: "Desfazer",
        redo: "Refazer"
      },
      placeholders: {
        text: "Escreva seu texto aqui...",
        code: "Escreva seu código aqui..."
      }
    }
  },
  listEmpty: {
    error: "Houve um erro, por favor tente novamente mais tarde",
    empty: "Nada encontrado",
    emptySearch: "Nada encontrado para esta busca"
  },
  settings: {
    advanced: {
      title: "Avançado",
      prompts: {
        clearCache: {
          title: "Limpar cache",
          message:
            "Limpar o cache removerá os arquivos temporários. Isso pode interromper uploads ou downloads em andamento. Tem certeza de que deseja continuar?"
        },
        clearThumbnails: {
          title: "Limpar miniaturas",
          message:
            "Limpar as miniaturas fará o aplicativo baixar novamente todas as miniaturas visíveis. Tem certeza de que deseja continuar?"
        },
        clearTrackPlayer: {
          title: "Limpar player de faixas",
          message:
            "Limpar o cache do reprodutor de faixas removerá as faixas e imagens em cache. Isso pode aumentar os tempos de carregamento. Tem certeza de que deseja continuar?"
        },
        clearOfflineFiles: {
          title: "Limpar arquivos offline",
          message:
            "Limpar os arquivos offline removerá deste dispositivo as cópias locais de todos os arquivos disponíveis offline. Tem certeza de que deseja continuar?"
        }
      },
      items: {
        clearCache: "Limpar cache",
        clearThumbnails: "Limpar miniaturas",
        clearTrackPlayer: "Limpar player de faixas",
        clearOfflineFiles: "Limpar arquivos offline",
        fileProviderCache: "Cache do FileProvider",
        documentsProviderCache: "Cache do DocumentsProvider",
        documentsProviderCacheInfo:
          "O cache do Documents Provider acelera o acesso aos arquivos ao usar o Orvex em outros aplicativos.",
        fileProviderCacheInfo:
          "O cache do FileProvider acelera o acesso aos arquivos ao usar o Orvex em outros aplicativos."
      }
    },
    contacts: {
      title: "Contatos",
      tabs: {
        all: "Todos",
        online: "Online",
        offline: "Offline",
        blocked: "Bloqueados",
        requests: "Pedidos",
        pending: "Enviados"
      },
      listEmpty: {
        all: {
          error: "Ocorreu um erro ao carregar seus contatos, tente novamente mais tarde",
          empty: "Nenhum contato encontrado",
          emptySearch: "Nenhum contato encontrado para esta busca"
        },
        online: {
          error: "Ocorreu um erro ao carregar seus contatos, tente novamente mais tarde",
          empty: "Nenhum contato online encontrado",
          emptySearch: "Nenhum contato online encontrado para esta busca"
        },
        offline: {
          error: "Ocorreu um erro ao carregar seus contatos, tente novamente mais tarde",
          empty: "Nenhum contato offline encontrado",
          emptySearch: "Nenhum contato offline encontrado para esta busca"
        },
        blocked: {
          error: "Ocorreu um erro ao carregar seus contatos, tente novamente mais tarde",
          empty: "Nenhum contato bloqueado encontrado",
          emptySearch: "Nenhum contato bloqueado encontrado para esta busca"
        },
        requests: {
          error: "Ocorreu um erro ao carregar suas solicitações de contato, tente novamente mais tarde",
          empty: "Nenhuma solicitação de contato encontrada",
          emptySearch: "Nenhum pedido de contato encontrado para esta busca"
        },
        pending: {
          error: "Ocorreu um erro ao carregar suas solicitações de contato, tente novamente mais tarde",
          empty: "Nenhuma solicitação de contato encontrada",
          emptySearch: "Nenhum pedido de contato encontrado para esta busca"
        }
      },
      prompts: {
        removeContact: {
          title: "Remover contato",
          message: "Tem certeza de que deseja remover este contato?",
          success: "{{email}} removido"
        },
        removeContacts: {
          title: "Remover contatos",
          message: "Tem certeza de que deseja remover {{count}} contatos?",
          success: "{{count}} contatos removidos"
        },
        blockContact: {
          title: "Bloquear contato",
          message: "Tem certeza de que deseja bloquear este contato?",
          success: "{{email}} bloqueado"
        },
        blockContacts: {
          title: "Bloquear contatos",
          message: "Tem certeza de que deseja bloquear {{count}} contatos?",
          success: "{{count}} contatos bloqueados"
        },
        unblockContact: {
          title: "Desbloquear contato",
          message: "Tem certeza de que deseja desbloquear este contato?",
          success: "{{email}} desbloqueado"
        },
        unblockContacts: {
          title: "Desbloquear contatos",
          message: "Tem certeza de que deseja desbloquear {{count}} contatos?",
          success: "{{count}} contatos desbloqueados"
        },
        sendRequest: {
          title: "Enviar solicitação de contato",
          placeholder: "Endereço de email Orvex",
          success: "Pedido de contato enviado para {{email}}"
        }
      }
    },
    events: {
      title: "Eventos",
      event: "Evento",
      events: "Eventos",
      listEmpty: {
        error: "Ocorreu um erro ao carregar seus eventos, tente novamente mais tarde",
        empty: "Nenhum evento encontrado",
        emptySearch: "Nenhum evento encontrado para esta busca"
      },
      eventInfo: {
        "2faDisabled": "2FA desativada",
        "2faEnabled": "2FA ativada",
        deleteFilePermanently: "{{name}} excluído permanentemente",
        deleteAll: "Todos os diretórios e arquivos apagados permanentemente",
        codeRedeemed: 'Código "{{code}}" resgatado',
        baseFolderCreated: "Pasta base criada",
        deleteFolderPermanently: "{{name}} excluído permanentemente",
        deleteUnfinished: "Uploads não concluídos excluídos",
        login: "Logado",
        deleteVersioned: "Todos os arquivos de versões anteriores deletados",
        emailChangeAttempt: "Tentativa de alteração de email",
        emailChanged: "Email alterado",
        passwordChanged: "Senha alterada",
        failedLogin: "Tentativa de login malsucedida",
        fileLinkEdited: "Link público de {{name}} editado",
        fileMetadataChanged: "Metadados de {{name}} alterados",
        fileMoved: "{{name}} movido",
        fileRenamed: "{{oldName}} renomeado para {{newName}}",
        fileShared: "{{name}} compartilhado com {{email}}",
        fileUploaded: "{{name}} carregado",
        fileRestored: "{{name}} restaurado",
        fileRm: "{{name}} excluído",
        fileTrash: "{{name}} movido para a lixeira",
        fileVersioned: "Nova versão de {{name}} salva",
        folderColorChanged: "Cor do diretório {{name}} alterada",
        folderLinkEdited: "Link público do diretório editado",
        folderMetadataChanged: "Metadados do diretório {{name}} alterados",
        folderMoved: "Diretório {{name}} movido",
        folderRenamed: "Diretório {{oldName}} renomeado para {{newName}}",
        folderShared: "Diretório {{name}} compartilhado com {{email}}",
        folderRestored: "Diretório {{name}} restaurado",
        folderTrash: "Diretório {{name}} movido para a lixeira",
        itemFavorited: "{{name}} favoritado",
        itemUnfavorited: "{{name}} desfavoritado",
        removedSharedInItems: "Itens compartilhados por {{email}} removidos",
        removedSharedOutItems: "Compartilhamento de itens com {{email}} encerrado",
        requestAccountDeletion: "Exclusão da conta solicitada",
        subFolderCreated: "Diretório {{name}} criado",
        trashEmptied: "Lixeira esvaziada",
        versionedFileRestored: "Versão de {{name}} restaurada"
      }
    },
    biometric: {
      title: "Segurança",
      lockAppAfter: {
        never: "Nunca",
        immediately: "Imediatamente",
        oneMinute: "1 minuto",
        fiveMinutes: "5 minutos",
        tenMinutes: "10 minutos",
        fifteenMinutes: "15 minutos",
        thirtyMinutes: "30 minutos",
        oneHour: "1 hora",
        minutes: "{{minutes}} min"
      },
      items: {
        biometricAuth: "Autenticação biométrica",
        lockAppAfter: "Bloquear aplicativo após",
        pinOnly: "Somente PIN"
      },
      prompts: {
        enable: {
          title: "Configurar PIN de contingência",
          placeholder: "PIN de contingência"
        },
        enableConfirm: {
          title: "Confirmar PIN de contingência",
          placeholder: "Confirme o PIN"
        },
        disable: {
          title: "Desativar autenticação biométrica",
          message: "Tem certeza de que deseja desativar a autenticação biométrica?"
        },
        fileProvider: {
          title: "Provedor de arquivos ativado",
          message:
            "Ativar a autenticação biométrica desativará o provedor de arquivos. Isso significa que você não poderá acessar seus arquivos em outros aplicativos usando o provedor de arquivos Orvex. Deseja continuar?"
        },
        documentsProvider: {
          title: "Provedor de documentos ativado",
          message:
            "Ativar a autenticação biométrica desativará o provedor de documentos. Isso significa que você não poderá acessar seus arquivos em outros aplicativos usando o provedor de documentos Orvex. Deseja continuar?"
        }
      },
      errors: {
        pinTooShort: "O PIN de emergência deve ter pelo menos 4 dígitos.",
        pinTooLong: "O PIN de emergência não pode ter mais de 128 dígitos.",
        pinNotMatching: "Os PINs de backup não coincidem.",
        biometricAuthNotAvailable:
          "A autenticação biométrica não está disponível neste dispositivo. Por favor, ative a autenticação somente por PIN ou use um dispositivo compatível com autenticação biométrica."
      }
    },
    security: {
      title: "Segurança",
      items: {
        changePassword: "Alterar senha",
        "2fa": "Autenticação de Dois Fatores",
        biometricAuth: "Autenticação biométrica",
        exportMasterKeys: "Exportar chaves mestras"
      },
      prompts: {
        changePassword1: {
          title: "Alterar senha",
          message:
            "Após alterar sua senha, você será desconectado e precisará fazer login novamente com sua nova senha."
        },
        currentPassword: {
          title: "Sua senha atual",
          placeholder: "Senha atual"
        },
        newPassword: {
          title: "Sua nova senha",
          placeholder: "Nova senha"
        },
        confirmNewPassword: {
          title: "Confirmar nova senha",
          placeholder: "Confirme a senha"
        }
      },
      errors: {
        passwordsDoNotMatch: "As novas senhas não coincidem.",
        unknownOutcome:
          "A conexão foi perdida e sua senha pode ter sido alterada. Se precisar entrar novamente, use a nova.",
        weak: "Sua nova senha é muito fraca. Por favor, escolha uma senha mais forte, com pelo menos 10 caracteres e uma combinação de letras maiúsculas e minúsculas, números e caracteres especiais."
      }
    },
    twoFactorAuth: {
      title: "Segurança",
      copyKey: "Copiar chave",
      copied: "Chave copiada para a área de transferência",
      recoveryKeysMissing:
        "As chaves de recuperação não chegaram. Desative e ative novamente a autenticação de dois fatores para receber novas.",
      items: {
        "2fa": "Autenticação de Dois Fatores"
      },
      prompts: {
        enable: {
          title: "Inserir código",
          placeholder: "Código"
        }
      }
    },
    account: {
      title: "Conta",
      items: {
        changeAvatar: "Alterar avatar",
        emailAddress: "Endereço de email",
        personalInformation: "Informações pessoais",
        nickname: "Apelido",
        gdpr: "Informações do GDPR",
        more: "Mais configurações da conta",
        fileVersioning: "Versionamento de arquivos",
        fileVersioningInfo: "Ative o versionamento de arquivos para acompanhar as alterações feitas em seus arquivos.",
        loginAlerts: "Alertas de login",
        loginAlertsInfo: "Receba alertas quando sua conta for acessada.",
        deleteVersionedFiles: "Excluir versões anteriores",
        deleteAllFilesAndDirectories: "Excluir todos os arquivos e diretórios",
        logout: "Sair",
        requestAccountDeletion: "Solicitar exclusão da conta",
        requestAccountDeletionInfo: "Solicite a exclusão da conta. Enviaremos um e-mail com instruções adicionais."
      },
      prompts: {
        logout: {
          title: "Sair",
          revoked:
            "Este dispositivo não tem mais acesso à sua conta, por exemplo porque sua senha foi alterada em outro lugar. Saia aqui e faça login novamente.",
          unsaved: "Não foi possível salvar ou enviar o seguinte, que será perdido: {{names}}",
          message: "Tem certeza de que deseja sair? Você precisará fazer login novamente para acessar sua conta."
        },
        deleteAccount: {
          title: "Solicitar exclusão da conta",
          message:
            "Tem certeza de que deseja solicitar a exclusão da conta? Você receberá um e-mail com instruções adicionais."
        },
        "2fa": {
          title: "Autenticação de Dois Fatores",
          placeholder: "Código"
        },
        deleteAllFilesAndDirectories1: {
          title: "Excluir todos os arquivos e diretórios",
          message: "Tem certeza de que deseja excluir todos os arquivos e diretórios? Esta ação não pode ser desfeita!"
        },
        deleteAllFilesAndDirectories2: {
          title: "Excluir todos os arquivos e diretórios",
          message: "Tem certeza? Esta ação não pode ser desfeita!"
        },
        deleteVersionedFiles1: {
          title: "Excluir versões anteriores",
          message:
            "Tem certeza de que deseja excluir todas as versões anteriores de seus arquivos? Esta ação não pode ser desfeita!"
        },
        deleteVersionedFiles2: {
          title: "Excluir versões anteriores",
          message: "Tem certeza? Esta ação não pode ser desfeita!"
        },
        changeEmail: {
          newEmail: {
            title: "Novo endereço de email",
            placeholder: "Novo endereço de email"
          },
          confirmEmail: {
            title: "Confirmar novo endereço de email",
            placeholder: "Confirme o novo endereço"
          },
          password: {
            title: "Sua senha",
            placeholder: "Senha"
          }
        },
        updateNickname: {
          title: "Atualizar apelido",
          placeholder: "Novo apelido"
        },
        more: {
          title: "Abrir aplicativo web",
          message: "Há mais configurações disponíveis no aplicativo web. Deseja abri-lo agora?"
        }
      },
      errors: {
        notAPicture: "Este arquivo não é uma imagem.",
        emailsNotMatching: "Os novos endereços de email não coincidem.",
        avatarLimit: "A imagem do avatar excede o limite de 3 MiB."
      }
    },
    index: {
      title: "Configurações",
      back: "Voltar",
      items: {
        used: "{{used}} usados de {{max}} ({{percentage}}%)",
        security: "Segurança",
        events: "Eventos",
        cameraUpload: "Upload de câmera",
        fileProvider: "Fornecedor de arquivos",
        fileProviderInfo: "Ative a integração com o iOS Files para acessar seus arquivos fora do aplicativo.",
        documentsProvider: "Provedor de documentos",
        documentsProviderInfo: "Ative a integração com o Android Files para acessar seus arquivos fora do aplicativo.",
        contacts: "Contatos",
        advanced: "Avançado",
        account: "Conta",
        appearance: "Aparência"
      },
      prompts: {
        fileProvider: {
          title: "Autenticação biométrica ativada",
          message:
            "Ativar o provedor de arquivos desativará a autenticação biométrica. Isso significa que você não poderá usar a autenticação biométrica para desbloquear o app. Deseja continuar?"
        },
        documentsProvider: {
          title: "Autenticação biométrica ativada",
          message:
            "Ativar o provedor de documentos desativará a autenticação biométrica. Isso significa que você não poderá usar a autenticação biométrica para desbloquear o app. Deseja continuar?"
        }
      }
    },
    appearance: {
      title: "Aparência",
      items: {
        startOn: "Tela inicial",
        startOn_home: "Início",
        startOn_drive: "Drive",
        startOn_photos: "Fotos",
        startOn_chats: "Conversas",
        startOn_notes: "Notas"
      }
    },
    personal: {
      title: "Informações pessoais",
      items: {
        firstName: "Nome",
        lastName: "Sobrenome",
        city: "Cidade",
        country: "País",
        companyName: "Nome da empresa",
        vatId: "Número de IVA",
        street: "Rua",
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
      empty: "Ainda não há fotos",
      emptySearch: "Nenhuma foto encontrada para esta busca",
      error: "Ocorreu um erro ao carregar suas fotos, tente novamente mais tarde"
    },
    state: {
      paused: "Em pausa",
      synced: "Sincronizado",
      syncing: "Sincronizando",
      syncingProgress: "{{done}} de {{total}} itens sincronizados"
    },
    menu: {
      settings: "Configurações"
    },
    header: {
      selected: "{{count}} selecionado(s)"
    },
    settings: {
      albums: {
        title: "Álbuns",
        item: {
          missing: "Ausente ou renomeado",
          subTitle: "{{count}} itens"
        },
        list: {
          empty: "Nenhum álbum encontrado",
          emptySearch: "Nenhum álbum encontrado para esta busca",
          error: "Ocorreu um erro ao carregar seus álbuns, tente novamente mais tarde"
        }
      },
      index: {
        title: "Configurações",
        items: {
          enabled: "Ativado",
          albums: "Álbuns",
          albumsInfo: "Selecione quais álbuns incluir no upload de câmera.",
          cloudDirectory: "Diretório na nuvem",
          cloudDirectoryNotSet: "Não definido",
          videos: "Vídeos",
          videosInfo: "Inclua vídeos no upload de câmera.",
          cellular: "Celular",
          cellularInfo: "Permita o upload de câmera por dados celulares. Isso pode causar alto consumo de dados.",
          background: "Fundo",
          backgroundInfo:
            "Permita o upload de câmera em segundo plano. Isso pode causar alto consumo de bateria. Uploads em segundo plano incluem apenas imagens. Só funciona se o aplicativo não for encerrado à força.",
          lowBattery: "Bateria fraca",
          lowBatteryInfo: "Desativar o upload de câmera quando a bateria estiver fraca.",
          compress: "Comprimir",
          compressInfo:
            "Comprima as fotos para economizar espaço de armazenamento. Isso pode reduzir a qualidade das fotos. Compressão JPG com 80% de qualidade.",
          permissionsError: "Erro de permissões",
          permissionsErrorInfo:
            "Por favor, permita que o aplicativo acesse suas fotos e seus vídeos nas configurações do sistema.",
          onlyDeltasAfterActivation: "Após a ativação",
          onlyDeltasAfterActivationInfo:
            "Quando ativado, apenas fotos e vídeos feitos após a ativação do upload de câmera serão enviados."
        },
        errors: {
          noPermissions: "Você precisa permitir o acesso à mídia para acessar suas fotos.",
          noAlbumsSelected: "Por favor, selecione pelo menos um álbum de onde enviar fotos.",
          invalidCloudDirectory:
            "O diretório selecionado na nuvem é inválido. Por favor, selecione um diretório válido."
        }
      }
    }
  },
  tabBar: {
    home: "Início",
    drive: "Unidade",
    photos: "Fotos",
    notes: "Notas",
    chats: "Bate-papos",
    settings: "Configurações"
  },
  auth: {
    registrationSuccessful: "Cadastro concluído! Por favor, verifique seu e-mail para confirmar sua conta.",
    prompts: {
      "2fa": {
        title: "Autenticação de Dois Fatores",
        placeholder: "Código"
      },
      resendConfirmation: {
        title: "Reenviar confirmação",
        placeholder: "Endereço de email",
        success: "E-mail de confirmação enviado para {{email}}, se o endereço estiver registrado."
      },
      forgotPassword: {
        title: "Esqueci a senha",
        placeholder: "Endereço de email",
        success:
          "Se o endereço de email estiver registrado, você receberá um e-mail com instruções para redefinir sua senha."
      }
    },
    index: {
      signUp: "Cadastre-se gratuitamente",
      login: "Entrar",
      hero: {
        first: "Criptografia de ponta a ponta",
        second: "Plataforma em Nuvem"
      }
    },
    login: {
      title: "Entrar",
      welcome: "Que bom ter você de volta!",
      loginUsingCreds: "Faça login usando suas credenciais",
      forgotPassword: "Esqueceu a senha?",
      login: "Entrar",
      signUp: "Cadastre-se gratuitamente",
      next: "Próximo",
      submit: "Entrar",
      header: {
        cancel: "Cancelar"
      },
      errors: {
        emptyFields: "Por favor, preencha todos os campos."
      },
      form: {
        email: {
          label: "Endereço de email",
          placeholder: "Insira seu endereço de email"
        },
        password: {
          label: "Senha",
          placeholder: "Insira sua senha"
        }
      }
    },
    register: {
      title: "Inscrever-se",
      createAccount: "Criar conta",
      resendConfirmationEmail: "Reenviar e-mail de confirmação",
      next: "Próximo",
      header: {
        cancel: "Cancelar",
        title: "Inscrever-se"
      },
      hero: {
        create: "Crie sua conta gratuita",
        description: "Configure suas credenciais para começar a usar sua conta Orvex."
      },
      form: {
        email: {
          label: "Endereço de email",
          placeholder: "Insira seu endereço de email"
        },
        confirmEmail: {
          label: "Confirmar endereço de email",
          placeholder: "Confirme seu endereço de email"
        },
        password: {
          label: "Senha",
          placeholder: "Insira sua senha"
        },
        confirmPassword: {
          label: "Confirmar senha",
          placeholder: "Confirme sua senha"
        }
      },
      passwordStrength: {
        length: "Comprimento",
        uppercase: "Letras maiúsculas",
        lowercase: "Letras minúsculas",
        numbers: "Números",
        specialCharacters: "Caracteres especiais",
        weak: "Fraca",
        medium: "Média",
        strong: "Forte",
        best: "Excelente"
      },
      errors: {
        emptyFields: "Por favor, preencha todos os campos.",
        passwordsDoNotMatch: "As senhas não coincidem.",
        emailAddressesDoNotMatch: "Os endereços de email não coincidem.",
        weakPassword:
          "Sua senha é muito fraca. Por favor, escolha uma senha mais forte, com pelo menos 10 caracteres e uma combinação de letras maiúsculas e minúsculas, números e caracteres especiais."
      }
    }
  },
  editPublicLink: {
    title: "Editar link público",
    cancel: "Cancelar",
    shareDialogTile: "Link público do Orvex",
    unsavedChanges: "Alterações não salvas",
    prompts: {
      keepPassword: "O servidor não consegue ler a senha do link. Digite-a novamente para mantê-la.",
      editPassword: {
        title: "Editar senha",
        placeholder: "Deixe em branco para remover a senha"
      }
    },
    items: {
      enabled: "Ativado",
      password: "Senha",
      edit: "Editar",
      expiration: "Expiração",
      expirationNever: "Nunca",
      expiration1h: "1 hora",
      expiration6h: "6 horas",
      expiration12h: "12 horas",
      expiration1d: "1 dia",
      expiration3d: "3 dias",
      expiration7d: "7 dias",
      expiration14d: "14 dias",
      expiration30d: "30 dias",
      downloadButton: "Botão de download",
      shareLink: "Compartilhar link"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "Contatos",
      cancel: "Cancelar",
      done: "Concluído",
      selectContact: "Contatos"
    },
    toolbar: {
      selected: "{{countOrName}} selecionado(a)"
    },
    list: {
      footer: "{{count}} contatos",
      empty: "Ainda sem contatos",
      emptySearch: "Nenhum contato encontrado para esta busca",
      error: "Ocorreu um erro ao carregar seus contatos, tente novamente mais tarde"
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "Selecionar itens",
      cancel: "Cancelar",
      done: "Concluído",
      selectItem: "Selecionar item",
      selectFile: "Selecionar arquivo",
      selectDirectory: "Selecionar diretório",
      selectFiles: "Selecionar arquivos",
      selectDirectories: "Selecionar diretórios",
      drive: "Unidade",
      selectRoot: "Selecionar drive na nuvem",
      selectParent: "Selecionar {{parent}}"
    },
    toolbar: {
      selected: "{{countOrName}} selecionado(a)"
    },
    list: {
      footer: "{{count}} itens",
      empty: "Ainda não há nada carregado",
      emptySearch: "Nenhum item encontrado para esta busca",
      error: "Ocorreu um erro ao carregar seus arquivos, tente novamente mais tarde"
    },
    prompts: {
      createDirectory: {
        title: "Criar diretório",
        placeholder: "Nome do diretório",
        success: "{{name}} criado"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "{{countOrName}} selecionado(a)",
    header: {
      selectPlaylists: "Selecionar playlists",
      cancel: "Cancelar",
      done: "Concluído",
      selectPlaylist: "Selecionar playlist"
    },
    toolbar: {
      selected: "{{countOrName}} selecionado(a)"
    },
    list: {
      footer: "{{count}} playlists",
      empty: "Ainda não há playlists",
      emptySearch: "Nenhuma playlist encontrada para esta busca",
      error: "Ocorreu um erro ao carregar suas playlists, tente novamente mais tarde"
    },
    item: {
      subTitle: "{{count}} faixas, atualizado em {{date}}"
    },
    prompts: {
      createPlaylist: {
        title: "Criar playlist",
        placeholder: "Nome da playlist"
      }
    }
  },
  shareIntent: {
    header: {
      title: "Salvar no Orvex",
      cancel: "Cancelar",
      upload: "Upload"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "{{count}} faixas, atualizado em {{date}}",
      menu: {
        play: "Reproduzir",
        delete: "Excluir",
        addToQueue: "Adicionar à fila",
        cancel: "Cancelar"
      }
    },
    list: {
      footer: "{{count}} playlists",
      empty: "Ainda não há playlists",
      emptySearch: "Nenhuma playlist encontrada para esta busca",
      error: "Ocorreu um erro ao carregar suas playlists, tente novamente mais tarde"
    },
    playlist: {
      item: {
        menu: {
          play: "Reproduzir",
          addToPlaylist: "Adicionar à playlist",
          addToQueue: "Adicionar à fila",
          removeFromPlaylist: "Remover da playlist",
          cancel: "Cancelar"
        }
      },
      list: {
        footer: "{{count}} faixas",
        empty: "Ainda não há faixas",
        emptySearch: "Nenhuma faixa encontrada para esta busca",
        error: "Ocorreu um erro ao carregar suas faixas, tente novamente mais tarde"
      }
    },
    bottom: {
      clearQueue: "Limpar a fila",
      position: "Posição",
      shuffle: "Ordem aleatória",
      previous: "Faixa anterior",
      next: "Próxima faixa",
      repeatOff: "Repetição: desativada",
      repeatTrack: "Repetição: faixa",
      repeatQueue: "Repetição: fila",
      unknownTitle: "Título desconhecido",
      unknownArtist: "Artista desconhecido",
      noTrackQueued: "Nenhuma faixa na fila"
    },
    prompts: {
      createPlaylist: {
        title: "Criar playlist",
        placeholder: "Nome da playlist"
      },
      deletePlaylist: {
        title: "Excluir playlist",
        message: "Tem certeza de que deseja excluir esta playlist? Esta ação não pode ser desfeita!"
      }
    },
    header: {
      title: "Listas de reprodução"
    }
  },
  transfers: {
    info: "Transferindo {{ongoingTransfers}} itens a {{speed}}, {{remaining}} restantes",
    infoNoTime: "Transferindo {{ongoingTransfers}} itens a {{speed}}",
    noOngoingTransfers: "Nenhuma transferência em andamento",
    notUploaded: "Não foi possível carregar {{missing}} de {{total}} arquivos. {{reason}}",
    interrupted: "O aplicativo foi fechado durante o carregamento.",
    header: {
      title: "Transferências",
      back: "Voltar"
    },
    list: {
      empty: "Ainda não há transferências",
      emptySearch: "Nenhuma transferência encontrada para esta busca",
      error: "Ocorreu um erro ao carregar suas transferências, tente novamente mais tarde"
    },
    transfer: {
      resume: "Retomar",
      pause: "Pausar",
      cancel: "Cancelar",
      cancelAll: "Cancelar tudo",
      stop: "Parar",
      stopAll: "Parar tudo"
    }
  },
  textEditor: {
    unsavedChanges: "Alterações não salvas",
    savedBeside: "Este arquivo foi alterado ou removido nesse meio-tempo. Seu texto foi salvo como {{name}}.",
    readOnly: "Somente leitura",
    savedSuccess: "Salvo com sucesso",
    saved: "Salvo",
    header: {
      back: "Voltar"
    }
  },
  contacts: {
    menu: {
      remove: "Remover",
      block: "Bloquear",
      unblock: "Desbloquear",
      cancel: "Cancelar",
      accept: "Aceitar",
      decline: "Recusar"
    }
  },
  biometric: {
    appLockedFor: "App bloqueado por {{seconds}} segundos",
    authenticateUsingPin: "Autenticar usando seu PIN",
    authenticateUsingBiometrics: "Autenticar usando Biometria",
    prompts: {
      pin: {
        title: "Digite seu PIN",
        placeholder: "PIN"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "Muitas tentativas incorretas. Por favor, tente novamente mais tarde.",
      incorrectPin: "PIN incorreto. Por favor, tente novamente."
    }
  },
  offlineListHeader: {
    title: "Modo offline"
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
 * Because satisfies checks the object without converting it, the exported value keeps the type
 * inferred from its own literal and is not widened to Catalogue. An importer therefore sees
 * exactly the keys written above. The object is not frozen, and importers share this single
 * instance, so a change made to it at run time would show up everywhere it is used.
 */
export default pt
