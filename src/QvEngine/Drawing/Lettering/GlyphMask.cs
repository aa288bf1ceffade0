namespace QvEngine.Drawing.Lettering;

/// <summary>How much of each pixel a letter covers, with the place of its upper left corner from the letter's origin.</summary>
internal sealed record GlyphMask(int Left, int Top, int Width, int Height, byte[] Coverage, uint[]? Colors = null);
