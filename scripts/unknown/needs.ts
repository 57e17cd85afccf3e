import { type Consequence, guessesIn, type Name } from '../../gateway/catalogue/names'
import type { Backend } from '../../gateway/direct'
import type { Fields } from '../../src/flow/definition/fields'
import { anyLayout, type Form, isServerId } from '../../src/flow/definition/form'
import { isTable } from '../../src/flow/definition/items'
import { type Named, type Trial, tryLayout } from './trial'

/** What a form lacks on a server that has only those of our guesses which the company has named. */
export interface Needs {
  form: Form<any, any>
  /** The layouts that the server can lead to. */
  reached: Trial[]
  names: Name[]
}

function fieldAt(fields: Fields, owner: string, path: string) {
  const [table, key] = path.split('.') as [string, string]
  const field = fields[table]
  return table === owner ? fields[key]! : field && isTable(field) ? field.columns[key]! : undefined
}

/** Tries every layout of a form, and so learns what each missing name does to it. */
export async function needsOf(backend: Backend, form: Form<any, any>, isNamed: Named = () => false): Promise<Needs> {
  const trials: Trial[] = []
  for (const id of form.layoutids) trials.push(await tryLayout(backend, form.table, id, isNamed))
  const isReached = (id: string) => id === anyLayout || isServerId(id) || isNamed('layout', id)
  const reached = trials.filter(({ layoutid }) => isReached(layoutid))
  const listless = trials.flatMap(trial => trial.listless)
  const whenUnseen = trials.some(({ unseen }) => unseen) ? '不能提交' : '不显示'

  function without({ what, app }: Name): Consequence | undefined {
    if (what === 'table' && app === form.table) return '表单打不开'
    if (what === 'layout') {
      if (!reached.length) return '表单打不开'
      if (!form.layoutids.includes(anyLayout)) return '节点打不开'
      return form.open(app)!.rules.submitBefore.length ? '校验不执行' : '节点只按一般布局显示'
    }
    if (what === 'list') {
      const items = listless.filter(({ fieldtype }) => fieldtype === app)
      // Nobody asks for a list whose field is never open.
      return items.some(({ mayBeRequired }) => mayBeRequired) ? '不能提交' : items.length ? '没有可选项' : undefined
    }
    const field = what === 'table' ? form.fields[app] : what === 'column' ? fieldAt(form.fields, form.table, app) : undefined
    return field?.assumed === 'deciding' ? whenUnseen : '不显示'
  }
  const names = guessesIn(form)
    .filter(({ what, app }) => !isNamed(what, app))
    .flatMap(name => {
      const consequence = without(name)
      return consequence ? [{ without: consequence, ...name }] : []
    })
  return { form, reached, names }
}
