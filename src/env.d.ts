/**
 * Types for `process.env.EXPO_PUBLIC_…`, which the bundler replaces with the build's settings. Phones have no other
 * part of `process`.
 */
declare namespace NodeJS {
  interface ProcessEnv {
    [name: string]: string | undefined
  }
  interface Process {
    env: ProcessEnv
  }
}
