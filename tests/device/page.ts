/*
 * Puts parts of the app's device layer on a global so that flows can call them from inside the
 * browser. The worker's messages all pass through one replaceable callback, which startWorker and
 * ask each set before waiting. The worker must be started before ask posts a task.
 */
import { createElement } from "react"
import { AppRegistry } from "react-native"
import type { Task } from "./worker"
import { createAudioEngine } from "@/device/audioEngine"
import { downloads } from "@/device/downloads"
import { files } from "@/device/files"
import { image } from "@/device/image"
import { kv } from "@/device/kv"
import { network } from "@/device/network"
import { PDF } from "@/device/pdf"
import { pickers } from "@/device/pickers"
import { request } from "@/device/request"
import { readTags } from "@/device/tags"
import { videoFrame } from "@/device/videoFrame"
import { workerHost } from "@/device/worker/workerHost"

/** The parts of the device layer that flows can call through the global `device`. */
const layer = {
  createAudioEngine,
  downloads,
  files,
  image,
  kv,
  network,
  pickers,
  readTags,
  request,
  videoFrame,
  workerHost,
  showPDF,
  startWorker,
  ask,
  exits: 0
}

function showPDF(path: string): void {
  AppRegistry.registerComponent("PDF", () => () => createElement(PDF, { path, title: "PDF", onError: () => {} }))
  AppRegistry.runApplication("PDF", { rootTag: document.getElementById("root") })
}

/**
 * Holds a single waiter. A second ask before the first is answered takes its place, and the first
 * promise stays pending, so tasks must run one after another.
 */
let answered = (_message: unknown) => {}

/** Starts the test worker and returns the port and token of its stream server. */
function startWorker(): Promise<{ port: number; token: string }> {
  return new Promise((resolve, reject) => {
    answered = message => resolve(message as { port: number; token: string })
    // The wrapper looks up the callback per message, so ask can swap it later.
    workerHost
      .start(
        message => answered(message),
        () => layer.exits++
      )
      .catch(reject)
  })
}

function ask(task: Task): Promise<unknown> {
  return new Promise(resolve => {
    answered = message => resolve((message as { answer: unknown }).answer)
    workerHost.post(task)
  })
}

type Layer = typeof layer

declare global {
  var device: Layer
}

globalThis.device = layer
