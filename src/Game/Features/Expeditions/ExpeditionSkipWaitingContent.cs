using Game.Ui;
using Game.Ui.Popups;

namespace Game.Features.Expeditions;

/// <summary>Asks whether a party shall be home at once.</summary>
public sealed class ExpeditionSkipWaitingContent : ContentBase
{
    public SkipWaitingData Data { get; private set; } = new(0, null);

    /// <param name="time">When the party would be home, in Unix seconds.</param>
    public void SetData(long time, Action? doneConfirm) => Data = new SkipWaitingData(time, doneConfirm);

    public override void OnStartContent() =>
        PopupManager.OpenMultiPopup(PopupId.ExpeditionSkipWaiting, popup => ((ExpeditionSkipWaitingPopup)popup).OnInitialize(this), true);

    public sealed record SkipWaitingData(long Time, Action? DoneConfirm);
}
