import { Picture } from '@/assets/company'
import { NetImage } from '@/component/picture/NetImage'
import { PublicImage } from '@/component/picture/PublicImage'

interface CompanyLogoProps {
  size: number
  /** The radius of the corners; a disc when left out. */
  corner?: number
  /** The address of the picture, */
  address?: string
  /** or its key in the public file store. */
  resource?: string
}

/** The picture of a company, or a drawn one for a company that has none. */
export function CompanyLogo({ size, corner = size / 2, address, resource }: CompanyLogoProps) {
  const shape = { width: size, height: size, borderRadius: corner }
  if (address) return <NetImage imageUrl={address} style={shape} />
  if (resource) return <PublicImage resource={resource} style={shape} />
  return <Picture name="company_logo_default" width={size} style={shape} />
}
