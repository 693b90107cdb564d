/*
 * Declares the analytics events of the home screen, its quick links and the referrals, each with
 * its own schema version, and passes on the tracking hooks that are made from them. The builders
 * derive a hook's name from the event's name, so renaming an event also renames its hook in the
 * destructuring at the end.
 */
import { entities, events, withData } from '@/core/analytics/events';

type Service = 'energy' | 'broadband' | 'mobile' | 'insurance';
/**
 * Gives two text fields for each service, eight in all: 'energy' yields `energy_status` and
 * `energy_status_copy`. A new service in the union makes its two fields required here.
 */
type ServiceStatuses = { [Field in `${Service}_status` | `${Service}_status_copy`]: string };

const DASHBOARD = 'ro.zo.va.vorn.dashboard';

export const dashboardEvents = {
  ...events(DASHBOARD, {
    app_dashboard_displayed: '1-0-1',
    energy_tile_status_clicked: '1-0-1',
    broadband_tile_status_clicked: '1-0-1',
    mobile_tile_status_clicked: '1-0-1',
    insurance_tile_status_clicked: '1-0-1',
    quick_link_clicked: '1-0-1',
  }),
  ...entities(DASHBOARD, { core_service_statuses: withData<ServiceStatuses>('1-0-2') }),
};

/** The home screen sends this "quick_link_clicked", not the one above. */
export const quickLinkEvents = events('ro.zo.va.vorn.quick-links', {
  quick_link_clicked: withData<{ category: string }>('1-0-1'),
});

export const referralEvents = events('ro.zo.va.brennick.referrals', {
  raf_copy_link_cta_clicked: '1-0-0',
  raf_referrer_activation_cta_clicked: '1-0-0',
  raf_referrer_activation_medium_banner_displayed: '1-0-0',
});

export const {
  useTrackAppDashboardDisplayed,
  useTrackBroadbandTileStatusClicked,
  useTrackEnergyTileStatusClicked,
  useTrackInsuranceTileStatusClicked,
  useTrackMobileTileStatusClicked,
} = dashboardEvents;
export const { useTrackQuickLinkClicked } = quickLinkEvents;
/**
 * The hook with the `Once` ending is taken here, unlike the plain hooks above.
 */
export const { useTrackRafCopyLinkCtaClickedOnce } = referralEvents;
