export * as shared from './shared'
export * as uf_marginpay from './uf_marginpay'
