/*
 * Answers questions about where views stand in the tree. The app passes versions of a view, and
 * the functions written here follow each to its `view`, while measuring is left to `viewManager`.
 */
import { viewManager } from '../views/viewManager'
import type { View, ViewVersion } from '../views/viewTree'
import type { Members } from './members'

const { getBoundingClientRect, measure, measureInWindow, measureLayout, setNativeProps } =
  viewManager

const isInside = (view: View | null, around: View): boolean =>
  view !== null && (view === around || isInside(view.parent, around))

const DISCONNECTED = 1
const CONTAINED_BY = 16

/** React Native's functions for the views that `ref`s hold. */
export const dom: Members = {
  // A view counts as inside itself, so comparing it with itself gives 16 too.
  compareDocumentPosition: ({ view }: ViewVersion, other: ViewVersion) =>
    isInside(other.view, view) ? CONTAINED_BY : DISCONNECTED,
  getBoundingClientRect,
  getParentNode: ({ view }: ViewVersion) => view.parent?.handle,
  isConnected: ({ view }: ViewVersion) => view.drawn !== null,
  linkRootNode: () => null,
  measure,
  measureInWindow,
  measureLayout,
  setNativeProps,
}
