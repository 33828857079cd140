/*
 * Builds the file and folder icons from SVG path data when the module loads. A file icon is a page
 * outline, a folded corner and the paths of its symbol, turned into a component that takes
 * ordinary SVG props. Paths are painted in list order, so later ones cover earlier ones. Folders
 * exist as a finished icon and also as a function that returns bare paths in two given colours,
 * for which the caller supplies the <Svg>. File icons use a canvas of 1024 by 1024 units, folders
 * one of 1228 by 1024.
 */
import { memo, type ReactElement } from "react"
import Svg, { Path, type SvgProps } from "react-native-svg"

/** An SVG path and its colour. It is stroked if it has a line width and filled otherwise. */
type Shape = [outline: string, color: string, lineWidth?: number]

const WHITE = "#FFFFFF"
/**
 * Also fills the centres of the two gears below, which look like holes because the page behind
 * them has the same grey.
 */
const GREY = "#BABABA"

const PAGE = "M171 0H685.4L967 281.6V910a114 114 0 0 1-114 114H171a114 114 0 0 1-114-114V114A114 114 0 0 1 171 0Z"
/**
 * Shares the slanted edge from (685.4, 0) to (967, 281.6) with the page, so the two outlines have
 * to change together.
 */
const CORNER = "M685.4 0L967 281.6H799.4a114 114 0 0 1-114-114Z"

/**
 * The front sheet covers this one from y = 212 downwards, so what stays visible is the strip at
 * the top with the tab.
 */
const BACK_SHEET =
  "M68 34H398c25 0 48 13 60 34l43 73H1129a68 68 0 0 1 68 68V756a68 68 0 0 1-68 68H68a68 68 0 0 1-68-68V102A68 68 0 0 1 68 34Z"
const FRONT = "M68 212H1129a68 68 0 0 1 68 68V930a68 68 0 0 1-68 68H68a68 68 0 0 1-68-68V280a68 68 0 0 1 68-68Z"

