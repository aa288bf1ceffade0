using System.Numerics;
using Game.Services;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Layouts;

namespace Game.Stories.Lessons;

/// <summary>
/// Lies over everything while a lesson goes on, and alone keeps touches away: they reach what lies under its holes. Nothing else is switched
/// off, so whatever becomes of a lesson, the player can touch everything as soon as this is gone.
/// </summary>
public sealed class TutorialCover : Component
{
    /// <summary>So dark is all at which a hand does not point.</summary>
    public const float Dark = 0.72f;

    /// <summary>While somebody only speaks, what they speak of can be seen.</summary>
    public const float Dim = 0.4f;

    [Bind] private Image _cover;
    [Bind] private CutOut _cutOut;
    [Bind] private TouchHoles _filter;
    [Bind] private Image _hole;
    [Bind] private GameObject _tapFinger;
    [Bind] private GameObject[] _moveFingers;

    private readonly List<Image> _clonedMask = [];

    /// <summary>A tap beside the holes.</summary>
    public event Action? Tapped;

    /// <summary>How a hand shows the way of a block, by the flags of the scripts.</summary>
    private static readonly string[] Ways = ["fingerU", "fingerL", "fingerD", "fingerR"];

    /// <summary>How dark the screen is but for the holes, from 0 to 1. A clear cover still keeps touches away.</summary>
    [NotInLayout]
    public float Shade
    {
        set => Util.SetAlpha(_cover, value);
    }

    /// <summary>Whether touches go through everywhere: what the player shall do now keeps them away from all else by itself.</summary>
    [NotInLayout]
    public bool IsOpen
    {
        set => _cover.CatchesTouches = !value;
    }

    /// <summary>Cuts a hole.</summary>
    /// <param name="place">Its centre on the screen.</param>
    /// <param name="size">In units of the screen.</param>
    /// <param name="letsTouchesThrough">Otherwise it only shows what is there.</param>
    /// <param name="target">All that a touch reaches then, since the neighbours look into a hole that is larger. Without it a touch reaches whatever lies there.</param>
    /// <returns>The hole, for whoever moves it with its target.</returns>
    public Transform AddHole(Vector2 place, Vector2 size, bool letsTouchesThrough, GameObject? target = null)
    {
        var hole = _hole.Copy(_hole.GameObject.Parent);
        hole.Transform.Position = place;
        hole.Transform.Size = size;
        hole.GameObject.SetActive(true);
        _clonedMask.Add(hole);
        _cutOut.Holes.Add(hole);
        if (letsTouchesThrough && target != null) _filter.Spared.Add(target);
        else if (letsTouchesThrough) _filter.Holes.Add(hole.GameObject);
        return hole.Transform;
    }

    /// <summary>Shows a hand, if the flags want one: it taps, or draws a block to its neighbour.</summary>
    public void Point(Vector2 place, IReadOnlyList<string> flags)
    {
        for (int i = 0; i < Ways.Length; i++)
        {
            if (!flags.Contains(Ways[i])) continue;
            Show(_moveFingers[i], place);
            return;
        }

        if (flags.Contains("fingerT")) Tap(place, 0);
    }

    /// <summary>Shows a hand that taps.</summary>
    public Transform Tap(Vector2 place, float rotation)
    {
        _tapFinger.Transform.Rotation = rotation;
        Show(_tapFinger, place);
        return _tapFinger.Transform;
    }

    public void Clear()
    {
        foreach (var hole in _clonedMask) hole.GameObject.Destroy();
        _clonedMask.Clear();
        _cutOut.Holes.Clear();
        _filter.Holes.Clear();
        _filter.Spared.Clear();
        HideFingers();
    }

    public void HideFingers()
    {
        _tapFinger.SetActive(false);
        foreach (var finger in _moveFingers) finger.SetActive(false);
    }

    private static void Show(GameObject finger, Vector2 place)
    {
        finger.Transform.Position = place;
        finger.SetActive(true);
    }

    [Bind] private void OnClick_Cover() => Tapped?.Invoke();
}
