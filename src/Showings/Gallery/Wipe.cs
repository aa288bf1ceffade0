using QvEngine;
using QvEngine.Drawing;

namespace Showings.Gallery;

/// <summary>Covers the screen along the light and dark of the picture on its object, so that a clip can change scenes.</summary>
public sealed class Wipe : Component
{
    private readonly WipeEffect _effect = new() { Softness = 0.006f };

    /// <summary>0 covers nothing, 1 all.</summary>
    public float Amount
    {
        get => _effect.Amount;
        set => _effect.Amount = value;
    }

    /// <inheritdoc />
    protected override void OnShown()
    {
        var picture = Get<Graphic>();
        if (picture != null) picture.Effect = _effect;
    }
}
