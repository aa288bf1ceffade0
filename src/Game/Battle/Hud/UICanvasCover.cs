using Game.Shell;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <summary>Lies unseen behind what can be chosen and over all the rest. A tap on it chooses nothing.</summary>
public sealed class UICanvasCover : Component
{
    [Bind] private void OnClose() => GameService.Instance.EventManager.FireEvent(HudEvents.CloseCover);
}
