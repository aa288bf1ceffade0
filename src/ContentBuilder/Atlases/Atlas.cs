using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>
/// Pictures that are on screen together: the game draws neighbours from one atlas in one go.
/// The ground colour is only for the contact sheet.
/// </summary>
internal sealed record Atlas(string Name, string Ground, Func<IEnumerable<Sprite>> Sprites)
{
    /// <summary>Pixels per unit of the canvas: sharp on windows up to twice its size.</summary>
    public const int Density = 2;

    public SKColor GroundColor => SKColor.Parse(Ground);
}
