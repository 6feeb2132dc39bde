/*
 * Finds the bundled picture for a skill id, and falls back to that of the first skill for an id it
 * doesn't know.
 */
import { ALLERGEN_SKILL, FIRST_SKILL } from '@/model/path'

const first = require('~assets/home/intro-skill.jpg') as number

/**
 * Each path is written out because the bundler resolves `require` at build time and can't follow
 * one put together from an id. A new skill needs its own entry here, or it shows the first picture
 * without any error.
 */
const SKILL_INTRO_IMAGES = new Map<string, number>([
  [FIRST_SKILL, first],
  [ALLERGEN_SKILL, require('~assets/home/intro-skill-1.png') as number],
  ['gK9kOOzDr5zYJ16M2L6op', require('~assets/home/intro-skill2.jpg') as number],
  ['5SmULeQ7gygnFwKKQMhg2G', require('~assets/home/intro-skill-3.jpg') as number],
  ['6zlvdt5rxsup0tCkjfKz3l', require('~assets/home/intro-skill-4.jpg') as number],
  ['0zETQoQrmbrv9ntzRBCS2', require('~assets/home/intro-skill-5.jpg') as number],
  ['7Dt20VF5nKioIAbNqAFcl', require('~assets/home/intro-skill-7.jpg') as number],
  ['4Yqio8OWxL7LChOBt7SHH2', require('~assets/home/intro-skill-8.jpg') as number],
  ['1gLfLjsebmK0IymO03IxdP', require('~assets/home/intro-skill-9.jpg') as number],
  ['2rnM6A03m3tndobbYyOP9O', require('~assets/home/intro-skill-10.jpg') as number],
  ['HfXyALJpnVVqKAuGwEhLR', require('~assets/home/intro-skill-11.jpg') as number],
  ['3949O2KUWOxDlmE9ARC1Br', require('~assets/home/intro-skill-12.jpg') as number],
  ['3c6ymSEI731tRQvoi1nuM', require('~assets/home/intro-skill-13.jpg') as number],
])

export const introPictureOf = (skillId: string): number => SKILL_INTRO_IMAGES.get(skillId) ?? first
