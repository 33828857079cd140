/*
 * Supplies the Indonesian text of the app's interface as one nested object of strings, grouped by
 * screen or feature, with no logic of its own. Text is reached by walking the key path, so
 * settings.biometric.errors.pinTooShort yields the message about a backup PIN of at least 4
 * digits. Values known only at run time appear as names in double braces, to be filled in by
 * whoever displays the string. The English module contributes just the Catalogue type, and because
 * it is a type-only import it is erased on compilation, so loading this catalogue does not load
 * the English text.
 */
import type { Catalogue } from "./en"

/**
 * Checked with satisfies at the closing brace: a key that Catalogue requires but is absent here
 * fails compilation, while id keeps its own inferred type. Translate the values only; key names
 * and the names in double braces must stay unchanged, since both are matched by name. With missing
 * 2 and total 5, errors.filesNotDownloaded reads "2 dari 5 file tidak dapat diunduh:". Word order
 * around a placeholder may change freely. Indonesian nouns do not inflect for number, hence
 * secondAgo and secondsAgo share one text. Keys such as "2fa" need quotes because an identifier
 * cannot start with a digit.
 */
const id = {
  copiedToClipboard: "Disalin ke papan klip",
  loading: "Memuat",
  localAuthentication: {
    cancelLabel: "Batalkan",
    promptMessage: "Otentikasi untuk melanjutkan"
  },
  errors: {
    title: "Kesalahan",
    cannotOpenURL: "Tidak dapat membuka URL.",
    passwordProtected: "Dokumen ini dilindungi kata sandi.",
    screenFailed: "Layar ini tidak dapat ditampilkan.",
    tryAgain: "Coba lagi",
    youAreOffline: "Anda sedang offline. Silakan periksa koneksi internet Anda.",
    notEnoughDiskSpace: "Ruang penyimpanan di perangkat tidak cukup.",
    filesNotDownloaded: "{{missing}} dari {{total}} file tidak dapat diunduh:",
    sharingNotAvailable: "Berbagi tidak tersedia di perangkat ini.",
    nameTaken: "Item dengan nama ini sudah ada.",
    invalidName: "Nama ini tidak diizinkan.",
    tooLarge: "Kontennya terlalu besar.",
    wrongCredentials: "Alamat email atau kata sandi salah.",
    wrongPassword: "Kata sandi salah.",
    wrongCode: "Kode salah.",
    emailNotConfirmed: "Silakan konfirmasi alamat email Anda terlebih dahulu.",
    emailTaken: "Alamat email ini sudah terdaftar.",
    userNotFound: "Tidak ada pengguna dengan alamat email ini.",
    openInAnotherTab: "Orvex terbuka di tab lain. Tutup tab itu untuk melanjutkan di sini.",
    cannotStart: "Orvex tidak dapat dijalankan di browser ini.",
    fileChanged: "File ini telah diubah atau dihapus. Buka lagi dari foldernya.",
    itemNoLongerExists: "Item ini sudah tidak ada.",
    publicLinkNoLongerExists: "Tautan publik ini sudah tidak ada.",
    playlistNoLongerExists: "Playlist ini sudah tidak ada.",
    trackCannotBePlayed: "Track ini tidak dapat diputar."
  },
  alertPrompt: {
    defaults: {
      title: "Judul",
      okText: "OK",
      cancelText: "Batalkan"
    },
    leaveWithoutSaving: "Apakah Anda ingin keluar tanpa menyimpan perubahan?",
    exportMasterKeys: {
      title: "Ekspor kunci utama",
      message:
        "Anda belum mengekspor kunci master Anda. Sangat disarankan untuk mengekspornya sekarang dan menyimpannya di tempat yang aman.",
      okText: "Ekspor",
      cancelText: "Nanti"
    },
    storageUsageOverLimit: {
      title: "Batas penyimpanan terlampaui",
      message:
        "Anda telah melampaui batas penyimpanan Anda. Harap kosongkan ruang atau tingkatkan paket Anda agar data Anda tidak terhapus.",
      okText: "Tingkatkan",
      cancelText: "Nanti"
    },
    exportMasterKeys2: {
      title: "Ekspor kunci master",
      message:
        "Sangat disarankan untuk mengekspor kunci master Anda dan menyimpannya di tempat yang aman. Tanpa kunci master, Anda tidak akan dapat mengakses data Anda jika Anda lupa kata sandi.",
      okText: "Ekspor",
      cancelText: "Batal"
    }
  },
  inputPrompt: {
    defaults: {
      title: "Judul",
      okText: "OK",
      cancelText: "Batalkan"
    }
  },
  drive: {
    itemSharedWith: "{{name}} dibagikan dengan {{email}}",
    itemShared: "{{name}} dibagikan",
    header: {
      title: {
        drive: "Drive",
        selected: "{{count}} dipilih",
        recents: "Terbaru",
        favorites: "Favorit",
        sharedIn: "Item diterima",
        sharedOut: "Item dibagikan",
        offline: "Tersedia offline",
        links: "Tautan publik",
        trash: "Sampah"
      },
      rightView: {
        selectAll: "Pilih semua",
        deselectAll: "Batalkan semua pilihan",
        actionSheet: {
          cancel: "Batalkan",
          noMediaPermissions: "Anda perlu memberikan izin media untuk mengunggah foto dan video.",
          itemsUploaded: "{{count}} item diunggah",
          directoryNamePlaceholder: "Nama folder",
          textFileNamePlaceholder: "Nama file teks",
          upload: {
            files: "Unggah file",
            directory: "Unggah folder",
            media: "Unggah foto dan video",
            uploaded: "{{name}} diunggah",
            emptyDirectory: "Folder yang dipilih kosong."
          },
          create: {
            textFile: "Buat file teks",
            directory: "Buat folder",
            photo: "Ambil foto",
            alreadyExists: "{{name}} sudah ada",
            created: "{{name}} dibuat"
          }
        },
        dropdown: {
          transfers: "Transfer",
          listMode: "Lihat sebagai Daftar",
          gridMode: "Lihat sebagai Kisi",
          bulkActions: "Tindakan massal",
          sortBy: {
            sortBy: "Urutkan Berdasarkan",
            ascending: "Menaik",
            descending: "Menurun",
            name: {
              title: "Nama",
              ascendingTitle: "A ke Z",
              descendingTitle: "Z ke A"
            },
            uploadDate: {
              title: "Tanggal unggah",
              ascendingTitle: "Terlama Dahulu",
              descendingTitle: "Terbaru Dahulu"
            },
            lastModified: {
              title: "Terakhir Diubah",
              ascendingTitle: "Terlama Dahulu",
              descendingTitle: "Terbaru Dahulu"
            },
            type: {
              title: "Jenis",
              ascendingTitle: "Menaik",
              descendingTitle: "Menurun"
            },
            size: {
              title: "Ukuran",
              ascendingTitle: "Terkecil Dahulu",
              descendingTitle: "Terbesar Dahulu"
            }
          }
        }
      }
    },
    list: {
      footer: "{{count}} item",
      empty: "Tidak ada item",
      emptySearch: "Tidak ada item yang cocok dengan pencarian ini",
      error: "Terjadi kesalahan saat memuat drive Anda, silakan coba lagi nanti",
      item: {
        menu: {
          select: "Pilih",
          deselect: "Batalkan pilihan",
          download: "Unduh",
          publicLink: "Tautan publik",
          share: "Bagikan",
          export: "Ekspor",
          favorite: "Favorit",
          unfavorite: "Hapus dari favorit",
          favorited: "Difavoritkan",
          selectAll: "Pilih semua",
          deselectAll: "Batalkan semua pilihan",
          info: "Info",
          rename: "Ganti nama",
          move: "Pindahkan",
          copyId: "Salin ID",
          delete: "Hapus",
          trash: "Sampah",
          restore: "Pulihkan",
          preview: "Pratinjau",
          deletePermanently: "Hapus secara permanen",
          open: "Buka",
          color: "Warna",
          copyPath: "Salin jalur",
          makeAvailableOffline: "Jadikan tersedia offline",
          removeOffline: "Hapus file offline",
          downloadFolder: "Unduhan folder",
          saveToGallery: "Simpan ke galeri",
          copy: "Salin",
          id: "ID",
          path: "Jalur",
          location: "Lokasi",
          versionHistory: "Riwayat versi",
          properties: "Properti",
          clipboard: "Papan Klip",
          withUser: "Dengan pengguna",
          removeSharedIn: "Hapus",
          removeSharedOut: "Berhenti berbagi",
          disablePublicLink: "Nonaktifkan tautan",
          availableOffline: "Tersedia offline",
          share_one: "Bagikan Item",
          share_other: "Bagikan {{count}} Item",
          favorite_one: "Item favorit",
          favorite_other: "Favoritkan {{count}} Item",
          move_one: "Pindahkan Item",
          move_other: "Pindahkan {{count}} Item",
          trash_one: "Item sampah",
          trash_other: "Hapus {{count}} Item"
        }
      }
    },
    search: {
      list: {
        footer: "{{count}} item",
        empty: "Tidak ada item",
        emptySearch: "Tidak ada item yang cocok dengan pencarian ini",
        error: "Terjadi kesalahan saat memuat hasil pencarian, silakan coba lagi nanti"
      }
    },
    prompts: {
      renameItem: {
        title: "Ganti nama",
        placeholder: "Nama baru"
      },
      trashItem: {
        title: "Pindahkan ke sampah",
        message: "Apakah Anda yakin ingin memindahkan item ini ke sampah? Anda dapat memulihkannya nanti."
      },
      removeSharedInItem: {
        title: "Hapus",
        message:
          "Apakah Anda yakin ingin menghapus item ini dari daftar item yang dibagikan dengan Anda? Anda tidak akan dapat melihat atau mengaksesnya lagi."
      },
      removeSharedOutItem: {
        title: "Berhenti berbagi",
        message:
          "Apakah Anda yakin ingin berhenti membagikan item ini? Pengguna lain tidak akan dapat mengaksesnya lagi."
      },
      deletePermanently: {
        title: "Hapus secara permanen",
        message: "Apakah Anda yakin ingin menghapus item ini secara permanen? Tindakan ini tidak dapat dibatalkan!"
      },
      trashItems: {
        title: "Pindahkan ke sampah",
        message: "Apakah Anda yakin ingin memindahkan {{count}} item ke sampah? Anda dapat memulihkannya nanti."
      },
      deleteItemsPermanently: {
        title: "Hapus secara permanen",
        message:
          "Apakah Anda yakin ingin menghapus {{count}} item secara permanen? Tindakan ini tidak dapat dibatalkan!"
      },
      removeSharedInItems: {
        title: "Hapus",
        message:
          "Apakah Anda yakin ingin menghapus {{count}} item dari daftar item yang dibagikan dengan Anda? Anda tidak akan dapat melihat atau mengaksesnya lagi."
      },
      removeSharedOutItems: {
        title: "Berhenti berbagi",
        message:
          "Apakah Anda yakin ingin berhenti membagikan {{count}} item? Pengguna lain tidak akan dapat mengaksesnya lagi."
      },
      disablePublicLink: {
        title: "Nonaktifkan tautan publik",
        message: "Apakah Anda yakin ingin menonaktifkan tautan publik ini? Alamatnya tidak akan pernah berfungsi lagi."
      },
      disablePublicLinks: {
        title: "Nonaktifkan tautan publik",
        message:
          "Apakah Anda yakin ingin menonaktifkan tautan publik untuk {{count}} item? Tautan tersebut tidak akan dapat diakses lagi."
      },
      removeOfflineFiles: {
        title: "Hapus file-file offline",
        message:
          "Apakah Anda yakin ingin menghapus {{count}} file offline dari perangkat ini? File tersebut tidak akan tersedia offline lagi."
      }
    }
  },
  gallery: {
    noPreviewAvailable: "Pratinjau tidak tersedia"
  },
  nwui: {
    search: {
      placeholder: "Cari...",
      cancel: "Batalkan"
    }
  },
  sheets: {
    itemInfo: {
      name: "Nama",
      size: "Ukuran",
      type: "Jenis",
      location: "Lokasi",
      modified: "Diubah",
      uploaded: "Diunggah",
      directories: "Folder",
      files: "File",
      notAvailable: "Tidak tersedia",
      creation: "Dibuat",
      directory: "Folder"
    },
    colorPicker: {
      select: "Pilih",
      cancel: "Batalkan"
    }
  },
  fileVersionHistory: {
    header: {
      title: "Riwayat versi"
    },
    list: {
      empty: "Belum ada versi",
      emptySearch: "Tidak ada versi yang cocok dengan pencarian ini",
      error: "Terjadi kesalahan saat memuat versi file, silakan coba lagi nanti",
      item: {
        current: "Saat ini",
        delete: "Hapus",
        restore: "Pulihkan"
      }
    },
    alerts: {
      delete: {
        title: "Hapus versi",
        message: "Apakah Anda yakin ingin menghapus versi ini? Tindakan ini tidak dapat dibatalkan!",
        confirm: "Hapus",
        cancel: "Batalkan"
      },
      restore: {
        title: "Pulihkan versi",
        message: "Apakah Anda yakin ingin memulihkan versi ini? File saat ini akan ditimpa.",
        confirm: "Pulihkan",
        cancel: "Batalkan"
      }
    }
  },
  home: {
    title: "Beranda",
    container: {
      recents: {
        title: "Terbaru"
      },
      favorites: {
        title: "Favorit"
      },
      sharedIn: {
        title: "Dibagikan dengan Anda"
      },
      sharedOut: {
        title: "Dibagikan dengan orang lain"
      },
      offline: {
        title: "Tersedia offline"
      },
      links: {
        title: "Tautan publik"
      },
      trash: {
        title: "Sampah"
      }
    },
    listEmpty: {
      recents: "Belum ada item terbaru",
      favorites: "Belum ada favorit",
      sharedIn: "Belum ada yang dibagikan dengan Anda",
      sharedOut: "Anda belum membagikan item apa pun",
      offline: "Belum ada item offline",
      links: "Belum ada tautan publik",
      trash: "Belum ada item di sampah"
    }
  },
  chats: {
    chat: "Obrolan",
    chats: "Obrolan",
    typing: "{{users}} sedang mengetik...",
    messages: {
      goToNewest: "Ke pesan terbaru",
      notSent: "Tidak terkirim",
      new: "Baru",
      everyone: "Semua orang",
      unknown: "Tidak dikenal",
      edited: "(diedit)",
      encryptedTitle: "Obrolan terenkripsi ujung-ke-ujung",
      encryptedText:
        "Secara default, Orvex mengamankan setiap obrolan dengan enkripsi ujung-ke-ujung tanpa pengetahuan (zero-knowledge).",
      undecryptable: "Pesan tidak dapat didekripsi.",
      menu: {
        copyText: "Salin teks",
        copyId: "Salin ID",
        reply: "Balas",
        edit: "Edit",
        delete: "Hapus",
        disableEmbeds: "Nonaktifkan pratinjau tautan",
        cancel: "Batalkan"
      },
      time: {
        now: "Baru saja",
        todayAt: "Hari ini pukul {{date}}",
        yesterdayAt: "Kemarin pukul {{date}}",
        secondAgo: "{{seconds}} detik yang lalu",
        secondsAgo: "{{seconds}} detik yang lalu",
        minuteAgo: "{{minutes}} menit yang lalu",
        minutesAgo: "{{minutes}} menit yang lalu",
        hourAgo: "{{hours}} jam yang lalu",
        hoursAgo: "{{hours}} jam yang lalu"
      }
    },
    menu: {
      leave: "Tinggalkan",
      delete: "Hapus",
      rename: "Ganti nama",
      mute: "Bisukan",
      unmute: "Bunyikan",
      archive: "Arsip",
      unarchive: "Keluarkan dari arsip",
      pin: "Pin",
      unpin: "Lepas pin",
      favorite: "Favorit",
      unfavorite: "Hapus dari favorit",
      markAsRead: "Tandai sudah dibaca",
      participants: "Peserta",
      muted: "Dibisukan"
    },
    prompts: {
      deleteMessage: {
        title: "Hapus pesan",
        message: "Apakah Anda yakin ingin menghapus pesan ini? Tindakan ini tidak dapat dibatalkan!"
      },
      disableEmbeds: {
        title: "Nonaktifkan pratinjau tautan",
        message:
          "Apakah Anda yakin ingin menonaktifkan pratinjau tautan untuk pesan ini? Semua konten yang disematkan akan dihapus dari pesan."
      },
      leaveChat: {
        title: "Tinggalkan obrolan",
        message:
          "Apakah Anda yakin ingin meninggalkan obrolan ini? Anda tidak akan dapat melihat atau mengirim pesan di obrolan ini lagi."
      },
      deleteChat: {
        title: "Hapus obrolan",
        message:
          "Apakah Anda yakin ingin menghapus obrolan ini? Obrolan ini akan dihapus dari daftar Anda dan Anda tidak akan dapat melihat atau mengirim pesan di dalamnya lagi."
      },
      leaveChats: {
        title: "Tinggalkan obrolan",
        message:
          "Apakah Anda yakin ingin meninggalkan {{count}} obrolan? Anda tidak akan dapat melihat atau mengirim pesan di obrolan-obrolan ini lagi."
      },
      deleteChats: {
        title: "Hapus obrolan",
        message:
          "Apakah Anda yakin ingin menghapus {{count}} obrolan? Obrolan tersebut akan dihapus dari daftar Anda dan Anda tidak akan dapat melihat atau mengirim pesan di dalamnya lagi."
      },
      noLongerMember: "Anda bukan lagi anggota obrolan ini. Teks ini tidak terkirim:",
      renameChat: {
        title: "Ganti nama obrolan",
        placeholder: "Nama baru"
      }
    },
    participants: {
      participants: "Peserta",
      participant: "Peserta",
      menu: {
        remove: "Hapus"
      },
      prompts: {
        remove: {
          title: "Hapus peserta",
          message:
            "Apakah Anda yakin ingin menghapus peserta ini? Peserta ini tidak akan dapat melihat atau mengirim pesan di obrolan ini lagi.",
          success: "{{name}} dihapus"
        }
      }
    },
    list: {
      empty: "Tidak ada obrolan",
      emptySearch: "Tidak ada obrolan yang cocok dengan pencarian ini",
      error: "Terjadi kesalahan saat memuat obrolan Anda, silakan coba lagi nanti"
    },
    input: {
      placeholder: "Ketik pesan",
      send: "Kirim",
      suggestions: {
        emojis: {
          matching: "Emoji yang cocok dengan {{query}}"
        },
        mention: {
          matching: "Pengguna yang cocok dengan {{query}}"
        },
        replyTo: {
          replyingTo: "Membalas {{name}}"
        }
      },
      attachment: {
        continues: "Ini memakan waktu lebih lama. File akan ditambahkan ke pesan setelah siap.",
        options: {
          addMedia: "Tambahkan media",
          addPhotos: "Ambil foto",
          addFiles: "Tambahkan file",
          addDriveItems: "Tambahkan item dari drive",
          cancel: "Batalkan"
        }
      }
    },
    header: {
      newMessages: "{{count}} pesan baru",
      search: "Cari obrolan...",
      title: "Obrolan"
    },
    item: {
      draft: "Draf",
      you: "Anda",
      noMessages: "Belum ada pesan"
    }
  },
  notes: {
    title: "Catatan",
    list: {
      footer: "{{count}} item",
      unsaved: "Belum disimpan",
      keptAsNew: "{{name}} sudah tidak tersedia. Teks Anda telah disimpan sebagai catatan baru.",
      empty: "Belum ada catatan",
      emptySearch: "Tidak ada catatan yang cocok dengan pencarian ini",
      error: "Terjadi kesalahan saat memuat catatan Anda, silakan coba lagi nanti"
    },
    menu: {
      history: "Riwayat",
      participants: "Peserta",
      type: "Jenis",
      pin: "Pin",
      unpin: "Lepas pin",
      favorite: "Favorit",
      unfavorite: "Hapus dari favorit",
      tags: "Tag",
      duplicate: "Duplikat",
      export: "Ekspor",
      clipboard: "Papan Klip",
      copyId: "Salin ID",
      archive: "Arsip",
      trash: "Sampah",
      restore: "Pulihkan",
      delete: "Hapus",
      pinned: "Di-pin",
      favorited: "Difavoritkan",
      leave: "Keluar",
      preview: "Pratinjau",
      rename: "Ganti nama",
      select: "Pilih",
      deselect: "Batalkan pilihan",
      types: {
        text: "Teks",
        checklist: "Daftar periksa",
        rich: "Teks kaya",
        md: "Markdown",
        code: "Kode"
      }
    },
    participants: {
      title: "Peserta",
      menu: {
        remove: "Hapus",
        permissionsWrite: "Izin menulis"
      },
      list: {
        footer: "{{count}} peserta",
        empty: "Belum ada peserta",
        emptySearch: "Tidak ada peserta yang cocok dengan pencarian ini",
        error: "Terjadi kesalahan saat memuat peserta, silakan coba lagi nanti"
      }
    },
    tags: {
      names: {
        all: "Semua",
        favorited: "Favorit",
        archived: "Diarsipkan",
        pinned: "Di-pin",
        shared: "Dibagikan",
        trash: "Sampah"
      },
      menu: {
        rename: "Ganti nama",
        delete: "Hapus",
        favorited: "Difavoritkan"
      }
    },
    history: {
      title: "Riwayat",
      noPreview: "Pratinjau tidak tersedia",
      restore: "Pulihkan",
      list: {
        footer: "{{count}} item",
        empty: "Tidak ada riwayat",
        emptySearch: "Tidak ada entri yang cocok dengan pencarian ini",
        error: "Terjadi kesalahan saat memuat riwayat, silakan coba lagi nanti"
      },
      prompts: {
        restore: {
          title: "Pulihkan catatan",
          message: "Apakah Anda yakin ingin memulihkan versi catatan ini? Catatan saat ini akan ditimpa."
        }
      }
    },
    prompts: {
      createNote: {
        title: "Buat catatan",
        placeholder: "Judul catatan"
      },
      trashNote: {
        title: "Pindahkan ke sampah",
        message: "Apakah Anda yakin ingin memindahkan catatan ini ke sampah? Anda dapat memulihkannya nanti."
      },
      trashNotes: {
        title: "Pindahkan ke sampah",
        message: "Apakah Anda yakin ingin memindahkan {{count}} catatan ke sampah? Anda dapat memulihkannya nanti."
      },
      renameNote: {
        title: "Ganti nama catatan",
        placeholder: "Nama baru"
      },
      deleteNote: {
        title: "Hapus catatan",
        message: "Apakah Anda yakin ingin menghapus catatan ini secara permanen? Tindakan ini tidak dapat dibatalkan!"
      },
      deleteNotes: {
        title: "Hapus catatan",
        message:
          "Apakah Anda yakin ingin menghapus {{count}} catatan secara permanen? Tindakan ini tidak dapat dibatalkan!"
      },
      leaveNote: {
        title: "Keluar dari catatan",
        message: "Apakah Anda yakin ingin keluar dari catatan ini? Anda tidak akan dapat melihat atau mengeditnya lagi."
      },
      leaveNotes: {
        title: "Keluar dari catatan-catatan",
        message:
          "Apakah Anda yakin ingin keluar dari {{count}} catatan? Anda tidak akan dapat melihat atau mengeditnya lagi."
      },
      removeParticipant: {
        title: "Hapus peserta",
        message:
          "Apakah Anda yakin ingin menghapus peserta ini? Peserta ini tidak akan dapat melihat atau mengedit catatan ini lagi."
      },
      removeParticipants: {
        title: "Hapus peserta-peserta",
        message:
          "Apakah Anda yakin ingin menghapus {{count}} peserta? Mereka tidak akan dapat melihat atau mengedit catatan ini lagi."
      },
      createTag: {
        title: "Buat tag",
        placeholder: "Nama tag"
      },
      deleteTag: {
        title: "Hapus tag",
        message: "Apakah Anda yakin ingin menghapus tag ini? Tindakan ini tidak dapat dibatalkan!"
      },
      deleteTags: {
        title: "Hapus tag",
        message: "Apakah Anda yakin ingin menghapus {{count}} tag? Tindakan ini tidak dapat dibatalkan!"
      },
      renameTag: {
        title: "Ganti nama tag",
        placeholder: "Nama tag baru"
      }
    },
    header: {
      title: "Catatan",
      selected: "{{count}} dipilih",
      menu: {
        settings: "Pengaturan"
      },
      dropdown: {
        types: {
          markdown: "Markdown",
          checklist: "Daftar periksa",
          text: "Teks",
          rich: "Teks kaya",
          code: "Kode"
        },
        items: {
          selectAll: "Pilih semua",
          deselectAll: "Batalkan semua pilihan"
        }
      }
    },
    content: {
      tools: {
        bold: "Tebal",
        italic: "Miring",
        underline: "Garis bawah",
        strike: "Coret",
        heading: "Judul",
        bulletList: "Daftar berbutir",
        orderedList: "Daftar bernomor",
        quote: "Kutipan",
        code: "Kode",
        link: "Tautan",
        undo: "Urungkan",
        redo: "Ulangi"
      },
      placeholders: {
        text: "Tulis teks Anda di sini...",
        code: "Tulis kode Anda di sini..."
      }
    }
  },
  listEmpty: {
    error: "Terjadi kesalahan, silakan coba lagi nanti",
    empty: "Tidak ada yang ditemukan",
    emptySearch: "Tidak ada yang cocok dengan pencarian ini"
  },
  settings: {
    advanced: {
      title: "Lanjutan",
      prompts: {
        clearCache: {
          title: "Kosongkan cache",
          message:
            "Mengosongkan cache akan menghapus file sementara. Unggahan atau unduhan yang sedang berlangsung dapat terganggu. Apakah Anda yakin ingin melanjutkan?"
        },
        clearThumbnails: {
          title: "Hapus thumbnail",
          message:
            "Jika thumbnail dihapus, aplikasi akan mengunduh ulang setiap thumbnail yang terlihat. Apakah Anda yakin ingin melanjutkan?"
        },
        clearTrackPlayer: {
          title: "Kosongkan pemutar musik",
          message:
            "Mengosongkan cache pemutar musik akan menghapus track dan gambar yang tersimpan di cache. Waktu pemuatan dapat menjadi lebih lama. Apakah Anda yakin ingin melanjutkan?"
        },
        clearOfflineFiles: {
          title: "Hapus file offline",
          message:
            "Salinan lokal semua file yang tersedia offline akan dihapus dari perangkat ini. Apakah Anda yakin ingin melanjutkan?"
        }
      },
      items: {
        clearCache: "Kosongkan cache",
        clearThumbnails: "Hapus thumbnail",
        clearTrackPlayer: "Kosongkan pemutar musik",
        clearOfflineFiles: "Hapus file offline",
        fileProviderCache: "Cache FileProvider",
        documentsProviderCache: "Cache DocumentsProvider",
        documentsProviderCacheInfo:
          "Cache Documents Provider mempercepat akses ke file saat Anda menggunakan Orvex di aplikasi lain.",
        fileProviderCacheInfo:
          "Cache FileProvider mempercepat akses ke file saat Anda menggunakan Orvex di aplikasi lain."
      }
    },
    contacts: {
      title: "Kontak",
      tabs: {
        all: "Semua",
        online: "Online",
        offline: "Offline",
        blocked: "Diblokir",
        requests: "Permintaan",
        pending: "Terkirim"
      },
      listEmpty: {
        all: {
          error: "Terjadi kesalahan saat memuat kontak Anda, silakan coba lagi nanti",
          empty: "Tidak ada kontak",
          emptySearch: "Tidak ada kontak yang cocok dengan pencarian ini"
        },
        online: {
          error: "Terjadi kesalahan saat memuat kontak Anda, silakan coba lagi nanti",
          empty: "Tidak ada kontak yang online",
          emptySearch: "Tidak ada kontak online yang cocok dengan pencarian ini"
        },
        offline: {
          error: "Terjadi kesalahan saat memuat kontak Anda, silakan coba lagi nanti",
          empty: "Tidak ada kontak yang offline",
          emptySearch: "Tidak ada kontak offline yang cocok dengan pencarian ini"
        },
        blocked: {
          error: "Terjadi kesalahan saat memuat kontak Anda, silakan coba lagi nanti",
          empty: "Tidak ada kontak yang diblokir",
          emptySearch: "Tidak ada kontak diblokir yang cocok dengan pencarian ini"
        },
        requests: {
          error: "Terjadi kesalahan saat memuat permintaan kontak Anda, silakan coba lagi nanti",
          empty: "Tidak ada permintaan kontak",
          emptySearch: "Tidak ada permintaan kontak yang cocok dengan pencarian ini"
        },
        pending: {
          error: "Terjadi kesalahan saat memuat permintaan kontak Anda, silakan coba lagi nanti",
          empty: "Tidak ada permintaan kontak terkirim",
          emptySearch: "Tidak ada permintaan kontak terkirim yang cocok dengan pencarian ini"
        }
      },
      prompts: {
        removeContact: {
          title: "Hapus kontak",
          message: "Apakah Anda yakin ingin menghapus kontak ini?",
          success: "{{email}} dihapus"
        },
        removeContacts: {
          title: "Hapus kontak-kontak",
          message: "Apakah Anda yakin ingin menghapus {{count}} kontak?",
          success: "{{count}} kontak dihapus"
        },
        blockContact: {
          title: "Blokir kontak",
          message: "Apakah Anda yakin ingin memblokir kontak ini?",
          success: "{{email}} diblokir"
        },
        blockContacts: {
          title: "Blokir kontak-kontak",
          message: "Apakah Anda yakin ingin memblokir {{count}} kontak?",
          success: "{{count}} kontak diblokir"
        },
        unblockContact: {
          title: "Buka blokir kontak",
          message: "Apakah Anda yakin ingin membuka blokir kontak ini?",
          success: "{{email}} tidak lagi diblokir"
        },
        unblockContacts: {
          title: "Buka blokir kontak-kontak",
          message: "Apakah Anda yakin ingin membuka blokir {{count}} kontak?",
          success: "{{count}} kontak tidak lagi diblokir"
        },
        sendRequest: {
          title: "Kirim permintaan kontak",
          placeholder: "Alamat email pengguna Orvex",
          success: "Permintaan kontak dikirim ke {{email}}"
        }
      }
    },
    events: {
      title: "Aktivitas",
      event: "Aktivitas",
      events: "Aktivitas",
      listEmpty: {
        error: "Terjadi kesalahan saat memuat aktivitas Anda, silakan coba lagi nanti",
        empty: "Tidak ada aktivitas",
        emptySearch: "Tidak ada aktivitas yang cocok dengan pencarian ini"
      },
      eventInfo: {
        "2faDisabled": "2FA dinonaktifkan",
        "2faEnabled": "2FA diaktifkan",
        deleteFilePermanently: "{{name}} dihapus secara permanen",
        deleteAll: "Semua folder dan file dihapus secara permanen",
        codeRedeemed: 'Kode "{{code}}" ditukarkan',
        baseFolderCreated: "Folder dasar dibuat",
        deleteFolderPermanently: "{{name}} dihapus secara permanen",
        deleteUnfinished: "Unggahan yang belum selesai dihapus",
        login: "Berhasil masuk",
        deleteVersioned: "Semua versi lama file dihapus",
        emailChangeAttempt: "Percobaan mengubah alamat email",
        emailChanged: "Alamat email diubah",
        passwordChanged: "Kata sandi diubah",
        failedLogin: "Percobaan masuk gagal",
        fileLinkEdited: "Tautan publik untuk {{name}} diedit",
        fileMetadataChanged: "Metadata untuk {{name}} diubah",
        fileMoved: "{{name}} dipindahkan",
        fileRenamed: "{{oldName}} berganti nama menjadi {{newName}}",
        fileShared: "{{name}} dibagikan dengan {{email}}",
        fileUploaded: "{{name}} diunggah",
        fileRestored: "{{name}} dipulihkan",
        fileRm: "{{name}} dihapus",
        fileTrash: "{{name}} dipindahkan ke sampah",
        fileVersioned: "{{name}} disimpan sebagai versi baru",
        folderColorChanged: "Warna folder {{name}} diubah",
        folderLinkEdited: "Tautan publik folder diedit",
        folderMetadataChanged: "Metadata folder {{name}} diubah",
        folderMoved: "Folder {{name}} dipindahkan",
        folderRenamed: "Folder {{oldName}} berganti nama menjadi {{newName}}",
        folderShared: "Folder {{name}} dibagikan dengan {{email}}",
        folderRestored: "Folder {{name}} dipulihkan",
        folderTrash: "Folder {{name}} dipindahkan ke sampah",
        itemFavorited: "{{name}} ditambahkan ke favorit",
        itemUnfavorited: "{{name}} dihapus dari favorit",
        removedSharedInItems: "Menghapus item yang dibagikan oleh {{email}}",
        removedSharedOutItems: "Berhenti membagikan item dengan {{email}}",
        requestAccountDeletion: "Penghapusan akun diajukan",
        subFolderCreated: "Folder {{name}} dibuat",
        trashEmptied: "Sampah dikosongkan",
        versionedFileRestored: "Versi {{name}} dipulihkan"
      }
    },
    biometric: {
      title: "Keamanan",
      lockAppAfter: {
        never: "Tidak pernah",
        immediately: "Segera",
        oneMinute: "1 menit",
        fiveMinutes: "5 menit",
        tenMinutes: "10 menit",
        fifteenMinutes: "15 menit",
        thirtyMinutes: "30 menit",
        oneHour: "1 jam",
        minutes: "{{minutes}} menit"
      },
      items: {
        biometricAuth: "Autentikasi biometrik",
        lockAppAfter: "Kunci otomatis",
        pinOnly: "Hanya PIN"
      },
      prompts: {
        enable: {
          title: "Atur PIN cadangan",
          placeholder: "PIN Cadangan"
        },
        enableConfirm: {
          title: "Konfirmasi PIN cadangan",
          placeholder: "Konfirmasi PIN"
        },
        disable: {
          title: "Nonaktifkan autentikasi biometrik",
          message: "Apakah Anda yakin ingin menonaktifkan otentikasi biometrik?"
        },
        fileProvider: {
          title: "Penyedia file aktif",
          message:
            "Mengaktifkan autentikasi biometrik akan menonaktifkan penyedia file. Artinya, Anda tidak akan dapat mengakses file Anda di aplikasi lain melalui penyedia file Orvex. Apakah Anda ingin melanjutkan?"
        },
        documentsProvider: {
          title: "Penyedia dokumen aktif",
          message:
            "Mengaktifkan autentikasi biometrik akan menonaktifkan penyedia dokumen. Artinya, Anda tidak akan dapat mengakses file Anda di aplikasi lain melalui penyedia dokumen Orvex. Apakah Anda ingin melanjutkan?"
        }
      },
      errors: {
        pinTooShort: "PIN cadangan harus terdiri dari minimal 4 digit.",
        pinTooLong: "PIN cadangan tidak boleh lebih dari 128 digit.",
        pinNotMatching: "PIN cadangan tidak cocok.",
        biometricAuthNotAvailable:
          "Autentikasi biometrik tidak tersedia di perangkat ini. Silakan aktifkan autentikasi hanya dengan PIN atau gunakan perangkat yang mendukung autentikasi biometrik."
      }
    },
    security: {
      title: "Keamanan",
      items: {
        changePassword: "Ubah kata sandi",
        "2fa": "Otentikasi Dua Faktor",
        biometricAuth: "Autentikasi biometrik",
        exportMasterKeys: "Ekspor kunci master"
      },
      prompts: {
        changePassword1: {
          title: "Ubah kata sandi",
          message:
            "Setelah mengubah kata sandi, Anda akan keluar dari akun dan perlu masuk lagi dengan kata sandi baru Anda."
        },
        currentPassword: {
          title: "Kata sandi Anda saat ini",
          placeholder: "Kata sandi saat ini"
        },
        newPassword: {
          title: "Kata sandi baru Anda",
          placeholder: "Kata sandi baru"
        },
        confirmNewPassword: {
          title: "Konfirmasi kata sandi baru",
          placeholder: "Konfirmasi kata sandi"
        }
      },
      errors: {
        passwordsDoNotMatch: "Kata sandi baru tidak cocok.",
        unknownOutcome:
          "Koneksi terputus dan kata sandi Anda mungkin sudah diubah. Jika diminta masuk lagi, gunakan kata sandi yang baru.",
        weak: "Kata sandi baru Anda terlalu lemah. Silakan pilih kata sandi yang lebih kuat dengan minimal 10 karakter serta kombinasi huruf besar, huruf kecil, angka, dan karakter khusus."
      }
    },
    twoFactorAuth: {
      title: "Keamanan",
      copyKey: "Salin kunci",
      copied: "Kunci disalin ke papan klip",
      recoveryKeysMissing:
        "Kunci pemulihan tidak diterima. Nonaktifkan lalu aktifkan kembali otentikasi dua faktor untuk mendapatkan yang baru.",
      items: {
        "2fa": "Otentikasi Dua Faktor"
      },
      prompts: {
        enable: {
          title: "Masukkan kode",
          placeholder: "Kode"
        }
      }
    },
    account: {
      title: "Akun",
      items: {
        changeAvatar: "Ubah avatar",
        emailAddress: "Alamat email",
        personalInformation: "Informasi Pribadi",
        nickname: "Nama panggilan",
        gdpr: "Informasi GDPR",
        more: "Pengaturan akun lainnya",
        fileVersioning: "Versi file",
        fileVersioningInfo: "Aktifkan versi file untuk menyimpan versi sebelumnya dari file Anda.",
        loginAlerts: "Peringatan masuk",
        loginAlertsInfo: "Dapatkan peringatan saat akun Anda diakses.",
        deleteVersionedFiles: "Hapus versi lama file",
        deleteAllFilesAndDirectories: "Hapus semua file dan folder",
        logout: "Keluar",
        requestAccountDeletion: "Ajukan penghapusan akun",
        requestAccountDeletionInfo:
          "Ajukan penghapusan akun. Kami akan mengirimkan email berisi petunjuk selanjutnya kepada Anda."
      },
      prompts: {
        logout: {
          title: "Keluar",
          revoked:
            "Perangkat ini tidak lagi memiliki akses ke akun Anda, misalnya karena kata sandi Anda diubah di tempat lain. Keluar di sini, lalu masuk lagi.",
          unsaved: "Berikut ini tidak dapat disimpan atau dikirim, dan akan hilang: {{names}}",
          message: "Apakah Anda yakin ingin keluar? Anda perlu masuk lagi untuk mengakses akun Anda."
        },
        deleteAccount: {
          title: "Ajukan penghapusan akun",
          message:
            "Apakah Anda yakin ingin mengajukan penghapusan akun? Anda akan menerima email berisi petunjuk selanjutnya."
        },
        "2fa": {
          title: "Otentikasi Dua Faktor",
          placeholder: "Kode"
        },
        deleteAllFilesAndDirectories1: {
          title: "Hapus semua file dan folder",
          message: "Apakah Anda yakin ingin menghapus semua file dan folder? Tindakan ini tidak dapat dibatalkan!"
        },
        deleteAllFilesAndDirectories2: {
          title: "Hapus semua file dan folder",
          message: "Apakah Anda benar-benar yakin? Tindakan ini tidak dapat dibatalkan!"
        },
        deleteVersionedFiles1: {
          title: "Hapus versi lama file",
          message: "Apakah Anda yakin ingin menghapus semua versi lama file Anda? Tindakan ini tidak dapat dibatalkan!"
        },
        deleteVersionedFiles2: {
          title: "Hapus versi lama file",
          message: "Apakah Anda benar-benar yakin? Tindakan ini tidak dapat dibatalkan!"
        },
        changeEmail: {
          newEmail: {
            title: "Alamat email baru",
            placeholder: "Alamat email baru"
          },
          confirmEmail: {
            title: "Konfirmasi alamat email baru",
            placeholder: "Konfirmasi alamat email baru"
          },
          password: {
            title: "Kata sandi Anda",
            placeholder: "Kata sandi"
          }
        },
        updateNickname: {
          title: "Ubah nama panggilan",
          placeholder: "Nama panggilan baru"
        },
        more: {
          title: "Buka Aplikasi Web",
          message: "Pengaturan lainnya tersedia di aplikasi web. Apakah Anda ingin membukanya sekarang?"
        }
      },
      errors: {
        notAPicture: "File ini bukan gambar.",
        emailsNotMatching: "Alamat email baru tidak cocok.",
        avatarLimit: "Ukuran gambar avatar melebihi batas 3 MiB."
      }
    },
    index: {
      title: "Pengaturan",
      back: "Kembali",
      items: {
        used: "{{used}} dari {{max}} digunakan ({{percentage}}%)",
        security: "Keamanan",
        events: "Aktivitas",
        cameraUpload: "Unggahan kamera",
        fileProvider: "Penyedia file",
        fileProviderInfo: "Aktifkan integrasi File iOS untuk mengakses file Anda di luar aplikasi.",
        documentsProvider: "Penyedia dokumen",
        documentsProviderInfo: "Aktifkan integrasi File Android untuk mengakses file Anda di luar aplikasi.",
        contacts: "Kontak",
        advanced: "Lanjutan",
        account: "Akun",
        appearance: "Tampilan"
      },
      prompts: {
        fileProvider: {
          title: "Autentikasi biometrik aktif",
          message:
            "Mengaktifkan penyedia file akan menonaktifkan otentikasi biometrik. Artinya, Anda tidak akan dapat membuka kunci aplikasi dengan otentikasi biometrik. Apakah Anda ingin melanjutkan?"
        },
        documentsProvider: {
          title: "Autentikasi biometrik aktif",
          message:
            "Mengaktifkan penyedia dokumen akan menonaktifkan otentikasi biometrik. Artinya, Anda tidak akan dapat membuka kunci aplikasi dengan otentikasi biometrik. Apakah Anda ingin melanjutkan?"
        }
      }
    },
    appearance: {
      title: "Tampilan",
      items: {
        startOn: "Layar awal",
        startOn_home: "Beranda",
        startOn_drive: "Drive",
        startOn_photos: "Foto",
        startOn_chats: "Obrolan",
        startOn_notes: "Catatan"
      }
    },
    personal: {
      title: "Informasi Pribadi",
      items: {
        firstName: "Nama depan",
        lastName: "Nama belakang",
        city: "Kota",
        country: "Negara",
        companyName: "Nama perusahaan",
        vatId: "ID PPN",
        street: "Jalan",
        postalCode: "Kode pos",
        streetNumber: "Nomor rumah"
      },
      prompts: {
        edit: {
          title: "Edit"
        }
      }
    }
  },
  photos: {
    title: "Foto",
    list: {
      empty: "Belum ada foto",
      emptySearch: "Tidak ada foto yang cocok dengan pencarian ini",
      error: "Terjadi kesalahan saat memuat foto Anda, silakan coba lagi nanti"
    },
    state: {
      paused: "Dijeda",
      synced: "Tersinkronkan",
      syncing: "Menyinkronkan",
      syncingProgress: "{{done}} dari {{total}} item disinkronkan"
    },
    menu: {
      settings: "Pengaturan"
    },
    header: {
      selected: "{{count}} dipilih"
    },
    settings: {
      albums: {
        title: "Album",
        item: {
          missing: "Hilang atau sudah diganti namanya",
          subTitle: "{{count}} item"
        },
        list: {
          empty: "Tidak ada album",
          emptySearch: "Tidak ada album yang cocok dengan pencarian ini",
          error: "Terjadi kesalahan saat memuat album Anda, silakan coba lagi nanti"
        }
      },
      index: {
        title: "Pengaturan",
        items: {
          enabled: "Diaktifkan",
          albums: "Album",
          albumsInfo: "Pilih album yang akan disertakan dalam unggahan kamera.",
          cloudDirectory: "Folder cloud",
          cloudDirectoryNotSet: "Belum diatur",
          videos: "Video",
          videosInfo: "Sertakan video dalam unggahan kamera.",
          cellular: "Data seluler",
          cellularInfo: "Izinkan unggahan kamera melalui data seluler. Penggunaan data dapat menjadi tinggi.",
          background: "Di latar belakang",
          backgroundInfo:
            "Izinkan unggahan kamera di latar belakang. Penggunaan baterai dapat menjadi tinggi. Unggahan di latar belakang hanya mencakup gambar, bukan video. Tidak berfungsi jika aplikasi ditutup paksa.",
          lowBattery: "Baterai lemah",
          lowBatteryInfo: "Nonaktifkan unggahan kamera saat baterai lemah.",
          compress: "Kompres",
          compressInfo:
            "Kompres foto untuk menghemat ruang penyimpanan. Kualitas foto dapat berkurang. Kompresi JPG dengan kualitas 80%.",
          permissionsError: "Kesalahan izin",
          permissionsErrorInfo: "Harap izinkan aplikasi mengakses foto dan video Anda di pengaturan sistem.",
          onlyDeltasAfterActivation: "Hanya yang baru",
          onlyDeltasAfterActivationInfo:
            "Jika diaktifkan, hanya foto dan video yang diambil setelah unggahan kamera diaktifkan yang akan diunggah."
        },
        errors: {
          noPermissions: "Anda perlu memberikan izin media untuk mengakses foto Anda.",
          noAlbumsSelected: "Silakan pilih minimal satu album sebagai sumber foto yang akan diunggah.",
          invalidCloudDirectory: "Folder cloud yang dipilih tidak valid. Silakan pilih folder yang valid."
        }
      }
    }
  },
  tabBar: {
    home: "Beranda",
    drive: "Drive",
    photos: "Foto",
    notes: "Catatan",
    chats: "Obrolan",
    settings: "Pengaturan"
  },
  auth: {
    registrationSuccessful: "Pendaftaran berhasil! Silakan periksa email Anda untuk mengonfirmasi akun Anda.",
    prompts: {
      "2fa": {
        title: "Otentikasi Dua Faktor",
        placeholder: "Kode"
      },
      resendConfirmation: {
        title: "Kirim ulang konfirmasi",
        placeholder: "Alamat email",
        success: "Email konfirmasi dikirim ke {{email}} jika alamat tersebut terdaftar."
      },
      forgotPassword: {
        title: "Lupa kata sandi",
        placeholder: "Alamat email",
        success:
          "Jika alamat email tersebut terdaftar, Anda akan menerima email berisi petunjuk untuk mengatur ulang kata sandi Anda."
      }
    },
    index: {
      signUp: "Daftar gratis",
      login: "Masuk",
      hero: {
        first: "Dienkripsi ujung-ke-ujung",
        second: "Platform Cloud"
      }
    },
    login: {
      title: "Masuk",
      welcome: "Selamat datang kembali!",
      loginUsingCreds: "Masuk dengan email dan kata sandi Anda",
      forgotPassword: "Lupa kata sandi?",
      login: "Masuk",
      signUp: "Daftar gratis",
      next: "Berikutnya",
      submit: "Masuk",
      header: {
        cancel: "Batalkan"
      },
      errors: {
        emptyFields: "Silakan isi semua kolom."
      },
      form: {
        email: {
          label: "Alamat email",
          placeholder: "Masukkan alamat email Anda"
        },
        password: {
          label: "Kata sandi",
          placeholder: "Masukkan kata sandi Anda"
        }
      }
    },
    register: {
      title: "Daftar",
      createAccount: "Buat akun",
      resendConfirmationEmail: "Kirim ulang email konfirmasi",
      next: "Berikutnya",
      header: {
        cancel: "Batalkan",
        title: "Daftar"
      },
      hero: {
        create: "Buat akun gratis Anda",
        description: "Tentukan email dan kata sandi untuk mulai menggunakan akun Orvex Anda."
      },
      form: {
        email: {
          label: "Alamat email",
          placeholder: "Masukkan alamat email Anda"
        },
        confirmEmail: {
          label: "Konfirmasi alamat email",
          placeholder: "Konfirmasi alamat email Anda"
        },
        password: {
          label: "Kata sandi",
          placeholder: "Masukkan kata sandi Anda"
        },
        confirmPassword: {
          label: "Konfirmasi kata sandi",
          placeholder: "Konfirmasi kata sandi Anda"
        }
      },
      passwordStrength: {
        length: "Panjang",
        uppercase: "Huruf besar",
        lowercase: "Huruf kecil",
        numbers: "Angka",
        specialCharacters: "Karakter khusus",
        weak: "Lemah",
        medium: "Medium",
        strong: "Kuat",
        best: "Sangat kuat"
      },
      errors: {
        emptyFields: "Silakan isi semua kolom.",
        passwordsDoNotMatch: "Kata sandi tidak cocok.",
        emailAddressesDoNotMatch: "Alamat email tidak cocok.",
        weakPassword:
          "Kata sandi Anda terlalu lemah. Silakan pilih kata sandi yang lebih kuat dengan minimal 10 karakter serta kombinasi huruf besar, huruf kecil, angka, dan karakter khusus."
      }
    }
  },
  editPublicLink: {
    title: "Edit tautan publik",
    cancel: "Batalkan",
    shareDialogTile: "Tautan publik Orvex",
    unsavedChanges: "Perubahan belum disimpan",
    prompts: {
      keepPassword: "Server tidak dapat membaca kata sandi tautan. Masukkan lagi untuk mempertahankannya.",
      editPassword: {
        title: "Edit kata sandi",
        placeholder: "Kosongkan untuk menghapus"
      }
    },
    items: {
      enabled: "Diaktifkan",
      password: "Kata sandi",
      edit: "Edit",
      expiration: "Masa berlaku",
      expirationNever: "Selamanya",
      expiration1h: "1 jam",
      expiration6h: "6 jam",
      expiration12h: "12 jam",
      expiration1d: "1 hari",
      expiration3d: "3 hari",
      expiration7d: "7 hari",
      expiration14d: "14 hari",
      expiration30d: "30 hari",
      downloadButton: "Tombol unduh",
      shareLink: "Bagikan tautan"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "Pilih kontak",
      cancel: "Batalkan",
      done: "Selesai",
      selectContact: "Pilih kontak"
    },
    toolbar: {
      selected: "{{countOrName}} dipilih"
    },
    list: {
      footer: "{{count}} kontak",
      empty: "Belum ada kontak",
      emptySearch: "Tidak ada kontak yang cocok dengan pencarian ini",
      error: "Terjadi kesalahan saat memuat kontak Anda, silakan coba lagi nanti"
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "Pilih item",
      cancel: "Batalkan",
      done: "Selesai",
      selectItem: "Pilih item",
      selectFile: "Pilih file",
      selectDirectory: "Pilih folder",
      selectFiles: "Pilih file-file",
      selectDirectories: "Pilih folder",
      drive: "Drive",
      selectRoot: "Pilih drive cloud",
      selectParent: "Pilih {{parent}}"
    },
    toolbar: {
      selected: "{{countOrName}} dipilih"
    },
    list: {
      footer: "{{count}} item",
      empty: "Belum ada yang diunggah",
      emptySearch: "Tidak ada item yang cocok dengan pencarian ini",
      error: "Terjadi kesalahan saat memuat file Anda, silakan coba lagi nanti"
    },
    prompts: {
      createDirectory: {
        title: "Buat folder",
        placeholder: "Nama folder",
        success: "{{name}} dibuat"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "{{countOrName}} dipilih",
    header: {
      selectPlaylists: "Pilih playlist",
      cancel: "Batalkan",
      done: "Selesai",
      selectPlaylist: "Pilih playlist"
    },
    toolbar: {
      selected: "{{countOrName}} dipilih"
    },
    list: {
      footer: "{{count}} playlist",
      empty: "Belum ada playlist",
      emptySearch: "Tidak ada playlist yang cocok dengan pencarian ini",
      error: "Terjadi kesalahan saat memuat playlist Anda, silakan coba lagi nanti"
    },
    item: {
      subTitle: "{{count}} track, diperbarui {{date}}"
    },
    prompts: {
      createPlaylist: {
        title: "Buat playlist",
        placeholder: "Nama playlist"
      }
    }
  },
  shareIntent: {
    header: {
      title: "Simpan ke Orvex",
      cancel: "Batalkan",
      upload: "Unggah"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "{{count}} track, diperbarui {{date}}",
      menu: {
        play: "Putar",
        delete: "Hapus",
        addToQueue: "Tambahkan ke antrean",
        cancel: "Batalkan"
      }
    },
    list: {
      footer: "{{count}} playlist",
      empty: "Belum ada playlist",
      emptySearch: "Tidak ada playlist yang cocok dengan pencarian ini",
      error: "Terjadi kesalahan saat memuat playlist Anda, silakan coba lagi nanti"
    },
    playlist: {
      item: {
        menu: {
          play: "Putar",
          addToPlaylist: "Tambahkan ke playlist",
          addToQueue: "Tambahkan ke antrean",
          removeFromPlaylist: "Hapus dari playlist",
          cancel: "Batalkan"
        }
      },
      list: {
        footer: "{{count}} track",
        empty: "Belum ada track",
        emptySearch: "Tidak ada track yang cocok dengan pencarian ini",
        error: "Terjadi kesalahan saat memuat track Anda, silakan coba lagi nanti"
      }
    },
    bottom: {
      clearQueue: "Kosongkan antrean",
      position: "Posisi",
      shuffle: "Acak",
      previous: "Track sebelumnya",
      next: "Track berikutnya",
      repeatOff: "Ulangi: nonaktif",
      repeatTrack: "Ulangi: track",
      repeatQueue: "Ulangi: antrean",
      unknownTitle: "Judul tidak dikenal",
      unknownArtist: "Artis tidak dikenal",
      noTrackQueued: "Tidak ada track dalam antrean"
    },
    prompts: {
      createPlaylist: {
        title: "Buat playlist",
        placeholder: "Nama playlist"
      },
      deletePlaylist: {
        title: "Hapus playlist",
        message: "Apakah Anda yakin ingin menghapus playlist ini? Tindakan ini tidak dapat dibatalkan!"
      }
    },
    header: {
      title: "Playlist"
    }
  },
  transfers: {
    info: "Mentransfer {{ongoingTransfers}} item dengan kecepatan {{speed}}, {{remaining}} tersisa",
    infoNoTime: "Mentransfer {{ongoingTransfers}} item dengan kecepatan {{speed}}",
    noOngoingTransfers: "Tidak ada transfer yang berlangsung",
    notUploaded: "{{missing}} dari {{total}} file tidak dapat diunggah. {{reason}}",
    interrupted: "Aplikasi ditutup saat pengunggahan berlangsung.",
    header: {
      title: "Transfer",
      back: "Kembali"
    },
    list: {
      empty: "Belum ada transfer",
      emptySearch: "Tidak ada transfer yang cocok dengan pencarian ini",
      error: "Terjadi kesalahan saat memuat transfer Anda, silakan coba lagi nanti"
    },
    transfer: {
      resume: "Lanjutkan",
      pause: "Jeda",
      cancel: "Batalkan",
      cancelAll: "Batalkan semua",
      stop: "Hentikan",
      stopAll: "Hentikan semua"
    }
  },
  textEditor: {
    unsavedChanges: "Perubahan belum disimpan",
    savedBeside: "File ini telah diubah atau dihapus. Teks Anda telah disimpan sebagai {{name}}.",
    readOnly: "Hanya baca",
    savedSuccess: "Berhasil disimpan",
    saved: "Tersimpan",
    header: {
      back: "Kembali"
    }
  },
  contacts: {
    menu: {
      remove: "Hapus",
      block: "Blokir",
      unblock: "Buka Blokir",
      cancel: "Batalkan",
      accept: "Terima",
      decline: "Tolak"
    }
  },
  biometric: {
    appLockedFor: "Aplikasi terkunci selama {{seconds}} detik",
    authenticateUsingPin: "Otentikasi dengan PIN Anda",
    authenticateUsingBiometrics: "Otentikasi dengan Biometrik",
    prompts: {
      pin: {
        title: "Masukkan PIN Anda",
        placeholder: "PIN"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "Terlalu banyak percobaan yang salah. Silakan coba lagi nanti.",
      incorrectPin: "PIN salah. Silakan coba lagi."
    }
  },
  offlineListHeader: {
    title: "Mode offline"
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
 * As a default export, the object is named by whoever imports it, so the short local name id does
 * not have to be used elsewhere. Importers share this one object rather than receiving copies, and
 * it is not frozen: a write to it at run time would change the text for everyone holding it, so
 * treat it as read-only.
 */
export default id
