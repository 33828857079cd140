// An empty module that replaces the style sheet and the built-in pages, which only Metro can build.
export {}
