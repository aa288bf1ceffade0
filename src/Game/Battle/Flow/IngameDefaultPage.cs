using Game.Ui.Pages;
using QvEngine.Layouts;

namespace Game.Battle.Flow;

/// <summary>The page of a battle. It shows nothing: it is there for the back key.</summary>
public sealed class IngameDefaultPage : Page
{
    [NotInLayout]
    public IngameScene? IngameScene { get; set; }

    public override PageId GetId() => PageId.IngameDefault;

    public override bool OnClick_Escape()
    {
        if (IsWaitEscape || IngameScene == null) return false;
        if (IngameScene.StageManager is not { } battle || !battle.EndsChoice()) IngameScene.OnButton_Lobby();
        return false;
    }
}
