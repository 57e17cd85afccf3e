/** The kinds of text that a request may change, each with its Chinese and its English field. */
export const changedTexts = {
  '8a8ad0944ae6957f014b0b54b967773b': ['cproductito', 'eproductito'],
  '8a8ad0944ae6957f014b0b54b967773c': ['cproductcha', 'eproductcha'],
  '8a8ad0944ae6957f014b0b54b967773d': ['cmaincpt', 'emaincpt'],
  '8a8ad0944ae6957f014b0b54b967773e': ['cproductuse', 'eproductuse'],
  '8a8ad0944ae6957f014b0b54b967773f': ['construcond', 'eonstrucond'],
  '8a8ad0944ae6957f014b0b54b9677740': ['construse', 'eonstruse'],
  '8a8ad0944ae6957f014b0b54b9677741': ['cdilutratio', 'edilutratio'],
  '8a8ad0944ae6957f014b0b54b9677742': ['conamount', 'eonamount'],
  '8a8ad0944ae6957f014b0b54b9677743': ['crecoatime', 'erecoatime'],
  '8a8ad0944ae6957f014b0b54b9677744': ['chavetime', 'ehavetime'],
  '8a8ad0944ae6957f014b0b54b9677745': ['ctoolclean', 'etoolclean'],
  '8a8ad0944ae6957f014b0b54b9677746': ['csafetips', 'esafetips'],
  '8a8ad0944ae6957f014b0b54b9677747': ['cmiscella'],
} as const
