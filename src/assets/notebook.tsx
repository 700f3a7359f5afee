/*
 * Maps three means of travel and lodging to coloured app tiles and exports the component that
 * draws them by name.
 */
import Hotel from 'lucide-react-native/icons/hotel'
import Plane from 'lucide-react-native/icons/plane'
import TrainFront from 'lucide-react-native/icons/train-front'
import { appTile } from './drawings/AppTile'
import { pictureTable } from './pictureTable'

const pictures = {
  plane: appTile(Plane, 'orange'),
  train: appTile(TrainFront, 'blue'),
  hotel: appTile(Hotel, 'green'),
}

export const Picture = pictureTable(pictures)
