namespace ContentBuilder.Figures.Puppets;

/// <summary>A place of a bending picture that follows one joint alone. Between two anchors the picture goes over from one to the other.</summary>
internal readonly record struct Anchor(Joint Joint, float X, float Y);
