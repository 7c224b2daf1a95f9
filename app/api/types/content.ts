/** The terms of a service, as the airline's editors publish them. The answer is a list of one. */
export interface TermsConditions {
  id?: string;
  title?: string;
  /** In their own HTML. */
  termsConditionsText: string;
  termsConditionsUrl: string;
}

/** What is attached to a page's menu says so with a flag of its own. */
type Attached = string | boolean | null;

export interface RawGalleryItem {
  id?: string;
  title?: string;
  gallery_altern_text?: string;
  gallery_description?: string;
  gallery_image?: string;
}

export interface RawPanel {
  id?: string;
  rich_text?: string;
  rich_text_attached_menu?: Attached;
  gallery_item_reference?: RawGalleryItem[] | null;
  gallery_attached_menu?: Attached;
}

export interface RawColumn {
  id?: string;
  title?: string;
  rich_text?: string;
  rich_text_attached_menu?: Attached;
  video_url?: string;
  video_attached_menu?: Attached;
}

/** A section of a page in the content service's own words. */
export interface RawSection {
  id?: string;
  title?: string;
  rich_text?: string;
  rich_text_attached_menu?: Attached;
  gallery_item_reference?: RawGalleryItem[] | null;
  gallery_attached_menu?: Attached;
  left_panel_reference?: RawColumn[] | null;
  right_panel_reference?: RawColumn[] | null;
  columns_attached_menu?: Attached;
  tabs_container_reference?:
    | { id?: string; title?: string; tabs_icon?: string; tabs_reference?: RawPanel[] | null }[]
    | null;
  tab_attached_menu?: Attached;
  video_url?: string;
  video_attached_menu?: Attached;
  image_grid_reference?:
    | {
        image_grid_item?: string;
        image_grid_item_alt_text?: string;
        image_grid_item_url?: string;
        image_grid_description?: string;
      }[]
    | null;
  image_grid_attached_menu?: Attached;
  collapsible_reference?: { components_reference?: RawPanel[] | null } | null;
  collapsible_icon?: string;
  collapsible_attached_menu?: Attached;
  slider_image_reference?:
    | {
        slider_image?: string;
        slider_image_url?: string;
        title?: string;
        slider_image_subtitle?: string;
        slider_image_description?: string;
        slider_image_button?: string;
        slider_image_url_button?: string;
        slider_image_alt_text?: string;
        slider_image_logo?: string;
      }[]
    | null;
  slider_image_attached_menu?: Attached;
  info_item_reference?:
    | {
        id?: string;
        info_item_description?: string;
        info_item_image?: string;
        info_item_alt_text?: string;
        info_item_attached_menu?: Attached;
      }[]
    | null;
  header_image?: string;
  header_image_alt_text?: string;
  header_image_description?: string;
  header_image_button_text?: string;
  header_image_button_link?: string;
  reservation_btn_act?: string;
  reservation_btn_text?: string;
}

/** A page of its own, such as the one about pets. */
export interface Landing {
  nid?: string;
  landingPageUrl?: string;
  landingWithSearchBox?: boolean;
  landingCampaignId?: string;
  landingSectionReference?: RawSection[] | null;
}
