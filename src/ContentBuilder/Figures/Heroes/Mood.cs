namespace ContentBuilder.Figures.Heroes;

/// <summary>What a face says at rest.</summary>
internal enum Mood { Happy, Brave, Calm, Cheeky, Shy, Fierce, Merry, Sly }
