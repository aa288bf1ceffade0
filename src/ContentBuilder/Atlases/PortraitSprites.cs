using ContentBuilder.Figures.Portraits;
using ContentBuilder.Icons.Skills;
using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>Portraits in three sizes. Each answers to both drawing styles, and is stored once.</summary>
internal static class PortraitSprites
{
    private static readonly Portrait[] Sizes = [Portrait.Large, Portrait.Medium, Portrait.Thumbnail];

    /// <summary>The medium one is the thumbnail again, so that the many colours take half the room.</summary>
    private static readonly Portrait[] ColoredSizes = [Portrait.Thumbnail, Portrait.Thumbnail with { Name = Portrait.Medium.Name }];

    private static readonly string[] Styles = ["illust", "sd"];

    /// <summary>With all else that can stand on a hero's card or in a player's frame.</summary>
    public static IEnumerable<Sprite> Heroes() =>
    [
        .. Sitter.Heroes.Concat(Sitter.Costumed).SelectMany(static sitter => Of(sitter, Sizes)),
        .. Sitter.Festive.SelectMany(static sitter => Of(sitter, [Portrait.Large, Portrait.Medium])),
        .. SkillScene.All.Select(static scene => Sprite.Icon($"skill_{scene.Hero}", 80, scene.Draw)),
        .. Sitter.Guises.SelectMany(static sitter => Of(sitter, [Portrait.Large])),
        new Sprite("user_unknown_thumbnail_illust", Portrait.Thumbnail.Size.Width, Portrait.Thumbnail.Size.Height, Portrait.Thumbnail.PaintNobody),
    ];

    /// <summary>Foes are shown in the colour that they fight in, and never on a card of their own.</summary>
    public static IEnumerable<Sprite> Foes() =>
        [.. Sitter.Foes.SelectMany(static sitter => Of(sitter, Sizes)), .. Sitter.ColoredFoes.SelectMany(static sitter => Of(sitter, ColoredSizes))];

    private static IEnumerable<Sprite> Of(Sitter sitter, Portrait[] sizes)
    {
        // Painting the figure takes longest, so one sitting serves all sizes.
        var painted = new Lazy<Dictionary<Portrait, Cutout>>(() => Sit(sitter, sizes));
        return from size in sizes
               from style in Styles
               select new Sprite($"{sitter.Id}_{size.Name}_{style}{sitter.Dress}", size.Size.Width, size.Size.Height, c => Copy(c, painted.Value[size]));
    }

    private static Dictionary<Portrait, Cutout> Sit(Sitter sitter, Portrait[] sizes)
    {
        using var sitting = new Sitting(sitter.Build());
        var bust = Bust.Of(sitting);
        return sizes.ToDictionary(static size => size, size => Cutout.Paint(new Sprite(size.Name, size.Size.Width, size.Size.Height, c => size.Paint(c, sitting, bust, sitter.Ground, sitter.Stars))));
    }

    private static void Copy(SKCanvas c, Cutout cutout)
    {
        using var image = SKImage.FromBitmap(cutout.Bitmap);
        c.Scale(1f / Atlas.Density);
        c.DrawImage(image, cutout.Visible.Location, new SKSamplingOptions(SKFilterMode.Linear));
    }
}
