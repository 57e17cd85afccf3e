import { decisive, defineForm, field, type PageOf } from '@/flow'

const application = defineForm('uf_adhesiveapply', {
  factoryconfig: field.text('全部由工厂配制'),
  uf_adhesiveapply_sub: field.table('申请明细', {
    ...decisive({ proname: field.text('产品名称'), amount: field.number('数量') }),
    iffactory: field.text('是否工厂配制'),
  }),
}).outline()
type Page = PageOf<typeof application>

const allByFactory = ({ rows }: Page) => rows('uf_adhesiveapply_sub').every(row => row.iffactory === '是')

/** Applies for adhesives; the workflow branches on whether the factory makes them all. */
export default application.workflow('8a8ad0944e3db7f6014e6122d7e72606', '胶粘剂申请', {
  '*': { hide: ['factoryconfig'] },
  any: {},
  'two-way-flag': {
    task: '提交时记下是否全部由工厂配制（是或否）',
    submitBefore: page => page.fill({ factoryconfig: String(allByFactory(page)) }),
  },
  'one-way-flag': {
    task: '提交时只在全部由工厂配制时记“是”',
    submitBefore(page) {
      const all = allByFactory(page)
      // A corrected request may have been marked before.
      if (all || (page.returned && page.formData.factoryconfig)) page.fill({ factoryconfig: String(all) })
    },
  },
})
