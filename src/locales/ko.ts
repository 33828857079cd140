/*
 * Supplies the Korean interface text as one nested object of plain strings, grouped by screen or
 * feature, with no functions or logic of its own. The object is checked against the Catalogue type
 * while compiling and then handed out as the default export, so a consumer reads a text by walking
 * the nested keys. Strings with double-brace names are templates: nothing here fills them in, so
 * whoever reads them has to substitute the values. The import is type-only and is erased from the
 * emitted JavaScript, so loading the Korean text doesn't load the module that declares Catalogue.
 */
import type { Catalogue } from "./en"

/**
 * Keys and the names inside double braces are identifiers, so translate only the text around them.
 * Placeholders go by name, not position, which lets Korean word order differ:
 * errors.filesNotDownloaded puts total before missing, so total 10 and missing 3 read "파일 10개 중
 * 3개를 다운로드하지 못했습니다:". Paired particles such as 이(가) and (으)로 stay because the right form depends
 * on the final sound of the inserted value. Under Intl.PluralRules Korean has only the "other"
 * category, so a lookup that picks the suffix that way takes share_other even for 1, giving "1개 항목
 * 공유".
 */
const ko = {
  copiedToClipboard: "클립보드에 복사됨",
  loading: "불러오는 중",
  localAuthentication: {
    cancelLabel: "취소",
    promptMessage: "계속하려면 인증하세요"
  },
  errors: {
    title: "오류",
    cannotOpenURL: "URL을 열 수 없습니다.",
    passwordProtected: "이 문서는 비밀번호로 보호되어 있습니다.",
    screenFailed: "이 화면을 표시할 수 없습니다.",
    tryAgain: "다시 시도",
    youAreOffline: "현재 오프라인 상태입니다. 인터넷 연결을 확인하세요.",
    notEnoughDiskSpace: "기기의 저장 공간이 부족합니다.",
    filesNotDownloaded: "파일 {{total}}개 중 {{missing}}개를 다운로드하지 못했습니다:",
    sharingNotAvailable: "이 기기에서는 공유를 사용할 수 없습니다.",
    nameTaken: "이 이름의 항목이 이미 있습니다.",
    invalidName: "이 이름은 사용할 수 없습니다.",
    tooLarge: "내용이 너무 큽니다.",
    wrongCredentials: "이메일 주소 또는 비밀번호가 올바르지 않습니다.",
    wrongPassword: "비밀번호가 올바르지 않습니다.",
    wrongCode: "코드가 올바르지 않습니다.",
    emailNotConfirmed: "먼저 이메일 주소를 인증하세요.",
    emailTaken: "이미 등록된 이메일 주소입니다.",
    userNotFound: "이 이메일 주소를 사용하는 사용자가 없습니다.",
    openInAnotherTab: "Orvex가 다른 탭에서 열려 있습니다. 여기서 계속하려면 그 탭을 닫으세요.",
    cannotStart: "이 브라우저에서는 Orvex를 시작할 수 없습니다.",
    fileChanged: "그동안 이 파일이 변경되었거나 삭제되었습니다. 디렉터리에서 다시 여세요.",
    itemNoLongerExists: "이 항목은 더 이상 존재하지 않습니다.",
    publicLinkNoLongerExists: "이 공개 링크는 더 이상 존재하지 않습니다.",
    playlistNoLongerExists: "이 재생목록은 더 이상 존재하지 않습니다.",
    trackCannotBePlayed: "이 트랙은 재생할 수 없습니다."
  },
  alertPrompt: {
    defaults: {
      title: "제목",
      okText: "확인",
      cancelText: "취소"
    },
    leaveWithoutSaving: "변경 사항을 저장하지 않고 나가시겠습니까?",
    exportMasterKeys: {
      title: "마스터 키 내보내기",
      message: "아직 마스터 키를 내보내지 않으셨습니다. 지금 내보내서 안전한 곳에 보관하는 것을 강력히 권장합니다.",
      okText: "내보내기",
      cancelText: "나중에"
    },
    storageUsageOverLimit: {
      title: "저장 용량 한도 초과",
      message:
        "저장 용량 한도를 초과했습니다. 원치 않는 데이터 삭제를 막으려면 공간을 확보하거나 요금제를 업그레이드하세요.",
      okText: "업그레이드",
      cancelText: "나중에"
    },
    exportMasterKeys2: {
      title: "마스터 키 내보내기",
      message:
        "마스터 키를 내보내서 안전한 곳에 보관하는 것을 강력히 권장합니다. 비밀번호를 잊어버린 경우 마스터 키가 없으면 데이터에 접근할 수 없습니다.",
      okText: "내보내기",
      cancelText: "취소"
    }
  },
  inputPrompt: {
    defaults: {
      title: "제목",
      okText: "확인",
      cancelText: "취소"
    }
  },
  drive: {
    itemSharedWith: "{{name}}이(가) {{email}}와 공유됨",
    itemShared: "{{name}} 공유됨",
    header: {
      title: {
        drive: "드라이브",
        selected: "{{count}}개 선택됨",
        recents: "최근 항목",
        favorites: "즐겨찾기",
        sharedIn: "공유됨",
        sharedOut: "공유한 항목",
        offline: "오프라인",
        links: "공개 링크들",
        trash: "휴지통"
      },
      rightView: {
        selectAll: "모두 선택",
        deselectAll: "모두 선택 해제",
        actionSheet: {
          cancel: "취소",
          noMediaPermissions: "사진과 동영상을 업로드하려면 미디어 접근 권한을 허용해야 합니다.",
          itemsUploaded: "{{count}} 항목 업로드됨",
          directoryNamePlaceholder: "디렉터리 이름",
          textFileNamePlaceholder: "텍스트 파일 이름",
          upload: {
            files: "파일 업로드",
            directory: "디렉터리 업로드",
            media: "사진 및 동영상 업로드",
            uploaded: "{{name}} 업로드됨",
            emptyDirectory: "선택한 디렉터리가 비어 있습니다."
          },
          create: {
            textFile: "텍스트 파일 만들기",
            directory: "디렉터리 만들기",
            photo: "사진 촬영",
            alreadyExists: "{{name}}이(가) 이미 있습니다",
            created: "{{name}} 생성됨"
          }
        },
        dropdown: {
          transfers: "전송",
          listMode: "목록으로 보기",
          gridMode: "격자로 보기",
          bulkActions: "일괄 작업",
          sortBy: {
            sortBy: "정렬 기준",
            ascending: "오름차순",
            descending: "내림차순",
            name: {
              title: "이름",
              ascendingTitle: "A에서 Z",
              descendingTitle: "Z에서 A"
            },
            uploadDate: {
              title: "업로드 날짜",
              ascendingTitle: "오래된 순",
              descendingTitle: "최신순"
            },
            lastModified: {
              title: "수정 날짜",
              ascendingTitle: "오래된 순",
              descendingTitle: "최신순"
            },
            type: {
              title: "유형",
              ascendingTitle: "오름차순",
              descendingTitle: "내림차순"
            },
            size: {
              title: "크기",
              ascendingTitle: "작은 순",
              descendingTitle: "큰 순"
            }
          }
        }
      }
    },
    list: {
      footer: "{{count}} 항목",
      empty: "항목 없음",
      emptySearch: "이 검색과 일치하는 항목이 없습니다.",
      error: "드라이브를 불러오는 중 오류가 발생했습니다. 나중에 다시 시도해 주세요.",
      item: {
        menu: {
          select: "선택",
          deselect: "선택 해제",
          download: "다운로드",
          publicLink: "공개 링크",
          share: "공유",
          export: "내보내기",
          favorite: "즐겨찾기 추가",
          unfavorite: "즐겨찾기 해제",
          favorited: "즐겨찾기",
          selectAll: "모두 선택",
          deselectAll: "모두 선택 해제",
          info: "정보",
          rename: "이름 변경",
          move: "이동",
          copyId: "ID 복사",
          delete: "삭제",
          trash: "휴지통",
          restore: "복원",
          preview: "미리보기",
          deletePermanently: "영구 삭제",
          open: "열기",
          color: "색상",
          copyPath: "경로 복사",
          makeAvailableOffline: "오프라인 사용 설정",
          removeOffline: "오프라인 파일 제거",
          downloadFolder: "폴더 다운로드",
          saveToGallery: "갤러리에 저장",
          copy: "복사",
          id: "ID",
          path: "경로",
          location: "위치",
          versionHistory: "버전 기록",
          properties: "속성",
          clipboard: "클립보드",
          withUser: "사용자와 공유",
          removeSharedIn: "제거",
          removeSharedOut: "공유 중지",
          disablePublicLink: "링크 비활성화",
          availableOffline: "오프라인 사용 가능",
          share_one: "항목 공유",
          share_other: "{{count}}개 항목 공유",
          favorite_one: "즐겨찾기 항목",
          favorite_other: "{{count}}개 항목 즐겨찾기",
          move_one: "항목 이동",
          move_other: "{{count}}개 항목 이동",
          trash_one: "휴지통 항목",
          trash_other: "{{count}}개 항목 휴지통으로 이동"
        }
      }
    },
    search: {
      list: {
        footer: "{{count}} 항목",
        empty: "항목 없음",
        emptySearch: "이 검색과 일치하는 항목이 없습니다.",
        error: "검색 결과를 불러오는 중 오류가 발생했습니다. 나중에 다시 시도해 주세요."
      }
    },
    prompts: {
      renameItem: {
        title: "이름 변경",
        placeholder: "새 이름"
      },
      trashItem: {
        title: "휴지통으로 이동",
        message: "이 항목을 휴지통으로 이동하시겠습니까? 나중에 복원할 수 있습니다."
      },
      removeSharedInItem: {
        title: "제거",
        message: "이 항목을 공유받은 항목에서 제거하시겠습니까? 더 이상 이 항목을 보거나 이용할 수 없게 됩니다."
      },
      removeSharedOutItem: {
        title: "공유 중지",
        message: "이 항목의 공유를 중지하시겠습니까? 상대방이 더 이상 이 항목에 접근할 수 없게 됩니다."
      },
      deletePermanently: {
        title: "영구 삭제",
        message: "이 항목을 영구적으로 삭제하시겠습니까? 이 작업은 되돌릴 수 없습니다!"
      },
      trashItems: {
        title: "휴지통으로 이동",
        message: "{{count}}개 항목을 휴지통으로 이동하시겠습니까? 나중에 복원할 수 있습니다."
      },
      deleteItemsPermanently: {
        title: "영구 삭제",
        message: "{{count}}개 항목을 영구적으로 삭제하시겠습니까? 이 작업은 되돌릴 수 없습니다!"
      },
      removeSharedInItems: {
        title: "제거",
        message:
          "{{count}}개 항목을 공유받은 항목에서 제거하시겠습니까? 더 이상 해당 항목을 보거나 이용할 수 없게 됩니다."
      },
      removeSharedOutItems: {
        title: "공유 중지",
        message: "{{count}}개 항목의 공유를 중지하시겠습니까? 상대방이 더 이상 이 항목에 접근할 수 없게 됩니다."
      },
      disablePublicLink: {
        title: "공개 링크 비활성화",
        message: "이 공개 링크를 비활성화하시겠습니까? 이 주소는 다시는 사용할 수 없게 됩니다."
      },
      disablePublicLinks: {
        title: "공개 링크 비활성화",
        message: "{{count}}개 항목의 공개 링크를 비활성화하시겠습니까? 더 이상 이 링크에 접근할 수 없게 됩니다."
      },
      removeOfflineFiles: {
        title: "오프라인 파일 제거",
        message:
          "정말로 이 기기에서 오프라인 파일 {{count}}개를 제거하시겠습니까? 더 이상 오프라인에서 사용할 수 없게 됩니다."
      }
    }
  },
  gallery: {
    noPreviewAvailable: "미리보기를 사용할 수 없습니다."
  },
  nwui: {
    search: {
      placeholder: "검색...",
      cancel: "취소"
    }
  },
  sheets: {
    itemInfo: {
      name: "이름",
      size: "크기",
      type: "유형",
      location: "위치",
      modified: "수정 날짜",
      uploaded: "업로드 날짜",
      directories: "디렉토리",
      files: "파일",
      notAvailable: "해당 없음",
      creation: "생성 날짜",
      directory: "디렉터리"
    },
    colorPicker: {
      select: "선택",
      cancel: "취소"
    }
  },
  fileVersionHistory: {
    header: {
      title: "버전 기록"
    },
    list: {
      empty: "아직 버전이 없습니다.",
      emptySearch: "이 검색과 일치하는 버전이 없습니다.",
      error: "파일 버전을 불러오는 중 오류가 발생했습니다. 나중에 다시 시도해 주세요.",
      item: {
        current: "현재 버전",
        delete: "삭제",
        restore: "복원"
      }
    },
    alerts: {
      delete: {
        title: "버전 삭제",
        message: "이 버전을 삭제하시겠습니까? 이 작업은 되돌릴 수 없습니다!",
        confirm: "삭제",
        cancel: "취소"
      },
      restore: {
        title: "버전 복원",
        message: "이 버전을 복원하시겠습니까? 현재 파일을 덮어쓰게 됩니다.",
        confirm: "복원",
        cancel: "취소"
      }
    }
  },
  home: {
    title: "홈",
    container: {
      recents: {
        title: "최근 항목"
      },
      favorites: {
        title: "즐겨찾기"
      },
      sharedIn: {
        title: "공유됨"
      },
      sharedOut: {
        title: "다른 사람과 공유됨"
      },
      offline: {
        title: "오프라인 사용 가능"
      },
      links: {
        title: "공개 링크들"
      },
      trash: {
        title: "휴지통"
      }
    },
    listEmpty: {
      recents: "최근 항목 없음",
      favorites: "즐겨찾기 없음",
      sharedIn: "공유받은 항목 없음",
      sharedOut: "공유한 항목 없음",
      offline: "오프라인 항목 없음",
      links: "공개 링크 없음",
      trash: "휴지통이 비어 있음"
    }
  },
  chats: {
    chat: "채팅",
    chats: "채팅",
    typing: "{{users}}님이 입력 중...",
    messages: {
      goToNewest: "최신 메시지로 이동",
      notSent: "전송되지 않음",
      new: "새 메시지",
      everyone: "모두",
      unknown: "알 수 없음",
      edited: "(수정됨)",
      encryptedTitle: "종단 간 암호화된 채팅",
      encryptedText: "Orvex는 기본적으로 모든 채팅을 영지식 종단 간 암호화로 보호합니다.",
      undecryptable: "메시지를 복호화할 수 없습니다.",
      menu: {
        copyText: "텍스트 복사",
        copyId: "ID 복사",
        reply: "답장",
        edit: "편집",
        delete: "삭제",
        disableEmbeds: "링크 미리보기 끄기",
        cancel: "취소"
      },
      time: {
        now: "방금",
        todayAt: "오늘 {{date}}",
        yesterdayAt: "어제 {{date}}",
        secondAgo: "{{seconds}}초 전",
        secondsAgo: "{{seconds}}초 전",
        minuteAgo: "{{minutes}} 분 전",
        minutesAgo: "{{minutes}} 분 전",
        hourAgo: "{{hours}} 시간 전",
        hoursAgo: "{{hours}} 시간 전"
      }
    },
    menu: {
      leave: "나가기",
      delete: "삭제",
      rename: "이름 변경",
      mute: "음소거",
      unmute: "음소거 해제",
      archive: "보관",
      unarchive: "보관 해제",
      pin: "고정",
      unpin: "고정 해제",
      favorite: "즐겨찾기 추가",
      unfavorite: "즐겨찾기 해제",
      markAsRead: "읽음으로 표시",
      participants: "참가자",
      muted: "음소거됨"
    },
    prompts: {
      deleteMessage: {
        title: "메시지 삭제",
        message: "이 메시지를 삭제하시겠습니까? 이 작업은 되돌릴 수 없습니다!"
      },
      disableEmbeds: {
        title: "링크 미리보기 끄기",
        message: "이 메시지의 링크 미리보기를 끄시겠습니까? 메시지에 표시된 미리보기가 모두 제거됩니다."
      },
      leaveChat: {
        title: "채팅 나가기",
        message: "이 채팅에서 나가시겠습니까? 더 이상 이 채팅에서 메시지를 보거나 보낼 수 없게 됩니다."
      },
      deleteChat: {
        title: "채팅 삭제",
        message:
          "정말로 이 채팅을 삭제하시겠습니까? 채팅이 목록에서 제거되고 더 이상 이 채팅에서 메시지를 보거나 보낼 수 없게 됩니다."
      },
      leaveChats: {
        title: "채팅 나가기",
        message: "채팅 {{count}}개에서 나가시겠습니까? 더 이상 해당 채팅에서 메시지를 보거나 보낼 수 없게 됩니다."
      },
      deleteChats: {
        title: "채팅 삭제",
        message:
          "정말로 채팅 {{count}}개를 삭제하시겠습니까? 채팅이 목록에서 제거되고 더 이상 해당 채팅에서 메시지를 보거나 보낼 수 없게 됩니다."
      },
      noLongerMember: "더 이상 이 채팅의 멤버가 아닙니다. 다음 텍스트는 전송되지 않았습니다:",
      renameChat: {
        title: "채팅 이름 변경",
        placeholder: "새 이름"
      }
    },
    participants: {
      participants: "참가자들",
      participant: "참가자",
      menu: {
        remove: "제거"
      },
      prompts: {
        remove: {
          title: "참가자 제거",
          message:
            "정말로 이 참가자를 제거하시겠습니까? 참가자는 더 이상 이 채팅에서 메시지를 보거나 보낼 수 없게 됩니다.",
          success: "{{name}} 제거됨"
        }
      }
    },
    list: {
      empty: "채팅 없음",
      emptySearch: "이 검색과 일치하는 채팅이 없습니다.",
      error: "채팅을 불러오는 중 오류가 발생했습니다. 나중에 다시 시도해 주세요."
    },
    input: {
      placeholder: "메시지 입력",
      send: "보내기",
      suggestions: {
        emojis: {
          matching: "{{query}}에 해당하는 이모지"
        },
        mention: {
          matching: "{{query}}에 해당하는 사용자"
        },
        replyTo: {
          replyingTo: "{{name}}에게 답장 중"
        }
      },
      attachment: {
        continues: "시간이 더 걸리고 있습니다. 준비되면 파일이 메시지에 추가됩니다.",
        options: {
          addMedia: "사진 및 동영상 추가",
          addPhotos: "사진 촬영",
          addFiles: "파일 추가",
          addDriveItems: "드라이브 항목 추가",
          cancel: "취소"
        }
      }
    },
    header: {
      newMessages: "새 메시지 {{count}}개",
      search: "채팅 검색...",
      title: "채팅"
    },
    item: {
      draft: "임시 저장",
      you: "당신",
      noMessages: "메시지 없음"
    }
  },
  notes: {
    title: "노트",
    list: {
      footer: "{{count}} 항목",
      unsaved: "아직 저장되지 않음",
      keptAsNew: "{{name}}: 더 이상 사용할 수 없습니다. 입력한 텍스트는 새 노트로 저장되었습니다.",
      empty: "노트 없음",
      emptySearch: "이 검색과 일치하는 노트가 없습니다.",
      error: "노트를 불러오는 중 오류가 발생했습니다. 나중에 다시 시도해 주세요."
    },
    menu: {
      history: "기록",
      participants: "참가자",
      type: "유형",
      pin: "고정",
      unpin: "고정 해제",
      favorite: "즐겨찾기 추가",
      unfavorite: "즐겨찾기 해제",
      tags: "태그",
      duplicate: "복제",
      export: "내보내기",
      clipboard: "클립보드",
      copyId: "ID 복사",
      archive: "보관",
      trash: "휴지통",
      restore: "복원",
      delete: "삭제",
      pinned: "고정됨",
      favorited: "즐겨찾기",
      leave: "나가기",
      preview: "미리보기",
      rename: "이름 변경",
      select: "선택",
      deselect: "선택 해제",
      types: {
        text: "텍스트",
        checklist: "체크리스트",
        rich: "서식 있는 텍스트",
        md: "Markdown",
        code: "코드"
      }
    },
    participants: {
      title: "참가자",
      menu: {
        remove: "제거",
        permissionsWrite: "편집 권한"
      },
      list: {
        footer: "{{count}}명의 참가자들",
        empty: "참가자 없음",
        emptySearch: "이 검색과 일치하는 참가자가 없습니다.",
        error: "참가자를 불러오는 중 오류가 발생했습니다. 나중에 다시 시도해 주세요."
      }
    },
    tags: {
      names: {
        all: "전체",
        favorited: "즐겨찾기",
        archived: "보관됨",
        pinned: "고정됨",
        shared: "공유됨",
        trash: "휴지통"
      },
      menu: {
        rename: "이름 변경",
        delete: "삭제",
        favorited: "즐겨찾기"
      }
    },
    history: {
      title: "기록",
      noPreview: "미리보기를 사용할 수 없습니다.",
      restore: "복원",
      list: {
        footer: "{{count}} 항목",
        empty: "기록 없음",
        emptySearch: "이 검색과 일치하는 기록이 없습니다.",
        error: "기록을 불러오는 중 오류가 발생했습니다. 나중에 다시 시도해 주세요."
      },
      prompts: {
        restore: {
          title: "노트 복원",
          message: "노트를 이 버전으로 복원하시겠습니까? 현재 노트를 덮어쓰게 됩니다."
        }
      }
    },
    prompts: {
      createNote: {
        title: "노트 만들기",
        placeholder: "노트 제목"
      },
      trashNote: {
        title: "휴지통으로 이동",
        message: "이 노트를 휴지통으로 이동하시겠습니까? 나중에 복원할 수 있습니다."
      },
      trashNotes: {
        title: "휴지통으로 이동",
        message: "노트 {{count}}개를 휴지통으로 이동하시겠습니까? 나중에 복원할 수 있습니다."
      },
      renameNote: {
        title: "노트 이름 변경",
        placeholder: "새 이름"
      },
      deleteNote: {
        title: "노트 삭제",
        message: "이 노트를 영구적으로 삭제하시겠습니까? 이 작업은 되돌릴 수 없습니다!"
      },
      deleteNotes: {
        title: "노트 삭제",
        message: "노트 {{count}}개를 영구적으로 삭제하시겠습니까? 이 작업은 되돌릴 수 없습니다!"
      },
      leaveNote: {
        title: "노트 나가기",
        message: "이 노트에서 나가시겠습니까? 더 이상 이 노트를 보거나 편집할 수 없게 됩니다."
      },
      leaveNotes: {
        title: "노트 나가기",
        message: "노트 {{count}}개에서 나가시겠습니까? 더 이상 해당 노트를 보거나 편집할 수 없게 됩니다."
      },
      removeParticipant: {
        title: "참가자 제거",
        message: "이 참가자를 제거하시겠습니까? 참가자는 더 이상 이 노트를 보거나 편집할 수 없게 됩니다."
      },
      removeParticipants: {
        title: "참가자들 제거",
        message: "참가자 {{count}}명을 제거하시겠습니까? 참가자는 더 이상 해당 노트를 보거나 편집할 수 없게 됩니다."
      },
      createTag: {
        title: "태그 만들기",
        placeholder: "태그 이름"
      },
      deleteTag: {
        title: "태그 삭제",
        message: "이 태그를 삭제하시겠습니까? 이 작업은 되돌릴 수 없습니다!"
      },
      deleteTags: {
        title: "태그 삭제",
        message: "태그 {{count}}개를 삭제하시겠습니까? 이 작업은 되돌릴 수 없습니다!"
      },
      renameTag: {
        title: "태그 이름 변경",
        placeholder: "새 태그 이름"
      }
    },
    header: {
      title: "노트",
      selected: "{{count}}개 선택됨",
      menu: {
        settings: "설정"
      },
      dropdown: {
        types: {
          markdown: "Markdown",
          checklist: "체크리스트",
          text: "텍스트",
          rich: "서식 있는 텍스트",
          code: "코드"
        },
        items: {
          selectAll: "모두 선택",
          deselectAll: "모두 선택 해제"
        }
      }
    },
    content: {
      tools: {
        bold: "굵게",
        italic: "기울임꼴",
        underline: "밑줄",
        strike: "취소선",
        heading: "제목",
        bulletList: "글머리 기호 목록",
        orderedList: "번호 매기기 목록",
        quote: "인용",
        code: "코드",
        link: "링크",
        undo: "실행 취소",
        redo: "다시 실행"
      },
      placeholders: {
        text: "여기에 텍스트를 입력하세요...",
        code: "여기에 코드를 입력하세요..."
      }
    }
  },
  listEmpty: {
    error: "오류가 발생했습니다. 나중에 다시 시도해 주세요.",
    empty: "항목 없음",
    emptySearch: "이 검색과 일치하는 결과가 없습니다."
  },
  settings: {
    advanced: {
      title: "고급",
      prompts: {
        clearCache: {
          title: "캐시 지우기",
          message:
            "캐시를 지우면 임시 파일이 제거됩니다. 진행 중인 업로드나 다운로드가 중단될 수 있습니다. 계속하시겠습니까?"
        },
        clearThumbnails: {
          title: "썸네일 지우기",
          message: "썸네일을 지우면 화면에 보이는 모든 썸네일을 앱이 다시 다운로드합니다. 계속하시겠습니까?"
        },
        clearTrackPlayer: {
          title: "음악 캐시 지우기",
          message:
            "음악 플레이어 캐시를 지우면 캐시된 트랙과 이미지가 제거됩니다. 불러오는 시간이 길어질 수 있습니다. 계속하시겠습니까?"
        },
        clearOfflineFiles: {
          title: "오프라인 파일 지우기",
          message:
            "오프라인 파일을 지우면 오프라인에서 사용할 수 있는 모든 파일의 사본이 이 기기에서 제거됩니다. 계속하시겠습니까?"
        }
      },
      items: {
        clearCache: "캐시 지우기",
        clearThumbnails: "썸네일 지우기",
        clearTrackPlayer: "음악 캐시 지우기",
        clearOfflineFiles: "오프라인 파일 지우기",
        fileProviderCache: "FileProvider 캐시",
        documentsProviderCache: "DocumentsProvider 캐시",
        documentsProviderCacheInfo:
          "Documents Provider 캐시는 다른 앱에서 Orvex를 사용할 때 파일에 더 빠르게 접근하기 위해 사용됩니다.",
        fileProviderCacheInfo:
          "FileProvider 캐시는 다른 앱에서 Orvex를 사용할 때 파일에 더 빠르게 접근하기 위해 사용됩니다."
      }
    },
    contacts: {
      title: "연락처",
      tabs: {
        all: "전체",
        online: "온라인",
        offline: "오프라인",
        blocked: "차단됨",
        requests: "받은 요청",
        pending: "보낸 요청"
      },
      listEmpty: {
        all: {
          error: "연락처를 불러오는 중 오류가 발생했습니다. 나중에 다시 시도해 주세요.",
          empty: "연락처 없음",
          emptySearch: "이 검색과 일치하는 연락처가 없습니다."
        },
        online: {
          error: "연락처를 불러오는 중 오류가 발생했습니다. 나중에 다시 시도해 주세요.",
          empty: "온라인 연락처 없음",
          emptySearch: "이 검색과 일치하는 온라인 연락처가 없습니다."
        },
        offline: {
          error: "연락처를 불러오는 중 오류가 발생했습니다. 나중에 다시 시도해 주세요.",
          empty: "오프라인 연락처 없음",
          emptySearch: "이 검색과 일치하는 오프라인 연락처가 없습니다."
        },
        blocked: {
          error: "연락처를 불러오는 중 오류가 발생했습니다. 나중에 다시 시도해 주세요.",
          empty: "차단된 연락처 없음",
          emptySearch: "이 검색과 일치하는 차단된 연락처가 없습니다."
        },
        requests: {
          error: "연락처 요청을 불러오는 중 오류가 발생했습니다. 나중에 다시 시도해 주세요.",
          empty: "연락처 요청 없음",
          emptySearch: "이 검색과 일치하는 연락처 요청이 없습니다."
        },
        pending: {
          error: "연락처 요청을 불러오는 중 오류가 발생했습니다. 나중에 다시 시도해 주세요.",
          empty: "연락처 요청 없음",
          emptySearch: "이 검색과 일치하는 연락처 요청이 없습니다."
        }
      },
      prompts: {
        removeContact: {
          title: "연락처 제거",
          message: "이 연락처를 제거하시겠습니까?",
          success: "{{email}} 제거됨"
        },
        removeContacts: {
          title: "연락처들 제거",
          message: "연락처 {{count}}개를 제거하시겠습니까?",
          success: "연락처 {{count}}개 제거됨"
        },
        blockContact: {
          title: "연락처 차단",
          message: "이 연락처를 차단하시겠습니까?",
          success: "{{email}} 차단됨"
        },
        blockContacts: {
          title: "연락처들 차단",
          message: "연락처 {{count}}개를 차단하시겠습니까?",
          success: "연락처 {{count}}개 차단됨"
        },
        unblockContact: {
          title: "연락처 차단 해제",
          message: "이 연락처의 차단을 해제하시겠습니까?",
          success: "{{email}} 차단 해제됨"
        },
        unblockContacts: {
          title: "연락처들 차단 해제",
          message: "연락처 {{count}}개의 차단을 해제하시겠습니까?",
          success: "연락처 {{count}}개 차단 해제됨"
        },
        sendRequest: {
          title: "연락처 요청 보내기",
          placeholder: "Orvex 이메일 주소",
          success: "{{email}}에게 연락처 요청을 보냈습니다."
        }
      }
    },
    events: {
      title: "이벤트",
      event: "이벤트",
      events: "이벤트",
      listEmpty: {
        error: "이벤트를 불러오는 중 오류가 발생했습니다. 나중에 다시 시도해 주세요.",
        empty: "이벤트 없음",
        emptySearch: "이 검색과 일치하는 이벤트가 없습니다."
      },
      eventInfo: {
        "2faDisabled": "2FA 비활성화됨",
        "2faEnabled": "2FA 활성화됨",
        deleteFilePermanently: "{{name}} 영구 삭제됨",
        deleteAll: "모든 디렉터리와 파일이 영구적으로 삭제되었습니다",
        codeRedeemed: '코드 "{{code}}" 사용됨',
        baseFolderCreated: "기본 폴더가 생성되었습니다.",
        deleteFolderPermanently: "{{name}} 영구 삭제됨",
        deleteUnfinished: "완료되지 않은 업로드 삭제됨",
        login: "로그인됨",
        deleteVersioned: "모든 파일의 이전 버전 삭제됨",
        emailChangeAttempt: "이메일 변경 시도됨",
        emailChanged: "이메일이 변경되었습니다",
        passwordChanged: "비밀번호 변경됨",
        failedLogin: "로그인 시도 실패",
        fileLinkEdited: "{{name}}의 공개 링크가 편집되었습니다.",
        fileMetadataChanged: "{{name}}의 메타데이터가 변경되었습니다.",
        fileMoved: "{{name}} 이동됨",
        fileRenamed: "{{oldName}}에서 {{newName}}(으)로 이름 변경됨",
        fileShared: "{{name}}이(가) {{email}}와 공유됨",
        fileUploaded: "{{name}} 업로드됨",
        fileRestored: "{{name}} 복원됨",
        fileRm: "{{name}} 삭제됨",
        fileTrash: "{{name}}이(가) 휴지통으로 이동되었습니다.",
        fileVersioned: "{{name}}의 새 버전 생성됨",
        folderColorChanged: "{{name}} 디렉터리의 색상 변경됨",
        folderLinkEdited: "디렉터리 공개 링크 편집됨",
        folderMetadataChanged: "{{name}} 디렉터리의 메타데이터가 변경되었습니다.",
        folderMoved: "{{name}} 디렉터리 이동됨",
        folderRenamed: "디렉터리 이름이 {{oldName}}에서 {{newName}}(으)로 변경됨",
        folderShared: "{{name}} 디렉터리가 {{email}}와 공유됨",
        folderRestored: "{{name}} 디렉터리 복원됨",
        folderTrash: "{{name}} 디렉터리가 휴지통으로 이동됨",
        itemFavorited: "{{name}} 즐겨찾기에 추가됨",
        itemUnfavorited: "{{name}} 즐겨찾기 해제됨",
        removedSharedInItems: "{{email}}에게서 공유받은 항목 제거됨",
        removedSharedOutItems: "{{email}}에게 공유한 항목의 공유 중지됨",
        requestAccountDeletion: "계정 삭제 요청됨",
        subFolderCreated: "{{name}} 디렉터리 생성됨",
        trashEmptied: "휴지통 비워짐",
        versionedFileRestored: "{{name}}의 이전 버전이 복원되었습니다."
      }
    },
    biometric: {
      title: "보안",
      lockAppAfter: {
        never: "안 함",
        immediately: "즉시",
        oneMinute: "1분 후",
        fiveMinutes: "5분 후",
        tenMinutes: "10분 후",
        fifteenMinutes: "15분 후",
        thirtyMinutes: "30분 후",
        oneHour: "1시간 후",
        minutes: "{{minutes}} 분 후"
      },
      items: {
        biometricAuth: "생체 인증",
        lockAppAfter: "앱 잠금",
        pinOnly: "PIN만 사용"
      },
      prompts: {
        enable: {
          title: "대체 PIN 설정",
          placeholder: "대체 PIN"
        },
        enableConfirm: {
          title: "대체 PIN 확인",
          placeholder: "PIN 확인"
        },
        disable: {
          title: "생체 인증 비활성화",
          message: "생체 인증을 비활성화하시겠습니까?"
        },
        fileProvider: {
          title: "파일 제공자 활성화됨",
          message:
            "생체 인증을 활성화하면 파일 제공자가 비활성화됩니다. 그러면 다른 앱에서 Orvex 파일 제공자를 사용하여 파일에 접근할 수 없게 됩니다. 계속하시겠습니까?"
        },
        documentsProvider: {
          title: "문서 제공자 활성화됨",
          message:
            "생체 인증을 활성화하면 문서 제공자가 비활성화됩니다. 그러면 다른 앱에서 Orvex 문서 제공자를 사용하여 파일에 접근할 수 없게 됩니다. 계속하시겠습니까?"
        }
      },
      errors: {
        pinTooShort: "대체 PIN은 4자리 이상이어야 합니다.",
        pinTooLong: "대체 PIN은 128자리를 초과할 수 없습니다.",
        pinNotMatching: "대체 PIN이 일치하지 않습니다.",
        biometricAuthNotAvailable:
          "이 기기에서는 생체 인증을 사용할 수 없습니다. PIN 전용 인증을 활성화하거나 생체 인증을 지원하는 기기를 사용하세요."
      }
    },
    security: {
      title: "보안",
      items: {
        changePassword: "비밀번호 변경",
        "2fa": "이중 인증",
        biometricAuth: "생체 인증",
        exportMasterKeys: "마스터 키 내보내기"
      },
      prompts: {
        changePassword1: {
          title: "비밀번호 변경",
          message: "비밀번호를 변경하시면 로그아웃되며 새 비밀번호로 다시 로그인해야 합니다."
        },
        currentPassword: {
          title: "현재 비밀번호",
          placeholder: "현재 비밀번호"
        },
        newPassword: {
          title: "새 비밀번호",
          placeholder: "새 비밀번호"
        },
        confirmNewPassword: {
          title: "새 비밀번호 확인",
          placeholder: "비밀번호 확인"
        }
      },
      errors: {
        passwordsDoNotMatch: "새 비밀번호가 일치하지 않습니다.",
        unknownOutcome:
          "연결이 끊겼으며 비밀번호가 변경되었을 수 있습니다. 다시 로그인하라는 메시지가 표시되면 새 비밀번호를 사용하세요.",
        weak: "새 비밀번호가 너무 약합니다. 더 강력한 비밀번호를 선택하세요. 10자 이상이어야 하며 대문자, 소문자, 숫자, 특수 문자를 섞어 사용해야 합니다."
      }
    },
    twoFactorAuth: {
      title: "보안",
      copyKey: "키 복사",
      copied: "키가 클립보드에 복사됨",
      recoveryKeysMissing: "복구 키를 받지 못했습니다. 새 키를 받으려면 이중 인증을 껐다가 다시 켜세요.",
      items: {
        "2fa": "이중 인증"
      },
      prompts: {
        enable: {
          title: "코드 입력",
          placeholder: "코드"
        }
      }
    },
    account: {
      title: "계정",
      items: {
        changeAvatar: "아바타 변경",
        emailAddress: "이메일 주소",
        personalInformation: "개인 정보",
        nickname: "닉네임",
        gdpr: "GDPR 정보",
        more: "계정 설정 더보기",
        fileVersioning: "파일 버전 관리",
        fileVersioningInfo: "파일 버전 관리를 활성화하여 파일의 변경 내역을 추적하세요.",
        loginAlerts: "로그인 알림",
        loginAlertsInfo: "누군가 계정에 로그인하면 알림을 받습니다.",
        deleteVersionedFiles: "이전 파일 버전 삭제",
        deleteAllFilesAndDirectories: "모든 파일과 디렉터리 삭제",
        logout: "로그아웃",
        requestAccountDeletion: "계정 삭제 요청",
        requestAccountDeletionInfo: "계정 삭제를 요청합니다. 자세한 안내를 이메일로 보내 드립니다."
      },
      prompts: {
        logout: {
          title: "로그아웃",
          revoked:
            "다른 곳에서 비밀번호가 변경되는 등의 이유로 이 기기에서 더 이상 계정에 접근할 수 없습니다. 여기서 로그아웃한 후 다시 로그인해 주세요.",
          unsaved: "다음 항목은 저장하거나 보내지 못했으며 사라지게 됩니다: {{names}}",
          message: "정말로 로그아웃하시겠습니까? 계정에 접근하려면 다시 로그인해야 합니다."
        },
        deleteAccount: {
          title: "계정 삭제 요청",
          message: "계정 삭제를 요청하시겠습니까? 자세한 안내가 담긴 이메일을 받게 됩니다."
        },
        "2fa": {
          title: "이중 인증",
          placeholder: "코드"
        },
        deleteAllFilesAndDirectories1: {
          title: "모든 파일과 디렉터리 삭제",
          message: "모든 파일과 디렉터리를 삭제하시겠습니까? 이 작업은 되돌릴 수 없습니다!"
        },
        deleteAllFilesAndDirectories2: {
          title: "모든 파일과 디렉터리 삭제",
          message: "정말 확실합니까? 이 작업은 되돌릴 수 없습니다!"
        },
        deleteVersionedFiles1: {
          title: "이전 파일 버전 삭제",
          message: "모든 파일의 이전 버전을 삭제하시겠습니까? 이 작업은 되돌릴 수 없습니다!"
        },
        deleteVersionedFiles2: {
          title: "이전 파일 버전 삭제",
          message: "정말 확실합니까? 이 작업은 되돌릴 수 없습니다!"
        },
        changeEmail: {
          newEmail: {
            title: "새 이메일 주소",
            placeholder: "새 이메일 주소"
          },
          confirmEmail: {
            title: "새 이메일 주소 확인",
            placeholder: "새 이메일 주소 확인"
          },
          password: {
            title: "비밀번호",
            placeholder: "비밀번호"
          }
        },
        updateNickname: {
          title: "닉네임 변경",
          placeholder: "새 닉네임"
        },
        more: {
          title: "웹 앱 열기",
          message: "웹 앱에서 더 많은 설정을 사용할 수 있습니다. 지금 여시겠습니까?"
        }
      },
      errors: {
        notAPicture: "이 파일은 사진이 아닙니다.",
        emailsNotMatching: "새 이메일 주소가 일치하지 않습니다.",
        avatarLimit: "아바타 이미지 크기가 3 MiB 제한을 초과합니다."
      }
    },
    index: {
      title: "설정",
      back: "뒤로",
      items: {
        used: "{{max}} 중 {{used}} 사용됨 ({{percentage}}%)",
        security: "보안",
        events: "이벤트",
        cameraUpload: "카메라 업로드",
        fileProvider: "파일 제공자",
        fileProviderInfo: "iOS 파일 앱 연동을 활성화하여 앱 밖에서도 파일에 접근하세요.",
        documentsProvider: "문서 제공자",
        documentsProviderInfo: "Android 파일 앱 연동을 활성화하여 앱 밖에서도 파일에 접근하세요.",
        contacts: "연락처",
        advanced: "고급",
        account: "계정",
        appearance: "화면 설정"
      },
      prompts: {
        fileProvider: {
          title: "생체 인증 활성화됨",
          message:
            "파일 제공자를 활성화하면 생체 인증이 비활성화됩니다. 그러면 생체 인증으로 앱 잠금을 해제할 수 없게 됩니다. 계속하시겠습니까?"
        },
        documentsProvider: {
          title: "생체 인증 활성화됨",
          message:
            "문서 제공자를 활성화하면 생체 인증이 비활성화됩니다. 그러면 생체 인증으로 앱 잠금을 해제할 수 없게 됩니다. 계속하시겠습니까?"
        }
      }
    },
    appearance: {
      title: "화면 설정",
      items: {
        startOn: "시작 화면",
        startOn_home: "홈",
        startOn_drive: "드라이브",
        startOn_photos: "사진",
        startOn_chats: "채팅",
        startOn_notes: "노트"
      }
    },
    personal: {
      title: "개인 정보",
      items: {
        firstName: "이름",
        lastName: "성",
        city: "도시",
        country: "국가",
        companyName: "회사명",
        vatId: "VAT ID",
        street: "도로명",
        postalCode: "우편번호",
        streetNumber: "건물 번호"
      },
      prompts: {
        edit: {
          title: "편집"
        }
      }
    }
  },
  photos: {
    title: "사진",
    list: {
      empty: "사진 없음",
      emptySearch: "이 검색과 일치하는 사진이 없습니다.",
      error: "사진을 불러오는 중 오류가 발생했습니다. 나중에 다시 시도해 주세요."
    },
    state: {
      paused: "일시 중지됨",
      synced: "동기화됨",
      syncing: "동기화 중",
      syncingProgress: "{{total}}개 중 {{done}}개 동기화됨"
    },
    menu: {
      settings: "설정"
    },
    header: {
      selected: "{{count}}개 선택됨"
    },
    settings: {
      albums: {
        title: "앨범",
        item: {
          missing: "없거나 이름이 변경됨",
          subTitle: "{{count}} 항목"
        },
        list: {
          empty: "앨범 없음",
          emptySearch: "이 검색과 일치하는 앨범이 없습니다.",
          error: "앨범을 불러오는 중 오류가 발생했습니다. 나중에 다시 시도해 주세요."
        }
      },
      index: {
        title: "설정",
        items: {
          enabled: "활성화됨",
          albums: "앨범",
          albumsInfo: "카메라 업로드에 포함할 앨범을 선택하세요.",
          cloudDirectory: "클라우드 디렉터리",
          cloudDirectoryNotSet: "설정 안 됨",
          videos: "동영상",
          videosInfo: "카메라 업로드에 동영상을 포함합니다.",
          cellular: "모바일 데이터",
          cellularInfo: "모바일 데이터를 통한 카메라 업로드를 허용합니다. 데이터 사용량이 늘어날 수 있습니다.",
          background: "백그라운드",
          backgroundInfo:
            "백그라운드에서 카메라 업로드를 허용합니다. 배터리 사용량이 늘어날 수 있습니다. 백그라운드 업로드에는 이미지만 포함됩니다. 앱을 강제 종료하지 않은 경우에만 작동합니다.",
          lowBattery: "배터리 부족",
          lowBatteryInfo: "배터리가 부족하면 카메라 업로드를 비활성화합니다.",
          compress: "압축",
          compressInfo:
            "사진을 압축하여 저장 공간을 절약합니다. 사진 화질이 떨어질 수 있습니다. JPG 압축 품질은 80%입니다.",
          permissionsError: "권한 오류",
          permissionsErrorInfo: "시스템 설정에서 앱이 사진과 동영상에 접근할 수 있도록 허용하세요.",
          onlyDeltasAfterActivation: "활성화 이후만",
          onlyDeltasAfterActivationInfo:
            "활성화하면 카메라 업로드를 활성화한 이후에 촬영한 사진과 동영상만 업로드됩니다."
        },
        errors: {
          noPermissions: "사진에 접근하려면 미디어 접근 권한을 허용해야 합니다.",
          noAlbumsSelected: "사진을 업로드할 앨범을 하나 이상 선택하십시오.",
          invalidCloudDirectory: "선택한 클라우드 디렉터리가 올바르지 않습니다. 올바른 디렉터리를 선택하십시오."
        }
      }
    }
  },
  tabBar: {
    home: "홈",
    drive: "드라이브",
    photos: "사진",
    notes: "노트",
    chats: "채팅",
    settings: "설정"
  },
  auth: {
    registrationSuccessful: "가입이 완료되었습니다! 이메일을 확인하여 계정을 인증하세요.",
    prompts: {
      "2fa": {
        title: "이중 인증",
        placeholder: "코드"
      },
      resendConfirmation: {
        title: "확인 이메일 다시 보내기",
        placeholder: "이메일 주소",
        success: "{{email}} 주소가 등록되어 있으면 해당 주소로 확인 이메일이 전송됩니다."
      },
      forgotPassword: {
        title: "암호를 잊으셨습니까",
        placeholder: "이메일 주소",
        success: "등록된 이메일 주소이면 비밀번호 재설정 안내가 담긴 이메일을 받게 됩니다."
      }
    },
    index: {
      signUp: "무료로 가입하기",
      login: "로그인",
      hero: {
        first: "종단 간 암호화",
        second: "클라우드 플랫폼"
      }
    },
    login: {
      title: "로그인",
      welcome: "다시 오신 것을 환영합니다!",
      loginUsingCreds: "계정 정보로 로그인",
      forgotPassword: "암호를 잊으셨습니까?",
      login: "로그인",
      signUp: "무료로 가입하기",
      next: "다음",
      submit: "로그인",
      header: {
        cancel: "취소"
      },
      errors: {
        emptyFields: "모든 항목을 입력하세요."
      },
      form: {
        email: {
          label: "이메일 주소",
          placeholder: "이메일 주소를 입력하세요"
        },
        password: {
          label: "비밀번호",
          placeholder: "비밀번호를 입력하세요"
        }
      }
    },
    register: {
      title: "회원가입",
      createAccount: "계정 만들기",
      resendConfirmationEmail: "확인 이메일 다시 보내기",
      next: "다음",
      header: {
        cancel: "취소",
        title: "회원가입"
      },
      hero: {
        create: "무료 계정 만들기",
        description: "로그인 정보를 설정하고 Orvex 계정을 시작하세요."
      },
      form: {
        email: {
          label: "이메일 주소",
          placeholder: "이메일 주소를 입력하세요"
        },
        confirmEmail: {
          label: "이메일 주소 확인",
          placeholder: "이메일 주소를 다시 입력하세요"
        },
        password: {
          label: "비밀번호",
          placeholder: "비밀번호를 입력하세요"
        },
        confirmPassword: {
          label: "비밀번호 확인",
          placeholder: "비밀번호를 다시 입력하세요"
        }
      },
      passwordStrength: {
        length: "길이",
        uppercase: "대문자",
        lowercase: "소문자",
        numbers: "숫자",
        specialCharacters: "특수 문자",
        weak: "약함",
        medium: "보통",
        strong: "강함",
        best: "매우 강함"
      },
      errors: {
        emptyFields: "모든 항목을 입력하세요.",
        passwordsDoNotMatch: "비밀번호가 일치하지 않습니다.",
        emailAddressesDoNotMatch: "이메일 주소가 일치하지 않습니다.",
        weakPassword:
          "비밀번호가 너무 약합니다. 더 강력한 비밀번호를 선택하세요. 10자 이상이어야 하며 대문자, 소문자, 숫자, 특수 문자를 섞어 사용해야 합니다."
      }
    }
  },
  editPublicLink: {
    title: "공개 링크 편집",
    cancel: "취소",
    shareDialogTile: "Orvex 공개 링크",
    unsavedChanges: "저장되지 않은 변경 사항",
    prompts: {
      keepPassword: "서버는 링크의 비밀번호를 읽을 수 없습니다. 비밀번호를 유지하려면 다시 입력하세요.",
      editPassword: {
        title: "비밀번호 편집",
        placeholder: "암호를 없애려면 비워 두십시오"
      }
    },
    items: {
      enabled: "활성화됨",
      password: "비밀번호",
      edit: "편집",
      expiration: "만료 기한",
      expirationNever: "없음",
      expiration1h: "1시간",
      expiration6h: "6시간",
      expiration12h: "12시간",
      expiration1d: "1일",
      expiration3d: "3일",
      expiration7d: "7일",
      expiration14d: "14일",
      expiration30d: "30일",
      downloadButton: "다운로드 버튼",
      shareLink: "링크 공유"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "연락처들 선택",
      cancel: "취소",
      done: "완료",
      selectContact: "연락처 선택"
    },
    toolbar: {
      selected: "{{countOrName}} 선택됨"
    },
    list: {
      footer: "연락처 {{count}}개",
      empty: "연락처 없음",
      emptySearch: "이 검색과 일치하는 연락처가 없습니다.",
      error: "연락처를 불러오는 중 오류가 발생했습니다. 나중에 다시 시도해 주세요."
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "항목 선택",
      cancel: "취소",
      done: "완료",
      selectItem: "항목 선택",
      selectFile: "파일 선택",
      selectDirectory: "디렉터리 선택",
      selectFiles: "파일들 선택",
      selectDirectories: "디렉터리 선택",
      drive: "드라이브",
      selectRoot: "클라우드 드라이브 선택",
      selectParent: "{{parent}} 선택"
    },
    toolbar: {
      selected: "{{countOrName}} 선택됨"
    },
    list: {
      footer: "{{count}} 항목",
      empty: "업로드된 항목 없음",
      emptySearch: "이 검색과 일치하는 항목이 없습니다.",
      error: "파일을 불러오는 중 오류가 발생했습니다. 나중에 다시 시도해 주세요."
    },
    prompts: {
      createDirectory: {
        title: "디렉터리 만들기",
        placeholder: "디렉터리 이름",
        success: "{{name}} 생성됨"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "{{countOrName}} 선택됨",
    header: {
      selectPlaylists: "재생목록 선택",
      cancel: "취소",
      done: "완료",
      selectPlaylist: "재생목록 선택"
    },
    toolbar: {
      selected: "{{countOrName}} 선택됨"
    },
    list: {
      footer: "재생목록 {{count}}개",
      empty: "재생목록 없음",
      emptySearch: "이 검색과 일치하는 재생목록이 없습니다.",
      error: "재생목록을 불러오는 중 오류가 발생했습니다. 나중에 다시 시도해 주세요."
    },
    item: {
      subTitle: "트랙 {{count}}개, {{date}} 업데이트됨"
    },
    prompts: {
      createPlaylist: {
        title: "재생목록 만들기",
        placeholder: "재생목록 이름"
      }
    }
  },
  shareIntent: {
    header: {
      title: "Orvex에 저장",
      cancel: "취소",
      upload: "업로드"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "트랙 {{count}}개, {{date}} 업데이트됨",
      menu: {
        play: "재생",
        delete: "삭제",
        addToQueue: "대기열에 추가",
        cancel: "취소"
      }
    },
    list: {
      footer: "재생목록 {{count}}개",
      empty: "재생목록 없음",
      emptySearch: "이 검색과 일치하는 재생목록이 없습니다.",
      error: "재생목록을 불러오는 중 오류가 발생했습니다. 나중에 다시 시도해 주세요."
    },
    playlist: {
      item: {
        menu: {
          play: "재생",
          addToPlaylist: "재생목록에 추가",
          addToQueue: "대기열에 추가",
          removeFromPlaylist: "재생목록에서 제거",
          cancel: "취소"
        }
      },
      list: {
        footer: "트랙 {{count}}개",
        empty: "트랙 없음",
        emptySearch: "이 검색과 일치하는 트랙이 없습니다.",
        error: "트랙을 불러오는 중 오류가 발생했습니다. 나중에 다시 시도해 주세요."
      }
    },
    bottom: {
      clearQueue: "대기열 비우기",
      position: "재생 위치",
      shuffle: "임의 재생",
      previous: "이전 트랙",
      next: "다음 트랙",
      repeatOff: "반복: 끔",
      repeatTrack: "반복: 트랙",
      repeatQueue: "반복: 대기열",
      unknownTitle: "알 수 없는 제목",
      unknownArtist: "알 수 없는 아티스트",
      noTrackQueued: "대기열에 트랙 없음"
    },
    prompts: {
      createPlaylist: {
        title: "재생목록 만들기",
        placeholder: "재생목록 이름"
      },
      deletePlaylist: {
        title: "재생목록 삭제",
        message: "이 재생목록을 삭제하시겠습니까? 이 작업은 되돌릴 수 없습니다!"
      }
    },
    header: {
      title: "재생목록"
    }
  },
  transfers: {
    info: "{{ongoingTransfers}} 항목을 {{speed}} 속도로 전송 중, {{remaining}} 남음",
    infoNoTime: "{{speed}} 속도로 {{ongoingTransfers}} 항목 전송 중",
    noOngoingTransfers: "진행 중인 전송 없음",
    notUploaded: "파일 {{total}}개 중 {{missing}}개를 업로드하지 못했습니다. {{reason}}",
    interrupted: "업로드 중에 앱이 종료되었습니다.",
    header: {
      title: "전송",
      back: "뒤로"
    },
    list: {
      empty: "전송 없음",
      emptySearch: "이 검색과 일치하는 전송이 없습니다.",
      error: "전송을 불러오는 중 오류가 발생했습니다. 나중에 다시 시도해 주세요."
    },
    transfer: {
      resume: "재개",
      pause: "일시 중지",
      cancel: "취소",
      cancelAll: "모두 취소",
      stop: "중지",
      stopAll: "모두 중지"
    }
  },
  textEditor: {
    unsavedChanges: "저장되지 않은 변경 사항",
    savedBeside: "그동안 이 파일이 변경되었거나 삭제되었습니다. 입력한 텍스트는 다음 이름으로 저장되었습니다: {{name}}",
    readOnly: "읽기 전용",
    savedSuccess: "저장되었습니다.",
    saved: "저장됨",
    header: {
      back: "뒤로"
    }
  },
  contacts: {
    menu: {
      remove: "제거",
      block: "차단",
      unblock: "차단 해제",
      cancel: "취소",
      accept: "수락",
      decline: "거절"
    }
  },
  biometric: {
    appLockedFor: "{{seconds}} 초 동안 앱 잠김",
    authenticateUsingPin: "PIN으로 인증",
    authenticateUsingBiometrics: "생체 인증 사용",
    prompts: {
      pin: {
        title: "PIN 입력",
        placeholder: "PIN"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "잘못된 시도가 너무 많습니다. 나중에 다시 시도하십시오.",
      incorrectPin: "PIN이 올바르지 않습니다. 다시 시도해 주세요."
    }
  },
  offlineListHeader: {
    title: "오프라인 모드"
  },
  formatBytes: {
    b: "바이트",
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
 * The satisfies check on the closing brace of the object makes compilation fail when a key that
 * Catalogue requires is absent or a value has the wrong type, yet ko keeps its own inferred type
 * instead of being widened to Catalogue. It has no effect at run time. Being the default export,
 * the object can be imported under any local name, and importers of the same module instance share
 * one object. It is neither frozen nor marked as const, so a write through one import would show
 * up in the others; treat it as read-only.
 */
export default ko
