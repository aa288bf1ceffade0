using Game.Ui;
using Game.Ui.Popups;
using QvEngine.Routines;

namespace Game.Features.Review;

/// <summary>Asks in the town whether the game is fun, when it is time for it.</summary>
public sealed class TriggerPopupContent : ContentBase
{
    /// <summary>Waits until no other popup is open. Completes when the question stands there.</summary>
    public async Task ShowReviewPopupAsync()
    {
        if (!DataManager.TriggerReview.IsNeedToShowTriggeredPopup()) return;
        while (!IsGone && PopupManager.GetTopPopup() != null) await Wait.Frames(1);
        if (!IsGone) PopupManager.OpenPopup(PopupId.Review, static _ => DataManager.TriggerReview.CheckUserSeenTriggeredPopup(), isDimmedCloseable: false);
    }
}
