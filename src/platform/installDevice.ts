import './listUpdates'
import './phoneWidth'
import { Dimensions } from 'react-native'
import { device } from '@/service/device'
import { credentials, tokens } from './credentials'
import { nativeTool } from './nativeTool'
import { operatingSystem } from './operatingSystem'
import { storage } from './storage'

// Runs when it is imported, before every module that reads the device while it loads.
const { width, height } = Dimensions.get('window')
Object.assign(device, { os: operatingSystem(), width, height, storage, credentials, tokens, native: nativeTool })
