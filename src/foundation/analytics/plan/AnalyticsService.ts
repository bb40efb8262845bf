/*
 * Turns typed inputs into the events of the tracking plan. Each method maps its input to the
 * plan's snake_case keys and gives the event name, the properties and the application to the
 * inherited `track`. Optional fields that are absent are sent as null, so an event has the same
 * keys whatever the caller knew. `CustomAnalyticsService` builds on this class and passes a host
 * of its own.
 */
import { AbstractSegmentServiceV2 } from '../AbstractSegmentServiceV2';
import { globalHost, type AnalyticsHost } from '../host';
import type { AnalyticsApplication, AnalyticsPlatformName } from '../vocabulary';
import type { InteractionSource, InteractionSourceApplication } from './interactionSources';
import type {
  AssetCategory,
  AssetCategoryGroup,
  AssetMasterType,
  ConversionType,
  CtaGoal,
  CtaType,
  Provider,
} from './values';

/**
 * A field may be left out, undefined or null; the methods turn all three into null.
 */
type Optional<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

/**
 * The ids are texts here, so a caller with numbers converts them first, as `reportInstall` does.
 */
type ActionAttributed = Record<'adGroupId' | 'adId' | 'adRegion' | 'campaignId' | 'keywordId', string> & {
  conversionType: ConversionType;
  provider: Provider;
};

type AssetPlayed = { assetCategory: AssetCategory; assetId: string } & Optional<{
  assetCategoryGroup: AssetCategoryGroup;
  assetLength: number;
  assetMasterType: AssetMasterType;
  assetName: string;
  ctaContentGroup: string;
  ctaContentList: string;
  interactionSource: InteractionSource;
  samplePartner: string;
}>;

type CtaClicked = { ctaGoal: CtaGoal; ctaType: CtaType; interactionSource: InteractionSource } & Optional<
  Record<'ctaContentGroup' | 'ctaContentList' | 'ctaDestination' | 'ctaText', string>
>;

type ProjectCreated = { interactionSourceApplication: InteractionSourceApplication; projectId: string };

/** The events of the tracking plan, under the plan's names and keys. */
export class AnalyticsService extends AbstractSegmentServiceV2 {
  /**
   * The default host is looked up at each construction, and also when undefined is passed
   * explicitly.
   */
  constructor(platformName?: AnalyticsPlatformName, host: AnalyticsHost | undefined = globalHost()) {
    super(null, host, platformName);
  }

  /**
   * The returned promise matters: `reportInstall` awaits it before it remembers the ad.
   */
  trackActionAttributed(input: ActionAttributed, application?: AnalyticsApplication) {
    const properties = {
      ad_group_id: input.adGroupId,
      ad_id: input.adId,
      ad_region: input.adRegion,
      campaign_id: input.campaignId,
      conversion_type: input.conversionType,
      keyword_id: input.keywordId,
      provider: input.provider,
    };
    return this.track('Action Attributed', properties, application);
  }

  trackAssetPlayed(input: AssetPlayed, application?: AnalyticsApplication) {
    // `??` replaces only null and undefined, so a length of 0 is sent as 0.
    const properties = {
      asset_category: input.assetCategory,
      asset_id: input.assetId,
      asset_category_group: input.assetCategoryGroup ?? null,
      asset_length: input.assetLength ?? null,
      asset_master_type: input.assetMasterType ?? null,
      asset_name: input.assetName ?? null,
      cta_content_group: input.ctaContentGroup ?? null,
      cta_content_list: input.ctaContentList ?? null,
      interaction_source: input.interactionSource ?? null,
      sample_partner: input.samplePartner ?? null,
    };
    return this.track('Asset Played', properties, application);
  }

  /**
   * `isUrgent` compares this event name and the key `cta_goal` literally, so a change to either
   * has to be made there too.
   */
  trackCTAClicked(input: CtaClicked, application?: AnalyticsApplication) {
    const properties = {
      cta_goal: input.ctaGoal,
      cta_type: input.ctaType,
      interaction_source: input.interactionSource,
      cta_content_group: input.ctaContentGroup ?? null,
      cta_content_list: input.ctaContentList ?? null,
      cta_destination: input.ctaDestination ?? null,
      cta_text: input.ctaText ?? null,
    };
    return this.track('CTA Clicked', properties, application);
  }

  trackProjectCreated_FrontEnd(input: ProjectCreated, application?: AnalyticsApplication) {
    const properties = {
      interaction_source_application: input.interactionSourceApplication,
      project_id: input.projectId,
    };
    // The underscore belongs to the event name; this text is what `track` receives.
    return this.track('Project Created_Front End', properties, application);
  }
}
