namespace QvEngine.Layouts;

/// <summary>The text of an attribute and where it stands.</summary>
internal readonly record struct LayoutText(string Value, string File, int Line);
