import { useImperativeHandle, useRef, useState } from 'react'
import type { Ref } from 'react'
import { WheelSheet } from '@/component/wheel/WheelSheet'
import type { WheelSheetHandle } from '@/component/wheel/WheelSheet'
import type { ProjectCategory } from '@/service/endpoints/projectApi'

export interface ProjectClassifyWheelHandle {
  show(categories: ProjectCategory[]): void
  hide(): void
}

interface ProjectClassifyWheelProps {
  ref?: Ref<ProjectClassifyWheelHandle>
  /** Gets the category of the first level, and that of the second where there is one. */
  selectClassify: (first: ProjectCategory, second?: ProjectCategory) => void
}

const namesOf = (categories?: ProjectCategory[] | null) => (categories ?? []).map(({ name }) => name)

/** The categories of projects on two wheels, one for each level. Every showing starts at the first. */
export function ProjectClassifyWheel({ ref, selectClassify }: ProjectClassifyWheelProps) {
  const sheet = useRef<WheelSheetHandle>(null)
  const [categories, setCategories] = useState<ProjectCategory[]>([])
  useImperativeHandle(ref, () => ({
    show(given) {
      setCategories(given)
      sheet.current?.show([0, 0])
    },
    hide: () => sheet.current?.hide(),
  }))
  return (
    <WheelSheet
      ref={sheet}
      texts={([first = 0]) => [namesOf(categories), namesOf(categories[first]?.children)]}
      choose={([first = 0, second = 0]) => {
        const category = categories[first]
        if (category) selectClassify(category, category.children?.[second])
      }}
    />
  )
}
