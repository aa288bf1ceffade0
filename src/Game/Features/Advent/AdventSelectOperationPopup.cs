/*
 * Shows the plan held by its content, which must have been set before opening, and offers to close
 * or to call it off.
 */
using Game.Ui.Popups;
using Game.Ui.Rows.Advents;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Advent;

/// <summary>The plan in hand.</summary>
public sealed class AdventSelectOperationPopup : Popup<AdventSelectOperationContent>
{
    [Bind] private AdventOperationListItem _operation;
    [Bind] private Button _btnGiveUp;
    [Bind] private Button _btnConfirm;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        if (_content.ItemData is { } plan) _operation.UpdateView(plan);
    }

    protected override void OnStarted()
    {
        _btnConfirm.Clicked += Close;
        _btnGiveUp.Clicked += OnClick_GiveUp;
    }

    private void OnClick_GiveUp()
    {
        // The popup stays open here; the content closes it from the callback of
        // SelectOperationGiveUp.
        _content.OnGiveUp();
    }
}