/** Creates an icon component. Its paths are built once, and only the <Svg> element depends on the props. */
function drawing(width: number, shapes: Shape[]) {
  // The outline doubles as the React key, so an icon must not contain the same outline twice. A
  // line width of 0 counts as none and gives a filled shape.
  const children: ReactElement[] = shapes.map(([outline, color, lineWidth]) => (
    <Path
      key={outline}
      d={outline}
      fill={lineWidth ? "none" : color}
      stroke={lineWidth ? color : undefined}
      strokeWidth={lineWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  ))
  return memo(function Drawing(props: SvgProps) {
    // The props come last, so a caller can replace even the viewBox and aria-hidden.
    return (
      <Svg viewBox={`0 0 ${width} 1024`} aria-hidden {...props}>
        {children}
      </Svg>
    )
  })
}

/** Creates a file icon: a coloured page with a folded corner and a symbol. */
const page = (color: string, fold: string, ...sign: Shape[]) => drawing(1024, [[PAGE, color], [CORNER, fold], ...sign])

const greyPage = (...sign: Shape[]) => page(GREY, "#979797", ...sign)

/**
 * The back has to come first, or it would cover the upper part of the front. The keys are there
 * because React gets the paths as an array.
 */
export const folder = (front: string, back: string) => [
  <Path key="back" d={BACK_SHEET} fill={back} />,
  <Path key="front" d={FRONT} fill={front} />
]

export const FolderIcon = drawing(1228, [
  [BACK_SHEET, "#5398DF"],
  [FRONT, "#85BCFF"]
])

export const DefaultFileIcon = greyPage([
  "M374 790a105 105 0 0 1-12-209a152 152 0 0 1 290-40a125 125 0 0 1 12 249Z",
  WHITE
])

export const TextFileIcon = page("#6D9FE5", "#4B80CB", ["M312 440H712V532H558V840H466V532H312Z", WHITE])

export const PdfFileIcon = page("#D23B41", "#9C171C", [
  "M512 400C483 400 455 432 448 482C440 532 453 598 486 655C519 712 570 757 617 775C664 793 705 785 720 760C734 735 721 695 681 663C642 632 577 610 512 610C447 610 382 632 343 663C303 695 290 735 304 760C319 785 360 793 407 775C454 757 505 712 538 655C571 598 584 532 576 482C569 432 541 400 512 400Z",
  WHITE,
  48
])

/**
 * The two columns of squares are shifted by one square of 72 units, starting at y = 72 on the left
 * and y = 0 on the right, so that they interlock like the teeth of a zip.
 */
export const ArchiveFileIcon = page(
  "#FFC63A",
  "#DD9F08",
  ["M440 72h72v72h-72ZM440 216h72v72h-72ZM440 360h72v72h-72ZM440 504h72v72h-72Z", WHITE],
  ["M512 0h72v72h-72ZM512 144h72v72h-72ZM512 288h72v72h-72ZM512 432h72v72h-72Z", WHITE],
  ["M464 620h96a24 24 0 0 1 24 24v152a24 24 0 0 1-24 24h-96a24 24 0 0 1-24-24v-152a24 24 0 0 1 24-24Z", WHITE]
)

export const AudioFileIcon = page("#A15FDE", "#C386F0", [
  "M396 486L720 410V742a78 66 0 1 1-52-62V520L448 571V802a78 66 0 1 1-52-62Z",
  WHITE
])

export const CodeFileIcon = greyPage(["M372 500L236 630L372 760M652 500L788 630L652 760M564 450L460 810", WHITE, 64])

/**
 * An arc that ends exactly where it starts draws nothing. The circles therefore end 0.1 units
 * beside their start, and Z closes the gap.
 */
export const ExecutableFileIcon = greyPage(
  [
    "M594 557L640 563L640 617L594 623A146 146 0 0 1 576 667L604 704L566 742L529 714A146 146 0 0 1 485 732L479 778L425 778L419 732A146 146 0 0 1 375 714L338 742L300 704L328 667A146 146 0 0 1 310 623L264 617L264 563L310 557A146 146 0 0 1 328 513L300 476L338 438L375 466A146 146 0 0 1 419 448L425 402L479 402L485 448A146 146 0 0 1 529 466L566 438L604 476L576 513A146 146 0 0 1 594 557Z",
    WHITE
  ],
  ["M452 526a64 64 0 1 1-0.1 0Z", GREY],
  [
    "M753 803L780 818L768 847L739 838A82 82 0 0 1 720 857L729 886L700 898L685 871A82 82 0 0 1 659 871L644 898L615 886L624 857A82 82 0 0 1 605 838L576 847L564 818L591 803A82 82 0 0 1 591 777L564 762L576 733L605 742A82 82 0 0 1 624 723L615 694L644 682L659 709A82 82 0 0 1 685 709L700 682L729 694L720 723A82 82 0 0 1 739 742L768 733L780 762L753 777A82 82 0 0 1 753 803Z",
    WHITE
  ],
  ["M672 754a36 36 0 1 1-0.1 0Z", GREY]
)

/**
 * The bowl starts at x = 440 and the stem ends at x = 450, an overlap that leaves no seam between
 * them.
 */
export const PresentationFileIcon = page(
  "#F16C41",
  "#CD4B29",
  ["M440 440H560a130 130 0 0 1 0 260H440V610H552a40 40 0 0 0 0-80H440Z", WHITE],
  ["M360 440H450V860H360Z", WHITE]
)

export const IpaFileIcon = greyPage([
  "M512 540C560 500 640 490 690 540C750 600 730 720 680 790C640 850 590 870 550 850C525 838 499 838 474 850C434 870 384 850 344 790C294 720 274 600 334 540C384 490 464 500 512 540ZM512 500C500 430 545 380 620 375C625 445 580 497 512 500Z",
  WHITE
])

/**
 * The eyes are drawn against the direction of the body, with sweep flag 0 instead of 1, so the
 * default fill rule leaves them open.
 */
export const ApkFileIcon = greyPage([
  "M272 780a240 240 0 0 1 112-203l-42-74a22 22 0 0 1 38-22l43 75a240 240 0 0 1 178 0l43-75a22 22 0 0 1 38 22l-42 74a240 240 0 0 1 112 203ZM412 670a30 30 0 1 0 0.1 0ZM612 670a30 30 0 1 0 0.1 0Z",
  WHITE
])

export const DiskImageFileIcon = greyPage(
  [
    "M512 390a240 240 0 1 1-0.1 0ZM512 560a70 70 0 1 0 0.1 0ZM512 430V520A110 110 0 0 0 417 575L339 530A200 200 0 0 1 512 430ZM512 830V740A110 110 0 0 0 607 685L685 730A200 200 0 0 1 512 830Z",
    WHITE
  ],
  ["M512 602a28 28 0 1 1-0.1 0Z", WHITE]
)

export const ImageFileIcon = page("#c438f9", "#942eff", [
  "M290 420H734a50 50 0 0 1 50 50V790a50 50 0 0 1-50 50H290a50 50 0 0 1-50-50V470a50 50 0 0 1 50-50ZM300 780H724L600 580L510 710L440 640ZM370 500a50 50 0 1 0 0.1 0Z",
  WHITE
])

export const VideoFileIcon = page("#40d139", "#32842d", [
  "M300 460H570a60 60 0 0 1 60 60V760a60 60 0 0 1-60 60H300a60 60 0 0 1-60-60V520a60 60 0 0 1 60-60ZM660 600L770 510a16 16 0 0 1 26 12V758a16 16 0 0 1-26 12L660 680Z",
  WHITE
])

export const DocumentFileIcon = page(
  "#51ecf4",
  "#41afaf",
  ["M690 450H784L688 830H594Z", WHITE],
  ["M240 450H334L430 830H336ZM465 450H559L688 830H594Z", WHITE],
  ["M465 450H559L430 830H336Z", WHITE]
)

export const SpreadsheetFileIcon = page("#f79c39", "#c47c33", [
  "M358 486L666 794M666 486L562 590M462 690L358 794",
  WHITE,
  84
])

/**
 * The frame comes after the letters but does not hide them, because its line width of 36 makes it
 * an outline. Without the width it would be a solid white block.
 */
export const PsdFileIcon = page(
  "#0c04a5",
  "#03037c",
  [
    "M390 750V520H452a72 72 0 0 1 0 144H390M660 608C640 590 570 586 566 628C562 676 664 654 660 706C656 756 580 752 556 728",
    WHITE,
    44
  ],
  ["M300 420H724a40 40 0 0 1 40 40V810a40 40 0 0 1-40 40H300a40 40 0 0 1-40-40V460a40 40 0 0 1 40-40Z", WHITE, 36]
)

export const CadFileIcon = page(
  "#e02b2b",
  "#820324",
  [
    "M372 500a66 78 0 1 0 0 112M436 640L494 472L552 640M456 588H532M612 472V640H640a84 84 0 0 0 0-168ZM230 770H640M720 770H790M680 690V730M680 810V880",
    WHITE,
    40
  ],
  ["M664 746h32a8 8 0 0 1 8 8v32a8 8 0 0 1-8 8h-32a8 8 0 0 1-8-8v-32a8 8 0 0 1 8-8Z", WHITE]
)
