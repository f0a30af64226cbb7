interface SiblingParts {
  code: string;
  color: string;
  thumbnail: string;
  shadeImage?: string;
  colorCode?: unknown;
}

/** Another colour of a found product. */
export class ProductSibling {
  readonly code: string;
  readonly color: string;
  readonly thumbnail: string;
  readonly shadeImage: string;
  colorCode: unknown;

  constructor({ code, color, thumbnail, shadeImage = '', colorCode = {} }: SiblingParts) {
    this.code = code;
    this.color = color;
    this.thumbnail = thumbnail;
    this.shadeImage = shadeImage;
    this.colorCode = colorCode;
  }

  get toDropdownOption() {
    return { value: this.code, label: this.color };
  }
}

/** A size of a product that was found. */
export class ProductSize {
  readonly code: string;
  readonly size: string;
  readonly isInstock: boolean;

  constructor({ code, size, inStock }: { code: string; size: string; inStock: boolean }) {
    this.code = code;
    this.size = size;
    this.isInstock = inStock;
  }

  get toDropdownOption() {
    return { value: this.code, label: this.size };
  }
}

export class ReviewAverageRating {
  readonly numberOfReview: number;
  readonly avgProductRating: number;

  constructor({
    numberOfReview,
    avgProductRating,
  }: { numberOfReview?: number; avgProductRating?: number } = {}) {
    this.numberOfReview = numberOfReview ?? 0;
    this.avgProductRating = avgProductRating ?? 0;
  }
}
