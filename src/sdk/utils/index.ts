import { nodeStreamToBuffer, Uint8ArrayConcat } from "./bytes"
import { clearTempDirectory } from "./files"
import { chunkArray, promiseAllChunked } from "./lists"
import { nameSplitter } from "./nameSplitter"
import {
  getEveryPossibleDirectoryPath,
  isValidDirectoryName,
  isValidFileName,
  normalizePath,
  replacePathStartWithFromAndTo
} from "./paths"
import { getRandomArbitrary } from "./random"
import { sleep } from "./sleep"
import { fastStringHash, isValidHexString, parseURLParams, progressiveSplit } from "./texts"
import { convertTimestampToMs, simpleDate } from "./time"
import { uuidv4 } from "./uuid"

export { promiseAllSettledChunked } from "./lists"
export { realFileSize } from "./realFileSize"

/** The helper functions that every SDK instance exposes as `utils`. */
export const utils = {
  sleep,
  uuidv4,
  normalizePath,
  convertTimestampToMs,
  simpleDate,
  promiseAllChunked,
  chunkArray,
  getEveryPossibleDirectoryPath,
  replacePathStartWithFromAndTo,
  fastStringHash,
  nameSplitter,
  progressiveSplit,
  isValidHexString,
  isValidFileName,
  isValidDirectoryName,
  Uint8ArrayConcat,
  getRandomArbitrary,
  parseURLParams,
  nodeStreamToBuffer,
  clearTempDirectory
}
