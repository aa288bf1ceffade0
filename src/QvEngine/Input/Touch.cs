using System.Numerics;

namespace QvEngine.Input;

/// <summary>A finger on the screen, or the mouse with its button down. The object is used again for later touches: do not keep it.</summary>
public sealed class Touch
{
    internal Touch()
    {
    }

    public int Id { get; internal set; }

    /// <summary>Where it is, on the 720 x 1280 screen.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>Where it began.</summary>
    public Vector2 Start { get; internal set; }

    /// <summary>How far it moved since the last frame.</summary>
    public Vector2 Delta { get; internal set; }

    public bool IsDown { get; internal set; }

    /// <summary>It went down in this frame. A quick tap begins and ends in the same one.</summary>
    public bool Began { get; internal set; }

    /// <summary>It was lifted or taken away in this frame.</summary>
    public bool Ended { get; internal set; }

    /// <summary>The topmost object under it that catches touches, or null.</summary>
    public GameObject? Over { get; internal set; }

    /// <summary>Since when it is down, in seconds of <see cref="Time.UnscaledNow"/>.</summary>
    internal double Since { get; set; }

    /// <summary>Who takes part in this touch.</summary>
    internal TouchTargets Targets { get; set; }

    /// <summary>Nothing that answers lay where it began.</summary>
    internal bool IsUnanswered { get; set; }

    /// <summary>Whether the finger is on an object or on something below it in the tree.</summary>
    public bool IsOn(GameObject above) => Over != null && Over.IsWithin(above);

    /// <summary>The touch has done its work, for example stopped a moving list, and clicks nothing any more.</summary>
    public void DropClick() => Targets = Targets with { Click = null };
}
