using System.Numerics;
using QvEngine;
using QvEngine.Input;

namespace Tests.Shared.Play;

/// <summary>Something on the screen that is to be tapped: what has this name, or says this text.</summary>
internal sealed class Aim(string what)
{
    /// <summary>Who taps without a moment in between has not looked at what came to light, and presses no key there that costs something.</summary>
    public const int FramesBetweenTaps = 74;

    private GameObject? _found;
    private string _problem = "";
    private int _steadyFrames;

    /// <summary>Why it cannot be tapped yet.</summary>
    public string Problem => _problem;

    /// <summary>It is there, but something lies over it.</summary>
    public bool IsCovered => _problem.Contains("lies over it", StringComparison.Ordinal);

    public Vector2 Place => _found!.Transform.ToWorld(_found.Transform.Rect.Center);

    /// <summary>Asked once a frame: whether a finger has had it in reach for a moment. While the game waits for an answer, taps are lost.</summary>
    public bool IsSteady()
    {
        bool isInReach = !TouchBlock.Reasons.Any() && (_found = ScreenSearch.Find(what, out _problem)) != null;
        _steadyFrames = isInReach ? _steadyFrames + 1 : 0;
        return _steadyFrames > FramesBetweenTaps;
    }
}
