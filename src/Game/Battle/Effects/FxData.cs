using System.Numerics;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Battle.Effects;

/// <summary>A part of a skill's effect that <see cref="FxFunction"/> calls by the name of its object: what is placed, and where.</summary>
public abstract class FxData : Component
{
    [Bind] private GameObject? _fxTemplate;

    /// <summary>What is copied to the place. It lies hidden below this object.</summary>
    public GameObject? FxTemplate => _fxTemplate;

    public DockerType DockerType { get; set; }

    public SubDockerType SubDockerType { get; set; }

    /// <summary>Where in a team's row, from 0 on the left to 1 on the right.</summary>
    public float TeamXPos { get; set; } = 0.5f;

    /// <summary>Added to the place.</summary>
    public Vector2 Threshold { get; set; }

    /// <summary>Whether each one stands a little beside the place.</summary>
    public bool RandomPosition { get; set; }

    /// <summary>How far, to all sides.</summary>
    public Vector2 RandomRange { get; set; } = new(12);

    /// <summary>When an effect without a clip calls the part, in seconds from its start.</summary>
    public float[] Times { get; set; } = [];

    /// <summary>The offset of one more copy.</summary>
    public Vector2 GetOffset() => RandomPosition ? Threshold + GetChance() : Threshold;

    protected Vector2 GetChance() => new(Chance.Range(-RandomRange.X, RandomRange.X), Chance.Range(-RandomRange.Y, RandomRange.Y));
}
