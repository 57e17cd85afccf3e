import type { Component } from 'vue'

type Routes = (route: string) => Promise<Component | undefined>

/** The page of a route, loaded when it is first needed; nothing when there is none. */
export let findPage: Routes = async () => undefined
/** The runtime knows no page: the app tells it at the start. */
export const setRoutes = (routes: Routes) => (findPage = routes)
