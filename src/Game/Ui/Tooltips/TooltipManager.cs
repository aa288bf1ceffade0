using Game.Shell;
using QvEngine;

namespace Game.Ui.Tooltips;

/// <summary>Small panels that explain what the player pressed.</summary>
public sealed partial class TooltipManager : Component
{
    public void OnInitialize(IScene scene) { }

    public void OnSceneChange(IScene scene) { }
}
