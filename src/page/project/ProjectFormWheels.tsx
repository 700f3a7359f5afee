/*
 * Mounts the wheels and pickers of the project form and writes each choice into the form state.
 * Each is registered through screen.part under a name from ProjectFormParts, and that name is how
 * others reach it: getProjectOrgList, for one, calls show on companyWheel. A form that opens them
 * must therefore render this component with the same screen.
 */
import { LongDateWheelPicker } from '@/component/wheel/LongDateWheelPicker'
import { RecordWheel } from '@/component/wheel/RecordWheel'
import { RegionPicker } from '@/component/wheel/RegionPicker'
import { Tool } from '@/service/Tool'
import { ProjectClassifyWheel } from './ProjectClassifyWheel'
import type { ProjectFormScreen } from './projectForm'

/** In what the rows of the form offer their choices. */
export function ProjectFormWheels({ screen }: { screen: ProjectFormScreen }) {
  // Each choice patches only its own fields. Feature and status are kept as codes and turned into
  // names just for display; of a category's two levels the second is kept where there is one.
  const { setState } = screen
  return (
    <>
      <RecordWheel
        ref={screen.part('featureWheel')}
        text={(code) => Tool.getProjectFeature(code)}
        choose={(feature) => setState({ feature })}
      />
      <RecordWheel
        ref={screen.part('statusWheel')}
        text={(code) => Tool.getProjectStatus(code)}
        choose={(status) => setState({ status })}
      />
      <RecordWheel
        ref={screen.part('companyWheel')}
        text={({ name }) => name}
        choose={(company) => setState({ company })}
      />
      <ProjectClassifyWheel
        ref={screen.part('projectClassifyPop')}
        selectClassify={(first, second) => setState({ category: second ?? first })}
      />
      <LongDateWheelPicker ref={screen.part('begindateMenu')} selectDate={(beginDate) => setState({ beginDate })} />
      <LongDateWheelPicker ref={screen.part('endDateMenu')} selectDate={(endDate) => setState({ endDate })} />
      <RegionPicker
        ref={screen.part('locationPopView')}
        selectLocation={(province, city, district) => setState({ province, city, district })}
      />
    </>
  )
}
