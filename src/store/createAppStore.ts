import { applyMiddleware, legacy_createStore } from 'redux'
import type { Middleware, Store } from 'redux'
import { thunk } from 'redux-thunk'
import type { ThunkAction, ThunkDispatch } from 'redux-thunk'
import type { AppAction } from './actions'
import { rootReducer } from './rootReducer'
import type { RootState } from './rootReducer'

export type { RootState }
export type Dispatch = ThunkDispatch<RootState, undefined, AppAction>
/** An asynchronous action: the store calls it with its dispatch operation. */
export type Thunk<Result = unknown> = ThunkAction<Result, RootState, undefined, AppAction>
export type AppStore = Store<RootState, AppAction> & { dispatch: Dispatch }

/** Hands every action on unchanged. */
export const passThroughMiddleware: Middleware = () => (next) => (action) => next(action)

let running: AppStore | undefined

/** The store of the running app, for code that belongs to no page. */
export const appStore = () => (running ??= createAppStore())

export function createAppStore(first?: RootState): AppStore {
  running = legacy_createStore(rootReducer, first, applyMiddleware(thunk, passThroughMiddleware)) as AppStore
  return running
}
