using QvValues;

namespace QvEngine.Drawing.Lettering;

/// <summary>What tags say about a piece of text.</summary>
internal readonly record struct TextStyle
{
    public TextStyle() { }

    public bool IsBold { get; init; }

    public bool IsItalic { get; init; }

    /// <summary>Size as a part of the whole text's size.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>Null: the text's own colour.</summary>
    public Color? Color { get; init; }

    /// <summary>Width that every character gets, as a part of the size; 0 for its own.</summary>
    public float Pitch { get; init; }

    public TextMaterial? Material { get; init; }
}
