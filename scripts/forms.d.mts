/**
 * Types of `forms.mjs`, for the TypeScript files that import it.
 */
export const views: string
export function chosenForms(): string[]
export function formFolders(): string[]
