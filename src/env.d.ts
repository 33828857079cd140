/** The bundler writes in the settings of a build: `process.env.EXPO_PUBLIC_…`. Nothing else of `process` exists on phones. */
declare namespace NodeJS {
  interface ProcessEnv {
    [name: string]: string | undefined
  }
  interface Process {
    env: ProcessEnv
  }
}
