using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Layouts;

namespace Game.Board.Views.Gimmicks;

/// <summary>
/// Turns a named event of the clips on its object into a call. In one of the clips each event also shows one more of the waiting objects, and places a
/// copy of a template.
/// </summary>
public sealed class Spine_EventHandler : Component
{
    [Bind] private GameObject[]? _toTurnOn;
    [Bind] private GameObject? _toInstantiate;

    /// <summary>Where the copies are placed.</summary>
    [Bind] private GameObject? _instantiateTargetPos;

    public event Action? ActionToInvoke;

    public string EventName { get; set; } = "";

    /// <summary>The clip whose events are seen, too.</summary>
    public string TargetAnimationName { get; set; } = "";

    /// <summary>Called by a clip: <c>&lt;Event call="OnUserDefinedEvent" with="NAME" /&gt;</c>.</summary>
    public void OnUserDefinedEvent(string name)
    {
        if (name != EventName) return;
        ActionToInvoke?.Invoke();
        var player = GameObject.Get<ClipPlayer>();
        if (player == null || player.Current?.Name != TargetAnimationName) return;
        if (Array.Find(_toTurnOn ?? [], static waiting => !waiting.ActiveInHierarchy) is { } next) next.SetActive(true);
        if (_toInstantiate != null && _instantiateTargetPos != null) _toInstantiate.Copy(_instantiateTargetPos).SetActive(true);
    }

    protected override void OnStarted()
    {
        if (_toInstantiate != null) _toInstantiate.SetActive(false);
    }
}
