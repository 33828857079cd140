/** Still to come. */
export const foregroundCameraUpload = {
  run: async (): Promise<void> => {}
}
