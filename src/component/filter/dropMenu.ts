import { useImperativeHandle, useRef, useState } from 'react'
import type { Ref } from 'react'

/** A menu that a `FilterHeader` opens. */
export interface DropMenu {
  /** Opens the menu, or closes it when it is open. `closed` hears when it closes by itself. */
  show(closed?: () => void): void
  hide(): void
}

/** The state of such a menu: `<DropPanel {...useDropMenu(ref)} height={420} dim={0.3} fades>`. */
export function useDropMenu(ref: Ref<DropMenu> | undefined) {
  const [open, setOpen] = useState(false)
  const opener = useRef<() => void>(undefined)
  const close = () => {
    opener.current?.()
    setOpen(false)
  }
  const show = (closed?: () => void) => {
    opener.current = closed
    setOpen((now) => !now)
  }
  useImperativeHandle(ref, () => ({ show, hide: () => setOpen(false) }), [])
  return { open, close }
}

/** The menu under a `FilterStrip`: one panel with a content for each label, which goes by the label's kind. */
export interface StripMenu<Kind> {
  /** Opens a closed menu on that content. */
  show(kind: Kind): void
  hide(): void
  /** Takes that content and its height. */
  setHeight(kind: Kind): void
  /** Answers a tap on the strip: closes the menu, opens it, or changes the content of the open one. */
  setSearchType(closing: boolean, kind: Kind): void
}

/**
 * The state of such a menu. `menu` is what its handle offers, perhaps with more methods beside it; `panel` belongs to
 * `DropPanel`. `hideMenu` hears of every closing: the strip then marks no label.
 */
export function useStripMenu<Kind extends string>(first: Kind, hideMenu: () => void) {
  const [{ open, kind }, setState] = useState({ open: false, kind: first })
  const setHeight = (kind: Kind) => setState((now) => ({ ...now, kind }))
  const hide = () => {
    hideMenu()
    setState((now) => ({ ...now, open: false }))
  }
  const menu: StripMenu<Kind> = {
    show: (kind) => setState((now) => (now.open ? now : { open: true, kind })),
    hide,
    setHeight,
    setSearchType(closing, kind) {
      if (closing) return hide()
      setState({ open: true, kind })
    },
  }
  return { kind, menu, panel: { open, close: hide } }
}
