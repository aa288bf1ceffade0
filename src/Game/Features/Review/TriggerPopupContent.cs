using Game.Ui;
using Game.Ui.Popups;

namespace Game.Features.Review;

/// <summary>Asks in the town whether the game is fun, when it is time for it.</summary>
public sealed class TriggerPopupContent : ContentBase
{
    /// <summary>Completes when the question stands there.</summary>
    /// <param name="waitForTurn">Ends when it may come in.</param>
    public async Task ShowReviewPopupAsync(Func<Task> waitForTurn)
    {
        if (!DataManager.TriggerReview.IsNeedToShowTriggeredPopup()) return;
        await waitForTurn();
        if (!IsGone) PopupManager.OpenPopup(PopupId.Review, static _ => DataManager.TriggerReview.CheckUserSeenTriggeredPopup(), isDimmedCloseable: false);
    }
}
