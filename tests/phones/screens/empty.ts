// Stands in for the style sheet and the built-in pages, which Metro builds.
export {}
