/** Still to come. The root layout has its place. */
export function GalleryModal() {
  return null
}
