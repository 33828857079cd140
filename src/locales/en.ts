/** Every text of the interface. Where another catalogue lacks one, the app shows the English text. */
const en = {
  copiedToClipboard: "Copied to clipboard",
  loading: "Loading",
  localAuthentication: {
    cancelLabel: "Cancel",
    promptMessage: "Authenticate to continue"
  },
  errors: {
    title: "Error",
    cannotOpenURL: "Cannot open URL.",
    passwordProtected: "This document is protected by a password.",
    screenFailed: "This screen could not be displayed.",
    tryAgain: "Try again",
    youAreOffline: "You are currently offline. Please check your internet connection.",
    notEnoughDiskSpace: "Not enough local disk space available.",
    filesNotDownloaded: "{{missing}} of {{total}} files could not be downloaded:",
    sharingNotAvailable: "Sharing is not available on this device.",
    nameTaken: "An item with this name already exists.",
    invalidName: "This name is not allowed.",
    tooLarge: "The content is too large.",
    wrongCredentials: "Wrong email address or password.",
    wrongPassword: "Wrong password.",
    wrongCode: "Wrong code.",
    emailNotConfirmed: "Please confirm your email address first.",
    emailTaken: "This email address is already registered.",
    userNotFound: "There is no user with this email address.",
    openInAnotherTab: "Orvex is open in another tab. Close that tab to continue here.",
    cannotStart: "Orvex cannot start in this browser.",
    fileChanged: "This file has been changed or removed in the meantime. Open it again from its directory.",
    itemNoLongerExists: "This item no longer exists.",
    publicLinkNoLongerExists: "This public link no longer exists.",
    playlistNoLongerExists: "This playlist no longer exists.",
    trackCannotBePlayed: "This track cannot be played."
  },
  alertPrompt: {
    defaults: {
      title: "Title",
      okText: "OK",
      cancelText: "Cancel"
    },
    leaveWithoutSaving: "Do you want to leave without saving your changes?",
    exportMasterKeys: {
      title: "Export master keys",
      message:
        "You have not exported your master keys yet. It is highly recommended to export them now and store them in a safe place.",
      okText: "Export",
      cancelText: "Later"
    },
    storageUsageOverLimit: {
      title: "Storage usage over limit",
      message:
        "You have exceeded your storage limit. Please free up some space or upgrade your plan to prevent unwanted data deletion.",
      okText: "Upgrade",
      cancelText: "Later"
    },
    exportMasterKeys2: {
      title: "Export master keys",
      message:
        "It is highly recommended to export your master keys and store them in a safe place. Without your master keys, you will not be able to access your data if you forget your password.",
      okText: "Export",
      cancelText: "Cancel"
    }
  },
  inputPrompt: {
    defaults: {
      title: "Title",
      okText: "OK",
      cancelText: "Cancel"
    }
  },
  drive: {
    itemSharedWith: "{{name}} shared with {{email}}",
    itemShared: "{{name}} shared",
    header: {
      title: {
        drive: "Drive",
        selected: "{{count}} selected",
        recents: "Recents",
        favorites: "Favorites",
        sharedIn: "Shared with you",
        sharedOut: "Shared with others",
        offline: "Available offline",
        links: "Public links",
        trash: "Trash"
      },
      rightView: {
        selectAll: "Select all",
        deselectAll: "Deselect all",
        actionSheet: {
          cancel: "Cancel",
          noMediaPermissions: "You need to grant media permissions to upload photos and videos.",
          itemsUploaded: "{{count}} items uploaded",
          directoryNamePlaceholder: "Directory name",
          textFileNamePlaceholder: "Text file name",
          upload: {
            files: "Upload files",
            directory: "Upload directory",
            media: "Upload media",
            uploaded: "{{name}} uploaded",
            emptyDirectory: "Selected directory is empty."
          },
          create: {
            textFile: "Create text file",
            directory: "Create directory",
            photo: "Take photo",
            alreadyExists: "{{name}} already exists",
            created: "{{name}} created"
          }
        },
        dropdown: {
          transfers: "Transfers",
          listMode: "View as List",
          gridMode: "View as Grid",
          bulkActions: "Bulk actions",
          sortBy: {
            sortBy: "Sort By",
            ascending: "Ascending",
            descending: "Descending",
            name: {
              title: "Name",
              ascendingTitle: "A to Z",
              descendingTitle: "Z to A"
            },
            uploadDate: {
              title: "Upload Date",
              ascendingTitle: "Earliest First",
              descendingTitle: "Latest First"
            },
            lastModified: {
              title: "Last Modified",
              ascendingTitle: "Earliest First",
              descendingTitle: "Latest First"
            },
            type: {
              title: "Type",
              ascendingTitle: "Ascending",
              descendingTitle: "Descending"
            },
            size: {
              title: "Size",
              ascendingTitle: "Smallest First",
              descendingTitle: "Largest First"
            }
          }
        }
      }
    },
    list: {
      footer: "{{count}} items",
      empty: "No items found",
      emptySearch: "No items found for this search",
      error: "There was an error loading your drive, please try again later",
      item: {
        menu: {
          select: "Select",
          deselect: "Deselect",
          download: "Download",
          publicLink: "Public link",
          share: "Share",
          export: "Export",
          favorite: "Favorite",
          unfavorite: "Unfavorite",
          favorited: "Favorited",
          selectAll: "Select all",
          deselectAll: "Deselect all",
          info: "Info",
          rename: "Rename",
          move: "Move",
          copyId: "Copy ID",
          delete: "Delete",
          trash: "Trash",
          restore: "Restore",
          preview: "Preview",
          deletePermanently: "Delete permanently",
          open: "Open",
          color: "Color",
          copyPath: "Copy path",
          makeAvailableOffline: "Make available offline",
          removeOffline: "Remove offline file",
          downloadFolder: "Download folder",
          saveToGallery: "Save to gallery",
          copy: "Copy",
          id: "ID",
          path: "Path",
          location: "Location",
          versionHistory: "Version history",
          properties: "Properties",
          clipboard: "Clipboard",
          withUser: "With user",
          removeSharedIn: "Remove",
          removeSharedOut: "Stop sharing",
          disablePublicLink: "Disable link",
          availableOffline: "Available offline",
          share_one: "Share Item",
          share_other: "Share {{count}} Items",
          favorite_one: "Favorite Item",
          favorite_other: "Favorite {{count}} Items",
          move_one: "Move Item",
          move_other: "Move {{count}} Items",
          trash_one: "Trash Item",
          trash_other: "Trash {{count}} Items"
        }
      }
    },
    search: {
      list: {
        footer: "{{count}} items",
        empty: "No items found",
        emptySearch: "No items found for this search",
        error: "There was an error loading search results, please try again later"
      }
    },
    prompts: {
      renameItem: {
        title: "Rename",
        placeholder: "New name"
      },
      trashItem: {
        title: "Move to trash",
        message: "Are you sure you want to move this item to the trash? You can restore it later."
      },
      removeSharedInItem: {
        title: "Remove",
        message:
          "Are you sure you want to remove this item from your shared items? You will no longer be able to see or access it."
      },
      removeSharedOutItem: {
        title: "Stop sharing",
        message: "Are you sure you want to stop sharing this item? The user will no longer be able to access it."
      },
      deletePermanently: {
        title: "Delete permanently",
        message: "Are you sure you want to delete this item permanently? This action cannot be undone!"
      },
      trashItems: {
        title: "Move to trash",
        message: "Are you sure you want to move {{count}} items to the trash? You can restore them later."
      },
      deleteItemsPermanently: {
        title: "Delete permanently",
        message: "Are you sure you want to delete {{count}} items permanently? This action cannot be undone!"
      },
      removeSharedInItems: {
        title: "Remove",
        message:
          "Are you sure you want to remove {{count}} items from your shared items? You will no longer be able to see or access them."
      },
      removeSharedOutItems: {
        title: "Stop sharing",
        message:
          "Are you sure you want to stop sharing {{count}} items? The users will no longer be able to access them."
      },
      disablePublicLink: {
        title: "Disable public link",
        message: "Are you sure you want to disable this public link? Its address will stop working for good."
      },
      disablePublicLinks: {
        title: "Disable public links",
        message:
          "Are you sure you want to disable public links for {{count}} items? The links will no longer be accessible."
      },
      removeOfflineFiles: {
        title: "Remove offline files",
        message: "Are you sure you want to remove {{count}} offline files? They will no longer be available offline."
      }
    }
  },
  gallery: {
    noPreviewAvailable: "No preview available"
  },
  nwui: {
    search: {
      placeholder: "Search...",
      cancel: "Cancel"
    }
  },
  sheets: {
    itemInfo: {
      name: "Name",
      size: "Size",
      type: "Type",
      location: "Location",
      modified: "Modified",
      uploaded: "Uploaded",
      directories: "Directories",
      files: "Files",
      notAvailable: "N/A",
      creation: "Created",
      directory: "Directory"
    },
    colorPicker: {
      select: "Select",
      cancel: "Cancel"
    }
  },
  fileVersionHistory: {
    header: {
      title: "Version history"
    },
    list: {
      empty: "No versions yet",
      emptySearch: "No versions found for this search",
      error: "There was an error loading file versions, please try again later",
      item: {
        current: "Current",
        delete: "Delete",
        restore: "Restore"
      }
    },
    alerts: {
      delete: {
        title: "Delete version",
        message: "Are you sure you want to delete this version? This action cannot be undone!",
        confirm: "Delete",
        cancel: "Cancel"
      },
      restore: {
        title: "Restore version",
        message: "Are you sure you want to restore this version? This will overwrite the current file.",
        confirm: "Restore",
        cancel: "Cancel"
      }
    }
  },
  home: {
    title: "Home",
    container: {
      recents: {
        title: "Recents"
      },
      favorites: {
        title: "Favorites"
      },
      sharedIn: {
        title: "Shared with you"
      },
      sharedOut: {
        title: "Shared with others"
      },
      offline: {
        title: "Available offline"
      },
      links: {
        title: "Public links"
      },
      trash: {
        title: "Trash"
      }
    },
    listEmpty: {
      recents: "No recents yet",
      favorites: "No favorites yet",
      sharedIn: "No shared items yet",
      sharedOut: "No shared items yet",
      offline: "No offline items yet",
      links: "No public links yet",
      trash: "No trashed items yet"
    }
  },
  chats: {
    chat: "Chat",
    chats: "Chats",
    typing: "{{users}} typing...",
    messages: {
      goToNewest: "Go to the newest message",
      notSent: "Not sent",
      new: "New",
      everyone: "Everyone",
      unknown: "Unknown",
      edited: "(edited)",
      encryptedTitle: "End-to-end encrypted chat",
      encryptedText: "Orvex secures every chat with zero-knowledge end-to-end encryption by default.",
      undecryptable: "Cannot decrypt message.",
      menu: {
        copyText: "Copy text",
        copyId: "Copy ID",
        reply: "Reply",
        edit: "Edit",
        delete: "Delete",
        disableEmbeds: "Disable embeds",
        cancel: "Cancel"
      },
      time: {
        now: "Now",
        todayAt: "Today at {{date}}",
        yesterdayAt: "Yesterday at {{date}}",
        secondAgo: "{{seconds}} second ago",
        secondsAgo: "{{seconds}} seconds ago",
        minuteAgo: "{{minutes}} minute ago",
        minutesAgo: "{{minutes}} minutes ago",
        hourAgo: "{{hours}} hour ago",
        hoursAgo: "{{hours}} hours ago"
      }
    },
    menu: {
      leave: "Leave",
      delete: "Delete",
      rename: "Rename",
      mute: "Mute",
      unmute: "Unmute",
      archive: "Archive",
      unarchive: "Unarchive",
      pin: "Pin",
      unpin: "Unpin",
      favorite: "Favorite",
      unfavorite: "Unfavorite",
      markAsRead: "Mark as read",
      participants: "Participants",
      muted: "Muted"
    },
    prompts: {
      deleteMessage: {
        title: "Delete message",
        message: "Are you sure you want to delete this message? This action cannot be undone!"
      },
      disableEmbeds: {
        title: "Disable embeds",
        message: "Are you sure you want to disable embeds for this message? This will remove any embedded content."
      },
      leaveChat: {
        title: "Leave chat",
        message:
          "Are you sure you want to leave this chat? You will no longer be able to see or send messages in this chat."
      },
      deleteChat: {
        title: "Delete chat",
        message:
          "Are you sure you want to delete this chat? This will remove the chat from your list and you will no longer be able to see or send messages in this chat."
      },
      leaveChats: {
        title: "Leave chats",
        message:
          "Are you sure you want to leave {{count}} chats? You will no longer be able to see or send messages in these chats."
      },
      deleteChats: {
        title: "Delete chats",
        message:
          "Are you sure you want to delete {{count}} chats? This will remove the chats from your list and you will no longer be able to see or send messages in these chats."
      },
      noLongerMember: "You are no longer a member of this chat. This text was not sent:",
      renameChat: {
        title: "Rename chat",
        placeholder: "New name"
      }
    },
    participants: {
      participants: "Participants",
      participant: "Participant",
      menu: {
        remove: "Remove"
      },
      prompts: {
        remove: {
          title: "Remove participant",
          message:
            "Are you sure you want to remove this participant? They will no longer be able to see or send messages in this chat.",
          success: "{{name}} removed"
        }
      }
    },
    list: {
      empty: "No chats found",
      emptySearch: "No chats found for this search",
      error: "There was an error loading your chats, please try again later"
    },
    input: {
      placeholder: "Type a message",
      send: "Send",
      suggestions: {
        emojis: {
          matching: "Emojis matching {{query}}"
        },
        mention: {
          matching: "Users matching {{query}}"
        },
        replyTo: {
          replyingTo: "Replying to {{name}}"
        }
      },
      attachment: {
        continues: "This is taking longer. The files will be added to the message when they are ready.",
        options: {
          addMedia: "Add media",
          addPhotos: "Add photos",
          addFiles: "Add files",
          addDriveItems: "Add drive items",
          cancel: "Cancel"
        }
      }
    },
    header: {
      newMessages: "{{count}} new messages",
      search: "Search chats...",
      title: "Chats"
    },
    item: {
      draft: "Draft",
      you: "You",
      noMessages: "No messages yet"
    }
  },
  notes: {
    title: "Notes",
    list: {
      footer: "{{count}} items",
      unsaved: "Not saved yet",
      keptAsNew: "{{name}} is no longer available. Your text has been saved as a new note.",
      empty: "No notes yet",
      emptySearch: "No note found for this search",
      error: "There was an error loading your notes, please try again later"
    },
    menu: {
      history: "History",
      participants: "Participants",
      type: "Type",
      pin: "Pin",
      unpin: "Unpin",
      favorite: "Favorite",
      unfavorite: "Unfavorite",
      tags: "Tags",
      duplicate: "Duplicate",
      export: "Export",
      clipboard: "Clipboard",
      copyId: "Copy ID",
      archive: "Archive",
      trash: "Trash",
      restore: "Restore",
      delete: "Delete",
      pinned: "Pinned",
      favorited: "Favorited",
      leave: "Leave",
      preview: "Preview",
      rename: "Rename",
      select: "Select",
      deselect: "Deselect",
      types: {
        text: "Text",
        checklist: "Checklist",
        rich: "Rich text",
        md: "Markdown",
        code: "Code"
      }
    },
    participants: {
      title: "Participants",
      menu: {
        remove: "Remove",
        permissionsWrite: "Write permissions"
      },
      list: {
        footer: "{{count}} participants",
        empty: "No participants yet",
        emptySearch: "No participant found for this search",
        error: "There was an error loading the participants, please try again later"
      }
    },
    tags: {
      names: {
        all: "All",
        favorited: "Favorited",
        archived: "Archived",
        pinned: "Pinned",
        shared: "Shared",
        trash: "Trash"
      },
      menu: {
        rename: "Rename",
        delete: "Delete",
        favorited: "Favorited"
      }
    },
    history: {
      title: "History",
      noPreview: "No preview available",
      restore: "Restore",
      list: {
        footer: "{{count}} items",
        empty: "No history available",
        emptySearch: "No entry found for this search",
        error: "There was an error loading the history, please try again later"
      },
      prompts: {
        restore: {
          title: "Restore note",
          message: "Are you sure you want to restore this note? This will overwrite the current note."
        }
      }
    },
    prompts: {
      createNote: {
        title: "Create note",
        placeholder: "Note title"
      },
      trashNote: {
        title: "Move to trash",
        message: "Are you sure you want to move this note to the trash? You can restore it later."
      },
      trashNotes: {
        title: "Move to trash",
        message: "Are you sure you want to move {{count}} notes to the trash? You can restore them later."
      },
      renameNote: {
        title: "Rename note",
        placeholder: "New name"
      },
      deleteNote: {
        title: "Delete note",
        message: "Are you sure you want to delete this note permanently? This action cannot be undone!"
      },
      deleteNotes: {
        title: "Delete notes",
        message: "Are you sure you want to delete {{count}} notes permanently? This action cannot be undone!"
      },
      leaveNote: {
        title: "Leave note",
        message: "Are you sure you want to leave this note? You will no longer be able to see or edit it."
      },
      leaveNotes: {
        title: "Leave notes",
        message: "Are you sure you want to leave {{count}} notes? You will no longer be able to see or edit them."
      },
      removeParticipant: {
        title: "Remove participant",
        message:
          "Are you sure you want to remove this participant? They will no longer be able to see or edit this note."
      },
      removeParticipants: {
        title: "Remove participants",
        message:
          "Are you sure you want to remove {{count}} participants? They will no longer be able to see or edit these notes."
      },
      createTag: {
        title: "Create tag",
        placeholder: "Tag name"
      },
      deleteTag: {
        title: "Delete tag",
        message: "Are you sure you want to delete this tag? This action cannot be undone!"
      },
      deleteTags: {
        title: "Delete tags",
        message: "Are you sure you want to delete {{count}} tags? This action cannot be undone!"
      },
      renameTag: {
        title: "Rename tag",
        placeholder: "New tag name"
      }
    },
    header: {
      title: "Notes",
      selected: "{{count}} selected",
      menu: {
        settings: "Settings"
      },
      dropdown: {
        types: {
          markdown: "Markdown",
          checklist: "Checklist",
          text: "Text",
          rich: "Rich text",
          code: "Code"
        },
        items: {
          selectAll: "Select all",
          deselectAll: "Deselect all"
        }
      }
    },
    content: {
      tools: {
        bold: "Bold",
        italic: "Italic",
        underline: "Underline",
        strike: "Strikethrough",
        heading: "Heading",
        bulletList: "Bulleted list",
        orderedList: "Numbered list",
        quote: "Quote",
        code: "Code",
        link: "Link",
        undo: "Undo",
        redo: "Redo"
      },
      placeholders: {
        text: "Write your text here...",
        code: "Write your code here..."
      }
    }
  },
  listEmpty: {
    error: "There was an error, please try again later",
    empty: "Nothing found",
    emptySearch: "Nothing found for this search"
  },
  settings: {
    advanced: {
      title: "Advanced",
      prompts: {
        clearCache: {
          title: "Clear cache",
          message:
            "Clearing the cache will remove temporary files. This can interrupt ongoing uploads or downloads. Are you sure you want to continue?"
        },
        clearThumbnails: {
          title: "Clear thumbnails",
          message:
            "Clearing the thumbnails will make the app download every visible thumbnail again. Are you sure you want to continue?"
        },
        clearTrackPlayer: {
          title: "Clear track player",
          message:
            "Clearing the track player cache removes cached tracks and pictures. This can lead to increased loading times. Are you sure you want to continue?"
        },
        clearOfflineFiles: {
          title: "Clear offline files",
          message: "Clearing offline files will remove all offline available files. Are you sure you want to continue?"
        }
      },
      items: {
        clearCache: "Clear cache",
        clearThumbnails: "Clear thumbnails",
        clearTrackPlayer: "Clear track player",
        clearOfflineFiles: "Clear offline files",
        fileProviderCache: "FileProvider cache",
        documentsProviderCache: "DocumentsProvider cache",
        documentsProviderCacheInfo:
          "The Documents Provider cache is used to speed up access to files when using Orvex in other apps.",
        fileProviderCacheInfo:
          "The FileProvider cache is used to speed up access to files when using Orvex in other apps."
      }
    },
    contacts: {
      title: "Contacts",
      tabs: {
        all: "All",
        online: "Online",
        offline: "Offline",
        blocked: "Blocked",
        requests: "Requests",
        pending: "Pending"
      },
      listEmpty: {
        all: {
          error: "There was an error loading your contacts, please try again later",
          empty: "No contacts found",
          emptySearch: "No contacts found for this search"
        },
        online: {
          error: "There was an error loading your contacts, please try again later",
          empty: "No online contacts found",
          emptySearch: "No online contacts found for this search"
        },
        offline: {
          error: "There was an error loading your contacts, please try again later",
          empty: "No offline contacts found",
          emptySearch: "No offline contacts found for this search"
        },
        blocked: {
          error: "There was an error loading your contacts, please try again later",
          empty: "No blocked contacts found",
          emptySearch: "No blocked contacts found for this search"
        },
        requests: {
          error: "There was an error loading your contact requests, please try again later",
          empty: "No contact requests found",
          emptySearch: "No contact requests found for this search"
        },
        pending: {
          error: "There was an error loading your contact requests, please try again later",
          empty: "No contact requests found",
          emptySearch: "No contact requests found for this search"
        }
      },
      prompts: {
        removeContact: {
          title: "Remove contact",
          message: "Are you sure you want to remove this contact?",
          success: "{{email}} removed"
        },
        removeContacts: {
          title: "Remove contacts",
          message: "Are you sure you want to remove {{count}} contacts?",
          success: "{{count}} contacts removed"
        },
        blockContact: {
          title: "Block contact",
          message: "Are you sure you want to block this contact?",
          success: "{{email}} blocked"
        },
        blockContacts: {
          title: "Block contacts",
          message: "Are you sure you want to block {{count}} contacts?",
          success: "{{count}} contacts blocked"
        },
        unblockContact: {
          title: "Unblock contact",
          message: "Are you sure you want to unblock this contact?",
          success: "{{email}} unblocked"
        },
        unblockContacts: {
          title: "Unblock contacts",
          message: "Are you sure you want to unblock {{count}} contacts?",
          success: "{{count}} contacts unblocked"
        },
        sendRequest: {
          title: "Send contact request",
          placeholder: "Orvex email address",
          success: "Contact request sent to {{email}}"
        }
      }
    },
    events: {
      title: "Events",
      event: "Event",
      events: "Events",
      listEmpty: {
        error: "There was an error loading your events, please try again later",
        empty: "No events found",
        emptySearch: "No events found for this search"
      },
      eventInfo: {
        "2faDisabled": "2FA disabled",
        "2faEnabled": "2FA enabled",
        deleteFilePermanently: "{{name}} deleted permanently",
        deleteAll: "All directories and files deleted permanently",
        codeRedeemed: 'Code "{{code}}" redeemed',
        baseFolderCreated: "Base folder created",
        deleteFolderPermanently: "{{name}} deleted permanently",
        deleteUnfinished: "Unfinished uploads deleted",
        login: "Logged in",
        deleteVersioned: "All versioned files deleted",
        emailChangeAttempt: "Email change attempted",
        emailChanged: "Email changed",
        passwordChanged: "Password changed",
        failedLogin: "Failed login attempt",
        fileLinkEdited: "Public link for {{name}} edited",
        fileMetadataChanged: "Metadata for {{name}} changed",
        fileMoved: "{{name}} moved",
        fileRenamed: "{{oldName}} renamed to {{newName}}",
        fileShared: "{{name}} shared with {{email}}",
        fileUploaded: "{{name}} uploaded",
        fileRestored: "{{name}} restored",
        fileRm: "{{name}} deleted",
        fileTrash: "{{name}} moved to trash",
        fileVersioned: "{{name}} versioned",
        folderColorChanged: "Color of directory {{name}} changed",
        folderLinkEdited: "Directory public link edited",
        folderMetadataChanged: "Metadata of directory {{name}} changed",
        folderMoved: "Directory {{name}} moved",
        folderRenamed: "Directory {{oldName}} renamed to {{newName}}",
        folderShared: "Directory {{name}} shared with {{email}}",
        folderRestored: "Directory {{name}} restored",
        folderTrash: "Directory {{name}} moved to trash",
        itemFavorited: "{{name}} favorited",
        itemUnfavorited: "{{name}} unfavorited",
        removedSharedInItems: "Shared items removed from {{email}}",
        removedSharedOutItems: "Shared items removed from {{email}}",
        requestAccountDeletion: "Account deletion requested",
        subFolderCreated: "Directory {{name}} created",
        trashEmptied: "Trash emptied",
        versionedFileRestored: "Version of {{name}} restored"
      }
    },
    biometric: {
      title: "Security",
      lockAppAfter: {
        never: "Never",
        immediately: "Immediately",
        oneMinute: "1 minute",
        fiveMinutes: "5 minutes",
        tenMinutes: "10 minutes",
        fifteenMinutes: "15 minutes",
        thirtyMinutes: "30 minutes",
        oneHour: "1 hour",
        minutes: "{{minutes}} minutes"
      },
      items: {
        biometricAuth: "Biometric authentication",
        lockAppAfter: "Lock app after",
        pinOnly: "PIN only"
      },
      prompts: {
        enable: {
          title: "Setup fallback PIN",
          placeholder: "Fallback PIN"
        },
        enableConfirm: {
          title: "Confirm fallback PIN",
          placeholder: "Confirm PIN"
        },
        disable: {
          title: "Disable biometric authentication",
          message: "Are you sure you want to disable biometric authentication?"
        },
        fileProvider: {
          title: "File provider enabled",
          message:
            "Enabling biometric authentication will disable the file provider. This means you will not be able to access your files in other apps using the Orvex file provider. Do you want to continue?"
        },
        documentsProvider: {
          title: "Documents provider enabled",
          message:
            "Enabling biometric authentication will disable the documents provider. This means you will not be able to access your files in other apps using the Orvex documents provider. Do you want to continue?"
        }
      },
      errors: {
        pinTooShort: "The fallback PIN must be at least 4 digits long.",
        pinTooLong: "The fallback PIN must not be longer than 128 digits.",
        pinNotMatching: "The fallback PINs do not match.",
        biometricAuthNotAvailable:
          "Biometric authentication is not available on this device. Please enable PIN only authentication or use a device with biometric authentication support."
      }
    },
    security: {
      title: "Security",
      items: {
        changePassword: "Change password",
        "2fa": "Two Factor Authentication",
        biometricAuth: "Biometric authentication",
        exportMasterKeys: "Export master keys"
      },
      prompts: {
        changePassword1: {
          title: "Change password",
          message:
            "After changing your password, you will be logged out and need to log in again with your new password."
        },
        currentPassword: {
          title: "Your current password",
          placeholder: "Current password"
        },
        newPassword: {
          title: "Your new password",
          placeholder: "New password"
        },
        confirmNewPassword: {
          title: "Confirm new password",
          placeholder: "Confirm password"
        }
      },
      errors: {
        passwordsDoNotMatch: "The new passwords do not match.",
        unknownOutcome:
          "The connection was lost, and your password may have been changed. If you are asked to login again, use the new one.",
        weak: "Your new password is too weak. Please choose a stronger password. One that is at least 10 characters long, contains a mix of uppercase and lowercase letters, numbers, and special characters."
      }
    },
    twoFactorAuth: {
      title: "Security",
      copyKey: "Copy key",
      copied: "Key copied to clipboard",
      recoveryKeysMissing:
        "The recovery keys did not arrive. Turn two-factor authentication off and on again to get new ones.",
      items: {
        "2fa": "Two Factor Authentication"
      },
      prompts: {
        enable: {
          title: "Enter code",
          placeholder: "Code"
        }
      }
    },
    account: {
      title: "Account",
      items: {
        changeAvatar: "Change avatar",
        emailAddress: "Email address",
        personalInformation: "Personal information",
        nickname: "Nickname",
        gdpr: "GDPR information",
        more: "More account settings",
        fileVersioning: "File versioning",
        fileVersioningInfo: "Enable file versioning to keep track of changes made to your files.",
        loginAlerts: "Login alerts",
        loginAlertsInfo: "Receive alerts when your account is accessed.",
        deleteVersionedFiles: "Delete versioned files",
        deleteAllFilesAndDirectories: "Delete all files and directories",
        logout: "Logout",
        requestAccountDeletion: "Request account deletion",
        requestAccountDeletionInfo: "Request account deletion. We will send you an email with further instructions."
      },
      prompts: {
        logout: {
          title: "Logout",
          revoked:
            "This device no longer has access to your account, for example because your password was changed elsewhere. Logout here, then login again.",
          unsaved: "The following could not be saved or sent, and will be lost: {{names}}",
          message: "Are you sure you want to logout? You will need to login again to access your account."
        },
        deleteAccount: {
          title: "Request account deletion",
          message:
            "Are you sure you want to request account deletion? You will receive an email with further instructions."
        },
        "2fa": {
          title: "Two Factor Authentication",
          placeholder: "Code"
        },
        deleteAllFilesAndDirectories1: {
          title: "Delete all files and directories",
          message: "Are you sure you want to delete all files and directories? This action cannot be undone!"
        },
        deleteAllFilesAndDirectories2: {
          title: "Delete all files and directories",
          message: "Are you really sure? This action cannot be undone!"
        },
        deleteVersionedFiles1: {
          title: "Delete versioned files",
          message: "Are you sure you want to delete all versioned files? This action cannot be undone!"
        },
        deleteVersionedFiles2: {
          title: "Delete versioned files",
          message: "Are you really sure? This action cannot be undone!"
        },
        changeEmail: {
          newEmail: {
            title: "New email address",
            placeholder: "New email address"
          },
          confirmEmail: {
            title: "Confirm new email address",
            placeholder: "Confirm new email address"
          },
          password: {
            title: "Your password",
            placeholder: "Password"
          }
        },
        updateNickname: {
          title: "Update nickname",
          placeholder: "New nickname"
        },
        more: {
          title: "Open Web App",
          message: "More settings are available in the web app. Do you want to open it now?"
        }
      },
      errors: {
        notAPicture: "This file is not a picture.",
        emailsNotMatching: "The new email addresses do not match.",
        avatarLimit: "The avatar image size exceeds the limit of 3 MiB."
      }
    },
    index: {
      title: "Settings",
      back: "Back",
      items: {
        used: "{{used}} used of {{max}} ({{percentage}}%)",
        security: "Security",
        events: "Events",
        cameraUpload: "Camera upload",
        fileProvider: "File provider",
        fileProviderInfo: "Enable the iOS Files integration to access your files outside of the app.",
        documentsProvider: "Documents provider",
        documentsProviderInfo: "Enable the Android Files integration to access your files outside of the app.",
        contacts: "Contacts",
        advanced: "Advanced",
        account: "Account",
        appearance: "Appearance"
      },
      prompts: {
        fileProvider: {
          title: "Biometric authentication enabled",
          message:
            "Enabling the file provider will disable biometric authentication. This means you will not be able to use biometric authentication to unlock the app. Do you want to continue?"
        },
        documentsProvider: {
          title: "Biometric authentication enabled",
          message:
            "Enabling the documents provider will disable biometric authentication. This means you will not be able to use biometric authentication to unlock the app. Do you want to continue?"
        }
      }
    },
    appearance: {
      title: "Appearance",
      items: {
        startOn: "Start screen",
        startOn_home: "Home",
        startOn_drive: "Drive",
        startOn_photos: "Photos",
        startOn_chats: "Chats",
        startOn_notes: "Notes"
      }
    },
    personal: {
      title: "Personal information",
      items: {
        firstName: "First name",
        lastName: "Last name",
        city: "City",
        country: "Country",
        companyName: "Company name",
        vatId: "VAT ID",
        street: "Street",
        postalCode: "Postal code",
        streetNumber: "Street number"
      },
      prompts: {
        edit: {
          title: "Edit"
        }
      }
    }
  },
  photos: {
    title: "Photos",
    list: {
      empty: "No photos yet",
      emptySearch: "No photos found for this search",
      error: "There was an error loading your photos, please try again later"
    },
    state: {
      paused: "Paused",
      synced: "Synced",
      syncing: "Syncing",
      syncingProgress: "{{done}} of {{total}} items synced"
    },
    menu: {
      settings: "Settings"
    },
    header: {
      selected: "{{count}} selected"
    },
    settings: {
      albums: {
        title: "Albums",
        item: {
          missing: "Missing or renamed",
          subTitle: "{{count}} items"
        },
        list: {
          empty: "No albums found",
          emptySearch: "No albums found for this search",
          error: "There was an error loading your albums, please try again later"
        }
      },
      index: {
        title: "Settings",
        items: {
          enabled: "Enabled",
          albums: "Albums",
          albumsInfo: "Select which albums to include in the camera upload.",
          cloudDirectory: "Cloud directory",
          cloudDirectoryNotSet: "Not set",
          videos: "Videos",
          videosInfo: "Include videos in the camera upload.",
          cellular: "Cellular",
          cellularInfo: "Allow camera upload over cellular data. This can lead to high data usage.",
          background: "Background",
          backgroundInfo:
            "Allow camera upload in the background. This can lead to high battery usage. Background uploads only include images. Only works when app is not force closed.",
          lowBattery: "Low battery",
          lowBatteryInfo: "Disable camera upload when the battery is low.",
          compress: "Compress",
          compressInfo:
            "Compress photos to save storage space. This can reduce the quality of the photos. JPG compression at 80% quality.",
          permissionsError: "Permissions error",
          permissionsErrorInfo: "Please allow the app to access your photos and videos in the system settings.",
          onlyDeltasAfterActivation: "After activation",
          onlyDeltasAfterActivationInfo:
            "When enabled, only photos and videos taken after enabling camera upload will be uploaded."
        },
        errors: {
          noPermissions: "You need to grant media permissions to access your photos.",
          noAlbumsSelected: "Please select at least one album to upload photos from.",
          invalidCloudDirectory: "The selected cloud directory is invalid. Please select a valid directory."
        }
      }
    }
  },
  tabBar: {
    home: "Home",
    drive: "Drive",
    photos: "Photos",
    notes: "Notes",
    chats: "Chats",
    settings: "Settings"
  },
  auth: {
    registrationSuccessful: "Registration successful! Please check your email to confirm your account.",
    prompts: {
      "2fa": {
        title: "Two Factor Authentication",
        placeholder: "Code"
      },
      resendConfirmation: {
        title: "Resend confirmation",
        placeholder: "Email address",
        success: "Confirmation email sent to {{email}} if it is registered."
      },
      forgotPassword: {
        title: "Forgot password",
        placeholder: "Email address",
        success:
          "If the email address is registered, you will receive an email with instructions to reset your password."
      }
    },
    index: {
      signUp: "Sign up for free",
      login: "Log in",
      hero: {
        first: "End-to-end encrypted",
        second: "Cloud Platform"
      }
    },
    login: {
      title: "Log in",
      welcome: "Welcome back!",
      loginUsingCreds: "Log in using your credentials",
      forgotPassword: "Forgot password?",
      login: "Log in",
      signUp: "Sign up for free",
      next: "Next",
      submit: "Log in",
      header: {
        cancel: "Cancel"
      },
      errors: {
        emptyFields: "Please fill out all fields."
      },
      form: {
        email: {
          label: "Email address",
          placeholder: "Enter your email address"
        },
        password: {
          label: "Password",
          placeholder: "Enter your password"
        }
      }
    },
    register: {
      title: "Sign up",
      createAccount: "Create account",
      resendConfirmationEmail: "Resend confirmation email",
      next: "Next",
      header: {
        cancel: "Cancel",
        title: "Sign up"
      },
      hero: {
        create: "Create your free account",
        description: "Set up your credentials to get started with your Orvex account."
      },
      form: {
        email: {
          label: "Email address",
          placeholder: "Enter your email address"
        },
        confirmEmail: {
          label: "Confirm email address",
          placeholder: "Confirm your email address"
        },
        password: {
          label: "Password",
          placeholder: "Enter your password"
        },
        confirmPassword: {
          label: "Confirm password",
          placeholder: "Confirm your password"
        }
      },
      passwordStrength: {
        length: "Length",
        uppercase: "Uppercase letters",
        lowercase: "Lowercase letters",
        numbers: "Numbers",
        specialCharacters: "Special characters",
        weak: "Weak",
        medium: "Medium",
        strong: "Strong",
        best: "Best"
      },
      errors: {
        emptyFields: "Please fill out all fields.",
        passwordsDoNotMatch: "The passwords do not match.",
        emailAddressesDoNotMatch: "The email addresses do not match.",
        weakPassword:
          "Your password is too weak. Please choose a stronger password. One that is at least 10 characters long, contains a mix of uppercase and lowercase letters, numbers, and special characters."
      }
    }
  },
  editPublicLink: {
    title: "Edit public link",
    cancel: "Cancel",
    shareDialogTile: "Orvex public link",
    unsavedChanges: "Unsaved changes",
    prompts: {
      keepPassword: "The server cannot read the link's password. Enter it again to keep it.",
      editPassword: {
        title: "Edit password",
        placeholder: "Leave empty to remove password"
      }
    },
    items: {
      enabled: "Enabled",
      password: "Password",
      edit: "Edit",
      expiration: "Expiration",
      expirationNever: "Never",
      expiration1h: "1 hour",
      expiration6h: "6 hours",
      expiration12h: "12 hours",
      expiration1d: "1 day",
      expiration3d: "3 days",
      expiration7d: "7 days",
      expiration14d: "14 days",
      expiration30d: "30 days",
      downloadButton: "Download button",
      shareLink: "Share link"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "Select contacts",
      cancel: "Cancel",
      done: "Done",
      selectContact: "Select contact"
    },
    toolbar: {
      selected: "{{countOrName}} selected"
    },
    list: {
      footer: "{{count}} contacts",
      empty: "No contacts yet",
      emptySearch: "No contacts found for this search",
      error: "There was an error loading your contacts, please try again later"
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "Select items",
      cancel: "Cancel",
      done: "Done",
      selectItem: "Select item",
      selectFile: "Select file",
      selectDirectory: "Select directory",
      selectFiles: "Select files",
      selectDirectories: "Select directories",
      drive: "Drive",
      selectRoot: "Select cloud drive",
      selectParent: "Select {{parent}}"
    },
    toolbar: {
      selected: "{{countOrName}} selected"
    },
    list: {
      footer: "{{count}} items",
      empty: "Nothing uploaded yet",
      emptySearch: "No items found for this search",
      error: "There was an error loading your files, please try again later"
    },
    prompts: {
      createDirectory: {
        title: "Create directory",
        placeholder: "Directory name",
        success: "{{name}} created"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "{{countOrName}} selected",
    header: {
      selectPlaylists: "Select playlists",
      cancel: "Cancel",
      done: "Done",
      selectPlaylist: "Select playlist"
    },
    toolbar: {
      selected: "{{countOrName}} selected"
    },
    list: {
      footer: "{{count}} playlists",
      empty: "No playlists yet",
      emptySearch: "No playlists found for this search",
      error: "There was an error loading your playlists, please try again later"
    },
    item: {
      subTitle: "{{count}} tracks, updated {{date}}"
    },
    prompts: {
      createPlaylist: {
        title: "Create playlist",
        placeholder: "Playlist name"
      }
    }
  },
  shareIntent: {
    header: {
      title: "Save to Orvex",
      cancel: "Cancel",
      upload: "Upload"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "{{count}} tracks, updated {{date}}",
      menu: {
        play: "Play",
        delete: "Delete",
        addToQueue: "Add to queue",
        cancel: "Cancel"
      }
    },
    list: {
      footer: "{{count}} playlists",
      empty: "No playlists yet",
      emptySearch: "No playlists found for this search",
      error: "There was an error loading your playlists, please try again later"
    },
    playlist: {
      item: {
        menu: {
          play: "Play",
          addToPlaylist: "Add to playlist",
          addToQueue: "Add to queue",
          removeFromPlaylist: "Remove from playlist",
          cancel: "Cancel"
        }
      },
      list: {
        footer: "{{count}} tracks",
        empty: "No tracks yet",
        emptySearch: "No tracks found for this search",
        error: "There was an error loading your tracks, please try again later"
      }
    },
    bottom: {
      clearQueue: "Clear queue",
      position: "Position",
      shuffle: "Shuffle",
      previous: "Previous track",
      next: "Next track",
      repeatOff: "Repeat: off",
      repeatTrack: "Repeat: track",
      repeatQueue: "Repeat: queue",
      unknownTitle: "Unknown title",
      unknownArtist: "Unknown artist",
      noTrackQueued: "No track queued"
    },
    prompts: {
      createPlaylist: {
        title: "Create playlist",
        placeholder: "Playlist name"
      },
      deletePlaylist: {
        title: "Delete playlist",
        message: "Are you sure you want to delete this playlist? This action cannot be undone!"
      }
    },
    header: {
      title: "Playlists"
    }
  },
  transfers: {
    info: "Transferring {{ongoingTransfers}} items at {{speed}}, {{remaining}} remaining",
    infoNoTime: "Transferring {{ongoingTransfers}} items at {{speed}}",
    noOngoingTransfers: "No ongoing transfers",
    notUploaded: "{{missing}} of {{total}} files could not be uploaded. {{reason}}",
    interrupted: "The app was closed during the upload.",
    header: {
      title: "Transfers",
      back: "Back"
    },
    list: {
      empty: "No transfers yet",
      emptySearch: "No transfers found for this search",
      error: "There was an error loading your transfers, please try again later"
    },
    transfer: {
      resume: "Resume",
      pause: "Pause",
      cancel: "Cancel",
      cancelAll: "Cancel all",
      stop: "Stop",
      stopAll: "Stop all"
    }
  },
  textEditor: {
    unsavedChanges: "Unsaved changes",
    savedBeside: "This file has been changed or removed in the meantime. Your text has been saved as {{name}}.",
    readOnly: "Read-only",
    savedSuccess: "Saved successfully",
    saved: "Saved",
    header: {
      back: "Back"
    }
  },
  contacts: {
    menu: {
      remove: "Remove",
      block: "Block",
      unblock: "Unblock",
      cancel: "Cancel",
      accept: "Accept",
      decline: "Decline"
    }
  },
  biometric: {
    appLockedFor: "App locked for {{seconds}} seconds",
    authenticateUsingPin: "Authenticate using your PIN",
    authenticateUsingBiometrics: "Authenticate using Biometrics",
    prompts: {
      pin: {
        title: "Enter your PIN",
        placeholder: "PIN"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "Too many incorrect attempts. Please try again later.",
      incorrectPin: "Incorrect PIN. Please try again."
    }
  },
  offlineListHeader: {
    title: "Offline mode"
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
}

/**
 * The object carries no type annotation and no `as const`, so its type is inferred: the nested
 * keys stay exact, while each text widens to plain `string`. `Catalogue` is built from that
 * inferred type, so adding, renaming or removing a key here changes at once what the other
 * catalogues may hold. Annotating the constant with a loose type such as a string record would
 * lose the key names, and with them that check. The type sees only `string`, so placeholders such
 * as `{{count}}` or `{{name}}` are not compared; a translation has to repeat their names exactly.
 */
export default en

/** What a catalogue may hold: any of the English one's keys, each with a text. `npm run texts` lists the missing ones. */
export type Catalogue = Texts<typeof en>

/**
 * Walks the English tree recursively: where a key holds a text the result takes any `string`, and
 * where it holds a group the type applies itself to that group. For example, `{ loading: string;
 * tabBar: { home: string } }` becomes `{ readonly loading?: string; readonly tabBar?: { readonly
 * home?: string } }`. The `?` applies at every depth, so a catalogue may leave out a single text
 * or a whole group, and even `{}` fits; code reading one must expect undefined at each level. An
 * object literal checked against it is still rejected for a key English lacks, or for a text where
 * English has a group.
 */
type Texts<Tree> = { readonly [Key in keyof Tree]?: Tree[Key] extends string ? string : Texts<Tree[Key]> }
