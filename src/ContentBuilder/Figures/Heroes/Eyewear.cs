namespace ContentBuilder.Figures.Heroes;

/// <summary>Glass before the eyes.</summary>
internal enum Eyewear { None, Glasses, Clover }
