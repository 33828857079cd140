/*
 * Supplies the Thai interface text as one nested object of plain strings, grouped by screen or
 * feature, with shared wording such as errors and default dialog buttons in groups of their own.
 * There is no logic here: a text is found by its key path, for example drive.list.empty, and
 * values in double braces are left for the consumer to fill in. The Catalogue type from the
 * English module is the contract the object is checked against, so key changes have to be kept in
 * step with it. Being a type-only import, it is erased on compilation and loads no English text at
 * run time.
 */
import type { Catalogue } from "./en"

/**
 * Key names and the names inside double braces must stay untranslated; only the surrounding Thai
 * may change. With count = 3, "เลือก {{count}} รายการ" should read "เลือก 3 รายการ", and a renamed
 * placeholder would no longer match the value passed for it. In the _one and _other pairs of the
 * drive item menu, only the _other text carries {{count}}; the suffixes in startOn_home and its
 * siblings name screens instead. Limits quoted in messages, such as 4 to 128 PIN digits or 3 MiB
 * for avatars, are fixed text and must be edited by hand if the limit changes.
 */
const th = {
  copiedToClipboard: "คัดลอกไปยังคลิปบอร์ดแล้ว",
  loading: "กำลังโหลด",
  localAuthentication: {
    cancelLabel: "ยกเลิก",
    promptMessage: "ยืนยันตัวตนเพื่อดำเนินการต่อ"
  },
  errors: {
    title: "ข้อผิดพลาด",
    cannotOpenURL: "ไม่สามารถเปิด URL ได้",
    passwordProtected: "เอกสารนี้มีการป้องกันด้วยรหัสผ่าน",
    screenFailed: "ไม่สามารถแสดงหน้าจอนี้ได้",
    tryAgain: "ลองอีกครั้ง",
    youAreOffline: "ขณะนี้คุณออฟไลน์อยู่ กรุณาตรวจสอบการเชื่อมต่ออินเทอร์เน็ตของคุณ.",
    notEnoughDiskSpace: "พื้นที่จัดเก็บในเครื่องไม่เพียงพอ",
    filesNotDownloaded: "ดาวน์โหลดไม่สำเร็จ {{missing}} จาก {{total}} ไฟล์:",
    sharingNotAvailable: "ไม่สามารถแชร์บนอุปกรณ์นี้ได้",
    nameTaken: "มีรายการชื่อนี้อยู่แล้ว",
    invalidName: "ไม่สามารถใช้ชื่อนี้ได้",
    tooLarge: "เนื้อหามีขนาดใหญ่เกินไป",
    wrongCredentials: "ที่อยู่อีเมลหรือรหัสผ่านไม่ถูกต้อง",
    wrongPassword: "รหัสผ่านไม่ถูกต้อง",
    wrongCode: "รหัสไม่ถูกต้อง",
    emailNotConfirmed: "กรุณายืนยันที่อยู่อีเมลของคุณก่อน",
    emailTaken: "ที่อยู่อีเมลนี้ลงทะเบียนไว้แล้ว",
    userNotFound: "ไม่มีผู้ใช้ที่ใช้ที่อยู่อีเมลนี้",
    openInAnotherTab: "Orvex เปิดอยู่ในแท็บอื่น กรุณาปิดแท็บนั้นเพื่อใช้งานต่อที่นี่",
    cannotStart: "ไม่สามารถเปิด Orvex ในเบราว์เซอร์นี้ได้",
    fileChanged: "ไฟล์นี้ถูกแก้ไขหรือลบไปแล้ว โปรดเปิดอีกครั้งจากไดเรกทอรีของไฟล์",
    itemNoLongerExists: "ไม่มีรายการนี้แล้ว",
    publicLinkNoLongerExists: "ไม่มีลิงก์สาธารณะนี้แล้ว",
    playlistNoLongerExists: "ไม่มีเพลย์ลิสต์นี้แล้ว",
    trackCannotBePlayed: "ไม่สามารถเล่นเพลงนี้ได้"
  },
  alertPrompt: {
    defaults: {
      title: "ชื่อเรื่อง",
      okText: "ตกลง",
      cancelText: "ยกเลิก"
    },
    leaveWithoutSaving: "คุณต้องการออกโดยไม่บันทึกการเปลี่ยนแปลงหรือไม่?",
    exportMasterKeys: {
      title: "ส่งออกกุญแจหลัก",
      message: "คุณยังไม่ได้ส่งออกกุญแจหลักของคุณ ขอแนะนำอย่างยิ่งให้ส่งออกตอนนี้ และเก็บไว้ในที่ปลอดภัย.",
      okText: "ส่งออก",
      cancelText: "บันทึกไว้ทีหลัง"
    },
    storageUsageOverLimit: {
      title: "ใช้พื้นที่จัดเก็บเกินขีดจำกัด",
      message: "ท่านใช้พื้นที่จัดเก็บเกินขีดจำกัดแล้ว กรุณาเพิ่มพื้นที่ว่างหรืออัปเกรดแพ็กเกจของท่าน เพื่อไม่ให้ข้อมูลถูกลบ",
      okText: "อัปเกรด",
      cancelText: "บันทึกไว้ทีหลัง"
    },
    exportMasterKeys2: {
      title: "ส่งออกคีย์หลัก",
      message: "ขอแนะนำอย่างยิ่งให้ส่งออกคีย์หลักของคุณ และเก็บไว้ในที่ปลอดภัย หากคุณลืมรหัสผ่านและไม่มีคีย์หลัก คุณจะไม่สามารถเข้าถึงข้อมูลของคุณได้",
      okText: "ส่งออก",
      cancelText: "ยกเลิก"
    }
  },
  inputPrompt: {
    defaults: {
      title: "ชื่อเรื่อง",
      okText: "ตกลง",
      cancelText: "ยกเลิก"
    }
  },
  drive: {
    itemSharedWith: "แบ่งปัน {{name}} กับ {{email}} แล้ว",
    itemShared: "แบ่งปัน {{name}} แล้ว",
    header: {
      title: {
        drive: "ไดรฟ์",
        selected: "เลือก {{count}} รายการ",
        recents: "รายการล่าสุด",
        favorites: "รายการโปรด",
        sharedIn: "แชร์กับคุณ",
        sharedOut: "แชร์กับผู้อื่น",
        offline: "ใช้งานแบบออฟไลน์ได้",
        links: "ลิงก์สาธารณะ",
        trash: "ถังขยะ"
      },
      rightView: {
        selectAll: "เลือกทั้งหมด",
        deselectAll: "ไม่เลือกทั้งหมด",
        actionSheet: {
          cancel: "ยกเลิก",
          noMediaPermissions: "คุณต้องอนุญาตการเข้าถึงสื่อเพื่ออัปโหลดรูปภาพและวิดีโอ",
          itemsUploaded: "อัปโหลดแล้ว {{count}} รายการ",
          directoryNamePlaceholder: "ชื่อไดเรกทอรี",
          textFileNamePlaceholder: "ชื่อไฟล์ข้อความ",
          upload: {
            files: "อัปโหลดไฟล์",
            directory: "อัพโหลดไดเรกทอรี",
            media: "อัปโหลดรูปภาพและวิดีโอ",
            uploaded: "{{name}} อัปโหลดแล้ว",
            emptyDirectory: "ไดเรกทอรีที่เลือกว่างเปล่า"
          },
          create: {
            textFile: "สร้างไฟล์ข้อความ",
            directory: "สร้างไดเรกทอรี",
            photo: "ถ่ายรูป",
            alreadyExists: "มี {{name}} อยู่แล้ว",
            created: "{{name}} สร้างแล้ว"
          }
        },
        dropdown: {
          transfers: "การถ่ายโอน",
          listMode: "ดูแบบรายการ",
          gridMode: "ดูแบบตาราง",
          bulkActions: "การกระทำหลายรายการ",
          sortBy: {
            sortBy: "จัดเรียงตาม",
            ascending: "จากน้อยไปมาก",
            descending: "จากมากไปน้อย",
            name: {
              title: "ชื่อ",
              ascendingTitle: "A ถึง Z",
              descendingTitle: "จาก Z ถึง A"
            },
            uploadDate: {
              title: "วันที่อัปโหลด",
              ascendingTitle: "เก่าสุดก่อน",
              descendingTitle: "ล่าสุดก่อน"
            },
            lastModified: {
              title: "วันที่แก้ไขล่าสุด",
              ascendingTitle: "เก่าสุดก่อน",
              descendingTitle: "ล่าสุดก่อน"
            },
            type: {
              title: "ประเภท",
              ascendingTitle: "จากน้อยไปมาก",
              descendingTitle: "จากมากไปน้อย"
            },
            size: {
              title: "ขนาด",
              ascendingTitle: "เล็กสุดก่อน",
              descendingTitle: "ใหญ่สุดก่อน"
            }
          }
        }
      }
    },
    list: {
      footer: "{{count}} รายการ",
      empty: "ไม่พบรายการ",
      emptySearch: "ไม่พบรายการสำหรับการค้นหานี้",
      error: "เกิดข้อผิดพลาดในการโหลดไดรฟ์ของคุณ กรุณาลองใหม่อีกครั้งในภายหลัง",
      item: {
        menu: {
          select: "เลือก",
          deselect: "ยกเลิกการเลือก",
          download: "ดาวน์โหลด",
          publicLink: "ลิงก์สาธารณะ",
          share: "แบ่งปัน",
          export: "ส่งออก",
          favorite: "โปรด",
          unfavorite: "เลิกโปรด",
          favorited: "รายการโปรด",
          selectAll: "เลือกทั้งหมด",
          deselectAll: "ไม่เลือกทั้งหมด",
          info: "ข้อมูล",
          rename: "ตั้งชื่อใหม่",
          move: "ย้าย",
          copyId: "คัดลอก ID",
          delete: "ลบ",
          trash: "ถังขยะ",
          restore: "กู้คืน",
          preview: "ดูตัวอย่าง",
          deletePermanently: "ลบถาวร",
          open: "เปิด",
          color: "สี",
          copyPath: "คัดลอกเส้นทาง",
          makeAvailableOffline: "ทำให้ใช้งานแบบออฟไลน์ได้",
          removeOffline: "ลบไฟล์ออฟไลน์",
          downloadFolder: "ดาวน์โหลดโฟลเดอร์",
          saveToGallery: "บันทึกลงแกลเลอรี",
          copy: "คัดลอก",
          id: "ID",
          path: "เส้นทาง",
          location: "ตำแหน่ง",
          versionHistory: "ประวัติเวอร์ชัน",
          properties: "คุณสมบัติ",
          clipboard: "คลิปบอร์ด",
          withUser: "กับผู้ใช้",
          removeSharedIn: "ลบออก",
          removeSharedOut: "หยุดแชร์",
          disablePublicLink: "ปิดใช้งานลิงก์",
          availableOffline: "ใช้งานแบบออฟไลน์ได้",
          share_one: "แชร์รายการ",
          share_other: "แชร์ {{count}} รายการ",
          favorite_one: "รายการโปรด",
          favorite_other: "รายการโปรด {{count}} รายการ",
          move_one: "ย้ายรายการ",
          move_other: "ย้าย {{count}} รายการ",
          trash_one: "รายการถังขยะ",
          trash_other: "ลบ {{count}} รายการ"
        }
      }
    },
    search: {
      list: {
        footer: "{{count}} รายการ",
        empty: "ไม่พบรายการ",
        emptySearch: "ไม่พบรายการสำหรับการค้นหานี้",
        error: "เกิดข้อผิดพลาดในการโหลดผลการค้นหา กรุณาลองใหม่อีกครั้งในภายหลัง"
      }
    },
    prompts: {
      renameItem: {
        title: "ตั้งชื่อใหม่",
        placeholder: "ชื่อใหม่"
      },
      trashItem: {
        title: "ย้ายไปที่ถังขยะ",
        message: "คุณแน่ใจหรือว่าต้องการย้ายรายการนี้ไปที่ถังขยะ? คุณสามารถกู้คืนได้ในภายหลัง"
      },
      removeSharedInItem: {
        title: "ลบออก",
        message: "คุณแน่ใจหรือว่าต้องการลบรายการนี้ออกจากรายการที่แชร์กับคุณ? คุณจะไม่สามารถดูหรือเข้าถึงรายการนี้ได้อีก"
      },
      removeSharedOutItem: {
        title: "หยุดแชร์",
        message: "คุณแน่ใจหรือว่าต้องการหยุดแชร์รายการนี้? ผู้ใช้จะไม่สามารถเข้าถึงรายการนี้ได้อีก."
      },
      deletePermanently: {
        title: "ลบถาวร",
        message: "คุณแน่ใจหรือว่าต้องการลบรายการนี้อย่างถาวร? การกระทำนี้ไม่สามารถย้อนกลับได้!"
      },
      trashItems: {
        title: "ย้ายไปที่ถังขยะ",
        message: "คุณแน่ใจหรือว่าต้องการย้าย {{count}} รายการไปที่ถังขยะ? คุณสามารถกู้คืนได้ในภายหลัง"
      },
      deleteItemsPermanently: {
        title: "ลบถาวร",
        message: "คุณแน่ใจหรือว่าต้องการลบ {{count}} รายการอย่างถาวร? การกระทำนี้ไม่สามารถย้อนกลับได้!"
      },
      removeSharedInItems: {
        title: "ลบออก",
        message: "คุณแน่ใจหรือว่าต้องการลบ {{count}} รายการออกจากรายการที่แชร์กับคุณ? คุณจะไม่สามารถดูหรือเข้าถึงรายการเหล่านี้ได้อีก"
      },
      removeSharedOutItems: {
        title: "หยุดแชร์",
        message: "คุณแน่ใจหรือว่าต้องการหยุดแชร์ {{count}} รายการ? ผู้ใช้จะไม่สามารถเข้าถึงรายการเหล่านี้ได้อีก."
      },
      disablePublicLink: {
        title: "ปิดใช้งานลิงก์สาธารณะ",
        message: "คุณแน่ใจหรือว่าต้องการปิดใช้งานลิงก์สาธารณะนี้? ที่อยู่ของลิงก์จะใช้งานไม่ได้อีกต่อไป"
      },
      disablePublicLinks: {
        title: "ปิดใช้งานลิงก์สาธารณะ",
        message: "คุณแน่ใจหรือว่าต้องการปิดใช้งานลิงก์สาธารณะของ {{count}} รายการ? จะไม่สามารถเข้าถึงลิงก์เหล่านี้ได้อีก."
      },
      removeOfflineFiles: {
        title: "ลบไฟล์ออฟไลน์",
        message: "คุณแน่ใจหรือว่าต้องการลบไฟล์ออฟไลน์ {{count}} ไฟล์ออกจากอุปกรณ์นี้? ไฟล์เหล่านี้จะใช้งานแบบออฟไลน์ไม่ได้อีก"
      }
    }
  },
  gallery: {
    noPreviewAvailable: "ไม่มีตัวอย่างให้ดู"
  },
  nwui: {
    search: {
      placeholder: "ค้นหา...",
      cancel: "ยกเลิก"
    }
  },
  sheets: {
    itemInfo: {
      name: "ชื่อ",
      size: "ขนาด",
      type: "ประเภท",
      location: "ตำแหน่ง",
      modified: "แก้ไขเมื่อ",
      uploaded: "อัพโหลดเมื่อ",
      directories: "ไดเรกทอรี",
      files: "ไฟล์",
      notAvailable: "ไม่มีข้อมูล",
      creation: "สร้างเมื่อ",
      directory: "ไดเรกทอรี"
    },
    colorPicker: {
      select: "เลือก",
      cancel: "ยกเลิก"
    }
  },
  fileVersionHistory: {
    header: {
      title: "ประวัติเวอร์ชัน"
    },
    list: {
      empty: "ยังไม่มีเวอร์ชัน",
      emptySearch: "ไม่พบเวอร์ชันสำหรับการค้นหานี้",
      error: "เกิดข้อผิดพลาดในการโหลดเวอร์ชันของไฟล์ กรุณาลองใหม่อีกครั้งในภายหลัง",
      item: {
        current: "เวอร์ชันปัจจุบัน",
        delete: "ลบ",
        restore: "กู้คืน"
      }
    },
    alerts: {
      delete: {
        title: "ลบเวอร์ชัน",
        message: "คุณแน่ใจหรือว่าต้องการลบเวอร์ชันนี้? การกระทำนี้ไม่สามารถย้อนกลับได้!",
        confirm: "ลบ",
        cancel: "ยกเลิก"
      },
      restore: {
        title: "กู้คืนเวอร์ชัน",
        message: "คุณแน่ใจหรือว่าต้องการกู้คืนเวอร์ชันนี้? ไฟล์ปัจจุบันจะถูกเขียนทับ.",
        confirm: "กู้คืน",
        cancel: "ยกเลิก"
      }
    }
  },
  home: {
    title: "หน้าแรก",
    container: {
      recents: {
        title: "รายการล่าสุด"
      },
      favorites: {
        title: "รายการโปรด"
      },
      sharedIn: {
        title: "แชร์กับคุณ"
      },
      sharedOut: {
        title: "แชร์กับผู้อื่น"
      },
      offline: {
        title: "ใช้งานแบบออฟไลน์ได้"
      },
      links: {
        title: "ลิงก์สาธารณะ"
      },
      trash: {
        title: "ถังขยะ"
      }
    },
    listEmpty: {
      recents: "ยังไม่มีรายการล่าสุด",
      favorites: "ยังไม่มีรายการโปรด",
      sharedIn: "ยังไม่มีรายการที่แชร์",
      sharedOut: "ยังไม่มีรายการที่แชร์",
      offline: "ยังไม่มีรายการออฟไลน์",
      links: "ยังไม่มีลิงก์สาธารณะ",
      trash: "ยังไม่มีรายการในถังขยะ"
    }
  },
  chats: {
    chat: "แชท",
    chats: "แชทหลายรายการ",
    typing: "{{users}} กำลังพิมพ์...",
    messages: {
      goToNewest: "ไปที่ข้อความล่าสุด",
      notSent: "ยังไม่ได้ส่ง",
      new: "ใหม่",
      everyone: "ทุกคน",
      unknown: "ไม่รู้จัก",
      edited: "(แก้ไขแล้ว)",
      encryptedTitle: "แชทที่เข้ารหัสจากต้นทางถึงปลายทาง",
      encryptedText: "Orvex ปกป้องทุกแชทด้วยการเข้ารหัสจากต้นทางถึงปลายทางแบบ Zero-knowledge โดยค่าเริ่มต้น",
      undecryptable: "ไม่สามารถถอดรหัสข้อความได้",
      menu: {
        copyText: "คัดลอกข้อความ",
        copyId: "คัดลอก ID",
        reply: "ตอบกลับ",
        edit: "แก้ไข",
        delete: "ลบ",
        disableEmbeds: "ปิดตัวอย่างลิงก์",
        cancel: "ยกเลิก"
      },
      time: {
        now: "เมื่อสักครู่",
        todayAt: "วันนี้เวลา {{date}}",
        yesterdayAt: "เมื่อวานเวลา {{date}}",
        secondAgo: "{{seconds}} วินาทีที่ผ่านมา",
        secondsAgo: "{{seconds}} วินาทีที่ผ่านมา",
        minuteAgo: "เมื่อ {{minutes}} นาทีที่แล้ว",
        minutesAgo: "เมื่อ {{minutes}} นาทีที่แล้ว",
        hourAgo: "เมื่อ {{hours}} ชั่วโมงที่แล้ว",
        hoursAgo: "เมื่อ {{hours}} ชั่วโมงที่แล้ว"
      }
    },
    menu: {
      leave: "ออก",
      delete: "ลบ",
      rename: "ตั้งชื่อใหม่",
      mute: "ปิดเสียง",
      unmute: "เปิดเสียง",
      archive: "เก็บถาวร",
      unarchive: "ยกเลิกการเก็บถาวร",
      pin: "ปักหมุด",
      unpin: "เลิกปักหมุด",
      favorite: "โปรด",
      unfavorite: "เลิกโปรด",
      markAsRead: "ทำเครื่องหมายว่าอ่านแล้ว",
      participants: "ผู้เข้าร่วม",
      muted: "ปิดเสียงแล้ว"
    },
    prompts: {
      deleteMessage: {
        title: "ลบข้อความ",
        message: "คุณแน่ใจหรือว่าต้องการลบข้อความนี้? การกระทำนี้ไม่สามารถย้อนกลับได้!"
      },
      disableEmbeds: {
        title: "ปิดตัวอย่างลิงก์",
        message: "คุณแน่ใจหรือว่าต้องการปิดตัวอย่างลิงก์ในข้อความนี้? ตัวอย่างทั้งหมดในข้อความนี้จะถูกลบออก"
      },
      leaveChat: {
        title: "ออกจากแชท",
        message: "คุณแน่ใจหรือว่าต้องการออกจากแชทนี้? คุณจะไม่สามารถดูหรือส่งข้อความในแชทนี้ได้อีก."
      },
      deleteChat: {
        title: "ลบแชท",
        message: "คุณแน่ใจหรือว่าต้องการลบแชทนี้? แชทนี้จะถูกลบออกจากรายการของคุณ และคุณจะไม่สามารถดูหรือส่งข้อความในแชทนี้ได้อีก"
      },
      leaveChats: {
        title: "ออกจากแชทหลายรายการ",
        message: "คุณแน่ใจหรือว่าต้องการออกจาก {{count}} แชท? คุณจะไม่สามารถดูหรือส่งข้อความในแชทเหล่านี้ได้อีก."
      },
      deleteChats: {
        title: "ลบการแชท",
        message:
          "คุณแน่ใจหรือว่าต้องการลบการแชท {{count}} ครั้ง? การแชทเหล่านี้จะถูกลบออกจากรายการของคุณ และคุณจะไม่สามารถดูหรือส่งข้อความใดๆ ในการแชทเหล่านี้ได้อีก"
      },
      noLongerMember: "คุณไม่ได้เป็นสมาชิกของแชทนี้แล้ว ข้อความนี้ยังไม่ได้ส่ง:",
      renameChat: {
        title: "เปลี่ยนชื่อแชท",
        placeholder: "ชื่อใหม่"
      }
    },
    participants: {
      participants: "ผู้เข้าร่วม",
      participant: "ผู้เข้าร่วม",
      menu: {
        remove: "ลบออก"
      },
      prompts: {
        remove: {
          title: "ลบผู้เข้าร่วม",
          message: "คุณแน่ใจหรือว่าต้องการลบผู้เข้าร่วมคนนี้? ผู้เข้าร่วมจะไม่สามารถดูหรือส่งข้อความในแชทนี้ได้อีก.",
          success: "{{name}} ถูกลบออก"
        }
      }
    },
    list: {
      empty: "ไม่พบการสนทนา",
      emptySearch: "ไม่พบการสนทนาสำหรับการค้นหานี้",
      error: "เกิดข้อผิดพลาดในการโหลดการสนทนาของคุณ กรุณาลองใหม่อีกครั้งในภายหลัง"
    },
    input: {
      placeholder: "พิมพ์ข้อความ",
      send: "ส่ง",
      suggestions: {
        emojis: {
          matching: "อิโมจิที่ตรงกับ {{query}}"
        },
        mention: {
          matching: "ผู้ใช้ที่ตรงกับ {{query}}"
        },
        replyTo: {
          replyingTo: "กำลังตอบกลับ {{name}}"
        }
      },
      attachment: {
        continues: "ใช้เวลานานกว่าปกติ ไฟล์จะถูกเพิ่มลงในข้อความเมื่อพร้อม",
        options: {
          addMedia: "เพิ่มรูปภาพและวิดีโอ",
          addPhotos: "ถ่ายรูป",
          addFiles: "เพิ่มไฟล์",
          addDriveItems: "เพิ่มรายการจากไดรฟ์",
          cancel: "ยกเลิก"
        }
      }
    },
    header: {
      newMessages: "{{count}} ข้อความใหม่",
      search: "ค้นหาแชท...",
      title: "แชทหลายรายการ"
    },
    item: {
      draft: "ฉบับร่าง",
      you: "คุณ",
      noMessages: "ยังไม่มีข้อความ"
    }
  },
  notes: {
    title: "บันทึก",
    list: {
      footer: "{{count}} รายการ",
      unsaved: "ยังไม่ได้บันทึก",
      keptAsNew: "{{name}} ไม่พร้อมใช้งานแล้ว ข้อความของคุณถูกบันทึกเป็นบันทึกใหม่",
      empty: "ยังไม่มีบันทึก",
      emptySearch: "ไม่พบโน้ตสำหรับการค้นหานี้",
      error: "เกิดข้อผิดพลาดในการโหลดบันทึกของคุณ กรุณาลองใหม่อีกครั้งในภายหลัง"
    },
    menu: {
      history: "ประวัติ",
      participants: "ผู้เข้าร่วม",
      type: "ประเภท",
      pin: "ปักหมุด",
      unpin: "เลิกปักหมุด",
      favorite: "โปรด",
      unfavorite: "เลิกโปรด",
      tags: "แท็ก",
      duplicate: "ทำสำเนา",
      export: "ส่งออก",
      clipboard: "คลิปบอร์ด",
      copyId: "คัดลอก ID",
      archive: "เก็บถาวร",
      trash: "ถังขยะ",
      restore: "กู้คืน",
      delete: "ลบ",
      pinned: "ปักหมุดแล้ว",
      favorited: "รายการโปรด",
      leave: "ออก",
      preview: "ดูตัวอย่าง",
      rename: "ตั้งชื่อใหม่",
      select: "เลือก",
      deselect: "ยกเลิกการเลือก",
      types: {
        text: "ข้อความ",
        checklist: "รายการตรวจสอบ",
        rich: "ข้อความจัดรูปแบบ",
        md: "มาร์กดาวน์",
        code: "รหัส"
      }
    },
    participants: {
      title: "ผู้เข้าร่วม",
      menu: {
        remove: "ลบออก",
        permissionsWrite: "สิทธิ์ในการแก้ไข"
      },
      list: {
        footer: "ผู้เข้าร่วม {{count}} คน",
        empty: "ยังไม่มีผู้เข้าร่วม",
        emptySearch: "ไม่พบผู้เข้าร่วมสำหรับการค้นหานี้",
        error: "เกิดข้อผิดพลาดในการโหลดผู้เข้าร่วม กรุณาลองใหม่อีกครั้งในภายหลัง"
      }
    },
    tags: {
      names: {
        all: "ทั้งหมด",
        favorited: "รายการโปรด",
        archived: "เก็บถาวรแล้ว",
        pinned: "ปักหมุดแล้ว",
        shared: "แชร์แล้ว",
        trash: "ถังขยะ"
      },
      menu: {
        rename: "ตั้งชื่อใหม่",
        delete: "ลบ",
        favorited: "รายการโปรด"
      }
    },
    history: {
      title: "ประวัติ",
      noPreview: "ไม่มีตัวอย่างให้ดู",
      restore: "กู้คืน",
      list: {
        footer: "{{count}} รายการ",
        empty: "ไม่มีประวัติ",
        emptySearch: "ไม่พบรายการสำหรับการค้นหานี้",
        error: "เกิดข้อผิดพลาดในการโหลดประวัติ กรุณาลองใหม่อีกครั้งในภายหลัง"
      },
      prompts: {
        restore: {
          title: "กู้คืนโน้ต",
          message: "คุณแน่ใจหรือว่าต้องการกู้คืนโน้ตเป็นเวอร์ชันนี้? โน้ตปัจจุบันจะถูกเขียนทับ."
        }
      }
    },
    prompts: {
      createNote: {
        title: "สร้างบันทึก",
        placeholder: "ชื่อบันทึก"
      },
      trashNote: {
        title: "ย้ายไปที่ถังขยะ",
        message: "คุณแน่ใจหรือว่าต้องการย้ายบันทึกนี้ไปที่ถังขยะ? คุณสามารถกู้คืนได้ในภายหลัง"
      },
      trashNotes: {
        title: "ย้ายไปที่ถังขยะ",
        message: "คุณแน่ใจหรือว่าต้องการย้ายบันทึก {{count}} รายการไปที่ถังขยะ? คุณสามารถกู้คืนได้ในภายหลัง"
      },
      renameNote: {
        title: "เปลี่ยนชื่อโน้ต",
        placeholder: "ชื่อใหม่"
      },
      deleteNote: {
        title: "ลบโน้ต",
        message: "คุณแน่ใจหรือว่าต้องการลบบันทึกนี้อย่างถาวร? การกระทำนี้ไม่สามารถย้อนกลับได้!"
      },
      deleteNotes: {
        title: "ลบโน้ตหลายรายการ",
        message: "คุณแน่ใจหรือว่าต้องการลบ {{count}} โน้ตอย่างถาวร? การกระทำนี้ไม่สามารถย้อนกลับได้!"
      },
      leaveNote: {
        title: "ออกจากโน้ต",
        message: "คุณแน่ใจหรือว่าต้องการออกจากโน้ตนี้? คุณจะไม่สามารถดูหรือแก้ไขโน้ตนี้ได้อีก"
      },
      leaveNotes: {
        title: "ออกจากโน้ตหลายรายการ",
        message: "คุณแน่ใจหรือว่าต้องการออกจาก {{count}} โน้ต? คุณจะไม่สามารถดูหรือแก้ไขโน้ตเหล่านี้ได้อีก"
      },
      removeParticipant: {
        title: "ลบผู้เข้าร่วม",
        message: "คุณแน่ใจหรือว่าต้องการลบผู้เข้าร่วมคนนี้? ผู้เข้าร่วมจะไม่สามารถดูหรือแก้ไขบันทึกนี้ได้อีก"
      },
      removeParticipants: {
        title: "ลบผู้เข้าร่วมหลายคน",
        message: "คุณแน่ใจหรือว่าต้องการลบผู้เข้าร่วม {{count}} คน? ผู้เข้าร่วมเหล่านี้จะไม่สามารถดูหรือแก้ไขบันทึกเหล่านี้ได้อีก"
      },
      createTag: {
        title: "สร้างแท็ก",
        placeholder: "ชื่อแท็ก"
      },
      deleteTag: {
        title: "ลบแท็ก",
        message: "คุณแน่ใจหรือว่าต้องการลบแท็กนี้? การกระทำนี้ไม่สามารถย้อนกลับได้!"
      },
      deleteTags: {
        title: "ลบแท็กหลายรายการ",
        message: "คุณแน่ใจหรือว่าต้องการลบ {{count}} แท็ก? การกระทำนี้ไม่สามารถย้อนกลับได้!"
      },
      renameTag: {
        title: "เปลี่ยนชื่อแท็ก",
        placeholder: "ชื่อแท็กใหม่"
      }
    },
    header: {
      title: "บันทึก",
      selected: "เลือก {{count}} รายการ",
      menu: {
        settings: "การตั้งค่า"
      },
      dropdown: {
        types: {
          markdown: "มาร์กดาวน์",
          checklist: "รายการตรวจสอบ",
          text: "ข้อความ",
          rich: "ข้อความจัดรูปแบบ",
          code: "รหัส"
        },
        items: {
          selectAll: "เลือกทั้งหมด",
          deselectAll: "ไม่เลือกทั้งหมด"
        }
      }
    },
    content: {
      tools: {
        bold: "ตัวหนา",
        italic: "ตัวเอียง",
        underline: "ขีดเส้นใต้",
        strike: "ขีดทับ",
        heading: "หัวเรื่อง",
        bulletList: "รายการสัญลักษณ์แสดงหัวข้อย่อย",
        orderedList: "รายการลำดับเลข",
        quote: "ข้อความอ้างอิง",
        code: "โค้ด",
        link: "ลิงก์",
        undo: "เลิกทำ",
        redo: "ทำซ้ำ"
      },
      placeholders: {
        text: "เขียนข้อความของคุณที่นี่...",
        code: "เขียนโค้ดของคุณที่นี่..."
      }
    }
  },
  listEmpty: {
    error: "เกิดข้อผิดพลาด กรุณาลองใหม่อีกครั้งในภายหลัง",
    empty: "ไม่พบข้อมูล",
    emptySearch: "ไม่พบผลลัพธ์สำหรับการค้นหานี้"
  },
  settings: {
    advanced: {
      title: "ขั้นสูง",
      prompts: {
        clearCache: {
          title: "ล้างแคช",
          message: "การล้างแคชจะลบไฟล์ชั่วคราว ซึ่งอาจขัดจังหวะการอัปโหลดหรือดาวน์โหลดที่กำลังดำเนินอยู่ คุณแน่ใจหรือว่าต้องการดำเนินการต่อ?"
        },
        clearThumbnails: {
          title: "ล้างภาพขนาดย่อ",
          message: "การล้างภาพขนาดย่อจะทำให้แอปต้องดาวน์โหลดภาพขนาดย่อทั้งหมดที่แสดงอยู่ใหม่อีกครั้ง คุณแน่ใจหรือว่าต้องการดำเนินการต่อ?"
        },
        clearTrackPlayer: {
          title: "ล้างแคชเครื่องเล่นเพลง",
          message: "การล้างแคชเครื่องเล่นเพลงจะลบแทร็กและรูปภาพที่แคชไว้ ซึ่งอาจทำให้ใช้เวลาโหลดนานขึ้น คุณแน่ใจหรือว่าต้องการดำเนินการต่อ?"
        },
        clearOfflineFiles: {
          title: "ล้างไฟล์ออฟไลน์",
          message: "การล้างไฟล์ออฟไลน์จะลบสำเนาของไฟล์ทั้งหมดที่ใช้งานแบบออฟไลน์ได้ออกจากอุปกรณ์นี้ คุณแน่ใจหรือว่าต้องการดำเนินการต่อ?"
        }
      },
      items: {
        clearCache: "ล้างแคช",
        clearThumbnails: "ล้างภาพขนาดย่อ",
        clearTrackPlayer: "ล้างแคชเครื่องเล่นเพลง",
        clearOfflineFiles: "ล้างไฟล์ออฟไลน์",
        fileProviderCache: "แคช FileProvider",
        documentsProviderCache: "แคช DocumentsProvider",
        documentsProviderCacheInfo: "แคช Documents Provider ใช้เพื่อเพิ่มความเร็วในการเข้าถึงไฟล์เมื่อใช้ Orvex ในแอพพลิเคชันอื่น",
        fileProviderCacheInfo: "แคช FileProvider ใช้เพื่อเพิ่มความเร็วในการเข้าถึงไฟล์เมื่อใช้ Orvex ในแอพพลิเคชันอื่น"
      }
    },
    contacts: {
      title: "รายชื่อผู้ติดต่อ",
      tabs: {
        all: "ทั้งหมด",
        online: "ออนไลน์",
        offline: "ออฟไลน์",
        blocked: "บล็อกแล้ว",
        requests: "คำขอที่ได้รับ",
        pending: "คำขอที่ส่ง"
      },
      listEmpty: {
        all: {
          error: "เกิดข้อผิดพลาดในการโหลดผู้ติดต่อของคุณ กรุณาลองใหม่อีกครั้งในภายหลัง",
          empty: "ไม่พบผู้ติดต่อ",
          emptySearch: "ไม่พบผู้ติดต่อสำหรับการค้นหานี้"
        },
        online: {
          error: "เกิดข้อผิดพลาดในการโหลดผู้ติดต่อของคุณ กรุณาลองใหม่อีกครั้งในภายหลัง",
          empty: "ไม่พบผู้ติดต่อที่ออนไลน์",
          emptySearch: "ไม่พบการติดต่อที่ออนไลน์สำหรับการค้นหานี้"
        },
        offline: {
          error: "เกิดข้อผิดพลาดในการโหลดผู้ติดต่อของคุณ กรุณาลองใหม่อีกครั้งในภายหลัง",
          empty: "ไม่พบผู้ติดต่อที่ออฟไลน์",
          emptySearch: "ไม่พบผู้ติดต่อที่ออฟไลน์สำหรับการค้นหานี้"
        },
        blocked: {
          error: "เกิดข้อผิดพลาดในการโหลดผู้ติดต่อของคุณ กรุณาลองใหม่อีกครั้งในภายหลัง",
          empty: "ไม่พบผู้ติดต่อที่ถูกบล็อก",
          emptySearch: "ไม่พบผู้ติดต่อที่ถูกบล็อกสำหรับการค้นหานี้"
        },
        requests: {
          error: "เกิดข้อผิดพลาดในการโหลดคำขอติดต่อของคุณ กรุณาลองใหม่อีกครั้งในภายหลัง",
          empty: "ไม่พบคำขอติดต่อ",
          emptySearch: "ไม่พบคำขอติดต่อสำหรับการค้นหานี้"
        },
        pending: {
          error: "เกิดข้อผิดพลาดในการโหลดคำขอติดต่อของคุณ กรุณาลองใหม่อีกครั้งในภายหลัง",
          empty: "ไม่พบคำขอติดต่อ",
          emptySearch: "ไม่พบคำขอติดต่อสำหรับการค้นหานี้"
        }
      },
      prompts: {
        removeContact: {
          title: "ลบผู้ติดต่อ",
          message: "คุณแน่ใจหรือว่าต้องการลบผู้ติดต่อรายนี้?",
          success: "{{email}} ถูกลบออก"
        },
        removeContacts: {
          title: "ลบผู้ติดต่อหลายคน",
          message: "คุณแน่ใจหรือว่าต้องการลบผู้ติดต่อ {{count}} ราย?",
          success: "ลบผู้ติดต่อ {{count}} คน"
        },
        blockContact: {
          title: "บล็อกผู้ติดต่อ",
          message: "คุณแน่ใจหรือว่าต้องการบล็อกผู้ติดต่อรายนี้?",
          success: "{{email}} ถูกบล็อก"
        },
        blockContacts: {
          title: "บล็อกผู้ติดต่อหลายคน",
          message: "คุณแน่ใจหรือว่าต้องการบล็อกผู้ติดต่อ {{count}} ราย?",
          success: "บล็อกผู้ติดต่อ {{count}} คน"
        },
        unblockContact: {
          title: "ยกเลิกการบล็อกผู้ติดต่อ",
          message: "คุณแน่ใจหรือว่าต้องการยกเลิกการบล็อกผู้ติดต่อรายนี้?",
          success: "{{email}} ถูกปลดบล็อก"
        },
        unblockContacts: {
          title: "ยกเลิกการบล็อกผู้ติดต่อหลายคน",
          message: "คุณแน่ใจหรือว่าต้องการยกเลิกการบล็อกผู้ติดต่อ {{count}} ราย?",
          success: "ยกเลิกการบล็อกผู้ติดต่อ {{count}} คน"
        },
        sendRequest: {
          title: "ส่งคำร้องขอติดต่อ",
          placeholder: "ที่อยู่อีเมล Orvex",
          success: "ส่งคำขอติดต่อไปที่ {{email}} แล้ว"
        }
      }
    },
    events: {
      title: "กิจกรรม",
      event: "กิจกรรม",
      events: "กิจกรรม",
      listEmpty: {
        error: "เกิดข้อผิดพลาดในการโหลดกิจกรรมของคุณ กรุณาลองใหม่อีกครั้งในภายหลัง",
        empty: "ไม่พบเหตุการณ์",
        emptySearch: "ไม่พบกิจกรรมสำหรับการค้นหานี้"
      },
      eventInfo: {
        "2faDisabled": "ปิดใช้งาน 2FA แล้ว",
        "2faEnabled": "เปิดใช้งาน 2FA แล้ว",
        deleteFilePermanently: "{{name}} ถูกลบถาวร",
        deleteAll: "ไดเรกทอรี่และไฟล์ทั้งหมดถูกลบถาวร",
        codeRedeemed: 'ใช้โค้ด "{{code}}" แล้ว',
        baseFolderCreated: "สร้างโฟลเดอร์หลักแล้ว",
        deleteFolderPermanently: "{{name}} ถูกลบถาวร",
        deleteUnfinished: "ลบการอัปโหลดที่ยังไม่เสร็จแล้ว",
        login: "เข้าสู่ระบบแล้ว",
        deleteVersioned: "ลบเวอร์ชันเก่าของไฟล์ทั้งหมดแล้ว",
        emailChangeAttempt: "มีการพยายามเปลี่ยนอีเมล",
        emailChanged: "เปลี่ยนอีเมลแล้ว",
        passwordChanged: "เปลี่ยนรหัสผ่านแล้ว",
        failedLogin: "เข้าสู่ระบบไม่สำเร็จ",
        fileLinkEdited: "ลิงก์สาธารณะของ {{name}} ถูกแก้ไข",
        fileMetadataChanged: "เมตะดาต้าของ {{name}} ถูกเปลี่ยน",
        fileMoved: "{{name}} ถูกย้าย",
        fileRenamed: "{{oldName}} ถูกเปลี่ยนชื่อเป็น {{newName}}",
        fileShared: "แบ่งปัน {{name}} กับ {{email}} แล้ว",
        fileUploaded: "{{name}} อัปโหลดแล้ว",
        fileRestored: "{{name}} กู้คืนแล้ว",
        fileRm: "{{name}} ถูกลบ",
        fileTrash: "{{name}} ถูกย้ายไปที่ถังขยะ",
        fileVersioned: "สร้างเวอร์ชั่นใหม่ของ {{name}} แล้ว",
        folderColorChanged: "สีของไดเรกทอรี {{name}} ถูกเปลี่ยน",
        folderLinkEdited: "ลิงก์สาธารณะของไดเรกทอรีถูกแก้ไข",
        folderMetadataChanged: "เมตะดาต้าของไดเรกทอรี {{name}} ถูกเปลี่ยน",
        folderMoved: "ไดเร็กทอรี {{name}} ถูกย้าย",
        folderRenamed: "ไดเรกทอรี {{oldName}} ถูกเปลี่ยนชื่อเป็น {{newName}}",
        folderShared: "แบ่งปันไดเรกทอรี {{name}} กับ {{email}} แล้ว",
        folderRestored: "ไดเรกทอรี {{name}} กู้คืนแล้ว",
        folderTrash: "ไดเรกทอรี {{name}} ถูกย้ายไปที่ถังขยะ",
        itemFavorited: "เพิ่ม {{name}} ในรายการโปรดแล้ว",
        itemUnfavorited: "นำ {{name}} ออกจากรายการโปรดแล้ว",
        removedSharedInItems: "รายการที่แชร์โดย {{email}} ถูกลบออก",
        removedSharedOutItems: "หยุดแชร์รายการกับ {{email}} แล้ว",
        requestAccountDeletion: "ส่งคำขอลบบัญชีแล้ว",
        subFolderCreated: "ไดเรกทอรี {{name}} สร้างแล้ว",
        trashEmptied: "ล้างถังขยะแล้ว",
        versionedFileRestored: "กู้คืนเวอร์ชันของ {{name}} แล้ว"
      }
    },
    biometric: {
      title: "ความปลอดภัย",
      lockAppAfter: {
        never: "ไม่มีกำหนด",
        immediately: "ทันที",
        oneMinute: "1 นาที",
        fiveMinutes: "5 นาที",
        tenMinutes: "10 นาที",
        fifteenMinutes: "15 นาที",
        thirtyMinutes: "30 นาที",
        oneHour: "1 ชั่วโมง",
        minutes: "{{minutes}} นาที"
      },
      items: {
        biometricAuth: "การยืนยันตัวตนด้วยไบโอเมตริกซ์",
        lockAppAfter: "ล็อกแอปหลังจาก",
        pinOnly: "เฉพาะ PIN"
      },
      prompts: {
        enable: {
          title: "ตั้งค่า PIN สำรอง",
          placeholder: "PIN สำรอง"
        },
        enableConfirm: {
          title: "ยืนยัน PIN สำรอง",
          placeholder: "ยืนยัน PIN"
        },
        disable: {
          title: "ปิดใช้งานการยืนยันตัวตนด้วยไบโอเมตริกซ์",
          message: "คุณแน่ใจหรือว่าต้องการปิดใช้งานการยืนยันตัวตนด้วยไบโอแมทริกซ์?"
        },
        fileProvider: {
          title: "เปิดใช้งานผู้ให้บริการไฟล์แล้ว",
          message:
            "การเปิดใช้งานการยืนยันตัวตนด้วยไบโอเมตริกซ์จะปิดใช้งานผู้ให้บริการไฟล์ ซึ่งหมายความว่าคุณจะไม่สามารถเข้าถึงไฟล์ของคุณในแอปอื่น ๆ ผ่านผู้ให้บริการไฟล์ Orvex ได้ คุณต้องการดำเนินการต่อหรือไม่?"
        },
        documentsProvider: {
          title: "เปิดใช้งานเอนทิตีเอกสารแล้ว",
          message:
            "การเปิดใช้งานการยืนยันตัวตนด้วยไบโอเมตริกซ์จะปิดใช้งานผู้ให้บริการเอกสาร ซึ่งหมายความว่าคุณจะไม่สามารถเข้าถึงไฟล์ของคุณในแอปอื่น ๆ ผ่านผู้ให้บริการเอกสาร Orvex ได้ คุณต้องการดำเนินการต่อหรือไม่?"
        }
      },
      errors: {
        pinTooShort: "PIN สำรองต้องมีอย่างน้อย 4 หลัก",
        pinTooLong: "PIN สำรองต้องมีไม่เกิน 128 หลัก",
        pinNotMatching: "PIN สำรองไม่ตรงกัน.",
        biometricAuthNotAvailable:
          "การยืนยันตัวตนด้วยไบโอเมตริกซ์ไม่สามารถใช้งานบนอุปกรณ์นี้ได้ กรุณาเปิดใช้งานการยืนยันตัวตนด้วย PIN เท่านั้น หรือใช้อุปกรณ์ที่รองรับไบโอเมตริกซ์"
      }
    },
    security: {
      title: "ความปลอดภัย",
      items: {
        changePassword: "เปลี่ยนรหัสผ่าน",
        "2fa": "การยืนยันตัวตนสองปัจจัย",
        biometricAuth: "การยืนยันตัวตนด้วยไบโอเมตริกซ์",
        exportMasterKeys: "ส่งออกคีย์หลัก"
      },
      prompts: {
        changePassword1: {
          title: "เปลี่ยนรหัสผ่าน",
          message: "หลังจากเปลี่ยนรหัสผ่าน คุณจะออกจากระบบโดยอัตโนมัติ และต้องเข้าสู่ระบบอีกครั้งด้วยรหัสผ่านใหม่ของคุณ"
        },
        currentPassword: {
          title: "รหัสผ่านปัจจุบันของคุณ",
          placeholder: "รหัสผ่านปัจจุบัน"
        },
        newPassword: {
          title: "รหัสผ่านใหม่ของคุณ",
          placeholder: "รหัสผ่านใหม่"
        },
        confirmNewPassword: {
          title: "ยืนยันรหัสผ่านใหม่",
          placeholder: "ยืนยันรหัสผ่าน"
        }
      },
      errors: {
        passwordsDoNotMatch: "รหัสผ่านใหม่ไม่ตรงกัน",
        unknownOutcome: "การเชื่อมต่อขาดหาย และรหัสผ่านของคุณอาจถูกเปลี่ยนแล้ว หากระบบขอให้เข้าสู่ระบบอีกครั้ง โปรดใช้รหัสผ่านใหม่",
        weak: "รหัสผ่านใหม่ของคุณอ่อนแอเกินไป โปรดเลือกรหัสผ่านที่แข็งแกร่งกว่านี้ ซึ่งมีความยาวอย่างน้อย 10 ตัวอักษร และมีทั้งตัวพิมพ์ใหญ่ ตัวพิมพ์เล็ก ตัวเลข และอักขระพิเศษ"
      }
    },
    twoFactorAuth: {
      title: "ความปลอดภัย",
      copyKey: "คัดลอกคีย์",
      copied: "คัดลอกคีย์ไปยังคลิปบอร์ดแล้ว",
      recoveryKeysMissing: "ไม่ได้รับคีย์กู้คืน โปรดปิดแล้วเปิดการยืนยันตัวตนสองปัจจัยอีกครั้งเพื่อรับคีย์ใหม่",
      items: {
        "2fa": "การยืนยันตัวตนสองปัจจัย"
      },
      prompts: {
        enable: {
          title: "ใส่รหัส",
          placeholder: "รหัส"
        }
      }
    },
    account: {
      title: "บัญชี",
      items: {
        changeAvatar: "เปลี่ยนอวตาร",
        emailAddress: "ที่อยู่อีเมล",
        personalInformation: "ข้อมูลส่วนตัว",
        nickname: "ชื่อเล่น",
        gdpr: "ข้อมูล GDPR",
        more: "การตั้งค่าบัญชีเพิ่มเติม",
        fileVersioning: "การจัดการเวอร์ชันไฟล์",
        fileVersioningInfo: "เปิดใช้งานการเก็บไฟล์หลายรุ่นเพื่อติดตามการเปลี่ยนแปลงของไฟล์ของคุณ",
        loginAlerts: "แจ้งเตือนการเข้าสู่ระบบ",
        loginAlertsInfo: "รับการแจ้งเตือนเมื่อมีการเข้าถึงบัญชีของคุณ.",
        deleteVersionedFiles: "ลบเวอร์ชันเก่าของไฟล์",
        deleteAllFilesAndDirectories: "ลบไฟล์และไดเรกทอรีทั้งหมด",
        logout: "ออกจากระบบ",
        requestAccountDeletion: "ขอลบบัญชี",
        requestAccountDeletionInfo: "ขอลบบัญชีของคุณ เราจะส่งอีเมลพร้อมคำแนะนำเพิ่มเติมให้คุณ."
      },
      prompts: {
        logout: {
          title: "ออกจากระบบ",
          revoked:
            "อุปกรณ์นี้ไม่สามารถเข้าถึงบัญชีของคุณได้อีกต่อไป เช่น เพราะมีการเปลี่ยนรหัสผ่านจากที่อื่น โปรดออกจากระบบที่นี่ แล้วเข้าสู่ระบบอีกครั้ง",
          unsaved: "ไม่สามารถบันทึกหรือส่งรายการต่อไปนี้ได้ และรายการเหล่านี้จะหายไป: {{names}}",
          message: "คุณแน่ใจหรือว่าต้องการออกจากระบบ? คุณจะต้องเข้าสู่ระบบอีกครั้งเพื่อเข้าถึงบัญชีของคุณ"
        },
        deleteAccount: {
          title: "ขอลบบัญชี",
          message: "คุณแน่ใจหรือว่าต้องการขอลบบัญชี? คุณจะได้รับอีเมลพร้อมคำแนะนำเพิ่มเติม"
        },
        "2fa": {
          title: "การยืนยันตัวตนสองปัจจัย",
          placeholder: "รหัส"
        },
        deleteAllFilesAndDirectories1: {
          title: "ลบไฟล์และไดเรกทอรีทั้งหมด",
          message: "คุณแน่ใจหรือว่าต้องการลบไฟล์และไดเรกทอรีทั้งหมด? การกระทำนี้ไม่สามารถย้อนกลับได้!"
        },
        deleteAllFilesAndDirectories2: {
          title: "ลบไฟล์และไดเรกทอรีทั้งหมด",
          message: "คุณแน่ใจหรือไม่? การกระทำนี้ไม่สามารถย้อนกลับ!"
        },
        deleteVersionedFiles1: {
          title: "ลบเวอร์ชันเก่าของไฟล์",
          message: "คุณแน่ใจหรือว่าต้องการลบเวอร์ชันเก่าของไฟล์ทั้งหมด? การกระทำนี้ไม่สามารถย้อนกลับได้!"
        },
        deleteVersionedFiles2: {
          title: "ลบเวอร์ชันเก่าของไฟล์",
          message: "คุณแน่ใจหรือไม่? การกระทำนี้ไม่สามารถย้อนกลับ!"
        },
        changeEmail: {
          newEmail: {
            title: "ที่อยู่อีเมลใหม่",
            placeholder: "ที่อยู่อีเมลใหม่"
          },
          confirmEmail: {
            title: "ยืนยันที่อยู่อีเมลใหม่",
            placeholder: "ยืนยันที่อยู่อีเมลใหม่"
          },
          password: {
            title: "รหัสผ่านของคุณ",
            placeholder: "รหัสผ่าน"
          }
        },
        updateNickname: {
          title: "อัปเดตชื่อเล่น",
          placeholder: "ชื่อเล่นใหม่"
        },
        more: {
          title: "เปิดแอพผ่านเว็บ",
          message: "มีการตั้งค่าเพิ่มเติมในเว็บแอป คุณต้องการเปิดตอนนี้หรือไม่?"
        }
      },
      errors: {
        notAPicture: "ไฟล์นี้ไม่ใช่รูปภาพ",
        emailsNotMatching: "ที่อยู่อีเมลใหม่ไม่ตรงกัน",
        avatarLimit: "ขนาดรูปอวาตาร์เกินขีดจำกัด 3 MiB"
      }
    },
    index: {
      title: "การตั้งค่า",
      back: "ย้อนกลับ",
      items: {
        used: "{{used}} ของ {{max}} ({{percentage}}%)",
        security: "ความปลอดภัย",
        events: "กิจกรรม",
        cameraUpload: "อัปโหลดกล้องถ่ายรูป",
        fileProvider: "ตัวจัดการไฟล์",
        fileProviderInfo: "เปิดใช้งานการเชื่อมต่อกับแอปไฟล์ของ iOS เพื่อเข้าถึงไฟล์ของคุณจากภายนอกแอป.",
        documentsProvider: "ผู้ให้บริการเอกสาร",
        documentsProviderInfo: "เปิดใช้งานการเชื่อมต่อกับแอปไฟล์ของ Android เพื่อเข้าถึงไฟล์ของคุณจากภายนอกแอป.",
        contacts: "รายชื่อผู้ติดต่อ",
        advanced: "ขั้นสูง",
        account: "บัญชี",
        appearance: "การแสดงผล"
      },
      prompts: {
        fileProvider: {
          title: "เปิดใช้งานการยืนยันตัวตนด้วยไบโอเมตริกซ์แล้ว",
          message:
            "การเปิดใช้งานผู้ให้บริการไฟล์จะปิดใช้งานการตรวจสอบด้วยไบโอเมตริกซ์ ซึ่งหมายความว่าคุณจะไม่สามารถใช้การตรวจสอบด้วยไบโอเมตริกซ์เพื่อปลดล็อกแอปได้ คุณต้องการดำเนินการต่อหรือไม่?"
        },
        documentsProvider: {
          title: "เปิดใช้งานการยืนยันตัวตนด้วยไบโอเมตริกซ์แล้ว",
          message:
            "การเปิดใช้งานผู้ให้บริการเอกสารจะปิดใช้งานการตรวจสอบด้วยไบโอเมตริกซ์ ซึ่งหมายความว่าคุณจะไม่สามารถใช้การตรวจสอบด้วยไบโอเมตริกซ์เพื่อปลดล็อกแอปได้ คุณต้องการดำเนินการต่อหรือไม่?"
        }
      }
    },
    appearance: {
      title: "การแสดงผล",
      items: {
        startOn: "หน้าจอเริ่มต้น",
        startOn_home: "หน้าหลัก",
        startOn_drive: "ไดรฟ์",
        startOn_photos: "รูปภาพ",
        startOn_chats: "การสนทนา",
        startOn_notes: "บันทึกย่อ"
      }
    },
    personal: {
      title: "ข้อมูลส่วนตัว",
      items: {
        firstName: "ชื่อ",
        lastName: "นามสกุล",
        city: "เมือง",
        country: "ประเทศ",
        companyName: "ชื่อบริษัท",
        vatId: "รหัส VAT",
        street: "ถนน",
        postalCode: "รหัสไปรษณีย์",
        streetNumber: "บ้านเลขที่"
      },
      prompts: {
        edit: {
          title: "แก้ไข"
        }
      }
    }
  },
  photos: {
    title: "รูปภาพ",
    list: {
      empty: "ยังไม่มีภาพถ่าย",
      emptySearch: "ไม่พบรูปภาพสำหรับการค้นหานี้",
      error: "เกิดข้อผิดพลาดในการโหลดภาพถ่ายของคุณ กรุณาลองใหม่อีกครั้งในภายหลัง"
    },
    state: {
      paused: "หยุดชั่วคราวแล้ว",
      synced: "ซิงค์แล้ว",
      syncing: "กำลังซิงค์",
      syncingProgress: "ซิงค์แล้ว {{done}} จาก {{total}} รายการ"
    },
    menu: {
      settings: "การตั้งค่า"
    },
    header: {
      selected: "เลือก {{count}} รายการ"
    },
    settings: {
      albums: {
        title: "อัลบั้ม",
        item: {
          missing: "ไม่พบหรือถูกเปลี่ยนชื่อ",
          subTitle: "{{count}} รายการ"
        },
        list: {
          empty: "ไม่พบอัลบั้ม",
          emptySearch: "ไม่พบอัลบั้มสำหรับการค้นหานี้",
          error: "เกิดข้อผิดพลาดในการโหลดอัลบั้มของคุณ กรุณาลองใหม่อีกครั้งในภายหลัง"
        }
      },
      index: {
        title: "การตั้งค่า",
        items: {
          enabled: "เปิดใช้งาน",
          albums: "อัลบั้ม",
          albumsInfo: "เลือกอัลบั้มที่จะรวมในการอัปโหลดจากกล้องถ่ายรูป",
          cloudDirectory: "ไดเร็กทอรีคลาวด์",
          cloudDirectoryNotSet: "ไม่ได้ตั้งค่า",
          videos: "วิดีโอ",
          videosInfo: "รวมวิดีโอในการอัปโหลดจากกล้องถ่ายรูป",
          cellular: "ข้อมูลมือถือ",
          cellularInfo: "อนุญาตให้อัปโหลดจากกล้องถ่ายรูปผ่านข้อมูลมือถือ ซึ่งอาจทำให้ใช้ข้อมูลปริมาณมาก.",
          background: "อัปโหลดในพื้นหลัง",
          backgroundInfo:
            "อนุญาตให้อัปโหลดจากกล้องถ่ายรูปในพื้นหลัง ซึ่งอาจทำให้ใช้แบตเตอรี่มาก การอัปโหลดในพื้นหลังรวมเฉพาะรูปภาพ และทำงานเฉพาะเมื่อแอปไม่ได้ถูกบังคับปิด.",
          lowBattery: "แบตเตอรี่ต่ำ",
          lowBatteryInfo: "ปิดใช้งานการอัปโหลดจากกล้องถ่ายรูปเมื่อแบตเตอรี่ต่ำ",
          compress: "บีบอัด",
          compressInfo: "บีบอัดรูปภาพเพื่อประหยัดพื้นที่จัดเก็บ ซึ่งอาจทำให้คุณภาพของรูปภาพลดลง บีบอัดแบบ JPG ที่คุณภาพ 80%",
          permissionsError: "ข้อผิดพลาดเกี่ยวกับสิทธิ์",
          permissionsErrorInfo: "กรุณาอนุญาตให้แอปเข้าถึงรูปภาพและวิดีโอของคุณในการตั้งค่าระบบ.",
          onlyDeltasAfterActivation: "หลังเปิดใช้งาน",
          onlyDeltasAfterActivationInfo: "เมื่อเปิดใช้งาน จะอัปโหลดเฉพาะรูปภาพและวิดีโอที่ถ่ายหลังจากเปิดใช้งานการอัปโหลดจากกล้องถ่ายรูป."
        },
        errors: {
          noPermissions: "คุณต้องอนุญาตการเข้าถึงสื่อเพื่อเข้าถึงรูปภาพของคุณ",
          noAlbumsSelected: "กรุณาเลือกอย่างน้อยหนึ่งอัลบั้มเพื่ออัปโหลดรูปภาพ.",
          invalidCloudDirectory: "ไดเร็คทอรี่คลาวด์ที่เลือกไม่ถูกต้อง กรุณาเลือกไดเร็กทอรี่ที่ถูกต้อง."
        }
      }
    }
  },
  tabBar: {
    home: "หน้าแรก",
    drive: "ไดรฟ์",
    photos: "รูปภาพ",
    notes: "บันทึก",
    chats: "แชทหลายรายการ",
    settings: "การตั้งค่า"
  },
  auth: {
    registrationSuccessful: "ลงทะเบียนสำเร็จ! โปรดตรวจสอบอีเมลของคุณเพื่อยืนยันบัญชี",
    prompts: {
      "2fa": {
        title: "การยืนยันตัวตนสองปัจจัย",
        placeholder: "รหัส"
      },
      resendConfirmation: {
        title: "ส่งอีเมลยืนยันอีกครั้ง",
        placeholder: "ที่อยู่อีเมล",
        success: "ส่งอีเมลยืนยันไปที่ {{email}} แล้ว หากที่อยู่อีเมลนี้ลงทะเบียนไว้"
      },
      forgotPassword: {
        title: "ลืมรหัสผ่าน",
        placeholder: "ที่อยู่อีเมล",
        success: "หากที่อยู่อีเมลนี้ลงทะเบียนไว้ คุณจะได้รับอีเมลพร้อมคำแนะนำในการรีเซ็ตรหัสผ่านของคุณ"
      }
    },
    index: {
      signUp: "ลงทะเบียนฟรี",
      login: "เข้าสู่ระบบ",
      hero: {
        first: "เข้ารหัสจากต้นทางถึงปลายทาง",
        second: "แพลตฟอร์มคลาวด์"
      }
    },
    login: {
      title: "เข้าสู่ระบบ",
      welcome: "ยินดีต้อนรับกลับมา!",
      loginUsingCreds: "เข้าสู่ระบบด้วยข้อมูลบัญชีของคุณ",
      forgotPassword: "ลืมรหัสผ่าน?",
      login: "เข้าสู่ระบบ",
      signUp: "ลงทะเบียนฟรี",
      next: "ถัดไป",
      submit: "เข้าสู่ระบบ",
      header: {
        cancel: "ยกเลิก"
      },
      errors: {
        emptyFields: "โปรดกรอกข้อมูลให้ครบทุกช่อง"
      },
      form: {
        email: {
          label: "ที่อยู่อีเมล",
          placeholder: "กรอกที่อยู่อีเมลของคุณ"
        },
        password: {
          label: "รหัสผ่าน",
          placeholder: "ป้อนรหัสผ่านของคุณ"
        }
      }
    },
    register: {
      title: "สมัครสมาชิก",
      createAccount: "สร้างบัญชี",
      resendConfirmationEmail: "ส่งอีเมลยืนยันอีกครั้ง",
      next: "ถัดไป",
      header: {
        cancel: "ยกเลิก",
        title: "สมัครสมาชิก"
      },
      hero: {
        create: "สร้างบัญชีฟรีของคุณ",
        description: "ตั้งค่าข้อมูลเข้าสู่ระบบเพื่อเริ่มต้นใช้งานบัญชี Orvex ของคุณ."
      },
      form: {
        email: {
          label: "ที่อยู่อีเมล",
          placeholder: "กรอกที่อยู่อีเมลของคุณ"
        },
        confirmEmail: {
          label: "ยืนยันที่อยู่อีเมล",
          placeholder: "ยืนยันที่อยู่อีเมลของคุณ"
        },
        password: {
          label: "รหัสผ่าน",
          placeholder: "ป้อนรหัสผ่านของคุณ"
        },
        confirmPassword: {
          label: "ยืนยันรหัสผ่าน",
          placeholder: "ยืนยันรหัสผ่านของคุณ"
        }
      },
      passwordStrength: {
        length: "ความยาว",
        uppercase: "ตัวพิมพ์ใหญ่",
        lowercase: "ตัวพิมพ์เล็ก",
        numbers: "ตัวเลข",
        specialCharacters: "อักขระพิเศษ",
        weak: "อ่อนแอ",
        medium: "ปานกลาง",
        strong: "รหัสผ่านที่แข็งแกร่ง",
        best: "ดีที่สุด"
      },
      errors: {
        emptyFields: "โปรดกรอกข้อมูลให้ครบทุกช่อง",
        passwordsDoNotMatch: "รหัสผ่านไม่ตรงกัน",
        emailAddressesDoNotMatch: "ที่อยู่อีเมลไม่ตรงกัน",
        weakPassword:
          "รหัสผ่านของคุณอ่อนแอเกินไป โปรดเลือกรหัสผ่านที่แข็งแกร่งกว่านี้ ซึ่งมีความยาวอย่างน้อย 10 ตัวอักษร และมีทั้งตัวพิมพ์ใหญ่ ตัวพิมพ์เล็ก ตัวเลข และอักขระพิเศษ"
      }
    }
  },
  editPublicLink: {
    title: "แก้ไขลิงก์สาธารณะ",
    cancel: "ยกเลิก",
    shareDialogTile: "ลิงก์สาธารณะ Orvex",
    unsavedChanges: "ยังไม่ได้บันทึก",
    prompts: {
      keepPassword: "เซิร์ฟเวอร์ไม่สามารถอ่านรหัสผ่านของลิงก์ได้ โปรดป้อนอีกครั้งเพื่อคงรหัสผ่านไว้",
      editPassword: {
        title: "แก้ไขรหัสผ่าน",
        placeholder: "เว้นว่างไว้เพื่อลบรหัสผ่าน"
      }
    },
    items: {
      enabled: "เปิดใช้งาน",
      password: "รหัสผ่าน",
      edit: "แก้ไข",
      expiration: "หมดอายุใน",
      expirationNever: "ไม่มีกำหนด",
      expiration1h: "1 ชั่วโมง",
      expiration6h: "6 ชั่วโมง",
      expiration12h: "12 ชั่วโมง",
      expiration1d: "1 วัน",
      expiration3d: "3 วัน",
      expiration7d: "7 วัน",
      expiration14d: "14 วัน",
      expiration30d: "30 วัน",
      downloadButton: "ปุ่มดาวน์โหลด",
      shareLink: "แชร์ลิงก์"
    }
  },
  selectContacts: {
    header: {
      selectContacts: "เลือกผู้ติดต่อ",
      cancel: "ยกเลิก",
      done: "เสร็จสิ้น",
      selectContact: "เลือกผู้ติดต่อ"
    },
    toolbar: {
      selected: "เลือก {{countOrName}}"
    },
    list: {
      footer: "{{count}} รายชื่อผู้ติดต่อ",
      empty: "ยังไม่มีผู้ติดต่อ",
      emptySearch: "ไม่พบผู้ติดต่อสำหรับการค้นหานี้",
      error: "เกิดข้อผิดพลาดในการโหลดผู้ติดต่อของคุณ กรุณาลองใหม่อีกครั้งในภายหลัง"
    }
  },
  selectDriveItems: {
    header: {
      selectItems: "เลือกหลายรายการ",
      cancel: "ยกเลิก",
      done: "เสร็จสิ้น",
      selectItem: "เลือกรายการ",
      selectFile: "เลือกไฟล์",
      selectDirectory: "เลือกไดเรกทอรี",
      selectFiles: "เลือกไฟล์หลายรายการ",
      selectDirectories: "เลือกไดเรกทอรีหลายรายการ",
      drive: "ไดรฟ์",
      selectRoot: "เลือกไดรฟ์คลาวด์",
      selectParent: "เลือก {{parent}}"
    },
    toolbar: {
      selected: "เลือก {{countOrName}}"
    },
    list: {
      footer: "{{count}} รายการ",
      empty: "ยังไม่มีการอัปโหลด",
      emptySearch: "ไม่พบรายการสำหรับการค้นหานี้",
      error: "เกิดข้อผิดพลาดในการโหลดไฟล์ของคุณ กรุณาลองใหม่อีกครั้งในภายหลัง"
    },
    prompts: {
      createDirectory: {
        title: "สร้างไดเรกทอรี",
        placeholder: "ชื่อไดเรกทอรี",
        success: "{{name}} สร้างแล้ว"
      }
    }
  },
  selectTrackPlayerPlaylists: {
    selected: "เลือก {{countOrName}}",
    header: {
      selectPlaylists: "เลือกเพลย์ลิสต์",
      cancel: "ยกเลิก",
      done: "เสร็จสิ้น",
      selectPlaylist: "เลือกเพลย์ลิสต์"
    },
    toolbar: {
      selected: "เลือก {{countOrName}}"
    },
    list: {
      footer: "{{count}} เพลย์ลิสต์",
      empty: "ยังไม่มีเพลย์ลิสต์",
      emptySearch: "ไม่พบเพลย์ลิสต์สำหรับการค้นหานี้",
      error: "เกิดข้อผิดพลาดในการโหลดเพลย์ลิสต์ของคุณ กรุณาลองใหม่อีกครั้งในภายหลัง"
    },
    item: {
      subTitle: "{{count}} แทร็ก, อัปเดตเมื่อ {{date}}"
    },
    prompts: {
      createPlaylist: {
        title: "สร้างเพลย์ลิสต์",
        placeholder: "ชื่อเพลย์ลิสต์"
      }
    }
  },
  shareIntent: {
    header: {
      title: "บันทึกที่ Orvex",
      cancel: "ยกเลิก",
      upload: "อัพโหลด"
    }
  },
  trackPlayer: {
    item: {
      subTitle: "{{count}} แทร็ก, อัปเดตเมื่อ {{date}}",
      menu: {
        play: "เล่น",
        delete: "ลบ",
        addToQueue: "เพิ่มในคิว",
        cancel: "ยกเลิก"
      }
    },
    list: {
      footer: "{{count}} เพลย์ลิสต์",
      empty: "ยังไม่มีเพลย์ลิสต์",
      emptySearch: "ไม่พบเพลย์ลิสต์สำหรับการค้นหานี้",
      error: "เกิดข้อผิดพลาดในการโหลดเพลย์ลิสต์ของคุณ กรุณาลองใหม่อีกครั้งในภายหลัง"
    },
    playlist: {
      item: {
        menu: {
          play: "เล่น",
          addToPlaylist: "เพิ่มในเพลย์ลิสต์",
          addToQueue: "เพิ่มในคิว",
          removeFromPlaylist: "นำออกจากเพลย์ลิสต์",
          cancel: "ยกเลิก"
        }
      },
      list: {
        footer: "{{count}} แทร็ก",
        empty: "ยังไม่มีแทร็ก",
        emptySearch: "ไม่พบแทร็กสำหรับการค้นหานี้",
        error: "เกิดข้อผิดพลาดในการโหลดแทร็กของคุณ กรุณาลองใหม่อีกครั้งในภายหลัง"
      }
    },
    bottom: {
      clearQueue: "ล้างคิว",
      position: "ตำแหน่งการเล่น",
      shuffle: "สุ่มลำดับ",
      previous: "เพลงก่อนหน้า",
      next: "เพลงถัดไป",
      repeatOff: "เล่นซ้ำ: ปิด",
      repeatTrack: "เล่นซ้ำ: เพลงนี้",
      repeatQueue: "เล่นซ้ำ: คิว",
      unknownTitle: "ไม่ทราบชื่อเพลง",
      unknownArtist: "ไม่ทราบศิลปิน",
      noTrackQueued: "ไม่มีเพลงในคิว"
    },
    prompts: {
      createPlaylist: {
        title: "สร้างเพลย์ลิสต์",
        placeholder: "ชื่อเพลย์ลิสต์"
      },
      deletePlaylist: {
        title: "ลบเพลย์ลิสต์",
        message: "คุณแน่ใจหรือว่าต้องการลบเพลย์ลิสต์นี้? การกระทำนี้ไม่สามารถย้อนกลับได้!"
      }
    },
    header: {
      title: "เพลย์ลิสต์"
    }
  },
  transfers: {
    info: "กำลังโอน {{ongoingTransfers}} รายการด้วยความเร็ว {{speed}} เหลือเวลา {{remaining}}",
    infoNoTime: "กำลังโอนย้าย {{ongoingTransfers}} ไฟล์ด้วยความเร็ว {{speed}}",
    noOngoingTransfers: "ไม่มีการโอนย้ายที่กำลังดำเนินอยู่",
    notUploaded: "อัปโหลดไม่สำเร็จ {{missing}} จาก {{total}} ไฟล์ {{reason}}",
    interrupted: "แอปถูกปิดระหว่างการอัปโหลด",
    header: {
      title: "การถ่ายโอน",
      back: "กลับ"
    },
    list: {
      empty: "ยังไม่มีการถ่ายโอน",
      emptySearch: "ไม่พบการถ่ายโอนสำหรับการค้นหานี้",
      error: "เกิดข้อผิดพลาดในการโหลดการถ่ายโอนของคุณ กรุณาลองใหม่อีกครั้งในภายหลัง"
    },
    transfer: {
      resume: "ดำเนินการต่อ",
      pause: "หยุดชั่วคราว",
      cancel: "ยกเลิก",
      cancelAll: "ยกเลิกทั้งหมด",
      stop: "หยุด",
      stopAll: "หยุดทั้งหมด"
    }
  },
  textEditor: {
    unsavedChanges: "ยังไม่ได้บันทึก",
    savedBeside: "ไฟล์นี้ถูกแก้ไขหรือลบไปแล้ว ข้อความของคุณถูกบันทึกเป็น {{name}}",
    readOnly: "อ่านอย่างเดียว",
    savedSuccess: "บันทึกสำเร็จ",
    saved: "บันทึกแล้ว",
    header: {
      back: "กลับ"
    }
  },
  contacts: {
    menu: {
      remove: "ลบออก",
      block: "บล็อก",
      unblock: "ปลดบล็อก",
      cancel: "ยกเลิก",
      accept: "ยอมรับ",
      decline: "ปฏิเสธ"
    }
  },
  biometric: {
    appLockedFor: "แอปถูกล็อกเป็นเวลา {{seconds}} วินาที",
    authenticateUsingPin: "ยืนยันโดยใช้ PIN ของคุณ",
    authenticateUsingBiometrics: "ยืนยันตัวตนด้วยไบโอเมตริกซ์",
    prompts: {
      pin: {
        title: "ป้อน PIN ของคุณ",
        placeholder: "รหัส PIN"
      }
    },
    errors: {
      tooManyIncorrectAttempts: "คุณลองผิดหลายครั้งเกินไป กรุณาลองใหม่อีกครั้งในภายหลัง",
      incorrectPin: "PIN ไม่ถูกต้อง กรุณาลองใหม่อีกครั้ง."
    }
  },
  offlineListHeader: {
    title: "โหมดออฟไลน์"
  },
  formatBytes: {
    b: "ไบต์",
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
 * The satisfies check above validates the literal against Catalogue while the export keeps its own
 * inferred type, so a key that Catalogue does not allow is reported at compile time, not at run
 * time. A module is evaluated once, so its importers share this same object; it is not frozen, and
 * a write to it through one importer would be seen by the others.
 */
export default th
