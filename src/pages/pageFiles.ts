import type { Component } from 'vue'

/** A page's file path is its route; what pages are made of stands in folders named `parts`. */
export const files = import.meta.glob<Component>(['./**/*.vue', '!./**/parts/**'], { import: 'default' })
