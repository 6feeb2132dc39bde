/*
 * Holds the requests for the two disclaimers and the referral page. Each collection is limited to
 * one entry, so an answer holds one or none.
 */
import { gql, type TypedDocumentNode } from '@apollo/client'
import type { Items } from '@/model/records'
import type { ReferralPage, SiteSettingsAnswer } from '../answers'
import type { InLocale } from './variables'

/**
 * Shares its answer type with the food disclaimer, but selects only the terms of use.
 */
export const QUERY_DISCLAIMER_GLOBAL: TypedDocumentNode<SiteSettingsAnswer, InLocale> = gql`
  query Disclaimer($locale: String!) {
    siteSettingsCollection(limit: 1, locale: $locale) { items { appTermOfUse { json } } }
  }
`

/**
 * Selects json without links, so embedded entries bring no fields.
 */
export const QUERY_DISCLAIMER_FOOD: TypedDocumentNode<SiteSettingsAnswer, InLocale> = gql`
  query Disclaimer($locale: String!) {
    siteSettingsCollection(limit: 1, locale: $locale) { items { foodPreparationDisclaimer { json } } }
  }
`

export const QUERY_REFERRAL_PAGE: TypedDocumentNode<{ referralPageCollection?: Items<ReferralPage> }, InLocale> = gql`
  query GetReferralPage($locale: String!) {
    referralPageCollection(limit: 1, locale: $locale) {
      items { ctaShareLabel ctaDismissLabel title description labelToShare image { url } }
    }
  }
`
