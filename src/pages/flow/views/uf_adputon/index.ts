import { anyOf, defineForm, keysOf, type Layout, type PageOf, showBy } from '@/flow'
import { sfaPhotoLinks } from '../shared/stores'
import { broadcast, fields, magazine, newspaper, outdoor, vehicle } from './fields'
import { medium } from './options'

const placement = defineForm('uf_adputon', fields).outline()
type Page = PageOf<typeof placement>
type Key = keyof typeof fields

/** Shows the fields of the chosen medium, but for those that a node does without. */
function showAndHideEle(without: readonly Key[] = []) {
  const keys = (group: Partial<typeof fields>) => keysOf(group).filter(key => !without.includes(key))
  return showBy(
    'puttype',
    {
      [medium.vehicle]: keys(vehicle),
      [medium.outdoor]: keys(outdoor),
      [medium.newspaper]: keys(newspaper),
      [medium.magazine]: keys(magazine),
      [anyOf(medium.radio, medium.television)]: keys(broadcast),
      [medium.other]: [],
    },
    'keep',
  )
}

function linkPictures(page: Page) {
  const { formData, rows } = page
  const links = (column: 'ggw1' | 'ggw2', label: string) =>
    rows('uf_adputon_ext')
      .map(row => sfaPhotoLinks(page, row[column], label))
      .join('')
  formData.ggw1_fj111 = links('ggw1', ' SFA广告效果图一栏')
  formData.ggw1_fj222 = links('ggw2', ' SFA广告效果图二栏')
}

const withPictures: Layout<typeof fields> = { doAfterGetData: [showAndHideEle(), linkPictures] }

const amounts = ['caramount', 'outamount', 'paperamount', 'magamount', 'tvamount'] as const
const figures = [...amounts, 'outnewsbz', 'outnewsarea', 'numadvise', 'numadviseare'] as const
const brief: Layout<typeof fields> = { hide: [...figures, 'ggw1_fj111', 'ggw1_fj222'], doAfterGetData: showAndHideEle(figures) }

/** Places advertising on vehicles, outdoors, in print or on the air. */
export default placement
  .workflow('8a8ad0a03abee5bd013abfeeac790e79', '广告投放申请')
  .workflow('8a8ad0a03aaf506a013ab07107564420', '广告投放审批')
  .layouts({
    // Its rows hold nothing to read but the ids of the pictures.
    '*': { hide: ['uf_adputon_ext'] },
    '8a8ad0a03af8c769013af9140e4b093b': withPictures,
    '8a8ad0a03af8c769013af91d148809eb': withPictures,
    '8a8ad0a03af8c769013af91ff1fe0a7a': withPictures,
    '8a8ad0944db3d3e3014dbda7274c06c0': withPictures,
    '8a8ad0a03af8c769013af9a432af12c4': brief,
    '8a8ad0a03af8c769013af9a63a3714e1': brief,
    '8a8ad0a03af8c769013af9b2c083185b': brief,
  })
