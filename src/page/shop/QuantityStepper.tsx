/*
 * Keeps the quantity in its own state, starting from defaultValue, and reports it through onChange
 * after a press.
 */
import { useState } from 'react'
import { Stepper } from './Stepper'

interface QuantityStepperProps {
  min?: number
  max?: number
  step?: number
  defaultValue?: number
  onChange: (value: number) => void
}

/** How many the user wants to buy. */
export function QuantityStepper({ min = 1, max = 99, step = 1, defaultValue = 1, onChange }: QuantityStepperProps) {
  const [value, setValue] = useState(defaultValue)
  const change = (way: number) => {
    // With max 99 and step 10, pressing plus at 95 gives 105, held to 99.
    const changed = Math.max(min, Math.min(max, value + way))
    setValue(changed)
    onChange(changed)
  }
  return <Stepper number={value} isLowest={value <= min} minus={() => change(-step)} plus={() => change(step)} />
}
