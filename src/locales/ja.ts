/*
 * Supplies the Japanese wording for the app's interface as one nested constant object, grouped by
 * screen or feature and then by role, such as headers, menus, prompts, lists and errors. It holds
 * plain strings and runs no logic: whoever looks up a text walks the key path and fills in the
 * double-brace tokens, since nothing is substituted here. The shape comes from the catalogue type
 * exported by the English module, and the object is checked against it at compile time. That
 * import is type-only, so it is erased from the emitted JavaScript and loading Japanese does not
 * pull in the English texts through it.
 */
import type { Catalogue } from "./en"

/**
 * The closing satisfies clause checks this literal against Catalogue while keeping its own
 * inferred type, so keys must follow that shape; translate values, not keys. Token names inside
 * double braces must stay exact, but their order is free because they are matched by name:
 * filesNotDownloaded with total 5 and missing 2 reads "5 件中 2 件…". Japanese does not inflect for
 * number, so pairs like secondAgo and secondsAgo carry identical text yet remain separate keys.
 * Keys starting with a digit, such as "2fa", need their quotes to parse. Similar wordings under
 * different paths are independent strings, so changing one leaves the others as they were.
 */
const ja = {
  copiedToClipboard: "クリップボードにコピーしました",
  loading: "読み込み中",
  localAuthentication: {
    cancelLabel: "キャンセル",
    promptMessage: "続行するには認証してください"
  },
  errors: {
    title: "エラー",
    cannotOpenURL: "URLを開けません。",
    passwordProtected: "このドキュメントはパスワードで保護されています。",
    screenFailed: "この画面を表示できませんでした。",
    tryAgain: "再試行",
    youAreOffline: "現在オフラインです。インターネット接続を確認してください。",
    notEnoughDiskSpace: "デバイスの空き容量が不足しています。",
    filesNotDownloaded: "{{total}} 件中 {{missing}} 件のファイルをダウンロードできませんでした：",
    sharingNotAvailable: "このデバイスでは共有を利用できません。",
    nameTaken: "この名前のアイテムはすでに存在します。",
    invalidName: "この名前は使用できません。",
    tooLarge: "内容が大きすぎます。",
    wrongCredentials: "メールアドレスまたはパスワードが正しくありません。",
    wrongPassword: "パスワードが正しくありません。",
    wrongCode: "コードが正しくありません。",
    emailNotConfirmed: "先にメールアドレスの確認を完了してください。",
    emailTaken: "このメールアドレスはすでに登録されています。",
    userNotFound: "このメールアドレスのユーザーは見つかりません。",
    openInAnotherTab: "Orvex は別のタブで開いています。ここで続けるには、そのタブを閉じてください。",
    cannotStart: "このブラウザでは Orvex を起動できません。",
    fileChanged: "このファイルは変更または削除されています。フォルダから開き直してください。",
    itemNoLongerExists: "このアイテムはもう存在しません。",
    publicLinkNoLongerExists: "この公開リンクはもう存在しません。",
    playlistNoLongerExists: "このプレイリストはもう存在しません。",
    trackCannotBePlayed: "このトラックは再生できません。"
  },
  alertPrompt: {
    defaults: {
      title: "タイトル",
      okText: "OK",
      cancelText: "キャンセル"
    },
    leaveWithoutSaving: "変更を保存せずに終了しますか？",
    exportMasterKeys: {
      title: "マスターキーをエクスポート",
      message:
        "マスターキーがまだエクスポートされていません。今すぐエクスポートし、安全な場所に保管することを強くおすすめします。",
      okText: "エクスポート",
      cancelText: "後で"
    },
    storageUsageOverLimit: {
      title: "ストレージ容量の上限を超えています",
      message:
        "ストレージ容量の上限を超えています。意図しないデータの削除を防ぐため、空き容量を増やすか、プランをアップグレードしてください。",
      okText: "アップグレード",
      cancelText: "後で"
    },
    exportMasterKeys2: {
      title: "マスターキーをエクスポート",
      message:
        "マスターキーをエクスポートし、安全な場所に保管することを強くおすすめします。パスワードを忘れた場合、マスターキーがないとデータにアクセスできなくなります。",
      okText: "エクスポート",
      cancelText: "キャンセル"
    }
  },
  inputPrompt: {
    defaults: {
      title: "タイトル",
      okText: "OK",
      cancelText: "キャンセル"
    }
  },
  drive: {
    itemSharedWith: "{{name}} を {{email}} と共有しました",
    itemShared: "{{name}} を共有しました",
    header: {
      title: {
        drive: "ドライブ",
        selected: "{{count}} アイテムを選択中",
        recents: "最近の項目",
        favorites: "お気に入り",
        sharedIn: "あなたと共有されています",
        sharedOut: "他の人と共有済み",
        offline: "オフライン",
        links: "公開リンク",
        trash: "ゴミ箱"
      },
      rightView: {
        selectAll: "すべて選択",
        deselectAll: "すべての選択を解除",
        actionSheet: {
          cancel: "キャンセル",
          noMediaPermissions: "写真や動画をアップロードするには、メディアへのアクセスを許可する必要があります。",
          itemsUploaded: "{{count}} アイテムをアップロードしました",
          directoryNamePlaceholder: "フォルダ名",
          textFileNamePlaceholder: "テキストファイル名",
          upload: {
            files: "ファイルをアップロード",
            directory: "フォルダをアップロード",
            media: "写真や動画をアップロード",
            uploaded: "{{name}} をアップロードしました",
            emptyDirectory: "選択したフォルダは空です。"
          },
          create: {
            textFile: "テキストファイルを作成",
            directory: "フォルダを作成",
            photo: "写真を撮る",
            alreadyExists: "{{name}} はすでに存在します",
            created: "{{name}} を作成しました"
          }
        },
        dropdown: {
          transfers: "転送",
          listMode: "リスト表示",
          gridMode: "グリッド表示",
          bulkActions: "一括操作",
          sortBy: {
            sortBy: "並べ替え",
            ascending: "昇順",
            descending: "降順",
            name: {
              title: "名前",
              ascendingTitle: "AからZ",
              descendingTitle: "ZからA"
            },
            uploadDate: {
              title: "アップロード日",
              ascendingTitle: "古い順",
              descendingTitle: "新しい順"
            },
            lastModified: {
              title: "更新日",
              ascendingTitle: "古い順",
              descendingTitle: "新しい順"
            },
            type: {
              title: "種類",
              ascendingTitle: "昇順",
              descendingTitle: "降順"
            },
            size: {
              title: "サイズ",
              ascendingTitle: "小さい順",
              descendingTitle: "大きい順"
            }
          }
        }
      }
    },
    list: {
      footer: "{{count}} 件のアイテム",
      empty: "アイテムが見つかりません",
      emptySearch: "この検索に一致するアイテムはありません",
      error: "ドライブの読み込み中にエラーが発生しました。後でもう一度お試しください。",
      item: {
        menu: {
          select: "選択",
          deselect: "選択を解除",
          download: "ダウンロード",
          publicLink: "公開リンク",
          share: "共有",
          export: "エクスポート",
          favorite: "お気に入り項目",
          unfavorite: "お気に入りを解除",
          favorited: "お気に入り",
          selectAll: "すべて選択",
          deselectAll: "すべての選択を解除",
          info: "情報",
          rename: "名前を変更",
          move: "移動",
          copyId: "ID をコピー",
          delete: "削除",
          trash: "ゴミ箱",
          restore: "復元",
          preview: "プレビュー",
          deletePermanently: "完全に削除",
          open: "開く",
          color: "色",
          copyPath: "パスをコピー",
          makeAvailableOffline: "オフラインで利用する",
          removeOffline: "オフラインファイルを削除",
          downloadFolder: "フォルダをダウンロード",
          saveToGallery: "ギャラリーに保存",
          copy: "コピー",
          id: "ID",
          path: "パス",
          location: "場所",
          versionHistory: "バージョン履歴",
          properties: "プロパティ",
          clipboard: "クリップボード",
          withUser: "ユーザーと共有",
          removeSharedIn: "削除",
          removeSharedOut: "共有を停止",
          disablePublicLink: "リンクを無効にする",
          availableOffline: "オフラインで利用可能",
          share_one: "アイテムを共有",
          share_other: "{{count}} アイテムを共有",
          favorite_one: "お気に入りアイテム",
          favorite_other: "{{count}} アイテムをお気に入りに追加",
          move_one: "アイテムを移動",
          move_other: "{{count}} アイテムを移動",
          trash_one: "アイテムをゴミ箱へ移動",
          trash_other: "{{count}} アイテムをゴミ箱に移動"
        }
      }
    },
    search: {
      list: {
        footer: "{{count}} 件のアイテム",
        empty: "アイテムが見つかりません",
        emptySearch: "この検索に一致するアイテムはありません",
        error: "検索結果の読み込み中にエラーが発生しました。後でもう一度お試しください。"
      }
    },
    prompts: {
      renameItem: {
        title: "名前を変更",
        placeholder: "新しい名前"
      },
      trashItem: {
        title: "ゴミ箱に移動",
        message: "このアイテムをゴミ箱に移動してもよろしいですか？後で復元できます。"
      },
      removeSharedInItem: {
        title: "削除",
        message:
          "他のユーザーから共有されたこのアイテムを一覧から削除してもよろしいですか？今後、表示やアクセスができなくなります。"
      },
      removeSharedOutItem: {
        title: "共有を停止",
        message: "このアイテムの共有を停止してよろしいですか？相手のユーザーはアクセスできなくなります。"
      },
      deletePermanently: {
        title: "完全に削除",
        message: "このアイテムを完全に削除してもよろしいですか？この操作は元に戻せません！"
      },
      trashItems: {
        title: "ゴミ箱に移動",
        message: "{{count}} 件のアイテムをゴミ箱に移動してもよろしいですか？後で復元できます。"
      },
      deleteItemsPermanently: {
        title: "完全に削除",
        message: "{{count}} 件のアイテムを完全に削除してもよろしいですか？この操作は元に戻せません！"
      },
      removeSharedInItems: {
        title: "削除",
        message:
          "他のユーザーから共有された {{count}} 件のアイテムを一覧から削除してもよろしいですか？今後、表示やアクセスができなくなります。"
      },
      removeSharedOutItems: {
        title: "共有を停止",
        message: "{{count}} 件のアイテムの共有を停止してもよろしいですか？相手のユーザーはアクセスできなくなります。"
      },
      disablePublicLink: {
        title: "公開リンクを無効化",
        message: "この公開リンクを無効にしてもよろしいですか？このアドレスは二度と使えなくなります。"
      },
      disablePublicLinks: {
        title: "公開リンクを無効化",
        message: "{{count}} 件のアイテムの公開リンクを無効にしてもよろしいですか？リンクにはアクセスできなくなります。"
      },
      removeOfflineFiles: {
        title: "オフラインファイルを削除",
        message: "このデバイスにある{{count}}ファイルのコピーを削除しますか？オフラインでは利用できなくなります。"
      }
    }
  },
  gallery: {
    noPreviewAvailable: "プレビューを表示できません"
  },
  nwui: {
    search: {
      placeholder: "検索...",
      cancel: "キャンセル"
    }
  },
  sheets: {
    itemInfo: {
      name: "名前",
      size: "サイズ",
      type: "種類",
      location: "場所",
      modified: "更新日時",
      uploaded: "アップロード日時",
      directories: "フォルダ",
      files: "ファイル",
      notAvailable: "該当なし",
      creation: "作成日時",
      directory: "フォルダ"
    },
    colorPicker: {
      select: "選択",
      cancel: "キャンセル"
    }
  },
  fileVersionHistory: {
    header: {
      title: "バージョン履歴"
    },
    list: {
      empty: "バージョンはまだありません",
      emptySearch: "この検索に一致するバージョンはありません",
      error: "ファイルのバージョンの読み込み中にエラーが発生しました。後でもう一度お試しください。",
      item: {
        current: "現在のバージョン",
        delete: "削除",
        restore: "復元"
      }
    },
    alerts: {
      delete: {
        title: "バージョンを削除",
        message: "このバージョンを削除してもよろしいですか？この操作は元に戻せません！",
        confirm: "削除",
        cancel: "キャンセル"
      },
      restore: {
        title: "バージョンを復元",
        message: "このバージョンを復元してもよろしいですか？現在のファイルは上書きされます。",
        confirm: "復元",
        cancel: "キャンセル"
      }
    }
  },
  home: {
    title: "ホーム",
    container: {
      recents: {
        title: "最近の項目"
      },
      favorites: {
        title: "お気に入り"
      },
      sharedIn: {
        title: "あなたと共有されています"
      },
      sharedOut: {
        title: "他の人と共有済み"
      },
      offline: {
        title: "オフラインで利用可能"
      },
      links: {
        title: "公開リンク"
      },
      trash: {
        title: "ゴミ箱"
      }
    },
    listEmpty: {
      recents: "最近の項目はまだありません",
      favorites: "お気に入りはまだありません",
      sharedIn: "共有アイテムはまだありません",
      sharedOut: "共有アイテムはまだありません",
      offline: "オフラインのアイテムはまだありません",
      links: "公開リンクはまだありません",
      trash: "ゴミ箱は空です"
    }
  },
  chats: {
    chat: "チャット",
    chats: "チャット一覧",
    typing: "{{users}} が入力中...",
    messages: {
      goToNewest: "最新のメッセージに移動",
      notSent: "未送信",
      new: "新着",
      everyone: "全員",
      unknown: "不明",
      edited: "（編集済み）",
      encryptedTitle: "エンドツーエンドで暗号化されたチャット",
      encryptedText: "Orvex は、すべてのチャットをゼロ知識のエンドツーエンド暗号化で標準的に保護します。",
      undecryptable: "メッセージを復号できません。",
      menu: {
        copyText: "テキストをコピー",
        copyId: "ID をコピー",
        reply: "返信",
        edit: "編集",
        delete: "削除",
        disableEmbeds: "リンクプレビューを無効にする",
        cancel: "キャンセル"
      },
      time: {
        now: "たった今",
        todayAt: "今日{{date}}",
        yesterdayAt: "昨日{{date}}",
        secondAgo: "{{seconds}} 秒前",
        secondsAgo: "{{seconds}} 秒前",
        minuteAgo: "{{minutes}} 分前",
        minutesAgo: "{{minutes}} 分前",
        hourAgo: "{{hours}}時間前",
        hoursAgo: "{{hours}}時間前"
      }
    },
    menu: {
      leave: "退出",
      delete: "削除",
      rename: "名前を変更",
      mute: "ミュート",
      unmute: "ミュートを解除",
      archive: "アーカイブ",
      unarchive: "アーカイブを解除",
      pin: "ピン留め",
      unpin: "ピン留めを解除",
      favorite: "お気に入り項目",
      unfavorite: "お気に入りを解除",
      markAsRead: "既読にする",
      participants: "参加者",
      muted: "ミュート中"
    },
    prompts: {
      deleteMessage: {
        title: "メッセージを削除",
        message: "このメッセージを削除してもよろしいですか？この操作は元に戻せません！"
      },
      disableEmbeds: {
        title: "リンクプレビューを無効にする",
        message: "このメッセージのリンクプレビューを無効にしてもよろしいですか？表示中のプレビューは削除されます。"
      },
      leaveChat: {
        title: "チャットから退出する",
        message:
          "このチャットから退出してもよろしいですか？今後、このチャットのメッセージの表示や送信ができなくなります。"
      },
      deleteChat: {
        title: "チャットを削除",
        message:
          "このチャットを削除してもよろしいですか？ チャットは一覧から削除され、今後メッセージの表示や送信ができなくなります。"
      },
      leaveChats: {
        title: "チャットから退出する",
        message:
          "{{count}} 件のチャットから退出してもよろしいですか？今後、これらのチャットのメッセージの表示や送信ができなくなります。"
      },
      deleteChats: {
        title: "チャットを削除",
        message:
          "{{count}} チャットを削除してもよろしいですか？ チャットは一覧から削除され、今後メッセージの表示や送信ができなくなります。"
      },
      noLongerMember: "このチャットのメンバーではなくなりました。次のテキストは送信されていません：",
      renameChat: {
        title: "チャットの名前を変更",
        placeholder: "新しい名前"
      }
    },
    participants: {
      participants: "参加者",
      participant: "参加者",
      menu: {
        remove: "削除"
      },
      prompts: {
        remove: {
          title: "参加者を削除",
          message:
            "この参加者を削除してもよろしいですか？参加者は今後、このチャットのメッセージの表示や送信ができなくなります。",
          success: "{{name}} を削除しました"
        }
      }
    },
    list: {
      empty: "チャットが見つかりません",
      emptySearch: "この検索に一致するチャットはありません",
      error: "チャットの読み込み中にエラーが発生しました。後でもう一度お試しください。"
    },
    input: {
      placeholder: "メッセージを入力",
      send: "送信",
      suggestions: {
        emojis: {
          matching: "{{query}} に一致する絵文字"
        },
        mention: {
          matching: "{{query}} に一致するユーザー"
        },
        replyTo: {
          replyingTo: "{{name}} に返信中"
        }
      },
      attachment: {
        continues: "時間がかかっています。準備ができ次第、ファイルはメッセージに追加されます。",
        options: {
          addMedia: "写真や動画を追加",
          addPhotos: "写真を撮影",
          addFiles: "ファイルを追加",
          addDriveItems: "ドライブのアイテムを追加",
          cancel: "キャンセル"
        }
      }
    },
    header: {
      newMessages: "{{count}} 件の新着メッセージ",
      search: "チャットを検索...",
      title: "チャット一覧"
    },
    item: {
      draft: "下書き",
      you: "あなた",
      noMessages: "メッセージはまだありません"
    }
  },
  notes: {
    title: "メモ",
    list: {
      footer: "{{count}} 件のアイテム",
      unsaved: "まだ保存されていません",
      keptAsNew: "{{name}} は利用できなくなりました。入力したテキストは新しいメモとして保存しました。",
      empty: "メモはまだありません",
      emptySearch: "この検索に一致するメモはありません",
      error: "メモの読み込み中にエラーが発生しました。後でもう一度お試しください。"
    },
    menu: {
      history: "履歴",
      participants: "参加者",
      type: "種類",
      pin: "ピン留め",
      unpin: "ピン留めを解除",
      favorite: "お気に入り項目",
      unfavorite: "お気に入りを解除",
      tags: "タグ",
      duplicate: "複製",
      export: "エクスポート",
      clipboard: "クリップボード",
      copyId: "ID をコピー",
      archive: "アーカイブ",
      trash: "ゴミ箱",
      restore: "復元",
      delete: "削除",
      pinned: "ピン留め済み",
      favorited: "お気に入り",
      leave: "退出",
      preview: "プレビュー",
      rename: "名前を変更",
      select: "選択",
      deselect: "選択を解除",
      types: {
        text: "テキスト",
        checklist: "チェックリスト",
        rich: "リッチテキスト",
        md: "マークダウン",
        code: "コード"
      }
    },
    participants: {
      title: "参加者",
      menu: {
        remove: "削除",
        permissionsWrite: "編集権限"
      },
      list: {
        footer: "{{count}} 人の参加者",
        empty: "参加者はまだいません",
        emptySearch: "この検索に一致する参加者はいません",
        error: "参加者の読み込み中にエラーが発生しました。後でもう一度お試しください。"
      }
    },
    tags: {
      names: {
        all: "すべて",
        favorited: "お気に入り",
        archived: "アーカイブ済み",
        pinned: "ピン留め済み",
        shared: "共有済み",
        trash: "ゴミ箱"
      },
      menu: {
        rename: "名前を変更",
        delete: "削除",
        favorited: "お気に入り"
      }
    },
    history: {
      title: "履歴",
      noPreview: "プレビューを表示できません",
      restore: "復元",
      list: {
        footer: "{{count}} 件のアイテム",
        empty: "履歴はありません",
        emptySearch: "この検索に一致する履歴はありません",
        error: "履歴の読み込み中にエラーが発生しました。後でもう一度お試しください。"
      },
      prompts: {
        restore: {
          title: "バージョンを復元",
          message: "ノートをこのバージョンに復元してもよろしいですか？現在のノートは上書きされます。"
        }
      }
    },
    prompts: {
      createNote: {
        title: "ノートを作成",
        placeholder: "タイトル"
      },
      trashNote: {
        title: "ゴミ箱に移動",
        message: "このメモをゴミ箱に移動してもよろしいですか？後で復元できます。"
      },
      trashNotes: {
        title: "ゴミ箱に移動",
        message: "{{count}} 件のメモをゴミ箱に移動してもよろしいですか？後で復元できます。"
      },
      renameNote: {
        title: "ノートの名前を変更",
        placeholder: "新しい名前"
      },
      deleteNote: {
        title: "メモを削除",
        message: "このメモを完全に削除してもよろしいですか？この操作は元に戻せません！"
      },
      deleteNotes: {
        title: "メモを削除する",
        message: "{{count}} 件のメモを完全に削除してもよろしいですか？この操作は元に戻せません！"
      },
      leaveNote: {
        title: "ノートから退出する",
        message: "このノートから退出してもよろしいですか？今後、表示や編集ができなくなります。"
      },
      leaveNotes: {
        title: "ノートから退出する",
        message: "{{count}} 件のノートから退出してもよろしいですか？今後、表示や編集ができなくなります。"
      },
      removeParticipant: {
        title: "参加者を削除",
        message: "この参加者を削除してもよろしいですか？参加者は今後、このノートの表示や編集ができなくなります。"
      },
      removeParticipants: {
        title: "参加者を削除",
        message:
          "{{count}} 人の参加者を削除してもよろしいですか？参加者は今後、これらのノートの表示や編集ができなくなります。"
      },
      createTag: {
        title: "タグを作成",
        placeholder: "タグ名"
      },
      deleteTag: {
        title: "タグを削除",
        message: "このタグを削除してもよろしいですか？この操作は元に戻せません！"
      },
      deleteTags: {
        title: "タグを削除",
        message: "{{count}} 件のタグを削除してもよろしいですか？この操作は元に戻せません！"
      },
      renameTag: {
        title: "タグの名前を変更",
        placeholder: "新しいタグ名"
      }
    },
    header: {
      title: "メモ",
      selected: "{{count}} アイテムを選択中",
      menu: {
        settings: "設定"
      },
      dropdown: {
        types: {
          markdown: "マークダウン",
          checklist: "チェックリスト",
          text: "テキスト",
          rich: "リッチテキスト",
          code: "コード"
        },
        items: {
          selectAll: "すべて選択",
          deselectAll: "すべての選択を解除"
        }
      }
    },
    content: {
      tools: {
        bold: "太字",
        italic: "斜体",
        underline: "下線",
        strike: "取り消し線",
        heading: "見出し",
        bulletList: "箇条書き",
        orderedList: "番号付きリスト",
        quote: "引用",
        code: "コード",
        link: "リンク",
        undo: "元に戻す",
        redo: "やり直す"
      },
      placeholders: {
        text: "ここにテキストを入力...",
        code: "ここにコードを入力..."
      }
    }
  },
  listEmpty: {
    error: "エラーが発生しました。後でもう一度お試しください。",
    empty: "何も見つかりません",
    emptySearch: "この検索に一致するものはありません"
  },
  settings: {
    advanced: {
      title: "詳細設定",
      prompts: {
        clearCache: {
          title: "キャッシュを消去",
          message:
            "キャッシュを消去すると、一時ファイルが削除されます。進行中のアップロードやダウンロードが中断されることがあります。本当に続行しますか？"
        },
        clearThumbnails: {
          title: "サムネイルを消去",
          message:
            "サムネイルを消去すると、表示されるすべてのサムネイルが再度ダウンロードされます。続行してもよろしいですか？"
        },
        clearTrackPlayer: {
          title: "音楽キャッシュを消去",
          message:
            "音楽プレーヤーのキャッシュを消去すると、キャッシュされたトラックと画像が削除されます。読み込みに時間がかかることがあります。続行してもよろしいですか？"
        },
        clearOfflineFiles: {
          title: "オフラインファイルを消去",
          message:
            "オフラインファイルを消去すると、オフラインで利用可能なすべてのファイルのコピーが、このデバイスから削除されます。続けてもよろしいですか？"
        }
      },
      items: {
        clearCache: "キャッシュを消去",
        clearThumbnails: "サムネイルを消去",
        clearTrackPlayer: "音楽キャッシュを消去",
        clearOfflineFiles: "オフラインファイルを消去",
        fileProviderCache: "FileProvider のキャッシュ",
        documentsProviderCache: "DocumentsProvider のキャッシュ",
        documentsProviderCacheInfo:
          "Documents Provider のキャッシュは、他のアプリでOrvexを使用する際のファイルへのアクセスを高速化します。",
        fileProviderCacheInfo:
          "FileProvider のキャッシュは、他のアプリでOrvexを使用する際のファイルへのアクセスを高速化します。"
      }
    },
    contacts: {
      title: "連絡先",
      tabs: {
        all: "すべて",
        online: "オンライン",
        offline: "オフライン",
        blocked: "ブロック済み",
        requests: "受信リクエスト",
        pending: "送信リクエスト"
      },
      listEmpty: {
        all: {
          error: "連絡先の読み込み中にエラーが発生しました。後でもう一度お試しください。",
          empty: "連絡先が見つかりません",
          emptySearch: "この検索に一致する連絡先はありません"
        },
        online: {
          error: "連絡先の読み込み中にエラーが発生しました。後でもう一度お試しください。",
          empty: "オンラインの連絡先はありません",
          emptySearch: "この検索に一致するオンラインの連絡先はありません"
        },
        offline: {
          error: "連絡先の読み込み中にエラーが発生しました。後でもう一度お試しください。",
          empty: "オフラインの連絡先はありません",
          emptySearch: "この検索に一致するオフラインの連絡先はありません"
        },
        blocked: {
          error: "連絡先の読み込み中にエラーが発生しました。後でもう一度お試しください。",
          empty: "ブロック済みの連絡先はありません",
          emptySearch: "この検索に一致するブロック済みの連絡先はありません"
        },
        requests: {
          error: "連絡先リクエストの読み込み中にエラーが発生しました。後でもう一度お試しください。",
          empty: "連絡先リクエストはありません",
          emptySearch: "この検索に一致する連絡先リクエストはありません"
        },
        pending: {
          error: "連絡先リクエストの読み込み中にエラーが発生しました。後でもう一度お試しください。",
          empty: "連絡先リクエストはありません",
          emptySearch: "この検索に一致する連絡先リクエストはありません"
        }
      },
      prompts: {
        removeContact: {
          title: "連絡先を削除",
          message: "この連絡先を削除してもよろしいですか？",
          success: "{{email}} を削除しました"
        },
        removeContacts: {
          title: "連絡先を削除",
          message: "連絡先から {{count}} ユーザーを削除してもよろしいですか？",
          success: "{{count}} 件の連絡先を削除しました"
        },
        blockContact: {
          title: "連絡先をブロック",
          message: "この連絡先をブロックしてもよろしいですか？",
          success: "{{email}} をブロックしました"
        },
        blockContacts: {
          title: "連絡先をブロック",
          message: "連絡先の {{count}} ユーザーをブロックしてもよろしいですか？",
          success: "{{count}} 件の連絡先をブロックしました"
        },
        unblockContact: {
          title: "連絡先のブロックを解除",
          message: "この連絡先のブロックを解除してもよろしいですか？",
          success: "{{email}} のブロックを解除しました"
        },
        unblockContacts: {
          title: "連絡先のブロックを解除",
          message: "連絡先の {{count}} ユーザーのブロックを解除してもよろしいですか？",
          success: "{{count}} 件の連絡先のブロックを解除しました"
        },
        sendRequest: {
          title: "連絡先リクエストを送信",
          placeholder: "Orvex のメールアドレス",
          success: "{{email}} に連絡先リクエストを送信しました"
        }
      }
    },
    events: {
      title: "イベント",
      event: "イベント",
      events: "イベント",
      listEmpty: {
        error: "イベントの読み込み中にエラーが発生しました。後でもう一度お試しください。",
        empty: "イベントはありません",
        emptySearch: "この検索に一致するイベントはありません"
      },
      eventInfo: {
        "2faDisabled": "2FA の無効化",
        "2faEnabled": "2FA の有効化",
        deleteFilePermanently: "{{name}} が完全に削除されました",
        deleteAll: "すべてのフォルダとファイルが完全に削除されました",
        codeRedeemed: 'コード "{{code}}" が引き換えられました',
        baseFolderCreated: "ベースフォルダが作成されました",
        deleteFolderPermanently: "{{name}} が完全に削除されました",
        deleteUnfinished: "未完了のアップロードが削除されました",
        login: "ログイン",
        deleteVersioned: "すべてのファイルの過去のバージョンが削除されました",
        emailChangeAttempt: "メールアドレス変更の試行",
        emailChanged: "メールアドレスが変更されました",
        passwordChanged: "パスワードが変更されました",
        failedLogin: "ログインの失敗",
        fileLinkEdited: "{{name}} のパブリックリンクが編集されました",
        fileMetadataChanged: "{{name}} のメタデータが変更されました",
        fileMoved: "{{name}} が移動されました",
        fileRenamed: "{{oldName}} の名前が {{newName}} に変更されました",
        fileShared: "{{name}} を {{email}} と共有しました",
        fileUploaded: "{{name}} をアップロードしました",
        fileRestored: "{{name}} が復元されました",
        fileRm: "{{name}} が削除されました",
        fileTrash: "{{name}} がゴミ箱に移動されました",
        fileVersioned: "{{name}} の新しいバージョンが作成されました",
        folderColorChanged: "フォルダ {{name}} の色が変更されました",
        folderLinkEdited: "フォルダの公開リンクが編集されました",
        folderMetadataChanged: "フォルダ {{name}} のメタデータが変更されました",
        folderMoved: "フォルダ {{name}} が移動されました",
        folderRenamed: "フォルダ {{oldName}} の名前が {{newName}} に変更されました",
        folderShared: "フォルダ {{name}} を {{email}} と共有しました",
        folderRestored: "フォルダ {{name}} が復元されました",
        folderTrash: "フォルダ {{name}} がゴミ箱に移動されました",
        itemFavorited: "{{name}} をお気に入りに追加",
        itemUnfavorited: "{{name}} のお気に入りを解除",
        removedSharedInItems: "{{email}} からの共有アイテムが削除されました",
        removedSharedOutItems: "{{email}} とのアイテムの共有が解除されました",
        requestAccountDeletion: "アカウント削除のリクエスト",
        subFolderCreated: "フォルダ {{name}} が作成されました",
        trashEmptied: "ゴミ箱が空になりました",
        versionedFileRestored: "{{name}} の過去のバージョンが復元されました"
      }
    },
    biometric: {
      title: "セキュリティ",
      lockAppAfter: {
        never: "しない",
        immediately: "すぐに",
        oneMinute: "1分後",
        fiveMinutes: "5分後",
        tenMinutes: "10分後",
        fifteenMinutes: "15分後",
        thirtyMinutes: "30分後",
        oneHour: "1時間後",
        minutes: "{{minutes}} 分後"
      },
      items: {
        biometricAuth: "バイオメトリクス認証",
        lockAppAfter: "アプリをロックする",
        pinOnly: "PIN のみ"
      },
      prompts: {
        enable: {
          title: "予備の PIN を設定",
          placeholder: "予備のPIN"
        },
        enableConfirm: {
          title: "予備のPINの確認",
          placeholder: "PINの確認"
        },
        disable: {
          title: "バイオメトリクス認証を無効化",
          message: "生体認証を無効にしてもよろしいですか？"
        },
        fileProvider: {
          title: "ファイルプロバイダーが有効になっています",
          message:
            "バイオメトリクス認証を有効にすると、ファイルプロバイダーは無効になります。その場合、他のアプリで Orvex ファイルプロバイダーを使用してファイルにアクセスできなくなります。続行しますか？"
        },
        documentsProvider: {
          title: "ドキュメントプロバイダーが有効",
          message:
            "バイオメトリクス認証を有効にすると、ドキュメントプロバイダーは無効になります。その場合、他のアプリで Orvex ドキュメントプロバイダーを使用してファイルにアクセスできなくなります。続行しますか？"
        }
      },
      errors: {
        pinTooShort: "予備のPINは4桁以上で設定してください。",
        pinTooLong: "予備のPINは128桁以内で設定してください。",
        pinNotMatching: "予備のPINが一致しません。",
        biometricAuthNotAvailable:
          "このデバイスでは生体認証を利用できません。PINのみの認証を有効にするか、生体認証に対応したデバイスを使用してください。"
      }
    },
    security: {
      title: "セキュリティ",
      items: {
        changePassword: "パスワードを変更",
        "2fa": "二要素認証",
        biometricAuth: "バイオメトリクス認証",
        exportMasterKeys: "マスターキーをエクスポート"
      },
      prompts: {
        changePassword1: {
          title: "パスワードを変更",
          message: "パスワードを変更するとログアウトされます。新しいパスワードで再度ログインしてください。"
        },
        currentPassword: {
          title: "現在のパスワード",
          placeholder: "現在のパスワード"
        },
        newPassword: {
          title: "新しいパスワード",
          placeholder: "新しいパスワード"
        },
        confirmNewPassword: {
          title: "新しいパスワードの確認",
          placeholder: "パスワードの確認"
        }
      },
      errors: {
        passwordsDoNotMatch: "新しいパスワードが一致しません。",
        unknownOutcome:
          "接続が切れましたが、パスワードは変更されている可能性があります。再度ログインを求められた場合は、新しいパスワードを使用してください。",
        weak: "新しいパスワードが弱すぎます。より強力なパスワードを選択してください。10文字以上で、大文字、小文字、数字、記号を組み合わせてください。"
      }
    },
    twoFactorAuth: {
      title: "セキュリティ",
      copyKey: "キーをコピー",
      copied: "キーをクリップボードにコピーしました",
      recoveryKeysMissing:
        "リカバリーキーを受信できませんでした。新しいキーを取得するには、二要素認証をいったんオフにしてから再度オンにしてください。",
      items: {
        "2fa": "二要素認証"
      },
      prompts: {
        enable: {
          title: "コードを入力",
          placeholder: "コード"
        }
      }
    },
    account: {
      title: "アカウント",
      items: {
        changeAvatar: "アバターを変更",
        emailAddress: "メールアドレス",
        personalInformation: "個人情報",
        nickname: "ニックネーム",
        gdpr: "GDPR 情報",
        more: "その他のアカウント設定",
        fileVersioning: "ファイルのバージョン管理",
        fileVersioningInfo: "ファイルのバージョン管理を有効にすると、ファイルの変更履歴を残せます。",
        loginAlerts: "ログイン通知",
        loginAlertsInfo: "アカウントへのアクセスがあったときに通知を受け取ります。",
        deleteVersionedFiles: "過去のバージョンを削除",
        deleteAllFilesAndDirectories: "すべてのファイルとフォルダを削除",
        logout: "ログアウト",
        requestAccountDeletion: "アカウントの削除をリクエスト",
        requestAccountDeletionInfo: "アカウントの削除をリクエストします。詳しい手順をメールでお送りします。"
      },
      prompts: {
        logout: {
          title: "ログアウト",
          revoked:
            "パスワードが別の場所で変更されたなどの理由で、このデバイスからアカウントにアクセスできなくなりました。ここでログアウトしてから、再度ログインしてください。",
          unsaved: "次のものは保存または送信できなかったため、失われます：{{names}}",
          message: "ログアウトしてもよろしいですか？アカウントにアクセスするには、再度ログインが必要になります。"
        },
        deleteAccount: {
          title: "アカウントの削除をリクエスト",
          message: "アカウントの削除をリクエストしてもよろしいですか？詳しい手順を記載したメールが届きます。"
        },
        "2fa": {
          title: "二要素認証",
          placeholder: "コード"
        },
        deleteAllFilesAndDirectories1: {
          title: "すべてのファイルとフォルダを削除",
          message: "すべてのファイルとフォルダを削除してもよろしいですか？この操作は元に戻せません！"
        },
        deleteAllFilesAndDirectories2: {
          title: "すべてのファイルとフォルダを削除",
          message: "本当によろしいですか？この操作は元に戻せません！"
        },
        deleteVersionedFiles1: {
          title: "過去のバージョンを削除",
          message: "すべてのファイルの過去のバージョンを削除してもよろしいですか？この操作は元に戻せません！"
        },
        deleteVersionedFiles2: {
          title: "過去のバージョンを削除",
          message: "本当によろしいですか？この操作は元に戻せません！"
        },
        changeEmail: {
          newEmail: {
            title: "新しいメールアドレス",
            placeholder: "新しいメールアドレス"
          },
          confirmEmail: {
            title: "新しいメールアドレスの確認",
            placeholder: "新しいメールアドレスの確認"
          },
          password: {
            title: "パスワード",
            placeholder: "パスワード"
          }
        },
        updateNickname: {
          title: "ニックネームを更新",
          placeholder: "新しいニックネーム"
        },
        more: {
          title: "ウェブアプリを開く",
          message: "その他の設定はウェブアプリで利用できます。今すぐ開きますか？"
        }
      },
      errors: {
        notAPicture: "このファイルは画像ではありません。",
        emailsNotMatching: "新しいメールアドレスが一致しません。",
        avatarLimit: "アバター画像のサイズが上限の3MBを超えています。"
      }
    },
    index: {
      title: "設定",
      back: "戻る",
      items: {
        used: "{{max}} 中 {{used}} を使用 ({{percentage}}%)",
        security: "セキュリティ",
        events: "イベント",
        cameraUpload: "カメラのアップロード",
        fileProvider: "ファイルプロバイダー",
        fileProviderInfo: "iOSのファイルアプリとの連携を有効にして、このアプリの外からファイルにアクセスします。",
        documentsProvider: "ドキュメントプロバイダー",
        documentsProviderInfo:
          "Androidのファイルアプリとの連携を有効にして、このアプリの外からファイルにアクセスします。",
        contacts: "連絡先",
        advanced: "詳細設定",
        account: "アカウント",
        appearance: "外観"
      },
      prompts: {
        fileProvider: {
          title: "バイオメトリクス認証が有効になっています",
          message:
            "ファイルプロバイダーを有効にすると、生体認証は無効になります。その場合、生体認証でアプリのロックを解除できなくなります。続行しますか？"
        },
        documentsProvider: {
          title: "バイオメトリクス認証が有効になっています",
          message:
            "ドキュメントプロバイダーを有効にすると、生体認証は無効になります。その場合、生体認証でアプリのロックを解除できなくなります。続行しますか？"
        }
      }
    },
    appearance: {
      title: "外観",
      items: {
        startOn: "起動時の画面",
        startOn_home: "ホーム",
        startOn_drive: "ドライブ",
        startOn_photos: "写真",
        startOn_chats: "チャット",
        startOn_notes: "ノート"
      }
    },
    personal: {
      title: "個人情報",
      items: {
        firstName: "名",
        lastName: "姓",
        city: "市区町村",
        country: "国",
        companyName: "会社名",
        vatId: "VAT ID",
        street: "町名",
        postalCode: "郵便番号",
        streetNumber: "番地"
      },
      prompts: {
        edit: {
          title: "編集"
        }
      }
    }
  },
  photos: {
    title: "写真",
    list: {
      empty: "写真はまだありません",
      emptySearch: "この検索に一致する写真はありません",
      error: "写真の読み込み中にエラーが発生しました。後でもう一度お試しください。"
    },
    state: {
      paused: "一時停止中",
      synced: "同期済み",
      syncing: "同期中",
      syncingProgress: "{{total}} 件中 {{done}} 件を同期済み"
    },
    menu: {
      settings: "設定"
    },
    header: {
      selected: "{{count}} アイテムを選択中"
    },
    settings: {
      albums: {
        title: "アルバム",
        item: {
          missing: "見つからないか、名前が変更されました",
          subTitle: "{{count}} 件のアイテム"
        },
        list: {
          empty: "アルバムが見つかりません",
          emptySearch: "この検索に一致するアルバムはありません",
          error: "アルバムの読み込み中にエラーが発生しました。後でもう一度お試しください。"
        }
      },
      index: {
        title: "設定",
        items: {
          enabled: "有効",
          albums: "アルバム",
          albumsInfo: "カメラのアップロードに含めるアルバムを選択してください。",
          cloudDirectory: "クラウドフォルダ",
          cloudDirectoryNotSet: "未設定",
          videos: "動画",
          videosInfo: "カメラのアップロードに動画を含める。",
          cellular: "モバイルデータ通信",
          cellularInfo:
            "モバイルデータ通信でのカメラのアップロードを許可します。データ使用量が多くなることがあります。",
          background: "バックグラウンド",
          backgroundInfo:
            "バックグラウンドでのカメラのアップロードを許可します。バッテリーの消費が増えることがあります。バックグラウンドでは画像のみがアップロードされます。アプリを強制終了した場合は動作しません。",
          lowBattery: "バッテリー残量が少ない",
          lowBatteryInfo: "バッテリー残量が少ないときは、カメラのアップロードを無効にする。",
          compress: "圧縮",
          compressInfo:
            "写真を圧縮してストレージ容量を節約します。写真の画質が低下することがあります。JPGの圧縮品質は80%です。",
          permissionsError: "権限エラー",
          permissionsErrorInfo: "システム設定で、アプリに写真と動画へのアクセスを許可してください。",
          onlyDeltasAfterActivation: "有効化後のみ",
          onlyDeltasAfterActivationInfo:
            "有効にすると、カメラアップロードを有効にした後に撮影した写真と動画のみがアップロードされます。"
        },
        errors: {
          noPermissions: "写真にアクセスするには、メディアへのアクセスを許可する必要があります。",
          noAlbumsSelected: "写真のアップロード元のアルバムを少なくとも一つ選択してください。",
          invalidCloudDirectory: "選択したクラウドフォルダは無効です。有効なフォルダを選択してください。"
        }
      }
    }
  },
  tabBar: {
    home: "ホーム",
    drive: "ドライブ",
    photos: "写真",
    notes: "メモ",
    chats: "チャット一覧",
    settings: "設定"
  },
  auth: {
    registrationSuccessful: "登録完了！届いたメールを開いて、アカウントの確認を完了してください。",
    prompts: {
      "2fa": {
        title: "二要素認証",
        placeholder: "コード"
      },
      resendConfirmation: {
        title: "確認メールを再送信",
        placeholder: "メールアドレス",
        success: "{{email}} に確認メールを送信しました（登録済みの場合）。"
      },
      forgotPassword: {
        title: "パスワードを忘れた場合",
        placeholder: "メールアドレス",
        success: "メールアドレスが登録されている場合は、パスワードの再設定手順を記載したメールが届きます。"
      }
    },
    index: {
      signUp: "無料で登録",
      login: "ログイン",
      hero: {
        first: "エンドツーエンドで暗号化",
        second: "クラウドサービス"
      }
    },
    login: {
      title: "ログイン",
      welcome: "おかえりなさい！",
      loginUsingCreds: "アカウント情報でログイン",
      forgotPassword: "パスワードをお忘れですか?",
      login: "ログイン",
      signUp: "無料で登録",
      next: "次へ",
      submit: "ログイン",
      header: {
        cancel: "キャンセル"
      },
      errors: {
        emptyFields: "すべての項目を入力してください。"
      },
      form: {
        email: {
          label: "メールアドレス",
          placeholder: "メールアドレスを入力してください"
        },
        password: {
          label: "パスワード",
          placeholder: "パスワードを入力してください"
        }
      }
    },
    register: {
      title: "新規登録",
      createAccount: "アカウントを作成",
      resendConfirmationEmail: "確認メールを再送信",
      next: "次へ",
      header: {
        cancel: "キャンセル",
        title: "新規登録"
      },
      hero: {
        create: "無料アカウントを作成する",
        description: "ログイン情報を設定して、Orvexアカウントの利用を開始してください。"
      },
      form: {
        email: {
          label: "メールアドレス",
          placeholder: "メールアドレスを入力してください"
        },
        confirmEmail: {
          label: "メールアドレスの確認",
          placeholder: "メールアドレスを再入力してください"
        },
        password: {
          label: "パスワード",
          placeholder: "パスワードを入力してください"
        },
        confirmPassword: {
          label: "パスワードの確認",
          placeholder: "パスワードを再入力してください"
        }
      },
      passwordStrength: {
        length: "文字数",
        uppercase: "大文字",
        lowercase: "小文字",
        numbers: "数字",
        specialCharacters: "記号",
        weak: "弱い",
        medium: "普通",
        strong: "強い",
        best: "最強"
      },
      errors: {
        emptyFields: "すべての項目を入力してください。",
        passwordsDoNotMatch: "パスワードが一致しません。",
        emailAddressesDoNotMatch: "メールアドレスが一致しません。",
        weakPassword:
          "パスワードが弱すぎます。より強力なパスワードを選択してください。10文字以上で、大文字、小文字、数字、記号を組み合わせてください。"
      }
    }
  },
  editPublicLink: {
    title: "公開リンクを編集",
    cancel: "キャンセル",
    shareDialogTile: "Orvex 公開リンク",
    unsavedChanges: "未保存の変更",
    prompts: {
      keepPassword:
        "サーバーはリンクのパスワードを読み取れません。パスワードを維持するには、もう一度入力してください。",
      editPassword: {
        title: "パスワードを編集",
        placeholder: "空欄でパスワードを削除"
      }
    },
    items: {
      enabled: "有効",
      password: "パスワード",
      edit: "編集",
      expiration: "有効期限",
      expirationNever: "無期限",
      expiration1h: "1時間",
      expiration6h: "6時間",
      expiration12h: "12時間",
      expiration1d: "1日",
      expiration3d: "3日",
      expiration7d: "7日",
      expiration14d: "14日",
      expiration30d: "30日",
      downloadButton: "ダウンロードボタン",
      shareLink: "リンクを共有"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "連絡先を選択",
      cancel: "キャンセル",
      done: "完了",
      selectContact: "連絡先を選択"
    },
    toolbar: {
      selected: "{{countOrName}} を選択中"
    },
    list: {
      footer: "{{count}} 件の連絡先",
      empty: "連絡先はまだありません",
      emptySearch: "この検索に一致する連絡先はありません",
      error: "連絡先の読み込み中にエラーが発生しました。後でもう一度お試しください。"
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "アイテムを選択",
      cancel: "キャンセル",
      done: "完了",
      selectItem: "アイテムを選択",
      selectFile: "ファイルを選択",
      selectDirectory: "フォルダを選択",
      selectFiles: "ファイルを選択",
      selectDirectories: "フォルダを選択",
      drive: "ドライブ",
      selectRoot: "クラウドドライブを選択",
      selectParent: "{{parent}}を選択"
    },
    toolbar: {
      selected: "{{countOrName}} を選択中"
    },
    list: {
      footer: "{{count}} 件のアイテム",
      empty: "まだ何もアップロードされていません",
      emptySearch: "この検索に一致するアイテムはありません",
      error: "ファイルの読み込み中にエラーが発生しました。後でもう一度お試しください。"
    },
    prompts: {
      createDirectory: {
        title: "フォルダを作成",
        placeholder: "フォルダ名",
        success: "{{name}} を作成しました"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "{{countOrName}} を選択中",
    header: {
      selectPlaylists: "プレイリストを選択",
      cancel: "キャンセル",
      done: "完了",
      selectPlaylist: "プレイリストを選択"
    },
    toolbar: {
      selected: "{{countOrName}} を選択中"
    },
    list: {
      footer: "{{count}} 件のプレイリスト",
      empty: "プレイリストはまだありません",
      emptySearch: "この検索に一致するプレイリストはありません",
      error: "プレイリストの読み込み中にエラーが発生しました。後でもう一度お試しください。"
    },
    item: {
      subTitle: "{{count}} トラック、最終更新 {{date}}"
    },
    prompts: {
      createPlaylist: {
        title: "プレイリストを作成",
        placeholder: "プレイリスト名"
      }
    }
  },
  shareIntent: {
    header: {
      title: "Orvexに保存",
      cancel: "キャンセル",
      upload: "アップロード"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "{{count}} トラック、最終更新 {{date}}",
      menu: {
        play: "再生",
        delete: "削除",
        addToQueue: "キューに追加",
        cancel: "キャンセル"
      }
    },
    list: {
      footer: "{{count}} 件のプレイリスト",
      empty: "プレイリストはまだありません",
      emptySearch: "この検索に一致するプレイリストはありません",
      error: "プレイリストの読み込み中にエラーが発生しました。後でもう一度お試しください。"
    },
    playlist: {
      item: {
        menu: {
          play: "再生",
          addToPlaylist: "プレイリストに追加",
          addToQueue: "キューに追加",
          removeFromPlaylist: "プレイリストから削除",
          cancel: "キャンセル"
        }
      },
      list: {
        footer: "{{count}} 件のトラック",
        empty: "トラックはまだありません",
        emptySearch: "この検索に一致するトラックはありません",
        error: "トラックの読み込み中にエラーが発生しました。後でもう一度お試しください。"
      }
    },
    bottom: {
      clearQueue: "キューを空にする",
      position: "再生位置",
      shuffle: "シャッフル",
      previous: "前のトラック",
      next: "次のトラック",
      repeatOff: "リピート：オフ",
      repeatTrack: "リピート：トラック",
      repeatQueue: "リピート：キュー",
      unknownTitle: "不明なタイトル",
      unknownArtist: "不明なアーティスト",
      noTrackQueued: "キューにトラックがありません"
    },
    prompts: {
      createPlaylist: {
        title: "プレイリストを作成",
        placeholder: "プレイリスト名"
      },
      deletePlaylist: {
        title: "プレイリストを削除",
        message: "このプレイリストを削除してもよろしいですか？この操作は元に戻せません！"
      }
    },
    header: {
      title: "プレイリスト"
    }
  },
  transfers: {
    info: "{{ongoingTransfers}} 件を{{speed}}で転送中、残り{{remaining}}",
    infoNoTime: "{{speed}}で{{ongoingTransfers}}個のアイテムを転送中",
    noOngoingTransfers: "進行中の転送はありません",
    notUploaded: "{{total}} 件中 {{missing}} 件のファイルをアップロードできませんでした。{{reason}}",
    interrupted: "アップロード中にアプリが終了しました。",
    header: {
      title: "転送",
      back: "戻る"
    },
    list: {
      empty: "転送はまだありません",
      emptySearch: "この検索に一致する転送はありません",
      error: "転送の読み込み中にエラーが発生しました。後でもう一度お試しください。"
    },
    transfer: {
      resume: "再開",
      pause: "一時停止",
      cancel: "キャンセル",
      cancelAll: "すべてキャンセル",
      stop: "停止",
      stopAll: "すべて停止"
    }
  },
  textEditor: {
    unsavedChanges: "未保存の変更",
    savedBeside: "このファイルは変更または削除されています。入力したテキストは {{name}} として保存しました。",
    readOnly: "読み取り専用",
    savedSuccess: "保存しました",
    saved: "保存済み",
    header: {
      back: "戻る"
    }
  },
  contacts: {
    menu: {
      remove: "削除",
      block: "ブロック",
      unblock: "ブロックを解除",
      cancel: "キャンセル",
      accept: "承認",
      decline: "拒否"
    }
  },
  biometric: {
    appLockedFor: "アプリは {{seconds}} 秒間ロックされています",
    authenticateUsingPin: "PIN で認証",
    authenticateUsingBiometrics: "生体認証を使用する",
    prompts: {
      pin: {
        title: "PINを入力してください",
        placeholder: "PIN"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "試行回数が上限を超えました。後でもう一度お試しください。",
      incorrectPin: "PIN が正しくありません。もう一度お試しください。"
    }
  },
  offlineListHeader: {
    title: "オフラインモード"
  },
  formatBytes: {
    b: "バイト",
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
 * As a default export, the catalogue gets its local name from the importing module. Importers
 * share this single object, since a module is evaluated once and nothing here copies or freezes
 * it; treat it as read-only, because a write through one import would show up in the others.
 */
export default ja
