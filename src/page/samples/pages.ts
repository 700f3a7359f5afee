export { TestComponent } from './TestComponent'
