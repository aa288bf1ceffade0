using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Advents;

namespace Game.Features.Advent;

/// <summary>The plan in hand, to look at again or to call off.</summary>
public sealed class AdventSelectOperationContent : ContentBase
{
    private AdventSelectOperationPopup? _popup;
    private Action? _giveUp;

    public AdventOperationListItem.ItemData? ItemData { get; private set; }

    /// <param name="actGiveUp">What follows when it was called off.</param>
    public void SetData(Action actGiveUp)
    {
        _giveUp = actGiveUp;
        ItemData = new AdventOperationListItem.ItemData(DataManager.Advent.GetCurrentAdventField()?.OperationId ?? 0, 0);
    }

    public override void OnStartContent() => PopupManager.OpenPopup(PopupId.AdventSelectOperation, popup =>
    {
        _popup = (AdventSelectOperationPopup)popup;
        _popup.OnInitialize(this);
    });

    /// <summary>Asks first. Whoever thinks better of it is back at the plan.</summary>
    public void OnGiveUp() => DataManager.Advent.SelectOperationGiveUp(() =>
    {
        if (_popup != null && _popup.IsOpened) _popup.Close();
        _giveUp?.Invoke();
    });
}
