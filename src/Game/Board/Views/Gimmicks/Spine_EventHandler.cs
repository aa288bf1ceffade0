using QvEngine;
using QvEngine.Layouts;

namespace Game.Board.Views.Gimmicks;

/// <summary>Turns a named event of the clips on its object into a call, and shows one more of its waiting objects each time.</summary>
public sealed class Spine_EventHandler : Component
{
    [Bind] private GameObject[]? _toTurnOn;

    public event Action? ActionToInvoke;

    public string EventName { get; set; } = "";

    /// <summary>Called by a clip: <c>&lt;Event call="OnUserDefinedEvent" with="NAME" /&gt;</c>.</summary>
    public void OnUserDefinedEvent(string name)
    {
        if (name != EventName) return;
        ActionToInvoke?.Invoke();
        foreach (var waiting in _toTurnOn ?? [])
        {
            if (waiting.ActiveSelf) continue;
            waiting.SetActive(true);
            return;
        }
    }
}
