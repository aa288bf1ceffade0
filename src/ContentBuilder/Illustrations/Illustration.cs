using ContentBuilder.Art;
using ContentBuilder.Illustrations.People;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;

namespace ContentBuilder.Illustrations;

/// <summary>A hero's large picture as data. The pieces are listed from back to front.</summary>
/// <param name="Id">What the names of its sprites begin with.</param>
/// <param name="Name">The hero.</param>
/// <param name="Element">Its colour.</param>
internal sealed record Illustration(string Id, string Name, Element Element)
{
    public const float Width = 620, Height = 820;

    /// <summary>Where the standing foot is on the picture, from its upper left corner.</summary>
    public static readonly SKPoint Anchor = new(310, 768);

    /// <summary>The hero's own form, or a further one such as "awaken": the costume's name in the paths of skeletons.</summary>
    public string Form { get; init; } = "normal";

    /// <summary>Its name in a folder of pictures.</summary>
    public string FileName => Name.ToLowerInvariant().Replace(' ', '_') + (Form == "normal" ? "" : "_" + Form);

    /// <summary>What the picture shows, in units round the standing foot.</summary>
    public SKRect Area { get; init; } = SKRect.Create(-Anchor.X, -Anchor.Y, Width, Height);

    public required Pose Pose { get; init; }
    public Build Build { get; init; } = Build.Man;
    public required Features Face { get; init; }
    public required Hair Hair { get; init; }

    /// <summary>The colour of the light from behind.</summary>
    public string Rim { get; init; } = "#BFE8FF";

    /// <summary>A light that the hero carries.</summary>
    public Lamp? Lamp { get; init; }

    public CutIn? CutIn { get; init; }

    public required Action<Stage>[] Pieces { get; init; }

    /// <summary>The awakened form: the same pose with more hair, a glory behind it and gold in the air.</summary>
    /// <param name="glory">What shines behind the hero.</param>
    /// <param name="hair">How much longer the hair is.</param>
    /// <param name="mane">A further wave of hair from behind the head, in head units.</param>
    /// <param name="cape">What hangs from the shoulders.</param>
    public Illustration Awaken(Action<Stage> glory, float hair = 1.1f, float[]? mane = null, Action<Stage>? cape = null)
    {
        var longer = Hair.Longer(hair);
        return this with
        {
            Form = "awaken",
            Hair = mane is null ? longer : longer with { Back = [.. HairPainter.Bundle(6, mane), .. longer.Back] },
            Pieces =
            [
                Pieces[0], glory, .. cape is null ? Pieces[1..] : [cape, .. Pieces[1..]],
                Magic.Motes("#FFE27A", -236, -560, 6, 250, -520, 7, -270, -300, 5, 268, -210, 5, -120, -690, 5, 150, -690, 4),
            ],
        };
    }
}
