import type { Form } from '../src/flow/definition/form'
import { formFiles, modulesOf } from './folder'

const modules = await modulesOf<{ default: Form<any, any> }>(formFiles('index.ts'))

/** Every form of the app, by its main table. */
export const forms = new Map([...modules].map(([name, module]) => [name, module.default]))
