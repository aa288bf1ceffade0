namespace ContentBuilder.Figures.Heroes;

/// <summary>The outline of a face.</summary>
internal enum Skull { Round, Soft, Heart, Square, Long, Broad, Tin }
