/*
 * Describes the colleges answer, a list of ids and names.
 */
import { defineModel } from '@/api/gateway/defineModel'

export const colleges = defineModel({
  Colleges: 'colleges:[CollegesColleges]',
  CollegesColleges: 'id name',
})
