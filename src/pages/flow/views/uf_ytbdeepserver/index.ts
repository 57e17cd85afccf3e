import { defineForm } from '@/flow'

/** Asks for the detailed design of a facade of insulated boards. */
export default defineForm('uf_ytbdeepserver', {}).outline().workflow('8a8ad0205af03e28015b0d95544e718e', '一体板深化服务申请')
