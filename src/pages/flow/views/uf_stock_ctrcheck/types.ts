/** The options of `ctrtype` that change the form. */
export const types = {
  goods: '8a8ad0a03ab9ea38013abb2e70560c13',
  project: '8a8ad0a03ab9ea38013abb2e70560c14',
  carriage: '8a8ad0a03ab9ea38013abb2e70560c16',
  rent: '8a8ad0a03ab9ea38013abb2e70560c17',
  poster: '8a8ad0a03ab9ea38013abb543121107d',
  framework: '8a8ad0953fe0c9e4013fe54f99a00f15',
}
