/*
 * Lists the followed projects or contracts from `followReducer` as cards. Pressing a card opens
 * its details, and changing its focus dispatches the matching unfollow action. The components load
 * nothing themselves: whoever shows them has to dispatch the request for the follow data.
 */
import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { ContractCard } from '@/component/list/ContractCard'
import { ProjectCard } from '@/component/list/ProjectCard'
import { EmptyView } from '@/component/page/EmptyView'
import { getContracDetail } from '@/page/contract/ContractDetailActions'
import { unFollowMineContract, unFollowMineProject } from '@/page/mine/PersonalActions'
import type { Screen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { RootState } from '@/store/createAppStore'

interface FollowedRowsProps {
  /**
   * The contracts hand the whole screen to `getContracDetail`, hence the required state field; the
   * projects use just its dispatch and navigation.
   */
  screen: Screen<{ showContractDetailEdit: boolean }>
}

/**
 * Spread last into each item, so it wins over a `followed` field that the row may carry.
 */
const followed = { followed: true }

export function FollowedProjects({ screen: { dispatch, navigation } }: FollowedRowsProps) {
  const projects = useSelector(({ followReducer }: RootState) => followReducer.followData?.projects)
  // Catches both missing follow data and an empty list; `NoRows` tells the two apart.
  if (!projects?.length) return <NoRows text="暂无关注的项目" />
  return projects.map((project, index) => (
    <ProjectCard
      key={project.id}
      item={{ ...project, ...followed }}
      index={index}
      projectDetail={({ id }) => navigation.navigate('ProjectDetail', { projectId: id })}
      changeFocus={({ id }) => dispatch(unFollowMineProject(id))}
    />
  ))
}

export function FollowedContracts({ screen }: FollowedRowsProps) {
  const contracts = useSelector(({ followReducer }: RootState) => followReducer.followData?.contracts)
  if (!contracts?.length) return <NoRows text="暂无关注的合同" />
  return contracts.map((contract, index) => (
    <ContractCard
      key={contract.id}
      itemData={{ ...contract, ...followed }}
      index={index}
      contractDetail={({ id, label = '' }) =>
        screen.dispatch(getContracDetail(id, Constants.Approval_Mine_Apply, label, true, screen))
      }
      changeFocus={({ id }) => screen.dispatch(unFollowMineContract(id))}
    />
  ))
}

function NoRows({ text }: { text: string }) {
  // Before the first answer nobody knows that there are none.
  const isAsking = useSelector(({ followReducer }: RootState) => !followReducer.followData && followReducer.refreshing)
  return !isAsking && <EmptyView style={styles.empty} text={text} />
}

const styles = StyleSheet.create({
  empty: { paddingVertical: 40 },
})
