/*
 * Draws the signed-in user's avatar in a circle. It reads the store itself, so it follows each
 * change of the user info without its parent passing anything on.
 */
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Picture } from '@/assets/mine'
import { PublicImage } from '@/component/picture/PublicImage'
import type { RootState } from '@/store/createAppStore'

interface UserAvatarProps {
  width: number
  /** A white ring around it. */
  ringed?: boolean
}

/** The signed-in user's picture. */
export function UserAvatar({ width, ringed }: UserAvatarProps) {
  // Missing user info and an empty avatar end alike: the default picture is drawn.
  const avatar = useSelector(({ userReducer }: RootState) => userReducer.userInfo?.avatar)
  return (
    <View style={[styles.avatar, { borderRadius: width / 2 }, ringed && styles.ring]}>
      {avatar ? (
        <PublicImage resource={avatar} style={{ width, height: width }} />
      ) : (
        <Picture name="default_avatar" width={width} />
      )}
    </View>
  )
}

/**
 * The radius is half the width, and the hidden overflow cuts the square picture to that circle.
 */
const styles = StyleSheet.create({
  avatar: { overflow: 'hidden' },
  ring: { borderWidth: 2, borderColor: 'rgba(255, 255, 255, 0.6)' },
})
