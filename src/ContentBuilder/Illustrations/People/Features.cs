using Skull = ContentBuilder.Figures.Heroes.Skull;

namespace ContentBuilder.Illustrations.People;

/// <summary>A face as data. Its painter is <see cref="FacePainter"/>.</summary>
internal sealed record Features
{
    /// <summary>The outline, as the hero's small figure has it.</summary>
    public Skull Skull { get; init; }

    public string Skin { get; init; } = "#FFD9BE";
    public string Eyes { get; init; } = "#3C8BE8";
    public string Lashes { get; init; } = "#5A2E3E";
    public string Brows { get; init; } = "#8A4B2A";

    /// <summary>Half the height and width of the near eye: tall ones look young, low ones grown-up.</summary>
    public float EyeHigh { get; init; } = 15;
    public float EyeWide { get; init; } = 13.5f;

    /// <summary>How far the upper lid comes down: 0 wide awake, .5 sleepy.</summary>
    public float Lid { get; init; }

    /// <summary>Positive: temper, the inner corners go down.</summary>
    public float Slant { get; init; }

    /// <summary>How far the outer corners hang: mild faces have it.</summary>
    public float Droop { get; init; }

    /// <summary>How much further apart and lower than usual the eyes lie: both make a face younger.</summary>
    public float Apart { get; init; }
    public float Low { get; init; }

    /// <summary>The iris's size: small ones look fierce.</summary>
    public float Iris { get; init; } = 1;
    public bool HasCatPupils { get; init; }

    /// <summary>Where the hero looks, in shares of an eye.</summary>
    public float GazeX { get; init; } = .04f;
    public float GazeY { get; init; }

    public Mouth Mouth { get; init; }
    public Nose Nose { get; init; }
    public bool IsElf { get; init; }
    public bool HasLongLashes { get; init; }
    public bool Freckles { get; init; }
    public bool Winks { get; init; }
    public float BrowWidth { get; init; } = 2.4f;
}
