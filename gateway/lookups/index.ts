export * as shared from './shared'
export * as uf_marginpay from './uf_marginpay'
export * as uf_purchfresettle from './uf_purchfresettle'
export * as uf_repay_reset from './uf_repay_reset'
