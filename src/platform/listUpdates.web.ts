import { InteractionManager } from 'react-native'

// Lists draw their next rows when the browser reports an idle moment, and a busy one may report none for seconds. With
// a deadline they wait for a timer.
InteractionManager.setDeadline(16)
