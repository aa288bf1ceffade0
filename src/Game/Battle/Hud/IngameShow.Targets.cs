/*
 * Marks the units that a skill or boost may be aimed at, and opens the info popup for a unit.
 * OfferTargets switches the upper cover canvas on and keeps its marks in _offers; CloseTargets
 * switches it off and destroys the marks listed there. An offer adds to the list without emptying
 * it, so a second one before CloseTargets leaves both sets on the screen.
 */
using Game.Battle.Units;
using Game.Shell;
using Game.Stories;
using Game.Ui.Popups;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <content>The choice of whom a skill or a boost is for.</content>
public sealed partial class IngameShow
{
    private readonly List<UISelectTargetFx> _offers = [];

    public override UIHelperUnit CreateHelperView() =>
        LayoutLibrary.Load("UI/Ingame/UIHelperUnit").Create<UIHelperUnit>(view.Canvas[CanvasLayer.Helper].GameObject);

    public override void OfferTargets(IReadOnlyList<UnitBase> units, SelectTargetContainer choice, Action<SelectTargetContainer> chosen)
    {
        view.Canvas.SetEnableCanvas(CanvasLayer.UpperCover, true);
        foreach (var unit in units)
        {
            var mark = LayoutLibrary.Load("UI/Ingame/UISelectTargetFx").Create<UISelectTargetFx>(view.Canvas[CanvasLayer.Tooltip].GameObject);
            mark.Transform.Position = unit.UI.CenterPos;
            // Category, Id and Params come from the choice and the target from this unit, so
            // choice.TargetId is not read.
            mark.SetInfo(choice.Category, choice.Id, unit.UId, unit.MyTeamType == TeamType.Card, choice.Params);
            mark.Selected += chosen;
            _offers.Add(mark);
        }
    }

    public override void CloseTargets()
    {
        view.Canvas.SetEnableCanvas(CanvasLayer.UpperCover, false);
        foreach (var mark in _offers) mark.GameObject.Destroy();
        // Without this the next CloseTargets would go through marks that are already destroyed.
        _offers.Clear();
    }

    public override void ShowUnit(UnitBase unit)
    {
        // A lesson has its own things to say about the battle.
        var lessons = GameService.Instance.TutorialManager;
        if (lessons.IsPlaying(TutorialType.InGame) || lessons.IsPlaying(TutorialType.Prologue)) return;
        GameService.Instance.PopupManager.OpenPopup(PopupId.IngameTooltipUnitInfo, popup => ((IngameTooltipUnitInfoPopup)popup).SetData(unit));
    }
}
