/*
 * Holds the Simplified Chinese interface texts as one nested object of plain strings, grouped by
 * app area such as drive, chats, notes, settings and auth. A text is reached by its key path, so
 * drive.header.title.trash yields 回收站. The Catalogue type taken from the en module sets the shape
 * the object is checked against, so a structural change there has to be matched here before the
 * code type-checks. The import is type-only and is erased on compilation, so loading these texts
 * does not load the en module. Nothing is computed here: texts with double-brace tokens are
 * templates that the consumer has to fill in.
 */
import type { Catalogue } from "./en"

/**
 * Keys are the contract and only the values are translated. Token names inside double braces must
 * stay exactly as spelled, because a misspelt one is still a valid string and passes the type
 * check. Tokens may move to suit Chinese word order: in errors.filesNotDownloaded, total comes
 * before missing, so total 10 and missing 3 read 10 个文件中有 3 个未能下载：. Keys ending in _one and _other
 * are plural variants: the _one texts carry no number, while share_other with count 3 gives
 * 共享3个项目. Chinese has just the plural category other, so that variant must read well for a count
 * of 1 too.
 */
const zh = {
  copiedToClipboard: "已复制到剪贴板",
  loading: "正在加载",
  localAuthentication: {
    cancelLabel: "取消",
    promptMessage: "验证以继续"
  },
  errors: {
    title: "错误",
    cannotOpenURL: "无法打开网址。",
    passwordProtected: "此文档受密码保护。",
    screenFailed: "无法显示此界面。",
    tryAgain: "重试",
    youAreOffline: "您当前处于离线状态。请检查您的网络连接。",
    notEnoughDiskSpace: "本地存储空间不足。",
    filesNotDownloaded: "{{total}} 个文件中有 {{missing}} 个未能下载：",
    sharingNotAvailable: "此设备不支持共享。",
    nameTaken: "已存在同名项目。",
    invalidName: "不能使用此名称。",
    tooLarge: "内容过大。",
    wrongCredentials: "邮箱地址或密码错误。",
    wrongPassword: "密码错误。",
    wrongCode: "验证码错误。",
    emailNotConfirmed: "请先确认您的邮箱地址。",
    emailTaken: "此邮箱地址已注册。",
    userNotFound: "没有使用此邮箱地址的用户。",
    openInAnotherTab: "Orvex 已在另一个标签页中打开。请关闭该标签页以在此继续。",
    cannotStart: "无法在此浏览器中启动 Orvex。",
    fileChanged: "此文件已被更改或删除。请从其所在文件夹重新打开。",
    itemNoLongerExists: "此项目已不存在。",
    publicLinkNoLongerExists: "此公开链接已不存在。",
    playlistNoLongerExists: "此播放列表已不存在。",
    trackCannotBePlayed: "无法播放此曲目。"
  },
  alertPrompt: {
    defaults: {
      title: "标题",
      okText: "好的",
      cancelText: "取消"
    },
    leaveWithoutSaving: "您要离开而不保存更改吗？",
    exportMasterKeys: {
      title: "导出主密钥",
      message: "您尚未导出主密钥。强烈建议您立即导出，并妥善保存在安全的地方。",
      okText: "导出",
      cancelText: "稍后"
    },
    storageUsageOverLimit: {
      title: "存储空间已超限",
      message: "您已超出存储空间上限。请释放一些空间或升级套餐，以免数据被删除。",
      okText: "升级",
      cancelText: "稍后"
    },
    exportMasterKeys2: {
      title: "导出主密钥",
      message: "强烈建议您导出主密钥，并妥善保存在安全的地方。如果您忘记密码且没有主密钥，将无法访问您的数据。",
      okText: "导出",
      cancelText: "取消"
    }
  },
  inputPrompt: {
    defaults: {
      title: "标题",
      okText: "好的",
      cancelText: "取消"
    }
  },
  drive: {
    itemSharedWith: "{{name}}已与{{email}}共享",
    itemShared: "{{name}}已共享",
    header: {
      title: {
        drive: "云盘",
        selected: "已选择 {{count}} 项",
        recents: "最近",
        favorites: "收藏夹",
        sharedIn: "与您共享",
        sharedOut: "与他人共享",
        offline: "离线可用",
        links: "公开链接",
        trash: "回收站"
      },
      rightView: {
        selectAll: "全选",
        deselectAll: "取消全选",
        actionSheet: {
          cancel: "取消",
          noMediaPermissions: "您需要授予媒体权限才能上传照片和视频。",
          itemsUploaded: "{{count}}个项目已上传",
          directoryNamePlaceholder: "文件夹名称",
          textFileNamePlaceholder: "文本文件名称",
          upload: {
            files: "上传文件",
            directory: "上传文件夹",
            media: "上传照片和视频",
            uploaded: "{{name}}已上传",
            emptyDirectory: "所选文件夹为空。"
          },
          create: {
            textFile: "创建文本文件",
            directory: "创建文件夹",
            photo: "拍照",
            alreadyExists: "{{name}} 已存在",
            created: "{{name}}已创建"
          }
        },
        dropdown: {
          transfers: "传输",
          listMode: "列表视图",
          gridMode: "网格视图",
          bulkActions: "批量操作",
          sortBy: {
            sortBy: "排序方式",
            ascending: "升序",
            descending: "降序",
            name: {
              title: "名称",
              ascendingTitle: "A 到 Z",
              descendingTitle: "Z到A"
            },
            uploadDate: {
              title: "上传日期",
              ascendingTitle: "最早优先",
              descendingTitle: "最新优先"
            },
            lastModified: {
              title: "修改日期",
              ascendingTitle: "最早优先",
              descendingTitle: "最新优先"
            },
            type: {
              title: "类型",
              ascendingTitle: "升序",
              descendingTitle: "降序"
            },
            size: {
              title: "大小",
              ascendingTitle: "最小优先",
              descendingTitle: "最大优先"
            }
          }
        }
      }
    },
    list: {
      footer: "{{count}} 个项目",
      empty: "未找到项目",
      emptySearch: "未找到符合此搜索的项目",
      error: "加载您的云盘时出错，请稍后再试",
      item: {
        menu: {
          select: "选择",
          deselect: "取消选择",
          download: "下载",
          publicLink: "公开链接",
          share: "共享",
          export: "导出",
          favorite: "收藏",
          unfavorite: "取消收藏",
          favorited: "已收藏",
          selectAll: "全选",
          deselectAll: "取消全选",
          info: "信息",
          rename: "重命名",
          move: "移动",
          copyId: "复制ID",
          delete: "删除",
          trash: "回收站",
          restore: "恢复",
          preview: "预览",
          deletePermanently: "永久删除",
          open: "打开",
          color: "颜色",
          copyPath: "复制路径",
          makeAvailableOffline: "设为离线可用",
          removeOffline: "移除离线文件",
          downloadFolder: "下载文件夹",
          saveToGallery: "保存到相册",
          copy: "复制",
          id: "ID",
          path: "路径",
          location: "位置",
          versionHistory: "版本历史",
          properties: "属性",
          clipboard: "剪贴板",
          withUser: "与用户共享",
          removeSharedIn: "移除",
          removeSharedOut: "停止共享",
          disablePublicLink: "禁用链接",
          availableOffline: "离线可用",
          share_one: "共享项目",
          share_other: "共享{{count}}个项目",
          favorite_one: "收藏项目",
          favorite_other: "收藏{{count}}个项目",
          move_one: "移动项目",
          move_other: "移动{{count}}个项目",
          trash_one: "删除项目",
          trash_other: "删除{{count}}个项目"
        }
      }
    },
    search: {
      list: {
        footer: "{{count}} 个项目",
        empty: "未找到项目",
        emptySearch: "未找到符合此搜索的项目",
        error: "加载搜索结果时出错，请稍后再试"
      }
    },
    prompts: {
      renameItem: {
        title: "重命名",
        placeholder: "新名称"
      },
      trashItem: {
        title: "移至回收站",
        message: "您确定要将此项目移至回收站吗？您可以稍后恢复它。"
      },
      removeSharedInItem: {
        title: "移除",
        message: "您确定要从与您共享的项目中移除此项目吗？您将无法再查看或访问它。"
      },
      removeSharedOutItem: {
        title: "停止共享",
        message: "您确定要停止共享此项目吗？该用户将无法再访问它。"
      },
      deletePermanently: {
        title: "永久删除",
        message: "您确定要永久删除此项目吗？此操作无法撤销！"
      },
      trashItems: {
        title: "移至回收站",
        message: "您确定要将{{count}}个项目移至回收站吗？您可以稍后恢复它们。"
      },
      deleteItemsPermanently: {
        title: "永久删除",
        message: "您确定要永久删除{{count}}个项目吗？此操作无法撤销！"
      },
      removeSharedInItems: {
        title: "移除",
        message: "您确定要从与您共享的项目中移除{{count}}个项目吗？您将无法再查看或访问它们。"
      },
      removeSharedOutItems: {
        title: "停止共享",
        message: "您确定要停止共享{{count}}个项目吗？相关用户将无法再访问它们。"
      },
      disablePublicLink: { title: "禁用公开链接", message: "您确定要禁用此公开链接吗？该链接地址将永久失效。" },
      disablePublicLinks: {
        title: "禁用公开链接",
        message: "您确定要禁用{{count}}个项目的公开链接吗？这些链接将失效，无法再访问。"
      },
      removeOfflineFiles: {
        title: "移除离线文件",
        message: "您确定要从此设备移除{{count}}个离线文件吗？它们将无法再离线使用。"
      }
    }
  },
  gallery: {
    noPreviewAvailable: "无可用预览"
  },
  nwui: {
    search: {
      placeholder: "搜索...",
      cancel: "取消"
    }
  },
  sheets: {
    itemInfo: {
      name: "名称",
      size: "大小",
      type: "类型",
      location: "位置",
      modified: "修改时间",
      uploaded: "上传时间",
      directories: "文件夹",
      files: "文件",
      notAvailable: "不适用",
      creation: "创建时间",
      directory: "文件夹"
    },
    colorPicker: {
      select: "选择",
      cancel: "取消"
    }
  },
  fileVersionHistory: {
    header: {
      title: "版本历史"
    },
    list: {
      empty: "还没有版本",
      emptySearch: "未找到此搜索的版本",
      error: "加载文件版本时出错，请稍后再试",
      item: {
        current: "当前版本",
        delete: "删除",
        restore: "恢复"
      }
    },
    alerts: {
      delete: {
        title: "删除版本",
        message: "您确定要删除此版本吗？此操作无法撤销！",
        confirm: "删除",
        cancel: "取消"
      },
      restore: {
        title: "恢复版本",
        message: "您确定要恢复此版本吗？当前文件将被覆盖。",
        confirm: "恢复",
        cancel: "取消"
      }
    }
  },
  home: {
    title: "主页",
    container: {
      recents: {
        title: "最近"
      },
      favorites: {
        title: "收藏夹"
      },
      sharedIn: {
        title: "与您共享"
      },
      sharedOut: {
        title: "与他人共享"
      },
      offline: {
        title: "离线可用"
      },
      links: {
        title: "公开链接"
      },
      trash: {
        title: "回收站"
      }
    },
    listEmpty: {
      recents: "暂无最近项目",
      favorites: "暂无收藏",
      sharedIn: "暂无共享项目",
      sharedOut: "暂无共享项目",
      offline: "暂时没有离线项目",
      links: "暂无公开链接",
      trash: "暂无被删除项目"
    }
  },
  chats: {
    chat: "聊天",
    chats: "聊天",
    typing: "{{users}} 正在输入...",
    messages: {
      goToNewest: "转到最新消息",
      notSent: "未发送",
      new: "新消息",
      everyone: "所有人",
      unknown: "未知",
      edited: "（已编辑）",
      encryptedTitle: "端到端加密聊天",
      encryptedText: "Orvex 默认使用零知识端到端加密保护每个聊天。",
      undecryptable: "无法解密消息。",
      menu: {
        copyText: "复制文本",
        copyId: "复制ID",
        reply: "回复",
        edit: "编辑",
        delete: "删除",
        disableEmbeds: "禁用链接预览",
        cancel: "取消"
      },
      time: {
        now: "刚刚",
        todayAt: "今天{{date}}",
        yesterdayAt: "昨天{{date}}",
        secondAgo: "{{seconds}}秒前",
        secondsAgo: "{{seconds}}秒前",
        minuteAgo: "{{minutes}}分钟前",
        minutesAgo: "{{minutes}}分钟前",
        hourAgo: "{{hours}} 小时前",
        hoursAgo: "{{hours}} 小时前"
      }
    },
    menu: {
      leave: "离开",
      delete: "删除",
      rename: "重命名",
      mute: "静音",
      unmute: "取消静音",
      archive: "存档",
      unarchive: "取消存档",
      pin: "固定",
      unpin: "取消置顶",
      favorite: "收藏",
      unfavorite: "取消收藏",
      markAsRead: "标为已读",
      participants: "参与者",
      muted: "已静音"
    },
    prompts: {
      deleteMessage: {
        title: "删除消息",
        message: "您确定要删除此消息吗？此操作无法撤销！"
      },
      disableEmbeds: {
        title: "禁用链接预览",
        message: "您确定要禁用此消息的链接预览吗？此消息中的所有预览都将被移除。"
      },
      leaveChat: {
        title: "离开聊天",
        message: "您确定要退出此聊天吗？您将无法再在此聊天中查看或发送消息。"
      },
      deleteChat: {
        title: "删除聊天",
        message: "您确定要删除此聊天记录吗？它将从您的列表中移除，您将无法再在此聊天中查看或发送消息。"
      },
      leaveChats: {
        title: "离开聊天",
        message: "您确定要退出{{count}}个聊天吗？您将无法再在这些聊天中查看或发送消息。"
      },
      deleteChats: {
        title: "删除聊天",
        message: "您确定要删除{{count}}个聊天记录吗？它们将从您的列表中移除，您将无法再在这些聊天中查看或发送消息。"
      },
      noLongerMember: "您已不再是此聊天的成员。以下文字未发送：",
      renameChat: {
        title: "重命名聊天",
        placeholder: "新名称"
      }
    },
    participants: {
      participants: "参与者",
      participant: "参与者",
      menu: {
        remove: "移除"
      },
      prompts: {
        remove: {
          title: "移除参与者",
          message: "您确定要移除此参与者吗？对方将无法再在此聊天中查看或发送消息。",
          success: "{{name}}已移除"
        }
      }
    },
    list: {
      empty: "未找到聊天内容",
      emptySearch: "未找到符合此搜索的聊天",
      error: "加载您的聊天记录时出错，请稍后再试"
    },
    input: {
      placeholder: "输入消息",
      send: "发送",
      suggestions: {
        emojis: {
          matching: "与{{query}}匹配的表情符号"
        },
        mention: {
          matching: "与{{query}}匹配的用户"
        },
        replyTo: {
          replyingTo: "回复给{{name}}"
        }
      },
      attachment: {
        continues: "这需要更长时间。文件准备好后会添加到消息中。",
        options: {
          addMedia: "添加照片和视频",
          addPhotos: "拍照",
          addFiles: "添加文件",
          addDriveItems: "添加云盘项目",
          cancel: "取消"
        }
      }
    },
    header: {
      newMessages: "{{count}}条新消息",
      search: "搜索聊天...",
      title: "聊天记录"
    },
    item: {
      draft: "草稿",
      you: "您",
      noMessages: "暂无消息"
    }
  },
  notes: {
    title: "笔记",
    list: {
      footer: "{{count}} 个项目",
      unsaved: "尚未保存",
      keptAsNew: "{{name}} 已不可用。您的文本已另存为新笔记。",
      empty: "暂无笔记",
      emptySearch: "未找到符合此搜索的笔记",
      error: "加载您的笔记时出错，请稍后再试"
    },
    menu: {
      history: "历史记录",
      participants: "参与者",
      type: "类型",
      pin: "置顶",
      unpin: "取消置顶",
      favorite: "收藏",
      unfavorite: "取消收藏",
      tags: "标签",
      duplicate: "重复项",
      export: "导出",
      clipboard: "剪贴板",
      copyId: "复制ID",
      archive: "存档",
      trash: "回收站",
      restore: "恢复",
      delete: "删除",
      pinned: "已置顶",
      favorited: "已收藏",
      leave: "离开",
      preview: "预览",
      rename: "重命名",
      select: "选择",
      deselect: "取消选择",
      types: {
        text: "文本",
        checklist: "清单",
        rich: "富文本",
        md: "Markdown",
        code: "代码"
      }
    },
    participants: {
      title: "参与者",
      menu: {
        remove: "移除",
        permissionsWrite: "编辑权限"
      },
      list: {
        footer: "{{count}}名参与者",
        empty: "暂无参与者",
        emptySearch: "未找到符合此搜索的参与者",
        error: "加载参与者时出错，请稍后再试"
      }
    },
    tags: {
      names: {
        all: "全部",
        favorited: "已收藏",
        archived: "已存档",
        pinned: "已置顶",
        shared: "已共享",
        trash: "回收站"
      },
      menu: {
        rename: "重命名",
        delete: "删除",
        favorited: "已收藏"
      }
    },
    history: {
      title: "历史记录",
      noPreview: "无可用预览",
      restore: "恢复",
      list: {
        footer: "{{count}} 个项目",
        empty: "无可用历史记录",
        emptySearch: "未找到符合此搜索的记录",
        error: "加载历史记录时出错，请稍后再试"
      },
      prompts: {
        restore: {
          title: "恢复笔记",
          message: "您确定要将笔记恢复到此版本吗？当前笔记将被覆盖。"
        }
      }
    },
    prompts: {
      createNote: {
        title: "创建笔记",
        placeholder: "笔记标题"
      },
      trashNote: {
        title: "移至回收站",
        message: "您确定要将此笔记移至回收站吗？您可以稍后恢复它。"
      },
      trashNotes: {
        title: "移至回收站",
        message: "您确定要将{{count}}个笔记移至垃圾箱吗？您可以稍后恢复它们。"
      },
      renameNote: {
        title: "重命名笔记",
        placeholder: "新名称"
      },
      deleteNote: {
        title: "删除笔记",
        message: "您确定要永久删除此笔记吗？此操作无法撤销！"
      },
      deleteNotes: {
        title: "删除笔记",
        message: "您确定要永久删除{{count}}个笔记吗？此操作无法撤销！"
      },
      leaveNote: {
        title: "离开笔记",
        message: "您确定要退出此笔记吗？您将无法再查看或编辑它。"
      },
      leaveNotes: {
        title: "离开笔记",
        message: "您确定要退出{{count}}个笔记吗？您将无法再查看或编辑它们。"
      },
      removeParticipant: {
        title: "移除参与者",
        message: "您确定要移除此参与者吗？对方将无法再查看或编辑此笔记。"
      },
      removeParticipants: {
        title: "移除参与者",
        message: "您确定要移除{{count}}个参与者吗？他们将无法再查看或编辑这些笔记。"
      },
      createTag: {
        title: "创建标签",
        placeholder: "标签名称"
      },
      deleteTag: {
        title: "删除标签",
        message: "您确定要删除此标签吗？此操作无法撤销！"
      },
      deleteTags: {
        title: "删除标签",
        message: "您确定要删除{{count}}个标签吗？此操作无法撤销！"
      },
      renameTag: {
        title: "重命名标签",
        placeholder: "新标签名称"
      }
    },
    header: {
      title: "笔记",
      selected: "已选择 {{count}} 项",
      menu: {
        settings: "设置"
      },
      dropdown: {
        types: {
          markdown: "Markdown",
          checklist: "清单",
          text: "文本",
          rich: "富文本",
          code: "代码"
        },
        items: {
          selectAll: "全选",
          deselectAll: "取消全选"
        }
      }
    },
    content: {
      tools: {
        bold: "粗体",
        italic: "斜体",
        underline: "下划线",
        strike: "删除线",
        heading: "标题",
        bulletList: "项目符号列表",
        orderedList: "编号列表",
        quote: "引用",
        code: "代码",
        link: "链接",
        undo: "撤销",
        redo: "重做"
      },
      placeholders: {
        text: "在这里写下您的文本...",
        code: "在这里写下您的代码..."
      }
    }
  },
  listEmpty: {
    error: "发生错误，请稍后再试",
    empty: "未找到内容",
    emptySearch: "此搜索未找到结果"
  },
  settings: {
    advanced: {
      title: "高级",
      prompts: {
        clearCache: {
          title: "清除缓存",
          message: "清除缓存将移除临时文件。这可能会中断正在进行的上传或下载。您确定要继续吗？"
        },
        clearThumbnails: {
          title: "清除缩略图",
          message: "清除缩略图后，应用将重新下载所有可见的缩略图。您确定要继续吗？"
        },
        clearTrackPlayer: {
          title: "清除播放列表",
          message:
            "清除轨道播放器缓存将移除已缓存的曲目和图片，但不会删除您的播放列表。这可能会延长加载时间。您确定要继续吗？"
        },
        clearOfflineFiles: {
          title: "清除离线文件",
          message: "清除离线文件将移除此设备上所有离线可用文件的本地副本。您确定要继续吗？"
        }
      },
      items: {
        clearCache: "清除缓存",
        clearThumbnails: "清除缩略图",
        clearTrackPlayer: "清空播放列表",
        clearOfflineFiles: "清除离线文件",
        fileProviderCache: "文件提供程序缓存",
        documentsProviderCache: "文档提供程序缓存",
        documentsProviderCacheInfo: "文档提供程序缓存用于在其他应用中使用 Orvex 时加快文件访问速度。",
        fileProviderCacheInfo: "文件提供程序缓存用于在其他应用中使用 Orvex 时加快文件访问速度。"
      }
    },
    contacts: {
      title: "联系人",
      tabs: {
        all: "全部",
        online: "在线",
        offline: "离线",
        blocked: "已拉黑",
        requests: "收到的请求",
        pending: "发出的请求"
      },
      listEmpty: {
        all: {
          error: "加载您的联系人时出错，请稍后再试",
          empty: "未找到联系人",
          emptySearch: "未找到符合此搜索的联系人"
        },
        online: {
          error: "加载您的联系人时出错，请稍后再试",
          empty: "未找到在线联系人",
          emptySearch: "未找到在线联系人符合此搜索"
        },
        offline: {
          error: "加载您的联系人时出错，请稍后再试",
          empty: "未找到离线联系人",
          emptySearch: "未找到离线联系人符合此搜索"
        },
        blocked: {
          error: "加载您的联系人时出错，请稍后再试",
          empty: "未找到已拉黑的联系人",
          emptySearch: "未找到符合此搜索的已拉黑联系人"
        },
        requests: {
          error: "加载您的联系人请求时出错，请稍后再试",
          empty: "未找到联系人请求",
          emptySearch: "未找到符合此搜索的联系人请求"
        },
        pending: {
          error: "加载您的联系人请求时出错，请稍后再试",
          empty: "未找到联系人请求",
          emptySearch: "未找到符合此搜索的联系人请求"
        }
      },
      prompts: {
        removeContact: {
          title: "删除联系人",
          message: "您确定要删除此联系人吗？",
          success: "{{email}}已删除"
        },
        removeContacts: {
          title: "删除联系人",
          message: "您确定要删除{{count}}个联系人吗？",
          success: "已删除{{count}}个联系人"
        },
        blockContact: {
          title: "拉黑联系人",
          message: "您确定要拉黑此联系人吗？",
          success: "{{email}}已拉黑"
        },
        blockContacts: {
          title: "拉黑联系人",
          message: "您确定要拉黑{{count}}个联系人吗？",
          success: "已拉黑{{count}}个联系人"
        },
        unblockContact: {
          title: "取消拉黑此联系人",
          message: "您确定要取消拉黑此联系人吗？",
          success: "{{email}}已取消拉黑"
        },
        unblockContacts: {
          title: "取消拉黑联系人",
          message: "您确定要取消拉黑{{count}}个联系人吗？",
          success: "已取消拉黑{{count}}个联系人"
        },
        sendRequest: {
          title: "发送联系人请求",
          placeholder: "Orvex邮箱地址",
          success: "联系请求已发送到{{email}}"
        }
      }
    },
    events: {
      title: "事件",
      event: "事件",
      events: "事件",
      listEmpty: {
        error: "加载您的活动时出错，请稍后再试",
        empty: "未找到事件",
        emptySearch: "未找到符合此搜索的事件"
      },
      eventInfo: {
        "2faDisabled": "双重认证已禁用",
        "2faEnabled": "双重认证已启用",
        deleteFilePermanently: "{{name}}已永久删除",
        deleteAll: "所有文件夹和文件已永久删除",
        codeRedeemed: "代码“{{code}}”已兑换",
        baseFolderCreated: "根文件夹已创建",
        deleteFolderPermanently: "{{name}}已永久删除",
        deleteUnfinished: "未完成的上传已删除",
        login: "已登录",
        deleteVersioned: "所有文件的历史版本已删除",
        emailChangeAttempt: "已尝试更改电子邮件",
        emailChanged: "电子邮件地址已更改",
        passwordChanged: "密码已更改",
        failedLogin: "登录尝试失败",
        fileLinkEdited: "{{name}}的公开链接已编辑",
        fileMetadataChanged: "{{name}}的元数据已更改",
        fileMoved: "{{name}}已移动",
        fileRenamed: "{{oldName}}重命名为{{newName}}",
        fileShared: "{{name}}已与{{email}}共享",
        fileUploaded: "{{name}}已上传",
        fileRestored: "{{name}}已恢复",
        fileRm: "{{name}}已删除",
        fileTrash: "{{name}} 已移至回收站",
        fileVersioned: "{{name}}已创建新版本",
        folderColorChanged: "文件夹{{name}}的颜色已更改",
        folderLinkEdited: "文件夹的公开链接已编辑",
        folderMetadataChanged: "文件夹{{name}}的元数据已更改",
        folderMoved: "文件夹{{name}}已移动",
        folderRenamed: "文件夹{{oldName}}重命名为{{newName}}",
        folderShared: "文件夹{{name}}与{{email}}分享了",
        folderRestored: "文件夹{{name}}已恢复",
        folderTrash: "文件夹{{name}}已移至回收站",
        itemFavorited: "{{name}} 已标记为收藏",
        itemUnfavorited: "{{name}} 已取消标记为收藏",
        removedSharedInItems: "从{{email}}中删除的共享项目",
        removedSharedOutItems: "从{{email}}中删除的共享项目",
        requestAccountDeletion: "已申请删除账户",
        subFolderCreated: "文件夹{{name}}已创建",
        trashEmptied: "回收站已清空",
        versionedFileRestored: "{{name}}的历史版本已恢复"
      }
    },
    biometric: {
      title: "安全",
      lockAppAfter: {
        never: "永不",
        immediately: "立即",
        oneMinute: "1分钟后",
        fiveMinutes: "5分钟后",
        tenMinutes: "10分钟后",
        fifteenMinutes: "15分钟后",
        thirtyMinutes: "30分钟后",
        oneHour: "1小时后",
        minutes: "{{minutes}}分钟后"
      },
      items: {
        biometricAuth: "生物识别身份验证",
        lockAppAfter: "锁定于",
        pinOnly: "仅使用PIN"
      },
      prompts: {
        enable: {
          title: "设置备用PIN码",
          placeholder: "应急PIN"
        },
        enableConfirm: {
          title: "确认备用 PIN 码",
          placeholder: "确认PIN码"
        },
        disable: {
          title: "禁用生物识别身份验证",
          message: "您确定要禁用生物识别身份验证吗？"
        },
        fileProvider: {
          title: "文件提供程序已启用",
          message:
            "启用生物识别认证将禁用文件提供程序。这意味着您将无法在其他应用中使用Orvex文件提供程序访问您的文件。您想继续吗？"
        },
        documentsProvider: {
          title: "文档提供程序已启用",
          message:
            "启用生物识别认证将禁用文档提供程序。这意味着您将无法在其他应用中使用Orvex文档提供程序访问您的文件。您想继续吗？"
        }
      },
      errors: {
        pinTooShort: "备用 PIN 必须至少为4位数字。",
        pinTooLong: "备用PIN码不得超过128位数字。",
        pinNotMatching: "两次输入的备用PIN不一致。",
        biometricAuthNotAvailable:
          "此设备不支持生物识别身份验证。请仅启用 PIN 身份验证，或使用支持生物识别身份验证的设备。"
      }
    },
    security: {
      title: "安全",
      items: {
        changePassword: "更改密码",
        "2fa": "双重认证",
        biometricAuth: "生物识别身份验证",
        exportMasterKeys: "导出主密钥"
      },
      prompts: {
        changePassword1: {
          title: "更改密码",
          message: "更改密码后，您将被退出登录，需要使用新密码重新登录。"
        },
        currentPassword: {
          title: "您的当前密码",
          placeholder: "当前密码"
        },
        newPassword: {
          title: "您的新密码",
          placeholder: "新密码"
        },
        confirmNewPassword: {
          title: "确认新密码",
          placeholder: "确认密码"
        }
      },
      errors: {
        passwordsDoNotMatch: "两次输入的新密码不一致。",
        unknownOutcome: "连接已断开，您的密码可能已被更改。如果系统要求您重新登录，请使用新密码。",
        weak: "您的新密码太弱。请选择更强的密码，至少包含10个字符，并混合使用大小写字母、数字和特殊字符。"
      }
    },
    twoFactorAuth: {
      title: "安全",
      copyKey: "复制密钥",
      copied: "密钥已复制到剪贴板",
      recoveryKeysMissing: "未收到恢复密钥。请关闭双重认证后重新开启，以获取新的密钥。",
      items: {
        "2fa": "双重认证"
      },
      prompts: {
        enable: {
          title: "输入验证码",
          placeholder: "验证码"
        }
      }
    },
    account: {
      title: "账户",
      items: {
        changeAvatar: "更换头像",
        emailAddress: "邮箱地址",
        personalInformation: "个人信息",
        nickname: "昵称",
        gdpr: "GDPR信息",
        more: "更多账户设置",
        fileVersioning: "文件版本控制",
        fileVersioningInfo: "启用文件版本控制，以跟踪对您的文件所做的更改。",
        loginAlerts: "登录提醒",
        loginAlertsInfo: "有人登录您的账户时，您将收到提醒。",
        deleteVersionedFiles: "删除文件历史版本",
        deleteAllFilesAndDirectories: "删除所有文件和文件夹",
        logout: "登出",
        requestAccountDeletion: "申请删除账户",
        requestAccountDeletionInfo: "申请删除账户。我们将向您发送一封电子邮件，说明后续步骤。"
      },
      prompts: {
        logout: {
          title: "登出",
          revoked: "此设备已无法访问您的账户，例如因为您的密码已在其他地方更改。请在此退出登录，然后重新登录。",
          unsaved: "以下内容未能保存或发送，将会丢失：{{names}}",
          message: "您确定要退出登录吗？您需要重新登录才能访问您的账户。"
        },
        deleteAccount: {
          title: "申请删除账户",
          message: "您确定要申请删除账户吗？您将收到一封电子邮件，说明后续步骤。"
        },
        "2fa": {
          title: "双重认证",
          placeholder: "验证码"
        },
        deleteAllFilesAndDirectories1: {
          title: "删除所有文件和目录",
          message: "您确定要删除所有文件和文件夹吗？此操作无法撤销！"
        },
        deleteAllFilesAndDirectories2: {
          title: "删除所有文件和文件夹",
          message: "你确定吗？此操作无法撤销！"
        },
        deleteVersionedFiles1: {
          title: "删除文件历史版本",
          message: "您确定要删除所有文件的历史版本吗？此操作无法撤销！"
        },
        deleteVersionedFiles2: {
          title: "删除文件历史版本",
          message: "你确定吗？此操作无法撤销！"
        },
        changeEmail: {
          newEmail: {
            title: "新邮箱地址",
            placeholder: "新邮箱地址"
          },
          confirmEmail: {
            title: "确认新邮箱地址",
            placeholder: "确认新邮箱地址"
          },
          password: {
            title: "您的密码",
            placeholder: "密码"
          }
        },
        updateNickname: {
          title: "更新昵称",
          placeholder: "新昵称"
        },
        more: {
          title: "打开网页版应用",
          message: "更多设置请前往网页版应用。您要现在打开吗？"
        }
      },
      errors: {
        notAPicture: "此文件不是图片。",
        emailsNotMatching: "两次输入的新邮箱地址不一致。",
        avatarLimit: "头像图片大小超过了3 MiB的限制。"
      }
    },
    index: {
      title: "设置",
      back: "返回",
      items: {
        used: "已使用{{used}}，总共{{max}} ({{percentage}}%)",
        security: "安全",
        events: "事件",
        cameraUpload: "相机上传",
        fileProvider: "文件提供程序",
        fileProviderInfo: "启用iOS文件应用集成，以便在本应用之外访问您的文件。",
        documentsProvider: "文档提供程序",
        documentsProviderInfo: "启用Android文件应用集成，以便在本应用之外访问您的文件。",
        contacts: "联系人",
        advanced: "高级",
        account: "账户",
        appearance: "外观"
      },
      prompts: {
        fileProvider: {
          title: "生物识别身份验证已启用",
          message: "启用文件提供者将禁用生物识别身份验证。这意味着您将无法使用生物识别身份验证解锁应用。您要继续吗？"
        },
        documentsProvider: {
          title: "生物识别身份验证已启用",
          message: "启用文档提供者将禁用生物识别身份验证。这意味着您将无法使用生物识别身份验证解锁应用。您要继续吗？"
        }
      }
    },
    appearance: {
      title: "外观",
      items: {
        startOn: "开始界面",
        startOn_home: "主页",
        startOn_drive: "云盘",
        startOn_photos: "照片",
        startOn_chats: "聊天",
        startOn_notes: "笔记"
      }
    },
    personal: {
      title: "个人信息",
      items: {
        firstName: "名字",
        lastName: "姓氏",
        city: "城市",
        country: "国家/地区",
        companyName: "公司名称",
        vatId: "增值税ID",
        street: "街道",
        postalCode: "邮政编码",
        streetNumber: "门牌号"
      },
      prompts: {
        edit: {
          title: "编辑"
        }
      }
    }
  },
  photos: {
    title: "照片",
    list: {
      empty: "暂无照片",
      emptySearch: "未找到符合此搜索的照片",
      error: "加载您的照片时出错，请稍后再试"
    },
    state: {
      paused: "已暂停",
      synced: "已同步",
      syncing: "正在同步",
      syncingProgress: "{{done}}/{{total}}个项目已同步"
    },
    menu: {
      settings: "设置"
    },
    header: {
      selected: "已选择 {{count}} 项"
    },
    settings: {
      albums: {
        title: "相册",
        item: {
          missing: "已丢失或已重命名",
          subTitle: "{{count}} 个项目"
        },
        list: {
          empty: "未找到相册",
          emptySearch: "未找到符合此搜索的相册",
          error: "加载您的相册时出错，请稍后再试"
        }
      },
      index: {
        title: "设置",
        items: {
          enabled: "已启用",
          albums: "相册",
          albumsInfo: "选择要包含在相机上传中的相册。",
          cloudDirectory: "云文件夹",
          cloudDirectoryNotSet: "未设置",
          videos: "视频",
          videosInfo: "在相机上传中包含视频。",
          cellular: "蜂窝网络",
          cellularInfo: "允许通过蜂窝网络进行相机上传。这可能会消耗大量流量。",
          background: "后台上传",
          backgroundInfo:
            "允许在后台进行相机上传。这可能会消耗大量电量。后台上传仅包含图片。仅在应用程序未被强制关闭时有效。",
          lowBattery: "低电量",
          lowBatteryInfo: "电量低时禁用相机上传。",
          compress: "压缩",
          compressInfo: "压缩照片以节省存储空间。这可能会降低照片质量。JPG压缩质量为80%。",
          permissionsError: "权限错误",
          permissionsErrorInfo: "请在系统设置中允许应用访问您的照片和视频。",
          onlyDeltasAfterActivation: "仅限启用后",
          onlyDeltasAfterActivationInfo: "启用后，仅上传在启用相机上传之后拍摄的照片和视频。"
        },
        errors: {
          noPermissions: "您需要授予媒体权限才能访问您的照片。",
          noAlbumsSelected: "请至少选择一个要上传照片的相册。",
          invalidCloudDirectory: "所选的云文件夹无效。请选择有效的文件夹。"
        }
      }
    }
  },
  tabBar: {
    home: "主页",
    drive: "云盘",
    photos: "照片",
    notes: "笔记",
    chats: "聊天记录",
    settings: "设置"
  },
  auth: {
    registrationSuccessful: "注册成功！请查看您的邮箱以确认您的账户。",
    prompts: {
      "2fa": {
        title: "双重认证",
        placeholder: "验证码"
      },
      resendConfirmation: {
        title: "重新发送确认邮件",
        placeholder: "邮箱地址",
        success: "如果{{email}}已注册，确认邮件已发送至该邮箱。"
      },
      forgotPassword: {
        title: "忘记密码",
        placeholder: "邮箱地址",
        success: "如果该电子邮件地址已注册，您将收到一封说明如何重置密码的电子邮件。"
      }
    },
    index: {
      signUp: "免费注册",
      login: "登录",
      hero: {
        first: "端到端加密",
        second: "云平台"
      }
    },
    login: {
      title: "登录",
      welcome: "欢迎回来！",
      loginUsingCreds: "使用您的账户信息登录",
      forgotPassword: "忘记密码？",
      login: "登录",
      signUp: "免费注册",
      next: "下一步",
      submit: "登录",
      header: {
        cancel: "取消"
      },
      errors: {
        emptyFields: "请填写所有字段。"
      },
      form: {
        email: {
          label: "邮箱地址",
          placeholder: "输入您的电子邮件地址"
        },
        password: {
          label: "密码",
          placeholder: "输入您的密码"
        }
      }
    },
    register: {
      title: "注册",
      createAccount: "创建账户",
      resendConfirmationEmail: "重新发送确认邮件",
      next: "下一步",
      header: {
        cancel: "取消",
        title: "注册"
      },
      hero: {
        create: "创建您的免费账户",
        description: "设置登录信息，开始使用您的Orvex账户。"
      },
      form: {
        email: {
          label: "邮箱地址",
          placeholder: "输入您的电子邮件地址"
        },
        confirmEmail: {
          label: "确认邮箱地址",
          placeholder: "确认您的电子邮件地址"
        },
        password: {
          label: "密码",
          placeholder: "输入您的密码"
        },
        confirmPassword: {
          label: "确认密码",
          placeholder: "确认您的密码"
        }
      },
      passwordStrength: {
        length: "长度",
        uppercase: "大写字母",
        lowercase: "小写字母",
        numbers: "数字",
        specialCharacters: "特殊字符",
        weak: "弱",
        medium: "中等",
        strong: "强",
        best: "极强"
      },
      errors: {
        emptyFields: "请填写所有字段。",
        passwordsDoNotMatch: "两次输入的密码不一致。",
        emailAddressesDoNotMatch: "两次输入的邮箱地址不一致。",
        weakPassword: "您的密码太弱。请选择更强的密码，至少包含10个字符，并混合使用大小写字母、数字和特殊字符。"
      }
    }
  },
  editPublicLink: {
    title: "编辑公开链接",
    cancel: "取消",
    shareDialogTile: "Orvex公开链接",
    unsavedChanges: "未保存的更改",
    prompts: {
      keepPassword: "服务器无法读取链接的密码。请重新输入以保留密码。",
      editPassword: {
        title: "编辑密码",
        placeholder: "留空以移除密码"
      }
    },
    items: {
      enabled: "已启用",
      password: "密码",
      edit: "编辑",
      expiration: "过期时间",
      expirationNever: "永不过期",
      expiration1h: "1小时后",
      expiration6h: "6小时后",
      expiration12h: "12小时后",
      expiration1d: "1天后",
      expiration3d: "3天后",
      expiration7d: "7天后",
      expiration14d: "14天后",
      expiration30d: "30天后",
      downloadButton: "下载按钮",
      shareLink: "共享链接"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "选择联系人",
      cancel: "取消",
      done: "完成",
      selectContact: "选择联系人"
    },
    toolbar: {
      selected: "已选择 {{countOrName}} 项"
    },
    list: {
      footer: "{{count}}个联系人",
      empty: "暂无联系人",
      emptySearch: "未找到符合此搜索的联系人",
      error: "加载您的联系人时出错，请稍后再试"
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "选择项目",
      cancel: "取消",
      done: "完成",
      selectItem: "选择项目",
      selectFile: "选择文件",
      selectDirectory: "选择文件夹",
      selectFiles: "选择文件",
      selectDirectories: "选择文件夹",
      drive: "云盘",
      selectRoot: "选择云盘",
      selectParent: "选择 {{parent}}"
    },
    toolbar: {
      selected: "已选择 {{countOrName}} 项"
    },
    list: {
      footer: "{{count}} 个项目",
      empty: "尚未上传任何内容",
      emptySearch: "未找到符合此搜索的项目",
      error: "加载您的文件时出错，请稍后再试"
    },
    prompts: {
      createDirectory: {
        title: "创建文件夹",
        placeholder: "文件夹名称",
        success: "{{name}}已创建"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "已选择 {{countOrName}} 项",
    header: {
      selectPlaylists: "选择播放列表",
      cancel: "取消",
      done: "完成",
      selectPlaylist: "选择播放列表"
    },
    toolbar: {
      selected: "已选择 {{countOrName}} 项"
    },
    list: {
      footer: "{{count}} 个播放列表",
      empty: "尚无播放列表",
      emptySearch: "未找到符合此搜索的播放列表",
      error: "加载您的播放列表时出错，请稍后再试"
    },
    item: {
      subTitle: "共{{count}}首曲目，更新于{{date}}"
    },
    prompts: {
      createPlaylist: {
        title: "创建播放列表",
        placeholder: "播放列表名称"
      }
    }
  },
  shareIntent: {
    header: {
      title: "保存到Orvex",
      cancel: "取消",
      upload: "上传"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "共{{count}}首曲目，更新于{{date}}",
      menu: {
        play: "播放",
        delete: "删除",
        addToQueue: "添加到播放队列",
        cancel: "取消"
      }
    },
    list: {
      footer: "{{count}} 个播放列表",
      empty: "尚无播放列表",
      emptySearch: "未找到符合此搜索的播放列表",
      error: "加载您的播放列表时出错，请稍后再试"
    },
    playlist: {
      item: {
        menu: {
          play: "播放",
          addToPlaylist: "添加到播放列表",
          addToQueue: "添加到播放队列",
          removeFromPlaylist: "从播放列表移除",
          cancel: "取消"
        }
      },
      list: {
        footer: "{{count}}首曲目",
        empty: "尚无歌曲",
        emptySearch: "未找到符合此搜索的曲目",
        error: "加载您的曲目时出错，请稍后再试"
      }
    },
    bottom: {
      clearQueue: "清空播放队列",
      position: "播放位置",
      shuffle: "随机播放",
      previous: "上一曲",
      next: "下一曲",
      repeatOff: "循环播放：关",
      repeatTrack: "循环播放：单曲",
      repeatQueue: "循环播放：播放队列",
      unknownTitle: "未知标题",
      unknownArtist: "未知艺人",
      noTrackQueued: "播放队列中没有曲目"
    },
    prompts: {
      createPlaylist: {
        title: "创建播放列表",
        placeholder: "播放列表名称"
      },
      deletePlaylist: {
        title: "删除播放列表",
        message: "您确定要删除此播放列表吗？此操作无法撤销！"
      }
    },
    header: {
      title: "播放列表"
    }
  },
  transfers: {
    info: "正在以{{speed}}的速度传输{{ongoingTransfers}}个项目，剩余{{remaining}}",
    infoNoTime: "正在以 {{speed}} 的速度传输 {{ongoingTransfers}} 个项目",
    noOngoingTransfers: "没有正在进行的传输",
    notUploaded: "{{total}} 个文件中有 {{missing}} 个未能上传。{{reason}}",
    interrupted: "上传过程中应用已关闭。",
    header: {
      title: "传输",
      back: "返回"
    },
    list: {
      empty: "暂无传输",
      emptySearch: "未找到符合此搜索的传输",
      error: "加载您的传输时出错，请稍后再试"
    },
    transfer: {
      resume: "恢复",
      pause: "暂停",
      cancel: "取消",
      cancelAll: "取消所有",
      stop: "停止",
      stopAll: "停止所有"
    }
  },
  textEditor: {
    unsavedChanges: "未保存的更改",
    savedBeside: "此文件已被更改或删除。您的文本已另存为 {{name}}。",
    readOnly: "只读",
    savedSuccess: "保存成功",
    saved: "已保存",
    header: {
      back: "返回"
    }
  },
  contacts: {
    menu: {
      remove: "移除",
      block: "拉黑",
      unblock: "取消拉黑",
      cancel: "取消",
      accept: "接受",
      decline: "拒绝"
    }
  },
  biometric: {
    appLockedFor: "应用程序锁定{{seconds}}秒",
    authenticateUsingPin: "使用您的PIN码进行认证",
    authenticateUsingBiometrics: "使用生物识别进行验证",
    prompts: {
      pin: {
        title: "输入您的PIN码",
        placeholder: "PIN码"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "错误尝试次数过多。请稍后再试。",
      incorrectPin: "密码错误。请重试。"
    }
  },
  offlineListHeader: {
    title: "离线模式"
  },
  formatBytes: {
    b: "字节",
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
    kib: "KiB/秒",
    mib: "MiB/秒",
    gib: "GiB/秒",
    tib: "TiB/秒",
    pib: "PiB/秒",
    eib: "EiB/秒",
    zib: "ZiB/秒",
    yib: "YiB/秒"
  }
} satisfies Catalogue

/**
 * The satisfies check above reports missing or unknown keys at compile time while leaving zh with
 * its own inferred type instead of widening it to Catalogue. It emits no runtime code, so nothing
 * validates the object when it loads. Importers share this single object, which is not frozen, so
 * a change made to it through one import would show up in the others; treat it as read-only.
 */
export default zh
