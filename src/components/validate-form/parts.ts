/** What a form is drawn with beside typed fields, loaded when it is first needed. */
export const parts = {
  ChosenControl: () => import('./controls/ChosenControl.vue'),
  FilesControl: () => import('./controls/FilesControl.vue'),
  MarkupControl: () => import('./controls/MarkupControl.vue'),
  RadioControl: () => import('./controls/RadioControl.vue'),
  ButtonControl: () => import('./controls/ButtonControl.vue'),
  SubTable: () => import('./SubTable.vue'),
  AsideText: () => import('./AsideText.vue'),
  ChoicePopup: () => import('./ChoicePopup.vue'),
}

/** Loads them all, so that nothing is missing from a form when the connection is lost. */
export const loadParts = () => Promise.all(Object.values(parts).map(load => load()))
