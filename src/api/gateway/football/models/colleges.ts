/*
 * Describes the college list, each entry an id and a name.
 */
import { defineModel } from '../../defineModel'

export const colleges = defineModel({
  Colleges: 'colleges:[CollegesColleges]',
  CollegesColleges: 'id name',
})
