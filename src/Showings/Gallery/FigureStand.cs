using System.Numerics;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Showings.Gallery;

/// <summary>Shows any figure with its name, as large as there is room, on a ground of its colour.</summary>
public sealed class FigureStand : Component
{
    [Bind] private SkeletonGraphic _figure;
    [Bind] private Text _txtName;
    [Bind] private Image _ground;

    /// <summary>The name of the ground's sprite, in which * stands for the colour.</summary>
    public string GroundName { get; set; } = "";

    /// <summary>How wide and high the figure may become.</summary>
    public Vector2 Room { get; set; }

    public float LargestScale { get; set; } = 1;

    public IEnumerable<string> Animations => _figure.Data?.AnimationNames ?? [];

    public void Show(CastMember member)
    {
        _txtName.Value = member.Title;
        _ground.Sprite = Sprites.Find(GroundName.Replace("*", member.Color, StringComparison.Ordinal));
        _figure.Data = SkeletonData.Load(member.Path);
        _figure.ClearTracks();
        var bounds = _figure.Bounds;
        if (bounds.MaxY > 0) _figure.Transform.Scale = new Vector2(MathF.Min(LargestScale, MathF.Min(Room.X / bounds.Width, Room.Y / bounds.MaxY)));
    }

    /// <summary>Plays the animation again and again; a figure that does not have it plays its first one.</summary>
    public void Play(string animation)
    {
        if ((_figure.HasAnimation(animation) ? animation : Animations.FirstOrDefault()) is { } known) _figure.Play(known);
    }
}
