import { isHybris } from '@/root';
import { flag, model, one, setFields, text } from './model';

/** A badge as the search index gives it. */
export interface SearchBadge {
  code?: string;
  cssStyle?: string;
  title?: string;
  position?: string | number;
  visibility?: boolean;
  badgeMessage?: string;
}

class BadgeDetail extends model('BadgeDetail', {
  code: text().withSetter(),
  cssStyle: text().withSetter(),
  title: text().withSetter(),
  badgeMessage: text().withSetter(),
}) {}

/** The Hybris index numbers some of its positions; the Broadleaf one pads its texts. */
function positionText(position: unknown): string {
  if (isHybris) return String(position ?? '');
  return typeof position === 'string' ? position.trim() : '';
}

/** A badge on a product tile or page. */
export class Badge extends model('Badge', {
  position: text().withSetter(),
  visible: flag(),
  badge: one(() => BadgeDetail).key('badges'),
}) {
  constructor(source?: SearchBadge) {
    super();
    if (!source) return;
    const { code, cssStyle, title, badgeMessage } = source;
    setFields<Badge>(this, { position: positionText(source.position), visible: source.visibility });
    Object.assign(this.badge, { code, cssStyle, title, badgeMessage });
  }

  get position(): string {
    return super.position;
  }
  set position(position: string) {
    super.position = positionText(position);
  }

  get code(): string {
    return this.badge?.code ?? '';
  }
  get cssStyle(): string {
    return this.badge?.cssStyle ?? '';
  }
  get title(): string {
    return this.badge?.title ?? '';
  }
  get badgeMessage(): string {
    return this.badge?.badgeMessage ?? '';
  }
}
