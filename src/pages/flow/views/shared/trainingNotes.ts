import { field } from '@/flow'

/** A paragraph in red. */
export const redNote = (label: string, ...lines: string[]) => ({
  ...field.note(`<p style="color:var(--red);">${lines.join('<br>')}</p>`),
  label,
})
