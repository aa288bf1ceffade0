using System.Numerics;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Layouts;
using QvValues;

namespace Showings.Practice;

/// <summary>Somebody on the practice field, to whom sparks can fly.</summary>
public abstract class PracticeFigure : Component
{
    /// <summary>In a long cascade one flash follows the other; at full strength nothing would be left of the figure.</summary>
    private static readonly Color FlashStrength = new(0.55f, 0.55f, 0.55f);

    [Bind] private SkeletonGraphic _figure;

    /// <summary>How far above its feet it is struck.</summary>
    [Bind] private float _reach = 60;

    public Vector2 Middle => Transform.ToWorld(new Vector2(0, _reach));

    protected PracticeField Field => GameObject.GetInParents<PracticeField>()!;

    protected SkeletonGraphic Figure => _figure;

    /// <summary>A spark arrives.</summary>
    public abstract void Receive(int power, Color color);

    protected void Flash(Color color) => _figure.SetDark(color * FlashStrength, 0.18f, fades: true);

    protected void PlayOnce(string animation)
    {
        _figure.Play(animation, loops: false);
        _figure.Queue("idle");
    }
}
