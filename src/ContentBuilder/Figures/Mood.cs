namespace ContentBuilder.Figures;

internal enum Mood { Happy, Brave, Calm, Cheeky, Shy, Fierce }
