import type {
  Landing,
  RawColumn,
  RawGalleryItem,
  RawPanel,
  RawSection,
  TermsConditions,
} from '@/api/types/content';
import { buildConfig } from '@/config/buildConfig';

/** A page in the content service's own words. */
interface RawPage {
  url?: string;
  nid?: string;
  sections?: RawSection[] | null;
  withSearchBox?: boolean;
  campaignId?: string;
}

const isAddress = /^([a-z][a-z\d+.-]*:|\/\/)/i;

/** Editors write the path of a picture; some write its whole address. */
const picture = (path?: string) =>
  path && !isAddress.test(path) ? buildConfig.CONTENT_CDN_BASE_URL + path : path;

const withPictures = (html?: string) =>
  html?.replace(/src="([^"]*)"/g, (_, path: string) => `src="${picture(path)}"`);

/** The place in the page's menu of what is attached to it. */
const menuId = (attached: unknown, id?: string) => (attached ? id : undefined);

const galleryOf = (items: RawGalleryItem[] | null | undefined, menu?: string) =>
  (items ?? []).map((item) => ({
    id: item.id,
    title: item.title,
    alt: item.gallery_altern_text,
    description: item.gallery_description,
    image: picture(item.gallery_image),
    menuId: menu,
  }));

const richTextOf = ({ id, rich_text, rich_text_attached_menu }: RawPanel | RawColumn) => ({
  text: withPictures(rich_text),
  menuId: menuId(rich_text_attached_menu, id),
});

const panelsOf = (panels?: RawPanel[] | null) =>
  (panels ?? []).map((panel) => ({
    richText: richTextOf(panel),
    galleryItem: galleryOf(panel.gallery_item_reference, menuId(panel.gallery_attached_menu, panel.id)),
  }));

const videoOf = ({ id, video_url, video_attached_menu }: RawColumn | RawSection) => ({
  url: video_url,
  menuId: menuId(video_attached_menu, id),
});

const columnsOf = (columns?: RawColumn[] | null) =>
  (columns ?? []).map((column) => ({
    video: videoOf(column),
    title: column.title,
    richText: richTextOf(column),
  }));

function imageGridOf({ id, title, image_grid_reference, image_grid_attached_menu }: RawSection) {
  if (!image_grid_reference) return undefined;
  return {
    title,
    menuId: menuId(image_grid_attached_menu, id),
    images: image_grid_reference.map((item) => ({
      image: picture(item.image_grid_item),
      alt: item.image_grid_item_alt_text,
      url: item.image_grid_item_url,
      description: item.image_grid_description,
    })),
  };
}

function collapsibleOf(section: RawSection) {
  const { id, title, collapsible_reference, collapsible_icon, collapsible_attached_menu } = section;
  if (!collapsible_reference) return undefined;
  return {
    icon: picture(collapsible_icon),
    title,
    menuId: menuId(collapsible_attached_menu, id),
    id,
    components: panelsOf(collapsible_reference.components_reference),
  };
}

function sliderOf({ id, title, slider_image_reference, slider_image_attached_menu }: RawSection) {
  if (!slider_image_reference) return undefined;
  return {
    title,
    menuId: menuId(slider_image_attached_menu, id),
    images: slider_image_reference.map((item) => ({
      image: item.slider_image,
      url: item.slider_image_url,
      title: item.title,
      subtitle: item.slider_image_subtitle,
      description: item.slider_image_description,
      buttonName: item.slider_image_button,
      buttonUrl: item.slider_image_url_button,
      alt: item.slider_image_alt_text,
      logo: item.slider_image_logo,
    })),
  };
}

function bannerOf(section: RawSection, page: RawPage) {
  if (!section.header_image) return undefined;
  return {
    id: page.nid,
    image: picture(section.header_image),
    title: section.title,
    alt: section.header_image_alt_text,
    description: section.header_image_description,
    button: section.header_image_button_text,
    url: section.header_image_button_link,
  };
}

const sectionOf = (section: RawSection, page: RawPage) => ({
  title: section.title,
  nodeId: section.id,
  richText: { text: section.rich_text, menuId: menuId(section.rich_text_attached_menu, section.id) },
  galleryItem: galleryOf(section.gallery_item_reference, menuId(section.gallery_attached_menu, section.id)),
  leftColumn: columnsOf(section.left_panel_reference).map((column) => ({
    ...column,
    menuId: menuId(section.columns_attached_menu, section.id),
  })),
  rightColumn: columnsOf(section.right_panel_reference),
  tabs: (section.tabs_container_reference ?? []).map((tab) => ({
    menuId: menuId(section.tab_attached_menu, section.id),
    id: tab.id,
    title: tab.title,
    icon: picture(tab.tabs_icon),
    panel: panelsOf(tab.tabs_reference),
  })),
  video: videoOf(section),
  imageGrid: imageGridOf(section),
  collapsible: collapsibleOf(section),
  slider: sliderOf(section),
  infoSections: (section.info_item_reference ?? []).map((item) => ({
    menuId: menuId(item.info_item_attached_menu, item.id),
    description: withPictures(item.info_item_description),
    image: picture(item.info_item_image),
    alternText: item.info_item_alt_text,
  })),
  banner: bannerOf(section, page),
  reservationSearchBox:
    section.reservation_btn_act || section.reservation_btn_text
      ? {
          id: section.id,
          title: section.title,
          label: section.reservation_btn_text,
          action: section.reservation_btn_act,
        }
      : undefined,
});

export type ContentSection = ReturnType<typeof sectionOf>;

const parseGeneralizedData = (page: RawPage) => ({
  ...page,
  url: page.url?.replaceAll('&amp;', '&'),
  sections: (page.sections ?? []).map((section) => sectionOf(section, page)),
});

export type ContentPage = Partial<ReturnType<typeof parseGeneralizedData>>;

const landingOf = (landing: Landing): ContentPage =>
  parseGeneralizedData({
    ...landing,
    withSearchBox: landing.landingWithSearchBox,
    url: landing.landingPageUrl,
    campaignId: landing.landingCampaignId,
    sections: landing.landingSectionReference,
  });

/** Every page of an answer. */
export const getLandings = (answer?: Landing[] | null): ContentPage[] => (answer ?? []).map(landingOf);

export const getFirstLanding = (answer?: Landing[] | null): ContentPage =>
  answer?.[0] ? landingOf(answer[0]) : {};

/** Terms are a page of one section. */
export function getTerms(answer?: TermsConditions[] | null): ContentPage {
  const { termsConditionsText, termsConditionsUrl, ...others }: Partial<TermsConditions> = answer?.[0] ?? {};
  return parseGeneralizedData({
    url: termsConditionsUrl,
    sections: [{ rich_text: termsConditionsText, ...others }],
  });
}
