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

    /// <summary>Added to the place.</summary>
    public Vector2 Threshold { get; set; }
}
