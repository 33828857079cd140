/*
 * Supplies the Vietnamese texts of the user interface as one nested object of plain strings,
 * grouped by screen or feature and then by role, such as title, message, placeholder or error.
 * Nothing here runs beyond building that object: there are no functions and no state that changes.
 * The Catalogue type comes from the English locale and sets the shape, and the satisfies clause at
 * the end of the object holds these keys to it at compile time. Because the import is type-only,
 * it is erased from the output and loading this module does not pull in the English texts.
 */
import type { Catalogue } from "./en"

/**
 * Translate the values only; keys and double-brace slot names such as {{count}} are identifiers
 * and stay as they are. With count 3, "{{count}} mục" reads "3 mục". Word order may move a slot,
 * but renaming it breaks the match with the value passed under that name. Satisfies checks the
 * keys without widening vi to Catalogue, so a required key left out is a compile error, not a gap
 * at run time. Keys like "2fa" need quotes because an identifier cannot start with a digit. Limits
 * in the texts, such as 4 to 128 PIN digits or 3 MiB, are fixed wording and follow no constant.
 */
const vi = {
  copiedToClipboard: "Đã sao chép vào khay nhớ tạm",
  loading: "Đang tải",
  localAuthentication: {
    cancelLabel: "Hủy bỏ",
    promptMessage: "Xác thực để tiếp tục"
  },
  errors: {
    title: "Lỗi",
    cannotOpenURL: "Không thể mở URL.",
    passwordProtected: "Tài liệu này được bảo vệ bằng mật khẩu.",
    screenFailed: "Không thể hiển thị màn hình này.",
    tryAgain: "Thử lại",
    youAreOffline: "Bạn đang ngoại tuyến. Vui lòng kiểm tra kết nối internet của bạn.",
    notEnoughDiskSpace: "Thiết bị không còn đủ dung lượng trống.",
    filesNotDownloaded: "Không thể tải xuống {{missing}} trong số {{total}} tệp:",
    sharingNotAvailable: "Không thể chia sẻ trên thiết bị này.",
    nameTaken: "Đã có mục mang tên này.",
    invalidName: "Không thể dùng tên này.",
    tooLarge: "Nội dung quá lớn.",
    wrongCredentials: "Địa chỉ email hoặc mật khẩu không đúng.",
    wrongPassword: "Mật khẩu không đúng.",
    wrongCode: "Mã không đúng.",
    emailNotConfirmed: "Vui lòng xác nhận địa chỉ email của bạn trước.",
    emailTaken: "Địa chỉ email này đã được đăng ký.",
    userNotFound: "Không có người dùng nào có địa chỉ email này.",
    openInAnotherTab: "Orvex đang mở trong một thẻ khác. Hãy đóng thẻ đó để tiếp tục tại đây.",
    cannotStart: "Không thể khởi động Orvex trong trình duyệt này.",
    fileChanged: "Tệp này đã bị thay đổi hoặc xóa. Hãy mở lại từ thư mục chứa tệp.",
    itemNoLongerExists: "Mục này không còn tồn tại.",
    publicLinkNoLongerExists: "Liên kết công khai này không còn tồn tại.",
    playlistNoLongerExists: "Danh sách phát này không còn tồn tại.",
    trackCannotBePlayed: "Không thể phát bản nhạc này."
  },
  alertPrompt: {
    defaults: {
      title: "Tiêu đề",
      okText: "OK",
      cancelText: "Hủy bỏ"
    },
    leaveWithoutSaving: "Bạn có muốn rời đi mà không lưu các thay đổi không?",
    exportMasterKeys: {
      title: "Xuất khóa chính",
      message: "Bạn chưa xuất khóa chính của mình. Bạn nên xuất ngay bây giờ và cất giữ ở nơi an toàn.",
      okText: "Xuất",
      cancelText: "Để sau"
    },
    storageUsageOverLimit: {
      title: "Vượt quá giới hạn lưu trữ",
      message:
        "Bạn đã vượt quá giới hạn lưu trữ. Vui lòng giải phóng dung lượng hoặc nâng cấp gói của bạn để tránh dữ liệu bị xóa ngoài ý muốn.",
      okText: "Nâng cấp",
      cancelText: "Để sau"
    },
    exportMasterKeys2: {
      title: "Xuất khóa chính",
      message:
        "Bạn nên xuất khóa chính của mình và cất giữ ở nơi an toàn. Nếu quên mật khẩu mà không có khóa chính, bạn sẽ không thể truy cập dữ liệu của mình.",
      okText: "Xuất",
      cancelText: "Huỷ bỏ"
    }
  },
  inputPrompt: {
    defaults: {
      title: "Tiêu đề",
      okText: "OK",
      cancelText: "Hủy bỏ"
    }
  },
  drive: {
    itemSharedWith: "{{name}} đã được chia sẻ với {{email}}",
    itemShared: "{{name}} đã được chia sẻ",
    header: {
      title: {
        drive: "Ổ đĩa",
        selected: "Đã chọn {{count}}",
        recents: "Gần đây",
        favorites: "Mục yêu thích",
        sharedIn: "Chia sẻ với bạn",
        sharedOut: "Bạn đã chia sẻ",
        offline: "Có sẵn ngoại tuyến",
        links: "Liên kết công khai",
        trash: "Thùng rác"
      },
      rightView: {
        selectAll: "Chọn tất cả",
        deselectAll: "Bỏ chọn tất cả",
        actionSheet: {
          cancel: "Hủy bỏ",
          noMediaPermissions: "Bạn cần cấp quyền truy cập phương tiện để tải ảnh và video.",
          itemsUploaded: "{{count}} mục đã tải lên",
          directoryNamePlaceholder: "Tên thư mục",
          textFileNamePlaceholder: "Tên tệp văn bản",
          upload: {
            files: "Tải tệp lên",
            directory: "Tải lên thư mục",
            media: "Tải phương tiện lên",
            uploaded: "{{name}} đã tải lên",
            emptyDirectory: "Thư mục đã chọn trống."
          },
          create: {
            textFile: "Tạo tệp văn bản",
            directory: "Tạo thư mục",
            photo: "Chụp ảnh",
            alreadyExists: "{{name}} đã tồn tại",
            created: "{{name}} đã được tạo"
          }
        },
        dropdown: {
          transfers: "Truyền tải",
          listMode: "Xem dưới dạng danh sách",
          gridMode: "Xem dưới dạng Lưới",
          bulkActions: "Thao tác hàng loạt",
          sortBy: {
            sortBy: "Sắp xếp theo",
            ascending: "Tăng dần",
            descending: "Giảm dần",
            name: {
              title: "Tên",
              ascendingTitle: "A đến Z",
              descendingTitle: "Z đến A"
            },
            uploadDate: {
              title: "Ngày tải lên",
              ascendingTitle: "Sớm nhất trước",
              descendingTitle: "Mới nhất trước"
            },
            lastModified: {
              title: "Sửa đổi lần cuối",
              ascendingTitle: "Sớm nhất trước",
              descendingTitle: "Mới nhất trước"
            },
            type: {
              title: "Loại",
              ascendingTitle: "Tăng dần",
              descendingTitle: "Giảm dần"
            },
            size: {
              title: "Kích thước",
              ascendingTitle: "Nhỏ nhất trước",
              descendingTitle: "Lớn nhất trước"
            }
          }
        }
      }
    },
    list: {
      footer: "{{count}} mục",
      empty: "Không tìm thấy mục nào",
      emptySearch: "Không tìm thấy mục nào cho tìm kiếm này",
      error: "Có lỗi khi tải ổ đĩa của bạn, vui lòng thử lại sau",
      item: {
        menu: {
          select: "Chọn",
          deselect: "Bỏ chọn",
          download: "Tải xuống",
          publicLink: "Liên kết công khai",
          share: "Chia sẻ",
          export: "Xuất",
          favorite: "Yêu thích",
          unfavorite: "Bỏ yêu thích",
          favorited: "Đã yêu thích",
          selectAll: "Chọn tất cả",
          deselectAll: "Bỏ chọn tất cả",
          info: "Thông tin",
          rename: "Đổi tên",
          move: "Di chuyển",
          copyId: "Sao chép ID",
          delete: "Xóa",
          trash: "Thùng rác",
          restore: "Khôi phục",
          preview: "Xem trước",
          deletePermanently: "Xóa vĩnh viễn",
          open: "Mở",
          color: "Màu sắc",
          copyPath: "Sao chép đường dẫn",
          makeAvailableOffline: "Lưu để dùng ngoại tuyến",
          removeOffline: "Xóa tệp ngoại tuyến",
          downloadFolder: "Tải thư mục xuống",
          saveToGallery: "Lưu vào thư viện ảnh",
          copy: "Sao chép",
          id: "ID",
          path: "Đường dẫn",
          location: "Vị trí",
          versionHistory: "Lịch sử phiên bản",
          properties: "Thuộc tính",
          clipboard: "Bảng nhớ tạm thời",
          withUser: "Với người dùng",
          removeSharedIn: "Xóa bỏ",
          removeSharedOut: "Dừng chia sẻ",
          disablePublicLink: "Vô hiệu hóa liên kết",
          availableOffline: "Có sẵn ngoại tuyến",
          share_one: "Chia sẻ mục",
          share_other: "Chia sẻ {{count}} mục",
          favorite_one: "Mục yêu thích",
          favorite_other: "Yêu thích {{count}} mục",
          move_one: "Di chuyển mục",
          move_other: "Di chuyển {{count}} mục",
          trash_one: "Xóa mục",
          trash_other: "Xóa {{count}} mục"
        }
      }
    },
    search: {
      list: {
        footer: "{{count}} mục",
        empty: "Không tìm thấy mục nào",
        emptySearch: "Không tìm thấy mục nào cho tìm kiếm này",
        error: "Có lỗi khi tải kết quả tìm kiếm, vui lòng thử lại sau"
      }
    },
    prompts: {
      renameItem: {
        title: "Đổi tên",
        placeholder: "Tên mới"
      },
      trashItem: {
        title: "Chuyển vào thùng rác",
        message: "Bạn có chắc muốn chuyển mục này vào thùng rác không? Bạn có thể khôi phục lại sau."
      },
      removeSharedInItem: {
        title: "Xóa bỏ",
        message:
          "Bạn có chắc chắn muốn xóa mục này khỏi các mục được chia sẻ với bạn không? Bạn sẽ không thể xem hoặc truy cập mục này nữa."
      },
      removeSharedOutItem: {
        title: "Dừng chia sẻ",
        message: "Bạn có chắc chắn muốn ngừng chia sẻ mục này không? Người dùng sẽ không thể truy cập mục này nữa."
      },
      deletePermanently: {
        title: "Xóa vĩnh viễn",
        message: "Bạn có chắc chắn muốn xóa vĩnh viễn mục này không? Hành động này không thể hoàn tác!"
      },
      trashItems: {
        title: "Chuyển vào thùng rác",
        message: "Bạn có chắc muốn chuyển {{count}} mục vào thùng rác không? Bạn có thể khôi phục lại sau."
      },
      deleteItemsPermanently: {
        title: "Xóa vĩnh viễn",
        message: "Bạn có chắc chắn muốn xóa vĩnh viễn {{count}} mục không? Hành động này không thể hoàn tác!"
      },
      removeSharedInItems: {
        title: "Xóa bỏ",
        message:
          "Bạn có chắc chắn muốn xóa {{count}} mục khỏi các mục được chia sẻ với bạn không? Bạn sẽ không thể xem hoặc truy cập các mục này nữa."
      },
      removeSharedOutItems: {
        title: "Dừng chia sẻ",
        message:
          "Bạn có chắc chắn muốn ngừng chia sẻ {{count}} mục không? Người dùng sẽ không thể truy cập các mục này nữa."
      },
      disablePublicLink: {
        title: "Tắt liên kết công khai",
        message:
          "Bạn có chắc chắn muốn tắt liên kết công khai này không? Địa chỉ của liên kết sẽ không bao giờ hoạt động lại."
      },
      disablePublicLinks: {
        title: "Tắt liên kết công khai",
        message:
          "Bạn có chắc chắn muốn tắt liên kết công khai của {{count}} mục không? Các liên kết này sẽ không truy cập được nữa."
      },
      removeOfflineFiles: {
        title: "Xóa các tệp ngoại tuyến",
        message:
          "Bạn có chắc chắn muốn xóa {{count}} tệp ngoại tuyến khỏi thiết bị này không? Các tệp này sẽ không còn có sẵn ngoại tuyến."
      }
    }
  },
  gallery: {
    noPreviewAvailable: "Không có bản xem trước"
  },
  nwui: {
    search: {
      placeholder: "Tìm kiếm...",
      cancel: "Hủy bỏ"
    }
  },
  sheets: {
    itemInfo: {
      name: "Tên",
      size: "Kích thước",
      type: "Loại",
      location: "Vị trí",
      modified: "Đã sửa đổi",
      uploaded: "Đã tải lên",
      directories: "Các thư mục",
      files: "Tệp tin",
      notAvailable: "N/A",
      creation: "Đã tạo",
      directory: "Thư mục"
    },
    colorPicker: {
      select: "Chọn",
      cancel: "Hủy bỏ"
    }
  },
  fileVersionHistory: {
    header: {
      title: "Lịch sử phiên bản"
    },
    list: {
      empty: "Chưa có phiên bản nào",
      emptySearch: "Không tìm thấy phiên bản nào cho tìm kiếm này",
      error: "Có lỗi khi tải các phiên bản của tệp, vui lòng thử lại sau",
      item: {
        current: "Hiện tại",
        delete: "Xóa",
        restore: "Khôi phục"
      }
    },
    alerts: {
      delete: {
        title: "Xóa phiên bản",
        message: "Bạn có chắc chắn muốn xóa phiên bản này không? Hành động này không thể hoàn tác!",
        confirm: "Xóa",
        cancel: "Hủy bỏ"
      },
      restore: {
        title: "Khôi phục phiên bản",
        message: "Bạn có chắc chắn muốn khôi phục phiên bản này không? Tệp hiện tại sẽ bị ghi đè.",
        confirm: "Khôi phục",
        cancel: "Hủy bỏ"
      }
    }
  },
  home: {
    title: "Trang chủ",
    container: {
      recents: {
        title: "Gần đây"
      },
      favorites: {
        title: "Mục yêu thích"
      },
      sharedIn: {
        title: "Được chia sẻ với bạn"
      },
      sharedOut: {
        title: "Đã chia sẻ với người khác"
      },
      offline: {
        title: "Có sẵn ngoại tuyến"
      },
      links: {
        title: "Liên kết công khai"
      },
      trash: {
        title: "Thùng rác"
      }
    },
    listEmpty: {
      recents: "Chưa có gì gần đây",
      favorites: "Chưa có mục yêu thích nào",
      sharedIn: "Chưa có mục được chia sẻ nào",
      sharedOut: "Chưa có mục được chia sẻ nào",
      offline: "Chưa có mục ngoại tuyến",
      links: "Chưa có liên kết công khai nào",
      trash: "Chưa có mục nào bị xóa"
    }
  },
  chats: {
    chat: "Trò chuyện",
    chats: "Những cuộc trò chuyện",
    typing: "{{users}} đang gõ...",
    messages: {
      goToNewest: "Đến tin nhắn mới nhất",
      notSent: "Chưa gửi",
      new: "Mới",
      everyone: "Mọi người",
      unknown: "Không xác định",
      edited: "(đã chỉnh sửa)",
      encryptedTitle: "Trò chuyện được mã hóa đầu cuối",
      encryptedText:
        "Theo mặc định, Orvex bảo vệ mọi cuộc trò chuyện bằng mã hóa đầu cuối không tiết lộ thông tin (zero-knowledge).",
      undecryptable: "Không thể giải mã thông điệp.",
      menu: {
        copyText: "Sao chép văn bản",
        copyId: "Sao chép ID",
        reply: "Trả lời",
        edit: "Chỉnh sửa",
        delete: "Xóa",
        disableEmbeds: "Tắt nhúng",
        cancel: "Hủy bỏ"
      },
      time: {
        now: "Vừa xong",
        todayAt: "Hôm nay lúc {{date}}",
        yesterdayAt: "Hôm qua lúc {{date}}",
        secondAgo: "{{seconds}} giây trước",
        secondsAgo: "{{seconds}} giây trước",
        minuteAgo: "{{minutes}} phút trước",
        minutesAgo: "{{minutes}} phút trước",
        hourAgo: "{{hours}} giờ trước",
        hoursAgo: "{{hours}} giờ trước"
      }
    },
    menu: {
      leave: "Rời khỏi",
      delete: "Xóa",
      rename: "Đổi tên",
      mute: "Tắt âm",
      unmute: "Bỏ tắt tiếng",
      archive: "Lưu trữ",
      unarchive: "Bỏ lưu trữ",
      pin: "Ghim",
      unpin: "Gỡ ghim",
      favorite: "Yêu thích",
      unfavorite: "Bỏ yêu thích",
      markAsRead: "Đánh dấu là đã đọc",
      participants: "Người tham gia",
      muted: "Đã tắt âm"
    },
    prompts: {
      deleteMessage: {
        title: "Xóa tin nhắn",
        message: "Bạn có chắc chắn muốn xóa tin nhắn này không? Hành động này không thể hoàn tác!"
      },
      disableEmbeds: {
        title: "Tắt nhúng",
        message:
          "Bạn có chắc chắn muốn tắt nhúng cho tin nhắn này không? Bản xem trước liên kết và mọi nội dung được nhúng sẽ bị xóa khỏi tin nhắn."
      },
      leaveChat: {
        title: "Rời khỏi cuộc trò chuyện",
        message:
          "Bạn có chắc chắn muốn rời khỏi cuộc trò chuyện này không? Bạn sẽ không thể xem hoặc gửi tin nhắn trong cuộc trò chuyện này nữa."
      },
      deleteChat: {
        title: "Xóa trò chuyện",
        message:
          "Bạn có chắc chắn muốn xóa cuộc trò chuyện này không? Cuộc trò chuyện sẽ bị xóa khỏi danh sách của bạn và bạn sẽ không thể xem hoặc gửi tin nhắn trong đó nữa."
      },
      leaveChats: {
        title: "Rời khỏi các cuộc trò chuyện",
        message:
          "Bạn có chắc chắn muốn rời khỏi {{count}} cuộc trò chuyện không? Bạn sẽ không thể xem hoặc gửi tin nhắn trong các cuộc trò chuyện này nữa."
      },
      deleteChats: {
        title: "Xóa các trò chuyện",
        message:
          "Bạn có chắc chắn muốn xóa {{count}} cuộc trò chuyện không? Các cuộc trò chuyện này sẽ bị xóa khỏi danh sách của bạn và bạn sẽ không thể xem hoặc gửi tin nhắn trong đó nữa."
      },
      noLongerMember: "Bạn không còn là thành viên của cuộc trò chuyện này. Văn bản này chưa được gửi:",
      renameChat: {
        title: "Đổi tên cuộc trò chuyện",
        placeholder: "Tên mới"
      }
    },
    participants: {
      participants: "Người tham gia",
      participant: "Người tham gia",
      menu: {
        remove: "Xóa bỏ"
      },
      prompts: {
        remove: {
          title: "Xóa người tham gia",
          message:
            "Bạn có chắc chắn muốn xóa người tham gia này không? Họ sẽ không thể xem hoặc gửi tin nhắn trong cuộc trò chuyện này nữa.",
          success: "{{name}} đã bị xóa"
        }
      }
    },
    list: {
      empty: "Không tìm thấy cuộc trò chuyện nào",
      emptySearch: "Không tìm thấy cuộc trò chuyện nào cho tìm kiếm này",
      error: "Có lỗi khi tải các cuộc trò chuyện của bạn, vui lòng thử lại sau"
    },
    input: {
      placeholder: "Nhập tin nhắn",
      send: "Gửi",
      suggestions: {
        emojis: {
          matching: "Biểu tượng cảm xúc khớp với {{query}}"
        },
        mention: {
          matching: "Người dùng khớp với {{query}}"
        },
        replyTo: {
          replyingTo: "Đang trả lời {{name}}"
        }
      },
      attachment: {
        continues: "Việc này mất nhiều thời gian hơn. Các tệp sẽ được thêm vào tin nhắn khi sẵn sàng.",
        options: {
          addMedia: "Thêm phương tiện",
          addPhotos: "Thêm ảnh",
          addFiles: "Thêm tệp",
          addDriveItems: "Thêm mục vào ổ đĩa",
          cancel: "Hủy bỏ"
        }
      }
    },
    header: {
      newMessages: "{{count}} tin nhắn mới",
      search: "Tìm kiếm cuộc trò chuyện...",
      title: "Những cuộc trò chuyện"
    },
    item: {
      draft: "Bản nháp",
      you: "Bạn",
      noMessages: "Chưa có tin nhắn nào"
    }
  },
  notes: {
    title: "Ghi chú",
    list: {
      footer: "{{count}} mục",
      unsaved: "Chưa được lưu",
      keptAsNew: "{{name}} không còn khả dụng. Văn bản của bạn đã được lưu thành ghi chú mới.",
      empty: "Chưa có ghi chú nào",
      emptySearch: "Không tìm thấy ghi chú nào cho tìm kiếm này",
      error: "Có lỗi khi tải ghi chú của bạn, vui lòng thử lại sau"
    },
    menu: {
      history: "Lịch sử",
      participants: "Người tham gia",
      type: "Loại",
      pin: "Ghim",
      unpin: "Gỡ ghim",
      favorite: "Yêu thích",
      unfavorite: "Bỏ yêu thích",
      tags: "Thẻ",
      duplicate: "Nhân bản",
      export: "Xuất",
      clipboard: "Bảng nhớ tạm thời",
      copyId: "Sao chép ID",
      archive: "Lưu trữ",
      trash: "Thùng rác",
      restore: "Khôi phục",
      delete: "Xóa",
      pinned: "Đã ghim",
      favorited: "Đã yêu thích",
      leave: "Rời khỏi",
      preview: "Xem trước",
      rename: "Đổi tên",
      select: "Chọn",
      deselect: "Bỏ chọn",
      types: {
        text: "Văn bản",
        checklist: "Danh sách kiểm tra",
        rich: "Văn bản có định dạng",
        md: "Markdown",
        code: "Mã"
      }
    },
    participants: {
      title: "Người tham gia",
      menu: {
        remove: "Xóa bỏ",
        permissionsWrite: "Quyền chỉnh sửa"
      },
      list: {
        footer: "{{count}} người tham gia",
        empty: "Chưa có người tham gia nào",
        emptySearch: "Không tìm thấy người tham gia nào cho tìm kiếm này",
        error: "Có lỗi khi tải danh sách người tham gia, vui lòng thử lại sau"
      }
    },
    tags: {
      names: {
        all: "Tất cả",
        favorited: "Đã yêu thích",
        archived: "Đã lưu trữ",
        pinned: "Đã ghim",
        shared: "Đã chia sẻ",
        trash: "Thùng rác"
      },
      menu: {
        rename: "Đổi tên",
        delete: "Xóa",
        favorited: "Đã yêu thích"
      }
    },
    history: {
      title: "Lịch sử",
      noPreview: "Không có bản xem trước",
      restore: "Khôi phục",
      list: {
        footer: "{{count}} mục",
        empty: "Không có lịch sử",
        emptySearch: "Không tìm thấy mục nào cho tìm kiếm này",
        error: "Có lỗi khi tải lịch sử, vui lòng thử lại sau"
      },
      prompts: {
        restore: {
          title: "Khôi phục ghi chú",
          message: "Bạn có chắc chắn muốn khôi phục phiên bản này của ghi chú không? Ghi chú hiện tại sẽ bị ghi đè."
        }
      }
    },
    prompts: {
      createNote: {
        title: "Tạo ghi chú",
        placeholder: "Tiêu đề ghi chú"
      },
      trashNote: {
        title: "Chuyển vào thùng rác",
        message: "Bạn có chắc muốn chuyển ghi chú này vào thùng rác không? Bạn có thể khôi phục lại sau."
      },
      trashNotes: {
        title: "Chuyển vào thùng rác",
        message: "Bạn có chắc muốn chuyển {{count}} ghi chú vào thùng rác không? Bạn có thể khôi phục lại sau."
      },
      renameNote: {
        title: "Đổi tên ghi chú",
        placeholder: "Tên mới"
      },
      deleteNote: {
        title: "Xóa ghi chú",
        message: "Bạn có chắc chắn muốn xóa vĩnh viễn ghi chú này không? Hành động này không thể hoàn tác!"
      },
      deleteNotes: {
        title: "Xóa các ghi chú",
        message: "Bạn có chắc chắn muốn xóa vĩnh viễn {{count}} ghi chú không? Hành động này không thể hoàn tác!"
      },
      leaveNote: {
        title: "Rời khỏi ghi chú",
        message:
          "Bạn có chắc chắn muốn rời khỏi ghi chú này không? Bạn sẽ không thể xem hoặc chỉnh sửa ghi chú này nữa."
      },
      leaveNotes: {
        title: "Rời khỏi các ghi chú",
        message:
          "Bạn có chắc chắn muốn rời khỏi {{count}} ghi chú không? Bạn sẽ không thể xem hoặc chỉnh sửa các ghi chú này nữa."
      },
      removeParticipant: {
        title: "Xóa người tham gia",
        message:
          "Bạn có chắc chắn muốn xóa người tham gia này không? Họ sẽ không thể xem hoặc chỉnh sửa ghi chú này nữa."
      },
      removeParticipants: {
        title: "Xóa những người tham gia",
        message:
          "Bạn có chắc chắn muốn xóa {{count}} người tham gia không? Họ sẽ không thể xem hoặc chỉnh sửa các ghi chú này nữa."
      },
      createTag: {
        title: "Tạo nhãn",
        placeholder: "Tên thẻ"
      },
      deleteTag: {
        title: "Xóa thẻ",
        message: "Bạn có chắc chắn muốn xóa thẻ này không? Hành động này không thể hoàn tác!"
      },
      deleteTags: {
        title: "Xóa các thẻ",
        message: "Bạn có chắc chắn muốn xóa {{count}} thẻ không? Hành động này không thể hoàn tác!"
      },
      renameTag: {
        title: "Đổi tên thẻ",
        placeholder: "Tên thẻ mới"
      }
    },
    header: {
      title: "Ghi chú",
      selected: "Đã chọn {{count}}",
      menu: {
        settings: "Cài đặt"
      },
      dropdown: {
        types: {
          markdown: "Markdown",
          checklist: "Danh sách kiểm tra",
          text: "Văn bản",
          rich: "Văn bản có định dạng",
          code: "Mã"
        },
        items: {
          selectAll: "Chọn tất cả",
          deselectAll: "Bỏ chọn tất cả"
        }
      }
    },
    content: {
      tools: {
        bold: "In đậm",
        italic: "In nghiêng",
        underline: "Gạch chân",
        strike: "Gạch ngang",
        heading: "Tiêu đề",
        bulletList: "Danh sách dấu đầu dòng",
        orderedList: "Danh sách đánh số",
        quote: "Trích dẫn",
        code: "Mã",
        link: "Liên kết",
        undo: "Hoàn tác",
        redo: "Làm lại"
      },
      placeholders: {
        text: "Viết văn bản của bạn tại đây...",
        code: "Viết mã của bạn tại đây..."
      }
    }
  },
  listEmpty: {
    error: "Đã xảy ra lỗi, vui lòng thử lại sau",
    empty: "Không tìm thấy gì",
    emptySearch: "Không tìm thấy kết quả nào cho tìm kiếm này"
  },
  settings: {
    advanced: {
      title: "Nâng cao",
      prompts: {
        clearCache: {
          title: "Xóa bộ nhớ đệm",
          message:
            "Xóa cache sẽ xóa các tệp tạm thời. Việc này có thể làm gián đoạn các lượt tải lên hoặc tải xuống đang diễn ra. Bạn có chắc chắn muốn tiếp tục không?"
        },
        clearThumbnails: {
          title: "Xóa hình thu nhỏ",
          message:
            "Nếu xóa hình thu nhỏ, ứng dụng sẽ phải tải lại mọi hình thu nhỏ đang hiển thị. Bạn có chắc chắn muốn tiếp tục không?"
        },
        clearTrackPlayer: {
          title: "Xóa bộ nhớ đệm nhạc",
          message:
            "Xóa bộ nhớ đệm của trình phát nhạc sẽ loại bỏ các bản nhạc và hình ảnh đã lưu tạm. Việc này có thể làm tăng thời gian tải. Bạn có chắc chắn muốn tiếp tục không?"
        },
        clearOfflineFiles: {
          title: "Xóa tệp offline",
          message:
            "Bản sao cục bộ của tất cả các tệp có sẵn ngoại tuyến sẽ bị xóa khỏi thiết bị này. Bạn có chắc chắn muốn tiếp tục không?"
        }
      },
      items: {
        clearCache: "Xóa bộ nhớ đệm",
        clearThumbnails: "Xóa hình thu nhỏ",
        clearTrackPlayer: "Xóa bộ nhớ đệm nhạc",
        clearOfflineFiles: "Xóa tệp offline",
        fileProviderCache: "Bộ nhớ đệm FileProvider",
        documentsProviderCache: "Bộ nhớ đệm DocumentsProvider",
        documentsProviderCacheInfo:
          "Bộ nhớ đệm Documents Provider giúp truy cập tệp nhanh hơn khi sử dụng Orvex trong các ứng dụng khác.",
        fileProviderCacheInfo:
          "Bộ nhớ đệm FileProvider giúp truy cập tệp nhanh hơn khi sử dụng Orvex trong các ứng dụng khác."
      }
    },
    contacts: {
      title: "Liên hệ",
      tabs: {
        all: "Tất cả",
        online: "Trực tuyến",
        offline: "Ngoại tuyến",
        blocked: "Bị chặn",
        requests: "Yêu cầu",
        pending: "Đang chờ xử lý"
      },
      listEmpty: {
        all: {
          error: "Có lỗi khi tải danh bạ của bạn, vui lòng thử lại sau",
          empty: "Không tìm thấy liên hệ nào",
          emptySearch: "Không tìm thấy liên hệ nào cho tìm kiếm này"
        },
        online: {
          error: "Có lỗi khi tải danh bạ của bạn, vui lòng thử lại sau",
          empty: "Không tìm thấy liên hệ trực tuyến nào",
          emptySearch: "Không tìm thấy liên hệ trực tuyến nào cho tìm kiếm này"
        },
        offline: {
          error: "Có lỗi khi tải danh bạ của bạn, vui lòng thử lại sau",
          empty: "Không tìm thấy liên hệ ngoại tuyến nào",
          emptySearch: "Không tìm thấy liên hệ ngoại tuyến nào cho tìm kiếm này"
        },
        blocked: {
          error: "Có lỗi khi tải danh bạ của bạn, vui lòng thử lại sau",
          empty: "Không tìm thấy liên hệ bị chặn nào",
          emptySearch: "Không tìm thấy liên hệ bị chặn nào cho tìm kiếm này"
        },
        requests: {
          error: "Có lỗi khi tải yêu cầu liên hệ của bạn, vui lòng thử lại sau",
          empty: "Không tìm thấy yêu cầu liên hệ nào",
          emptySearch: "Không tìm thấy yêu cầu liên hệ nào cho tìm kiếm này"
        },
        pending: {
          error: "Có lỗi khi tải yêu cầu liên hệ của bạn, vui lòng thử lại sau",
          empty: "Không tìm thấy yêu cầu liên hệ nào",
          emptySearch: "Không tìm thấy yêu cầu liên hệ nào cho tìm kiếm này"
        }
      },
      prompts: {
        removeContact: {
          title: "Xóa liên hệ",
          message: "Bạn có chắc chắn muốn xoá liên lạc này không?",
          success: "{{email}} đã bị xóa"
        },
        removeContacts: {
          title: "Xóa các liên hệ",
          message: "Bạn có chắc chắn muốn xoá {{count}} liên lạc không?",
          success: "{{count}} liên hệ đã bị xóa"
        },
        blockContact: {
          title: "Chặn liên hệ",
          message: "Bạn có chắc chắn muốn chặn liên lạc này không?",
          success: "{{email}} đã bị chặn"
        },
        blockContacts: {
          title: "Chặn các liên hệ",
          message: "Bạn có chắc chắn muốn chặn {{count}} liên lạc không?",
          success: "{{count}} liên hệ đã bị chặn"
        },
        unblockContact: {
          title: "Mở chặn liên hệ",
          message: "Bạn có chắc chắn muốn bỏ chặn liên lạc này không?",
          success: "{{email}} đã được bỏ chặn"
        },
        unblockContacts: {
          title: "Mở chặn các liên hệ",
          message: "Bạn có chắc chắn muốn bỏ chặn {{count}} liên lạc không?",
          success: "{{count}} liên hệ đã được bỏ chặn"
        },
        sendRequest: {
          title: "Gửi yêu cầu kết nối",
          placeholder: "Địa chỉ email Orvex",
          success: "Yêu cầu liên hệ đã được gửi đến {{email}}"
        }
      }
    },
    events: {
      title: "Sự kiện",
      event: "Sự kiện",
      events: "Sự kiện",
      listEmpty: {
        error: "Có lỗi khi tải các sự kiện của bạn, vui lòng thử lại sau",
        empty: "Không tìm thấy sự kiện nào",
        emptySearch: "Không tìm thấy sự kiện nào cho tìm kiếm này"
      },
      eventInfo: {
        "2faDisabled": "2FA đã bị vô hiệu hóa",
        "2faEnabled": "2FA đã được kích hoạt",
        deleteFilePermanently: "{{name}} đã bị xóa vĩnh viễn",
        deleteAll: "Tất cả thư mục và tệp đã bị xóa vĩnh viễn",
        codeRedeemed: 'Mã "{{code}}" đã được sử dụng',
        baseFolderCreated: "Thư mục gốc đã được tạo",
        deleteFolderPermanently: "{{name}} đã bị xóa vĩnh viễn",
        deleteUnfinished: "Các lượt tải lên chưa hoàn tất đã bị xóa",
        login: "Đã đăng nhập",
        deleteVersioned: "Tất cả phiên bản cũ của tệp đã bị xóa",
        emailChangeAttempt: "Đã thử thay đổi email",
        emailChanged: "Email đã được thay đổi",
        passwordChanged: "Mật khẩu đã được thay đổi",
        failedLogin: "Đăng nhập không thành công",
        fileLinkEdited: "Liên kết công khai của {{name}} đã được chỉnh sửa",
        fileMetadataChanged: "Siêu dữ liệu của {{name}} đã được thay đổi",
        fileMoved: "{{name}} đã di chuyển",
        fileRenamed: "{{oldName}} đã được đổi tên thành {{newName}}",
        fileShared: "{{name}} đã được chia sẻ với {{email}}",
        fileUploaded: "{{name}} đã tải lên",
        fileRestored: "{{name}} đã được khôi phục",
        fileRm: "{{name}} đã bị xóa",
        fileTrash: "{{name}} đã được chuyển vào thùng rác",
        fileVersioned: "{{name}} đã được lưu thành phiên bản mới",
        folderColorChanged: "Màu của thư mục {{name}} đã được thay đổi",
        folderLinkEdited: "Liên kết công khai của thư mục đã được chỉnh sửa",
        folderMetadataChanged: "Siêu dữ liệu của thư mục {{name}} đã được thay đổi",
        folderMoved: "Thư mục {{name}} đã chuyển",
        folderRenamed: "Thư mục {{oldName}} đã được đổi tên thành {{newName}}",
        folderShared: "Thư mục {{name}} đã được chia sẻ với {{email}}",
        folderRestored: "Thư mục {{name}} đã được khôi phục",
        folderTrash: "Thư mục {{name}} đã được chuyển vào thùng rác",
        itemFavorited: "{{name}} đã được thêm vào yêu thích",
        itemUnfavorited: "{{name}} đã bị loại khỏi yêu thích",
        removedSharedInItems: "Đã xóa các mục được chia sẻ bởi {{email}}",
        removedSharedOutItems: "Đã dừng chia sẻ các mục với {{email}}",
        requestAccountDeletion: "Yêu cầu xóa tài khoản",
        subFolderCreated: "Thư mục {{name}} đã được tạo",
        trashEmptied: "Thùng rác đã được dọn sạch",
        versionedFileRestored: "Phiên bản của {{name}} đã được khôi phục"
      }
    },
    biometric: {
      title: "Bảo mật",
      lockAppAfter: {
        never: "Không bao giờ",
        immediately: "Ngay lập tức",
        oneMinute: "1 phút",
        fiveMinutes: "5 phút",
        tenMinutes: "10 phút",
        fifteenMinutes: "15 phút",
        thirtyMinutes: "30 phút",
        oneHour: "1 giờ",
        minutes: "{{minutes}} phút"
      },
      items: {
        biometricAuth: "Xác thực sinh trắc học",
        lockAppAfter: "Khóa ứng dụng sau",
        pinOnly: "Chỉ dùng mã PIN"
      },
      prompts: {
        enable: {
          title: "Thiết lập mã PIN dự phòng",
          placeholder: "Mã PIN dự phòng"
        },
        enableConfirm: {
          title: "Xác nhận mã PIN dự phòng",
          placeholder: "Xác nhận mã PIN"
        },
        disable: {
          title: "Vô hiệu hóa xác thực sinh trắc học",
          message: "Bạn có chắc chắn muốn vô hiệu hóa xác thực sinh trắc học không?"
        },
        fileProvider: {
          title: "Trình cung cấp tệp đã được kích hoạt",
          message:
            "Kích hoạt xác thực sinh trắc học sẽ vô hiệu hóa nhà cung cấp tệp. Điều này có nghĩa là bạn sẽ không thể truy cập tệp của mình trong các ứng dụng khác qua nhà cung cấp tệp Orvex. Bạn có muốn tiếp tục không?"
        },
        documentsProvider: {
          title: "Nhà cung cấp tài liệu đã được kích hoạt",
          message:
            "Kích hoạt xác thực sinh trắc học sẽ vô hiệu hóa nhà cung cấp tài liệu. Điều này có nghĩa là bạn sẽ không thể truy cập tệp của mình trong các ứng dụng khác qua nhà cung cấp tài liệu Orvex. Bạn có muốn tiếp tục không?"
        }
      },
      errors: {
        pinTooShort: "Mã PIN dự phòng phải có ít nhất 4 chữ số.",
        pinTooLong: "Mã PIN dự phòng không được dài quá 128 chữ số.",
        pinNotMatching: "Các mã PIN dự phòng không khớp.",
        biometricAuthNotAvailable:
          "Thiết bị này không có xác thực sinh trắc học. Vui lòng kích hoạt xác thực chỉ bằng mã PIN hoặc sử dụng thiết bị có hỗ trợ xác thực sinh trắc học."
      }
    },
    security: {
      title: "Bảo mật",
      items: {
        changePassword: "Đổi mật khẩu",
        "2fa": "Xác thực hai yếu tố",
        biometricAuth: "Xác thực sinh trắc học",
        exportMasterKeys: "Xuất khóa chính"
      },
      prompts: {
        changePassword1: {
          title: "Đổi mật khẩu",
          message: "Sau khi đổi mật khẩu, bạn sẽ bị đăng xuất và cần đăng nhập lại bằng mật khẩu mới."
        },
        currentPassword: {
          title: "Mật khẩu hiện tại của bạn",
          placeholder: "Mật khẩu hiện tại"
        },
        newPassword: {
          title: "Mật khẩu mới của bạn",
          placeholder: "Mật khẩu mới"
        },
        confirmNewPassword: {
          title: "Xác nhận mật khẩu mới",
          placeholder: "Xác nhận mật khẩu"
        }
      },
      errors: {
        passwordsDoNotMatch: "Các mật khẩu mới không khớp.",
        unknownOutcome:
          "Kết nối đã bị mất và mật khẩu của bạn có thể đã được thay đổi. Nếu được yêu cầu đăng nhập lại, hãy dùng mật khẩu mới.",
        weak: "Mật khẩu mới của bạn quá yếu. Vui lòng chọn mật khẩu mạnh hơn, dài ít nhất 10 ký tự, gồm cả chữ hoa, chữ thường, số và ký tự đặc biệt."
      }
    },
    twoFactorAuth: {
      title: "Bảo mật",
      copyKey: "Sao chép khóa",
      copied: "Đã sao chép khóa vào khay nhớ tạm",
      recoveryKeysMissing: "Chưa nhận được khóa khôi phục. Hãy tắt rồi bật lại xác thực hai yếu tố để nhận khóa mới.",
      items: {
        "2fa": "Xác thực hai yếu tố"
      },
      prompts: {
        enable: {
          title: "Nhập mã",
          placeholder: "Mã"
        }
      }
    },
    account: {
      title: "Tài khoản",
      items: {
        changeAvatar: "Đổi ảnh đại diện",
        emailAddress: "Địa chỉ email",
        personalInformation: "Thông tin cá nhân",
        nickname: "Biệt danh",
        gdpr: "Thông tin GDPR",
        more: "Cài đặt tài khoản khác",
        fileVersioning: "Lưu phiên bản tệp",
        fileVersioningInfo: "Kích hoạt tính năng lưu phiên bản để theo dõi các thay đổi đối với tệp của bạn.",
        loginAlerts: "Cảnh báo đăng nhập",
        loginAlertsInfo: "Nhận cảnh báo khi có người truy cập tài khoản của bạn.",
        deleteVersionedFiles: "Xóa phiên bản cũ của tệp",
        deleteAllFilesAndDirectories: "Xóa tất cả tệp và thư mục",
        logout: "Đăng xuất",
        requestAccountDeletion: "Yêu cầu xoá tài khoản",
        requestAccountDeletionInfo: "Yêu cầu xóa tài khoản. Chúng tôi sẽ gửi cho bạn email kèm hướng dẫn tiếp theo."
      },
      prompts: {
        logout: {
          title: "Đăng xuất",
          revoked:
            "Thiết bị này không còn quyền truy cập vào tài khoản của bạn, chẳng hạn vì mật khẩu đã được đổi ở nơi khác. Hãy đăng xuất tại đây rồi đăng nhập lại.",
          unsaved: "Không thể lưu hoặc gửi các mục sau và chúng sẽ bị mất: {{names}}",
          message: "Bạn có chắc chắn muốn đăng xuất không? Bạn sẽ cần đăng nhập lại để truy cập tài khoản của mình."
        },
        deleteAccount: {
          title: "Yêu cầu xoá tài khoản",
          message: "Bạn có chắc chắn muốn yêu cầu xóa tài khoản không? Bạn sẽ nhận được email kèm hướng dẫn tiếp theo."
        },
        "2fa": {
          title: "Xác thực hai yếu tố",
          placeholder: "Mã"
        },
        deleteAllFilesAndDirectories1: {
          title: "Xóa tất cả tệp và thư mục",
          message: "Bạn có chắc chắn muốn xóa tất cả tệp và thư mục không? Hành động này không thể hoàn tác!"
        },
        deleteAllFilesAndDirectories2: {
          title: "Xóa tất cả tệp và thư mục",
          message: "Bạn có thật sự chắc chắn không? Hành động này không thể hoàn tác!"
        },
        deleteVersionedFiles1: {
          title: "Xóa phiên bản cũ của tệp",
          message: "Bạn có chắc chắn muốn xóa tất cả phiên bản cũ của các tệp không? Hành động này không thể hoàn tác!"
        },
        deleteVersionedFiles2: {
          title: "Xóa phiên bản cũ của tệp",
          message: "Bạn có thật sự chắc chắn không? Hành động này không thể hoàn tác!"
        },
        changeEmail: {
          newEmail: {
            title: "Địa chỉ email mới",
            placeholder: "Địa chỉ email mới"
          },
          confirmEmail: {
            title: "Xác nhận địa chỉ email mới",
            placeholder: "Xác nhận địa chỉ email mới"
          },
          password: {
            title: "Mật khẩu của bạn",
            placeholder: "Mật khẩu"
          }
        },
        updateNickname: {
          title: "Cập nhật biệt danh",
          placeholder: "Biệt danh mới"
        },
        more: {
          title: "Mở ứng dụng Web",
          message: "Có thêm cài đặt trong ứng dụng web. Bạn có muốn mở ngay bây giờ không?"
        }
      },
      errors: {
        notAPicture: "Tệp này không phải là hình ảnh.",
        emailsNotMatching: "Các địa chỉ email mới không khớp.",
        avatarLimit: "Ảnh đại diện vượt quá giới hạn 3 MiB."
      }
    },
    index: {
      title: "Cài đặt",
      back: "Quay lại",
      items: {
        used: "Đã dùng {{used}} trên {{max}} ({{percentage}}%)",
        security: "Bảo mật",
        events: "Sự kiện",
        cameraUpload: "Tải lên từ máy ảnh",
        fileProvider: "Nhà cung cấp tệp",
        fileProviderInfo: "Kích hoạt tích hợp Lí tệp iOS để truy cập tệp của bạn từ bên ngoài ứng dụng.",
        documentsProvider: "Nhà cung cấp tài liệu",
        documentsProviderInfo: "Kích hoạt tích hợp Lí tệp Android để truy cập tệp của bạn từ bên ngoài ứng dụng.",
        contacts: "Liên hệ",
        advanced: "Nâng cao",
        account: "Tài khoản",
        appearance: "Giao diện"
      },
      prompts: {
        fileProvider: {
          title: "Xác thực sinh trắc học đã được kích hoạt",
          message:
            "Việc cho phép nhà cung cấp tệp sẽ vô hiệu hóa xác thực sinh trắc. Điều này có nghĩa là bạn sẽ không thể dùng xác thực sinh trắc để mở khóa ứng dụng. Bạn có muốn tiếp tục không?"
        },
        documentsProvider: {
          title: "Xác thực sinh trắc học đã được kích hoạt",
          message:
            "Việc cho phép nhà cung cấp tài liệu sẽ vô hiệu hóa xác thực sinh trắc. Điều này có nghĩa là bạn sẽ không thể dùng xác thực sinh trắc để mở khóa ứng dụng. Bạn có muốn tiếp tục không?"
        }
      }
    },
    appearance: {
      title: "Giao diện",
      items: {
        startOn: "Màn hình bắt đầu",
        startOn_home: "Trang chủ",
        startOn_drive: "Ổ đĩa",
        startOn_photos: "Hình ảnh",
        startOn_chats: "Tin nhắn",
        startOn_notes: "Ghi chú"
      }
    },
    personal: {
      title: "Thông tin cá nhân",
      items: {
        firstName: "Tên",
        lastName: "Họ",
        city: "Thành phố",
        country: "Quốc gia",
        companyName: "Tên công ty",
        vatId: "ID VAT",
        street: "Đường",
        postalCode: "Mã bưu điện",
        streetNumber: "Số nhà"
      },
      prompts: {
        edit: {
          title: "Chỉnh sửa"
        }
      }
    }
  },
  photos: {
    title: "Ảnh",
    list: {
      empty: "Chưa có ảnh nào",
      emptySearch: "Không tìm thấy ảnh nào cho tìm kiếm này",
      error: "Có lỗi khi tải ảnh của bạn, vui lòng thử lại sau"
    },
    state: {
      paused: "Đã tạm dừng",
      synced: "Đã đồng bộ",
      syncing: "Đang đồng bộ",
      syncingProgress: "Đã đồng bộ {{done}} trên {{total}} mục"
    },
    menu: {
      settings: "Cài đặt"
    },
    header: {
      selected: "Đã chọn {{count}}"
    },
    settings: {
      albums: {
        title: "Album",
        item: {
          missing: "Không tìm thấy hoặc đã đổi tên",
          subTitle: "{{count}} mục"
        },
        list: {
          empty: "Không tìm thấy album nào",
          emptySearch: "Không tìm thấy album nào cho tìm kiếm này",
          error: "Có lỗi khi tải album của bạn, vui lòng thử lại sau"
        }
      },
      index: {
        title: "Cài đặt",
        items: {
          enabled: "Đã bật",
          albums: "Album",
          albumsInfo: "Chọn các album được tải lên từ camera.",
          cloudDirectory: "Thư mục đám mây",
          cloudDirectoryNotSet: "Chưa đặt",
          videos: "Video",
          videosInfo: "Bao gồm cả video khi tải lên từ camera.",
          cellular: "Dữ liệu di động",
          cellularInfo: "Cho phép tải ảnh qua dữ liệu di động. Việc này có thể tốn nhiều dữ liệu.",
          background: "Chạy nền",
          backgroundInfo:
            "Cho phép tải lên từ máy ảnh khi ứng dụng chạy nền. Việc này có thể dẫn đến mức sử dụng pin cao. Khi chạy nền, chỉ hình ảnh được tải lên, không gồm video. Chỉ hoạt động khi ứng dụng không bị buộc đóng.",
          lowBattery: "Pin yếu",
          lowBatteryInfo: "Vô hiệu hóa tải lên từ máy ảnh khi pin yếu.",
          compress: "Nén",
          compressInfo:
            "Nén ảnh để tiết kiệm dung lượng lưu trữ. Việc này có thể làm giảm chất lượng ảnh. Nén JPG ở chất lượng 80%.",
          permissionsError: "Lỗi quyền truy cập",
          permissionsErrorInfo: "Vui lòng cho phép ứng dụng truy cập ảnh và video của bạn trong cài đặt hệ thống.",
          onlyDeltasAfterActivation: "Chỉ ảnh và video mới",
          onlyDeltasAfterActivationInfo:
            "Khi được bật, chỉ ảnh và video được chụp hoặc quay sau khi kích hoạt tải lên từ camera mới được tải lên."
        },
        errors: {
          noPermissions: "Bạn cần cấp quyền truy cập phương tiện để xem ảnh của mình.",
          noAlbumsSelected: "Vui lòng chọn ít nhất một album để tải ảnh lên từ đó.",
          invalidCloudDirectory: "Thư mục đám mây đã chọn không hợp lệ. Vui lòng chọn một thư mục hợp lệ."
        }
      }
    }
  },
  tabBar: {
    home: "Trang chủ",
    drive: "Ổ đĩa",
    photos: "Ảnh",
    notes: "Ghi chú",
    chats: "Những cuộc trò chuyện",
    settings: "Cài đặt"
  },
  auth: {
    registrationSuccessful: "Đăng ký thành công! Vui lòng kiểm tra email để xác nhận tài khoản của bạn.",
    prompts: {
      "2fa": {
        title: "Xác thực hai yếu tố",
        placeholder: "Mã"
      },
      resendConfirmation: {
        title: "Gửi lại xác nhận",
        placeholder: "Địa chỉ email",
        success: "Email xác nhận đã được gửi đến {{email}} nếu địa chỉ này đã đăng ký."
      },
      forgotPassword: {
        title: "Quên mật khẩu",
        placeholder: "Địa chỉ email",
        success: "Nếu địa chỉ email đã đăng ký, bạn sẽ nhận được email hướng dẫn đặt lại mật khẩu."
      }
    },
    index: {
      signUp: "Đăng ký miễn phí",
      login: "Đăng nhập",
      hero: {
        first: "Mã hóa đầu cuối",
        second: "Nền tảng đám mây"
      }
    },
    login: {
      title: "Đăng nhập",
      welcome: "Chào mừng bạn trở lại!",
      loginUsingCreds: "Đăng nhập bằng email và mật khẩu",
      forgotPassword: "Quên mật khẩu?",
      login: "Đăng nhập",
      signUp: "Đăng ký miễn phí",
      next: "Tiếp theo",
      submit: "Đăng nhập",
      header: {
        cancel: "Hủy bỏ"
      },
      errors: {
        emptyFields: "Vui lòng điền đầy đủ tất cả các trường."
      },
      form: {
        email: {
          label: "Địa chỉ email",
          placeholder: "Nhập địa chỉ email của bạn"
        },
        password: {
          label: "Mật khẩu",
          placeholder: "Nhập mật khẩu của bạn"
        }
      }
    },
    register: {
      title: "Đăng ký",
      createAccount: "Tạo tài khoản",
      resendConfirmationEmail: "Gửi lại email xác nhận",
      next: "Tiếp theo",
      header: {
        cancel: "Hủy bỏ",
        title: "Đăng ký"
      },
      hero: {
        create: "Tạo tài khoản miễn phí",
        description: "Đặt email và mật khẩu để bắt đầu sử dụng tài khoản Orvex của bạn."
      },
      form: {
        email: {
          label: "Địa chỉ email",
          placeholder: "Nhập địa chỉ email của bạn"
        },
        confirmEmail: {
          label: "Xác nhận địa chỉ email",
          placeholder: "Xác nhận địa chỉ email của bạn"
        },
        password: {
          label: "Mật khẩu",
          placeholder: "Nhập mật khẩu của bạn"
        },
        confirmPassword: {
          label: "Xác nhận mật khẩu",
          placeholder: "Xác nhận mật khẩu của bạn"
        }
      },
      passwordStrength: {
        length: "Độ dài",
        uppercase: "Chữ hoa",
        lowercase: "Chữ thường",
        numbers: "Số",
        specialCharacters: "Ký tự đặc biệt",
        weak: "Yếu",
        medium: "Trung bình",
        strong: "Mạnh",
        best: "Rất mạnh"
      },
      errors: {
        emptyFields: "Vui lòng điền đầy đủ tất cả các trường.",
        passwordsDoNotMatch: "Các mật khẩu không khớp.",
        emailAddressesDoNotMatch: "Các địa chỉ email không khớp.",
        weakPassword:
          "Mật khẩu của bạn quá yếu. Vui lòng chọn mật khẩu mạnh hơn, dài ít nhất 10 ký tự, gồm cả chữ hoa, chữ thường, số và ký tự đặc biệt."
      }
    }
  },
  editPublicLink: {
    title: "Liên kết công khai",
    cancel: "Hủy bỏ",
    shareDialogTile: "Liên kết công khai của Orvex",
    unsavedChanges: "Thay đổi chưa lưu",
    prompts: {
      keepPassword: "Máy chủ không thể đọc mật khẩu của liên kết. Hãy nhập lại để giữ mật khẩu.",
      editPassword: {
        title: "Chỉnh sửa mật khẩu",
        placeholder: "Để trống để xóa mật khẩu"
      }
    },
    items: {
      enabled: "Đã bật",
      password: "Mật khẩu",
      edit: "Chỉnh sửa",
      expiration: "Thời hạn",
      expirationNever: "Không giới hạn",
      expiration1h: "1 giờ",
      expiration6h: "6 giờ",
      expiration12h: "12 giờ",
      expiration1d: "1 ngày",
      expiration3d: "3 ngày",
      expiration7d: "7 ngày",
      expiration14d: "14 ngày",
      expiration30d: "30 ngày",
      downloadButton: "Nút tải xuống",
      shareLink: "Chia sẻ liên kết"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "Chọn các liên hệ",
      cancel: "Hủy bỏ",
      done: "Xong",
      selectContact: "Chọn liên hệ"
    },
    toolbar: {
      selected: "{{countOrName}} đã chọn"
    },
    list: {
      footer: "{{count}} liên hệ",
      empty: "Chưa có liên hệ nào",
      emptySearch: "Không tìm thấy liên hệ nào cho tìm kiếm này",
      error: "Có lỗi khi tải danh bạ của bạn, vui lòng thử lại sau"
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "Chọn mục",
      cancel: "Hủy bỏ",
      done: "Xong",
      selectItem: "Chọn mục",
      selectFile: "Chọn tệp",
      selectDirectory: "Chọn thư mục",
      selectFiles: "Chọn các tệp",
      selectDirectories: "Chọn các thư mục",
      drive: "Ổ đĩa",
      selectRoot: "Chọn ổ đĩa đám mây",
      selectParent: "Chọn {{parent}}"
    },
    toolbar: {
      selected: "{{countOrName}} đã chọn"
    },
    list: {
      footer: "{{count}} mục",
      empty: "Chưa có gì được tải lên",
      emptySearch: "Không tìm thấy mục nào cho tìm kiếm này",
      error: "Có lỗi khi tải các tệp của bạn, vui lòng thử lại sau"
    },
    prompts: {
      createDirectory: {
        title: "Tạo thư mục",
        placeholder: "Tên thư mục",
        success: "{{name}} đã được tạo"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "{{countOrName}} đã chọn",
    header: {
      selectPlaylists: "Chọn danh sách phát",
      cancel: "Hủy bỏ",
      done: "Xong",
      selectPlaylist: "Chọn danh sách phát"
    },
    toolbar: {
      selected: "{{countOrName}} đã chọn"
    },
    list: {
      footer: "{{count}} danh sách phát",
      empty: "Chưa có danh sách phát nào",
      emptySearch: "Không tìm thấy danh sách phát nào cho tìm kiếm này",
      error: "Có lỗi khi tải danh sách phát của bạn, vui lòng thử lại sau"
    },
    item: {
      subTitle: "{{count}} bản nhạc, cập nhật {{date}}"
    },
    prompts: {
      createPlaylist: {
        title: "Tạo danh sách phát",
        placeholder: "Tên danh sách phát"
      }
    }
  },
  shareIntent: {
    header: {
      title: "Lưu vào Orvex",
      cancel: "Hủy bỏ",
      upload: "Tải lên"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "{{count}} bản nhạc, cập nhật {{date}}",
      menu: {
        play: "Phát",
        delete: "Xóa",
        addToQueue: "Thêm vào hàng đợi",
        cancel: "Hủy bỏ"
      }
    },
    list: {
      footer: "{{count}} danh sách phát",
      empty: "Chưa có danh sách phát nào",
      emptySearch: "Không tìm thấy danh sách phát nào cho tìm kiếm này",
      error: "Có lỗi khi tải danh sách phát của bạn, vui lòng thử lại sau"
    },
    playlist: {
      item: {
        menu: {
          play: "Phát",
          addToPlaylist: "Thêm vào danh sách phát",
          addToQueue: "Thêm vào hàng đợi",
          removeFromPlaylist: "Xóa khỏi danh sách phát",
          cancel: "Hủy bỏ"
        }
      },
      list: {
        footer: "{{count}} bài hát",
        empty: "Chưa có bản nhạc nào",
        emptySearch: "Không tìm thấy bản nhạc nào cho tìm kiếm này",
        error: "Có lỗi khi tải các bản nhạc của bạn, vui lòng thử lại sau"
      }
    },
    bottom: {
      clearQueue: "Xóa hàng đợi",
      position: "Vị trí phát",
      shuffle: "Phát ngẫu nhiên",
      previous: "Bản nhạc trước",
      next: "Bản nhạc tiếp theo",
      repeatOff: "Lặp lại: tắt",
      repeatTrack: "Lặp lại: bản nhạc",
      repeatQueue: "Lặp lại: hàng đợi",
      unknownTitle: "Tiêu đề không xác định",
      unknownArtist: "Nghệ sĩ không xác định",
      noTrackQueued: "Không có bản nhạc nào trong hàng đợi"
    },
    prompts: {
      createPlaylist: {
        title: "Tạo danh sách phát",
        placeholder: "Tên danh sách phát"
      },
      deletePlaylist: {
        title: "Xóa danh sách phát",
        message: "Bạn có chắc chắn muốn xóa danh sách phát này không? Hành động này không thể hoàn tác!"
      }
    },
    header: {
      title: "Danh sách phát"
    }
  },
  transfers: {
    info: "Đang chuyển {{ongoingTransfers}} mục với tốc độ {{speed}}, còn lại {{remaining}}",
    infoNoTime: "Đang chuyển {{ongoingTransfers}} mục với tốc độ {{speed}}",
    noOngoingTransfers: "Không có truyền tải nào đang diễn ra",
    notUploaded: "Không thể tải lên {{missing}} trong số {{total}} tệp. {{reason}}",
    interrupted: "Ứng dụng đã bị đóng trong khi tải lên.",
    header: {
      title: "Truyền tải",
      back: "Trở lại"
    },
    list: {
      empty: "Chưa có truyền tải nào",
      emptySearch: "Không tìm thấy truyền tải nào cho tìm kiếm này",
      error: "Có lỗi khi tải danh sách truyền tải, vui lòng thử lại sau"
    },
    transfer: {
      resume: "Tiếp tục",
      pause: "Tạm dừng",
      cancel: "Hủy bỏ",
      cancelAll: "Hủy tất cả",
      stop: "Dừng",
      stopAll: "Dừng tất cả"
    }
  },
  textEditor: {
    unsavedChanges: "Thay đổi chưa lưu",
    savedBeside: "Tệp này đã bị thay đổi hoặc xóa. Văn bản của bạn đã được lưu thành {{name}}.",
    readOnly: "Chỉ đọc",
    savedSuccess: "Đã lưu thành công",
    saved: "Đã lưu",
    header: {
      back: "Trở lại"
    }
  },
  contacts: {
    menu: {
      remove: "Xóa bỏ",
      block: "Chặn",
      unblock: "Bỏ chặn",
      cancel: "Hủy bỏ",
      accept: "Chấp nhận",
      decline: "Từ chối"
    }
  },
  biometric: {
    appLockedFor: "Ứng dụng bị khóa trong {{seconds}} giây",
    authenticateUsingPin: "Xác thực bằng mã PIN của bạn",
    authenticateUsingBiometrics: "Xác thực bằng sinh trắc học",
    prompts: {
      pin: {
        title: "Nhập mã PIN của bạn",
        placeholder: "PIN"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "Quá nhiều lần thử không đúng. Vui lòng thử lại sau.",
      incorrectPin: "Mã PIN không đúng. Vui lòng thử lại."
    }
  },
  offlineListHeader: {
    title: "Chế độ ngoại tuyến"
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
 * The default export carries the type inferred from the literal, not Catalogue itself, so an
 * importer sees exactly the keys written above. It hands out the one shared object and nothing
 * freezes it, so a change made through one import would show up in every other.
 */
export default vi
